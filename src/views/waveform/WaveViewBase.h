#pragma once

#include "colours/CustomUIListener.h"
#include "framework/RangedViewBase.h"
#include "gl/LineSink.h"
#include "gl/ThickLineRenderer.h"
#include "options/OptionListeners.h"
#include "waveform/AmplitudeAxis.h"
#include "waveform/WaveformBars.h"

#include <memory>
#include <tuple>
#include <utility>
#include <vector>

class WaveViewModelOutput;

/// Draws the sound of a waveform model: a bar for each pixel column, or a curve when there are few frames on a pixel.
/// The picture stays on the graphics card until something changes. Lines above it are added with each frame.
class WaveViewBase : public RangedViewBase, public CustomUIListener, public Options::AmplitudeChangeListener
{
    Q_OBJECT

public:
    ~WaveViewBase() override;

    const AmplitudeAxis &amplitudeAxis() const { return m_axis; }

    bool getBackgroundColor(quint32 &colour) const override;
    bool needsSmoothing() const override;
    void paintGL() override;
    /// Around the lines that moved.
    std::vector<QRect> changedParts() override;

    void onAmplitudeChanged() override { rebuild(); }
    void onCustomUIChanged() override { rebuild(); }

protected:
    /// Entries of the colour table.
    struct Colours {
        int background;
        int peaks;
        int rms;
    };

    /// The model is the session's. contextMenu: a ContextMenus::Type.
    WaveViewBase(FileSession *session, MultiOpenGLWindow *page, int id, WaveViewModelOutput *model, int contextMenu,
                 const Colours &colours);

    /// To be called from the notice of the session's coordinator, which then forgets what has changed.
    void onModelChanged();
    /// The lines above the waveform.
    virtual void addLines(LineSink &sink) const;
    void addTimeLine(LineSink &sink, double frame, int colourId) const;
    void addLevelLine(LineSink &sink, double height, int colourId) const;
    void contextMenuEvent(QContextMenuEvent *event) override;

private:
    /// What the bars depend on, apart from the sound.
    using DrawnPart = std::tuple<double, int, int, int, int, int, int>;

    DrawnPart drawnPart() const;
    void rebuild();
    void buildWaveform();
    void addSelectionTint(LineSink &sink) const;
    /// The end is exclusive.
    std::pair<int, int> selectedPixels() const;
    void addBars(std::vector<WaveformBars::Column> &columns) const;
    void buildCurve();

    WaveViewModelOutput *m_model;
    int m_contextMenu;
    Colours m_colours;
    AmplitudeAxis m_axis;
    bool m_dirty = true;
    DrawnPart m_drawnPart;
    QSize m_viewportSize;
    std::unique_ptr<WaveformBars> m_waveform;
    std::unique_ptr<LineSink> m_lines;
    std::unique_ptr<ThickLineRenderer> m_curve;
};
