/*
 * Checks how objects pass their values to XML attributes and back, through files and strings, and
 * what callers learn when that fails. Most tests load a small record that has one field of each
 * supported type, then compare fields, return values or exceptions. Two pieces of state reach
 * beyond the objects: the number locale, which must not influence the files, and
 * currentReleaseVersion, which a load sets from the root element. A failed load shows itself
 * either as false or as an exception, depending on the method and the kind of error.
 */
#include "xml/LoadableFromXML.h"
#include "support/GermanLocale.h"
#include "xml/LoadingUserSettings.h"
#include "xml/NumberLocaleGuard.h"
#include "xml/TextFiles.h"

#include <QtTest>

#include <limits>
#include <thread>

namespace
{

/// One value of each kind that is kept in files.
class Record : public LoadableFromXML
{
public:
    // The defaults differ from the values the round trip stores, so a field that was not loaded is
    // noticed.
    int whole = 0;
    unsigned long large = 0;
    bool flag = false;
    double precise = 0;
    float coarse = 0;
    std::string text;
    QString qtText;

    void loadFromElement(const AdvXMLParser::Element &element) override
    {
        // Each call picks the conversion by the field's type. A number or flag whose attribute is
        // missing keeps its value, so loading into a used record can mix old and new values.
        readAttribute(whole, element, "whole");
        readAttribute(large, element, "large");
        readAttribute(flag, element, "flag");
        readAttribute(precise, element, "precise");
        readAttribute(coarse, element, "coarse");
        readAttribute(text, element, "text");
        readAttribute(qtText, element, "qtText");
    }
    void saveToElement(AdvXMLParser::Element &element) const override
    {
        // The names have to match those in loadFromElement, or the value is silently lost on the
        // way back.
        setAttributeValue(element, "whole", whole);
        setAttributeValue(element, "large", large);
        setAttributeValue(element, "flag", flag);
        setAttributeValue(element, "precise", precise);
        setAttributeValue(element, "coarse", coarse);
        setAttributeValue(element, "text", text);
        setAttributeValue(element, "qtText", qtText);
    }
    std::string elementName() const override { return "Record"; }
};

std::string written(double value)
{
    AdvXMLParser::Attribute attribute("x");
    setAttributeValue(attribute, value);
    return attribute.value();
}

// Kept apart from the double version because the argument's type selects the format: 0.1f passed
// as a double would come out as 0.100000001490116.
std::string writtenFloat(float value)
{
    AdvXMLParser::Attribute attribute("x");
    setAttributeValue(attribute, value);
    return attribute.value();
}

} // namespace

class LoadableFromXMLTest : public QObject
{
    Q_OBJECT

private slots:
    void filesKeepEveryKindOfValue_data();
    void filesKeepEveryKindOfValue();
    void localeIsSwitchedForThisThreadOnly();
    void writesNumbersInTheirForm();
    void readsAttributesByTheirRules();
    void readsEnumerations();
    void buildsTheDocument();
    void refusesNewerReleases();
    void loadsTheNamedChild();
    void errorsNameFileAndPlace();
    void missingAndEmptyTextsLoadNothing();
    void fallsBackOnFileErrorsOnly();
};

void LoadableFromXMLTest::filesKeepEveryKindOfValue_data()
{
    QTest::addColumn<bool>("german");
    QTest::newRow("decimal point") << false;
    QTest::newRow("decimal comma") << true;
}

