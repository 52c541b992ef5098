#include "customization/CustomizeOtherOptionsCtrl.h"

#include "application/ApplicationWindow.h"
#include "application/CSorvaneGraphApp.h"
#include "core/AppEngine.h"
#include "core/AppEngineState.h"
#include "devices/DeviceOptionsManager.h"
#include "options/OptionLimits.h"
#include "options/SorvaneGraphOptions.h"
#include "texts/LanguageManager.h"

#include <QTimer>

namespace
{
enum Group {
    System,
    Encoders,
    Display,
    Waveform,
    Scales,
    Recording,
    CursorLines,
    VowelChart,
    AudioPerformance,
    ToneGenerator,
    InputLevelMeter
};
constexpr int kFirstSetting = 1000;
constexpr int kMaxLatencyMs = 400;
constexpr double kMaxDouble = 1e6;
constexpr double kSecondsPerMinute = 60;

Options::SorvaneGraphOptions &options()
{
    return AppEngine::instance()->getOptions();
}

DeviceOptionsManager &devices()
{
    return AppEngine::instance()->getDeviceOptionsManager();
}

QString text(int textId)
{
    return StringTable::instance()->getString(StringTable::StringID(textId));
}

/// Keeps the smaller limit of a pair in the first one.
void sortLimits(int &minimum, int &maximum)
{
    if (minimum > maximum)
        std::swap(minimum, maximum);
}
} // namespace

CustomizeOtherOptionsCtrl::CustomizeOtherOptionsCtrl(QWidget *parent)
    : PropertyTree(parent)
{
    connect(this, &PropertyTree::edited, this, [this](int id) { m_edited.insert(id); });
}

void CustomizeOtherOptionsCtrl::build()
{
    // Changes that wait for their turn are not lost with the items.
    std::map<int, QVariant> waiting;
    for (const int id : m_edited)
        waiting[id] = value(id);
    m_settings.clear();
    rebuild([this] {
        addSystem();
        addEncoders();
        addDisplay();
        addRecording();
        addCursorLines();
        addVowelChart();
        addAudioPerformance();
        addToneGenerator();
        addInputLevelMeter();
    });
    for (const auto &[id, edited] : waiting)
        setValue(id, edited);
    refresh();
}

int CustomizeOtherOptionsCtrl::add(const QString &name, Setting setting)
{
    const int id = kFirstSetting + int(m_settings.size());
    addItem(id, name, setting.read(), m_group);
    m_settings[id] = std::move(setting);
    return id;
}

int CustomizeOtherOptionsCtrl::addChoice(const QString &name, const QStringList &choices, Setting setting)
{
    const int id = kFirstSetting + int(m_settings.size());
    addChoice(id, name, choices, setting.read().toInt(), m_group);
    m_settings[id] = std::move(setting);
    return id;
}

void CustomizeOtherOptionsCtrl::addSystem()
{
    addGroup(m_group = System, text(StringTable::OptionSystem));
    add(text(StringTable::OptionReopenLastSession), options().reopenLastSession);
    setRange(add(text(StringTable::OptionCachedFileCount), options().numCachedConvertedFiles), 0, 25);
    addChoice(text(StringTable::OptionLoggingLevel),
              {tr("None"), tr("Errors"), tr("Warnings"), tr("Messages"), tr("Events"), tr("Debug")},
              {[] { return Logger::instance().logLevel.load(); },
               [](const QVariant &value) { Logger::instance().logLevel = value.toInt(); }});
    addChoice(tr("Language"), LanguageManager::languageNames(),
              {[] { return LanguageManager::instance()->language(); },
               [](const QVariant &value) { CSorvaneGraphApp::instance()->chooseLanguage(value.toInt()); }});
}

void CustomizeOtherOptionsCtrl::addEncoders()
{
    addGroup(m_group = Encoders, tr("Encoders"));
    // The best one comes first; its stored code is the highest.
    constexpr int kBest = 4;
    constexpr int kWorst = 1;
    constexpr int kStandard = 2;
    addChoice(
        tr("MP3 Compression Quality"),
        {tr("Insane (320kbps)"), tr("Extreme (200-240kbps)"), tr("Standard (170-210kbps)"), tr("Medium (150-180kbps)")},
        {[] {
             const int mode = options().mp3PresetMode;
             return kBest - (mode >= kWorst && mode <= kBest ? mode : kStandard);
         },
         [](const QVariant &value) { options().mp3PresetMode = kBest - value.toInt(); }});
}

