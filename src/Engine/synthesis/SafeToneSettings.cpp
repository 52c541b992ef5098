/*
 * Turns unchecked tone settings into a bounded copy and converts a duration into a frame count
 * that fits an int. The floating-point fields handled here go through one helper, which clamps
 * finite values and swaps NaN or infinity for a fallback. The filter lists of the default node and
 * of the path nodes share a second helper. The caller's settings stay untouched.
 */
#include "synthesis/SafeToneSettings.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace
{
constexpr double kLowestFundamental = 0.1;
constexpr double kHighestFundamental = 20000;
constexpr double kMostDecibels = 200;
constexpr double kMostCents = 120000;
constexpr double kMostRatio = 1000;
constexpr double kLongestFade = 10;
constexpr double kLongestInterval = 120;
constexpr int kMostNoiseOctaves = 100;
/// So that the weights of all octaves stay finite.
constexpr double kMostOctaveRise = 60;

// Infinity gets the fallback too, not the nearest limit. A clamp alone would let NaN through,
// since its comparisons are false.
void bound(double &value, double lowest, double highest, double otherwise)
{
    value = std::isfinite(value) ? std::clamp(value, lowest, highest) : otherwise;
}

void makeSafe(std::vector<ResonanceFilter> &filters, double sampleRate)
{
    for (ResonanceFilter &filter : filters) {
        bound(filter.frequency, 0, sampleRate / 2, 0);
        // 0 stands for the default bandwidth.
        bound(filter.bandwidth, 0, sampleRate, 0);
    }
}
} // namespace

// Part of a frame counts as a whole one: 1.00001 s at 44100 Hz is 44100.441 frames and gives
// 44101. NaN and negative lengths fail the comparison and give 0. The limit applies before the
// cast, because converting a double beyond the range of int is undefined.
int generatedFrameCount(double seconds, double sampleRate)
{
    const double frames = std::ceil(seconds * sampleRate);
    return frames > 0 ? static_cast<int>(std::min(frames, double(std::numeric_limits<int>::max()))) : 0;
}

Options::ToneGeneratorOptions safeToneSettings(const Options::ToneGeneratorOptions &settings, double sampleRate)
{
    const Options::ToneGeneratorOptions defaults;
    Options::ToneGeneratorOptions safe = settings;
    bound(safe.duration, 0, std::numeric_limits<int>::max() / sampleRate, 0);
    bound(safe.fundamentalFrom, kLowestFundamental, kHighestFundamental, defaults.fundamentalFrom);
    // The fallback is the starting pitch, which must therefore be bounded first.
    bound(safe.fundamentalTo, kLowestFundamental, kHighestFundamental, safe.fundamentalFrom);
    bound(safe.transitionFraction, 0, 100, 0);
    bound(safe.breathiness, 0, 100, 0);
    bound(safe.addFactor, -kMostRatio, kMostRatio, defaults.addFactor);
    bound(safe.lacunarity, 0, kMostRatio, defaults.lacunarity);
    bound(safe.harmonicAmplitudeDelta, -kMostDecibels, kMostDecibels, 0);
    bound(safe.fromMagnitude, -kMostDecibels, 0, 0);
    bound(safe.normalizationInterval, 0, kLongestInterval, defaults.normalizationInterval);
    // Without an interval the whole sound is normalised at once.
    if (safe.normalizationInterval * sampleRate < 1)
        safe.compressDynamicRange = false;
    bound(safe.fadeTime, 0, kLongestFade, 0);
    for (auto &[target, noise] : safe.noiseParams) {
        bound(noise.frequency, 0, sampleRate, 0);
        bound(noise.amplitude, -kMostCents, kMostCents, 0);
        bound(noise.lacunarity, 0, kMostRatio, 1);
        // With 100 octaves, 60 dB more for each makes 6000 dB, a factor of 10^300, which a double
        // still holds.
        bound(noise.dbDelta, -kMostDecibels, kMostOctaveRise, 0);
        noise.numOvertones = std::clamp(noise.numOvertones, 0, kMostNoiseOctaves);
    }
    for (auto &[target, sine] : safe.sineWaveParams) {
        bound(sine.frequency, 0, sampleRate / 2, 0);
        bound(sine.amplitude, -kMostCents, kMostCents, 0);
    }
    for (auto &[target, gradient] : safe.gradientParams) {
        bound(gradient.from, 0, kMostCents, 100);
        bound(gradient.to, 0, kMostCents, 100);
    }
    makeSafe(safe.defaultNode.filters, sampleRate);
    for (FormantPathNode &node : safe.nodes) {
        bound(node.timeFraction, 0, 1, 0);
        bound(node.smoothness, 0, 100, 0);
        makeSafe(node.filters, sampleRate);
    }
    return safe;
}
