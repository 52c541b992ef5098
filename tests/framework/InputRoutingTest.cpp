/*
 * Sends made-up events through the controller to a state that logs its calls, and compares the log
 * as one text. The controller owns its states and passes events to the current one; the fixture
 * keeps a plain pointer to read the log. Further tests look up dividers and areas in a table of
 * nested cuts and follow the override cursor of the application, which is global and must be gone
 * at the end.
 */
#include "framework/GuiControllerQt.h"
#include "framework/HitRegionTable.h"
#include "hostwindow/CursorManager.h"

#include <QtTest>

namespace
{
/// Keeps what it was told.
struct RecordingState : GuiState {
    using GuiState::GuiState;

    // Entries end with a blank, so a log reads as the sequence of calls, and an extra or missing
    // call changes it.
    void enter() override { log += "enter "; }
    void exit(int next) override { log += QStringLiteral("exit%1 ").arg(next); }
    bool onLButtonDown(Qt::KeyboardModifiers, const QPoint &point) override { return note("left", point); }
    bool onLButtonUp(Qt::KeyboardModifiers, const QPoint &point) override { return note("leftUp", point); }
    bool onRButtonDblClk(Qt::KeyboardModifiers, const QPoint &point) override { return note("rightDouble", point); }
    bool onMouseMove(Qt::KeyboardModifiers, const QPoint &point) override { return note("move", point); }
    bool onTimer(int) override { return note("timer", {}); }
    bool onKey(int, int, Qt::KeyboardModifiers) override
    {
        // Press and release reach the same handler, so the kind is taken from the event that the
        // controller is handling.
        return note(controller()->currentEvent()->type() == QEvent::KeyPress ? "press" : "release", {});
    }
    bool allowsFineMove(QObject *) override { return fineMove; }

    bool note(const QString &name, const QPoint &point)
    {
        log += name + QStringLiteral("(%1,%2) ").arg(point.x()).arg(point.y());
        // True marks the event as handled, which eventFilter() hands back to the tests.
        return true;
    }

    QString log;
    bool fineMove = true;
};

struct Fixture {
    Fixture()
    {
        auto owned = std::make_unique<RecordingState>(&controller);
        // Taken before ownership moves to the controller. It stays valid as long as the controller
        // keeps the state.
        state = owned.get();
        controller.addState(0, std::move(owned));
        controller.switchState(0);
        // Removes the "enter " of the switch, so the tests start with an empty log.
        state->log.clear();
    }

    bool mouse(QEvent::Type type, const QPointF &point, Qt::MouseButton button = Qt::NoButton,
               Qt::KeyboardModifiers modifiers = {})
    {
        // The button is also given as the set of held buttons. Moves are sent without one, so the
        // controller has to remember from the press that a button is down.
        QMouseEvent event(type, point, button, button, modifiers);
        return controller.eventFilter(&view, &event);
    }

    QObject view;
    GuiControllerQt controller{false};
    RecordingState *state;
};
} // namespace

class InputRoutingTest : public QObject
{
    Q_OBJECT

private slots:
    void switchesBetweenStates();
    void callsTheHandlerOfAnEvent();
    void shiftSlowsTheMouseDown();
    void survivesItsDeletionInAHandler();
    void findsDividersAndAreas();
    void cutsFromTheFarEnd();
    void nestsWaitCursors();
};

void InputRoutingTest::switchesBetweenStates()
{
    Fixture f;
    auto owned = std::make_unique<RecordingState>(&f.controller);
    RecordingState *third = owned.get();
    QVERIFY(f.controller.addState(3, std::move(owned)));
    // A number that is taken is refused, and the first state stays.
    QVERIFY(!f.controller.addState(3, std::make_unique<RecordingState>(&f.controller)));
    // Refused are the current state, a number in the gap between 0 and 3, and one beyond the last.
    // The empty log shows that none of them called exit().
    QVERIFY(!f.controller.switchState(0));
    QVERIFY(!f.controller.switchState(2));
    QVERIFY(!f.controller.switchState(7));
    QCOMPARE(f.state->log, QString());
    QVERIFY(f.controller.switchState(3));
    QCOMPARE(f.state->log, QString("exit3 "));
    QCOMPARE(third->log, QString("enter "));
}

