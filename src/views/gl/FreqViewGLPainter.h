#pragma once

#include "gl/FreqViewGLPainterBase.h"
#include "gl/LineSink.h"
#include "gl/SlidersForeground.h"
#include "gl/SpectrogramTexture.h"
#include "gl/SpectrumBackground.h"
#include "gl/ThickLineRenderer.h"

class DeviceContextQt;
class FileSession;
class GLPainterParent;
class SpectrogramBitmapStore;
class SpectrogramColumnSet;

/// Draws the spectrogram with selection, cursor lines and pitch curve.
class FreqViewGLPainter final : public FreqViewGLPainterBase
{
public:
    /// Nothing is owned. The store is that of the session's spectrogram model.
    FreqViewGLPainter(GLPainterParent *parent, FileSession *session, DeviceContextQt *context,
                      SpectrogramBitmapStore *store);
    ~FreqViewGLPainter() override;

    void resize(int width, int height, double devicePixelRatio) override;
    void draw() override;
    bool isSpectrumPainter() const override { return false; }
    void updateColors() override;
    bool frequencyAxisVertical() const override { return m_frequencyAxisVertical; }

private:
    void initialize();
    void applyState();
    void drawSet(const SpectrogramColumnSet &set);
    void drawSpectrogram(const SpectrogramColumnSet &set);
    void drawCursorLines();
    void drawPitchCurve(const SpectrogramColumnSet &set);
    void makePitchTexture(const SpectrogramColumnSet &set);
    void drawSliders(const SpectrogramColumnSet &set);

    GLPainterParent *m_parent;
    FileSession *m_session;
    DeviceContextQt *m_context;
    SpectrogramBitmapStore *m_store;
    bool m_frequencyAxisVertical;
    bool m_initialised = false;
    bool m_stateApplied = false;
    int m_width = 1; ///< logical pixels
    int m_height = 1;
    double m_devicePixelRatio = 1;
    SpectrogramTexture m_spectrogram;
    SpectrogramTexture::View m_view; ///< as last uploaded
    ThickLineRenderer m_pitchCurve{true};
    LineSink m_cursorLines; ///< then reused for the frequency filters
    SpectrumBackground m_background;
    SlidersForeground m_sliders;
};
