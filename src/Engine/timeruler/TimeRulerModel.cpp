#include "timeruler/TimeRulerModel.h"

#include "foundation/Rounding.h"
#include "spectrogram/AnalyzerDisplayMode.h"
#include "spectrogram/FreqViewModelInput.h"

#include <algorithm>
#include <limits>

namespace
{

/// What a new window shows until a sound gives it a range of its own.
constexpr FrameRange kFirstFrames{0, 10000};
constexpr double kGrowthWhileRecording = 1.2;
constexpr int kShowBeforeSelection = -2;

} // namespace

TimeRulerModel::TimeRulerModel(FreqViewModelInput *freqView, WaveViewModelInput *waveView)
    : freqViewMarker(freqView)
    , m_freqView(freqView)
    , m_waveView(waveView)
{
    freqViewMarker.setFrameRange(kFirstFrames, true);
}

void TimeRulerModel::setSampleRate(int hz)
{
    if (hz <= 0)
        return;
    secondsPerFrame = 1.0 / hz;
    m_freqView->secondsPerFrame = secondsPerFrame;
}

void TimeRulerModel::setDisplayMode(int type)
{
    if (!m_freqView->setDisplayMode(type, position))
        return;
    m_waveView->lowerUpdateLevel(WaveViewModelInput::Everything);
    input.lowerUpdateLevel(WaveViewModelInput::Recompute);
    m_waveView->spectrogramShown = m_freqView->displayMode->showsSpectrogram();
}

void TimeRulerModel::setPosition(int frame)
{
    if (frame == position)
        return;
    position = frame;
    input.lowerUpdateLevel(WaveViewModelInput::DisplaysOnly);
    m_freqView->invalidate(FreqViewModelInput::UpdatePosition);
    m_waveView->lowerUpdateLevel(WaveViewModelInput::DisplaysOnly);
}

int TimeRulerModel::fixedLength() const
{
    constexpr double kLastFrame = std::numeric_limits<int>::max() - 1;
    return fixedLengthSeconds > 0 ? roundHalfUp(std::min(fixedLengthSeconds / secondsPerFrame, kLastFrame)) : 0;
}

void TimeRulerModel::setRulerRange(const FrameRange &range)
{
    if (const int fixed = fixedLength())
        input.setRange({0, fixed});
    else
        input.setRange(range.start < 0 ? FrameRange(0, range.length()) : range);
}

bool TimeRulerModel::followFreqView()
{
    const FrameRange shown = m_freqView->requestedFrames();
    FrameRange range = input.range;
    if (const int fixed = fixedLength()) {
        range = {0, fixed};
    } else if (range.length() <= shown.length()) {
        range = shown;
    } else {
        if (shown.start < range.start)
            range.moveStartTo(shown.start);
        if (shown.end > range.end) {
            range.shift(shown.end - range.end);
            if (range.start < 0)
                range.shift(-range.start);
        }
    }
    return input.setRange(range) || input.level < WaveViewModelInput::Recompute;
}

void TimeRulerModel::setSelection(const FrameRange &range, int scrollMode, int offset)
{
    if (range == selection)
        return;
    selection = range;
    m_freqView->selection = range;
    m_freqView->invalidate(FreqViewModelInput::UpdateSelection);
    m_waveView->lowerUpdateLevel(WaveViewModelInput::RangeChanged);
    input.lowerUpdateLevel(WaveViewModelInput::RangeChanged);
    if (scrollMode == kShowBeforeSelection) {
        const int start = std::max(0, range.start - offset);
        m_freqView->zoomToFrameRange({start, start + m_freqView->requestedFrames().length()});
    }
}

void TimeRulerModel::updateDuringRecording(int length, bool follow)
{
    recordedFrames.reset();
    m_freqView->setLength(length, true);
    const int end = m_freqView->analyzableLength() + 1;
    if (follow)
        m_freqView->followPosition(end);

    const int rulerEnd = input.range.end;
    const int shownEnd = m_freqView->requestedFrames().end;
    if (end >= rulerEnd || shownEnd > rulerEnd) {
        const qint64 screen = static_cast<qint64>(m_freqView->framesPerColumn) * m_freqView->columnCount;
        const qint64 grown = std::max<qint64>(
            {rulerEnd + screen, shownEnd, static_cast<qint64>(roundHalfUp64(rulerEnd * kGrowthWhileRecording))});
        const int fixed = fixedLength();
        input.setRange({0, fixed ? fixed : static_cast<int>(std::min<qint64>(grown, std::numeric_limits<int>::max()))});
    }
    if (follow)
        setPosition(end);
    m_waveView->lowerUpdateLevel(WaveViewModelInput::RangeChanged);
    input.lowerUpdateLevel(WaveViewModelInput::RangeChanged);
}

void TimeRulerModel::setTimeRulerSource(int frames)
{
    recordedFrames = frames;
    m_freqView->setTimeRulerSource(frames);
    setPosition(m_freqView->lastFollowedFrame);
    m_waveView->lowerUpdateLevel(WaveViewModelInput::RangeChanged);
    input.lowerUpdateLevel(WaveViewModelInput::RangeChanged);
}

void TimeRulerModel::freezeFreqViewRange()
{
    m_freqView->freezeRange();
}

void TimeRulerModel::synchronizeReticule()
{
    m_freqView->synchronizeReticule();
}

bool TimeRulerModel::zoomToSelection()
{
    if (selection.isEmpty())
        return false;
    m_freqView->setTimeRange(selection);
    m_freqView->freezeRange();
    return m_freqView->pendingUpdateLevel < FreqViewModelInput::UpdateNothing;
}

void TimeRulerModel::commitRange(const FrameRange &range, int width, bool withSelection)
{
    input.commit(range, width);
    committedPosition = position;
    if (withSelection)
        committedSelection = selection;
}
