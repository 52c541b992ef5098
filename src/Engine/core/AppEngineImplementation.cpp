// Construction, start, end, states and listeners of the engine.

#include "core/AppEngineImplementation.h"

#include "audio/PlayerBase.h"
#include "audio/PlayerListener.h"
#include "core/NullFilePlayer.h"
#include "core/PlaybackFile.h"
#include "core/Recording.h"
#include "core/RecordingStatusListener.h"
#include "devices/DeviceChangeListener.h"
#include "devices/DeviceSearch.h"
#include "devices/PortMixerInputVolumeControl.h"
#include "filemanager/FileManagerCreator.h"
#include "foundation/Logger.h"
#include "notes/FrequencyConverter.h"
#include "recording/InputLevelListener.h"
#include "recording/RecorderBase.h"
#include "session/FileSession.h"
#include "session/FileSessionOperations.h"
#include "tones/FormantPlayerBase.h"

#include <QScopeGuard>
#include <QScopedValueRollback>

AppEngineImplementation::AppEngineImplementation(AppEngine *owner)
    : facade(owner)
    , converterCache(&options)
    , peakCache(&options)
    , m_toneOutputs(toneDispatcher, deviceOptions, options, generatorOptions)
    , m_filePlayer(std::make_unique<NullFilePlayer>(deviceOptions, &m_playbackLock))
    , m_paneManager(this)
    , m_navigation(*this)
{
    FileManagerCreator::install();
    logMessage("AppEngine created");
    for (std::size_t index = 0; index < m_states.size(); ++index)
        m_states[index] = createAppEngineState(static_cast<int>(index), *this);
    m_recordingState = static_cast<AppEngineStates::Recording *>(m_states[AppEngineState::kRecording].get());
    m_playbackState = static_cast<AppEngineStates::PlaybackFile *>(m_states[AppEngineState::kPlaybackFile].get());
    m_currentState = m_states[AppEngineState::kWaiting].get();
    m_currentState->enter();
    m_stopClock.start();
}

AppEngineImplementation::~AppEngineImplementation()
{
    close();
    logMessage("AppEngine destroyed");
}

void AppEngineImplementation::close()
{
    shutdown(false);
    m_sessions.clear();
}

void AppEngineImplementation::startUp()
{
    deviceOptions.enumerateDevices(false);
    applyOptions();
    initialize();
}

void AppEngineImplementation::initialize()
{
    if (!m_devicesAwaited)
        openDevices();
    converterCache.trim(false);
    switchToState(AppEngineState::kWaiting);
    logMessage("initialized AppEngine");
}

void AppEngineImplementation::applyOptions()
{
    options.clearRateAndExtentDisplay();
    const bool levelKnown = options.logLevel >= Logger::NoLogging && options.logLevel <= Logger::Debug;
    Logger::instance().logLevel = levelKnown ? options.logLevel : static_cast<int>(Logger::Message);
    FrequencyConverter::instance().drawAmbitus = options.drawAmbitus;
    m_toneOutputs.updateTuningOffset();
    converterCache.applyOptions();
    const QString cacheFolder = QString::fromStdString(deviceOptions.recordingTempFolder);
    converterCache.setCacheFolder(cacheFolder);
    peakCache.setCacheFolder(cacheFolder);
    if (options.eggDisplaySettings.EggColorMap.empty())
        options.eggDisplaySettings.EggColorMap = "Blue-Dark Orange";
    if (options.eggDisplaySettings.DEggColorMap.empty())
        options.eggDisplaySettings.DEggColorMap = "Cherry";
    if (m_devicesAwaited) {
        if (!m_deviceSearch)
            m_deviceSearch = std::make_unique<DeviceSearch>(deviceOptions, m_logsDevices, [this] { waitForDevices(); });
    } else if (m_audioApi < 0) {
        applyAudioApi();
    } else if (m_audioApi != deviceOptions.audioAPI || m_announcedInput != deviceOptions.getInputDeviceName()) {
        // A running take goes on with the device that it began with.
        m_currentState->requestDeviceRescan();
    }
    openMidi(true);
    initializeAnalyzers();
}

void AppEngineImplementation::syncOptions()
{
    if (m_sessions.active())
        m_sessions.active()->prepareForPlayback();
    options.logLevel = Logger::instance().logLevel;
    options.drawAmbitus = FrequencyConverter::instance().drawAmbitus;
}

void AppEngineImplementation::setCacheFolder(const QString &folder)
{
    converterCache.setIndexPath(folder + "Cache.xml");
    peakCache.setIndexPath(folder + "pfCache.xml");
}

void AppEngineImplementation::setLanguageNoteNames(bool germanNames)
{
    FrequencyConverter &converter = FrequencyConverter::instance();
    if (converter.notation != FrequencyConverter::PianoKeys) {
        converter.setNotation(germanNames ? FrequencyConverter::Helmholtz : FrequencyConverter::Scientific);
        converter.rebuildTables();
    }
    // Numbers and titles have changed with any notation.
    CustomUIListener::notifyAll();
}

