#pragma once

#include "valueeditors/NumericEditSpinBox.h"

/// A spin box with its slider button.
class NumericEditWidget : public QWidget
{
    Q_OBJECT

public:
    explicit NumericEditWidget(QWidget *parent);

    void setup(NumericEditSpinBox::Unit unit, int decimals, bool logarithmic, double min, double max, double value,
               double step);
    double value() const { return m_spinBox->value(); }
    /// Emits nothing.
    void setValue(double value);
    NumericEditSpinBox *spinBox() const { return m_spinBox; }
    NumericEditButton *button() const { return m_button; }

signals:
    void valueChanged(double value);

private:
    NumericEditSpinBox *m_spinBox;
    NumericEditButton *m_button;
};
