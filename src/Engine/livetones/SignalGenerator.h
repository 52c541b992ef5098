#pragma once

/// A sawtooth wave, the test signal that the resonances colour.
class SignalGenerator
{
public:
    void setSampleRate(int sampleRate) { m_sampleRate = sampleRate; }
    /// The period is 2 * duty / frequency. The wave goes on where it is.
    void setWave(double frequency, double duty, double amplitude);
    void restart() { m_phase = 0; }
    void render(double *samples, int count);

private:
    int m_sampleRate = 44100;
    double m_frequency = 1;
    double m_duty = 0.5;
    double m_amplitude = 1;
    double m_phase = 0; ///< in periods
};
