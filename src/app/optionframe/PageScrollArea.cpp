#include "optionframe/PageScrollArea.h"

#include <QAbstractSpinBox>
#include <QComboBox>
#include <QEvent>
#include <QScrollBar>
#include <QSlider>

namespace
{
bool isField(const QObject *object)
{
    return qobject_cast<const QComboBox *>(object) || qobject_cast<const QAbstractSpinBox *>(object) ||
           qobject_cast<const QSlider *>(object);
}
} // namespace

PageScrollArea::PageScrollArea(QWidget *page, QWidget *parent)
    : QScrollArea(parent)
{
    setFrameShape(NoFrame);
    setFocusPolicy(Qt::NoFocus);
    setWidgetResizable(true);
    setWidget(page);
    // The background stays that of what lies behind, such as a tab.
    page->setAutoFillBackground(false);
    viewport()->setAutoFillBackground(false);
    for (QWidget *child : page->findChildren<QWidget *>()) {
        if (isField(child))
            child->installEventFilter(this);
    }
}

QSize PageScrollArea::sizeHint() const
{
    // Fonts and their sizes come with the style.
    widget()->ensurePolished();
    return widget()->sizeHint();
}

bool PageScrollArea::eventFilter(QObject *watched, QEvent *event)
{
    // The wheel scrolls on: a field that comes under the mouse would change in passing.
    if (event->type() == QEvent::Wheel && isField(watched) && verticalScrollBar()->maximum() > 0) {
        event->ignore();
        return true;
    }
    return QScrollArea::eventFilter(watched, event);
}
