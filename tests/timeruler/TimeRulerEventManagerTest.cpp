/*
 * Checks how a coordinator turns pending changes in the ruler, frequency and wave models into
 * notices for the views. A test changes a model, calls processChanges() and reads what a counting
 * listener was told; the sound is a computed sine. Spectrogram and spectrum results arrive later
 * from update threads, so the tests wait for them while events are processed, and stop the threads
 * where they need a steady state. Each test builds its own set of models, so their order does not
 * matter.
 */
#include "timeruler/TimeRulerEventManager.h"
#include "analysis/FrequencyAnalyzer.h"
#include "audio/WaveViewModelDataSource.h"
#include "blocks/WaveformEnvelope.h"
#include "notes/MidiInputSource.h"
#include "notes/ToneDispatcher.h"
#include "options/SorvaneGraphOptions.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrogram.h"
#include "spectrogram/FreqViewModelSpectrum.h"
#include "timeruler/TimeRulerModel.h"
#include "timeruler/TimeRulerWaveModel.h"

#include <QtTest>

#include <cmath>
#include <thread>

namespace
{

constexpr int kRate = 44100;
// 441000 frames, far more than the 51200 the window shows, so the visible range lies well inside
// the sound.
constexpr int kLength = 10 * kRate;

/// 1000 Hz for ten seconds.
struct Tone : WaveViewModelDataSource {
    int getNumFrames() const override { return kLength; }
    int getSampleRate() const override { return kRate; }
    void readFrames(float *output, int start, int count, bool, bool) override
    {
        for (int i = 0; i < count; ++i) {
            const int frame = start + i;
            // Frames before 0 or past the last one read as silence, so a caller may ask for a
            // block that overlaps an end of the sound.
            output[i] = frame < 0 || frame >= kLength ? 0.0f : float(0.5 * std::sin(2 * M_PI * 1000 * frame / kRate));
        }
    }
};

/// Counts what a coordinator tells, as all views of a window together.
struct Listener : PlaybackCursorListener,
                  FreqViewRangeListener,
                  FreqViewRangeThreadListener,
                  SpectrumUpdateListener,
                  WaveViewRangeListener,
                  TimeRulerListener {
    void onPlaybackCursorChanged() override { ++repaints; }
    void onFreqViewRangeChanged(const FrameRange &, const TimeRange &) override {}
    void onSelectionChanged() override {}
    // onCursorTime() raises the same counter, so one move of the cursor can count several times.
    // The frame is kept to check where the cursor went.
    void onCursorMoved(int, int frame) override { cursorFrame = frame, ++cursorMoves; }
    void onLtasReady() override {}
    void onSpectrogramColumnsUpdated(const FrameRange &) override { ++spectrograms; }
    void onSpectrumUpdated() override { ++spectra; }
    void onWaveViewRangeChanged(const TimeRange &range) override { waveRange = range, ++waveChanges; }
    void onWaveViewRecompute() override { ++waveRecomputes; }
    void onCursorTime(double) override { ++cursorMoves; }
    void onTimeRulerRescaled() override { ++rulerChanges; }
    // Spectrograms and spectra are left out because they come from the update threads: a sum with
    // them could change between two readings without a new call of processChanges().
    int notices() const { return repaints + cursorMoves + waveChanges + waveRecomputes + rulerChanges; }

    int repaints = 0, cursorMoves = 0, cursorFrame = -1, waveChanges = 0, waveRecomputes = 0, rulerChanges = 0;
    TimeRange waveRange;
    int spectrograms = 0, spectra = 0;
};

/// The models of a window of 100 columns, laid out and with all views.
struct Window {
    Window()
    {
        envelope.rebuild(nullptr);
        // Has to come before the layout and freqView.setWindow(), which both take their number of
        // bins from this analyzer.
        analyzer.init(1024, 1024, 2, kRate, 0);
        FreqViewLayout layout{true, 100, 200, analyzer.binCount, double(kRate), {}};
        layout.scale.setSteps(200);
        spectrogram.setAnalyzer(&analyzer);
        spectrogram.setStreamFilterCache(&tone);
        spectrogram.setPitchOptions(layout, true, false, false);
        spectrumAnalyzer.init(1024, 1024, 2, kRate, 0);
        spectrum.setup(&tone, &spectrumAnalyzer, nullptr, false, 60, 0.2, 0.2);
        spectrum.setColumnLayout(layout);
        ruler.setSampleRate(kRate);
        ruler.setDisplayMode(3);
        freqView.setWindow(1024, analyzer.binCount);
        freqView.setColumnCount(100);
        freqView.setLength(kLength);
        // 51200 frames on 100 columns give 512 frames per column, half of the 1024 frames of a
        // window.
        freqView.setVisibleFrames({0, 51200});
        freqView.setColorMapRange(0, 60);
        waveView.setAvailableWidth(100);
        ruler.input.setAvailableWidth(300);
        ruler.input.setUsedWidth(300, false, false);
        ruler.setRulerRange({0, kLength});
        ruler.setPosition(10000);

        manager.addRepaintListener(&listener);
        manager.addFreqViewRangeListener(&listener);
        manager.addSpectrogramListener(&listener);
        manager.addSpectrumListener(&listener);
        manager.addWaveViewRangeListener(&listener);
        manager.addTimeRulerListener(&listener);
        // This second call must not lead to a second notice; bringsAllViewsUpToDate() counts one.
        manager.addTimeRulerListener(&listener);
        // Both views count as open by default; keepsSpectraForSnapping() takes the spectrum view
        // away again.
        manager.spectrogramViewAttached = manager.spectrumViewAttached = true;
    }

