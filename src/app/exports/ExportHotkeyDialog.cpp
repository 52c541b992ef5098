/*
 * Shows the hotkey together with a checkbox for the mouse cursor. Nothing is stored here: the
 * caller passes the current setting in and reads captureCursor() when exec() has returned.
 */
#include "exports/ExportHotkeyDialog.h"

#include "widgets/Named.h"

#include <QCheckBox>
#include <QLabel>
#include <QVBoxLayout>

ExportHotkeyDialog::ExportHotkeyDialog(const QString &hotkey, bool captureCursor, QWidget *parent)
    : DialogBase("ExportHotkeyDialog", parent)
    , m_captureCursorControl(
          named(new QCheckBox(tr("include mouse cursor in capture"), this), "m_captureCursorControl"))
{
    setWindowTitle(tr("Export with Hotkey"));
    m_captureCursorControl->setChecked(captureCursor);

    const QString text =
        tr("Your settings have been saved.\nYou can now press (%1) whenever you want to capture a new image.");
    auto *layout = new QVBoxLayout(this);
    layout->addWidget(new QLabel(text.arg(hotkey), this));
    layout->addWidget(m_captureCursorControl);
    layout->addWidget(createButtons(QDialogButtonBox::Ok));
    // The layout keeps the dialog at its size hint, so the user cannot resize it.
    layout->setSizeConstraint(QLayout::SetFixedSize);
}

// Can still be asked after the dialog was closed, as the checkbox lives as long as the dialog
// object.
bool ExportHotkeyDialog::captureCursor() const
{
    return m_captureCursorControl->isChecked();
}
