#pragma once

#include <condition_variable>
#include <functional>
#include <mutex>
#include <thread>

/// A worker thread that runs one function after each request, or once for several that came meanwhile.
/// Started by the first request; idle in between.
class UpdateLoop
{
public:
    explicit UpdateLoop(std::function<void()> pass);
    ~UpdateLoop();
    UpdateLoop(const UpdateLoop &) = delete;
    UpdateLoop &operator=(const UpdateLoop &) = delete;

    // One thread other than the worker calls these.
    void request();
    /// Returns when the worker has ended. A request not yet begun waits for the next start.
    void stop();
    /// Starts again only when a request waits.
    void resume();
    /// While held, the worker does not run and requests wait.
    void setHeld(bool held);
    bool isRunning() const { return m_thread.joinable(); }

private:
    void run();

    std::function<void()> m_pass;
    std::thread m_thread;
    bool m_held = false;
    std::mutex m_mutex; ///< guards the flags
    std::condition_variable m_condition;
    bool m_requested = false;
    bool m_stopRequested = false;
};
