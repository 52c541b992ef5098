#include "gl/PolygonSink.h"

#include "gl/ShaderStore.h"

#include <algorithm>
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

void PolygonSink::updateColor(const Options::SorvaneGraphOptions &) {}

void PolygonSink::setGradientOffset(float) {}

void PolygonSink::setGradientShare(float) {}

void PolygonSink::setViewportSize(int, int, double) {}

void PolygonSink::setOrientation(bool) {}

void PolygonSink::setTransform(const QMatrix4x4 &) {}

void PolygonSink::buildQuadIndices(int quads)
{
    indices.clear();
    indices.reserve(static_cast<std::size_t>(std::max(quads, 0)) * 6);
    for (int quad = 0; quad < quads; ++quad) {
        const auto first = static_cast<quint32>(4 * quad);
        indices.insert(indices.end(), {first + 1, first + 3, first, first + 3, first + 2, first});
    }
}

void PolygonSink::extendBand(float x, float y)
{
    const auto next = static_cast<quint32>(vertices.size());
    vertices.insert(vertices.end(), {{x, y}, {-1, y}});
    indices.insert(indices.end(), {next, next - 1, next - 2, next, next + 1, next - 1});
}
