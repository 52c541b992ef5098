#pragma once

class BinColumnMap;
class FFTPointsBase;
class LinLogConverter;

/// Finds the bin under a frequency and the peak nearest to it on screen. Built for one question; owns nothing.
class SpectrumPeakFinder
{
public:
    /// spectrum holds one level in dB per bin of the table. The scale is the view's frequency axis, or null.
    SpectrumPeakFinder(const FFTPointsBase &bins, const float *spectrum, const LinLogConverter *scale);

    /// Answers the frequency found. Without snap it is that of the strongest bin drawn at the same pixel.
    double findPeak(const BinColumnMap &map, int &pixel, double &frequency, float &level, bool snap) const;

    /// The next two answer false when the bin's value is not finite.
    bool nearestPeak(int bin, int &peakBin, double &peakFrequency) const;
    /// The peaks left and right of the bin; both are the bin itself when it is one.
    bool peakAround(int bin, int &low, int &high) const;
    /// The strongest bin at the pixel of the frequency. edge is -1 on an inverted axis, else 0.
    int binAtPosition(const BinColumnMap &map, double frequency, int &pixel, float &level, int &edge) const;

private:
    const FFTPointsBase &m_bins;
    const float *m_spectrum;
    const LinLogConverter *m_scale;
};
