#pragma once

#include "gl/ShaderStore.h"
#include "gl/TriangleBuffers.h"

#include <QMatrix4x4>
#include <QVector2D>
#include <QVector4D>

#include <memory>

class QOpenGLTexture;

/// Polylines of any width without gaps at their corners, in one colour or coloured by their place in the view.
/// Sharp corners are rounded, so that a peak is never drawn higher than half the width above its value.
///
/// To draw: bind(true), settings, beginRun and addPoint, upload, drawTriangles(indexCount()), release. A later frame
/// may leave out all between bind(false) and drawTriangles. GUI thread only, from bind or initialize on with the host
/// window's context current.
class ThickLineRenderer
{
public:
    explicit ThickLineRenderer(bool textured = false);
    ~ThickLineRenderer();
    ThickLineRenderer(const ThickLineRenderer &) = delete;
    ThickLineRenderer &operator=(const ThickLineRenderer &) = delete;

    /// False, with a line in the log, when the program cannot be built. Each bind tries again.
    bool initialize();

    /// In logical pixels. The texture is dropped: the caller makes one for the new size.
    void setViewportSize(int width, int height, double devicePixelRatio);
    void setTextured(bool on);
    bool isTextured() const { return m_textured; }
    /// The texture's colours run upward through the view (true) or to the right.
    void setOrientation(bool upward);
    /// One row of pixels for the length of the view.
    void setTexture(std::unique_ptr<QOpenGLTexture> texture);
    bool hasTexture() const { return m_texture != nullptr; }
    void dropTexture();
    /// Where the texture's colours begin, in device pixels of the window.
    void setGradientOffset(float offset) { m_gradientOffset = offset; }

    /// Packed 0x00BBGGRR, opaque.
    void setColor(quint32 packed);
    void setWidth(float logicalPixels) { m_width = logicalPixels; }
    /// Turns or mirrors the lines; their width stays.
    void setTransform(const QMatrix4x4 &transform) { m_transform = transform; }

    void bind(bool clear);
    void release();
    /// The next point isn't joined to the last one.
    void beginRun();
    /// From -1 to 1 over the viewport, y upward, before the transform.
    void addPoint(float x, float y) { m_points.emplace_back(x, y); }
    /// Answers the number of indices.
    int upload();
    int indexCount() const { return static_cast<int>(m_indices.size()); }

private:
    struct Vertex {
        float x;
        float y;
        float normalX; ///< unit vector in pixels
        float normalY;
        float side; ///< distance along the normal in half line widths
    };

    void setUniforms();
    void buildBand(const QVector2D *points, std::size_t count);
    void addSegment(const QVector2D &from, const QVector2D &to, const QVector2D &normal);
    void addJoin(const QVector2D &corner, const QVector2D &normalBefore, const QVector2D &normalAfter);
    quint32 addVertex(const QVector2D &position, const QVector2D &normal, float side);

    TriangleBuffers m_buffers;
    std::shared_ptr<SharedProgram> m_program;
    bool m_initialised = false;
    bool m_textured;
    bool m_upward = true;
    std::unique_ptr<QOpenGLTexture> m_texture;
    float m_gradientOffset = 0;
    QVector4D m_colour{0, 0, 0, 1};
    float m_width = 1;
    QVector2D m_viewSize{2, 2}; ///< logical pixels
    double m_devicePixelRatio = 1;
    QMatrix4x4 m_transform;

    std::vector<QVector2D> m_points;
    std::vector<std::size_t> m_runStarts; ///< after the first
    QVector2D m_pixelsPerUnit;            ///< along the axes before the transform
    std::vector<Vertex> m_vertices;
    std::vector<quint32> m_indices;
};
