#include "signal/VectorMath.h"

#include <algorithm>
#include <cmath>
#include <numeric>

namespace
{
constexpr double kTwoPi = 6.283185307179586;
/// Independent lanes let the compiler use vector instructions for minimum, maximum and sum. It must not unroll the
/// loops over them, which it would do first.
constexpr int kLanes = 8;
/// A rotated cosine is set right again after this many samples.
constexpr int kToneBlock = 64;
} // namespace

namespace vectormath
{

template <typename Sample>
Extremes<Sample> findExtremes(const Sample *source, int count)
{
    if (count <= 0)
        return {};
    Sample low[kLanes], high[kLanes];
    std::fill(low, low + kLanes, source[0]);
    std::fill(high, high + kLanes, source[0]);
    int i = 0;
    for (; i + kLanes <= count; i += kLanes) {
#pragma GCC unroll 1
        for (int lane = 0; lane < kLanes; ++lane) {
            const Sample value = source[i + lane];
            low[lane] = value < low[lane] ? value : low[lane];
            high[lane] = value > high[lane] ? value : high[lane];
        }
    }
    Extremes<Sample> result{*std::min_element(low, low + kLanes), *std::max_element(high, high + kLanes)};
    for (; i < count; ++i) {
        result.min = std::min(result.min, source[i]);
        result.max = std::max(result.max, source[i]);
    }
    return result;
}

template <typename Sample>
double sum(const Sample *source, int count)
{
    double sums[kLanes] = {};
    int i = 0;
    for (; i + kLanes <= count; i += kLanes) {
#pragma GCC unroll 1
        for (int lane = 0; lane < kLanes; ++lane)
            sums[lane] += source[i + lane];
    }
    return std::accumulate(source + i, source + std::max(i, count), std::accumulate(sums, sums + kLanes, 0.0));
}

template <typename Sample>
void findExtremePositions(const Sample *source, int count, int &minIndex, int &maxIndex)
{
    minIndex = maxIndex = 0;
    for (int i = 1; i < count; ++i) {
        if (source[i] < source[minIndex])
            minIndex = i;
        if (source[i] > source[maxIndex])
            maxIndex = i;
    }
}

template <typename Sample>
void add(const Sample *source, Sample *target, int count, Sample constant)
{
    for (int i = 0; i < count; ++i)
        target[i] = source[i] + constant;
}

template <typename Sample>
void multiply(const Sample *source, Sample *target, int count, Sample factor)
{
    for (int i = 0; i < count; ++i)
        target[i] = source[i] * factor;
}

template <typename Sample>
void multiplyBy(const Sample *source, Sample *target, int count)
{
    for (int i = 0; i < count; ++i)
        target[i] *= source[i];
}

template <typename Sample>
void multiplyInto(const Sample *a, const Sample *b, Sample *target, int count)
{
    for (int i = 0; i < count; ++i)
        target[i] = a[i] * b[i];
}

template <typename Sample>
void addProduct(const Sample *a, const Sample *b, Sample *target, int count)
{
    for (int i = 0; i < count; ++i)
        target[i] += a[i] * b[i];
}

template <typename Sample>
void accumulate(const Sample *source, Sample *target, int count)
{
    for (int i = 0; i < count; ++i)
        target[i] += source[i];
}

template <typename Sample>
void power(const Sample *spectrum, Sample *target, int bins)
{
    for (int i = 0; i < bins; ++i) {
        const Sample re = spectrum[2 * i];
        const Sample im = spectrum[2 * i + 1];
        target[i] = re * re + im * im;
    }
}

template <typename Sample>
void magnitude(const Sample *spectrum, Sample *target, int bins)
{
    power(spectrum, target, bins);
    for (int i = 0; i < bins; ++i)
        target[i] = std::sqrt(target[i]);
}

template <typename Sample>
void scaledLog(const Sample *source, Sample *target, int count, Sample floor, Sample scale, Sample offset)
{
    for (int i = 0; i < count; ++i)
        target[i] = std::log(std::max(source[i], floor)) * scale + offset;
}

template <typename Sample>
void ramp(Sample *target, int count, double start, double step)
{
    for (int i = 0; i < count; ++i)
        target[i] = static_cast<Sample>(start + i * step);
}

template <typename Sample>
void tone(Sample *target, int count, double amplitude, double cyclesPerSample, double &phase)
{
    const double step = kTwoPi * cyclesPerSample;
    const double stepCos = std::cos(step);
    const double stepSin = std::sin(step);
    for (int begin = 0; begin < count; begin += kToneBlock) {
        double re = amplitude * std::cos(phase + begin * step);
        double im = amplitude * std::sin(phase + begin * step);
        const int end = std::min(begin + kToneBlock, count);
        for (int i = begin; i < end; ++i) {
            target[i] = static_cast<Sample>(re);
            const double next = re * stepCos - im * stepSin;
            im = re * stepSin + im * stepCos;
            re = next;
        }
    }
    phase = std::fmod(phase + std::max(count, 0) * step, kTwoPi);
    if (phase < 0.0)
        phase += kTwoPi;
}

template <typename Sample>
void interleave(const Sample *left, const Sample *right, Sample *frames, int frameCount)
{
    for (int i = 0; i < frameCount; ++i) {
        frames[2 * i] = left[i];
        frames[2 * i + 1] = right[i];
    }
}

template <typename Sample>
void deinterleave(const Sample *frames, Sample *left, Sample *right, int frameCount)
{
    for (int i = 0; i < frameCount; ++i) {
        left[i] = frames[2 * i];
        right[i] = frames[2 * i + 1];
    }
}

void convert(const double *source, float *target, int count)
{
    for (int i = 0; i < count; ++i)
        target[i] = static_cast<float>(source[i]);
}

#define INSTANTIATE(Sample)                                                                                            \
    template Extremes<Sample> findExtremes(const Sample *, int);                                                       \
    template double sum(const Sample *, int);                                                                          \
    template void findExtremePositions(const Sample *, int, int &, int &);                                             \
    template void add(const Sample *, Sample *, int, Sample);                                                          \
    template void multiply(const Sample *, Sample *, int, Sample);                                                     \
    template void multiplyBy(const Sample *, Sample *, int);                                                           \
    template void multiplyInto(const Sample *, const Sample *, Sample *, int);                                         \
    template void addProduct(const Sample *, const Sample *, Sample *, int);                                           \
    template void accumulate(const Sample *, Sample *, int);                                                           \
    template void power(const Sample *, Sample *, int);                                                                \
    template void magnitude(const Sample *, Sample *, int);                                                            \
    template void scaledLog(const Sample *, Sample *, int, Sample, Sample, Sample);                                    \
    template void ramp(Sample *, int, double, double);                                                                 \
    template void tone(Sample *, int, double, double, double &);                                                       \
    template void interleave(const Sample *, const Sample *, Sample *, int);                                           \
    template void deinterleave(const Sample *, Sample *, Sample *, int);

INSTANTIATE(float)
INSTANTIATE(double)
#undef INSTANTIATE

} // namespace vectormath

void generateTone(float *buffer, int length, double sampleRate, float frequency, float amplitude)
{
    double phase = 0.0;
    vectormath::tone(buffer, length, amplitude, frequency / sampleRate, phase);
}
