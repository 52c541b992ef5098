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
    switch (channelCount) {
    case 0:
        return channelFormat;
    case 1:
        return channelFormat == ChannelFormat::StereoLeft || channelFormat == ChannelFormat::StereoRight
                   ? channelFormat
                   : ChannelFormat::Mono;
    default:
        return channelFormat == ChannelFormat::AudioLeftEggRight || channelFormat == ChannelFormat::AudioRightEggLeft
                   ? channelFormat
                   : ChannelFormat::Stereo;
    }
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
    switch (type) {
    case BitDepth::Int16:
        return "16-bit";
    case BitDepth::Int24:
        return "24-bit";
    case BitDepth::Float32:
        return "32-bit-float";
    default:
        return "unknown bitdepth";
    }
}

const char *channelFormatName(int format)
{
    static const char *const names[] = {
        "Mono", "Stereo", "StereoLeft", "StereoRight", "AudioLeftEggRight", "AudioRightEggLeft"};
    return format >= ChannelFormat::Mono && format <= ChannelFormat::AudioRightEggLeft ? names[format]
                                                                                       : "unknown channelformat";
}
