#include "customization/CustomizeFontsAndColorsDialog.h"

#include "colours/CustomUIListener.h"
#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"

CustomizeFontsAndColorsDialog::CustomizeFontsAndColorsDialog(QWidget *parent)
    : FontAndColorSchemaPage(parent, fontAndColorSchemas(), "FontsAndColors")
{
    setUp();
    updateTexts();
}

void CustomizeFontsAndColorsDialog::retranslateUi()
{
    setTitle(tr("Fonts and Colors"));
    showSchemas();
}

void CustomizeFontsAndColorsDialog::onEdited(int id)
{
    FontAndColorSchema schema = *schemas().current();
    m_propertyControl->store(id, schema);
    storeEditedScheme(schema);
}

void CustomizeFontsAndColorsDialog::setColor(int entry, quint32 packed)
{
    if (!schemas().current())
        return;
    FontAndColorSchema schema = *schemas().current();
    schema.colors.setColor(entry, packed);
    storeEditedScheme(schema);
    applySchema(schema);
    applyChanges(); // the colour was confirmed in a dialog of its own
}

void CustomizeFontsAndColorsDialog::commit(const FontAndColorSchema &schema)
{
    AppEngine &engine = *AppEngine::instance();
    ColorTable::applyToCurrent(schema.colors, engine.getOptions().spectrumColorMap.linkedColors);
    FontTable::current() = schema.fonts;
    CustomUIListener::notifyAll();
    engine.requestUpdate(AppEngine::LayOutAgain);
}
