#include "timeruler/TimeRulerEventManager.h"

#include "analysis/FrequencyAnalyzer.h"
#include "foundation/Logger.h"
#include "foundation/Rounding.h"
#include "notes/ToneDispatcher.h"
#include "options/SorvaneGraphOptions.h"
#include "spectrogram/AnalyzerDisplayMode.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrum.h"
#include "timeruler/TimeRulerModel.h"
#include "timeruler/TimeRulerWaveModel.h"
#include "timeruler/WaveViewModelInput.h"
#include "timeruler/WaveViewModelOutput.h"

#include <algorithm>

namespace
{

FrameRange framesOf(const WaveViewModelOutput &model)
{
    return {roundHalfUp(model.range.start * model.framesPerPixel), roundHalfUp(model.range.end * model.framesPerPixel)};
}

TimeRange secondsOf(const FrameRange &frames, double secondsPerFrame)
{
    return {frames.start * secondsPerFrame, frames.end * secondsPerFrame};
}

} // namespace

TimeRulerEventManager::TimeRulerEventManager(const Models &models, const Options::SorvaneGraphOptions *options,
                                             ToneDispatcher *toneDispatcher)
    : m_models(models)
    , m_options(options)
    , m_toneDispatcher(toneDispatcher)
    , m_spectrogramThread(this, models.spectrogram)
    , m_spectrumThread(this, models.spectrum)
{
}

TimeRulerEventManager::~TimeRulerEventManager()
{
    stopUpdateThreads();
}

bool TimeRulerEventManager::processChanges(bool force)
{
    if (!enabled)
        return false;
    // What a stop cut short is still missing.
    m_spectrogramThread.resume();
    m_spectrumThread.resume();

    FreqViewModelInput &freqView = *m_models.freqView;
    TimeRulerModel &ruler = *m_models.timeRuler;
    TimeRulerWaveModel &rulerWave = *m_models.timeRulerWave;
    WaveViewModelInput &waveView = *m_models.waveView;

    if (force || freqView.followState == 1)
        freqView.scrollToPosition(ruler.position);
    ruler.followFreqView();
    const bool rangePending = freqView.hasPendingColumnRange();
    const FrameRange visibleFrames = freqView.applyColumnRange();
    rulerWave.update(ruler, freqView.requestedFrames());
    if (!processFreqViewLevel(visibleFrames, rangePending)) {
        freqView.clearPendingUpdates();
        return false;
    }

    updateWaveView(visibleFrames, freqView.visibleColumnRange.length());
    ruler.input.mapping = rulerWave.mapping;
    if (ruler.input.level != WaveViewModelInput::Clean) {
        rulerWave.level = std::min(rulerWave.level, ruler.input.level);
        notifyTimeRuler(ruler.input.level > WaveViewModelInput::RangeChanged);
    }
    rulerWave.resetLevel();
    m_models.wave->resetInvalidRanges();

    if (Logger::instance().logLevel >= Logger::Debug) {
        const FrameRange rulerFrames = framesOf(rulerWave);
        const FrameRange waveFrames = framesOf(*m_models.wave);
        logPrintf(Logger::Debug, "Timeruler: %i,%i  FreqView: %i,%i  WaveView: %i,%i", rulerFrames.start,
                  rulerFrames.end, visibleFrames.start, visibleFrames.end, waveFrames.start, waveFrames.end);
    }

    // Listeners may have moved the range meanwhile.
    freqView.applyColumnRange();
    waveView.commit(visibleFrames, waveView.usedWidth);
    ruler.commitRange(ruler.input.range, ruler.input.usedWidth, true);
    freqView.clearPendingUpdates();
    return false;
}

bool TimeRulerEventManager::processFreqViewLevel(const FrameRange &visibleFrames, bool rangePending)
{
    FreqViewModelInput &freqView = *m_models.freqView;
    const int level = freqView.pendingUpdateLevel;
    if (level >= FreqViewModelInput::UpdateNothing)
        return true;
    if (rangePending)
        m_models.timeRuler->input.lowerUpdateLevel(WaveViewModelInput::Recompute);

    // The time under the mouse, where the views follow it.
    const int cursor = freqView.cursorFrame;
    const bool cursorShown =
        freqView.useHoverCursor && cursor >= 0 && cursor >= visibleFrames.start && cursor < visibleFrames.end;
    const int position = cursorShown ? cursor : m_models.timeRuler->position;
    const FrequencyAnalyzer *const analyzer = m_models.spectrum->analyzer();
    const int halfWindow = (analyzer ? analyzer->windowLength() : freqView.windowLength) / 2;
    if (level == FreqViewModelInput::UpdateCursor) {
        if (spectrumViewAttached)
            m_spectrumThread.requestUpdate(position + halfWindow, freqView.fileLength, false);
        notifyCursorMoved();
        return false;
    }
    if (level == FreqViewModelInput::UpdateLongTermSpectrum) {
        m_freqViewRangeListeners.call(&FreqViewRangeListener::onLtasReady);
        return true;
    }

    const bool onlyPosition = level == FreqViewModelInput::UpdatePosition;
    if (!onlyPosition && spectrogramViewAttached)
        m_spectrogramThread.requestUpdate(freqView);
    if (isSpectrumWanted())
        m_spectrumThread.requestUpdate(position + (recording && !onlyPosition ? 0 : halfWindow), freqView.fileLength,
                                       !freqView.useHoverCursor);
    if (onlyPosition)
        m_repaintListeners.call(&PlaybackCursorListener::onPlaybackCursorChanged);
    return true;
}

