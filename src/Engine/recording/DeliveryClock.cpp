#include "recording/DeliveryClock.h"

namespace
{
/// More than a busy machine or a sound server delays a block.
constexpr double kBufferSeconds = 0.5;
/// Ten times what the clock of a sound card is off.
constexpr double kClockTolerance = 0.001;
} // namespace

void DeliveryClock::reset() noexcept
{
    m_firstNs = 0;
    m_lastNs = 0;
    m_bytes = 0;
}

void DeliveryClock::countBlock(std::size_t byteCount, std::int64_t timeNs) noexcept
{
    m_lastNs.store(timeNs, std::memory_order_relaxed);
    if (m_firstNs.load(std::memory_order_relaxed) == 0)
        m_firstNs.store(timeNs, std::memory_order_relaxed);
    else
        m_bytes.fetch_add(byteCount, std::memory_order_relaxed);
}

double DeliveryClock::missingSeconds(double bytesPerSecond) const noexcept
{
    const double passed = static_cast<double>(m_lastNs - m_firstNs) * 1e-9;
    const double missing = passed - static_cast<double>(m_bytes) / bytesPerSecond;
    return missing > kBufferSeconds + passed * kClockTolerance ? missing : 0.0;
}
