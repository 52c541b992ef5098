/*
 * Checks the rules by which a time ruler's range, position and selection move together with the
 * frequency and wave views. The ruler model holds pointers to both view inputs and raises their
 * pending levels when it changes, so the tests set the ruler and then read the views, or the other
 * way round. The last test covers the timer that keeps calling a tickable object until that has
 * nothing left to do.
 */
#include "timeruler/TimeRulerModel.h"
#include "session/Timer.h"
#include "spectrogram/FreqViewModelInput.h"

#include "foundation/Tickable.h"

#include <QtTest>

/// Two columns of pixels do not matter here: 100 columns of 100 frames.
struct Window {
    Window()
        : ruler(&freqView, &waveView)
    {
        // At 1000 frames per second, seconds turn into frames by a factor of 1000, which keeps the
        // expected ranges easy to follow.
        ruler.setSampleRate(1000);
        freqView.setDisplayMode(2, 0);
        freqView.setWindow(512, 256);
        freqView.setColumnCount(100);
        clean();
    }
    // Setting up the models raises pending work too. Without this, a test could not tell its own
    // changes from those of the constructor.
    void clean()
    {
        freqView.clearPendingUpdates();
        waveView.markClean();
        ruler.input.markClean();
    }

    FreqViewModelInput freqView;
    WaveViewModelInput waveView;
    // Declared after the two inputs whose addresses it is given.
    TimeRulerModel ruler;
};

class TimeRulerModelTest : public QObject
{
    Q_OBJECT

private slots:
    void beginsWithoutPositionAndSelection();
    void followsTheFrequencyViews_data();
    void followsTheFrequencyViews();
    void keepsRangeAtTheBeginning();
    void changesRaisePendingWorkOnce();
    void growsAheadOfARecording();
    void showsRecordedFramesUntilTheFileHasThem();
    void scrollsTowardsASelection();
    void zoomsToTheSelection();
    void timerTicksUntilNothingIsLeft();
};

// Position -1 means that there is none, since 0 is a valid frame.
void TimeRulerModelTest::beginsWithoutPositionAndSelection()
{
    FreqViewModelInput freqView;
    WaveViewModelInput waveView;
    const TimeRulerModel ruler(&freqView, &waveView);
    QCOMPARE(ruler.position, -1);
    QVERIFY(ruler.selection.isEmpty());
    QVERIFY(freqView.requestedFrames().contains({0, 512}));
}

void TimeRulerModelTest::followsTheFrequencyViews_data()
{
    QTest::addColumn<FrameRange>("ruler");
    QTest::addColumn<FrameRange>("shown");
    QTest::addColumn<int>("fixedSeconds");
    QTest::addColumn<FrameRange>("result");
    // The ruler keeps its length of 1000 and moves just far enough to end with the shown frames:
    // 2500 - 1000 = 1500.
    QTest::newRow("beyond the end") << FrameRange(0, 1000) << FrameRange(2000, 2500) << 0 << FrameRange(1500, 2500);
    QTest::newRow("before the start") << FrameRange(3000, 4000) << FrameRange(2000, 2500) << 0
                                      << FrameRange(2000, 3000);
    // The shown 2000 frames do not fit into a ruler of 1000, so the ruler takes over their range.
    QTest::newRow("wider") << FrameRange(0, 1000) << FrameRange(200, 2200) << 0 << FrameRange(200, 2200);
    QTest::newRow("inside") << FrameRange(0, 5000) << FrameRange(200, 2200) << 0 << FrameRange(0, 5000);
    // A fixed length wins over following: 10 s at 1000 frames per second are 10000 frames.
    QTest::newRow("fixed") << FrameRange(0, 1000) << FrameRange(2000, 2500) << 10 << FrameRange(0, 10000);
    // 60000000 s would be 6e10 frames, too many for an int, so the end has to stop just below the
    // largest int instead of overflowing.
    QTest::newRow("fixed beyond all frames") << FrameRange(0, 1000) << FrameRange(2000, 2500) << 60000000
                                             << FrameRange(0, std::numeric_limits<int>::max() - 1);
}

void TimeRulerModelTest::followsTheFrequencyViews()
{
    QFETCH(FrameRange, ruler);
    QFETCH(FrameRange, shown);
    QFETCH(int, fixedSeconds);
    Window window;
    window.freqView.setFramesPerColumn(100);
    window.ruler.setRulerRange(ruler);
    // The shown range is set in columns of 100 frames, so 2000 to 2500 become columns 20 to 25.
    // The rows use multiples of 100, which keeps the division exact.
    window.freqView.requestedColumnRange = {shown.start / 100, shown.end / 100};
    window.ruler.fixedLengthSeconds = fixedSeconds;
    window.ruler.followFreqView();
    QTEST(window.ruler.input.range, "result");
}

// A range that begins before 0 is shifted, not cut: its length of 2000 frames remains.
void TimeRulerModelTest::keepsRangeAtTheBeginning()
{
    Window window;
    window.ruler.setRulerRange({-500, 1500});
    QCOMPARE(window.ruler.input.range, FrameRange(0, 2000));
}

