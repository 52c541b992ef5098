#pragma once

#include "xml/XmlDocument.h"

#include <QString>

#include <string>
#include <string_view>
#include <type_traits>

// The text form of values in attributes. Numbers always have a decimal point, whatever the user's locale.

/// Leaves the target as it is when the attribute is missing. An empty value reads as 0 or false, but leaves texts as
/// they are; only "true" reads as true.
template <typename Number, std::enable_if_t<std::is_arithmetic_v<Number>, int> = 0>
void readAttribute(Number &target, const AdvXMLParser::Attribute &attribute);
void readAttribute(bool &target, const AdvXMLParser::Attribute &attribute);
void readAttribute(std::string &target, const AdvXMLParser::Attribute &attribute);
void readAttribute(QString &target, const AdvXMLParser::Attribute &attribute);

template <typename Integer, std::enable_if_t<std::is_integral_v<Integer>, int> = 0>
void setAttributeValue(AdvXMLParser::Attribute &attribute, Integer value)
{
    attribute.setValue(std::to_string(value));
}
/// Doubles keep 15 and floats 6 digits after the point, without needless zeros.
void setAttributeValue(AdvXMLParser::Attribute &attribute, double value);
void setAttributeValue(AdvXMLParser::Attribute &attribute, float value);
void setAttributeValue(AdvXMLParser::Attribute &attribute, bool value);
void setAttributeValue(AdvXMLParser::Attribute &attribute, const std::string &value);
void setAttributeValue(AdvXMLParser::Attribute &attribute, const QString &value);
void setAttributeValue(AdvXMLParser::Attribute &attribute, const char *value);

/// The same by name.
template <typename T>
void readAttribute(T &target, const AdvXMLParser::Element &element, std::string_view name)
{
    readAttribute(target, element.attribute(name));
}
template <typename T>
void setAttributeValue(AdvXMLParser::Element &element, std::string_view name, const T &value)
{
    setAttributeValue(element.makeAttribute(name), value);
}

/// The value when it lies in 0..count-1, else the fallback. Missing: the fallback too, but the current value while the
/// user's settings are read over the defaults.
int enumAttribute(int current, const AdvXMLParser::Attribute &attribute, int count, int fallback);

/// Reads an enumeration (or an int used as one) by the rule of enumAttribute.
template <typename Enum>
void readEnumAttribute(Enum &target, const AdvXMLParser::Element &element, std::string_view name, int count,
                       Enum fallback)
{
    target = static_cast<Enum>(
        enumAttribute(static_cast<int>(target), element.attribute(name), count, static_cast<int>(fallback)));
}

/// The root's "releaseVersion", 0 when it is missing or empty.
int readReleaseVersion(const AdvXMLParser::Document &document);