void LoadableFromXMLTest::filesKeepEveryKindOfValue()
{
    QFETCH(bool, german);
    std::unique_ptr<GermanLocale> locale;
    if (german) {
        locale = std::make_unique<GermanLocale>();
        QVERIFY2(locale->isSet(), "The German locale could not be made: is the package \"locales\" installed?");
        // Shows that the comma is really in effect. Without this the German row could pass while
        // testing the same as the other one.
        QCOMPARE(QString::asprintf("%s", std::to_string(0.5).c_str()), QString("0,500000"));
    }
    Record record;
    // The limits catch detours through a narrower type: the largest unsigned long does not fit a
    // signed one.
    record.whole = std::numeric_limits<int>::min();
    record.large = std::numeric_limits<unsigned long>::max();
    record.flag = true;
    record.precise = -440.123456789012;
    record.coarse = 16.35f;
    // Holds line breaks, both kinds of markup characters and a control character that XML 1.0 does
    // not allow. The blank after \x01 also ends the escape, since the e of "end" would count as a
    // further hex digit.
    record.text = "line one\nline \"two\"\r\n<&'>\x01 end";
    record.qtText = QString::fromUtf8("\xF0\x9D\x84\x9E \xC3\xA4\xC3\x9F \xE6\xAD\x8C");

    const QTemporaryDir folder;
    // The folder "new" does not exist yet, so saving has to create it, and the file name goes
    // beyond ASCII.
    const std::string path = folder.filePath(QString::fromUtf8("new/Einstellungen \xC3\xA4.qn")).toStdString();
    record.saveToFile(path);
    Record copy;
    QVERIFY(copy.loadFromFile(path));
    QCOMPARE(copy.whole, record.whole);
    QCOMPARE(copy.large, record.large);
    QCOMPARE(copy.flag, true);
    // QCOMPARE accepts small differences between floating-point numbers, so == is used to demand
    // exactly the same value.
    QVERIFY(copy.precise == record.precise);
    QVERIFY(copy.coarse == record.coarse);
    QCOMPARE(copy.text, record.text);
    QCOMPARE(copy.qtText, record.qtText);
    // Saving and loading write and read a decimal point, but have to leave the caller's locale as
    // they found it.
    if (german)
        QCOMPARE(std::localeconv()->decimal_point, ",");
}

void LoadableFromXMLTest::localeIsSwitchedForThisThreadOnly()
{
    const GermanLocale locale;
    QVERIFY(locale.isSet());
    std::string elsewhere;
    try {
        const NumberLocaleGuard outer;
        {
            // The end of the inner guard must not bring the comma back while the outer one still
            // lives, which the next check shows.
            const NumberLocaleGuard inner;
        }
        QCOMPARE(std::to_string(0.5), std::string("0.500000"));
        // The new thread still writes a comma although this one is guarded. It is joined before
        // the string is read, so the two never touch it at once.
        std::thread([&elsewhere] { elsewhere = std::to_string(0.5); }).join();
        // Leaves the block by an exception, so only the guard's destructor can restore the locale.
        throw 1;
    } catch (int) {
    }
    QCOMPARE(elsewhere, std::string("0,500000"));
    QCOMPARE(std::to_string(0.5), std::string("0,500000"));
}

void LoadableFromXMLTest::writesNumbersInTheirForm()
{
    // Doubles are written with fifteen decimals and no exponent, then trailing zeros are dropped
    // down to one digit after the point. So 440 becomes 440.0, a third stops after fifteen threes,
    // and -1e-17 rounds to zero but keeps its sign.
    const std::pair<double, const char *> doubles[] = {{0.5, "0.5"},
                                                       {440, "440.0"},
                                                       {-2.5, "-2.5"},
                                                       {1.0 / 3, "0.333333333333333"},
                                                       {123456.789, "123456.789000000004307"},
                                                       {-1e-17, "-0.0"},
                                                       {1e30, "1000000000000000019884624838656.0"}};
    for (const auto &[value, text] : doubles)
        QCOMPARE(written(value), std::string(text));
    // Floats get six decimals: 16.35f is cut to 16.350000 and then shortened to 16.35, while
    // 4186.009f shows the nearest float, 4186.008789.
    const std::pair<float, const char *> floats[] = {{0.1f, "0.1"}, {16.35f, "16.35"}, {4186.009f, "4186.008789"}};
    for (const auto &[value, text] : floats)
        QCOMPARE(writtenFloat(value), std::string(text));
}

