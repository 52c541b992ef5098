/*
 * Multiplies samples in place by a window computed on the fly. `applyWindow` picks the shape: the
 * cosine windows differ only in the four terms handed to `applyCosines`, and Bartlett has its own
 * loop. Both loops divide by count - 1, which relies on the length check at the start.
 */
#include "signal/SignalWindow.h"

#include <array>
#include <cmath>

namespace
{
constexpr double kTwoPi = 6.283185307179586;

/// c0 - c1 cos x + c2 cos 2x - c3 cos 3x, x running over one period.
using CosineTerms = std::array<double, 4>;

/// The second term is chosen so that the outermost samples inside the window are as small as possible.
CosineTerms optimalBlackman(int count)
{
    const double divisor = 1.0 + std::cos(kTwoPi / (count - 1));
    // This makes the weights of the second and the second last sample zero, like the outermost.
    // For 5 samples a is -0.5, the terms are 0.25, 0.5, 0.25 and the weights 0, 0, 1, 0, 0. With 3
    // samples the divisor vanishes, and a = 0 leaves the Hann terms.
    const double a = divisor > 1e-12 ? -0.5 / divisor : 0.0;
    return {(a + 1.0) / 2.0, 0.5, -a / 2.0, 0.0};
}

template <typename Sample>
void applyCosines(const CosineTerms &c, Sample *samples, int count)
{
    for (int i = 0; i < count; ++i) {
        // Dividing by count - 1 puts the last sample at a full period, where the weight equals
        // that of the first.
        const double x = kTwoPi * i / (count - 1);
        double weight = c[0] - c[1] * std::cos(x);
        // Terms of zero are skipped to save a cosine per sample.
        if (c[2] != 0.0)
            weight += c[2] * std::cos(2.0 * x);
        if (c[3] != 0.0)
            weight -= c[3] * std::cos(3.0 * x);
        samples[i] = static_cast<Sample>(samples[i] * weight);
    }
}

template <typename Sample>
void applyTriangle(Sample *samples, int count)
{
    for (int i = 0; i < count; ++i) {
        // x runs from 0 to 2 and peaks at 1: 5 samples get the weights 0, 0.5, 1, 0.5, 0.
        const double x = 2.0 * i / (count - 1);
        samples[i] = static_cast<Sample>(samples[i] * (x <= 1.0 ? x : 2.0 - x));
    }
}
} // namespace

template <typename Sample>
void applyWindow(SignalWindow window, Sample *samples, int count)
{
    // A single sample would divide by zero below; it stays as it is.
    if (count < 2)
        return;
    switch (window) {
    case SignalWindow::Hamming:
        return applyCosines({0.54, 0.46, 0.0, 0.0}, samples, count);
    case SignalWindow::Hann:
        return applyCosines({0.5, 0.5, 0.0, 0.0}, samples, count);
    case SignalWindow::Blackman:
        return applyCosines(optimalBlackman(count), samples, count);
    case SignalWindow::Nuttall:
        return applyCosines({0.355768, 0.487396, 0.144232, 0.012604}, samples, count);
    case SignalWindow::Bartlett:
        return applyTriangle(samples, count);
    case SignalWindow::BlackmanNuttall:
        return applyCosines({0.3635819, 0.4891775, 0.1365995, 0.0106411}, samples, count);
    case SignalWindow::Rectangle:
        break;
    }
}

template void applyWindow(SignalWindow, float *, int);
template void applyWindow(SignalWindow, double *, int);
