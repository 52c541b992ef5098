#include "pitch/AutoCorrelation.h"

void AutoCorrelation::init(int frameSize)
{
    m_fft = FloatFFT(2 * frameSize);
    m_frame.assign(static_cast<std::size_t>(2 * frameSize), 0.0f);
    m_spectrum.assign(static_cast<std::size_t>(m_fft.spectrumSize()), 0.0f);
    m_products.assign(static_cast<std::size_t>(2 * frameSize), 0.0f);
}

const float *AutoCorrelation::compute()
{
    m_fft.forward(m_frame.data(), m_spectrum.data());
    float *spectrum = m_spectrum.data();
    for (int i = 0; i < m_fft.spectrumSize(); i += 2) {
        spectrum[i] = spectrum[i] * spectrum[i] + spectrum[i + 1] * spectrum[i + 1];
        spectrum[i + 1] = 0.0f;
    }
    m_fft.inverse(spectrum, m_products.data());
    return m_products.data();
}
