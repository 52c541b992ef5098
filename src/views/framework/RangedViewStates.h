#pragma once

#include "framework/GuiState.h"

class RangedViewBase;

/// How the mouse moves the cursor and selects time, the same in all views with a time axis. With the selection locked
/// a plain press moves the cursor and the select key selects; else a plain press selects too.
///
/// RangedViewBase registers all but the state at rest. The view adds that, switches to it, and numbers further states
/// from FirstOwnId on.
namespace RangedViewStates
{

enum Id { WaitId = 0, MoveCursorId = 1, EnterDragSelectId = 2, DragSelectId = 3, FirstOwnId = 4 };

constexpr Qt::KeyboardModifier kSelectKey = Qt::ControlModifier;

class State : public ViewState<RangedViewBase>
{
public:
    using ViewState::ViewState;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
};

/// No button is held.
class Wait : public State
{
public:
    using State::State;
    bool onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point) override;
    bool onMouseLeave(QObject *watched) override;

protected:
    /// A CursorManager::Type.
    virtual int cursorAt(const QPoint &point) const;
};

/// The cursor follows the mouse.
class MoveCursor : public State
{
public:
    using State::State;
    void enter() override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool allowsFineMove(QObject *) override { return true; }

private:
    void moveTo(const QPoint &point);
};

/// The button is down, but the mouse has not moved far enough to select anything.
class EnterDragSelect : public State
{
public:
    using State::State;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
};

/// The selection reaches from where the drag began to the mouse. Beyond the view's edge it scrolls the view along.
class DragSelect : public State
{
public:
    using State::State;
    void enter() override;
    void exit(int nextState) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onTimer(int timerId) override;
    bool allowsFineMove(QObject *) override { return true; }

private:
    void dragTo(const QPoint &point);
    void selectTo(const QPoint &point, bool finished);

    int m_anchorFrame = 0;
    QPoint m_mouse;
    bool m_moved = false;
};

} // namespace RangedViewStates

/// The state at rest of a view that adds reactions of its own.
template <typename View>
class WaitStateTempl : public RangedViewStates::Wait
{
public:
    WaitStateTempl(GuiControllerQt *controller, View *view)
        : Wait(controller, view)
    {
    }

protected:
    View *view() const { return static_cast<View *>(Wait::view()); }
};
