/*
 * Ties a view to its page for as long as it lives, and translates between the view's coordinates
 * and those of the host window. Repaint requests go up to the host as requests for a frame. Input
 * comes down through sendInput, which shifts the points of mouse, wheel and context menu events
 * and sends on a copy. The host may be null, so calls to it are guarded.
 */
#include "hostwindow/OpenGLChildWindow.h"

#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"

#include <QContextMenuEvent>
#include <QCoreApplication>
#include <QMouseEvent>
#include <QWheelEvent>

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
    // Comes last, so that an override already reads the new place and size. It is also called when
    // only the position changed.
    onResized(rectangle.width(), rectangle.height());
}

void OpenGLChildWindow::update()
{
    // Stays set until takeUpdate fetches it, so several calls before a frame lead to one repaint.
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

bool OpenGLChildWindow::sendInput(QEvent *event, const QPoint &origin)
{
    // Example: a point 5, 5 counted from a view at 100, 40 reaches a view at 300, 40 as -195, 5.
    // With the default origin the points count from the host window.
    const QPoint offset = origin - m_geometry.topLeft();
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonRelease:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove: {
        const auto *mouse = static_cast<QMouseEvent *>(event);
        // Window and screen positions stay as they were. Accepting the copy leaves the original
        // untouched, so the caller learns the outcome from the return value.
        QMouseEvent moved(mouse->type(), mouse->localPos() + offset, mouse->windowPos(), mouse->screenPos(),
                          mouse->button(), mouse->buttons(), mouse->modifiers(), mouse->source());
        return QCoreApplication::sendEvent(this, &moved);
    }
    case QEvent::Wheel: {
        const auto *wheel = static_cast<QWheelEvent *>(event);
        QWheelEvent moved(wheel->position() + offset, wheel->globalPosition(), wheel->pixelDelta(), wheel->angleDelta(),
                          wheel->buttons(), wheel->modifiers(), wheel->phase(), wheel->inverted(), wheel->source());
        return QCoreApplication::sendEvent(this, &moved);
    }
    case QEvent::ContextMenu: {
        const auto *menu = static_cast<QContextMenuEvent *>(event);
        QContextMenuEvent moved(menu->reason(), menu->pos() + offset, menu->globalPos(), menu->modifiers());
        return QCoreApplication::sendEvent(this, &moved);
    }
    default:
        return QCoreApplication::sendEvent(this, event);
    }
}
