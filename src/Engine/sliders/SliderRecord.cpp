#include "sliders/SliderRecord.h"

#include "colours/ColorTable.h"
#include "notes/FrequencyConverter.h"
#include "ranges/LinearMapping.h"
#include "schemas/AmbitusData.h"
#include "xml/LoadableFromXML.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <limits>

namespace
{

constexpr float kMostFundamental = 1e6f; // Hz
constexpr double kLongestTime = 1e9;     // s

/// How many partials lie between two frequencies. Exact multiples may miss by the error of single precision.
double partialsBetween(double low, double high)
{
    return high / low * (1 + 1e-6) - 1;
}

int clampPartials(double count)
{
    return static_cast<int>(std::clamp<double>(count, 0, SliderRecord::kMostPartials));
}

/// NaN for a missing time and for one that is none.
float readTime(const AdvXMLParser::Element &element, const char *name)
{
    double time = std::numeric_limits<double>::quiet_NaN();
    readAttribute(time, element, name);
    return std::abs(time) <= kLongestTime ? static_cast<float>(time) : std::numeric_limits<float>::quiet_NaN();
}

std::string idList(const std::vector<int> &ids)
{
    std::string text;
    for (const int id : ids)
        text += std::to_string(id) + ',';
    return text;
}

std::vector<int> readIdList(const std::string &text)
{
    std::vector<int> ids;
    for (const char *at = text.c_str(); *at;) {
        char *end = nullptr;
        const long id = std::strtol(at, &end, 10);
        if (end != at && std::abs(id) <= SliderRecord::kMostPartials)
            ids.push_back(static_cast<int>(id));
        at = end;
        while (*at && *at != ',')
            ++at;
        if (*at)
            ++at;
    }
    std::sort(ids.begin(), ids.end());
    ids.erase(std::unique(ids.begin(), ids.end()), ids.end());
    return ids;
}

} // namespace

float SliderRecord::lineFrequency(int id) const
{
    return id >= 0 ? fundamental * static_cast<float>(id + 1) : fundamental / static_cast<float>(1 - id);
}

void SliderRecord::changeFundamental(float hz)
{
    if (!std::isfinite(hz))
        return;
    fundamental = std::clamp(hz, kLowestFrequency, kMostFundamental);
    changed = true;
}

void SliderRecord::setLineFrequency(int id, bool snap, float hz)
{
    hz = std::max(hz, kLowestFrequency);
    if (snap)
        hz = static_cast<float>(FrequencyConverter::instance().temperedFrequency(hz));
    changeFundamental(id < 0 ? hz * static_cast<float>(1 - id) : hz / static_cast<float>(id + 1));
}

void SliderRecord::setNumOvertones(int count)
{
    numOvertones = clampPartials(count);
    dropLostSelection();
    changed = true;
}

void SliderRecord::setNumUndertones(int count)
{
    numUndertones = clampPartials(count);
    dropLostSelection();
    changed = true;
}

void SliderRecord::setTopFrequency(float hz)
{
    setNumOvertones(clampPartials(partialsBetween(fundamental, hz)));
}

void SliderRecord::setBottomFrequency(float hz)
{
    setNumUndertones(clampPartials(partialsBetween(std::max(hz, kLowestFrequency), fundamental)));
}

void SliderRecord::invert()
{
    if (numUndertones > 0) {
        if (bottomFrequency() < kLowestFrequency)
            return;
        const int count = numUndertones;
        changeFundamental(bottomFrequency());
        numOvertones = count;
        numUndertones = 0;
    } else if (numOvertones > 1) {
        const int count = numOvertones;
        changeFundamental(topFrequency());
        numUndertones = count;
        numOvertones = 0;
    }
    dropLostSelection();
}

void SliderRecord::dropLostSelection()
{
    selectedLineIds.erase(
        std::remove_if(selectedLineIds.begin(), selectedLineIds.end(), [this](int id) { return !hasLine(id); }),
        selectedLineIds.end());
}

bool SliderRecord::isLineSelected(int id) const
{
    return std::binary_search(selectedLineIds.begin(), selectedLineIds.end(), id);
}

void SliderRecord::setLineSelected(int id, bool on)
{
    if (!hasLine(id))
        return;
    const auto place = std::lower_bound(selectedLineIds.begin(), selectedLineIds.end(), id);
    const bool isSelected = place != selectedLineIds.end() && *place == id;
    if (on && !isSelected)
        selectedLineIds.insert(place, id);
    else if (!on && isSelected)
        selectedLineIds.erase(place);
    if (Line *line = findLine(id))
        line->setSelected(on);
}

void SliderRecord::clearSelection()
{
    for (const int id : selectedLineIds) {
        if (Line *line = findLine(id))
            line->setSelected(false);
    }
    selectedLineIds.clear();
}

TonePlayer::Tone SliderRecord::tone(int sliderIndex, int id, bool isAlone) const
{
    const Line line(lineFrequency(id));
    TonePlayer::Tone tone;
    const int side = isAlone ? tone.BothSides : spanCentre() < 0.5f ? tone.Left : tone.Right;
    tone.init(id + 1000 * sliderIndex + 1000, line.semitone, side, line.frequency, line.cents);
    return tone;
}

void SliderRecord::collectSelectedTones(int sliderIndex, bool isAlone, std::vector<TonePlayer::Tone> &tones) const
{
    for (const int id : selectedLineIds)
        tones.push_back(tone(sliderIndex, id, isAlone));
}

void SliderRecord::rangeToSpan(const LinearMapping &mapping)
{
    viewLeft = static_cast<float>(mapping.toTarget(rangeBegin));
    viewRight = static_cast<float>(mapping.toTarget(rangeEnd));
}

