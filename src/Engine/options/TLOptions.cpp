#include "options/TLOptions.h"

void Options::TLOptions::loadFromElement(const AdvXMLParser::Element &element)
{
    readAttribute(criterionLevel, element, "criterionLevel");
    readEnumAttribute(cqMethod, element, "cqMethod", 3, 0);
    readAttribute(eggPitchThreshold, element, "eggPitchThreshold");
}

void Options::TLOptions::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "criterionLevel", criterionLevel);
    setAttributeValue(element, "cqMethod", cqMethod);
    setAttributeValue(element, "eggPitchThreshold", eggPitchThreshold);
}
