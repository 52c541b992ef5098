#pragma once

#include <mutex>
#include <utility>

/// Passes three buffers around between one writer and one reader. A newer result replaces an unread one.
class ResultExchange
{
public:
    /// Writer: the buffer to write to until publish.
    int back() const { return m_back; }
    void publish()
    {
        const std::lock_guard<std::mutex> lock(m_mutex);
        std::swap(m_back, m_ready);
        m_isNew = true;
    }

    /// Reader: takes the newest result, or keeps the one before.
    int acquire()
    {
        const std::lock_guard<std::mutex> lock(m_mutex);
        if (m_isNew) {
            std::swap(m_ready, m_front);
            m_isNew = false;
        }
        return m_front;
    }
    int front() const { return m_front; }

private:
    std::mutex m_mutex;
    int m_back = 0;
    int m_ready = 1;
    int m_front = 2;
    bool m_isNew = false;
};
