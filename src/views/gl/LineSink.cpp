/*
 * Turns shapes given in viewport pixels, y downward, into vertices from -1 to 1, y upward, and
 * gathers them with their indices for one draw call. The conversion happens as a shape is added,
 * so setViewportSize must come first, and shapes added before a change of size keep their old
 * scale. Each shape added here takes four vertices; differences relies on this to compare two
 * batches shape by shape.
 */
#include "gl/LineSink.h"

#include "gl/ShaderStore.h"

#include <QRect>

#include <algorithm>
#include <cmath>
#include <cstddef>

bool LineSink::initialize()
{
    m_buffers.create();
    // Virtual, so a derived sink can choose other shaders for the same vertex layout.
    initProgram();
    m_buffers.bind();
    m_buffers.setAttribute(ShaderStore::PositionLocation, 2, offsetof(Vertex, x), sizeof(Vertex));
    // The colour goes in as four single bytes, so a vertex needs only one 32-bit value for it.
    m_buffers.setAttribute(ShaderStore::ColourLocation, 4, offsetof(Vertex, colour), sizeof(Vertex), GL_UNSIGNED_BYTE);
    m_buffers.release();
    return true;
}

void LineSink::buildProgram(int vertexShaderId, int fragmentShaderId)
{
    m_program = sharedShaderProgram(vertexShaderId, fragmentShaderId);
}

void LineSink::setViewportSize(int width, int height)
{
    // The range from -1 to 1 is 2 long: at width 800 a pixel is 0.0025. A size of 0 counts as 1 to
    // avoid a division by zero.
    m_unitX = 2.0f / static_cast<float>(std::max(width, 1));
    m_unitY = 2.0f / static_cast<float>(std::max(height, 1));
}

void LineSink::addLine(quint32 colour, float x1, float y1, float x2, float y2)
{
    // The ends reach a little into the pixels beside them, so that every sample of the line's own pixels is hit.
    constexpr float kBegin = 0.6f;
    constexpr float kEnd = 1.4f;
    // Without the added pixel a line with no extent in this direction would be only 0.8 wide. With
    // x1 and x2 both 10 it runs from 10.6 to 12.4.
    const float right = x1 == x2 ? x2 + 1 : x2;
    const float bottom = y1 == y2 ? y2 + 1 : y2;
    addCorners(colour, x1 + kBegin, y1 + kBegin, right + kEnd, bottom + kEnd);
}

void LineSink::addPixelLine(int x1, int y1, int x2, int y2, quint32 colour)
{
    const int right = x1 == x2 ? x2 + 1 : x2;
    // A horizontal line at y 8 fills the row from 7 to 8. Its corners then come in upside down,
    // which turns the winding of the triangles, so face culling would drop it.
    const int bottom = y1 == y2 ? y2 - 1 : y2;
    addCorners(colour, static_cast<float>(x1), static_cast<float>(y1), static_cast<float>(right),
               static_cast<float>(bottom));
}

void LineSink::addWideLine(quint32 colour, float x1, float y1, float x2, float y2, float width)
{
    constexpr float kNear = 0.6f;
    constexpr float kFar = 1.4f;
    const bool toLeft = x1 > x2;
    const bool upward = y1 > y2;
    // Near and far change places with the direction, so a line covers the same stretch both ways:
    // from 10 to 20 it begins at 10.6 and ends at 21.4, from 20 to 10 the reverse.
    const float beginX = (x1 + (toLeft ? kFar : kNear)) * m_unitX - 1;
    const float endX = (x2 + (toLeft ? kNear : kFar)) * m_unitX - 1;
    const float beginY = 1 - (y1 + (upward ? kFar : kNear)) * m_unitY;
    const float endY = 1 - (y2 + (upward ? kNear : kFar)) * m_unitY;
    // Across the line's diagonal; so ends of lines at right angles meet.
    const float offsetX = (toLeft ? -width : width) / 2 * m_unitX;
    // Width 4 moves the corners by 2 pixels in x and in y. A level or upright line is thus about 4
    // thick, a diagonal one about 5.7.
    const float offsetY = (upward ? -width : width) / 2 * m_unitY;
    const auto first = static_cast<quint32>(vertices.size());
    vertices.insert(vertices.end(), {{beginX + offsetX, beginY + offsetY, colour},
                                     {beginX - offsetX, beginY - offsetY, colour},
                                     {endX + offsetX, endY + offsetY, colour},
                                     {endX - offsetX, endY - offsetY, colour}});
    indices.insert(indices.end(), {first, first + 2, first + 1, first + 2, first + 3, first + 1});
}

void LineSink::addRect(const QRect &rect, quint32 colour)
{
    // QRect's right and bottom are the last pixels inside, so the outer edges lie one further.
    addCorners(colour, static_cast<float>(rect.left()), static_cast<float>(rect.top()),
               static_cast<float>(rect.right() + 1), static_cast<float>(rect.bottom() + 1));
}

// Shapes are matched by their position in the batch, so one inserted in front makes those behind
// it count as changed unless they happen to be equal. Both batches must be made for the present
// viewport size, as boundsOf converts with its units.
std::vector<QRect> LineSink::differences(const std::vector<Vertex> &earlier) const
{
    constexpr std::size_t kCorners = 4;
    const auto isEqual = [](const Vertex &a, const Vertex &b) {
        return a.x == b.x && a.y == b.y && a.colour == b.colour;
    };
    std::vector<QRect> result;
    for (std::size_t i = 0; i < std::max(vertices.size(), earlier.size()); i += kCorners) {
        // Null where one batch has fewer shapes; then only the other's shape is reported.
        const Vertex *now = i + kCorners <= vertices.size() ? &vertices[i] : nullptr;
        const Vertex *before = i + kCorners <= earlier.size() ? &earlier[i] : nullptr;
        if (now && before && std::equal(now, now + kCorners, before, isEqual))
            continue;
        // The new place has to be painted and the old one cleared, so a changed shape gives two
        // rectangles.
        for (const Vertex *corners : {now, before}) {
            if (corners)
                result.push_back(boundsOf(corners));
        }
    }
    return result;
}

QRect LineSink::boundsOf(const Vertex *corners) const
{
    // Sorted here because wide lines and reversed ones do not keep a fixed order of corners.
    const auto [left, right] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [bottom, top] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    // Edges between pixels touch both.
    const QPoint topLeft(static_cast<int>(std::floor((left + 1) / m_unitX)) - 1,
                         static_cast<int>(std::floor((1 - top) / m_unitY)) - 1);
    // This corner belongs to the QRect, so it needs no extra pixel: edges at 10 and 12 give the
    // pixels 9 to 12.
    const QPoint bottomRight(static_cast<int>(std::ceil((right + 1) / m_unitX)),
                             static_cast<int>(std::ceil((1 - bottom) / m_unitY)));
    return {topLeft, bottomRight};
}

void LineSink::addCorners(quint32 colour, float left, float top, float right, float bottom)
{
    addQuad(colour, left * m_unitX - 1, 1 - top * m_unitY, right * m_unitX - 1, 1 - bottom * m_unitY);
}

void LineSink::addQuad(quint32 colour, float left, float top, float right, float bottom)
{
    // Taken before the insertion, so it is the index of the first new corner.
    const auto first = static_cast<quint32>(vertices.size());
    vertices.insert(vertices.end(),
                    {{left, top, colour}, {right, top, colour}, {left, bottom, colour}, {right, bottom, colour}});
    addQuadIndices(first);
}

void LineSink::addQuadIndices(quint32 first)
{
    indices.insert(indices.end(), {first + 1, first + 3, first, first + 3, first + 2, first});
}
