/*
 * Turns frequency filters into one gain per FFT bin and applies these to sound in blocks that
 * overlap by half. The setters write only the mask; processBlock windows a block, transforms it,
 * multiplies it by the mask and adds the result to the tail of the block before. The work buffers
 * belong to the object, so it can handle only one block at a time.
 */
#include "filters/SpectralFilter.h"

#include "filters/FrequencyFilterData.h"
#include "ranges/FrameRange.h"
#include "signal/SignalWindow.h"
#include "signal/VectorMath.h"

#include <algorithm>
#include <cmath>

SpectralFilter::SpectralFilter(int sampleRate, int blockSize)
    : m_blockSize(blockSize)
    , m_binWidth(static_cast<double>(sampleRate) / blockSize)
    , m_fft(blockSize)
    , m_window(static_cast<std::size_t>(blockSize), 1.0f)
    , m_mask(m_window.size(), 1.0f)
    , m_time(m_window.size())
    , m_spectrum(m_window.size() + 2)
{
    applyWindow(SignalWindow::Hann, m_window.data(), blockSize);
    // The window acts twice, before and after the transforms, so its root is taken: the product is
    // one Hann window. The clamp keeps a value just below 0 from turning into NaN.
    for (float &value : m_window)
        value = std::sqrt(std::max(0.0f, value));
    m_synthesisWindow = m_window;
    for (float &value : m_synthesisWindow)
        value /= static_cast<float>(blockSize);
}

// At 48000 Hz and blocks of 4096 a bin spans 11.72 Hz, so 1000 Hz lies at 85.33 and gives bin 85.
// NaN fails the negated tests and ends at 0.
int SpectralFilter::nearestBin(float hz) const
{
    const int last = m_blockSize / 2 - 1;
    if (!(hz > 0) || !(m_binWidth > 0))
        return 0;
    const double position = hz / m_binWidth;
    // Halfway between two bins the upper one counts.
    return position >= last ? last : static_cast<int>(std::floor(position + 0.5));
}

void SpectralFilter::setGains(int firstBin, int endBin, float gain)
{
    // Gains lie in pairs: bins 3 up to 5 fill entries 6 to 9, and bin 5 keeps its gain.
    if (firstBin < endBin)
        std::fill(m_mask.begin() + 2 * firstBin, m_mask.begin() + 2 * endBin, gain);
}

template <typename Visitor>
void SpectralFilter::forEachJoinedBand(const std::vector<std::pair<int, int>> &bands, Visitor visit) const
{
    std::vector<FrameRange> joined;
    for (const auto &[lower, upper] : bands)
        joined.emplace_back(lower, upper);
    compactRangeList(joined);
    for (const FrameRange &band : joined)
        visit(nearestBin(static_cast<float>(band.start)), nearestBin(static_cast<float>(band.end)));
}

void SpectralFilter::setFilters(const FrequencyFilterData &data)
{
    const std::vector<std::pair<int, int>> bands = data.enabledBands();
    const int bins = m_blockSize / 2;
    setGains(0, bins, data.inclusive && !bands.empty() ? 0.0f : 1.0f);
    if (!data.inclusive)
        forEachJoinedBand(bands, [this](int first, int last) { setGains(first, last, 0.0f); });

    std::vector<float> curve;
    for (const FrequencyFilter &filter : data.filters) {
        if (!filter.enabled)
            continue;
        const int first = nearestBin(filter.lowerFrequency);
        const int count = nearestBin(filter.upperFrequency) - first + 1;
        curve.assign(count, filter.strength);
        if (data.useCurve && count >= 3)
            applyWindow(SignalWindow::Hann, curve.data(), count);
        for (int i = 0; i < count; ++i) {
            const int bin = first + i;
            // The larger gain wins where filters overlap: strengths 0.3 and 0.8 give 0.8, in
            // either order.
            setGains(bin, bin + 1, std::max(gain(bin), curve[i]));
        }
    }
}

void SpectralFilter::setBands(bool inclusive, const std::vector<std::pair<int, int>> &bands)
{
    const bool mute = inclusive && !bands.empty();
    setGains(0, m_blockSize / 2, mute ? 0.0f : 1.0f);
    forEachJoinedBand(bands, [&](int first, int last) { setGains(first, last, inclusive ? 1.0f : 0.0f); });
}

void SpectralFilter::processBlock(const float *firstHalf, const float *secondHalf, float *out)
{
    const int half = m_blockSize / 2;
    vectormath::multiplyInto(m_window.data(), firstHalf, m_time.data(), half);
    vectormath::multiplyInto(m_window.data() + half, secondHalf, m_time.data() + half, half);
    m_fft.forward(m_time.data(), m_spectrum.data());
    // The spectrum holds two values more than the mask; that last pair stays as it is.
    vectormath::multiplyBy(m_mask.data(), m_spectrum.data(), m_blockSize);
    m_fft.inverse(m_spectrum.data(), m_time.data());
    // The second half is overwritten, not added to, so it may hold anything on entry.
    vectormath::addProduct(m_synthesisWindow.data(), m_time.data(), out, half);
    vectormath::multiplyInto(m_synthesisWindow.data() + half, m_time.data() + half, out + half, half);
}

// Input and output must be separate buffers, as each block writes its tail where the next one
// would read. With blocks of 4, 10 frames are filtered in blocks that start at 0, 2, 4 and 6.
void SpectralFilter::process(const float *in, float *out, int count)
{
    const int half = m_blockSize / 2;
    std::fill_n(out, std::min(half, count), 0.0f);
    for (; count >= m_blockSize; count -= half, in += half, out += half)
        processBlock(in, in + half, out);
}