void LoadableFromXMLTest::readsAttributesByTheirRules()
{
    Record record;
    record.whole = 5;
    record.flag = true;
    record.precise = 5;
    record.text = "old";
    QVERIFY(record.loadFromString("<Record/>"));
    QCOMPARE(record.whole, 5);
    QCOMPARE(record.flag, true);

    // An empty attribute is not a missing one: numbers become zero and flags false. A text of
    // blanks only leaves the old text in place.
    QVERIFY(record.loadFromString("<Record whole='' flag='' precise='' text=' '/>"));
    QCOMPARE(record.whole, 0);
    QCOMPARE(record.flag, false);
    QCOMPARE(record.precise, 0.0);
    QCOMPARE(record.text, std::string("old"));

    // Numbers skip leading blanks and stop at the first character that does not belong to them, so
    // 12abc gives 12. Flags are case-sensitive, and texts lose the blanks at both ends but not
    // those inside.
    QVERIFY(record.loadFromString("<Record whole=' 12abc ' flag='True' text=' a&#x20;b\n'/>"));
    QCOMPARE(record.whole, 12);
    QCOMPARE(record.flag, false);
    QCOMPARE(record.text, std::string("a b"));
}

void LoadableFromXMLTest::readsEnumerations()
{
    using AdvXMLParser::Attribute;
    // The arguments are the present value, the attribute, the number of allowed values and the
    // fallback. With 3 allowed, 0 to 2 pass, while 3, -1 and a missing attribute give the fallback
    // 0.
    QCOMPARE(enumAttribute(1, Attribute("x", "2"), 3, 0), 2);
    QCOMPARE(enumAttribute(1, Attribute("x", "3"), 3, 0), 0);
    QCOMPARE(enumAttribute(1, Attribute("x", "-1"), 3, 0), 0);
    QCOMPARE(enumAttribute(1, Attribute(), 3, 0), 0);
    // While this object lives, a missing attribute keeps the present value 1 instead. It therefore
    // comes after the checks of the ordinary rule.
    const LoadingUserSettingsScope userSettings;
    QCOMPARE(enumAttribute(1, Attribute(), 3, 0), 1);
}

void LoadableFromXMLTest::buildsTheDocument()
{
    class Named : public LoadableFromXML
    {
        void loadFromElement(const AdvXMLParser::Element &) override {}
        void saveToElement(AdvXMLParser::Element &element) const override { setAttributeValue(element, "min", 1); }
        std::string elementName() const override { return "LinLog"; }
    };
    const std::string declaration = "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n";
    std::string text;
    Named().saveToString(text);
    QCOMPARE(text, declaration + "<LinLog min=\"1\" releaseVersion=\"7\"/>");
    // With an outer name, the release version moves to the new root, and the given name comes
    // before the element's own attributes, with its quotes escaped.
    Named().saveToString(text, true, "Profile", "A \"name\"");
    QCOMPARE(text, declaration + "<Profile releaseVersion=\"7\">\n"
                                 "  <LinLog name=\"A &quot;name&quot;\" min=\"1\"/>\n"
                                 "</Profile>");
}

void LoadableFromXMLTest::refusesNewerReleases()
{
    Record record;
    QVERIFY(record.loadFromString("<Record releaseVersion='3' whole='1'/>"));
    QCOMPARE(currentReleaseVersion, 3);
    // A root without a version counts as the present release, 7, and one that is not a number as
    // 0.
    QVERIFY(record.loadFromString("<Record whole='1'/>"));
    QCOMPARE(currentReleaseVersion, 7);
    QVERIFY(record.loadFromString("<Record releaseVersion='abc' whole='1'/>"));
    QCOMPARE(currentReleaseVersion, 0);
    QVERIFY_EXCEPTION_THROWN(record.loadFromString("<Record releaseVersion='8' whole='2'/>"), InvalidXMLException);
    // The version is checked before any value is read, so a refused text leaves the record
    // unchanged.
    QCOMPARE(record.whole, 1);
}

