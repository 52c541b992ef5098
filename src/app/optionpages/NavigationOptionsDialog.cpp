/*
 * Shows two pointer settings as check boxes, along with a fixed list of modifier keys and their
 * effects. The constructor loads the boxes from the application options, and a toggle merely marks
 * the page as modified. The options change in OnOK, which writes both values and then notifies the
 * listeners.
 */
#include "optionpages/NavigationOptionsDialog.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "widgets/IconStrip.h"

#include <QCheckBox>
#include <QFormLayout>
#include <QLabel>

namespace
{
// Position of the lock picture within the icon strip.
constexpr int kLockTile = 11;
} // namespace

NavigationOptionsDialog::NavigationOptionsDialog(QWidget *parent)
    : OptionsPage(parent)
{
    QFormLayout *form = addGroup(QT_TR_NOOP("Pointer Mode"));
    m_lockSelection = create<QCheckBox>("m_lockSelection", QT_TR_NOOP("Lock Selection"));
    m_lockSelection->setIcon(iconFromTile(loadIconStrip(":/res/hiresMainframe@2x.png"), kLockTile));
    form->addRow(m_lockSelection, create<QLabel>("", QT_TR_NOOP("(require Control key to set Selection)")));
    m_enableHover = create<QCheckBox>("m_enableHover", QT_TR_NOOP("Enable Hover"));
    form->addRow(m_enableHover, create<QLabel>("", QT_TR_NOOP("(show Spectrum at mouse position)")));

    form = addGroup(QT_TR_NOOP("Keyboard Modifiers when Clicking"));
    addModifier(form, QT_TR_NOOP("Control"), QT_TR_NOOP("Set Selection"));
    addModifier(form, QT_TR_NOOP("Shift"), QT_TR_NOOP("Move pointer slowly for more precision"));
    addModifier(form, QT_TR_NOOP("Alt"), QT_TR_NOOP("Reverse snapping"));

    const Options::SorvaneGraphOptions &options = AppEngine::instance()->getOptions();
    // The stored values are set before the signals are connected, so loading them does not mark
    // the page as modified.
    m_lockSelection->setChecked(options.lockSelection2);
    m_enableHover->setChecked(options.enableHoverCursor);
    for (QCheckBox *box : {m_lockSelection, m_enableHover})
        connect(box, &QCheckBox::toggled, this, &OptionsPage::SetModified);
    updateTexts();
}

// Adds a row of plain text, the key in bold and its effect beside it. Nothing here can be edited,
// so the labels get no object names and no members.
void NavigationOptionsDialog::addModifier(QFormLayout *form, const char *key, const char *effect)
{
    auto *label = create<QLabel>("", key);
    QFont bold = label->font();
    bold.setBold(true);
    label->setFont(bold);
    form->addRow(label, create<QLabel>("", effect));
}

void NavigationOptionsDialog::retranslateUi()
{
    setTitle(tr("Pointer & Selection"), tr("Selection & Pointer Settings"));
}

void NavigationOptionsDialog::OnOK()
{
    // Both values are written before the notification, so listeners see them together.
    Options::SorvaneGraphOptions &options = AppEngine::instance()->getOptions();
    options.lockSelection2 = m_lockSelection->isChecked();
    options.enableHoverCursor = m_enableHover->isChecked();
    options.notifyOptionsChanged();
}
