/*
 * Drives the preference pages through their widgets and checks what reaches the running program. A
 * test opens a page with Opened, finds rows by their visible text, edits them or presses buttons,
 * and then calls applyChanges. The results are read from the shared schemas, the color and font
 * tables, the options and the actions of the main window. One program serves the whole run, so
 * applied settings carry over from one test to the next. Several tests compare the shipped schemas
 * as text before and after, since edits may only touch copies.
 */
#include "colours/ColorHelpers.h"
#include "commands/CommandIds.h"
#include "customization/CustomizeAmbitusViewDialog.h"
#include "customization/CustomizeFontsAndColorsDialog.h"
#include "customization/CustomizeHotkeysDialog.h"
#include "customization/CustomizeLinkedColorsCtrl.h"
#include "customization/CustomizeOtherDialog.h"
#include "propertytree/PropertyDelegate.h"
#include "support/TestProgram.h"
#include "texts/LanguageManager.h"

#include <QAbstractItemView>
#include <QMenuBar>
#include <QMessageBox>
#include <QPushButton>

#include <set>

namespace
{
TestProgram *program;

// A page shown as a window of its own, with shortcuts for what a user does in it. It derives from
// Page, so a test can also call the members of the page directly. The constructor and the helpers
// dereference what findChild returns, so the object names must exist in the page.
template <typename Page>
struct Opened : Page {
    Opened()
        : Page(nullptr)
        , tree(*this->template findChild<PropertyTree *>("m_propertyControl"))
    {
        this->setModifiedTrackingEnabled(true);
        this->resize(900, 600);
        this->QWidget::show();
    }
    /// The n-th item of that name, after the group when one is given.
    int find(const QString &name, const QString &group = {}, int n = 0)
    {
        bool inGroup = group.isEmpty();
        for (QTreeWidgetItemIterator it(&tree); *it; ++it) {
            // The count drops only on items whose name fits. With n = 1 the first hit lowers it to
            // 0 and the second one is returned.
            if (inGroup && (*it)->text(0) == name && n-- == 0)
                return (*it)->data(0, PropertyDelegate::IdRole).toInt();
            // Coming after the test above, this keeps the group item itself from being taken as
            // the match.
            inGroup |= (*it)->text(0) == group;
        }
        qFatal("No item %s", qPrintable(name));
    }
    // Setting the value alone does not count as an edit here; the signal is what tells the page
    // about it. An edit can rebuild the tree, so rows are best looked up again afterwards.
    void edit(int id, const QVariant &value)
    {
        tree.setValue(id, value);
        emit tree.edited(id);
    }
    // As with a real click, nothing happens when the button is disabled.
    void press(const char *button) { this->template findChild<QAbstractButton *>(button)->click(); }
    QComboBox &combo() { return *this->template findChild<QComboBox *>("schemeListCombo"); }
    void choose(const QString &name)
    {
        // Entries below a category are indented, as in "  Choir", so the name is searched within
        // the text. The first hit wins, which matters when a copy such as "Choir1" is listed too.
        combo().setCurrentIndex(combo().findText(name, Qt::MatchContains | Qt::MatchCaseSensitive));
    }

    PropertyTree &tree;
};

std::string textOf(const LoadableFromXML &object)
{
    std::string text;
    object.saveToString(text);
    return text;
}

// Joins name and content of the shipped schemas, so a changed, renamed, added or lost one alters
// the result. Copies made by edits are left out.
template <typename Manager>
std::string shippedText(const Manager &manager)
{
    std::string text;
    for (const auto &[name, schema] : manager.schemas()) {
        if (schema.isDefault)
            text += name + textOf(schema);
    }
    return text;
}

std::string allShipped()
{
    return shippedText(fontAndColorSchemas()) + shippedText(ambitusDataSchemas()) + shippedText(hotkeySchemas());
}

// An empty text gives the empty sequence, which is the value of a row without a key.
QVariant keys(const char *text)
{
    return QVariant::fromValue(QKeySequence(text));
}

/// Answers the message box that opens next.
void answer(QMessageBox::StandardButton button)
{
    // A modal box blocks its caller in an event loop of its own, and the timer fires inside that
    // loop. So this has to be called before the step that opens the box, once for each box.
    QTimer::singleShot(0, [button] {
        auto *box = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
        QVERIFY(box);
        box->button(button)->click();
    });
}

// Asks the action in the main window, so it shows the keys in effect and not those still pending
// in the page.
QList<QKeySequence> shortcuts(int command)
{
    return program->window->action(command)->shortcuts();
}
} // namespace

