/*
 * Keeps the program options consistent: which object answers as the global one, which panes are
 * open and what they show, and whether loaded values are in range. Toggles of displayed content
 * change analyzerDisplayType, then hand a copy of its earlier state to adjustDisplayMode(), which
 * opens or closes panes in displayPanes. Resetting and loading both end with applySafeMode() and
 * ensurePane(), because either can bring back a flag that safe mode clears or leave no pane open.
 */
#include "options/SorvaneGraphOptions.h"

#include "xml/LoadingUserSettings.h"

namespace Options
{

namespace
{
// It is applied to the notes modes as well, so SnapToNotes and NotesOff have to differ in the same
// bits as SnapToPeaks and PeaksOff.
constexpr int kSnapToggle = SnapToPeaks ^ PeaksOff; ///< turns every SnapMode on or off

SorvaneGraphOptions *globalOptions = nullptr;

} // namespace

SorvaneGraphOptions::SorvaneGraphOptions(bool registerAsGlobal)
{
    // A later object that asks to be global while one is registered stays unregistered, and it
    // does not move up when the first one is destroyed.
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
    // Built on the first call that finds no registered object, and not registered itself, so an
    // engine created later still takes over. References handed out before that keep pointing to
    // these defaults.
    static SorvaneGraphOptions defaults(false);
    return defaults;
}

void SorvaneGraphOptions::resetDefaults(bool alsoSubRecords)
{
    // The assignment through the base class replaces the OptionValues part alone. Listeners,
    // windowLayout, the vibrato settings and m_safeMode keep their state.
    OptionValues defaults;
    // Carried over, so that a reset does not lose the path that was set.
    defaults.lameDllPath = lameDllPath;
    static_cast<OptionValues &>(*this) = defaults;
    if (alsoSubRecords) {
        analyzerData.resetDefaults();
        analyzerDisplayType.resetDefaults();
    }
    applySafeMode();
    ensurePane();
}

// Switching safe mode off does not bring back the four flags it cleared; they stay false until
// something sets or loads them again.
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

// One bit of BothPanes is enough to leave everything as it is. Otherwise the spectrogram is
// opened, together with content so that it is not blank.
void SorvaneGraphOptions::ensurePane()
{
    if (displayPanes & BothPanes)
        return;
    displayPanes = SpectrogramPane;
    ensureSpectrogramContent();
}

// A pitch curve in the spectrogram counts as content, so the spectrogram itself is switched on
// only if there is none.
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
        // ensurePane() would reopen the spectrogram that was just closed, so the spectrum takes
        // its place here: SpectrogramPane becomes NoPane and then SpectrumPane.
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
    // adjustDisplayMode() needs the state before the change to tell newly shown content from
    // content that was there already.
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
    // The earlier combination is not remembered: switching off stores 0 and switching on stores 3,
    // also when pitch was shown in one pane before.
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
    // Content opens its pane when it changes from hidden to shown. A pane closed while its content
    // stayed enabled is thus not reopened by an unrelated toggle.
    if ((now.displaySpectrogram && !previous.displaySpectrogram) ||
        (now.displayPitchInSpectrogram() && !previous.displayPitchInSpectrogram()))
        displayPanes |= SpectrogramPane;
    if ((now.displaySpectrum && !previous.displaySpectrum) ||
        (now.displayPitchInSpectrum() && !previous.displayPitchInSpectrum()))
        displayPanes |= SpectrumPane;

    // With neither the spectrum nor a pitch curve the pane would be empty. If it was the last one
    // open, ensurePane() brings up the spectrogram instead.
    if ((displayPanes & SpectrumPane) && !now.displaySpectrum && !now.displayPitchInSpectrum()) {
        displayPanes &= ~SpectrumPane;
        ensurePane();
    }
}

void SorvaneGraphOptions::toggleSnapMode()
{
    // Values outside PeaksOff to NotesOff stay as they are, since flipping bits in them would give
    // an arbitrary number.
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
    // Computes what toggleSnapMode() would set, without storing it. A value outside the range
    // gives PeaksOff here, whereas it is passed through unchanged when reverse is false.
    return snapMode >= PeaksOff && snapMode <= NotesOff ? snapMode ^ kSnapToggle : PeaksOff;
}

void SorvaneGraphOptions::setMidiExport(int value)
{
    if (value == 0 || value == 1)
        midiExport = value;
}

