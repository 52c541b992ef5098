#pragma once

#include <QDoubleSpinBox>

/// Understands a number typed or pasted with either decimal sign, whatever the language. One that doesn't fit may be
/// typed to its end, and the nearest that fits takes its place: the toolkit refuses single digits, and 220 becomes 22.
class DecimalSpinBox : public QDoubleSpinBox
{
    Q_OBJECT

public:
    using QDoubleSpinBox::QDoubleSpinBox;

    void fixup(QString &input) const override;

protected:
    QValidator::State validate(QString &input, int &position) const override;
};

/// The same for whole numbers.
class WholeSpinBox : public QSpinBox
{
    Q_OBJECT

public:
    using QSpinBox::QSpinBox;

    void fixup(QString &input) const override;

protected:
    QValidator::State validate(QString &input, int &position) const override;
};
