/*
 * Shows the frequencies along one axis and lets the mouse scroll, zoom and move reference lines on
 * it. Positions and values are converted by the session's converter for that axis, which is
 * fetched anew for each use, so painting and mouse handling follow its present state. The last
 * hovered point is kept, because the frequency under a resting mouse changes with the axis and the
 * status texts are worked out from that point.
 */
#include "scales/FrequencyScaleWindow.h"

#include "commands/ContextMenus.h"
#include "core/AppEngine.h"
#include "foundation/Rounding.h"
#include "framework/CursorTexts.h"
#include "framework/RangedViewBase.h"
#include "frequency/FrequencyAxisZoom.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "interfaces/CursorInfo.h"
#include "interfaces/StatusbarHost.h"
#include "notes/LinLogConverter.h"
#include "scales/AxisPainter.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"

#include <QPainter>

FrequencyScaleWindow::FrequencyScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id, int axis)
    : ValueScaleWindow(session, page, id, ContextMenus::FrequencyScale)
    , m_axis(axis)
{
}

const LinLogConverter &FrequencyScaleWindow::scale() const
{
    return *session()->getLinLogConverter(m_axis);
}

RulerData *FrequencyScaleWindow::rulers() const
{
    return &session()->getSliderData()->rulers;
}

bool FrequencyScaleWindow::isVertical() const
{
    return scale().inverted;
}

double FrequencyScaleWindow::valueAt(const QPoint &point) const
{
    // Pixels count downwards while frequencies rise upwards, so in a window 400 pixels high the
    // top edge is step 400.
    return scale().stepToValue(isVertical() ? height() - point.y() : point.x());
}

void FrequencyScaleWindow::drawAxis(QPainter &painter)
{
    AxisPainter axis(scale());
    applyOptions(axis);
    axis.setAxisType(AxisPainter::Frequency);
    for (const Line &ruler : rulers()->lines()) {
        const int position = scale().valueToPixel(static_cast<double>(ruler.frequency));
        // A line outside the shown range gets no label. A position equal to the axis length is
        // already one pixel past the end.
        if (position >= 0 && position < axisLength())
            axis.drawRulerLabel(painter, localRect().size(), isVertical(), position,
                                QString::number(roundHalfUp(static_cast<double>(ruler.frequency))));
    }

    const double low = scale().stepToValue(scale().outputFrom);
    const double high = scale().stepToValue(scale().outputTo);
    if (isVertical())
        axis.drawVerticalAxis(painter, 0, width(), 0, height(), low, high, true, true);
    else
        axis.drawHorizontalAxis(painter, 0, width(), 0, false, low, high, true);
}

// Range

void FrequencyScaleWindow::moveRange(int pixels)
{
    FrequencyAxisZoom::scroll(*session(), m_axis, pixels);
}

void FrequencyScaleWindow::zoomRange(int delta, int pixel)
{
    FrequencyAxisZoom::zoom(*session(), m_axis, pixel, delta);
}

// Reference lines

int FrequencyScaleWindow::rulerAt(const QPoint &point) const
{
    return rulers()->hitTest(axisPixel(point), m_axis, RangedViewBase::grabDistance()).index;
}

void FrequencyScaleWindow::moveRuler(int index, const QPoint &point)
{
    // The lines are not sorted here, so the index stays good for a whole drag; DragRuler sorts
    // them when it ends. The page redraws the lines and this window the label that goes with them.
    rulers()->setRulerAt(index, m_axis, axisPixel(point), static_cast<float>(valueAt(point)));
    page()->requestRulerLinesUpdate();
    update();
}

// Status bar

void FrequencyScaleWindow::hover(const QPoint &point)
{
    // Has to be set before aboutToDraw, which shows nothing without a hovered point.
    m_hovered = point;
    session()->getAppEngine()->setPointerFrequency(static_cast<float>(valueAt(point)));
    aboutToDraw();
}

void FrequencyScaleWindow::endHover()
{
    // Comes first, so that a later redraw does not bring the readout back.
    m_hovered.reset();
    if (StatusbarHost *statusbar = StatusbarHost::instance())
        statusbar->clearCursorInfo(true);
}

void FrequencyScaleWindow::aboutToDraw()
{
    // Under a resting mouse the axis may have changed.
    if (StatusbarHost *statusbar = m_hovered ? StatusbarHost::instance() : nullptr)
        statusbar->showCursorReadout(this, 0);
}

CursorInfo &FrequencyScaleWindow::getCursorInfo(int)
{
    return *session()->getCursorInfo();
}

void FrequencyScaleWindow::fillStatusTexts(CursorInfo &info)
{
    const double hz = m_hovered ? valueAt(*m_hovered) : 0;
    // Written as a negation so that NaN is turned away too. Without a hovered point the value is 0
    // and the info stays untouched.
    if (!(hz > 0))
        return;
    info.frequency = hz;
    info.frequencyText = CursorTexts::frequency(hz);
    info.noteText = CursorTexts::note(hz);
}
