/*
 * Draws lines of any width as triangles. Points gather in m_points, and m_runStarts says where a
 * new line begins; upload turns each run into a quad per segment and a join per corner. The
 * vertices stay on the line and carry a normal and a side, while the width goes to the shader as a
 * uniform. New points go between bind with clear and upload, whereas bind without clear reuses
 * what was uploaded last. Changing the colouring or its direction only marks the program as
 * outdated, and the next bind fetches another.
 */
#include "gl/ThickLineRenderer.h"

#include "gl/ShaderStore.h"

#include <QOpenGLTexture>

#include <algorithm>
#include <cmath>
#include <cstddef>

namespace
{
/// Corners up to a right angle are pointed, sharper ones round.
constexpr float kSharpest = -1e-3f;
/// How far the straight pieces of a round corner may lie from its circle, in pixels.
constexpr float kRoundness = 0.2f;

// With y upward, (1, 0) becomes (0, 1).
QVector2D turnedLeft(const QVector2D &direction)
{
    return {-direction.y(), direction.x()};
}
} // namespace

ThickLineRenderer::ThickLineRenderer(bool textured)
    : m_textured(textured)
{
}

ThickLineRenderer::~ThickLineRenderer() = default;

bool ThickLineRenderer::initialize()
{
    // The buffers are made once, but the program below is chosen anew whenever m_initialised was
    // reset.
    if (!m_buffers.isCreated()) {
        m_buffers.create();
        m_buffers.bind();
        m_buffers.setAttribute(ShaderStore::PositionLocation, 2, offsetof(Vertex, x), sizeof(Vertex));
        m_buffers.setAttribute(ShaderStore::NormalLocation, 2, offsetof(Vertex, normalX), sizeof(Vertex));
        m_buffers.setAttribute(ShaderStore::SideLocation, 1, offsetof(Vertex, side), sizeof(Vertex));
        m_buffers.release();
    }
    const int fragment = !m_textured ? ShaderStore::FragmentUniformColour
                         : m_upward  ? ShaderStore::FragmentGradientY
                                     : ShaderStore::FragmentGradientX;
    m_program = sharedShaderProgram(ShaderStore::VertexThickLine, fragment);
    // After a failed link this stays false and each bind comes here again, which costs little
    // because the shared program is not rebuilt.
    m_initialised = m_program->isLinked();
    return m_initialised;
}

void ThickLineRenderer::setViewportSize(int width, int height, double devicePixelRatio)
{
    // At least 1, since upload and setUniforms divide by values derived from it.
    m_viewSize = QVector2D(static_cast<float>(std::max(width, 1)), static_cast<float>(std::max(height, 1)));
    m_devicePixelRatio = devicePixelRatio;
    // A texture that was set before is gone after this call and has to be set again.
    dropTexture();
}

void ThickLineRenderer::setTextured(bool on)
{
    if (on == m_textured)
        return;
    m_textured = on;
    if (!on)
        dropTexture();
    m_initialised = false;
}

void ThickLineRenderer::setOrientation(bool upward)
{
    if (upward == m_upward)
        return;
    m_upward = upward;
    m_initialised = false;
}

void ThickLineRenderer::setTexture(std::unique_ptr<QOpenGLTexture> texture)
{
    m_texture = std::move(texture);
}

void ThickLineRenderer::dropTexture()
{
    m_texture.reset();
}

void ThickLineRenderer::setColor(quint32 packed)
{
    // Red is the lowest byte: 0x000000FF gives (1, 0, 0, 1). The top byte is ignored and the line
    // is opaque.
    m_colour = QVector4D(static_cast<float>(packed & 0xFF), static_cast<float>(packed >> 8 & 0xFF),
                         static_cast<float>(packed >> 16 & 0xFF), 255) /
               255;
}

void ThickLineRenderer::bind(bool clear)
{
    if (!m_initialised)
        initialize();
    if (clear) {
        m_points.clear();
        m_runStarts.clear();
        m_vertices.clear();
        m_indices.clear();
    }
    m_buffers.bind();
    m_program->bind();
    if (m_texture)
        m_texture->bind(0, QOpenGLTexture::ResetTextureUnit);
    // The program is shared, so others may have changed its uniforms since the last bind. With
    // clear, upload sets them later, once it knows m_pixelsPerUnit.
    if (!clear)
        setUniforms();
}

void ThickLineRenderer::release()
{
    if (m_texture)
        m_texture->release();
    m_program->release();
    m_buffers.release();
}

void ThickLineRenderer::beginRun()
{
    // Stores the index that the next point will get. The first run needs no entry, and two calls
    // in a row make an empty run, from which buildBand draws nothing.
    if (!m_points.empty())
        m_runStarts.push_back(m_points.size());
}

int ThickLineRenderer::upload()
{
    // A transform that turns the lines exchanges the axes.
    m_pixelsPerUnit = m_viewSize / 2;
    // In a view of 800 x 400 a unit is 400 pixels along x and 200 along y. After a quarter turn
    // the x of the points runs along the height, so the two change places.
    if (std::abs(m_transform(0, 0)) < std::abs(m_transform(0, 1)))
        m_pixelsPerUnit = QVector2D(m_pixelsPerUnit.y(), m_pixelsPerUnit.x());

    m_vertices.clear();
    m_indices.clear();
    std::size_t first = 0;
    // Each start ends the run before it, and the last run is built after the loop: with 5 points
    // and a start at 3 the runs are 0 to 2 and 3 to 4.
    for (const std::size_t start : m_runStarts) {
        buildBand(m_points.data() + first, start - first);
        first = start;
    }
    buildBand(m_points.data() + first, m_points.size() - first);

    setUniforms();
    m_buffers.uploadVertices(m_vertices);
    return m_buffers.uploadIndices(m_indices);
}

