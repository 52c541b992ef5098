/*
 * Turns a frequency, such as one under the mouse, into a bin, a pixel and a level. The bins that
 * share the pixel are searched for the strongest, and with snap the search goes on from there to a
 * visible peak. Peaks are told from ripple by one pass over the levels that needs a clear fall
 * after each rise. The spectrum and the bin table are only read.
 */
#include "analysis/SpectrumPeakFinder.h"

#include "analysis/FFTPointsBase.h"
#include "signal/BinColumnMap.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

SpectrumPeakFinder::SpectrumPeakFinder(const FFTPointsBase &bins, const float *spectrum, const LinLogConverter *scale,
                                       double lowestLevel)
    : m_bins(bins)
    , m_spectrum(spectrum)
    , m_scale(scale)
    , m_lowestLevel(static_cast<float>(lowestLevel))
{
}

double SpectrumPeakFinder::findPeak(const BinColumnMap &map, int &pixel, double &frequency, float &level,
                                    bool snap) const
{
    int edge = 0;
    // The bin found here may differ from the one nearest to the frequency, and the peak search
    // starts from it.
    int bin = binAtPosition(map, frequency, pixel, level, edge);
    if (!snap)
        frequency = m_bins.binFrequencies[bin];
    else if (nearestPeak(bin, bin, frequency))
        level = m_spectrum[bin];
    pixel = m_scale ? m_scale->valueToPixel(frequency) : std::max(pixel, 0) + edge;
    return frequency;
}

int SpectrumPeakFinder::binAtPosition(const BinColumnMap &map, double frequency, int &pixel, float &level,
                                      int &edge) const
{
    const std::vector<int> &pixels = map.binPixel;
    const int nearest = m_bins.nearestBin(frequency);
    pixel = pixels[nearest];
    edge = pixels.back() < pixels.front() ? -1 : 0;
    // Where several bins fall on one pixel, the search widens both ways to all of them.
    int first = nearest;
    while (first > 0 && pixels[first - 1] == pixel)
        --first;
    int end = nearest + 1;
    while (end < m_bins.binCount && pixels[end] == pixel)
        ++end;
    const int strongest = static_cast<int>(std::max_element(m_spectrum + first, m_spectrum + end) - m_spectrum);
    level = m_spectrum[strongest];
    return strongest;
}

float SpectrumPeakFinder::levelOf(int bin) const
{
    // Infinite and NaN levels would spoil the comparisons. Raising weak levels to the floor also
    // keeps variations below it from forming peaks.
    return std::isfinite(m_spectrum[bin]) ? std::max(m_lowestLevel, m_spectrum[bin]) : m_lowestLevel;
}

void SpectrumPeakFinder::peaksAround(int bin, int &low, int &high) const
{
    // dB. What stands out less from its surroundings is taken for the ripple of noise.
    constexpr float kVisibleRise = 6.0f;
    low = high = -1;
    bool rises = false;
    int turn = 0; // the highest bin of this rise, or the lowest of this fall
    // A peak counts once the level has fallen 6 dB below it. With -100, -60, -63, -70 the turn
    // moves to bin 1, -63 is too close, and -70 confirms bin 1. A rise that lasts to the final bin
    // is never confirmed, so a peak always has both neighbours.
    for (int i = 1; i < m_bins.binCount && high < 0; ++i) {
        const float step = levelOf(i) - levelOf(turn);
        if (rises ? step > 0.0f : step < 0.0f) {
            turn = i;
        } else if (std::abs(step) >= kVisibleRise) {
            if (rises && turn <= bin)
                low = turn;
            if (rises && turn >= bin)
                high = turn;
            rises = !rises;
            turn = i;
        }
    }
}

bool SpectrumPeakFinder::nearestPeak(int bin, int &peakBin, double &peakFrequency) const
{
    int low = 0;
    int high = 0;
    peaksAround(bin, low, high);
    if (low < 0 && high < 0)
        return false;
    if (low < 0 || high < 0) {
        peakBin = std::max(low, high);
    } else if (m_scale) {
        const auto pixelOf = [this](int index) { return m_scale->valueToPixel(index * m_bins.binWidth); };
        // Distance counts as seen on screen, not in Hz. With peaks at pixels 40 and 52 and the bin
        // at 45, the lower one wins by 5 to 7.
        const int pixel = pixelOf(bin);
        peakBin = std::abs(pixelOf(low) - pixel) < std::abs(pixelOf(high) - pixel) ? low : high;
    } else {
        peakBin = m_spectrum[low] > m_spectrum[high] ? low : high;
    }
    // The vertex of the parabola through the peak and its neighbours.
    const double before = levelOf(peakBin - 1);
    const double after = levelOf(peakBin + 1);
    // Below 0, since a peak is higher than the bin before it and not lower than the one after.
    // With -12, -10, -14 it is -6 and the vertex lies 2 / -12 = -0.17 bins from the peak.
    const double curvature = before + after - 2.0 * levelOf(peakBin);
    peakFrequency = (peakBin + (before - after) / (2.0 * curvature)) * m_bins.binWidth;
    return true;
}
