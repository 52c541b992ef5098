#pragma once

class BinColumnMap;
class FFTPointsBase;
class LinLogConverter;

/// Finds the bin under a frequency and the visible peak nearest to it on screen. Built for one question; owns nothing.
class SpectrumPeakFinder
{
public:
    /// spectrum holds one level in dB per bin of the table. The scale is the view's frequency axis, or null.
    /// Weaker levels than the lowest, in dB, can't be seen.
    SpectrumPeakFinder(const FFTPointsBase &bins, const float *spectrum, const LinLogConverter *scale,
                       double lowestLevel = -150.0);

    /// Answers the frequency found. With snap it stays as it is when no peak can be seen, without it is that of the
    /// strongest bin drawn at the same pixel.
    double findPeak(const BinColumnMap &map, int &pixel, double &frequency, float &level, bool snap) const;

    /// Answers false when no peak can be seen. The frequency is that of the top, between the bins.
    bool nearestPeak(int bin, int &peakBin, double &peakFrequency) const;
    /// The visible peaks left and right of the bin, -1 for none; both are the bin itself when it is one.
    void peaksAround(int bin, int &low, int &high) const;
    /// The strongest bin at the pixel of the frequency. edge is -1 on an inverted axis, else 0.
    int binAtPosition(const BinColumnMap &map, double frequency, int &pixel, float &level, int &edge) const;

private:
    float levelOf(int bin) const;

    const FFTPointsBase &m_bins;
    const float *m_spectrum;
    const LinLogConverter *m_scale;
    float m_lowestLevel;
};
