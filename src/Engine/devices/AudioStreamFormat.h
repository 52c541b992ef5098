#pragma once

#include <QtGlobal>

/// How sample values are stored: the bit-depth types of documents and input streams.
namespace BitDepth
{
enum Type : int { Int16 = 0, Int24 = 1, Float32 = 2 };
}

/// How the channels of a stream or a document are used. Stored in files as numbers.
namespace ChannelFormat
{
enum Type : int {
    Mono = 0,
    Stereo = 1,
    StereoLeft = 2, ///< left channel of a two-channel input
    StereoRight = 3,
    AudioLeftEggRight = 4, ///< audio on the left, electroglottograph on the right
    AudioRightEggLeft = 5
};
} // namespace ChannelFormat

/// Plain format of a stream of samples: what a player plays and what a sound file holds.
struct WaveFormat {
    WaveFormat() = default;
    WaveFormat(int channelCount, qint64 rate, int bits)
        : sampleRate(rate)
        , channels(static_cast<qint16>(channelCount))
        , bitsPerSample(static_cast<qint16>(bits))
    {
    }

    qint64 sampleRate = 0;
    qint16 channels = 0;
    qint16 bitsPerSample = 0;
};

/// Format of a document or of an input stream in the program's own terms.
struct AudioStreamFormat {
    /// Stores the values; the channel format is fitted to the channel count, the channel type stays.
    void set(int rate, int type, int channels, int format);
    /// Stores how the document is shown and played; false when the same channels are heard as before.
    bool setChannelFormat(int type);

    /// Channels of the input stream: a one-channel recording of one side of a stereo input has two.
    int getStreamChannelCount() const { return channelFormat == ChannelFormat::Mono ? 1 : 2; }
    /// Bytes of a frame of the input stream; 24-bit input arrives as 32-bit float.
    int getFrameSize() const { return getStreamChannelCount() * (bitDepthType == BitDepth::Int16 ? 2 : 4); }
    unsigned long getPortAudioSampleFormat() const;
    unsigned long getRtAudioSampleFormat() const;
    /// 0 without a format, 1 when one channel is heard, else 2.
    int getPlaybackChannelCount() const;
    /// Which playback policy the sound-file model uses: 0 mono, 1 both channels, 2 left, 3 right, 7 none.
    int getPlaybackColumn() const;

    int sampleRate = 0;
    int bitDepthType = BitDepth::Int16;
    int channelCount = 0;                    ///< 0 no format yet, 1 or 2
    int channelType = ChannelFormat::Mono;   ///< as the document is shown and played
    int channelFormat = ChannelFormat::Mono; ///< layout of the stream, fits the channel count
};

int normalizeChannelFormat(int channelCount, int channelFormat);
/// The format with left and right exchanged.
int mirrorChannelFormat(int channelFormat);
int bitDepthTypeFromBits(int bits);
/// libsndfile's WAV format with the subtype of the bit depth.
int sndfileFormatForBitDepthType(int type);
unsigned long portAudioSampleFormatForBits(const WaveFormat &format);
qint64 bytesPerSecond(int sampleRate, int bitDepthType, int channelCount);

/// Names for log lines.
const char *bitDepthName(int type);
const char *channelFormatName(int format);
