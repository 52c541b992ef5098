#pragma once

#include "valueeditors/ToolTipLabel.h"

#include <QSlider>

/// A slider that goes where one clicks, and shows its value above the handle while the user drags it.
class QNSlider : public QSlider
{
    Q_OBJECT

public:
    explicit QNSlider(QWidget *parent);

    void setLabelText(const QString &text) { m_label.setTipText(text); }

signals:
    /// Asks the owner for setLabelText: when a drag starts and at every change of the value.
    void updateLabel();

protected:
    bool event(QEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    /// Menus of the surroundings don't open here; disabled sliders have theirs too.
    void contextMenuEvent(QContextMenuEvent *event) override;
    QRect handleRect() const;

private:
    void slotSliderPressed();
    void slotUpdatePosition();

    ToolTipLabel m_label;
};

/// Between 0 and 1, for sliders that start at 0.
float sliderFraction(const QAbstractSlider *slider);
void setSliderFraction(QAbstractSlider *slider, float fraction);
