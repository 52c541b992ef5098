/*
 * Draws rectangles that show parts of one texture. They come in pixels with y downward; addTexels
 * turns them into clip coordinates with the units of setViewportSize, and into texture coordinates
 * with the size of the present texture. So both setViewportSize and setImage have to come before
 * rectangles are added, and rectangles are stale after either changes.
 */
#include "gl/TexturedRectSink.h"

#include "gl/GLFunctions.h"
#include "gl/ShaderStore.h"

#include <QImage>
#include <QOpenGLFunctions>
#include <QOpenGLTexture>
#include <QRect>

#include <algorithm>
#include <cstddef>

TexturedRectSink::TexturedRectSink(bool rawImageBytes, bool usesOpacity)
    : m_rawImageBytes(rawImageBytes)
    , m_usesOpacity(usesOpacity)
{
}

TexturedRectSink::~TexturedRectSink() = default;

bool TexturedRectSink::initialize()
{
    if (m_buffers.isCreated())
        return true;
    m_buffers.create();
    initProgram();
    m_buffers.bind();
    m_buffers.setAttribute(ShaderStore::PositionLocation, 2, offsetof(Vertex, x), sizeof(Vertex));
    m_buffers.setAttribute(ShaderStore::TexturePlaceLocation, 2, offsetof(Vertex, u), sizeof(Vertex));
    m_buffers.release();
    return true;
}

void TexturedRectSink::initProgram()
{
    const int fragment =
        m_rawImageBytes ? (m_usesOpacity ? ShaderStore::FragmentImageBytesOpacity : ShaderStore::FragmentImageBytes)
                        : (m_usesOpacity ? ShaderStore::FragmentTextureOpacity : ShaderStore::FragmentTexture);
    m_program = sharedShaderProgram(ShaderStore::VertexTextured, fragment);
}

void TexturedRectSink::setViewportSize(int width, int height)
{
    // Clip space is 2 wide, so with a width of 200 one pixel takes 0.01.
    m_unitX = 2.0f / static_cast<float>(std::max(width, 1));
    m_unitY = 2.0f / static_cast<float>(std::max(height, 1));
}

bool TexturedRectSink::setImage(const QImage &image, bool force, bool repeat)
{
    // Only the sizes are compared: an image with other pixels but the same size needs force to be
    // shown.
    if (m_texture && !force && textureWidth() == image.width() && textureHeight() == image.height())
        return false;
    if (m_rawImageBytes) {
        // Only storage is reserved here; the content is undefined until uploadPixels has filled
        // it.
        m_texture = std::make_unique<QOpenGLTexture>(QOpenGLTexture::Target2D);
        m_texture->setFormat(QOpenGLTexture::RGBA8_UNorm);
        m_texture->setSize(image.width(), image.height());
        m_texture->allocateStorage(QOpenGLTexture::RGBA, QOpenGLTexture::UInt8);
    } else {
        m_texture = std::make_unique<QOpenGLTexture>(image, QOpenGLTexture::DontGenerateMipMaps);
    }
    // Nearest mixes no neighbouring texels in, which at the edge of a sprite would belong to
    // another picture.
    m_texture->setMinMagFilters(QOpenGLTexture::Nearest, QOpenGLTexture::Nearest);
    m_texture->setWrapMode(repeat ? QOpenGLTexture::Repeat : QOpenGLTexture::ClampToEdge);
    return true;
}

int TexturedRectSink::textureWidth() const
{
    return m_texture ? m_texture->width() : 0;
}

int TexturedRectSink::textureHeight() const
{
    return m_texture ? m_texture->height() : 0;
}

void TexturedRectSink::uploadPixels(const QRect &texels, const uchar *pixels)
{
    // Writes into the texture that is bound at the moment, hence the need for bind. Pixels of 4
    // bytes meet OpenGL's default row alignment of 4, so rows follow each other without padding.
    glFunctions().glTexSubImage2D(GL_TEXTURE_2D, 0, texels.x(), texels.y(), texels.width(), texels.height(), GL_RGBA,
                                  GL_UNSIGNED_BYTE, pixels);
}

void TexturedRectSink::bind(bool clearFirst)
{
    TriangleBatch::bind(clearFirst);
    // Samplers start out at unit 0 and setUniforms doesn't set them, so the texture has to go
    // there.
    if (m_texture)
        m_texture->bind(0, QOpenGLTexture::ResetTextureUnit);
}

void TexturedRectSink::release()
{
    if (m_texture)
        m_texture->release();
    TriangleBatch::release();
}

void TexturedRectSink::setUniforms()
{
    if (m_usesOpacity)
        m_program->set(ShaderStore::Opacity, m_opacity);
}

void TexturedRectSink::addQuad(float x0, float y0, float x1, float y1, float s0, float t0, float s1, float t1)
{
    // The corners go round the rectangle. buildIndices relies on this order: its triangles 0, 1, 3
    // and 1, 2, 3 share the diagonal from 1 to 3.
    vertices.insert(vertices.end(), {{x0, y0, s0, t0}, {x1, y0, s1, t0}, {x1, y1, s1, t1}, {x0, y1, s0, t1}});
}

void TexturedRectSink::addSpriteRect(const QRect &rect, int variant, bool horizontal)
{
    // With a stride of 20, variant 2 of a rectangle at left 5 shows the texels from 45 on when
    // horizontal.
    const int distance = variant * spriteStride;
    addTexels(rect, rect.left() + (horizontal ? distance : 0), rect.top() + (horizontal ? 0 : distance));
}

void TexturedRectSink::addTexels(const QRect &rect, int left, int top)
{
    const auto width = static_cast<float>(std::max(textureWidth(), 1));
    const auto height = static_cast<float>(std::max(textureHeight(), 1));
    // QRect::right is the last pixel inside, so the edge is one further: left 0 and width 10 give
    // right 9 and an edge at 10, which is -0.8 in a view 100 wide.
    addQuad(static_cast<float>(rect.left()) * m_unitX - 1, 1 - static_cast<float>(rect.top()) * m_unitY,
            static_cast<float>(rect.right() + 1) * m_unitX - 1, 1 - static_cast<float>(rect.bottom() + 1) * m_unitY,
            static_cast<float>(left) / width, static_cast<float>(top) / height,
            static_cast<float>(left + rect.width()) / width, static_cast<float>(top + rect.height()) / height);
}
