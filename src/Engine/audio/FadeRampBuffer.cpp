/*
 * Computes the fade gains once per length and multiplies them into blocks of samples. setLength()
 * fills the tables through rampValue(); apply() only reads them, so the length must not change
 * while apply() runs.
 */
#include "audio/FadeRampBuffer.h"

#include <algorithm>
#include <cmath>

namespace
{

constexpr double kTwoPi = 6.283185307179586;

/// 1 minus a symmetric Hann window of 2L points; too short a window leaves only silence.
double rampValue(int index, int length)
{
    const int points = 2 * length;
    // Length 2 gives 1, 0.25, 0.25, 1. Length 1 would give 1 and 1, which is no fade at all, hence
    // the 0.
    return points < 3 ? 0.0 : 0.5 * (1.0 + std::cos(kTwoPi * index / (points - 1)));
}

} // namespace

void FadeRampBuffer::setLength(int length)
{
    length = std::max(0, length);
    if (length == m_length)
        return;
    m_length = length;
    m_mono.resize(2 * static_cast<std::size_t>(length));
    m_stereo.resize(2 * m_mono.size());
    for (int i = 0; i < 2 * length; ++i) {
        const auto k = static_cast<std::size_t>(i);
        m_mono[k] = m_stereo[2 * k] = m_stereo[2 * k + 1] = static_cast<float>(rampValue(i, length));
    }
}

void FadeRampBuffer::apply(float *samples, int frameCount, int rampFrame, int channels) const
{
    if (rampFrame < 0)
        return;
    const float *gains = channels == 2 ? m_stereo.data() : m_mono.data();
    // With length 100, ramp frame 180 and 64 stereo frames, 20 frames (40 samples) are scaled.
    // Past the ramp the count is negative and the loop does nothing.
    const int count = std::min(frameCount, 2 * m_length - rampFrame) * channels;
    for (int i = 0; i < count; ++i)
        samples[i] *= gains[rampFrame * channels + i];
}

void FadeRampBufferDouble::setLength(int length)
{
    length = std::max(0, length);
    if (length == m_length)
        return;
    m_length = length;
    m_values.resize(2 * static_cast<std::size_t>(length));
    for (int i = 0; i < 2 * length; ++i)
        m_values[static_cast<std::size_t>(i)] = rampValue(i, length);
}
