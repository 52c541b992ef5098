#pragma once

#include "audio/WaveViewModelDataSource.h"

class FadeRampBuffer;
struct FrameRange;

/// A source that can also be played.
class PlaybackDataSource : public WaveViewModelDataSource
{
public:
    /// Fills the buffer from the position on (in frames), moves the position and answers whether more follows.
    /// The sound of a document is read by the thread of ReadAheadSource, while edits go on: it takes locks and waits
    /// for files. The audio callback reads ReadAheadSource alone, which does neither.
    virtual bool readPlaybackFrames(float *buffer, int sampleCount, int &position) = 0;
    /// Multiplies frames in the playback format by the ramp's gains from a ramp frame on. Audio output thread.
    virtual void applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp) = 0;
    /// Limits the source's processing to a range; whether anything changed.
    virtual bool setRange(const FrameRange &) { return false; }
};
