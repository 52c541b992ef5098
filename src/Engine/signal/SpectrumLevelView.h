#pragma once

/// Reads calibrated levels from an analyzer's latest power spectrum, for the harmonic scoring of pitch candidates.
/// Valid only while the owner of the spectrum lives and keeps its size.
class SpectrumLevelView
{
public:
    /// Interpolation tells close harmonics apart, at high sample rates, but makes all of them stand out a little less.
    enum class Reading { NearestBin, Interpolated };

    void setSpectrum(int points, const float *power, double sampleRate);
    void setDbOffset(float db) { m_dbOffset = db; }
    /// The lowest level reported for a bin, in dB.
    void setFloor(double db) { m_levelFloor = db; }

    /// Level of the bin at the frequency in dB; -120 beyond the last bin.
    double levelAt(double frequency) const;
    /// Weighted sum of the levels above -120 dB of the first `count` harmonics of f0.
    double harmonicScore(int count, double f0) const;
    /// How many dB the first `count` harmonics of f0 stand above the levels between them: near 0 for noise.
    double harmonicContrast(int count, double f0, Reading reading) const;

private:
    double m_pointsPerHz = 0.0;
    int m_binCount = 0;
    const float *m_power = nullptr;
    float m_dbOffset = 0.0f;
    double m_levelFloor = -60.0;
};
