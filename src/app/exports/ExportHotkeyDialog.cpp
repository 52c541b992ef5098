#include "exports/ExportHotkeyDialog.h"

#include <QCheckBox>
#include <QLabel>
#include <QVBoxLayout>

ExportHotkeyDialog::ExportHotkeyDialog(const QString &hotkey, bool captureCursor, QWidget *parent)
    : DialogBase("ExportHotkeyDialog", parent)
    , m_hotkey(hotkey)
    , m_label(new QLabel(this))
    , m_captureCursorControl(new QCheckBox(this))
{
    m_label->setObjectName("label");
    m_captureCursorControl->setObjectName("m_captureCursorControl");
    m_captureCursorControl->setChecked(captureCursor);

    auto *layout = new QVBoxLayout(this);
    layout->addWidget(m_label);
    layout->addWidget(m_captureCursorControl);
    layout->addWidget(createButtons(QDialogButtonBox::Ok));
    layout->setSizeConstraint(QLayout::SetFixedSize);
    retranslateUi();
}

void ExportHotkeyDialog::retranslateUi()
{
    setWindowTitle(tr("Export with Hotkey"));
    m_label->setText(
        tr("Your settings have been saved.\nYou can now press (%1) whenever you want to capture a new image.")
            .arg(m_hotkey));
    m_captureCursorControl->setText(tr("include mouse cursor in capture"));
}

bool ExportHotkeyDialog::captureCursor() const
{
    return m_captureCursorControl->isChecked();
}
