#pragma once

#include <vector>

/// The bins of a spectrum and their centre frequencies.
class FFTPointsBase
{
public:
    void setup(int points, double sampleRate);
    /// The bin whose centre lies nearest to the frequency, the upper one of two equally near. Clamped to the table.
    int nearestBin(double frequency) const;

    double binWidth = 0.0; ///< Hz
    int binCount = 0;      ///< half the transform size; the Nyquist bin never enters a spectrum
    /// Bin 0 counts as 1e-12 Hz, so that logarithmic scales never meet a zero.
    std::vector<double> binFrequencies;
};
