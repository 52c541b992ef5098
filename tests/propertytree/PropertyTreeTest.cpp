/*
 * Drives a property tree the way a user would, with mouse clicks and keys sent to its viewport and
 * editors, and checks what it stores and what it reports. The Tree fixture fills itself with items
 * of several kinds and collects the ids that arrive through the edited signal. A test makes its
 * own shown Tree, opens an editor with click() and fetches it with editor(). Editors may close a
 * little after the key that ends them, so the tests wait for editor() to return null before they
 * look at the value.
 */
#include "propertytree/PropertyTree.h"

#include <QAbstractItemView>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QScrollBar>
#include <QtTest>

namespace
{
// Filler has to stay last: fill() uses Filler + i for 30 items, here the ids 107 to 136.
enum { Group, Inner, Flag = 100, Number, Precise, Text, Keys, Choice, Color, Filler };

class Tree : public PropertyTree
{
public:
    Tree()
        : PropertyTree(nullptr)
    {
        fill();
        // Too low for the whole list, which lets rebuildKeepsTheView() reach a scrolled position.
        resize(500, 400);
        show();
        // Connected after the first fill, so reports starts out empty.
        connect(this, &PropertyTree::edited, this, [this](int id) { reports << id; });
    }

    // Adds the same ids in the same order on a repeated call, and only the choice may differ. This
    // is what lets a test compare the view before and after a rebuild.
    void fill(int choice = 0)
    {
        rebuild([&] {
            addGroup(Group, "Group");
            addItem(Flag, "Flag", true, Group);
            addItem(Number, "Number", 5, Group);
            setRange(Number, 1, 10);
            // A third has no finite decimal form, so a value that went through the text of a spin
            // box would be recognisable.
            addItem(Precise, "Precise", 1.0 / 3, Group);
            addItem(Text, "Text", QString("a"), Group);
            addItem(Keys, "Keys", QVariant::fromValue(QKeySequence("Ctrl+A")), Group);
            addChoice(Choice, "Choice", {"one", "two", "three"}, choice, Group);
            addItem(Color, "Colour", QColor(Qt::red), Group);
            addGroup(Inner, "Inner", Group);
            for (int i = 0; i < 30; ++i)
                addItem(Filler + i, "Filler", i, Inner);
        });
    }
    /// Where the user clicks to change the value.
    QPoint place(int id)
    {
        // Selecting makes the row current, which is where the next line gets its index from.
        // Column 1 is the value column.
        select(id);
        return visualRect(currentIndex().siblingAtColumn(1)).center();
    }
    void click(int id) { QTest::mouseClick(viewport(), Qt::LeftButton, {}, place(id)); }
    template <typename Editor>
    Editor *editor()
    {
        // Direct children only, or the line edit inside a spin box would be found as well when a
        // plain QWidget is asked for. The last child is taken because an editor that is being
        // closed may still be in front of the new one.
        const auto editors = viewport()->findChildren<Editor *>(QString(), Qt::FindDirectChildrenOnly);
        return editors.isEmpty() ? nullptr : editors.last();
    }

    QList<int> reports;
};
} // namespace

class PropertyTreeTest : public QObject
{
    Q_OBJECT

private slots:
    void reportsOnlyTheUser();
    void untouchedNumberKeepsItsDecimals();
    void leavingAnEditorStoresIt();
    void recordsKeys_data();
    void recordsKeys();
    void typedNameIsNoKey();
    void rebuildKeepsTheView();
    void rebuildsWhileEdited();
};

// A value set by the program stays silent, while a click that flips it gives exactly one report. A
// click on a disabled item changes nothing.
void PropertyTreeTest::reportsOnlyTheUser()
{
    Tree tree;
    tree.setValue(Flag, false);
    QVERIFY(tree.reports.isEmpty());
    tree.click(Flag);
    QCOMPARE(tree.value(Flag), QVariant(true));
    QCOMPARE(tree.reports, QList<int>{Flag});

    tree.setItemEnabled(Flag, false);
    tree.click(Flag);
    QCOMPARE(tree.value(Flag), QVariant(true));
}

void PropertyTreeTest::untouchedNumberKeepsItsDecimals()
{
    Tree tree;
    tree.click(Precise);
    QVERIFY(tree.editor<QDoubleSpinBox>());
    // Return without any typing must not write the rounded number of the box back: with two
    // decimals, 1/3 would become 0.33.
    QTest::keyClick(tree.editor<QDoubleSpinBox>(), Qt::Key_Return);
    QTRY_VERIFY(!tree.editor<QDoubleSpinBox>());
    QCOMPARE(tree.value(Precise).toDouble(), 1.0 / 3);
    QVERIFY(tree.reports.isEmpty());
}

