/*
 * Builds a column of controls in which a trailing stretch keeps everything packed at the top. The
 * constructor adds its own label, combo box, buttons and check box through the same addWidget that
 * pages use later for theirs, so the order of calls is the order on screen.
 */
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
    : TranslatedPage(parent)
    , schemeListCombo(create<FontStyleComboBox>("schemeListCombo"))
    , renameCopyButton(create<QPushButton>("renameCopyButton", QT_TR_NOOP("Rename / Copy")))
    , deleteButton(create<QPushButton>("deleteButton", QT_TR_NOOP("Delete")))
    , isReadOnlyCheckBox(create<QCheckBox>("isReadOnlyCheckBox", QT_TR_NOOP("Read-only")))
    , m_layout(new QVBoxLayout(this))
{
    setObjectName("profilePanel");
    schemeListCombo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
    schemeListCombo->setMinimumContentsLength(kNameLength);
    auto *label = create<QLabel>("", QT_TR_NOOP("Profile:"));
    label->setBuddy(schemeListCombo);

    m_layout->setContentsMargins(0, 0, 0, 0);
    m_layout->setSpacing(kSpacing);
    // Stays the last item of the layout: addWidget and addSeparator insert at count() - 1, just
    // before it. With the stretch alone, count() is 1 and the first widget lands at index 0.
    m_layout->addStretch();
    for (QWidget *widget :
         std::initializer_list<QWidget *>{label, schemeListCombo, renameCopyButton, deleteButton, isReadOnlyCheckBox})
        addWidget(widget);
    updateTexts();
}

void SchemaPanel::addWidget(QWidget *widget)
{
    // Return in the tree must not press a button.
    for (QPushButton *button : widget->findChildren<QPushButton *>())
        button->setAutoDefault(false);
    // findChildren looks only below the widget, so a widget that is itself a button needs this
    // check.
    if (auto *button = qobject_cast<QPushButton *>(widget))
        button->setAutoDefault(false);
    m_layout->insertWidget(m_layout->count() - 1, widget);
}

void SchemaPanel::addSeparator()
{
    m_layout->insertSpacing(m_layout->count() - 1, 2 * kSpacing);
}
