#pragma once

// Scaling of sample buffers, for float and double. A constant buffer becomes 0 (unit range) or -1 (signed range).

/// Minimum to 0, maximum to 1, in place.
template <typename Sample>
void normalizeToUnitRange(Sample *samples, int length);
/// Also reports where the maximum and the minimum were.
void normalizeToUnitRange(float *samples, int length, int &maxIndex, int &minIndex);
template <typename Sample>
void normalizeToUnitRange(const Sample *source, Sample *target, int length);
/// Also reports the minimum and the distance from there to the maximum.
void normalizeToUnitRange(const float *source, float *target, int length, float &min, float &range);
void normalizeToUnitRange(const double *source, double *target, int length, double &min, double &max);

/// Minimum to -1, maximum to 1.
template <typename Sample>
void normalizeToSignedRange(const Sample *source, Sample *target, int length);

/// Scales so that the largest absolute value equals peak. Silence stays silent.
void normalizeToPeak(double *samples, int length, double peak);
