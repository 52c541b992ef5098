// Windows that analyse a document all the time while everything that they read is changed.

#include "TestView.h"

#include "analysis/FrequencyAnalyzer.h"
#include "core/TestEngine.h"
#include "filters/FrequencyFilterData.h"
#include "history/CommandHistory.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSessionOperations.h"
#include "sliders/SliderData.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrum.h"
#include "support/AudioDevices.h"

#include <QtTest>

#include <cmath>
#include <functional>
#include <memory>

using Change = std::function<void(TestEngine &)>;
// A Change passes through QVariant on its way from newRow() to QFETCH, which takes only types
// declared to the meta-type system.
Q_DECLARE_METATYPE(Change)

namespace
{
// Frames per second, so n * kRate is also the frame number at second n.
constexpr int kRate = 44100;

/// Each second of another loudness.
std::vector<float> steps(int seconds)
{
    std::vector<float> samples(static_cast<std::size_t>(seconds * kRate));
    // The integer division i / kRate gives the second: the amplitude is 0.05 up to frame 44099,
    // 0.1 from frame 44100 and 0.4 in the eighth second. A missing or misplaced second therefore
    // shows when the samples are compared.
    for (std::size_t i = 0; i < samples.size(); ++i)
        samples[i] = static_cast<float>((1 + i / kRate) * 0.05 * std::sin(0.06 * static_cast<double>(i)));
    return samples;
}

// Replaces the whole list, so the window has exactly one filter or none, however often this is
// called. The session is told last, when both the list and the active flag have their new values.
void setFilters(FileSession *window, bool on)
{
    FrequencyFilterData &filters = window->getSliderData()->filters;
    filters.filters.assign(on ? 1 : 0, FrequencyFilter(100, 2000, 1));
    filters.active = on;
    window->updateFrequencyFilters();
}

/// A document in two windows.
struct TwoWindows {
    // The second session is made from the first, so both show the one document. The views attach
    // to the sessions only after both exist.
    TwoWindows()
        : engine([](DeviceOptionsManager &devices) {
            chooseDevices(devices, DeviceOptionsManager::kPortAudio, "default", "default", true);
        })
    {
        engine.open(steps(8), 1, kRate);
        first = engine.session();
        second = engine.engine.createFileSession(false, first);
        firstView = std::make_unique<TestView>(first);
        secondView = std::make_unique<TestView>(second);
    }
    /// Everything anew, in all windows.
    void update()
    {
        // A test that closes a window sets its pointer to nullptr, and any remaining window can
        // list the views. At least one of the two must still be open.
        for (FileSession *window : (first ? first : second)->getViews())
            window->getFreqViewModelInput()->invalidate(FreqViewModelInput::UpdateAll);
        engine.engine.updateViews();
    }

    // Declared first and so destroyed last: the destructors of the views still call their
    // sessions.
    TestEngine engine;
    FileSession *first;
    FileSession *second;
    std::unique_ptr<TestView> firstView;
    std::unique_ptr<TestView> secondView;
};
} // namespace

class SessionUpdateTest : public QObject
{
    Q_OBJECT

private slots:
    void windowsEndInAnyOrder_data();
    void windowsEndInAnyOrder();
    void pausesLoseNoColumns_data();
    void pausesLoseNoColumns();
    void soundIsExchangedWhilePlaying_data();
    void soundIsExchangedWhilePlaying();
    void showsTheMomentOfAStop();
    void replaysTheLastTake();
};

void SessionUpdateTest::windowsEndInAnyOrder_data()
{
    QTest::addColumn<bool>("closeFirst");
    QTest::addColumn<bool>("filtered");
    QTest::newRow("first") << true << false;
    QTest::newRow("second") << false << false;
    QTest::newRow("first, filtered") << true << true;
    QTest::newRow("second, filtered") << false << true;
}

