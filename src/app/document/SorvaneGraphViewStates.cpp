/*
 * Routes the mouse events of a document's page through three states. Idle passes events to the
 * child view under the mouse and looks for dividers; a left press there either records a defer
 * target or begins a resize. DeferToChildView then hands events to that target, and ResizePanes
 * turns moves into divider drags. Both go back to Idle once a mouse move or release shows the left
 * button up, and their exit() clears what the drag had set.
 */
#include "document/SorvaneGraphViewStates.h"

#include "core/AppEngine.h"
#include "document/OvertoneGraphView.h"
#include "hostwindow/CursorManager.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "interfaces/MainApp.h"
#include "interfaces/StatusbarHost.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"

#include <QContextMenuEvent>
#include <QCoreApplication>
#include <QMouseEvent>
#include <QWheelEvent>

namespace
{
// The event must be a mouse event, as the cast is not checked; wheel events take their point from
// position() instead. toPoint() rounds, so 10.6 becomes 11.
QPoint mousePosition(const QEvent *event)
{
    return static_cast<const QMouseEvent *>(event)->localPos().toPoint();
}
} // namespace

namespace SorvaneGraphViewStates
{

// Idle

bool Idle::forwardEvent(QEvent *event)
{
    switch (event->type()) {
    case QEvent::MouseMove:
        moveMouse(event);
        return true;
    case QEvent::Leave:
        setHovered(nullptr);
        m_overDivider = false;
        CursorManager::setCursor(CursorManager::Normal);
        if (StatusbarHost *bar = StatusbarHost::instance())
            bar->clearCursorInfo(true);
        return true;
    case QEvent::MouseButtonPress:
        if (static_cast<QMouseEvent *>(event)->button() == Qt::LeftButton)
            return pressLeft(event);
        break;
    case QEvent::MouseButtonRelease:
        if (static_cast<QMouseEvent *>(event)->button() == Qt::RightButton) {
            releaseRight(event);
            return true;
        }
        break;
    case QEvent::ContextMenu:
        // Only some platforms send it, so that the view makes its own.
        return true;
    default:
        break;
    }
    const QPoint point =
        event->type() == QEvent::Wheel ? static_cast<QWheelEvent *>(event)->position().toPoint() : mousePosition(event);
    if (OpenGLChildWindow *child = view()->childAt(point))
        child->sendInput(event);
    return true;
}

void Idle::moveMouse(QEvent *event)
{
    const QPoint point = mousePosition(event);
    bool sideBySide = false;
    if (view()->layoutCalculator() && view()->layoutCalculator()->dividerAt(point, &sideBySide) >= 0) {
        setHovered(nullptr);
        m_overDivider = true;
        CursorManager::setCursor(sideBySide ? CursorManager::SplitHorizontally : CursorManager::SplitVertically);
        return;
    }
    OpenGLChildWindow *child = view()->childAt(point);
    // The cursor is reset only when the mouse comes from a divider or changes the child, and
    // before the child sees the move, so that a cursor picked by the child is not overwritten.
    if (m_overDivider || child != m_hovered)
        CursorManager::setCursor(CursorManager::Normal);
    m_overDivider = false;
    setHovered(child);
    if (child)
        child->sendInput(event);
}

// m_hovered is a QPointer: a child destroyed meanwhile reads as null and gets no Leave. Setting
// the same child again sends nothing.
void Idle::setHovered(OpenGLChildWindow *child)
{
    if (m_hovered && m_hovered != child) {
        QEvent leave(QEvent::Leave);
        QCoreApplication::sendEvent(m_hovered, &leave);
    }
    m_hovered = child;
}

bool Idle::pressLeft(QEvent *event)
{
    const QPoint point = mousePosition(event);
    bool sideBySide = false;
    const int divider = view()->layoutCalculator() ? view()->layoutCalculator()->dividerAt(point, &sideBySide) : -1;
    // Index 0 is a divider, too; without a layout the value is -1. A divider wins over the child
    // view at the same point.
    if (divider >= 0) {
        view()->beginResize(divider);
        return true;
    }
    if (OpenGLChildWindow *child = view()->childAt(point)) {
        // Set before the press is passed on: the child is a plain pointer here, and handling the
        // press may destroy it.
        view()->setDeferTarget(child);
        child->sendInput(event);
    }
    return true;
}

void Idle::releaseRight(QEvent *event)
{
    const auto *release = static_cast<const QMouseEvent *>(event);
    // Handling the release may destroy the child, so the QPointer is tested again before the menu
    // event follows.
    const QPointer<OpenGLChildWindow> child = view()->childAt(mousePosition(event));
    if (!child)
        return;
    child->sendInput(event);
    if (!child)
        return;
    QContextMenuEvent menu(QContextMenuEvent::Mouse, mousePosition(event), release->globalPos(), release->modifiers());
    child->sendInput(&menu);
}

// DeferToChildView

bool DeferToChildView::forwardEvent(QEvent *event)
{
    // The view may be destroyed while the target handles the event, so this is tested before the
    // view is asked again.
    const QPointer<OvertoneGraphView> alive(view());
    const bool isMouseEvent = event->type() == QEvent::MouseMove || event->type() == QEvent::MouseButtonRelease;
    // A dialog or menu may have swallowed the release.
    const bool released = isMouseEvent && !(static_cast<const QMouseEvent *>(event)->buttons() & Qt::LeftButton);
    if (event->type() == QEvent::Leave)
        return true;
    if (OpenGLChildWindow *target = view()->deferTarget()) {
        // The child gets a left release at this position instead of the move, so that its own drag
        // ends.
        if (released && event->type() == QEvent::MouseMove) {
            const auto *move = static_cast<const QMouseEvent *>(event);
            QMouseEvent release(QEvent::MouseButtonRelease, move->localPos(), move->windowPos(), move->screenPos(),
                                Qt::LeftButton, move->buttons(), move->modifiers(), move->source());
            target->sendInput(&release);
        } else if (event->type() != QEvent::ContextMenu) {
            target->sendInput(event);
        }
    }
    if (alive && (released || !view()->deferTarget()))
        controller()->switchState(IdleId);
    return true;
}

void DeferToChildView::exit(int)
{
    view()->setDeferTarget(nullptr);
}

// ResizePanes

bool ResizePanes::forwardEvent(QEvent *event)
{
    // Only these two go on, so the cast to a mouse event below holds.
    if (event->type() != QEvent::MouseMove && event->type() != QEvent::MouseButtonRelease)
        return true;
    const PaneLayoutCalculator *layout = view()->layoutCalculator();
    if (layout && event->type() == QEvent::MouseMove) {
        layout->dragDivider(m_divider, mousePosition(event), view()->session()->getOptions()->windowLayout);
        view()->requestLayout();
    }
    // Tested after the drag, so a move that arrives with the button already up still places the
    // divider before the state ends.
    if (!(static_cast<const QMouseEvent *>(event)->buttons() & Qt::LeftButton))
        controller()->switchState(IdleId);
    return true;
}

void ResizePanes::exit(int)
{
    if (MultiOpenGLWindow *page = view()->getMultiOpenGLWindow(); page && page->host())
        page->host()->setGrabPage(nullptr);
    CursorManager::setCursor(CursorManager::Normal);
    // The other documents follow.
    view()->session()->getAppEngine()->getMainApp()->invalidateViewLayouts("resized panes", __FILE__, __LINE__);
}

} // namespace SorvaneGraphViewStates