void CustomizeOtherOptionsCtrl::addDisplay()
{
    Options::WindowLayout &layout = options().windowLayout;
    addGroup(Display, text(StringTable::OptionDisplay));
    addGroup(m_group = Waveform, text(StringTable::OptionWaveform), Display);
    add(text(StringTable::OptionWaveformDecibel), layout.waveformUseDB);
    add(text(StringTable::OptionSymmetricWaveform), layout.symmetricWaveform);
    addGroup(m_group = Scales, text(StringTable::OptionScales), Display);
    add(text(StringTable::OptionVerticalScaleLabels), layout.useVerticalScaleText);
    add(text(StringTable::OptionScaleUnitsOnly), layout.hideScaleLabels);
    // The command of the View menu hides them all.
    Options::WindowVisibility &visible = layout.windowVisibility;
    add(tr("Show the time scale of the waveform"),
        {[&visible] {
             return visible.has(Options::WindowVisibility::AllSecondaryTimeScales) &&
                    visible.has(Options::WindowVisibility::SecondaryTimeScales);
         },
         [&visible](const QVariant &value) {
             visible.setAllSecondaryTimeScalesVisible(value.toBool());
             visible.setSecondaryTimeScalesVisible(value.toBool());
         }});

    m_group = Display;
    setRange(add(text(StringTable::OptionInitialTimeRange), options().initialTimeRangeSeconds), 1,
             Options::Limits::kInitialTimeRange);
    setRange(add(text(StringTable::OptionFixedTimelineRange), {[] { return options().fixedTimelineRangeMinutes(); },
                                                               [](const QVariant &value) {
                                                                   options().fixedTimelineRangeSeconds =
                                                                       value.toDouble() * kSecondsPerMinute;
                                                               }}),
             0, kMaxDouble);
    setRange(add(text(StringTable::OptionInitialSliderCount), options().initialNumSliders), 0, 12);
    add(text(StringTable::OptionTimelineOnTop), layout.timeRulerOnTop);
    addChoice(
        tr("Spectrogram Scroll Mode"), {tr("Scrolling"), tr("Paging")},
        {[] { return options().scrollType; }, [](const QVariant &value) { options().scrollType = value.toInt(); }});
    setRange(add(text(StringTable::OptionBackgroundLineDistance), options().drawDecibelLines), 0, kMaxDouble);
    setRange(add(text(StringTable::OptionNormalizedSpectrumRange),
                 {[] { return options().analyzerData.normalizedSpectrumRange; },
                  [](const QVariant &value) { options().analyzerData.setNormalizedSpectrumRange(value.toDouble()); }}),
             5, 200);
    addChoice(tr("Toolbar Icon Size"), {tr("Extra Small"), tr("Small"), tr("Normal"), tr("Large"), tr("Extra Large")},
              {[] { return options().toolbarIconSize; },
               [](const QVariant &value) { options().toolbarIconSize = value.toInt(); }});
    add(tr("Show context menu titles"), {[] { return options().showContextMenuTitles; },
                                         [](const QVariant &value) {
                                             options().showContextMenuTitles = value.toBool();
                                             if (auto *window = CSorvaneGraphApp::instance()->mainWindow())
                                                 window->rebuildContextMenus();
                                         }});
}

void CustomizeOtherOptionsCtrl::addRecording()
{
    addGroup(m_group = Recording, text(StringTable::OptionRecording));
    setRange(add(text(StringTable::OptionSilenceAfterTake), options().insertSilenceAfterTake), 0,
             Options::Limits::kSilenceAfterTake);
    add(text(StringTable::OptionStartRecordingAutomatically), options().autoStartRecording);
    setRange(add(text(StringTable::OptionClearRecordingAfter), options().clearRecordingTimeM), 0, kMaxDouble);
}

void CustomizeOtherOptionsCtrl::addCursorLines()
{
    addGroup(m_group = CursorLines, text(StringTable::OptionCursorLines));
    add(text(StringTable::OptionPlaybackCursorLine), options().showPlaybackCursor);
    add(text(StringTable::OptionTimeCursorLine), options().showTimeCursor);
    add(text(StringTable::OptionFrequencyCursorLine), options().showFrequencyCursor);
    add(text(StringTable::OptionIntensityCursorLine), options().showIntensityCursor);
    add(text(StringTable::OptionTimeRangeOnCrosshair), options().showTimeRangeCrosshair);
}