void InputRoutingTest::callsTheHandlerOfAnEvent()
{
    Fixture f;
    QVERIFY(f.mouse(QEvent::MouseButtonPress, {4.6, 5}, Qt::LeftButton));
    QVERIFY(f.mouse(QEvent::MouseButtonDblClick, {1, 2}, Qt::RightButton));
    QVERIFY(!f.mouse(QEvent::MouseButtonPress, {1, 2}, Qt::BackButton));
    QKeyEvent press(QEvent::KeyPress, Qt::Key_A, Qt::NoModifier);
    QKeyEvent release(QEvent::KeyRelease, Qt::Key_A, Qt::NoModifier);
    f.controller.eventFilter(&f.view, &press);
    f.controller.eventFilter(&f.view, &release);
    // The position 4.6 is rounded to 5. The back button has no handler and leaves no entry.
    QCOMPARE(f.state->log, QString("left(5,5) rightDouble(1,2) press(0,0) release(0,0) "));

    GuiControllerQt idle(false);
    // Without a current state the event is not handled and goes on to its receiver.
    QVERIFY(!idle.eventFilter(&f.view, &press));
}

void InputRoutingTest::shiftSlowsTheMouseDown()
{
    Fixture f;
    f.mouse(QEvent::MouseButtonPress, {10, 10}, Qt::LeftButton, Qt::ShiftModifier);
    // With Shift held, 50 pixels count as 4. These 3 are less than one, so the state is not told.
    QVERIFY(f.mouse(QEvent::MouseMove, {13, 10}, Qt::NoButton, Qt::ShiftModifier)); // swallowed
    f.mouse(QEvent::MouseMove, {60, 10}, Qt::NoButton, Qt::ShiftModifier);
    f.mouse(QEvent::MouseMove, {110, 60}, Qt::NoButton, Qt::ShiftModifier);
    f.mouse(QEvent::MouseButtonRelease, {110, 60}, Qt::LeftButton, Qt::ShiftModifier);
    // Distances are measured from the press: (60, 10) is 50 away and gives 10 + 4, (110, 60) is
    // 100 and 50 away and gives (18, 14). The release reports the slowed place too, so the drag
    // ends where it was last seen.
    QCOMPARE(f.state->log, QString("left(10,10) move(14,10) move(18,14) leftUp(18,14) "));

    // Shift comes later, another button is touched, and Shift is let go before the left one.
    f.state->log.clear();
    f.mouse(QEvent::MouseButtonPress, {10, 10}, Qt::LeftButton);
    f.mouse(QEvent::MouseMove, {20, 10});
    // Slowing starts at the last normal place: 20 + 4 = 24, and 28 at 120.
    f.mouse(QEvent::MouseMove, {70, 10}, Qt::NoButton, Qt::ShiftModifier);
    QMouseEvent other(QEvent::MouseButtonPress, QPointF(70, 10), Qt::MiddleButton, Qt::LeftButton | Qt::MiddleButton,
                      Qt::ShiftModifier);
    f.controller.eventFilter(&f.view, &other);
    f.mouse(QEvent::MouseMove, {120, 10}, Qt::NoButton, Qt::ShiftModifier);
    // Letting Shift go does not end the slowing before the button is released. Otherwise the point
    // would jump from 28 to 121.
    f.mouse(QEvent::MouseMove, {121, 10});
    f.mouse(QEvent::MouseButtonRelease, {121, 10}, Qt::LeftButton);
    QCOMPARE(f.state->log, QString("left(10,10) move(20,10) move(24,10) move(28,10) leftUp(28,10) "));

    f.state->log.clear();
    f.state->fineMove = false;
    f.mouse(QEvent::MouseMove, {130, 60}, Qt::NoButton, Qt::ShiftModifier);
    f.mouse(QEvent::MouseButtonRelease, {131, 60}, Qt::LeftButton, Qt::ShiftModifier);
    // The state refuses fine moves, so the points arrive unchanged despite Shift.
    QCOMPARE(f.state->log, QString("move(130,60) leftUp(131,60) "));
}

void InputRoutingTest::survivesItsDeletionInAHandler()
{
    struct ClosingState : GuiState {
        using GuiState::GuiState;
        void enter() override {}
        void exit(int) override {}
        bool onRButtonUp(Qt::KeyboardModifiers, const QPoint &) override
        {
            // The controller owns this state, so the handler's own object dies here as well.
            // Neither may be touched afterwards, and eventFilter() still has to return the
            // handler's result.
            delete controller();
            return true;
        }
    };
    auto *controller = new GuiControllerQt(false);
    controller->addState(0, std::make_unique<ClosingState>(controller));
    controller->switchState(0);
    QObject view;
    QMouseEvent event(QEvent::MouseButtonRelease, QPointF(1, 1), Qt::RightButton, Qt::NoButton, Qt::NoModifier);
    QVERIFY(controller->eventFilter(&view, &event));
}

