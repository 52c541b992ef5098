#pragma once

#include <atomic>
#include <cstddef>
#include <cstdint>

/// Compares what an input delivers with the time that passes: a sound server that throws sound away tells nobody.
/// One writer; the other operations run while no stream does.
class DeliveryClock
{
public:
    void reset() noexcept;
    /// Audio thread. The time is that of the steady clock.
    void countBlock(std::size_t byteCount, std::int64_t timeNs) noexcept;
    /// How much sound is missing between the first and the last block; 0 when clocks that differ and buffers explain
    /// it.
    double missingSeconds(double bytesPerSecond) const noexcept;

private:
    std::atomic<std::int64_t> m_firstNs{0};
    std::atomic<std::int64_t> m_lastNs{0};
    /// Without the first block, which was recorded before its arrival.
    std::atomic<std::size_t> m_bytes{0};
};
