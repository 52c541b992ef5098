#pragma once

#include "commands/HotkeySchema.h"
#include "customization/SchemaTreePage.h"

class CustomizeHotkeysCtrl;

using HotkeySchemaPage = SchemaTreePage<HotkeySchema>;

/// The options page of the keyboard shortcuts.
class CustomizeHotkeysDialog : public HotkeySchemaPage
{
    Q_OBJECT

public:
    explicit CustomizeHotkeysDialog(QWidget *parent);

protected:
    void retranslateUi() override;
    void applySchema(const HotkeySchema &schema) override;
    void onEdited(int id) override;
    void commit(const HotkeySchema &schema) override;

private:
    void clearKey();
    void updateButtons();

    CustomizeHotkeysCtrl *m_propertyControl;
    QPushButton *m_addKeyButton;
    QPushButton *m_clearKeyButton;
};
