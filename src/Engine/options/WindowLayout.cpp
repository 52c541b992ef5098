/*
 * Keeps a window layout consistent while it is changed, reset, stored and loaded. The setters hold
 * the two frequency axes to the rule that a vertical spectrum goes with a vertical spectrogram,
 * and clamping and loading keep certain panes from vanishing. Resetting builds a fresh object and
 * carries over a few chosen settings.
 */
#include "options/WindowLayout.h"

namespace Options
{

void WindowLayout::setSpectrogramFrequencyVertical(bool on)
{
    // Turning the spectrogram back to vertical leaves the spectrum as it is; only the other
    // direction forces a change.
    spectrogramFrequencyVertical = on;
    if (!on)
        spectrumFrequencyVertical = false;
}

// Switching the spectrum to horizontal leaves the spectrogram as it is, so a horizontal spectrum
// beside a vertical spectrogram is allowed.
void WindowLayout::setSpectrumFrequencyVertical(bool on)
{
    spectrumFrequencyVertical = on;
    if (on)
        spectrogramFrequencyVertical = true;
}

void WindowLayout::clampPaneHeights()
{
    // There is a lower limit only: 0.03 becomes 0.1, while 0.9 for both passes unchanged.
    waveViewHeight2 = std::max(waveViewHeight2, 0.1);
    timeRulerHeight2 = std::max(timeRulerHeight2, 0.1);
}

void WindowLayout::resetLayout()
{
    WindowLayout fresh;
    // Display preferences survive the reset. What is not copied here returns to its initial value,
    // fullScreen and the tiling included.
    fresh.useVerticalScaleText = useVerticalScaleText;
    fresh.hideScaleLabels = hideScaleLabels;
    fresh.hideTiledFrequencyScale = hideTiledFrequencyScale;
    fresh.timeRulerOnTop = timeRulerOnTop;
    fresh.horzSpectrumSideBySide = horzSpectrumSideBySide;
    fresh.waveformUseDB = waveformUseDB;
    fresh.symmetricWaveform = symmetricWaveform;
    // The initial bits 0x0816054F contain neither WaveView (0x80) nor IntensityScale (0x20); with
    // both set they become 0x081605EF.
    fresh.windowVisibility.setWaveViewVisible(true);
    fresh.windowVisibility.setIntensityScaleVisible(true);
    *this = fresh;
}

void WindowLayout::visitAttributes(const StoredAttributes &stored)
{
    stored.filledValue("maxStaffWidth", maxStaffWidth);
    stored.filledValue("staveDistance", staveDistance);
    stored.filledValue("waveViewHeight2", waveViewHeight2);
    stored.filledValue("timeRulerHeight2", timeRulerHeight2);
    stored.filledValue("secondarySpectrumWidth", secondarySpectrumWidth);
    stored.filledValue("videoViewWidth", videoViewWidth);
    stored.filledValue("videoViewHeight", videoViewHeight);
    stored.filledValue("windowVisibility", windowVisibility);
    stored.filledValue("useVerticalScaleText", useVerticalScaleText);
    stored.filledValue("hideScaleLabels", hideScaleLabels);
    stored.filledValue("hideTiledFrequencyScale", hideTiledFrequencyScale);
    stored.filledValue("timeRulerOnTop", timeRulerOnTop);
    stored.filledValue("horzSpectrumSideBySide", horzSpectrumSideBySide);
    stored.filledValue("spectrogramFrequencyVertical", spectrogramFrequencyVertical);
    stored.filledValue("spectrumFrequencyVertical", spectrumFrequencyVertical);
    stored.filledValue("markerListHeight", markerListHeight);
    stored.filledValue("cqHistoryHeight", cqHistoryHeight);
    stored.filledValue("fullScreen", fullScreen);
    stored.filledValue("mainMenu", mainMenu);
    stored.filledValue("markerScopeInfo", markerScopeInfo);
    stored.filledValue("symmetricWaveform", symmetricWaveform);
    stored.filledValue("waveformUseDB", waveformUseDB);
    stored.choice("tilingMode", tilingMode, 3, 0);
    stored.filledValue("useFixedTwoPaneLayout", useFixedTwoPaneLayout);
    stored.filledValue("splitPaneIndex", splitPaneIndex);
    stored.filledValue("activePaneIndex", activePaneIndex);
    stored.filledValue("firstPaneActiveIndex", firstPaneActiveIndex);
    stored.filledValue("secondPaneActiveIndex", secondPaneActiveIndex);
}

void WindowLayout::loadFromElement(const AdvXMLParser::Element &element)
{
    LoadableFromXML::loadFromElement(element);
    // A pane without any width could not be dragged open again.
    if (!(secondarySpectrumWidth > 0))
        secondarySpectrumWidth = 0.618;
    // The negated test also catches NaN, which a test for <= 0 would let through.
    if (!(videoViewWidth > 0))
        videoViewWidth = 0.618;
    if (!(videoViewHeight > 0))
        videoViewHeight = 0.5;
}

} // namespace Options