// Qt Test runs the slots in the order of their declaration, and that order matters:
// namesFollowTheLanguage expects the category that hidesCategories has hidden.
class CustomizationTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void editsChangeCopiesOnly();
    void linkedColorsCoverTheOthers();
    void movedKeyWorksOnlyThere();
    void keyRows();
    void keysAreOfferedForWhatTheyDo();
    void shapeChangesInTheTree();
    void rangesOutliveOtherTypes();
    void rangesAreAddedMovedAndRemoved();
    void sortedRangeStaysSelected();
    void hidesCategories();
    void namesFollowTheLanguage();
    void advancedSettings();
};

void CustomizationTest::initTestCase()
{
    program->show();
    program->engine.waitForDevices();
}

void CustomizationTest::editsChangeCopiesOnly()
{
    const std::string shipped = allShipped();
    {
        Opened<CustomizeFontsAndColorsDialog> page;
        page.edit(page.find("Selected"), QColor(1, 2, 3));
        page.edit(page.find("Selection Line: Thickness"), 4.5);
        page.edit(page.find("Automatic Marker Colors"), false);
        page.edit(page.find("Piano", "Fonts"), QFont("Tahoma", 17, QFont::Bold));
        // The first edit of a shipped schema moves the page to a copy with a number added. The
        // later edits go into that same copy, so the name is Standard1 and not Standard4.
        QCOMPARE(page.combo().currentText(), QString("Standard1"));
        QVERIFY(page.isModified());
        page.applyChanges();
        QCOMPARE(ColorTable::getQColor(ColorTable::Selected), QColor(1, 2, 3));
        QCOMPARE(ColorTable::getLineWidth(ColorTable::SelectionLine), 4.5f);
        QVERIFY(!ColorTable::isOptionSet(ColorTable::AutomaticMarkerColors));
        QCOMPARE(FontTable::getFont(FontTable::Piano).size, 17.0);
        QVERIFY(FontTable::getFont(FontTable::Piano).bold);

        // The opposite direction: a color set through the page must show up in the tree.
        page.setColor(ColorTable::Playing, packColor(Qt::green));
        QCOMPARE(page.tree.value(page.find("Playing")).value<QColor>(), QColor(Qt::green));
        page.choose("Standard");
        page.applyChanges();
        QVERIFY(ColorTable::getQColor(ColorTable::Selected) != QColor(1, 2, 3));
    }
    {
        Opened<CustomizeAmbitusViewDialog> page;
        page.edit(page.find("Outer End (Hz)", "Tenor"), 600.0);
        QCOMPARE(page.combo().currentText().trimmed(), QString("Choir1"));
        QVERIFY(page.tree.contains(page.find("Choir1")));
        page.applyChanges();
        // Index 1 is the Tenor range, whose row was edited above.
        QCOMPARE(currentAmbitusData.ranges[1].outerEnd, 600.0);
    }
    QCOMPARE(allShipped(), shipped);
}

void CustomizationTest::linkedColorsCoverTheOthers()
{
    const ColorTable::ColorTableInstance base;
    ColorTable::ColorTableInstance linked(true);
    // Only this color is set in the linked table before the tree is built. It must come back
    // unchanged, while Selected is filled in from the base table.
    linked.setColor(ColorTable::Playing, 0x123456);
    CustomizeLinkedColorsCtrl tree(nullptr);
    tree.build(base, linked);
    tree.readInto(linked);
    QCOMPARE(linked.color(ColorTable::Playing), 0x123456u);
    // The mask keeps the lower 24 bits, so a base value of 0xFF102030 would be expected as
    // 0x102030.
    QCOMPARE(linked.color(ColorTable::Selected), base.color(ColorTable::Selected) & 0xFFFFFF);
    QVERIFY(!linked.isSet(ColorTable::General));
}

