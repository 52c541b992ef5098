/*
 * Checks how a profile, an XML document made of named parts, is read, applied to live objects,
 * captured from them and written again. Parts are registered first; applyToParts() hands them the
 * loaded elements, and captureParts() brings their present values back into the document, beside
 * elements that no part knows. SettingsSchema wraps such a profile with a mask of included parts,
 * descriptions and a tag that follows the content. The last tests load colour schemas through
 * proxies that fill both a schema manager and the live options.
 */
#include "schemas/Profile.h"

#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "options/AnalyzerData.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/SettingsSchema.h"
#include "settings/ProfileProxies.h"
#include "texts/StringTableQt.h"

#include <QTemporaryDir>
#include <QtTest>

using AdvXMLParser::Element;

namespace
{

// Its element name is chosen freely and its whole state is one number, so a test can tell exactly
// what was applied or captured.
class Part : public LoadableFromXML
{
public:
    explicit Part(std::string name)
        : m_name(std::move(name))
    {
    }

    void loadFromElement(const Element &element) override { readAttribute(value, element, "value"); }
    void saveToElement(Element &element) const override { setAttributeValue(element, "value", value); }
    std::string elementName() const override { return m_name; }
    std::string description() const override { return "value " + std::to_string(value); }

    int value = 0;

private:
    std::string m_name;
};

std::string childNames(const Profile &profile)
{
    std::string names;
    for (const Element *child : profile.root().children())
        names += child->name() + ' ';
    return names;
}

} // namespace

class ProfileTest : public QObject
{
    Q_OBJECT

private slots:
    void unknownElementsSurvive();
    void refusesForeignDocuments_data();
    void refusesForeignDocuments();
    void appliesOnlyWhatIsThere();
    void copiesElementPath();
    void exportedProfileKeepsItsHeader();
    void scaleHasNotesOfPresentNotation();
    void tagFollowsContent();
    void namesIncludedParts();
    void nothingOfPreviousColorMapStays();
    void importedColorsAreWritable();

private:
    StringTableQt m_texts;
};

void ProfileTest::unknownElementsSurvive()
{
    Part a("A"), b("B");
    Profile profile;
    profile.registerPart(b);
    profile.registerPart(a);
    const char text[] = "<Quintarion releaseVersion='7' extra='x'><!--note--><New1 k='v'><Deep>text</Deep></New1>"
                        "<B value='2'/><New2/><A value='1'/></Quintarion>";
    QVERIFY(profile.loadFromString(text));
    profile.applyToParts(false);
    QCOMPARE(a.value, 1);
    b.value = 5;
    profile.captureParts(false, false);
    std::string out;
    profile.writeToString(out, true);

    Profile copy;
    QVERIFY(copy.loadFromString(out.c_str()));
    // Unknown elements keep their order and go first. The parts are written after them, A before
    // B, although B was registered first and came first in the text.
    QCOMPARE(childNames(copy), std::string("New1 New2 A B "));
    QCOMPARE(copy.root().child("New1").child("Deep").text(), std::string("text"));
    QCOMPARE(copy.root().child("New1").attribute("k").value(), std::string("v"));
    QCOMPARE(copy.root().attribute("extra").value(), std::string("x"));
    QCOMPARE(copy.root().child("B").attribute("value").value(), std::string("5"));
    QVERIFY(out.find("<!--note-->") != std::string::npos);
}

void ProfileTest::refusesForeignDocuments_data()
{
    QTest::addColumn<QByteArray>("text");
    QTest::addColumn<bool>("accepted");
    // A root named Profile is accepted even without a release. Release 7 loads in
    // unknownElementsSurvive(), while 8 is refused.
    QTest::newRow("old root") << QByteArray("<Profile/>") << true;
    QTest::newRow("release -3") << QByteArray("<Quintarion releaseVersion='-3'/>") << true;
    QTest::newRow("newer release") << QByteArray("<Quintarion releaseVersion='8'/>") << false;
    QTest::newRow("other root") << QByteArray("<Settings/>") << false;
}

