#include "devices/StreamHealth.h"

#include <chrono>

namespace
{
std::int64_t nowNs() noexcept
{
    return std::chrono::duration_cast<std::chrono::nanoseconds>(std::chrono::steady_clock::now().time_since_epoch())
        .count();
}
} // namespace

void StreamHealth::blockDone() noexcept
{
    m_lastBlockNs.store(nowNs(), std::memory_order_relaxed);
}

void StreamHealth::streamStarted(int silentLimitMs) noexcept
{
    m_silentLimitMs = silentLimitMs;
    m_failed = false;
    m_lastBlockNs = nowNs();
    m_running = true;
}

void StreamHealth::streamStopped() noexcept
{
    if (isDeviceLost())
        m_failed = true;
    m_running = false;
}

bool StreamHealth::isDeviceLost() const noexcept
{
    return m_failed || (m_running && nowNs() - m_lastBlockNs > std::int64_t(m_silentLimitMs) * 1000000);
}
