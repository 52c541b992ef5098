#pragma once

#include <QString>

#include <cstdint>
#include <string>

/// The program's fixed texts by number, in the present interface language. The application owns the one live table.
/// GUI thread only.
class StringTable
{
public:
    // clang-format off
    /// The position of a text in the catalogue.
    enum StringID : int {
        // Channel counts, units, durations, sample formats
        Mono, Stereo, ChannelCount, Seconds, Minutes, Hours, RemainingSpaceAndTime, Megabytes, Gigabytes,
        HoursAndMinutes, OneHourAndMinutes, MinuteCount, Bit16, Bit24, Bit32Integer, Bit32Float,
        // File information
        FileInformation,
        // Edit, marker and slider commands
        DeleteRange, CropToRange, CutRange, CopyRange, PasteAt, PasteOverRange, RecordRange, TakeNumber,
        SilenceRange, NormalizeRange, ApplySpectralFilterRange, FadeInRange, FadeOutRange, InsertSilenceAt,
        InsertGeneratedSoundAt, InsertGeneratedSound, SoundNumber, NormalizeSound, FileDescription, ChangeMarkerText,
        AddNewMarker, DeleteSelectedMarkers, MergeSelectedMarkers, InsertOvertoneSlider, DeleteOvertoneSlider,
        DeleteSelectedOvertoneSliders, ChangeOvertoneSliderPitch, MoveOvertoneSlider, ResizeOvertoneSlider,
        SpaceOvertoneSlidersEvenly, ChangeNumberOfOvertones, ChangeNumberOfUndertones, CreateSlidersFromAnalysis,
        // Messages and progress
        PasteFormatsDiffer, NotEnoughDisplayMemory, FileTooLarge, TooManyChannels, MetaDataIncompatible,
        FileDoesNotExist, LoadingFileIntoMemory, EncodingCompressedFile, NoPlaybackDevice, NoRecordingDevices,
        DownloadingVideo, WritingFileContents, DecodingCompressedFile, LoadingPeakData,
        // Scales and profile parts
        FrequencyScaleDescription, ImportedProfile, ManyComponents, ProfileFrequencyScale, ProfileTimeZoom,
        ProfileAnalyzerView, ProfileInnerWindowLayout, ProfileToolbars, ProfileAllUserSettings,
        ProfileSpectrumColormap, ProfileFontsAndColors, ProfileKeyboardShortcuts, ProfileSliderSettings,
        ProfileSliderLayout, ProfileRulersAndFilters, ProfileAnalyzerSettings, ProfileFundamentalRanges,
        ProfileAnalysisView, ProfileAuxWindowLayout,
        // Readouts, channel displays, devices
        ReadoutFrequency, ReadoutIntensity, ReadoutNote, NoMidiInput, NoMidiOutput, ReadoutPitch, ReadoutCursor,
        SpectralPeaks, TimePosition, Selection, SelectionLength, PeriodAndFrequency, LongTermAverageSpectrum,
        PlanetaryTone, ChannelMono, ChannelStereo, ChannelMixedStereo, ChannelLeft, ChannelRight,
        ChannelAudioLeftEggRight, ChannelEggLeftAudioRight, DisplayChannel, RecordChannel, SelectTempFolder,
        TempFolderMissing, TempFolderNotCreated, RecordingFormatUnsupported,
        // Sounds, window functions, notation
        PureSineWave, MidiInstruments, WindowRectangle, WindowHamming, WindowHann, WindowBlackman, WindowNuttall,
        WindowBlackmanNuttall, WindowBartlett, HzPerTransform, UpdateRateUnit, NotationHelmholtz, NotationScientific,
        NotationPianoKeys,
        // Option pages
        OptionDisplay, OptionWaveform, OptionWaveformDecibel, OptionSymmetricWaveform, OptionScales,
        OptionVerticalScaleLabels, OptionScaleUnitsOnly, OptionMarkers, OptionMarkerHeadsOnTimeline,
        OptionMarkersAboveSpectrogram, OptionInitialTimeRange, OptionFixedTimelineRange, OptionInitialSliderCount,
        OptionTimelineOnTop, OptionBackgroundLineDistance, OptionNormalizedSpectrumRange, OptionRecording,
        OptionSilenceAfterTake, OptionStartRecordingAutomatically, OptionClearRecordingAfter, OptionSignalGenerator,
        OptionPlaySignalWhileRecording, OptionWaveOutputDevice, OptionSignalFrequency, OptionSignalPhaseRatio,
        OptionCursorLines, OptionTimeCursorLine, OptionPlaybackCursorLine, OptionFrequencyCursorLine,
        OptionIntensityCursorLine, OptionTimeRangeOnCrosshair, OptionVowelChart, OptionR1Min, OptionR1Max,
        OptionR2Min, OptionR2Max, OptionScaleMode, OptionScaleLinear, OptionScaleLogarithmic, OptionHarmonicVowels,
        OptionAudioPerformance, OptionEnableWasapi, OptionRecordingLatency, OptionFilePlaybackLatency,
        OptionFadeDuration, OptionToneGenerator, OptionSamplingRate, OptionPlaybackLatency, OptionSystem,
        OptionReopenLastSession, OptionCachedFileCount, OptionCheckForUpdates, OptionLoggingLevel,
        OptionInputLevelMeter, OptionEnableMonitoring, OptionDisplayedDbRange, OptionMaxUpdatesPerSecond,
        OptionPeakHistory, OptionThickness,

