/*
 * Draws the least that a spectrogram view can cost: two triangles whose fragments read a level
 * from one texture and its colour from another. The constructor uploads everything once, and
 * draw() only binds and paints. An OpenGL context has to be current for construction, for draw()
 * and for destruction.
 */
#pragma once

#include "gl/GLFunctions.h"
#include "gl/GradientTexture.h"
#include "gl/TriangleBuffers.h"

#include <QOpenGLShaderProgram>
#include <QOpenGLTexture>

#include <memory>
#include <vector>

/// A rectangle over the whole view, coloured as the spectrogram is.
class BareRectangle
{
public:
    // Every entry of the colour table is the same opaque green, so the picture is plain, but each
    // fragment still does both lookups.
    BareRectangle(int columns, int samplesPerColumn)
        : m_levels(QOpenGLTexture::Target2D)
        , m_colours(makeColourTexture(std::vector<quint32>(2 * kColourTableSize, 0xFF00FF00), kColourTableSize))
    {
        m_levels.setFormat(QOpenGLTexture::R32F);
        // Each column of the view is a row of the texture, which is why the fragment shader reads
        // it with yx. A level of -30 gives -30 / 60 + 1 = 0.5, the middle of the colour table.
        m_levels.setSize(samplesPerColumn, columns);
        m_levels.setMinMagFilters(QOpenGLTexture::Linear, QOpenGLTexture::Linear);
        m_levels.allocateStorage(QOpenGLTexture::Red, QOpenGLTexture::Float32);
        const std::vector<float> levels(static_cast<std::size_t>(samplesPerColumn) * static_cast<std::size_t>(columns),
                                        -30);
        m_levels.setData(QOpenGLTexture::Red, QOpenGLTexture::Float32, levels.data());

        m_buffers.create();
        m_program.addShaderFromSourceCode(QOpenGLShader::Vertex, R"(#version 330 core
            layout(location = 0) in vec2 place;
            out vec2 texturePlace;
            void main()
            {
                texturePlace = place;
                gl_Position = vec4(2.0 * place - 1.0, 0.0, 1.0);
            })");
        m_program.addShaderFromSourceCode(QOpenGLShader::Fragment, R"(#version 330 core
            in vec2 texturePlace;
            uniform sampler2D levels;
            uniform sampler2D colours;
            out vec4 fragment;
            void main()
            {
                float value = texture(levels, texturePlace.yx).r / 60.0 + 1.0;
                fragment = texture(colours, vec2(value, 0.25));
            })");
        m_program.link();
        m_program.bind();
        // The program must be bound for this. The sampler named levels isn't set, as uniforms
        // start at 0, the unit on which draw() binds m_levels.
        m_program.setUniformValue("colours", 1);
        m_buffers.bind();
        m_buffers.setAttribute(0, 2, 0, 2 * sizeof(float));
        m_buffers.uploadVertices(std::vector<float>{0, 0, 0, 1, 1, 0, 1, 1});
        // Corners 0 to 3 are (0,0), (0,1), (1,0) and (1,1). Both triangles share the diagonal from
        // 0 to 3 and run counter-clockwise.
        m_buffers.uploadIndices({0, 3, 1, 0, 2, 3});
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
