#pragma once

#include "gl/TriangleBatch.h"

#include <memory>

class QImage;
class QOpenGLTexture;
class QRect;

struct TexturedVertex {
    float x; ///< -1 to 1 over the viewport, y upward
    float y;
    float u; ///< 0 to 1 over the image, v downward
    float v;
};

/// Rectangles that show parts of one image, drawn at once. The image lies in a texture, of which callers may replace
/// parts by glTexSubImage2D while the sink is bound.
class TexturedRectSink : public TriangleBatch<TexturedVertex>
{
public:
    /// With raw image bytes the texture is filled by the caller with the 32-bit pixels of a QImage as they lie in
    /// memory; setImage then only sets the size.
    TexturedRectSink(bool rawImageBytes, bool usesOpacity);
    ~TexturedRectSink() override;

    /// Always true: a program that cannot be built is logged and draws nothing. Calls after the first do nothing.
    bool initialize();
    /// In the pixels in which rectangles are given.
    void setViewportSize(int width, int height);
    float unitX() const { return m_unitX; }
    float unitY() const { return m_unitY; }

    /// Needed before the first bind. Without force, a texture of the image's size is kept with its content, and the
    /// answer is false.
    bool setImage(const QImage &image, bool force, bool repeat);
    int textureWidth() const; ///< 0 without an image
    int textureHeight() const;
    /// Copies 32-bit pixels into the texture, rows of the given width. While bound.
    void uploadPixels(const QRect &texels, const uchar *pixels);

    void bind(bool clearFirst) override;
    void release() override;
    void setOpacity(float opacity) { m_opacity = opacity; }
    /// After bind.
    void setUniforms();

    void addQuad(float x0, float y0, float x1, float y1, float s0, float t0, float s1, float t1);
    /// Shows the texels that lie at the same place.
    void addRect(const QRect &rect) { addTexels(rect, rect.left(), rect.top()); }
    /// Shows the texels `variant` times spriteStride to the right (horizontal) or below.
    void addSpriteRect(const QRect &rect, int variant, bool horizontal);
    void buildIndices(int rectangles) { buildQuads(rectangles, {0, 1, 3, 1, 2, 3}); }
    void buildIndicesForVertices() { buildIndices(static_cast<int>(vertices.size()) / 4); }

    int spriteStride = 0; ///< texels

private:
    void initProgram();
    void addTexels(const QRect &rect, int left, int top);

    std::unique_ptr<QOpenGLTexture> m_texture;
    bool m_rawImageBytes;
    bool m_usesOpacity;
    float m_opacity = 1;
    float m_unitX = 1;
    float m_unitY = 1;
};
