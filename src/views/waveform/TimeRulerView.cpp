#include "waveform/TimeRulerView.h"

#include "colours/ColorTable.h"
#include "commands/ContextMenus.h"
#include "core/AppEngine.h"
#include "core/AppEngineState.h"
#include "interfaces/DeviceContext.h"
#include "notes/LinLogConverter.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "system/CDPI.h"
#include "timeruler/TimeRulerEventManager.h"
#include "timeruler/TimeRulerModel.h"
#include "timeruler/TimeRulerWaveModel.h"
#include "waveform/TimeRulerViewStates.h"

#include <QPainter>

#include <algorithm>
#include <cmath>

namespace
{
constexpr int kWindowAlpha = 45;
constexpr int kEdgeAlpha = 200;
constexpr double kHandleWidth = 3; ///< pixels at 96 dpi
} // namespace

TimeRulerView::TimeRulerView(FileSession *session, MultiOpenGLWindow *page, int id)
    : WaveViewBase(session, page, id, session->getTimeRulerWaveModel(), ContextMenus::Timeline,
                   {ColorTable::TimeRulerBackground, ColorTable::TimeRulerMinMax, ColorTable::TimeRulerRMS})
{
    TimeRulerViewStates::install(controller(), this);
    session->getTimeRulerEventManager()->addTimeRulerListener(this);
}

TimeRulerView::~TimeRulerView()
{
    session()->getTimeRulerEventManager()->removeTimeRulerListener(this);
}

const LinearMapping &TimeRulerView::timeConverter() const
{
    return session()->getTimeRulerModel()->input.mapping;
}

TimeRulerMarker &TimeRulerView::marker() const
{
    return session()->getTimeRulerModel()->freqViewMarker;
}

TimeRulerView::WindowPart TimeRulerView::windowPartAt(const QPoint &point) const
{
    const TimeRulerMarker &window = marker();
    if (point.y() < window.bandTop || point.y() >= window.bandBottom)
        return WindowPart::None;
    const FrameRange frames = window.getFrameRange();
    const double first = timeConverter().toTarget(frames.start);
    const double last = timeConverter().toTarget(frames.end);
    const double toFirst = std::abs(point.x() - first);
    const double toLast = std::abs(point.x() - last);
    if (std::min(toFirst, toLast) < grabDistance()) {
        // Nobody can aim at the edges of a narrow window: it is moved as a whole.
        return last - first < leastResizableWidth() ? WindowPart::Inside
               : toFirst < toLast                   ? WindowPart::FirstEdge
                                                    : WindowPart::LastEdge;
    }
    return point.x() >= first && point.x() < last ? WindowPart::Inside : WindowPart::None;
}

void TimeRulerView::showClickedPlace()
{
    AppEngine &engine = *session()->getAppEngine();
    const int position = session()->getTimeRulerModel()->position;
    const FrameRange shown = marker().getFrameRange();
    // While sound plays, the views follow it.
    if (engine.getCurrentState()->isWaiting() && (position < shown.start || position >= shown.end))
        engine.centerOnReticule();
}

void TimeRulerView::onResized(int width, int height)
{
    marker().setVerticalExtent(height / 3, height * 2 / 3);
    WaveViewBase::onResized(width, height);
}

// Painting

void TimeRulerView::paintOverlay(QPainter *painter)
{
    const FrameRange frames = marker().getFrameRange();
    const double first = std::floor(timeConverter().toTarget(frames.start));
    const double last = std::max(std::floor(timeConverter().toTarget(frames.end)), first + 2);
    QColor colour = ColorTable::getQColor(ColorTable::TimeRangeSlider);
    colour.setAlpha(kWindowAlpha);
    painter->fillRect(QRectF(first, 0, last - first, height()), colour);
    colour.setAlpha(kEdgeAlpha);
    const double handle = CDPI::getInstance().scaledXF(kHandleWidth);
    const TimeRulerMarker &window = marker();
    for (const double x : {first, last - 1}) {
        painter->fillRect(QRectF(x, 0, 1, height()), colour);
        // The part of the edge that can be grabbed
        painter->fillRect(QRectF(x + 0.5 - handle / 2, window.bandTop, handle, window.bandBottom - window.bandTop),
                          colour);
    }

    LinLogConverter scale = *session()->getLinLogConverter(0);
    scale.inverted = true;
    scale.setSteps(height());
    DeviceContext context(&scale);
    context.width = width();
    context.height = height();
    context.frequencyAxisVertical = true;
    const double secondsPerFrame = session()->getSecondsPerFrame();
    LinearMapping secondsToPixels = timeConverter();
    secondsToPixels.centre *= secondsPerFrame;
    secondsToPixels.width *= secondsPerFrame;
    secondsToPixels.scale /= secondsPerFrame;
    secondsToPixels.inverseScale *= secondsPerFrame;
    session()->getSliderData()->drawNoteRanges(*painter, context, secondsToPixels);
}