void CustomizationTest::movedKeyWorksOnlyThere()
{
    const std::string shipped = allShipped();
    Opened<CustomizeHotkeysDialog> page;
    const int open = page.find("Open");
    const int save = page.find("Save");
    // Ctrl+O belongs to Open, so giving it to Save raises a question. After No the old key is back
    // and the page counts as unmodified; after Yes the key moves and Open is left without one.
    answer(QMessageBox::No);
    page.edit(save, keys("Ctrl+O"));
    QCOMPARE(page.tree.value(save), keys("Ctrl+S"));
    QVERIFY(!page.isModified());

    answer(QMessageBox::Yes);
    page.edit(save, keys("Ctrl+O"));
    page.applyChanges();
    QCOMPARE(shortcuts(ID_FILE_SAVE), QList<QKeySequence>{QKeySequence("Ctrl+O")});
    QVERIFY(shortcuts(ID_FILE_OPEN).isEmpty());
    QCOMPARE(page.tree.value(open), keys(""));

    // The freed key can be taken without a question.
    page.edit(open, keys("Ctrl+S"));
    page.applyChanges();
    QCOMPARE(shortcuts(ID_FILE_OPEN), QList<QKeySequence>{QKeySequence("Ctrl+S")});
    // No two actions of the window may share a key; insert reports false for one that was seen
    // before.
    std::set<QKeySequence> seen;
    for (const QAction *action : program->window->actions()) {
        for (const QKeySequence &key : action->shortcuts())
            QVERIFY2(seen.insert(key).second, qPrintable(key.toString()));
    }
    QCOMPARE(allShipped(), shipped);
}

void CustomizationTest::keyRows()
{
    Opened<CustomizeHotkeysDialog> page;
    const int first = page.find("Close");
    const int second = page.find("Close", {}, 1);
    page.tree.select(first);
    page.press("addKeyButton");
    page.press("addKeyButton");
    // A new row comes directly after the first one, so index 1 now gives an empty row instead of
    // the former second.
    const int third = page.find("Close", {}, 1);
    QVERIFY(third != second && page.tree.value(third) == keys(""));
    page.edit(third, keys("Ctrl+Alt+9"));
    page.tree.select(second);
    page.press("clearKeyButton");
    page.tree.select(first);
    page.press("clearKeyButton");
    // Clearing removes an additional row, but the first row stays and is merely emptied. Empty
    // rows add no shortcut, so only the new key is left below.
    QVERIFY(page.tree.contains(first) && !page.tree.contains(second));
    page.applyChanges();
    QCOMPARE(shortcuts(ID_FILE_CLOSE), QList<QKeySequence>{QKeySequence("Ctrl+Alt+9")});
}

void CustomizationTest::keysAreOfferedForWhatTheyDo()
{
    Opened<CustomizeHotkeysDialog> page;
    // These names must not appear at any depth. Without the recursive flag only the top level
    // would be searched.
    for (const char *name : {"File Export", "Save As Wav", "Save Copy As Mp3", "Toggle Average Spectrum",
                             "AnalysisView", "Waveform Time Scale", "Vertical Scale", "Horizontal Scale"})
        QVERIFY2(page.tree.findItems(name, Qt::MatchExactly | Qt::MatchRecursive).isEmpty(), name);
    page.edit(page.find("Loop playback"), keys("Ctrl+Alt+8"));
    page.applyChanges();
    QCOMPARE(shortcuts(ID_TOOLS_LOOPSELECTION), QList<QKeySequence>{QKeySequence("Ctrl+Alt+8")});
}

