#pragma once

#include "gl/GLFunctions.h"

#include <QDir>
#include <QImage>
#include <QOffscreenSurface>
#include <QOpenGLContext>
#include <QOpenGLFramebufferObject>
#include <QOpenGLFunctions>

#include <memory>

/// Something to draw on with OpenGL, as the host window is: with samples and alpha. What was drawn can be looked at.
class GLCanvas
{
public:
    /// In device pixels.
    explicit GLCanvas(const QSize &size)
    {
        QSurfaceFormat format;
        format.setVersion(3, 3);
        format.setProfile(QSurfaceFormat::CoreProfile);
        m_context.setFormat(format);
        m_surface.setFormat(format);
        m_surface.create();
        if (!m_context.create() || !m_context.makeCurrent(&m_surface))
            qFatal("No OpenGL 3.3 here: run under tests/support/with-services");
        initGLFunctions(useCoreProfile());
        QOpenGLFramebufferObjectFormat bufferFormat;
        bufferFormat.setSamples(4);
        m_buffer = std::make_unique<QOpenGLFramebufferObject>(size, bufferFormat);
        m_buffer->bind();
        setView(QRect(QPoint(), size));
        clear();
    }
    ~GLCanvas()
    {
        m_buffer.reset();
        releaseGLFunctions();
    }

    /// The part to draw on, in device pixels from the top left corner.
    void setView(const QRect &view)
    {
        glFunctions().glViewport(view.x(), m_buffer->height() - view.y() - view.height(), view.width(), view.height());
    }
    /// Black and transparent.
    void clear()
    {
        glFunctions().glClearColor(0, 0, 0, 0);
        glFunctions().glClear(GL_COLOR_BUFFER_BIT);
    }
    void finish() { glFunctions().glFinish(); }

    /// Without alpha, as a window shows it. Kept as a file in the folder PICTURES, when that is set.
    QImage picture(const QString &name = {})
    {
        QImage image = m_buffer->toImage();
        image.reinterpretAsFormat(image.format() == QImage::Format_RGBA8888_Premultiplied ? QImage::Format_RGBX8888
                                                                                          : QImage::Format_RGB32);
        m_buffer->bind();
        const QString folder = qEnvironmentVariable("PICTURES");
        if (!folder.isEmpty() && !name.isEmpty())
            image.save(QDir(folder).filePath(QString(name).replace(' ', '-') + ".png"));
        return image.convertToFormat(QImage::Format_RGB32);
    }

private:
    QOffscreenSurface m_surface;
    QOpenGLContext m_context;
    std::unique_ptr<QOpenGLFramebufferObject> m_buffer;
};
