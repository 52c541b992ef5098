#include "document/PaneLayoutCalculator.h"

#include "foundation/Rounding.h"
#include "framework/ViewId.h"
#include "spectrogram/AnalyzerDisplayMode.h"

#include <algorithm>

using Options::WindowVisibility;

namespace
{
/// Of the page's height, for the analysis area.
constexpr double kSmallestAnalysisShare = 0.2;
constexpr double kSmallestBandShare = 0.1;
/// Of the spectrum's extent to that of the spectrogram.
constexpr double kSmallestRatio = 0.1;
constexpr double kLargestRatio = 10.0;

/// The bands keep a smallest height and leave room for the analysis.
void limitShares(Options::WindowLayout &layout, bool withWaveform, bool withTimeRuler)
{
    layout.clampPaneHeights();
    const double used = (withWaveform ? layout.waveViewHeight2 : 0) + (withTimeRuler ? layout.timeRulerHeight2 : 0);
    if (used > 1 - kSmallestAnalysisShare) {
        const double factor = (1 - kSmallestAnalysisShare) / used;
        layout.waveViewHeight2 *= factor;
        layout.timeRulerHeight2 *= factor;
    }
}

/// Extent of the first part when the second one is `ratio` times as large.
int firstExtent(int total, double ratio)
{
    return std::max(1, roundHalfUp(total / (1 + std::clamp(ratio, kSmallestRatio, kLargestRatio))));
}
} // namespace

PaneLayoutCalculator::PaneLayoutCalculator(const Input &input)
    : m_input(input)
{
    limitShares(m_input.layout, showsWaveform(), isShown(WindowVisibility::TimeRuler));
    // Parts share the coordinate of their cut: a part ends where the next one begins.
    m_cuts.reset(input.page.adjusted(0, 0, 1, 1), 0);
    compute();
}

double PaneLayoutCalculator::analysisShare(const Options::WindowLayout &layout)
{
    const WindowVisibility &visible = layout.windowVisibility;
    return std::max(kSmallestAnalysisShare,
                    1 - (visible.has(WindowVisibility::WaveView) ? layout.waveViewHeight2 : 0) -
                        (visible.has(WindowVisibility::TimeRuler) ? layout.timeRulerHeight2 : 0));
}

QRect PaneLayoutCalculator::view(int viewId) const
{
    const auto found = m_views.find(viewId);
    return found == m_views.end() ? QRect() : found->second;
}

bool PaneLayoutCalculator::showsWaveform() const
{
    return isShown(WindowVisibility::WaveView) && m_input.mode->hasWaveform();
}

bool PaneLayoutCalculator::hasUprightSpectrogram() const
{
    return m_input.mode->hasSpectrogramPanel() && m_input.layout.spectrogramFrequencyVertical;
}

bool PaneLayoutCalculator::isSideBySide() const
{
    return m_input.mode->showsTwoPanels() && hasUprightSpectrogram() &&
           (isSpectrumUpright() || m_input.layout.horzSpectrumSideBySide);
}

PaneLayoutCalculator::Strip PaneLayoutCalculator::strip(bool secondAxis, bool upright) const
{
    const AnalyzerDisplayMode &mode = *m_input.mode;
    const Options::WindowLayout &layout = m_input.layout;
    const Extents &extents = m_input.extents;
    Strip strip;
    if (m_input.carriesSharedStrip) {
        if (secondAxis ? mode.isSecondKeyboardVisible(layout) : mode.isKeyboardVisible(layout))
            strip.keyboard = upright ? extents.keyboard : std::min(extents.keyboard, extents.largestKeyboardHeight);
        if (secondAxis ? mode.isSecondAmbitusVisible(layout) : mode.isAmbitusVisible(layout))
            strip.staff = upright ? extents.staff : std::min(extents.staff, extents.largestStaffHeight);
    }
    if (isShown(WindowVisibility::FrequencyScale) && (m_input.carriesSharedStrip || !layout.hideTiledFrequencyScale))
        strip.scale = upright ? extents.frequencyScaleWidth : extents.frequencyScaleHeight;
    return strip;
}

int PaneLayoutCalculator::leftMargin() const
{
    const AnalyzerDisplayMode &mode = *m_input.mode;
    const Extents &extents = m_input.extents;
    const bool spectrumOnly = mode.showsSpectrumPanel() && !mode.hasSpectrogramPanel();
    int margin = showsWaveform() ? extents.amplitudeScaleWidth : 0;
    if (hasUprightSpectrogram() || (spectrumOnly && isSpectrumUpright()))
        margin = std::max(margin, strip(false, true).extent());
    else if (mode.hasSpectrogramPanel() && isShown(WindowVisibility::FrequencyViewScale))
        margin = std::max(margin, extents.timeScaleWidth);
    if (mode.showsSpectrumPanel() && !isSpectrumUpright() && !isSideBySide() &&
        isShown(WindowVisibility::IntensityScale))
        margin = std::max(margin, extents.intensityScaleWidth);
    return margin;
}

