#pragma once

class SpectrumLevelView;

namespace Options
{
class AnalyzerData;
}

/// Estimates the fundamental frequency of one frame. Not thread-safe: used under the lock of its analyzer.
class PitchFilterBase
{
public:
    virtual ~PitchFilterBase() = default;

    virtual void initFromOptions(int sampleRate, const Options::AnalyzerData &options) = 0;
    virtual void init(int bufferSize, double sampleRate, double threshold) = 0;
    /// 0 removes the limit.
    virtual void setLowestFrequency(double hz) = 0;
    /// 0 to 1.
    virtual void setMinimumClarity(double clarity) = 0;
    /// Not owned; null detaches. The spectrum behind it is that of windowLength samples around the frame whose pitch is
    /// asked for. In place of one that is too short, the filter makes its own, and has a larger buffer for it.
    virtual void setHarmonicScorer(const SpectrumLevelView *view, int windowLength) = 0;
    /// Samples that one estimate reads.
    virtual int bufferSize() const = 0;
    /// False, and a pitch of 0, when the frame has no clear pitch. previousPitch is 0 when there was none.
    virtual bool detectPitch(const float *frame, double *pitch, float previousPitch) = 0;
};
