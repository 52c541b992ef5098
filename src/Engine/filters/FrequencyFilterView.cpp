#include "filters/FrequencyFilterView.h"

#include "colours/ColorTable.h"
#include "filters/FilterStrengthSliderGeometry.h"
#include "filters/FrequencyFilterData.h"
#include "foundation/Rounding.h"
#include "interfaces/DeviceContext.h"
#include "interfaces/FilterDrawContext.h"
#include "notes/LinLogConverter.h"
#include "rulers/SliderMetrics.h"
#include "system/CDPI.h"

#include <cmath>

namespace
{

struct Rgb {
    int red, green, blue;
};
constexpr Rgb kBlack{0, 0, 0};
constexpr Rgb kGrey{112, 112, 112};
constexpr Rgb kRed{210, 26, 26};
constexpr Rgb kDarkRed{124, 20, 20};
constexpr Rgb kCheckGreen{69, 131, 55};
constexpr Rgb kPlusGreen{134, 172, 98};

Rgb tableColour(ColorTable::Id id)
{
    const quint32 packed = ColorTable::getColor(id);
    return {static_cast<int>(packed & 0xFF), static_cast<int>(packed >> 8 & 0xFF),
            static_cast<int>(packed >> 16 & 0xFF)};
}

/// A rectangle on the screen.
struct Box {
    double left, top, right, bottom;
};

/// Draws one band. Positions are given along and across the frequency axis.
class BandPainter
{
public:
    BandPainter(const FrequencyFilterView &view, const FrequencyFilter &band, int part, bool dragging)
        : m_view(view)
        , m_geometry(*view.geometry)
        , m_context(*view.context)
        , m_band(band)
        , m_part(part)
        , m_dragging(dragging)
        , m_upper(view.pixelOf(band.upperFrequency))
        , m_lower(view.pixelOf(band.lowerFrequency))
        , m_colour(tableColour(band.enabled ? ColorTable::FrequencyFilter : ColorTable::DisabledFrequencyFilter))
        , m_highlight(tableColour(ColorTable::SizerHandleFrame))
    {
    }

    void drawFrame() const
    {
        setLine(m_colour, 220, m_metrics.frameWidth);
        const int inset = static_cast<int>(m_metrics.frameWidth);
        drawBox(boxAt(m_lower, m_upper, inset, m_view.extentAcross() - inset));
        // It would strike out what lies between frame and controls.
        if (m_view.showsControls && m_geometry.hasSlider())
            drawSliderTrack();
    }

    void drawControls(bool inclusive, bool severalBands) const
    {
        const double centre = m_view.extentAcross() / 2.0;
        const int keepEdge = edgeOfStrength();
        m_context.setLineWidth(static_cast<float>(m_metrics.frameWidth));
        setLineColour(m_highlight, 255);
        drawHandle(m_upper, centre, m_part == FilterHitUpperHandle);
        drawHandle(m_lower, centre, m_part == FilterHitLowerHandle);
        if (severalBands)
            drawHandle(m_upper, (m_geometry.linkStart + m_geometry.linkEnd) / 2, m_part == FilterHitLink);
        m_context.setFillColour(m_colour.red, m_colour.green, m_colour.blue, 255);
        drawDeleteButton();
        drawEnableButton();
        drawKeepButton(keepEdge, inclusive);
        drawMuteButton(keepEdge, inclusive);
        if (m_geometry.hasSlider())
            drawSlider();
    }

private:
    /// With a vertical axis, the upper edge carries all buttons.
    int edgeOfStrength() const { return m_view.frequencyAxisVertical ? m_upper : m_lower; }
    Box boxAt(double along0, double along1, double across0, double across1) const
    {
        return m_view.frequencyAxisVertical ? Box{across0, along0, across1, along1}
                                            : Box{along0, across0, along1, across1};
    }
    Box buttonAt(int edge, double start, double end) const
    {
        return boxAt(edge - m_metrics.buttonHalfWidth, edge + m_metrics.buttonHalfWidth, start, end);
    }
    void drawBox(const Box &box) const
    {
        m_context.rectangle(roundHalfUp(box.left), roundHalfUp(box.top), roundHalfUp(box.right),
                            roundHalfUp(box.bottom));
    }
    void drawLine(const Box &ends) const
    {
        m_context.line(roundHalfUp(ends.left), roundHalfUp(ends.top), roundHalfUp(ends.right),
                       roundHalfUp(ends.bottom));
    }
    void setLineColour(const Rgb &colour, int alpha) const
    {
        m_context.setLineColour(colour.red, colour.green, colour.blue, alpha);
    }
    void setLine(const Rgb &colour, int alpha, double width) const
    {
        setLineColour(colour, alpha);
        m_context.setLineWidth(static_cast<float>(width));
    }
    Box inset(const Box &box) const
    {
        const double by = m_metrics.symbolInset;
        return {box.left + by, box.top + by, box.right - by, box.bottom - by};
    }

