#pragma once

#include "framework/RangedViewStates.h"
#include "ranges/FrameRange.h"

class TimeRulerView;

/// How the mouse moves the window of the time ruler.
namespace TimeRulerViewStates
{

enum Id { MoveWindowId = RangedViewStates::FirstOwnId, ResizeWindowId };

class Wait final : public WaitStateTempl<TimeRulerView>
{
public:
    using WaitStateTempl::WaitStateTempl;
    bool onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point) override;
};

/// The window follows the mouse. It stays within the range that the time ruler shows.
class DragWindow : public RangedViewStates::State
{
public:
    DragWindow(GuiControllerQt *controller, TimeRulerView *view);
    void enter() override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    /// Shows all.
    bool onLButtonDblClk(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool allowsFineMove(QObject *) override { return true; }

protected:
    TimeRulerView &ruler() const { return *m_ruler; }
    /// The window after the mouse has moved by a distance, and whether its length has changed.
    virtual FrameRange dragged(int frames) const = 0;
    virtual bool changesLength() const = 0;

    FrameRange m_window; ///< at the press
    FrameRange m_limits;

private:
    int frameAt(const QPoint &point) const;

    TimeRulerView *m_ruler;
    int m_pressFrame = 0;
};

class MoveWindow final : public DragWindow
{
public:
    using DragWindow::DragWindow;
    void enter() override;
    void exit(int nextState) override;

private:
    FrameRange dragged(int frames) const override;
    bool changesLength() const override { return false; }
};

class ResizeWindow final : public DragWindow
{
public:
    using DragWindow::DragWindow;
    void enter() override;

private:
    FrameRange dragged(int frames) const override;
    bool changesLength() const override { return true; }

    bool m_firstEdge = false;
};

} // namespace TimeRulerViewStates
