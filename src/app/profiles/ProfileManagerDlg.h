/*
 * Declares a dialog that joins a Qt window with the shared schema editing of SchemaEditorBase. The
 * base calls the protected overrides when the choice in the list changes, and the private
 * functions answer the dialog's own controls.
 */
#pragma once

#include "dialogs/DialogBase.h"
#include "schemaeditor/SchemaEditorBase.h"
#include "schemas/SettingsSchema.h"

class ClickableLabel;
class KeyEdit;
class QLineEdit;
class QPlainTextEdit;
class QPushButton;
class SettingsPartList;

/// Manages the settings profiles. All edits stay: the program takes them over when the dialog closes, in whatever way.
class ProfileManagerDlg : public DialogBase,
                          public SchemaEditorBase<SettingsSchema, FontStyleComboBox, SettingsSchemaManager>
{
    Q_OBJECT

public:
    explicit ProfileManagerDlg(QWidget *parent);

protected:
    // Nothing to announce when another profile is merely shown; activateProfile applies one on
    // request.
    void notifySchemaChanged() override {}
    void applySchema(const SettingsSchema &schema) override;
    void onNoSchemaSelected() override;
    // canDelete is not used: the override decides by editable().
    void updateSchemeControls(bool anySelected, bool canDelete, bool canChangeReadOnly, bool readOnly) override;
    void done(int result) override;

private:
    QWidget *createChooser();
    QWidget *createProfileGroup();
    QWidget *createFileButtons();
    QPushButton *addButton(const char *name, const QString &text, const QString &toolTip,
                           void (ProfileManagerDlg::*onClicked)());

    /// The profile shown, when it may be changed; else null.
    SettingsSchema *editable();
    void activateProfile();
    void createProfile();
    void renameOrCopy();
    void deleteProfile();
    void writeSettings();
    void importFile();
    void exportFile();
    void clearKey();
    void assignKey();
    void showKey();
    void storeCategory();
    void storeDescription();
    void showAutomaticCategory();

    // The controls below are created by the three create functions, before the list is first
    // filled, and belong to their Qt parents. They are not initialized here, so nothing may use
    // them earlier.
    QPushButton *m_activateProfileButton;

    QLineEdit *m_profileName;
    QLineEdit *m_categoryCtrl;
    QPlainTextEdit *m_descriptionCtrl;
    KeyEdit *m_hotkey;
    QPushButton *m_clearKeyButton;
    SettingsPartList *m_properties;
    ClickableLabel *m_checkTypesAll;
    ClickableLabel *m_checkTypesNone;
    QPushButton *m_writeSettingsButton;

    QPushButton *m_exportButton;
};
