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

} // namespace

template <typename Number, std::enable_if_t<std::is_arithmetic_v<Number>, int>>
void readAttribute(Number &target, const AdvXMLParser::Attribute &attribute)
{
    if (!attribute.hasValue())
        return;
    const std::string text = attribute.value();
    // The library's atoi leaves numbers that do not fit undefined.
    if constexpr (std::is_unsigned_v<Number>) {
        target = static_cast<Number>(std::strtoul(text.c_str(), nullptr, 10));
    } else if constexpr (std::is_integral_v<Number>) {
        target = static_cast<Number>(std::strtoll(text.c_str(), nullptr, 10));
    } else {
        const NumberLocaleGuard guard;
        target = static_cast<Number>(std::strtod(text.c_str(), nullptr));
    }
}

template void readAttribute(int &, const AdvXMLParser::Attribute &);
template void readAttribute(unsigned &, const AdvXMLParser::Attribute &);
template void readAttribute(long &, const AdvXMLParser::Attribute &);
template void readAttribute(unsigned long &, const AdvXMLParser::Attribute &);
template void readAttribute(long long &, const AdvXMLParser::Attribute &);
template void readAttribute(float &, const AdvXMLParser::Attribute &);
template void readAttribute(double &, const AdvXMLParser::Attribute &);

void readAttribute(bool &target, const AdvXMLParser::Attribute &attribute)
{
    if (attribute.hasValue())
        target = attribute.value() == "true";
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
