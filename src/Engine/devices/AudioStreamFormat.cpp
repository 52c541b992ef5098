#include "devices/AudioStreamFormat.h"

#include <RtAudio.h>
#include <portaudio.h>
#include <sndfile.h>

namespace
{
bool isLeft(int format)
{
    return format == ChannelFormat::StereoLeft || format == ChannelFormat::AudioLeftEggRight;
}

bool isRight(int format)
{
    return format == ChannelFormat::StereoRight || format == ChannelFormat::AudioRightEggLeft;
}
} // namespace

void AudioStreamFormat::set(int rate, int type, int channels, int format)
{
    sampleRate = rate;
    bitDepthType = type;
    channelCount = channels;
    channelFormat = normalizeChannelFormat(channels, format);
}

bool AudioStreamFormat::setChannelFormat(int type)
{
    const int old = channelType;
    channelType = type;
    const bool sameChannelHeard = (isLeft(old) && isLeft(type)) || (isRight(old) && isRight(type));
    return old != type && !sameChannelHeard;
}

unsigned long AudioStreamFormat::getPortAudioSampleFormat() const
{
    return bitDepthType == BitDepth::Int24 || bitDepthType == BitDepth::Float32 ? paFloat32 : paInt16;
}

unsigned long AudioStreamFormat::getRtAudioSampleFormat() const
{
    return bitDepthType == BitDepth::Int24 || bitDepthType == BitDepth::Float32 ? RTAUDIO_FLOAT32 : RTAUDIO_SINT16;
}

int AudioStreamFormat::getPlaybackChannelCount() const
{
    if (channelCount == 0)
        return 0;
    return channelCount == 1 || isLeft(channelType) || isRight(channelType) ? 1 : 2;
}

int AudioStreamFormat::getPlaybackColumn() const
{
    if (channelCount == 0)
        return 7;
    if (channelCount == 1)
        return 0;
    return isLeft(channelType) ? 2 : isRight(channelType) ? 3 : 1;
}

int normalizeChannelFormat(int channelCount, int channelFormat)
{
    const bool isOneSide = channelFormat == ChannelFormat::StereoLeft || channelFormat == ChannelFormat::StereoRight;
    const bool hasEgg =
        channelFormat == ChannelFormat::AudioLeftEggRight || channelFormat == ChannelFormat::AudioRightEggLeft;
    if (channelCount == 0 || (channelCount == 1 ? isOneSide : hasEgg))
        return channelFormat;
    return channelCount == 1 ? ChannelFormat::Mono : ChannelFormat::Stereo;
}

int mirrorChannelFormat(int channelFormat)
{
    switch (channelFormat) {
    case ChannelFormat::StereoLeft:
        return ChannelFormat::StereoRight;
    case ChannelFormat::StereoRight:
        return ChannelFormat::StereoLeft;
    case ChannelFormat::AudioLeftEggRight:
        return ChannelFormat::AudioRightEggLeft;
    case ChannelFormat::AudioRightEggLeft:
        return ChannelFormat::AudioLeftEggRight;
    default:
        return channelFormat;
    }
}

int bitDepthTypeFromBits(int bits)
{
    return bits == 32 ? BitDepth::Float32 : bits == 24 ? BitDepth::Int24 : BitDepth::Int16;
}

int sndfileFormatForBitDepthType(int type)
{
    return SF_FORMAT_WAV | (type == BitDepth::Int24     ? SF_FORMAT_PCM_24
                            : type == BitDepth::Float32 ? SF_FORMAT_FLOAT
                                                        : SF_FORMAT_PCM_16);
}

unsigned long portAudioSampleFormatForBits(const WaveFormat &format)
{
    return format.bitsPerSample == 32 ? paFloat32 : format.bitsPerSample == 24 ? paInt24 : paInt16;
}

qint64 bytesPerSecond(int sampleRate, int bitDepthType, int channelCount)
{
    const int bytesPerSample = bitDepthType == BitDepth::Float32 ? 4 : bitDepthType == BitDepth::Int24 ? 3 : 2;
    return qint64(channelCount) * bytesPerSample * sampleRate;
}

const char *bitDepthName(int type)
{
    static const char *const names[] = {"16-bit", "24-bit", "32-bit-float"};
    return type >= BitDepth::Int16 && type <= BitDepth::Float32 ? names[type] : "unknown bitdepth";
}

const char *channelFormatName(int format)
{
    static const char *const names[] = {
        "Mono", "Stereo", "StereoLeft", "StereoRight", "AudioLeftEggRight", "AudioRightEggLeft"};
    return format >= ChannelFormat::Mono && format <= ChannelFormat::AudioRightEggLeft ? names[format]
                                                                                       : "unknown channelformat";
}
