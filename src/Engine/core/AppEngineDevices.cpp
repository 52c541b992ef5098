// The devices of the engine.

#include "audio/AudioFactories.h"
#include "audio/PlayerBase.h"
#include "audio/PlayerListener.h"
#include "core/AppEngine.h"
#include "core/AppEngineImplementation.h"
#include "core/PlaybackFile.h"
#include "core/Recording.h"
#include "core/Waiting.h"
#include "devices/DeviceSearch.h"
#include "devices/PortMixerInputVolumeControl.h"
#include "filemanager/RecordingDestination.h"
#include "foundation/Logger.h"
#include "recording/RecorderBase.h"
#include "recording/RecorderClient.h"
#include "session/FileSession.h"
#include "session/FileSessionOperations.h"
#include "soundservers/PulseServer.h"
#include "spectrogram/FreqViewModelInput.h"
#include "system/UserNotice.h"

#include <QCoreApplication>

#include <algorithm>

namespace
{
/// The list was read anew. Another choice alone says nothing: a device that comes back is chosen again.
void reportIfRemoved(const QString &name, const QString &key, const DeviceList &devices)
{
    const bool listed =
        std::any_of(devices.begin(), devices.end(), [&key](const auto &device) { return device->key() == key; });
    if (!name.isEmpty() && !listed)
        notifyUser(QCoreApplication::translate("AppEngine", "The audio device \"%1\" has been removed.").arg(name));
}

/// What the loudspeakers play, recorded as long as the sound server offers nothing else: nobody misses it.
bool isStandIn(const DeviceOptionsManager &options)
{
    const DeviceInfo *const input = options.getInputDevice();
    return input && isPulseMonitor(input->deviceUid) && input->plainName() != options.inputDevice;
}

/// Empty outside the list.
QString keyAt(const DeviceList &devices, int index)
{
    return index >= 0 && index < static_cast<int>(devices.size()) ? devices[static_cast<std::size_t>(index)]->key()
                                                                  : QString();
}

/// Tells everybody who shows the volume, whichever window that is.
struct VolumeNotices : VolumeControlListener {
    void inputVolumeHasChanged() override { FileSessionManager::notifyVolumeChanged(true); }
    void outputVolumeHasChanged() override { FileSessionManager::notifyVolumeChanged(false); }
};
} // namespace

void AppEngineImplementation::searchDevicesInBackground(bool log)
{
    m_logsDevices = log;
    m_devicesAwaited = true;
    deviceOptions.enumeratesWhenLoaded = false;
}

void AppEngineImplementation::waitForDevices()
{
    if (!m_deviceSearch || m_shutDown)
        return;
    m_deviceSearch->takeInto(deviceOptions);
    m_deviceSearch.reset();
    m_devicesAwaited = false;
    deviceOptions.enumeratesWhenLoaded = true;
    openDevices();
    m_currentState->restartInputMonitoring();
}

void AppEngineImplementation::openDevices()
{
    if (m_audioApi < 0)
        applyAudioApi();
    openMidi(true);
    createInputVolumeControl();
    notifyDevicesChanged();
    deviceOptions.buildInputFormatLists(*m_recorder);
}

void AppEngineImplementation::openMidi(bool force)
{
    if (!m_devicesAwaited)
        m_toneOutputs.openMidi(force);
}

void AppEngineImplementation::applyAudioApi()
{
    m_audioApi = deviceOptions.audioAPI;
    recreatePlayers();
    recreateRecorder();
}

void AppEngineImplementation::recreatePlayers()
{
    m_filePlayer.reset();
    m_toneOutputs.recreatePlayers();
    m_filePlayer = createPlayer(deviceOptions, &m_playbackLock, 0, 0);
}

void AppEngineImplementation::recreateRecorder()
{
    m_toneOutputs.setRecorder(nullptr);
    RecorderClient *client = static_cast<AppEngineStates::Waiting *>(m_states[AppEngineState::kWaiting].get());
    bool quiet = false;
    if (m_recorder) {
        m_recorder->stop(false);
        client = m_recorder->client();
        quiet = m_recorder->isQuiet();
    }
    m_recorder.reset();
    m_recorder = createRecorder(deviceOptions, options);
    m_recordsTones = deviceOptions.isToneGeneratorInput();
    m_recorder->setClient(client);
    m_recorder->setQuiet(quiet);
    deviceOptions.negotiateInputFormat(*m_recorder);
    m_toneOutputs.setRecorder(dynamic_cast<PlayerListener *>(m_recorder.get()));
}

