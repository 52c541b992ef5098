/*
 * Keeps the interface's named colours and line widths in tables indexed by id, and reads and
 * writes them as XML. One constant array supplies names, kinds and built-in values; a standard
 * table starts from it, and full tables reset to that standard table. Tables made as all unset
 * hold only the colours given to them and are laid over a full one. Drawing code gets its values
 * from the current table, which applyToCurrent rebuilds from a base and its overrides. Constants
 * and XML put red first, the tables keep it in the low byte.
 */
#include "colours/ColorTable.h"

#include "colours/ColorHelpers.h"
#include "foundation/Rounding.h"
#include "system/CDPI.h"

#include <cstdio>
#include <string>
#include <unordered_map>

namespace ColorTable
{

namespace
{
// Heading keeps an entry out of the XML; Line is the one kind whose width is read and written.
enum Kind { Heading, Color, Line, YesNo };

struct Entry {
    const char *name;
    Kind kind;
    int rgb; ///< 0xRRGGBB
    float width;
};

// An Id is the index of its row, so rows, enum and kCount change together. The names are the keys
// in stored XML: a renamed row no longer finds its saved value.
constexpr Entry entries[kCount] = {
    {"General", Heading, 0x000000, 1.0f},
    {"Selected", Color, 0x060CEE, 1.0f},
    {"Playing", Color, 0xEE0C06, 1.0f},
    {"PlaybackPositionLine", Line, 0x40FF40, 1.0f},
    {"TimeCursorLine", Color, 0x707070, 1.0f},
    {"SelectionLine", Line, 0xFAFAFF, 2.0f},
    {"Analyzer View", Heading, 0x000000, 1.0f},
    {"Background", Color, 0x060606, 1.0f},
    {"EmptyBackground", Color, 0x000000, 1.0f},
    {"SelectedBackground", Color, 0x252525, 1.0f},
    {"SpectrumLine", Line, 0x7979FF, 1.0f},
    {"SpectrumFill", Color, 0x8C8CBC, 1.0f},
    {"UnfilteredSpectrumLine", Line, 0xC8C8C8, 1.0f},
    {"AverageSpectrumLine", Line, 0xFFFFFF, 1.65f},
    {"PitchLine", Line, 0x47B6F0, 3.0f},
    {"PitchText", Color, 0xD6EFFC, 1.0f},
    {"TemperedLine", Line, 0x323232, 1.0f},
    {"IntensityLine", Line, 0x424242, 1.0f},
    {"MeanPitchLine", Line, 0xFF8000, 1.0f},
    {"Waveform Display", Heading, 0x000000, 1.0f},
    {"OszillogramLine", Line, 0x4153FF, 1.0f},
    {"TimeRulerMinMax", Color, 0x0018DE, 1.0f},
    {"TimeRulerRMS", Color, 0x534BE3, 1.0f},
    {"WaveViewMinMax", Color, 0x4153FF, 1.0f},
    {"WaveViewRMS", Color, 0x9894EE, 1.0f},
    {"TimeRulerBackground", Color, 0x3D3C3F, 1.0f},
    {"WaveformBackground", Color, 0x413C3D, 1.0f},
    {"Staff View", Heading, 0x000000, 1.0f},
    {"Range Overtone", Color, 0x727FF8, 1.0f},
    {"Range Voice", Color, 0xFFC083, 1.0f},
    {"StaffViewBackground", Color, 0xFAFAFA, 1.0f},
    {"StaffViewFont", Color, 0x0A0A0A, 1.0f},
    {"StaffViewFont2", Color, 0xFFFFFF, 1.0f},
    {"Overtone Sliders", Heading, 0x000000, 1.0f},
    {"LabelBackground", Color, 0xD1D1D1, 1.0f},
    {"FundamentalLabelBackground", Color, 0xFFFFFF, 1.0f},
    {"LabelText", Color, 0x010101, 1.0f},
    {"NormalLine", Line, 0xFAFAFF, 1.0f},
    {"OctaveLine", Line, 0xFF0000, 1.0f},
    {"MatchingLine", Line, 0x00FF00, 1.0f},
    {"SizerHandleFill", Color, 0xFF0000, 1.0f},
    {"ActiveHandleFill", Color, 0x161994, 1.0f},
    {"SizerHandleFrame", Color, 0xFFFFFF, 1.0f},
    {"NoteBoundary", Color, 0x88A8B0, 1.0f},
    {"HighlightedNoteBoundary", Color, 0xC8C8C8, 1.0f},
    {"Rulers and Filters", Heading, 0x000000, 1.0f},
    {"RulerLine", Line, 0xE6FFE6, 3.6f},
    {"FrequencyFilter", Color, 0xDCDCFF, 1.0f},
    {"DisabledFrequencyFilter", Color, 0x9C9C9C, 1.0f},
    {"File Markers", Heading, 0x000000, 1.0f},
    {"FileMarkerText", Color, 0xFFFFFF, 1.0f},
    {"Automatic Marker Colors", YesNo, 0x010000, 1.0f},
    {"AutoMarker", Color, 0x000000, 1.0f},
    {"AutoMarkerEdgeLine", Line, 0x67652F, 1.0f},
    {"PointMarker", Color, 0x000000, 1.0f},
    {"PointMarkerEdgeLine", Line, 0x8F8B29, 1.0f},
    {"RangeMarker", Color, 0x000000, 1.0f},
    {"RangeMarkerEdgeLine", Line, 0x524D30, 1.0f},
    {"SelectedMarkerEdgeLine", Line, 0xF9AF21, 1.0f},
    {"Marker View", Heading, 0x000000, 1.0f},
    {"MarkerViewBackground", Color, 0xFFFFFF, 1.0f},
    {"MarkerViewText", Color, 0x060606, 1.0f},
    {"MarkerViewGroupText", Color, 0x2A4E74, 1.0f},
    {"Scale Views", Heading, 0x000000, 1.0f},
    {"ScaleBackground", Color, 0x464646, 1.0f},
    {"SelectedScaleBackground", Color, 0x9E6262, 1.0f},
    {"ScaleFont", Color, 0xF0F0F0, 1.0f},
    {"ScaleTicks", Color, 0xE4E4E4, 1.0f},
    {"ScaleCenterLine", Line, 0x505050, 1.0f},
    {"TimeRangeSlider", Color, 0xC8C8DC, 1.0f},
    {"WindowDivider", Color, 0x0A0A0A, 1.0f},
    {"Vowel Chart", Heading, 0x000000, 1.0f},
    {"VowelChartBackground", Color, 0x464646, 1.0f},
    {"VowelChartInvalidBackground", Color, 0x3A3A3A, 1.0f},
    {"CursorLine", Line, 0xF0ECEC, 1.0f},
    {"BackgroundLine", Line, 0x758379, 1.0f},
    {"Auxiliary Windows", Heading, 0x000000, 1.0f},
    {"Aux Background", Color, 0xFFFFFF, 1.0f},
    {"Aux Row Background", Color, 0x000000, 1.0f},
    {"Aux Font", Color, 0x000000, 1.0f},
    {"Piano", Heading, 0x000000, 1.0f},
    {"WhiteKeys", Color, 0xFFFFFF, 1.0f},
    {"BlackKeys", Color, 0x000000, 1.0f},
    {"KeyText", Color, 0x010101, 1.0f},
    {"Vibrato", Heading, 0x000000, 1.0f},
    {"VibratoRateLine", Line, 0x2EC433, 3.0f},
    {"VibratoExtentLine", Line, 0xC42E33, 3.0f},
    {"Shortterm Audio EGG", Heading, 0x000000, 1.0f},
    {"ShortTermAudioEGG Background", Color, 0x000000, 1.0f},
    {"EGGandAudioLine", Line, 0xE4E4E4, 1.0f},
    {"DerivativeLine", Line, 0x009F00, 1.0f},
    {"DEGGMinimumLine", Line, 0x008080, 1.0f},
    {"DEGGMaximumLine", Line, 0x800080, 1.0f},
    {"MeasurementLine", Line, 0xD47400, 1.0f},
    {"CriterionLevelLine", Line, 0xD47400, 1.0f},
    {"EGG History", Heading, 0x000000, 1.0f},
    {"EGG History Background", Color, 0x000000, 1.0f},
    {"CQHistoryLine", Line, 0xE4E4E4, 1.0f},
    {"DEGGMinimumHistoryLine", Line, 0x008080, 1.0f},
    {"DEGGMaximumHistoryLine", Line, 0x800080, 1.0f},
    {"Image Export", Heading, 0x000000, 1.0f},
    {"ExportAreaFrameLine", Line, 0xFFFF00, 3.0f},
    {"WindowCornerBackground", Color, 0xFFFFFF, 1.0f},
    {"Toolbar", Heading, 0x000000, 1.0f},
    {"Note Combo Low", Color, 0xB9BBFF, 1.0f},
    {"Note Combo High", Color, 0xFFBBB9, 1.0f},
};

// Its own inverse, so it serves both directions: 0x47B6F0 becomes 0xF0B647 and back. The top byte
// is dropped.
constexpr quint32 swapRedAndBlue(quint32 color)
{
    return (color & 0xFF) << 16 | (color & 0xFF00) | (color >> 16 & 0xFF);
}

/// -1 for an unknown name.
int idOfName(const std::string &name)
{
    static const auto ids = [] {
        std::unordered_map<std::string, int> result;
        for (int id = 0; id < kCount; ++id)
            result.emplace(entries[id].name, id);
        return result;
    }();
    const auto found = ids.find(name);
    return found == ids.end() ? -1 : found->second;
}

ColorTableInstance &standardTable()
{
    // copyStandard must be false here: the constructor would otherwise call standardTable() again
    // while this static is still being initialised.
    static ColorTableInstance table(false, false);
    return table;
}

/// Widths of pitch lines were stored in another measure up to this release.
constexpr int kLastReleaseWithThinPitchLines = 5;
} // namespace

ColorTableInstance::ColorTableInstance(bool allUnset, bool copyStandard)
    : m_allUnset(allUnset)
{
    // An all-unset table gets no widths from resetEntries, so they need a value here.
    m_widths.fill(1.0f);
    resetEntries(copyStandard);
}

void ColorTableInstance::resetEntries(bool copyStandard)
{
    // copyStandard has no effect on such a table, and its widths stay as they are.
    if (m_allUnset) {
        m_colors.fill(kUnset);
        return;
    }
    if (copyStandard) {
        m_colors = standardTable().m_colors;
        m_widths = standardTable().m_widths;
        return;
    }
    for (int id = 0; id < kCount; ++id) {
        m_colors[id] = swapRedAndBlue(entries[id].rgb);
        m_widths[id] = entries[id].width;
    }
}

// Copies colours alone; line widths remain those of this table. An entry counts as set unless it
// equals kUnset exactly, so black (0 or 0xFF000000) overrides too.
void ColorTableInstance::overrideWith(const ColorTableInstance &other)
{
    for (int id = 0; id < kCount; ++id) {
        if (other.isSet(id))
            m_colors[id] = other.m_colors[id];
    }
}

void ColorTableInstance::loadFromElement(const AdvXMLParser::Element &element)
{
    // Entries that the XML does not name keep what the reset gives: the standard values, or kUnset
    // in an all-unset table.
    resetEntries(true);
    std::string name, value;
    for (const AdvXMLParser::Element *child : element.children("Color")) {
        // What a child leaves out it shares with the one before it.
        if (child->hasAttribute("name"))
            name = child->attribute("name").value();
        if (child->hasAttribute("value"))
            value = child->attribute("value").value();
        const int id = idOfName(name);
        if (id < 0)
            continue;

        // Channels that sscanf cannot read stay 0, so a text without hex digits gives black.
        unsigned red = 0, green = 0, blue = 0;
        std::sscanf(value.c_str(), "%02X%02X%02X", &red, &green, &blue);
        // "47B6F0" is stored as 0xFFF0B647. The yes/no entry gets no top byte: "010000" becomes 1,
        // which isOptionSet takes as yes.
        m_colors[id] = red | green << 8 | blue << 16 | (isYesNo(id) ? 0 : 0xFF000000);
        if (hasLineWidth(id))
            readAttribute(m_widths[id], *child, "width");
        // Has to follow the reading of the width, which it replaces.
        if (id == PitchLine && currentReleaseVersion <= kLastReleaseWithThinPitchLines)
            m_widths[id] = 3.0f;
    }
}

void ColorTableInstance::saveToElement(AdvXMLParser::Element &element) const
{
    for (int id = 0; id < kCount; ++id) {
        // Left out, an unset entry is unset again after loading into an all-unset table.
        if (isHeading(id) || !isSet(id))
            continue;
        AdvXMLParser::Element &child = element.appendChild("Color");
        // Six digits and the terminator. They suffice because swapRedAndBlue clears the top byte,
        // which is 0xFF in loaded colours.
        char text[7];
        std::snprintf(text, sizeof text, "%06X", swapRedAndBlue(m_colors[id]));
        setAttributeValue(child, "name", entries[id].name);
        setAttributeValue(child, "value", text);
        if (hasLineWidth(id))
            setAttributeValue(child, "width", m_widths[id]);
    }
}

ColorTableInstance &current()
{
    // Starts as a copy of the standard table at the first call; a later setStandardColors does not
    // reach it.
    static ColorTableInstance table;
    return table;
}

const ColorTableInstance &standardColors()
{
    return standardTable();
}

// Existing tables keep their values until their next resetEntries(true). The flag m_allUnset is
// not copied, so the standard table still resets as a full one.
void setStandardColors(const ColorTableInstance &table)
{
    standardTable().m_colors = table.m_colors;
    standardTable().m_widths = table.m_widths;
}

void applyToCurrent(const ColorTableInstance &base, const ColorTableInstance &overrides)
{
    // The assignment replaces the whole table, widths included, so it has to come first;
    // overrideWith then adds colours only.
    current() = base;
    current().overrideWith(overrides);
}

QColor getQColor(int id)
{
    // An unset entry would come out black, as unpackColor ignores the top byte.
    return unpackColor(getColor(id));
}

int getScaledLineWidth(int id)
{
    // Scaled first and rounded last, so that a fraction such as the 1.65 of AverageSpectrumLine
    // counts in the scaling.
    return roundHalfUp(CDPI::getInstance().scaledXF(getLineWidth(id)));
}

bool isHeading(int id)
{
    return entries[id].kind == Heading;
}

bool hasLineWidth(int id)
{
    return entries[id].kind == Line;
}

} // namespace ColorTable