    // The order of the members matters: the later ones keep addresses of the earlier ones. The
    // manager comes last, so it is destroyed first, while the models and the listener still exist.
    Tone tone;
    WaveformEnvelope envelope{&tone};
    FrequencyAnalyzer analyzer, spectrumAnalyzer;
    Options::SorvaneGraphOptions options{false};
    ToneDispatcher dispatcher;
    WaveViewModelInput waveView;
    WaveViewModelOutput wave{&envelope};
    FreqViewModelInput freqView;
    FreqViewModelSpectrogram spectrogram;
    FreqViewModelSpectrum spectrum;
    TimeRulerModel ruler{&freqView, &waveView};
    TimeRulerWaveModel rulerWave{&envelope};
    Listener listener;
    TimeRulerEventManager manager{
        {&ruler, &rulerWave, &freqView, &spectrogram, &spectrum, &waveView, &wave}, &options, &dispatcher};
};

} // namespace

class TimeRulerEventManagerTest : public QObject
{
    Q_OBJECT

private slots:
    void waitsForTheFirstLayout();
    void bringsAllViewsUpToDate();
    void aCleanWindowIsLeftAlone();
    void cursorMovesCostOneSpectrum();
    void keepsSpectraForSnapping();
    void aResultThatWaitsIsNotToldToARemovedListener();
    void refreshesOnlyTheRuler();
    void showsTheTrackedPitchAsTone();
};

// The manager is not enabled here, even though processChanges() is called with true. No view may
// be told, and the pending level has to stay at UpdateAll so that the work is done once the
// manager is enabled.
void TimeRulerEventManagerTest::waitsForTheFirstLayout()
{
    Window window;
    window.manager.processChanges(true);
    QCOMPARE(window.listener.notices(), 0);
    QCOMPARE(window.freqView.pendingUpdateLevel, int(FreqViewModelInput::UpdateAll));
}

void TimeRulerEventManagerTest::bringsAllViewsUpToDate()
{
    Window window;
    window.manager.enabled = true;
    window.manager.processChanges(false);
    // Waits with a running event loop, as the update threads' notices reach the listener only
    // while this thread processes events.
    QTRY_VERIFY(window.listener.spectrograms > 0 && window.listener.spectra > 0);
    QCOMPARE(window.listener.waveChanges, 1);
    // The frames of the frequency view reach the wave view as seconds: 51200 / 44100 is about
    // 1.16.
    QCOMPARE(window.listener.waveRange.end, 51200.0 / kRate);
    QCOMPARE(window.listener.rulerChanges, 1); // although it was added twice
    QCOMPARE(window.ruler.committedPosition, 10000);
    window.manager.stopUpdateThreads();
    const FreqViewModelSpectrum::Result &result = window.spectrum.acquireResult();
    QCOMPARE(result.maximumIndex, 23); // 1000 Hz in bins of 43 Hz
}

// A second pass without a change must add no notice. Moving the position afterwards is a small
// change: a repaint is enough, and the wave is neither given a new range nor computed again.
void TimeRulerEventManagerTest::aCleanWindowIsLeftAlone()
{
    Window window;
    window.manager.enabled = true;
    window.manager.processChanges(false);
    QTRY_VERIFY(window.listener.spectrograms > 0 && window.listener.spectra > 0);
    window.manager.stopUpdateThreads();
    const int notices = window.listener.notices();
    window.manager.processChanges(false);
    QCOMPARE(window.listener.notices(), notices);

    window.ruler.setPosition(20000);
    window.manager.processChanges(false);
    // These are totals since the window was built, so the wave counters still show just the first
    // pass.
    QCOMPARE(window.listener.repaints, 1);
    QCOMPARE(window.listener.waveChanges, 1);
    QCOMPARE(window.listener.waveRecomputes, 1);
}

