#include "gl/FrameCanvas.h"

#include <QOpenGLFramebufferObject>

FrameCanvas::FrameCanvas() = default;

FrameCanvas::~FrameCanvas() = default;

bool FrameCanvas::resize(const QSize &size, int samples)
{
    if (m_painted && m_painted->size() == size)
        return true;
    // The old one first: both are large.
    m_painted.reset();
    m_smoothed.reset();
    QOpenGLFramebufferObjectFormat format;
    format.setInternalTextureFormat(0x8058); // GL_RGBA8, which OpenGL ES 2 headers lack
    format.setSamples(samples);
    m_painted = std::make_unique<QOpenGLFramebufferObject>(size, format);
    if (m_painted->format().samples() > 0) {
        format.setSamples(0);
        m_smoothed = std::make_unique<QOpenGLFramebufferObject>(size, format);
    }
    return false;
}

void FrameCanvas::bind()
{
    m_painted->bind();
}

void FrameCanvas::release()
{
    m_painted->release();
}

void FrameCanvas::smooth(const std::vector<QRect> &painted)
{
    if (!m_smoothed)
        return;
    for (const QRect &part : painted)
        QOpenGLFramebufferObject::blitFramebuffer(m_smoothed.get(), part, m_painted.get(), part);
}

void FrameCanvas::show()
{
    const QRect all(QPoint(), m_painted->size());
    QOpenGLFramebufferObject::blitFramebuffer(nullptr, all, m_smoothed ? m_smoothed.get() : m_painted.get(), all);
}
