#include "scales/ScaleWindowStates.h"

#include "framework/GuiControllerQt.h"
#include "hostwindow/CursorManager.h"
#include "scales/ValueScaleWindow.h"

#include <QApplication>

namespace ScaleWindowStates
{

// Wait

bool Wait::onLButtonDown(Qt::KeyboardModifiers, const QPoint &point)
{
    if (view()->rulerAt(point) >= 0)
        return controller()->switchState(DragRulerId);
    return view()->canMoveRange() && controller()->switchState(DragRangeId);
}

bool Wait::onMouseMove(Qt::KeyboardModifiers, const QPoint &point)
{
    const int ruler = view()->rulerAt(point);
    const int alongAxis = view()->isVertical() ? CursorManager::ResizeVertically : CursorManager::ResizeHorizontally;
    CursorManager::setCursor(ruler >= 0               ? alongAxis
                             : view()->canMoveRange() ? CursorManager::OpenHand
                                                      : CursorManager::Normal);
    view()->setHoveredRuler(ruler);
    view()->setHighlighted(true);
    view()->hover(point);
    return true;
}

bool Wait::onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point)
{
    if (delta == 0)
        return false;
    view()->zoomRange(delta, view()->axisPixel(point));
    return onMouseMove(modifiers, point);
}

bool Wait::onMouseLeave(QObject *)
{
    CursorManager::setCursor(CursorManager::Normal);
    // The menu's commands act on the line that it was opened for.
    if (!QApplication::activePopupWidget())
        view()->setHoveredRuler(-1);
    view()->setHighlighted(false);
    view()->endHover();
    return true;
}

// DragRuler

void DragRuler::enter()
{
    m_ruler = view()->rulerAt(controller()->pressPoint());
    m_moved = false;
    m_edit.emplace(*view()->session());
}

void DragRuler::exit(int)
{
    if (m_moved) {
        view()->finishRulerMove();
        m_edit->commit(FileManagerCommands::SliderCommand::ChangeRulers);
    }
    m_edit.reset();
}

bool DragRuler::onMouseMove(Qt::KeyboardModifiers, const QPoint &point)
{
    m_moved = true;
    view()->moveRuler(m_ruler, point);
    view()->hover(point);
    return true;
}

bool DragRuler::onLButtonUp(Qt::KeyboardModifiers, const QPoint &)
{
    controller()->switchState(WaitId);
    return true;
}

// DragRange

void DragRange::enter()
{
    m_lastPixel = view()->axisPixel(controller()->pressPoint());
    CursorManager::setCursor(CursorManager::ClosedHand);
}

void DragRange::exit(int)
{
    CursorManager::setCursor(CursorManager::OpenHand);
}

bool DragRange::onMouseMove(Qt::KeyboardModifiers, const QPoint &point)
{
    const int pixel = view()->axisPixel(point);
    if (pixel != m_lastPixel)
        view()->moveRange(pixel - m_lastPixel);
    m_lastPixel = pixel;
    view()->hover(point);
    return true;
}

bool DragRange::onLButtonUp(Qt::KeyboardModifiers, const QPoint &)
{
    controller()->switchState(WaitId);
    return true;
}

} // namespace ScaleWindowStates
