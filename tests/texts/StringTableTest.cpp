/*
 * Pins down the text table: which text sits at which id, how texts are formatted, and how
 * translations replace them. Most checks read through text(), which asks the registered
 * StringTable instance, so a StringTableQt has to be alive at that moment. FakeTranslator stands
 * in for a compiled translation file and lets a test supply single entries. Translations reach the
 * table when it is built or on reload(), so a test either installs its translator first or reloads
 * afterwards. User content has its own translator, filled from a comma-separated file.
 */
#include "texts/StringTableQt.h"

#include "texts/WindowTable.h"
#include "xml/LoadingUserSettings.h"

#include <QTemporaryDir>
#include <QTranslator>
#include <QtTest>

namespace
{
// Looks texts up under "context/source", for example "WindowTable/Piano". A key that is not in the
// map gives a null string, which Qt takes as "not translated", so the source text stays.
class FakeTranslator : public QTranslator
{
public:
    QMap<QString, QString> texts;

    // No file is loaded here, so the base class would report itself as empty.
    bool isEmpty() const override { return false; }
    QString translate(const char *context, const char *source, const char *, int) const override
    {
        return texts.value(QString(context) + "/" + source);
    }
};

// Starts from "old" so that a getString() which leaves its output untouched shows up as a wrong
// text. The id is a plain number because the tests also ask for ids outside the table.
std::string text(int id)
{
    std::string result = "old";
    StringTable::instance()->getString(static_cast<StringTable::StringID>(id), result);
    return result;
}
} // namespace

class StringTableTest : public QObject
{
    Q_OBJECT

private slots:
    void holdsTheTextsInPlace_data();
    void holdsTheTextsInPlace();
    void namesIdentifiers();
    void formats();
    void formatsByteSizes();
    void registersItself();
    void followsTheTranslator();
    void refusesOtherConversions_data();
    void refusesOtherConversions();
    void translatesUserContent();
};

void StringTableTest::holdsTheTextsInPlace_data()
{
    QTest::addColumn<int>("id");
    QTest::addColumn<QString>("text");
    QTest::newRow("first") << 0 << "Mono";
    QTest::newRow("trailing blanks") << 95 << "Long-Term Average Spectrum of<br/><strong>Marker</strong>  ";
    QTest::newRow("line break") << 108 - 1
                                << "The selected temp folder '%s' does not exist.\nWould you like to create it?";
    QTest::newRow("first font") << 183 << "SliderLabel";
    QTest::newRow("last colour") << 298 << "Note Combo High";
    QTest::newRow("last hotkey") << 528 << "SelectProfile42";
    QTest::newRow("leading blank") << 556 << " dB";
    QTest::newRow("quotes") << 564
                            << "Please change the channel display to \"L:Audio R:EGG\" or \"L:EGG R:Audio\" to view "
                               "EGG content.";
    // 566 equals StringTable::Count, the first id past the end. The output must be cleared, not
    // left at "old".
    QTest::newRow("outside") << 566 << "";
}

void StringTableTest::holdsTheTextsInPlace()
{
    QFETCH(int, id);
    const StringTableQt table;
    QTEST(QString::fromStdString(text(id)), "text");
}

void StringTableTest::namesIdentifiers()
{
    // The numbers are fixed here because other tests and the data rows address texts by position;
    // inserting a text in the middle would shift the ones behind it.
    QCOMPARE(int(StringTable::Count), 566);
    QCOMPARE(int(StringTable::FrequencyScaleDescription), 64);
    QCOMPARE(int(StringTable::MidiInstruments), 111);
    QCOMPARE(int(StringTable::OptionThickness), 182);
    QCOMPARE(int(StringTable::FirstHotkeyName), 299);
    QCOMPARE(int(StringTable::CustomDescription), 554);
    const StringTableQt table;
    const QStringList instruments = table.getString(StringTable::MidiInstruments).split(';');
    // The split keeps empty parts, so 144 with "Gunshot" last also proves that the list has no
    // trailing semicolon.
    QCOMPARE(instruments.size(), 144);
    QCOMPARE(instruments.last(), QString("Gunshot"));
}

void StringTableTest::formats()
{
    const StringTableQt table;
    std::string result = "old";
    StringTable::instance()->formatString(StringTable::RemainingSpaceAndTime, result, 2.5, std::string("MB"), "00:10");
    QCOMPARE(result, std::string("2.5 MB remaining (00:10)"));
    // The first argument is a two-byte UTF-8 character that must pass through whole. The second
    // looks like a conversion itself and must appear literally instead of being expanded again.
    StringTable::instance()->formatString(StringTable::DeleteRange, result, "\xC3\xA4", "%s");
    QCOMPARE(result, std::string("Delete \xC3\xA4 - %s"));
}

