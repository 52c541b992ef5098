#include "signal/SpectrumLevelView.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr float kDbPerNaturalLog = 4.3429448f;
constexpr double kSilenceDb = -120.0;
constexpr double kWeightStep = 1.0 / 12; ///< each harmonic counts a twelfth less than the one below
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
    // Harmonics beyond the spectrum count with the lowest level. Without them a high tone would lose to its lower
    // octave.
    double score = 0.0;
    for (int harmonic = 0; harmonic < count; ++harmonic) {
        const double level = std::max(levelAt((harmonic + 1) * f0), m_levelFloor);
        score += (1.0 - harmonic * kWeightStep) * (level - kSilenceDb);
    }
    return score;
}

/// Without offset and floor, which would hide quiet voices.
double SpectrumLevelView::rawLevelAt(double frequency) const
{
    constexpr float kLeastPower = 1e-20f;
    const auto bin = static_cast<int>(std::lrint(frequency * m_pointsPerHz));
    return kDbPerNaturalLog * std::log(std::max(m_power[bin], kLeastPower));
}

double SpectrumLevelView::harmonicContrast(int count, double f0) const
{
    // The lowest harmonics stand out best from a breathy voice.
    const double weightStep = 0.5 / count;
    double sum = 0.0;
    double weights = 0.0;
    for (int harmonic = 0; harmonic < count; ++harmonic) {
        const double frequency = (harmonic + 1) * f0;
        if (std::lrint((frequency + f0 / 2) * m_pointsPerHz) >= m_binCount)
            break;
        const double between = (rawLevelAt(frequency - f0 / 2) + rawLevelAt(frequency + f0 / 2)) / 2;
        const double weight = 1.0 - harmonic * weightStep;
        sum += weight * (rawLevelAt(frequency) - between);
        weights += weight;
    }
    return weights > 0.0 ? sum / weights : 0.0;
}
