#include "spectrogram/AnalyzerDisplayMode.h"

#include "analysis/FrequencyAnalyzer.h"
#include "analysis/SpectrumPeakFinder.h"
#include "foundation/Rounding.h"
#include "options/WindowLayout.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrum.h"

#include <algorithm>
#include <cmath>

using Visibility = Options::WindowVisibility;

namespace
{

/// Searches the peak near the requested point. False when the view holds no spectrum with levels.
bool searchPeak(const FreqViewModelSpectrum *model, const LinLogConverter *scale, double lowestLevel, int &column,
                double &frequency, float &level)
{
    if (!model || !model->analyzer())
        return false;
    const FreqViewModelSpectrum::Result &result = model->currentResult();
    const auto bins = static_cast<std::size_t>(model->analyzer()->binCount);
    if (result.maximum <= result.minimum || result.spectrum.size() != bins || model->map().binPixel.size() != bins)
        return false;
    const SpectrumPeakFinder finder(*model->analyzer(), result.spectrum.data(), scale, lowestLevel);
    finder.findPeak(model->map(), column, frequency, level, true);
    return true;
}

bool findRequestedPeak(PeakReadoutRequest &request)
{
    request.foundColumn = request.column;
    request.foundFrequency = request.frequency;
    request.hasFoundPoint = searchPeak(request.spectrum, request.scale, request.lowestLevel, request.foundColumn,
                                       request.foundFrequency, request.foundLevel);
    return request.hasFoundPoint;
}

} // namespace

int AnalyzerDisplayMode::framesForColumns(const FreqViewModelInput &input) const
{
    return input.framesPerColumn * input.columnCount;
}

void AnalyzerDisplayMode::requestFrames(FreqViewModelInput &input, int startFrame, int endFrame) const
{
    input.setRequestedFrames({startFrame, endFrame});
}

void AnalyzerDisplayMode::fitFramesToColumns(const FreqViewModelInput &input, int frames, int &shownFrames,
                                             int &framesPerColumn) const
{
    const int columns = std::max(input.columnCount, 1);
    framesPerColumn = std::max(1, roundHalfUp(static_cast<double>(frames) / columns));
    shownFrames = framesPerColumn * columns;
}

void AnalyzerDisplayMode::keepRequestedTimeRange(FreqViewModelInput &input) const
{
    input.requestedSeconds = input.visibleSeconds;
}

/// The smallest number of frames per column with which the whole range fits, whose first column may start before it.
void AnalyzerDisplayMode::fitTimeRange(FreqViewModelInput &input) const
{
    const long long columns = input.columnCount;
    if (columns <= 0)
        return;
    const long long start = input.secondsToFrame(input.visibleSeconds.start);
    const long long end = input.secondsToFrame(input.visibleSeconds.end);
    long long framesPerColumn = std::max(1LL, (end - start + columns - 1) / columns);
    while (framesPerColumn * columns < end - start + start % framesPerColumn)
        ++framesPerColumn;
    input.setFramesPerColumn(static_cast<int>(framesPerColumn));
    const int first = static_cast<int>(start / framesPerColumn);
    input.setColumnRange({first, first + input.columnCount});
}

void AnalyzerDisplayMode::fitColumnLayout(FreqViewModelInput &input) const
{
    input.visibleColumnCount = input.columnCount;
}

void AnalyzerDisplayMode::onColumnCountChanged(FreqViewModelInput &input) const
{
    input.visibleColumnCount = input.columnCount;
    if (input.columnCount > 0 && input.visibleSeconds.duration() > 0.0)
        fitTimeRange(input);
}

void AnalyzerDisplayMode::applyTimeRange(FreqViewModelInput &input, const AnalyzerDisplayMode &previous, bool scroll,
                                         int) const
{
    const FrameRange visible = input.visibleFrames();
    input.visibleColumnCount = input.columnCount;
    TimeRange seconds = input.visibleSeconds;
    if (!previous.canZoomTime()) // the spectrum left the time range of the columns alone
        seconds = input.requestedSeconds;
    FrameRange frames{input.secondsToFrame(seconds.start), input.secondsToFrame(seconds.end)};
    bool overlaps = false;
    if (!previous.canZoomTime() && !frames.contains(visible, &overlaps) && !overlaps) {
        frames.centerOn(visible.start + visible.length() / 2);
        frames.moveStartTo(frames.start);
    }
    input.setTimeRange(frames);
    if (scroll) {
        input.visibleColumnRange = input.requestedColumnRange;
        input.scrollToPosition(input.lastFollowedFrame);
    }
}

