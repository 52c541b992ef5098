/*
 * Renders a tone or white noise block by block, keeping pitch, phase, filter and random state
 * between calls. For each block the pitch course is turned into running cycles of the fundamental,
 * from which the partials are summed. Volume, breath, resonances, fades and levelling then work in
 * place on the same sample buffer, in an order that depends on the settings. Blocks must be
 * rendered in sequence, since each one starts from the state the last one left. The returned
 * reference points to that buffer, so the next call overwrites it.
 */
#include "synthesis/SoundGenerator.h"

#include "foundation/Rounding.h"
#include "signal/VectorMath.h"
#include "synthesis/SafeToneSettings.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr double kWhiteNoiseLevel = 0.1;
constexpr int kBlockLength = 16384;
/// A partial is silent from half the sample rate on.
constexpr double kMuted = 0.5;
/// Partials are added up in pieces that stay in the processor's cache.
constexpr int kPieceLength = 1024;
/// Samples of partials between two questions whether to go on: some milliseconds.
constexpr int kSamplesBetweenQuestions = 1 << 20;
constexpr double kFormantSeconds = 0.05;
constexpr double kGainRampSeconds = 0.02;
constexpr double kLoudest = 1e9;
constexpr double kQuietestPeak = 1e-30;
} // namespace

SoundGenerator::SoundGenerator(const Options::ToneGeneratorOptions &settings, int sampleRate, std::uint32_t seed)
    : SoundGenerator(settings, sampleRate, {seed, 0, 0, {}, ResonatorBank(sampleRate)}, true)
{
}

SoundGenerator::SoundGenerator(const Options::ToneGeneratorOptions &settings, int sampleRate, const SoundStart &start)
    : SoundGenerator(settings, sampleRate, start, false)
{
}

// The initialisers read m_settings, the bounded copy, and not the raw argument. They rely on the
// declaration order in the class: settings, rate and frame count come before the members that are
// made from them.
SoundGenerator::SoundGenerator(const Options::ToneGeneratorOptions &settings, int sampleRate, const SoundStart &start,
                               bool fades)
    : m_settings(safeToneSettings(settings, sampleRate))
    , m_sampleRate(sampleRate)
    , m_frameCount(generatedFrameCount(m_settings.duration, sampleRate))
    , m_blockLength(kBlockLength)
    , m_normalizedLength(std::max(1, roundHalfUp(m_settings.normalizationInterval * sampleRate)))
    , m_isNoise(m_settings.waveformType == Options::ToneGeneratorOptions::WhiteNoise)
    , m_fades(fades)
    , m_fade(static_cast<int>(m_settings.fadeTime * sampleRate))
    , m_partials(m_isNoise ? std::vector<Partial>() : makePartials(m_settings, sampleRate))
    , m_pitch({m_settings, double(sampleRate), m_frameCount, start.seed, start.elapsedFrames}, start.glide)
    , m_volume(makeVolumeModifier({m_settings, double(sampleRate), m_frameCount, start.seed, start.elapsedFrames}))
    // A repetition has a noise of its own.
    , m_random(start.seed ^ static_cast<std::uint32_t>(start.elapsedFrames))
    , m_resonators(start.resonators)
    , m_lastCycle(start.cycles)
{
    // Rounds the block up to whole intervals, so that a full block contains no broken one. An
    // interval of 4410 frames gives 4 * 4410 = 17640, and one of 44100 gives 44100.
    if (m_settings.compressDynamicRange)
        m_blockLength = m_normalizedLength * ((kBlockLength + m_normalizedLength - 1) / m_normalizedLength);
    if (m_settings.applyFormantFilter)
        m_formantPath.build(m_settings);
    // The frames before the sound get frequency 0, which counts as heard. So the start of the
    // sound does not look like the end of a muted stretch.
    m_frequencies.resize(m_fade.length());
}

