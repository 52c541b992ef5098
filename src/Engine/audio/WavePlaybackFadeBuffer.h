#pragma once

#include "audio/PlayerSource.h"

#include <vector>

class PlaybackControllerListener;

/// Plays samples that were rendered beforehand, then silence: the tail of a stopped playback.
/// Filled on the GUI thread before it becomes the player's source, afterwards read by the audio thread only.
class WavePlaybackFadeBuffer : public PlayerSource
{
public:
    explicit WavePlaybackFadeBuffer(PlaybackControllerListener *listener);

    /// Room for that many samples, which the caller fills.
    float *prepare(int sampleCount);

    bool readFrames(float *, int) override { return false; }
    bool render(float *buffer, int sampleCount, int frameCount) override;
    void onStreamFinished(int reason) override;
    WaveFormat *getFormat() override { return nullptr; }
    int getLatencyMs() override { return 0; }
    int getFramesPerBuffer() override { return 0; }

private:
    PlaybackControllerListener *m_listener;
    std::vector<float> m_samples;
    int m_delivered = 0;
};
