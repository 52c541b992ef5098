#pragma once

#include "colours/ColorGradientModel.h"
#include "foundation/ListenerList.h"
#include "options/AnalyzerData.h"
#include "options/AnalyzerDisplayType.h"
#include "options/EggDisplaySettings.h"
#include "options/ExpansionState.h"
#include "options/OptionListeners.h"
#include "options/OptionValues.h"
#include "options/SearchHistoryData.h"
#include "options/VibratoDisplaySettings.h"
#include "options/WindowLayout.h"
#include "tones/FormantPathNode.h"

#include <algorithm>

class AnalyzerDisplayMode;

namespace AnalyzerDisplayModes
{
/// Defined with the display modes, which build upon the options.
const AnalyzerDisplayMode &getDisplayMode(int type);
} // namespace AnalyzerDisplayModes

namespace Options
{

/// The program options and the records beside them, which the settings store as parts of their own.
/// The engine owns the live object. GUI thread.
class SorvaneGraphOptions : public LoadableFromXML, public OptionValues
{
public:
    /// The first object registered as global is the one that instance() answers.
    explicit SorvaneGraphOptions(bool registerAsGlobal);
    ~SorvaneGraphOptions() override;
    SorvaneGraphOptions(const SorvaneGraphOptions &) = delete;
    SorvaneGraphOptions &operator=(const SorvaneGraphOptions &) = delete;

    /// The engine's options, or default ones while there is no engine.
    static SorvaneGraphOptions &instance();

    /// Also those of analyzerData and analyzerDisplayType when asked.
    void resetDefaults(bool alsoSubRecords);
    void setSafeMode(bool on);
    bool safeMode() const { return m_safeMode; }

    /// The strategy object of displayPanes.
    const AnalyzerDisplayMode &analyzerDisplayMode() const;
    /// At least one pane stays, and it always shows something.
    void setAnalyzerDisplayMode(int panes);
    void toggleSpectrogramView();
    void toggleSpectrumView();
    void toggleDisplaySpectrogram();
    void toggleDisplaySpectrum();
    void togglePitchDisplay();
    void togglePitchInSpectrum();
    void showAverageSpectrum();
    /// After analyzerDisplayType changed: opens the pane of newly shown content, closes an empty spectrum pane.
    void adjustDisplayMode(const AnalyzerDisplayType &previous);

    void toggleSnapMode();
    void normalizeSnapMode();
    /// reverse: while the Alt key is held. Answers a SnapMode, or what other value is set.
    int effectiveSnapMode(bool reverse) const;

    double fixedTimelineRangeMinutes() const { return fixedTimelineRangeSeconds / 60; }
    void setLevelMeterUpdateFreq(int perSecond) { levelMeterUpdateFreq = std::clamp(perSecond, 1, 10); }
    void setMidiExport(int value);

    /// The flags showFrequencyCursor to showIntensityCursor, which a window layout stores as well.
    void visitCursorFlags(const StoredAttributes &stored);

    /// The vibrato view is visible when it has a curve to show.
    void syncVibratoViewVisibility();
    void clearRateAndExtentDisplay();
    /// Called after each change of the vibrato settings. Nothing depends on them yet.
    void onVibratoSettingsChanged() {}

    void notifyOutputZoomChanged() { outputZoomListeners.call(&OutputZoomListener::onOutputZoomChanged); }
    void notifyFrequencyZoomChanged() { outputZoomListeners.call(&OutputZoomListener::onFrequencyZoomChanged); }
    void notifyNormalizedRangeChanged() { outputZoomListeners.call(&OutputZoomListener::onNormalizedRangeChanged); }
    void notifyOptionsChanged() { optionsChangeListeners.call(&OptionsChangeListener::onOptionsChanged); }
    void notifyAmplitudeChanged() { amplitudeChangeListeners.call(&AmplitudeChangeListener::onAmplitudeChanged); }

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    std::string elementName() const override { return "Options"; }

    // Not owned.
    ListenerList<OutputZoomListener> outputZoomListeners;
    ListenerList<OptionsChangeListener> optionsChangeListeners;
    ListenerList<AmplitudeChangeListener> amplitudeChangeListeners;

    AnalyzerData analyzerData;
    WindowLayout windowLayout;
    EggDisplaySettings eggDisplaySettings;
    VibratoDisplaySettings vibratoDisplaySettings;
    ExpansionState expansionState;
    ColorGradientModel spectrumColorMap{true};
    AnalyzerDisplayType analyzerDisplayType;
    SearchHistoryData searchHistory;
    FormantPathNode defaultFormantNode; ///< read from the default settings only

private:
    void applySafeMode();
    void ensurePane();
    void ensureSpectrogramContent();
    void ensureSpectrumContent();

    bool m_safeMode = false;
};

} // namespace Options
