/*
 * Scales buffers linearly by their extremes. The range functions find minimum and maximum first
 * and pass them to `rescale`, which shifts and then multiplies; the overloads differ in what they
 * report about the source. `normalizeToPeak` only multiplies, so zero stays zero.
 */
#include "signal/Normalization.h"

#include "signal/VectorMath.h"

#include <algorithm>
#include <cmath>

using vectormath::Extremes;

namespace
{
/// Minimum to 0, maximum to top; only the shift for a constant buffer.
template <typename Sample>
void rescale(const Sample *source, Sample *target, int length, const Extremes<Sample> &extremes, Sample top)
{
    // The extremes were taken before this call, because source and target may be the same buffer
    // and this step already overwrites it.
    vectormath::add(source, target, length, -extremes.min);
    const Sample range = extremes.max - extremes.min;
    // A constant buffer has range 0; after the shift it is all zeros, and dividing by the range
    // must be avoided.
    if (range > 0)
        vectormath::multiply(target, target, length, top / range);
}
} // namespace

template <typename Sample>
void normalizeToUnitRange(Sample *samples, int length)
{
    normalizeToUnitRange<Sample>(samples, samples, length);
}

template <typename Sample>
void normalizeToUnitRange(const Sample *source, Sample *target, int length)
{
    rescale(source, target, length, vectormath::findExtremes(source, length), Sample(1));
}

void normalizeToUnitRange(float *samples, int length, int &maxIndex, int &minIndex)
{
    // The callee takes the minimum's index first, the reverse of the order here. Positions are
    // found before the samples are overwritten.
    vectormath::findExtremePositions(samples, length, minIndex, maxIndex);
    normalizeToUnitRange(samples, length);
}

void normalizeToUnitRange(const float *source, float *target, int length, float &min, float &range)
{
    const Extremes<float> extremes = vectormath::findExtremes(source, length);
    // These describe the source, so target * range + min leads back to it, within rounding. For a
    // constant buffer range is 0.
    min = extremes.min;
    range = extremes.max - extremes.min;
    rescale(source, target, length, extremes, 1.0f);
}

void normalizeToUnitRange(const double *source, double *target, int length, double &min, double &max)
{
    const Extremes<double> extremes = vectormath::findExtremes(source, length);
    min = extremes.min;
    max = extremes.max;
    rescale(source, target, length, extremes, 1.0);
}

template <typename Sample>
void normalizeToSignedRange(const Sample *source, Sample *target, int length)
{
    // Goes by way of 0 to 2: the samples -3, 1, 5 are shifted to 0, 4, 8, multiplied by 2 / 8 to
    // 0, 1, 2, and end as -1, 0, 1.
    rescale(source, target, length, vectormath::findExtremes(source, length), Sample(2));
    vectormath::add(target, target, length, Sample(-1));
}

void normalizeToPeak(double *samples, int length, double peak)
{
    const Extremes<double> extremes = vectormath::findExtremes(samples, length);
    // The larger side decides: extremes -4 and 2 with peak 1 give the factor 0.25, hence -1 and
    // 0.5.
    const double largest = std::max(std::abs(extremes.min), std::abs(extremes.max));
    if (largest > 0.0)
        vectormath::multiply(samples, samples, length, peak / largest);
}

// The template bodies are visible only here, so other sources can link just the sample types
// instantiated below.
template void normalizeToUnitRange(float *, int);
template void normalizeToUnitRange(double *, int);
template void normalizeToUnitRange(const float *, float *, int);
template void normalizeToUnitRange(const double *, double *, int);
template void normalizeToSignedRange(const float *, float *, int);
template void normalizeToSignedRange(const double *, double *, int);
