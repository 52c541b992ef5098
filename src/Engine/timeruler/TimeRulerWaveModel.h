#pragma once

#include "ranges/FrameRange.h"
#include "timeruler/WaveViewModelOutput.h"

class TimeRulerModel;

/// The waveform of the whole ruler range that the time ruler draws, with what lies on it. GUI thread only.
class TimeRulerWaveModel : public WaveViewModelOutput
{
public:
    explicit TimeRulerWaveModel(const WaveformEnvelope *waveform)
        : WaveViewModelOutput(waveform)
    {
    }

    void update(const TimeRulerModel &ruler, const FrameRange &framesOfFreqView);
    void resetLevel();

    double secondsPerFrame = 0.1;
    int position = -1;
    FrameRange selection;
    FrameRange freqViewFrames;
    int level = 1; ///< a WaveViewModelInput::UpdateLevel
};
