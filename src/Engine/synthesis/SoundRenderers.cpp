/*
 * Computes pitch and volume courses in place, in blocks of at most kMostValues values. Renderers
 * advance with each call, so blocks must follow one another without gaps.
 */
#include "synthesis/SoundRenderers.h"

#include "signal/VectorMath.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace SoundGeneratorPolicies
{

void Modifier::apply(double *block, int count)
{
    std::array<double, kMostValues> values;
    if (!cents.empty()) {
        std::array<double, kMostValues> sum;
        std::fill_n(sum.data(), count, 0.0);
        for (const Renderer &part : cents) {
            part->render(values.data(), count);
            vectormath::accumulate(values.data(), sum.data(), count);
        }
        // Cents add where ratios multiply: 700 and 500 make 1200, which doubles the value.
        for (int i = 0; i < count; ++i)
            block[i] *= std::exp2(sum[i] / 1200);
    }
    if (factors) {
        factors->render(values.data(), count);
        vectormath::multiplyBy(values.data(), block, count);
    }
}

void SineWave::render(double *block, int count)
{
    constexpr double kTwoPi = 6.283185307179586;
    if (frequency)
        frequency->render(block, count);
    else
        std::fill_n(block, count, m_radiansPerFrame);
    frequencyModifier.apply(block, count);
    for (int i = 0; i < count; ++i) {
        const double step = block[i];
        // The block holds the phase steps until here, so each must be read before its sample
        // replaces it.
        block[i] = m_amplitude * std::sin(m_phase);
        m_phase += step;
    }
    // Wrapping keeps the phase precise. A phase that is not finite would spoil all later samples,
    // so it restarts at 0.
    m_phase = std::isfinite(m_phase) ? std::fmod(m_phase, kTwoPi) : 0;
    amplitudeModifier.apply(block, count);
}

} // namespace SoundGeneratorPolicies
