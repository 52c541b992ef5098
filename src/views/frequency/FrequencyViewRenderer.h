#pragma once

#include "colours/CustomUIListener.h"
#include "painters/DeviceContextQt.h"
#include "painters/GLPainterParent.h"

#include <QImage>
#include <QTimer>

#include <memory>
#include <tuple>
#include <vector>

class FreqViewGLPainterBase;
class FrequencyView;

/// Paints a frequency view. It owns the GL painter of the present kind and axis, and makes for it what a painter on the
/// graphics card can't: the images of the slider labels and handles.
///
/// GUI thread only. A member of its view.
class FrequencyViewRenderer final : public GLPainterParent, public CustomUIListener
{
public:
    explicit FrequencyViewRenderer(FrequencyView &view);
    /// Makes the host's context current to free what lives there.
    ~FrequencyViewRenderer() override;

    /// In logical pixels.
    void resize(int width, int height);
    /// With the host's context current and the viewport set to the view.
    void paint();
    /// Parts of the view, in logical pixels, that look different from what was painted last: cursor lines that moved,
    /// or all when sliders or filters changed.
    std::vector<QRect> changedParts();
    /// After a change of colours or of the display options of the analysis.
    void updateOptions();

    const DeviceContextQt &context() const { return m_context; }
    /// The handles of sliders and filters stay visible for a second after they were switched off.
    void showHandles(bool on);

    // GLPainterParent
    bool renderSliders() override;
    void addCursorLines(LineSinkPen &pen, bool spectrum, float pitch, float peak) override;
    void drawRulers() override;
    void prepareHandleImage(bool rebuild) override;
    bool showsSliderHandles() const override { return m_handlesWanted || m_handleTimer.isActive(); }
    void requestFrame() override;
    const QImage &labelImage() const override { return m_labelImage; }
    const QImage &handleImage() const override { return m_handleImage; }

    void onCustomUIChanged() override;

private:
    /// What sliders and filters look like, apart from their place.
    using MarksState = std::tuple<unsigned, bool, int, int, bool>;

    MarksState marksState() const;
    void ensurePainter();
    double devicePixelRatio() const;
    void drawLabels();
    void addSpectrogramLines(const LineSinkPen &pen) const;
    void addSpectrumLines(const LineSinkPen &pen, double pitch) const;

    FrequencyView &m_view;
    DeviceContextQt m_context;
    std::unique_ptr<FreqViewGLPainterBase> m_painter;
    double m_painterRatio = 1; ///< for which the painter was sized
    QImage m_labelImage;
    QImage m_handleImage;
    MarksState m_drawnMarks;
    bool m_handlesWanted = false;
    QTimer m_handleTimer;
};