void ThickLineRenderer::setUniforms()
{
    // The width in pixels becomes units of x: a width of 4 at 400 pixels per unit gives 0.005.
    m_program->set(ShaderStore::HalfWidth, m_width / 2 / m_pixelsPerUnit.x());
    m_program->set(ShaderStore::Aspect, m_pixelsPerUnit.x() / m_pixelsPerUnit.y());
    m_program->set(ShaderStore::Transform, m_transform);
    if (m_textured) {
        // In device pixels, unlike m_viewSize, which is logical.
        const double extent = (m_upward ? m_viewSize.y() : m_viewSize.x()) * m_devicePixelRatio;
        m_program->set(ShaderStore::ColourMap, 0);
        m_program->set(ShaderStore::GradientOffset, m_gradientOffset);
        m_program->set(ShaderStore::InverseExtent, static_cast<float>(1 / extent));
    } else {
        m_program->set(ShaderStore::Colour, m_colour);
    }
}

void ThickLineRenderer::buildBand(const QVector2D *points, std::size_t count)
{
    QVector2D lastNormal;
    std::size_t from = 0;
    for (std::size_t to = 1; to < count; ++to) {
        // Measured in pixels, because a unit can be longer on one axis than on the other and the
        // normal has to be at right angles on the screen.
        const QVector2D way = (points[to] - points[from]) * m_pixelsPerUnit;
        const float length = way.length();
        constexpr float kSamePlace = 1e-3f; // pixels; no direction can be told from less
        // The point is skipped but from stays, so that many tiny steps add up until they make a
        // segment.
        if (length < kSamePlace)
            continue;
        const QVector2D normal = turnedLeft(way / length);
        // from leaves 0 only after a segment was added, so lastNormal is set whenever a join is
        // made.
        if (from > 0)
            addJoin(points[from], lastNormal, normal);
        addSegment(points[from], points[to], normal);
        lastNormal = normal;
        from = to;
    }
}

void ThickLineRenderer::addSegment(const QVector2D &from, const QVector2D &to, const QVector2D &normal)
{
    // Neighbouring segments share no vertices, since each has its own normal.
    const quint32 first = addVertex(from, normal, 1);
    addVertex(from, normal, -1);
    addVertex(to, normal, 1);
    addVertex(to, normal, -1);
    m_indices.insert(m_indices.end(), {first, first + 1, first + 2, first + 2, first + 1, first + 3});
}

/// Fills the wedge that is open between the ends of two segments. It begins at the first segment's inner side, so that
/// no sample between the shapes is missed.
void ThickLineRenderer::addJoin(const QVector2D &corner, const QVector2D &normalBefore, const QVector2D &normalAfter)
{
    // Both normals have length 1, so these are the sine and the cosine of the angle between the
    // segments. The sine is positive for a left turn; the gap is then on the right, which is side
    // -1.
    const float turn = normalBefore.x() * normalAfter.y() - normalBefore.y() * normalAfter.x();
    const float cosine = QVector2D::dotProduct(normalBefore, normalAfter);
    const float side = std::signbit(turn) ? 1.0f : -1.0f; // the outer one
    const quint32 inner = addVertex(corner, normalBefore, -side);
    quint32 last = addVertex(corner, normalBefore, side);
    // Adds the triangle from the inner point over the last rim point to a new one, so calls must
    // follow the rim in order.
    const auto fillTo = [&](const QVector2D &normal, float distance) {
        const quint32 next = addVertex(corner, normal, distance);
        m_indices.insert(m_indices.end(), {inner, last, next});
        last = next;
    };
    if (cosine > kSharpest) {
        const QVector2D middle = (normalBefore + normalAfter).normalized();
        // The tip lies 1 / cos(half the angle) half widths away: 1.41 for a right angle. The limit
        // just below 0 lets a right angle with a rounding error still count as pointed.
        fillTo(middle, side / QVector2D::dotProduct(middle, normalBefore));
    } else {
        const float angle = std::atan2(turn, cosine);
        const float radius = std::max(m_width / 2 * static_cast<float>(m_devicePixelRatio), kRoundness);
        // A straight piece over this angle strays kRoundness from the circle at its middle. With
        // radius 2 the step is 2 acos(0.9), about 0.9, and a half turn takes 4 pieces. The
        // smallest radius gives acos(0), so the step is never 0.
        const float step = 2 * std::acos(std::max(1 - kRoundness / radius, 0.0f));
        const int pieces = static_cast<int>(std::ceil(std::abs(angle) / step));
        // Stops before the last piece, which the call after the branches adds.
        for (int i = 1; i < pieces; ++i) {
            const float part = angle * static_cast<float>(i) / static_cast<float>(pieces);
            const float c = std::cos(part);
            const float s = std::sin(part);
            fillTo({normalBefore.x() * c - normalBefore.y() * s, normalBefore.x() * s + normalBefore.y() * c}, side);
        }
    }
    // Ends on the next segment's own normal instead of a computed one, so that rounding leaves no
    // gap.
    fillTo(normalAfter, side);
}

quint32 ThickLineRenderer::addVertex(const QVector2D &position, const QVector2D &normal, float side)
{
    m_vertices.push_back({position.x(), position.y(), normal.x(), normal.y(), side});
    return static_cast<quint32>(m_vertices.size() - 1);
}
