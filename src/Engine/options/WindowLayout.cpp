#include "options/WindowLayout.h"

#include "options/FilledAttribute.h"

#include <algorithm>

namespace
{
/// Pixels, as in the settings that a new user gets.
constexpr int kShippedStaffWidth = 170;
} // namespace

namespace Options
{

void WindowLayout::setMaxStaffWidth(int pixels)
{
    maxStaffWidth = std::clamp(pixels, 5, 800);
}

void WindowLayout::setStaveDistance(int n)
{
    staveDistance = std::clamp(n, 1, 12);
}

void WindowLayout::setSpectrogramFrequencyVertical(bool on)
{
    spectrogramFrequencyVertical = on;
    if (!on)
        spectrumFrequencyVertical = false;
}

void WindowLayout::setSpectrumFrequencyVertical(bool on)
{
    spectrumFrequencyVertical = on;
    if (on)
        spectrogramFrequencyVertical = true;
}

void WindowLayout::clampPaneHeights()
{
    waveViewHeight2 = std::max(waveViewHeight2, 0.1);
    timeRulerHeight2 = std::max(timeRulerHeight2, 0.1);
}

void WindowLayout::resetLayout()
{
    WindowLayout fresh;
    fresh.maxStaffWidth = kShippedStaffWidth;
    fresh.useVerticalScaleText = useVerticalScaleText;
    fresh.hideScaleLabels = hideScaleLabels;
    fresh.hideTiledFrequencyScale = hideTiledFrequencyScale;
    fresh.timeRulerOnTop = timeRulerOnTop;
    fresh.horzSpectrumSideBySide = horzSpectrumSideBySide;
    fresh.waveformUseDB = waveformUseDB;
    fresh.symmetricWaveform = symmetricWaveform;
    fresh.windowVisibility = windowVisibility;
    *this = fresh;
}

void WindowLayout::loadFromElement(const AdvXMLParser::Element &element)
{
    readFilledAttribute(maxStaffWidth, element, "maxStaffWidth");
    readFilledAttribute(staveDistance, element, "staveDistance");
    readFilledAttribute(waveViewHeight2, element, "waveViewHeight2");
    readFilledAttribute(timeRulerHeight2, element, "timeRulerHeight2");
    readFilledAttribute(secondarySpectrumWidth, element, "secondarySpectrumWidth");
    readFilledAttribute(videoViewWidth, element, "videoViewWidth");
    readFilledAttribute(videoViewHeight, element, "videoViewHeight");
    readFilledAttribute(useVerticalScaleText, element, "useVerticalScaleText");
    readFilledAttribute(hideScaleLabels, element, "hideScaleLabels");
    readFilledAttribute(hideTiledFrequencyScale, element, "hideTiledFrequencyScale");
    readFilledAttribute(timeRulerOnTop, element, "timeRulerOnTop");
    readFilledAttribute(horzSpectrumSideBySide, element, "horzSpectrumSideBySide");
    readFilledAttribute(spectrogramFrequencyVertical, element, "spectrogramFrequencyVertical");
    readFilledAttribute(spectrumFrequencyVertical, element, "spectrumFrequencyVertical");
    readFilledAttribute(markerListHeight, element, "markerListHeight");
    readFilledAttribute(cqHistoryHeight, element, "cqHistoryHeight");
    readFilledAttribute(fullScreen, element, "fullScreen");
    readFilledAttribute(mainMenu, element, "mainMenu");
    readFilledAttribute(markerScopeInfo, element, "markerScopeInfo");
    readFilledAttribute(symmetricWaveform, element, "symmetricWaveform");
    readFilledAttribute(waveformUseDB, element, "waveformUseDB");
    readFilledAttribute(useFixedTwoPaneLayout, element, "useFixedTwoPaneLayout");
    readFilledAttribute(splitPaneIndex, element, "splitPaneIndex");
    readFilledAttribute(activePaneIndex, element, "activePaneIndex");
    readFilledAttribute(firstPaneActiveIndex, element, "firstPaneActiveIndex");
    readFilledAttribute(secondPaneActiveIndex, element, "secondPaneActiveIndex");
    readEnumAttribute(tilingMode, element, "tilingMode", 3, 0);
    int bits = int(windowVisibility.bits());
    readFilledAttribute(bits, element, "windowVisibility");
    windowVisibility = WindowVisibility(std::uint32_t(bits));

    // A pane without any width could not be dragged open again.
    if (!(secondarySpectrumWidth > 0))
        secondarySpectrumWidth = 0.618;
    if (!(videoViewWidth > 0))
        videoViewWidth = 0.618;
    if (!(videoViewHeight > 0))
        videoViewHeight = 0.5;
}

void WindowLayout::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "maxStaffWidth", maxStaffWidth);
    setAttributeValue(element, "staveDistance", staveDistance);
    setAttributeValue(element, "waveViewHeight2", waveViewHeight2);
    setAttributeValue(element, "timeRulerHeight2", timeRulerHeight2);
    setAttributeValue(element, "secondarySpectrumWidth", secondarySpectrumWidth);
    setAttributeValue(element, "videoViewWidth", videoViewWidth);
    setAttributeValue(element, "videoViewHeight", videoViewHeight);
    setAttributeValue(element, "windowVisibility", int(windowVisibility.bits()));
    setAttributeValue(element, "useVerticalScaleText", useVerticalScaleText);
    setAttributeValue(element, "hideScaleLabels", hideScaleLabels);
    setAttributeValue(element, "hideTiledFrequencyScale", hideTiledFrequencyScale);
    setAttributeValue(element, "timeRulerOnTop", timeRulerOnTop);
    setAttributeValue(element, "horzSpectrumSideBySide", horzSpectrumSideBySide);
    setAttributeValue(element, "spectrogramFrequencyVertical", spectrogramFrequencyVertical);
    setAttributeValue(element, "spectrumFrequencyVertical", spectrumFrequencyVertical);
    setAttributeValue(element, "markerListHeight", markerListHeight);
    setAttributeValue(element, "cqHistoryHeight", cqHistoryHeight);
    setAttributeValue(element, "fullScreen", fullScreen);
    setAttributeValue(element, "mainMenu", mainMenu);
    setAttributeValue(element, "markerScopeInfo", markerScopeInfo);
    setAttributeValue(element, "symmetricWaveform", symmetricWaveform);
    setAttributeValue(element, "waveformUseDB", waveformUseDB);
    setAttributeValue(element, "tilingMode", tilingMode);
    setAttributeValue(element, "useFixedTwoPaneLayout", useFixedTwoPaneLayout);
    setAttributeValue(element, "splitPaneIndex", splitPaneIndex);
    setAttributeValue(element, "activePaneIndex", activePaneIndex);
    setAttributeValue(element, "firstPaneActiveIndex", firstPaneActiveIndex);
    setAttributeValue(element, "secondPaneActiveIndex", secondPaneActiveIndex);
}

} // namespace Options
