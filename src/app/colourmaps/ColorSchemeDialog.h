#pragma once

#include "colourmaps/ColorSchemeCombo.h"
#include "optionframe/OptionsPage.h"
#include "schemaeditor/SchemaEditorBase.h"

class ColorGradientEditor;
class ColorSchemeSettingsPage;
class CustomizeLinkedColorsCtrl;
class QTabWidget;

/// The options page of the colour maps. The spectrogram shows every edit at once; the collection follows when the page
/// applies its changes.
class ColorSchemeDialog : public OptionsPage, public SchemaEditorBase<ColorGradientModel, ColorSchemeCombo>
{
    Q_OBJECT

public:
    explicit ColorSchemeDialog(QWidget *parent);

    void OnOK() override;
    bool OnKillActive() override;

protected:
    void retranslateUi() override;
    void notifySchemaChanged() override;
    void applySchema(const ColorGradientModel &schema) override;

    void showEvent(QShowEvent *event) override;

private:
    QWidget *createSchemaGroup();
    void storeMap();
    void showLevels();
    void showLinkedColours();

    ColorGradientEditor *m_colorGradientEditor;
    QTabWidget *m_tabWidget;
    ColorSchemeSettingsPage *m_settings;
    CustomizeLinkedColorsCtrl *m_linkedColors;
};
