#include "tones/ModifierParams.h"

#include <cmath>

namespace Options
{

namespace
{
constexpr double kSilenceDb = -150;

double percentFromDecibels(double db)
{
    return db <= kSilenceDb ? 0.0 : 100.0 * std::pow(10.0, db / 20.0);
}

double decibelsFromPercent(double percent)
{
    return percent > 0 ? 20.0 * std::log10(percent / 100.0) : kSilenceDb;
}
} // namespace

void ModifierParam::loadFromElement(const AdvXMLParser::Element &element)
{
    readAttribute(enabled, element, "enabled");
}

void ModifierParam::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "enabled", enabled);
}

void NoiseParam::loadFromElement(const AdvXMLParser::Element &element)
{
    ModifierParam::loadFromElement(element);
    readAttribute(frequency, element, "frequency");
    readAttribute(amplitude, element, "amplitude");
    readAttribute(numOvertones, element, "numOvertones");
    readAttribute(lacunarity, element, "lacunarity");
    readAttribute(dbDelta, element, "dbDelta");
}

void NoiseParam::saveToElement(AdvXMLParser::Element &element) const
{
    ModifierParam::saveToElement(element);
    setAttributeValue(element, "frequency", frequency);
    setAttributeValue(element, "amplitude", amplitude);
    setAttributeValue(element, "numOvertones", numOvertones);
    setAttributeValue(element, "lacunarity", lacunarity);
    setAttributeValue(element, "dbDelta", dbDelta);
}

void SineWaveParam::loadFromElement(const AdvXMLParser::Element &element)
{
    ModifierParam::loadFromElement(element);
    readAttribute(frequency, element, "frequency");
    readAttribute(amplitude, element, "amplitude");
}

void SineWaveParam::saveToElement(AdvXMLParser::Element &element) const
{
    ModifierParam::saveToElement(element);
    setAttributeValue(element, "frequency", frequency);
    setAttributeValue(element, "amplitude", amplitude);
}

void GradientParam::setRangeDecibels(double fromDb, double toDb)
{
    from = percentFromDecibels(fromDb);
    to = percentFromDecibels(toDb);
}

double GradientParam::fromDecibels() const
{
    return decibelsFromPercent(from);
}

double GradientParam::toDecibels() const
{
    return decibelsFromPercent(to);
}

void GradientParam::loadFromElement(const AdvXMLParser::Element &element)
{
    ModifierParam::loadFromElement(element);
    readEnumAttribute(type, element, "type", 2, 0);
    readAttribute(returnToStart, element, "returnToStart");
    readAttribute(isLog, element, "isLog");
    readAttribute(from, element, "from");
    readAttribute(to, element, "to");
    readAttribute(stepSize, element, "stepSize");
}

void GradientParam::saveToElement(AdvXMLParser::Element &element) const
{
    ModifierParam::saveToElement(element);
    setAttributeValue(element, "type", type);
    setAttributeValue(element, "returnToStart", returnToStart);
    setAttributeValue(element, "isLog", isLog);
    setAttributeValue(element, "from", from);
    setAttributeValue(element, "to", to);
    setAttributeValue(element, "stepSize", stepSize);
}

} // namespace Options
