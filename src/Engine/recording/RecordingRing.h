#pragma once

#include <atomic>
#include <cstddef>
#include <cstdint>
#include <vector>

/// Carries recorded bytes from the input callback to the GUI thread, so that no disk, edit or analysis can lose
/// any. One writer, one reader; neither side ever blocks, and the writer never allocates.
class RecordingRing
{
public:
    /// Holds that many bytes; size it for the longest time that the GUI thread may be busy.
    /// Only while no stream runs.
    void reset(std::size_t capacity);

    /// Audio thread. A block that does not fit is dropped as a whole and counted.
    bool write(const void *bytes, std::size_t count) noexcept;

    /// GUI thread: appends everything that has arrived and answers the number of bytes.
    std::size_t readAll(std::vector<char> &target);
    std::size_t available() const noexcept;
    /// Dropped bytes since the last call.
    std::size_t takeDroppedBytes() noexcept { return m_dropped.exchange(0, std::memory_order_relaxed); }
    /// When the last block arrived, on the steady clock in nanoseconds; 0 before the first.
    std::int64_t lastBlockTimeNs() const noexcept { return m_lastBlockNs.load(std::memory_order_acquire); }

private:
    std::vector<char> m_bytes;
    std::atomic<std::size_t> m_written{0};
    std::atomic<std::size_t> m_read{0};
    std::atomic<std::size_t> m_dropped{0};
    std::atomic<std::int64_t> m_lastBlockNs{0};
};
