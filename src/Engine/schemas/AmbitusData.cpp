/*
 * Manages frequency ranges whose borders are either set by the user or computed around a centre,
 * depending on the display mode. Each range has a second set of values, chosen: rememberChosen()
 * copies the user's values there, restoreChosen() brings them back, and applyDisplayMode()
 * computes the others anew. Changing the mode and saving both remember first and then restore, so
 * that computed borders do not replace chosen ones. colorForFrequency() uses the centres to find
 * the range that a label names.
 */
#include "schemas/AmbitusData.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorTable.h"
#include "texts/TranslateText.h"

#include <algorithm>
#include <cmath>

Options::AmbitusData currentAmbitusData;

namespace Options
{

namespace
{
constexpr double kCentsPerNaturalLog = 1731.2340490667873; // 1200 / ln 2
constexpr double kLowestLightHz = 3.8e14;
constexpr quint32 kVoiceColor = 0xFF968C;
constexpr quint32 kOvertoneColor = 0x0080FF;
} // namespace

AmbitusData::Range::Range()
    : RangeValues{0, 0.1, 0.9, 1}
{
}

AmbitusData::Range::Range(const std::string &rangeName, quint32 color, int rangeTrack, double outerFrom,
                          double innerFrom, double innerTo, double outerTo)
    : RangeValues{outerFrom, innerFrom, innerTo, outerTo, 0, color}
    , name(rangeName)
    , track(rangeTrack)
{
    setTranslatedName(rangeName);
}

quint32 AmbitusData::Range::color() const
{
    // Gradient and Transparent have no colour of their own here and get that of voices.
    if (colorMode == CustomColor)
        return customColor;
    return ColorTable::getColor(colorMode == OvertoneColor ? ColorTable::RangeOvertone : ColorTable::RangeVoice);
}

void AmbitusData::Range::setCentRadius(double cents)
{
    // This is 2 to the power of cents / 1200, so both borders are equally far in cents, not in Hz:
    // 20 cents around 440 Hz give 434.95 to 445.11 Hz.
    const double ratio = std::exp(cents / kCentsPerNaturalLog);
    outerStart = center / ratio;
    innerStart = innerEnd = center;
    outerEnd = center * ratio;
}

void AmbitusData::Range::updateFromPeriod(double cents)
{
    // A positive octave takes the period as a duration: 0.01 with octave 2 gives 100 * 4 = 400 Hz.
    // Otherwise the period itself is scaled, so at octave 0 it equals the centre, which
    // changeDisplayMode() uses to start a range that has no period.
    if (!(period > 0))
        center = 0;
    else
        center = octave > 0 ? std::ldexp(1 / period, octave) : std::ldexp(period, octave);
    lightFrequency = center;
    // 440 Hz is doubled 40 times to about 4.84e14 Hz. Without the test for a positive value, a
    // centre of 0 would be doubled forever.
    while (lightFrequency > 0 && lightFrequency < kLowestLightHz)
        lightFrequency *= 2;
    customColor = packColor(frequencyToColor(lightFrequency));
    setCentRadius(cents);
}

void AmbitusData::Range::setTranslatedName(const std::string &text)
{
    translatedName = text;
    displayName = QString::fromStdString(text);
}

void AmbitusData::Range::rename(const std::string &text)
{
    name = text;
    setTranslatedName(text);
}

void AmbitusData::Range::visitAttributes(const StoredAttributes &stored)
{
    stored.value("name", name);
    stored.value("center", center);
    stored.value("period", period);
    stored.value("octave", octave);
    stored.value("customColor", customColor);
    stored.value("endColor", endColor);
    stored.value("outerStart", outerStart);
    stored.value("innerStart", innerStart);
    stored.value("innerEnd", innerEnd);
    stored.value("outerEnd", outerEnd);
    stored.choice("color", colorMode, 5, 0);
    stored.value("track", track);
}

void AmbitusData::Range::loadFromElement(const AdvXMLParser::Element &element)
{
    LoadableFromXML::loadFromElement(element);
    setTranslatedName(translateText(name));
    chosen = *this;
    // The constructor's default border is positive and would pass for a chosen one. Zero tells
    // restoreChosen() that the file had none.
    if (!element.hasAttribute("outerEnd"))
        chosen.outerEnd = 0;
}

void AmbitusData::Range::saveToElement(AdvXMLParser::Element &element) const
{
    // A copy, as the colours lose their top byte for the file only.
    Range opaque = *this;
    opaque.customColor &= 0xFFFFFF;
    opaque.endColor &= 0xFFFFFF;
    opaque.visitAttributes(StoredAttributes::writeTo(element));
}

void AmbitusData::setBuiltInDefaults()
{
    readOnly = isDefault = isVisible = true;
    displayVoiceRanges = displayNoteLines = showCentDistOnLabels = true;
    repeatAllOctaves = false;
    displayMode = InnerAndOuterEnd;
    centRadius = 20.0;
    numTracks = kAutomatic;
    ranges = {{"Bass", kVoiceColor, -1, 73.4, 87.3, 294, 330},
              {"Tenor", kVoiceColor, -1, 124, 131, 494, 587},
              {"Alto", kVoiceColor, -1, 147, 165, 784, 880},
              {"Soprano", kVoiceColor, -1, 220, 260, 1047, 1319},
              {"Overtones", kOvertoneColor, -1, 330, 392, 2349, 3520}};
}

void AmbitusData::rememberChosen()
{
    // Centres, colours and order are computed in this mode and must not replace what the user
    // chose.
    if (displayMode == PeriodPlusOctave)
        return;
    for (std::size_t i = 0; i < ranges.size(); ++i) {
        Range &range = ranges[i];
        range.place = int(i);
        // The other modes compute the borders, so there only centre and colour count as chosen.
        // The assignment copies just the RangeValues part.
        if (displayMode == InnerAndOuterEnd)
            range.chosen = range;
        range.chosen.center = range.center;
        range.chosen.customColor = range.customColor;
    }
}

void AmbitusData::restoreChosen()
{
    // What was never chosen stays as it was computed.
    for (Range &range : ranges) {
        // Kept to fill the gaps: chosen values replace everything first, then borders and centre
        // that were never chosen, recognisable by a zero, return from here.
        const RangeValues computed = range;
        static_cast<RangeValues &>(range) = range.chosen;
        if (!(range.chosen.outerEnd > 0)) {
            range.outerStart = computed.outerStart;
            range.innerStart = computed.innerStart;
            range.innerEnd = computed.innerEnd;
            range.outerEnd = computed.outerEnd;
        }
        if (!(range.chosen.center > 0))
            range.center = computed.center;
        // Zero is a valid colour, black, so a missing place has to tell that the range was never
        // remembered.
        if (range.place < 0)
            range.customColor = computed.customColor;
    }
    // As unsigned, a place of -1 is the greatest number and sorts last; the stable sort keeps such
    // ranges in their present order.
    std::stable_sort(ranges.begin(), ranges.end(),
                     [](const Range &a, const Range &b) { return unsigned(a.place) < unsigned(b.place); });
}

void AmbitusData::changeDisplayMode(int mode)
{
    // Has to run before displayMode changes, since the old mode decides which values are the
    // user's.
    rememberChosen();
    restoreChosen();
    displayMode = mode;
    for (Range &range : ranges) {
        if (mode == InnerAndOuterEnd)
            break;
        // The geometric mean is equally far in cents from both inner borders: 87.3 and 294 Hz give
        // 160.21.
        if (!(range.center > 0))
            range.center = std::round(std::sqrt(range.innerStart * range.innerEnd) * 100) / 100; // in Hz, to be read
        if (!(range.period > 0))
            range.period = range.center;
    }
    applyDisplayMode();
}

void AmbitusData::applyDisplayMode()
{
    rememberChosen();
    if (displayMode == SingleFrequency) {
        for (Range &range : ranges)
            range.setCentRadius(centRadius);
    } else if (displayMode == PeriodPlusOctave) {
        for (Range &range : ranges)
            range.updateFromPeriod(centRadius);
        // The user's order survives in place, by which restoreChosen() sorts the list back.
        std::stable_sort(ranges.begin(), ranges.end(),
                         [](const Range &a, const Range &b) { return a.lightFrequency < b.lightFrequency; });
    }
}

void AmbitusData::adoptTranslatedNames()
{
    for (Range &range : ranges)
        range.name = range.translatedName;
}

void AmbitusData::retranslateRangeNames()
{
    if (!isDefault)
        return;
    // Starts from the stored name, not from the shown one, so repeated changes of language do not
    // translate a translation.
    for (Range &range : ranges)
        range.setTranslatedName(translateText(range.name));
}

// With mode InnerAndOuterEnd, rangeIndex and centDistance are not written, and centDistance is set
// only along with a range, so callers must give both a starting value.
quint32 AmbitusData::colorForFrequency(float frequency, int &rangeIndex, float &centDistance, quint32 &color) const
{
    color = packColor(frequencyToColor(frequency));
    if (displayMode == InnerAndOuterEnd)
        return color;

    int nearest = -1;
    double nearestCents = 0;
    double smallest = 1e9;
    for (std::size_t i = 0; i < ranges.size(); ++i) {
        // A centre of 0 yields infinity, or NaN after fmod(); neither is less than smallest, so
        // such a range is never the nearest.
        const double cents = std::log(frequency / ranges[i].center) * kCentsPerNaturalLog;
        double distance = std::abs(cents);
        if (repeatAllOctaves) {
            // With octaves repeated, 1190 cents count as 10, the distance to the next octave.
            distance = std::fmod(distance, 1200);
            distance = std::min(distance, 1200 - distance);
        }
        if (distance < smallest) {
            smallest = distance;
            nearest = int(i);
            nearestCents = cents;
        }
    }
    rangeIndex = -1;
    if (nearest < 0 || smallest > centRadius || !showCentDistOnLabels)
        return color;

    rangeIndex = nearest;
    // Brings the signed distance to the nearest octave of the centre: 1190 becomes -10, and -1190
    // becomes 10.
    const double withinOctave = std::fmod(nearestCents, 1200);
    centDistance = float(withinOctave >= 600    ? withinOctave - 1200
                         : withinOctave <= -600 ? withinOctave + 1200
                                                : withinOctave);
    return color;
}

void AmbitusData::visitAttributes(const StoredAttributes &stored)
{
    stored.text("category", category);
    stored.text("description", description);
    stored.value("rangeBorder", rangeBorder);
    stored.value("readOnly", readOnly);
    stored.value("isDefault", isDefault);
    stored.value("isVisible", isVisible);
    stored.value("displayVoiceRanges", displayVoiceRanges);
    stored.value("displayNoteLines", displayNoteLines);
    stored.value("showCentDistOnLabels", showCentDistOnLabels);
    stored.choice("displayMode", displayMode, 3, 0);
    stored.value("centRadius", centRadius);
    stored.value("repeatAllOctaves", repeatAllOctaves);
    stored.value("numTracks", numTracks);
}

void AmbitusData::loadFromElement(const AdvXMLParser::Element &element)
{
    LoadableFromXML::loadFromElement(element);
    ranges.clear();
    for (const AdvXMLParser::Element *child : element.children("Range")) {
        ranges.emplace_back();
        ranges.back().loadFromElement(*child);
        // Set here because rememberChosen() skips mode PeriodPlusOctave, whose sorting would
        // otherwise lose the order of the file.
        ranges.back().place = int(ranges.size()) - 1;
    }
    category = translateText(category);
    description = translateText(description);
    applyDisplayMode();
}

void AmbitusData::saveToElement(AdvXMLParser::Element &element) const
{
    LoadableFromXML::saveToElement(element);
    // Works on a copy, so that the ranges on display keep their computed borders and order while
    // the file gets the chosen ones.
    AmbitusData stored = *this;
    stored.rememberChosen();
    stored.restoreChosen();
    for (const Range &range : stored.ranges)
        range.saveToElement(element.appendChild("Range"));
}

} // namespace Options
