#include "scales/ValueScaleWindow.h"

#include "core/AppEngine.h"
#include "interfaces/MainApp.h"
#include "scales/ScaleWindowStates.h"
#include "session/FileSession.h"

#include <QContextMenuEvent>

namespace
{
constexpr double kWheelNotch = 120;
constexpr double kZoomPerNotch = 0.1;
} // namespace

ValueScaleWindow::ValueScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id)
    : ScaleWindow(session, page, id)
{
    ScaleWindowStates::install(m_controller, this);
    installEventFilter(&m_controller);
}

double ValueScaleWindow::rangeFactor(int delta)
{
    return 1 - delta * kZoomPerNotch / kWheelNotch;
}

void ValueScaleWindow::showMenu(int menuType, QContextMenuEvent *event)
{
    const int ruler = rulerAt(event->pos());
    setHoveredRuler(ruler);
    m_menuValue = valueAt(event->pos());
    session()->getAppEngine()->getMainApp()->showContextMenu(menuType, event->pos(), this, ruler >= 0, m_menuValue);
}
