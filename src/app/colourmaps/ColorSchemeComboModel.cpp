#include "colourmaps/ColorSchemeComboModel.h"

ColorSchemeComboModel::ColorSchemeComboModel()
    : SchemaEditorBase(colorGradientSchemas())
{
}

void ColorSchemeComboModel::attachCombo(ColorSchemeCombo *combo, const std::string &name)
{
    setSchemeCombo(combo);
    m_manager.setCurrent(name);
    combo->setCollection(&m_manager);
    fillSchemeCombo(true);
    connect(combo, qOverload<int>(&QComboBox::currentIndexChanged), this, [this] { onComboSelectionChanged(false); });
}

void ColorSchemeComboModel::retranslate()
{
    m_manager.retranslate(colorGradientSchemas());
    fillSchemeCombo(false);
}
