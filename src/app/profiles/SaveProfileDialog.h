#pragma once

#include "dialogs/DialogBase.h"
#include "schemaeditor/SchemaEditorBase.h"
#include "schemas/SettingsSchema.h"

class SettingsPartList;

/// Stores the present settings as a profile: a new one, or one that exists already.
class SaveProfileDialog : public DialogBase,
                          public SchemaEditorBase<SettingsSchema, FontStyleComboBox, SettingsSchemaManager>
{
    Q_OBJECT

public:
    explicit SaveProfileDialog(QWidget *parent);

    /// After exec: the profile was stored without settings, to go on with it in the profile manager.
    bool advancedRequested() const { return m_advancedRequested; }

protected:
    void notifySchemaChanged() override {}
    void applySchema(const SettingsSchema &schema) override;

private:
    void onProfileChosen();
    void keepNameFilled(const QString &text);
    QString defaultName() const;
    /// The user's own profile of that name; null where the name is free or protected.
    const SettingsSchema *replaceable(const std::string &name) const;
    /// Makes the named profile current, which is a new one where the name is free or protected.
    void storeProfile();
    void writeSettings();
    void goToManager();

    SettingsPartList *m_properties;
    bool m_advancedRequested = false;
};
