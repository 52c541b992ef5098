#pragma once

#include "audio/FadeController.h"
#include "audio/PlaybackControllerListener.h"
#include "audio/ReadAheadSource.h"
#include "audio/WavePlaybackFadeBuffer.h"
#include "core/AppEngineImplementation.h"
#include "foundation/Tickable.h"
#include "ranges/FrameRange.h"
#include "signal/LinearFit.h"

#include <QElapsedTimer>

#include <array>
#include <atomic>
#include <memory>
#include <thread>

class FileSession;
class PlaybackDataSource;
class SliderLabelPlayer;

namespace AppEngineStates
{

/// Plays a session. Between its sound and the output callback lies a read-ahead, so that the callback touches
/// nothing but memory. The ticks estimate the position from the time, since the output advances by whole buffers.
///
/// The engine's playback lock guards the fade controller; it is held for microseconds only.
class PlaybackFile final : public AppEngineState, public PlaybackControllerListener, public Tickable
{
public:
    explicit PlaybackFile(AppEngineImplementation &engine);
    ~PlaybackFile() override;

    /// What to play from the next enter() on.
    void choose(FileSession &session) { m_chosen = &session; }

    bool enter() override;
    void leave() override;
    void updateViews() override {}
    bool updateViewsNow() override { return false; }
    void tickNow() override;

    void play(bool) override { m_engine.stop(true, true); }
    void record() override { m_engine.startRecording(); }
    void rewindToStart() override { m_engine.navigation().moveToStart(true, true); }
    /// With the session that played, which another one may hide.
    void resumeAfterDeviceChange() override;
    void moveCursor(int frame, bool keepRange) override;
    void onCursorMoved(int frame, bool keepRange) override;
    void onCursorPlaced() override { restartFit(); }
    void fadeOutAndStop() override;
    void updatePlaybackVolume() override;
    void handlePlaybackEvent(int reason) override;

    /// The selection of the active session changed.
    void setPlayRange(const FrameRange &range);
    void applyLoopSetting();
    /// The sound that plays was filtered anew.
    void refreshSound();

    // Fade controller
    void onStopPlayback() override { m_stopFadeBegun = true; }
    void onFadeOutFinished() override;
    void onLoopRestart() override;
    void onOutputStopped(int reason) override;
    bool switchPlaybackSource(const WaveFormat &format) override;

    /// Of the engine timer: steps in while no frames are drawn.
    bool tick() override;

    /// What plays; null outside playback.
    FileSession *session() const { return m_session; }
    /// Where the sound will be then, also when it is repeated until there.
    int positionAfter(double seconds);

private:
    enum class Progress { Idle, Moved, Stopped };

    /// A session's sound, made ready for the callback.
    struct Sound {
        ReadAheadSource reader;
        PlaybackDataSource *source = nullptr;
        WaveFormat format;
        int sessionId = -1;
        int frameCount = 0;
        int fadeFrames = 0;
        FrameRange playRange;
    };

    Sound &current() { return m_sounds[static_cast<std::size_t>(m_current.load())]; }
    void load(Sound &sound, FileSession &session);
    /// Spectrum and pitch are averaged in the window whose position moves. The others measure at their cursor.
    void follow(FileSession &session);
    /// The notes of the session sound along if its options say so.
    void playLabels(FileSession &session);
    void prepareLoopStart();
    /// Under the playback lock. Allocates only when the sample rate changes.
    void configureController(Sound &sound);
    int controllerPosition();
    /// The position follows the output anew.
    void restartFit();
    /// Another session was activated during playback.
    void playOther(FileSession &session, int frame);
    Progress movePosition();
    void showPosition(int estimate, int position);
    void updateSessions(int position);
    void countTrouble();
    void reportTrouble();

    std::thread::id m_guiThread;
    FadeController m_controller{this};
    WavePlaybackFadeBuffer m_fadeBuffer{this};
    /// The second one takes the sound of another session that is activated during playback.
    std::array<Sound, 2> m_sounds;
    std::atomic<int> m_current{0};
    std::unique_ptr<SliderLabelPlayer> m_labelPlayer;
    FileSession *m_session = nullptr;
    FileSession *m_chosen = nullptr; ///< may be closed by now
    FrameRange m_playRange;
    int m_endFrame = 0; ///< the last that the head may show
    int m_meteredFrame = 0;
    bool m_stopping = false;
    /// The output is expected to run.
    std::atomic<bool> m_playing{false};
    // Set by the callback, read by the tick.
    std::atomic<bool> m_jumped{false};
    std::atomic<bool> m_stopFadeBegun{false};
    std::atomic<bool> m_resynchronise{false};
    std::atomic<bool> m_fitOutdated{false};
    bool m_endAnnounced = false;
    int m_missedFrames = 0;
    int m_lateBlocks = 0;
    LinearFit m_fit; ///< frames over seconds
    QElapsedTimer m_playClock;
    QElapsedTimer m_sinceTick;
};

} // namespace AppEngineStates
