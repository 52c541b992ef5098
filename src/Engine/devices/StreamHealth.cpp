#include "devices/StreamHealth.h"

#include <chrono>

std::int64_t steadyNowNs() noexcept
{
    return std::chrono::duration_cast<std::chrono::nanoseconds>(std::chrono::steady_clock::now().time_since_epoch())
        .count();
}

void StreamHealth::streamStarted(int silentLimitMs) noexcept
{
    m_silentLimitMs = silentLimitMs;
    m_failed = false;
    m_startNs = steadyNowNs();
    m_lastBlockNs = m_startNs;
    m_running = true;
}

void StreamHealth::streamStopped() noexcept
{
    if (isDeviceLost())
        m_failed = true;
    m_running = false;
}

void StreamHealth::excusePause(std::int64_t pauseMs) noexcept
{
    if (pauseMs >= kSilentLimitMs)
        m_lastBlockNs = steadyNowNs();
}

bool StreamHealth::isDeviceLost() const noexcept
{
    return m_failed || (m_running && steadyNowNs() - m_lastBlockNs > std::int64_t(m_silentLimitMs) * 1000000);
}

int StreamHealth::patienceMs() const noexcept
{
    return !m_running || isDeviceLost() || m_lastBlockNs == m_startNs ? 0 : kPulseSilentLimitMs;
}
