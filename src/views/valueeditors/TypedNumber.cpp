#include "valueeditors/TypedNumber.h"

#include "widgets/QDateTimeEdit2.h"

#include <QKeyEvent>

void takeTypedNumber(const QWidget &window, const QKeyEvent &key)
{
    auto *time = qobject_cast<QDateTimeEdit2 *>(window.focusWidget());
    // "Replace with silence" acts on the typed times.
    const bool mutes =
        time && key.key() == Qt::Key_Delete && key.modifiers() == (Qt::ControlModifier | Qt::ShiftModifier);
    // A modifier alone may lead to a key of the field, such as "Paste", and with one, these delete a word.
    const bool isOfField = (key.key() >= Qt::Key_Shift && key.key() <= Qt::Key_Alt) || key.key() == Qt::Key_Backspace ||
                           key.key() == Qt::Key_Delete;
    const bool endsInput = (key.modifiers() & (Qt::ControlModifier | Qt::AltModifier)) || key.key() == Qt::Key_Return ||
                           key.key() == Qt::Key_Enter || (key.key() >= Qt::Key_F1 && key.key() <= Qt::Key_F35);
    if ((isOfField && !mutes) || !endsInput)
        return;
    if (time)
        time->readText();
    else if (auto *number = qobject_cast<QAbstractSpinBox *>(window.focusWidget()))
        number->interpretText();
}