    void drawButton(const Box &box, bool highlighted, double width) const
    {
        setLine(highlighted ? m_highlight : kGrey, highlighted ? 255 : 200, width);
        drawBox(box);
    }

    void setHandleFill(bool highlighted) const
    {
        const Rgb fill =
            tableColour(highlighted && m_dragging ? ColorTable::ActiveHandleFill : ColorTable::SizerHandleFill);
        m_context.setFillColour(fill.red, fill.green, fill.blue, 220);
    }
    void drawHandle(int edge, double across, bool highlighted) const
    {
        setHandleFill(highlighted);
        m_context.setLineWidth(static_cast<float>(highlighted ? m_metrics.boldLine : m_metrics.mediumLine));
        const double halfWidth = 2 * m_metrics.symbolInset;
        drawBox(boxAt(edge - halfWidth, edge + halfWidth, across - m_metrics.handleHalfLength,
                      across + m_metrics.handleHalfLength));
    }

    void drawDeleteButton() const
    {
        const bool highlighted = m_part == FilterHitDelete;
        const Box box = buttonAt(m_upper, m_geometry.deleteStart, m_geometry.deleteEnd);
        drawButton(box, highlighted, m_metrics.thinLine);
        setLine(highlighted ? kRed : kDarkRed, 255, m_metrics.symbolLine);
        const Box cross = inset(box);
        drawLine(cross);
        drawLine({cross.left, cross.bottom, cross.right, cross.top});
    }

    void drawEnableButton() const
    {
        const Box box = buttonAt(m_upper, m_geometry.enableStart, m_geometry.enableEnd);
        drawButton(box, m_part == FilterHitEnable, m_metrics.thinLine);
        if (!m_band.enabled)
            return;
        setLine(kCheckGreen, 255, m_metrics.symbolLine);
        const double unit = m_metrics.symbolInset;
        const double cornerX = box.left + 2 * unit;
        const double cornerY = box.top + 4 * unit;
        drawLine({box.left + unit, box.top + 3 * unit, cornerX, cornerY});
        drawLine({cornerX, cornerY, box.right - unit, box.top + unit});
    }

    void drawKeepButton(int edge, bool inclusive) const
    {
        const Box box = buttonAt(edge, m_geometry.keepStart, m_geometry.keepEnd);
        drawButton(box, m_part == FilterHitKeep || (m_part != FilterHitMute && inclusive),
                   inclusive ? m_metrics.mediumLine : m_metrics.thinLine);
        setLine(kPlusGreen, 255, m_metrics.symbolLine);
        drawMinus(box);
        const Box plus = inset(box);
        const double middle = (plus.left + plus.right) / 2;
        drawLine({middle, plus.top, middle, plus.bottom});
    }

    void drawMuteButton(int edge, bool inclusive) const
    {
        const Box box = buttonAt(edge, m_geometry.muteStart, m_geometry.muteEnd);
        drawButton(box, m_part == FilterHitMute || (m_part != FilterHitKeep && !inclusive),
                   inclusive ? m_metrics.thinLine : m_metrics.mediumLine);
        setLine(kRed, 255, m_metrics.symbolLine);
        drawMinus(box);
    }

    void drawMinus(const Box &box) const
    {
        const Box inner = inset(box);
        const double middle = (inner.top + inner.bottom) / 2;
        drawLine({inner.left, middle, inner.right, middle});
    }

    double trackStart() const { return m_geometry.sliderStart - m_metrics.symbolLine; }
    double trackEnd() const { return m_geometry.sliderEnd + m_metrics.symbolLine; }
    void drawSliderTrack() const
    {
        const int edge = edgeOfStrength();
        setLine(kBlack, 128, m_metrics.frameWidth);
        drawLine(boxAt(edge, edge, trackStart(), trackEnd()));
    }

    void drawSlider() const
    {
        const int edge = edgeOfStrength();
        const bool highlighted = m_part == FilterHitStrength;
        setLine(highlighted ? m_highlight : m_colour, 220, m_metrics.mediumLine);
        m_context.setFillColour(m_colour.red, m_colour.green, m_colour.blue, 255);
        drawMark(edge, m_geometry.unityPosition + m_metrics.symbolInset / 4);
        const double width = highlighted ? m_metrics.boldLine : m_metrics.mediumLine;
        m_context.setLineWidth(static_cast<float>(width));
        drawMark(edge, trackStart());
        drawMark(edge, trackEnd());

        setHandleFill(highlighted);
        const double knob = m_geometry.strengthPosition(m_band.strength);
        drawBox(buttonAt(edge, knob - m_metrics.symbolLine, knob + m_metrics.symbolLine));
    }
    void drawMark(int edge, double across) const { drawLine(buttonAt(edge, across, across)); }

