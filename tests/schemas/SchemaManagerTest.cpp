#include "schemas/SchemaManager.h"

#include "colours/ColorGradientModel.h"
#include "schemas/AmbitusData.h"
#include "schemas/IPAChartData.h"
#include "schemas/SettingsSchema.h"
#include "texts/StringTableQt.h"
#include "xml/LoadingUserSettings.h"
#include "xml/TextFiles.h"

#include <QTemporaryDir>
#include <QtTest>

namespace
{

constexpr char kDefaults[] = "<AmbitusDataTable current='Alto'>"
                             "<AmbitusData name='Alto' category='Voices' isDefault='true' readOnly='true'/>"
                             "<AmbitusData name='Bass' category='Voices' isDefault='true' readOnly='true'/>"
                             "<AmbitusData name='Secret' isVisible='false'/>"
                             "<Hidden a='Bass' b='Voices'/>"
                             "<CategoryOrder a='Voices' b='Other'/></AmbitusDataTable>";

void readUserSettings(LoadableFromXML &object, const char *text)
{
    const LoadingUserSettingsScope scope;
    object.loadFromString(text);
}

template <typename Manager>
std::string names(const Manager &manager)
{
    std::string result;
    for (const auto &entry : manager.schemas())
        result += (result.empty() ? "" : ",") + entry.first;
    return result;
}

} // namespace

class SchemaManagerTest : public QObject
{
    Q_OBJECT

private slots:
    void userSchemasJoinBuiltInOnes();
    void userSchemaWithoutMarkIsWrittenAgain();
    void oldUserFileKeepsBuiltInSchemas();
    void hidesBuiltInSchemasInEveryLanguage();
    void emptyDefaultsYieldStandardSchema();
    void makesUniqueNames_data();
    void makesUniqueNames();
    void protectedSchemasAreCopied();
    void renamesAndRemoves();
    void copiesAreIndependent();
};

void SchemaManagerTest::userSchemasJoinBuiltInOnes()
{
    AmbitusDataSchemaManager manager;
    manager.loadFromString(kDefaults);
    QCOMPARE(names(manager), std::string("Alto,Bass"));
    QCOMPARE(manager.currentName(), std::string("Alto"));

    readUserSettings(manager, "<AmbitusDataTable current='Mine'>"
                              "<AmbitusData name='Alto' isDefault='true' numTracks='9'/>"
                              "<AmbitusData name='Mine' isDefault='false'/><Unhidden h0='Bass'/></AmbitusDataTable>");
    QCOMPARE(names(manager), std::string("Alto,Bass,Mine"));
    QCOMPARE(manager.find("Alto")->numTracks, -1);
    QCOMPARE(manager.currentName(), std::string("Mine"));
    QVERIFY(!manager.isHidden("Bass"));

    std::string text;
    manager.saveToString(text);
    QVERIFY(text.find("name=\"Alto\"") == std::string::npos);
    QVERIFY(text.find("name=\"Mine\"") != std::string::npos);
    QVERIFY(text.find("<Unhidden h0=\"Bass\"") != std::string::npos);

    // The user's decision holds against the next defaults.
    manager.loadFromString(kDefaults);
    QVERIFY(!manager.isHidden("Bass"));
    QVERIFY(manager.isHidden("Voices"));
}

void SchemaManagerTest::userSchemaWithoutMarkIsWrittenAgain()
{
    AmbitusDataSchemaManager manager;
    manager.loadFromString(kDefaults);
    readUserSettings(manager, "<AmbitusDataTable><AmbitusData name='Mine'/></AmbitusDataTable>");
    std::string text;
    manager.saveToString(text);
    QVERIFY(text.find("name=\"Mine\"") != std::string::npos);
}

void SchemaManagerTest::oldUserFileKeepsBuiltInSchemas()
{
    AmbitusDataSchemaManager manager;
    manager.loadFromString(kDefaults);
    readUserSettings(manager, "<AmbitusDataTable releaseVersion='1'><AmbitusData name='Alto' numTracks='9'/>"
                              "<AmbitusData name='Old'/></AmbitusDataTable>");
    QCOMPARE(manager.find("Alto")->numTracks, -1);
    QVERIFY(manager.find("Old"));
}

void SchemaManagerTest::hidesBuiltInSchemasInEveryLanguage()
{
    const QTemporaryDir folder;
    const std::string path = folder.filePath("german.qn").toStdString();
    writeTextFile(path, "Bass,Tiefe Stimme\nVoices,Stimmen\n");
    StringTableQt texts;
    QVERIFY(texts.userContentTranslator().loadFromFile(path));

    AmbitusDataSchemaManager manager;
    manager.loadFromString(kDefaults);
    QCOMPARE(manager.displayName("Bass"), std::string("Tiefe Stimme"));
    QVERIFY(manager.isHidden("Bass"));
    QVERIFY(manager.isHidden("Stimmen"));
    QCOMPARE(manager.categoryOrder().front(), manager.schemaCategoryOrDefault(*manager.find("Bass")));

    // The user's own names are never translated.
    readUserSettings(manager, "<AmbitusDataTable releaseVersion='7'><AmbitusData name='Voices'/></AmbitusDataTable>");
    QCOMPARE(manager.displayName("Voices"), std::string("Voices"));

    // Nor are those of copies, which tell whose copies they are.
    manager.setCurrent("Bass");
    QVERIFY(manager.storeEditedCurrent(*manager.current()));
    QCOMPARE(manager.currentName(), std::string("Tiefe Stimme1"));
}