bool TimeRulerEventManager::isSpectrumWanted() const
{
    return (spectrumViewAttached || !m_spectrumListeners.empty() || m_options->snapMode == Options::SnapToPeaks) &&
           m_models.freqView->viewUpdateMode != 0;
}

void TimeRulerEventManager::notifyCursorMoved()
{
    const int column = m_models.freqView->cursorColumn;
    const int frame = m_models.freqView->cursorFrame;
    m_freqViewRangeListeners.call(&FreqViewRangeListener::onCursorMoved, column, frame);
    m_waveViewRangeListeners.call(&WaveViewRangeListener::onCursorTime, frame * m_models.freqView->secondsPerFrame);
    m_timeRulerListeners.call(&TimeRulerListener::onCursorMoved, column, frame);
}

void TimeRulerEventManager::updateWaveView(const FrameRange &visibleFrames, int columns)
{
    const FreqViewModelInput &freqView = *m_models.freqView;
    TimeRulerModel &ruler = *m_models.timeRuler;
    WaveViewModelInput &waveView = *m_models.waveView;
    WaveViewModelOutput &wave = *m_models.wave;

    waveView.setRange(visibleFrames);
    const bool aligned = ruler.alignWaveToColumns && freqView.displayMode->showsSpectrogram();
    waveView.setUsedWidth(aligned ? columns : waveView.availableWidth, false, aligned);
    if (freqView.pendingUpdateLevel == FreqViewModelInput::UpdateNothing && waveView.level == WaveViewModelInput::Clean)
        return;

    if (waveView.level == WaveViewModelInput::DisplaysOnly) {
        m_waveViewRangeListeners.call(&WaveViewRangeListener::onWaveViewRecompute);
        return;
    }
    ruler.input.lowerUpdateLevel(WaveViewModelInput::Recompute);
    wave.update(waveView, ruler.recordedFrames);
    waveView.mapping = wave.mapping;
    const TimeRange seconds = secondsOf(framesOf(wave), m_models.timeRulerWave->secondsPerFrame);
    m_waveViewRangeListeners.call(&WaveViewRangeListener::onWaveViewRangeChanged, seconds);
}

void TimeRulerEventManager::refreshTimeRuler(bool force)
{
    TimeRulerModel &ruler = *m_models.timeRuler;
    TimeRulerWaveModel &rulerWave = *m_models.timeRulerWave;
    if (force)
        ruler.input.lowerUpdateLevel(WaveViewModelInput::Everything);
    rulerWave.update(ruler, m_models.freqView->requestedFrames());
    ruler.commitRange(ruler.input.range, ruler.input.usedWidth, false);
    ruler.input.mapping = rulerWave.mapping;
    notifyTimeRuler(rulerWave.level > WaveViewModelInput::RangeChanged);
}

void TimeRulerEventManager::notifyTimeRuler(bool rescaled)
{
    m_timeRulerListeners.call(rescaled ? &TimeRulerListener::onTimeRulerRescaled
                                       : &TimeRulerListener::onTimeRulerRangeChanged);
}

void TimeRulerEventManager::notifyRangeListeners(const FrameRange &frames)
{
    const TimeRange seconds = secondsOf(frames, m_models.timeRuler->secondsPerFrame);
    m_freqViewRangeListeners.call(&FreqViewRangeListener::onFreqViewRangeChanged, frames, seconds);
}

void TimeRulerEventManager::stopUpdateThreads()
{
    m_spectrogramThread.stop();
    m_spectrumThread.stop();
}

void TimeRulerEventManager::holdUpdateThreads(bool held)
{
    m_spectrogramThread.setHeld(held);
    m_spectrumThread.setHeld(held);
}

void TimeRulerEventManager::setSynchronousUpdates(bool on)
{
    if (on)
        stopUpdateThreads();
    m_spectrogramThread.setSynchronous(on);
}

void TimeRulerEventManager::dispatchPitchNote(int semitone)
{
    if (!m_options->analyzerDisplayType.trackPitchNoteDispatch || !m_toneDispatcher)
        return;
    // Another window may have changed it.
    const TonePlayer::ToneGroup &shown = m_toneDispatcher->tonesOf(nullptr, ToneDispatcher::TrackedPitchTones);
    const bool isShown = semitone > 0 ? shown.findTone(semitone) != nullptr : shown.empty();
    if (semitone == m_lastDispatchedNote && isShown)
        return;
    m_toneDispatcher->clearGroup(ToneDispatcher::TrackedPitchTones, true);
    if (semitone > 0) {
        TonePlayer::Tone tone;
        tone.setNote(semitone, semitone);
        m_toneDispatcher->addTone(nullptr, ToneDispatcher::TrackedPitchTones, tone, true);
    }
    m_lastDispatchedNote = semitone;
}

void TimeRulerEventManager::onSpectrogramColumnsUpdated(const FrameRange &frames)
{
    QMetaObject::invokeMethod(&m_guiThread, [this, frames] {
        m_spectrogramListeners.call(&FreqViewRangeThreadListener::onSpectrogramColumnsUpdated, frames);
    });
}

void TimeRulerEventManager::onSpectrumUpdated()
{
    QMetaObject::invokeMethod(&m_guiThread, [this] {
        m_models.spectrum->acquireResult();
        m_spectrumListeners.call(&SpectrumUpdateListener::onSpectrumUpdated);
    });
}
