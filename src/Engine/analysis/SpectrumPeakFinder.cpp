#include "analysis/SpectrumPeakFinder.h"

#include "analysis/FFTPointsBase.h"
#include "signal/BinColumnMap.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

SpectrumPeakFinder::SpectrumPeakFinder(const FFTPointsBase &bins, const float *spectrum, const LinLogConverter *scale)
    : m_bins(bins)
    , m_spectrum(spectrum)
    , m_scale(scale)
{
}

double SpectrumPeakFinder::findPeak(const BinColumnMap &map, int &pixel, double &frequency, float &level,
                                    bool snap) const
{
    int edge = 0;
    int bin = binAtPosition(map, frequency, pixel, level, edge);
    double peakFrequency = 0.0;
    if (snap && nearestPeak(bin, bin, peakFrequency))
        level = m_spectrum[bin];
    frequency = m_bins.binFrequencies[static_cast<std::size_t>(bin)];
    pixel = m_scale ? m_scale->valueToPixel(frequency) : std::max(pixel, 0) + edge;
    return frequency;
}

int SpectrumPeakFinder::binAtPosition(const BinColumnMap &map, double frequency, int &pixel, float &level,
                                      int &edge) const
{
    const std::vector<int> &pixels = map.binPixel;
    const int nearest = m_bins.nearestBin(frequency);
    pixel = pixels[static_cast<std::size_t>(nearest)];
    edge = pixels.back() < pixels.front() ? -1 : 0;
    int first = nearest;
    while (first > 0 && pixels[static_cast<std::size_t>(first - 1)] == pixel)
        --first;
    int end = nearest + 1;
    while (end < m_bins.binCount && pixels[static_cast<std::size_t>(end)] == pixel)
        ++end;
    const int strongest = static_cast<int>(std::max_element(m_spectrum + first, m_spectrum + end) - m_spectrum);
    level = m_spectrum[strongest];
    return strongest;
}

bool SpectrumPeakFinder::peakAround(int bin, int &low, int &high) const
{
    if (!std::isfinite(m_spectrum[bin]))
        return false;
    const int last = m_bins.binCount - 1;
    // A flat top that is higher than both sides is a peak.
    int left = bin;
    while (left > 0 && m_spectrum[left - 1] == m_spectrum[bin])
        --left;
    int right = bin;
    while (right < last && m_spectrum[right + 1] == m_spectrum[bin])
        ++right;
    low = high = bin;
    if (left > 0 && right < last && m_spectrum[left - 1] < m_spectrum[bin] && m_spectrum[right + 1] < m_spectrum[bin])
        return true;

    // Down into the valley on either side, then up to the peak behind it.
    while (low > 0 && m_spectrum[low - 1] <= m_spectrum[low])
        --low;
    while (low > 0 && m_spectrum[low - 1] >= m_spectrum[low])
        --low;
    while (high < last && m_spectrum[high + 1] <= m_spectrum[high])
        ++high;
    while (high < last && m_spectrum[high + 1] >= m_spectrum[high])
        ++high;
    return true;
}

bool SpectrumPeakFinder::nearestPeak(int bin, int &peakBin, double &peakFrequency) const
{
    int low = 0;
    int high = 0;
    if (!peakAround(bin, low, high))
        return false;
    if (m_scale) {
        const auto pixelOf = [this](int index) { return m_scale->valueToPixel(index * m_bins.binWidth); };
        const int pixel = pixelOf(bin);
        peakBin = std::abs(pixelOf(low) - pixel) < std::abs(pixelOf(high) - pixel) ? low : high;
    } else {
        peakBin = m_spectrum[low] > m_spectrum[high] ? low : high;
    }
    peakFrequency = peakBin * m_bins.binWidth;
    return true;
}
