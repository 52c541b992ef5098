#pragma once

#include <atomic>
#include <cstdint>

/// Of a clock that nobody sets.
std::int64_t steadyNowNs() noexcept;

/// Carries trouble of one audio stream out of its callback: the callback counts, the GUI tick reports.
class StreamHealth
{
public:
    /// A stream without a block for this long has lost its device.
    static constexpr int kSilentLimitMs = 1000;
    /// A sink of PulseAudio without a sound card may have played two seconds of silence ahead. Until they have passed,
    /// it takes nothing, and its monitor gives nothing.
    static constexpr int kPulseSilentLimitMs = 3000;

    /// Audio thread.
    void blockDone() noexcept { m_lastBlockNs.store(steadyNowNs(), std::memory_order_relaxed); }
    void countLateBlock() noexcept { m_lateBlocks.fetch_add(1, std::memory_order_relaxed); }
    void markFailed() noexcept { m_failed.store(true, std::memory_order_relaxed); }

    /// GUI thread: around the life of a running stream.
    void streamStarted(int silentLimitMs = kSilentLimitMs) noexcept;
    void streamStopped() noexcept;
    /// How long nobody has looked. When the whole program stood still, the device has to be given time again.
    void excusePause(std::int64_t pauseMs) noexcept;
    /// Blocks that came late or got lost since the last call.
    int takeLateBlocks() noexcept { return m_lateBlocks.exchange(0, std::memory_order_relaxed); }
    /// The stream should run, but has gone silent, or it ended by a failure of its device. Holds until the next
    /// start.
    bool isDeviceLost() const noexcept;
    /// How long the next block is worth waiting for. 0 when the device is lost or has never given any.
    int patienceMs() const noexcept;

private:
    std::atomic<int> m_lateBlocks{0};
    std::atomic<bool> m_running{false};
    std::atomic<bool> m_failed{false};
    std::atomic<std::int64_t> m_lastBlockNs{0};
    std::int64_t m_startNs = 0;
    int m_silentLimitMs = kSilentLimitMs;
};
