#pragma once

#include "gl/ShaderStore.h"
#include "gl/TriangleBuffers.h"

#include <algorithm>
#include <array>
#include <memory>

/// Triangles that are drawn at once, by the shaders of the derived class.
///
/// To change the batch: bind(true), add vertices and indices, upload. To draw it: bind(false),
/// drawTriangles(indexCount()), and release after either. What was uploaded stays for the next frames.
/// GUI thread only, with the host window's context current.
template <typename VertexType>
class TriangleBatch
{
public:
    using Vertex = VertexType;

    TriangleBatch() = default;
    TriangleBatch(const TriangleBatch &) = delete;
    TriangleBatch &operator=(const TriangleBatch &) = delete;
    virtual ~TriangleBatch() = default;

    void clear()
    {
        vertices.clear();
        indices.clear();
    }
    virtual void bind(bool clearFirst)
    {
        if (clearFirst)
            clear();
        m_buffers.bind();
        m_program->bind();
    }
    virtual void release()
    {
        m_program->release();
        m_buffers.release();
    }
    /// Answer the number of vertices and indices.
    int uploadVertices() { return m_buffers.uploadVertices(vertices); }
    int uploadIndices() { return m_buffers.uploadIndices(indices); }
    /// Both; answers the number of indices.
    int upload()
    {
        uploadVertices();
        return uploadIndices();
    }
    /// Draws each four vertices by two triangles, whose corners are numbers from 0 to 3.
    void buildQuads(int quads, const std::array<quint32, 6> &corners)
    {
        indices.clear();
        indices.reserve(static_cast<std::size_t>(std::max(quads, 0)) * corners.size());
        for (int quad = 0; quad < quads; ++quad) {
            for (const quint32 corner : corners)
                indices.push_back(static_cast<quint32>(4 * quad) + corner);
        }
    }
    int indexCount() const { return static_cast<int>(indices.size()); }

    std::vector<Vertex> vertices;
    std::vector<quint32> indices;

protected:
    TriangleBuffers m_buffers;
    std::shared_ptr<SharedProgram> m_program;
};
