#pragma once

#include "notes/LinLogConverter.h"

#include <vector>

/// Reduces spectra to samples along a frequency axis: where bins lie far apart, each bin is a sample at its own
/// fractional pixel (the sparse part); where they crowd, each pixel gets the maximum of its bins (the dense part).
/// Built once per view size and scale; `resample` neither allocates nor takes logarithms.
class BinColumnMap
{
public:
    void build(int pixels, int bins, int sampleRate, bool invert, const LinLogConverter &frequencyScale);

    int sampleCount() const { return static_cast<int>(samplePositions.size()); }
    /// Writes one value per sample from one value per bin; answers their number.
    int resample(const float *spectrum, float *out) const;
    /// Moves the first and last value onto the ends of the axis where their positions lie beyond.
    void extrapolateEdges(float *values) const;
    /// Differs after every build; copies share it.
    unsigned buildId() const { return m_buildId; }

    int pixelCount = 0;
    int firstBin = 0;         ///< last bin at or below pixel 0
    int lastBin = 0;          ///< one past the last bin below pixelCount, but not beyond the last bin
    bool tailClipped = false; ///< no dense part, and the last bin lies beyond the axis
    int denseStartPixel = 0;
    int denseStartBin = 0;
    int sparseCount = 0;            ///< entries of `runs` that belong to the sparse part
    std::vector<int> runs;          ///< pixels of the sparse bins, then run lengths of the dense pixels
    std::vector<int> binPixel;      ///< per bin; mirrored when the map is inverted
    std::vector<float> binPosition; ///< per bin, never mirrored
    std::vector<float> samplePositions;
    int denseStartIndex = -1; ///< in samplePositions; -1 without a dense part
    LinLogConverter scale;

private:
    void buildRuns();
    void buildSamplePositions();

    unsigned m_buildId = 0;
};