void PropertyTreeTest::leavingAnEditorStoresIt()
{
    Tree tree;
    // Only a widget in the active window has the focus, and without it clearFocus() below would
    // send no focus-out event to the box.
    tree.activateWindow();
    QTRY_VERIFY(tree.isActiveWindow());
    const auto enter = [&tree](const char *number) {
        tree.click(Number);
        auto *box = tree.editor<QSpinBox>();
        // The maximum of 10 comes from setRange() in fill(), so this also shows that the range
        // reaches the editor.
        QVERIFY(box && box->maximum() == 10);
        // The typed digits replace the old value instead of being added to it.
        box->selectAll();
        QTest::keyClicks(box, number);
        // As the closing dialog does.
        box->clearFocus();
    };
    enter("7");
    QCOMPARE(tree.value(Number), QVariant(7));
    QCOMPARE(tree.reports, QList<int>{Number});
    // Too much is not cut to its first digit.
    enter("12");
    QCOMPARE(tree.value(Number), QVariant(10));
}

void PropertyTreeTest::recordsKeys_data()
{
    QTest::addColumn<int>("key");
    QTest::addColumn<int>("modifiers");
    QTest::addColumn<QString>("expected");
    QTest::newRow("letter") << int(Qt::Key_K) << int(Qt::ControlModifier | Qt::ShiftModifier) << "Ctrl+Shift+K";
    QTest::newRow("tab, which moves elsewhere") << int(Qt::Key_Tab) << int(Qt::ControlModifier) << "Ctrl+Tab";
    QTest::newRow("return, which ends input elsewhere") << int(Qt::Key_Return) << 0 << "Return";
    // Escape leaves the sequence that fill() put in.
    QTest::newRow("escape keeps") << int(Qt::Key_Escape) << 0 << "Ctrl+A";
}

void PropertyTreeTest::recordsKeys()
{
    QFETCH(int, key);
    QFETCH(int, modifiers);
    QFETCH(QString, expected);
    Tree tree;
    tree.click(Keys);
    auto *edit = tree.editor<QWidget>();
    QVERIFY(edit);
    // A user presses Ctrl before the actual key. The modifier alone must not end the recording.
    QTest::keyClick(edit, Qt::Key_Control, Qt::ControlModifier);
    QTest::keyClick(edit, Qt::Key(key), Qt::KeyboardModifiers(modifiers));
    // The editor closes by itself after the first complete key, with no further confirmation.
    QTRY_VERIFY(!tree.editor<QWidget>());
    QCOMPARE(tree.value(Keys).value<QKeySequence>(), QKeySequence(expected));
}

void PropertyTreeTest::typedNameIsNoKey()
{
    Tree tree;
    tree.select(Keys);
    // The keys go to the tree and not to an editor, so they must neither open one nor be recorded
    // as the new sequence.
    QTest::keyClicks(&tree, "Keys a");
    QVERIFY(!tree.editor<QWidget>());
    QCOMPARE(tree.value(Keys).value<QKeySequence>(), QKeySequence("Ctrl+A"));
}

void PropertyTreeTest::rebuildKeepsTheView()
{
    Tree tree;
    tree.select(Filler + 25);
    const int scrolled = tree.scrollPosition();
    QVERIFY(scrolled > 0);
    tree.fill();
    QCOMPARE(tree.currentId(), int(Filler) + 25);
    // The current item is right at once, but the scroll bar may get its value only later, hence
    // the waiting comparison.
    QTRY_COMPARE(tree.verticalScrollBar()->value(), scrolled);
    tree.setOpen(Inner, false);
    tree.fill();
    // fill() adds both groups in the same way, so a closed Inner beside an open Group can only
    // come from the state before the rebuild.
    QVERIFY(!tree.isOpen(Inner));
    QVERIFY(tree.isOpen(Group));
}

void PropertyTreeTest::rebuildsWhileEdited()
{
    Tree tree;
    connect(&tree, &PropertyTree::edited, &tree, [&](int id) {
        const int choice = tree.value(id).toInt();
        // Queued, so the tree is rebuilt after the code that sent the signal has returned, not in
        // the middle of it. The choice is read beforehand and handed on, or the refill would set
        // it back to 0.
        QMetaObject::invokeMethod(
            &tree, [&tree, choice] { tree.fill(choice); }, Qt::QueuedConnection);
    });
    for (int i = 1; i <= 20; ++i) {
        tree.click(Choice);
        QTRY_VERIFY(tree.editor<QComboBox>());
        auto *combo = tree.editor<QComboBox>();
        QTRY_VERIFY(combo->view()->isVisible());
        // Moves on by one entry and from the last back to the first: the choice runs 1, 2, 0, 1
        // and so on, which is i % 3.
        QTest::keyClick(combo->view(), combo->currentIndex() == 2 ? Qt::Key_Home : Qt::Key_Down);
        QTest::keyClick(combo->view(), Qt::Key_Return);
        QTRY_VERIFY(!tree.editor<QComboBox>());
        QCOMPARE(tree.value(Choice).toInt(), i % 3);
    }
    // One report for one choice; the 20 refills add none.
    QCOMPARE(tree.reports.size(), 20);
}

QTEST_MAIN(PropertyTreeTest)
#include "PropertyTreeTest.moc"
