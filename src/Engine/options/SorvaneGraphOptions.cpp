#include "options/SorvaneGraphOptions.h"

#include "analysis/AnalyzerDisplayMode.h"
#include "foundation/LoadingUserSettings.h"
#include "options/FilledAttribute.h"

#include <algorithm>

namespace Options
{

namespace
{
constexpr int kSpectrumPane = 1;
constexpr int kSpectrogramPane = 2;

SorvaneGraphOptions *globalOptions = nullptr;

/// Listeners may leave the list while it is called.
template <typename Listener>
void notify(const std::vector<Listener *> &listeners, void (Listener::*operation)())
{
    const std::vector<Listener *> copy = listeners;
    for (Listener *listener : copy) {
        if (std::find(listeners.begin(), listeners.end(), listener) != listeners.end())
            (listener->*operation)();
    }
}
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
    if (displayPanes & (kSpectrumPane | kSpectrogramPane))
        return;
    displayPanes = kSpectrogramPane;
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
    displayPanes ^= kSpectrogramPane;
    if (displayPanes == 0) {
        displayPanes = kSpectrumPane;
        ensureSpectrumContent();
    }
}

void SorvaneGraphOptions::toggleSpectrumView()
{
    displayPanes ^= kSpectrumPane;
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
        displayPanes |= kSpectrogramPane;
    if ((now.displaySpectrum && !previous.displaySpectrum) ||
        (now.displayPitchInSpectrum() && !previous.displayPitchInSpectrum()))
        displayPanes |= kSpectrumPane;

    if ((displayPanes & kSpectrumPane) && !now.displaySpectrum && !now.displayPitchInSpectrum()) {
        displayPanes &= ~kSpectrumPane;
        ensurePane();
    }
}

void SorvaneGraphOptions::toggleSnapMode()
{
    if (snapMode >= 0 && snapMode <= 3)
        snapMode ^= 2;
}

void SorvaneGraphOptions::normalizeSnapMode()
{
    if (snapMode == 1)
        snapMode = 3;
    else if (snapMode == 2)
        snapMode = 0;
}

int SorvaneGraphOptions::effectiveSnapMode(bool reverse) const
{
    if (!reverse)
        return snapMode;
    return snapMode >= 0 && snapMode <= 3 ? snapMode ^ 2 : 0;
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
    readFilledAttribute(showFrequencyCursor, element, "showFrequencyCursor");
    readFilledAttribute(showPlaybackCursor, element, "showPlaybackCursor");
    readFilledAttribute(showTimeCursor, element, "showTimeCursor");
    readFilledAttribute(showTimeRangeCrosshair, element, "showTimeRangeCrosshair");
    readFilledAttribute(showIntensityCursor, element, "showIntensityCursor");
}

void SorvaneGraphOptions::writeCursorFlags(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "showFrequencyCursor", showFrequencyCursor);
    setAttributeValue(element, "showPlaybackCursor", showPlaybackCursor);
    setAttributeValue(element, "showTimeCursor", showTimeCursor);
    setAttributeValue(element, "showTimeRangeCrosshair", showTimeRangeCrosshair);
    setAttributeValue(element, "showIntensityCursor", showIntensityCursor);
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
    notify(outputZoomListeners, &OutputZoomListener::onOutputZoomChanged);
}

void SorvaneGraphOptions::notifyFrequencyZoomChanged()
{
    notify(outputZoomListeners, &OutputZoomListener::onFrequencyZoomChanged);
}

void SorvaneGraphOptions::notifyNormalizedRangeChanged()
{
    notify(outputZoomListeners, &OutputZoomListener::onNormalizedRangeChanged);
}

void SorvaneGraphOptions::notifyOptionsChanged()
{
    notify(optionsChangeListeners, &OptionsChangeListener::onOptionsChanged);
}

void SorvaneGraphOptions::notifyAmplitudeChanged()
{
    notify(amplitudeChangeListeners, &AmplitudeChangeListener::onAmplitudeChanged);
}

