#include "widgets/ClickableLabel.h"

#include <QKeyEvent>

ClickableLabel::ClickableLabel(QWidget *parent)
    : QLabel(parent)
{
    setCursor(Qt::PointingHandCursor);
    setFocusPolicy(Qt::TabFocus);
}

void ClickableLabel::setUnderlined(bool on)
{
    QFont changed = font();
    changed.setUnderline(on);
    setFont(changed);
}

void ClickableLabel::keyPressEvent(QKeyEvent *event)
{
    const int key = event->key();
    if (key == Qt::Key_Space || key == Qt::Key_Return || key == Qt::Key_Enter)
        emit clicked();
    else
        QLabel::keyPressEvent(event);
}

void ClickableLabel::focusInEvent(QFocusEvent *event)
{
    setUnderlined(true);
    QLabel::focusInEvent(event);
}

void ClickableLabel::focusOutEvent(QFocusEvent *event)
{
    setUnderlined(false);
    QLabel::focusOutEvent(event);
}
