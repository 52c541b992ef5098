#pragma once

#include "signal/AlignedVector.h"
#include "signal/PackedFFT.h"

/// Linear autocorrelation of frames through an FFT of twice their length. Single precision is enough for it: it
/// moves the pitch by less than a fiftieth of a cent.
class AutoCorrelation
{
public:
    /// The frame size is a power of two.
    void init(int frameSize);
    int frameSize() const { return m_fft.size() / 2; }
    /// The caller fills it; it stays as it is.
    float *frame() { return m_frame.data(); }
    const float *frame() const { return m_frame.data(); }
    void compute();
    /// For lags from 0 to frameSize - 1; times 2 * frameSize.
    float product(int lag) const { return m_spectrum[2 * lag]; }

private:
    FloatFFT m_fft;
    AlignedVector<float> m_frame; ///< and as many zeros, which keep its ends from wrapping around
    AlignedVector<float> m_power;
    AlignedVector<float> m_spectrum; ///< of the frame, then of its power
};
