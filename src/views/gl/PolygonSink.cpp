/*
 * Sets up what fills have in common: the vertex layout, a program that follows the orientation,
 * and a band that grows along a curve.
 */
#include "gl/PolygonSink.h"

#include "gl/ShaderStore.h"

#include <QMatrix4x4>

#include <cstddef>

bool PolygonSink::initialize()
{
    m_buffers.create();
    initProgram();
    m_buffers.bind();
    m_buffers.setAttribute(ShaderStore::PositionLocation, 2, offsetof(Vertex, x), sizeof(Vertex));
    m_buffers.release();
    return true;
}

void PolygonSink::setOrientation(bool orientation)
{
    if (orientation == m_orientation)
        return;
    m_orientation = orientation;
    initProgram();
}

void PolygonSink::setTransform(const QMatrix4x4 &transform)
{
    if (!m_orientation)
        m_program->set(ShaderStore::Transform, transform);
}

void PolygonSink::extendBand(float x, float y)
{
    // With next = 2 the triangles are 2, 1, 0 and 2, 3, 1; without two earlier vertices next - 2
    // would wrap around.
    const auto next = static_cast<quint32>(vertices.size());
    vertices.insert(vertices.end(), {{x, y}, {-1, y}});
    indices.insert(indices.end(), {next, next - 1, next - 2, next, next + 1, next - 1});
}
