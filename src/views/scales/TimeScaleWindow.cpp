/*
 * Draws the time axis beside a view, with marks for the selection and the playback position, and
 * passes mouse input on to that view. marks() gathers what the picture depends on, drawAxis keeps
 * a copy of it, and refresh repaints when a new one differs. The derived classes supply the
 * mapping between frames and pixels of their view and register for its notices in the constructor,
 * which the destructor has to undo.
 */
#include "scales/TimeScaleWindow.h"

#include "colours/ColorTable.h"
#include "foundation/Rounding.h"
#include "framework/ViewId.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "notes/LinLogConverter.h"
#include "ranges/FrameNumberFormatter.h"
#include "session/FileSession.h"
#include "spectrogram/FreqViewModelInput.h"
#include "system/CDPI.h"
#include "timeruler/TimeRulerEventManager.h"
#include "timeruler/TimeRulerModel.h"
#include "timeruler/WaveViewModelInput.h"

#include <QEvent>
#include <QPainter>

#include <algorithm>
#include <cmath>
#include <tuple>

namespace
{
constexpr int kSelectionAlpha = 110;
constexpr int kNowhere = -1;
} // namespace

bool TimeScaleWindow::Marks::operator==(const Marks &other) const
{
    return std::tie(firstSeconds, lastSeconds, unit, pixels) ==
           std::tie(other.firstSeconds, other.lastSeconds, other.unit, other.pixels);
}

TimeScaleWindow::TimeScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id, int viewId)
    : ScaleWindow(session, page, id)
    , m_viewId(viewId)
{
}

// Painting

TimeScaleWindow::Marks TimeScaleWindow::marks() const
{
    const LinearMapping &mapping = frameMapping();
    const TimeRulerModel &ruler = *session()->getTimeRulerModel();
    const double secondsPerFrame = session()->getSecondsPerFrame();
    const auto pixelOf = [&](int frame) {
        // Clamping comes before the cast, as a far away frame may lie beyond the range of int. It
        // also makes marks that move about outside the window compare as equal, so they cause no
        // repaint: on 800 pixels, 5000 and 9000 both become 800.
        const double position = std::floor(mapping.toTarget(frame));
        return static_cast<int>(std::clamp<double>(position, kNowhere, length()));
    };
    Marks marks;
    marks.firstSeconds = mapping.toSource(0) * secondsPerFrame;
    marks.lastSeconds = mapping.toSource(length()) * secondsPerFrame;
    marks.unit = session()->getFrameNumberFormatter()->unit();
    // Without a selection both ends are kNowhere, which drawMarks takes as nothing to fill.
    marks.pixels = {ruler.position < 0 ? kNowhere : pixelOf(ruler.position), kNowhere, kNowhere};
    if (!ruler.selection.isEmpty())
        marks.pixels = {marks.pixels[0], pixelOf(ruler.selection.start), pixelOf(ruler.selection.end)};
    return marks;
}

void TimeScaleWindow::refresh()
{
    if (!(marks() == m_drawn))
        update();
}

void TimeScaleWindow::drawAxis(QPainter &painter)
{
    // Has to be first: the marks and the mapping below are made from it, and refresh compares with
    // it later.
    m_drawn = marks();
    drawMarks(painter);
    m_pixels.centre = m_drawn.firstSeconds;
    m_pixels.targetCentre = 0;
    // Pixels per second: 10 to 30 seconds on 800 pixels give 40, which puts second 15 at pixel
    // 200.
    m_pixels.scale = length() / (m_drawn.lastSeconds - m_drawn.firstSeconds);
    m_pixels.inverseScale = 1 / m_pixels.scale;
    m_axis.updateStyle();
    applyOptions(m_axis);
    // The kinds of time have the numbers of the formatter's units.
    m_axis.setAxisType(AxisPainter::TimeSeconds + m_drawn.unit);
    // The later time is passed as the value at the bottom, so time runs downwards, unlike the
    // levels and frequencies of the other scales.
    if (isVertical())
        m_axis.drawVerticalAxis(painter, 0, width(), 0, height(), m_drawn.lastSeconds, m_drawn.firstSeconds, true,
                                true);
    else
        m_axis.drawHorizontalAxis(painter, 0, width(), 0, false, m_drawn.firstSeconds, m_drawn.lastSeconds, true);
}