void ProfileTest::refusesForeignDocuments()
{
    QFETCH(QByteArray, text);
    QFETCH(bool, accepted);
    QCOMPARE(Profile().tryLoadFromString(text.toStdString()), accepted);
}

void ProfileTest::appliesOnlyWhatIsThere()
{
    Part a("A"), b("B");
    // 9 is neither the default nor a value in the text, so B can keep it only by being left
    // untouched.
    a.value = b.value = 9;
    Profile profile;
    profile.registerPart(a);
    profile.registerPart(b);
    profile.loadFromString("<Profile><A value='1'/></Profile>");
    profile.applyToParts(true);
    QCOMPARE(a.value, 1);
    QCOMPARE(b.value, 9);
    QVERIFY(profile.isPartIncluded("A") && !profile.isPartIncluded("B"));
    // With these arguments a registered part that the profile lacks is left out, so B is not
    // added.
    profile.captureParts(false, false);
    QCOMPARE(childNames(profile), std::string("A "));
}

void ProfileTest::copiesElementPath()
{
    Profile source, target;
    source.loadFromString("<Quintarion><Options><Input a='1'/></Options></Quintarion>");
    target.loadFromString("<Quintarion><Options b='2'><Input a='0' c='3'/></Options></Quintarion>");
    QVERIFY(target.copyElementPath(source, "Options.Input"));
    const Element &options = target.root().child("Options");
    QCOMPARE(options.attribute("b").value(), std::string("2"));
    // The last element of the path is replaced as a whole, so c disappears with the old Input,
    // while the attributes of its parent stay.
    QCOMPARE(options.child("Input").attribute("a").value(), std::string("1"));
    QVERIFY(!options.child("Input").hasAttribute("c"));
    QVERIFY(!target.copyElementPath(source, "Options.Missing"));
}

void ProfileTest::exportedProfileKeepsItsHeader()
{
    SettingsSchema schema;
    // included holds one bit per part number. capturePart() returns false for a part whose bit is
    // not set, here ColorMap.
    schema.included = 1 << SettingsSchema::TimeZoom;
    schema.category = "Mine";
    schema.description = "First\nsecond";
    Part part("TimeZoom");
    QVERIFY(schema.capturePart(SettingsSchema::TimeZoom, part));
    QVERIFY(!schema.capturePart(SettingsSchema::ColorMap, part));
    schema.renewTag(nullptr);

    const QTemporaryDir folder;
    const std::string path = folder.filePath("export.qnpr").toStdString();
    schema.prepareProfileForExport("Name");
    schema.profile.saveToFile(path);

    Profile file;
    QVERIFY(file.loadFromFile(path));
    const SettingsSchema imported(file);
    QCOMPARE(file.name, std::string("Name"));
    QCOMPARE(imported.included, schema.included);
    QCOMPARE(imported.tag, schema.tag);
    QCOMPARE(imported.category, schema.category);
    QCOMPARE(imported.shortDescription(), std::string("First"));
    QCOMPARE(imported.partDescription(SettingsSchema::TimeZoom), std::string("value 0"));
    QVERIFY(imported.profile.isPartIncluded("TimeZoom"));
}

void ProfileTest::scaleHasNotesOfPresentNotation()
{
    FrequencyConverter &notes = FrequencyConverter::instance();
    LinLogConverter scale;
    scale.setRange(65.4, 440, false);
    SettingsSchema schema;
    schema.included = 1 << SettingsSchema::FrequencyScale;
    QVERIFY(schema.capturePart(SettingsSchema::FrequencyScale, scale));
    schema.renewTag(nullptr);
    notes.setNotation(FrequencyConverter::Helmholtz);
    notes.rebuildTables();
    // Notes are worked out when the text is asked for: the scale was captured before the switch to
    // Helmholtz, yet 65.4 Hz reads C and 440 Hz reads a1.
    const std::string text = schema.partDescription(SettingsSchema::FrequencyScale);
    // The converter is a shared instance. Scientific notation is set again before comparing,
    // because a failing QCOMPARE returns at once and would leave Helmholtz on for later tests.
    notes.setNotation(FrequencyConverter::Scientific);
    notes.rebuildTables();
    QCOMPARE(text, std::string("C-a1 / 65-440 Hz; log"));
}

