#include "signal/SpectrumLevelView.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr float kDbPerNaturalLog = 4.3429448f;
constexpr double kSilenceDb = -120.0;
constexpr double kWeightStep = 1.0 / 12; ///< each harmonic counts a twelfth less than the one below
constexpr double kCloseHarmonics = 6.0;  ///< bins
constexpr float kContrastRange = 1e-6f;  ///< 60 dB of power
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

double SpectrumLevelView::harmonicContrast(int count, double f0, Reading reading) const
{
    const auto powerAt = [this](double frequency) { return m_power[std::lrint(frequency * m_pointsPerHz)]; };
    const int last = std::min(count, static_cast<int>((m_binCount - 1) / (f0 * m_pointsPerHz) - 0.5));
    if (last < 1)
        return 0.0;
    // Far below the loudest harmonic lies only what the window and rounding leave of a pure tone. Without offset and
    // the usual floor, which would hide quiet voices.
    float least = 1e-20f;
    for (int harmonic = 1; harmonic <= last; ++harmonic)
        least = std::max(least, kContrastRange * powerAt(harmonic * f0));
    const auto levelOf = [&](long bin) { return kDbPerNaturalLog * std::log(std::max(m_power[bin], least)); };
    // Where harmonics lie only a few bins apart, the nearest bin can be on the skirt of the one beside it.
    const bool interpolates = reading == Reading::Interpolated && f0 * m_pointsPerHz < kCloseHarmonics;
    const auto levelAt = [&](double frequency) {
        const double position = frequency * m_pointsPerHz;
        if (!interpolates)
            return levelOf(std::lrint(position));
        const auto bin = static_cast<long>(position);
        const auto share = static_cast<float>(position - bin);
        return (1 - share) * levelOf(bin) + share * levelOf(std::min<long>(bin + 1, m_binCount - 1));
    };
    // The lowest harmonics stand out best from a breathy voice.
    const double weightStep = 0.5 / count;
    double sum = 0.0;
    double weights = 0.0;
    double below = levelAt(f0 / 2);
    for (int harmonic = 1; harmonic <= last; ++harmonic) {
        const double frequency = harmonic * f0;
        const double above = levelAt(frequency + f0 / 2);
        const double weight = 1.0 - (harmonic - 1) * weightStep;
        sum += weight * (levelAt(frequency) - (below + above) / 2);
        weights += weight;
        below = above;
    }
    return sum / weights;
}
