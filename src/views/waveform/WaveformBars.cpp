#include "waveform/WaveformBars.h"

#include "gl/GLFunctions.h"
#include "gl/ShaderStore.h"

#include <QOpenGLTexture>

namespace
{
QVector4D opaqueColour(quint32 packed)
{
    return QVector4D(static_cast<float>(packed & 0xFF), static_cast<float>(packed >> 8 & 0xFF),
                     static_cast<float>(packed >> 16 & 0xFF), 255) /
           255;
}
} // namespace

WaveformBars::WaveformBars()
{
    constexpr int kVertexSize = 4 * sizeof(float);
    m_program = sharedShaderProgram(ShaderStore::VertexTextured, ShaderStore::FragmentWaveform, "waveform");
    m_rectangle.create();
    m_rectangle.bind();
    m_rectangle.setAttribute(ShaderStore::PositionLocation, 2, 0, kVertexSize);
    m_rectangle.setAttribute(ShaderStore::TexturePlaceLocation, 2, 2 * sizeof(float), kVertexSize);
    m_rectangle.uploadVertices(std::vector<float>{-1, -1, 0, 0, 1, -1, 1, 0, -1, 1, 0, 1, 1, 1, 1, 1});
    m_rectangle.uploadIndices({0, 1, 2, 1, 3, 2});
    m_rectangle.release();
}

WaveformBars::~WaveformBars() = default;

void WaveformBars::setColumns(const std::vector<Column> &columns, int selectionStart, int selectionEnd)
{
    const int count = static_cast<int>(columns.size());
    if (!m_columns || m_columns->width() != count) {
        m_columns = std::make_unique<QOpenGLTexture>(QOpenGLTexture::Target2D);
        m_columns->setFormat(QOpenGLTexture::RGBA32F);
        m_columns->setSize(count, 1);
        m_columns->setMinMagFilters(QOpenGLTexture::Nearest, QOpenGLTexture::Nearest);
        m_columns->allocateStorage(QOpenGLTexture::RGBA, QOpenGLTexture::Float32);
    }
    const void *const data = columns.data();
    m_columns->setData(QOpenGLTexture::RGBA, QOpenGLTexture::Float32, data);
    m_selection = QPointF(selectionStart, selectionEnd);
}

void WaveformBars::setColours(const Colours &colours)
{
    m_colours = {opaqueColour(colours.background), opaqueColour(colours.selectedBackground),
                 opaqueColour(colours.peaks), opaqueColour(colours.rms)};
}

void WaveformBars::draw(int deviceHeight)
{
    m_rectangle.bind();
    m_program->bind();
    m_columns->bind(0, QOpenGLTexture::ResetTextureUnit);
    m_program->set(ShaderStore::WaveformColumns, 0);
    m_program->set(ShaderStore::Selection, m_selection);
    m_program->set(ShaderStore::ViewHeight, static_cast<float>(deviceHeight));
    m_program->setArray(ShaderStore::WaveformColours, m_colours.data(), static_cast<int>(m_colours.size()));
    const WholePixels wholePixels;
    drawTriangles(6);
    m_columns->release(0, QOpenGLTexture::ResetTextureUnit);
    m_program->release();
    m_rectangle.release();
}
