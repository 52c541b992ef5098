#pragma once

#include "analysis/Analyzer.h"
#include "analysis/FFTPointsBase.h"
#include "signal/RealFFT.h"

#include <vector>

class FrequencyAnalyzerBase : public Analyzer, public FFTPointsBase
{
};

/// Spectra of windowed, zero-padded frames, calibrated so that a full-scale sinusoid reads 0 dB at its peak bin.
/// A frame is `windowLength` mono samples. Only `init` allocates. Used under `mutex`.
class FrequencyAnalyzer : public FrequencyAnalyzerBase
{
public:
    /// `points` is rounded down to a power of two, at least 16. The window is a SignalWindow code.
    /// An offset of 0 dB asks for a calibration by test tones.
    virtual void init(int points, int framesPerBuffer, int windowType, double sampleRate, double dbOffset);
    /// Follows every `init`, whose calibration it includes.
    void setColorMapRange(double topDb, double rangeDb) override { m_fft.setColorMapRange(topDb, rangeDb); }

    void analyzeColumn(const float *samples, float *column, const BinColumnMap &map, double *pitch,
                       float previousPitch) override;
    /// Positions on the colour map: 0 at the bottom of the range, 1 at its top, not clamped.
    void computeColumn(const float *samples, float *column, const BinColumnMap &map);
    void computeDbColumn(const float *samples, float *column, const BinColumnMap &map);

    /// Both write `binCount` values. A silent bin has the power 1.2e-38.
    void computeDbSpectrum(const float *samples, float *out);
    void computePowerSpectrum(const float *samples, float *out);
    /// Leaves the power where `spectrumLevelView` reads it.
    void computePowerInPlace(const float *samples);
    /// Converts `binCount` sums or means of power to dB.
    void powerToDb(double *values) const;
    /// Transforms `points` samples as they are. Magnitudes of all bins, or their (re, im) pairs.
    void computeMagnitudes(const float *frame, float *out, bool magnitudes);
    void clearBuffers();

    SpectrumLevelView &spectrumLevelView() { return m_fft.levels(); }
    int points() const { return m_fft.size(); }
    int windowLength() const { return m_windowLength; }
    int windowType() const { return m_windowType; }
    double sampleRate() const { return m_sampleRate; }
    double halfBinWidth() const { return binWidth / 2; }
    double calibrationDb() const { return m_fft.calibrationDb(); }

    void setWindowType(int type);
    /// Fills the vector at its present length.
    static void fillWindow(int type, std::vector<float> &window);
    /// Takes over size, window and calibration of another analyzer, unless they are the same already.
    void adoptSettings(const FrequencyAnalyzer &other);

private:
    void prepareFrame(const float *samples);
    void calibrate();
    float measureToneLevel(float frequency);

    double m_sampleRate = 0.0;
    int m_windowLength = 0;
    int m_windowType = 0;
    std::vector<float> m_window;
    RealFFT m_fft;
};
