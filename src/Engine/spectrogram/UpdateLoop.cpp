/*
 * Runs the pass on a thread that waits for a flag, and starts or joins that thread on demand. The
 * request flag outlives the thread, so resume can serve what stop left over.
 */
#include "spectrogram/UpdateLoop.h"

#include <utility>

UpdateLoop::UpdateLoop(std::function<void()> pass)
    : m_pass(std::move(pass))
{
}

UpdateLoop::~UpdateLoop()
{
    stop();
}

void UpdateLoop::request()
{
    {
        const std::lock_guard<std::mutex> lock(m_mutex);
        m_requested = true;
    }
    // While held there is no thread, and resume declines to start one.
    if (m_thread.joinable())
        m_condition.notify_one();
    else
        resume();
}

void UpdateLoop::setHeld(bool held)
{
    m_held = held;
    if (held)
        stop();
    else
        resume();
}

void UpdateLoop::resume()
{
    if (!m_thread.joinable() && m_requested && !m_held)
        m_thread = std::thread(&UpdateLoop::run, this);
}

void UpdateLoop::stop()
{
    if (!m_thread.joinable())
        return;
    {
        const std::lock_guard<std::mutex> lock(m_mutex);
        m_stopRequested = true;
    }
    m_condition.notify_one();
    m_thread.join();
    // Reset after the join, or the next thread would end at once.
    m_stopRequested = false;
}

void UpdateLoop::run()
{
    std::unique_lock<std::mutex> lock(m_mutex);
    while (true) {
        m_condition.wait(lock, [this] { return m_requested || m_stopRequested; });
        if (m_stopRequested)
            return;
        // Cleared before the pass, so a request that arrives during it causes another one.
        m_requested = false;
        lock.unlock();
        m_pass();
        lock.lock();
    }
}
