#pragma once

#include <string>

namespace AdvXMLParser
{

/// A named value of an element. A lookup that fails gives the null attribute: it has no value and ignores changes.
class Attribute
{
public:
    /// The null attribute.
    Attribute() = default;
    explicit Attribute(std::string name);
    Attribute(std::string name, std::string value);

    bool isNull() const noexcept { return m_name.empty(); }
    /// False only for the null attribute and for one that was made and never set; "" is a value.
    bool hasValue() const noexcept { return m_hasValue; }

    const std::string &name() const noexcept { return m_name; }
    /// Without blanks, tabs and line breaks at both ends.
    std::string value() const;
    /// As it stands in the document, references resolved.
    const std::string &rawValue() const noexcept { return m_value; }
    void setValue(std::string value);

private:
    std::string m_name;
    std::string m_value;
    bool m_hasValue = false;
};

} // namespace AdvXMLParser
