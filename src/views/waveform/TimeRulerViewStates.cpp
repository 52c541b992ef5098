#include "waveform/TimeRulerViewStates.h"

#include "core/AppEngine.h"
#include "foundation/Rounding.h"
#include "hostwindow/CursorManager.h"
#include "ranges/LinearMapping.h"
#include "session/FileSession.h"
#include "spectrogram/FreqViewModelInput.h"
#include "timeruler/TimeRulerEventManager.h"
#include "timeruler/TimeRulerModel.h"
#include "waveform/TimeRulerView.h"

#include <algorithm>

namespace TimeRulerViewStates
{

// Wait

bool Wait::onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    switch (view()->windowPartAt(point)) {
    case TimeRulerView::WindowPart::Inside:
        return controller()->switchState(MoveWindowId);
    case TimeRulerView::WindowPart::FirstEdge:
    case TimeRulerView::WindowPart::LastEdge:
        return controller()->switchState(ResizeWindowId);
    default:
        return WaitStateTempl::onLButtonDown(modifiers, point);
    }
}

bool Wait::onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    WaitStateTempl::onMouseMove(modifiers, point);
    switch (view()->windowPartAt(point)) {
    case TimeRulerView::WindowPart::Inside:
        CursorManager::setCursor(CursorManager::OpenHand);
        break;
    case TimeRulerView::WindowPart::FirstEdge:
    case TimeRulerView::WindowPart::LastEdge:
        CursorManager::setCursor(CursorManager::ResizeHorizontally);
        break;
    default:
        break;
    }
    return true;
}

bool Wait::onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point)
{
    if ((modifiers & Qt::ShiftModifier) || delta == 0)
        return WaitStateTempl::onMouseWheel(modifiers, delta, point);
    const double seconds = view()->frameAt(point) * view()->session()->getSecondsPerFrame();
    view()->session()->getAppEngine()->zoomByWheel(delta, 0, true, seconds);
    return State::onMouseMove(modifiers, point);
}

// DragWindow

DragWindow::DragWindow(GuiControllerQt *controller, TimeRulerView *view)
    : State(controller, view)
    , m_ruler(view)
{
}

int DragWindow::frameAt(const QPoint &point) const
{
    return roundHalfUp(m_ruler->timeConverter().toSource(point.x()));
}

void DragWindow::enter()
{
    m_window = m_ruler->marker().getFrameRange();
    m_limits = m_ruler->session()->getTimeRulerModel()->input.range;
    m_limits.start = std::min(m_limits.start, m_window.start);
    m_limits.end = std::max(m_limits.end, m_window.end);
    m_pressFrame = frameAt(controller()->pressPoint());
}

bool DragWindow::onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    FileSession &session = *m_ruler->session();
    m_ruler->marker().setFrameRange(dragged(frameAt(point) - m_pressFrame), changesLength());
    // The views no longer follow the position.
    session.getFreqViewModelInput()->followState = 0;
    session.getTimeRulerEventManager()->refreshTimeRuler(false);
    session.getAppEngine()->updateViews();
    return State::onMouseMove(modifiers, point);
}

bool DragWindow::onLButtonUp(Qt::KeyboardModifiers, const QPoint &)
{
    controller()->switchState(RangedViewStates::WaitId);
    return true;
}

bool DragWindow::onLButtonDblClk(Qt::KeyboardModifiers, const QPoint &)
{
    controller()->switchState(RangedViewStates::WaitId);
    m_ruler->session()->getAppEngine()->zoomOutFully();
    return true;
}

// MoveWindow and ResizeWindow

void MoveWindow::enter()
{
    DragWindow::enter();
    CursorManager::setCursor(CursorManager::ClosedHand);
}

void MoveWindow::exit(int)
{
    CursorManager::setCursor(CursorManager::OpenHand);
}

FrameRange MoveWindow::dragged(int frames) const
{
    FrameRange window = m_window;
    window.shift(std::clamp(frames, m_limits.start - m_window.start, m_limits.end - m_window.end));
    return window;
}

void ResizeWindow::enter()
{
    DragWindow::enter();
    m_firstEdge = ruler().windowPartAt(controller()->pressPoint()) == TimeRulerView::WindowPart::FirstEdge;
}

FrameRange ResizeWindow::dragged(int frames) const
{
    FrameRange window = m_window;
    if (m_firstEdge)
        window.start = std::clamp(window.start + frames, m_limits.start, window.end - 1);
    else
        window.end = std::clamp(window.end + frames, window.start + 1, m_limits.end);
    return window;
}

} // namespace TimeRulerViewStates
