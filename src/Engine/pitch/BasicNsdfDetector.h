#pragma once

#include "pitch/AutoCorrelation.h"
#include "pitch/PitchFilterBase.h"

#include <vector>

namespace pitch
{

/// The plain form of the square-difference method: the first key maximum near the highest one is the period.
class BasicNsdfDetector : public PitchFilterBase
{
public:
    /// The buffer is the power of two at or above `window`, or above sampleRate / divisor when `window` is 0.
    void setup(int sampleRate, int window, double divisor, double threshold);
    void initFromOptions(int sampleRate, const Options::AnalyzerData &options) override;
    void init(int bufferSize, double sampleRate, double threshold) override;
    void setLowestFrequency(double hz) override;
    void setMinimumClarity(double) override {}
    void setHarmonicScorer(const SpectrumLevelView *, int) override {}
    int bufferSize() const override { return m_bufferSize; }
    bool detectPitch(const float *frame, double *pitch, float previousPitch) override;
    /// Of the last pitch; near 1 for a frame that repeats.
    double clarity() const { return m_clarity; }

private:
    int pickCandidate();

    int m_sampleRate = 0;
    int m_bufferSize = 0;
    std::vector<int> m_keyMaxima;
    AutoCorrelation m_autoCorrelation;
    std::vector<double> m_nsdf;
    double m_lowestFrequency = 0.0;
    int m_maxLag = 0;
    double m_threshold = 0.0;
    double m_clarity = 0.0;
};

} // namespace pitch