// visitAttributes() calls this too, so a renamed attribute changes what is stored for both the
// options and the window layouts.
void SorvaneGraphOptions::visitCursorFlags(const StoredAttributes &stored)
{
    stored.filledValue("showFrequencyCursor", showFrequencyCursor);
    stored.filledValue("showPlaybackCursor", showPlaybackCursor);
    stored.filledValue("showTimeCursor", showTimeCursor);
    stored.filledValue("showTimeRangeCrosshair", showTimeRangeCrosshair);
    stored.filledValue("showIntensityCursor", showIntensityCursor);
}

void SorvaneGraphOptions::syncVibratoViewVisibility()
{
    // One curve is enough. The two flags are not loaded from the settings, so they start as true
    // until the program changes them.
    windowLayout.windowVisibility.setVibratoViewVisible(vibratoDisplaySettings.showRate ||
                                                        vibratoDisplaySettings.showExtent);
}

void SorvaneGraphOptions::clearRateAndExtentDisplay()
{
    vibratoDisplaySettings.showRate = false;
    vibratoDisplaySettings.showExtent = false;
}

void SorvaneGraphOptions::visitAttributes(const StoredAttributes &stored)
{
    // The strings are the names in the settings, so changing one cuts off the values stored under
    // it. They need not match the field, as here with displayPanes.
    stored.choice("analyzerDisplayMode", displayPanes, 4, SpectrogramPane);
    stored.filledValue("drawAmbitus", drawAmbitus);
    stored.filledValue("drawTransparentSliders", drawTransparentSliders);
    stored.filledValue("sliderTransparencyValue", sliderTransparencyValue);
    stored.filledValue("ambitusViewTransparency", ambitusViewTransparency);
    stored.choice("snapMode", snapMode, 4, SnapToPeaks);
    stored.filledValue("remoteControlSingleSlider", remoteControlSingleSlider);
    stored.filledValue("drawTempered", drawTempered);
    stored.filledValue("drawDecibelLines", drawDecibelLines);
    stored.filledValue("minSelectionSizePx", minSelectionSizePx);
    stored.filledValue("toolbarIconSize", toolbarIconSize);
    stored.filledValue("showContextMenuTitles", showContextMenuTitles);
    stored.filledValue("enableSoundGeneratorTransparency", enableSoundGeneratorTransparency);
    stored.filledValue("soundGeneratorTransparency", soundGeneratorTransparency);
    stored.filledValue("soundGeneratorScaleFactor", soundGeneratorScaleFactor);
    stored.filledValue("lockSelection2", lockSelection2);
    stored.filledValue("enableHoverCursor", enableHoverCursor);
    stored.filledValue("loopSelection", loopSelection);
    stored.filledValue("loopEntireFile", loopEntireFile);
    stored.filledValue("startPlaybackOnGenerate", startPlaybackOnGenerate);
    stored.filledValue("fadeInOutTimeMs2", fadeInOutTimeMs2);
    stored.filledValue("initialTimeRangeSeconds", initialTimeRangeSeconds);
    stored.filledValue("fixedTimelineRangeSeconds", fixedTimelineRangeSeconds);
    stored.filledValue("initialNumSliders", initialNumSliders);
    stored.filledValue("playSlidersInStereo", playSlidersInStereo);
    stored.filledValue("useCurrentPeakAsColorMapTop", useCurrentPeakAsColorMapTop);
    stored.filledValue("showOscilloscopeWhileRecording", showOscilloscopeWhileRecording);
    stored.choice("scrollType", scrollType, 2, 0);
    stored.filledValue("lastOptionsPage", lastOptionsPage);
    stored.filledValue("optionsPageExpansion", optionsPageExpansion);
    stored.filledValue("activeRecordingSettingsTab", activeRecordingSettingsTab);
    stored.filledValue("activeColorSchemeTab", activeColorSchemeTab);
    stored.filledValue("activeAnalyzerViewTab", activeAnalyzerViewTab);
    stored.filledValue("activeToneGeneratorTab", activeToneGeneratorTab);
    stored.filledValue("activeAnalysisViewTab", activeAnalysisViewTab);
    stored.filledValue("enableBalloonHelp", enableBalloonHelp);
    stored.filledValue("baloonHelpInMainWindow", baloonHelpInMainWindow);
    stored.choice("logLevel", logLevel, 6, 3);
    stored.filledValue("measurePerformance", measurePerformance);
    stored.filledValue("hideKeysThatDontFit", hideKeysThatDontFit);
    stored.filledValue("reopenLastSession", reopenLastSession);
    stored.filledValue("numCachedConvertedFiles", numCachedConvertedFiles);
    stored.filledValue("enableLevelMeter", enableLevelMeter);
    stored.filledValue("levelMeterRange", levelMeterRange);
    stored.filledValue("levelMeterUpdateFreq", levelMeterUpdateFreq);
    stored.filledValue("levelPeakHistorySecs", levelPeakHistorySecs);
    stored.filledValue("maxAmplitude", maxAmplitude);
    stored.filledValue("normalizeToDB", normalizeToDB);
    stored.filledValue("dbFloor", dbFloor);
    stored.filledValue("dbRange", dbRange);
    stored.filledValue("showAdvancedAnalyzerSettings", showAdvancedAnalyzerSettings);
    stored.filledValue("showAdvancedRecordingSettings", showAdvancedRecordingSettings);
    visitCursorFlags(stored);
    stored.filledValue("autoCheckUpdates", autoCheckUpdates);
    stored.filledValue("useVideo", useVideo);
    stored.filledValue("numUndoSteps", numUndoSteps);
    stored.choice("defaultFileFormat", defaultFileFormat, 5, 1);
    stored.choice("mp3PresetMode", mp3PresetMode, 5, 3);
    stored.filledValue("oggQuality", oggQuality);
    stored.filledValue("midiExport", midiExport);
    stored.filledValue("midiExportRoundToPianoNotes", midiExportRoundToPianoNotes);
    stored.filledValue("showExportedFilesInExplorer", showExportedFilesInExplorer);
    stored.filledValue("insertSilenceLength", insertSilenceLength);
    stored.filledValue("insertSilenceAfterTake", insertSilenceAfterTake);
    stored.filledValue("clearRecordingTimeM", clearRecordingTimeM);
    stored.filledValue("autoStartRecording", autoStartRecording);
    stored.filledValue("defaultRecordingFolder", defaultRecordingFolder);
    stored.filledValue("lameDllPath", lameDllPath);
    stored.filledValue("vowelChartF1Min", vowelChartF1Min);
    stored.filledValue("vowelChartF1Max", vowelChartF1Max);
    stored.filledValue("vowelChartF2Min", vowelChartF2Min);
    stored.filledValue("vowelChartF2Max", vowelChartF2Max);
    stored.filledValue("vowelChartIsLog", vowelChartIsLog);
    stored.filledValue("vowelChartControlRulers", vowelChartControlRulers);
    stored.filledValue("vowelChartControlFilters", vowelChartControlFilters);
    stored.filledValue("vowelChartShowResonanceMatrix", vowelChartShowResonanceMatrix);
    stored.filledValue("vowelChartHarmonicVowels", vowelChartHarmonicVowels);
    stored.filledValue("vowelChartPlayVowels", vowelChartPlayVowels);
    stored.filledValue("vowelChartShowControlPanel", vowelChartShowControlPanel);
    stored.filledValue("vowelChartPlayFundamental", vowelChartPlayFundamental);
    stored.filledValue("playSignalWhileRecording", playSignalWhileRecording);
    stored.filledValue("signalFrequency", signalFrequency);
    stored.filledValue("signalPhaseRatio", signalPhaseRatio);
}

void SorvaneGraphOptions::loadFromElement(const AdvXMLParser::Element &element)
{
    // Other settings start from the defaults, while user settings are laid over the values already
    // present. analyzerData and analyzerDisplayType are not reset here.
    if (!loadingUserSettings)
        resetDefaults(false);
    LoadableFromXML::loadFromElement(element);
    // Loading bypasses the setters, so the range is enforced here: a stored 50 becomes 10 and a
    // stored 0 becomes 1.
    setLevelMeterUpdateFreq(levelMeterUpdateFreq);
    // A nonzero number counts as on, so 7 becomes 1, where setMidiExport() would have ignored it.
    midiExport = midiExport != 0;
    if (!loadingUserSettings)
        defaultFormantNode.read(element.child("DefaultFormantNode"));
    // Both calls must follow the load, which may have set flags that safe mode clears or left a
    // mode without panes.
    applySafeMode();
    ensurePane();
}

} // namespace Options
