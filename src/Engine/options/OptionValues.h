#pragma once

#include <string>

namespace Options
{

/// Panes of the document view, as bits.
enum Panes { NoPane = 0, SpectrumPane = 1, SpectrogramPane = 2, BothPanes = SpectrumPane | SpectrogramPane };

/// What dragged sliders snap to. While snapping is off, the value keeps what it was on for.
enum SnapMode { PeaksOff = 0, SnapToNotes = 1, SnapToPeaks = 2, NotesOff = 3 };

/// The program's own option values, with their defaults. Texts are UTF-8.
struct OptionValues {
    int displayPanes = SpectrogramPane; ///< Panes
    bool drawAmbitus = true;
    bool drawTransparentSliders = false;
    int sliderTransparencyValue = 80; ///< percent
    int ambitusViewTransparency = 80; ///< percent
    int snapMode = PeaksOff;          ///< a SnapMode; the settings may hold other values
    bool remoteControlSingleSlider = false;
    bool drawTempered = true;
    double drawDecibelLines = 10.0; ///< dB between two lines
    int minSelectionSizePx = 3;
    int toolbarIconSize = 2;
    bool showContextMenuTitles = true;
    bool enableSoundGeneratorTransparency = false;
    int soundGeneratorTransparency = 50; ///< percent
    double soundGeneratorScaleFactor = 0.77;
    bool lockSelection2 = true;
    bool enableHoverCursor = false;
    bool loopSelection = true;
    bool loopEntireFile = true;          ///< stored only: playback loops by loopSelection
    bool startPlaybackOnGenerate = true; ///< stored only: generating always plays
    int fadeInOutTimeMs2 = 50;           ///< of playback, milliseconds
    bool useCurrentPeakAsColorMapTop = false;
    bool showOscilloscopeWhileRecording = true;
    int scrollType = 0; ///< of the spectrogram: 0 scroll, 1 turn pages
    int initialTimeRangeSeconds = 10;
    double fixedTimelineRangeSeconds = 0.0; ///< 0: as long as the file
    int initialNumSliders = 0;
    bool playSlidersInStereo = true;
    int lastOptionsPage = 0; ///< state of the options dialog, as are the next six
    int optionsPageExpansion = 0;
    int activeRecordingSettingsTab = 0;
    int activeColorSchemeTab = 0;
    int activeAnalyzerViewTab = 0;
    int activeToneGeneratorTab = 0;
    int activeAnalysisViewTab = 0;
    bool enableBalloonHelp = true;
    bool baloonHelpInMainWindow = true;
    int logLevel = 3; ///< 0..5
    bool measurePerformance = false;
    int hideKeysThatDontFit = 1; ///< a number, not a flag
    bool reopenLastSession = true;
    int numCachedConvertedFiles = 25;
    bool enableLevelMeter = true;
    int levelMeterRange = 48;      ///< dB
    int levelMeterUpdateFreq = 10; ///< 1..10 a second
    int levelPeakHistorySecs = 2;
    double maxAmplitude = 1.0;
    double normalizeToDB = -0.5;
    double dbFloor = -60.0;
    double dbRange = 55.0;
    bool showAdvancedAnalyzerSettings = false;
    bool showAdvancedRecordingSettings = false;
    bool showFrequencyCursor = true;
    bool showPlaybackCursor = true;
    bool showTimeCursor = true;
    bool showTimeRangeCrosshair = false;
    bool showIntensityCursor = true;
    bool autoCheckUpdates = true;
    bool useVideo = true;
    int numUndoSteps = 50;
    int vowelChartF1Min = 200; ///< axes of the vowel chart, Hz
    int vowelChartF1Max = 1200;
    int vowelChartF2Min = 400;
    int vowelChartF2Max = 3000;
    bool vowelChartIsLog = true;
    bool vowelChartControlRulers = true;
    bool vowelChartControlFilters = false;
    bool vowelChartShowResonanceMatrix = true;
    bool vowelChartHarmonicVowels = false;
    bool vowelChartPlayVowels = true;
    bool vowelChartShowControlPanel = true;
    double vowelChartPlayFundamental = 75.0; ///< Hz
    int defaultFileFormat = 1;               ///< 0 wav, 1 flac, 2 ogg, 3 mp3, 4 mp4
    int mp3PresetMode = 2;                   ///< 0 none, 1 medium, 2 standard, 3 extreme, 4 insane
    double oggQuality = 0.6;
    int midiExport = 1; ///< 0 or 1
    bool midiExportRoundToPianoNotes = false;
    bool showExportedFilesInExplorer = true;
    double insertSilenceLength = 10.0;   ///< seconds
    double insertSilenceAfterTake = 0.5; ///< seconds
    double clearRecordingTimeM = 0.0;    ///< minutes
    bool autoStartRecording = false;
    std::string defaultRecordingFolder;
    std::string lameDllPath; ///< stored only
    bool playSignalWhileRecording = false;
    double signalFrequency = 15.0; ///< Hz
    double signalPhaseRatio = 0.5;
};

} // namespace Options
