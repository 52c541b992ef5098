/*
 * Forms the outer face of the engine: callers reach options, caches, devices, listeners and file
 * sessions through it, while the state lives in AppEngineImplementation. Nearly all calls are
 * handed straight on. The implementation may be created later than the engine, and until then only
 * the destructor, shutdown, stopAll, resumeAfterStopAll and the two calls for device change
 * listeners can do without it; the others dereference the pointer untested. A little logic of its
 * own is found in the input level listeners, which switch monitoring, and in setSliderCount.
 */
#include "core/AppEngine.h"

#include "core/AppEngineImplementation.h"
#include "core/AppEngineListener.h"
#include "session/FileSession.h"
#include "session/FileSessionOperation.h"

// With createNow false the engine exists without an implementation, and createImplementation has
// to be called before most other methods.
AppEngine::AppEngine(bool createNow)
{
    // Set before the implementation is built and started, so that the instance can already be
    // found during both.
    s_instance = this;
    if (createNow)
        createImplementation(true);
}

AppEngine::~AppEngine()
{
    // Cleared before close(), so whatever runs while closing no longer finds an instance. The
    // implementation itself is still alive at that point.
    s_instance = nullptr;
    if (m_implementation)
        m_implementation->close();
}

// Lifetime

void AppEngine::createImplementation(bool startUp)
{
    // Creation and start are two steps because the pointer is assigned in between: calls that
    // startUp makes through the engine reach the implementation, whereas its constructor can't yet
    // be served that way.
    m_implementation = std::make_unique<AppEngineImplementation>(this);
    if (startUp)
        m_implementation->startUp();
}

void AppEngine::searchDevicesInBackground(bool log)
{
    m_implementation->searchDevicesInBackground(log);
}

void AppEngine::waitForDevices()
{
    m_implementation->waitForDevices();
}

void AppEngine::initialize()
{
    m_implementation->initialize();
}

void AppEngine::shutdown()
{
    // Without an implementation there is nothing to shut down, so the call is simply ignored;
    // stopAll and resumeAfterStopAll do the same.
    if (m_implementation)
        m_implementation->shutdown(true);
}

void AppEngine::stopAll()
{
    if (m_implementation)
        m_implementation->stopAll();
}

void AppEngine::resumeAfterStopAll()
{
    if (m_implementation)
        m_implementation->resumeAfterStopAll();
}

// Needs the implementation, which holds the pointer; an engine made with createNow false can't
// take it earlier.
void AppEngine::setMainApp(MainApp *app)
{
    m_implementation->mainApp = app;
}

MainApp *AppEngine::getMainApp() const
{
    return m_implementation->mainApp;
}

void AppEngine::addDeviceChangeListener(DeviceChangeListener *listener)
{
    // Without an implementation the listener is dropped, not remembered: it has to be added again
    // once there is one. Removing is harmless in that state, so a listener may do it in its
    // destructor.
    if (m_implementation)
        m_implementation->deviceChangeListeners.add(listener);
}

void AppEngine::removeDeviceChangeListener(DeviceChangeListener *listener)
{
    if (m_implementation)
        m_implementation->deviceChangeListeners.remove(listener);
}

// Options and settings

void AppEngine::applyOptions()
{
    m_implementation->applyOptions();
}

void AppEngine::syncOptions()
{
    m_implementation->syncOptions();
}

void AppEngine::initializeAnalyzers()
{
    m_implementation->initializeAnalyzers();
}

void AppEngine::disableFileSessions()
{
    m_implementation->disableFileSessions();
}

void AppEngine::setCacheFolder(const QString &folder)
{
    m_implementation->setCacheFolder(folder);
}

void AppEngine::setLanguageNoteNames(bool germanNames)
{
    m_implementation->setLanguageNoteNames(germanNames);
}

// What the engine owns

Options::SorvaneGraphOptions &AppEngine::getOptions() const
{
    // This and the following getters return references into the implementation although they are
    // const, because constness ends at the pointer. Callers change the engine's own data through
    // them, and must not keep a reference beyond the life of the implementation.
    return m_implementation->options;
}

DeviceOptionsManager &AppEngine::getDeviceOptionsManager() const
{
    return m_implementation->deviceOptions;
}