/// The tree is built anew through a change of one of its own items.
void CustomizationTest::shapeChangesInTheTree()
{
    Opened<CustomizeAmbitusViewDialog> page;
    page.choose("Six Voice Types");
    for (int i = 1; i <= 20; ++i) {
        // Every fourth round changes the color type, but only while the range type is 0; otherwise
        // the range type is changed again. The row is looked up only in that case, as find() ends
        // the run when it is missing.
        const bool schemaType = i % 4 != 0 || page.tree.value(page.find("Range type")).toInt() != 0;
        const int id = schemaType ? page.find("Range type") : page.find("Color Type");
        page.tree.select(id);
        const QRect row = page.tree.visualRect(page.tree.currentIndex().siblingAtColumn(1));
        QTest::mouseClick(page.tree.viewport(), Qt::LeftButton, {}, row.center());
        // The editor is deleted when the choice is committed. The QPointer then turns null, which
        // the loop waits for below before it looks at the tree.
        QPointer<QComboBox> combo = page.tree.viewport()->findChild<QComboBox *>();
        QVERIFY(combo);
        QTRY_VERIFY(combo->view()->isVisible());
        // Steps through the entries in a circle: with three entries, index 1 leads to 2 by
        // Key_Down, and index 2 leads to (2 + 1) % 3 = 0 by Key_Home.
        const int wanted = (combo->currentIndex() + 1) % combo->count();
        QTest::keyClick(combo->view(), wanted ? Qt::Key_Down : Qt::Key_Home);
        QTest::keyClick(combo->view(), Qt::Key_Return);
        QTRY_VERIFY(!combo);
        QCOMPARE(page.tree.value(id).toInt(), wanted);
        // The rebuilt tree must keep both the id of the row and its selection.
        QCOMPARE(page.tree.currentId(), id);
    }
    // All the changes went into one copy; a second copy would have a different number.
    QCOMPARE(page.combo().currentText().trimmed(), QString("Six Voice Types1"));
}

/// Also when the preferences were closed and the program ended in between.
void CustomizationTest::rangesOutliveOtherTypes()
{
    Options::AmbitusData choir;
    // Goes through both other types and back to 0. Choir is recorded in the first round before its
    // type changes, and the later rounds start from what the round before has applied.
    for (const int type : {1, 2, 0}) {
        Opened<CustomizeAmbitusViewDialog> page;
        if (type == 1) {
            page.choose("Choir");
            choir = *page.schemas().current();
        }
        page.edit(page.find("Range type"), type);
        QTRY_COMPARE(page.tree.value(page.find("Range type")).toInt(), type);
        for (const auto &range : page.schemas().current()->ranges)
            QVERIFY(range.outerStart > 0);
        page.OnOK();
        // Saving the current schema and loading it back into the same object does what ending and
        // restarting the program would do to it.
        std::string stored;
        Options::AmbitusData &current = *ambitusDataSchemas().current();
        current.saveToString(stored);
        current.loadFromString(stored.c_str());
    }
    const Options::AmbitusData &now = *ambitusDataSchemas().current();
    QCOMPARE(now.ranges.size(), choir.ranges.size());
    for (std::size_t i = 0; i < choir.ranges.size(); ++i) {
        QCOMPARE(now.ranges[i].displayName, choir.ranges[i].displayName);
        QCOMPARE(now.ranges[i].outerStart, choir.ranges[i].outerStart);
        QCOMPARE(now.ranges[i].innerEnd, choir.ranges[i].innerEnd);
        QCOMPARE(now.ranges[i].customColor, choir.ranges[i].customColor);
    }
}

