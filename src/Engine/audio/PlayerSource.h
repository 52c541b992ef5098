#pragma once

struct WaveFormat;

/// Delivers the samples that an output player plays.
class PlayerSource
{
public:
    virtual ~PlayerSource() = default;

    /// Fills the buffer with interleaved samples and answers whether more follow.
    virtual bool readFrames(float *buffer, int sampleCount) = 0;
    /// Audio thread, under the player's lock: no allocation, file, log, signal or exception.
    virtual bool render(float *buffer, int sampleCount, int frameCount)
    {
        (void)frameCount;
        return readFrames(buffer, sampleCount);
    }
    /// The output stream ended; the reasons are those of PlayerBase. GUI thread, without the player's lock.
    virtual void onStreamFinished(int reason) { (void)reason; }
    /// Format of the samples; null when there is none yet.
    virtual WaveFormat *getFormat() = 0;
    /// Suggested output latency.
    virtual int getLatencyMs() = 0;
    /// Frames of one output buffer; 0 lets the device decide.
    virtual int getFramesPerBuffer() = 0;
};
