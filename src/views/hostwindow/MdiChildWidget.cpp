/*
 * Puts the host window exactly over this widget and keeps it there. Showing the widget syncs at
 * once and activates the host, while moves and resizes go through a timer first.
 */
#include "hostwindow/MdiChildWidget.h"

#include "colours/ColorTable.h"
#include "core/AppEngine.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"

#include <QPainter>

#include <cmath>

namespace
{
constexpr int kGeometryDelayMs = 100;

/// The largest length that fills whole device pixels: with a ratio such as 1.5 the window would get an edge that nobody
/// paints.
int wholePixels(int length, double ratio)
{
    constexpr int kLongestStep = 8;
    constexpr double kTolerance = 1e-3;
    // With a ratio of 1.5 a length of 101 gives 151.5 and is refused; 100 gives 150 and is taken.
    // If none of the eight lengths fits, the full one is used.
    for (int shorter = length; shorter > length - kLongestStep; --shorter) {
        if (std::abs(shorter * ratio - std::round(shorter * ratio)) < kTolerance)
            return shorter;
    }
    return length;
}
} // namespace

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
    // The timer would go on firing; a direct call also makes a pending one needless.
    m_geometryTimer.stop();
    if (!m_glWindow)
        return;
    const double ratio = m_glWindow->devicePixelRatio();
    m_glWindow->setGeometry(
        QRect(mapTo(window(), QPoint()), QSize(wholePixels(width(), ratio), wholePixels(height(), ratio))));
}

void MdiChildWidget::scheduleSync()
{
    // Starting again restarts the delay, so it counts from the last change.
    if (m_glWindow)
        m_geometryTimer.start(kGeometryDelayMs, this);
}

void MdiChildWidget::updateContents()
{
    if (m_glWindow)
        m_glWindow->requestRepaint();
    update();
}

void MdiChildWidget::paintEvent(QPaintEvent *)
{
    // Seen where the host window is smaller.
    if (AppEngine::instance()->getFileSessionCount() > 0)
        QPainter(this).fillRect(rect(), ColorTable::getQColor(ColorTable::ScaleBackground));
}
