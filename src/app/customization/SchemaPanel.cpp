#include "customization/SchemaPanel.h"

#include "schemaeditor/FontStyleComboBox.h"

#include <QBoxLayout>
#include <QCheckBox>
#include <QLabel>
#include <QPushButton>

namespace
{
constexpr int kSpacing = 8;
/// Characters of the longest usual name.
constexpr int kNameLength = 18;
} // namespace

SchemaPanel::SchemaPanel(QWidget *parent)
    : QWidget(parent)
    , schemeListCombo(new FontStyleComboBox(this))
    , renameCopyButton(new QPushButton(this))
    , deleteButton(new QPushButton(this))
    , isReadOnlyCheckBox(new QCheckBox(this))
    , m_layout(new QVBoxLayout(this))
    , m_label(new QLabel(this))
{
    setObjectName("profilePanel");
    schemeListCombo->setObjectName("schemeListCombo");
    renameCopyButton->setObjectName("renameCopyButton");
    deleteButton->setObjectName("deleteButton");
    isReadOnlyCheckBox->setObjectName("isReadOnlyCheckBox");
    schemeListCombo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
    schemeListCombo->setMinimumContentsLength(kNameLength);
    m_label->setBuddy(schemeListCombo);

    m_layout->setContentsMargins(0, 0, 0, 0);
    m_layout->setSpacing(kSpacing);
    m_layout->addStretch();
    for (QWidget *widget : {static_cast<QWidget *>(m_label), static_cast<QWidget *>(schemeListCombo),
                            static_cast<QWidget *>(renameCopyButton), static_cast<QWidget *>(deleteButton),
                            static_cast<QWidget *>(isReadOnlyCheckBox)})
        addWidget(widget);
}

void SchemaPanel::addWidget(QWidget *widget)
{
    // Return in the tree must not press a button.
    for (QPushButton *button : widget->findChildren<QPushButton *>())
        button->setAutoDefault(false);
    if (auto *button = qobject_cast<QPushButton *>(widget))
        button->setAutoDefault(false);
    m_layout->insertWidget(m_layout->count() - 1, widget);
}

void SchemaPanel::addSeparator()
{
    m_layout->insertSpacing(m_layout->count() - 1, 2 * kSpacing);
}

void SchemaPanel::retranslateUi()
{
    m_label->setText(tr("Profile:"));
    renameCopyButton->setText(tr("Rename / Copy"));
    deleteButton->setText(tr("Delete"));
    isReadOnlyCheckBox->setText(tr("Read-only"));
}
