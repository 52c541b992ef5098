#include "commands/ToolbarSchema.h"

void ToolbarSchema::loadFromElement(const AdvXMLParser::Element &element)
{
    table.loadFromElement(element.child("Toolbars"));
    readAttribute(readOnly, element, "readOnly");
    readAttribute(isDefault, element, "isDefault");
}

void ToolbarSchema::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "readOnly", readOnly);
    setAttributeValue(element, "isDefault", isDefault);
    element.makeChild("Toolbars");
}
