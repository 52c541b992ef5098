#pragma once

#include "core/AppEngineImplementation.h"
#include "devices/AudioStreamFormat.h"
#include "foundation/Tickable.h"
#include "recording/DeliveryClock.h"
#include "recording/RecorderClient.h"
#include "recording/RecordingRing.h"

#include <QElapsedTimer>

#include <vector>

class FileSession;

namespace AppEngineStates
{

/// A take. The input callback only copies bytes into a ring; the ticks write them to the document, measure the level
/// and move the views. The ring holds a minute, so that nothing the GUI thread does meanwhile can lose sound.
class Recording final : public AppEngineState, public RecorderClient, public Tickable
{
public:
    using AppEngineState::AppEngineState;

    bool enter() override;
    /// Writes what has arrived since the last tick and makes the take undoable.
    void leave() override;
    void updateViews() override {}
    bool updateViewsNow() override { return false; }
    void tickNow() override;

    void play(bool stopWhenBusy) override;
    void record() override;
    void stopRecording() override { m_engine.stop(true, true); }
    void rewindToStart() override { m_engine.navigation().showFromCursor(); }
    void forwardToEnd() override { m_engine.navigation().followCursor(); }
    /// Where the take was, whatever is in front.
    void resumeAfterDeviceChange() override;
    bool canMoveCursor() const override { return false; }
    void onCursorPlaced() override;
    bool isRecording() const override { return true; }
    bool isRecordingToneGenerator() const override { return m_engine.deviceOptions.isToneGeneratorInput(); }

    void onRecordedData(const void *bytes, unsigned byteCount) override;
    /// Exactly what the document writes.
    AudioStreamFormat *getRecordingFormat() override;

    /// Of the engine timer: steps in while no frames are drawn.
    bool tick() override;

    /// Where the take is written; null outside a take.
    FileSession *session() const { return m_session; }
    /// Another window of the document follows the take from now on.
    void continueIn(FileSession &window);
    static constexpr int kKeepsInputDevice = -2;
    /// The input to return to when a take of the tone generator ends; -1: to none.
    void setReturnInputDevice(int index) { m_returnInputDevice = index; }
    /// After such a take.
    void returnToInputDevice();

private:
    bool prepareTake();
    /// False: not everything could be written.
    bool writeInput();
    void growViews(int documentLength, int framesWritten);
    /// Between two blocks of input the head moves on by the time that has passed.
    void extrapolateHead();
    /// Whether the take cannot go on; tells the user why.
    bool isTakeBroken(bool written);
    /// Frame numbers end after half a day; tells the user.
    bool isDocumentFull();
    void countLosses();
    void reportLosses();
    /// The take begins again; earlier ones stay.
    void restartRecording();

    RecordingRing m_input;
    DeliveryClock m_delivery;
    std::vector<char> m_bytes;
    std::vector<float> m_samples;
    AudioStreamFormat m_format;
    FileSession *m_session = nullptr;
    FileSession *m_lastSession = nullptr; ///< of the take that ended last; it may be gone
    int m_startFrame = 0;
    int m_recordedLength = 0;
    int m_autoClearLength = 0; ///< frames; 0 off
    int m_returnInputDevice = kKeepsInputDevice;
    bool m_failed = false; ///< nothing more can be written
    int m_lateBlocks = 0;
    qint64 m_lostBytes = 0;
    QElapsedTimer m_sinceTick;
};

} // namespace AppEngineStates
