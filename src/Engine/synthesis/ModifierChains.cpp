#include "synthesis/ModifierChains.h"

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
constexpr int kPitchSine = 2;
constexpr int kVolumeGradient = 12;
constexpr int kVolumeSine = 14;
constexpr int kFrequencyGroupOffset = 1;
constexpr int kAmplitudeGroupOffset = 5;

void addNoise(Sum &sum, const SoundCourse &course, NoiseTarget target)
{
    Options::NoiseParam param = ToneGeneratorOptions::getModifierParam(course.settings.noiseParams, target);
    if (!param.enabled)
        return;
    param.amplitude *= kNoiseScale;
    const auto seed = course.seed + static_cast<std::uint32_t>(target);
    sum.add(std::make_unique<Noise>(NoiseOscillator(param, seed, course.sampleRate), course.elapsedFrames));
}

std::unique_ptr<SineWave> makeSineWave(const SoundCourse &course, NoiseTarget target)
{
    const Options::SineWaveParam &param =
        ToneGeneratorOptions::getModifierParam(course.settings.sineWaveParams, target);
    const double cyclesPerFrame = param.frequency / course.sampleRate;
    const double cycles = std::fmod(cyclesPerFrame * static_cast<double>(course.elapsedFrames), 1.0);
    return std::make_unique<SineWave>(kTwoPi * cyclesPerFrame, param.amplitude, kTwoPi * cycles);
}

/// Over the whole sound, and back when wanted.
Renderer makeStraightLine(const SoundCourse &course, double from, double to, bool returnToStart)
{
    const int length = std::max(1, returnToStart ? course.frameCount / 2 : course.frameCount);
    const double slope = (to - from) / length;
    return std::make_unique<Gradient>(from, slope, returnToStart ? length : Gradient::kNoTurn);
}

Renderer makeGradient(const SoundCourse &course, const ModifierTreeNode &node)
{
    const Options::GradientParam param = course.settings.effectiveGradientParam(node, course.sampleRate);
    if (param.type == 0)
        return makeStraightLine(course, param.from, param.to, param.returnToStart);
    const double frames = param.returnToStart ? course.frameCount : 2.0 * course.frameCount;
    return std::make_unique<BellCurve>(param.from, (param.to - param.from) / 2, kTwoPi / std::max(1.0, frames - 1));
}

Renderer unlessEmpty(std::unique_ptr<Sum> sum)
{
    if (sum->isEmpty())
        return nullptr;
    return sum;
}

/// The enabled modifiers of a group. A gradient on a linear scale stands apart, as factors.
Modifier makeGroup(const SoundCourse &course, int group)
{
    Modifier result;
    auto cents = std::make_unique<Sum>();
    for (int i = group + 1; i < Options::kModifierTreeSize && Options::modifierTreeNode(i).parent == group; ++i) {
        const ModifierTreeNode &node = Options::modifierTreeNode(i);
        if (!course.settings.isModifierEnabled(i))
            continue;
        if (node.kind == Options::Irregularity)
            addNoise(*cents, course, node.target);
        else if (node.kind == Options::NestedSineWave)
            cents->add(makeSineWave(course, node.target));
        else if (ToneGeneratorOptions::getModifierParam(course.settings.gradientParams, node.target).isLog)
            cents->add(makeGradient(course, node));
        else
            result.factors = makeGradient(course, node);
    }
    result.cents = unlessEmpty(std::move(cents));
    return result;
}

void addModulatedSineWave(Sum &sum, const SoundCourse &course, int sineNode)
{
    if (!course.settings.isModifierEnabled(sineNode))
        return;
    std::unique_ptr<SineWave> sine = makeSineWave(course, Options::modifierTarget(sineNode));
    Modifier frequency = makeGroup(course, sineNode + kFrequencyGroupOffset);
    sine->frequency = std::move(frequency.factors);
    sine->frequencyCents = std::move(frequency.cents);
    sine->amplitudeModifier = makeGroup(course, sineNode + kAmplitudeGroupOffset);
    sum.add(std::move(sine));
}
} // namespace

Renderer makeFundamental(const SoundCourse &course)
{
    const ToneGeneratorOptions &settings = course.settings;
    const double from = settings.fundamentalFrom / course.sampleRate;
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
    auto cents = std::make_unique<Sum>();
    if (settings.fundamentalType == ToneGeneratorOptions::LogarithmicSweep)
        cents->add(makeStraightLine(course, 0, centsBetween(from, to), settings.returnToStart));
    else if (settings.fundamentalType != ToneGeneratorOptions::LinearSweep &&
             !isConstantPitch(settings.fundamentalType, from, to))
        cents->add(std::make_unique<NotePattern>(buildFrequencyCurve(course.frameCount, settings.returnToStart,
                                                                     settings.fundamentalType, from, to,
                                                                     settings.transitionFraction)));
    addNoise(*cents, course, Options::Pitch);
    addModulatedSineWave(*cents, course, kPitchSine);
    return {unlessEmpty(std::move(cents)), nullptr};
}

Modifier makeVolumeModifier(const SoundCourse &course)
{
    Modifier result;
    auto cents = std::make_unique<Sum>();
    addNoise(*cents, course, Options::Volume);
    addModulatedSineWave(*cents, course, kVolumeSine);
    if (course.settings.isModifierEnabled(kVolumeGradient)) {
        const ModifierTreeNode &node = Options::modifierTreeNode(kVolumeGradient);
        const bool isLog = ToneGeneratorOptions::getModifierParam(course.settings.gradientParams, node.target).isLog;
        if (isLog)
            cents->add(makeGradient(course, node));
        else
            result.factors = makeGradient(course, node);
    }
    result.cents = unlessEmpty(std::move(cents));
    return result;
}
