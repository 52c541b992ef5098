#include "options/SorvaneGraphOptions.h"

#include "options/FilledAttribute.h"
#include "xml/LoadingUserSettings.h"

#include <algorithm>

namespace Options
{

namespace
{
constexpr int kSnapToggle = SnapToPeaks ^ PeaksOff; ///< turns every SnapMode on or off

SorvaneGraphOptions *globalOptions = nullptr;

/// The stored options with their names in the settings files. choice(): the number of values, and what any
/// other stored value becomes.
template <typename Options, typename Visitor>
void visitCursorFlags(Options &options, const Visitor &visitor)
{
    visitor.value("showFrequencyCursor", options.showFrequencyCursor);
    visitor.value("showPlaybackCursor", options.showPlaybackCursor);
    visitor.value("showTimeCursor", options.showTimeCursor);
    visitor.value("showTimeRangeCrosshair", options.showTimeRangeCrosshair);
    visitor.value("showIntensityCursor", options.showIntensityCursor);
}

template <typename Options, typename Visitor>
void visitOptions(Options &options, const Visitor &visitor)
{
    visitor.choice("analyzerDisplayMode", options.displayPanes, 4, SpectrogramPane);
    visitor.value("drawAmbitus", options.drawAmbitus);
    visitor.value("drawTransparentSliders", options.drawTransparentSliders);
    visitor.value("sliderTransparencyValue", options.sliderTransparencyValue);
    visitor.value("ambitusViewTransparency", options.ambitusViewTransparency);
    visitor.choice("snapMode", options.snapMode, 4, SnapToPeaks);
    visitor.value("remoteControlSingleSlider", options.remoteControlSingleSlider);
    visitor.value("drawTempered", options.drawTempered);
    visitor.value("drawDecibelLines", options.drawDecibelLines);
    visitor.value("minSelectionSizePx", options.minSelectionSizePx);
    visitor.value("toolbarIconSize", options.toolbarIconSize);
    visitor.value("showContextMenuTitles", options.showContextMenuTitles);
    visitor.value("enableSoundGeneratorTransparency", options.enableSoundGeneratorTransparency);
    visitor.value("soundGeneratorTransparency", options.soundGeneratorTransparency);
    visitor.value("soundGeneratorScaleFactor", options.soundGeneratorScaleFactor);
    visitor.value("lockSelection2", options.lockSelection2);
    visitor.value("enableHoverCursor", options.enableHoverCursor);
    visitor.value("loopSelection", options.loopSelection);
    visitor.value("loopEntireFile", options.loopEntireFile);
    visitor.value("startPlaybackOnGenerate", options.startPlaybackOnGenerate);
    visitor.value("fadeInOutTimeMs2", options.fadeInOutTimeMs2);
    visitor.value("initialTimeRangeSeconds", options.initialTimeRangeSeconds);
    visitor.value("fixedTimelineRangeSeconds", options.fixedTimelineRangeSeconds);
    visitor.value("initialNumSliders", options.initialNumSliders);
    visitor.value("playSlidersInStereo", options.playSlidersInStereo);
    visitor.value("useCurrentPeakAsColorMapTop", options.useCurrentPeakAsColorMapTop);
    visitor.value("showOscilloscopeWhileRecording", options.showOscilloscopeWhileRecording);
    visitor.choice("scrollType", options.scrollType, 2, 0);
    visitor.value("lastOptionsPage", options.lastOptionsPage);
    visitor.value("optionsPageExpansion", options.optionsPageExpansion);
    visitor.value("activeRecordingSettingsTab", options.activeRecordingSettingsTab);
    visitor.value("activeColorSchemeTab", options.activeColorSchemeTab);
    visitor.value("activeAnalyzerViewTab", options.activeAnalyzerViewTab);
    visitor.value("activeToneGeneratorTab", options.activeToneGeneratorTab);
    visitor.value("activeAnalysisViewTab", options.activeAnalysisViewTab);
    visitor.value("enableBalloonHelp", options.enableBalloonHelp);
    visitor.value("baloonHelpInMainWindow", options.baloonHelpInMainWindow);
    visitor.choice("logLevel", options.logLevel, 6, 3);
    visitor.value("measurePerformance", options.measurePerformance);
    visitor.value("hideKeysThatDontFit", options.hideKeysThatDontFit);
    visitor.value("reopenLastSession", options.reopenLastSession);
    visitor.value("numCachedConvertedFiles", options.numCachedConvertedFiles);
    visitor.value("enableLevelMeter", options.enableLevelMeter);
    visitor.value("levelMeterRange", options.levelMeterRange);
    visitor.value("levelMeterUpdateFreq", options.levelMeterUpdateFreq);
    visitor.value("levelPeakHistorySecs", options.levelPeakHistorySecs);
    visitor.value("maxAmplitude", options.maxAmplitude);
    visitor.value("normalizeToDB", options.normalizeToDB);
    visitor.value("dbFloor", options.dbFloor);
    visitor.value("dbRange", options.dbRange);
    visitor.value("showAdvancedAnalyzerSettings", options.showAdvancedAnalyzerSettings);
    visitor.value("showAdvancedRecordingSettings", options.showAdvancedRecordingSettings);
    visitCursorFlags(options, visitor);
    visitor.value("autoCheckUpdates", options.autoCheckUpdates);
    visitor.value("useVideo", options.useVideo);
    visitor.value("numUndoSteps", options.numUndoSteps);
    visitor.choice("defaultFileFormat", options.defaultFileFormat, 5, 1);
    visitor.choice("mp3PresetMode", options.mp3PresetMode, 5, 3);
    visitor.value("oggQuality", options.oggQuality);
    visitor.value("midiExport", options.midiExport);
    visitor.value("midiExportRoundToPianoNotes", options.midiExportRoundToPianoNotes);
    visitor.value("showExportedFilesInExplorer", options.showExportedFilesInExplorer);
    visitor.value("insertSilenceLength", options.insertSilenceLength);
    visitor.value("insertSilenceAfterTake", options.insertSilenceAfterTake);
    visitor.value("clearRecordingTimeM", options.clearRecordingTimeM);
    visitor.value("autoStartRecording", options.autoStartRecording);
    visitor.value("defaultRecordingFolder", options.defaultRecordingFolder);
    visitor.value("lameDllPath", options.lameDllPath);
    visitor.value("vowelChartF1Min", options.vowelChartF1Min);
    visitor.value("vowelChartF1Max", options.vowelChartF1Max);
    visitor.value("vowelChartF2Min", options.vowelChartF2Min);
    visitor.value("vowelChartF2Max", options.vowelChartF2Max);
    visitor.value("vowelChartIsLog", options.vowelChartIsLog);
    visitor.value("vowelChartControlRulers", options.vowelChartControlRulers);
    visitor.value("vowelChartControlFilters", options.vowelChartControlFilters);
    visitor.value("vowelChartShowResonanceMatrix", options.vowelChartShowResonanceMatrix);
    visitor.value("vowelChartHarmonicVowels", options.vowelChartHarmonicVowels);
    visitor.value("vowelChartPlayVowels", options.vowelChartPlayVowels);
    visitor.value("vowelChartShowControlPanel", options.vowelChartShowControlPanel);
    visitor.value("vowelChartPlayFundamental", options.vowelChartPlayFundamental);
    visitor.value("playSignalWhileRecording", options.playSignalWhileRecording);
    visitor.value("signalFrequency", options.signalFrequency);
    visitor.value("signalPhaseRatio", options.signalPhaseRatio);
}

struct Reader {
    template <typename T>
    void value(const char *name, T &target) const
    {
        readFilledAttribute(target, element, name);
    }
    void choice(const char *name, int &target, int count, int fallback) const
    {
        readEnumAttribute(target, element, name, count, fallback);
    }
    const AdvXMLParser::Element &element;
};

struct Writer {
    template <typename T>
    void value(const char *name, const T &source) const
    {
        setAttributeValue(element, name, source);
    }
    void choice(const char *name, int source, int, int) const { value(name, source); }
    AdvXMLParser::Element &element;
};
} // namespace

SorvaneGraphOptions::SorvaneGraphOptions(bool registerAsGlobal)
{
    if (registerAsGlobal && !globalOptions)
        globalOptions = this;
}

SorvaneGraphOptions::~SorvaneGraphOptions()
{
    if (globalOptions == this)
        globalOptions = nullptr;
}

SorvaneGraphOptions &SorvaneGraphOptions::instance()
{
    if (globalOptions)
        return *globalOptions;
    static SorvaneGraphOptions defaults(false);
    return defaults;
}

void SorvaneGraphOptions::resetDefaults(bool alsoSubRecords)
{
    OptionValues defaults;
    defaults.lameDllPath = lameDllPath;
    static_cast<OptionValues &>(*this) = defaults;
    if (alsoSubRecords) {
        analyzerData.resetDefaults();
        analyzerDisplayType.resetDefaults();
    }
    applySafeMode();
    ensurePane();
}

void SorvaneGraphOptions::setSafeMode(bool on)
{
    m_safeMode = on;
    applySafeMode();
}

void SorvaneGraphOptions::applySafeMode()
{
    if (!m_safeMode)
        return;
    reopenLastSession = false;
    enableLevelMeter = false;
    autoCheckUpdates = false;
    autoStartRecording = false;
}

const AnalyzerDisplayMode &SorvaneGraphOptions::analyzerDisplayMode() const
{
    return AnalyzerDisplayModes::getDisplayMode(displayPanes);
}

void SorvaneGraphOptions::ensurePane()
{
    if (displayPanes & BothPanes)
        return;
    displayPanes = SpectrogramPane;
    ensureSpectrogramContent();
}

void SorvaneGraphOptions::ensureSpectrogramContent()
{
    if (!analyzerDisplayType.displayPitchInSpectrogram())
        analyzerDisplayType.displaySpectrogram = true;
}

void SorvaneGraphOptions::ensureSpectrumContent()
{
    if (!analyzerDisplayType.displayPitchInSpectrum())
        analyzerDisplayType.displaySpectrum = true;
}

void SorvaneGraphOptions::setAnalyzerDisplayMode(int panes)
{
    displayPanes = panes;
    ensurePane();
}

void SorvaneGraphOptions::toggleSpectrogramView()
{
    displayPanes ^= SpectrogramPane;
    if (displayPanes == NoPane) {
        displayPanes = SpectrumPane;
        ensureSpectrumContent();
    }
}

void SorvaneGraphOptions::toggleSpectrumView()
{
    displayPanes ^= SpectrumPane;
    ensurePane();
}

void SorvaneGraphOptions::toggleDisplaySpectrogram()
{
    const AnalyzerDisplayType previous = analyzerDisplayType;
    analyzerDisplayType.displaySpectrogram = !previous.displaySpectrogram;
    adjustDisplayMode(previous);
}

void SorvaneGraphOptions::toggleDisplaySpectrum()
{
    const AnalyzerDisplayType previous = analyzerDisplayType;
    analyzerDisplayType.displaySpectrum = !previous.displaySpectrum;
    adjustDisplayMode(previous);
}

void SorvaneGraphOptions::togglePitchDisplay()
{
    const AnalyzerDisplayType previous = analyzerDisplayType;
    analyzerDisplayType.displayPitch = previous.isPitchDisplayed() ? 0 : 3;
    adjustDisplayMode(previous);
}

void SorvaneGraphOptions::togglePitchInSpectrum()
{
    const AnalyzerDisplayType previous = analyzerDisplayType;
    analyzerDisplayType.displayPitch ^= AnalyzerDisplayType::PitchInSpectrum;
    adjustDisplayMode(previous);
}

void SorvaneGraphOptions::showAverageSpectrum()
{
    const AnalyzerDisplayType previous = analyzerDisplayType;
    analyzerDisplayType.displayAverageSpectrum = true;
    adjustDisplayMode(previous);
}

void SorvaneGraphOptions::adjustDisplayMode(const AnalyzerDisplayType &previous)
{
    AnalyzerDisplayType &now = analyzerDisplayType;
    if ((now.displaySpectrogram && !previous.displaySpectrogram) ||
        (now.displayPitchInSpectrogram() && !previous.displayPitchInSpectrogram()))
        displayPanes |= SpectrogramPane;
    if ((now.displaySpectrum && !previous.displaySpectrum) ||
        (now.displayPitchInSpectrum() && !previous.displayPitchInSpectrum()))
        displayPanes |= SpectrumPane;

    if ((displayPanes & SpectrumPane) && !now.displaySpectrum && !now.displayPitchInSpectrum()) {
        displayPanes &= ~SpectrumPane;
        ensurePane();
    }
}

void SorvaneGraphOptions::toggleSnapMode()
{
    if (snapMode >= PeaksOff && snapMode <= NotesOff)
        snapMode ^= kSnapToggle;
}

void SorvaneGraphOptions::normalizeSnapMode()
{
    if (snapMode == SnapToNotes)
        snapMode = NotesOff;
    else if (snapMode == SnapToPeaks)
        snapMode = PeaksOff;
}

int SorvaneGraphOptions::effectiveSnapMode(bool reverse) const
{
    if (!reverse)
        return snapMode;
    return snapMode >= PeaksOff && snapMode <= NotesOff ? snapMode ^ kSnapToggle : PeaksOff;
}

void SorvaneGraphOptions::setLevelMeterUpdateFreq(int perSecond)
{
    levelMeterUpdateFreq = std::clamp(perSecond, 1, 10);
}

void SorvaneGraphOptions::setMidiExport(int value)
{
    if (value == 0 || value == 1)
        midiExport = value;
}

void SorvaneGraphOptions::readCursorFlags(const AdvXMLParser::Element &element)
{
    visitCursorFlags(*this, Reader{element});
}

void SorvaneGraphOptions::writeCursorFlags(AdvXMLParser::Element &element) const
{
    visitCursorFlags(*this, Writer{element});
}

void SorvaneGraphOptions::syncVibratoViewVisibility()
{
    windowLayout.windowVisibility.setVibratoViewVisible(vibratoDisplaySettings.showRate ||
                                                        vibratoDisplaySettings.showExtent);
}

void SorvaneGraphOptions::clearRateAndExtentDisplay()
{
    vibratoDisplaySettings.showRate = false;
    vibratoDisplaySettings.showExtent = false;
}

void SorvaneGraphOptions::notifyOutputZoomChanged()
{
    outputZoomListeners.call(&OutputZoomListener::onOutputZoomChanged);
}

void SorvaneGraphOptions::notifyFrequencyZoomChanged()
{
    outputZoomListeners.call(&OutputZoomListener::onFrequencyZoomChanged);
}

void SorvaneGraphOptions::notifyNormalizedRangeChanged()
{
    outputZoomListeners.call(&OutputZoomListener::onNormalizedRangeChanged);
}

void SorvaneGraphOptions::notifyOptionsChanged()
{
    optionsChangeListeners.call(&OptionsChangeListener::onOptionsChanged);
}

void SorvaneGraphOptions::notifyAmplitudeChanged()
{
    amplitudeChangeListeners.call(&AmplitudeChangeListener::onAmplitudeChanged);
}

void SorvaneGraphOptions::loadFromElement(const AdvXMLParser::Element &element)
{
    if (!loadingUserSettings)
        resetDefaults(false);
    visitOptions(*this, Reader{element});
    setLevelMeterUpdateFreq(levelMeterUpdateFreq);
    midiExport = midiExport != 0;
    if (!loadingUserSettings)
        defaultFormantNode.read(element.child("DefaultFormantNode"));
    applySafeMode();
    ensurePane();
}

void SorvaneGraphOptions::saveToElement(AdvXMLParser::Element &element) const
{
    visitOptions(*this, Writer{element});
}

} // namespace Options
