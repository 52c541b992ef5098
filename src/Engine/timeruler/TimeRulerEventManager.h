#pragma once

#include "foundation/ListenerList.h"
#include "interfaces/TimeRulerListeners.h"
#include "spectrogram/FreqViewSpectrogramUpdateThread.h"
#include "spectrogram/FreqViewSpectrumUpdateThread.h"

#include <QObject>

class FreqViewModelInput;
class FreqViewModelSpectrogram;
class FreqViewModelSpectrum;
class TimeRulerModel;
class TimeRulerWaveModel;
class ToneDispatcher;
class WaveViewModelInput;
class WaveViewModelOutput;

namespace Options
{
class SorvaneGraphOptions;
}

/// Turns the pending changes of a session window's time models into work for its two update threads, which it owns, and
/// into notices for its views.
///
/// GUI thread only, where it also tells of what the threads have computed. Listeners may come and go at any time.
class TimeRulerEventManager final : public FreqViewSpectrogramUpdateThread::Owner,
                                    public FreqViewSpectrumUpdateThread::Owner
{
public:
    /// The models of the window.
    struct Models {
        TimeRulerModel *timeRuler;
        TimeRulerWaveModel *timeRulerWave;
        FreqViewModelInput *freqView;
        FreqViewModelSpectrogram *spectrogram;
        FreqViewModelSpectrum *spectrum;
        WaveViewModelInput *waveView;
        WaveViewModelOutput *wave;
    };

    /// Nothing is owned. The dispatcher may be null.
    TimeRulerEventManager(const Models &models, const Options::SorvaneGraphOptions *options,
                          ToneDispatcher *toneDispatcher);
    ~TimeRulerEventManager();
    TimeRulerEventManager(const TimeRulerEventManager &) = delete;
    TimeRulerEventManager &operator=(const TimeRulerEventManager &) = delete;

    /// Applies the pending changes. With force the frequency views scroll to the position. Always false.
    bool processChanges(bool force);
    /// Brings only the time ruler up to date; with force all of it.
    void refreshTimeRuler(bool force);
    /// New spectrogram columns have arrived for these frames.
    void notifyRangeListeners(const FrameRange &frames);
    void notifySelectionChanged() { m_freqViewRangeListeners.call(&FreqViewRangeListener::onSelectionChanged); }
    /// Joins both threads. The next request or processChanges starts them again.
    void stopUpdateThreads();
    /// While held, both threads stay stopped and requests wait.
    void holdUpdateThreads(bool held);
    void setSynchronousUpdates(bool on);
    /// Shows the tracked pitch as a tone when the options ask for it; 0 is no pitch.
    void dispatchPitchNote(int semitone);

    // Adding twice has no effect, nor has removing what is not there.
    void addRepaintListener(PlaybackCursorListener *listener) { m_repaintListeners.add(listener); }
    void removeRepaintListener(PlaybackCursorListener *listener) { m_repaintListeners.remove(listener); }
    void addFreqViewRangeListener(FreqViewRangeListener *listener) { m_freqViewRangeListeners.add(listener); }
    void removeFreqViewRangeListener(FreqViewRangeListener *listener) { m_freqViewRangeListeners.remove(listener); }
    void addSpectrogramListener(FreqViewRangeThreadListener *listener) { m_spectrogramListeners.add(listener); }
    void removeSpectrogramListener(FreqViewRangeThreadListener *listener) { m_spectrogramListeners.remove(listener); }
    void addSpectrumListener(SpectrumUpdateListener *listener) { m_spectrumListeners.add(listener); }
    void removeSpectrumListener(SpectrumUpdateListener *listener) { m_spectrumListeners.remove(listener); }
    void addWaveViewRangeListener(WaveViewRangeListener *listener) { m_waveViewRangeListeners.add(listener); }
    void removeWaveViewRangeListener(WaveViewRangeListener *listener) { m_waveViewRangeListeners.remove(listener); }
    void addTimeRulerListener(TimeRulerListener *listener) { m_timeRulerListeners.add(listener); }
    void removeTimeRulerListener(TimeRulerListener *listener) { m_timeRulerListeners.remove(listener); }

    /// Nothing is processed until the window's views have been laid out.
    bool enabled = false;
    /// Kept by the two frequency views: only results that someone reads are computed.
    bool spectrogramViewAttached = false;
    bool spectrumViewAttached = false;
    /// A take runs in this window.
    bool recording = false;

    // Called by the update threads
    void onSpectrogramColumnsUpdated(const FrameRange &frames) override;
    void onSpectrumUpdated() override;

private:
    /// Requests new analysis and tells of what it does not cover. False: only the cursor has moved.
    bool processFreqViewLevel(const FrameRange &visibleFrames, bool rangePending);
    void notifyCursorMoved();
    void updateWaveView(const FrameRange &visibleFrames, int columns);
    void notifyTimeRuler(bool rescaled);
    bool isSpectrumWanted() const;

    Models m_models;
    const Options::SorvaneGraphOptions *m_options;
    ToneDispatcher *m_toneDispatcher;
    int m_lastDispatchedNote = 0;
    ListenerList<PlaybackCursorListener> m_repaintListeners;
    ListenerList<FreqViewRangeListener> m_freqViewRangeListeners;
    ListenerList<FreqViewRangeThreadListener> m_spectrogramListeners;
    ListenerList<SpectrumUpdateListener> m_spectrumListeners;
    ListenerList<WaveViewRangeListener> m_waveViewRangeListeners;
    ListenerList<TimeRulerListener> m_timeRulerListeners;
    QObject m_guiThread; ///< receives the results; drops those that come after the window's end
    FreqViewSpectrogramUpdateThread m_spectrogramThread;
    FreqViewSpectrumUpdateThread m_spectrumThread;
};
