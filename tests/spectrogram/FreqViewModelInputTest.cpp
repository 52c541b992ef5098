/*
 * Checks how the view's input turns positions, scrolling, zooming and changes of layout into a
 * range of columns, without any analysis or window. Most tests start from spectrogramInput(),
 * change one thing and read the requested range, which becomes the visible one only through
 * applyColumnRange(). Following playback is tested both as a single step of
 * ColumnFollow::smoothScroll() from a given state and as a run of calls on the input. The last
 * tests cover display modes and the keyboard flags that they toggle.
 */
#include "spectrogram/FreqViewModelInput.h"
#include "options/WindowLayout.h"
#include "spectrogram/AnalyzerDisplayMode.h"
#include "spectrogram/ColumnFollow.h"

#include <QTest>

Q_DECLARE_METATYPE(ColumnFollow::State)

namespace
{

/// A spectrogram of 100 columns of 100 frames over 100,000 frames.
FreqViewModelInput spectrogramInput()
{
    FreqViewModelInput input;
    input.secondsPerFrame = 0.001;
    input.setDisplayMode(2, 0);
    input.setWindow(100, 64);
    input.setColumnCount(100);
    input.setLength(100000);
    input.setFramesPerColumn(100);
    input.setVisibleFrames({0, 10000});
    // Makes the requested range the visible one and then drops the updates that the setters left
    // pending, so that a test sees only what it causes itself.
    input.applyColumnRange();
    input.clearPendingUpdates();
    return input;
}

} // namespace

class FreqViewModelInputTest : public QObject
{
    Q_OBJECT

private slots:
    void follows_data();
    void follows();
    void catchesUpWithPlayback();
    void clampsColumnRange_data();
    void clampsColumnRange();
    void mergesRequests();
    void fitsTimeRange_data();
    void fitsTimeRange();
    void zoomsAroundAFrame();
    void pagesOnlyWideViews();
    void pitchWaitsForItsSamples();
    void keepsPositionVisible();
    void frozenRangeStays();
    void mapsCursor();
    void staysWhereItWasScrolled();
    void keepsTimeRangeAcrossDisplayModes();
    void togglesSideViews_data();
    void togglesSideViews();
};

// One state object is altered from row to row, so a change holds for the rows below it until it is
// set back. The centre of columns 200 to 300 is column 250, frame 2500.
void FreqViewModelInputTest::follows_data()
{
    QTest::addColumn<ColumnFollow::State>("state");
    QTest::addColumn<int>("frame");
    QTest::addColumn<int>("firstColumn");
    QTest::addColumn<int>("followState");

    // 100 columns of 10 frames, of a file of 1000 columns.
    ColumnFollow::State state;
    state.requested = state.applied = {200, 300};
    state.fileColumns = {0, 1000};
    state.framesPerColumn = 10;
    state.lastFrame = 2100;
    QTest::newRow("left of the centre: stays") << state << 2200 << 200 << 0;
    QTest::newRow("reaches the centre") << state << 2500 << 200 << 1;
    QTest::newRow("passes the centre") << state << 2540 << 204 << 1;
    // Column 500 is out of view and gets centred: 500 - 50 = 450. The two jumps below are limited
    // to the file: 10 - 50 becomes 0, and 990 - 50 = 940 becomes 900, the last start that still
    // fills 100 columns.
    QTest::newRow("jumps out of the view") << state << 5000 << 450 << 1;
    QTest::newRow("jumps to the start") << state << 100 << 0 << 0;
    QTest::newRow("jumps near the end") << state << 9900 << 900 << 0;
    state.lastFrame = 2700;
    // The position moves by one column, from 270 to 271, and the view by two, so the position
    // drifts towards the centre without a jump.
    QTest::newRow("right of the centre: catches up") << state << 2710 << 202 << 0;
    state.followState = 1;
    // With follow state 1 the position is held at the centre, 271 - 50 = 221, although the frames
    // are those of the row above.
    QTest::newRow("at the centre: moves on") << state << 2710 << 221 << 1;
    state.followState = 0;

    state.scrolls = false;
    // Without scrolling the view waits until the position leaves it. Its end is exclusive, so
    // frame 3000 already belongs to the next page.
    QTest::newRow("pages: stays") << state << 2990 << 200 << 0;
    QTest::newRow("pages: next") << state << 3000 << 300 << 0;
    state.scrolls = true;

    state.selectionFrames = {2200, 2800};
    QTest::newRow("selection in view: stays") << state << 2600 << 200 << 0;
    state.selectionFrames = {2050, 4000};
    state.lastFrame = 2050;
    QTest::newRow("long selection: scrolls") << state << 2550 << 205 << 1;
    state.lastFrame = 3500;
    // Centring column 380 would start the view at 330, but the selection ends at column 400, so
    // the view stops at 300.
    QTest::newRow("long selection: stops at its end") << state << 3800 << 300 << 0;
    state.selectionFrames = {};

    state.requested = state.applied = {900, 1000};
    QTest::newRow("end of file shown: stays") << state << 9800 << 900 << 0;
    state.requested = state.applied = {0, 100};
    state.fileColumns = {0, 50};
    QTest::newRow("short file: stays") << state << 450 << 0 << 0;
}

