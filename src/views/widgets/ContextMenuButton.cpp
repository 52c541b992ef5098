#include "widgets/ContextMenuButton.h"

#include <QMenu>

void ContextMenuButton::setContextMenu(QMenu *menu)
{
    if (m_menu)
        m_menu->disconnect(this);
    m_menu = menu;
    if (menu)
        connect(menu, &QMenu::aboutToHide, this, &ContextMenuButton::onHideMenu);
}

void ContextMenuButton::mousePressEvent(QMouseEvent *)
{
    if (!m_menu)
        return;
    setDown(true);
    m_menu->popup(mapToGlobal(QPoint(0, height() - 1)));
}