void SliderRecord::spanToRange(const LinearMapping &mapping)
{
    rangeBegin = static_cast<float>(mapping.toSource(viewLeft));
    rangeEnd = static_cast<float>(mapping.toSource(viewRight));
}

void SliderRecord::moveLeftTo(float fraction)
{
    viewRight = fraction + (viewRight - viewLeft);
    viewLeft = fraction;
}

void SliderRecord::dragEdge(float fraction, const LinearMapping &mapping)
{
    if (dragState != DragLeftEdge && dragState != DragRightEdge)
        return;
    (dragState == DragLeftEdge ? viewLeft : viewRight) = fraction;
    if (viewRight < viewLeft) {
        std::swap(viewLeft, viewRight);
        dragState = dragState == DragLeftEdge ? DragRightEdge : DragLeftEdge;
    }
    spanToRange(mapping);
}

Line SliderRecord::makeLine(int id, quint32 labelColor, const SliderLabelFormat &format, bool isLabelled) const
{
    // The partials an octave apart are those with a power of two as their number.
    const int number = std::abs(id) + 1;
    const bool isOctave = (number & (number - 1)) == 0;
    const float hz = lineFrequency(id);
    int range = -1;
    float rangeCents = 0;
    if (currentAmbitusData.displayMode != Options::AmbitusData::InnerAndOuterEnd)
        currentAmbitusData.colorForFrequency(hz, range, rangeCents, labelColor);
    Line line(id, hz, ColorTable::getColor(isOctave ? ColorTable::OctaveLine : ColorTable::NormalLine), labelColor,
              range, rangeCents);
    line.labelShown = isLabelled;
    line.selected = isLineSelected(id);
    if (format.labels)
        line.makeLabel({format.partialNumbers, format.noteName && isLabelled, format.frequency && isLabelled});
    return line;
}

void SliderRecord::generateLines(const SliderLabelFormat &options, float highestFrequency)
{
    const SliderLabelFormat format = options.lockedBy(lockedLabelFormat);
    const quint32 labelColor = ColorTable::getColor(ColorTable::LabelBackground);
    lines.clear();
    undertoneLines.clear();
    const auto withinRange = static_cast<int>(std::min(highestFrequency / fundamental, static_cast<float>(kMostLines)));
    const int overtones = std::min(numOvertones, std::max(withinRange - 1, 0));
    lines.reserve(overtones + 1);
    for (int id = 0; id <= overtones; ++id) {
        lines.push_back(makeLine(id,
                                 id == 0 ? ColorTable::getColor(ColorTable::FundamentalLabelBackground) : labelColor,
                                 format, id == 0 || id == numOvertones || !format.hideMiddleLabels));
    }
    for (int number = 1; number <= numUndertones && static_cast<int>(undertoneLines.size()) < kMostLines; ++number) {
        if (format.undertoneOctavesOnly && (number & (number + 1)) != 0)
            continue;
        // With octaves only, the lowest one that exists is the outermost line.
        const bool isOutermost =
            format.undertoneOctavesOnly ? 2 * (number - 1) >= numUndertones - 1 : number == numUndertones;
        undertoneLines.push_back(makeLine(-number, labelColor, format, isOutermost || !format.hideMiddleLabels));
    }
    m_format = format;
    m_measured = false;
    changed = false;
}

const Line *SliderRecord::findLine(int id) const
{
    if (id >= 0)
        return id < static_cast<int>(lines.size()) ? &lines[id] : nullptr;
    const auto found =
        std::find_if(undertoneLines.begin(), undertoneLines.end(), [id](const Line &line) { return line.id == id; });
    return found != undertoneLines.end() ? &*found : nullptr;
}

void SliderRecord::lockLabelFormat(const SliderLabelFormat &format)
{
    lockedLabelFormat = format.toLockBits();
    changed = true;
}

void SliderRecord::unlockLabelFormat()
{
    lockedLabelFormat = 0;
    changed = true;
}

void SliderRecord::restore(const SliderRecordState &state)
{
    *this = SliderRecord();
    SliderRecordState::operator=(state);
}

void SliderRecord::readXml(const AdvXMLParser::Element &element)
{
    *this = SliderRecord();
    const bool hasTimes = currentReleaseVersion > 2;
    double hz = fundamental;
    int overtones = 0;
    int undertones = 0;
    std::string ids;
    readAttribute(hz, element, hasTimes ? "f" : "fundamental");
    readAttribute(overtones, element, hasTimes ? "o" : "numOvertones");
    readAttribute(undertones, element, hasTimes ? "u" : "numUndertones");
    readAttribute(ids, element, hasTimes ? "l" : "selection");
    rangeBegin = rangeEnd = std::numeric_limits<float>::quiet_NaN();
    if (hasTimes) {
        rangeBegin = readTime(element, "b");
        rangeEnd = readTime(element, "e");
        readAttribute(lockedLabelFormat, element, "r");
    }
    if (hz >= kLowestFrequency && hz <= kMostFundamental)
        fundamental = static_cast<float>(hz);
    numOvertones = clampPartials(overtones);
    numUndertones = clampPartials(undertones);
    selectedLineIds = readIdList(ids);
    dropLostSelection();
}

void SliderRecord::writeXml(AdvXMLParser::Element &element, bool omitEnd) const
{
    setAttributeValue(element, "f", fundamental);
    if (numOvertones != 0)
        setAttributeValue(element, "o", numOvertones);
    if (numUndertones != 0)
        setAttributeValue(element, "u", numUndertones);
    setAttributeValue(element, "b", rangeBegin);
    if (!omitEnd)
        setAttributeValue(element, "e", rangeEnd);
    if (lockedLabelFormat != 0)
        setAttributeValue(element, "r", lockedLabelFormat);
    if (!selectedLineIds.empty())
        setAttributeValue(element, "l", idList(selectedLineIds));
}
