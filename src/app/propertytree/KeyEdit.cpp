/*
 * Catches one key press with its modifiers instead of editing text. Accepting ShortcutOverride
 * makes Qt deliver the key as a KeyPress rather than trigger a shortcut of the program; take then
 * stores it and announces finished.
 */
#include "propertytree/KeyEdit.h"

#include <QKeyEvent>

namespace
{
// Keys that make no shortcut alone: take ignores them and goes on waiting.
bool isModifier(int key)
{
    switch (key) {
    case 0:
    case Qt::Key_unknown:
    case Qt::Key_Shift:
    case Qt::Key_Control:
    case Qt::Key_Alt:
    case Qt::Key_AltGr:
    case Qt::Key_Meta:
    case Qt::Key_Super_L:
    case Qt::Key_Super_R:
        return true;
    default:
        return false;
    }
}

/// Shift that made the character, as in "!", is no part of the shortcut.
bool shiftCounts(const QString &text)
{
    // Shift+1 with the text "!" loses Shift, while "A" keeps it. Ctrl+Shift+A keeps it too, as its
    // control character isn't printable.
    return text.isEmpty() || !text[0].isPrint() || text[0].isLetterOrNumber() || text[0].isSpace();
}
} // namespace

KeyEdit::KeyEdit(QWidget *parent)
    : QLineEdit(parent)
{
    setReadOnly(true);
    setAttribute(Qt::WA_InputMethodEnabled, false);
    setPlaceholderText(tr("Press the new keys"));
}

bool KeyEdit::event(QEvent *event)
{
    switch (event->type()) {
    case QEvent::ShortcutOverride:
        event->accept();
        return true;
    case QEvent::KeyPress:
        // Here rather than in keyPressEvent, which Tab does not reach.
        take(static_cast<const QKeyEvent &>(*event));
        event->accept();
        return true;
    case QEvent::KeyRelease:
        event->accept();
        return true;
    default:
        return QLineEdit::event(event);
    }
}

void KeyEdit::take(const QKeyEvent &event)
{
    if (isModifier(event.key()) || event.isAutoRepeat())
        return;
    Qt::KeyboardModifiers modifiers = event.modifiers() & ~(Qt::KeypadModifier | Qt::GroupSwitchModifier);
    if (!shiftCounts(event.text()))
        modifiers &= ~Qt::ShiftModifier;
    // Qt reports Shift+Tab as Backtab.
    const int key = event.key() == Qt::Key_Backtab ? int(Qt::Key_Tab) : event.key();
    // Plain Escape leaves m_keys alone but still finishes; Shift+Escape is a shortcut like others.
    if (key != Qt::Key_Escape || modifiers)
        m_keys = QKeySequence(key | int(modifiers));
    QMetaObject::invokeMethod(this, &KeyEdit::finished, Qt::QueuedConnection);
}
