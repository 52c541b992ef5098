#pragma once

#include <QRect>

#include <memory>
#include <vector>

class QOpenGLFramebufferObject;

/// The picture of the host window. It outlives the frame, so that a frame repaints only what changed: with software
/// rendering, drawing and smoothing the whole window takes longer than anything else that the program does.
///
/// It has an alpha channel, which the window itself need not have: views blend with the alpha of what they drew before.
/// GUI thread only, with the host window's context current.
class FrameCanvas
{
public:
    FrameCanvas();
    ~FrameCanvas();

    /// In device pixels; samples as in QSurfaceFormat. Answers false when the picture is new and has to be painted
    /// whole.
    bool resize(const QSize &size, int samples);
    void bind();
    /// To the window's own buffer.
    void release();
    /// Copies the picture into the window's own buffer. The parts that were painted since the last time are given in
    /// device pixels from the bottom left corner.
    void show(const std::vector<QRect> &painted);

private:
    /// Whether the buffers can hold a picture of the size without wasting much.
    bool suits(const QSize &size) const;
    void createShownBuffer();
    void releaseShownBuffer();

    QSize m_size;
    std::unique_ptr<QOpenGLFramebufferObject> m_painted; ///< the picture lies in the bottom left corner
    unsigned m_shownBuffer = 0;                          ///< the same upside down, with one sample for a pixel
    unsigned m_shownTexture = 0;
};
