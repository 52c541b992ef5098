/*
 * Keeps one name with its value and drops changes to the null attribute, recognised by its empty
 * name, so that failed lookups can share a single object.
 */
#include "xml/XmlAttribute.h"

#include "foundation/StringUtils.h"

#include <utility>

namespace AdvXMLParser
{

Attribute::Attribute(std::string name)
    : m_name(std::move(name))
{
}

Attribute::Attribute(std::string name, std::string value)
    : m_name(std::move(name))
    , m_value(std::move(value))
    , m_hasValue(true)
{
}

std::string Attribute::value() const
{
    return trim(m_value);
}

void Attribute::setValue(std::string value)
{
    if (isNull())
        return;
    m_value = std::move(value);
    m_hasValue = true;
}

} // namespace AdvXMLParser