// Cutting

PaneLayoutCalculator::Part PaneLayoutCalculator::split(const Part &part, bool alongX, int size, int divider)
{
    const int cut = m_cutCount++;
    m_cuts.addRegion(cut, alongX, size, divider, part.cut, part.second, -1, -1, HitRegion::CutLine);
    return {cut, false};
}

PaneLayoutCalculator::Part PaneLayoutCalculator::takeFirst(Part &part, bool alongX, int size, int divider)
{
    if (size <= 0)
        return {kNothing, false};
    // The divider's line runs through the middle of the gap.
    const int before = divider < 0 ? 0 : m_input.gap / 2;
    Part taken = split(part, alongX, size + before, divider);
    part = {taken.cut, true};
    if (divider >= 0) {
        takeLast(taken, alongX, before);
        takeFirst(part, alongX, m_input.gap - before);
    }
    return taken;
}

PaneLayoutCalculator::Part PaneLayoutCalculator::takeLast(Part &part, bool alongX, int size, int divider)
{
    if (size <= 0)
        return {kNothing, false};
    const int behind = divider < 0 ? 0 : m_input.gap - m_input.gap / 2;
    const Part rest = split(part, alongX, -(size + behind), divider);
    Part taken = {rest.cut, true};
    part = rest;
    if (divider >= 0) {
        takeFirst(taken, alongX, behind);
        takeLast(part, alongX, m_input.gap - behind);
    }
    return taken;
}

QRect PaneLayoutCalculator::rectangle(const Part &part) const
{
    QRect first = m_input.page.adjusted(0, 0, 1, 1);
    QRect second;
    if (part.cut != kWholePage && !m_cuts.regionRects(part.cut, first, second))
        return {};
    return (part.second ? second : first).adjusted(0, 0, -1, -1);
}

void PaneLayoutCalculator::place(int viewId, const Part &part)
{
    if (part.cut == kNothing)
        return;
    // A page without room still has views of one pixel.
    QRect rect = rectangle(part);
    if (!m_input.page.contains(rect.topLeft()))
        rect.moveTopLeft(m_input.page.topLeft());
    m_views[viewId] = QRect(rect.topLeft(), rect.size().expandedTo(QSize(1, 1)));
}

// The areas from top to bottom

void PaneLayoutCalculator::compute()
{
    const AnalyzerDisplayMode &mode = *m_input.mode;
    const Options::WindowLayout &layout = m_input.layout;
    const int height = m_input.page.height() - m_input.sharedHeight;
    const int width = m_input.page.width();
    m_margin = std::min(leftMargin(), width - 1);
    m_spectrogramWidth = width - m_margin;
    if (isSideBySide())
        m_spectrogramWidth = firstExtent(m_spectrogramWidth - m_input.gap, layout.secondarySpectrumWidth);

    Part area;
    m_views[ViewId::Filler] = m_input.page;
    const bool hasAnalysis = mode.hasSpectrogramPanel() || mode.showsSpectrumPanel();
    if (isShown(WindowVisibility::TimeRuler)) {
        if (!hasAnalysis && !showsWaveform()) {
            placeTimeRuler(area);
            return;
        }
        const int bandHeight = std::max(1, roundHalfUp(height * layout.timeRulerHeight2));
        placeTimeRuler(layout.timeRulerOnTop ? takeFirst(area, false, bandHeight, TimeRulerDivider)
                                             : takeLast(area, false, bandHeight, TimeRulerDivider));
    }
    if (showsWaveform()) {
        if (!hasAnalysis) {
            placeWaveform(area);
            return;
        }
        placeWaveform(
            takeLast(area, false, std::max(1, roundHalfUp(height * layout.waveViewHeight2)), WaveformDivider));
    }
    if (hasAnalysis)
        placeAnalysis(area);
}

void PaneLayoutCalculator::placeTimeRuler(Part band)
{
    takeFirst(band, true, m_margin);
    if (isShown(WindowVisibility::TimelineTimeScale))
        place(ViewId::TimeRulerTimeScale, takeLast(band, false, m_input.extents.timeScaleHeight));
    place(ViewId::TimeRuler, band);
}

