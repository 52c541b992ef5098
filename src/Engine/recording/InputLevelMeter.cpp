#include "recording/InputLevelMeter.h"

#include <algorithm>
#include <cmath>

void InputLevelMeter::setPeakHold(int seconds)
{
    constexpr int kLongest = 60;
    const int blocks = std::clamp(seconds, 1, kLongest) * kBlocksPerSecond;
    if (blocks != m_peakHold.size())
        m_peakHold.reset(blocks);
}

void InputLevelMeter::addSamples(const float *samples, int count, int sampleRate)
{
    const int fullLength = std::max(1, sampleRate / kBlocksPerSecond);
    const float *const end = samples + count;
    while (samples != end) {
        const auto part = std::clamp<std::ptrdiff_t>(fullLength - m_blockLength, 1, end - samples);
        const auto [smallest, largest] = std::minmax_element(samples, samples + part);
        m_blockMinimum = std::min(m_blockMinimum, *smallest);
        m_blockMaximum = std::max(m_blockMaximum, *largest);
        m_blockLength += static_cast<int>(part);
        samples += part;
        if (m_blockLength >= fullLength) {
            addBlock(m_blockMinimum, m_blockMaximum);
            m_blockLength = 0;
            m_blockMinimum = m_blockMaximum = 0;
        }
    }
}

void InputLevelMeter::addBlock(float minimum, float maximum)
{
    const float level = std::max(std::abs(minimum), std::abs(maximum));
    if (!std::isfinite(minimum) || !std::isfinite(maximum))
        return;
    m_peakHold.push(level);
    m_sum += level - m_levels[m_writeIndex];
    m_levels[m_writeIndex] = level;
    m_writeIndex = (m_writeIndex + 1) % m_levels.size();
    m_count = std::min(m_count + 1, m_levels.size());
}
