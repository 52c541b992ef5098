#pragma once

#include "gl/ThickLineRenderer.h"
#include "painters/FreqViewGLPainterBase.h"

#include <memory>
#include <vector>

class FreqViewModelSpectrum;
class PolygonSink;

/// Draws the spectrum at the window's position as a curve, a filled area or both.
class SpectrumGLPainter final : public FreqViewGLPainterBase
{
public:
    /// Nothing is owned.
    SpectrumGLPainter(GLPainterParent *parent, FileSession *session, DeviceContextQt *context);
    ~SpectrumGLPainter() override;

    bool isSpectrumPainter() const override { return true; }

private:
    /// What the level axis shows, in dB.
    struct LevelAxis {
        double top;
        double range;
        double colouredShare; ///< of the range, from its lowest level up to that of the last colour
        float toClip(float level) const { return static_cast<float>((level - top + range / 2) * 2 / range); }
    };

    void initialize() override;
    void applySize() override;
    void applyColours() override;
    void drawContent() override;
    void addCursorLines() override;
    LevelAxis levelAxis() const;
    void drawBackground(const LevelAxis &levels);
    void drawSpectrum(const LevelAxis &levels);
    void drawFill(const std::vector<float> &columns, const LevelAxis &levels);
    void drawCurve(const std::vector<float> &columns, const LevelAxis &levels, int colourId);

    FreqViewModelSpectrum *m_model;
    std::unique_ptr<PolygonSink> m_fill;
    ThickLineRenderer m_curve;
};
