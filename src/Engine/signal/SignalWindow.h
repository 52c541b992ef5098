#pragma once

/// Window functions in the order of the analyzer options. All are symmetric: the last sample mirrors the first.
enum class SignalWindow {
    Rectangle = 0,
    Hamming = 1,
    Hann = 2,
    Blackman = 3, ///< its side lobes fall off fastest for the given length
    Nuttall = 4,
    Bartlett = 5,
    BlackmanNuttall = 6
};

/// Multiplies the samples by the window. Any value outside the enumeration counts as Rectangle.
template <typename Sample>
void applyWindow(SignalWindow window, Sample *samples, int count);
