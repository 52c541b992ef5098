#pragma once

#include <QOpenGLBuffer>
#include <QOpenGLVertexArrayObject>

#include <vector>

/// The buffers on the graphics card for one batch of triangles. They grow with the batch and never shrink.
/// With the host window's context current.
class TriangleBuffers
{
public:
    TriangleBuffers();

    void create();
    bool isCreated() const { return m_vertexArray.isCreated(); }
    void bind();
    void release();

    /// Describes an attribute of the vertices, while the buffers are bound. Bytes are 0 to 255 for 0 to 1.
    void setAttribute(int location, int count, int offset, int stride, GLenum type = GL_FLOAT);

    /// While bound. Answer the number of elements.
    template <typename Vertex>
    int uploadVertices(const std::vector<Vertex> &vertices)
    {
        return upload(m_vertexBuffer, m_vertexBytes, vertices);
    }
    int uploadIndices(const std::vector<quint32> &indices) { return upload(m_indexBuffer, m_indexBytes, indices); }

private:
    template <typename Element>
    static int upload(QOpenGLBuffer &buffer, int &allocatedBytes, const std::vector<Element> &elements)
    {
        write(buffer, allocatedBytes, elements.data(), static_cast<int>(elements.size() * sizeof(Element)));
        return static_cast<int>(elements.size());
    }
    static void write(QOpenGLBuffer &buffer, int &allocatedBytes, const void *data, int bytes);

    QOpenGLVertexArrayObject m_vertexArray;
    QOpenGLBuffer m_vertexBuffer;
    QOpenGLBuffer m_indexBuffer;
    int m_vertexBytes = 0;
    int m_indexBytes = 0;
};
