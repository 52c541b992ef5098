#include "valueeditors/DecimalSpinBox.h"

QValidator::State DecimalSpinBox::validate(QString &input, int &position) const
{
    for (const char sign : {'.', ','})
        input.replace(sign, locale().decimalPoint());
    return QDoubleSpinBox::validate(input, position);
}
