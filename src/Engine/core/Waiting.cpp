#include "core/Waiting.h"

#include "foundation/Logger.h"
#include "interfaces/StatusbarHost.h"
#include "recording/RecorderBase.h"
#include "session/Animation.h"
#include "session/FileSession.h"
#include "session/FileSessionOperations.h"

namespace
{
constexpr int kAnimationIntervalMs = 5;
constexpr int kLevelIntervalMs = 50;
constexpr int kInputSeconds = 5;
/// Nobody records: a message box may wait until the device is surely gone and the machine not only busy.
constexpr int kIdleLossMs = 6000;
/// Playback that has just ended does not begin again by the key press that ended it.
constexpr int kPlayPauseMs = 80;
} // namespace

namespace AppEngineStates
{

Waiting::Waiting(AppEngineImplementation &engine)
    : AppEngineState(engine)
{
    QObject::connect(&m_levelTimer, &QTimer::timeout, &m_levelTimer, [this] { measureLevel(); });
}

bool Waiting::enter()
{
    stopLevelMeter();
    if (RecorderBase *recorder = m_engine.recorder())
        recorder->setClient(this);
    if (m_engine.hasActiveFileSession())
        m_engine.forEachFileSession(FileSessionOperations::SetUseHoverCursor());
    return true;
}

void Waiting::leave()
{
    stopLevelMeter();
    m_engine.stopTicks();
    if (FileSessionManager::MainAppWindow *window = FileSessionManager::mainAppWindow())
        window->stopUpdateTimer();
    if (StatusbarHost *statusbar = StatusbarHost::instance())
        statusbar->clearCursorInfo(true);
}

void Waiting::startTickTimer()
{
    m_engine.startTicks(this, kAnimationIntervalMs);
}

bool Waiting::tick()
{
    if (!m_engine.hasActiveFileSession())
        return false;
    bool more = false;
    for (FileSession *session : m_engine.sessions().byActivation()) {
        if (m_engine.sessions().contains(session) && session->getAnimation()->isRunning())
            more = session->getAnimation()->tick() || more;
    }
    return more;
}

// Commands

void Waiting::play(bool)
{
    if (m_engine.stopClock().elapsed() >= kPlayPauseMs)
        m_engine.startPlayback(0);
}

// Level meter

void Waiting::stopLevelMeter()
{
    m_levelTimer.stop();
    if (RecorderBase *recorder = m_engine.recorder())
        recorder->stop(false);
}

void Waiting::restartInputMonitoring()
{
    stopLevelMeter();
    FileSessionManager::MainAppWindow *const window = FileSessionManager::mainAppWindow();
    if (window && m_engine.options.enableLevelMeter && m_engine.isMonitoringEnabled())
        window->startUpdateTimer();
}

void Waiting::startLevelMeter()
{
    RecorderBase *const recorder = m_engine.recorder();
    if (!recorder || !m_engine.options.enableLevelMeter || m_engine.inputLevelListeners.empty() ||
        !m_engine.deviceOptions.getInputDevice())
        return;
    logMessage("starting level meter");
    stopLevelMeter();
    const AudioStreamFormat format = *getRecordingFormat();
    m_policy = FileManagerPolicy(format.bitDepthType, format.channelFormat);
    m_input.reset(static_cast<std::size_t>(kInputSeconds) * static_cast<std::size_t>(format.sampleRate) *
                  static_cast<std::size_t>(format.getFrameSize()));
    m_silence.invalidate();
    if (recorder->startRecording())
        m_levelTimer.start(kLevelIntervalMs);
}

AudioStreamFormat *Waiting::getRecordingFormat()
{
    m_format = *m_engine.deviceFormat();
    if (m_engine.deviceOptions.isToneGeneratorInput())
        m_format.bitDepthType = BitDepth::Float32;
    return &m_format;
}

void Waiting::measureLevel()
{
    if (!m_engine.recorder()->health().isDeviceLost()) {
        m_silence.invalidate();
    } else if (!m_silence.isValid()) {
        m_silence.start();
    } else if (m_silence.elapsed() >= kIdleLossMs &&
               m_engine.silentInput != m_engine.deviceOptions.getInputDeviceName()) {
        m_engine.onDeviceLost(true);
        m_engine.stop(true, false);
        return;
    }
    m_bytes.clear();
    const int frames = m_policy.bytesToFrames(static_cast<int>(m_input.readAll(m_bytes)));
    if (frames == 0 || !m_engine.options.enableLevelMeter)
        return;
    m_engine.silentInput.clear();
    m_samples.resize(static_cast<std::size_t>(frames));
    m_policy.toFloat(m_bytes.data(), m_samples.data(), frames);
    m_engine.levelMeter.addSamples(m_samples.data(), frames, m_format.sampleRate);
    m_engine.notifyInputLevel();
}

} // namespace AppEngineStates
