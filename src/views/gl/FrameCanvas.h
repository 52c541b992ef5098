#pragma once

#include <QSize>

#include <memory>

class QOpenGLFramebufferObject;
class QRegion;

/// The picture of the host window. It outlives the frame, so that a frame repaints only what changed: with software
/// rendering, drawing and smoothing the whole window takes longer than anything else that the program does. For the
/// same reason only views with slanted lines are smoothed: they are painted with several samples for each pixel, in a
/// buffer of their own.
///
/// Both buffers have an alpha channel, which the window itself need not have: views blend with the alpha of what they
/// drew before. GUI thread only, with the host window's context current.
class FrameCanvas
{
public:
    FrameCanvas();
    ~FrameCanvas();

    /// In device pixels; samples as in QSurfaceFormat. Answers false when the picture is new and has to be painted
    /// whole.
    bool resize(const QSize &size, int samples);
    /// To paint into the picture.
    void bindPlain();
    /// To paint what show takes over into the picture. Nothing here is kept for the next frame.
    void bindSmooth();
    /// Copies the picture into the window's own buffer, to which OpenGL then draws. Before that the given region, in
    /// device pixels, is taken from the smooth buffer.
    void show(const QRegion &smooth);

private:
    /// Whether the buffers can hold a picture of the size without wasting much.
    bool suits(const QSize &size) const;
    void createPicture(const QSize &size);
    void releasePicture();

    QSize m_size; ///< in the bottom left corner of both buffers
    std::unique_ptr<QOpenGLFramebufferObject> m_smooth;
    unsigned m_picture = 0; ///< a framebuffer
    unsigned m_pictureTexture = 0;
};
