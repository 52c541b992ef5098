#include "xml/XmlValues.h"

#include "xml/LoadingUserSettings.h"
#include "xml/NumberLocaleGuard.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <utility>

namespace
{

/// Longest text of a decimal number; digits after the point that go beyond are left out.
constexpr std::size_t kMaxNumberLength = 29;

std::string decimalText(const char *format, double value)
{
    const NumberLocaleGuard guard;
    char buffer[400]; // The largest double has 309 digits before the point.
    std::string text(buffer, std::size_t(std::snprintf(buffer, sizeof buffer, format, value)));
    const std::size_t point = text.find('.');
    if (point == std::string::npos) // nan, inf
        return text;
    const std::size_t shortest = point + 2;
    if (text.size() > kMaxNumberLength)
        text.resize(std::max(kMaxNumberLength, shortest));
    text.resize(std::max(text.find_last_not_of('0') + 1, shortest));
    return text;
}

template <typename T, typename Convert>
void readNumber(T &target, const AdvXMLParser::Attribute &attribute, Convert convert)
{
    if (attribute.hasValue())
        target = static_cast<T>(convert(attribute.value().c_str()));
}

/// The library's atoi leaves numbers that do not fit undefined.
long long toInteger(const char *text)
{
    return std::strtoll(text, nullptr, 10);
}

unsigned long toUnsigned(const char *text)
{
    return std::strtoul(text, nullptr, 10);
}

double toDouble(const char *text)
{
    const NumberLocaleGuard guard;
    return std::strtod(text, nullptr);
}

} // namespace

void readAttribute(int &target, const AdvXMLParser::Attribute &attribute)
{
    readNumber(target, attribute, toInteger);
}

void readAttribute(unsigned &target, const AdvXMLParser::Attribute &attribute)
{
    readNumber(target, attribute, toUnsigned);
}

void readAttribute(unsigned long &target, const AdvXMLParser::Attribute &attribute)
{
    readNumber(target, attribute, toUnsigned);
}

void readAttribute(long &target, const AdvXMLParser::Attribute &attribute)
{
    readNumber(target, attribute, toInteger);
}

void readAttribute(long long &target, const AdvXMLParser::Attribute &attribute)
{
    readNumber(target, attribute, toInteger);
}

void readAttribute(bool &target, const AdvXMLParser::Attribute &attribute)
{
    if (attribute.hasValue())
        target = attribute.value() == "true";
}

void readAttribute(double &target, const AdvXMLParser::Attribute &attribute)
{
    readNumber(target, attribute, toDouble);
}

void readAttribute(float &target, const AdvXMLParser::Attribute &attribute)
{
    readNumber(target, attribute, toDouble);
}

void readAttribute(std::string &target, const AdvXMLParser::Attribute &attribute)
{
    std::string value = attribute.value();
    if (!value.empty())
        target = std::move(value);
}

void readAttribute(QString &target, const AdvXMLParser::Attribute &attribute)
{
    const std::string value = attribute.value();
    if (!value.empty())
        target = QString::fromStdString(value);
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, int value)
{
    attribute.setValue(std::to_string(value));
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, unsigned value)
{
    attribute.setValue(std::to_string(value));
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, long value)
{
    attribute.setValue(std::to_string(value));
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, unsigned long value)
{
    attribute.setValue(std::to_string(value));
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, long long value)
{
    attribute.setValue(std::to_string(value));
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, unsigned long long value)
{
    attribute.setValue(std::to_string(value));
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, bool value)
{
    attribute.setValue(value ? "true" : "false");
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, double value)
{
    attribute.setValue(decimalText("%.15f", value));
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, float value)
{
    attribute.setValue(decimalText("%.6f", double(value)));
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, const std::string &value)
{
    attribute.setValue(value);
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, const QString &value)
{
    attribute.setValue(value.toStdString());
}

void setAttributeValue(AdvXMLParser::Attribute &attribute, const char *value)
{
    attribute.setValue(value ? value : "");
}

int enumAttribute(int current, const AdvXMLParser::Attribute &attribute, int count, int fallback)
{
    if (!attribute.hasValue())
        return loadingUserSettings ? current : fallback;
    int value = 0;
    readAttribute(value, attribute);
    return value >= 0 && value < count ? value : fallback;
}

int readReleaseVersion(const AdvXMLParser::Document &document)
{
    int version = 0;
    readAttribute(version, document.root(), "releaseVersion");
    return version;
}
