#pragma once

struct WaveFormat;

/// What a fade controller reports. Called on the audio output thread with the player's lock held:
/// set flags, and leave files, widgets and the log alone.
class PlaybackControllerListener
{
public:
    /// A fade-out that ends the playback has begun.
    virtual void onStopPlayback() = 0;
    /// A fade-out has reached silence.
    virtual void onFadeOutFinished() = 0;
    /// The position went back to the start of the play range.
    virtual void onLoopRestart() = 0;
    /// The output has ended; the reasons are those of PlayerBase.
    virtual void onOutputStopped(int reason) = 0;
    /// The next sound comes from another source, whose id is the controller's next source.
    /// The format is the one played until now. True: the output stream has to be opened again.
    virtual bool switchPlaybackSource(const WaveFormat &format) = 0;

protected:
    ~PlaybackControllerListener() = default;
};
