#pragma once

#include "audio/FadeRampBuffer.h"
#include "synthesis/ParameterCurveSet.h"
#include "synthesis/Partials.h"
#include "synthesis/PitchCourse.h"
#include "synthesis/ResonatorBank.h"
#include "tones/ToneGeneratorOptions.h"

#include <cstdint>
#include <functional>
#include <limits>
#include <random>
#include <vector>

/// Where a sound takes over from one that was heard before it.
struct SoundStart {
    std::uint32_t seed = 0;
    std::int64_t elapsedFrames = 0;
    double cycles = 0; ///< of the fundamental, since the tone began
    PitchGlide glide;
    ResonatorBank resonators;
};

/// Makes the sound of the tone generator, block by block and in bounded memory. One thread at a time.
class SoundGenerator
{
public:
    /// Asked every few milliseconds; false ends the rendering.
    using KeepGoing = std::function<bool()>;

    /// A sound from silence to silence, with fades.
    SoundGenerator(const Options::ToneGeneratorOptions &settings, int sampleRate, std::uint32_t seed);
    /// A piece of a tone that goes on: without fades.
    SoundGenerator(const Options::ToneGeneratorOptions &settings, int sampleRate, const SoundStart &start);

    int frameCount() const { return m_frameCount; }
    int position() const { return m_position; }
    /// The next samples, at most that many; empty at the end and when it was told to stop.
    const std::vector<double> &render(const KeepGoing &keepGoing, int mostFrames = std::numeric_limits<int>::max());
    /// Factor that brings what was rendered so far to the level of the settings.
    double normalizationGain() const;

    /// Their state after the last block.
    const ResonatorBank &resonators() const { return m_resonators; }
    const PitchTrack &pitchTrack() const { return m_pitchTrack; }

private:
    SoundGenerator(const Options::ToneGeneratorOptions &settings, int sampleRate, const SoundStart &start, bool fades);

    void renderPitch(int count);
    bool addPartials(const KeepGoing &keepGoing);
    void addMutedAtTimes(const Partial &partial);
    void addBreath();
    void applyVolume();
    void applyResonances();
    void applyFades();
    void normalize();
    void scaleInterval(double *samples, int length, double level, double gain);
    void removeInfinities();

    const Options::ToneGeneratorOptions m_settings;
    const int m_sampleRate;
    const int m_frameCount;
    int m_position = 0;
    int m_blockLength;
    int m_normalizedLength; ///< frames of one normalised interval
    bool m_isNoise;
    double m_peak = 0;
    double m_intervalGain = 0; ///< of the last normalised interval
    bool m_fades;
    FadeRampBufferDouble m_fade;

    std::vector<Partial> m_partials;
    PitchCourse m_pitch;
    SoundGeneratorPolicies::Modifier m_volume;
    std::mt19937 m_random;
    std::normal_distribution<double> m_normal;
    ParameterCurveSet m_formantPath;
    ResonatorBank m_resonators;

    /// Cycles per frame of the fundamental: a fade before the block, the block, and a fade after it as far as the sound
    /// goes. So a partial can fade out before it reaches half the sample rate.
    std::vector<double> m_frequencies;
    int m_knownFrames = 0; ///< from the block's start on
    std::vector<double> m_cycles;
    double m_lastCycle;
    PitchTrack m_pitchTrack;
    std::vector<double> m_partial, m_gate;
    std::vector<double> m_samples;
};
