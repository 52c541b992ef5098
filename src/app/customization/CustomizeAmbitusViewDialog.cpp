#include "customization/CustomizeAmbitusViewDialog.h"

#include "colours/CustomUIListener.h"
#include "core/AppEngine.h"
#include "dialogs/DialogBase.h"
#include "schemaeditor/DeletionQuestion.h"

#include <QGroupBox>
#include <QLabel>

using Options::AmbitusData;

CustomizeAmbitusViewDialog::CustomizeAmbitusViewDialog(QWidget *parent)
    : AmbitusDataPage(parent, ambitusDataSchemas(), "AmbitusData")
    , m_hideCategoryLabel(create<QLabel>("m_hideCategoryLabel"))
    , m_isVisibleCheckBox(create<QCheckBox>("isVisibleCheckBox", QT_TR_NOOP("Show in list")))
{
    m_categoryHeadingsSelectable = true;
    m_hideCategoryLabel->setWordWrap(true);
    m_hideCategoryLabel->setAlignment(Qt::AlignTop | Qt::AlignLeft);
    m_panel->addWidget(m_isVisibleCheckBox);
    connect(m_isVisibleCheckBox, &QCheckBox::clicked, this, &CustomizeAmbitusViewDialog::showInList);

    auto *group = create<QGroupBox>("", QT_TR_NOOP("Range"));
    auto *buttons = new QVBoxLayout(group);
    const auto addButton = [&](const char *name, const char *text, auto onClicked) {
        auto *button = create<QPushButton>(name, text);
        buttons->addWidget(button);
        connect(button, &QPushButton::clicked, this, onClicked);
        return button;
    };
    m_addButton = addButton("addButton", QT_TR_NOOP("Add"), [this] { addRange(); });
    m_removeButton = addButton("removeButton", QT_TR_NOOP("Remove"), [this] { removeRange(); });
    m_moveUpButton = addButton("moveUpButton", QT_TR_NOOP("Move up"), [this] { moveRange(-1); });
    m_moveDownButton = addButton("moveDownButton", QT_TR_NOOP("Move down"), [this] { moveRange(1); });
    for (QPushButton *button : {m_moveUpButton, m_moveDownButton})
        button->setProperty(kStepsWithEachClick, true);
    m_panel->addSeparator();
    m_panel->addWidget(group);

    setUp(m_hideCategoryLabel);
    connect(m_propertyControl, &PropertyTree::selected, this, &CustomizeAmbitusViewDialog::updateButtons);
    updateTexts();
}

void CustomizeAmbitusViewDialog::retranslateUi()
{
    setTitle(tr("Fundamental Ranges"));
    m_hideCategoryLabel->setText(tr("Uncheck 'Show in list' to hide this category and all of its contents from the "
                                    "drop-down list on the Staff view."));
    showSchemas();
    // Without a schema, as when the shipped settings are missing, nothing else does it.
    updateButtons();
}

std::string CustomizeAmbitusViewDialog::chosenName() const
{
    return (isCategoryChosen() ? m_combo->currentText() : m_combo->currentData(FontStyleComboBox::NameRole).toString())
        .toStdString();
}

void CustomizeAmbitusViewDialog::onSchemeChosen()
{
    if (isCategoryChosen()) {
        showCategory(true);
        return;
    }
    AmbitusDataPage::onSchemeChosen();
    showCategory(false);
}

void CustomizeAmbitusViewDialog::showCategory(bool isCategory)
{
    // Never both at a time, which would widen the dialog.
    if (isCategory)
        m_propertyControl->hide();
    m_hideCategoryLabel->setVisible(isCategory);
    if (isCategory)
        updateSchemeControls(false, false, false, false);
    else
        m_propertyControl->show();
    m_isVisibleCheckBox->setChecked(!schemas().isHidden(chosenName()));
    updateButtons();
}

void CustomizeAmbitusViewDialog::applySchema(const AmbitusData &schema)
{
    AmbitusDataPage::applySchema(schema);
    m_propertyControl->setSchemaName(QString::fromStdString(schemas().displayName(schemas().currentName())));
    showCategory(isCategoryChosen());
}

void CustomizeAmbitusViewDialog::onEdited(int id)
{
    AmbitusData schema = *schemas().current();
    const bool changesOthers = m_propertyControl->store(id, schema);
    if (storeEditedScheme(schema)) {
        m_propertyControl->setSchemaName(m_combo->currentText().trimmed());
        showCategory(false);
    }
    if (changesOthers)
        showSchemaLater();
}

void CustomizeAmbitusViewDialog::showInList(bool visible)
{
    m_manager.setVisible(chosenName(), visible);
    SetModified();
}

void CustomizeAmbitusViewDialog::updateButtons()
{
    const int range = m_propertyControl->selectedRange();
    const int count = schemas().current() ? int(schemas().current()->ranges.size()) : 0;
    const bool canChange = !isCategoryChosen() && range >= 0;
    m_addButton->setEnabled(schemas().current() && !isCategoryChosen());
    m_removeButton->setEnabled(canChange && count > 1);
    m_moveUpButton->setEnabled(canChange && range > 0);
    m_moveDownButton->setEnabled(canChange && range < count - 1);
}

void CustomizeAmbitusViewDialog::storeRanges(const AmbitusData &schema)
{
    storeEditedScheme(schema);
    showSchema();
}

void CustomizeAmbitusViewDialog::addRange()
{
    AmbitusData schema = *schemas().current();
    // Beside the last one it can be seen, and it has values that fit every type of range.
    AmbitusData::Range range = schema.ranges.empty() ? AmbitusData().ranges.back() : schema.ranges.back();
    range.rename(tr("New range").toStdString());
    range.place = -1;
    schema.ranges.push_back(range);
    storeRanges(schema);
    m_propertyControl->selectNameOf(int(schema.ranges.size()) - 1);
}

void CustomizeAmbitusViewDialog::removeRange()
{
    AmbitusData schema = *schemas().current();
    const int range = m_propertyControl->selectedRange();
    if (!mayDelete(schema.ranges[std::size_t(range)].displayName, this))
        return;
    schema.ranges.erase(schema.ranges.begin() + range);
    storeRanges(schema);
    m_propertyControl->selectRange(std::min(range, int(schema.ranges.size()) - 1));
}

void CustomizeAmbitusViewDialog::moveRange(int offset)
{
    AmbitusData schema = *schemas().current();
    const int range = m_propertyControl->selectedRange();
    std::swap(schema.ranges[std::size_t(range)], schema.ranges[std::size_t(range + offset)]);
    storeRanges(schema);
    m_propertyControl->selectRange(range + offset);
}

void CustomizeAmbitusViewDialog::commit(const AmbitusData &schema)
{
    currentAmbitusData = schema;
    CustomUIListener::notifyAll();
    AppEngine::instance()->requestUpdate(AppEngine::LayOutAgain);
}
