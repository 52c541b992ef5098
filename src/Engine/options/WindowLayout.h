#pragma once

#include "options/WindowVisibility.h"
#include "xml/LoadableFromXML.h"

#include <algorithm>

namespace Options
{

/// How the panes of the document view are arranged and which of them are shown.
class WindowLayout : public LoadableFromXML
{
public:
    void setMaxStaffWidth(int pixels) { maxStaffWidth = std::clamp(pixels, 5, 800); }
    void setStaveDistance(int n) { staveDistance = std::clamp(n, 1, 12); }
    /// The spectrum's frequency axis is vertical only together with the spectrogram's.
    void setSpectrogramFrequencyVertical(bool on);
    void setSpectrumFrequencyVertical(bool on);
    /// Waveform and time line keep at least a tenth of the height.
    void clampPaneHeights();
    /// Sizes, orientation, tiling and views that a new user gets.
    void resetLayout();
    bool isWaveTimeScaleVisible() const { return windowVisibility.isWaveTimeScaleVisible(); }

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    std::string elementName() const override { return "WindowLayout"; }

    int maxStaffWidth = 170; ///< pixels
    int staveDistance = 3;
    // Shares of the document view's height or width.
    double waveViewHeight2 = 0.25;
    double timeRulerHeight2 = 0.2;
    double secondarySpectrumWidth = 0.6180339887;
    double videoViewWidth = 0.6180339887;
    double videoViewHeight = 0.4;
    double markerListHeight = 0.6;
    double cqHistoryHeight = 0.18;
    bool useVerticalScaleText = false;
    bool hideScaleLabels = false;
    bool hideTiledFrequencyScale = false;
    bool timeRulerOnTop = false;
    bool horzSpectrumSideBySide = false;
    bool spectrogramFrequencyVertical = true;
    bool spectrumFrequencyVertical = true;
    bool fullScreen = false;
    bool mainMenu = true;
    bool markerScopeInfo = false;
    bool waveformUseDB = true;
    bool symmetricWaveform = false;
    bool useFixedTwoPaneLayout = true;
    int tilingMode = 0; ///< of the tabbed panes, 0..2
    int splitPaneIndex = 0;
    int activePaneIndex = 0;
    int firstPaneActiveIndex = 0;
    int secondPaneActiveIndex = 0;
    WindowVisibility windowVisibility{0x0816054F};
};

} // namespace Options
