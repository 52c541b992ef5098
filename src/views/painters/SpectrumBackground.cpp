/*
 * Builds thin rectangles for the reference lines across a view and keeps them on the graphics card
 * between frames. draw compares the values that the lines depend on with those of the last build,
 * and makes the vertices again when one differs, after resize, or while vibrato positions are set.
 * The helpers turn frequencies and levels into pixels, and addLine turns these into clip
 * coordinates. resize has to come before draw, as it sets the size of a device pixel.
 */
#include "painters/SpectrumBackground.h"

#include "colours/ColorTable.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/LinearMapping.h"

#include <algorithm>
#include <cmath>
#include <optional>

namespace
{
constexpr double kLinearStepHz = 1000;
/// Lines that are closer than pixels cannot be told apart, but would take long to draw.
constexpr double kMostLines = 10000;
} // namespace

SpectrumBackground::SpectrumBackground()
    : m_lines(ColorTable::TemperedLine)
{
}

void SpectrumBackground::resize(int width, int height, double devicePixelRatio)
{
    // Clip space is 2 wide: 800 logical pixels at a ratio of 2 give 2 / 1600 = 0.00125. The lower
    // limit of 1 keeps an empty view from dividing by zero.
    m_unitX = 2 / (std::max(width, 1) * devicePixelRatio);
    m_unitY = 2 / (std::max(height, 1) * devicePixelRatio);
    m_height = height;
    m_devicePixelRatio = devicePixelRatio;
    m_isCurrent = false;
}

void SpectrumBackground::draw(const LinLogConverter &scale, const Options::SorvaneGraphOptions &options,
                              const LinearMapping *levelMapping, GLBlending blending)
{
    if (!levelMapping && !options.drawTempered && !vibratoPositions)
        return;
    const double levelStep = options.drawDecibelLines;
    const Inputs inputs{scale.stepToValue(scale.outputFrom),
                        scale.stepToValue(scale.outputTo),
                        static_cast<double>(scale.scaleMode),
                        static_cast<double>(scale.inverted),
                        static_cast<double>(options.drawTempered),
                        FrequencyConverter::instance().a1Freq,
                        levelMapping ? levelMapping->centre : 0,
                        levelMapping ? levelMapping->width : 0,
                        levelStep};
    m_lines.bind(false);
    m_lines.setUniforms();
    // The vibrato positions are not part of the inputs, so they force a build in each frame.
    // Leaving m_isCurrent false also removes their lines in the first frame without them.
    if (!m_isCurrent || inputs != m_inputs || vibratoPositions) {
        m_inputs = inputs;
        m_isCurrent = !vibratoPositions;
        m_lines.vertices.clear();
        if (options.drawTempered)
            addFrequencyLines(scale);
        if (vibratoPositions) {
            for (const float position : *vibratoPositions)
                addLine(scale.inverted ? position : m_height - position, !scale.inverted);
        }
        if (levelMapping)
            addLevelLines(*levelMapping, levelStep, !scale.inverted);
        m_lines.buildQuadIndices(static_cast<int>(m_lines.vertices.size()) / 4);
        m_lines.upload();
    }
    // Else the lines end within pixels.
    std::optional<WholePixels> wholePixels;
    if (m_devicePixelRatio == std::floor(m_devicePixelRatio))
        wholePixels.emplace();
    drawTriangles(m_lines.indexCount(), blending);
    m_lines.release();
}

void SpectrumBackground::addFrequencyLines(const LinLogConverter &scale)
{
    const double low = scale.stepToValue(scale.outputFrom);
    const double high = scale.stepToValue(scale.outputTo);
    if (scale.scaleMode == LinLogConverter::Logarithmic) {
        const FrequencyConverter &notes = FrequencyConverter::instance();
        const int last = notes.semitoneIndex(high);
        for (int note = notes.semitoneIndex(low); note <= last; ++note)
            addLine(scale.valueToStep(notes.semitoneFrequencies[static_cast<std::size_t>(note)]), scale.inverted);
        return;
    }
    // Starts at the first multiple of 1000 Hz in view, so 2300 leads to 3000, and leaves out 0 Hz.
    const double first = std::max(std::ceil(low / kLinearStepHz), 1.0) * kLinearStepHz;
    for (double frequency = first; frequency <= std::min(high, kMostLines * kLinearStepHz); frequency += kLinearStepHz)
        addLine(scale.valueToStep(frequency), scale.inverted);
}

void SpectrumBackground::addLevelLines(const LinearMapping &levelMapping, double step, bool alongX)
{
    // With a step of 10 and levels from -95 to -5, i runs from -9 to -1 and gives lines at -90 to
    // -10. A step that is zero, negative or not a number draws nothing.
    double low = 0;
    double high = 0;
    levelMapping.sourceRange(low, high);
    // Settings may hold any step.
    if (!(step > 0) || !((high - low) / step < kMostLines))
        return;
    const auto last = static_cast<int>(std::floor(high / step));
    for (auto i = static_cast<int>(std::ceil(low / step)); i <= last; ++i)
        addLine(levelMapping.toTarget(i * step), alongX);
}

void SpectrumBackground::addLine(double position, bool alongX)
{
    // Rounds down to a whole device pixel. At height 400 and ratio 2 the unit is 0.0025, so
    // position 10.3 becomes device pixel 20 and the line reaches from -0.95 to -0.9475.
    const double unit = alongX ? m_unitY : m_unitX;
    const auto from = static_cast<float>(std::floor(position * m_devicePixelRatio) * unit - 1);
    const auto to = static_cast<float>(from + unit);
    if (alongX)
        m_lines.vertices.insert(m_lines.vertices.end(), {{-1, from}, {1, from}, {-1, to}, {1, to}});
    else
        m_lines.vertices.insert(m_lines.vertices.end(), {{from, -1}, {from, 1}, {to, -1}, {to, 1}});
}
