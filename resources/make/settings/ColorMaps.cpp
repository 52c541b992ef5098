/*
 * Adds the colour maps that come with the program to the default settings. Each map is a
 * ColorGradientModel, mostly built by gradient() from a list of stops, and goes into one table
 * under its name.
 */
#include "DefaultSettings.h"

#include "colours/ColorGradientModel.h"

using AdvXMLParser::Element;

namespace
{

struct Stop {
    double position;
    unsigned rgb;
};

struct LinkedColor {
    int id;
    unsigned rgb;
};

// Stops are appended as listed, with no sorting or check, so a list has to rise from 0 to 1.
// Colours are written as 0xRRGGBB and go through packed(). Without a linked list, the model keeps
// the linked colours it was constructed with.
ColorGradientModel gradient(std::initializer_list<Stop> stops, std::initializer_list<LinkedColor> linked = {})
{
    ColorGradientModel map;
    for (const Stop &stop : stops)
        map.sliders.emplace_back(stop.position, packed(stop.rgb));
    for (const LinkedColor &color : linked)
        map.linkedColors.setColor(color.id, packed(color.rgb));
    return map;
}

} // namespace

void addColorMaps(Element &root)
{
    using namespace ColorTable;

    // Lightness grows evenly with the level, so that no step looks like an edge that isn't in the sound; the cool pitch
    // line stands out against all of it.
    SchemaTable maps(root, "ColorGradientTable", "Ember");
    maps.add("Ember", gradient({{0.0, 0x060606},
                                {0.05, 0x0B0A1C},
                                {0.17, 0x2C1158},
                                {0.33, 0x641C78},
                                {0.50, 0xA62D66},
                                {0.67, 0xDF4F3D},
                                {0.82, 0xF88E20},
                                {0.93, 0xFBC84A},
                                {1.0, 0xFCF8CE}}));

    maps.add("Standard", ColorGradientModel(true));

    // Has no stops of its own: the flag is all that's set.
    ColorGradientModel sinebow;
    sinebow.useGenerator = true;
    maps.add("Sinebow", sinebow);

    // This map is white at level 0, so the backgrounds have to be light and the lines and texts
    // darker than them.
    const std::initializer_list<LinkedColor> paper = {
        {Background, 0xFFFFFF},          {EmptyBackground, 0xF4F4F4}, {SelectedBackground, 0xE3EAF6},
        {SpectrumLine, 0x2A3C8C},        {SpectrumFill, 0x9AA6D0},    {UnfilteredSpectrumLine, 0x707070},
        {AverageSpectrumLine, 0x000000}, {PitchLine, 0xD1495B},       {PitchText, 0xE0566A},
        {TemperedLine, 0xD8D8D8},        {IntensityLine, 0xC8C8C8},   {SelectionLine, 0x30507A},
        {NormalLine, 0x404860},          {RulerLine, 0x1E7A3C},
    };
    maps.add("Black on White Background 2", gradient({{0.0, 0xFFFFFF}, {0.25, 0xE6E6E6}, {1.0, 0x000000}}, paper));

    // Two-sided maps: the middle is rest.
    maps.add("Blue-Orange",
             gradient({{0.0, 0x58B4FF}, {0.25, 0x1D5FB0}, {0.5, 0x060606}, {0.75, 0xC25A12}, {1.0, 0xFFB45A}}));
    // Has its stops at the same positions as the map before, but with darker colours on both sides
    // of the middle.
    maps.add("Blue-Dark Orange",
             gradient({{0.0, 0x3C8CE0}, {0.25, 0x17457F}, {0.5, 0x060606}, {0.75, 0x8A3A08}, {1.0, 0xE07818}}));
    // One-sided again: nearly black at 0 and palest at 1, with no rest in the middle.
    maps.add("Cherry",
             gradient({{0.0, 0x060606}, {0.3, 0x3A0614}, {0.6, 0xA3142F}, {0.85, 0xF0566A}, {1.0, 0xFFE3E3}}));
}