        // Names by number: 10 fonts, 106 colours, 230 hotkey slots
        FontNameCount = 10,
        ColorNameCount = 106,
        HotkeyNameCount = 230,
        FirstFontName = 183,
        FirstColorName = FirstFontName + FontNameCount,
        FirstHotkeyName = FirstColorName + ColorNameCount,

        // Customisation editors
        CustomFonts = FirstHotkeyName + HotkeyNameCount, CustomColors, CustomName, CustomColorType, CustomInnerStart,
        CustomInnerEnd, CustomOuterStart, CustomOuterEnd, CustomVoice, CustomOvertone, CustomCustomColor,
        CustomRangeType, CustomInnerAndOuterEnd, CustomSingleFrequency, CustomSingleNote, CustomPeriodPlusOctave,
        CustomCategory, CustomVoiceRanges, CustomStaffLinesAndClef, CustomCentRadius, CustomRepeatAllOctaves,
        CustomCentDistanceOnLabels, CustomColor, CustomRangePeriodPlusOctave, CustomOctave, CustomDescription,
        // Further messages and labels
        HotkeyAlreadyUsed, DecibelUnit, SavingFile, OpeningFile, NoSpectralPeaks, UpdatesPerSecond,
        InternalSynthesizer, FileIsEmpty, FileInfo, ChannelDisplayHasNoEgg, UnusedText,

        Count
    };
    // clang-format on

    /// Null before the application has made its table and after it has gone.
    static StringTable *instance() { return s_instance; }

    /// Identifiers outside the catalogue give an empty text.
    virtual void getString(StringID id, std::string &text) const = 0;
    /// Fills the text's printf conversions in their order; the values must have exactly their types, with const char *
    /// (UTF-8) or std::string for "%s". Texts with "%1" are for QString::arg.
    template <typename... Values>
    void formatString(StringID id, std::string &text, const Values &...values) const
    {
        formatText(id, &text, printfValue(values)...);
    }
    /// Translates user content, such as the names of shipped schemas.
    virtual std::string translate(const std::string &text) const = 0;
    virtual void getQString(StringID id, QString &text) const = 0;
    virtual QString getString(StringID id) const = 0;
    /// To be called after a change of the installed translators.
    virtual void reload() = 0;

protected:
    StringTable() = default;
    ~StringTable() = default;

    static void setInstance(StringTable *table) { s_instance = table; }
    virtual void formatText(StringID id, std::string *text, ...) const = 0;

private:
    template <typename Value>
    static Value printfValue(Value value)
    {
        return value;
    }
    static const char *printfValue(const std::string &value) { return value.c_str(); }

    static inline StringTable *s_instance = nullptr;
};

/// The text for an offset from FirstFontName, FirstColorName or FirstHotkeyName.
constexpr StringTable::StringID operator+(StringTable::StringID first, int offset)
{
    return static_cast<StringTable::StringID>(static_cast<int>(first) + offset);
}

/// "1.5 GB", or megabytes up to and including 1024 MB.
std::string formatByteSize(const StringTable &table, std::uint64_t bytes);
