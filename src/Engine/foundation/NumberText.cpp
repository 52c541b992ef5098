/*
 * Formats numbers in the user's locale; the short form trims the fixed one.
 */
#include "foundation/NumberText.h"

#include <QLocale>

#include <cmath>

QString numberText(double value, int decimals)
{
    QLocale locale;
    locale.setNumberOptions(QLocale::OmitGroupSeparator);
    // No "-0.0"
    const bool isZero = std::abs(value) * std::pow(10.0, decimals) < 0.5;
    // At one decimal, -0.04 scales to 0.4, below 0.5, and prints as zero without a sign.
    return locale.toString(isZero ? 0.0 : value, 'f', decimals);
}

QString shortNumberText(double value, int maxDecimals)
{
    QString text = numberText(value, maxDecimals);
    // Whole numbers must keep their zeros: 100 would become 1.
    if (maxDecimals == 0)
        return text;
    while (text.endsWith('0'))
        text.chop(1);
    if (!text.back().isDigit())
        text.chop(1);
    return text;
}
