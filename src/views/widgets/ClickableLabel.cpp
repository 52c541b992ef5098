#include "widgets/ClickableLabel.h"

ClickableLabel::ClickableLabel(QWidget *parent)
    : QLabel(parent)
{
    setCursor(Qt::PointingHandCursor);
}

void ClickableLabel::setUnderlined(bool on)
{
    QFont changed = font();
    changed.setUnderline(on);
    setFont(changed);
}

void ClickableLabel::mousePressEvent(QMouseEvent *)
{
    emit clicked();
}

void ClickableLabel::enterEvent(QEvent *event)
{
    setUnderlined(true);
    QLabel::enterEvent(event);
}

void ClickableLabel::leaveEvent(QEvent *event)
{
    setUnderlined(false);
    QLabel::leaveEvent(event);
}
