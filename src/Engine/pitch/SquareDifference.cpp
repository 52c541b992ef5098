#include "pitch/SquareDifference.h"

#include "pitch/AutoCorrelation.h"

#include <algorithm>

namespace pitch
{

double computeNsdf(AutoCorrelation &correlation, std::vector<double> &nsdf, int lagCount)
{
    const int size = correlation.frameSize();
    const float *frame = correlation.frame();
    correlation.compute();
    const double scale = 0.5 / size;
    const double energy = scale * correlation.product(0);
    // Shifted instead of divided, which would take a fifth of the detector's time.
    const int lags = correlation.lagsPerSample();
    const int shift = std::ilogb(lags);
    // The energy of the two overlapping parts, which shrink by one sample at either end for every lag of a whole
    // sample; times `lags`.
    double overlapping = 2.0 * lags * energy;
    // Next to a click that lies in neither part, only its share of the frame's offset is left, which fits every lag.
    const double least = 4.0 * lags * energy / size;
    const double factor = 2.0 * lags * scale;
    for (int i = 0; i < lagCount; ++i) {
        const int sample = i >> shift;
        const double first = frame[sample];
        const double last = frame[size - 1 - sample];
        overlapping -= first * first + last * last;
        nsdf[i] = overlapping > least ? factor * correlation.product(i + 1) / overlapping : 0.0;
    }
    return energy;
}

int firstKeyPosition(const std::vector<double> &nsdf, int end)
{
    int position = 0;
    while (position < end / 3 && nsdf[position] > 0.0)
        ++position;
    while (position < end && nsdf[position] <= 0.0)
        ++position;
    return std::max(position, 1);
}

Peak interpolatePeak(const std::vector<double> &nsdf, int position)
{
    const double before = nsdf[position - 1];
    const double after = nsdf[position + 1];
    const double curvature = before + after - 2.0 * nsdf[position];
    Peak peak{position + 1.0, nsdf[position]};
    if (curvature != 0.0) {
        const double slope = before - after;
        peak.lag += slope / (2.0 * curvature);
        peak.value -= slope * slope / (8.0 * curvature);
    }
    return peak;
}

int pitchBufferSize(int window, double divisor, double sampleRate)
{
    const double samples = window < 1 ? sampleRate / divisor : window;
    int size = 16;
    while (size < samples && size < (1 << 24))
        size *= 2;
    return size;
}

} // namespace pitch
