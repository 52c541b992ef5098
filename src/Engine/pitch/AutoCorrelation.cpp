#include "pitch/AutoCorrelation.h"

#include "signal/VectorMath.h"

void AutoCorrelation::init(int frameSize, int lagsPerSample)
{
    m_fft = PackedFFT(2 * frameSize);
    m_lagFft = PackedFFT(2 * frameSize * lagsPerSample);
    m_frame.assign(2 * frameSize, 0.0f);
    m_spectrum.assign(m_lagFft.spectrumSize(), 0.0f);
    m_power.assign(m_lagFft.size(), 0.0f);
}

void AutoCorrelation::compute()
{
    m_fft.forward(m_frame.data(), m_spectrum.data());
    const int size = frameSize();
    vectormath::power(m_spectrum.data(), m_power.data(), size + 1);
    // The power is the same for negative frequencies: forward then gives what inverse would, in less time.
    // The zeros in the middle, above half the sample rate, interpolate.
    if (lagsPerSample() > 1)
        m_power[size] = 0.0f;
    std::reverse_copy(m_power.begin() + 1, m_power.begin() + size, m_power.end() - size + 1);
    m_lagFft.forward(m_power.data(), m_spectrum.data());
}