Options::ImageExportOptions &AppEngine::getImageExportOptions() const
{
    return m_implementation->imageExportOptions;
}

Options::ExportDataOptions &AppEngine::getExportDataOptions() const
{
    return m_implementation->exportDataOptions;
}

Options::ToneGeneratorOptions &AppEngine::getToneGeneratorOptions() const
{
    return m_implementation->generatorOptions;
}

Options::ToneGeneratorOptions &AppEngine::getGlobalToneGeneratorOptions() const
{
    // A separate object from the one that getToneGeneratorOptions returns; a change to one doesn't
    // show in the other by itself.
    return m_implementation->globalGeneratorOptions;
}

SliderData &AppEngine::getGlobalSliderData() const
{
    return m_implementation->globalSliderData;
}

SliderData &AppEngine::getCurrentSliderData() const
{
    return m_implementation->currentSliderData();
}

SliderDataCache &AppEngine::getSliderDataCache() const
{
    return m_implementation->sliderDataCache;
}

LinLogConverter &AppEngine::getFrequencyScale() const
{
    return m_implementation->frequencyScale;
}

FileConverterCache &AppEngine::getFileConverterCache() const
{
    return m_implementation->converterCache;
}

PeakFileCache &AppEngine::getPeakFileCache() const
{
    return m_implementation->peakCache;
}

IPAChartData &AppEngine::getIPAChartData() const
{
    return m_implementation->vowelChart;
}

ToneDispatcher &AppEngine::getToneDispatcher() const
{
    return m_implementation->toneDispatcher;
}

MidiOutDevice *AppEngine::getMidiOutDevice() const
{
    // Asks the tone outputs at each call instead of keeping the pointer here, as
    // getWavePlayerAdapter does too.
    return m_implementation->toneOutputs().midiOutDevice();
}

WavePlayerAdapter *AppEngine::getWavePlayerAdapter() const
{
    return m_implementation->toneOutputs().sineTones();
}

PortMixerInputVolumeControl *AppEngine::getInputVolumeControl() const
{
    return m_implementation->inputVolumeControl();
}

MdiPaneManager &AppEngine::getMdiPaneManager() const
{
    return m_implementation->paneManager();
}

AppEngineState *AppEngine::getCurrentState() const
{
    return m_implementation->currentState();
}

TimeNavigation &AppEngine::navigation() const
{
    return m_implementation->navigation();
}

FileSessionManagerBase &AppEngine::getFileSessionManager() const
{
    // The implementation is itself the session manager, so this is the same object that the calls
    // for file sessions below go to.
    return *m_implementation;
}

// Listeners

void AppEngine::addAppEngineListener(AppEngineListener *listener)
{
    // Unlike the device change listeners, these need the implementation to be there, for adding
    // and for removing.
    m_implementation->engineListeners.add(listener);
}

void AppEngine::removeAppEngineListener(AppEngineListener *listener)
{
    m_implementation->engineListeners.remove(listener);
}

void AppEngine::addRecordingStatusListener(RecordingStatusListener *listener)
{
    m_implementation->recordingStatusListeners.add(listener);
}

void AppEngine::removeRecordingStatusListener(RecordingStatusListener *listener)
{
    m_implementation->recordingStatusListeners.remove(listener);
}

void AppEngine::addInputLevelListener(InputLevelListener *listener)
{
    // Has to be read before the listener is added, as the list isn't empty afterwards. With two
    // listeners, monitoring is restarted when the first one comes and when the last one goes, but
    // not in between.
    const bool isFirst = m_implementation->inputLevelListeners.empty();
    m_implementation->inputLevelListeners.add(listener);
    // The input is open only as long as somebody shows its level.
    if (isFirst)
        m_implementation->currentState()->restartInputMonitoring();
}

void AppEngine::removeInputLevelListener(InputLevelListener *listener)
{
    m_implementation->inputLevelListeners.remove(listener);
    // Tested after the removal, so that the restart happens with the list already empty.
    if (m_implementation->inputLevelListeners.empty())
        m_implementation->currentState()->restartInputMonitoring();
}

void AppEngine::addFileMarkerListener(FileMarkerListener *listener)
{
    m_implementation->fileMarkerListeners.add(listener);
}

