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
    using namespace ScaleWindowStates;
    m_controller.addState(WaitId, std::make_unique<Wait>(&m_controller, this));
    m_controller.addState(DragRulerId, std::make_unique<DragRuler>(&m_controller, this));
    m_controller.addState(DragRangeId, std::make_unique<DragRange>(&m_controller, this));
    m_controller.switchState(WaitId);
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
