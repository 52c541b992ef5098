#include "signal/SpectrumLevelView.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr float kDbPerNaturalLog = 4.3429448f;
constexpr double kSilenceDb = -120.0;
constexpr double kWeightStep = 1.0 / 12; ///< each harmonic counts a twelfth less than the one below
/// Hz. At every sample rate the harmonics up to here count, those missing in the spectrum with the lowest level. Else
/// low pitches would win at low rates and very high ones at high rates.
constexpr double kHighestHarmonic = 22050.0;
} // namespace

void SpectrumLevelView::setSpectrum(int points, const float *power, double sampleRate)
{
    m_pointsPerHz = points / sampleRate;
    m_binCount = points / 2;
    m_power = power;
}

double SpectrumLevelView::levelAt(double frequency) const
{
    const long bin = std::lrint(frequency * m_pointsPerHz);
    if (bin < 0 || bin >= m_binCount)
        return kSilenceDb;
    return std::max<double>(m_dbOffset + kDbPerNaturalLog * std::log(m_power[bin]), m_levelFloor);
}

double SpectrumLevelView::harmonicScore(int count, double f0) const
{
    double score = 0.0;
    for (int harmonic = 0; harmonic < count; ++harmonic) {
        const double frequency = (harmonic + 1) * f0;
        if (frequency >= kHighestHarmonic)
            break;
        const double level = std::max(levelAt(frequency), m_levelFloor);
        score += (1.0 - harmonic * kWeightStep) * (level - kSilenceDb);
    }
    return score;
}
