#include "gl/FrameCanvas.h"

#include <QOpenGLContext>
#include <QOpenGLExtraFunctions>
#include <QOpenGLFramebufferObject>

namespace
{
// OpenGL ES 2 headers lack them.
constexpr GLenum kRgba8 = 0x8058;
constexpr GLenum kBgra = 0x80E1;

QOpenGLExtraFunctions &gl()
{
    return *QOpenGLContext::currentContext()->extraFunctions();
}
} // namespace

FrameCanvas::FrameCanvas() = default;

FrameCanvas::~FrameCanvas()
{
    releaseShownBuffer();
}

bool FrameCanvas::suits(const QSize &size) const
{
    constexpr int kMostWaste = 2;
    if (!m_painted)
        return false;
    const QSize room = m_painted->size();
    return room.width() >= size.width() && room.height() >= size.height() &&
           room.width() <= kMostWaste * size.width() && room.height() <= kMostWaste * size.height();
}

bool FrameCanvas::resize(const QSize &size, int samples)
{
    if (m_size == size)
        return true;
    m_size = size;
    if (suits(size))
        return false;
    // The old ones first: they are large.
    m_painted.reset();
    releaseShownBuffer();
    QOpenGLFramebufferObjectFormat format;
    format.setInternalTextureFormat(kRgba8);
    format.setSamples(samples);
    // A window that is opened or dragged to another size takes many on its way.
    constexpr int kStep = 128;
    const auto rounded = [](int length) { return (length + kStep - 1) / kStep * kStep; };
    m_painted = std::make_unique<QOpenGLFramebufferObject>(rounded(size.width()), rounded(size.height()), format);
    createShownBuffer();
    return false;
}

/// Software drivers store the window upside down, with blue first. From a buffer like that they copy the memory, which
/// is several times faster than to draw the picture.
void FrameCanvas::createShownBuffer()
{
    gl().glGenTextures(1, &m_shownTexture);
    gl().glBindTexture(GL_TEXTURE_2D, m_shownTexture);
    gl().glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
    gl().glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_NEAREST);
    const bool isES = QOpenGLContext::currentContext()->isOpenGLES();
    // Only without a number of bits the driver takes the order of the pixels that are named here.
    gl().glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, m_painted->width(), m_painted->height(), 0, isES ? GL_RGBA : kBgra,
                      GL_UNSIGNED_BYTE, nullptr);
    gl().glBindTexture(GL_TEXTURE_2D, 0);
    gl().glGenFramebuffers(1, &m_shownBuffer);
    gl().glBindFramebuffer(GL_FRAMEBUFFER, m_shownBuffer);
    gl().glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, m_shownTexture, 0);
    release();
}

void FrameCanvas::releaseShownBuffer()
{
    if (!m_shownBuffer)
        return;
    gl().glDeleteFramebuffers(1, &m_shownBuffer);
    gl().glDeleteTextures(1, &m_shownTexture);
    m_shownBuffer = 0;
}

void FrameCanvas::bind()
{
    m_painted->bind();
}

void FrameCanvas::release()
{
    gl().glBindFramebuffer(GL_FRAMEBUFFER, QOpenGLContext::currentContext()->defaultFramebufferObject());
}

void FrameCanvas::show(const std::vector<QRect> &painted)
{
    const int width = m_size.width();
    const int height = m_size.height();
    const int bufferHeight = m_painted->height();
    gl().glBindFramebuffer(GL_READ_FRAMEBUFFER, m_painted->handle());
    gl().glBindFramebuffer(GL_DRAW_FRAMEBUFFER, m_shownBuffer);
    for (const QRect &part : painted) {
        const int right = part.right() + 1;
        const int top = part.bottom() + 1;
        gl().glBlitFramebuffer(part.left(), part.top(), right, top, part.left(), bufferHeight - part.top(), right,
                               bufferHeight - top, GL_COLOR_BUFFER_BIT, GL_NEAREST);
    }
    gl().glBindFramebuffer(GL_READ_FRAMEBUFFER, m_shownBuffer);
    gl().glBindFramebuffer(GL_DRAW_FRAMEBUFFER, QOpenGLContext::currentContext()->defaultFramebufferObject());
    gl().glBlitFramebuffer(0, bufferHeight - height, width, bufferHeight, 0, height, width, 0, GL_COLOR_BUFFER_BIT,
                           GL_NEAREST);
    release();
}
