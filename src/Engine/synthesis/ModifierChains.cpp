/*
 * Translates the settings of the tone generator into renderers for the fundamental, the pitch and
 * the volume. Modifiers come from a tree of numbered nodes: addModifier() picks the renderer for a
 * node, and a sine wave collects modifiers of its own through makeGroup(), which calls
 * addModifier() again. Most results are courses in cents; a linear gradient goes into the factors
 * instead. Noise and sine waves continue from the elapsed frames, while lines and gradients start
 * with the sound.
 */
#include "synthesis/ModifierChains.h"

#include "synthesis/FrequencyStepCurve.h"
#include "tones/ToneGeneratorOptions.h"

#include <algorithm>
#include <cmath>

using namespace SoundGeneratorPolicies;
using Options::ModifierTreeNode;
using Options::NoiseTarget;
using Options::ToneGeneratorOptions;

namespace
{
constexpr double kTwoPi = 6.283185307179586;

// Nodes of the modifier tree.
constexpr int kPitchNoise = 1;
constexpr int kPitchSine = 2;
constexpr int kVolumeGradient = 12;
constexpr int kVolumeNoise = 13;
constexpr int kVolumeSine = 14;
// Added to the index of a sine wave: the one of the pitch, node 2, has its groups at 3 and 7, the
// one of the volume, node 14, at 15 and 19.
constexpr int kFrequencyGroupOffset = 1;
constexpr int kAmplitudeGroupOffset = 5;

Renderer makeNoise(const SoundCourse &course, NoiseTarget target)
{
    Options::NoiseParam param = ToneGeneratorOptions::getModifierParam(course.settings.noiseParams, target);
    param.amplitude *= kNoiseScale;
    // Each target shifts the seed, so that irregularities of one sound do not run in parallel.
    const auto seed = course.seed + static_cast<std::uint32_t>(target);
    return makeCourse(
        [noise = NoiseOscillator(param, seed, course.sampleRate)](std::int64_t frame) { return noise.valueAt(frame); },
        course.elapsedFrames);
}

/// Over the whole sound, and back when wanted.
Renderer makeStraightLine(const SoundCourse &course, double from, double to, bool returnToStart)
{
    // The turning point is at half the sound: of 1000 frames, frame 600 counts as 2 * 500 - 600 =
    // 400 steps. At least 1, since the slope divides by it.
    const std::int64_t length = std::max(1, returnToStart ? course.frameCount / 2 : course.frameCount);
    const double slope = (to - from) / static_cast<double>(length);
    return makeCourse([=](std::int64_t frame) {
        const std::int64_t steps = returnToStart && frame > length ? 2 * length - frame : frame;
        return from + static_cast<double>(steps) * slope;
    });
}

Renderer makeGradient(const SoundCourse &course, const ModifierTreeNode &node)
{
    const Options::GradientParam param = course.settings.effectiveGradientParam(node, course.sampleRate);
    if (param.type == 0)
        return makeStraightLine(course, param.from, param.to, param.returnToStart);
    // A half cosine wave leads from one end to the other, a whole one there and back. Over 1000
    // frames with return, frame 999 reaches the full circle and thus the start value again.
    const double frames = param.returnToStart ? course.frameCount : 2.0 * course.frameCount;
    const double radiansPerFrame = kTwoPi / std::max(1.0, frames - 1);
    return makeCourse([radiansPerFrame, from = param.from, depth = (param.to - param.from) / 2](std::int64_t frame) {
        return from + depth * (1 - std::cos(static_cast<double>(frame) * radiansPerFrame));
    });
}

// Declared ahead because groups and sine waves call each other in a circle.
void addModifier(Modifier &result, const SoundCourse &course, int index);

/// The enabled modifiers of a group.
Modifier makeGroup(const SoundCourse &course, int group)
{
    Modifier result;
    // Relies on the order of the tree: the children must follow their group without a gap, as the
    // first node with another parent ends the loop.
    for (int i = group + 1; i < Options::kModifierTreeSize && Options::modifierTreeNode(i).parent == group; ++i)
        addModifier(result, course, i);
    return result;
}

Renderer makeSineWave(const SoundCourse &course, const ModifierTreeNode &node)
{
    const Options::SineWaveParam &param =
        ToneGeneratorOptions::getModifierParam(course.settings.sineWaveParams, node.target);
    const double cyclesPerFrame = param.frequency / course.sampleRate;
    // Where the wave stands after the elapsed frames, without whole cycles: 5 Hz at 48000 frames
    // per second has made 1.25 cycles after 12000 frames and starts at 0.25.
    const double cycles = std::fmod(cyclesPerFrame * static_cast<double>(course.elapsedFrames), 1.0);
    auto sine = std::make_unique<SineWave>(kTwoPi * cyclesPerFrame, param.amplitude, kTwoPi * cycles);
    // Other kinds of sine wave get no groups, which also ends the recursion.
    if (node.kind == Options::SineWave) {
        sine->frequencyModifier = makeGroup(course, node.index + kFrequencyGroupOffset);
        // A linear gradient of the frequency becomes the frequency course itself. Moving it out
        // leaves just the cents in the modifier, so it is not applied twice.
        sine->frequency = std::move(sine->frequencyModifier.factors);
        sine->amplitudeModifier = makeGroup(course, node.index + kAmplitudeGroupOffset);
    }
    return sine;
}

/// Does nothing for a disabled one. A gradient on a linear scale stands apart, as factors.
void addModifier(Modifier &result, const SoundCourse &course, int index)
{
    // There is one place for factors: a second linear gradient in the same group would replace the
    // first.
    const ModifierTreeNode &node = Options::modifierTreeNode(index);
    if (!course.settings.isModifierEnabled(index))
        return;
    if (node.kind == Options::Irregularity)
        result.cents.push_back(makeNoise(course, node.target));
    else if (node.kind != Options::Gradient)
        result.cents.push_back(makeSineWave(course, node));
    else if (ToneGeneratorOptions::getModifierParam(course.settings.gradientParams, node.target).isLog)
        result.cents.push_back(makeGradient(course, node));
    else
        result.factors = makeGradient(course, node);
}
} // namespace

