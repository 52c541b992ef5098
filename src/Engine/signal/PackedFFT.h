#pragma once

/// Real FFT of one size. The spectrum is packed as real and imaginary parts of the bins 0..size/2, that is size + 2
/// values. Neither direction scales: forward and inverse together multiply by size.
///
/// Creating one takes a lock and may plan for some milliseconds. Transforms allocate nothing, take no lock and may run
/// in several threads at once. Input and output must not overlap; the input stays as it is. Buffers may lie anywhere,
/// those of AlignedVector are the fastest.
class PackedFFT
{
public:
    /// Size 0 makes an empty transform, which does nothing.
    explicit PackedFFT(int size = 0);

    int size() const { return m_size; }
    int spectrumSize() const { return m_size > 0 ? m_size + 2 : 0; }

    void forward(const float *samples, float *spectrum) const;
    void inverse(const float *spectrum, float *samples) const;

private:
    int m_size;
    const void *m_plans = nullptr; ///< shared by all transforms of this size, kept to the end of the program
};