void AppEngineImplementation::createInputVolumeControl()
{
    if (!FileSessionManager::mainAppWindow() || m_devicesAwaited)
        return;
    static VolumeNotices notices;
    m_inputVolumeControl.reset();
    m_inputVolumeControl = createPortMixerInputVolumeControl(deviceOptions, true, &notices);
    m_inputVolumeControl->MixerInit();
}

void AppEngineImplementation::stopPlayingTones(bool now)
{
    forEachFileSession(FileSessionOperations::SetPlaySelectedFrequencies(false));
    toneDispatcher.silenceAll(now);
}

void AppEngineImplementation::reopenMidi()
{
    waitForDevices();
    stop(true, true);
    m_toneOutputs.stopStreams();
    m_toneOutputs.closeMidiOutput();
    notifyDevicesChanged();
    m_toneOutputs.openMidi(false);
}

int AppEngineImplementation::setInputDevice(int index)
{
    waitForDevices();
    if (index == deviceOptions.getInputDeviceIndex())
        return index;
    const DeviceList &inputs = deviceOptions.inputDevices;
    const QString chosen = keyAt(inputs, index);
    AppEngineState *const state = m_currentState;
    stop(false, true);
    // A search for devices may have waited for that, and changed the list.
    if (keyAt(inputs, index) != chosen) {
        const auto found = std::find_if(inputs.begin(), inputs.end(),
                                        [&chosen](const auto &device) { return device->key() == chosen; });
        index = static_cast<int>(found - inputs.begin());
    }
    const QString oldName = deviceOptions.getInputDeviceName();
    deviceOptions.selectInputDevice(index);
    const bool kindChanged = m_recordsTones != deviceOptions.isToneGeneratorInput();
    logMessage(
        QStringLiteral("Changing input device from '%1' to '%2'").arg(oldName, deviceOptions.getInputDeviceName()));
    if (kindChanged) {
        m_toneOutputs.closeMidiOutput();
        recreateRecorder();
    }
    deviceOptions.buildInputFormatLists(*m_recorder);
    deviceOptions.negotiateInputFormat(*m_recorder);
    if (m_inputVolumeControl) {
        m_inputVolumeControl->closeMixer();
        m_inputVolumeControl->MixerInit();
    }
    notifyDevicesChanged();
    if (kindChanged)
        m_toneOutputs.openMidi(false);
    state->resumeAfterDeviceChange();
    return deviceOptions.getInputDeviceIndex();
}

void AppEngineImplementation::borrowInputDevice(int index)
{
    const QString chosen = deviceOptions.inputDevice;
    const std::string chosenUid = deviceOptions.inputDeviceUid;
    setInputDevice(index);
    deviceOptions.inputDevice = chosen;
    deviceOptions.inputDeviceUid = chosenUid;
}

void AppEngineImplementation::processDeviceChange()
{
    waitForDevices();
    logMessage("Device Change: Number of audio devices has changed. ScanPaDeviceList returned -2");
    // A device that comes or goes does not end a take or playback on another one.
    if (m_recordingState->session() && !m_recorder->isDeviceListed()) {
        onDeviceLost(true);
        stop(true, true);
    } else {
        m_currentState->requestDeviceRescan();
    }
}

void AppEngineImplementation::onDeviceLost(bool input)
{
    m_rescanPending = true;
    if (input)
        silentInput = deviceOptions.getInputDeviceName();
    if (m_lossTold)
        return;
    m_lossTold = true;
    const QString name = input ? deviceOptions.getInputDeviceName() : deviceOptions.getOutputDeviceName();
    notifyUser((input
                    ? QCoreApplication::translate("AppEngine", "The recording device \"%1\" does not respond any more.")
                    : QCoreApplication::translate("AppEngine", "The playback device \"%1\" does not respond any more."))
                   .arg(name));
}

void AppEngineImplementation::rescanDevices()
{
    if (m_shutDown)
        return;
    logMessage("rescannning devices");
    const QString oldInput = isStandIn(deviceOptions) ? QString() : deviceOptions.getInputDeviceName();
    const QString oldInputKey = keyAt(deviceOptions.inputDevices, deviceOptions.inputDeviceIndex);
    const QString oldOutput = deviceOptions.getOutputDeviceName();
    const QString oldOutputKey = keyAt(deviceOptions.outputDevices, deviceOptions.outputDeviceIndex);
    m_rescanPending = false;
    stop(false, false);
    if (m_inputVolumeControl)
        m_inputVolumeControl->closeMixer();
    // New devices are only found by an interface without open streams.
    m_filePlayer->stop(true);
    m_toneOutputs.stopStreams();
    // Another interface names the same devices otherwise.
    const bool sameInterface = deviceOptions.audioAPI == m_audioApi;
    if (!sameInterface)
        applyAudioApi();
    RecorderBase::resetMissingDeviceWarning();
    deviceOptions.enumerateDevices(true);
    if (m_recordsTones != deviceOptions.isToneGeneratorInput())
        recreateRecorder();
    deviceOptions.buildInputFormatLists(*m_recorder);
    deviceOptions.negotiateInputFormat(*m_recorder);
    m_toneOutputs.openMidi(false);
    if (m_inputVolumeControl)
        m_inputVolumeControl->MixerInit();
    if (sameInterface && !m_lossTold) {
        reportIfRemoved(oldInput, oldInputKey, deviceOptions.inputDevices);
        reportIfRemoved(oldOutput, oldOutputKey, deviceOptions.outputDevices);
    }
    m_lossTold = false;
    notifyDevicesChanged();
    m_currentState->restartInputMonitoring();
}