Renderer makeFundamental(const SoundCourse &course)
{
    const ToneGeneratorOptions &settings = course.settings;
    const double from = settings.fundamentalFrom / course.sampleRate;
    // Only a linear sweep moves here, as it is straight in hertz. For the other types the start
    // frequency stays, and makePitchModifier() adds their movement in cents; doing both would
    // count it twice.
    const double to = settings.fundamentalType == ToneGeneratorOptions::LinearSweep
                          ? settings.fundamentalTo / course.sampleRate
                          : from;
    return makeStraightLine(course, from, to, settings.returnToStart);
}

Modifier makePitchModifier(const SoundCourse &course)
{
    const ToneGeneratorOptions &settings = course.settings;
    const double from = settings.fundamentalFrom;
    const double to = settings.fundamentalTo;
    Modifier result;
    // The constant pitch has to be excluded before buildFrequencyCurve() is called. The lambda
    // owns the finished curve, so the notes are worked out once and not for each frame.
    if (settings.fundamentalType == ToneGeneratorOptions::LogarithmicSweep)
        result.cents.push_back(makeStraightLine(course, 0, centsBetween(from, to), settings.returnToStart));
    else if (settings.fundamentalType != ToneGeneratorOptions::LinearSweep &&
             !isConstantPitch(settings.fundamentalType, from, to))
        result.cents.push_back(
            makeCourse([notes = buildFrequencyCurve(course.frameCount, settings.returnToStart, settings.fundamentalType,
                                                    from, to, settings.transitionFraction)](std::int64_t frame) {
                return notes.valueAt(static_cast<int>(frame));
            }));
    addModifier(result, course, kPitchNoise);
    addModifier(result, course, kPitchSine);
    return result;
}

Modifier makeVolumeModifier(const SoundCourse &course)
{
    Modifier result;
    addModifier(result, course, kVolumeNoise);
    addModifier(result, course, kVolumeSine);
    addModifier(result, course, kVolumeGradient);
    return result;
}
