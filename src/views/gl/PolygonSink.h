#pragma once

#include "gl/TriangleBatch.h"

class QMatrix4x4;

namespace Options
{
class SorvaneGraphOptions;
}

struct PolygonVertex {
    float x;
    float y;
};

/// A batch of filled triangles, drawn at once in the way of the derived class. Vertices are given from -1 to 1 over the
/// viewport, y upward.
///
/// After each bind come setUniforms and setTransform. The orientation tells how the colours run;
/// geometry is drawn as it is with true, and through the transform with false.
class PolygonSink : public TriangleBatch<PolygonVertex>
{
public:
    /// Always true: a program that cannot be built is logged and draws nothing.
    bool initialize();

    /// Whether the sink can draw a spectrum of this type (AnalyzerDisplayType::spectrumType2).
    virtual bool supportsStyle(int) const { return false; }
    /// After initialize, and whenever colours changed.
    virtual void updateColor(const Options::SorvaneGraphOptions &) {}
    /// Where the colours begin, in device pixels of the window.
    virtual void setGradientOffset(float) {}
    /// The part of the viewport, from where the colours begin, that they run over. The last one fills the rest.
    virtual void setGradientShare(float) {}
    /// Width and height in logical pixels, and the device pixel ratio.
    virtual void setViewportSize(int, int, double) {}
    void setOrientation(bool orientation);

    virtual void setUniforms() = 0;
    void setTransform(const QMatrix4x4 &transform);

    /// The indices for quads whose vertices are top left, top right, bottom left, bottom right.
    void buildQuadIndices(int quads) { buildQuads(quads, {1, 3, 0, 3, 2, 0}); }
    /// Goes on with the area between a curve and the left edge. The caller adds the first two vertices.
    void extendBand(float x, float y);

protected:
    virtual void initProgram() = 0;

    bool m_orientation = true;
};
