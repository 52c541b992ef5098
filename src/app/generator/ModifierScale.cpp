/*
 * Converts a modifier value between its stored form and the number shown, going through cents in
 * both directions. The constructor picks unit, decimals, limit and step by target and kind, and
 * the kind decides how many cents a stored 1 stands for.
 */
#include "generator/ModifierScale.h"

#include "synthesis/ModifierChains.h"

#include <cmath>

namespace
{
constexpr double kOctaveCents = 1200;
// An amplitude doubles with 1200 cents or about 6.02 dB, so 1 dB is about 199.3 cents.
constexpr double kCentsPerDecibel = kOctaveCents / 6.020599913279624; ///< of an amplitude
} // namespace

ModifierScale::ModifierScale(Options::ModifierKind kind, Options::NoiseTarget target)
    : unit(NumericEditSpinBox::Percent)
    , decimals(2)
    , highest(1000)
    , step(0.1)
    , m_storedCents(kind == Options::Irregularity ? kMostNoiseCents : 1)
{
    if (Options::isFrequencyTarget(target)) {
        unit = NumericEditSpinBox::Cents;
        // Whole numbers are stored of the one, and uneven ones of the other.
        decimals = kind == Options::Irregularity ? 1 : 0;
        highest = kind == Options::Irregularity ? 2400 : 1200;
        step = 1;
    } else if (target == Options::Volume) {
        unit = NumericEditSpinBox::Decibels;
        highest = 60;
    }
}

double ModifierScale::shown(double stored) const
{
    // With a factor of 1, a stored 1200 gives 100 percent and -1200 gives -50.
    const double cents = stored * m_storedCents;
    return unit == NumericEditSpinBox::Percent    ? 100 * (std::exp2(cents / kOctaveCents) - 1)
           : unit == NumericEditSpinBox::Decibels ? cents / kCentsPerDecibel
                                                  : cents;
}

double ModifierScale::stored(double shown) const
{
    // Percentages must lie above -100, since the logarithm of 0 is not finite.
    const double cents = unit == NumericEditSpinBox::Percent    ? kOctaveCents * std::log2(1 + shown / 100)
                         : unit == NumericEditSpinBox::Decibels ? shown * kCentsPerDecibel
                                                                : shown;
    return cents / m_storedCents;
}
