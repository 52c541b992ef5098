#include "optionpages/NavigationOptionsDialog.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "widgets/IconStrip.h"

#include <QCheckBox>
#include <QFormLayout>
#include <QGroupBox>
#include <QLabel>

namespace
{
constexpr int kLockTile = 11;
} // namespace

NavigationOptionsDialog::NavigationOptionsDialog(QWidget *parent)
    : OptionsPage(parent)
{
    QFormLayout *form = addGroup(m_pointerModeGroup);
    m_lockSelection = new QCheckBox(this);
    m_lockSelection->setObjectName("m_lockSelection");
    m_lockSelection->setIcon(iconFromTile(loadIconStrip(":/res/hiresMainframe@2x.png"), kLockTile));
    m_lockSelectionLabel = new QLabel(this);
    form->addRow(m_lockSelection, m_lockSelectionLabel);
    m_enableHover = new QCheckBox(this);
    m_enableHover->setObjectName("m_enableHover");
    m_enableHoverLabel = new QLabel(this);
    form->addRow(m_enableHover, m_enableHoverLabel);

    form = addGroup(m_keyModifiersGroup);
    m_control = addModifier(form);
    m_shift = addModifier(form);
    m_alt = addModifier(form);

    const Options::SorvaneGraphOptions &options = AppEngine::instance()->getOptions();
    m_lockSelection->setChecked(options.lockSelection2);
    m_enableHover->setChecked(options.enableHoverCursor);
    for (QCheckBox *box : {m_lockSelection, m_enableHover})
        connect(box, &QCheckBox::toggled, this, &OptionsPage::SetModified);
    retranslateUi();
}

NavigationOptionsDialog::Modifier NavigationOptionsDialog::addModifier(QFormLayout *form)
{
    const Modifier row{new QLabel(this), new QLabel(this)};
    QFont bold = row.key->font();
    bold.setBold(true);
    row.key->setFont(bold);
    form->addRow(row.key, row.effect);
    return row;
}

void NavigationOptionsDialog::retranslateUi()
{
    setWindowTitle(tr("Pointer & Selection"));
    setHeading(tr("Selection & Pointer Settings"));
    m_pointerModeGroup->setTitle(tr("Pointer Mode"));
    m_lockSelection->setText(tr("Lock Selection"));
    m_lockSelectionLabel->setText(tr("(require Control key to set Selection)"));
    m_enableHover->setText(tr("Enable Hover"));
    m_enableHoverLabel->setText(tr("(show Spectrum at mouse position)"));
    m_keyModifiersGroup->setTitle(tr("Keyboard Modifiers when Clicking"));
    m_control.key->setText(tr("Control"));
    m_control.effect->setText(tr("Set Selection"));
    m_shift.key->setText(tr("Shift"));
    m_shift.effect->setText(tr("Move pointer slowly for more precision"));
    m_alt.key->setText(tr("Alt"));
    m_alt.effect->setText(tr("Reverse snapping"));
}

void NavigationOptionsDialog::OnOK()
{
    Options::SorvaneGraphOptions &options = AppEngine::instance()->getOptions();
    options.lockSelection2 = m_lockSelection->isChecked();
    options.enableHoverCursor = m_enableHover->isChecked();
    options.notifyOptionsChanged();
}