void SorvaneGraphOptions::loadFromElement(const AdvXMLParser::Element &element)
{
    if (!loadingUserSettings)
        resetDefaults(false);

    readEnumAttribute(displayPanes, element, "analyzerDisplayMode", 4, 2);
    readFilledAttribute(drawAmbitus, element, "drawAmbitus");
    readFilledAttribute(drawTransparentSliders, element, "drawTransparentSliders");
    readFilledAttribute(sliderTransparencyValue, element, "sliderTransparencyValue");
    readFilledAttribute(ambitusViewTransparency, element, "ambitusViewTransparency");
    readEnumAttribute(snapMode, element, "snapMode", 4, 2);
    readFilledAttribute(remoteControlSingleSlider, element, "remoteControlSingleSlider");
    readFilledAttribute(drawTempered, element, "drawTempered");
    readFilledAttribute(drawDecibelLines, element, "drawDecibelLines");
    readFilledAttribute(minSelectionSizePx, element, "minSelectionSizePx");
    readFilledAttribute(toolbarIconSize, element, "toolbarIconSize");
    readFilledAttribute(showContextMenuTitles, element, "showContextMenuTitles");
    readFilledAttribute(enableSoundGeneratorTransparency, element, "enableSoundGeneratorTransparency");
    readFilledAttribute(soundGeneratorTransparency, element, "soundGeneratorTransparency");
    readFilledAttribute(soundGeneratorScaleFactor, element, "soundGeneratorScaleFactor");
    readFilledAttribute(lockSelection2, element, "lockSelection2");
    readFilledAttribute(enableHoverCursor, element, "enableHoverCursor");
    readFilledAttribute(loopSelection, element, "loopSelection");
    readFilledAttribute(loopEntireFile, element, "loopEntireFile");
    readFilledAttribute(startPlaybackOnGenerate, element, "startPlaybackOnGenerate");
    readFilledAttribute(fadeInOutTimeMs2, element, "fadeInOutTimeMs2");
    readFilledAttribute(initialTimeRangeSeconds, element, "initialTimeRangeSeconds");
    readFilledAttribute(fixedTimelineRangeSeconds, element, "fixedTimelineRangeSeconds");
    readFilledAttribute(initialNumSliders, element, "initialNumSliders");
    readFilledAttribute(playSlidersInStereo, element, "playSlidersInStereo");
    readFilledAttribute(useCurrentPeakAsColorMapTop, element, "useCurrentPeakAsColorMapTop");
    readFilledAttribute(showOscilloscopeWhileRecording, element, "showOscilloscopeWhileRecording");
    readEnumAttribute(scrollType, element, "scrollType", 2, 0);
    readFilledAttribute(lastOptionsPage, element, "lastOptionsPage");
    readFilledAttribute(optionsPageExpansion, element, "optionsPageExpansion");
    readFilledAttribute(activeRecordingSettingsTab, element, "activeRecordingSettingsTab");
    readFilledAttribute(activeColorSchemeTab, element, "activeColorSchemeTab");
    readFilledAttribute(activeAnalyzerViewTab, element, "activeAnalyzerViewTab");
    readFilledAttribute(activeToneGeneratorTab, element, "activeToneGeneratorTab");
    readFilledAttribute(activeAnalysisViewTab, element, "activeAnalysisViewTab");
    readFilledAttribute(enableBalloonHelp, element, "enableBalloonHelp");
    readFilledAttribute(baloonHelpInMainWindow, element, "baloonHelpInMainWindow");
    readEnumAttribute(logLevel, element, "logLevel", 6, 3);
    readFilledAttribute(measurePerformance, element, "measurePerformance");
    readFilledAttribute(hideKeysThatDontFit, element, "hideKeysThatDontFit");
    readFilledAttribute(reopenLastSession, element, "reopenLastSession");
    readFilledAttribute(numCachedConvertedFiles, element, "numCachedConvertedFiles");
    readFilledAttribute(enableLevelMeter, element, "enableLevelMeter");
    readFilledAttribute(levelMeterRange, element, "levelMeterRange");
    readFilledAttribute(levelMeterUpdateFreq, element, "levelMeterUpdateFreq");
    setLevelMeterUpdateFreq(levelMeterUpdateFreq);
    readFilledAttribute(levelPeakHistorySecs, element, "levelPeakHistorySecs");
    readFilledAttribute(maxAmplitude, element, "maxAmplitude");
    readFilledAttribute(normalizeToDB, element, "normalizeToDB");
    readFilledAttribute(dbFloor, element, "dbFloor");
    readFilledAttribute(dbRange, element, "dbRange");
    readFilledAttribute(showAdvancedAnalyzerSettings, element, "showAdvancedAnalyzerSettings");
    readFilledAttribute(showAdvancedRecordingSettings, element, "showAdvancedRecordingSettings");
    readCursorFlags(element);
    readFilledAttribute(autoCheckUpdates, element, "autoCheckUpdates");
    readFilledAttribute(useVideo, element, "useVideo");
    readFilledAttribute(numUndoSteps, element, "numUndoSteps");
    readEnumAttribute(defaultFileFormat, element, "defaultFileFormat", 5, 1);
    readEnumAttribute(mp3PresetMode, element, "mp3PresetMode", 5, 3);
    readFilledAttribute(oggQuality, element, "oggQuality");
    readFilledAttribute(midiExport, element, "midiExport");
    midiExport = midiExport != 0;
    readFilledAttribute(midiExportRoundToPianoNotes, element, "midiExportRoundToPianoNotes");
    readFilledAttribute(showExportedFilesInExplorer, element, "showExportedFilesInExplorer");
    readFilledAttribute(insertSilenceLength, element, "insertSilenceLength");
    readFilledAttribute(insertSilenceAfterTake, element, "insertSilenceAfterTake");
    readFilledAttribute(clearRecordingTimeM, element, "clearRecordingTimeM");
    readFilledAttribute(autoStartRecording, element, "autoStartRecording");
    readFilledAttribute(defaultRecordingFolder, element, "defaultRecordingFolder");
    readFilledAttribute(lameDllPath, element, "lameDllPath");
    readFilledAttribute(vowelChartF1Min, element, "vowelChartF1Min");
    readFilledAttribute(vowelChartF1Max, element, "vowelChartF1Max");
    readFilledAttribute(vowelChartF2Min, element, "vowelChartF2Min");
    readFilledAttribute(vowelChartF2Max, element, "vowelChartF2Max");
    readFilledAttribute(vowelChartIsLog, element, "vowelChartIsLog");
    readFilledAttribute(vowelChartControlRulers, element, "vowelChartControlRulers");
    readFilledAttribute(vowelChartControlFilters, element, "vowelChartControlFilters");
    readFilledAttribute(vowelChartShowResonanceMatrix, element, "vowelChartShowResonanceMatrix");
    readFilledAttribute(vowelChartHarmonicVowels, element, "vowelChartHarmonicVowels");
    readFilledAttribute(vowelChartPlayVowels, element, "vowelChartPlayVowels");
    readFilledAttribute(vowelChartShowControlPanel, element, "vowelChartShowControlPanel");
    readFilledAttribute(vowelChartPlayFundamental, element, "vowelChartPlayFundamental");
    readFilledAttribute(playSignalWhileRecording, element, "playSignalWhileRecording");
    readFilledAttribute(signalFrequency, element, "signalFrequency");
    readFilledAttribute(signalPhaseRatio, element, "signalPhaseRatio");

    if (!loadingUserSettings)
        defaultFormantNode.read(element.child("DefaultFormantNode"));
    applySafeMode();
    ensurePane();
}

