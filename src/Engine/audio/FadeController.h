#pragma once

#include "audio/FadeRampBuffer.h"
#include "audio/PlayerSource.h"
#include "devices/AudioStreamFormat.h"
#include "ranges/FrameRange.h"

#include <algorithm>
#include <array>

class PlaybackControllerListener;
class PlaybackDataSource;

/// Plays a data source without clicks: every start, jump, loop and stop runs through a fade-out and a fade-in.
/// A short queue of fade jobs lies over the samples read from the source; the controller queues the fades at
/// the end of the play range and of the source by itself.
///
/// render() runs on the audio output thread with the player's lock held. The owner holds the same lock around
/// every other call. Nothing here locks, allocates or logs after setFadeLength().
class FadeController : public PlayerSource
{
public:
    /// The listener is not owned.
    explicit FadeController(PlaybackControllerListener *listener);

    /// Not owned.
    void setSource(PlaybackDataSource *source) { m_source = source; }
    /// Format, latency and buffer size that the player asks for.
    void setSourceFormat(const WaveFormat &format, int latencyMs, int framesPerBuffer);
    /// Frames of one fade. Forgets the play range.
    void setFadeLength(int frames);
    /// Length of the source.
    void setTotalFrames(int frames) { m_totalFrames = frames; }
    /// Frames to play; an empty range stands for the whole source.
    void setPlayRange(const FrameRange &range);
    void setLoop(bool loop) { m_loop = loop; }
    /// Linear gain; values of 1 and above change nothing.
    void setGain(float gain) { m_gain = gain; }
    /// The id of the sound that plays, and the id that it changes to when it loops (-1: it stays).
    void setSourceIds(int current, int next = -1);

    /// Drops every job and plays from the position, or from frame 0, with a fade-in.
    void start(bool fromZero);
    /// Goes on after switchPlaybackSource() asked for a new output stream.
    void enable() { m_enabled = true; }
    /// Fades out, then plays the source with that id from a frame on.
    void seekTo(int frame, int sourceId);
    /// Ends the playback with a fade-out; answers how many frames are left until silence.
    int queueStopFade();

    bool isEnabled() const { return m_enabled; }
    /// The frame that the output has reached.
    int position() const { return m_position; }
    int currentSourceId() const { return m_currentSourceId; }
    const WaveFormat &format() const { return m_format; }

    bool readFrames(float *, int) override { return false; }
    bool render(float *buffer, int sampleCount, int frameCount) override;
    void onStreamFinished(int reason) override;
    WaveFormat *getFormat() override { return &m_format; }
    int getLatencyMs() override { return m_latencyMs; }
    int getFramesPerBuffer() override { return m_framesPerBuffer; }

private:
    enum class JobType { NoFading, FadeIn, FadeOut, FadeOutAndStop, StopPlaybackAndFadeOut };

    struct FadeJob {
        JobType type = JobType::NoFading;
        /// Frames still to play.
        int remaining = 0;
        /// Gain of the next frame.
        int rampIndex = 0;
        /// A fade-in begins reading there; any other job goes there when it ends. -1: none.
        int targetFrame = -1;
        /// The source that a fade-in belongs to; -1: the present one.
        int sourceId = -1;
        bool begun = false;

        bool isFadeOut() const { return type >= JobType::FadeOut; }
    };

    void push(const FadeJob &job);
    void popFront();
    void dropWaitingJobs();
    void pushFadeIn(int frame, int sourceId);
    FrameRange sourceFadeWindow() const { return {std::max(0, m_totalFrames - m_ramp.length()), m_totalFrames}; }
    bool queueEndFade(const FrameRange &reading, const FrameRange &window, int target);
    bool renderJobs(float *buffer, int frameCount);
    bool readSource(float *buffer, int frameCount);
    void begin(FadeJob &job);
    /// True when the job has ended.
    bool advance(FadeJob &job, int frames);

    PlaybackControllerListener *m_listener;
    PlaybackDataSource *m_source = nullptr;
    FadeRampBuffer m_ramp;
    /// At most one job in progress, a fade-out and a fade-in, and the three of an end fade.
    std::array<FadeJob, 8> m_jobs;
    int m_jobCount = 0;

    FrameRange m_playRange;
    FrameRange m_rangeFadeWindow;
    int m_totalFrames = 0;
    bool m_loop = false;

    int m_currentSourceId = -1;
    int m_nextSourceId = -1;
    int m_position = 0;
    /// Where the next read begins.
    int m_readPosition = 0;
    bool m_enabled = false;
    /// The position follows the reads.
    bool m_tracking = true;
    /// Faded out: a stop or jump needs no further fade-out.
    bool m_silent = true;

    WaveFormat m_format;
    int m_latencyMs = 0;
    int m_framesPerBuffer = 0;
    float m_gain = 1.0f;
};