// Without compression, normalize() only records the peak and leaves the samples as they are, so
// this factor is final only after the last block. At -6 dB and a peak of 2 it is 0.501 / 2, about
// 0.25. Near-silence gives 1, which avoids a division by almost nothing.
double SoundGenerator::normalizationGain() const
{
    if (m_settings.compressDynamicRange || m_settings.magnitudeType >= Options::ToneGeneratorOptions::KeepLevel ||
        m_peak < kQuietestPeak)
        return 1;
    return std::pow(10.0, m_settings.fromMagnitude * 0.05) / m_peak;
}

const std::vector<double> &SoundGenerator::render(const KeepGoing &keepGoing, int mostFrames)
{
    const int left = std::min(mostFrames, m_frameCount - m_position);
    // A remainder is too short for a level of its own.
    const int shortest = m_settings.compressDynamicRange ? m_normalizedLength : 1;
    // The last block takes in a short remainder and can be longer than m_blockLength. With
    // intervals of 4410 and blocks of 17640, 20000 frames left are rendered at once, because the
    // 2360 beyond the block would not fill an interval.
    const int count = left - m_blockLength < shortest ? left : m_blockLength;
    m_samples.assign(std::max(count, 0), 0.0);
    if (m_samples.empty())
        return m_samples;
    renderPitch(count);
    if (m_isNoise) {
        for (double &sample : m_samples)
            sample = kWhiteNoiseLevel * m_normal(m_random);
    } else if (!addPartials(keepGoing)) {
        // The pitch has already moved on while m_position has not, so a rendering that was stopped
        // cannot be resumed.
        m_samples.clear();
        return m_samples;
    }
    applyVolume();
    if (!m_isNoise && m_settings.breathiness > 0)
        addBreath();
    // The peak search needs finite samples, and a NaN could live on in the state of the
    // resonators. The second call below catches what the resonators themselves produce.
    removeInfinities();
    if (m_settings.magnitudeType == Options::ToneGeneratorOptions::BeforeResonances)
        normalize();
    if (m_settings.applyFormantFilter)
        applyResonances();
    // Intervals within a fade would be brought back to the full level.
    const bool fadesLast = m_settings.compressDynamicRange;
    if (m_fades && !fadesLast)
        applyFades();
    removeInfinities();
    if (m_settings.magnitudeType == Options::ToneGeneratorOptions::AfterResonances)
        normalize();
    if (m_fades && fadesLast)
        applyFades();
    m_position += count;
    if (!keepGoing())
        m_samples.clear();
    return m_samples;
}

// Index fade in m_frequencies is the first frame of the block. The pitch is read ahead by up to
// one fade, and those frames are reused by the next call: with a fade of 100 and blocks of 16384,
// the first call renders 16484 values and the next one 16384. m_position must still be the block's
// start here.
void SoundGenerator::renderPitch(int count)
{
    const auto fade = static_cast<std::size_t>(m_fade.length());
    const auto frames = static_cast<std::size_t>(count);
    // What the last block knew moves to the front.
    const std::size_t done = m_cycles.size();
    // m_cycles still has the length of the previous block, which is how far the window has to
    // move.
    std::copy(m_frequencies.begin() + static_cast<std::ptrdiff_t>(done), m_frequencies.end(), m_frequencies.begin());
    m_knownFrames -= static_cast<int>(done);
    const int wanted = count + std::min(m_fade.length(), m_frameCount - m_position - count);
    m_frequencies.resize(fade + static_cast<std::size_t>(std::max(wanted, m_knownFrames)));
    if (wanted > m_knownFrames) {
        m_pitch.render(m_frequencies.data() + fade + m_knownFrames, wanted - m_knownFrames);
        m_knownFrames = wanted;
    }

    m_cycles.resize(frames);
    for (std::size_t i = 0; i < frames; ++i) {
        const double step = m_frequencies[fade + i];
        m_lastCycle += step;
        m_cycles[i] = m_lastCycle;
        // Counted from the start of the sound, so the spacing of the track does not depend on
        // block lengths.
        if ((m_position + static_cast<int>(i)) % PitchTrack::kSpacing == 0)
            m_pitchTrack.add({m_lastCycle, step});
    }
}

