/*
 * Runs the dialogs for settings profiles in a real program and checks what ends up in the profile
 * collection, the files, the shortcuts and the open document. The tests share one program and the
 * document opened by initTestCase(). Modal dialogs block the test that opens them, so
 * AcceptDialogs answers them from a timer. After a test, cleanup() puts back the collection of
 * profiles, while other program state, such as shortcuts, colours and sliders, carries over to the
 * next test.
 */
#include "commands/CommandIds.h"
#include "commands/HotkeySchema.h"
#include "profiles/ImportProfileDialog.h"
#include "profiles/ProfileFiles.h"
#include "profiles/ProfileManagerDlg.h"
#include "profiles/SaveProfileDialog.h"
#include "profiles/SettingsPartList.h"
#include "propertytree/KeyEdit.h"
#include "schemas/AmbitusData.h"
#include "schemas/SchemaManager.h"
#include "sliders/SliderData.h"
#include "support/TestProgram.h"

#include <QComboBox>
#include <QDropEvent>
#include <QLineEdit>
#include <QMessageBox>
#include <QMimeData>
#include <QPlainTextEdit>
#include <QPushButton>

namespace
{
// Handed to runProgramTest() by main(); the tests rely on it being set before initTestCase() runs.
TestProgram *program;
constexpr char kShipped[] = "Tessaline Log Layout";

/// Accepts every dialog that opens as long as it lives, and keeps the texts of the messages.
class AcceptDialogs : public QObject
{
public:
    AcceptDialogs()
    {
        // A modal dialog runs an event loop of its own, in which this timer keeps ticking while
        // the test waits for the dialog to close.
        m_timer.setInterval(5);
        connect(&m_timer, &QTimer::timeout, this, [this] {
            // Null when no modal dialog is open. The casts then give null as well and the tick
            // does nothing.
            QWidget *const dialog = QApplication::activeModalWidget();
            if (auto *box = qobject_cast<QMessageBox *>(dialog)) {
                messages.append(box->text());
                // A box with a Yes button counts as a question and is answered as agrees says. Any
                // other box needs an Ok button, since button() returns null for a missing one.
                const bool isQuestion = box->standardButtons() & QMessageBox::Yes;
                box->button(!isQuestion ? QMessageBox::Ok : agrees ? QMessageBox::Yes : QMessageBox::No)->click();
            } else if (auto *name = qobject_cast<SaveSchemaDialog *>(dialog)) {
                // Without a new name the one that the dialog proposes is kept.
                if (!newName.isEmpty())
                    name->findChild<QLineEdit *>("m_schemaName")->setText(newName);
                name->accept();
            } else if (auto *import = qobject_cast<ImportProfileDialog *>(dialog)) {
                import->accept();
            }
        });
        m_timer.start();
    }

    // In the order in which the boxes appeared, questions included.
    QStringList messages;
    QString newName;
    bool agrees = true; ///< with questions

private:
    QTimer m_timer;
};

// A failed check leaves just this function: the failure is recorded, but the calling test goes on.
// A disabled button has to fail here, because clicking it would silently do nothing.
template <class Dialog>
void click(Dialog &dialog, const char *button)
{
    auto *found = dialog.template findChild<QPushButton *>(button);
    QVERIFY2(found && found->isEnabled(), button);
    found->click();
}

void writeFile(const QString &path, const QByteArray &text)
{
    // The file is closed when this goes out of scope, so the text is on disk when the function
    // returns.
    QFile file(path);
    QVERIFY(file.open(QFile::WriteOnly));
    file.write(text);
}

// The complete profile as text, so that comparing two results reveals a change in any stored part.
// The profile must exist, as find() returns null for an unknown name.
std::string storedText(const std::string &name)
{
    return settingsSchemas().find(name)->toText();
}
} // namespace

class ProfileDialogsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void cleanup();
    void importedFiles_data();
    void importedFiles();
    void openedFileLeavesDocumentAlone();
    void exportedProfileComesBack();
    void shortcutFollowsProfile();
    void appliedProfileBringsItsKeys();
    void shippedProfilesStay();
    void savedProfileLeavesNotesAlone();
    void staffOptionsBelongToRanges();
    void savedOverExisting();
    void advancedKeepsStoredSettings();

