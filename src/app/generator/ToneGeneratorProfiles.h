#pragma once

#include "dialogs/TranslatedPage.h"
#include "schemaeditor/SchemaEditorBase.h"
#include "tones/ToneGeneratorOptions.h"

class QPushButton;

/// Applies profiles to the settings of the tone generator, and stores the settings as profiles.
/// Whatever is done to the profiles is saved at once.
class ToneGeneratorProfiles final
    : public TranslatedPage,
      private SchemaEditorBase<Options::ToneGeneratorOptions, FontStyleComboBox, ToneGeneratorSchemaManager>
{
    Q_OBJECT

public:
    /// The settings outlive the panel.
    ToneGeneratorProfiles(QWidget *parent, Options::ToneGeneratorOptions &settings);

signals:
    /// The settings are about to be stored and must be up to date.
    void aboutToSave();
    /// The settings have changed.
    void profileApplied(bool withResonances);

private:
    void retranslateUi() override;
    void fillSchemeCombo(bool apply) override;
    void applySchema(const Options::ToneGeneratorOptions &profile) override;
    void notifySchemaChanged() override {}
    void updateSchemeControls(bool anySelected, bool canDelete, bool canChangeReadOnly, bool readOnly) override;

    enum Resonances { KeepCurrent, LoadFromProfile, Cancelled };
    Resonances askForResonances();
    void showHeading();

    void OnCbnSelchangeScheme(int row);
    void onClickApplyProfile();
    void OnBnClickedSaveSchemeAs();
    void OnBnClickedReadOnly();
    /// The panel works on a copy of the collection, which this puts back.
    void commit();

    Options::ToneGeneratorOptions &m_settings;
    QPushButton *m_reloadProfileButton;
};
