#pragma once

#include "audio/PlayerSource.h"
#include "devices/AudioStreamFormat.h"
#include "recording/RecorderClient.h"
#include "recording/RecordingRing.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <cstdint>
#include <iterator>
#include <vector>

/// A sound whose every frame can be told from the others, also after storage in 16 bits.
namespace KnownSignal
{
inline float sample(int frame, int channel)
{
    std::uint32_t x = static_cast<std::uint32_t>(frame) * 2654435761u + static_cast<std::uint32_t>(channel) * 40503u;
    x ^= x >> 15;
    x *= 2246822519u;
    // Half scale, away from 0, so that silence is never taken for it.
    const int value = 64 + static_cast<int>((x >> 16) & 0x3FFF);
    return static_cast<float>(x & 1 ? value : -value) / 32768.0f;
}

/// Plays so many frames, then ends.
class Source : public PlayerSource
{
public:
    Source(int channels, int sampleRate, int frameCount)
        : m_format(channels, sampleRate, 32)
        , m_frameCount(frameCount)
    {
    }

    bool readFrames(float *buffer, int sampleCount) override
    {
        if (waiting) {
            std::fill_n(buffer, sampleCount, 0.0f);
            m_silence += sampleCount / m_format.channels;
            return true;
        }
        for (int i = 0; i < sampleCount; i += m_format.channels, ++m_position) {
            for (int channel = 0; channel < m_format.channels; ++channel)
                buffer[i + channel] = m_position < m_frameCount ? sample(m_position, channel) : 0.0f;
        }
        return m_position < m_frameCount;
    }
    void onStreamFinished(int reason) override { finishedReasons.push_back(reason); }
    WaveFormat *getFormat() override { return &m_format; }
    int getLatencyMs() override { return latencyMs; }
    int getFramesPerBuffer() override { return 0; }

    int position() const { return m_position; }
    /// The device has taken as much silence as its buffer holds. A busy machine may leave a gap before that.
    bool hasFilledTheDevice() { return m_silence >= getLatencyMs() * static_cast<int>(m_format.sampleRate) / 1000; }

    std::vector<int> finishedReasons;
    /// While set, the source plays silence and stays at its beginning.
    std::atomic<bool> waiting{false};
    /// A busy machine leaves a gap where no block comes for so long.
    int latencyMs = 100;

private:
    WaveFormat m_format;
    int m_frameCount;
    std::atomic<int> m_position{0};
    std::atomic<int> m_silence{0};
};

/// Keeps what a recorder delivers.
class Client : public RecorderClient
{
public:
    explicit Client(const AudioStreamFormat &format)
        : m_format(format)
    {
        m_ring.reset(8 << 20);
    }

    void onRecordedData(const void *bytes, unsigned byteCount) override { m_ring.write(bytes, byteCount); }
    AudioStreamFormat *getRecordingFormat() override { return &m_format; }

    std::size_t byteCount() const { return m_ring.available(); }

    /// All that has arrived since the last call, as interleaved floats.
    std::vector<float> takeSamples()
    {
        std::vector<char> bytes;
        m_ring.readAll(bytes);
        std::vector<float> samples;
        if (m_format.bitDepthType == BitDepth::Int16) {
            const auto *values = reinterpret_cast<const std::int16_t *>(bytes.data());
            std::transform(values, values + bytes.size() / sizeof *values, std::back_inserter(samples),
                           [](std::int16_t value) { return static_cast<float>(value) / 32768.0f; });
        } else {
            const auto *values = reinterpret_cast<const float *>(bytes.data());
            samples.assign(values, values + bytes.size() / sizeof *values);
        }
        return samples;
    }

private:
    AudioStreamFormat m_format;
    RecordingRing m_ring;
};

/// Looks for the signal in a recording; answers how many of its frames follow each other without a fault from
/// the first one on, and stores which one that is. Tolerance: one step of 16 bits.
inline int matchingFrames(const std::vector<float> &recording, int channels, int frameCount, int &firstFrame)
{
    const auto equals = [&recording, channels](std::size_t at, int frame) {
        for (int channel = 0; channel < channels; ++channel) {
            const float difference = recording[at + static_cast<std::size_t>(channel)] - sample(frame, channel);
            if (difference < -1.5f / 32768.0f || difference > 1.5f / 32768.0f)
                return false;
        }
        return true;
    };
    const auto width = static_cast<std::size_t>(channels);
    std::size_t start = 0;
    while (start + width <= recording.size() && std::abs(recording[start]) < 32.0f / 32768.0f)
        start += width;
    if (start + 4 * width > recording.size())
        return 0;
    for (firstFrame = 0; firstFrame < frameCount - 4; ++firstFrame) {
        if (equals(start, firstFrame) && equals(start + width, firstFrame + 1) &&
            equals(start + 2 * width, firstFrame + 2) && equals(start + 3 * width, firstFrame + 3))
            break;
    }
    int matching = 0;
    for (std::size_t at = start; at + width <= recording.size() && firstFrame + matching < frameCount; at += width) {
        if (!equals(at, firstFrame + matching))
            break;
        ++matching;
    }
    return matching;
}
} // namespace KnownSignal
