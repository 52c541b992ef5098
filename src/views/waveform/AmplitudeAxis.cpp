#include "waveform/AmplitudeAxis.h"

#include "options/SorvaneGraphOptions.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr double kSmallestAmplitude = 0.001;
constexpr double kSmallestRangeDb = 1;
constexpr double kSilenceDb = -150;

double toDb(double amplitude)
{
    return amplitude > 0 ? std::max(20 * std::log10(amplitude), kSilenceDb) : kSilenceDb;
}
} // namespace

AmplitudeAxis AmplitudeAxis::fromOptions(const Options::SorvaneGraphOptions &options)
{
    AmplitudeAxis axis;
    axis.decibels = options.windowLayout.waveformUseDB;
    axis.symmetric = options.windowLayout.symmetricWaveform;
    const double largest = std::max(options.maxAmplitude, kSmallestAmplitude);
    if (axis.decibels) {
        axis.top = toDb(largest);
        axis.bottom = std::min(std::max(axis.top - options.dbRange, options.dbFloor), axis.top - kSmallestRangeDb);
    } else {
        axis.top = largest;
        axis.bottom = 0;
    }
    return axis;
}

double AmplitudeAxis::heightOf(double amplitude) const
{
    const double magnitude = std::abs(amplitude);
    const double height = share(decibels ? toDb(magnitude) : magnitude);
    if (!symmetric)
        return height;
    return 0.5 + (amplitude < 0 ? -height : height) / 2;
}

double AmplitudeAxis::heightOfValue(double value) const
{
    if (decibels)
        return symmetric ? 0.5 + share(value) / 2 : share(value);
    return heightOf(value);
}

double AmplitudeAxis::valueAt(double height) const
{
    const double fromMiddle = 2 * height - 1;
    if (!symmetric)
        return bottom + height * (top - bottom);
    return bottom + (decibels ? std::abs(fromMiddle) : fromMiddle) * (top - bottom);
}
