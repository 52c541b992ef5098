#pragma once

#include "gl/GLFunctions.h"
#include "gl/MonochromePolygonSink.h"

#include <array>
#include <vector>

class LinLogConverter;
struct LinearMapping;

/// The reference lines of a frequency view, one device pixel wide: notes or steps of 1000 Hz, levels, vibrato cycles.
class SpectrumBackground
{
public:
    SpectrumBackground();

    void initialize() { m_lines.initialize(); }
    /// In logical pixels.
    void resize(int width, int height, double devicePixelRatio);
    void updateColors(const Options::SorvaneGraphOptions &options) { m_lines.updateColor(options); }
    /// The level mapping leads from dB to pixels; null draws no levels.
    void draw(const LinLogConverter &scale, const Options::SorvaneGraphOptions &options,
              const LinearMapping *levelMapping, GLBlending blending);

    /// Places on the time axis in pixels; null for none. Not owned.
    const std::vector<float> *vibratoPositions = nullptr;

private:
    /// What the lines depend on.
    using Inputs = std::array<double, 9>;

    void addFrequencyLines(const LinLogConverter &scale);
    void addLevelLines(const LinearMapping &levelMapping, double step, bool alongX);
    /// At a distance in pixels from the left or the bottom edge.
    void addLine(double position, bool alongX);

    MonochromePolygonSink m_lines;
    double m_unitX = 1; ///< one device pixel
    double m_unitY = 1;
    int m_height = 1;
    double m_devicePixelRatio = 1;
    bool m_isCurrent = false;
    Inputs m_inputs{}; ///< of the present lines
};
