#include "session/FileSessionViewData.h"

#include "filemanager/RecordingDestination.h"
#include "foundation/Rounding.h"
#include "interfaces/MainView.h"
#include "notes/ToneDispatcher.h"
#include "options/SorvaneGraphOptions.h"
#include "session/Animation.h"
#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"
#include "session/SessionEngine.h"
#include "spectrogram/AnalyzerDisplayMode.h"

#include <algorithm>
#include <utility>

namespace
{

constexpr double kSpectraPerSecond = 60;

/// The frequency of the only tone of a group, else 0.
float singleFrequency(const TonePlayer::ToneGroup &tones)
{
    return tones.size() == 1 ? tones.front().frequency : 0;
}

} // namespace

FileSessionViewData::FileSessionViewData(FileSession &owner, FileSessionImplementation &sharedDocument)
    : MidiInputSource(&sharedDocument.m_engine->getToneDispatcher(), &sharedDocument)
    , session(owner)
    , document(sharedDocument)
    , waveViewModel(&sharedDocument.m_envelope)
    , timeRuler(&freqViewInput, &waveViewInput)
    , lastChoice(owner)
    , timeRulerWaveModel(&sharedDocument.m_envelope)
    , coordinator({&timeRuler, &timeRulerWaveModel, &freqViewInput, &spectrogramModel, &spectrumModel, &waveViewInput,
                   &waveViewModel},
                  sharedDocument.m_options, &sharedDocument.m_engine->getToneDispatcher())
    , animation(std::make_unique<Animation>(sharedDocument.m_engine, &owner))
{
    frequencyScales.fill(sharedDocument.m_engine->getFrequencyScale());
    spectrogramModel.setAnalyzer(&sharedDocument.m_analyzerA);
    spectrogramModel.setStreamFilterCache(sharedDocument.playbackSource());
}

FileSessionViewData::~FileSessionViewData()
{
    coordinator.stopUpdateThreads();
}

void FileSessionViewData::onToneSelectionChanged(ToneSelectionOwner *owner, int)
{
    if (!document.m_options->remoteControlSingleSlider || !inactive || document.m_sliders.numSliders() != 1)
        return;
    const float keyboard = singleFrequency(toneDispatcher()->tonesOf(owner, ToneDispatcher::KeyboardTones));
    const float slider = singleFrequency(toneDispatcher()->tonesOf(owner, ToneDispatcher::SliderTones));
    const float frequency = keyboard <= 0 || (slider > 0 && slider < keyboard) ? slider : keyboard;
    if (frequency <= 0)
        return;
    document.m_sliders.setFundamental(document.m_sliders.getSlider(0), false, frequency);
    session.notifySlidersChanged();
}

void FileSessionViewData::setUpAnalysis()
{
    const Options::SorvaneGraphOptions &options = *document.m_options;
    const Options::AnalyzerData &analyzerData = options.analyzerData;
    const FrequencyAndPitchAnalyzer &analyzer = document.m_analyzerA;

    timeRuler.setSampleRate(document.m_sampleRate);
    timeRuler.setDisplayMode(options.displayPanes);
    timeRuler.alignWaveToColumns = frequencyScales[0].inverted;
    const auto fixedLength = static_cast<int>(options.fixedTimelineRangeSeconds);
    if (std::exchange(timeRuler.fixedLengthSeconds, fixedLength) != fixedLength)
        timeRuler.setRulerRange({0, std::max(document.length(), freqViewInput.requestedFrames().end)});

    freqViewInput.pitchBufferLength = analyzer.pitchFilter() ? analyzer.pitchFilter()->bufferSize() : 0;
    freqViewInput.setAverageDuration(
        freqViewInput.displayMode->averages() ? static_cast<float>(analyzerData.ltasDuration) : 0.0f);
    freqViewInput.setWindow(analyzer.windowLength(), analyzer.binCount);
    freqViewInput.setScrollMode(options.scrollType);
    freqViewInput.loopSelection = options.loopSelection;
    freqViewInput.setColorMapRange(analyzerData.colorMapTop, analyzerData.colorMapRange);

    spectrumModel.setup(document.playbackSource(), &document.m_analyzerB, document.m_analyzerB.pitchFilter(),
                        options.analyzerDisplayType.normalizeSpectrum, kSpectraPerSecond, analyzerData.ltasDuration,
                        analyzerData.avgPitchDuration);
    connectSources();
    layOutModels();
    if (MainView *view = session.getGraphView())
        view->commitAnalysisChange();
}

