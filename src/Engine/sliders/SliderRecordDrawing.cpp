// Where the parts of a SliderRecord are on the screen.

#include "colours/ColorTable.h"
#include "rulers/SliderMetrics.h"
#include "sliders/SliderRecord.h"

#include <cmath>

void SliderRecord::measureLabels(const DeviceContext &context)
{
    // Of all numbers, that of the outermost line is the widest.
    const int widestId = numUndertones > 0 ? -std::max(numOvertones, numUndertones) : numOvertones;
    const auto measure = [&](const FrequencyLabelParts &parts, bool bold) {
        const auto sizeAt = [&](float hz) {
            const QString text = widestFrequencyLabel(parts, hz, widestId);
            return context.textSize(parts.voiceRange ? text : text.trimmed(), bold);
        };
        return sizeAt(topFrequency()).expandedTo(sizeAt(bottomFrequency()));
    };
    m_labelForms = shorterFrequencyLabels({m_format.partialNumbers, m_format.noteName, m_format.frequency});
    m_labelSizes.label = measure(m_labelForms.front(), true);
    m_labelSizes.number = measure({m_format.partialNumbers, false, false}, false);
    m_labelSizes.widths.clear();
    for (const FrequencyLabelParts &parts : m_labelForms)
        m_labelSizes.widths.push_back(measure(parts, true).width());
    const QString note = formatFrequencyLabel({false, m_format.noteName, !m_format.noteName, false}, fundamental);
    m_labelSizes.fundamentalNote = context.textSize(note.trimmed(), true).width();
    forEachLine([&](Line &line) {
        line.labelWidth = line.voiceRange >= 0 ? context.textSize(line.label, line.id == 0).width() : 0;
        m_labelSizes.widths.front() = std::max(m_labelSizes.widths.front(), line.labelWidth);
    });
    m_measured = true;
}

void SliderRecord::layOutLines(const DeviceContext &context, std::optional<int> focusLineId)
{
    if (!m_measured)
        measureLabels(context);
    SliderLabelLayout layout(context, viewLeft, viewRight, m_labelSizes, lockedLabelFormat == 0, focusLineId);
    m_labelForm = layout.form();
    m_uprightLabels = layout.isUpright();
    layout.layOut(lines, undertoneLines);
    forEachLine([focusLineId](Line &line) { line.focus = line.id == focusLineId; });
}

QString SliderRecord::labelText(const Line &line) const
{
    if (m_labelForm == 0 || m_labelForm >= m_labelForms.size())
        return line.label;
    FrequencyLabelParts parts{m_format.partialNumbers, false, false};
    parts.voiceRange = false;
    if (line.labelShown)
        parts = m_labelForms[m_labelForm];
    return formatFrequencyLabel(parts, line.frequency, line.id).trimmed();
}

void SliderRecord::drawLabels(DeviceContext &context)
{
    context.labelsUpright = m_uprightLabels;
    const TimeAxis axis(context);
    const auto view = static_cast<std::size_t>(context.viewIndex);
    const int extent = context.frequencyAxisVertical ? context.height : context.width;
    const auto placeLabel = [&](Line &line) {
        context.placeLabel(line.labelRect[view], &line.labelPlace[view], labelText(line), line.getLabelColor(),
                           line.focus, true, line.id == 0);
    };
    const auto drawLine = [&](Line &line) {
        if (line.pixel[view] < 0 || line.pixel[view] > extent)
            return;
        const quint32 colour = line.getLineColor();
        const QRect &label = line.labelRect[view];
        if (label.isNull()) {
            context.addTimeSegment(0, colour, viewLeft, viewRight - viewLeft, line.frequency);
            return;
        }
        // The label interrupts its line.
        float before = axis.toFraction(axis.of(label.topLeft()));
        float behind = axis.toFraction(axis.of(label.bottomRight()));
        if (behind < before)
            std::swap(before, behind);
        context.addTimeSegment(0, colour, viewLeft, before - viewLeft, line.frequency);
        context.addTimeSegment(0, colour, behind, viewRight - behind, line.frequency);
    };

    Line *focusLine = nullptr;
    for (std::vector<Line> *list : {&lines, &undertoneLines}) {
        for (Line &line : *list) {
            drawLine(line);
            if (line.labelRect[view].isNull())
                continue;
            if (line.focus)
                focusLine = &line;
            else
                placeLabel(line);
        }
    }
    if (focusLine)
        placeLabel(*focusLine);
}

