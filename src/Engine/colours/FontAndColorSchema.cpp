/*
 * Stores a schema's colours and fonts as nested records and lets a schema marked as standard
 * define the standard colours.
 */
#include "colours/FontAndColorSchema.h"

void FontAndColorSchema::resetToDefaults()
{
    colors.resetEntries(true);
    fonts.resetToDefaults();
}

void FontAndColorSchema::visitAttributes(const StoredAttributes &stored)
{
    stored.record("Colors", colors);
    stored.record("Fonts", fonts);
    stored.value("readOnly", readOnly);
    stored.value("isDefault", isDefault);
}

void FontAndColorSchema::loadFromElement(const AdvXMLParser::Element &element)
{
    LoadableFromXML::loadFromElement(element);
    readAttribute(isStandard, element, "isStandard");
    // Copies colors as they are now, so the base class must have loaded them first.
    if (isStandard)
        ColorTable::setStandardColors(colors);
}
