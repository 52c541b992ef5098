#include "framework/RangedViewBase.h"

#include "core/AppEngine.h"
#include "filemanager/RecordingDestination.h"
#include "foundation/Rounding.h"
#include "framework/CursorTexts.h"
#include "framework/RangedViewStates.h"
#include "interfaces/CursorInfo.h"
#include "interfaces/StatusbarHost.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/FrameNumberFormatter.h"
#include "session/FileSession.h"
#include "spectrogram/FreqViewModelInput.h"
#include "timeruler/TimeRulerModel.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace
{
constexpr int kDragTimerMs = 25;
constexpr int kTimeDecimals = 3;

QString timeText(const FileSession &session, double seconds)
{
    return session.getFrameNumberFormatter()->toText(kTimeDecimals, true, seconds);
}
} // namespace

RangedViewBase::RangedViewBase(FileSession *session, MultiOpenGLWindow *page, int id)
    : OpenGLChildWindow(page, id)
    , m_session(session)
{
    RangedViewStates::install(m_controller, this);
    installEventFilter(&m_controller);
}

// Time

const LinearMapping &RangedViewBase::timeConverter() const
{
    return m_session->getFreqViewModelInput()->columnMapping;
}

int RangedViewBase::frameAt(const QPoint &point) const
{
    const double length = static_cast<double>(m_session->getRecordingDestination()->getNumFrames());
    const double frame = timeConverter().toSource(timePixel(point));
    return roundHalfUp(std::clamp(frame, 0.0, std::max(length, 0.0)));
}

RangedViewBase::SelectionEdge RangedViewBase::selectionEdgeAt(const QPoint &point) const
{
    const FrameRange &selection = m_session->getTimeRulerModel()->selection;
    if (!hasTimeAxis() || selection.start >= selection.end)
        return SelectionEdge::None;
    // A click at a short phrase in a long recording must not change it.
    const double width = timeConverter().toTarget(selection.end) - timeConverter().toTarget(selection.start);
    if (std::abs(width) < m_session->getOptions()->minSelectionSizePx)
        return SelectionEdge::None;
    const int position = timePixel(point);
    const auto isNear = [&](int frame) {
        return std::abs(position - static_cast<int>(timeConverter().toTarget(frame))) < s_grabDistance;
    };
    if (isNear(selection.start))
        return SelectionEdge::First;
    return isNear(selection.end) ? SelectionEdge::Last : SelectionEdge::None;
}

void RangedViewBase::beginDragSelect()
{
    m_controller.switchState(RangedViewStates::DragSelectId);
}

void RangedViewBase::startDragTimer()
{
    m_dragTimer.start(kDragTimerMs, this);
}

void RangedViewBase::scrollTimeAxis(int pixels)
{
    FreqViewModelInput &input = *m_session->getFreqViewModelInput();
    FrameRange columns = input.requestedColumnRange;
    // Not on into the emptiness behind the sound.
    const int room = std::max(input.fileColumnRange.end - columns.end, 0);
    columns.shift(std::min(pixels, room));
    input.setColumnRange(columns);
    input.requestTimeRange(input.requestedFrames());
    input.followState = 0;
    m_session->getAppEngine()->updateViews();
}

// The point under the mouse

void RangedViewBase::setHoverPixel(const QPoint &point)
{
    m_hoverPixel = point;
    m_hoverGeometry = geometry();
    updateChangedParts();
}

void RangedViewBase::publishHoverPosition()
{
    if (!m_hoverPixel)
        return;
    AppEngine &engine = *m_session->getAppEngine();
    if (hasTimeAxis()) {
        engine.setPointerFrame(frameAt(*m_hoverPixel));
        trackMousePosition(frameAt(*m_hoverPixel));
    }
    if (const std::optional<double> hz = frequencyAt(*m_hoverPixel))
        engine.setPointerFrequency(static_cast<float>(*hz));
    if (StatusbarHost *statusbar = StatusbarHost::instance())
        statusbar->showCursorReadout(this, 0);
}

void RangedViewBase::endHover()
{
    if (!m_hoverPixel)
        return;
    m_hoverPixel.reset();
    m_session->getAppEngine()->setPointerFrame(-1);
    trackMousePosition(-1);
    if (StatusbarHost *statusbar = StatusbarHost::instance())
        statusbar->clearCursorInfo(true);
    updateChangedParts();
}

void RangedViewBase::aboutToDraw()
{
    if (m_hoverPixel && m_hoverGeometry != geometry()) {
        // The mouse is now elsewhere in the view, or over another one.
        QMetaObject::invokeMethod(this, &RangedViewBase::endHover, Qt::QueuedConnection);
        return;
    }
    if (StatusbarHost *statusbar = m_hoverPixel ? StatusbarHost::instance() : nullptr)
        statusbar->showCursorReadout(this, 0);
    if (m_hoverPixel && hasTimeAxis() && m_session->getFreqViewModelInput()->cursorFrame != frameAt(*m_hoverPixel))
        QMetaObject::invokeMethod(this, &RangedViewBase::followHover, Qt::QueuedConnection);
}

void RangedViewBase::followHover()
{
    if (m_hoverPixel)
        trackMousePosition(frameAt(*m_hoverPixel));
}

void RangedViewBase::trackMousePosition(int frame)
{
    FreqViewModelInput &input = *m_session->getFreqViewModelInput();
    if (!m_session->getOptions()->enableHoverCursor || !input.useHoverCursor || input.cursorFrame == frame)
        return;
    input.setCursorFrame(frame);
    m_session->getAppEngine()->updateViews();
}

// Status bar

CursorInfo &RangedViewBase::getCursorInfo(int)
{
    return *m_session->getCursorInfo();
}

void RangedViewBase::fillStatusTexts(CursorInfo &info)
{
    if (!m_hoverPixel)
        return;
    if (hasTimeAxis()) {
        const double secondsPerFrame = m_session->getSecondsPerFrame();
        info.seconds = std::max(timeConverter().toSource(timePixel(*m_hoverPixel)) * secondsPerFrame, 0.0);
        info.timeText = timeText(*m_session, info.seconds);
        const FrameRange &selection = m_session->getTimeRulerModel()->selection;
        info.selectionText =
            selection.isEmpty() ? QString() : timeText(*m_session, selection.length() * secondsPerFrame);
        if (m_session->getOptions()->showTimeRangeCrosshair && !info.selectionText.isEmpty())
            info.timeText = tr("%1 (selection %2)").arg(info.timeText, info.selectionText);
    }
    if (const std::optional<double> hz = frequencyAt(*m_hoverPixel); hz && *hz > 0) {
        info.frequency = *hz;
        info.frequencyText = CursorTexts::frequency(*hz);
        info.noteText = CursorTexts::note(*hz);
    }
    if (const std::optional<double> decibels = levelAt(*m_hoverPixel); decibels && std::isfinite(*decibels))
        info.levelText = CursorTexts::level(*decibels);
}