private:
    QTemporaryDir m_folder;
    // A copy of the whole collection, taken once the program is running.
    SettingsSchemaManager m_shipped;
};

void ProfileDialogsTest::initTestCase()
{
    program->show();
    const QString path = m_folder.filePath("voice.wav");
    writeSine(path, 2, 220, 8000);
    QVERIFY(program->window->openDocument(path));
    // The document may still be loading when openDocument() returns.
    QTRY_VERIFY(program->length() > 0);
    m_shipped = settingsSchemas();
}

void ProfileDialogsTest::cleanup()
{
    // Assigning the whole collection undoes additions, renaming, deletions and the choice of the
    // current profile alike.
    settingsSchemas() = m_shipped;
}

void ProfileDialogsTest::importedFiles_data()
{
    QTest::addColumn<QByteArray>("text");
    QTest::addColumn<int>("added"); ///< by importing it twice
    // The tag identifies a profile: the second import replaces the first. Without a tag both are
    // added.
    QTest::newRow("with a tag") << QByteArray("<Quintarion releaseVersion='7' name='A' tag='t' included='2'/>") << 1;
    QTest::newRow("without a tag") << QByteArray("<Quintarion releaseVersion='7' name='A' included='2'/>") << 2;
    // Sharing the name is not enough to replace the shipped profile; the import is added beside
    // it.
    QTest::newRow("name of a shipped one")
        << QByteArray("<Quintarion releaseVersion='7' name='Tessaline Log Layout' tag='t'/>") << 1;
    QTest::newRow("old root") << QByteArray("<Profile name='A' tag='t'/>") << 1;
    // Release 7 is accepted and 8 is refused.
    QTest::newRow("newer") << QByteArray("<Quintarion releaseVersion='8' name='A' tag='t'/>") << 0;
    QTest::newRow("damaged") << QByteArray("<Quintarion releaseVersion='7' name='A'><LinLog") << 0;
    // Well-formed, but its root is not that of a profile.
    QTest::newRow("other settings") << QByteArray("<ColorGradient releaseVersion='7'/>") << 0;
    QTest::newRow("empty") << QByteArray() << 0;
}

void ProfileDialogsTest::importedFiles()
{
    QFETCH(QByteArray, text);
    QFETCH(int, added);
    const QString path = m_folder.filePath("profile.qnpr");
    writeFile(path, text);
    const std::string shipped = storedText(kShipped);
    // Importing into a copy leaves the program's own collection alone.
    SettingsSchemaManager collection = settingsSchemas();
    const std::string current = collection.currentName();
    AcceptDialogs dialogs;
    for (int i = 0; i < 2; ++i)
        QCOMPARE(importProfile(path, collection, nullptr), added > 0);
    QCOMPARE(int(collection.schemas().size()), int(m_shipped.schemas().size()) + added);
    // A successful import makes the new profile current, a failed one leaves the choice as it was.
    QCOMPARE(collection.currentName() != current, added > 0);
    QCOMPARE(collection.find(kShipped)->toText(), shipped);
    // One message for each of the two imports, whether it worked or not.
    QCOMPARE(dialogs.messages.size(), 2);
    QCOMPARE(dialogs.messages[0].contains("could not be loaded"), added == 0);
}

