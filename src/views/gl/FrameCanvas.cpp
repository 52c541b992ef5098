#include "gl/FrameCanvas.h"

#include <QOpenGLContext>
#include <QOpenGLExtraFunctions>
#include <QOpenGLFramebufferObject>
#include <QRegion>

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
    releasePicture();
}

bool FrameCanvas::suits(const QSize &size) const
{
    constexpr int kMostWaste = 2;
    if (!m_smooth)
        return false;
    const QSize room = m_smooth->size();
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
    m_smooth.reset();
    releasePicture();
    // A window that is opened or dragged to another size takes many on its way.
    constexpr int kStep = 128;
    const auto rounded = [](int length) { return (length + kStep - 1) / kStep * kStep; };
    const QSize room(rounded(size.width()), rounded(size.height()));
    QOpenGLFramebufferObjectFormat format;
    format.setInternalTextureFormat(kRgba8);
    format.setSamples(samples);
    m_smooth = std::make_unique<QOpenGLFramebufferObject>(room, format);
    createPicture(room);
    return false;
}

/// With blue first, as software drivers store the window: they copy it in half the time then.
void FrameCanvas::createPicture(const QSize &size)
{
    gl().glGenTextures(1, &m_pictureTexture);
    gl().glBindTexture(GL_TEXTURE_2D, m_pictureTexture);
    gl().glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
    gl().glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_NEAREST);
    const bool isES = QOpenGLContext::currentContext()->isOpenGLES();
    // Only without a number of bits the driver takes the order of the pixels that are named here.
    gl().glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, size.width(), size.height(), 0, isES ? GL_RGBA : kBgra,
                      GL_UNSIGNED_BYTE, nullptr);
    gl().glBindTexture(GL_TEXTURE_2D, 0);
    gl().glGenFramebuffers(1, &m_picture);
    gl().glBindFramebuffer(GL_FRAMEBUFFER, m_picture);
    gl().glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, m_pictureTexture, 0);
}

void FrameCanvas::releasePicture()
{
    if (!m_picture)
        return;
    gl().glDeleteFramebuffers(1, &m_picture);
    gl().glDeleteTextures(1, &m_pictureTexture);
    m_picture = 0;
}

void FrameCanvas::bindPlain()
{
    gl().glBindFramebuffer(GL_FRAMEBUFFER, m_picture);
}

void FrameCanvas::bindSmooth()
{
    m_smooth->bind();
}

void FrameCanvas::show(const QRegion &smooth)
{
    const auto copy = [this](const QRect &part) {
        // OpenGL counts from the bottom.
        const int bottom = m_size.height() - part.bottom() - 1;
        const int right = part.right() + 1;
        const int top = m_size.height() - part.top();
        gl().glBlitFramebuffer(part.left(), bottom, right, top, part.left(), bottom, right, top, GL_COLOR_BUFFER_BIT,
                               GL_NEAREST);
    };
    gl().glBindFramebuffer(GL_READ_FRAMEBUFFER, m_smooth->handle());
    gl().glBindFramebuffer(GL_DRAW_FRAMEBUFFER, m_picture);
    for (const QRect &part : smooth)
        copy(part);
    const GLuint window = QOpenGLContext::currentContext()->defaultFramebufferObject();
    gl().glBindFramebuffer(GL_READ_FRAMEBUFFER, m_picture);
    gl().glBindFramebuffer(GL_DRAW_FRAMEBUFFER, window);
    copy(QRect(QPoint(), m_size));
    gl().glBindFramebuffer(GL_FRAMEBUFFER, window);
}