// A cursor move needs a new spectrum but no new spectrogram columns and no new wave range.
void TimeRulerEventManagerTest::cursorMovesCostOneSpectrum()
{
    Window window;
    window.manager.enabled = true;
    window.manager.processChanges(false);
    QTRY_VERIFY(window.listener.spectrograms > 0 && window.listener.spectra > 0);
    // The threads are stopped before the baseline is taken. This is not final: the later calls of
    // processChanges() still bring new spectra.
    window.manager.stopUpdateThreads();
    const int spectrograms = window.listener.spectrograms;
    const int waveChanges = window.listener.waveChanges;

    window.freqView.setCursorFrame(5120);
    window.manager.processChanges(false);
    // The sum of onCursorMoved() and onCursorTime() calls for one move, not three moves.
    QCOMPARE(window.listener.cursorMoves, 3);
    QCOMPARE(window.listener.cursorFrame, 5120);
    QCOMPARE(window.listener.waveChanges, waveChanges);
    // One spectrum from the first pass and one for the cursor.
    QTRY_COMPARE(window.listener.spectra, 2);
    QCOMPARE(window.listener.spectrograms, spectrograms);

    // The spectrum stays that of the cursor when the others are computed anew.
    window.freqView.invalidate(FreqViewModelInput::UpdateAll);
    window.manager.processChanges(false);
    QTRY_COMPARE(window.listener.spectra, 3);
    window.manager.stopUpdateThreads();
    // The spectrum is taken around the cursor, so its range ends half a window of 1024 frames
    // after it, at 5632.
    QCOMPARE(window.spectrum.acquireResult().range.end, 5120 + 512);
}

// Snapping to peaks reads the spectrum as well, so it must be computed even with no spectrum view
// attached and no listener to tell.
void TimeRulerEventManagerTest::keepsSpectraForSnapping()
{
    Window window;
    window.manager.enabled = true;
    window.manager.spectrumViewAttached = false;
    window.manager.removeSpectrumListener(&window.listener);
    window.options.snapMode = Options::SnapToPeaks;
    window.manager.processChanges(false);
    QTRY_VERIFY(window.spectrum.currentResult().maximum > -30);
}

void TimeRulerEventManagerTest::aResultThatWaitsIsNotToldToARemovedListener()
{
    Window window;
    window.manager.enabled = true;
    window.manager.processChanges(false);
    // Polls without processing events, so the result is finished while its notice still waits in
    // the queue. A QTRY macro would deliver the notice and spoil the case.
    while (window.spectrum.acquireResult().maximum <= -30)
        std::this_thread::yield();
    window.manager.stopUpdateThreads();
    QCOMPARE(window.listener.spectra, 0); // this thread has not come to it yet
    window.manager.removeSpectrumListener(&window.listener);
    // Delivers what has been waiting. The listener was removed in between and must not be called,
    // for it could already be destroyed.
    QCoreApplication::processEvents();
    QCOMPARE(window.listener.spectra, 0);
}

// Works without the manager being enabled: the ruler's wave gets the width the ruler asked for,
// its input becomes clean, and the single notice shows that the other views were not told.
void TimeRulerEventManagerTest::refreshesOnlyTheRuler()
{
    Window window;
    window.manager.refreshTimeRuler(true);
    QCOMPARE(window.listener.notices(), 1);
    QCOMPARE(window.ruler.input.mapping.width, window.rulerWave.mapping.width);
    QCOMPARE(window.ruler.input.level, int(WaveViewModelInput::Clean));
}

void TimeRulerEventManagerTest::showsTheTrackedPitchAsTone()
{
    Window window;
    window.options.analyzerDisplayType.trackPitchNoteDispatch = true;
    window.manager.dispatchPitchNote(57);
    QCOMPARE(window.dispatcher.tonesOf(nullptr, ToneDispatcher::TrackedPitchTones).size(), std::size_t(1));
    // Note 0 stands for no pitch and takes the tone away.
    window.manager.dispatchPitchNote(0);
    QVERIFY(window.dispatcher.tonesOf(nullptr, ToneDispatcher::TrackedPitchTones).empty());
    // What another window left there goes too.
    TonePlayer::Tone tone;
    tone.setNote(60, 60);
    // Put there directly, so the manager has no record of it; clearing must go by the kind of tone
    // and not by what the manager added itself.
    window.dispatcher.addTone(nullptr, ToneDispatcher::TrackedPitchTones, tone, true);
    window.manager.dispatchPitchNote(0);
    QVERIFY(window.dispatcher.tonesOf(nullptr, ToneDispatcher::TrackedPitchTones).empty());
}

// Creates a QCoreApplication without a GUI, which is enough for the queued notices. The .moc file
// is included because the Q_OBJECT class is declared in a .cpp file.
QTEST_GUILESS_MAIN(TimeRulerEventManagerTest)
#include "TimeRulerEventManagerTest.moc"