void SchemaManagerTest::emptyDefaultsYieldStandardSchema()
{
    ColorGradientSchemaManager manager;
    manager.setDefaultName("Standard");
    manager.loadFromString("<ColorGradientTable/>");
    QCOMPARE(manager.currentName(), std::string("Standard"));
    QVERIFY(manager.current()->readOnly);
    QVERIFY(!manager.current()->sliders.empty());

    // It is no work of the user's, and would hide later defaults.
    std::string text;
    manager.saveToString(text);
    QVERIFY(text.find("<ColorGradient ") == std::string::npos);
}

void SchemaManagerTest::makesUniqueNames_data()
{
    QTest::addColumn<QString>("taken");
    QTest::addColumn<QString>("expected");
    QTest::newRow("no number") << "Standard"
                               << "Standard1";
    QTest::newRow("number") << "Range 2"
                            << "Range 3";
    QTest::newRow("number only") << "12"
                                 << "13";
    QTest::newRow("octal") << "Copy 010"
                           << "Copy 9";
    QTest::newRow("too long to count") << "x99999999999999999999"
                                       << "x999999999999999999991";
}

void SchemaManagerTest::makesUniqueNames()
{
    QFETCH(QString, taken);
    QFETCH(QString, expected);
    IPAChartSchemaManager manager;
    std::string name = taken.toStdString();
    QVERIFY(manager.storeSchema(name, IPAChartData(), false));
    QCOMPARE(QString::fromStdString(manager.makeUniqueName(name)), expected);
}

void SchemaManagerTest::protectedSchemasAreCopied()
{
    AmbitusDataSchemaManager manager;
    manager.loadFromString(kDefaults);
    Options::AmbitusData edited = *manager.current();
    edited.numTracks = 4;
    QVERIFY(manager.storeEditedCurrent(edited));
    QCOMPARE(manager.currentName(), std::string("Alto1"));
    QVERIFY(!manager.current()->readOnly && !manager.current()->isDefault);
    QCOMPARE(manager.find("Alto")->numTracks, -1);

    edited.numTracks = 5;
    QVERIFY(!manager.storeEditedCurrent(edited));
    QCOMPARE(manager.current()->numTracks, 5);
    QCOMPARE(manager.schemas().size(), std::size_t(3));

    // The argument lies in the same collection; blanks at the end would not survive a restart.
    std::string name = "Bass ";
    QVERIFY(manager.storeSchema(name, *manager.find("Alto1"), true));
    QCOMPARE(name, std::string("Bass1"));
    name = "  ";
    QVERIFY(!manager.storeSchema(name, edited, true));

    name = "Import";
    edited.readOnly = true;
    manager.addSchema(name, edited, true);
    manager.addSchema(name, edited, true);
    QCOMPARE(name, std::string("Import1"));
    QVERIFY(manager.current()->readOnly);
}

void SchemaManagerTest::renamesAndRemoves()
{
    IPAChartSchemaManager manager;
    for (const char *each : {"A", "B", "C"}) {
        std::string name = each;
        manager.storeSchema(name, IPAChartData(), false);
    }
    QVERIFY(manager.renameCurrent("A"));
    QCOMPARE(names(manager), std::string("A,A1,B"));
    QCOMPARE(manager.currentName(), std::string("A1"));
    QVERIFY(manager.renameCurrent("A1"));
    QVERIFY(manager.removeCurrent(false));
    QCOMPARE(manager.currentName(), std::string("A"));
    manager.current()->readOnly = true;
    QVERIFY(!manager.removeCurrent(false) && !manager.renameCurrent("X"));
    manager.current()->readOnly = false;
    QVERIFY(manager.removeCurrent(false));
    QCOMPARE(manager.currentName(), std::string("B"));
    QVERIFY(!manager.removeCurrent(false));
    QVERIFY(manager.removeCurrent(true));
    QVERIFY(manager.isEmpty() && !manager.current() && manager.currentName().empty());
}

void SchemaManagerTest::copiesAreIndependent()
{
    AmbitusDataSchemaManager live;
    live.loadFromString(kDefaults);
    AmbitusDataSchemaManager edited = live;
    edited.setCurrent("Bass");
    edited.current()->numTracks = 7;
    QCOMPARE(live.currentName(), std::string("Alto"));
    live = edited;
    QCOMPARE(live.current(), live.find("Bass"));
    QCOMPARE(live.current()->numTracks, 7);
}

QTEST_MAIN(SchemaManagerTest)
#include "SchemaManagerTest.moc"
