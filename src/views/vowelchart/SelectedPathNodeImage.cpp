#include "vowelchart/SelectedPathNodeImage.h"

#include "vowelchart/GraphWidget.h"

#include <QPainter>

SelectedPathNodeImage::SelectedPathNodeImage(QWidget *parent)
    : QWidget(parent)
{
    setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Fixed);
}

QSize SelectedPathNodeImage::sizeHint() const
{
    const int size = static_cast<int>(2 * GraphWidget::nodeRadius()) + 4;
    return {size, size};
}

void SelectedPathNodeImage::paintEvent(QPaintEvent *)
{
    if (!color.isValid())
        return;
    QPainter painter(this);
    painter.setRenderHint(QPainter::Antialiasing);
    GraphWidget::drawNode(painter, QRectF(rect()).center(), color, false);
}
