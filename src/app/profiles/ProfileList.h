#pragma once

#include "schemaeditor/SchemaEditorBase.h"
#include "schemas/SettingsSchema.h"

/// Fills a chooser with the settings profiles, below a caption. Needed only while it fills; the items stay.
class ProfileList : public SchemaEditorBase<SettingsSchema, FontStyleComboBox, SettingsSchemaManager>
{
public:
    explicit ProfileList(FontStyleComboBox *combo);

    /// The profile that was chosen, in the program's collection. Null for a heading, and when it was deleted since.
    static const SettingsSchema *schemaAtCurrentIndex(const QComboBox *combo);

private:
    // The chooser is an action, not a state: choosing happens in the main window.
    void notifySchemaChanged() override {}
    void applySchema(const SettingsSchema &) override {}
};
