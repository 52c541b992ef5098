#pragma once

#include "texts/StringTable.h"
#include "xml/LoadableFromXML.h"

#include <QColor>

#include <array>

/// The named colours and line widths that the user interface draws with. GUI thread.
/// Packed colours are 0x00BBGGRR; the top byte may hold 0xFF and is ignored.
namespace ColorTable
{

constexpr int kCount = 106;
/// Packed value of an entry that leaves the colour to another table.
constexpr quint32 kUnset = 0x01000000;

enum Id {
    General = 0,
    Selected,
    Playing,
    PlaybackPositionLine,
    TimeCursorLine,
    SelectionLine,
    AnalyzerView,
    Background,
    EmptyBackground,
    SelectedBackground,
    SpectrumLine,
    SpectrumFill,
    UnfilteredSpectrumLine,
    AverageSpectrumLine,
    PitchLine,
    PitchText,
    TemperedLine,
    IntensityLine,
    MeanPitchLine,
    WaveformDisplay,
    OszillogramLine,
    TimeRulerMinMax,
    TimeRulerRMS,
    WaveViewMinMax,
    WaveViewRMS,
    TimeRulerBackground,
    WaveformBackground,
    StaffView,
    RangeOvertone,
    RangeVoice,
    StaffViewBackground,
    StaffViewFont,
    StaffViewFont2,
    OvertoneSliders,
    LabelBackground,
    FundamentalLabelBackground,
    LabelText,
    NormalLine,
    OctaveLine,
    MatchingLine,
    SizerHandleFill,
    ActiveHandleFill,
    SizerHandleFrame,
    NoteBoundary,
    HighlightedNoteBoundary,
    RulersAndFilters,
    RulerLine,
    FrequencyFilter,
    DisabledFrequencyFilter,
    FileMarkers,
    FileMarkerText,
    AutomaticMarkerColors, ///< yes or no: see isOptionSet
    AutoMarker,
    AutoMarkerEdgeLine,
    PointMarker,
    PointMarkerEdgeLine,
    RangeMarker,
    RangeMarkerEdgeLine,
    SelectedMarkerEdgeLine,
    MarkerView,
    MarkerViewBackground,
    MarkerViewText,
    MarkerViewGroupText,
    ScaleViews,
    ScaleBackground,
    SelectedScaleBackground,
    ScaleFont,
    ScaleTicks,
    ScaleCenterLine,
    TimeRangeSlider,
    WindowDivider,
    VowelChart,
    VowelChartBackground,
    VowelChartInvalidBackground,
    CursorLine,
    BackgroundLine,
    AuxiliaryWindows,
    AuxBackground,
    AuxRowBackground,
    AuxFont,
    Piano,
    WhiteKeys,
    BlackKeys,
    KeyText,
    Vibrato,
    VibratoRateLine,
    VibratoExtentLine,
    ShorttermAudioEGG,
    ShortTermAudioEGGBackground,
    EGGandAudioLine,
    DerivativeLine,
    DEGGMinimumLine,
    DEGGMaximumLine,
    MeasurementLine,
    CriterionLevelLine,
    EGGHistory,
    EGGHistoryBackground,
    CQHistoryLine,
    DEGGMinimumHistoryLine,
    DEGGMaximumHistoryLine,
    ImageExport,
    ExportAreaFrameLine,
    WindowCornerBackground,
    Toolbar,
    NoteComboLow,
    NoteComboHigh
};

/// A set of values for all entries, or only for some of them.
class ColorTableInstance : public LoadableFromXML
{
public:
    /// allUnset: the table starts with, and resets to, no values of its own (it overrides another one).
    /// copyStandard: full tables start from the standard schema rather than from the built-in values.
    explicit ColorTableInstance(bool allUnset = false, bool copyStandard = true);

    quint32 color(int id) const { return m_colors[id]; }
    float lineWidth(int id) const { return m_widths[id]; }
    bool isSet(int id) const { return m_colors[id] != kUnset; }
    void setColor(int id, quint32 packed) { m_colors[id] = packed; }
    void setLineWidth(int id, float pixels) { m_widths[id] = pixels; }
    /// Takes over every colour that the other table sets.
    void overrideWith(const ColorTableInstance &other);
    void resetEntries(bool copyStandard);

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "ColorTable"; }

private:
    friend void setStandardColors(const ColorTableInstance &table);

    std::array<quint32, kCount> m_colors{};
    std::array<float, kCount> m_widths{};
    bool m_allUnset = false;
};

/// The table that views and painters read.
ColorTableInstance &current();
/// What full tables reset to: the colours of the standard schema once that was read.
const ColorTableInstance &standardColors();
void setStandardColors(const ColorTableInstance &table);

/// Makes the current table a copy of base with the colours that overrides sets on top.
/// The caller then tells the CustomUIListener objects.
void applyToCurrent(const ColorTableInstance &base, const ColorTableInstance &overrides);

inline quint32 getColor(int id)
{
    return current().color(id);
}
/// Opaque.
QColor getQColor(int id);
inline float getLineWidth(int id)
{
    return current().lineWidth(id);
}
/// In pixels of this screen.
int getScaledLineWidth(int id);
/// Whether a yes/no entry says yes.
inline bool isOptionSet(int id)
{
    return (getColor(id) & 0xFF) != 0;
}

/// Id of the translated name in the text catalogue.
constexpr int getNameTextId(int id)
{
    return StringTable::FirstColorName + id;
}
/// Headings are captions of the customisation tree and have no colour.
bool isHeading(int id);
bool hasLineWidth(int id);
/// Entries whose value is yes or no instead of a colour.
constexpr bool isYesNo(int id)
{
    return id == AutomaticMarkerColors;
}

} // namespace ColorTable