/// They lie at the edge beside the view.
void TimeScaleWindow::drawMarks(QPainter &painter) const
{
    // At least one pixel, however small the scaling.
    const int thickness = std::max(roundHalfUp(CDPI::getInstance().scaledYF(3)), 1);
    const auto fill = [&](int from, int to, int depth, const QColor &colour) {
        if (isVertical())
            painter.fillRect(width() - depth, from, depth, to - from, colour);
        else
            painter.fillRect(from, 0, to - from, depth, colour);
    };
    const auto [cursor, first, last] = m_drawn.pixels;
    // The ends are equal when there is no selection, when it lies wholly on one side of the window
    // and when it is narrower than a pixel.
    if (first < last) {
        QColor colour = ColorTable::getQColor(ColorTable::SelectionLine);
        colour.setAlpha(kSelectionAlpha);
        fill(std::max(first, 0), last, thickness, colour);
    }
    // Painted after the selection so that it stays visible on top, and twice as deep. It is three
    // pixels wide around the position, or two at pixel 0.
    if (cursor >= 0 && cursor < length())
        fill(std::max(cursor - 1, 0), cursor + 2, 2 * thickness,
             ColorTable::getQColor(ColorTable::PlaybackPositionLine));
}

// Mouse

bool TimeScaleWindow::event(QEvent *event)
{
    // Looked up by its id for each event, so the scale holds no pointer to a view that may be
    // gone. Without the view the base class gets the event.
    OpenGLChildWindow *view = page()->findChildWindow(m_viewId);
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonRelease:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::Wheel:
    case QEvent::ContextMenu:
    case QEvent::Leave:
        // The view sees the mouse beside itself.
        if (view)
            return view->sendInput(event, geometry().topLeft());
        break;
    default:
        break;
    }
    return ScaleWindow::event(event);
}

// FreqViewTimeScale

FreqViewTimeScale::FreqViewTimeScale(FileSession *session, MultiOpenGLWindow *page, int id)
    : TimeScaleWindow(session, page, id, ViewId::Spectrogram)
{
    session->getTimeRulerEventManager()->addFreqViewRangeListener(this);
    session->getTimeRulerEventManager()->addRepaintListener(this);
}

FreqViewTimeScale::~FreqViewTimeScale()
{
    // The session outlives this window, so it would otherwise keep calling a deleted listener.
    session()->getTimeRulerEventManager()->removeRepaintListener(this);
    session()->getTimeRulerEventManager()->removeFreqViewRangeListener(this);
}

const LinearMapping &FreqViewTimeScale::frameMapping() const
{
    return session()->getFreqViewModelInput()->columnMapping;
}

bool FreqViewTimeScale::isVertical() const
{
    // The opposite of the frequency scale of axis 0, since time runs at right angles to frequency.
    return !session()->getLinLogConverter(0)->inverted;
}

// WaveViewTimeScale

WaveViewTimeScale::WaveViewTimeScale(FileSession *session, MultiOpenGLWindow *page, int id)
    : TimeScaleWindow(session, page, id, ViewId::Waveform)
{
    session->getTimeRulerEventManager()->addWaveViewRangeListener(this);
}

WaveViewTimeScale::~WaveViewTimeScale()
{
    session()->getTimeRulerEventManager()->removeWaveViewRangeListener(this);
}

const LinearMapping &WaveViewTimeScale::frameMapping() const
{
    return session()->getWaveViewRange()->mapping;
}

// TimeRulerTimeScale

TimeRulerTimeScale::TimeRulerTimeScale(FileSession *session, MultiOpenGLWindow *page, int id)
    : TimeScaleWindow(session, page, id, ViewId::TimeRuler)
{
    session->getTimeRulerEventManager()->addTimeRulerListener(this);
}

TimeRulerTimeScale::~TimeRulerTimeScale()
{
    session()->getTimeRulerEventManager()->removeTimeRulerListener(this);
}

const LinearMapping &TimeRulerTimeScale::frameMapping() const
{
    // The view's own mapping, returned by reference, so that marks() works with its present state.
    return session()->getTimeRulerModel()->input.mapping;
}
