#pragma once

#include "synthesis/NoiseOscillator.h"
#include "synthesis/SoundRenderers.h"

#include <cstdint>

namespace Options
{
class ToneGeneratorOptions;
}

/// Cents for each unit of an irregularity's stored amplitude.
constexpr double kNoiseScale = 12;
/// The most by which an irregularity with an amplitude of 1 changes its target.
constexpr double kMostNoiseCents = kNoiseScale / NoiseOscillator::kScale;

/// What the courses of pitch and volume are made from.
struct SoundCourse {
    const Options::ToneGeneratorOptions &settings; ///< made safe
    double sampleRate = 0;
    int frameCount = 0;
    std::uint32_t seed = 0;
    /// Frames that have sounded before this sound: its modulations go on from there.
    std::int64_t elapsedFrames = 0;
};

/// The fundamental in cycles per frame, without its modifiers.
SoundGeneratorPolicies::Renderer makeFundamental(const SoundCourse &course);
/// Note pattern, irregularity and sine wave of the pitch.
SoundGeneratorPolicies::Modifier makePitchModifier(const SoundCourse &course);
SoundGeneratorPolicies::Modifier makeVolumeModifier(const SoundCourse &course);