void SorvaneGraphOptions::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "analyzerDisplayMode", displayPanes);
    setAttributeValue(element, "drawAmbitus", drawAmbitus);
    setAttributeValue(element, "drawTransparentSliders", drawTransparentSliders);
    setAttributeValue(element, "sliderTransparencyValue", sliderTransparencyValue);
    setAttributeValue(element, "ambitusViewTransparency", ambitusViewTransparency);
    setAttributeValue(element, "snapMode", snapMode);
    setAttributeValue(element, "remoteControlSingleSlider", remoteControlSingleSlider);
    setAttributeValue(element, "drawTempered", drawTempered);
    setAttributeValue(element, "drawDecibelLines", drawDecibelLines);
    setAttributeValue(element, "minSelectionSizePx", minSelectionSizePx);
    setAttributeValue(element, "toolbarIconSize", toolbarIconSize);
    setAttributeValue(element, "showContextMenuTitles", showContextMenuTitles);
    setAttributeValue(element, "enableSoundGeneratorTransparency", enableSoundGeneratorTransparency);
    setAttributeValue(element, "soundGeneratorTransparency", soundGeneratorTransparency);
    setAttributeValue(element, "soundGeneratorScaleFactor", soundGeneratorScaleFactor);
    setAttributeValue(element, "lockSelection2", lockSelection2);
    setAttributeValue(element, "enableHoverCursor", enableHoverCursor);
    setAttributeValue(element, "loopSelection", loopSelection);
    setAttributeValue(element, "loopEntireFile", loopEntireFile);
    setAttributeValue(element, "startPlaybackOnGenerate", startPlaybackOnGenerate);
    setAttributeValue(element, "fadeInOutTimeMs2", fadeInOutTimeMs2);
    setAttributeValue(element, "initialTimeRangeSeconds", initialTimeRangeSeconds);
    setAttributeValue(element, "fixedTimelineRangeSeconds", fixedTimelineRangeSeconds);
    setAttributeValue(element, "initialNumSliders", initialNumSliders);
    setAttributeValue(element, "playSlidersInStereo", playSlidersInStereo);
    setAttributeValue(element, "useCurrentPeakAsColorMapTop", useCurrentPeakAsColorMapTop);
    setAttributeValue(element, "showOscilloscopeWhileRecording", showOscilloscopeWhileRecording);
    setAttributeValue(element, "scrollType", scrollType);
    setAttributeValue(element, "lastOptionsPage", lastOptionsPage);
    setAttributeValue(element, "optionsPageExpansion", optionsPageExpansion);
    setAttributeValue(element, "activeRecordingSettingsTab", activeRecordingSettingsTab);
    setAttributeValue(element, "activeColorSchemeTab", activeColorSchemeTab);
    setAttributeValue(element, "activeAnalyzerViewTab", activeAnalyzerViewTab);
    setAttributeValue(element, "activeToneGeneratorTab", activeToneGeneratorTab);
    setAttributeValue(element, "activeAnalysisViewTab", activeAnalysisViewTab);
    setAttributeValue(element, "enableBalloonHelp", enableBalloonHelp);
    setAttributeValue(element, "baloonHelpInMainWindow", baloonHelpInMainWindow);
    setAttributeValue(element, "logLevel", logLevel);
    setAttributeValue(element, "measurePerformance", measurePerformance);
    setAttributeValue(element, "hideKeysThatDontFit", hideKeysThatDontFit);
    setAttributeValue(element, "reopenLastSession", reopenLastSession);
    setAttributeValue(element, "numCachedConvertedFiles", numCachedConvertedFiles);
    setAttributeValue(element, "enableLevelMeter", enableLevelMeter);
    setAttributeValue(element, "levelMeterRange", levelMeterRange);
    setAttributeValue(element, "levelMeterUpdateFreq", levelMeterUpdateFreq);
    setAttributeValue(element, "levelPeakHistorySecs", levelPeakHistorySecs);
    setAttributeValue(element, "maxAmplitude", maxAmplitude);
    setAttributeValue(element, "normalizeToDB", normalizeToDB);
    setAttributeValue(element, "dbFloor", dbFloor);
    setAttributeValue(element, "dbRange", dbRange);
    setAttributeValue(element, "showAdvancedAnalyzerSettings", showAdvancedAnalyzerSettings);
    setAttributeValue(element, "showAdvancedRecordingSettings", showAdvancedRecordingSettings);
    writeCursorFlags(element);
    setAttributeValue(element, "autoCheckUpdates", autoCheckUpdates);
    setAttributeValue(element, "useVideo", useVideo);
    setAttributeValue(element, "numUndoSteps", numUndoSteps);
    setAttributeValue(element, "defaultFileFormat", defaultFileFormat);
    setAttributeValue(element, "mp3PresetMode", mp3PresetMode);
    setAttributeValue(element, "oggQuality", oggQuality);
    setAttributeValue(element, "midiExport", midiExport);
    setAttributeValue(element, "midiExportRoundToPianoNotes", midiExportRoundToPianoNotes);
    setAttributeValue(element, "showExportedFilesInExplorer", showExportedFilesInExplorer);
    setAttributeValue(element, "insertSilenceLength", insertSilenceLength);
    setAttributeValue(element, "insertSilenceAfterTake", insertSilenceAfterTake);
    setAttributeValue(element, "clearRecordingTimeM", clearRecordingTimeM);
    setAttributeValue(element, "autoStartRecording", autoStartRecording);
    setAttributeValue(element, "defaultRecordingFolder", defaultRecordingFolder);
    setAttributeValue(element, "lameDllPath", lameDllPath);
    setAttributeValue(element, "vowelChartF1Min", vowelChartF1Min);
    setAttributeValue(element, "vowelChartF1Max", vowelChartF1Max);
    setAttributeValue(element, "vowelChartF2Min", vowelChartF2Min);
    setAttributeValue(element, "vowelChartF2Max", vowelChartF2Max);
    setAttributeValue(element, "vowelChartIsLog", vowelChartIsLog);
    setAttributeValue(element, "vowelChartControlRulers", vowelChartControlRulers);
    setAttributeValue(element, "vowelChartControlFilters", vowelChartControlFilters);
    setAttributeValue(element, "vowelChartShowResonanceMatrix", vowelChartShowResonanceMatrix);
    setAttributeValue(element, "vowelChartHarmonicVowels", vowelChartHarmonicVowels);
    setAttributeValue(element, "vowelChartPlayVowels", vowelChartPlayVowels);
    setAttributeValue(element, "vowelChartShowControlPanel", vowelChartShowControlPanel);
    setAttributeValue(element, "vowelChartPlayFundamental", vowelChartPlayFundamental);
    setAttributeValue(element, "playSignalWhileRecording", playSignalWhileRecording);
    setAttributeValue(element, "signalFrequency", signalFrequency);
    setAttributeValue(element, "signalPhaseRatio", signalPhaseRatio);
}

} // namespace Options
