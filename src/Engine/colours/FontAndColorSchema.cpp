#include "colours/FontAndColorSchema.h"

void FontAndColorSchema::resetToDefaults()
{
    colors.resetEntries(true);
    fonts.resetToDefaults();
}

void FontAndColorSchema::loadFromElement(const AdvXMLParser::Element &element)
{
    colors.loadFromElement(element.child("Colors"));
    fonts.loadFromElement(element.child("Fonts"));
    readAttribute(isStandard, element, "isStandard");
    readAttribute(readOnly, element, "readOnly");
    readAttribute(isDefault, element, "isDefault");
    if (isStandard)
        ColorTable::setStandardColors(colors);
}

void FontAndColorSchema::saveToElement(AdvXMLParser::Element &element) const
{
    colors.saveToElement(element.makeChild("Colors"));
    fonts.saveToElement(element.makeChild("Fonts"));
    setAttributeValue(element, "readOnly", readOnly);
    setAttributeValue(element, "isDefault", isDefault);
}
