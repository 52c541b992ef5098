#include "mainwindow/ZoomShortcuts.h"

#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "document/OvertoneGraphView.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "interfaces/FileSessionManager.h"
#include "mainwindow/MainWindow.h"
#include "panes/MdiPaneManager.h"
#include "session/FileSession.h"

#include <QAction>
#include <QWheelEvent>

namespace
{
constexpr int kWheelNotch = 120;

/// Whether the point of the host window lies on a view of the document that is shown there.
bool isOverView(const AppEngine &engine, const QPoint &point)
{
    const FileSession *session =
        engine.getFileSessionManager().findFileSession(engine.getMdiPaneManager().windowAt(point));
    const OvertoneGraphView *view = OvertoneGraphView::of(session);
    return view && view->childAt(point);
}
} // namespace

void zoomAtPointer(MainWindow &window, int notches)
{
    auto *host = qobject_cast<MultiOpenGLMdiParentWindow *>(window.glWindow());
    const QPoint global = QCursor::pos();
    const QPoint local = host ? host->mapFromGlobal(global) : QPoint();
    if (host && QRect(QPoint(), host->size()).contains(local) && isOverView(window.engine(), local)) {
        QWheelEvent wheel(local, global, QPoint(), QPoint(0, notches * kWheelNotch), Qt::NoButton, Qt::NoModifier,
                          Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(host, &wheel);
    } else if (notches > 0) {
        window.engine().zoomIn(-1);
    } else {
        window.engine().zoomOut(-1);
    }
}

ZoomActionProxy::ZoomActionProxy(MainWindow &window)
    : m_window(window)
{
    for (const int id : {ID_TOOLS_ZOOMIN, ID_TOOLS_ZOOMOUT})
        window.action(id)->installEventFilter(this);
}

bool ZoomActionProxy::eventFilter(QObject *watched, QEvent *event)
{
    if (event->type() != QEvent::Shortcut)
        return QObject::eventFilter(watched, event);
    zoomAtPointer(m_window, watched == m_window.action(ID_TOOLS_ZOOMIN) ? 1 : -1);
    return true;
}