void ProfileDialogsTest::openedFileLeavesDocumentAlone()
{
    // The extension is in capitals here, so it has to be recognised regardless of case.
    const QString path = m_folder.filePath("colours.QNPR");
    writeFile(path, "<Quintarion releaseVersion='7' name='Grey' tag='grey' included='16'>"
                    "<ColorGradientTable current='Cherry'/></Quintarion>");
    const FileSession *const session = &program->session();
    const int length = program->length();
    // Something other than the file's gradient, so that applying the profile shows.
    colorGradientSchemas().setCurrent("Ember");
    AcceptDialogs dialogs;
    QVERIFY(program->window->openDocument(path));
    QCOMPARE(colorGradientSchemas().currentName(), std::string("Cherry"));
    // The profile must be applied without being opened as a document, so the session, its length
    // and its clean state stay the same.
    QCOMPARE(program->engine.getFileSessionCount(), 1);
    QCOMPARE(&program->session(), session);
    QCOMPARE(program->length(), length);
    QVERIFY(session->isClean());
    QVERIFY(!QSettings().value("recentFileList").toStringList().contains(path));
    QVERIFY(settingsSchemas().find("Grey")->readOnly);

    // The same when it is dropped onto the documents.
    colorGradientSchemas().setCurrent("Ember");
    // The event keeps a pointer to this data, so it has to live until the event has been handled.
    QMimeData files;
    files.setUrls({QUrl::fromLocalFile(path)});
    QDropEvent drop(QPointF(300, 100), Qt::CopyAction, &files, Qt::LeftButton, {});
    QVERIFY(QCoreApplication::sendEvent(program->host(), &drop));
    // Waits, because the drop may be handled after sendEvent() has returned.
    QTRY_COMPARE(colorGradientSchemas().currentName(), std::string("Cherry"));
    QCOMPARE(program->engine.getFileSessionCount(), 1);
}

void ProfileDialogsTest::exportedProfileComesBack()
{
    SettingsSchema schema;
    // A bit mask with one bit for each part of the settings; here a single part is stored.
    schema.included = 1 << SettingsSchema::FrequencyScale;
    schema.description = "two\nlines";
    program->application.storeSettingsInSchema(schema);
    // The umlaut, the ampersand and the angle brackets have to survive being written to XML and
    // read back, as does the line break in the description.
    schema.prepareProfileForExport("Zoë & <Max>");
    const QString path = m_folder.filePath("exported.qnpr");
    schema.profile.saveToFile(path.toUtf8().constData());

    AcceptDialogs dialogs;
    QVERIFY(importProfile(path, settingsSchemas(), nullptr));
    QCOMPARE(settingsSchemas().currentName(), std::string("Zoë & <Max>"));
    const SettingsSchema &imported = *settingsSchemas().current();
    QCOMPARE(imported.tag, schema.tag);
    QCOMPARE(imported.included, schema.included);
    QCOMPARE(imported.description, schema.description);
    QVERIFY(imported.profile.isPartIncluded("LinLog"));
}

/// Through renaming and deleting, in the window's actions and in the settings of the next start.
void ProfileDialogsTest::shortcutFollowsProfile()
{
    const QKeySequence key("Ctrl+Alt+Shift+P");
    // Searches the window's actions for the key and returns the profile name that the hotkey table
    // has for that slot, or an empty string. A right answer thus needs the action and the table to
    // agree.
    const auto profileWithKey = [&] {
        for (int slot = HotkeyTable::kFirstProfileSlot; slot < HotkeyTable::kSlotCount; ++slot) {
            if (program->window->action(HotkeyTable::commandIdForSlot(slot))->shortcut() == key)
                return HotkeyTable::current().profileNameForSlot(slot);
        }
        return std::string();
    };
    const std::string shippedKeys = hotkeySchemas().currentName();
    AcceptDialogs dialogs;
    {
        // Each block opens a manager of its own, so what a later one shows must come from the
        // stored profiles and not from the dialog before it.
        ProfileManagerDlg manager(program->window.get());
        manager.show();
        // Set before the click, since the name dialog is answered while click() is still running.
        dialogs.newName = "Lessons";
        click(manager, "createSchemeButton");
        QTest::keyClick(manager.findChild<KeyEdit *>(), Qt::Key_P,
                        Qt::ControlModifier | Qt::AltModifier | Qt::ShiftModifier);
        // The key may appear in the field only after the event loop has run.
        QTRY_VERIFY(!manager.findChild<KeyEdit *>()->text().isEmpty());
        manager.findChild<QPlainTextEdit *>()->setPlainText("For tenors");
        manager.close();
    }
    QCOMPARE(profileWithKey(), std::string("Lessons"));
    QCOMPARE(settingsSchemas().find("Lessons")->description, std::string("For tenors"));
    // The shortcut is not written into the shipped set of keys; another set has become current.
    QVERIFY(hotkeySchemas().currentName() != shippedKeys);
    {
        ProfileManagerDlg manager(program->window.get());
        manager.show();
        dialogs.newName = "Evening";
        click(manager, "saveSchemeButton");
        manager.close();
    }
    // Saving under the new name has renamed the profile, and its key has moved along.
    QCOMPARE(profileWithKey(), std::string("Evening"));
    // Its category still follows what it stores.
    QCOMPARE(settingsSchemas().find("Evening")->category, std::string());
    // The text form of the hotkeys has to carry the new name as well, or the link between key and
    // profile would be lost when it is loaded.
    std::string stored;
    hotkeySchemas().saveToString(stored);
    QVERIFY(stored.find("<Profile name=\"Evening\"") != std::string::npos);
    {
        ProfileManagerDlg manager(program->window.get());
        manager.show();
        click(manager, "deleteSchemeButton");
        manager.close();
    }
    QCOMPARE(profileWithKey(), std::string());
    QVERIFY(!settingsSchemas().find("Evening"));
    // On a copy of the table: a name registered after the deletion must not inherit the key of the
    // deleted profile, even if it gets the same slot.
    HotkeyTable::HotkeyTableInstance keys = HotkeyTable::current();
    keys.registerProfileName("Next");
    QVERIFY(keys.key(keys.profileSlot("Next"), 0).isEmpty());
}