// End

void AppEngineImplementation::stopAll()
{
    if (m_stopped)
        return;
    m_stopped = true;
    ++m_deferrals;
    m_timer.stop();
    m_toneOutputs.setRecorder(nullptr);
    if (FormantPlayerBase *generator = m_toneOutputs.soundGenerator())
        generator->stopPlayback();
    stop(false, true);
    m_filePlayer->waitUntilStopped(PlayerBase::kStopLimitMs);
    if (FormantPlayerBase *generator = m_toneOutputs.soundGenerator())
        generator->player()->waitUntilStopped(PlayerBase::kStopLimitMs);
    forEachFileSession(FileSessionOperations::StopAllThreads());
}

void AppEngineImplementation::resumeAfterStopAll()
{
    if (!m_stopped || m_shutDown)
        return;
    m_stopped = false;
    --m_deferrals;
    m_toneOutputs.setRecorder(dynamic_cast<PlayerListener *>(m_recorder.get()));
    if (m_rescanPending)
        rescanDevices();
    else
        m_currentState->restartInputMonitoring();
    if (m_pendingUpdateLevel > 0 && !m_updatesSuspended)
        commitRequestedUpdate();
    updateViews();
}

void AppEngineImplementation::shutdown(bool verbose)
{
    if (m_shutDown)
        return;
    const auto report = [verbose](const char *text) {
        if (verbose)
            logMessage(text);
    };
    m_deviceSearch.reset();
    stopAll();
    m_monitoring = false;
    report("AppEngine: begin shutdown");
    stop(false, false);
    // Ends the level meter, which reads the recorder.
    m_currentState->leave();
    m_shutDown = true;

    m_filePlayer->setSource(nullptr);
    m_filePlayer = std::make_unique<NullFilePlayer>(deviceOptions, &m_playbackLock);
    m_recorder.reset();
    m_inputVolumeControl.reset();
    forEachFileSession(FileSessionOperations::CloseAllFiles());
    logMessage("AppEngine: stopped recording and playback");
    stopPlayingTones(true);
    report("AppEngine: stopped tone generator");
    m_toneOutputs.deletePlayers();
    report("AppEngine: stopped tone generator player");
    m_toneOutputs.closeMidi();
    report("AppEngine: stopped midi");
    report("AppEngine: finished shutdown");
}

// States

void AppEngineImplementation::switchToState(int index)
{
    AppEngineState *const next = m_states[static_cast<std::size_t>(index)].get();
    if (m_switching || next == m_currentState)
        return;
    const QScopedValueRollback<bool> switching(m_switching, true);

    AppEngineState *const previous = m_currentState;
    previous->leave();
    m_currentState = next;
    if (!next->enter()) {
        m_currentState = previous;
        previous->enter();
    }
}

void AppEngineImplementation::startTicks(Tickable *tickable, int intervalMs)
{
    m_timer.stop();
    m_timer.tickable = tickable;
    m_timer.start(intervalMs);
}

void AppEngineImplementation::stop(bool restartMonitoring, bool fadeOut)
{
    const bool wasWaiting = m_currentState->isWaiting();
    // What ends now is not reported to the state that plays.
    m_filePlayer->setEndReason(PlayerBase::kStoppedByEngine);
    if (fadeOut)
        m_currentState->fadeOutAndStop();
    else
        m_filePlayer->stop(true);
    {
        ++m_deferrals;
        const auto endDeferral = qScopeGuard([this] { --m_deferrals; });
        if (m_recorder)
            m_recorder->stop(false);
        switchToState(AppEngineState::kWaiting);
        // It would open streams again: too late when all has to stop.
        if (m_rescanPending && !m_switching && !m_stopped)
            rescanDevices();
    }
    if (!m_switching)
        m_recordingState->returnToInputDevice();
    if (isDeferred())
        return;
    if (!wasWaiting)
        updateViews();
    if (restartMonitoring && m_monitoring)
        m_currentState->restartInputMonitoring();
}

// Listeners

void AppEngineImplementation::notifyRecordingStatus(bool recording)
{
    recordingStatusListeners.call(
        [recording](RecordingStatusListener &listener) { listener.recordingStatusChanged(recording); });
}

void AppEngineImplementation::notifyInputLevel()
{
    levelMeter.setPeakHold(options.levelPeakHistorySecs);
    const float mean = levelMeter.getMean();
    const float peak = levelMeter.getPeak();
    inputLevelListeners.call([mean, peak](InputLevelListener &listener) { listener.inputLevelChanged(mean, peak); });
}

void AppEngineImplementation::notifyDevicesChanged()
{
    m_announcedInput = deviceOptions.getInputDeviceName();
    deviceChangeListeners.call([](DeviceChangeListener &listener) { listener.deviceChanged(); });
}
