#include "pitch/NsdfDetector.h"

#include "foundation/Rounding.h"
#include "options/AnalyzerData.h"
#include "signal/SignalWindow.h"
#include "signal/SpectrumLevelView.h"
#include "signal/VectorMath.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numeric>

namespace pitch
{

namespace
{
constexpr int kHarmonics = 12;

// What speaks for a candidate period, in the unit of the harmonic score. Multiples of the period are about as clear and
// have all its harmonics among theirs, so shorter periods are preferred. Staying near the last pitch counts less than
// an octave: a mistake must not go on.
constexpr double kClarityWeight = 400.0;
constexpr double kOctaveWeight = 45.0;
constexpr double kContinuityBonus = 25.0;
constexpr double kContinuityCents = 80.0;
/// Of a pure tone. Longer ones are its multiples, which the spectrum can't tell from it with every window function.
constexpr double kExactPeriod = 0.9995;
/// For each dB by which the harmonics stand out, up to kContrast: those of a multiple or a half of the pitch don't.
constexpr double kContrastWeight = 20.0;

// The peaks of high tones lie only a few samples apart: at low sample rates they are looked for between the samples.
constexpr double kLeastLagRate = 32000.0; ///< Hz
constexpr int kMostLagsPerSample = 8;

// Narrow noise, as in a sibilant, seems periodic for a few cycles. Above the range of most voices a tone must last.
constexpr double kHighTone = 1300.0;
constexpr double kHighToneSeconds = 0.005;
constexpr double kHighToneClarity = 0.5;
constexpr double kHighToneFrame = 0.02; ///< s

// Whispering through a narrow formant seems periodic for a few cycles too. Less clear frames need harmonics that stand
// out in the spectrum, which covers more time; the less clear, the more. dB.
constexpr double kSurelyVoiced = 0.8;
constexpr int kContrastHarmonics = 8;
constexpr double kContrast = 6.0;
constexpr double kContrastPerClarity = 20.0;
constexpr double kContinuityContrast = 8.0;

// Less clear frames are searched again without what is slower than a voice, if that was a fair share of their energy.
constexpr double kClearPeriod = 0.9;
constexpr double kRumbleShare = 0.1;
constexpr int kHighestRumbleDegree = 24;
constexpr double kRumbleDegreePerSecond = 220.0; ///< follows the hum of the mains, not the lowest voice

// In buffers. Shorter spectra don't tell the harmonics of low voices apart.
constexpr double kShortestSpectrum = 1.75;
constexpr int kOwnSpectrum = 3;
constexpr int kOwnTransform = 4;

constexpr double kLowestVoice = 70.4; ///< Hz; there is room for it in 1024 samples at 48 kHz

// Where a note is cut off, a side of the frame is silent: weaker than this share of the largest sample. That pulls the
// peaks towards shorter lags, up to an octave or more.
constexpr double kSilentShare = 0.01;
constexpr int kCutPart = 8; ///< of the frame

// Where a cut joins two notes, the frame seems to have a pitch between them or below both.
constexpr double kClearHalf = 0.95;
constexpr double kOtherNoteCents = 120.0; ///< slides stay nearer

bool continues(float previousPitch, double frequency)
{
    return previousPitch > 0.0f && std::abs(1200.0 * std::log2(previousPitch / frequency)) < kContinuityCents;
}
} // namespace

void NsdfDetector::setup(int window, double divisor, double sampleRate, double threshold)
{
    setHarmonicScorer(nullptr, 0);
    m_bufferSize = pitchBufferSize(window, divisor, sampleRate);
    m_sampleRate = sampleRate;
    m_threshold = threshold;
    m_minimumIntensity = m_levelFloor;
    m_lagsPerSample = 1;
    while (m_lagsPerSample < kMostLagsPerSample && m_lagsPerSample * sampleRate < kLeastLagRate)
        m_lagsPerSample *= 2;
    m_lagRate = m_lagsPerSample * sampleRate;
    setLowestFrequency(sampleRate / m_bufferSize * 1.5);
    const auto size = static_cast<std::size_t>(m_bufferSize * m_lagsPerSample);
    m_nsdf.assign(size, 0.0);
    m_keyMaxima.reserve(size / 2 + 1);
    m_autoCorrelation.init(m_bufferSize, m_lagsPerSample);
    m_half.init(m_bufferSize / 2, sampleRate, threshold);
}

int NsdfDetector::bufferSizeFor(int sampleRate, const Options::AnalyzerData &options)
{
    // Of a pitch without room for one and a half periods, another one would be found. What is lower than a voice gets
    // the room that spectra have by default, or more: sharper ones take no pitch away.
    const auto roomFor = [sampleRate](double hz) { return 1.5 * sampleRate / hz; };
    const double least = roomFor(std::max(options.lowestFrequency, kLowestVoice));
    const double wanted = roomFor(std::max(options.lowestFrequency, 1.0));
    const int most = std::max(options.framesPerBuffer(sampleRate), Options::AnalyzerData().framesPerBuffer(sampleRate));
    int size = pitchBufferSize(0, options.pitchUpdatesPerSecond, sampleRate);
    while (size < least || (size < wanted && 2 * size <= most))
        size *= 2;
    while (size > most && size / 2 >= least)
        size /= 2;
    return size;
}

void NsdfDetector::initFromOptions(int sampleRate, const Options::AnalyzerData &options)
{
    setup(bufferSizeFor(sampleRate, options), 0.0, sampleRate, options.pitchThreshold);
    // The buffer may have no room for lower ones than setup() found.
    setLowestFrequency(std::max(options.lowestFrequency, m_lowestFrequency));
    setMinimumClarity(options.minimumClarity);
    setMinimumIntensity(options.minimumIntensity);
    setPreferHarmonicFundamental(options.preferHarmonicFundamental);
}

void NsdfDetector::init(int bufferSize, double sampleRate, double threshold)
{
    setup(bufferSize, 0.0, sampleRate, threshold);
}

void NsdfDetector::initForLowestFrequency(double sampleRate, double lowestHz, double threshold)
{
    setup(roundHalfUp(std::ceil(2.0 * sampleRate / lowestHz)), 0.0, sampleRate, threshold);
    setLowestFrequency(lowestHz);
}

void NsdfDetector::setLowestFrequency(double hz)
{
    m_lowestFrequency = hz;
    const int lags = m_bufferSize * m_lagsPerSample;
    m_maxLag = lags - 1;
    if (hz > 0.0 && m_lagRate / hz < m_maxLag)
        m_maxLag = roundHalfUp(m_lagRate / hz);
    // As far as lasts() looks.
    const int farthest = roundHalfUp((kHighToneSeconds + 1.5 / kHighTone) * m_lagRate) + 1;
    m_lagCount = std::min(std::max(m_maxLag, farthest), lags - 1);
}

void NsdfDetector::setHarmonicScorer(const SpectrumLevelView *view, int windowLength)
{
    m_harmonicScorer = view;
    m_window.clear();
    m_spectrum.release();
    if (!view || windowLength >= kShortestSpectrum * m_bufferSize)
        return;
    m_window.assign(kOwnSpectrum * m_bufferSize, 1.0f);
    applyWindow(SignalWindow::BlackmanNuttall, m_window.data(), bufferSize());
    m_spectrum.init(kOwnTransform * m_bufferSize, m_sampleRate);
    m_spectrum.setCalibrationFromPeak(vectormath::sum(m_window.data(), bufferSize()) / 2);
    m_harmonicScorer = &m_spectrum.levels();
}

bool NsdfDetector::detectPitch(const float *frame, double *pitch, float previousPitch)
{
    std::copy_n(frame, bufferSize(), inputFrame());
    return detectPitchCore(pitch, previousPitch);
}

bool NsdfDetector::detectPitchFromDoubles(const double *frame, double *pitch, float previousPitch)
{
    vectormath::convert(frame, inputFrame(), bufferSize());
    return detectPitchCore(pitch, previousPitch);
}

bool NsdfDetector::detectPitchCore(double *pitch, float previousPitch)
{
    *pitch = 0.0;
    if (!m_window.empty())
        std::copy_n(m_spectrum.input() + (bufferSize() - m_bufferSize) / 2, m_bufferSize, m_autoCorrelation.frame());
    const auto extremes = vectormath::findExtremes(m_autoCorrelation.frame(), m_bufferSize);
    const float loudest = std::max(-extremes.min, extremes.max);
    if (m_bufferSize == 0 || levelDb(loudest) < m_minimumIntensity || isCutOff(loudest))
        return false;
    if (!m_window.empty()) {
        vectormath::multiplyInto(m_window.data(), m_spectrum.input(), m_spectrum.input(), bufferSize());
        m_spectrum.computePower();
    }
    removeOffset();
    Peak peak = findPeriod(previousPitch);
    // Hum and rumble can hide a voice. Below one they keep the values positive, which moves its peak.
    const auto end = m_nsdf.begin() + static_cast<int>(peak.lag);
    const bool isClear =
        peak.value >= kClearPeriod && std::any_of(m_nsdf.begin(), end, [](double value) { return value <= 0.0; });
    if (!isClear && removeRumble() > kRumbleShare) {
        const Peak other = findPeriod(previousPitch);
        if (other.value >= kClearPeriod)
            peak = other;
    }
    if (peak.lag == 0.0)
        return false;
    // Their periods are so few samples long that several tell the pitch more exactly.
    if (m_lagRate / peak.lag > kHighTone / 2 && !lasts(peak.lag) && m_lagRate / peak.lag > kHighTone)
        return false;
    const double frequency = m_lagRate / peak.lag;
    if (std::min(peak.value, 1.0) < m_minimumClarity || frequency < m_lowestFrequency ||
        !isVoiced(frequency, peak.value, previousPitch) ||
        (peak.value < kClearPeriod && isBetweenNotes(frequency, peak.value)))
        return false;
    *pitch = frequency;
    return true;
}

double NsdfDetector::levelDb(float loudest) const
{
    return loudest > 0.0f ? std::clamp(20.0 * std::log10(static_cast<double>(loudest)), m_levelFloor, 0.0)
                          : m_levelFloor;
}

bool NsdfDetector::isCutOff(float loudest) const
{
    const auto least = static_cast<float>(kSilentShare * loudest);
    const int part = m_bufferSize / kCutPart;
    const auto isSilent = [least](float sample) { return std::abs(sample) < least; };
    const float *begin = m_autoCorrelation.frame();
    const float *end = begin + m_bufferSize;
    return std::all_of(begin, begin + part, isSilent) || std::all_of(end - part, end, isSilent);
}

/// Answers lag 0 when there is none.
Peak NsdfDetector::findPeriod(float previousPitch)
{
    computeNsdf(m_autoCorrelation, m_nsdf, m_lagCount);
    const int position = pickCandidate(findKeyMaxima(), previousPitch);
    return position > 0 ? interpolatePeak(m_nsdf, position) : Peak{0.0, 0.0};
}

/// An offset would make every lag look periodic.
void NsdfDetector::removeOffset()
{
    float *frame = m_autoCorrelation.frame();
    vectormath::add(frame, frame, m_bufferSize,
                    -static_cast<float>(vectormath::sum(frame, m_bufferSize) / m_bufferSize));
}

/// Takes out the polynomial that fits the frame best and answers its share of the energy.
double NsdfDetector::removeRumble()
{
    const int degree =
        std::clamp(static_cast<int>(kRumbleDegreePerSecond * m_bufferSize / m_sampleRate), 1, kHighestRumbleDegree);
    // Legendre's polynomials, from -1 to 1 along the frame.
    const auto polynomials = [this, degree](int i) {
        std::array<double, kHighestRumbleDegree + 1> values{1.0, (2.0 * i + 1.0) / m_bufferSize - 1.0};
        for (int n = 2; n <= degree; ++n)
            values[n] = ((2 * n - 1) * values[1] * values[n - 1] - (n - 1) * values[n - 2]) / n;
        return values;
    };
    float *frame = m_autoCorrelation.frame();
    std::array<double, kHighestRumbleDegree + 1> parts{};
    double energy = 0.0;
    for (int i = 0; i < m_bufferSize; ++i) {
        const auto values = polynomials(i);
        for (int n = 0; n <= degree; ++n)
            parts[n] += values[n] * frame[i] * (2 * n + 1) / m_bufferSize;
        energy += frame[i] * frame[i];
    }
    double left = 0.0;
    for (int i = 0; i < m_bufferSize; ++i) {
        const auto values = polynomials(i);
        frame[i] -= std::inner_product(parts.begin(), parts.begin() + degree + 1, values.begin(), 0.0);
        left += frame[i] * frame[i];
    }
    return energy > 0.0 ? 1.0 - left / energy : 0.0;
}

/// Whether the frame still repeats after many periods. Then the period becomes their mean.
bool NsdfDetector::lasts(double &period) const
{
    const double count = std::ceil(kHighToneSeconds * m_lagRate / period);
    const int middle = roundHalfUp(count * period) - 1;
    const int reach = roundHalfUp(period / 4);
    if (middle + reach >= m_lagCount)
        return true;
    const int first = std::max(middle - reach, 0);
    const int last = middle + reach;
    const auto highest = std::max_element(m_nsdf.begin() + first, m_nsdf.begin() + last + 1);
    if (*highest < kHighToneClarity)
        return m_lagRate / period > kHighTone &&
               middleRepeats((first + 1) / m_lagsPerSample, (last + 1) / m_lagsPerSample);
    const auto position = static_cast<int>(highest - m_nsdf.begin());
    if (position > first && position < last)
        period = interpolatePeak(m_nsdf, position).lag / count;
    return true;
}

/// A vibrato changes the pitch less within the middle of the frame.
bool NsdfDetector::middleRepeats(int firstLag, int lastLag) const
{
    const int length = std::min(roundHalfUp(kHighToneFrame * m_sampleRate), m_bufferSize);
    const float *begin = m_autoCorrelation.frame() + (m_bufferSize - length) / 2;
    for (int lag = firstLag; lag <= lastLag; ++lag) {
        const float *end = begin + length - lag;
        const double energy =
            std::inner_product(begin, end, begin, 0.0) + std::inner_product(begin + lag, end + lag, begin + lag, 0.0);
        if (2.0 * std::inner_product(begin, end, begin + lag, 0.0) >= kHighToneClarity * energy)
            return true;
    }
    return false;
}

bool NsdfDetector::isVoiced(double frequency, double clarity, float previousPitch) const
{
    if (!m_harmonicScorer || clarity >= kSurelyVoiced)
        return true;
    double needed = kContrast + kContrastPerClarity * (kSurelyVoiced - clarity);
    if (continues(previousPitch, frequency))
        needed -= kContinuityContrast;
    return m_harmonicScorer->harmonicContrast(kContrastHarmonics, frequency, SpectrumLevelView::Reading::NearestBin) >=
           needed;
}

/// Whether a half of the frame clearly has another pitch, and neither speaks for this one.
bool NsdfDetector::isBetweenNotes(double frequency, double clarity)
{
    bool hasOtherNote = false;
    for (const int start : {0, m_half.bufferSize()}) {
        double pitch = 0.0;
        m_half.detectPitch(m_autoCorrelation.frame() + start, &pitch, 0.0f);
        if (pitch == 0.0 || m_half.clarity() < clarity)
            continue;
        // A half of a rough voice may repeat only after two periods.
        const double periods = frequency > 1.5 * pitch ? 2.0 : 1.0;
        if (std::abs(1200.0 * std::log2(periods * pitch / frequency)) < kOtherNoteCents)
            return false;
        hasOtherNote = hasOtherNote || m_half.clarity() >= kClearHalf;
    }
    return hasOtherNote;
}

/// Answers the position of the highest one, 0 when there is none.
int NsdfDetector::findKeyMaxima()
{
    m_keyMaxima.clear();
    const int end = m_maxLag - 1;
    int start = firstKeyPosition(m_nsdf, end);
    // Still positive after a third of the range: a high tone on a slow one. The first dip ends the part around lag 0.
    if (start == end / 3) {
        start = 0;
        while (start < end && m_nsdf[start] > m_nsdf[start + 1])
            ++start;
        start = std::max(start, 1);
    }
    int best = 0;
    forEachKeyMaximum(m_nsdf, start, end, [this, &best](int position) {
        m_keyMaxima.push_back({position, static_cast<float>(m_nsdf[position])});
        if (best == 0 || m_nsdf[position] > m_nsdf[best])
            best = position;
    });
    return best;
}

int NsdfDetector::pickCandidate(int best, float previousPitch)
{
    if (m_keyMaxima.size() < 2)
        return best;
    if (m_harmonicScorer && m_preferHarmonicFundamental)
        return rescoreCandidates(previousPitch);
    const double threshold = keyThreshold(m_nsdf[best], m_threshold);
    const auto first = std::find_if(m_keyMaxima.begin(), m_keyMaxima.end(),
                                    [threshold](const KeyMaximum &maximum) { return maximum.value >= threshold; });
    return first != m_keyMaxima.end() ? first->position : best;
}

/// Chooses among the clear candidates.
int NsdfDetector::rescoreCandidates(float previousPitch) const
{
    int winner = 0;
    double best = 0.0;
    for (const KeyMaximum &maximum : m_keyMaxima) {
        if (maximum.value < m_minimumClarity)
            continue;
        // Between the samples: else the harmonics of a high voice are missed, and multiples of its period seem clearer.
        const Peak peak = interpolatePeak(m_nsdf, maximum.position);
        const double frequency = m_lagRate / peak.lag;
        double score = m_harmonicScorer->harmonicScore(kHarmonics, frequency) +
                       kClarityWeight * std::min(peak.value, 1.0) + kOctaveWeight * std::log2(frequency);
        const double contrast =
            m_harmonicScorer->harmonicContrast(kContrastHarmonics, frequency, SpectrumLevelView::Reading::Interpolated);
        score += kContrastWeight * std::min(contrast, kContrast);
        if (continues(previousPitch, frequency))
            score += kContinuityBonus;
        if (score > best) {
            best = score;
            winner = maximum.position;
        }
        if (peak.value >= kExactPeriod)
            break;
    }
    return winner;
}

const char *semitoneName(int semitone, bool sharp)
{
    static const char *const sharpNames[] = {"C ", "C#", "D ", "D#", "E ", "F ", "F#", "G ", "G#", "A ", "A#", "B "};
    static const char *const flatNames[] = {"C ", "Db", "D ", "Eb", "E ", "F ", "Gb", "G ", "Ab", "A ", "Bb", "B "};
    const int index = (semitone % 12 + 12) % 12;
    return sharp ? sharpNames[index] : flatNames[index];
}

} // namespace pitch