// Partials that stay below half the sample rate throughout are added directly, the others through
// a gate, and those muted for the whole block are skipped. At 44100 Hz and a fundamental of 440
// Hz, ratio 50 gives 0.499 and is heard, while 51 gives 0.509 and is not.
bool SoundGenerator::addPartials(const KeepGoing &keepGoing)
{
    // This range includes the fades around the block: a partial that is muted just after the block
    // must already fade out within it.
    const auto range = vectormath::findExtremes(m_frequencies.data(), static_cast<int>(m_frequencies.size()));
    const auto heardRange =
        vectormath::findExtremes(m_frequencies.data() + m_fade.length(), static_cast<int>(m_cycles.size()));
    const auto isAlwaysHeard = [&range](const Partial &partial) { return partial.ratio * range.max < kMuted; };
    int sinceQuestion = 0;
    const auto mayGoOn = [&](int samples) {
        sinceQuestion += samples;
        if (sinceQuestion < kSamplesBetweenQuestions)
            return true;
        sinceQuestion = 0;
        return keepGoing();
    };

    const int count = static_cast<int>(m_samples.size());
    for (int start = 0; start < count; start += kPieceLength) {
        const int length = std::min(kPieceLength, count - start);
        for (const Partial &partial : m_partials) {
            if (!isAlwaysHeard(partial))
                continue;
            addSine(m_samples.data() + start, m_cycles.data() + start, length, partial);
            if (!mayGoOn(length))
                return false;
        }
    }
    for (const Partial &partial : m_partials) {
        if (isAlwaysHeard(partial) || partial.ratio * heardRange.min >= kMuted)
            continue;
        addMutedAtTimes(partial);
        // This takes several times as long.
        if (!mayGoOn(4 * count))
            return false;
    }
    return true;
}

// Builds a gate in two passes. The forward one silences muted frames and fades in after them, the
// backward one fades out before them. The ramp falls in its first half and rises in its second.
// With a fade of 4 and frame 10 muted, frames 6 to 9 get ramp[0] to ramp[3], and frame 11 starts
// again at ramp[4].
void SoundGenerator::addMutedAtTimes(const Partial &partial)
{
    const int fade = m_fade.length();
    const int count = static_cast<int>(m_samples.size());
    const auto isMuted = [&](int frame) { return partial.ratio * m_frequencies[frame + fade] >= kMuted; };
    const std::vector<double> &ramp = m_fade.values();
    m_gate.assign(m_samples.size(), 1.0);
    int sinceMuted = fade;
    for (int i = -fade; i < count; ++i) {
        const bool muted = isMuted(i);
        if (i >= 0 && muted)
            m_gate[i] = 0;
        else if (i >= 0 && sinceMuted < fade)
            m_gate[i] = ramp[fade + sinceMuted];
        sinceMuted = muted ? 0 : std::min(sinceMuted + 1, fade);
    }
    int untilMuted = fade;
    for (int i = static_cast<int>(m_frequencies.size()) - fade - 1; i >= 0; --i) {
        // Multiplied, not assigned: a short audible stretch between two muted ones needs both
        // ramps.
        if (i < count && untilMuted < fade)
            m_gate[i] *= ramp[fade - 1 - untilMuted];
        untilMuted = isMuted(i) ? 0 : std::min(untilMuted + 1, fade);
    }
    m_partial.assign(m_samples.size(), 0.0);
    addSine(m_partial.data(), m_cycles.data(), count, partial);
    vectormath::addProduct(m_partial.data(), m_gate.data(), m_samples.data(), count);
}

void SoundGenerator::applyVolume()
{
    const int count = static_cast<int>(m_samples.size());
    // The modifier works with stack arrays of kMostValues, so longer blocks must be split.
    for (int start = 0; start < count; start += SoundGeneratorPolicies::kMostValues)
        m_volume.apply(m_samples.data() + start, std::min(SoundGeneratorPolicies::kMostValues, count - start));
}

