/*
 * Turns a pitch into a colour by doubling its frequency until it reaches the range of visible
 * light, so that notes whole octaves apart share a colour. From there one path takes a place on a
 * periodic wheel of sine waves; the other goes through the wavelength, a piecewise spectrum and a
 * fading at its ends. Both paths test the pitch first, because the doubling would not end for zero
 * or a negative number.
 */
#include "colours/PitchColors.h"

#include "colours/ColorHelpers.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace
{
/// Lowest frequency of each band of visible light that a pitch is raised into.
constexpr double kSinebowLightHz = 3.8e14;
// 380 nm is one octave higher, so a raised audible pitch stays inside the range that
// wavelengthToColor takes.
constexpr double kDeepRedHz = 394463760526315.75; // 760 nm

bool isPitch(double frequency)
{
    return frequency > 0.0 && std::isfinite(frequency);
}

// Doubling is exact in floating point, so 220 Hz and 440 Hz arrive at the same number, about
// 4.84e14. A frequency already at or above lowest is returned as it is.
double raiseByOctaves(double frequency, double lowest)
{
    while (frequency < lowest)
        frequency *= 2.0;
    return frequency;
}

QColor sinebow(double u)
{
    // Squaring the sine halves its period to 1 and keeps it from going negative. At u = 0.5 red is
    // 1, green and blue are 0.25.
    const auto component = [u](double shift) {
        const double wave = std::sin((shift - u) * M_PI);
        return std::clamp(wave * wave, 0.0, 1.0);
    };
    return QColor::fromRgbF(component(0.0), component(1.0 / 3.0), component(2.0 / 3.0));
}

// The pieces meet at their borders: 440 nm is pure blue and 510 nm pure green from either side.
// Each test relies on the ones before it having failed, so their order matters.
std::array<double, 3> spectralColor(double nanometres)
{
    const double w = nanometres;
    if (w <= 440.0)
        return {(440.0 - w) / 60.0, 0.0, 1.0};
    if (w <= 490.0)
        return {0.0, (w - 440.0) / 50.0, 1.0};
    if (w <= 510.0)
        return {0.0, 1.0, (510.0 - w) / 20.0};
    if (w <= 580.0)
        return {(w - 510.0) / 70.0, 1.0, 0.0};
    if (w <= 645.0)
        return {1.0, (645.0 - w) / 65.0, 0.0};
    if (w <= 780.0)
        return {1.0, 0.0, 0.0};
    return {0.0, 0.0, 0.0};
}

/// The eye sees less at both ends of the band.
double visibility(double nanometres)
{
    // Falls from 1.0 at 700 nm to 0.3 at 780 nm; 740 nm gives 40 * 0.7 / 80 + 0.3 = 0.65.
    if (nanometres > 700.0)
        return (780.0 - nanometres) * 0.7 / 80.0 + 0.3;
    if (nanometres < 420.0)
        return (nanometres - 380.0) * 0.7 / 40.0 + 0.3;
    return 1.0;
}
} // namespace

QColor sinebowColor(double t)
{
    return sinebow(t + 0.5);
}

QColor frequencyColor(double frequencyHz)
{
    if (!isPitch(frequencyHz))
        return QColor(Qt::black);
    // 440 Hz becomes 4.84e14 Hz, which is 0.26 above the start of the band and lands at 0.76 on
    // the wheel.
    return sinebow((raiseByOctaves(frequencyHz, kSinebowLightHz) - kSinebowLightHz) / 4e14 + 0.5);
}

QColor frequencyToLightColor(double frequencyHz)
{
    if (!isPitch(frequencyHz))
        return QColor(Qt::black);
    return wavelengthToColor(frequencyToWavelength(raiseByOctaves(frequencyHz, kDeepRedHz)), 0.8);
}

QColor wavelengthToColor(double nanometres, double gamma)
{
    const double factor = visibility(nanometres);
    const auto shade = [factor, gamma](double part) {
        // A missing component skips pow and stays 0 whatever the gamma, since pow(0, 0) would be
        // 1.
        return part > 0.0 ? std::clamp(std::pow(part * factor, gamma), 0.0, 1.0) : 0.0;
    };
    const std::array<double, 3> color = spectralColor(nanometres);
    return QColor::fromRgbF(shade(color[0]), shade(color[1]), shade(color[2]));
}
