#include "valueeditors/NumericEditWidget.h"

#include "valueeditors/NumericEditButton.h"

#include <QBoxLayout>
#include <QSignalBlocker>

NumericEditWidget::NumericEditWidget(QWidget *parent)
    : QWidget(parent)
    , m_spinBox(new NumericEditSpinBox(this))
    , m_button(new NumericEditButton(this))
{
    auto *layout = new QHBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(0);
    layout->addWidget(m_spinBox);
    layout->addWidget(m_button);
    setFocusProxy(m_spinBox);
    connect(m_spinBox, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &NumericEditWidget::valueChanged);
}

void NumericEditWidget::setup(NumericEditSpinBox::Unit unit, int decimals, bool logarithmic, double min, double max,
                              double value, double step)
{
    setupNumericEdit(m_spinBox, m_button, unit, decimals, logarithmic, min, max, value, step);
}

void NumericEditWidget::setValue(double value)
{
    // The button still hears the spin box.
    const QSignalBlocker blocker(this);
    m_spinBox->setValue(value);
}
