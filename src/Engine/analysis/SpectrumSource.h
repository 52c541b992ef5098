#pragma once

#include "ranges/FrameRange.h"

#include <atomic>
#include <vector>

class FrequencyAnalyzer;
class PitchFilterBase;
class SpectrumSource;
class WaveViewModelDataSource;

/// Running average of the power spectra of neighbouring blocks. While the range moves, only the blocks that enter or
/// leave it are analysed.
class SpectrumAverage
{
public:
    void reset(int binCount);
    /// Covers the blocks [start, end) and writes their mean in dB.
    void update(SpectrumSource &source, const FrameRange &blocks, std::vector<float> &output);
    double averagePitch() const { return m_averagePitch; }
    float maxPeak() const { return m_maxPeak; }

private:
    void count(SpectrumSource &source, const FrameRange &blocks, int sign);
    void finish(const SpectrumSource &source, std::vector<float> &output);
    double centralPitch();

    FrameRange m_blocks;
    std::vector<double> m_sum; ///< power per bin
    std::vector<double> m_mean;
    std::vector<float> m_power;
    std::vector<double> m_blockPitch; ///< Hz per block of the range
    std::vector<double> m_voiced;     ///< the pitches found among them
    std::vector<float> m_blockPeak;
    double m_averagePitch = 0.0;
    float m_maxPeak = 0.0f;
};

/// Computes spectra in dB, with pitch and peak amplitude, from one sound source. Used under the analyzer's lock.
class SpectrumSource
{
public:
    /// Nothing is owned.
    void setup(WaveViewModelDataSource *frameSource, FrequencyAnalyzer *analyzer, PitchFilterBase *pitchFilter,
               int windowLength, bool normalize);
    void setFrameSource(WaveViewModelDataSource *source) { m_frameSource = source; }
    void setHop(int frames) { m_hop = frames; }
    void clear();

    /// The window that ends at the frame, but not beyond the file.
    void computeSingle(int endFrame, int fileLength, std::vector<float> &output);
    void computeAveraged(FrameRange frames, int fileLength, std::vector<float> &output);

    /// The power spectrum of the window that ends at block x hop, and then the pitch and peak of that window.
    void computeBlock(int block, float *power);
    double detectPitch();
    float windowPeak() const;

    WaveViewModelDataSource *frameSource() const { return m_frameSource; }
    FrequencyAnalyzer *analyzer() const { return m_analyzer; }
    PitchFilterBase *pitchFilter() const { return m_pitchFilter; }
    int windowLength() const { return m_windowLength; }
    int hop() const { return m_hop; }
    bool normalizes() const { return m_normalize; }
    bool hasResult() const { return m_hasResult; }
    /// Frames of a single spectrum, blocks of an averaged one.
    const FrameRange &range() const { return m_range; }
    double pitch() const { return m_pitch; }
    float peak() const { return m_peak; }

private:
    void readWindow(int endFrame);

    WaveViewModelDataSource *m_frameSource = nullptr;
    FrequencyAnalyzer *m_analyzer = nullptr;
    PitchFilterBase *m_pitchFilter = nullptr;
    double m_pitch = 0.0;
    float m_peak = 0.0f;
    std::atomic<bool> m_hasResult{false};
    int m_windowLength = 0;
    int m_hop = 1;
    bool m_normalize = false;
    FrameRange m_range;
    int m_fileLength = 0;
    int m_windowStart = 0; ///< of the window last read
    std::vector<float> m_samples;
    std::vector<float> m_pitchSamples; ///< where the pitch needs more than the window
    SpectrumAverage m_average;
};
