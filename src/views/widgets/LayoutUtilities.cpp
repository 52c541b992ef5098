#include "widgets/LayoutUtilities.h"

#include <QLayout>
#include <QWidget>

void setRetainSizeWhenHidden(QWidget *widget, bool retain)
{
    QSizePolicy policy = widget->sizePolicy();
    policy.setRetainSizeWhenHidden(retain);
    widget->setSizePolicy(policy);
}

void relayoutLayoutTree(QLayout *layout)
{
    for (int i = 0; i < layout->count(); ++i) {
        QLayoutItem *item = layout->itemAt(i);
        if (QLayout *nested = item->layout())
            relayoutLayoutTree(nested);
        else
            item->invalidate();
    }
    layout->invalidate();
    layout->activate();
}

void relayoutWidgetTree(QWidget *widget)
{
    for (QWidget *child : widget->findChildren<QWidget *>(QString(), Qt::FindDirectChildrenOnly))
        relayoutWidgetTree(child);
    if (widget->layout())
        relayoutLayoutTree(widget->layout());
}

void freezeWidgetTreeSizes(QWidget *widget)
{
    widget->setFixedSize(widget->size());
    freezeChildSizes(widget);
}

void freezeChildSizes(QWidget *widget)
{
    for (QWidget *child : widget->findChildren<QWidget *>(QString(), Qt::FindDirectChildrenOnly))
        freezeWidgetTreeSizes(child);
}
