#pragma once

#include "colourmaps/ColorSchemeCombo.h"
#include "schemaeditor/SchemaEditorBase.h"

/// Lets the user choose a colour map for some purpose, without editing any. A member of the page that shows the combo;
/// its copy of the collection keeps what was chosen, and is never written back.
class ColorSchemeComboModel : public QObject, public SchemaEditorBase<ColorGradientModel, ColorSchemeCombo>
{
    Q_OBJECT

public:
    ColorSchemeComboModel();

    /// Lists the maps and selects the named one, or the program's current one when there is none of that name.
    void attachCombo(ColorSchemeCombo *combo, const std::string &name);
    /// Takes the names of another language.
    void retranslate();
    const std::string &chosenName() const { return schemas().currentName(); }

signals:
    /// By the user.
    void currentSchemeChanged();

protected:
    void notifySchemaChanged() override {}
    void applySchema(const ColorGradientModel &) override { emit currentSchemeChanged(); }
};