void FreqViewModelInputTest::follows()
{
    QFETCH(ColumnFollow::State, state);
    QFETCH(int, frame);
    const ColumnFollow::Step step = ColumnFollow::smoothScroll(state, frame);
    QTEST(step.requested.start, "firstColumn");
    QCOMPARE(step.requested.length(), 100);
    QTEST(step.followState, "followState");
}

/// Playback that starts right of the centre must reach the centre before it leaves the view.
void FreqViewModelInputTest::catchesUpWithPlayback()
{
    FreqViewModelInput input = spectrogramInput();
    input.lastFollowedFrame = 9000;
    int frame = 9000;
    // Playback advances 1.3 columns per step, and the view has to gain on it. The limit of 50000
    // only ends the loop if the centre is never reached; the check of followState then fails.
    for (; input.followState != 1 && frame < 50000; frame += 130) {
        input.scrollToPosition(frame);
        input.applyColumnRange();
        QVERIFY(input.canShowPosition(frame));
        const FrameRange visible = input.visibleFrames();
        QVERIFY(frame >= visible.start && frame < visible.end);
    }
    QCOMPARE(input.followState, 1);
    // The loop adds 130 once more after the last followed position, so this is taken off before
    // the column is compared with the centre.
    QCOMPARE(input.visibleColumnRange.start + 50, (frame - 130) / 100);
}

// The file has 100000 / 100 = 1000 columns. The start is limited to 1000, not to 900 as when
// following playback, so a view wholly behind the end is allowed.
void FreqViewModelInputTest::clampsColumnRange_data()
{
    QTest::addColumn<FrameRange>("wanted");
    QTest::addColumn<FrameRange>("result");
    QTest::newRow("inside") << FrameRange(5, 105) << FrameRange(5, 105);
    QTest::newRow("before the start") << FrameRange(-5, 95) << FrameRange(0, 100);
    QTest::newRow("beyond the end") << FrameRange(1200, 1300) << FrameRange(1000, 1100);
}

void FreqViewModelInputTest::clampsColumnRange()
{
    QFETCH(FrameRange, wanted);
    FreqViewModelInput input = spectrogramInput();
    input.setColumnRange(wanted);
    QTEST(input.requestedColumnRange, "result");
}

void FreqViewModelInputTest::mergesRequests()
{
    FreqViewModelInput input = spectrogramInput();
    // 7 is the level with nothing pending. A lower level outranks a higher one, so 5 must not
    // replace the 2.
    QCOMPARE(input.pendingUpdateLevel, 7);
    input.invalidate(2);
    input.invalidate(5);
    QCOMPARE(input.pendingUpdateLevel, 2);

    FreqViewModelInput other = spectrogramInput();
    other.invalidate(1);
    other.dataChanged = true;
    other.mergeFrom(input);
    QCOMPARE(other.pendingUpdateLevel, 1);
    QVERIFY(other.dataChanged);
    QVERIFY(!other.settingsChanged);
}

