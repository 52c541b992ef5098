/*
 * Renders a sawtooth whose phase carries over from one block to the next, so that neither block
 * limits nor a changed wave restart it.
 */
#include "livetones/SignalGenerator.h"

#include <cmath>

void SignalGenerator::setWave(double frequency, double duty, double amplitude)
{
    m_frequency = frequency;
    m_duty = duty;
    m_amplitude = amplitude;
}

void SignalGenerator::render(double *samples, int count)
{
    // Periods per sample: 100 Hz with duty 0.5 at 44100 Hz gives 100 / 44100, one period in 441
    // samples.
    const double step = m_frequency / (2.0 * m_sampleRate * m_duty);
    for (int i = 0; i < count; ++i) {
        samples[i] = (m_phase - std::floor(m_phase + 0.5)) * 2 * m_amplitude;
        m_phase += step;
    }
    // Keeps the phase within one period, so that it loses no precision in a long sound.
    m_phase -= std::floor(m_phase);
}
