#include "waveform/TimeRulerViewStates.h"

#include "core/AppEngine.h"
#include "foundation/Rounding.h"
#include "framework/RangedViewStates.h"
#include "hostwindow/CursorManager.h"
#include "ranges/LinearMapping.h"
#include "session/FileSession.h"
#include "spectrogram/FreqViewModelInput.h"
#include "timeruler/TimeRulerEventManager.h"
#include "timeruler/TimeRulerModel.h"
#include "waveform/TimeRulerView.h"

#include <algorithm>

namespace TimeRulerViewStates
{
namespace
{
enum Id { MoveWindowId = RangedViewStates::FirstOwnId, ResizeWindowId };

class Wait final : public WaitStateTempl<TimeRulerView>
{
public:
    using WaitStateTempl::WaitStateTempl;

    bool onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point) override
    {
        switch (view()->windowPartAt(point)) {
        case TimeRulerView::WindowPart::Inside:
            return controller()->switchState(MoveWindowId);
        case TimeRulerView::WindowPart::FirstEdge:
        case TimeRulerView::WindowPart::LastEdge:
            return controller()->switchState(ResizeWindowId);
        default:
            return WaitStateTempl::onLButtonDown(modifiers, point);
        }
    }

    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override
    {
        WaitStateTempl::onMouseMove(modifiers, point);
        switch (view()->windowPartAt(point)) {
        case TimeRulerView::WindowPart::Inside:
            CursorManager::setCursor(CursorManager::OpenHand);
            break;
        case TimeRulerView::WindowPart::FirstEdge:
        case TimeRulerView::WindowPart::LastEdge:
            CursorManager::setCursor(CursorManager::ResizeHorizontally);
            break;
        default:
            break;
        }
        return true;
    }

    bool onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point) override
    {
        if ((modifiers & Qt::ShiftModifier) || delta == 0)
            return WaitStateTempl::onMouseWheel(modifiers, delta, point);
        const double seconds = view()->frameAt(point) * view()->session()->getSecondsPerFrame();
        view()->session()->getAppEngine()->zoomByWheel(delta, 0, true, seconds);
        return State::onMouseMove(modifiers, point);
    }
};

/// The window follows the mouse. It stays within the range that the time ruler shows.
class DragWindow : public RangedViewStates::State
{
public:
    using State::State;

    void enter() override
    {
        m_window = ruler().marker().getFrameRange();
        m_limits = ruler().session()->getTimeRulerModel()->input.range;
        m_limits.start = std::min(m_limits.start, m_window.start);
        m_limits.end = std::max(m_limits.end, m_window.end);
        m_pressFrame = frameAt(controller()->pressPoint());
    }

    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override
    {
        FileSession &session = *ruler().session();
        ruler().marker().setFrameRange(dragged(frameAt(point) - m_pressFrame), changesLength());
        // The views no longer follow the position.
        session.getFreqViewModelInput()->followState = 0;
        session.getTimeRulerEventManager()->refreshTimeRuler(false);
        session.getAppEngine()->updateViews();
        return State::onMouseMove(modifiers, point);
    }

    /// Shows all.
    bool onLButtonDblClk(Qt::KeyboardModifiers, const QPoint &) override
    {
        controller()->switchState(RangedViewStates::WaitId);
        ruler().session()->getAppEngine()->zoomOutFully();
        return true;
    }

    bool allowsFineMove(QObject *) override { return true; }

protected:
    TimeRulerView &ruler() const { return static_cast<TimeRulerView &>(*view()); }
    /// The window after the mouse has moved by a distance, and whether its length has changed.
    virtual FrameRange dragged(int frames) const = 0;
    virtual bool changesLength() const = 0;

    FrameRange m_window; ///< at the press
    FrameRange m_limits;

private:
    int frameAt(const QPoint &point) const { return roundHalfUp(ruler().timeConverter().toSource(point.x())); }

    int m_pressFrame = 0;
};

class MoveWindow final : public DragWindow
{
public:
    using DragWindow::DragWindow;

    void enter() override
    {
        DragWindow::enter();
        CursorManager::setCursor(CursorManager::ClosedHand);
    }

    void exit(int) override { CursorManager::setCursor(CursorManager::OpenHand); }

private:
    FrameRange dragged(int frames) const override
    {
        FrameRange window = m_window;
        window.shift(std::clamp(frames, m_limits.start - m_window.start, m_limits.end - m_window.end));
        return window;
    }

    bool changesLength() const override { return false; }
};

class ResizeWindow final : public DragWindow
{
public:
    using DragWindow::DragWindow;

    void enter() override
    {
        DragWindow::enter();
        m_firstEdge = ruler().windowPartAt(controller()->pressPoint()) == TimeRulerView::WindowPart::FirstEdge;
    }

private:
    FrameRange dragged(int frames) const override
    {
        FrameRange window = m_window;
        if (m_firstEdge)
            window.start = std::clamp(window.start + frames, m_limits.start, window.end - 1);
        else
            window.end = std::clamp(window.end + frames, window.start + 1, m_limits.end);
        return window;
    }

    bool changesLength() const override { return true; }

    bool m_firstEdge = false;
};

} // namespace

void install(GuiControllerQt &controller, TimeRulerView *view)
{
    controller.addState<Wait>(RangedViewStates::WaitId, view);
    controller.addState<MoveWindow>(MoveWindowId, view);
    controller.addState<ResizeWindow>(ResizeWindowId, view);
    controller.switchState(RangedViewStates::WaitId);
}

} // namespace TimeRulerViewStates