void SoundGenerator::addBreath()
{
    const double share = m_settings.breathiness / 100;
    for (double &sample : m_samples)
        sample = (1 - share) * sample + share * m_normal(m_random);
}

void SoundGenerator::applyResonances()
{
    const int count = static_cast<int>(m_samples.size());
    // With a formant path the filters get new targets every 0.05 s, which is 2205 frames at 44100
    // Hz. Otherwise one setting serves the whole block.
    const int step = m_formantPath.isEmpty() ? count : std::max(1, roundHalfUp(kFormantSeconds * m_sampleRate));
    for (int start = 0; start < count; start += step) {
        m_resonators.setFormants(m_formantPath.isEmpty()
                                     ? m_settings.defaultNode.filters
                                     : m_formantPath.valuesAt(double(m_position + start) / m_frameCount));
        if (m_position + start == 0)
            m_resonators.skipGlide();
        m_resonators.filter(m_samples.data() + start, std::min(step, count - start));
    }
}

void SoundGenerator::applyFades()
{
    const int fade = m_fade.length();
    const int count = static_cast<int>(m_samples.size());
    const std::vector<double> &ramp = m_fade.values();
    for (int i = 0; i < std::min(count, fade - m_position); ++i)
        m_samples[i] *= ramp[fade + m_position + i];
    // A sound that is shorter than both fades ends without one.
    const int fadeOut = m_frameCount - fade - m_position;
    if (m_frameCount / 2 < fade)
        return;
    // fadeOut is negative when the fade began in an earlier block. With 1000 frames, a fade of 100
    // and a block at 950 it is -50, so the ramp goes on at index 50.
    for (int i = std::max(0, fadeOut); i < count; ++i)
        m_samples[i] *= ramp[i - fadeOut];
}

void SoundGenerator::normalize()
{
    const int count = static_cast<int>(m_samples.size());
    const double level = std::pow(10.0, m_settings.fromMagnitude * 0.05);
    const int step = m_settings.compressDynamicRange ? m_normalizedLength : count;
    int length = 0;
    for (int start = 0; start < count; start += length) {
        // The last interval absorbs the remainder: 20000 frames in steps of 4410 become three
        // intervals of 4410 and one of 6770.
        length = count - start < 2 * step ? count - start : step;
        const auto extremes = vectormath::findExtremes(m_samples.data() + start, length);
        const double peak = std::max(-extremes.min, extremes.max);
        if (!m_settings.compressDynamicRange)
            m_peak = std::max(m_peak, peak);
        else if (peak > kQuietestPeak)
            scaleInterval(m_samples.data() + start, length, level, level / peak);
    }
}

void SoundGenerator::scaleInterval(double *samples, int length, double level, double gain)
{
    // A step of the gain would click. Where the sound grows louder, the old one is too high for it.
    const double before = m_intervalGain > 0 ? m_intervalGain : gain;
    // At 44100 Hz the gain moves over 882 frames. If it falls from 2 to 1 at level 1, a first
    // sample of 1 would become 2 and is clamped to 1. After the ramp no clamp is needed, as the
    // gain comes from the interval's own peak.
    const int ramp = std::min(length, roundHalfUp(kGainRampSeconds * m_sampleRate));
    for (int i = 0; i < ramp; ++i)
        samples[i] = std::clamp(samples[i] * (before + (gain - before) * i / ramp), -level, level);
    vectormath::multiply(samples + ramp, samples + ramp, length - ramp, gain);
    m_intervalGain = gain;
}

void SoundGenerator::removeInfinities()
{
    // Extreme modifiers can leave the range of numbers.
    for (double &sample : m_samples) {
        // Written as a negation so that NaN, which fails every comparison of this kind, is caught
        // too.
        if (!(std::abs(sample) <= kLoudest))
            sample = std::isnan(sample) ? 0 : std::copysign(kLoudest, sample);
    }
}
