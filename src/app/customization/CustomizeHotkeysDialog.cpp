#include "customization/CustomizeHotkeysDialog.h"

#include "core/AppEngine.h"
#include "interfaces/MainApp.h"

CustomizeHotkeysDialog::CustomizeHotkeysDialog(QWidget *parent)
    : HotkeySchemaPage(parent, hotkeySchemas(), "Hotkeys")
    , m_addKeyButton(create<QPushButton>("addKeyButton", QT_TR_NOOP("Add Key")))
    , m_clearKeyButton(create<QPushButton>("clearKeyButton", QT_TR_NOOP("Clear Key")))
{
    m_panel->addSeparator();
    m_panel->addWidget(m_addKeyButton);
    m_panel->addWidget(m_clearKeyButton);
    setUp();
    connect(m_addKeyButton, &QPushButton::clicked, this,
            [this] { m_propertyControl->addKeyToSelected(*schemas().current()); });
    connect(m_clearKeyButton, &QPushButton::clicked, this, &CustomizeHotkeysDialog::clearKey);
    connect(m_propertyControl, &PropertyTree::selected, this, &CustomizeHotkeysDialog::updateButtons);
    updateTexts();
    updateButtons();
}

void CustomizeHotkeysDialog::retranslateUi()
{
    setTitle(tr("Keyboard Shortcuts"));
    showSchemas();
}

void CustomizeHotkeysDialog::updateButtons()
{
    const bool onKey = m_propertyControl->value(m_propertyControl->currentId()).isValid();
    m_addKeyButton->setEnabled(onKey);
    m_clearKeyButton->setEnabled(onKey);
}

void CustomizeHotkeysDialog::onEdited(int id)
{
    HotkeySchema schema = *schemas().current();
    if (m_propertyControl->store(id, schema))
        storeEditedScheme(schema);
}

void CustomizeHotkeysDialog::clearKey()
{
    HotkeySchema schema = *schemas().current();
    if (m_propertyControl->clearSelectedKey(schema))
        storeEditedScheme(schema);
}

void CustomizeHotkeysDialog::commit(const HotkeySchema &schema)
{
    HotkeyTable::current() = schema.table;
    if (MainApp *const application = AppEngine::instance()->getMainApp())
        application->updateProfileMenu();
}
