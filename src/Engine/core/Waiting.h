#pragma once

#include "core/AppEngineImplementation.h"
#include "devices/AudioStreamFormat.h"
#include "filemanager/FileManagerPolicy.h"
#include "foundation/Tickable.h"
#include "recording/RecorderClient.h"
#include "recording/RecordingRing.h"

#include <QElapsedTimer>
#include <QTimer>

#include <vector>

namespace AppEngineStates
{

/// Neither recording nor playing a file. Moves the animations of the sessions and measures the input level.
class Waiting final : public AppEngineState, public RecorderClient, public Tickable
{
public:
    explicit Waiting(AppEngineImplementation &engine);

    bool enter() override;
    void leave() override;
    void startTickTimer() override;

    void play(bool stopWhenBusy) override;
    void record() override { m_engine.startRecording(); }
    void rewindToStart() override { m_engine.navigation().moveToStart(true, true); }
    void resumeAfterDeviceChange() override { restartInputMonitoring(); }
    void requestDeviceRescan() override { m_engine.rescanDevices(); }
    void moveCursor(int frame, bool) override { m_engine.navigation().setCursorPosition(frame, false, false); }
    bool isWaiting() const override { return true; }

    /// The level meter starts a second later, so that quick commands do not open the input in vain.
    void restartInputMonitoring() override;
    void startLevelMeter() override;

    // The input runs in the format of the device options.
    void onRecordedData(const void *bytes, unsigned byteCount) override { m_input.write(bytes, byteCount); }
    AudioStreamFormat *getRecordingFormat() override;

    /// Advances the animations.
    bool tick() override;

private:
    void stopLevelMeter();
    void measureLevel();

    QTimer m_levelTimer;
    QElapsedTimer m_silence; ///< runs while the input looks lost
    RecordingRing m_input;
    AudioStreamFormat m_format; ///< of the open input
    FileManagerPolicy m_policy;
    std::vector<char> m_bytes;
    std::vector<float> m_samples;
};

} // namespace AppEngineStates
