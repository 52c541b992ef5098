#pragma once

#include "signal/AlignedVector.h"
#include "signal/PackedFFT.h"
#include "signal/SpectrumLevelView.h"

#include <algorithm>

class BinColumnMap;

constexpr double kDbPerNaturalLog = 4.342944819032518; ///< of power

/// One real single-precision transform of one size with its output buffer and the calibration of its levels.
/// `init` plans and allocates; nothing else does. Frames have exactly `size` samples, already windowed.
class RealFFT
{
public:
    RealFFT() = default;
    RealFFT(const RealFFT &) = delete;
    RealFFT &operator=(const RealFFT &) = delete;

    /// The size is a power of two. Resets the calibration.
    void init(int size, double sampleRate);
    void release();
    int size() const { return m_fft.size(); }

    /// The buffer that every transform reads, `size` samples; the caller fills it.
    float *input() { return m_input.data(); }
    void clearInput() { std::fill(m_input.begin(), m_input.end(), 0.0f); }
    void clearOutput() { std::fill(m_output.begin(), m_output.end(), 0.0f); }

    /// Transforms `input` and leaves |X|^2 of bins 0 to size/2 - 1 in `output`, at least the smallest normal float.
    void computePower();
    const float *output() const { return m_output.data(); }

    /// Transforms a frame as it is. Writes the magnitudes of the first bins, or their (re, im) pairs.
    void transform(const float *frame, float *out, int bins, bool magnitudes);

    /// Computes the power and resamples it: levels in dB, or positions on the colour map.
    void dbColumns(float *column, const BinColumnMap &map);
    void colourColumns(float *column, const BinColumnMap &map) { columns(column, map, m_colourScale, m_colourOffset); }
    void setColorMapRange(double topDb, double rangeDb);

    double calibrationDb() const { return m_calibrationDb; }
    void setCalibrationDb(double db);
    /// A tone of amplitude 1 with this peak magnitude reads 0 dB.
    void setCalibrationFromPeak(float peak);

    SpectrumLevelView &levels() { return m_levels; }

private:
    void columns(float *column, const BinColumnMap &map, float scale, float offset);

    PackedFFT m_fft;
    AlignedVector<float> m_input;
    AlignedVector<float> m_output; ///< packed spectrum, then power
    double m_calibrationDb = 0.0;
    float m_colourScale = 1.0f;
    float m_colourOffset = 0.0f;
    SpectrumLevelView m_levels;
};
