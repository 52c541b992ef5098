/*
 * Computes repeatable noise from a shuffled table. The constructor fixes the number of octaves and
 * shuffles the table from the seed; afterwards valueAt() sums noise() over the octaves without
 * changing any state, so frames can be read in any order.
 */
#include "synthesis/NoiseOscillator.h"

#include "tones/ModifierParams.h"

#include <cmath>
#include <random>
#include <utility>

namespace
{
constexpr double kKernelScale = 32.0 / 81.0;

double gradient(std::uint8_t hash)
{
    // The low three bits give a slope from 1 to 8, the fourth its sign: 11 becomes -4.
    const double slope = (hash & 7) + 1;
    return hash & 8 ? -slope : slope;
}

double fourthPower(double x)
{
    return x * x * x * x;
}
} // namespace

NoiseOscillator::NoiseOscillator(const Options::NoiseParam &param, std::uint32_t seed, double sampleRate)
    : m_step(param.frequency * 2 / sampleRate)
    , m_amplitude(param.amplitude / kScale)
    , m_lacunarity(param.lacunarity)
    , m_persistence(std::pow(10.0, param.dbDelta * 0.05))
{
    // Octaves above half the sample rate are left out.
    if (param.frequency <= 0)
        m_octaves = 1;
    for (double hz = param.frequency; hz > 0 && hz < sampleRate / 2 && m_octaves < param.numOvertones;
         hz *= m_lacunarity)
        ++m_octaves;

    // The cast wraps, so each byte value occurs 256 times and the 16 slopes are equally frequent.
    for (std::size_t i = 0; i < m_permutation.size(); ++i)
        m_permutation[i] = static_cast<std::uint8_t>(i);
    std::mt19937 random(seed);
    for (std::size_t i = 0; i + 1 < m_permutation.size(); ++i) {
        const std::uint64_t choices = m_permutation.size() - i;
        // The upper half of the 64-bit product is an index from 0 to choices - 1. Without a
        // library distribution, whose results may differ between implementations, a seed gives the
        // same table everywhere.
        std::swap(m_permutation[i], m_permutation[i + static_cast<std::size_t>(random() * choices >> 32)]);
    }
}

double NoiseOscillator::noise(double x) const
{
    const double floor = std::floor(x);
    const auto index = static_cast<std::int64_t>(floor);
    const double x0 = x - floor;
    const double x1 = x0 - 1;
    // Both kernels vanish at whole numbers, so the curve is 0 there. The mask repeats the table
    // after 65536 places and also suits negative indices.
    const double value = fourthPower(1 - x0 * x0) * x0 * gradient(m_permutation[index & 0xFFFF]) +
                         fourthPower(1 - x1 * x1) * x1 * gradient(m_permutation[(index + 1) & 0xFFFF]);
    return value * kKernelScale;
}

double NoiseOscillator::valueAt(std::int64_t frame) const
{
    double x = m_step * static_cast<double>(frame);
    double weight = 1;
    double sum = 0;
    double weights = 0;
    for (int octave = 0; octave < m_octaves; ++octave) {
        sum += weight * noise(x);
        weights += weight;
        x *= m_lacunarity;
        weight *= m_persistence;
    }
    // Dividing by the weights keeps the range independent of the number of octaves. A frequency of
    // half the sample rate or more leaves no octave, and the result is 0.
    return weights > 0 ? m_amplitude * sum / weights : 0;
}
