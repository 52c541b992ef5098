#include "sliders/SliderLabelLayout.h"

#include "rulers/SliderMetrics.h"

#include <algorithm>

namespace
{
constexpr int kSmallestMargin = 2;
} // namespace

SliderLabelLayout::SliderLabelLayout(const DeviceContext &context, float viewLeft, float viewRight, const Sizes &sizes,
                                     bool mayCut, std::optional<int> focusLineId)
    : m_context(context)
    , m_sizes(sizes)
    , m_mayCut(mayCut)
    , m_focusLineId(focusLineId)
    , m_extent(context.frequencyAxisVertical ? context.height : context.width)
{
    const TimeAxis axis(context);
    const auto ends = std::minmax({axis.toPixel(viewLeft), axis.toPixel(viewRight)});
    const int from = std::max(ends.first, 0);
    const int to = std::min(ends.second, axis.length());
    // Sliders of the same width have like labels, wherever their edges are rounded to.
    constexpr float kTolerance = 0.01F;
    const float exactRoom = (std::min(viewRight, 1.0F) - std::max(viewLeft, 0.0F)) * static_cast<float>(axis.length());
    m_width = chooseForm(std::min(static_cast<int>(exactRoom + kTolerance), to - from));
    const int smallest = m_isUpright ? 0 : kSmallestMargin;
    const int margin = std::clamp((to - from - m_width) / 2, smallest, SliderMetrics::labelMargin());
    m_from = from + margin;
    m_to = to - margin;
}

int SliderLabelLayout::chooseForm(int room)
{
    const std::vector<int> &widths = m_sizes.widths;
    const auto fits = [room](int width) { return width + 2 * kSmallestMargin <= room; };
    m_form = static_cast<std::size_t>(std::find_if(widths.begin(), widths.end(), fits) - widths.begin());
    if (m_form < widths.size())
        return m_form == 0 ? m_sizes.label.width() : widths[m_form];
    m_isUpright = !m_context.frequencyAxisVertical && m_sizes.label.height() <= room;
    m_isForFundamental = !m_isUpright && fits(m_sizes.fundamentalNote);
    if (!m_isUpright && !m_isForFundamental)
        return 0;
    --m_form;
    return m_isUpright ? m_sizes.label.height() : m_sizes.fundamentalNote;
}

QSize SliderLabelLayout::labelSize(const Line &line) const
{
    if (!line.labelShown)
        return m_isUpright ? m_sizes.number.transposed() : m_sizes.number;
    if (m_isForFundamental && line.id != 0)
        return {};
    return {m_width, m_isUpright ? m_sizes.widths.back() : m_sizes.label.height()};
}

void SliderLabelLayout::layOut(std::vector<Line> &lines, std::vector<Line> &undertoneLines)
{
    m_boxes.clear();
    m_opposite.clear();
    m_direction = m_context.frequencyAxisVertical ? -1 : 1;
    layOutUpward(lines);

    // Undertones begin beside the fundamental's label: it was the first one.
    for (const Box &box : m_boxes)
        m_opposite.push_back({box.from, box.to, -box.far, -box.near});
    m_boxes.assign(m_opposite.begin(), m_opposite.begin() + (m_opposite.empty() ? 0 : 1));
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
    const QSize size = labelSize(line);
    const int height = size.height();
    int width = size.width();
    if (m_form == 0)
        width = std::max(width, line.labelWidth);
    if (line.label.isEmpty() || width <= 0 || width > m_to - m_from || height <= 0)
        return std::nullopt;

    Box box{m_from, m_from + width, distance - height / 2, 0};
    const auto view = std::minmax({0, m_extent * m_direction});
    const bool isVisible = distance >= view.first && distance <= view.second;
    if (isVisible)
        box.near = std::max(view.first, std::min(box.near, view.second - height));
    box.far = box.near + height;
    if (!m_boxes.empty() && box.near < m_boxes.back().far) {
        const int next = m_boxes.back().to + 1;
        if (next + width <= m_to)
            box = {next, next + width, box.near, box.far};
    }
    if (m_mayCut && line.id != m_focusLineId)
        cut(box);
    // Only the room below the letters can be missed.
    const bool isShown = isVisible && 5 * (box.far - box.near) >= (m_isUpright ? 5 : 4) * height;
    // A label left out makes room for the next one.
    if (isShown || m_boxes.empty())
        m_boxes.push_back(box);
    return isShown ? std::optional(box) : std::nullopt;
}

void SliderLabelLayout::cut(Box &box) const
{
    const int uncutNear = box.near;
    for (auto other = m_boxes.rbegin(); other != m_boxes.rend() && other->far > uncutNear; ++other) {
        if (other->from <= box.from && box.to <= other->to) {
            box.near = other->far;
            break;
        }
    }
    for (auto other = m_opposite.begin(); other != m_opposite.end() && other->far > uncutNear; ++other) {
        if (other->from < box.to && box.from < other->to)
            box.near = std::max(box.near, other->far);
    }
}

void SliderLabelLayout::store(Line &line, const std::optional<Box> &box) const
{
    QRect &rect = line.labelRect[m_context.viewIndex];
    rect = QRect();
    if (!box)
        return;
    const auto ends = std::minmax({box->near * m_direction, box->far * m_direction});
    if (m_context.frequencyAxisVertical)
        rect.setCoords(box->from, ends.first, box->to, ends.second);
    else
        rect.setCoords(ends.first, box->from, ends.second, box->to);
}
