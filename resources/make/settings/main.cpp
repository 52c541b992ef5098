// Writes DefaultSettings.qn and DefaultSliderLayout.qn into the folder given as argument.

#include "DefaultSettings.h"

#include "schemas/Profile.h"
#include "texts/StringTableQt.h"
#include "xml/NumberLocaleGuard.h"
#include "xml/TextFiles.h"

#include <QGuiApplication>

#include <cstdio>

namespace
{

void writeDocument(const std::string &path, std::initializer_list<void (*)(AdvXMLParser::Element &)> topics)
{
    const NumberLocaleGuard guard;
    AdvXMLParser::Document document(Profile().elementName());
    setAttributeValue(document.root(), "releaseVersion", kReleaseVersion);
    for (const auto addTopic : topics)
        addTopic(document.root());
    writeUtf8File(path.c_str(), document.toString());
}

} // namespace

int main(int argc, char **argv)
{
    // Fonts and key names need an application, but no screen.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const QGuiApplication app(argc, argv);
    const StringTableQt texts;
    if (argc != 2) {
        std::fprintf(stderr, "usage: %s FOLDER\n", argv[0]);
        return 2;
    }
    const std::string folder = std::string(argv[1]) + '/';
    try {
        writeDocument(folder + "DefaultSettings.qn",
                      {addOptions, addColorMaps, addColorsAndFonts, addHotkeys, addToolbars, addVoiceRanges,
                       addVowelCharts, addSounds, addWindowLayouts});
        writeDocument(folder + "DefaultSliderLayout.qn", {addSliderLayout});
    } catch (const std::exception &error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
    return 0;
}
