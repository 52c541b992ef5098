#include "hostwindow/OpenGLChildWindow.h"

#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"

#include <QContextMenuEvent>

OpenGLChildWindow::OpenGLChildWindow(MultiOpenGLWindow *page, int id)
    : QObject(page)
    , m_id(id)
    , m_page(page)
{
    m_page->addChild(this);
}

OpenGLChildWindow::~OpenGLChildWindow()
{
    m_page->removeChild(this);
}

MultiOpenGLMdiParentWindow *OpenGLChildWindow::host() const
{
    return m_page->host();
}

void OpenGLChildWindow::setGeometry(const QRect &rectangle)
{
    m_geometry = rectangle;
    m_localRect = QRect(QPoint(), rectangle.size());
    m_deviceGeometry = m_page->toDevice(rectangle);
    onResized(rectangle.width(), rectangle.height());
}

void OpenGLChildWindow::update()
{
    m_updateWanted = true;
    updateChangedParts();
}

void OpenGLChildWindow::updateChangedParts()
{
    if (host())
        host()->requestFrame();
}

QPoint OpenGLChildWindow::mapToGlobal(const QPoint &local) const
{
    const QPoint position = local + m_geometry.topLeft();
    return host() ? host()->mapToGlobal(position) : position;
}

QPoint OpenGLChildWindow::mapFromGlobal(const QPoint &global) const
{
    return (host() ? host()->mapFromGlobal(global) : global) - m_geometry.topLeft();
}

bool OpenGLChildWindow::event(QEvent *event)
{
    if (event->type() != QEvent::ContextMenu)
        return QObject::event(event);
    contextMenuEvent(static_cast<QContextMenuEvent *>(event));
    return true;
}

void OpenGLChildWindow::addText(int layer, const QPoint &local, const QString &text, bool centred)
{
    if (host())
        host()->addText(layer, local + m_geometry.topLeft(), text, this, centred);
}
