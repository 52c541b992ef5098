/*
 * Checks the colour and font tables that make up a display schema, from their defaults through
 * reading and saving XML to the colours in use. A colour table is either full, with a value for
 * each entry, or an override that holds just what was set in it. Applying a base table and an
 * override together fills the global current colours, and loading a schema marked as standard
 * changes the defaults of tables made later. Those two are shared by all tests, so a test that
 * changes the defaults puts them back.
 */
#include "colours/FontAndColorSchema.h"

#include <QFont>
#include <QtTest>

using namespace ColorTable;

class FontAndColorSchemaTest : public QObject
{
    Q_OBJECT

private slots:
    void fullTableKeepsAllColors();
    void overrideTableStoresOnlyWhatItSets();
    void readsColors();
    void pitchLinesOfOldFilesGetTheirWidth_data();
    void pitchLinesOfOldFilesGetTheirWidth();
    void overridesLieOnTopOfTheSchema();
    void standardSchemaChangesDefaults();
    void scalesOldFontSizes_data();
    void scalesOldFontSizes();
    void convertsFonts();
    void schemaSurvivesRoundTrip();
};

// A full table writes all its entries, changed or not, so a saved schema does not depend on later
// defaults.
void FontAndColorSchemaTest::fullTableKeepsAllColors()
{
    ColorTableInstance table;
    QCOMPARE(table.color(SelectionLine), 0xFFFAFAu);
    QCOMPARE(table.lineWidth(AverageSpectrumLine), 1.65f);
    table.setColor(PitchLine, 0x010203);
    table.setLineWidth(PitchLine, 2.5f);
    std::string text;
    table.saveToString(text);
    QCOMPARE(QByteArray(text.c_str()).count("<Color "), 89);
    ColorTableInstance copy;
    copy.loadFromString(text.c_str());
    for (int id = 0; id < kCount; ++id) {
        // Colours read from a file are marked opaque in the top byte, while the defaults are not,
        // so only the three colour bytes are compared.
        QCOMPARE(copy.color(id) & 0xFFFFFF, table.color(id) & 0xFFFFFF);
        QCOMPARE(copy.lineWidth(id), table.lineWidth(id));
    }
}

// Loading an empty table into an override must not fill in defaults, since every entry set there
// would hide the one of the schema below.
void FontAndColorSchemaTest::overrideTableStoresOnlyWhatItSets()
{
    ColorTableInstance table(true);
    std::string text;
    table.saveToString(text);
    QVERIFY(text.find("<Color ") == std::string::npos);
    table.loadFromString("<ColorTable/>");
    QVERIFY(!table.isSet(Background));
}

// Names are matched with upper and lower case, so 'matchingline' is passed over and the default
// stays. The marker entry is an option kept as a colour: 000000 is read as plain 0 without the
// opaque byte, which means off.
void FontAndColorSchemaTest::readsColors()
{
    ColorTableInstance table;
    table.loadFromString("<ColorTable><Color name='OctaveLine' value='00FF00' width='2.5'/>"
                         "<Color name='matchingline' value='112233'/>"
                         "<Color name='Automatic Marker Colors' value='000000'/></ColorTable>");
    QCOMPARE(table.color(OctaveLine), 0xFF00FF00u);
    QCOMPARE(table.lineWidth(OctaveLine), 2.5f);
    QCOMPARE(table.color(MatchingLine), ColorTableInstance().color(MatchingLine));
    QCOMPARE(table.color(AutomaticMarkerColors), 0u);
}

// The width 1.5 in a file of release 5 is read as 3, while from release 6 on it is taken as
// written.
void FontAndColorSchemaTest::pitchLinesOfOldFilesGetTheirWidth_data()
{
    QTest::addColumn<int>("release");
    QTest::addColumn<float>("width");
    QTest::newRow("old") << 5 << 3.0f;
    QTest::newRow("newer") << 6 << 1.5f;
}

void FontAndColorSchemaTest::pitchLinesOfOldFilesGetTheirWidth()
{
    QFETCH(int, release);
    ColorTableInstance table;
    table.loadFromString(QString("<ColorTable releaseVersion='%1'><Color name='PitchLine' width='1.5'/></ColorTable>")
                             .arg(release)
                             .toUtf8());
    QTEST(table.lineWidth(PitchLine), "width");
}

void FontAndColorSchemaTest::overridesLieOnTopOfTheSchema()
{
    ColorTableInstance base, overrides(true);
    base.setColor(Background, 0x0000FF);
    overrides.setColor(AutomaticMarkerColors, 0);
    applyToCurrent(base, overrides);
    // Red is in the low byte, so 0x0000FF shows as red.
    QCOMPARE(getQColor(Background), QColor(255, 0, 0));
    QVERIFY(!isOptionSet(AutomaticMarkerColors));
    // An empty override must bring back the value of the base table. Applying starts from the base
    // each time, so nothing is left of the override before.
    applyToCurrent(base, ColorTableInstance(true));
    QVERIFY(isOptionSet(AutomaticMarkerColors));
}

