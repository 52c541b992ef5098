#pragma once

#include "gl/TriangleBuffers.h"

#include <QOpenGLShaderProgram>

#include <memory>

class QMatrix4x4;

namespace Options
{
class SorvaneGraphOptions;
}

/// A batch of filled triangles, drawn at once in the way of the derived class. Vertices are given from -1 to 1 over the
/// viewport, y upward.
///
/// Used like LineSink, with setUniforms and setTransform after each bind. The orientation tells how the colours run;
/// geometry is drawn as it is with true, and through the transform with false.
class PolygonSink
{
public:
    struct Vertex {
        float x;
        float y;
    };

    PolygonSink() = default;
    PolygonSink(const PolygonSink &) = delete;
    PolygonSink &operator=(const PolygonSink &) = delete;
    virtual ~PolygonSink() = default;

    /// Always true: a program that cannot be built is logged and draws nothing.
    bool initialize();

    /// Whether the sink can draw a spectrum of this type (AnalyzerDisplayType::spectrumType2).
    virtual bool supportsStyle(int style) const;
    /// After initialize, and whenever colours changed.
    virtual void updateColor(const Options::SorvaneGraphOptions &options);
    /// Where the colours begin, in device pixels of the window.
    virtual void setGradientOffset(float offset);
    /// The part of the viewport, from where the colours begin, that they run over. The last one fills the rest.
    virtual void setGradientShare(float share);
    /// In logical pixels.
    virtual void setViewportSize(int width, int height, double devicePixelRatio);
    virtual void setOrientation(bool orientation);

    virtual void bind(bool clear);
    virtual void setUniforms() = 0;
    virtual void setTransform(const QMatrix4x4 &transform);
    virtual void release();

    /// Answer the number of vertices and indices.
    int uploadVertices() { return m_buffers.uploadVertices(vertices); }
    int uploadIndices() { return m_buffers.uploadIndices(indices); }
    int indexCount() const { return static_cast<int>(indices.size()); }

    /// The indices for quads whose vertices are top left, top right, bottom left, bottom right.
    void buildQuadIndices(int quads);
    /// Goes on with the area between a curve and the left edge. The caller adds the first two vertices.
    void extendBand(float x, float y);

    std::vector<Vertex> vertices;
    std::vector<quint32> indices;

protected:
    virtual bool initProgram() = 0;

    std::shared_ptr<QOpenGLShaderProgram> m_program;

private:
    TriangleBuffers m_buffers;
};
