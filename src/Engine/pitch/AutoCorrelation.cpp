#include "pitch/AutoCorrelation.h"

#include "signal/VectorMath.h"

#include <algorithm>

void AutoCorrelation::init(int frameSize)
{
    m_fft = DoubleFFT(2 * frameSize);
    m_buffer.assign(static_cast<std::size_t>(2 * frameSize), 0.0);
    m_spectrum.assign(static_cast<std::size_t>(m_fft.spectrumSize()), 0.0);
}

double AutoCorrelation::compute(const double *input, double *output)
{
    const int size = m_fft.size();
    const int frameSize = size / 2;
    // The zeros behind the frame keep the ends from wrapping around.
    std::copy_n(input, frameSize, m_buffer.begin());
    std::fill(m_buffer.begin() + frameSize, m_buffer.end(), 0.0);
    m_fft.forward(m_buffer.data(), m_spectrum.data());
    double *spectrum = m_spectrum.data();
    for (int i = 0; i < size + 2; i += 2) {
        spectrum[i] = spectrum[i] * spectrum[i] + spectrum[i + 1] * spectrum[i + 1];
        spectrum[i + 1] = 0.0;
    }
    m_fft.inverse(spectrum, m_buffer.data());
    vectormath::multiply(m_buffer.data() + 1, output, frameSize - 1, 1.0 / size);
    return m_buffer[0] / size;
}
