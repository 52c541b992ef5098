#pragma once

#include "recording/SlidingMaxBuffer.h"

#include <array>

/// The level of the input: a peak held over 60 blocks, unless told otherwise, and a mean over 6. Linear, 1.0 = full
/// scale.
/// Not locked: update it and read it on the GUI thread.
class InputLevelMeter
{
public:
    static constexpr int kBlocksPerSecond = 30;

    /// Another time than before forgets the peak.
    void setPeakHold(int seconds);
    /// Makes blocks of equal length, whatever the device delivers and however often it is looked at.
    void addSamples(const float *samples, int count, int sampleRate);
    /// One block, by its smallest and largest sample. Values that are not finite are ignored.
    void addBlock(float minimum, float maximum);
    void setBlockLevel(float level) { addBlock(level, level); }

    /// 0 before the first block.
    float getMean() const { return m_count > 0 ? static_cast<float>(m_sum / static_cast<double>(m_count)) : 0.0f; }
    float getPeak() const { return m_peakHold.max(); }

private:
    SlidingMaxBuffer m_peakHold{60};
    // The block that is not full yet.
    int m_blockLength = 0;
    float m_blockMinimum = 0;
    float m_blockMaximum = 0;
    std::array<double, 6> m_levels{};
    std::size_t m_count = 0;
    std::size_t m_writeIndex = 0;
    double m_sum = 0.0;
};
