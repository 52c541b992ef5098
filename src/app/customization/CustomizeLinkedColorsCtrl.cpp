#include "customization/CustomizeLinkedColorsCtrl.h"

#include "colours/ColorHelpers.h"
#include "texts/StringTable.h"

void CustomizeLinkedColorsCtrl::build(const ColorTable::ColorTableInstance &base,
                                      const ColorTable::ColorTableInstance &linked)
{
    rebuild([&] {
        int heading = kNone;
        for (int entry = 0; entry < ColorTable::kCount; ++entry) {
            const QString name = StringTable::instance()->getString(StringTable::FirstColorName + entry);
            if (ColorTable::isHeading(entry)) {
                heading = entry;
                addGroup(entry, name);
            } else {
                addItem(entry, name, unpackColor((linked.isSet(entry) ? linked : base).color(entry)), heading);
            }
        }
    });
}

void CustomizeLinkedColorsCtrl::readInto(ColorTable::ColorTableInstance &linked) const
{
    for (int entry = 0; entry < ColorTable::kCount; ++entry) {
        linked.setColor(entry,
                        ColorTable::isHeading(entry) ? ColorTable::kUnset : packColor(value(entry).value<QColor>()));
    }
}
