#include "customization/CustomizeFontsAndColorsCtrl.h"

#include "colours/ColorHelpers.h"
#include "colours/FontAndColorSchema.h"
#include "texts/StringTable.h"

#include <QFont>

namespace
{
enum Group { Fonts, Colors, FirstHeading };
/// What an item shows of its entry; the id is this plus the entry's number.
enum Value { FontValue = 1000, ColorValue = 2000, WidthValue = 3000 };
constexpr int kValueStep = 1000;
constexpr double kMaxWidth = 100;
} // namespace

void CustomizeFontsAndColorsCtrl::build(const FontAndColorSchema &schema)
{
    const StringTable &texts = *StringTable::instance();
    rebuild([&] {
        addGroup(Fonts, texts.getString(StringTable::CustomFonts));
        for (int entry = 0; entry < FontTable::kCount; ++entry) {
            addItem(FontValue + entry, texts.getString(StringTable::FirstFontName + entry),
                    schema.fonts.entry(entry).toQFont(), Fonts);
        }
        addGroup(Colors, texts.getString(StringTable::CustomColors));
        int heading = Colors;
        for (int entry = 0; entry < ColorTable::kCount; ++entry) {
            const QString name = texts.getString(StringTable::FirstColorName + entry);
            if (ColorTable::isHeading(entry)) {
                heading = FirstHeading + entry;
                addGroup(heading, name, Colors);
                continue;
            }
            const quint32 color = schema.colors.color(entry);
            if (ColorTable::isYesNo(entry))
                addItem(ColorValue + entry, name, (color & 0xFF) != 0, heading);
            else
                addItem(ColorValue + entry, name, unpackColor(color), heading);
            if (ColorTable::hasLineWidth(entry)) {
                addItem(WidthValue + entry, name + texts.getString(StringTable::OptionThickness),
                        double(schema.colors.lineWidth(entry)), heading);
                setRange(WidthValue + entry, 0, kMaxWidth);
            }
        }
    });
}

void CustomizeFontsAndColorsCtrl::store(int id, FontAndColorSchema &schema) const
{
    const int entry = id % kValueStep;
    const QVariant edited = value(id);
    switch (id - entry) {
    case FontValue:
        schema.fonts.setFont(entry, edited.value<QFont>());
        break;
    case ColorValue:
        schema.colors.setColor(entry, ColorTable::isYesNo(entry) ? quint32(edited.toBool())
                                                                 : packColor(edited.value<QColor>()));
        break;
    case WidthValue:
        schema.colors.setLineWidth(entry, edited.toFloat());
        break;
    default:
        break;
    }
}
