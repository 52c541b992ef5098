#pragma once

#include "signal/AlignedVector.h"
#include "signal/PackedFFT.h"

/// Linear autocorrelation of double-precision frames through an FFT of twice their length.
class AutoCorrelation
{
public:
    /// The frame size is a power of two.
    void init(int frameSize);
    /// Writes the lags 1 to frameSize - 1 and answers lag 0, the frame's energy.
    double compute(const double *input, double *output);

private:
    DoubleFFT m_fft;
    AlignedVector<double> m_buffer;
    AlignedVector<double> m_spectrum;
};
