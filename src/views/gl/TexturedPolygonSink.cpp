/*
 * Colours triangles by their place in the window, with a colour map kept as a texture. updateColor
 * makes the texture, bind puts it on unit 0, and setUniforms tells the shader where the colours
 * begin and how fast they run. Size, offset and share are merely stored by their setters and reach
 * the program with the next setUniforms.
 */
#include "gl/TexturedPolygonSink.h"

#include "gl/GradientTexture.h"
#include "gl/ShaderStore.h"
#include "options/SorvaneGraphOptions.h"

#include <QOpenGLTexture>

#include <algorithm>

TexturedPolygonSink::TexturedPolygonSink(bool orientation)
{
    m_orientation = orientation;
}

TexturedPolygonSink::~TexturedPolygonSink() = default;

void TexturedPolygonSink::updateColor(const Options::SorvaneGraphOptions &options)
{
    m_texture = makeColourTexture(renderOpaqueColours(options.spectrumColorMap), kColourTableSize);
}

void TexturedPolygonSink::setViewportSize(int width, int height, double devicePixelRatio)
{
    // At least 1, because inverseExtent divides by it and the cast cuts off fractions.
    m_width = std::max(static_cast<int>(width * devicePixelRatio), 1);
    m_height = std::max(static_cast<int>(height * devicePixelRatio), 1);
}

float TexturedPolygonSink::inverseExtent() const
{
    return 1.0f / static_cast<float>(m_orientation ? m_width : m_height);
}

void TexturedPolygonSink::initProgram()
{
    m_program = sharedShaderProgram(m_orientation ? ShaderStore::VertexPlain : ShaderStore::VertexPlainTransformed,
                                    m_orientation ? ShaderStore::FragmentGradientX : ShaderStore::FragmentGradientY);
}

void TexturedPolygonSink::bind(bool clear)
{
    PolygonSink::bind(clear);
    if (m_texture)
        m_texture->bind(0, QOpenGLTexture::ResetTextureUnit);
}

void TexturedPolygonSink::release()
{
    if (m_texture)
        m_texture->release();
    PolygonSink::release();
}

void TexturedPolygonSink::setUniforms()
{
    m_program->set(ShaderStore::ColourMap, 0);
    m_program->set(ShaderStore::GradientOffset, m_gradientOffset);
    // With a height of 1000 and a share of 0.5 this is 0.002, or 1 / 500, so the colours run over
    // half the view. The share must not be 0.
    m_program->set(ShaderStore::InverseExtent, inverseExtent() / m_gradientShare);
}