void ProfileDialogsTest::appliedProfileBringsItsKeys()
{
    const int slot = HotkeyTable::slotFromName("Record");
    const QKeySequence key("Ctrl+Alt+Shift+K");
    const QAction &action = *program->window->action(HotkeyTable::commandIdForSlot(slot));
    HotkeySchema edited = *hotkeySchemas().current();
    const QKeySequence before = edited.table.key(slot, 0);
    // The key has to reach the stored schema, the table in use and the menu actions, or they would
    // disagree about it.
    const auto use = [&](const QKeySequence &keys) {
        edited.table.setKey(slot, 0, keys);
        hotkeySchemas().storeEditedCurrent(edited);
        HotkeyTable::current() = edited.table;
        program->application.updateProfileMenu();
    };
    use(key);
    SettingsSchema everything;
    everything.included = 1 << SettingsSchema::AllUserSettings;
    program->application.storeSettingsInSchema(everything);
    // With the old key back in place, the new one exists in the profile alone. If it turns up in
    // the action afterwards, applying the profile has brought it.
    use(before);
    QVERIFY(!action.shortcuts().contains(key));
    program->application.applySettingsSchema(everything);
    QVERIFY(action.shortcuts().contains(key));
}

void ProfileDialogsTest::shippedProfilesStay()
{
    // Chosen beforehand so that the manager opens with the shipped profile.
    settingsSchemas().setCurrent(kShipped);
    ProfileManagerDlg manager(program->window.get());
    manager.show();
    // These would change the profile or delete it.
    for (const char *name : {"deleteSchemeButton", "m_categoryCtrl", "m_descriptionCtrl", "m_properties",
                             "m_writeSettingsToProfileButton", "isReadOnlyCheckbox"})
        QVERIFY2(!manager.findChild<QWidget *>(name)->isEnabled(), name);
    // Closing the manager stores edits, so it must leave a shipped profile exactly as it was.
    const std::string before = storedText(kShipped);
    manager.close();
    QCOMPARE(storedText(kShipped), before);
}

/// Those of the file in which it is chosen.
void ProfileDialogsTest::savedProfileLeavesNotesAlone()
{
    AcceptDialogs dialogs;
    SaveProfileDialog dialog(program->window.get());
    dialog.show();
    // Saved under the name that the dialog proposes.
    dialog.findChild<QDialogButtonBox *>()->button(QDialogButtonBox::Save)->click();
    const SettingsSchema &profile = *settingsSchemas().current();
    QVERIFY(profile.isIncluded(SettingsSchema::FrequencyScale));

    // The slider and the ruler are added after the profile was saved. If the profile contained
    // notes, applying it would replace these and the two texts would differ.
    program->trigger(ID_EDIT_SELECT_ALL);
    program->session().insertSliderAtSelection();
    program->session().getSliderData()->rulers.addRuler(440);
    std::string before;
    program->session().getSliderData()->saveToString(before);
    program->application.applySettingsSchema(profile);
    std::string after;
    program->session().getSliderData()->saveToString(after);
    QCOMPARE(after, before);
}