void AnalyzerDisplayMode::updateAveraging(FreqViewModelInput &input) const
{
    input.averagingColumns = input.secondsToFrame(input.averagingSeconds) / input.framesPerColumn;
}

void AnalyzerDisplayMode::showFrame(FreqViewModelInput &input, int frame) const
{
    const int framesPerColumn = input.framesPerColumn;
    const int edge = (frame / framesPerColumn + (frame % framesPerColumn > 0 ? 1 : 0)) * framesPerColumn;
    const FrameRange visible = input.visibleFrames();
    if (edge >= visible.start && edge < visible.end)
        return;
    if (input.scrolls)
        input.setVisibleFrames({edge - visible.length(), edge});
    else
        input.setVisibleFramesAligned(input.pageContaining(edge).first);
    input.followState = 2;
}

void AnalyzerDisplayMode::followFrame(FreqViewModelInput &input, int frame) const
{
    input.smoothScrollTo(frame);
}

Visibility::Bit AnalyzerDisplayMode::keyboardBit(const Options::WindowLayout &layout, bool second) const
{
    return usesSecondBits(layout, second) ? Visibility::SecondPiano : Visibility::Piano;
}

Visibility::Bit AnalyzerDisplayMode::ambitusBit(const Options::WindowLayout &layout, bool second) const
{
    return usesSecondBits(layout, second) ? Visibility::SecondAmbitusView : Visibility::AmbitusView;
}

bool AnalyzerDisplayMode::isKeyboardVisible(const Options::WindowLayout &layout) const
{
    return layout.windowVisibility.has(keyboardBit(layout, false));
}

bool AnalyzerDisplayMode::isAmbitusVisible(const Options::WindowLayout &layout) const
{
    return layout.windowVisibility.has(ambitusBit(layout, false));
}

bool AnalyzerDisplayMode::isSecondKeyboardVisible(const Options::WindowLayout &layout) const
{
    return layout.windowVisibility.has(keyboardBit(layout, true));
}

bool AnalyzerDisplayMode::isSecondAmbitusVisible(const Options::WindowLayout &layout) const
{
    return layout.windowVisibility.has(ambitusBit(layout, true));
}

void AnalyzerDisplayMode::toggleKeyboard(Options::WindowLayout &layout) const
{
    layout.windowVisibility.toggle(keyboardBit(layout, false));
}

void AnalyzerDisplayMode::toggleAmbitus(Options::WindowLayout &layout) const
{
    layout.windowVisibility.toggle(ambitusBit(layout, false));
}

void AnalyzerDisplayMode::toggleSecondKeyboard(Options::WindowLayout &layout) const
{
    layout.windowVisibility.toggle(keyboardBit(layout, true));
}

void AnalyzerDisplayMode::toggleSecondAmbitus(Options::WindowLayout &layout) const
{
    layout.windowVisibility.toggle(ambitusBit(layout, true));
}

void AnalyzerDisplayMode::updatePeakReadout(PeakReadoutRequest &request) const
{
    if (request.enabled)
        request.readoutShown = request.cursorShown = findRequestedPeak(request);
}

double AnalyzerDisplayMode::findPeak(const FreqViewModelSpectrum *spectrum, int column, double frequency,
                                     double lowestLevel) const
{
    float level = 0.0f;
    searchPeak(spectrum, spectrum ? &spectrum->layout().scale : nullptr, lowestLevel, column, frequency, level);
    return frequency;
}

