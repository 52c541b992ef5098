#pragma once

#include "dialogs/DialogBase.h"

class QCheckBox;

/// Tells which key takes pictures from now on, and whether the mouse cursor shall be in them.
class ExportHotkeyDialog : public DialogBase
{
    Q_OBJECT

public:
    /// The result when the key is pressed at once, as the text invites to.
    static constexpr int KeyPressed = 2;

    ExportHotkeyDialog(const QString &hotkey, bool captureCursor, QWidget *parent = nullptr);

    bool captureCursor() const;

private:
    QCheckBox *m_captureCursorControl;
};
