#include "widgets/TopLevelWidgetContainer.h"

#include "hostwindow/CursorManager.h"

TopLevelWidgetContainer::TopLevelWidgetContainer(QWidget *parent)
    : QWidget(parent, Qt::Tool | Qt::FramelessWindowHint | Qt::WindowDoesNotAcceptFocus | Qt::NoDropShadowWindowHint)
{
    setAttribute(Qt::WA_ShowWithoutActivating);
}

void TopLevelWidgetContainer::setWidget(QWidget *widget)
{
    m_content = widget;
    if (!widget)
        return;
    widget->setParent(this);
    widget->resize(size());
    widget->show();
}

void TopLevelWidgetContainer::resizeEvent(QResizeEvent *)
{
    if (m_content)
        m_content->resize(size());
}

void TopLevelWidgetContainer::enterEvent(QEvent *)
{
    CursorManager::setCursor(CursorManager::Normal);
}
