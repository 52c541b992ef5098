#pragma once

#include <vector>

/// Gains that fade a sound out and in again: 2L values of 1 minus a Hann window.
/// Values 0 to L - 1 fall from 1 to nearly 0, values L to 2L - 1 rise back to 1.
class FadeRampBuffer
{
public:
    explicit FadeRampBuffer(int length = 0) { setLength(length); }

    /// Length of one fade in frames. Allocates when it changes.
    void setLength(int length);
    int length() const { return m_length; }

    /// 2L values, one for each frame.
    const std::vector<float> &mono() const { return m_mono; }
    /// 4L values, each gain twice: left, right.
    const std::vector<float> &stereo() const { return m_stereo; }

    /// Multiplies interleaved frames of one or two channels in place, beginning with gain `rampFrame`.
    /// Frames after the end of the ramp stay as they are. Neither locks nor allocates.
    void apply(float *samples, int frameCount, int rampFrame, int channels) const;

private:
    int m_length = 0;
    std::vector<float> m_mono;
    std::vector<float> m_stereo;
};

/// The same gains as doubles, for one channel.
class FadeRampBufferDouble
{
public:
    explicit FadeRampBufferDouble(int length = 0) { setLength(length); }

    void setLength(int length);
    int length() const { return m_length; }
    const std::vector<double> &values() const { return m_values; }

private:
    int m_length = 0;
    std::vector<double> m_values;
};
