#pragma once

class PlayerBase;

/// Hears what output players play.
class PlayerListener
{
public:
    /// The player whose buffers are wanted. GUI thread.
    virtual void setSourcePlayer(PlayerBase *player) = 0;
    /// Audio thread, under the player's lock; the bounds of PlayerSource::render hold.
    virtual void onBufferPlayed(PlayerBase *player, const float *buffer, int sampleCount, int frameCount) = 0;

protected:
    ~PlayerListener() = default;
};
