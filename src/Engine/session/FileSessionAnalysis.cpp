// The analysis and layout operations of FileSession.

#include "filemanager/RecordingDestination.h"
#include "filters/StreamFilterCache.h"
#include "options/SorvaneGraphOptions.h"
#include "session/Animation.h"
#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"
#include "session/FileSessionViewData.h"
#include "session/UpdatePause.h"
#include "sliders/SliderCommands.h"

#include <algorithm>

using FileManagerCommands::SliderCommand;

void FileSession::initializeAnalyzer()
{
    m_document->refreshAnalysis();
}

void FileSession::resetViews()
{
    initializeAnalyzer();
    m_window->resetTimeRange();
}

double FileSession::setViewGeometry(bool vertical, int columnCount, int steps0, bool spectrumVertical,
                                    int spectrumColumns, double fallback, int steps1)
{
    if (columnCount < 1 || steps0 < 1)
        return fallback;
    const UpdatePause pause(*m_document);
    FileSessionViewData &window = *m_window;
    setFrequencyAxisOrientation(vertical, spectrumVertical);
    window.frequencyScales[0].setSteps(steps0);
    window.frequencyScales[1].setSteps(steps1);
    window.spectrogramColumns = columnCount;
    window.spectrumColumns = spectrumColumns;

    FreqViewModelInput &input = window.freqViewInput;
    input.invalidate(FreqViewModelInput::UpdateAll);
    input.lastFollowedFrame = window.timeRuler.position;
    input.columnOfFrame(window.timeRuler.position);
    const bool showsAll = window.timeRuler.input.range == input.requestedFrames();
    input.setColumnCount(columnCount);
    window.timeRuler.alignWaveToColumns = vertical;
    window.timeRuler.setDisplayMode(m_document->m_options->displayPanes);
    window.filterSliderGeometries[0].update(columnCount, vertical);

    if (!m_document->m_viewsInitialised) {
        resetViews();
        m_document->m_viewsInitialised = true;
    } else {
        // Whole columns make a little more or less of the time fit. The time line, which would move along, keeps its
        // start, and stays in step with the views above where it shows the same.
        const FrameRange shown = input.requestedFrames();
        FrameRange line = window.timeRuler.input.range;
        if (showsAll)
            line = {shown.start, std::min(line.end, m_document->length())};
        line.end = std::max(line.end, shown.end);
        window.timeRuler.setRulerRange(line);
    }
    window.layOutModels();
    input.setLength(m_document->length());
    input.invalidate(FreqViewModelInput::UpdateColumns);
    window.waveViewInput.lowerUpdateLevel(WaveViewModelInput::Everything);
    window.coordinator.enabled = true;
    return m_document->m_sliders.notesEndTime();
}

void FileSession::applyFrequencyScale(const LinLogConverter &scale)
{
    m_window->applyFrequencyScale(scale);
}

bool FileSession::tickViews(bool force)
{
    return m_window->animation->isRunning() ? m_window->animation->tick() : m_window->coordinator.processChanges(force);
}

void FileSession::stopUpdateThreads()
{
    m_window->coordinator.stopUpdateThreads();
}

double FileSession::updateTimeUnit()
{
    const double seconds = m_document->length() * m_window->timeRuler.secondsPerFrame;
    m_document->m_timeFormatter.selectUnit(true, seconds);
    switch (m_document->m_timeFormatter.unit()) {
    case FrameNumberFormatter::Hours:
        return seconds / 3600;
    case FrameNumberFormatter::Minutes:
        return seconds / 60;
    default:
        return seconds;
    }
}

void FileSession::beginFilteredPlayback()
{
    m_document->m_isPlayed = true;
    if (m_document->m_filteredStream)
        m_document->m_filteredStream->setAlignedLength(false);
}

void FileSession::endFilteredPlayback()
{
    m_document->m_isPlayed = false;
    if (m_document->m_filteredStream)
        m_document->m_filteredStream->setAlignedLength(true);
    m_window->animation->stop();
}

void FileSession::updateFrequencyFilters()
{
    m_document->updateFrequencyFilters(m_window->timeRuler.selection);
    m_document->m_keepClean = false;
    m_document->markModified();
}

void FileSession::addFrequencyFilter(double hz)
{
    constexpr double kDefaultHz = 200;
    editSliders(SliderCommand::ChangeFilters, [&](SliderData &sliders) {
        sliders.setFocus(sliders.filters.addFilterAt(m_window->frequencyScales[0], hz == 0 ? kDefaultHz : hz));
    });
}

bool FileSession::setChannelType(int channelType)
{
    RecordingDestination &sound = *m_document->m_soundFile;
    if (sound.getChannelType() == channelType)
        return false;
    // The update threads read with the channel choice.
    const UpdatePause pause(*m_document);
    const bool changed = sound.setChannelType(channelType);
    m_document->m_sliders.fileFormat.setChannelType(channelType);
    if (changed) {
        if (m_document->m_filteredStream)
            m_document->m_filteredStream->invalidate();
        for (FileSession *view : getViews())
            view->m_window->invalidateSound(m_document->length());
    }
    m_document->m_keepClean = false;
    m_document->markModified();
    return changed;
}
