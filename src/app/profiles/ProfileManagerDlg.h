#pragma once

#include "dialogs/DialogBase.h"
#include "schemaeditor/SchemaEditorBase.h"
#include "schemas/SettingsSchema.h"

class ClickableLabel;
class KeyEdit;
class QCheckBox;
class QGroupBox;
class QLabel;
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
    void retranslateUi() override;
    void notifySchemaChanged() override {}
    void applySchema(const SettingsSchema &schema) override;
    void onNoSchemaSelected() override;
    void updateSchemeControls(bool anySelected, bool canDelete, bool canChangeReadOnly, bool readOnly) override;
    void done(int result) override;

private:
    QWidget *createChooser();
    QWidget *createProfileGroup();
    QWidget *createFileButtons();
    QPushButton *addButton(const char *name, void (ProfileManagerDlg::*onClicked)());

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

    QLabel *m_profilesLabel;
    FontStyleComboBox *m_schemeList;
    QPushButton *m_activateProfileButton;
    QPushButton *m_createSchemeButton;
    QPushButton *m_saveSchemeButton;
    QPushButton *m_deleteSchemeButton;
    QCheckBox *m_isReadOnly;

    QGroupBox *m_profileGroup;
    QLabel *m_nameLabel;
    QLineEdit *m_profileName;
    QLabel *m_categoryLabel;
    QLineEdit *m_categoryCtrl;
    QLabel *m_descriptionLabel;
    QPlainTextEdit *m_descriptionCtrl;
    QLabel *m_shortcutLabel;
    KeyEdit *m_hotkey;
    QPushButton *m_clearKeyButton;
    QLabel *m_partsLabel;
    SettingsPartList *m_properties;
    QLabel *m_checkLabel;
    ClickableLabel *m_checkTypesAll;
    ClickableLabel *m_checkTypesNone;
    QPushButton *m_writeSettingsButton;

    QPushButton *m_importButton;
    QPushButton *m_exportButton;
};