// The result is the smallest column width whose 100 columns, laid on the grid, cover the range. At
// 5 frames per column, frames 3 to 503 begin in column 0 and the view ends at 500, so 6 is needed
// although the range is only 500 long.
void FreqViewModelInputTest::fitsTimeRange_data()
{
    QTest::addColumn<FrameRange>("frames");
    QTest::addColumn<int>("framesPerColumn");
    QTest::addColumn<int>("firstColumn");
    QTest::newRow("exactly") << FrameRange(0, 500) << 5 << 0;
    QTest::newRow("rounded up") << FrameRange(0, 501) << 6 << 0;
    QTest::newRow("off the grid") << FrameRange(3, 503) << 6 << 0;
    QTest::newRow("tiny") << FrameRange(40, 50) << 1 << 40;
}

void FreqViewModelInputTest::fitsTimeRange()
{
    QFETCH(FrameRange, frames);
    FreqViewModelInput input = spectrogramInput();
    input.setTimeRange(frames);
    QTEST(input.framesPerColumn, "framesPerColumn");
    QTEST(input.requestedColumnRange.start, "firstColumn");
    QCOMPARE(input.requestedColumnRange.length(), 100);
    QCOMPARE(input.pendingUpdateLevel, 0);
}

void FreqViewModelInputTest::zoomsAroundAFrame()
{
    FreqViewModelInput input = spectrogramInput();
    // At 50 frames per column the view holds 5000 frames. Frame 5000 was at the centre and stays
    // there, hence 2500 to 7500.
    input.zoomInAt(5000);
    QCOMPARE(input.framesPerColumn, 50);
    QCOMPARE(input.requestedFrames(), FrameRange(2500, 7500));
    input.applyColumnRange();
    input.zoomOutAt(5000);
    QCOMPARE(input.requestedFrames(), FrameRange(0, 10000));
    input.setTimeRange({0, 200000});
    input.applyColumnRange();
    input.zoomOutAt(5000); // shows more than the file already
    QCOMPARE(input.framesPerColumn, 2000);
}

void FreqViewModelInputTest::pagesOnlyWideViews()
{
    FreqViewModelInput input;
    input.setDisplayMode(2, 0);
    input.setColumnCount(500);
    input.setFramesPerColumn(12);
    input.setScrollMode(1);
    QVERIFY(input.scrolls);
    input.setFramesPerColumn(13);
    QVERIFY(!input.scrolls);
    input.setScrollMode(0);
    QVERIFY(input.scrolls);
}

/// What is analysed of a take stays: a pitch measured half on silence would, too.
void FreqViewModelInputTest::pitchWaitsForItsSamples()
{
    FreqViewModelInput input = spectrogramInput();
    input.pitchBufferLength = 3072;
    for (const int framesPerColumn : {10, 100, 5000}) {
        input.setFramesPerColumn(framesPerColumn);
        input.setLength(50000, true);
        // A column's pitch needs 1536 samples after its centre, half of 3072. At 100 frames per
        // column the last one is column 484: 48400 + 1536 = 49936 fits into 50000, while the next
        // would need 50036.
        const int lastCentre = (input.fileColumnRange.end - 1) * framesPerColumn;
        QVERIFY(lastCentre + 1536 <= 50000 && lastCentre + 1536 + framesPerColumn > 50000);
        input.resetLength();
    }
}

void FreqViewModelInputTest::keepsPositionVisible()
{
    FreqViewModelInput input = spectrogramInput();
    input.followPosition(9900);
    QVERIFY(!input.hasPendingColumnRange());
    input.followPosition(12345);
    QCOMPARE(input.requestedFrames(), FrameRange(2400, 12400));
    QCOMPARE(input.followState, 2);
    input.scrolls = false;
    input.followPosition(12345);
    // Pages start at multiples of 100 columns, so column 123 is on the page from 100 to 200.
    // Scrolling instead made it the last column of the view, 24 to 124.
    QCOMPARE(input.requestedFrames(), FrameRange(10000, 20000));
    // A growing recording is followed through its frame count.
    input.scrolls = true;
    input.setTimeRulerSource(150000);
    QCOMPARE(input.fileLength, 100000);
    QVERIFY(input.requestedFrames().end >= 150000);
}

void FreqViewModelInputTest::frozenRangeStays()
{
    FreqViewModelInput input = spectrogramInput();
    input.freezeRange();
    input.followPosition(50000);
    input.scrollToPosition(50000);
    QVERIFY(!input.hasPendingColumnRange());
    QVERIFY(!input.canShowPosition(50000));
    QVERIFY(!input.reticuleSyncState->followsPosition());
    input.setReticuleSyncMode(5);
    input.followPosition(50000);
    QVERIFY(!input.hasPendingColumnRange());
}

