#pragma once

#include "signal/AlignedVector.h"
#include "signal/PackedFFT.h"

/// Linear autocorrelation of frames through an FFT of twice their length. Single precision is enough for it: it
/// moves the pitch by less than a fiftieth of a cent.
class AutoCorrelation
{
public:
    /// Both are powers of two. With several lags for each sample, those between the samples are interpolated.
    void init(int frameSize, int lagsPerSample = 1);
    int frameSize() const { return m_fft.size() / 2; }
    int lagsPerSample() const { return m_lagFft.size() / m_fft.size(); }
    /// The caller fills it; it stays as it is.
    float *frame() { return m_frame.data(); }
    const float *frame() const { return m_frame.data(); }
    void compute();
    /// For lags from 0 to frameSize * lagsPerSample - 1; times 2 * frameSize.
    float product(int lag) const { return m_spectrum[2 * lag]; }

private:
    PackedFFT m_fft;
    PackedFFT m_lagFft;
    AlignedVector<float> m_frame; ///< and as many zeros, which keep its ends from wrapping around
    AlignedVector<float> m_power;
    AlignedVector<float> m_spectrum; ///< of the frame, then of its power
};
