#pragma once

#include "colours/CustomUIListener.h"
#include "core/AppEngineState.h"
#include "core/FileSessionList.h"
#include "core/TimeNavigation.h"
#include "core/ToneOutputs.h"
#include "devices/AudioStreamFormat.h"
#include "devices/DeviceOptionsManager.h"
#include "filemanager/PeakFileCache.h"
#include "foundation/ListenerList.h"
#include "interfaces/FileSessionManager.h"
#include "media/FileConverterCache.h"
#include "notes/LinLogConverter.h"
#include "notes/ToneDispatcher.h"
#include "options/ExportDataOptions.h"
#include "options/SorvaneGraphOptions.h"
#include "panes/MdiPaneManager.h"
#include "recording/InputLevelMeter.h"
#include "schemas/IPAChartData.h"
#include "schemas/ImageExportOptions.h"
#include "session/SessionEngine.h"
#include "session/Timer.h"
#include "sliders/SliderData.h"
#include "sliders/SliderDataCache.h"
#include "tones/ToneGeneratorOptions.h"

#include <QDeadlineTimer>
#include <QElapsedTimer>
#include <QMutex>

#include <array>
#include <functional>
#include <memory>

class AppEngine;
class AppEngineListener;
class DeviceChangeListener;
class DeviceSearch;
class FileMarkerListener;
class InputLevelListener;
class MainApp;
class PlayerBase;
class PortMixerInputVolumeControl;
class RecorderBase;
class RecordingStatusListener;
class Tickable;

namespace AppEngineStates
{
class PlaybackFile;
class Recording;
} // namespace AppEngineStates

/// The audio engine behind the facade: owns the options, devices, caches and open sessions, and is always in one of
/// three states. The operations that AppEngine names are described there. Runs without a main window.
///
/// GUI thread only. Other threads see the playback lock, the input rings of the states, and what the players hold.
class AppEngineImplementation final : public FileSessionManagerBase
{
public:
    explicit AppEngineImplementation(AppEngine *facade);
    ~AppEngineImplementation() override;
    AppEngineImplementation(const AppEngineImplementation &) = delete;
    AppEngineImplementation &operator=(const AppEngineImplementation &) = delete;

    // Lifetime
    /// Everything that a program without the application's own start sequence needs.
    void startUp();
    void initialize();
    void shutdown(bool verbose);
    /// Also deletes the sessions, which still look into the engine then.
    void close();
    void stopAll();
    bool isStopped() const { return m_stopped; }
    void resumeAfterStopAll();
    void applyOptions();
    void syncOptions();
    void setCacheFolder(const QString &folder);
    void setLanguageNoteNames(bool germanNames);

    // States
    void switchToState(int index);
    void stop(bool restartMonitoring, bool fadeOut);
    void stopDocument(FileSession *session);
    void stopForChangeOf(const FileSession *session);
    bool isRecordingBeside(const FileSession *session) const;
    bool showTakeBeside();
    void stopSoundGenerator();
    void stopGeneratedSound();
    AppEngineState *currentState() const { return m_currentState; }
    AppEngineStates::PlaybackFile &playbackState() const { return *m_playbackState; }
    /// While true, nothing is updated or committed.
    bool isDeferred() const { return m_deferrals > 0; }

    // Transport
    void startRecording();
    /// Null plays the active session.
    void startPlayback(int mode, FileSession *session = nullptr);
    void restoreState(AppEngineState *state);
    void toggleToneGeneratorRecording();
    void startInputMonitoring();
    bool isMonitoringEnabled() const { return m_monitoring; }
    void playSelectedTones();
    void stopPlayingTones(bool now);
    void deselectAllTones();
    void startSoundGenerator();
    float getCurrentSliderFrequency() const;

    // Devices
    void searchDevicesInBackground(bool log);
    /// To be called by whatever needs devices, for which the start may still be looking.
    void waitForDevices();
    /// Does nothing before the devices are known.
    void openMidi(bool force);
    int setInputDevice(int index);
    /// For a single take. The user's choice stays stored.
    void borrowInputDevice(int index);
    void reopenMidi();
    void processDeviceChange();
    void rescanDevices();
    /// The device in use does not answer any more: tells the user; the next stop lists the devices again.
    void onDeviceLost(bool input);
    /// The next stop rescans.
    void requestRescan() { m_rescanPending = true; }
    void updateDeviceFormat(DeviceOptionsManager &source);
    void createInputVolumeControl();
    AudioStreamFormat *getAudioFormat(bool forRecording);
    /// From the device options.
    AudioStreamFormat *deviceFormat();
    bool setChannelType(int type);
    void setPlaybackVolume(float volume);
    void setLoopPlayback(bool loopSelection, bool loopEntireFile);

    // File sessions
    FileSession *createFileSession(bool activate, FileSession *source);
    void closeFileSession(FileSession *session);
    void setActiveFileSession(FileSession *session, bool activateView);
    bool activateFileSession(int id) override;
    bool activateFileSessionByContentId(qint64 contentId);
    int getFileSessionCount() const override { return m_sessions.count(); }
    FileSession *findFileSession(int id) const override { return m_sessions.find(id); }
    FileSession *getFileSessionByWindowIndex(int index) const override;
    bool hasFileSessionsAndCount() const override { return m_sessions.active() != nullptr; }
    FileSession *getActiveFileSession() const override { return m_sessions.active(); }
    bool hasActiveFileSession() const { return m_sessionsEnabled && m_sessions.active(); }
    void disableFileSessions() { m_sessionsEnabled = false; }
    bool isActiveFileSessionBlank() const;
    /// A new document, in which tones may have been tuned already.
    bool awaitsFirstTake(const FileSession &session) const;
    bool closeAllFileSessions(bool includeActive);
    FileSession *findFileSessionForRecording() const;
    FileSession *getFileSessionForRecording();
    const FileSessionList &sessions() const { return m_sessions; }
    void forEachFileSession(const std::function<void(FileSession &)> &operation, bool activeFirst = true);
    /// A session is being made active.
    bool isActivating() const { return m_activating; }

