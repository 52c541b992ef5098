#pragma once

#include <algorithm>
#include <cmath>
#include <complex>
#include <vector>

/// A sine wave within a sound, found near a frequency.
struct MeasuredTone {
    double hz = 0;
    double db = 0; ///< peak value 1 is 0 dB
};

/// Around a moment; the window should hold several periods and nothing else nearby.
template <typename Sample>
MeasuredTone measureTone(const std::vector<Sample> &samples, int sampleRate, double seconds, double nearHz,
                         double windowSeconds = 0.1)
{
    const int length = static_cast<int>(windowSeconds * sampleRate);
    const int first = static_cast<int>(seconds * sampleRate) - length / 2;
    const auto spectrumAt = [&](int start) {
        std::complex<double> sum = 0;
        for (int i = 0; i < length; ++i) {
            const double weight = 1 - std::cos(2 * M_PI * (i + 0.5) / length);
            const int frame = std::clamp(start + i, 0, static_cast<int>(samples.size()) - 1);
            sum += weight * double(samples[static_cast<std::size_t>(frame)]) *
                   std::polar(1.0, -2 * M_PI * nearHz * (start + i) / sampleRate);
        }
        return sum * (2.0 / length);
    };
    constexpr int kHop = 16;
    const std::complex<double> before = spectrumAt(first);
    const std::complex<double> after = spectrumAt(first + kHop);
    const double phase = std::arg(after * std::conj(before));
    return {nearHz + phase * sampleRate / (2 * M_PI * kHop), 20 * std::log10(std::abs(before) + 1e-12)};
}