void SliderRecord::drawHandles(const DeviceContext &context)
{
    const auto state = [this](int handle) { return (handleFlags & handle) != 0 ? 2 : 1; };
    const auto fill = [this, &state](int handle) {
        return ColorTable::getColor(state(handle) == 2 ? ColorTable::ActiveHandleFill : ColorTable::SizerHandleFill);
    };
    const quint32 frame = ColorTable::getColor(ColorTable::SizerHandleFrame);
    const int offset = m_labelSizes.label.height() / 2 + SliderMetrics::handleOffset();
    const float centre = spanCentre();
    auto &rects = handleRects[context.viewIndex];
    rects[OvertoneHandle] = context.edgeHandleRect(offset, state(OvertoneHandleActive), fill(OvertoneHandleActive),
                                                   frame, false, centre, topFrequency());
    rects[UndertoneHandle] = context.edgeHandleRect(-offset, state(UndertoneHandleActive), fill(UndertoneHandleActive),
                                                    frame, true, centre, bottomFrequency());
    const bool isDragged = dragState != Idle;
    const ColorTable::Id gripFill = isDragged  ? ColorTable::ActiveHandleFill
                                    : selected ? ColorTable::Selected
                                               : ColorTable::SizerHandleFill;
    rects[Grip] = context.handleRect(-SliderMetrics::gripOffset(), isDragged ? 2 : 1, ColorTable::getColor(gripFill),
                                     frame, centre, bottomFrequency());
}

void SliderRecord::hitTestEdges(const DeviceContext &context, int timePixel)
{
    const TimeAxis axis(context);
    const double tolerance = SliderMetrics::hitTolerance();
    dragState = std::abs(timePixel - axis.toPixel(viewLeft)) <= tolerance    ? DragLeftEdge
                : std::abs(timePixel - axis.toPixel(viewRight)) <= tolerance ? DragRightEdge
                                                                             : Idle;
}

SliderHit SliderRecord::hitTest(const DeviceContext &context, float timeFraction, const QPoint &pixel, int sliderIndex)
{
    const TimeAxis axis(context);
    const double tolerance = SliderMetrics::hitTolerance();
    const int leftDistance = std::abs(axis.of(pixel) - axis.toPixel(viewLeft));
    const int rightDistance = std::abs(axis.of(pixel) - axis.toPixel(viewRight));
    // Of two that touch, the one under the mouse counts.
    const int beside = timeFraction < viewLeft || timeFraction > viewRight ? 1 : 0;
    if (leftDistance <= tolerance)
        return {sliderIndex, 0, SliderHit::LeftEdge, leftDistance + beside};
    if (rightDistance <= tolerance)
        return {sliderIndex, 0, SliderHit::RightEdge, rightDistance + beside};
    if (beside != 0)
        return {-1, 0, SliderHit::Outside};

    drawHandles(context);
    const auto view = static_cast<std::size_t>(context.viewIndex);
    const auto &rects = handleRects[view];
    if (rects[Grip].contains(pixel))
        return {sliderIndex, -numUndertones, SliderHit::Grip, 0};
    if (rects[OvertoneHandle].contains(pixel))
        return {sliderIndex, numOvertones, SliderHit::OvertoneHandle, 0};
    if (rects[UndertoneHandle].contains(pixel))
        return {sliderIndex, -numUndertones, SliderHit::UndertoneHandle, 0};

    // Of lines equally near, the outermost one counts.
    const int frequencyPixel = context.frequencyAxisVertical ? pixel.y() : pixel.x();
    const Line *nearest = nullptr;
    int distance = SliderHit().distance;
    for (const std::vector<Line> *list : {&lines, &undertoneLines}) {
        for (const Line &line : *list) {
            const int lineDistance = std::abs(line.pixel[view] - frequencyPixel);
            if (lineDistance <= distance) {
                nearest = &line;
                distance = lineDistance;
            }
        }
    }
    if (nearest && nearest->labelRect[view].contains(pixel))
        return {sliderIndex, nearest->id, SliderHit::Label, 0};
    if (nearest && distance <= tolerance)
        return {sliderIndex, nearest->id, SliderHit::Line, distance};
    return {};
}
