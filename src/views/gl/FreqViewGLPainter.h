/*
 * Declares a painter whose work is split by what needs the OpenGL context. By the base's contract
 * resize and updateColors may be called without it, so size and colours are kept as plain values,
 * with flags for what has still to be applied. draw has the context and is where the buffers and
 * textures of the members can be made and filled.
 */
#pragma once

#include "gl/FreqViewGLPainterBase.h"
#include "gl/FrequencyFilterLayer.h"
#include "gl/LineSink.h"
#include "gl/SlidersForeground.h"
#include "gl/SpectrogramTexture.h"
#include "gl/SpectrumBackground.h"
#include "gl/ThickLineRenderer.h"

class DeviceContextQt;
class FileSession;
class GLPainterParent;
class LinLogConverter;
class SpectrogramBitmapStore;
class SpectrogramColumnSet;

/// Draws the spectrogram with selection, cursor lines and pitch curve.
class FreqViewGLPainter final : public FreqViewGLPainterBase
{
public:
    /// Nothing is owned. The store is that of the session's spectrogram model.
    FreqViewGLPainter(GLPainterParent *parent, FileSession *session, DeviceContextQt *context,
                      SpectrogramBitmapStore *store);
    // Needs the context because members such as m_cursorLines, which hold OpenGL buffers, are
    // destroyed with the painter.
    ~FreqViewGLPainter() override;

    void resize(int width, int height, double devicePixelRatio) override;
    void draw() override;
    std::vector<QRect> movedLines() override;
    bool isSpectrumPainter() const override { return false; }
    void updateColors() override;
    bool frequencyAxisVertical() const override { return m_frequencyAxisVertical; }

private:
    void initialize();
    void applySize();
    void applyColours();
    void drawSet(const SpectrogramColumnSet &set);
    void takeColumns(const SpectrogramColumnSet &set);
    int columnOffset() const;
    void addSelectionAndCursors();
    void drawSelectionAndCursors();
    void drawPitchCurve(const LinLogConverter &scale);
    void makePitchTexture(const LinLogConverter &scale);
    void drawSliders();

    // Borrowed, so these objects must live as long as the painter uses them.
    GLPainterParent *m_parent;
    FileSession *m_session;
    DeviceContextQt *m_context;
    SpectrogramBitmapStore *m_store;
    // Has no initialiser, so the constructor must set it.
    bool m_frequencyAxisVertical;
    // All three start as false, as no context is promised at construction.
    bool m_initialised = false;
    bool m_sizeApplied = false;
    bool m_coloursApplied = false;
    int m_width = 1; ///< logical pixels
    int m_height = 1;
    // Device pixels for each logical one: at 1.5 a width of 800 covers 1200.
    double m_devicePixelRatio = 1;
    SpectrogramTexture m_spectrogram;
    SpectrogramTexture::View m_view; ///< of the columns taken last
    int m_framesPerColumn = 0;       ///< of these columns
    FrameRange m_sliderFrames;       ///< at the last drawing of the sliders
    ThickLineRenderer m_pitchCurve{true};
    LineSink m_cursorLines;
    SpectrumBackground m_background;
    SlidersForeground m_sliders;
    FrequencyFilterLayer m_filters;
};
