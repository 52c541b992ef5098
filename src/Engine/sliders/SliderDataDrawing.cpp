// Drawing and hit tests of a SliderData.

#include "colours/ColorTable.h"
#include "filters/FrequencyFilterView.h"
#include "rulers/SliderMetrics.h"
#include "rulers/TimeAxis.h"
#include "sliders/SliderData.h"

#include <QPainter>

#include <algorithm>
#include <cmath>

int SliderData::prepareLines()
{
    // A file may hold any number of notes in a second; beyond this only the first ones are drawn.
    constexpr std::size_t kMostDrawnLines = 65536;
    const SliderLabelFormat format = options.labelFormat();
    std::size_t count = 0;
    int index = m_firstVisible;
    for (; index < m_endVisible && count < kMostDrawnLines; ++index) {
        SliderRecord &slider = m_sliders[index];
        if (slider.changed) {
            slider.generateLines(format, m_highestFrequency);
            m_matchesOutdated = true;
        }
        count += slider.lines.size() + slider.undertoneLines.size();
    }
    if (m_matchesOutdated)
        markMatchingLines(index);
    return index;
}

void SliderData::markMatchingLines(int end)
{
    m_matchesOutdated = false;
    std::vector<Line *> lines;
    for (int i = m_firstVisible; i < end; ++i) {
        m_sliders[i].clearMatchMarks();
        m_sliders[i].collectLines(lines);
    }
    std::vector<std::pair<float, Line *>> byFrequency;
    byFrequency.reserve(lines.size());
    for (Line *line : lines)
        byFrequency.emplace_back(line->frequency, line);
    // Each slider's lines are in order already.
    std::stable_sort(byFrequency.begin(), byFrequency.end(),
                     [](const auto &a, const auto &b) { return a.first < b.first; });
    const auto tolerance = static_cast<float>(SliderMetrics::matchTolerance());
    for (std::size_t first = 0; first < byFrequency.size();) {
        std::size_t next = first + 1;
        while (next < byFrequency.size() && byFrequency[next].first - byFrequency[first].first < tolerance)
            byFrequency[next++].second->matching = true;
        byFrequency[first].second->matching = next > first + 1;
        first = next;
    }
}

void SliderData::layOutSlider(int index, const DeviceContext &context)
{
    const bool hasFocus = isFocusLineChosen() && index == m_focusSlider;
    m_sliders[index].layOutLines(context, hasFocus ? std::optional(m_focusLineId) : std::nullopt);
}

SliderHit SliderData::hitTest(const DeviceContext &context, const QPoint &pixel)
{
    const float time = context.pixelToValue(pixel).timeFraction;
    // An edge is taken from both sides.
    const auto reach = static_cast<float>(SliderMetrics::hitTolerance() / std::max(TimeAxis(context).length(), 1));
    const int end = prepareLines();
    SliderHit best;
    for (int i = m_firstVisible; i < end; ++i) {
        SliderRecord &slider = m_sliders[i];
        if (slider.viewLeft - reach > time)
            break;
        if (slider.viewRight + reach < time)
            continue;
        // Another window may have drawn the sliders last.
        layOutSlider(i, context);
        const SliderHit hit = slider.hitTest(context, time, pixel, i);
        if (hit.hasSlider() && hit.distance < best.distance)
            best = hit;
        if (best.distance == 0)
            break;
    }
    return best;
}

void SliderData::drawSliders(DeviceContext &context)
{
    if (!options.showSliders)
        return;
    const int end = prepareLines();
    context.clearSegments();
    context.resetLabelFlow();
    Line::playFocusHighlight = m_activeDocument && m_playFocusFrequency;
    Line::playSelectedHighlight = m_activeDocument && m_playSelectedFrequencies;
    for (int i = m_firstVisible; i < end; ++i) {
        layOutSlider(i, context);
        m_sliders[i].drawLabels(context);
    }
}

void SliderData::drawHandlesAndBoundaries(DeviceContext &context, const FilterStrengthSliderGeometry *filterGeometry)
{
    if (options.showSliders) {
        constexpr float kSamePlace = 1e-6f;
        const auto isInside = [](float fraction) { return fraction > 0 && fraction < 1; };
        const quint32 colour = ColorTable::getColor(
            options.highlightNoteBoundaries ? ColorTable::HighlightedNoteBoundary : ColorTable::NoteBoundary);
        for (int i = m_firstVisible; i < m_endVisible; ++i) {
            SliderRecord &slider = m_sliders[i];
            slider.drawHandles(context);
            if (isInside(slider.viewLeft))
                context.drawTimeLine(0, colour, slider.viewLeft);
            // Sliders that touch share a line.
            const bool isShared =
                i + 1 < m_endVisible && std::abs(m_sliders[i + 1].viewLeft - slider.viewRight) <= kSamePlace;
            if (isInside(slider.viewRight) && !isShared)
                context.drawTimeLine(0, colour, slider.viewRight);
        }
    }
    if (!filters.filters.empty())
        filters.drawFilters(FrequencyFilterView(context, filterGeometry), true);
}

void SliderData::drawNoteRanges(QPainter &painter, const DeviceContext &context,
                                const LinearMapping &secondsToPixels) const
{
    constexpr double kShortestBar = 0.5;
    constexpr double kBarHeight = 4;
    if (!m_temporal)
        return;
    painter.save();
    painter.setPen(QColor(250, 250, 255, 250));
    painter.setBrush(QColor(250, 250, 255, 160));
    for (const SliderRecord &note : m_sliders) {
        const double from = secondsToPixels.toTarget(note.rangeBegin);
        const double length = std::max(secondsToPixels.toTarget(note.rangeEnd) - from, kShortestBar);
        if (from + length < 0 || from > context.width)
            continue;
        const auto drawBar = [&](float hz) {
            painter.drawRect(QRectF(from, context.frequencyToPixel(hz) - kBarHeight / 2, length, kBarHeight));
        };
        drawBar(note.fundamental);
        if (note.numOvertones > 0)
            drawBar(note.topFrequency());
    }
    painter.restore();
}