void LoadableFromXMLTest::loadsTheNamedChild()
{
    Record record;
    const char *text = "<Profile whole='9'><Record whole='1'/><Record whole='2'/></Profile>";
    QVERIFY(record.loadFromString(text, "Record"));
    QCOMPARE(record.whole, 1);
    // A missing child is no error: the result is still true and the record stays as it was, so
    // callers cannot tell from it whether the child existed.
    QVERIFY(record.loadFromString(text, "Missing"));
    QCOMPARE(record.whole, 1);
}

void LoadableFromXMLTest::errorsNameFileAndPlace()
{
    const QTemporaryDir folder;
    const std::string path = folder.filePath("x.qn").toStdString();
    Record record;
    const auto messageFor = [&](const std::string &text) -> std::string {
        writeTextFile(path, text);
        try {
            record.loadFromFile(path);
        } catch (const InvalidXMLException &error) {
            return error.what();
        }
        return "accepted";
    };
    // Lines count from 1 and positions from 0: in the third line the two blanks are 0 and 1, and
    // the unquoted 1 stands at 7.
    QCOMPARE(messageFor("<Record>\n\n  <b x=1/>\n</Record>"),
             "XML Parsing Error in file '" + path +
                 "' at line 3, position 7:\n  <b x=1/>\nThe attribute's value must stand in quotes.");
    QCOMPARE(messageFor("<!-- -->\n<Record releaseVersion=\"9\"/>"),
             "Error in file '" + path + "' at line 2, position 0:\n<Record releaseVersion=\"9\"/>\n" +
                 xmlErrorTemplate(XmlError::NewerRelease));
    // The message goes into a box on the screen.
    QVERIFY(messageFor("<Record text='" + std::string(1 << 20, 'x')).size() < 2000);
}

void LoadableFromXMLTest::missingAndEmptyTextsLoadNothing()
{
    Record record;
    QVERIFY(!record.loadFromFile("/nowhere/missing.qn"));
    QVERIFY(!record.loadFromString(""));
    // The two ways to load a string differ on empty text: this one accepts it, the one above
    // reports that nothing was loaded. For broken text it returns false instead of throwing.
    QVERIFY(record.tryLoadFromString(""));
    QVERIFY(!record.tryLoadFromString("<"));
}

void LoadableFromXMLTest::fallsBackOnFileErrorsOnly()
{
    class Unreadable : public Record
    {
        using Record::loadFromFile;
        // Stands in for a file that exists but cannot be read. The using declaration keeps the
        // other overloads visible, which this override would hide.
        bool loadFromFile(const char *path, const char *elementName) override
        {
            if (std::string(path) == "locked")
                throw IOException("locked");
            return Record::loadFromFile(path, elementName);
        }
    };
    const QTemporaryDir folder;
    const std::string good = folder.filePath("good.qn").toStdString();
    const std::string bad = folder.filePath("bad.qn").toStdString();
    writeTextFile(good, std::string("<Record whole='4'/>"));
    writeTextFile(bad, std::string("<Record"));

    Unreadable record;
    QVERIFY(record.loadFromFileOrFallback("locked", good.c_str()));
    QCOMPARE(record.whole, 4);
    QVERIFY(!record.loadFromFileOrFallback("locked", nullptr));
    QVERIFY(!record.loadFromFileOrFallback("locked", bad.c_str()));
    // The fallback is for files that cannot be read. A file that was read but is malformed gives
    // false even though the fallback is good.
    QVERIFY(!record.loadFromFileOrFallback(bad.c_str(), good.c_str()));
}

QTEST_GUILESS_MAIN(LoadableFromXMLTest)
#include "LoadableFromXMLTest.moc"
