#pragma once

#include <QPoint>

class GuiControllerQt;
class QObject;

/// One way in which a view reacts to mouse and keyboard. A view's GuiControllerQt owns its states and calls the current
/// one. Handlers answer whether they dealt with the event. Points are pixels of the view. GUI thread only.
class GuiState
{
public:
    /// The controller that will own the state.
    explicit GuiState(GuiControllerQt *controller)
        : m_controller(controller)
    {
    }
    virtual ~GuiState() = default;
    GuiState(const GuiState &) = delete;
    GuiState &operator=(const GuiState &) = delete;

    virtual void enter() = 0;
    virtual void exit(int nextState) = 0;

    virtual bool onLButtonDown(Qt::KeyboardModifiers, const QPoint &) { return false; }
    virtual bool onLButtonUp(Qt::KeyboardModifiers, const QPoint &) { return false; }
    /// The press of the second click comes before it.
    virtual bool onLButtonDblClk(Qt::KeyboardModifiers, const QPoint &) { return false; }
    virtual bool onRButtonDown(Qt::KeyboardModifiers, const QPoint &) { return false; }
    virtual bool onRButtonUp(Qt::KeyboardModifiers, const QPoint &) { return false; }
    virtual bool onRButtonDblClk(Qt::KeyboardModifiers, const QPoint &) { return false; }
    virtual bool onMButtonDown(Qt::KeyboardModifiers, const QPoint &) { return false; }
    virtual bool onMButtonUp(Qt::KeyboardModifiers, const QPoint &) { return false; }
    virtual bool onMButtonDblClk(Qt::KeyboardModifiers, const QPoint &) { return false; }
    virtual bool onMouseMove(Qt::KeyboardModifiers, const QPoint &) { return false; }
    /// `delta` is 120 for a notch away from the user.
    virtual bool onMouseWheel(Qt::KeyboardModifiers, [[maybe_unused]] int delta, const QPoint &) { return false; }
    /// Two fingers on a touchpad; `delta` is 120 for a notch to the left.
    virtual bool onSidewaysWheel([[maybe_unused]] int delta, const QPoint &) { return false; }
    /// For presses and releases; GuiControllerQt::currentEvent tells which.
    virtual bool onKey([[maybe_unused]] int key, [[maybe_unused]] int repeatCount, Qt::KeyboardModifiers)
    {
        return false;
    }
    // With the object whose events are watched.
    virtual bool onFocusIn(QObject *) { return false; }
    virtual bool onFocusOut(QObject *) { return false; }
    virtual bool onMouseLeave(QObject *) { return false; }
    virtual bool onTimer([[maybe_unused]] int timerId) { return false; }
    /// Whether Shift slows the mouse down.
    virtual bool allowsFineMove(QObject *) { return false; }

protected:
    GuiControllerQt *controller() const { return m_controller; }

private:
    GuiControllerQt *m_controller;
};
