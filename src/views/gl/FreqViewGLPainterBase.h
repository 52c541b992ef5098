#pragma once

#include <QRect>

#include <vector>

/// Draws the content of a frequency view with OpenGL. The view makes another one when kind or axis change.
///
/// GUI thread only. draw and the destructor need the host window's context; draw also the viewport set to the view.
class FreqViewGLPainterBase
{
public:
    FreqViewGLPainterBase() = default;
    FreqViewGLPainterBase(const FreqViewGLPainterBase &) = delete;
    FreqViewGLPainterBase &operator=(const FreqViewGLPainterBase &) = delete;
    virtual ~FreqViewGLPainterBase() = default;

    /// In logical pixels. Needed before the first draw.
    virtual void resize(int width, int height, double devicePixelRatio) = 0;
    virtual void draw() = 0;
    /// Where cursor lines have moved since they were drawn, in logical pixels.
    virtual std::vector<QRect> movedLines() = 0;
    /// Otherwise it draws a spectrogram.
    virtual bool isSpectrumPainter() const = 0;
    /// After a change of colours, of the handle image or of the display options of the analysis.
    virtual void updateColors() = 0;
    /// That of the drawing context when the painter was made.
    virtual bool frequencyAxisVertical() const = 0;
};
