#pragma once

#include <QDoubleSpinBox>

/// Understands a number typed or pasted with either decimal sign, whatever the language.
class DecimalSpinBox : public QDoubleSpinBox
{
    Q_OBJECT

public:
    using QDoubleSpinBox::QDoubleSpinBox;

protected:
    QValidator::State validate(QString &input, int &position) const override;
};
