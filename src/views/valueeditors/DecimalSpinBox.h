#pragma once

#include <QDoubleSpinBox>

/// What is typed or pasted is text until the input ends, and is read as a whole: with either decimal sign, whatever the
/// language, and with its unit, as in "4 kHz". The nearest number that fits takes its place. What is no number gives
/// way to the one that was there.
class DecimalSpinBox : public QDoubleSpinBox
{
    Q_OBJECT

public:
    using QDoubleSpinBox::QDoubleSpinBox;

    double valueFromText(const QString &text) const override;
    void fixup(QString &) const override;

protected:
    QValidator::State validate(QString &input, int &position) const override;
};

/// The same for whole numbers.
class WholeSpinBox : public QSpinBox
{
    Q_OBJECT

public:
    using QSpinBox::QSpinBox;

    void fixup(QString &) const override;

protected:
    int valueFromText(const QString &text) const override;
    QValidator::State validate(QString &input, int &position) const override;
};
