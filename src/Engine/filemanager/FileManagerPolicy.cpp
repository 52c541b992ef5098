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

FileManagerPolicy::FileManagerPolicy(int bitDepthType, int channelFormat)
    : m_sample(bitDepthType == BitDepth::Int16 ? Sample::Int16 : Sample::Float32)
{
    switch (channelFormat) {
    case ChannelFormat::Mono:
        m_channels = Channels::Mono;
        break;
    case ChannelFormat::StereoLeft:
        m_channels = Channels::LeftOnly;
        break;
    case ChannelFormat::StereoRight:
        m_channels = Channels::RightOnly;
        break;
    default:
        m_channels = Channels::Stereo;
    }
}

void FileManagerPolicy::toFloat(const void *input, float *output, int frameCount) const
{
    const bool isShort = m_sample == Sample::Int16;
    const auto *shorts = static_cast<const std::int16_t *>(input);
    const auto *floats = static_cast<const float *>(input);
    const auto value = [=](int index) {
        return isShort ? static_cast<float>(shorts[index]) / 32767.0f : floats[index];
    };
    for (int i = 0; i < frameCount; ++i) {
        switch (m_channels) {
        case Channels::Mono:
            output[i] = value(i);
            break;
        case Channels::Stereo:
            output[i] = (value(2 * i) + value(2 * i + 1)) * 0.5f;
            break;
        case Channels::LeftOnly:
            output[i] = value(2 * i);
            break;
        case Channels::RightOnly:
            output[i] = value(2 * i + 1);
            break;
        }
    }
}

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
