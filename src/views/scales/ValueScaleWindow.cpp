/*
 * Gives a scale its mouse handling and its context menu. The constructor installs the states in
 * the controller before the controller starts to filter the window's events. A context menu event
 * marks the ruler under the mouse and keeps the value there for commands chosen later.
 */
#include "scales/ValueScaleWindow.h"

#include "core/AppEngine.h"
#include "interfaces/MainApp.h"
#include "rulers/RulerData.h"
#include "scales/ScaleWindowStates.h"
#include "session/FileSession.h"

#include <QContextMenuEvent>

namespace
{
constexpr double kWheelNotch = 120;
constexpr double kZoomPerNotch = 0.1;
} // namespace

ValueScaleWindow::ValueScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id, int menuType)
    : ScaleWindow(session, page, id)
    , m_menuType(menuType)
{
    ScaleWindowStates::install(m_controller, this);
    installEventFilter(&m_controller);
}

double ValueScaleWindow::rangeFactor(int delta)
{
    // One notch of 120 gives 0.9, one of -120 gives 1.1.
    return 1 - delta * kZoomPerNotch / kWheelNotch;
}

void ValueScaleWindow::setHoveredRuler(int index)
{
    if (RulerData *lines = rulers())
        lines->setHovered(index);
}

void ValueScaleWindow::contextMenuEvent(QContextMenuEvent *event)
{
    const int ruler = rulerAt(event->pos());
    setHoveredRuler(ruler);
    m_menuValue = valueAt(event->pos());
    session()->getAppEngine()->getMainApp()->showContextMenu(m_menuType, event->pos(), this, ruler >= 0, m_menuValue);
}
