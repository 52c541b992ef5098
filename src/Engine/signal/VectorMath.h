#pragma once

/// Loops over whole sample buffers, for float and double. None allocates; source and target may be the same buffer
/// unless said otherwise.
namespace vectormath
{

template <typename Sample>
struct Extremes {
    Sample min = 0;
    Sample max = 0;
};

/// Both 0 for an empty buffer.
template <typename Sample>
Extremes<Sample> findExtremes(const Sample *source, int count);
template <typename Sample>
double sum(const Sample *source, int count);
/// Positions of the first minimum and the first maximum; 0 for an empty buffer.
template <typename Sample>
void findExtremePositions(const Sample *source, int count, int &minIndex, int &maxIndex);

template <typename Sample>
void add(const Sample *source, Sample *target, int count, Sample constant);
template <typename Sample>
void multiply(const Sample *source, Sample *target, int count, Sample factor);
/// target *= source
template <typename Sample>
void multiplyBy(const Sample *source, Sample *target, int count);
/// target = a * b
template <typename Sample>
void multiplyInto(const Sample *a, const Sample *b, Sample *target, int count);
/// target += a * b
template <typename Sample>
void addProduct(const Sample *a, const Sample *b, Sample *target, int count);
/// target += source
template <typename Sample>
void accumulate(const Sample *source, Sample *target, int count);

/// |X|^2 of packed bins. The target may be the spectrum itself.
template <typename Sample>
void power(const Sample *spectrum, Sample *target, int bins);
/// |X| of packed bins. The target may be the spectrum itself.
template <typename Sample>
void magnitude(const Sample *spectrum, Sample *target, int bins);
/// ln(max(source, floor)) * scale + offset; floor is positive.
template <typename Sample>
void scaledLog(const Sample *source, Sample *target, int count, Sample floor, Sample scale, Sample offset);

/// target[i] = start + i * step
template <typename Sample>
void ramp(Sample *target, int count, double start, double step);
/// amplitude * cos(phase + 2 pi * cyclesPerSample * i). phase (radians) moves on to the sample after the last, within
/// 0..2 pi, so that the next buffer continues the tone.
template <typename Sample>
void tone(Sample *target, int count, double amplitude, double cyclesPerSample, double &phase);

/// Two channels into frames (left, right), and back. The buffers must not overlap.
template <typename Sample>
void interleave(const Sample *left, const Sample *right, Sample *frames, int frameCount);
template <typename Sample>
void deinterleave(const Sample *frames, Sample *left, Sample *right, int frameCount);

void convert(const double *source, float *target, int count);

} // namespace vectormath

/// Fills the buffer with a cosine that starts at phase 0.
void generateTone(float *buffer, int length, double sampleRate, float frequency, float amplitude);