/// The commands of the staff view's menu are saved too.
void ProfileDialogsTest::staffOptionsBelongToRanges()
{
    const bool before = currentAmbitusData.repeatAllOctaves;
    // The first call flips the option and the profile stores the flipped value; the second flips
    // it back. Applying the profile must therefore give the opposite of the value at the start.
    program->trigger(ID_REPEATALLOCTAVES);
    SettingsSchema profile;
    profile.included = 1 << SettingsSchema::FundamentalRanges;
    program->application.storeSettingsInSchema(profile);
    program->trigger(ID_REPEATALLOCTAVES);
    QCOMPARE(currentAmbitusData.repeatAllOctaves, before);
    program->application.applySettingsSchema(profile);
    QCOMPARE(currentAmbitusData.repeatAllOctaves, !before);
}

void ProfileDialogsTest::savedOverExisting()
{
    // Has a description but no settings, so that overwriting it can be recognised by the settings
    // that appear.
    SettingsSchema own;
    own.description = "Mine";
    std::string name = "Mine";
    settingsSchemas().storeSchema(name, own, false);
    const std::string shipped = storedText(kShipped);
    const std::string before = storedText("Mine");
    AcceptDialogs dialogs;
    // The spaces around the first name must be ignored, so that it meets the existing profile.
    for (const char *target : {"  Mine ", kShipped}) {
        SaveProfileDialog dialog(program->window.get());
        dialog.show();
        dialog.findChild<QComboBox *>()->setEditText(target);
        QPushButton &save = *dialog.findChild<QDialogButtonBox *>()->button(QDialogButtonBox::Save);
        // Compares addresses, which works because the list holds kShipped itself.
        if (target != kShipped) {
            // Refusing to overwrite must leave the dialog open and the profile unchanged, so that
            // another name can be entered.
            dialogs.agrees = false;
            save.click();
            QVERIFY(dialog.isVisible());
            QCOMPARE(storedText("Mine"), before);
            dialogs.agrees = true;
        }
        save.click();
        QVERIFY(!dialog.isVisible());
    }
    // One for "Mine", which was overwritten in place, and one for the copy made instead of
    // changing the shipped profile.
    QCOMPARE(settingsSchemas().schemas().size(), m_shipped.schemas().size() + 2);
    // Overwriting replaces the settings but keeps the description.
    QCOMPARE(settingsSchemas().find("Mine")->description, own.description);
    QVERIFY(settingsSchemas().find("Mine")->profile.root().child("AnalyzerData"));
    QCOMPARE(storedText(kShipped), shipped);
    // The shipped name is taken, so the copy gets a 1 at its end and becomes current.
    QCOMPARE(settingsSchemas().currentName(), std::string(kShipped) + '1');
}

void ProfileDialogsTest::advancedKeepsStoredSettings()
{
    SettingsSchema own;
    own.included = 1 << SettingsSchema::FrequencyScale;
    program->application.storeSettingsInSchema(own);
    std::string name = "Mine";
    settingsSchemas().storeSchema(name, own, false);
    // The first name exists and the second is new. The advanced button must keep what the first
    // has stored, and create the second without settings.
    for (const char *target : {"Mine", "Other"}) {
        SaveProfileDialog dialog(program->window.get());
        dialog.show();
        dialog.findChild<QComboBox *>()->setEditText(target);
        click(dialog, "m_advancedButton");
        QVERIFY(dialog.advancedRequested());
    }
    QVERIFY(settingsSchemas().find("Mine")->profile.root().child("LinLog"));
    QCOMPARE(settingsSchemas().find("Mine")->tag, own.tag);
    const SettingsSchema &other = *settingsSchemas().find("Other");
    // The new profile has parts marked as included, but neither settings nor a tag yet.
    QVERIFY(!other.profile.hasDocument() && other.tag.empty() && other.included != 0);
}

int main(int argc, char *argv[])
{
    return runProgramTest<ProfileDialogsTest>(argc, argv, program);
}

#include "ProfileDialogsTest.moc"