// A change raises the levels of the views, and a stronger one raises them further. Setting the
// same values again must raise nothing, or views that set each other would never come to rest.
void TimeRulerModelTest::changesRaisePendingWorkOnce()
{
    Window window;
    window.ruler.setPosition(700);
    QCOMPARE(window.freqView.pendingUpdateLevel, int(FreqViewModelInput::UpdatePosition));
    QCOMPARE(window.waveView.level, int(WaveViewModelInput::DisplaysOnly));
    QCOMPARE(window.ruler.input.level, int(WaveViewModelInput::DisplaysOnly));
    window.ruler.setSelection({100, 200}, 0, 0);
    QCOMPARE(window.freqView.pendingUpdateLevel, int(FreqViewModelInput::UpdateSelection));
    QCOMPARE(window.waveView.level, int(WaveViewModelInput::RangeChanged));

    window.clean();
    window.ruler.setPosition(700);
    window.ruler.setSelection({100, 200}, 0, 0);
    QCOMPARE(window.freqView.pendingUpdateLevel, int(FreqViewModelInput::UpdateNothing));
    QCOMPARE(window.waveView.level, int(WaveViewModelInput::Clean));
    QCOMPARE(window.ruler.input.level, int(WaveViewModelInput::Clean));
}

void TimeRulerModelTest::growsAheadOfARecording()
{
    Window window;
    window.freqView.setFramesPerColumn(512);
    window.ruler.setRulerRange({0, 10000});
    window.ruler.updateDuringRecording(5000, false);
    // The range grows only if the frequency view asks for frames beyond its end.
    QCOMPARE(window.ruler.input.range.end, std::max(10000, window.freqView.requestedFrames().end));

    window.ruler.setRulerRange({0, 1000000});
    window.ruler.updateDuringRecording(1000000, true);
    // Once the recording reaches the end of the ruler, the range grows by a fifth, from 1000000 to
    // 1200000, so it need not grow with each new block.
    QCOMPARE(window.ruler.input.range, FrameRange(0, 1200000));
    QCOMPARE(window.ruler.position, window.freqView.analyzableLength() + 1);
}

// The count of recorded frames is optional: set while the recording is ahead, and empty again
// after an update with the full 4000 frames.
void TimeRulerModelTest::showsRecordedFramesUntilTheFileHasThem()
{
    Window window;
    window.ruler.setTimeRulerSource(4000);
    QCOMPARE(window.ruler.recordedFrames.value(), 4000);
    QVERIFY(window.ruler.position > 3000);
    window.ruler.updateDuringRecording(4000, true);
    QVERIFY(!window.ruler.recordedFrames);
}

void TimeRulerModelTest::scrollsTowardsASelection()
{
    Window window;
    window.freqView.setLength(100000);
    window.freqView.setFramesPerColumn(100);
    window.freqView.setVisibleFrames({0, 10000});
    // Direction 0 selects without scrolling, even though the selection lies outside the view.
    window.ruler.setSelection({50000, 51000}, 0, 1000);
    QCOMPARE(window.freqView.requestedFrames(), FrameRange(0, 10000));
    // Scrolls to 1000 frames before the selection: 50000 - 1000 = 49000, with the shown length of
    // 10000 unchanged.
    window.ruler.setSelection({50000, 52000}, -2, 1000);
    QCOMPARE(window.freqView.requestedFrames(), FrameRange(49000, 59000));
    // 500 - 1000 would be negative, so the view stops at 0.
    window.ruler.setSelection({500, 2000}, -2, 1000);
    QCOMPARE(window.freqView.requestedFrames(), FrameRange(0, 10000));
}

void TimeRulerModelTest::zoomsToTheSelection()
{
    Window window;
    window.freqView.setLength(100000);
    // Without a selection there is nothing to zoom to, and the result says so.
    QVERIFY(!window.ruler.zoomToSelection());
    window.ruler.setSelection({20000, 30000}, 0, 0);
    QVERIFY(window.ruler.zoomToSelection());
    QCOMPARE(window.freqView.requestedFrames(), FrameRange(20000, 30000));
    // The view must stop following the position, or it would scroll away from the selection.
    QVERIFY(!window.freqView.reticuleSyncState->followsPosition());
}

void TimeRulerModelTest::timerTicksUntilNothingIsLeft()
{
    struct Counter : Tickable {
        // Returns true while it wants more ticks. The third call returns false, which has to stop
        // the timer at exactly three.
        bool tick() override { return ++ticks < 3; }
        int ticks = 0;
    } counter;
    Timer timer(1);
    timer.start(1);
    timer.start(1000); // a running timer keeps its interval
    QCOMPARE(timer.interval(), 1);
    QTRY_VERIFY(!timer.isActive()); // nothing to tick

    timer.tickable = &counter;
    timer.start(0);
    QTRY_VERIFY(!timer.isActive());
    QCOMPARE(counter.ticks, 3);
}

QTEST_GUILESS_MAIN(TimeRulerModelTest)
#include "TimeRulerModelTest.moc"