void FileSessionViewData::layOutModels()
{
    if (spectrogramColumns <= 0)
        return;
    const Options::AnalyzerDisplayType &display = document.m_options->analyzerDisplayType;
    const auto layout = [](const FrequencyAnalyzer &analyzer, const LinLogConverter &scale, int columns) {
        FreqViewLayout record;
        record.orientation = scale.inverted;
        record.columnCount = columns;
        record.pixelCount = static_cast<int>(scale.outputSize);
        record.binCount = analyzer.binCount;
        record.sampleRate = analyzer.sampleRate();
        record.scale = scale;
        return record;
    };
    spectrogramModel.setPitchOptions(layout(document.m_analyzerA, frequencyScales[0], spectrogramColumns),
                                     display.displaySpectrogram || display.displayPitchInSpectrogram(),
                                     display.displayPitchInSpectrogram(), display.showMeanPitchLine());
    spectrumModel.setColumnLayout(layout(document.m_analyzerB, frequencyScales[1], spectrumColumns));
}

void FileSessionViewData::resetTimeRange()
{
    freqViewInput.lastFollowedFrame = 0;
    timeRuler.setPosition(0);
    const int span = roundHalfUp(document.m_options->initialTimeRangeSeconds / timeRuler.secondsPerFrame);
    const int length = document.length();
    const int visible = length > 0 ? std::min(span, length) : span;
    freqViewInput.setTimeRange({0, visible});
    timeRuler.setRulerRange({0, std::max(length, visible)});
    freqViewInput.setRequestedFrames({0, visible});
    waveViewInput.lowerUpdateLevel(WaveViewModelInput::Everything);
    freqViewInput.resetVisibleRange();
}

void FileSessionViewData::applyFrequencyScale(const LinLogConverter &scale)
{
    for (LinLogConverter &own : frequencyScales)
        own.assignKeepingSteps(scale);
    spectrogramModel.store()->setFrequencyScale(frequencyScales[0]);
    spectrumModel.setFrequencyScale(frequencyScales[1]);
    freqViewInput.invalidate(FreqViewModelInput::UpdateAll);
}

void FileSessionViewData::connectSources()
{
    PlaybackDataSource *source = document.playbackSource();
    const bool filtered = document.m_filteredStream != nullptr;
    spectrogramModel.setStreamFilterCache(source);
    spectrumModel.setSources(source, filtered ? document.m_soundFile.get() : nullptr);
    freqViewInput.invalidate(FreqViewModelInput::UpdateAll);
}

void FileSessionViewData::invalidateSound(int length)
{
    spectrumModel.reset();
    freqViewInput.setLength(length);
    freqViewInput.invalidate(FreqViewModelInput::UpdateAll);
    timeRuler.input.lowerUpdateLevel(WaveViewModelInput::Everything);
    waveViewInput.lowerUpdateLevel(WaveViewModelInput::Everything);
}

void FileSessionViewData::showEndOfSound(bool fillsViews)
{
    FrameRange visible = freqViewInput.requestedFrames();
    const int shown = fillsViews ? visible.length() : freqViewInput.framesPerColumn;
    if (visible.start <= 0 || visible.start <= freqViewInput.fileLength - shown)
        return;
    visible.moveEndTo(std::max(freqViewInput.fileLength, visible.length()));
    freqViewInput.setVisibleFrames(visible);
}

void FileSessionViewData::showSameAs(const FileSessionViewData &other)
{
    const FrameRange &selection = other.timeRuler.selection;
    freqViewInput.setVisibleFrames(selection.isEmpty() ? other.freqViewInput.visibleFrames() : selection);
    timeRuler.setSelection(selection, 0, 0);
    timeRuler.setPosition(other.timeRuler.position);
    lastChoice.restore(other.lastChoice);
}

SliderData &FileSessionViewData::sliders()
{
    const FrameRange frames = freqViewInput.visibleFrames();
    const double secondsPerFrame = freqViewInput.secondsPerFrame;
    document.m_sliders.setVisibleRange(frames.start * secondsPerFrame, frames.end * secondsPerFrame, &frames);
    return document.m_sliders;
}
