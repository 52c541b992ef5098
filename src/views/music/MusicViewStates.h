#pragma once

#include "framework/GuiState.h"

class MusicView;

/// How keyboard and staff view treat the mouse.
namespace MusicViewStates
{

enum Id { WaitId = 0, PlayId = 1, ResizeId = 2 };

using State = ViewState<MusicView>;

class Wait final : public State
{
public:
    using State::State;
    /// With Ctrl the note is selected instead of played.
    bool onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point) override;
    bool onMouseLeave(QObject *watched) override;
};

/// The note under the mouse sounds until the button is released.
class Play final : public State
{
public:
    using State::State;
    void enter() override;
    void exit(int nextState) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
};

/// The edge of the view follows the mouse.
class Resize final : public State
{
public:
    using State::State;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
};

} // namespace MusicViewStates
