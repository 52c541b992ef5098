#pragma once

/// A source of sound frames for views and analysis. Positions and counts are frames.
class WaveViewModelDataSource
{
public:
    virtual ~WaveViewModelDataSource() = default;

    virtual int getNumFrames() const = 0;
    /// How many of so many frames the source can deliver.
    virtual int mapRange(int frameCount) const { return frameCount; }
    virtual int getNumChannels() const { return 1; }
    /// A ChannelFormat value: which channels are shown and heard.
    virtual int getChannelType() const { return 0; }
    /// Always fills the output: frames outside the sound are zeros. Channels are interleaved unless one value per
    /// frame is asked for; otherChannel then takes the channel that is not shown. Any thread.
    virtual void readFrames(float *output, int startFrame, int frameCount, bool oneValuePerFrame,
                            bool otherChannel = false) = 0;
    virtual int getSampleRate() const { return 0; }
};
