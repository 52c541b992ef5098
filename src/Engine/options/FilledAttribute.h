#pragma once

#include "xml/XmlValues.h"

/// Like readAttribute, for records that also keep their value when the attribute is empty.
template <typename T>
void readFilledAttribute(T &target, const AdvXMLParser::Element &element, std::string_view name)
{
    const AdvXMLParser::Attribute &attribute = element.attribute(name);
    if (!attribute.value().empty())
        readAttribute(target, attribute);
}
