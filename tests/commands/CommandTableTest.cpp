#include "commands/CommandTable.h"
#include "colours/ColorTable.h"
#include "colours/FontTable.h"
#include "commands/HotkeyTable.h"
#include "texts/CatalogueTexts.h"
#include "texts/StringTable.h"

#include <QtTest>

#include <set>

using CommandTable::Command;
using CommandTable::Route;

class CommandTableTest : public QObject
{
    Q_OBJECT

private slots:
    void idsAndNamesBelongTogether();
    void everyActionIsRouted();
    void menusShowExistingActionsOnly();
    void hotkeySlotsPairUpWithCommands();
    void cataloguesShareTheirNames();
};

void CommandTableTest::idsAndNamesBelongTogether()
{
    QCOMPARE(CommandTable::commands().size(), std::size_t(kNoCommand - 2));
    for (int id = 0; id < kNoCommand; ++id) {
        const std::string name = commandName(id);
        QCOMPARE(name.empty(), id == 123 || id == 124);
        if (!name.empty())
            QCOMPARE(commandIdFromName(name), id);
    }
    QCOMPARE(commandName(0), std::string("ID_FILE_NEW"));
    QCOMPARE(commandName(331), std::string("ID_HELP"));
    QCOMPARE(commandIdFromName("ID_PROFILES_PROFILE42"), 243);
    QCOMPARE(commandIdFromName("IDC_MASTERVOLUME"), 342);
    for (const int id : {-1, int(kNoCommand), 1000})
        QVERIFY(commandName(id).empty());
    for (const char *name : {"", "ID_FILE", "id_file_new", "ID_FILE_NEW "})
        QCOMPARE(commandIdFromName(name), int(kNoCommand));
}

void CommandTableTest::everyActionIsRouted()
{
    int actions = 0, checkable = 0, icons = 0, titled = 0;
    std::map<Route, int> routed, updated;
    for (const Command &command : CommandTable::commands()) {
        ++routed[command.route];
        updated[command.route] += command.hasUpdate;
        actions += command.hasAction();
        checkable += command.checkable;
        icons += command.strip != CommandTable::IconStrip::NoIcon;
        titled += QByteArray(command.statusTip).contains('\n');
        QCOMPARE(command.hasAction(), *command.text != '\0');
    }
    // Commands may join, but none may get lost.
    QVERIFY(actions >= 300);
    QVERIFY(checkable >= 86);
    QVERIFY(icons >= 63);
    QVERIFY(titled >= 129);
    QVERIFY(routed[Route::Window] >= 123);
    QVERIFY(updated[Route::Window] >= 58);
    QVERIFY(routed[Route::View] >= 111);
    QVERIFY(updated[Route::View] >= 64);
    QVERIFY(routed[Route::Own] >= 66);
}

void CommandTableTest::menusShowExistingActionsOnly()
{
    QCOMPARE(CommandTable::menuBar().size(), std::size_t(9));
    QCOMPARE(CommandTable::contextMenus().size(), std::size_t(15));
    std::set<int> shown;
    for (const auto *menus : {&CommandTable::menuBar(), &CommandTable::contextMenus()}) {
        for (const CommandTable::Menu &menu : *menus) {
            for (const int entry : menu.entries) {
                if (entry < 0)
                    continue;
                const Command *command = CommandTable::find(entry);
                QVERIFY(command && command->hasAction());
                shown.insert(entry);
            }
        }
    }
    QVERIFY(shown.size() >= 189);
}

void CommandTableTest::hotkeySlotsPairUpWithCommands()
{
    int withAction = 0;
    std::set<int> used;
    for (int slot = 0; slot < HotkeyTable::kSlotCount; ++slot) {
        const int id = HotkeyTable::commandIdForSlot(slot);
        QCOMPARE(HotkeyTable::slotFromName(HotkeyTable::slotName(slot)), slot);
        if (id == kNoCommand)
            continue;
        QVERIFY2(used.insert(id).second, "two slots trigger the same command");
        withAction += CommandTable::find(id)->hasAction();
    }
    QVERIFY(withAction >= 183);
    QCOMPARE(HotkeyTable::commandIdForSlot(1), int(ID_FILE_NEW));
    for (int slot = HotkeyTable::kFirstProfileSlot; slot < HotkeyTable::kSlotCount; ++slot)
        QCOMPARE(HotkeyTable::commandIdForSlot(slot), ID_PROFILES_PROFILE00 + slot - HotkeyTable::kFirstProfileSlot);
}

// The names in settings files are shown translated: a shifted catalogue would label every row wrongly.
void CommandTableTest::cataloguesShareTheirNames()
{
    AdvXMLParser::Element saved("Saved");
    FontTable::FontTableInstance().saveToElement(saved);
    ColorTable::ColorTableInstance().saveToElement(saved);
    std::vector<std::string> names;
    for (const AdvXMLParser::Element *entry : saved.children())
        names.push_back(entry->attribute("name").value());
    std::vector<std::string> texts;
    for (int id = 0; id < FontTable::kCount; ++id)
        texts.push_back(kCatalogueTexts[FontTable::getFontNameTextId(id)]);
    for (int id = 0; id < ColorTable::kCount; ++id) {
        if (!ColorTable::isHeading(id))
            texts.push_back(kCatalogueTexts[ColorTable::getNameTextId(id)]);
    }
    QCOMPARE(names, texts);
    for (int slot = 0; slot < HotkeyTable::kSlotCount; ++slot)
        QCOMPARE(kCatalogueTexts[StringTable::FirstHotkeyName + slot], HotkeyTable::slotName(slot));
}

QTEST_GUILESS_MAIN(CommandTableTest)
#include "CommandTableTest.moc"
