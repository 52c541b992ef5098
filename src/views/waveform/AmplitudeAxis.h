#pragma once

#include <QtGlobal>

#include <algorithm>

namespace Options
{
class SorvaneGraphOptions;
}

/// The amplitude axis that waveform, time ruler and amplitude scale share: amplitudes or decibels, upward from the
/// bottom or both ways from the middle. A plain value.
struct AmplitudeAxis {
    static AmplitudeAxis fromOptions(const Options::SorvaneGraphOptions &options);

    bool decibels = true;
    bool symmetric = false;
    double top = 0;      ///< amplitude (1 is full scale) or dB at the upper edge
    double bottom = -55; ///< at the lower edge, or in the middle of a symmetric axis

    /// Height of an amplitude, 0 at the lower and 1 at the upper edge. A sign counts only on a symmetric axis.
    double heightOf(double amplitude) const;
    /// The same for a value of the axis itself: dB with decibels.
    double heightOfValue(double value) const;
    /// The value of the axis at a height. Never below `bottom` with decibels.
    double valueAt(double height) const;

private:
    /// 0 to 1 from `bottom` to `top`.
    double share(double value) const { return std::clamp((value - bottom) / (top - bottom), 0.0, 1.0); }
};
