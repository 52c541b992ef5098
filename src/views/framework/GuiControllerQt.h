#pragma once

#include "framework/GuiState.h"

#include <QObject>

#include <memory>
#include <vector>

class QMouseEvent;
class QTimerEvent;

/// Gives the events of a view to its current GuiState. Installed as event filter on the view, or called by it.
/// While Shift is held, states that allow it see the mouse move at 8 % of its speed. GUI thread only.
class GuiControllerQt : public QObject
{
public:
    /// With forwardTimers the watched object gets its timer events first.
    explicit GuiControllerQt(bool forwardTimers);

    /// False when the id is taken; the state is deleted then. Id 0 is the state at rest.
    bool addState(int id, std::unique_ptr<GuiState> state);
    /// Makes a ViewState.
    template <typename State, typename View>
    void addState(int id, View *view)
    {
        addState(id, std::make_unique<State>(this, view));
    }
    /// False when there is no such state, or it is the current one.
    bool switchState(int id);
    /// -1 before the first switch.
    int currentStateId() const { return m_current; }

    /// Before a press is handed over from another view.
    void setMousePosition(const QPoint &point) { m_pressPoint = m_lastPoint = point; }
    /// The point of the last press, or where the slow movement began.
    QPoint pressPoint() const { return m_pressPoint; }
    /// Whether a press that has moved to this point may still be a click. Slow movement never is.
    bool mayBeClick(const QPoint &point) const;
    /// The last point that a state was told.
    QPoint lastPoint() const { return m_lastPoint; }
    /// Null before the first switch.
    GuiState *state() const { return m_current < 0 ? nullptr : m_states[static_cast<std::size_t>(m_current)].get(); }
    /// Null outside of a handler.
    QEvent *currentEvent() const { return m_event; }

    void forwardTimerEvent(QTimerEvent *event);
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    bool dispatch(QObject *watched, QEvent *event);
    using MouseHandler = bool (GuiState::*)(Qt::KeyboardModifiers, const QPoint &);
    /// Calls the handler for the event's button; there is none for other buttons.
    bool callHandler(const QMouseEvent &event, const QPoint &point, MouseHandler left, MouseHandler right,
                     MouseHandler middle);
    bool mousePressed(const QMouseEvent &event);
    bool mouseReleased(QObject *watched, const QMouseEvent &event);
    bool mouseMoved(QObject *watched, const QMouseEvent &event);

    bool m_forwardTimers;
    std::vector<std::unique_ptr<GuiState>> m_states; ///< by id, with gaps
    int m_current = -1;
    QPoint m_pressPoint;
    QPoint m_lastPoint;
    QEvent *m_event = nullptr;
    bool m_fineMove = false;
    QPoint m_slowMouse; ///< where the mouse itself was after the last slow movement
};
