/*
 * Turns interleaved input from a recording device into frames of a file and into single float
 * values. The constructor settles sample type and channel choice once, and both conversions then
 * follow these two members. Choosing the left or right channel means two-channel input but a
 * one-channel file, so input and file channels must be counted separately.
 */
#include "filemanager/FileManagerPolicy.h"

#include "devices/AudioStreamFormat.h"
#include "soundfile/SoundFile.h"

#include <cstdint>

namespace
{
/// The frames of one channel of two-channel input.
template <typename T>
std::vector<T> extractChannel(const T *input, int frameCount, int channel)
{
    std::vector<T> samples(static_cast<std::size_t>(frameCount));
    for (std::size_t i = 0; i < samples.size(); ++i)
        samples[i] = input[2 * i + static_cast<std::size_t>(channel)];
    return samples;
}
} // namespace

// A bit depth other than Int16 is taken as float input, and a channel format not named here as
// stereo.
FileManagerPolicy::FileManagerPolicy(int bitDepthType, int channelFormat)
    : m_sample(bitDepthType == BitDepth::Int16 ? Sample::Int16 : Sample::Float32)
    , m_channels(channelFormat == ChannelFormat::Mono          ? Channels::Mono
                 : channelFormat == ChannelFormat::StereoLeft  ? Channels::LeftOnly
                 : channelFormat == ChannelFormat::StereoRight ? Channels::RightOnly
                                                               : Channels::Stereo)
{
}

void FileManagerPolicy::toFloat(const void *input, float *output, int frameCount) const
{
    const bool isShort = m_sample == Sample::Int16;
    const auto *shorts = static_cast<const std::int16_t *>(input);
    const auto *floats = static_cast<const float *>(input);
    const auto value = [=](int index) {
        return isShort ? static_cast<float>(shorts[index]) / 32767.0f : floats[index];
    };
    const int channels = inputChannels();
    const int first = m_channels == Channels::RightOnly ? 1 : 0;
    for (int i = 0; i < frameCount; ++i) {
        output[i] =
            m_channels == Channels::Stereo ? (value(2 * i) + value(2 * i + 1)) * 0.5f : value(channels * i + first);
    }
}

// Mono and stereo input goes to the file as it is. For one channel of two, a temporary copy
// without the other channel is written.
int FileManagerPolicy::writeRecorded(SoundFile &file, const void *input, int frameCount) const
{
    const bool oneOfTwo = m_channels == Channels::LeftOnly || m_channels == Channels::RightOnly;
    const int channel = m_channels == Channels::RightOnly ? 1 : 0;
    if (m_sample == Sample::Int16) {
        const auto *samples = static_cast<const std::int16_t *>(input);
        return oneOfTwo ? file.writef_short(extractChannel(samples, frameCount, channel).data(), frameCount)
                        : file.writef_short(samples, frameCount);
    }
    const auto *samples = static_cast<const float *>(input);
    return oneOfTwo ? file.writef_float(extractChannel(samples, frameCount, channel).data(), frameCount)
                    : file.writef_float(samples, frameCount);
}
