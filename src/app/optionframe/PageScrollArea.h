#pragma once

#include <QScrollArea>

/// Scrolls a page of a dialog that is larger than the screen: high resolutions and large fonts make such pages.
class PageScrollArea final : public QScrollArea
{
public:
    PageScrollArea(QWidget *page, QWidget *parent);

    /// The whole page.
    QSize sizeHint() const override;

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;
};