void FreqViewModelInputTest::mapsCursor()
{
    FreqViewModelInput input = spectrogramInput();
    input.setVisibleFrames({1000, 11000});
    input.applyColumnRange();
    input.setCursorFrame(1500);
    QCOMPARE(input.cursorColumn, 5);
    input.setCursorFrame(90000);
    // A cursor right of the view gets the column count itself, one past the last column; a
    // negative frame gives -1.
    QCOMPARE(input.cursorColumn, 100);
    input.setCursorFrame(-5);
    QCOMPARE(input.cursorColumn, -1);
    input.setCursorColumn(10);
    QCOMPARE(input.cursorFrame, 2000);
    QCOMPARE(input.columnOfFrame(6000), std::make_pair(50, 50));
}

void FreqViewModelInputTest::staysWhereItWasScrolled()
{
    FreqViewModelInput input = spectrogramInput();
    // Three tenths of 100 columns are 3000 frames. This request is not yet applied when the mode
    // is set again, and the position 0 passed there must not pull the view back.
    input.scrollByTenths(3);
    input.setDisplayMode(2, 0); // each layout does, also after saving
    QCOMPARE(input.requestedFrames(), FrameRange(3000, 13000));
}

void FreqViewModelInputTest::keepsTimeRangeAcrossDisplayModes()
{
    FreqViewModelInput input = spectrogramInput();
    input.setTimeRange({20000, 30000});
    input.applyColumnRange();
    QVERIFY(input.setDisplayMode(1, 25050));
    QCOMPARE(input.visibleColumnCount, 1);
    QCOMPARE(input.visibleFrames(), FrameRange(25000, 25100));
    QVERIFY(!input.setDisplayMode(1, 25050));
    input.lastFollowedFrame = 25050;
    QVERIFY(input.setDisplayMode(3, 25050));
    input.setColumnCount(100); // the next layout
    QCOMPARE(input.framesPerColumn, 100);
    QVERIFY(input.requestedFrames().start <= 25050 && input.requestedFrames().end > 25050);
    QCOMPARE(AnalyzerDisplayModes::getDisplayMode(7).getDisplayType(), 0);
}

// With the spectrum alone both commands act on the second keyboard's flag, with the spectrogram
// alone both act on the first. With both views shown, it depends on how the spectrum is turned.
void FreqViewModelInputTest::togglesSideViews_data()
{
    QTest::addColumn<int>("mode");
    QTest::addColumn<bool>("turned");
    QTest::addColumn<unsigned>("keyboard");
    QTest::addColumn<unsigned>("secondKeyboard");
    using Visibility = Options::WindowVisibility;
    const unsigned first = Visibility::Piano;
    const unsigned second = Visibility::SecondPiano;
    QTest::newRow("none") << 0 << false << first << second;
    QTest::newRow("spectrum") << 1 << false << second << second;
    QTest::newRow("spectrogram") << 2 << false << first << first;
    QTest::newRow("both") << 3 << false << first << first;
    QTest::newRow("both, turned") << 3 << true << first << second;
}

void FreqViewModelInputTest::togglesSideViews()
{
    QFETCH(int, mode);
    QFETCH(bool, turned);
    const AnalyzerDisplayMode &displayMode = AnalyzerDisplayModes::getDisplayMode(mode);
    Options::WindowLayout layout;
    layout.spectrumFrequencyVertical = !turned;
    layout.windowVisibility = Options::WindowVisibility();
    displayMode.toggleKeyboard(layout);
    QVERIFY(displayMode.isKeyboardVisible(layout));
    QTEST(layout.windowVisibility.bits(), "keyboard");
    // Cleared again because in three of the rows both commands act on the same flag, and the
    // second would switch it off.
    layout.windowVisibility = Options::WindowVisibility();
    displayMode.toggleSecondKeyboard(layout);
    QVERIFY(displayMode.isSecondKeyboardVisible(layout));
    QTEST(layout.windowVisibility.bits(), "secondKeyboard");
}

QTEST_APPLESS_MAIN(FreqViewModelInputTest)
#include "FreqViewModelInputTest.moc"
