#pragma once

#include <QToolButton>

/// A button without frame that is only its icon, darker while pressed.
class CircularButton : public QToolButton
{
    Q_OBJECT

public:
    using QToolButton::QToolButton;

protected:
    void paintEvent(QPaintEvent *event) override;
};
