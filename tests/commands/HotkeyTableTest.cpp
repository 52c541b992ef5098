#include "commands/HotkeySchema.h"
#include "schemas/SchemaManager.h"
#include "schemas/SettingsSchema.h"

#include <QtTest>

using namespace HotkeyTable;

class HotkeyTableTest : public QObject
{
    Q_OBJECT

private slots:
    void readsKeys_data();
    void readsKeys();
    void writingClosesGaps();
    void profileNamesOwnSlots();
    void writesExistingProfilesOnly();
    void removesKeysEverywhere();
    void answersForUnknownSlots();
};

static int countKeys(const HotkeyTableInstance &table, int slot)
{
    int count = 0;
    for (int position = 0; position < kKeysPerSlot; ++position)
        count += !table.key(slot, position).isEmpty();
    return count;
}

void HotkeyTableTest::readsKeys_data()
{
    QTest::addColumn<QByteArray>("element");
    QTest::addColumn<int>("count");
    QTest::addColumn<QString>("first");
    QTest::newRow("three") << QByteArray("<Hotkey name='New' value='Ctrl+N' valueB='F2' value7='F3'/>") << 3
                           << "Ctrl+N";
    QTest::newRow("blank takes no place") << QByteArray("<Hotkey name='New' value='  ' value1='F2'/>") << 1 << "F2";
    QTest::newRow("first attribute is the name")
        << QByteArray("<Hotkey value='F4' name='New' value1='F2'/>") << 1 << "F2";
    QTest::newRow("other case") << QByteArray("<Hotkey name='new' value='F2'/>") << 0 << "";
    QTest::newRow("eleven") << QByteArray("<Hotkey name='New' value='F1' value1='F2' value2='F3' value3='F4' "
                                          "value4='F5' value5='F6' value6='F7' value7='F8' value8='F9' value9='F10' "
                                          "value10='F11'/>")
                            << 10 << "F1";
    QTest::newRow("other element") << QByteArray("<Key name='New' value='F2'/>") << 0 << "";
}

void HotkeyTableTest::readsKeys()
{
    QFETCH(QByteArray, element);
    HotkeySchema schema;
    schema.loadFromString("<HotkeySchema readOnly='TRUE'><Hotkeys2>" + element + "</Hotkeys2></HotkeySchema>");
    QTEST(countKeys(schema.table, 1), "count");
    QTEST(schema.table.key(1, 0).toString(QKeySequence::PortableText), "first");
    QVERIFY(!schema.readOnly);
}

void HotkeyTableTest::writingClosesGaps()
{
    HotkeySchema schema;
    schema.table.setKey(1, 3, QKeySequence("Ctrl+K, Ctrl+D"));
    schema.table.setKey(1, 7, QKeySequence("F7"));
    schema.table.setKey(0, 0, QKeySequence("F8"));
    schema.isDefault = true;
    std::string text;
    schema.saveToString(text);
    QVERIFY(text.find("<Hotkey name=\"New\" value1=\"Ctrl+K, Ctrl+D\" value2=\"F7\"/>") != std::string::npos);
    QVERIFY(text.find("F8") == std::string::npos);
    HotkeySchema copy;
    copy.loadFromString(text.c_str());
    QVERIFY(copy.isDefault);
    QCOMPARE(copy.table.key(1, 1), QKeySequence("F7"));
    QCOMPARE(countKeys(copy.table, 1), 2);
}

void HotkeyTableTest::profileNamesOwnSlots()
{
    HotkeyTableInstance table;
    for (int i = 0; i < 44; ++i)
        table.registerProfileName("p" + std::to_string(i));
    QCOMPARE(table.profileSlot("p42"), 229);
    QCOMPARE(table.profileSlot("p43"), kNoProfileSlot);
    QCOMPARE(table.firstFreeProfileSlot(), kNoProfileSlot);

    table.setKey(190, 0, QKeySequence("F9"));
    table.removeProfileName("p3");
    QCOMPARE(table.profileNameForSlot(190), std::string());
    table.registerProfileName("new");
    QCOMPARE(table.profileSlot("new"), 190);
    QCOMPARE(table.key(190, 0), QKeySequence("F9"));
}

void HotkeyTableTest::writesExistingProfilesOnly()
{
    std::string name = "Mine";
    settingsSchemas().storeSchema(name, SettingsSchema(), true);
    HotkeyTableInstance table;
    table.loadFromString("<T><Profile name='Gone' value='F2'/><Profile name='Mine' value='F3'/>"
                         "<Hotkey name='SelectProfile05' value='F4'/></T>");
    QCOMPARE(table.profileForSlot(188), settingsSchemas().find("Mine"));
    QVERIFY(!table.profileForSlot(187));
    QVERIFY(!table.profileForSlot(192));
    std::string text;
    table.saveToString(text, false);
    QCOMPARE(QByteArray(text.c_str()).count("name="), 1);
    QVERIFY(text.find("<Profile name=\"Mine\" value=\"F3\"/>") != std::string::npos);
}

void HotkeyTableTest::removesKeysEverywhere()
{
    HotkeyTableInstance table;
    table.setKey(1, 0, QKeySequence("F5"));
    table.setKey(2, 4, QKeySequence("F5"));
    table.setKey(2, 5, QKeySequence("F6"));
    table.removeKeySequence(QKeySequence("F5"));
    QCOMPARE(countKeys(table, 1), 0);
    QCOMPARE(table.key(2, 5), QKeySequence("F6"));
    for (int position = 0; position < kKeysPerSlot; ++position)
        table.setKey(1, position, QKeySequence("F1"));
    QCOMPARE(table.firstFreeKeyIndex(1), -1);
    QCOMPARE(table.firstFreeKeyIndex(2), 0);
}

void HotkeyTableTest::answersForUnknownSlots()
{
    for (const int slot : {-1, kSlotCount, kNoProfileSlot, kScreenshotSlot})
        QVERIFY(getKeySequence(slot).isEmpty() && getKeySequenceText(slot).empty());
}

QTEST_GUILESS_MAIN(HotkeyTableTest)
#include "HotkeyTableTest.moc"
