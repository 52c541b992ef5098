#pragma once

#include "gl/GLFunctions.h"
#include "gl/GradientTexture.h"
#include "gl/ShaderStore.h"
#include "gl/TriangleBuffers.h"

#include <QMatrix4x4>
#include <QOpenGLShaderProgram>
#include <QOpenGLTexture>

#include <array>
#include <memory>
#include <vector>

/// A rectangle over the whole view, coloured as the spectrogram is.
class BareRectangle
{
public:
    BareRectangle(int columns, int samplesPerColumn)
        : m_levels(QOpenGLTexture::Target2D)
        , m_colours(makeColourTexture(std::vector<quint32>(2 * kColourTableSize, 0xFF00FF00), kColourTableSize))
    {
        m_levels.setFormat(QOpenGLTexture::R32F);
        m_levels.setSize(samplesPerColumn, columns);
        m_levels.setMinMagFilters(QOpenGLTexture::Linear, QOpenGLTexture::Linear);
        m_levels.allocateStorage(QOpenGLTexture::Red, QOpenGLTexture::Float32);
        const std::vector<float> levels(static_cast<std::size_t>(samplesPerColumn) * static_cast<std::size_t>(columns),
                                        -30);
        m_levels.setData(QOpenGLTexture::Red, QOpenGLTexture::Float32, levels.data());

        m_buffers.create();
        buildShaderProgram(m_program, ShaderStore::VertexSpectrogram, ShaderStore::FragmentSpectrogram);
        m_buffers.bind();
        m_buffers.setAttribute(ShaderStore::PositionLocation, 2, 0, 2 * sizeof(float));
        m_buffers.uploadVertices(std::vector<float>{0, -1, 0, -1, 1, 1, 1, 1});
        m_buffers.uploadIndices({0, 3, 1, 0, 2, 3});
        const auto locationOf = [this](ShaderStore::Uniform id) {
            return m_program.uniformLocation(ShaderStore::uniformName(id));
        };
        std::array<float, 20> parts{0, 1, 1, -1, 0};
        m_program.setUniformValueArray(locationOf(ShaderStore::SpectrogramParts), parts.data(), 20, 1);
        m_program.setUniformValue(locationOf(ShaderStore::Transform), QMatrix4x4());
        m_program.setUniformValue(locationOf(ShaderStore::LevelRange), -60.0f, 1 / 60.0f);
        m_program.setUniformValue(locationOf(ShaderStore::Spectrogram), 0);
        m_program.setUniformValue(locationOf(ShaderStore::ColourMap), 1);
        m_buffers.release();
    }

    void draw()
    {
        m_buffers.bind();
        m_program.bind();
        m_colours->bind(1, QOpenGLTexture::ResetTextureUnit);
        m_levels.bind(0, QOpenGLTexture::ResetTextureUnit);
        drawTriangles(6);
        m_buffers.release();
    }

private:
    TriangleBuffers m_buffers;
    QOpenGLShaderProgram m_program;
    QOpenGLTexture m_levels;
    std::unique_ptr<QOpenGLTexture> m_colours;
};
