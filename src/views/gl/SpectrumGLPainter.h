/*
 * Holds the state of a painter that composes the spectrum view from layers: background, fill,
 * curve, cursor lines, sliders and filters. The steps that draw background, fill and curve take
 * the same LevelAxis, so that a level has one height in all three. Size and pixel ratio are kept
 * here as members.
 */
#pragma once

#include "gl/FreqViewGLPainterBase.h"
#include "gl/FrequencyFilterLayer.h"
#include "gl/LineSink.h"
#include "gl/SlidersForeground.h"
#include "gl/SpectrumBackground.h"
#include "gl/ThickLineRenderer.h"

#include <memory>
#include <vector>

class BinColumnMap;
class DeviceContextQt;
class FileSession;
class FreqViewModelSpectrum;
class GLPainterParent;
class PolygonSink;

/// Draws the spectrum at the window's position as a curve, a filled area or both.
class SpectrumGLPainter final : public FreqViewGLPainterBase
{
public:
    /// Nothing is owned.
    SpectrumGLPainter(GLPainterParent *parent, FileSession *session, DeviceContextQt *context);
    // Has no body here because deleting m_fill needs the complete PolygonSink, which this header
    // only declares.
    ~SpectrumGLPainter() override;

    void resize(int width, int height, double devicePixelRatio) override;
    void draw() override;
    std::vector<QRect> movedLines() override;
    bool isSpectrumPainter() const override { return true; }
    void updateColors() override;
    bool frequencyAxisVertical() const override { return m_frequencyAxisVertical; }

private:
    /// What the level axis shows, in dB.
    struct LevelAxis {
        double top;
        double range;
        // The middle of the range lands on 0: with top 0 and range 120, a level of 0 gives 1, -60
        // gives 0 and -120 gives -1. Levels outside are not clamped, and the range must not be 0.
        float toClip(float level) const { return static_cast<float>((level - top + range / 2) * 2 / range); }
    };

    void initialize();
    void applySize();
    void applyColours();
    LevelAxis levelAxis() const;
    void drawBackground(const LevelAxis &levels);
    void drawSpectrum(const LevelAxis &levels);
    void drawFill(const std::vector<float> &columns, const LevelAxis &levels);
    void drawCurve(const std::vector<float> &columns, const LevelAxis &levels, int colourId);
    void addCursorLines();
    void drawCursorLines();

    GLPainterParent *m_parent;
    FileSession *m_session;
    DeviceContextQt *m_context;
    FreqViewModelSpectrum *m_model;
    bool m_frequencyAxisVertical;
    bool m_initialised = false;
    bool m_sizeApplied = false;
    bool m_coloursApplied = false;
    int m_width = 1; ///< logical pixels
    int m_height = 1;
    double m_devicePixelRatio = 1;
    // Held through the abstract base, so that a sink of another class can take its place.
    std::unique_ptr<PolygonSink> m_fill;
    ThickLineRenderer m_curve;
    LineSink m_cursorLines;
    SpectrumBackground m_background;
    SlidersForeground m_sliders;
    FrequencyFilterLayer m_filters;
};