void AppEngine::removeFileMarkerListener(FileMarkerListener *listener)
{
    m_implementation->fileMarkerListeners.remove(listener);
}

// The active session takes the count if there is one, otherwise the current slider data does.
// Listeners are told in both cases, even if the number is the same as before.
void AppEngine::setSliderCount(int count)
{
    if (hasActiveFileSession())
        getActiveFileSession()->setSliderCount(count);
    else
        getCurrentSliderData().setNumSliders(count);
    notifySlidersChanged();
}

void AppEngine::notifySlidersChanged()
{
    // The other way to notify, notifyRulersChanged, leaves the calls to the implementation; here
    // the listeners are called directly, without naming a sender.
    m_implementation->engineListeners.call(&AppEngineListener::onSlidersChanged);
}

void AppEngine::notifyRulersChanged(AppEngineListener *sender, Resonances resonances)
{
    m_implementation->notifyRulersChanged(sender, resonances);
}

// File sessions and updates

FileSession *AppEngine::createFileSession(bool activate, FileSession *source)
{
    return m_implementation->createFileSession(activate, source);
}

void AppEngine::closeFileSession(FileSession *session)
{
    m_implementation->closeFileSession(session);
}

void AppEngine::setActiveFileSession(FileSession *session)
{
    m_implementation->setActiveFileSession(session, false);
}

bool AppEngine::activateFileSession(int id)
{
    return m_implementation->activateFileSession(id);
}

bool AppEngine::activateFileSessionByContentId(qint64 contentId)
{
    return m_implementation->activateFileSessionByContentId(contentId);
}

FileSession *AppEngine::getActiveFileSession() const
{
    return m_implementation->getActiveFileSession();
}

bool AppEngine::hasActiveFileSession() const
{
    return m_implementation->hasActiveFileSession();
}

int AppEngine::getFileSessionCount() const
{
    return m_implementation->getFileSessionCount();
}

FileSession *AppEngine::getFileSessionForRecording()
{
    return m_implementation->getFileSessionForRecording();
}

bool AppEngine::isActiveFileSessionBlank() const
{
    return m_implementation->isActiveFileSessionBlank();
}

bool AppEngine::closeAllFileSessions(bool includeActive)
{
    return m_implementation->closeAllFileSessions(includeActive);
}

void AppEngine::forEachFileSession(FileSessionOperation &operation, bool activeFirst)
{
    // std::ref passes the caller's object instead of a copy. Results that the operation gathers in
    // its members are therefore there after the call, and a derived class keeps its own behaviour.
    m_implementation->forEachFileSession(std::ref(operation), activeFirst);
}

bool AppEngine::anyFileSession(FileSessionQueryOperation &query)
{
    // Wrapped by reference for the same reason as the operation above. Queries go to the session
    // list itself, not through a method of the implementation.
    return m_implementation->sessions().any(std::ref(query));
}

void AppEngine::forEachFileSession(const std::function<void(FileSession &)> &operation)
{
    // Gives no order, unlike the overload with activeFirst, so the implementation's default
    // applies.
    m_implementation->forEachFileSession(operation);
}

bool AppEngine::anyFileSession(const std::function<bool(FileSession &)> &query)
{
    return m_implementation->sessions().any(query);
}

void AppEngine::requestUpdate(int level)
{
    m_implementation->requestUpdate(level);
}

void AppEngine::setUpFileSession(FileSession &session)
{
    m_implementation->setUpFileSession(session);
}

void AppEngine::setUpdatesSuspended(bool suspended)
{
    m_implementation->setUpdatesSuspended(suspended);
}

void AppEngine::commitScaleChange()
{
    m_implementation->commitScaleChange();
}

void AppEngine::setFrequencyRange(const LinLogConverter &range)
{
    m_implementation->setFrequencyRange(range);
}

// Editing

void AppEngine::cut()
{
    // Neither this nor copy, paste and canPaste tests for an active session here; the
    // implementation gets the call in any case.
    m_implementation->cut();
}

void AppEngine::copy()
{
    m_implementation->copy();
}

void AppEngine::paste()
{
    m_implementation->paste();
}

bool AppEngine::canPaste()
{
    return m_implementation->canPaste();
}
