#include "widgets/ArrowButton.h"

#include <QDoubleSpinBox>
#include <QStyleOptionToolButton>
#include <QStylePainter>

#include <algorithm>

ArrowButton::ArrowButton(QWidget *parent)
    : QToolButton(parent)
{
    setArrowType(Qt::DownArrow);
    setFocusPolicy(Qt::ClickFocus);
    setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Fixed);
}

QSize ArrowButton::sizeHint() const
{
    QDoubleSpinBox field;
    field.setFont(font());
    return {style()->pixelMetric(QStyle::PM_MenuButtonIndicator, nullptr, this) + 2, field.sizeHint().height()};
}

void ArrowButton::paintEvent(QPaintEvent *)
{
    QStylePainter painter(this);
    QStyleOptionToolButton option;
    initStyleOption(&option);
    const int side = std::min(width(), height()) / 2;
    option.rect = QStyle::alignedRect(layoutDirection(), Qt::AlignCenter, QSize(side, side), rect());
    painter.drawPrimitive(QStyle::PE_IndicatorArrowDown, option);
}
