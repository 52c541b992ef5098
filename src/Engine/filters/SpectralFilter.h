#pragma once

#include "signal/PackedFFT.h"

#include <utility>
#include <vector>

class FrequencyFilterData;

/// Filters sound in overlapping blocks: transform, gain for each bin, transform back, overlap-add.
/// Has no lock: whoever shares it guards it. Processing allocates nothing.
class SpectralFilter
{
public:
    /// The block size is a power of two.
    SpectralFilter(int sampleRate, int blockSize);

    /// Takes the gains of a document's filters; without an enabled band everything passes.
    void setFilters(const FrequencyFilterData &data);
    /// Plain gains of 0 and 1 from bands in whole hertz.
    void setBands(bool inclusive, const std::vector<std::pair<int, int>> &bands);

    int blockSize() const { return m_blockSize; }
    int nearestBin(float hz) const;
    /// Gain of a bin. The one at half the sample rate always passes.
    float gain(int bin) const { return 2 * bin < m_blockSize ? m_mask[2 * static_cast<std::size_t>(bin)] : 1.0f; }

    /// Filters one block whose halves may lie apart. The first half of `out` holds the tail of the block before
    /// (zeros at first) and is finished afterwards; the second half receives the tail of this block.
    void processBlock(const float *firstHalf, const float *secondHalf, float *out);
    /// Filters a whole buffer. Frames after the last whole block are left alone.
    void process(const float *in, float *out, int count);

private:
    void setGains(int firstBin, int endBin, float gain);
    /// Calls back with the first and last bin of each band after overlapping ones were joined.
    template <typename Visitor>
    void forEachJoinedBand(const std::vector<std::pair<int, int>> &bands, Visitor visit) const;

    int m_blockSize;
    double m_binWidth; ///< Hz
    PackedFFT m_fft;
    std::vector<float> m_window;
    std::vector<float> m_synthesisWindow; ///< undoes the scale of the transforms too
    std::vector<float> m_mask;            ///< each gain twice: for the real and the imaginary part
    std::vector<float> m_time;
    std::vector<float> m_spectrum;
};