void AppEngineImplementation::updateDeviceFormat(DeviceOptionsManager &source)
{
    waitForDevices();
    if (source.inputSamplingRate2 != deviceOptions.inputSamplingRate2 ||
        source.getInputChannelCount() != deviceOptions.getInputChannelCount())
        source.negotiateInputFormat(*m_recorder);
    deviceOptions.inputSamplingRate2 = source.inputSamplingRate2;
    deviceOptions.inputChannelFormat3 = source.inputChannelFormat3;
    deviceOptions.inputBitDepthType = source.inputBitDepthType;
}

AudioStreamFormat *AppEngineImplementation::deviceFormat()
{
    const int channelFormat = deviceOptions.getInputChannelFormat();
    m_deviceFormat.set(deviceOptions.getInputSampleRate(), deviceOptions.getInputBitDepthType(),
                       channelCountForChannelFormat(channelFormat), channelFormat);
    return &m_deviceFormat;
}

AudioStreamFormat *AppEngineImplementation::getAudioFormat(bool forRecording)
{
    const FileSession *const session = forRecording             ? findFileSessionForRecording()
                                       : hasActiveFileSession() ? m_sessions.active()
                                                                : nullptr;
    return session && session->getFileManager()->getNumFrames() > 0 ? session->getFileManager()->getFileFormat()
                                                                    : deviceFormat();
}

bool AppEngineImplementation::setChannelType(int type)
{
    if (!hasActiveFileSession())
        return false;
    const FileSession *const played = m_playbackState->session();
    const bool playsBeside = played && played->getImplementation() != m_sessions.active()->getImplementation();
    if (playsBeside || isRecordingBeside(m_sessions.active()))
        return m_sessions.active()->setChannelType(type);
    AppEngineState *const state = m_currentState;
    stop(false, false);
    const bool changed = m_sessions.active()->setChannelType(type);
    state->resumeAfterDeviceChange();
    return changed;
}

void AppEngineImplementation::setPlaybackVolume(float volume)
{
    deviceOptions.playbackVolume = volume;
    m_currentState->updatePlaybackVolume();
    m_toneOutputs.applyVolume();
    FileSessionManager::notifyVolumeChanged(false);
}

void AppEngineImplementation::setLoopPlayback(bool loopSelection, bool loopEntireFile)
{
    options.loopSelection = loopSelection;
    options.loopEntireFile = loopEntireFile;
    if (m_sessions.active())
        m_sessions.active()->getFreqViewModelInput()->loopSelection = loopSelection;
    m_playbackState->applyLoopSetting();
}

// As the rest of the program asks for them

void AppEngine::openMidi(bool force)
{
    m_implementation->openMidi(force);
}

void AppEngine::refreshMidi()
{
    m_implementation->openMidi(false);
}

void AppEngine::reopenMidi()
{
    m_implementation->reopenMidi();
}

void AppEngine::processDeviceChange()
{
    m_implementation->processDeviceChange();
}

void AppEngine::createInputVolumeControl()
{
    m_implementation->createInputVolumeControl();
}

int AppEngine::setInputDevice(int index)
{
    return m_implementation->setInputDevice(index);
}

void AppEngine::updateDeviceFormat(DeviceOptionsManager &source)
{
    m_implementation->updateDeviceFormat(source);
}

AudioStreamFormat *AppEngine::getAudioFormat(bool forRecording)
{
    return m_implementation->getAudioFormat(forRecording);
}

bool AppEngine::setChannelType(int type)
{
    return m_implementation->setChannelType(type);
}

void AppEngine::setPlaybackVolume(float volume)
{
    m_implementation->setPlaybackVolume(volume);
}

void AppEngine::setLoopPlayback(bool loopSelection, bool loopEntireFile)
{
    m_implementation->setLoopPlayback(loopSelection, loopEntireFile);
}
