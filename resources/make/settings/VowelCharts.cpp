#include "DefaultSettings.h"

#include "schemas/IPAChartData.h"

using AdvXMLParser::Element;

namespace
{

IPAChartData chart(const char *description, std::initializer_list<IPAChartData::Vowel> vowels)
{
    IPAChartData data;
    data.category = "Vowels";
    data.description = description;
    data.vowels = vowels;
    return data;
}

} // namespace

void addVowelCharts(Element &root)
{
    // First two resonances in Hz.
    SchemaTable table(root, "IPAChartTable", "Cardinal Vowels", {"Vowels"});
    table.add("Cardinal Vowels", chart("The reference vowels of phonetics", {{"i", 240, 2400},
                                                                             {"y", 235, 2100},
                                                                             {"e", 390, 2300},
                                                                             {"ø", 370, 1900},
                                                                             {"ɛ", 610, 1900},
                                                                             {"œ", 585, 1710},
                                                                             {"a", 850, 1610},
                                                                             {"ɑ", 750, 940},
                                                                             {"ɒ", 700, 760},
                                                                             {"ʌ", 600, 1170},
                                                                             {"ɔ", 500, 700},
                                                                             {"ɤ", 460, 1310},
                                                                             {"o", 360, 640},
                                                                             {"ɯ", 300, 1390},
                                                                             {"u", 250, 595}}));
    table.add("English (Men)", chart("Average of spoken vowels", {{"i", 270, 2290},
                                                                  {"ɪ", 390, 1990},
                                                                  {"ɛ", 530, 1840},
                                                                  {"æ", 660, 1720},
                                                                  {"ɑ", 730, 1090},
                                                                  {"ɔ", 570, 840},
                                                                  {"ʊ", 440, 1020},
                                                                  {"u", 300, 870},
                                                                  {"ʌ", 640, 1190},
                                                                  {"ɝ", 490, 1350}}));
    table.add("English (Women)", chart("Average of spoken vowels", {{"i", 310, 2790},
                                                                    {"ɪ", 430, 2480},
                                                                    {"ɛ", 610, 2330},
                                                                    {"æ", 860, 2050},
                                                                    {"ɑ", 850, 1220},
                                                                    {"ɔ", 590, 920},
                                                                    {"ʊ", 470, 1160},
                                                                    {"u", 370, 950},
                                                                    {"ʌ", 760, 1400},
                                                                    {"ɝ", 500, 1640}}));
}
