#include "DefaultSettings.h"

#include "schemas/AmbitusData.h"

using AdvXMLParser::Element;
using Options::AmbitusData;

namespace
{

// Packed colours.
constexpr unsigned kVoice = packed(0x8C96FF);
constexpr unsigned kOvertones = packed(0xFF8000);
constexpr unsigned kLow = packed(0x6FA8DC);
constexpr unsigned kMiddle = packed(0x93C47D);
constexpr unsigned kHigh = packed(0xF6B26B);

AmbitusData voiceRanges(const char *category, const char *description, std::vector<AmbitusData::Range> ranges)
{
    AmbitusData data;
    data.category = category;
    data.description = description;
    data.ranges = std::move(ranges);
    return data;
}

} // namespace

void addVoiceRanges(Element &root)
{
    constexpr char kSinging[] = "Singing Voice";
    constexpr char kSpeaking[] = "Speaking Voice";

    SchemaTable table(root, "AmbitusDataTable", "Choir", {kSinging, kSpeaking});
    AmbitusData choir;
    choir.category = kSinging;
    choir.description = "The four voices of a choir and their overtones";
    table.add("Choir", choir);

    // Borders in Hz: outer from, inner from, inner to, outer to.
    table.add("Six Voice Types", voiceRanges(kSinging, "Usual ranges of trained voices",
                                             {{"Bass", kLow, -1, 73.4, 82.4, 293.7, 349.2},
                                              {"Baritone", kLow, -1, 87.3, 98.0, 349.2, 415.3},
                                              {"Tenor", kMiddle, -1, 116.5, 130.8, 440.0, 523.3},
                                              {"Alto", kMiddle, -1, 155.6, 174.6, 587.3, 698.5},
                                              {"Mezzo-soprano", kHigh, -1, 196.0, 220.0, 784.0, 880.0},
                                              {"Soprano", kHigh, -1, 233.1, 261.6, 1046.5, 1318.5}}));
    table.add("Overtone Singing", voiceRanges(kSinging, "Drone and melody of overtone singing",
                                              {{"Fundamental", kVoice, -1, 73.4, 98.0, 220.0, 330.0},
                                               {"Overtones", kOvertones, -1, 440.0, 587.3, 2093.0, 2794.0}}));
    table.add("Speaking Pitch", voiceRanges(kSpeaking, "Usual pitch of adults and children when speaking",
                                            {{"Men", kLow, -1, 75.0, 85.0, 155.0, 180.0},
                                             {"Women", kMiddle, -1, 145.0, 165.0, 255.0, 280.0},
                                             {"Children", kHigh, -1, 220.0, 250.0, 350.0, 400.0}}));
}
