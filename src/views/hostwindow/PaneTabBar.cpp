#include "hostwindow/PaneTabBar.h"

#include "panes/MdiPaneManager.h"
#include "system/CDPI.h"

#include <QPainter>

#include <algorithm>

namespace
{
constexpr int kEdgeWidth = 3; ///< pixels at 96 dpi
} // namespace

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
    const int width = std::max(CDPI::getInstance().scaledY(kEdgeWidth), 1);
    if (shape() == RoundedNorth)
        edge.setHeight(width);
    else
        edge.setTop(edge.bottom() + 1 - width);
    QPainter(this).fillRect(edge, palette().highlight());
}
