#pragma once

#include "interfaces/TimeRulerListeners.h"
#include "waveform/WaveViewBase.h"

class TimeRulerMarker;

/// The whole sound in one strip, with a window over the range that the other views show. The mouse moves and resizes
/// that window by the middle of the strip's height.
class TimeRulerView final : public WaveViewBase, public TimeRulerListener
{
    Q_OBJECT

public:
    enum class WindowPart { None, Inside, FirstEdge, LastEdge };

    TimeRulerView(FileSession *session, MultiOpenGLWindow *page, int id);
    ~TimeRulerView() override;

    const LinearMapping &timeConverter() const override;
    /// Selections are dragged over the whole sound already.
    void scrollTimeAxis(int) override {}
    void showClickedPlace() override;

    /// The window's range of frames, which the marker lets the mouse change.
    TimeRulerMarker &marker() const;
    WindowPart windowPartAt(const QPoint &point) const;
    /// Of the window, in pixels. Half of it lies within reach of its edges.
    static int leastResizableWidth() { return 4 * grabDistance(); }

    bool hasPainterOverlay() const override { return true; }
    void paintOverlay(QPainter *painter) override;

    void onTimeRulerRangeChanged() override { onModelChanged(); }
    void onTimeRulerRescaled() override { onModelChanged(); }
    void onCursorMoved(int, int) override { updateChangedParts(); }

protected:
    void onResized(int width, int height) override;
};
