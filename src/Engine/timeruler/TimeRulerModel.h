#pragma once

#include "ranges/FrameRange.h"
#include "timeruler/TimeRulerMarker.h"
#include "timeruler/WaveViewModelInput.h"

#include <optional>

class FreqViewModelInput;

/// A session window's time axis: selection, cursor position, and the range of the time ruler. A change raises the
/// pending work of the three displays concerned, which TimeRulerEventManager carries out. Ranges are frames.
/// GUI thread only.
class TimeRulerModel
{
public:
    /// Neither is owned.
    TimeRulerModel(FreqViewModelInput *freqView, WaveViewModelInput *waveView);

    void setSampleRate(int hz);
    /// A type of AnalyzerDisplayModes.
    void setDisplayMode(int type);
    void setPosition(int frame);
    void setRulerRange(const FrameRange &range);
    /// Keeps the ruler around the frames of the frequency views; answers whether it must be drawn again.
    bool followFreqView();
    /// Scroll mode 0 leaves the frequency views alone; -2 moves them so that they begin `offset` frames before the
    /// selection.
    void setSelection(const FrameRange &range, int scrollMode, int offset);
    /// The file has grown to a length. The ruler grows ahead of it; with follow set the position moves to its end.
    void updateDuringRecording(int length, bool follow);
    /// Frames recorded so far, until the next updateDuringRecording.
    void setTimeRulerSource(int frames);
    void freezeFreqViewRange();
    void synchronizeReticule();
    /// Whether the views have to change.
    bool zoomToSelection();
    /// The displays show this state now.
    void commitRange(const FrameRange &range, int width, bool withSelection);

    /// Length of a fixed timeline in frames; 0: as long as the content.
    int fixedLength() const;

    WaveViewModelInput input; ///< of the ruler itself
    FrameRange committedSelection;
    FrameRange selection;
    double secondsPerFrame = 0.1;
    bool alignWaveToColumns = true; ///< the waveform has one column for each spectrogram column
    int position = -1;              ///< where playback starts and the cursor stands; -1 none
    int committedPosition = -1;     ///< as shown
    bool scrollAhead = false;       ///< playback wants to see what comes next
    std::optional<int> recordedFrames;
    int fixedLengthSeconds = 0;
    TimeRulerMarkers::FreqViewMarker freqViewMarker;

private:
    FreqViewModelInput *m_freqView;
    WaveViewModelInput *m_waveView;
};