// Both windows edit, undo and filter in turn while their threads analyse. Then one closes, and the
// other must still draw, redo and undo.
void SessionUpdateTest::windowsEndInAnyOrder()
{
    QFETCH(bool, closeFirst);
    QFETCH(bool, filtered);
    TwoWindows windows;
    FileSession *first = windows.first;
    FileSession *second = windows.second;
    const std::vector<float> sound = windows.engine.samples();
    // Both windows must have drawn once, so that the changes below meet windows at work.
    QTRY_VERIFY(windows.firstView->spectrograms > 0 && windows.secondView->spectrograms > 0);

    setFilters(first, true);
    for (const int points : {512, 4096}) {
        windows.update();
        first->getOptions()->analyzerData.setNumPointsPerTransform(points);
        FileSessionOperations::InitializeAnalyzer initialize;
        initialize(*second);
        windows.update();
        // Cuts out the second from frame 44100 to 88200 in the first window; the undo comes from
        // the second one. Each round thus begins and ends with the full eight seconds.
        first->getTimeRulerModel()->setSelection({kRate, 2 * kRate}, 0, 0);
        first->deleteSelection();
        windows.update();
        second->undo();
        windows.update();
        setFilters(second, false);
        setFilters(first, true);
    }
    setFilters(second, filtered);
    windows.update();

    (closeFirst ? windows.firstView : windows.secondView).reset();
    // The view has gone before its session, because ~TestView still uses it. The pointer is
    // cleared next, so that update() starts from the window that is left.
    windows.engine.engine.closeFileSession(closeFirst ? first : second);
    (closeFirst ? windows.first : windows.second) = nullptr;
    FileSession *rest = closeFirst ? second : first;
    TestView &view = closeFirst ? *windows.secondView : *windows.firstView;
    // Read before the update, so that only a spectrogram reported after the closing can satisfy
    // the wait.
    const int before = view.spectrograms;
    windows.update();
    QTRY_VERIFY(view.spectrograms > before);
    rest->redo();
    // The redo deletes the one second again: 8 - 1 leaves 7 seconds, or 308700 frames.
    QCOMPARE(rest->getFileManager()->getNumFrames(), 7 * kRate);
    rest->undo();
    QVERIFY(windows.engine.samples() == sound);
}

void SessionUpdateTest::pausesLoseNoColumns_data()
{
    QTest::addColumn<Change>("change");
    QTest::newRow("save") << Change([](TestEngine &test) {
        test.session()->setModified();
        // A failing QVERIFY leaves only the lambda. The test function goes on, but is still
        // reported as failed.
        QVERIFY(test.session()->saveFile(test.folder.filePath("saved.wav"), nullptr));
    });
    QTest::newRow("same channel") << Change([](TestEngine &test) {
        // Chooses a type that differs from the present one, so no step asks for the type that is
        // already set.
        const int type = test.sound().getChannelType();
        test.session()->setChannelType(type == ChannelFormat::Mono ? int(ChannelFormat::StereoLeft)
                                                                   : int(ChannelFormat::Mono));
    });
    QTest::newRow("slider undo") << Change([](TestEngine &test) {
        test.session()->setSlidersToFrequencies({100});
        test.session()->undo();
    });
    QTest::newRow("stopped for a question") << Change([](TestEngine &test) {
        test.engine.stopAll();
        test.engine.resumeAfterStopAll();
    });
}

/// Each change stops the threads just after they were asked for other columns, and asks for none itself.
void SessionUpdateTest::pausesLoseNoColumns()
{
    QFETCH(Change, change);
    TwoWindows windows;
    // Starts at 1, as the check below wants a first frame above 0. Each step moves the range by
    // one column, so that an old spectrogram is told from the new one.
    for (int step = 1; step <= 20; ++step) {
        for (FileSession *window : windows.first->getViews())
            window->getFreqViewModelInput()->setColumnRange({step, step + 200});
        windows.engine.engine.updateViews();
        change(windows.engine);
        const int firstFrame = windows.first->getFreqViewModelInput()->visibleFrames().start;
        QVERIFY(firstFrame > 0);
        // QTRY_COMPARE keeps the event loop running until the values agree or its time is up, so a
        // forgotten request ends as a timeout.
        QTRY_COMPARE(windows.firstView->firstFrame, firstFrame);
        QTRY_COMPARE(windows.secondView->firstFrame, firstFrame);
    }
}

