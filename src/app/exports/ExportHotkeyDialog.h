#pragma once

#include "dialogs/DialogBase.h"

class QCheckBox;

/// Tells which key takes pictures from now on, and whether the mouse cursor shall be in them.
class ExportHotkeyDialog : public DialogBase
{
    Q_OBJECT

public:
    ExportHotkeyDialog(const QString &hotkey, bool captureCursor, QWidget *parent = nullptr);

    bool captureCursor() const;

private:
    QCheckBox *m_captureCursorControl;
};