void ProfileTest::tagFollowsContent()
{
    SettingsSchema schema;
    schema.included = 1 << SettingsSchema::TimeZoom;
    const auto store = [&schema](int value) {
        Part part("TimeZoom");
        part.value = value;
        // Taken before resetProfile() clears the old content, since renewTag() needs it to decide:
        // the same value keeps its tag, another value gets a new one.
        const std::string previous = schema.toText();
        schema.resetProfile();
        schema.capturePart(SettingsSchema::TimeZoom, part);
        schema.renewTag(&previous);
        return schema.tag;
    };
    const std::string first = store(1);
    QVERIFY(!first.empty());
    QCOMPARE(store(1), first);

    SettingsSchema restarted;
    restarted.loadFromString(schema.toText().c_str());
    // store holds schema by reference, so it goes on with the reloaded copy, whose tag must last
    // through saving and loading.
    schema = restarted;
    QCOMPARE(store(1), first);
    QVERIFY(store(2) != first);
    // Parts of a profile without a release would be read by the rules of old files.
    QCOMPARE(schema.profile.root().attribute("releaseVersion").value(), std::to_string(kReleaseVersion));
}

void ProfileTest::namesIncludedParts()
{
    QCOMPARE(describeIncludedParts(0), std::string());
    // 0x11 has bits 0 and 4 set and names both parts; 0x1E has the four bits 1 to 4, too many to
    // list.
    QCOMPARE(describeIncludedParts(0x11), std::string("Frequency Scale+Spectrum Colormap"));
    QCOMPARE(describeIncludedParts(0x1E), std::string("many components"));
    QCOMPARE(SettingsSchema::partNameTextId(SettingsSchema::Toolbars), 71);
    QCOMPARE(SettingsSchema::partName(15), std::string("auxWindowLayout"));
}

void ProfileTest::nothingOfPreviousColorMapStays()
{
    ColorGradientSchemaManager maps;
    Options::SorvaneGraphOptions options(false);
    ColorGradientModel &live = options.spectrumColorMap;
    // The gradient loaded below mentions none of these three settings, so each has to go back to
    // its default.
    live.useGenerator = true;
    live.gamma = 3;
    live.linkedColors.setColor(ColorTable::Background, 0x123456);
    ProfileProxies::ColorMapProxy proxy(maps, options);
    // The manager has no map called Gone, so the gradient in the text is taken in under the name
    // Imported Profile.
    proxy.loadFromString("<T current='Gone'><ColorGradient><Sliders><Slider pos='0' color='1'/></Sliders>"
                         "</ColorGradient></T>");
    for (const ColorGradientModel *map :
         {std::as_const(maps).current(), std::as_const(live).sliders.empty() ? nullptr : &std::as_const(live)}) {
        // If no sliders reached the live map, its entry in the list is null and fails here.
        QVERIFY(map);
        QVERIFY(!map->useGenerator);
        QCOMPARE(map->gamma, 1.0);
        QVERIFY(!map->linkedColors.isSet(ColorTable::Background));
    }
    QCOMPARE(maps.currentName(), std::string("Imported Profile"));

    // A built-in map is stored by name alone.
    maps.current()->isDefault = true;
    std::string text;
    proxy.saveToString(text);
    QVERIFY(text.find("<ColorGradient ") == std::string::npos);
    QVERIFY(text.find("current=\"Imported Profile\"") != std::string::npos);
}

void ProfileTest::importedColorsAreWritable()
{
    Options::SorvaneGraphOptions options(false);
    FontAndColorSchemaManager schemas;
    ProfileProxies::FontAndColorSchemeProxy proxy(schemas, options);
    const char text[] = "<T><FontAndColorSchema readOnly='true'/></T>";
    proxy.loadFromString(text);
    // The second load replaces the schema from the first instead of adding another, and readOnly
    // from the text is not kept.
    proxy.loadFromString(text);
    QCOMPARE(schemas.schemas().size(), std::size_t(1));
    QVERIFY(!schemas.current()->readOnly);
}

QTEST_MAIN(ProfileTest)
#include "ProfileTest.moc"