void PaneLayoutCalculator::placeWaveform(Part band)
{
    Part column = takeFirst(band, true, m_margin);
    if (hasUprightSpectrogram()) {
        Part rest = band;
        band = takeFirst(rest, true, m_spectrogramWidth);
        if (isSideBySide()) {
            takeFirst(rest, true, m_input.gap);
            place(ViewId::SpectrumReadout, rest);
        }
    }
    if (m_input.layout.isWaveTimeScaleVisible()) {
        place(ViewId::WaveTimeScale, takeLast(band, false, m_input.extents.timeScaleHeight));
        takeLast(column, false, m_input.extents.timeScaleHeight);
    }
    place(ViewId::AmplitudeScale, takeLast(column, true, m_input.extents.amplitudeScaleWidth));
    place(ViewId::Waveform, band);
}

// Spectrogram and spectrum

void PaneLayoutCalculator::placeAnalysis(Part area)
{
    const bool two = m_input.mode->showsTwoPanels();
    if (!m_input.mode->hasSpectrogramPanel()) {
        if (isSpectrumUpright()) {
            placeUprightSpectrum(area);
        } else {
            placeLyingStrip(area, m_margin, false);
            placeLyingSpectrum(area, m_margin);
        }
        return;
    }
    if (hasUprightSpectrogram() && two && !isSpectrumUpright()) {
        m_partedArea = rectangle(area).adjusted(isSideBySide() ? m_margin : 0, 0, 0, 0);
        Part spectrogram;
        if (isSideBySide()) {
            spectrogram = takeFirst(area, true, m_margin + m_spectrogramWidth, SpectrumDivider);
        } else {
            // Keyboard and staff between them take from both.
            const Strip between = strip(true, false);
            m_partedArea.setTop(m_partedArea.top() + between.keyboard + between.staff);
            const int free = m_partedArea.height() - m_input.gap;
            spectrogram =
                takeLast(area, false, firstExtent(free, m_input.layout.secondarySpectrumWidth), SpectrumDivider);
        }
        placeUprightSpectrogram(spectrogram, false);
        const int scale = isShown(WindowVisibility::IntensityScale) ? m_input.extents.intensityScaleWidth : 0;
        const int margin = isSideBySide() ? scale : m_margin;
        placeLyingStrip(area, margin, true);
        placeLyingSpectrum(area, margin);
        return;
    }
    if (hasUprightSpectrogram()) {
        placeUprightSpectrogram(area, two);
        return;
    }
    placeLyingStrip(area, m_margin, false);
    if (two) {
        m_partedArea = rectangle(area);
        const int free = m_partedArea.height() - m_input.gap;
        const int spectrogramHeight = firstExtent(free, m_input.layout.secondarySpectrumWidth);
        placeLyingSpectrogram(takeLast(area, false, spectrogramHeight, SpectrumDivider));
        placeLyingSpectrum(area, m_margin);
    } else {
        placeLyingSpectrogram(area);
    }
}

void PaneLayoutCalculator::placeUprightSpectrogram(Part area, bool withSpectrum)
{
    const bool timeScale = isShown(WindowVisibility::FrequencyViewScale) && m_input.mode->hasTimeAxis();
    const bool intensityScale = withSpectrum && isShown(WindowVisibility::IntensityScale);
    // Both panes end at the same height, as they share the frequency axis.
    const int scaleHeight = std::max(timeScale ? m_input.extents.timeScaleHeight : 0,
                                     intensityScale ? m_input.extents.intensityScaleHeight : 0);
    Part spectrum;
    if (withSpectrum) {
        m_partedArea = rectangle(area).adjusted(m_margin, 0, 0, 0);
        spectrum = area;
        area = takeFirst(spectrum, true, m_margin + m_spectrogramWidth, SpectrumDivider);
        const Part scale = takeLast(spectrum, false, scaleHeight);
        if (intensityScale)
            place(ViewId::IntensityScale, scale);
        place(ViewId::Spectrum, spectrum);
    }
    Part column = takeFirst(area, true, m_margin);
    if (column.cut != kNothing) {
        takeLast(column, false, scaleHeight);
        placeUprightStrip(column);
    }
    const Part scale = takeLast(area, false, scaleHeight);
    if (timeScale)
        place(ViewId::SpectrogramTimeScale, scale);
    place(ViewId::Spectrogram, area);
}

void PaneLayoutCalculator::placeUprightSpectrum(Part area)
{
    Part column = takeFirst(area, true, m_margin);
    if (isShown(WindowVisibility::IntensityScale)) {
        const int height = m_input.extents.intensityScaleHeight;
        place(ViewId::IntensityScale, takeLast(area, false, height));
        if (column.cut != kNothing)
            takeLast(column, false, height);
    }
    if (column.cut != kNothing)
        placeUprightStrip(column);
    place(ViewId::Spectrum, area);
}

void PaneLayoutCalculator::placeLyingSpectrum(Part area, int margin)
{
    const Part column = takeFirst(area, true, margin);
    if (isShown(WindowVisibility::IntensityScale))
        place(ViewId::IntensityScale, column);
    place(ViewId::Spectrum, area);
}

