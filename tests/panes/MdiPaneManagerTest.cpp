/*
 * Checks how windows are spread over one or two panes when the tiling changes, windows close or a
 * stored layout is applied. The helper Windows opens sessions in a test engine and adds them to
 * its pane manager; the tests then compare rectangles, return values and the window ids in the
 * panes. The ids come from the sessions, so expectations are written with window numbers and
 * translated by id() and ids().
 */
#include "panes/MdiPaneManager.h"
#include "core/TestEngine.h"
#include "options/WindowLayout.h"

#include <QtTest>

namespace
{
/// A pane manager over a number of windows, which are numbered from 0 here.
struct Windows {
    explicit Windows(int count)
        : panes(test.engine.getMdiPaneManager())
    {
        for (int i = 0; i < count; ++i) {
            sessions.push_back(test.engine.createFileSession(true, nullptr));
            // id() looks the session up in the list, so it has to be pushed first.
            panes.addWindow(id(i));
        }
    }
    int id(int window) const { return sessions[static_cast<std::size_t>(window)]->getId(); }
    std::vector<int> ids(std::vector<int> windows) const
    {
        for (int &window : windows)
            window = id(window);
        return windows;
    }

    // Must stay above the reference to its pane manager, as members are initialised in this order.
    TestEngine test;
    std::vector<FileSession *> sessions;
    MdiPaneManager &panes;
};
} // namespace

class MdiPaneManagerTest : public QObject
{
    Q_OBJECT

private slots:
    void tilesThePanes();
    void splitsAndMerges();
    void foldsEmptyPanes();
    void restoresALayout_data();
    void restoresALayout();
};

void MdiPaneManagerTest::tilesThePanes()
{
    Windows windows(2);
    MdiPaneManager &panes = windows.panes;
    QVERIFY(panes.setGeometry(QRect(0, 0, 1000, 601)));
    // The same rectangle a second time changes nothing, which the result reports.
    QVERIFY(!panes.setGeometry(QRect(0, 0, 1000, 601)));
    QVERIFY(panes.setTilingMode(MdiPaneManager::kStacked));
    panes.setGeometry(QRect(0, 0, 1000, 601));
    // Window 1 lies above window 0.
    QCOMPARE(windows.sessions[1]->getViewLayout(), QRect(0, 0, 1000, 295));
    // The panes take rows 0 to 294 and 305 to 599. Of the 10 rows between them the separator
    // covers 296 to 303, and row 600 is left over.
    QCOMPARE(windows.sessions[0]->getViewLayout(), QRect(0, 305, 1000, 295));
    QCOMPARE(panes.separator().rectangles[1], QRect(0, 296, 1000, 8));
    // Row 300 is on the separator and belongs to no window.
    QCOMPARE(panes.windowAt({5, 300}), -1);
    QCOMPARE(panes.windowAt({5, 400}), windows.id(0));
    QCOMPARE(panes.sessionOrder(), (std::vector<FileSession *>{windows.sessions[1], windows.sessions[0]}));

    QVERIFY(panes.setTilingMode(MdiPaneManager::kSideBySide));
    panes.setGeometry(QRect(0, 0, 1001, 600));
    QCOMPARE(windows.sessions[0]->getViewLayout(), QRect(0, 0, 495, 600));
    // Here the odd column goes to the second pane: 495 + 10 + 496 = 1001.
    QCOMPARE(windows.sessions[1]->getViewLayout(), QRect(505, 0, 496, 600));
    // The first click switches to the left pane, the second finds it active already.
    QVERIFY(panes.activatePaneAt({5, 5}));
    QVERIFY(!panes.activatePaneAt({5, 5}));
}