void CustomizationTest::rangesAreAddedMovedAndRemoved()
{
    Opened<CustomizeAmbitusViewDialog> page;
    const auto names = [&page] {
        QStringList result;
        for (const auto &range : page.schemas().current()->ranges)
            result << range.displayName;
        return result.join(' ');
    };
    page.choose("Speaking Pitch");
    page.press("addButton");
    QCOMPARE(names(), QString("Men Women Children New range"));
    const auto &ranges = page.schemas().current()->ranges;
    // The new range takes its outer end from the range that was last before it.
    QCOMPARE(ranges.back().outerEnd, ranges[2].outerEnd);
    // Adding leaves the name of the new range selected, so the current row can be edited at once.
    page.edit(page.tree.currentId(), "Giants");
    QCOMPARE(names(), QString("Men Women Children Giants"));
    page.tree.select(page.find("Giants"));
    QVERIFY(!page.findChild<QWidget *>("moveDownButton")->isEnabled());
    page.press("moveUpButton");
    QCOMPARE(names(), QString("Men Women Giants Children"));
    // The second of two quick clicks arrives as a double click. It must move the range as well, so
    // Giants goes from the third place to the first and back again.
    const auto clickTwice = [&page](const char *name) {
        auto *button = page.findChild<QPushButton *>(name);
        QTest::mouseClick(button, Qt::LeftButton);
        QTest::mouseDClick(button, Qt::LeftButton);
        QTest::mouseRelease(button, Qt::LeftButton);
    };
    clickTwice("moveUpButton");
    QCOMPARE(names(), QString("Giants Men Women Children"));
    clickTwice("moveDownButton");
    QCOMPARE(names(), QString("Men Women Giants Children"));
    answer(QMessageBox::No);
    page.press("removeButton");
    QCOMPARE(names(), QString("Men Women Giants Children"));
    answer(QMessageBox::Yes);
    page.press("removeButton");
    QCOMPARE(names(), QString("Men Women Children"));
    // After the removal the selection passes to the range that has taken the place of the removed
    // one.
    QCOMPARE(page.tree.name(page.tree.currentId()), QString("Children"));

    page.choose("Speaking Pitch1");
    answer(QMessageBox::Yes);
    page.press("deleteButton");
    QVERIFY(!page.schemas().find("Speaking Pitch1"));
    QVERIFY(page.schemas().find("Speaking Pitch"));
}

void CustomizationTest::sortedRangeStaysSelected()
{
    Opened<CustomizeAmbitusViewDialog> page;
    page.choose("Choir");
    page.edit(page.find("Range type"), 2);
    QCoreApplication::processEvents();
    const double periods[] = {400, 420, 450, 480, 500};
    // The lookup is repeated in each round because the order of the rows can change with the
    // value. The events are processed first so that a pending rebuild is done.
    for (const double period : periods) {
        page.edit(page.find("Period plus octave"), period);
        QCoreApplication::processEvents();
    }
    const int id = page.find("Period plus octave");
    const QString name = page.tree.name(page.tree.parentOf(id));
    page.tree.select(id);
    page.edit(id, 490.0);
    QCoreApplication::processEvents();
    // Goes by the current row and the name of its range, not by the old id, since the rebuilt tree
    // may number its rows differently.
    QCOMPARE(page.tree.name(page.tree.parentOf(page.tree.currentId())), name);
    QCOMPARE(page.tree.value(page.tree.currentId()).toDouble(), 490.0);
}

void CustomizationTest::hidesCategories()
{
    Opened<CustomizeAmbitusViewDialog> page;
    // Without flags the whole text must match, which finds the category itself, as it is not
    // indented. A category has no values to edit, so the tree is hidden and the buttons are off.
    page.combo().setCurrentIndex(page.combo().findText("Speaking Voice"));
    QVERIFY(!page.tree.isVisible());
    for (const char *name : {"deleteButton", "renameCopyButton", "addButton"})
        QVERIFY(!page.findChild<QWidget *>(name)->isEnabled());
    QVERIFY(!page.isModified());
    page.press("isVisibleCheckBox");
    page.applyChanges();
    QVERIFY(ambitusDataSchemas().isHidden("Speaking Voice"));
    page.choose("Six Voice Types");
    QVERIFY(page.tree.isVisible());
    QVERIFY(page.findChild<QAbstractButton *>("isVisibleCheckBox")->isChecked());
}