namespace AnalyzerDisplayModes
{

const AnalyzerDisplayMode &getDisplayMode(int type)
{
    static const DisplayNoAnalyzer noAnalyzer;
    static const DisplaySpectrum spectrum;
    static const DisplaySpectrogram spectrogram;
    static const DisplaySpectrogramAndSpectrum spectrogramAndSpectrum;
    switch (type) {
    case Options::SpectrumPane:
        return spectrum;
    case Options::SpectrogramPane:
        return spectrogram;
    case Options::BothPanes:
        return spectrogramAndSpectrum;
    default:
        return noAnalyzer;
    }
}

void DisplayNoAnalyzer::updatePeakReadout(PeakReadoutRequest &request) const
{
    request.readoutShown = request.cursorShown = request.markerShown = false;
}

int DisplaySpectrum::framesForColumns(const FreqViewModelInput &input) const
{
    return input.framesPerColumn;
}

bool DisplaySpectrum::isWaitingForData(const FreqViewModelInput &input) const
{
    return input.appliedFramesPerColumn == 0;
}

void DisplaySpectrum::requestFrames(FreqViewModelInput &input, int, int) const
{
    input.visibleColumnCount = 1;
    input.setColumnRange({input.visibleColumnRange.start, input.visibleColumnRange.start + 1});
}

void DisplaySpectrum::fitFramesToColumns(const FreqViewModelInput &input, int, int &shownFrames,
                                         int &framesPerColumn) const
{
    shownFrames = input.windowLength;
    framesPerColumn = input.framesPerColumn;
}

void DisplaySpectrum::keepRequestedTimeRange(FreqViewModelInput &) const {}

void DisplaySpectrum::fitTimeRange(FreqViewModelInput &input) const
{
    input.setFramesPerColumn(input.windowLength);
    const int column = input.secondsToFrame(input.visibleSeconds.start) / input.framesPerColumn;
    input.setColumnRange({column, column + 1});
}

void DisplaySpectrum::fitColumnLayout(FreqViewModelInput &input) const
{
    input.columnCount = input.visibleColumnCount = 1;
    input.setFramesPerColumn(input.windowLength);
}

void DisplaySpectrum::applyTimeRange(FreqViewModelInput &input, const AnalyzerDisplayMode &, bool scroll,
                                     int frame) const
{
    input.visibleColumnCount = 1;
    input.setFramesPerColumn(input.windowLength);
    const int shown = scroll ? std::max(frame, 0) : input.secondsToFrame(input.visibleSeconds.start);
    const int column = shown / input.framesPerColumn;
    input.requestedColumnRange = {column, column + 1};
    input.requestTimeRange(input.requestedFrames());
}

void DisplaySpectrum::showFrame(FreqViewModelInput &input, int frame) const
{
    FrameRange page = input.pageContaining(frame).first;
    page.moveEndTo(page.start);
    input.setVisibleFramesAligned(page);
}

void DisplaySpectrum::followFrame(FreqViewModelInput &input, int frame) const
{
    input.setVisibleFramesAligned(input.pageContaining(frame).first);
}

void DisplaySpectrum::updatePeakReadout(PeakReadoutRequest &request) const
{
    if (!request.enabled) {
        request.state = PeakReadoutRequest::Refine;
        return;
    }
    request.readoutShown = request.cursorShown = findRequestedPeak(request);
    if (!request.hasFoundPoint)
        return;
    const double across = request.foundColumn - request.column;
    const double along = request.scale ? request.scale->valueToStep(request.foundFrequency) -
                                             request.scale->valueToStep(request.frequency)
                                       : request.foundFrequency - request.frequency;
    if (std::isfinite(across * across + along * along))
        request.state = PeakReadoutRequest::Refine;
    else
        request.hasFoundPoint = false;
}

bool DisplaySpectrum::refinePeakReadout(PeakReadoutRequest &request) const
{
    if (request.state != PeakReadoutRequest::Refine || !request.enabled)
        return false;
    findRequestedPeak(request);
    return true;
}

bool DisplaySpectrogramAndSpectrum::usesSecondBits(const Options::WindowLayout &layout, bool second) const
{
    return second && layout.spectrogramFrequencyVertical != layout.spectrumFrequencyVertical;
}

} // namespace AnalyzerDisplayModes
