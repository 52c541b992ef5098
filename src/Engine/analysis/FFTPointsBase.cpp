#include "analysis/FFTPointsBase.h"

#include <algorithm>

void FFTPointsBase::setup(int points, double sampleRate)
{
    binWidth = sampleRate / points;
    binCount = points / 2;
    binFrequencies.resize(binCount);
    for (int bin = 0; bin < binCount; ++bin)
        binFrequencies[bin] = bin * binWidth;
    if (binCount > 0)
        binFrequencies[0] = 1e-12;
}

int FFTPointsBase::nearestBin(double frequency) const
{
    const auto above = std::lower_bound(binFrequencies.begin(), binFrequencies.end(), frequency);
    const int bin = std::min(static_cast<int>(above - binFrequencies.begin()), binCount - 1);
    if (bin > 0 && frequency - binFrequencies[bin - 1] < binFrequencies[bin] - frequency)
        return bin - 1;
    return std::max(bin, 0);
}
