#include "sliders/SliderLabelLayout.h"

#include "rulers/SliderMetrics.h"

#include <algorithm>

SliderLabelLayout::SliderLabelLayout(const DeviceContext &context, float viewLeft, float viewRight, const Sizes &sizes,
                                     bool mayCut, std::optional<int> focusLineId)
    : m_context(context)
    , m_sizes(sizes)
    , m_mayCut(mayCut)
    , m_focusLineId(focusLineId)
{
    const TimeAxis axis(context);
    const auto ends = std::minmax({axis.toPixel(viewLeft), axis.toPixel(viewRight)});
    m_from = ends.first + SliderMetrics::labelMargin();
    m_to = ends.second - SliderMetrics::labelMargin();
}

void SliderLabelLayout::layOut(std::vector<Line> &lines, std::vector<Line> &undertoneLines)
{
    m_boxes.clear();
    m_direction = m_context.frequencyAxisVertical ? -1 : 1;
    layOutUpward(lines);

    // The undertones make room for the fundamental's label only: it was the first one.
    if (m_boxes.size() > 1)
        m_boxes.resize(1);
    for (Box &box : m_boxes)
        box = {box.from, box.to, -box.far, -box.near};
    m_direction = -m_direction;
    layOutUpward(undertoneLines);
}

void SliderLabelLayout::layOutUpward(std::vector<Line> &lines)
{
    const auto view = static_cast<std::size_t>(m_context.viewIndex);
    for (Line &line : lines) {
        line.pixel[view] = m_context.frequencyToPixel(line.frequency);
        store(line, place(line, line.pixel[view] * m_direction));
    }
}

std::optional<SliderLabelLayout::Box> SliderLabelLayout::place(const Line &line, int distance)
{
    const QSize &size = line.labelShown ? m_sizes.label : m_sizes.number;
    int width = std::max(size.width(), line.labelWidth);
    // Only labels along the time axis can be cut at its end without losing their text.
    if (m_context.frequencyAxisVertical)
        width = std::min(width, m_to - m_from);
    if (line.label.isEmpty() || width <= 0 || size.height() <= 0)
        return std::nullopt;

    Box box{m_from, m_from + width, distance - size.height() / 2, 0};
    box.far = box.near + size.height();
    if (!m_boxes.empty() && box.near < m_boxes.back().far) {
        const int next = m_boxes.back().to + 1;
        if (next + width <= m_to)
            box = {next, next + width, box.near, box.far};
    }
    const int uncutNear = box.near;
    if (m_mayCut && line.id != m_focusLineId) {
        for (auto other = m_boxes.rbegin(); other != m_boxes.rend() && other->far > uncutNear; ++other) {
            if (other->from <= box.from && box.to <= other->to) {
                box.near = other->far;
                break;
            }
        }
    }
    m_boxes.push_back(box);
    // Only the room below the letters can be missed.
    if (5 * (box.far - box.near) < 4 * size.height())
        return std::nullopt;
    return box;
}

void SliderLabelLayout::store(Line &line, const std::optional<Box> &box) const
{
    QRect &rect = line.labelRect[static_cast<std::size_t>(m_context.viewIndex)];
    rect = QRect();
    if (!box)
        return;
    const auto ends = std::minmax({box->near * m_direction, box->far * m_direction});
    const int extent = m_context.frequencyAxisVertical ? m_context.height : m_context.width;
    if (ends.second <= 0 || ends.first >= extent)
        return; // outside the view
    if (m_context.frequencyAxisVertical)
        rect.setCoords(box->from, ends.first, box->to, ends.second);
    else
        rect.setCoords(ends.first, box->from, ends.second, box->to);
}