void MdiPaneManagerTest::splitsAndMerges()
{
    Windows windows(3);
    MdiPaneManager &panes = windows.panes;
    panes.activateWindow(windows.id(1));
    panes.setTilingMode(MdiPaneManager::kSideBySide);
    // The active window moves to the second pane and the others keep their order in the first.
    QCOMPARE(panes.panes()[0].windowIds, windows.ids({0, 2}));
    QCOMPARE(panes.panes()[1].windowIds, windows.ids({1}));
    QCOMPARE(panes.activePane(), 1);
    panes.setTilingMode(MdiPaneManager::kOnePane);
    // Merging appends the second pane's windows, so the order before the split does not come back.
    // The active window stays in front.
    QCOMPARE(panes.panes()[0].windowIds, windows.ids({0, 2, 1}));
    QCOMPARE(panes.panes()[0].currentWindow(), windows.id(1));

    Windows single(1);
    QVERIFY(single.panes.setTilingMode(MdiPaneManager::kStacked));
    // One window cannot fill two panes, so the mode stays at one pane although the call returned
    // true.
    QCOMPARE(single.panes.tilingMode(), int(MdiPaneManager::kOnePane));
    QCOMPARE(single.panes.panes()[0].windowIds, single.ids({0}));
}

void MdiPaneManagerTest::foldsEmptyPanes()
{
    Windows windows(3);
    windows.panes.showSideBySide(windows.id(0), windows.id(1), false);
    QCOMPARE(windows.panes.paneOfWindow(windows.id(0)), 1);
    // Closing these two leaves window 0 alone in the second pane. The first pane is then empty, so
    // the panes fold and window 0 moves to pane 0.
    windows.test.engine.closeFileSession(windows.sessions[1]);
    windows.test.engine.closeFileSession(windows.sessions[2]);
    QCOMPARE(windows.panes.tilingMode(), int(MdiPaneManager::kOnePane));
    QCOMPARE(windows.panes.panes()[0].windowIds, windows.ids({0}));
}

void MdiPaneManagerTest::restoresALayout_data()
{
    // The first four columns go into the stored layout, the last two are what must come out of it.
    QTest::addColumn<int>("mode");
    QTest::addColumn<int>("split");
    QTest::addColumn<int>("activePane");
    QTest::addColumn<int>("firstActive");
    QTest::addColumn<int>("shownMode");
    QTest::addColumn<int>("inFirstPane");
    QTest::newRow("side by side") << 2 << 2 << 1 << 1 << 2 << 2;
    // A split at 3 leaves nothing for the second pane when there are three windows, so a single
    // pane is shown.
    QTest::newRow("fewer windows than stored") << 2 << 3 << 1 << 0 << 0 << 3;
    QTest::newRow("everything in the second pane") << 1 << 0 << 1 << 0 << 0 << 3;
    // A mode of 77 ends up as 2 and one of -1 as 0. Pane and window indices out of range must not
    // prevent a usable layout.
    QTest::newRow("damaged") << 77 << 1 << -4 << 99 << 2 << 1;
    QTest::newRow("negative") << -1 << -5 << 9 << -1 << 0 << 3;
}

void MdiPaneManagerTest::restoresALayout()
{
    QFETCH(int, mode);
    QFETCH(int, split);
    QFETCH(int, activePane);
    QFETCH(int, firstActive);
    QFETCH(int, shownMode);
    QFETCH(int, inFirstPane);
    Windows windows(3);
    Options::WindowLayout layout;
    layout.tilingMode = mode;
    layout.splitPaneIndex = split;
    layout.activePaneIndex = activePane;
    layout.firstPaneActiveIndex = firstActive;
    windows.panes.applyLayout(layout, true);
    QCOMPARE(windows.panes.tilingMode(), shownMode);
    QCOMPARE(windows.panes.panes()[0].count(), inFirstPane);
    // Whatever was stored, the active pane must exist and show a window.
    QVERIFY(windows.panes.panes()[std::size_t(windows.panes.activePane())].currentWindow() >= 0);

    // Storing the result and applying it again must change nothing, so corrected values are
    // stable.
    Options::WindowLayout stored;
    windows.panes.storeLayout(stored);
    windows.panes.applyLayout(stored, true);
    QCOMPARE(windows.panes.tilingMode(), shownMode);
    QCOMPARE(windows.panes.panes()[0].count(), inFirstPane);
}

QTEST_MAIN(MdiPaneManagerTest)
#include "MdiPaneManagerTest.moc"
