#pragma once

#include <QToolButton>

/// A narrow button beside an input field, as high as the field. It shows nothing but an arrow pointing down.
class ArrowButton : public QToolButton
{
    Q_OBJECT

public:
    explicit ArrowButton(QWidget *parent);

    QSize sizeHint() const override;
    QSize minimumSizeHint() const override { return sizeHint(); }

protected:
    void paintEvent(QPaintEvent *event) override;
};
