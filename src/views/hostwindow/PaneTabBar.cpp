#include "hostwindow/PaneTabBar.h"

#include "panes/MdiPaneManager.h"
#include "system/CDPI.h"

#include <QMouseEvent>
#include <QPainter>
#include <QToolButton>

#include <algorithm>
#include <utility>

void PaneTabBar::setPane(const MdiPaneManager *paneManager, int pane)
{
    m_paneManager = paneManager;
    m_pane = pane;
}

void PaneTabBar::paintEvent(QPaintEvent *event)
{
    QTabBar::paintEvent(event);
    if (!m_paneManager || m_paneManager->tilingMode() == MdiPaneManager::kOnePane ||
        m_paneManager->activePane() != m_pane || currentIndex() < 0)
        return;
    // Away from the page, where the tab ends.
    QRect edge = tabRect(currentIndex());
    constexpr int kEdgeWidth = 3; ///< pixels at 96 dpi
    const int width = std::max(CDPI::getInstance().scaledY(kEdgeWidth), 1);
    if (shape() == RoundedNorth)
        edge.setHeight(width);
    else
        edge.setTop(edge.bottom() + 1 - width);
    QPainter(this).fillRect(edge, palette().highlight());
}

QVariant PaneTabBar::tabDataAt(const QPoint &position) const
{
    return qobject_cast<QToolButton *>(childAt(position)) ? QVariant() : tabData(tabAt(position));
}

void PaneTabBar::mousePressEvent(QMouseEvent *event)
{
    // The toolkit announces a click of any button, but only the left one makes the tab the current one.
    if (event->button() == Qt::LeftButton || event->button() == Qt::RightButton)
        QTabBar::mousePressEvent(event);
    else if (event->button() == Qt::MiddleButton)
        m_middlePressed = tabDataAt(event->pos());
}

void PaneTabBar::mouseDoubleClickEvent(QMouseEvent *event)
{
    // Where a tab was closed, the next one may lie under the mouse.
    if (event->button() == Qt::MiddleButton)
        mousePressEvent(event);
    else
        QTabBar::mouseDoubleClickEvent(event);
}

void PaneTabBar::mouseReleaseEvent(QMouseEvent *event)
{
    if (event->button() != Qt::MiddleButton) {
        QTabBar::mouseReleaseEvent(event);
        return;
    }
    const QVariant pressed = std::exchange(m_middlePressed, {});
    if (pressed.isValid() && pressed == tabDataAt(event->pos()))
        emit tabCloseRequested(tabAt(event->pos()));
}
