#include "DefaultSettings.h"

#include "colours/FontAndColorSchema.h"

using AdvXMLParser::Element;

namespace
{

/// What differs from the colours built into the program.
constexpr struct {
    int id;
    unsigned rgb;
} colors[] = {
    // One cool family for the waveforms, on the same dark ground as the analysis. The time line is the quieter one, so
    // that the window of the visible time stands out.
    {ColorTable::TimeRulerMinMax, 0x28506C},
    {ColorTable::TimeRulerRMS, 0x3F7FA8},
    {ColorTable::WaveViewMinMax, 0x2F6C98},
    {ColorTable::WaveViewRMS, 0x72B2DA},
    {ColorTable::OszillogramLine, 0x5FAEE0},
    {ColorTable::TimeRulerBackground, 0x1C1E23},
    {ColorTable::WaveformBackground, 0x16181C},
    {ColorTable::ScaleBackground, 0x2B2E35},
    {ColorTable::SelectedScaleBackground, 0x3B404B},
    {ColorTable::ScaleCenterLine, 0x444852},
    {ColorTable::VowelChartBackground, 0x2B2E35},
    {ColorTable::VowelChartInvalidBackground, 0x202227},
    {ColorTable::SpectrumLine, 0x8FB8F0},
    {ColorTable::SpectrumFill, 0x4A6A9A},
    {ColorTable::TemperedLine, 0x242424},
    {ColorTable::IntensityLine, 0x383838},
    {ColorTable::PitchLine, 0x4FD0FF},
    {ColorTable::PitchText, 0xDDF5FF},
};

} // namespace

void addColorsAndFonts(Element &root)
{
    FontAndColorSchema schema;
    for (const auto &color : colors)
        schema.colors.setColor(color.id, packed(color.rgb));
    for (const int id : {FontTable::Scales, FontTable::Piano, FontTable::Markers})
        schema.fonts.setEntry(id, schema.fonts.entry(id).face, pointsToPixels(9), false);

    SchemaTable schemas(root, "FontAndColorTable", "Standard");
    setAttributeValue(schemas.add("Standard", schema), "isStandard", true);
}
