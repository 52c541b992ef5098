#pragma once

#include "synthesis/FrequencyStepCurve.h"
#include "synthesis/NoiseOscillator.h"

#include <cstdint>
#include <memory>
#include <vector>

/// The building blocks of pitch and volume. Each writes the next values of a course over the length of the sound.
/// Units depend on the use: cents, cycles or radians per frame, or factors.
namespace SoundGeneratorPolicies
{

/// Most values of one call, so that a renderer's scratch memory has its place on the stack.
constexpr int kMostValues = 1024;

class SoundRenderer
{
public:
    virtual ~SoundRenderer() = default;
    virtual void render(double *block, int count) = 0;
};
using Renderer = std::unique_ptr<SoundRenderer>;

/// A straight line; with `turn` it goes back with the same slope from that frame on.
class Gradient final : public SoundRenderer
{
public:
    static constexpr std::int64_t kNoTurn = INT64_MAX;

    Gradient(double start, double slope, std::int64_t turn = kNoTurn)
        : m_start(start)
        , m_slope(slope)
        , m_turn(turn)
    {
    }
    void render(double *block, int count) override;

private:
    double m_start, m_slope;
    std::int64_t m_turn;
    std::int64_t m_frame = 0;
};

/// A raised cosine from `start`, by twice the depth at its top.
class BellCurve final : public SoundRenderer
{
public:
    BellCurve(double start, double depth, double radiansPerFrame)
        : m_start(start)
        , m_depth(depth)
        , m_radiansPerFrame(radiansPerFrame)
    {
    }
    void render(double *block, int count) override;

private:
    double m_start, m_depth, m_radiansPerFrame;
    std::int64_t m_frame = 0;
};

class NotePattern final : public SoundRenderer
{
public:
    explicit NotePattern(FrequencyStepCurve curve)
        : m_curve(std::move(curve))
    {
    }
    void render(double *block, int count) override;

private:
    FrequencyStepCurve m_curve;
    int m_frame = 0;
};

class Noise final : public SoundRenderer
{
public:
    Noise(const NoiseOscillator &oscillator, std::int64_t firstFrame)
        : m_oscillator(oscillator)
        , m_frame(firstFrame)
    {
    }
    void render(double *block, int count) override;

private:
    NoiseOscillator m_oscillator;
    std::int64_t m_frame;
};

class Sum final : public SoundRenderer
{
public:
    void add(Renderer part) { m_parts.push_back(std::move(part)); }
    bool isEmpty() const { return m_parts.empty(); }
    void render(double *block, int count) override;

private:
    std::vector<Renderer> m_parts;
};

/// Multiplies values by ratios in cents and by plain factors; either may be missing.
struct Modifier {
    bool isEmpty() const { return !cents && !factors; }
    void apply(double *block, int count);

    Renderer cents;
    Renderer factors;
};

/// A sine wave whose frequency and amplitude can be modified.
class SineWave final : public SoundRenderer
{
public:
    SineWave(double radiansPerFrame, double amplitude, double phase)
        : m_radiansPerFrame(radiansPerFrame)
        , m_amplitude(amplitude)
        , m_phase(phase)
    {
    }
    void render(double *block, int count) override;

    /// Radians per frame, in place of the constant ones.
    Renderer frequency;
    Renderer frequencyCents;
    Modifier amplitudeModifier;

private:
    double m_radiansPerFrame, m_amplitude, m_phase;
};

} // namespace SoundGeneratorPolicies
