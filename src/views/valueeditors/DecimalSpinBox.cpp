#include "valueeditors/DecimalSpinBox.h"

#include <algorithm>
#include <cmath>
#include <optional>

namespace
{
/// What was typed, whether it fits or not.
std::optional<double> typedNumber(QString text, const QString &suffix, const QLocale &locale)
{
    bool isNumber = false;
    const double number = locale.toDouble(text.remove(suffix), &isNumber);
    return isNumber ? std::optional(number) : std::nullopt;
}
} // namespace

QValidator::State DecimalSpinBox::validate(QString &input, int &position) const
{
    for (const char sign : {'.', ','})
        input.replace(sign, locale().decimalPoint());
    const QValidator::State state = QDoubleSpinBox::validate(input, position);
    return state == QValidator::Invalid && typedNumber(input, suffix(), locale()) ? QValidator::Intermediate : state;
}

void DecimalSpinBox::fixup(QString &input) const
{
    const auto number = typedNumber(input, suffix(), locale());
    if (!number)
        return;
    // Where no positive number fits, the minus was left out.
    const double meant = maximum() <= 0 ? std::min(*number, -*number) : *number;
    input = textFromValue(qBound(minimum(), meant, maximum())) + suffix();
}

QValidator::State WholeSpinBox::validate(QString &input, int &position) const
{
    const QValidator::State state = QSpinBox::validate(input, position);
    return state == QValidator::Invalid && typedNumber(input, suffix(), locale()) ? QValidator::Intermediate : state;
}

void WholeSpinBox::fixup(QString &input) const
{
    if (const auto number = typedNumber(input, suffix(), locale()))
        input = textFromValue(int(std::lround(qBound(double(minimum()), *number, double(maximum()))))) + suffix();
}