void FontAndColorSchemaTest::standardSchemaChangesDefaults()
{
    // The default colours are global. This copy is put back at the end; otherwise the tests that
    // follow would start from a red selection line.
    const ColorTableInstance before = standardColors();
    FontAndColorSchema schema;
    schema.loadFromString("<FontAndColorSchema isStandard='true'><Colors><Color name='SelectionLine' value='FF0000'/>"
                          "</Colors></FontAndColorSchema>");
    QCOMPARE(ColorTableInstance().color(SelectionLine) & 0xFFFFFF, 0x0000FFu);
    // With false as the second argument a table ignores the changed standard and has the built-in
    // colours.
    QCOMPARE(ColorTableInstance(false, false).color(SelectionLine), 0xFFFAFAu);
    std::string text;
    schema.saveToString(text);
    // The mark acts only while loading. Writing it out would make a saved schema change the
    // defaults when it is read again.
    QVERIFY(text.find("isStandard") == std::string::npos);
    setStandardColors(before);
}

// Sizes from files without the 'os' attribute are scaled by 4/3, so 9 becomes 12. A size with that
// attribute is taken as it is.
void FontAndColorSchemaTest::scalesOldFontSizes_data()
{
    QTest::addColumn<QByteArray>("attributes");
    QTest::addColumn<double>("size");
    QTest::newRow("nominal points") << QByteArray("size='9'") << 12.0;
    QTest::newRow("size kept") << QByteArray("face='Verdana'") << 8 * 16 / 9.0;
    QTest::newRow("stored by this program") << QByteArray("size='9' os='osx'") << 9.0;
}

void FontAndColorSchemaTest::scalesOldFontSizes()
{
    QFETCH(QByteArray, attributes);
    QFETCH(double, size);
    FontTable::FontTableInstance table;
    // 'True' with a capital letter does not turn bold on, and a font with an unknown name is
    // skipped.
    table.loadFromString("<FontTable><Font name='Scales' bold='True' " + attributes + "/><Font name='x'/></FontTable>");
    QCOMPARE(table.entry(FontTable::Scales).size, size);
    QVERIFY(!table.entry(FontTable::Scales).bold);
}

void FontAndColorSchemaTest::convertsFonts()
{
    QFont font;
    // Set beforehand to show that applying an entry also clears a style the entry does not ask
    // for.
    font.setItalic(true);
    FontTable::getFont(FontTable::PitchDisplay).applyTo(font, 1.5);
    QCOMPARE(font.pointSizeF(), 40.0);
    // 75 is bold on Qt 5's weight scale. In the other direction the limit lies between 57 and 58,
    // so weights a little below bold already count as bold.
    QCOMPARE(font.weight(), 75);
    QVERIFY(!font.italic());

    FontTable::FontEntry entry;
    font.setWeight(57);
    entry.setFromQFont(font);
    QVERIFY(!entry.bold);
    font.setWeight(58);
    entry.setFromQFont(font);
    QVERIFY(entry.bold);

    // The size is reduced until the text fits the height, but normally not below 8 points. For a
    // height of 0.5 that limit gives way and the size becomes 0.5, which is still above zero as Qt
    // requires.
    entry.fitToHeight(font, 20);
    QVERIFY(fontHeight(font) <= 20);
    QVERIFY(font.pointSizeF() >= 8);
    entry.fitToHeight(font, 0.5);
    QCOMPARE(font.pointSizeF(), 0.5);
}

void FontAndColorSchemaTest::schemaSurvivesRoundTrip()
{
    FontAndColorSchema schema;
    schema.colors.setColor(WhiteKeys, 0x808080);
    schema.fonts.setEntry(FontTable::Piano, "Verdana", 14.5, true);
    schema.readOnly = true;
    std::string first, second;
    schema.saveToString(first);
    FontAndColorSchema copy;
    copy.loadFromString(first.c_str());
    copy.saveToString(second);
    QCOMPARE(second, first);
    QCOMPARE(copy.fonts.entry(FontTable::Piano).size, 14.5);
    copy.resetToDefaults();
    QCOMPARE(copy.fonts.entry(FontTable::Piano).face, std::string("Arial"));
}

// QFont needs a GUI application object, so the variant without a GUI will not do here.
QTEST_MAIN(FontAndColorSchemaTest)
#include "FontAndColorSchemaTest.moc"