void SessionUpdateTest::soundIsExchangedWhilePlaying_data()
{
    QTest::addColumn<Change>("change");
    QTest::newRow("new file") << Change([](TestEngine &test) { test.session()->newFile(); });
    QTest::newRow("another file") << Change([](TestEngine &test) {
        // Opens the path that the session already shows, so the sound is replaced without a second
        // test file.
        const QString path = test.session()->getFilePathText();
        QVERIFY(test.session()->openFile(path, nullptr));
    });
    QTest::newRow("no filters") << Change([](TestEngine &test) { setFilters(test.session(), false); });
}

/// The end of playback asks all windows for an update, when the filtered sound is about to go.
void SessionUpdateTest::soundIsExchangedWhilePlaying()
{
    QFETCH(Change, change);
    TwoWindows windows;
    for (int step = 0; step < 5; ++step) {
        // Set in each round, since the change of the round before may have switched the filters
        // off.
        setFilters(windows.first, true);
        windows.engine.engine.startPlayback(0);
        QVERIFY(!windows.engine.isWaiting());
        // The views are only marked here. Without updateViews() the request is still open when the
        // change comes.
        for (FileSession *window : windows.first->getViews())
            window->getFreqViewModelInput()->invalidate(FreqViewModelInput::UpdateAll);
        change(windows.engine);
        // An empty sound has nothing left to play, so further rounds would not test anything.
        if (windows.engine.sound().getNumFrames() == 0)
            break;
    }
    const int before = windows.secondView->spectrograms;
    windows.engine.engine.stop(true, false);
    windows.update();
    QTRY_VERIFY(windows.secondView->spectrograms > before);
}

/// While it plays, the spectrum and the pitch are averages of what was heard before.
void SessionUpdateTest::showsTheMomentOfAStop()
{
    TwoWindows windows;
    FileSession *session = windows.first;
    windows.engine.engine.setActiveFileSession(session);
    windows.engine.engine.startPlayback(0);
    // Waits until more than a second was heard, so that there are earlier values to average.
    QTRY_VERIFY(session->getTimeRulerModel()->position > kRate);
    windows.engine.engine.stop(true, true);
    const FreqViewModelSpectrum &spectrum = *session->getFreqViewModelSpectrum();
    const int halfWindow = spectrum.analyzer()->windowLength() / 2;
    const int position = session->getTimeRulerModel()->position;
    // The result has to be centred on the position of the stop: with a window of 4096 frames and
    // position 50000, the range is 47952 to 52048.
    QTRY_COMPARE(spectrum.currentResult().range, FrameRange(position - halfWindow, position + halfWindow));
}

void SessionUpdateTest::replaysTheLastTake()
{
    TwoWindows windows;
    FileSession *session = windows.first;
    session->playLastRecording();
    // Without a take there is nothing to replay, so playback must not start.
    QVERIFY(windows.engine.isWaiting());

    QVERIFY(session->prepareRecording());
    const std::vector<short> take(kRate, 1000);
    // The length is in bytes: 44100 frames of two bytes are 88200.
    QVERIFY(windows.engine.sound().writeRecordedFrames(take.data(), kRate * int(sizeof(short))));
    session->finishRecording(8 * kRate);
    session->setSlidersToFrequencies({100}); // a later command of another kind
    session->playLastRecording();
    QVERIFY(!windows.engine.isWaiting());
    // The take follows the eight seconds that were there before, from frame 352800 to 396900.
    QCOMPARE(session->getTimeRulerModel()->selection, FrameRange(8 * kRate, 9 * kRate));
    // Passing frame 357210, a tenth of a second into the take, shows that it really plays and is
    // not just selected.
    QTRY_VERIFY(session->getTimeRulerModel()->position > 8 * kRate + kRate / 10);
}

QTEST_MAIN(SessionUpdateTest)
#include "SessionUpdateTest.moc"
