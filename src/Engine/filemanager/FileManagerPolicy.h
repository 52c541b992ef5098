#pragma once

class SoundFile;

/// How recorded input becomes frames of a document's files: sample type and choice of channels.
class FileManagerPolicy
{
public:
    enum class Sample { Int16, Float32 };
    enum class Channels { Mono, Stereo, LeftOnly, RightOnly };

    FileManagerPolicy() = default;
    /// From a bit-depth type and a channel format; 24-bit input arrives as floats.
    FileManagerPolicy(int bitDepthType, int channelFormat);

    int getBitsPerSample() const { return m_sample == Sample::Int16 ? 16 : 32; }
    /// Channels of the files.
    int getNumChannels() const { return m_channels == Channels::Stereo ? 2 : 1; }
    int bytesToFrames(int byteCount) const { return byteCount / (inputChannels() * getBitsPerSample() / 8); }

    /// One value for each input frame; both channels of a stereo document are averaged.
    void toFloat(const void *input, float *output, int frameCount) const;
    /// Appends the input at the file's write position and answers the frames written.
    int writeRecorded(SoundFile &file, const void *input, int frameCount) const;

private:
    /// Channels of the input.
    int inputChannels() const { return m_channels == Channels::Mono ? 1 : 2; }

    Sample m_sample = Sample::Int16;
    Channels m_channels = Channels::Mono;
};
