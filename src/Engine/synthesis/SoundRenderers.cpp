#include "synthesis/SoundRenderers.h"

#include "signal/VectorMath.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace SoundGeneratorPolicies
{

namespace
{
constexpr double kTwoPi = 6.283185307179586;
using Scratch = std::array<double, kMostValues>;
} // namespace

void Gradient::render(double *block, int count)
{
    for (int i = 0; i < count; ++i, ++m_frame) {
        const std::int64_t steps = m_frame < m_turn ? m_frame : 2 * m_turn - m_frame;
        block[i] = m_start + static_cast<double>(steps) * m_slope;
    }
}

void BellCurve::render(double *block, int count)
{
    for (int i = 0; i < count; ++i, ++m_frame)
        block[i] = m_start + m_depth * (1 - std::cos(static_cast<double>(m_frame) * m_radiansPerFrame));
}

void NotePattern::render(double *block, int count)
{
    for (int i = 0; i < count; ++i, ++m_frame)
        block[i] = m_curve.valueAt(m_frame);
}

void Noise::render(double *block, int count)
{
    for (int i = 0; i < count; ++i, ++m_frame)
        block[i] = m_oscillator.valueAt(m_frame);
}

void Sum::render(double *block, int count)
{
    std::fill_n(block, count, 0.0);
    Scratch part;
    for (const Renderer &renderer : m_parts) {
        renderer->render(part.data(), count);
        vectormath::accumulate(part.data(), block, count);
    }
}

void Modifier::apply(double *block, int count)
{
    Scratch values;
    if (cents) {
        cents->render(values.data(), count);
        for (int i = 0; i < count; ++i)
            block[i] *= std::exp2(values[static_cast<std::size_t>(i)] / 1200);
    }
    if (factors) {
        factors->render(values.data(), count);
        vectormath::multiplyBy(values.data(), block, count);
    }
}

void SineWave::render(double *block, int count)
{
    if (frequency)
        frequency->render(block, count);
    else
        std::fill_n(block, count, m_radiansPerFrame);
    if (frequencyCents) {
        Scratch cents;
        frequencyCents->render(cents.data(), count);
        for (int i = 0; i < count; ++i)
            block[i] *= std::exp2(cents[static_cast<std::size_t>(i)] / 1200);
    }
    for (int i = 0; i < count; ++i) {
        const double step = block[i];
        block[i] = m_amplitude * std::sin(m_phase);
        m_phase += step;
    }
    m_phase = std::isfinite(m_phase) ? std::fmod(m_phase, kTwoPi) : 0;
    amplitudeModifier.apply(block, count);
}

} // namespace SoundGeneratorPolicies
