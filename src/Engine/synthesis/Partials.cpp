/*
 * Lists the sine waves that make up a tone and adds them to a buffer. makePartials() derives ratio
 * and amplitude of each partial from the settings; addSine() is then called for one partial at a
 * time with the running phase of the fundamental in cycles. As it adds, the target must hold
 * defined values beforehand.
 */
#include "synthesis/Partials.h"

#include "foundation/Rounding.h"
#include "tones/ToneGeneratorOptions.h"

#include <algorithm>
#include <cmath>

namespace
{
using Options::ToneGeneratorOptions;

/// Partials further below the loudest are left out.
constexpr double kDynamicRangeDb = 144;

/// Adding and subtracting it rounds to an integer, in vector instructions too.
constexpr double kRoundingConstant = 6755399441055744.0;

double ratioOf(const ToneGeneratorOptions &settings, int index)
{
    // Index 0 yields 1 in every case: the first partial is the fundamental.
    switch (settings.overtoneSpacingType) {
    case ToneGeneratorOptions::Octaves:
        return std::exp2(index);
    case ToneGeneratorOptions::TimesLacunarity:
        return std::pow(settings.lacunarity, index);
    case ToneGeneratorOptions::PlusAddFactor:
        return 1 + index * settings.addFactor;
    default:
        return 1 + index;
    }
}
} // namespace

std::vector<Partial> makePartials(const ToneGeneratorOptions &settings, double sampleRate)
{
    double ceiling = 0;
    int count = settings.numberOfPartials(static_cast<int>(sampleRate), ceiling);
    const double delta = settings.harmonicAmplitudeDelta;
    const bool perOvertone = settings.overtoneAmplitudeType == ToneGeneratorOptions::DecibelsPerOvertone && delta != 0;
    // At -6 dB for each overtone, 144 / 6 = 24 partials remain. The limit of 1e9 keeps tiny deltas
    // within the range of an int, and std::clamp needs a count of at least 1.
    if (perOvertone)
        count = std::clamp(roundHalfUp(std::min(kDynamicRangeDb / std::abs(delta), 1e9)), 1, count);

    std::vector<Partial> partials;
    for (int i = 0; i < count; ++i) {
        Partial partial;
        partial.ratio = ratioOf(settings, i);
        // The loudest partial stays at 0 dB: the first for a falling series, the last for a rising
        // one. With -6 dB, index 2 gets -12 dB, about 0.25.
        if (perOvertone)
            partial.amplitude = std::pow(10.0, (delta < 0 ? i * delta : (i + 1 - count) * delta) / 20);
        else if (settings.overtoneAmplitudeType == ToneGeneratorOptions::DecibelsPerOctave)
            partial.amplitude = std::pow(10.0, std::log2(std::abs(partial.ratio)) * delta / 20);
        else if (settings.overtoneAmplitudeType == ToneGeneratorOptions::HalfIntensityPerOctave)
            partial.amplitude = 1 / std::abs(partial.ratio);
        // A negative add factor can bring ratios to 0 or below, and steep series can overflow;
        // such partials are dropped.
        if (partial.ratio > 0 && std::isfinite(partial.ratio) && std::isfinite(partial.amplitude))
            partials.push_back(partial);
    }
    return partials;
}

void addSine(double *__restrict target, const double *__restrict cycles, int count, const Partial &partial)
{
    // sin(2 pi x) = x (1/4 - x^2) Q(x^2) for x from -1/2 to 1/2, exact to 4e-11.
    const double ratio = partial.ratio;
    const double amplitude = partial.amplitude;
    const auto sine = [ratio](double cycle) {
        const double phase = cycle * ratio;
        // Takes away the nearest integer: a phase of 2.75 becomes -0.25, with the same sine. This
        // needs strict floating-point arithmetic, since a compiler allowed to reorder would cancel
        // the constant.
        const double x = phase - ((phase + kRoundingConstant) - kRoundingConstant);
        const double y = x * x;
        double q = 0.6094242142779486;
        q = q * y - 3.618670218491128;
        q = q * y + 14.178214257948897;
        q = q * y - 38.51254281865113;
        q = q * y + 67.07760378169688;
        q = q * y - 64.83584377939353;
        q = q * y + 25.132741228036572;
        // The factors x and 1/4 - x^2 make the result exactly 0 at 0 and at both ends, so
        // neighbouring cycles join without a jump.
        return x * (0.25 - y) * q;
    };
    // In groups of fixed size, for which the compiler takes vector instructions.
    constexpr int kGroup = 8;
    int i = 0;
    for (; i + kGroup <= count; i += kGroup) {
        for (int k = 0; k < kGroup; ++k)
            target[i + k] += amplitude * sine(cycles[i + k]);
    }
    // The remaining 0 to 7 values.
    for (; i < count; ++i)
        target[i] += amplitude * sine(cycles[i]);
}
