/*
 * Keeps a vertex array, a vertex buffer and an index buffer together, so that one bind brings back
 * all that a batch needs for drawing. Attributes are described and elements uploaded between bind
 * and release, after create.
 */
#include "gl/TriangleBuffers.h"

#include "gl/GLFunctions.h"

#include <QOpenGLFunctions>

TriangleBuffers::TriangleBuffers()
    : m_vertexBuffer(QOpenGLBuffer::VertexBuffer)
    , m_indexBuffer(QOpenGLBuffer::IndexBuffer)
{
}

void TriangleBuffers::create()
{
    m_vertexArray.create();
    m_vertexBuffer.create();
    m_indexBuffer.create();
}

void TriangleBuffers::bind()
{
    m_vertexArray.bind();
    m_vertexBuffer.bind();
    m_indexBuffer.bind();
}

void TriangleBuffers::release()
{
    // The vertex array keeps the index buffer that is bound when it is released.
    m_vertexArray.release();
    m_vertexBuffer.release();
    m_indexBuffer.release();
}

void TriangleBuffers::setAttribute(int location, int count, int offset, int stride, GLenum type)
{
    const auto index = static_cast<GLuint>(location);
    glFunctions().glEnableVertexAttribArray(index);
    // Types other than float are normalised: an unsigned byte of 255 reaches the shader as 1.0.
    glFunctions().glVertexAttribPointer(index, count, type, type != GL_FLOAT, stride,
                                        reinterpret_cast<const void *>(static_cast<quintptr>(offset)));
}

void TriangleBuffers::write(QOpenGLBuffer &buffer, int &allocatedBytes, const void *data, int bytes)
{
    if (bytes == 0)
        return;
    // After an upload of 400 bytes, one of 300 overwrites the front and leaves the last 100 as
    // they were.
    if (bytes > allocatedBytes) {
        buffer.allocate(data, bytes);
        allocatedBytes = bytes;
    } else {
        buffer.write(0, data, bytes);
    }
}
