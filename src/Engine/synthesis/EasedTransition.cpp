/*
 * Tabulates a Bezier curve by horizontal progress, so that `at` needs only a linear interpolation.
 * transitionControl derives a length share and control value from a smoothness.
 */
#include "synthesis/EasedTransition.h"

#include "signal/CubicBezierCurve.h"

#include <algorithm>

EasedTransition::EasedTransition(double control)
{
    const CubicBezierCurve curve(1 - control, 0, control, 1);
    double before[2] = {0, 0};
    double after[2] = {0, 0};
    std::size_t parameter = 0;
    for (std::size_t i = 0; i <= kSteps; ++i) {
        const double progress = double(i) / kSteps;
        // The parameter advances until the curve's x reaches this progress; before and after then
        // enclose it.
        while (after[0] < progress && parameter < kSteps) {
            std::copy(after, after + 2, before);
            curve.pointAt(double(++parameter) / kSteps, after);
        }
        const double width = after[0] - before[0];
        const double share = width > 0 ? std::min((progress - before[0]) / width, 1.0) : 1.0;
        m_values[i] = static_cast<float>(before[1] + share * (after[1] - before[1]));
    }
    m_values.front() = 0;
    m_values.back() = 1;
}

double EasedTransition::at(double progress) const
{
    const double place = std::clamp(progress, 0.0, 1.0) * kSteps;
    // The cap keeps index + 1 in the table: progress 1 gives index 4095 and a remainder of 1.
    const std::size_t index = std::min(static_cast<std::size_t>(place), kSteps - 1);
    return m_values[index] + (place - double(index)) * (m_values[index + 1] - m_values[index]);
}

TransitionControl transitionControl(double smoothness, double low, double high)
{
    const double fraction = 0.015 * smoothness;
    if (fraction <= 1)
        return {fraction, low};
    // Smoothness 100 gives fraction 1.5 and gentleness 0.5, hence exactly high; just above two
    // thirds the result starts at low.
    const double gentleness = std::min(fraction - 1, 1.0);
    return {1, (low + high) / 2 + 2 * (high - low) * (gentleness - 0.25)};
}
