#pragma once

#include "notes/LinLogConverter.h"
#include "widgets/ArrowButton.h"

class QSlider;

/// Pops up a slider while the mouse button is held on it; dragging changes the value. Alone it works in plain values.
/// Paired with a spin box by setupNumericEdit, it works in steps of that box.
class NumericEditButton : public ArrowButton
{
    Q_OBJECT

public:
    explicit NumericEditButton(QWidget *parent);

    /// To be chosen before the range. A logarithmic slider delivers two significant digits.
    void setLogarithmic(bool on) { m_logarithmic = on; }
    bool isLogarithmic() const { return m_logarithmic; }
    void setRange(double min, double max);
    bool isSliderVisible() const;

public slots:
    /// Emits nothing.
    void setValue(double value);

signals:
    /// Only while the user drags.
    void valueChanged(double value);

protected:
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void hideEvent(QHideEvent *) override { closeSliderPopup(); }

private:
    void showSliderPopup(const QPoint &pointer);
    void closeSliderPopup();
    /// The way of the handle in pixels.
    int sliderSpan() const;
    double sliderValue() const;

    QSlider *m_slider;
    bool m_logarithmic = false;
    LinLogConverter m_scale; ///< of the logarithmic slider
    int m_pressX = 0;        ///< global
    int m_lastX = 0;
    int m_pressPosition = 0; ///< of the handle, within the span
};
