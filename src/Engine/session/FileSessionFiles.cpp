// The file operations of FileSession.

#include "foundation/Files.h"
#include "devices/DeviceOptionsManager.h"
#include "filemanager/FileManager.h"
#include "filemanager/PeakFileCache.h"
#include "filemanager/RecordingDestination.h"
#include "foundation/Logger.h"
#include "midi/MidiExport.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/Profile.h"
#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"
#include "session/FileSessionViewData.h"
#include "session/SessionEngine.h"
#include "session/SliderEdit.h"
#include "session/UpdatePause.h"
#include "xml/NumberLocaleGuard.h"

#include <QDateTime>

using FileManagerCommands::SliderCommand;

void FileSession::newFile()
{
    const UpdatePause pause(*m_document);
    m_document->discardContent();
    RecordingDestination &sound = *m_document->m_soundFile;
    sound.reset();
    sound.setChannelType(m_document->m_engine->getDeviceOptionsManager().getInputChannelFormat());
    m_document->m_envelope.clear();
    m_document->resetWindows();

    SliderData &sliders = m_document->m_sliders;
    sliders = m_document->m_engine->getGlobalSliderData();
    sliders.setNumSliders(m_document->m_options->initialNumSliders, false);
    sliders.setActiveDocument(true);
    sliders.setPlaySelectedFrequencies(m_document->m_engine->getToneDispatcher().isActive());
    m_document->m_takeCount = m_document->m_generatedSoundCount = 0;
    m_document->updateFrequencyFilters({});
    m_document->markSaved();
    m_document->m_keepClean = false;
    m_document->renewContentId();
}

bool FileSession::openFile(const QString &path, WaveViewLoadListener *listener)
{
    SessionEngine &engine = *m_document->m_engine;
    RecordingDestination &sound = *m_document->m_soundFile;
    SliderData sliders;
    Profile profile;
    profile.registerPart(sliders);

    const UpdatePause pause(*m_document);
    m_document->discardContent();
    m_document->m_synchronised = false;
    if (!sound.openFile(path, true, &engine.getFileConverterCache(), listener, &profile)) {
        // A file that breaks while it is read leaves an empty document.
        if (sound.getNumFrames() != m_document->m_envelope.frameCount()) {
            m_document->m_envelope.clear();
            m_document->resetWindows();
        }
        return false;
    }
    if (!profile.isPartIncluded(sliders.elementName())) {
        // A file from elsewhere looks as the user likes it.
        sliders.options = engine.getGlobalSliderData().options;
        sliders.setTemporal(engine.getGlobalSliderData().isTemporal());
    }
    m_document->markSaved();
    m_document->m_keepClean = false;
    m_document->m_displayName.clear();
    m_document->m_takeCount = m_document->m_generatedSoundCount = 0;
    m_document->m_sliders = sliders;
    m_document->renewContentId();
    m_document->m_envelope.clear();
    // The waveform is that of the chosen channel.
    const int channelType = sliders.fileFormat.channelType;
    if (channelType != FileFormatData::kNotSet)
        sound.setChannelType(channelType);
    const bool hasWaveform = engine.getPeakFileCache().loadOrCompute(path, m_document->m_envelope, listener);
    m_document->m_sliders.markAllChanged();
    m_document->resetWindows();
    if (!hasWaveform)
        return false;

    m_document->updateToneSelection(&engine.getToneDispatcher());
    m_document->updateFrequencyFilters({});
    return true;
}

bool FileSession::recoverRecording(const QString &path, WaveViewLoadListener *listener)
{
    const UpdatePause pause(*m_document);
    newFile();
    if (!m_document->soundFiles().adoptRecording(path) || m_document->length() == 0)
        return false;
    m_document->m_envelope.rebuild(listener);
    m_document->resetWindows();
    m_document->markModified();
    return true;
}

bool FileSession::saveFile(const QString &path, WaveViewLoadListener *listener)
{
    SessionEngine &engine = *m_document->m_engine;
    RecordingDestination &sound = *m_document->m_soundFile;
    engine.stopDocument(this);
    if (m_document->m_clean && !hasUnsavedChanges() && !sound.differsFromPath(path))
        return true;

    SliderData &sliders = m_document->m_sliders;
    sliders.timestamp = static_cast<quint64>(QDateTime::currentMSecsSinceEpoch());
    sliders.fileFormat.setChannelType(sound.getChannelType());
    Profile profile;
    profile.registerPart(sliders);
    m_document->chooseTempFolder();
    // The files that the update threads read are about to be exchanged.
    const UpdatePause pause(*m_document);
    if (!sound.saveFile(path, listener, &profile))
        return false;
    m_document->m_synchronised = false;
    m_document->markSaved();
    m_document->m_keepClean = false;
    return true;
}

bool FileSession::isFileChangedByOthers() const
{
    const RecordingDestination &sound = *m_document->m_soundFile;
    return fileExists(sound.getFilePath()) && !sound.isFileUntouched();
}

bool FileSession::isFileGone() const
{
    const QString &path = m_document->m_soundFile->getFilePath();
    return !path.isEmpty() && !fileExists(path);
}

void FileSession::computeWaveform(WaveViewLoadListener *listener)
{
    m_document->m_envelope.rebuild(listener);
    for (FileSession *view : getViews()) {
        view->m_window->waveViewModel.invalidateAll();
        view->m_window->timeRulerWaveModel.invalidateAll();
    }
}

void FileSession::loadLayoutFile(const QString &path)
{
    const NumberLocaleGuard numbers;
    SliderData &sliders = m_document->m_sliders;
    LinLogConverter scale = m_window->frequencyScales[0];
    Profile profile;
    profile.registerPart(sliders);
    profile.registerPart(scale);
    profile.loadFromFile(path.toStdString());
    if (!profile.isPartIncluded(sliders.elementName()))
        throw NMException("Unrecognized file type");

    SessionEngine &engine = *m_document->m_engine;
    SliderEdit edit(*this);
    profile.applyToParts(false);
    applyFrequencyScale(scale);
    m_document->updateToneSelection(&engine.getToneDispatcher());
    edit.commit(SliderCommand::LoadLayout);
    logPrintf(Logger::Message, "Loaded the layout file %s", qUtf8Printable(path));
}

void FileSession::saveLayoutFile(const QString &path)
{
    const NumberLocaleGuard numbers;
    Profile profile;
    profile.registerPart(m_document->m_sliders);
    profile.registerPart(m_window->frequencyScales[0]);
    profile.captureParts(true, true);
    profile.saveToFile(path.toStdString());
}

void FileSession::exportMidi(const QString &path)
{
    const Options::SorvaneGraphOptions &options = *m_document->m_options;
    exportMidiFile(*getSliderData(), path.toUtf8().constData(), !options.midiExportRoundToPianoNotes,
                   options.midiExport == 1);
}