void StringTableTest::formatsByteSizes()
{
    const StringTableQt table;
    QCOMPARE(formatByteSize(table, 0), std::string("0.0 MB"));
    // 1073741824 is 1024 * 1024 * 1024 and still counts as megabytes; one byte more moves to
    // gigabytes. The limit itself thus belongs to the smaller unit.
    QCOMPARE(formatByteSize(table, 1073741824), std::string("1024.0 MB"));
    QCOMPARE(formatByteSize(table, 1073741825), std::string("1.0 GB"));
}

void StringTableTest::registersItself()
{
    // Holds only while no other table is alive, which is why the tests keep theirs as locals. The
    // inner block ends the table's life, and the instance must be null again.
    QVERIFY(!StringTable::instance());
    {
        const StringTableQt table;
        QCOMPARE(StringTable::instance(), static_cast<const StringTable *>(&table));
    }
    QVERIFY(!StringTable::instance());
}

void StringTableTest::followsTheTranslator()
{
    StringTableQt table;
    FakeTranslator german;
    german.texts = {{"StringTableQt/Frequency Scale", "Frequenzskala"}, {"WindowTable/Piano", "Klavier"}};
    QCoreApplication::installTranslator(&german);
    // The table was built before the translator was installed, so it has to fetch its texts again.
    table.reload();
    QCOMPARE(text(67), std::string("Frequenzskala"));
    // Ids 67 and 350 share one source text, so the single map entry translates both, while id 0
    // has no entry and keeps its English text.
    QCOMPARE(text(350), std::string("Frequenzskala"));
    QCOMPARE(text(0), std::string("Mono"));
    QCOMPARE(WindowTable::windowName(0), QString("Klavier"));

    QCoreApplication::removeTranslator(&german);
    table.reload();
    QCOMPARE(text(67), std::string("Frequency Scale"));
    QCOMPARE(WindowTable::windowName(0), QString("Piano"));
    QCOMPARE(WindowTable::windowName(17), QString("Scales"));
}

// The source is "Delete %s - %s", so a translation must consume exactly two strings. "%*s" would
// take an additional int for the width and "%n" would write through a pointer, whereas "%%"
// consumes no argument and is therefore accepted.
void StringTableTest::refusesOtherConversions_data()
{
    QTest::addColumn<QString>("translation");
    QTest::addColumn<bool>("taken");
    QTest::newRow("same") << "%s bis %s entfernen" << true;
    QTest::newRow("one too many") << "%s - %s %s" << false;
    QTest::newRow("other type") << "%s - %d" << false;
    QTest::newRow("writes to memory") << "%s - %n" << false;
    QTest::newRow("width from an argument") << "%s - %*s" << false;
    QTest::newRow("percent sign") << "100%% %s - %s" << true;
}

void StringTableTest::refusesOtherConversions()
{
    QFETCH(QString, translation);
    FakeTranslator translator;
    translator.texts = {{"StringTableQt/Delete %s - %s", translation}};
    // Installed before the table is built, so no reload() is needed. The destructor of QTranslator
    // uninstalls it, which keeps one row from affecting the next.
    QCoreApplication::installTranslator(&translator);
    const StringTableQt table;
    QTEST(QString::fromStdString(text(17)) == translation, "taken");
}

void StringTableTest::translatesUserContent()
{
    const QTemporaryDir folder;
    const std::string path = folder.filePath("Translations.qn").toStdString();
    QFile file(QString::fromStdString(path));
    QVERIFY(file.open(QIODevice::WriteOnly));
    // Covers a blank line, quoted commas, lines with one and three fields, an empty translation
    // and a repeated key. Only two-field lines with a translation count, and the later "Male"
    // wins.
    file.write("Male,Mann\r\n\r\n\"Low, soft\",\"Tief, leise\"\r\none field\r\na,b,c\r\nEmpty,\"\"\r\nMale,Herr\r\n");
    // Flushes the buffered text to disk before the loader opens the same path.
    file.close();

    StringTableQt table;
    UserContentTranslator &translator = table.userContentTranslator();
    QVERIFY(translator.loadFromFile(path));
    QCOMPARE(table.translate("Male"), std::string("Herr"));
    QCOMPARE(table.translate("Low, soft"), std::string("Tief, leise"));
    // Texts without an entry come back unchanged; "male" shows that the lookup distinguishes case.
    for (const char *unknown : {"one field", "a", "Empty", "male"})
        QCOMPARE(table.translate(unknown), std::string(unknown));
    {
        // While the scope object lives, user content stays untranslated; the block limits it to
        // this one check.
        const LoadingUserSettingsScope scope;
        QCOMPARE(table.translate("Male"), std::string("Male"));
    }
    // A failed load also drops the earlier entries, so "Male" no longer becomes "Herr".
    QVERIFY(!translator.loadFromFile(path + ".missing"));
    QCOMPARE(table.translate("Male"), std::string("Male"));
}

QTEST_GUILESS_MAIN(StringTableTest)
#include "StringTableTest.moc"
