#pragma once

#include <array>
#include <cstdint>

namespace Options
{
class NoiseParam;
}

/// A smooth random curve (one-dimensional simplex noise, summed over octaves) that depends on nothing but the frame.
/// Immutable: any thread may read it.
class NoiseOscillator
{
public:
    /// The curve reaches the amplitude divided by this.
    static constexpr double kScale = 0.947553;

    NoiseOscillator(const Options::NoiseParam &param, std::uint32_t seed, double sampleRate);

    double valueAt(std::int64_t frame) const;
    int octaves() const { return m_octaves; }

private:
    double noise(double x) const;

    double m_step; ///< of the noise coordinate with each frame
    double m_amplitude;
    double m_lacunarity;
    double m_persistence; ///< weight of an octave to the one below
    int m_octaves = 0;
    std::array<std::uint8_t, 65536> m_permutation;
};
