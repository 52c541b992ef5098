#pragma once

#include <memory>

class AppEngineImplementation;

/// What the engine is doing now: waiting, recording or playing. The engine asks its current state whenever the
/// answer to a command depends on that. The defaults are those of a state that the command does not concern.
/// GUI thread only.
class AppEngineState
{
public:
    enum Index { kWaiting = 0, kRecording = 1, kPlaybackFile = 2 };

    explicit AppEngineState(AppEngineImplementation &engine)
        : m_engine(engine)
    {
    }
    virtual ~AppEngineState() = default;
    AppEngineState(const AppEngineState &) = delete;
    AppEngineState &operator=(const AppEngineState &) = delete;

    /// False: the state cannot begin, and the one before goes on.
    virtual bool enter() = 0;
    virtual void leave() {}

    /// Lets every session show what changed. Nothing while the state's own ticks do that.
    virtual void updateViews();
    /// False when updates are deferred.
    virtual bool updateViewsNow();
    /// One step of the running state, after a frame of the OpenGL window.
    virtual void tickNow() {}
    /// An animation has begun and needs steps.
    virtual void startTickTimer() {}

    // Commands
    virtual void play(bool stopWhenBusy) { (void)stopWhenBusy; }
    virtual void record() {}
    /// All that sounds live.
    virtual void stopTones();
    virtual void stopRecording() {}
    virtual void rewindToStart() {}
    virtual void forwardToEnd();
    /// Goes on with what was interrupted to change a device or a format.
    virtual void resumeAfterDeviceChange() {}
    virtual void requestDeviceRescan();

    // Input monitoring
    virtual void restartInputMonitoring() {}
    virtual void startLevelMeter() {}

    // Cursor
    virtual bool canMoveCursor() const { return true; }
    virtual bool allowsSelection() const { return true; }
    virtual void moveCursor(int /*frame*/, bool /*keepRange*/) {}
    /// The cursor has been set. keepRange: the views do not scroll along with the playback then.
    virtual void onCursorMoved(int /*frame*/, bool /*keepRange*/) {}
    /// An animation has brought the cursor to its place. No state needs the argument.
    virtual void onCursorPlaced();

    // Playback
    virtual void fadeOutAndStop() {}
    virtual void updatePlaybackVolume() {}
    /// The reasons are those of PlayerBase.
    virtual void handlePlaybackEvent(int reason) { (void)reason; }

    virtual bool isWaiting() const { return false; }
    virtual bool isRecording() const { return false; }
    virtual bool isRecordingToneGenerator() const { return false; }

protected:
    AppEngineImplementation &m_engine;
};

/// Null for an unknown index.
std::unique_ptr<AppEngineState> createAppEngineState(int index, AppEngineImplementation &engine);