void CustomizationTest::namesFollowTheLanguage()
{
    Opened<CustomizeAmbitusViewDialog> page;
    page.choose("Choir");
    // Renaming Alto makes a copy whose name equals a shipped one. The language change must still
    // leave it alone, while the shipped Choir turns from Soprano to Sopran.
    page.edit(page.find("Name", "Alto"), "Soprano");
    page.applyChanges();
    const std::string own = textOf(*ambitusDataSchemas().current());

    program->application.chooseLanguage(LanguageManager::German);
    QTRY_VERIFY(page.combo().findText("  Chor") >= 0);
    QVERIFY(page.combo().findText("Sprechstimme") >= 0);
    QCOMPARE(textOf(*page.schemas().current()), own);
    QCOMPARE(page.tree.name(page.find("Soprano")), QString("Soprano"));
    // The shipped schema is still found by its English name, although the list now shows it as
    // Chor.
    QCOMPARE(ambitusDataSchemas().find("Choir")->ranges[3].displayName, QString("Sopran"));
    // The category was hidden under its English name in hidesCategories, and that state must
    // follow the translated name.
    QVERIFY(ambitusDataSchemas().isHidden("Sprechstimme"));

    // A copy keeps the names that it was made with.
    page.choose("Chor");
    page.press("addButton");
    page.applyChanges();
    program->application.chooseLanguage(LanguageManager::English);
    QTRY_VERIFY(page.combo().findText("  Choir") >= 0);
    QCOMPARE(currentAmbitusData.ranges[3].displayName, QString("Sopran"));
    QCOMPARE(textOf(*ambitusDataSchemas().find("Choir")), textOf(*page.schemas().find("Choir")));
}

void CustomizationTest::advancedSettings()
{
    Options::SorvaneGraphOptions &options = program->engine.getOptions();
    // Set before the page opens, so that it reads these values. The quality row shows 2 for the
    // mode 0, yet applying must not write that 2 back.
    options.mp3PresetMode = 0;
    options.vowelChartF1Max = 1000;
    Opened<CustomizeOtherDialog> page;
    QCOMPARE(page.tree.value(page.find("MP3 Compression Quality")).toInt(), 2);
    page.edit(page.find("Fixed Timeline Range (in minutes)"), 2.5);
    // The new minimum of 3000 lies above the maximum of 1000. Applying swaps the two, and the row
    // then shows 1000.
    page.edit(page.find("fR1 Min (Hz)"), 3000);
    page.edit(page.find("Show context menu titles"), !options.showContextMenuTitles);
    const int menus = program->window->menuBar()->actions().size();
    page.applyChanges();
    // The page takes minutes and the option holds seconds: 2.5 * 60 = 150.
    QCOMPARE(options.fixedTimelineRangeSeconds, 150.0);
    QCOMPARE(options.vowelChartF1Min, 1000);
    QCOMPARE(options.vowelChartF1Max, 3000);
    QCOMPARE(page.tree.value(page.find("fR1 Min (Hz)")).toInt(), 1000);
    QCOMPARE(program->window->menuBar()->actions().size(), menus);
    // What was not touched keeps its value, also an unknown one.
    QCOMPARE(options.mp3PresetMode, 0);

    page.edit(page.find("Language"), int(LanguageManager::German));
    page.applyChanges();
    QTRY_COMPARE(page.windowTitle(), QCoreApplication::translate("CustomizeOtherDialog", "Advanced Settings"));
    QCOMPARE(LanguageManager::instance()->language(), int(LanguageManager::German));
}

int main(int argc, char **argv)
{
    // The locale has to be set before the application object is created. It keeps the language of
    // the machine out of the tests, which look up rows by their English names.
    qputenv("LC_ALL", "C.UTF-8");
    // Declared before the program, so it is also destroyed after it and is there for as long as
    // the program runs.
    const PrivateHome home;
    TestProgram theProgram(argc, argv);
    program = &theProgram;
    CustomizationTest test;
    const int result = QTest::qExec(&test, argc, argv);
    program->close();
    return result;
}
#include "CustomizationTest.moc"
