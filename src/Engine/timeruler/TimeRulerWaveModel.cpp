#include "timeruler/TimeRulerWaveModel.h"

#include "timeruler/TimeRulerModel.h"

#include <algorithm>

void TimeRulerWaveModel::update(const TimeRulerModel &ruler, const FrameRange &framesOfFreqView)
{
    secondsPerFrame = ruler.secondsPerFrame;
    position = ruler.position;
    selection = ruler.selection;
    freqViewFrames = framesOfFreqView;
    WaveViewModelOutput::update(ruler.input, ruler.recordedFrames);
    if (!invalidRange(0).isEmpty())
        level = std::min<int>(level, WaveViewModelInput::RangeChanged);
    level = std::min(level, ruler.input.level);
}

void TimeRulerWaveModel::resetLevel()
{
    level = WaveViewModelInput::Clean;
    resetInvalidRanges();
}