void InputRoutingTest::findsDividersAndAreas()
{
    // A column of 100 pixels at the left; the rest is cut in two halves by a divider that can be moved.
    HitRegionTable table(4);
    table.reset(QRect(0, 0, 401, 201), 4);
    // Region 10 cuts the whole area at x = 100. Item 1 is the left part, and the first -1 means
    // that the line cannot be grabbed.
    table.addRegion(10, true, 100, -1, -1, false, 1, -1, HitRegion::CutLine);
    // Region 11 cuts the far part of region 10 (true) at 0.5 of its height. 7 is what hitTest()
    // returns on the divider, 2 and 3 are the items above and below.
    table.addRegionScaled(11, false, 7, 10, true, 0.5, 2, 3, HitRegion::CutLine);
    // Neighbours share the row of the cut: 0.5 * 200 = 100 is the last row of one and the first of
    // the other.
    QCOMPARE(table.item(2).rectangle, QRect(QPoint(100, 0), QPoint(400, 100)));
    QCOMPARE(table.item(3).rectangle, QRect(QPoint(100, 100), QPoint(400, 200)));

    int item = 0;
    // On the height of the divider but left of x = 100, where it does not reach.
    QCOMPARE(table.hitTest(50, 100, &item), -1);
    QCOMPARE(item, 1);
    // 2 pixels beside the divider still grab it, while the 10 pixels of the next two points are
    // too far.
    QCOMPARE(table.hitTest(200, 98, &item), 7);
    QCOMPARE(table.hitTest(200, 90, &item), -1);
    QCOMPARE(item, 2);
    QCOMPARE(table.hitTest(200, 110, &item), -1);
    QCOMPARE(item, 3);
    QCOMPARE(table.hitTest(500, 110, &item), -1);
    // Outside the area the item is set to -1, so no old value remains.
    QCOMPARE(item, -1);

    // Item 1 now stands for the union of 2 and 3 and no longer for the left column.
    table.combineItems(2, 3, 1);
    table.hitTest(200, 110, &item);
    QCOMPARE(item, 1);
    QCOMPARE(table.item(1).rectangle, QRect(QPoint(100, 0), QPoint(400, 200)));

    QRect bounds;
    bool alongY = false;
    // Gives the area that the divider can be moved in and its direction. Both the hit value and
    // the region must match, so 8 with region 11 fails.
    QVERIFY(table.boundsOfRegion(7, 11, bounds, alongY));
    QVERIFY(alongY);
    QCOMPARE(bounds, QRect(QPoint(100, 0), QPoint(400, 200)));
    QVERIFY(!table.boundsOfRegion(8, 11, bounds, alongY));
}

void InputRoutingTest::cutsFromTheFarEnd()
{
    HitRegionTable table(0);
    table.reset(QRect(0, 0, 101, 101), 0);
    // A negative size counts from the far end: 100 - 20 = 80. Both parts include column 80, so
    // their widths of 81 and 21 add up to one more than 101.
    table.addRegion(1, true, -20, 5, -1, false, -1, -1, HitRegion::CutLine);
    table.addRegion(2, false, 0, 6, 1, false, -1, -1, HitRegion::CutLine); // takes no room, cannot be grabbed
    QRect a, b;
    QVERIFY(table.regionRects(1, a, b));
    QCOMPARE(a, QRect(0, 0, 81, 101));
    QCOMPARE(b, QRect(80, 0, 21, 101));
    QVERIFY(table.regionRects(2, a, b));
    // A part of size 0 is a null rectangle, and the other one gets the whole area that was cut.
    QVERIFY(a.isNull());
    QCOMPARE(b, QRect(0, 0, 81, 101));
    int item = 0;
    // The point lies on the line of region 2, yet its 6 is not returned.
    QCOMPARE(table.hitTest(10, 0, &item), -1);
    QVERIFY(!table.regionRects(3, a, b));
}

void InputRoutingTest::nestsWaitCursors()
{
    CursorManager::setCursor(CursorManager::ResizeHorizontally);
    // Qt stacks override cursors. Setting the same one again must not add a second layer, or one
    // would be left over at the end.
    CursorManager::setCursor(CursorManager::ResizeHorizontally);
    QCOMPARE(QGuiApplication::overrideCursor()->shape(), Qt::SizeHorCursor);
    {
        const WaitCursorGuard outer;
        {
            // Its end must not take away the wait cursor of the outer guard.
            const WaitCursorGuard inner;
        }
        // Has no visible effect while a guard lives, but decides what is shown once the last guard
        // is gone.
        CursorManager::setCursor(CursorManager::Normal);
        QCOMPARE(QGuiApplication::overrideCursor()->shape(), Qt::WaitCursor);
    }
    QVERIFY(!QGuiApplication::overrideCursor());
    CursorManager::setCursor(CursorManager::Move);
    // An unknown number removes the cursor that was set before.
    CursorManager::setCursor(99);
    QVERIFY(!QGuiApplication::overrideCursor());
}

// Makes an application object, which the override cursor needs.
QTEST_MAIN(InputRoutingTest)
#include "InputRoutingTest.moc"
