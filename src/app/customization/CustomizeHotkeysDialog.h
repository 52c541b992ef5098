#pragma once

#include "commands/HotkeySchema.h"
#include "customization/CustomizeHotkeysCtrl.h"
#include "customization/SchemaTreePage.h"

using HotkeySchemaPage = SchemaTreePage<HotkeySchema, CustomizeHotkeysCtrl>;

/// The options page of the keyboard shortcuts.
class CustomizeHotkeysDialog : public HotkeySchemaPage
{
    Q_OBJECT

public:
    explicit CustomizeHotkeysDialog(QWidget *parent);

protected:
    void retranslateUi() override;
    void onEdited(int id) override;
    void commit(const HotkeySchema &schema) override;

private:
    void clearKey();
    void updateButtons();

    QPushButton *m_addKeyButton;
    QPushButton *m_clearKeyButton;
};