void CustomizeOtherOptionsCtrl::addVowelChart()
{
    addGroup(m_group = VowelChart, text(StringTable::OptionVowelChart));
    add(tr("Show Vowel Chart Toolbar"), options().vowelChartShowControlPanel);
    add(tr("Show Resonance Matrix"), options().vowelChartShowResonanceMatrix);
    add(tr("Show Harmonic Vowels"), options().vowelChartHarmonicVowels);
    addChoice(text(StringTable::OptionScaleMode),
              {text(StringTable::OptionScaleLinear), text(StringTable::OptionScaleLogarithmic)},
              {[] { return int(options().vowelChartIsLog); },
               [](const QVariant &value) { options().vowelChartIsLog = value.toInt() == 1; }});
    add(tr("Play Vowels"), options().vowelChartPlayVowels);
    add(tr("Control Rulers"), options().vowelChartControlRulers);
    for (const auto &[textId, limit] : {std::pair(StringTable::OptionR1Min, &options().vowelChartF1Min),
                                        std::pair(StringTable::OptionR1Max, &options().vowelChartF1Max),
                                        std::pair(StringTable::OptionR2Min, &options().vowelChartF2Min),
                                        std::pair(StringTable::OptionR2Max, &options().vowelChartF2Max)})
        setRange(add(text(textId), *limit), 1, 10000);
}

void CustomizeOtherOptionsCtrl::addAudioPerformance()
{
    addGroup(m_group = AudioPerformance, text(StringTable::OptionAudioPerformance));
    m_audioBackend = addChoice(tr("Audio Backend"), {"PortAudio", "RtAudio"},
                               {[] { return devices().audioAPI; },
                                [](const QVariant &value) {
                                    // It ends what sounds.
                                    if (!AppEngine::instance()->getCurrentState()->isWaiting())
                                        return;
                                    devices().setAudioApi(value.toInt());
                                    AppEngine::instance()->processDeviceChange();
                                }});
    setRange(add(text(StringTable::OptionRecordingLatency), devices().inputLatencyOSX), 1, kMaxLatencyMs);
    setRange(add(text(StringTable::OptionFilePlaybackLatency), devices().outputLatency), 1, kMaxLatencyMs);
    setRange(add(text(StringTable::OptionFadeDuration), options().fadeInOutTimeMs2), 0, 500);
}

void CustomizeOtherOptionsCtrl::addToneGenerator()
{
    addGroup(m_group = ToneGenerator, text(StringTable::OptionToneGenerator));
    QStringList rates;
    for (const int rate : DeviceOptionsManager::candidateSampleRates())
        rates << QString::number(rate);
    // The players take both only when they are opened.
    addChoice(text(StringTable::OptionSamplingRate), rates,
              {[] { return devices().getWaveGeneratorSampleRateIndex(); },
               [](const QVariant &value) {
                   devices().setWaveGeneratorSampleRateByIndex(value.toInt());
                   AppEngine::instance()->openMidi(true);
               }});
    setRange(add(text(StringTable::OptionPlaybackLatency), {[] { return devices().waveGeneratorLatency; },
                                                            [](const QVariant &value) {
                                                                devices().waveGeneratorLatency = value.toInt();
                                                                AppEngine::instance()->openMidi(true);
                                                            }}),
             1, kMaxLatencyMs);
}

void CustomizeOtherOptionsCtrl::addInputLevelMeter()
{
    addGroup(m_group = InputLevelMeter, text(StringTable::OptionInputLevelMeter));
    add(text(StringTable::OptionEnableMonitoring), {[] { return options().enableLevelMeter; },
                                                    [](const QVariant &value) {
                                                        options().enableLevelMeter = value.toBool();
                                                        AppEngine::instance()->startInputMonitoring();
                                                    }});
    setRange(add(text(StringTable::OptionDisplayedDbRange), options().levelMeterRange), 1, 100);
    setRange(add(text(StringTable::OptionMaxUpdatesPerSecond),
                 {[] { return options().levelMeterUpdateFreq; },
                  [](const QVariant &value) { options().setLevelMeterUpdateFreq(value.toInt()); }}),
             1, 10);
    setRange(add(text(StringTable::OptionPeakHistory), options().levelPeakHistorySecs), 1, 60);
}

void CustomizeOtherOptionsCtrl::apply()
{
    for (const int id : std::exchange(m_edited, {}))
        m_settings.at(id).write(value(id));
    sortLimits(options().vowelChartF1Min, options().vowelChartF1Max);
    sortLimits(options().vowelChartF2Min, options().vowelChartF2Max);
    refresh();
}

void CustomizeOtherOptionsCtrl::refresh()
{
    for (const auto &[id, setting] : m_settings) {
        // An item that keeps its value keeps its editor too.
        if (!m_edited.count(id) && value(id) != setting.read())
            setValue(id, setting.read());
    }
    setItemEnabled(m_audioBackend, AppEngine::instance()->getCurrentState()->isWaiting());
}

void CustomizeOtherOptionsCtrl::scrollToVowelChartOptionsLater()
{
    QTimer::singleShot(0, this, [this] { show(VowelChart); });
}
