/*
 * Sizes the per-column pitch arrays and derives the floored floats and the cent steps between
 * neighbours from the Hz values, so update() has to follow a change of pitch.
 */
#include "pitch/PitchCurve.h"

#include <algorithm>
#include <cmath>

void PitchCurve::resize(int columns)
{
    const auto size = static_cast<std::size_t>(columns);
    pitch.assign(size, 0.0);
    floatPitch.assign(size, 0.0f);
    cents.assign(size, 0.0f);
}

void PitchCurve::update()
{
    constexpr float kLowestPitch = 0.1f; // keeps intervals from and to silence finite
    // 1200 / ln 2: a step from 220 to 440 Hz gives 1200 cents.
    constexpr float kCentsPerNaturalLog = 1731.23405f;
    floatPitch.resize(pitch.size());
    cents.resize(pitch.size());
    for (std::size_t i = 0; i < pitch.size(); ++i) {
        floatPitch[i] = std::max(static_cast<float>(pitch[i]), kLowestPitch);
        cents[i] = i == 0 ? 0.0f : std::abs(std::log(floatPitch[i] / floatPitch[i - 1]) * kCentsPerNaturalLog);
    }
}
