/*
 * Fills one toolbar entry from its XML element, starting from the defaults, which also remain for
 * an element of another kind.
 */
#include "commands/ToolbarElement.h"

void ToolbarElement::loadFromElement(const AdvXMLParser::Element &element)
{
    *this = ToolbarElement();
    if (element.name() == "Separator") {
        separator = true;
        readAttribute(width, element, "width");
    } else if (element.name() == "Tool") {
        // An unknown name gives kNoCommand, so the entry stays in its row without a command.
        commandId = commandIdFromName(element.attribute("id").value());
        readAttribute(showIcon, element, "showIcon");
    }
}
