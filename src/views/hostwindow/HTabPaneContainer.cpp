/*
 * Places two borrowed tab bars next to each other, with widths that the pane manager works out
 * from the container's own. Activating makes the bars children and fixes the height; each later
 * resize places them again.
 */
#include "hostwindow/HTabPaneContainer.h"

#include "panes/MdiPaneManager.h"

#include <algorithm>

HTabPaneContainer::HTabPaneContainer(const MdiPaneManager *paneManager, QWidget *tabBar0, QWidget *tabBar1)
    : m_paneManager(paneManager)
    , m_tabBar0(tabBar0)
    , m_tabBar1(tabBar1)
{
}

HTabPaneContainer::~HTabPaneContainer()
{
    // A widget deletes its children, so bars that are still here are let go first.
    for (QWidget *bar : {m_tabBar0, m_tabBar1}) {
        if (bar->parent() == this)
            bar->setParent(nullptr);
    }
}

void HTabPaneContainer::setActive(bool on)
{
    m_active = on;
    if (!on)
        return;
    m_tabBar0->setParent(this);
    m_tabBar1->setParent(this);
    // While the program starts, the bars have not been laid out yet.
    const int wanted = std::max(m_tabBar0->sizeHint().height(), m_tabBar1->sizeHint().height());
    setFixedHeight(wanted > 0 ? wanted : m_tabBar0->height());
    layoutBars();
}

void HTabPaneContainer::layoutBars()
{
    int firstWidth = 0;
    int secondX = 0;
    int secondWidth = 0;
    if (!m_active || !m_paneManager->sideBySideTabWidths(width(), &firstWidth, &secondX, &secondWidth))
        return;
    m_tabBar0->setGeometry(0, 0, firstWidth, height());
    m_tabBar1->setGeometry(secondX, 0, secondWidth, height());
    // Taking a bar in by setParent has hidden it.
    m_tabBar0->show();
    m_tabBar1->show();
}
