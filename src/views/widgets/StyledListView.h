#pragma once

#include <QListWidget>

/// A list that style sheets can name by its class.
class StyledListView : public QListWidget
{
    Q_OBJECT

public:
    using QListWidget::QListWidget;
};
