#include "recording/RecordingRing.h"

#include "devices/StreamHealth.h"

#include <algorithm>
#include <cstring>

void RecordingRing::reset(std::size_t capacity)
{
    // Writing all of it now spares the callback the page faults.
    m_bytes.assign(capacity, 0);
    m_written = 0;
    m_read = 0;
    m_dropped = 0;
    m_lastBlockNs = 0;
}

bool RecordingRing::write(const void *bytes, std::size_t count) noexcept
{
    const std::size_t written = m_written.load(std::memory_order_relaxed);
    const std::size_t capacity = m_bytes.size();
    if (count > capacity - (written - m_read.load(std::memory_order_acquire))) {
        m_dropped.fetch_add(count, std::memory_order_relaxed);
        return false;
    }
    if (count > 0) {
        const std::size_t start = written % capacity;
        const std::size_t first = std::min(count, capacity - start);
        std::memcpy(m_bytes.data() + start, bytes, first);
        std::memcpy(m_bytes.data(), static_cast<const char *>(bytes) + first, count - first);
    }
    m_lastBlockNs.store(steadyNowNs(), std::memory_order_release);
    m_written.store(written + count, std::memory_order_release);
    return true;
}

std::size_t RecordingRing::available() const noexcept
{
    return m_written.load(std::memory_order_acquire) - m_read.load(std::memory_order_relaxed);
}

std::size_t RecordingRing::readAll(std::vector<char> &target)
{
    const std::size_t count = available();
    if (count == 0)
        return 0;
    const std::size_t read = m_read.load(std::memory_order_relaxed);
    const std::size_t start = read % m_bytes.size();
    const std::size_t first = std::min(count, m_bytes.size() - start);
    const auto data = m_bytes.begin();
    const auto at = [data](std::size_t index) { return data + static_cast<std::ptrdiff_t>(index); };
    target.insert(target.end(), at(start), at(start + first));
    target.insert(target.end(), at(0), at(count - first));
    m_read.store(read + count, std::memory_order_release);
    return count;
}
