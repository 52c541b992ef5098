#pragma once

#include "gl/LineSink.h"
#include "painters/FrequencyFilterLayer.h"
#include "painters/SlidersForeground.h"
#include "painters/SpectrumBackground.h"

#include <QRect>

#include <vector>

class DeviceContextQt;
class FileSession;
class GLPainterParent;

/// Draws the content of a frequency view with OpenGL. The view makes another one when kind or axis change.
///
/// GUI thread only. draw and the destructor need the host window's context; draw also the viewport set to the view.
class FreqViewGLPainterBase
{
public:
    FreqViewGLPainterBase(const FreqViewGLPainterBase &) = delete;
    FreqViewGLPainterBase &operator=(const FreqViewGLPainterBase &) = delete;
    virtual ~FreqViewGLPainterBase() = default;

    /// In logical pixels. Needed before the first draw.
    void resize(int width, int height, double devicePixelRatio);
    void draw();
    /// Where cursor lines have moved since they were drawn, in logical pixels. All of the view when there are new
    /// columns to draw. Asked before each frame.
    virtual std::vector<QRect> movedLines();
    /// Otherwise it draws a spectrogram.
    virtual bool isSpectrumPainter() const = 0;
    /// After a change of colours, of the handle image or of the display options of the analysis.
    void updateColors() { m_coloursApplied = false; }
    /// That of the drawing context when the painter was made.
    bool frequencyAxisVertical() const { return m_frequencyAxisVertical; }

protected:
    /// Nothing is owned.
    FreqViewGLPainterBase(GLPainterParent *parent, FileSession *session, DeviceContextQt *context);

    // Before a draw that needs them
    virtual void initialize();
    virtual void applySize();
    virtual void applyColours();

    virtual void drawContent() = 0;
    /// Adds what movedLines watches.
    virtual void addCursorLines() = 0;
    void drawCursorLines();

    GLPainterParent &parent() const { return *m_parent; }
    FileSession &session() const { return *m_session; }
    DeviceContextQt &context() const { return *m_context; }
    int width() const { return m_width; }
    int height() const { return m_height; }
    double devicePixelRatio() const { return m_devicePixelRatio; }

    LineSink m_cursorLines;
    SpectrumBackground m_background;
    SlidersForeground m_sliders;
    FrequencyFilterLayer m_filters;

private:
    GLPainterParent *m_parent;
    FileSession *m_session;
    DeviceContextQt *m_context;
    bool m_frequencyAxisVertical;
    bool m_initialised = false;
    bool m_sizeApplied = false;
    bool m_coloursApplied = false;
    int m_width = 1; ///< logical pixels
    int m_height = 1;
    double m_devicePixelRatio = 1;
};
