#pragma once

#include "framework/ViewState.h"

class RangedViewBase;

/// How the mouse moves the cursor and selects time, the same in all views with a time axis. With the selection locked
/// a plain press moves the cursor and the select key selects; else a plain press selects too.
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
    bool onSidewaysWheel(int delta, const QPoint &point) override;
    bool onMouseLeave(QObject *watched) override;

protected:
    /// A CursorManager::Type.
    virtual int cursorAt(const QPoint &point) const;
};

/// Registers all but the state at rest. The view adds that, enters it, and numbers further states from FirstOwnId on.
void install(GuiControllerQt &controller, RangedViewBase *view);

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
