/*
 * Finds the pitch of a frame as the sample rate divided by the lag at which the frame repeats.
 * Setup sizes the buffers and must come first; until then detection fails. A detection fills
 * m_nsdf, picks a lag from it, refines that between the samples and rejects what is too quiet,
 * unclear or low.
 */
#include "pitch/BasicNsdfDetector.h"

#include "foundation/Rounding.h"
#include "options/AnalyzerData.h"
#include "pitch/SquareDifference.h"

#include <algorithm>
#include <cmath>

namespace pitch
{

namespace
{
constexpr double kMinimumIntensityDb = -100.0;
constexpr double kMinimumClarity = 0.25;
} // namespace

void BasicNsdfDetector::setup(int sampleRate, int window, double divisor, double threshold)
{
    m_sampleRate = sampleRate;
    m_bufferSize = pitchBufferSize(window, divisor, sampleRate);
    m_threshold = threshold;
    m_maxLag = m_bufferSize - 1;
    setLowestFrequency(sampleRate / m_bufferSize * 1.5);
    const auto size = static_cast<std::size_t>(m_bufferSize);
    m_nsdf.assign(size, 0.0);
    m_keyMaxima.reserve(size / 2 + 1);
    m_autoCorrelation.init(m_bufferSize);
}

void BasicNsdfDetector::initFromOptions(int sampleRate, const Options::AnalyzerData &options)
{
    setup(sampleRate, 0, options.pitchUpdatesPerSecond, options.pitchThreshold);
}

void BasicNsdfDetector::init(int bufferSize, double sampleRate, double threshold)
{
    setup(static_cast<int>(sampleRate), bufferSize, 0.0, threshold);
}

void BasicNsdfDetector::setLowestFrequency(double hz)
{
    m_lowestFrequency = hz;
    // Longer lags are not searched: 100 Hz at a rate of 48000 gives 480. With 0 Hz the former
    // limit stays.
    if (hz > 0.0)
        m_maxLag = roundHalfUp(std::min<double>(m_bufferSize - 1, m_sampleRate / hz));
}

bool BasicNsdfDetector::detectPitch(const float *frame, double *pitch, float)
{
    *pitch = 0.0;
    if (m_bufferSize == 0)
        return false;
    std::copy_n(frame, m_bufferSize, m_autoCorrelation.frame());
    const double energy = computeNsdf(m_autoCorrelation, m_nsdf, m_bufferSize - 1);
    if (energy <= 0.0 || 20.0 * std::log10(energy / m_bufferSize) <= kMinimumIntensityDb)
        return false;
    const int position = pickCandidate();
    if (position == 0)
        return false;
    const Peak peak = interpolatePeak(m_nsdf, position);
    const double frequency = m_sampleRate / peak.lag;
    // Rounding and interpolation can let a peak slightly beyond the lag limit through, so the
    // frequency is checked too. On failure m_clarity keeps its former value.
    if (peak.value <= kMinimumClarity || frequency < m_lowestFrequency)
        return false;
    *pitch = frequency;
    m_clarity = peak.value;
    return true;
}

int BasicNsdfDetector::pickCandidate()
{
    m_keyMaxima.clear();
    const int end = m_maxLag - 1;
    double highest = 0.0;
    forEachKeyMaximum(m_nsdf, firstKeyPosition(m_nsdf, end), end, [this, &highest](int position) {
        m_keyMaxima.push_back(position);
        highest = std::max(highest, m_nsdf[position]);
    });
    const double threshold = keyThreshold(highest, m_threshold);
    // Multiples of the period peak about as high, so the first maximum to reach the threshold
    // wins: if that is 0.9, 0.93 at lag 100 beats 0.95 at 200.
    const auto first = std::find_if(m_keyMaxima.begin(), m_keyMaxima.end(),
                                    [this, threshold](int position) { return m_nsdf[position] >= threshold; });
    return first != m_keyMaxima.end() ? *first : 0;
}

} // namespace pitch
