#pragma once

#include "interfaces/TimeRulerListeners.h"
#include "ranges/LinearMapping.h"
#include "scales/AxisPainter.h"
#include "scales/ScaleWindow.h"

#include <array>

/// A time scale, with marks at the cursor and over the selection. The mouse does there what it does in the view that
/// the scale belongs to.
class TimeScaleWindow : public ScaleWindow
{
    Q_OBJECT

public:
    bool event(QEvent *event) override;

protected:
    /// `viewId`: the view that the scale belongs to.
    TimeScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id, int viewId);

    /// Frames to pixels, as in that view.
    virtual const LinearMapping &frameMapping() const = 0;
    virtual bool isVertical() const { return false; }
    void drawAxis(QPainter &painter) final;
    /// Repaints if that would change anything.
    void refresh();

private:
    /// All that the picture depends on.
    struct Marks {
        double firstSeconds = 0;
        double lastSeconds = 0;
        int unit = 0;
        std::array<int, 3> pixels{}; ///< cursor, selection

        bool operator==(const Marks &other) const;
    };
    Marks marks() const;
    int length() const { return isVertical() ? height() : width(); }
    void drawMarks(QPainter &painter) const;

    int m_viewId;
    Marks m_drawn;
    LinearMapping m_pixels; ///< from seconds
    AxisPainter m_axis{m_pixels};
};

/// Below or beside the spectrogram.
class FreqViewTimeScale final : public TimeScaleWindow, public FreqViewRangeListener, public PlaybackCursorListener
{
    Q_OBJECT

public:
    FreqViewTimeScale(FileSession *session, MultiOpenGLWindow *page, int id);
    ~FreqViewTimeScale() override;

    void onFreqViewRangeChanged(const FrameRange &, const TimeRange &) override { refresh(); }
    void onSelectionChanged() override { refresh(); }
    void onCursorMoved(int, int) override {}
    void onLtasReady() override {}
    void onPlaybackCursorChanged() override { refresh(); }
    /// During a take, the columns are ready some time after the cursor has moved.
    void aboutToDraw() override { refresh(); }

protected:
    const LinearMapping &frameMapping() const override;
    bool isVertical() const override;
};

class WaveViewTimeScale final : public TimeScaleWindow, public WaveViewRangeListener
{
    Q_OBJECT

public:
    WaveViewTimeScale(FileSession *session, MultiOpenGLWindow *page, int id);
    ~WaveViewTimeScale() override;

    void onWaveViewRangeChanged(const TimeRange &) override { refresh(); }
    void onWaveViewRecompute() override { refresh(); }
    void onCursorTime(double) override {}

protected:
    const LinearMapping &frameMapping() const override;
};

class TimeRulerTimeScale final : public TimeScaleWindow, public TimeRulerListener
{
    Q_OBJECT

public:
    TimeRulerTimeScale(FileSession *session, MultiOpenGLWindow *page, int id);
    ~TimeRulerTimeScale() override;

    void onTimeRulerRescaled() override { refresh(); }
    void onCursorMoved(int, int) override {}

protected:
    const LinearMapping &frameMapping() const override;
};
