/*
 * Names the stored attributes of the modifier parameters and converts a gradient's range between
 * decibels and the percentages it is kept in.
 */
#include "tones/ModifierParams.h"

#include <cmath>

namespace Options
{

namespace
{
constexpr double kSilenceDb = -150;

double percentFromDecibels(double db)
{
    // 0 dB gives 100 percent and -20 dB gives 10; the cut at -150 makes silence an exact 0.
    return db <= kSilenceDb ? 0.0 : 100.0 * std::pow(10.0, db / 20.0);
}

double decibelsFromPercent(double percent)
{
    // The logarithm of 0 is not finite, so 0 percent and less give -150 dB. A start set to -200 dB
    // therefore reads back as -150.
    return percent > 0 ? 20.0 * std::log10(percent / 100.0) : kSilenceDb;
}
} // namespace

void NoiseParam::visitAttributes(const StoredAttributes &stored)
{
    // The base class handles "enabled"; without this call the switch would be lost.
    ModifierParam::visitAttributes(stored);
    stored.value("frequency", frequency);
    stored.value("amplitude", amplitude);
    stored.value("numOvertones", numOvertones);
    stored.value("lacunarity", lacunarity);
    stored.value("dbDelta", dbDelta);
}

void SineWaveParam::visitAttributes(const StoredAttributes &stored)
{
    ModifierParam::visitAttributes(stored);
    stored.value("frequency", frequency);
    stored.value("amplitude", amplitude);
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

void GradientParam::visitAttributes(const StoredAttributes &stored)
{
    ModifierParam::visitAttributes(stored);
    stored.choice("type", type, 2, 0);
    stored.value("returnToStart", returnToStart);
    stored.value("isLog", isLog);
    stored.value("from", from);
    stored.value("to", to);
    stored.value("stepSize", stepSize);
}

} // namespace Options
