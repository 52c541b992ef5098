#include "valueeditors/DecimalSpinBox.h"

#include <QRegularExpression>

#include <algorithm>
#include <cmath>
#include <optional>

namespace
{
/// Units that are understood beside the one shown. In lower case.
struct OtherUnit {
    const char *shown;
    const char *typed;
    double factor;
};
constexpr OtherUnit kOtherUnits[] = {{"hz", "k", 1000},  {"hz", "khz", 1000},  {"s", "ms", 0.001}, {"ms", "s", 1000},
                                     {"hz", "hertz", 1}, {"cent", "cents", 1}, {"db", "dbfs", 1}};

/// What a number in the typed unit is multiplied with. 0: no unit for this field.
double factorOf(const QString &typed, const QString &shown)
{
    for (const OtherUnit &unit : kOtherUnits) {
        if (shown == unit.shown && typed == unit.typed)
            return unit.factor;
    }
    return typed.isEmpty() || shown.startsWith(typed) ? 1 : 0;
}

/// In the unit shown, whether it fits or not.
template <class SpinBox>
std::optional<double> numberIn(const SpinBox &box, QString text)
{
    static const QRegularExpression numberAndUnit("^(.*?)\\s*([^\\d\\s.,+-]*)\\s*$");
    static const QRegularExpression blanks("(?<!\\d)\\s+|\\s(?=\\d{3}(?!\\d))");
    // What was typed stands before it, also the end of a longer name: "50s cent".
    const QString shown = box.suffix().trimmed().toLower();
    const bool hasUnit = text.endsWith(box.suffix());
    if (hasUnit)
        text.chop(box.suffix().size());
    const auto match = numberAndUnit.match(text.toLower());
    QString number = match.captured(1).remove(blanks);
    double factor = factorOf(match.captured(2), shown);
    if (hasUnit && factor == 0)
        factor = factorOf(shown + match.captured(2), shown);
    bool isNumber = false;
    // "5,000" is a thousand times as much in English as in German, unless that can't be meant.
    const double grouped = box.locale().toDouble(number, &isNumber) * factor;
    if (isNumber && factor != 0 && !number.startsWith('0') && box.minimum() <= grouped && grouped <= box.maximum())
        return grouped;
    const double plain = number.replace(',', '.').toDouble(&isNumber) * factor;
    return isNumber && factor != 0 ? std::optional(plain) : std::nullopt;
}

template <class SpinBox>
double fittingNumber(const SpinBox &box, const QString &text)
{
    const double number = numberIn(box, text).value_or(box.value());
    // Where no positive number fits, the minus was left out.
    const double meant = box.maximum() <= 0 ? std::min(number, -number) : number;
    return std::clamp<double>(meant, box.minimum(), box.maximum());
}

/// Anything may be typed: a key that was left out would let the rest count, as the 3 of "C3".
template <class SpinBox>
QValidator::State stateOf(const SpinBox &box, const QString &text)
{
    return numberIn(box, text) ? QValidator::Acceptable : QValidator::Intermediate;
}
} // namespace

double DecimalSpinBox::valueFromText(const QString &text) const
{
    return QString::number(fittingNumber(*this, text), 'f', decimals()).toDouble();
}

void DecimalSpinBox::fixup(QString &) const
{
    // The toolkit would leave out signs until a number remains.
}

QValidator::State DecimalSpinBox::validate(QString &input, int &) const
{
    return stateOf(*this, input);
}

int WholeSpinBox::valueFromText(const QString &text) const
{
    return static_cast<int>(std::lround(fittingNumber(*this, text)));
}

void WholeSpinBox::fixup(QString &) const
{
    // As above.
}

QValidator::State WholeSpinBox::validate(QString &input, int &) const
{
    return stateOf(*this, input);
}
