#include "framework/MdiChildWidget.h"

#include "framework/MultiOpenGLMdiParentWindow.h"

#include <QTimerEvent>

namespace
{
constexpr int kGeometryDelayMs = 100;
} // namespace

MdiChildWidget::MdiChildWidget(QWidget *parent)
    : QWidget(parent)
{
}

void MdiChildWidget::setGLWindow(MultiOpenGLMdiParentWindow *window)
{
    m_glWindow = window;
    if (isVisible())
        activate();
}

void MdiChildWidget::activate()
{
    if (!m_glWindow)
        return;
    syncGeometry();
    m_glWindow->setActive(true);
}

void MdiChildWidget::syncGeometry()
{
    m_geometryTimer.stop();
    if (m_glWindow)
        m_glWindow->setGeometry(QRect(mapTo(window(), QPoint()), size()));
}

void MdiChildWidget::scheduleSync()
{
    if (m_glWindow)
        m_geometryTimer.start(kGeometryDelayMs, this);
}

void MdiChildWidget::updateContents()
{
    if (m_glWindow)
        m_glWindow->requestRepaint();
    update();
}

void MdiChildWidget::showEvent(QShowEvent *event)
{
    QWidget::showEvent(event);
    activate();
}

void MdiChildWidget::resizeEvent(QResizeEvent *event)
{
    QWidget::resizeEvent(event);
    scheduleSync();
}

void MdiChildWidget::moveEvent(QMoveEvent *event)
{
    QWidget::moveEvent(event);
    scheduleSync();
}

void MdiChildWidget::timerEvent(QTimerEvent *event)
{
    if (event->timerId() == m_geometryTimer.timerId())
        syncGeometry();
    else
        QWidget::timerEvent(event);
}
