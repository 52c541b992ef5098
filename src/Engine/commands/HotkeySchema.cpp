#include "commands/HotkeySchema.h"

void HotkeySchema::loadFromElement(const AdvXMLParser::Element &element)
{
    table.loadFromElement(element.child("Hotkeys2"));
    readAttribute(readOnly, element, "readOnly");
    readAttribute(isDefault, element, "isDefault");
}

void HotkeySchema::saveToElement(AdvXMLParser::Element &element) const
{
    table.saveToElement(element.makeChild("Hotkeys2"));
    setAttributeValue(element, "readOnly", readOnly);
    setAttributeValue(element, "isDefault", isDefault);
}
