#pragma once

#include <cstdint>
#include <memory>
#include <utility>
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

/// A course whose values depend on nothing but the frame: `valueAt(frame)` answers them.
template <typename Function>
class FrameFunction final : public SoundRenderer
{
public:
    FrameFunction(Function &&valueAt, std::int64_t firstFrame)
        : m_valueAt(std::move(valueAt))
        , m_frame(firstFrame)
    {
    }
    void render(double *block, int count) override
    {
        for (int i = 0; i < count; ++i, ++m_frame)
            block[i] = m_valueAt(m_frame);
    }

private:
    Function m_valueAt;
    std::int64_t m_frame;
};

template <typename Function>
Renderer makeCourse(Function valueAt, std::int64_t firstFrame = 0)
{
    return std::make_unique<FrameFunction<Function>>(std::move(valueAt), firstFrame);
}

/// Multiplies values by ratios in cents, which are added up, and by plain factors; either may be missing.
struct Modifier {
    void apply(double *block, int count);

    std::vector<Renderer> cents;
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
    Modifier frequencyModifier;
    Modifier amplitudeModifier;

private:
    double m_radiansPerFrame, m_amplitude, m_phase;
};

} // namespace SoundGeneratorPolicies