    const FrequencyFilterMetrics &m_metrics = FrequencyFilterMetrics::instance();
    const FrequencyFilterView &m_view;
    const FilterStrengthSliderGeometry &m_geometry;
    FilterDrawContext &m_context;
    const FrequencyFilter &m_band;
    int m_part;
    bool m_dragging;
    int m_upper; ///< pixels of the edges
    int m_lower;
    Rgb m_colour;
    Rgb m_highlight;
};

bool isWithin(double position, double start, double end)
{
    return position >= start && position <= end;
}

struct BandEdge {
    int band;
    bool isUpper;
};

/// Of edges equally near, the last one counts. No band when none is within the tolerance.
BandEdge nearestEdge(const std::vector<FrequencyFilter> &bands, const FrequencyFilterView &view, int along)
{
    BandEdge found{-1, false};
    double nearest = view.hitTolerance;
    for (std::size_t i = 0; i < bands.size(); ++i) {
        for (const bool upper : {true, false}) {
            const double hz = upper ? bands[i].upperFrequency : bands[i].lowerFrequency;
            const double distance = std::abs(view.pixelOf(hz) - along);
            if (distance <= nearest) {
                nearest = distance;
                found = {static_cast<int>(i), upper};
            }
        }
    }
    return found;
}

/// One of two buttons side by side. The gap between them belongs to the nearer one.
int hitButtons(double across, double start, double end, FilterHit first, FilterHit second)
{
    if (!isWithin(across, start, end))
        return FilterHitNone;
    return across <= (start + end) / 2 ? first : second;
}

int hitStrengthControls(const FilterStrengthSliderGeometry &parts, int across)
{
    if (parts.hasSlider() && isWithin(across, parts.sliderStart, parts.sliderEnd))
        return FilterHitStrength;
    return hitButtons(across, parts.keepStart, parts.muteEnd, FilterHitKeep, FilterHitMute);
}

int hitBandControls(const FrequencyFilterView &view, int across, bool severalBands)
{
    const FilterStrengthSliderGeometry &parts = *view.geometry;
    const int button = view.frequencyAxisVertical
                           ? hitButtons(across, parts.enableStart, parts.deleteEnd, FilterHitEnable, FilterHitDelete)
                           : hitButtons(across, parts.deleteStart, parts.enableEnd, FilterHitDelete, FilterHitEnable);
    if (button == FilterHitNone && severalBands && isWithin(across, parts.linkStart, parts.linkEnd))
        return FilterHitLink;
    return button;
}

} // namespace

const FrequencyFilterMetrics &FrequencyFilterMetrics::instance()
{
    static const FrequencyFilterMetrics metrics{CDPI::getInstance().scaledYF(1.0)};
    return metrics;
}

FrequencyFilterView::FrequencyFilterView()
    : hitTolerance(SliderMetrics::hitTolerance())
{
}

FrequencyFilterView::FrequencyFilterView(const DeviceContext &view, const FilterStrengthSliderGeometry *sliderGeometry)
    : FrequencyFilterView()
{
    scale = view.converter;
    width = view.width;
    height = view.height;
    frequencyAxisVertical = view.frequencyAxisVertical;
    context = view.filterDrawContext;
    geometry = sliderGeometry;
}

int FrequencyFilterView::pixelOf(double frequency) const
{
    const int step = roundHalfUp(scale->valueToStep(frequency));
    return frequencyAxisVertical ? static_cast<int>(scale->outputTo - step + scale->outputFrom) : step;
}

void FrequencyFilterData::drawFilters(const FrequencyFilterView &view, bool controls) const
{
    if (!view.context || !view.geometry || !view.scale)
        return;
    for (std::size_t i = 0; i < filters.size(); ++i) {
        // All link handles light up together.
        const bool isSelected = static_cast<int>(i) == m_selectedIndex;
        const int part = isSelected || selectedPart == FilterHitLink ? selectedPart : FilterHitNone;
        const BandPainter painter(view, filters[i], part, dragging);
        if (controls)
            painter.drawControls(inclusive, filters.size() > 1);
        else
            painter.drawFrame();
    }
}

int FrequencyFilterData::hitTest(const QPoint &point, const FrequencyFilterView &view, int &index) const
{
    index = -1;
    if (!view.geometry || !view.scale)
        return FilterHitNone;
    const int along = view.frequencyAxisVertical ? point.y() : point.x();
    const int across = view.frequencyAxisVertical ? point.x() : point.y();
    const BandEdge edge = nearestEdge(filters, view, along);
    index = edge.band;
    if (index < 0)
        return FilterHitNone;
    if (std::abs(across - view.extentAcross() / 2) <= FrequencyFilterMetrics::instance().handleHalfLength)
        return edge.isUpper ? FilterHitUpperHandle : FilterHitLowerHandle;
    int hit = FilterHitNone;
    if (edge.isUpper == view.frequencyAxisVertical)
        hit = hitStrengthControls(*view.geometry, across);
    if (edge.isUpper && hit == FilterHitNone)
        hit = hitBandControls(view, across, filters.size() > 1);
    return hit != FilterHitNone ? hit : edge.isUpper ? FilterHitUpperEdge : FilterHitLowerEdge;
}
