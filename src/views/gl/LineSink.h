#pragma once

#include "gl/TriangleBatch.h"

class QRect;

/// Makes a packed colour 0x00BBGGRR opaque.
constexpr quint32 kOpaqueColour = 0xFF000000;

struct LineVertex {
    float x; ///< -1 to 1 over the viewport, y upward
    float y;
    quint32 colour;
};

/// A batch of lines and rectangles in plain colours, drawn at once. Shapes are given in pixels of the viewport.
/// Colours are 0xAABBGGRR.
class LineSink : public TriangleBatch<LineVertex>
{
public:
    /// Always true: a program that cannot be built is logged and draws nothing.
    bool initialize();
    void setViewportSize(int width, int height);
    float unitX() const { return m_unitX; } ///< one pixel
    float unitY() const { return m_unitY; }

    /// An axis-aligned line that covers both end points.
    void addLine(quint32 colour, float x1, float y1, float x2, float y2);
    /// The same between whole pixels: one pixel wide, the end excluded. A horizontal line covers the row above y.
    void addPixelLine(int x1, int y1, int x2, int y2, quint32 colour);
    /// A line of any direction.
    void addWideLine(quint32 colour, float x1, float y1, float x2, float y2, float width);
    void addRect(const QRect &rect, quint32 colour);
    /// Between places from -1 to 1, as in the vertices.
    void addQuad(quint32 colour, float left, float top, float right, float bottom);
    /// For four vertices from `first` on: top left, top right, bottom left, bottom right.
    void addQuadIndices(quint32 first);

    /// Where the shapes of four vertices differ from those of an earlier batch, in pixels of the viewport.
    std::vector<QRect> differences(const std::vector<Vertex> &earlier) const;

protected:
    virtual void initProgram() { buildProgram(ShaderStore::VertexColoured, ShaderStore::FragmentVertexColour); }
    void buildProgram(int vertexShaderId, int fragmentShaderId);

private:
    QRect boundsOf(const Vertex *corners) const;
    void addCorners(quint32 colour, float left, float top, float right, float bottom);

    float m_unitX = 1;
    float m_unitY = 1;
};
