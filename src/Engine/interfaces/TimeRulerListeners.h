#pragma once

#include "ranges/FrameRange.h"
#include "ranges/TimeRange.h"

/// What the time-ruler coordinator of a session window tells its views.
/// All on the GUI thread.

class PlaybackCursorListener
{
public:
    virtual ~PlaybackCursorListener() = default;
    virtual void onPlaybackCursorChanged() = 0;
};

class FreqViewRangeListener
{
public:
    virtual ~FreqViewRangeListener() = default;
    virtual void onFreqViewRangeChanged(const FrameRange &frames, const TimeRange &seconds) = 0;
    virtual void onSelectionChanged() = 0;
    virtual void onCursorMoved(int column, int frame) = 0;
    virtual void onLtasReady() = 0;
};

/// Told when the spectrogram thread has new columns.
class FreqViewRangeThreadListener
{
public:
    virtual ~FreqViewRangeThreadListener() = default;
    virtual void onSpectrogramColumnsUpdated(const FrameRange &columns) = 0;
};

/// Told of a new spectrum, which is the model's current result by then.
class SpectrumUpdateListener
{
public:
    virtual ~SpectrumUpdateListener() = default;
    virtual void onSpectrumUpdated() = 0;
};

class WaveViewRangeListener
{
public:
    virtual ~WaveViewRangeListener() = default;
    virtual void onWaveViewRangeChanged(const TimeRange &seconds) = 0;
    virtual void onWaveViewRecompute() = 0;
    /// Position of the thin cursor; below 0 there is none.
    virtual void onCursorTime(double seconds) = 0;
};

class TimeRulerListener
{
public:
    virtual ~TimeRulerListener() = default;
    virtual void onTimeRulerRangeChanged() { onTimeRulerRescaled(); }
    virtual void onTimeRulerRescaled() = 0;
    virtual void onCursorMoved(int column, int frame) = 0;
};
