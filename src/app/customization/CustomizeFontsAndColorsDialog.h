#pragma once

#include "colours/FontAndColorSchema.h"
#include "customization/CustomizeFontsAndColorsCtrl.h"
#include "customization/SchemaTreePage.h"

using FontAndColorSchemaPage = SchemaTreePage<FontAndColorSchema, CustomizeFontsAndColorsCtrl>;

/// The options page of the interface's fonts and colours.
class CustomizeFontsAndColorsDialog : public FontAndColorSchemaPage
{
    Q_OBJECT

public:
    explicit CustomizeFontsAndColorsDialog(QWidget *parent);

    /// For colours that are chosen on other pages: changes an entry of the schema that is edited here.
    void setColor(int entry, quint32 packed);

protected:
    void retranslateUi() override;
    void onEdited(int id) override;
    void commit(const FontAndColorSchema &schema) override;
};
