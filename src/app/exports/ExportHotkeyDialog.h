#pragma once

#include "dialogs/DialogBase.h"

class QCheckBox;
class QLabel;

/// Tells which key takes pictures from now on, and whether the mouse cursor shall be in them.
class ExportHotkeyDialog : public DialogBase
{
    Q_OBJECT

public:
    ExportHotkeyDialog(const QString &hotkey, bool captureCursor, QWidget *parent = nullptr);

    bool captureCursor() const;

protected:
    void retranslateUi() override;

private:
    QString m_hotkey;
    QLabel *m_label;
    QCheckBox *m_captureCursorControl;
};
