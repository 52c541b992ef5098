#pragma once

#include "framework/ViewState.h"
#include "hostwindow/OpenGLChildWindow.h"

#include <QPointer>

class OvertoneGraphView;
class QEvent;

/// How a document view treats the mouse events of its page: it finds the child view under the mouse, and the dividers
/// between the views. Points are logical pixels of the host window.
namespace SorvaneGraphViewStates
{

enum Id { IdleId = 0, DeferToChildViewId = 1, ResizePanesId = 2 };

class State : public ViewState<OvertoneGraphView>
{
public:
    using ViewState::ViewState;
    /// Sees an event before the handlers. Answers whether it was dealt with. The view may be gone then.
    virtual bool forwardEvent(QEvent *event) = 0;
};

/// Events go to the child view under the mouse.
class Idle final : public State
{
public:
    using State::State;
    bool forwardEvent(QEvent *event) override;

private:
    void moveMouse(QEvent *event);
    bool pressLeft(QEvent *event);
    void releaseRight(QEvent *event);
    void setHovered(OpenGLChildWindow *child);

    QPointer<OpenGLChildWindow> m_hovered;
    bool m_overDivider = false;
};

/// The left button was pressed in a child view, which gets everything until its release.
class DeferToChildView final : public State
{
public:
    using State::State;
    bool forwardEvent(QEvent *event) override;
    void exit(int nextState) override;
};

/// The user drags a divider.
class ResizePanes final : public State
{
public:
    using State::State;
    bool forwardEvent(QEvent *event) override;
    void exit(int nextState) override;
    void setDivider(int divider) { m_divider = divider; }

private:
    int m_divider = -1;
};

} // namespace SorvaneGraphViewStates
