#include "recording/InputLevelMeter.h"

#include <algorithm>
#include <cmath>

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

float InputLevelMeter::getMean() const
{
    return m_count > 0 ? static_cast<float>(m_sum / static_cast<double>(m_count)) : 0.0f;
}
