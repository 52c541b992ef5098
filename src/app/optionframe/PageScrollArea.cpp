#include "optionframe/PageScrollArea.h"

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
}

QSize PageScrollArea::sizeHint() const
{
    // Fonts and their sizes come with the style.
    widget()->ensurePolished();
    return widget()->sizeHint();
}
