/*
 * Fills a chooser with the program's profiles under a heading, and looks a chosen one up again by
 * its stored name.
 */
#include "profiles/ProfileList.h"

#include <QCoreApplication>

ProfileList::ProfileList(FontStyleComboBox *combo)
    : SchemaEditorBase(settingsSchemas(), combo)
{
    fillSchemeCombo(false);
    // Inserting above the current item shifts its index, which would otherwise be signalled as a
    // choice.
    const QSignalBlocker blocker(combo);
    combo->insertItem(0, QCoreApplication::translate("ProfileList", "Settings Profiles"));
    combo->setItemData(0, true, FontStyleComboBox::HeadingRole);
}

const SettingsSchema *ProfileList::schemaAtCurrentIndex(const QComboBox *combo)
{
    const QString name = combo->currentData(FontStyleComboBox::NameRole).toString();
    return settingsSchemas().find(name.toStdString());
}