void PaneLayoutCalculator::placeLyingSpectrogram(Part area)
{
    const Part column = takeFirst(area, true, m_margin);
    if (isShown(WindowVisibility::FrequencyViewScale))
        place(ViewId::SpectrogramTimeScale, column);
    place(ViewId::Spectrogram, area);
}

void PaneLayoutCalculator::placeUprightStrip(Part column)
{
    const Strip parts = strip(false, true);
    if (parts.scale > 0) {
        // It takes what the column is wider than the strip.
        place(ViewId::Ambitus, takeFirst(column, true, parts.staff));
        place(ViewId::Keyboard, takeFirst(column, true, parts.keyboard));
        place(ViewId::FrequencyScale, column);
        return;
    }
    place(ViewId::Keyboard, takeLast(column, true, parts.keyboard));
    place(ViewId::Ambitus, takeLast(column, true, parts.staff));
}

void PaneLayoutCalculator::placeLyingStrip(Part &area, int margin, bool secondAxis)
{
    const Strip parts = strip(secondAxis, false);
    Part row = takeLast(area, false, parts.extent());
    if (row.cut == kNothing)
        return;
    takeFirst(row, true, margin);
    const int offset = secondAxis ? ViewId::SecondAxis : 0;
    place(ViewId::FrequencyScale + offset, takeFirst(row, false, parts.scale));
    place(ViewId::Keyboard + offset, takeFirst(row, false, parts.keyboard));
    place(ViewId::Ambitus + offset, takeFirst(row, false, parts.staff));
}

// The mouse

int PaneLayoutCalculator::dividerAt(const QPoint &point, bool *sideBySide) const
{
    int item = -1;
    const int divider = m_cuts.hitTest(point.x(), point.y(), &item);
    *sideBySide = divider == SpectrumDivider && isSideBySide();
    return divider;
}

void PaneLayoutCalculator::dragDivider(int divider, const QPoint &point, Options::WindowLayout &layout) const
{
    const QRect &page = m_input.page;
    const double height = page.height() - m_input.sharedHeight;
    const int before = m_input.gap / 2;
    const int behind = m_input.gap - before;
    const auto limited = [](double share, double otherBand) {
        return std::clamp(share, kSmallestBandShare,
                          std::max(kSmallestBandShare, 1 - kSmallestAnalysisShare - otherBand));
    };
    const bool timeRuler = isShown(WindowVisibility::TimeRuler);
    if (divider == TimeRulerDivider) {
        const int size =
            m_input.layout.timeRulerOnTop ? point.y() - page.top() - before : page.bottom() + 1 - point.y() - behind;
        layout.timeRulerHeight2 = limited(size / height, showsWaveform() ? m_input.layout.waveViewHeight2 : 0);
    } else if (divider == WaveformDivider) {
        const QRect waveform = view(hasView(ViewId::WaveTimeScale) ? ViewId::WaveTimeScale : ViewId::Waveform);
        const int size = waveform.bottom() + 1 - point.y() - behind;
        layout.waveViewHeight2 = limited(size / height, timeRuler ? m_input.layout.timeRulerHeight2 : 0);
    } else if (divider == SpectrumDivider) {
        double spectrogram = 0;
        double spectrum = 0;
        if (isSideBySide()) {
            spectrogram = point.x() - before - m_partedArea.left();
            spectrum = m_partedArea.right() + 1 - point.x() - behind;
        } else {
            spectrum = point.y() - before - m_partedArea.top();
            spectrogram = m_partedArea.bottom() + 1 - point.y() - behind;
        }
        layout.secondarySpectrumWidth =
            std::clamp(spectrum / std::max(spectrogram, 1.0), kSmallestRatio, kLargestRatio);
    }
}

int PaneLayoutCalculator::lyingStripHeight() const
{
    const bool secondAxis = m_input.mode->showsTwoPanels() && hasUprightSpectrogram();
    const bool isLying = m_input.mode->showsSpectrumPanel()
                             ? !isSpectrumUpright()
                             : m_input.mode->hasSpectrogramPanel() && !hasUprightSpectrogram();
    return isLying ? strip(secondAxis, false).extent() : 0;
}

int PaneLayoutCalculator::sharedStripExtent(const Input &input, bool sideBySide)
{
    Input other = input;
    other.carriesSharedStrip = false;
    Input carrier = input;
    carrier.carriesSharedStrip = true;
    const PaneLayoutCalculator with(carrier);
    const PaneLayoutCalculator without(other);
    return sideBySide ? with.leftMargin() - without.leftMargin() : with.lyingStripHeight() - without.lyingStripHeight();
}
