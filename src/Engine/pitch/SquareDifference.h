#pragma once

#include <vector>

class AutoCorrelation;

/// Steps that the square-difference pitch detectors share. Positions are lags - 1, in the lags of the correlation.
namespace pitch
{

/// Writes the normalised square difference of the frame in the correlation, for the lags from 1 to lagCount, which is
/// less than the frame has: 1 for a frame that repeats after the lag, near 0 for noise. Answers the frame's energy.
double computeNsdf(AutoCorrelation &correlation, std::vector<double> &nsdf, int lagCount);

/// The first position of the search, behind the positive part around lag 0.
int firstKeyPosition(const std::vector<double> &nsdf, int end);

/// Calls `found(position)` with the highest maximum of each positive region from `start` on.
template <typename Found>
void forEachKeyMaximum(const std::vector<double> &nsdf, int start, int end, Found found)
{
    int best = 0;
    for (int i = start; i < end;) {
        if (nsdf[i] > nsdf[i - 1] && nsdf[i] >= nsdf[i + 1] && (best == 0 || nsdf[i] > nsdf[best]))
            best = i;
        ++i;
        if (i < end && nsdf[i] <= 0.0) {
            if (best > 0)
                found(best);
            best = 0;
            while (i < end && nsdf[i] <= 0.0)
                ++i;
        }
    }
    if (best > 0)
        found(best);
}

/// How high a key maximum must be to count as the period when the highest one has this value.
inline double keyThreshold(double highest, double threshold)
{
    return highest * (threshold + (1.0 - threshold) * (1.0 - highest));
}

struct Peak {
    double lag;
    double value;
};
/// The vertex of the parabola through the position and its neighbours.
Peak interpolatePeak(const std::vector<double> &nsdf, int position);

/// The buffer size for a window, or for an update rate when the window is 0.
int pitchBufferSize(int window, double divisor, double sampleRate);

} // namespace pitch
