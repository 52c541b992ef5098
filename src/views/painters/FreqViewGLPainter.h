#pragma once

#include "gl/ThickLineRenderer.h"
#include "painters/FreqViewGLPainterBase.h"
#include "painters/SpectrogramTexture.h"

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

    std::vector<QRect> movedLines() override;
    bool isSpectrumPainter() const override { return false; }

private:
    void initialize() override;
    void applySize() override;
    void applyColours() override;
    void drawContent() override;
    void addCursorLines() override;
    void drawSet(const SpectrogramColumnSet &set);
    void takeColumns(const SpectrogramColumnSet &set);
    void placeColumns(SpectrogramTexture::View &view) const;
    int pixelOf(int column) const;
    void drawPitchCurve(const LinLogConverter &scale);
    void makePitchTexture(const LinLogConverter &scale);
    void drawSliders();

    SpectrogramBitmapStore *m_store;
    SpectrogramTexture m_spectrogram;
    SpectrogramTexture::View m_view; ///< of the columns taken last
    int m_framesPerColumn = 0;       ///< of these columns
    bool m_columnsExpected = false;  ///< movedLines has found new ones
    FrameRange m_sliderFrames;       ///< at the last drawing of the sliders
    ThickLineRenderer m_pitchCurve{true};
};