    // Updates
    void requestUpdate(int level);
    void setUpFileSession(FileSession &session);
    void setUpdatesSuspended(bool suspended);
    void initializeAnalyzers();
    void commitScaleChange();
    void setFrequencyRange(const LinLogConverter &range);
    void updateViews() { m_currentState->updateViews(); }
    /// When the options want it, the peak of the active document becomes the top of the colour map. A take only raises
    /// it: its first moments are quiet.
    void followPeak(bool onlyRaise);

    // Clipboard
    void cut();
    bool copy();
    void paste();
    bool canPaste();

    // Listeners
    void notifyRulersChanged(AppEngineListener *sender, SessionEngine::Resonances resonances);
    void notifyRecordingStatus(bool recording);
    void notifyInputLevel();
    void notifyDevicesChanged();

    ListenerList<AppEngineListener> engineListeners;
    ListenerList<RecordingStatusListener> recordingStatusListeners;
    ListenerList<DeviceChangeListener> deviceChangeListeners;
    ListenerList<InputLevelListener> inputLevelListeners;
    ListenerList<FileMarkerListener> fileMarkerListeners;

    SliderData &currentSliderData();
    TimeNavigation &navigation() { return m_navigation; }
    ToneOutputs &toneOutputs() { return m_toneOutputs; }
    MdiPaneManager &paneManager() { return m_paneManager; }
    PlayerBase &filePlayer() const { return *m_filePlayer; }
    /// Null before the first options were applied.
    RecorderBase *recorder() const { return m_recorder.get(); }
    PortMixerInputVolumeControl *inputVolumeControl() const { return m_inputVolumeControl.get(); }
    QMutex &playbackLock() { return m_playbackLock; }
    /// Ticks the current state.
    void startTicks(Tickable *tickable, int intervalMs);
    void stopTicks() { m_timer.stop(); }
    /// Since the last playback ended.
    const QElapsedTimer &stopClock() const { return m_stopClock; }
    void restartStopClock() { m_stopClock.restart(); }

    AppEngine *const facade;
    MainApp *mainApp = nullptr;
    // Built first, since the others read them.
    Options::SorvaneGraphOptions options{true};
    SliderData globalSliderData;
    SliderDataCache sliderDataCache;
    LinLogConverter frequencyScale;
    DeviceOptionsManager deviceOptions;
    FileConverterCache converterCache;
    PeakFileCache peakCache;
    IPAChartData vowelChart;
    Options::ImageExportOptions imageExportOptions;
    Options::ExportDataOptions exportDataOptions;
    Options::ToneGeneratorOptions globalGeneratorOptions{true};
    Options::ToneGeneratorOptions generatorOptions;
    InputLevelMeter levelMeter;
    /// The user knows that this device is silent. Empty as soon as the level meter hears something.
    QString silentInput;
    ToneDispatcher toneDispatcher;

private:
    void openDevices();
    void recreatePlayers();
    void recreateRecorder();
    void applyAudioApi();
    void reinitializeAnalyzers(bool commitViews);
    void commitRequestedUpdate();
    void invalidateViewLayouts(const char *reason);
    bool hasInternalCopy();
    /// Of those that the query accepts, the one that was active last; null when there is none.
    FileSession *findLatest(const std::function<bool(const FileSession &)> &query) const;

    bool m_devicesAwaited = false;
    bool m_logsDevices = false;                   ///< when they are found
    std::unique_ptr<DeviceSearch> m_deviceSearch; ///< only while devices are awaited
    bool m_monitoring = false;
    bool m_stopped = false;
    bool m_shutDown = false;
    bool m_rescanPending = false;
    bool m_lossTold = false;     ///< until the next rescan
    int m_audioApi = -1;         ///< that the players were made for
    bool m_recordsTones = false; ///< the recorder was made for the tone generator
    QString m_announcedInput;    ///< the input device that everybody knows of

    CustomUIListenerRegistry m_customUIListeners;
    ToneOutputs m_toneOutputs;
    AudioStreamFormat m_deviceFormat;
    QMutex m_playbackLock;
    std::unique_ptr<PlayerBase> m_filePlayer;
    std::unique_ptr<RecorderBase> m_recorder;
    std::unique_ptr<PortMixerInputVolumeControl> m_inputVolumeControl;
    Timer m_timer{1};
    QElapsedTimer m_stopClock;
    QDeadlineTimer m_takeSeen; ///< when the user has noticed the take that was brought to the front

    MdiPaneManager m_paneManager;
    TimeNavigation m_navigation;
    FileSessionList m_sessions;
    FileSession *m_copySource = nullptr;
    qint64 m_lastRecording = 0; ///< content id of the document that took a take or generated sound last
    bool m_sessionsEnabled = true;
    bool m_activating = false;

    std::array<std::unique_ptr<AppEngineState>, 3> m_states;
    AppEngineState *m_currentState = nullptr;
    AppEngineStates::Recording *m_recordingState = nullptr;
    AppEngineStates::PlaybackFile *m_playbackState = nullptr;
    bool m_switching = false;
    int m_deferrals = 0;
    bool m_updatesSuspended = false;
    int m_pendingUpdateLevel = 0;
};
