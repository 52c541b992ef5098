#include "session/Timer.h"

#include "foundation/Tickable.h"

namespace
{
constexpr int kCoarseInterval = 1000;
} // namespace

Timer::Timer(int interval)
    : m_timer(this)
{
    if (interval != 0)
        m_timer.setTimerType(interval >= kCoarseInterval ? Qt::VeryCoarseTimer : Qt::PreciseTimer);
    connect(&m_timer, &QTimer::timeout, this, &Timer::slotTimeout);
}

void Timer::start(int interval)
{
    if (m_timer.isActive())
        return;
    if (interval != 0)
        m_timer.setInterval(interval);
    m_timer.start();
}

void Timer::slotTimeout()
{
    if (!tickable || !tickable->tick())
        m_timer.stop();
}
