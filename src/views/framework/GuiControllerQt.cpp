/*
 * Passes each event of the watched object to the handler of the current state, with mouse points
 * in whole pixels. An event enters through eventFilter, dispatch sorts it by type, and presses,
 * releases and moves first pass through the code that keeps the press point and the slow movement.
 * Those three share m_pressPoint, m_lastPoint and m_fineMove, so a release can end where the last
 * slowed move did. States must be added before they can be switched to; until the first switch no
 * state sees an event.
 */
#include "framework/GuiControllerQt.h"

#include "foundation/Rounding.h"

#include <QKeyEvent>
#include <QMouseEvent>
#include <QPointer>
#include <QWheelEvent>

#include <cstdlib>

namespace
{
/// Share of the mouse's way that counts while Shift is held.
constexpr double kFineMoveFactor = 0.08;

// Scales the whole way from the anchor, not the single step: 50 pixels give 4, whereas steps of
// one pixel would each round to 0 and the point would never move.
QPoint finePoint(const QPoint &anchor, const QPoint &point)
{
    const QPoint way = point - anchor;
    return anchor + QPoint(roundHalfUp(way.x() * kFineMoveFactor), roundHalfUp(way.y() * kFineMoveFactor));
}

/// The hand is never quite still.
bool isTremble(const QPoint &from, const QPoint &to)
{
    constexpr int kTremble = 3;
    return (to - from).manhattanLength() <= kTremble;
}

QPoint pointOf(const QMouseEvent &event)
{
    return event.localPos().toPoint();
}
} // namespace

GuiControllerQt::GuiControllerQt(bool forwardTimers)
    : m_forwardTimers(forwardTimers)
{
}

// The id is the index and must not be negative. Adding id 3 first leaves null entries at 0 to 2,
// which switchState refuses.
bool GuiControllerQt::addState(int id, std::unique_ptr<GuiState> state)
{
    const auto index = static_cast<std::size_t>(id);
    if (index >= m_states.size())
        m_states.resize(index + 1);
    if (m_states[index])
        return false;
    m_states[index] = std::move(state);
    return true;
}

bool GuiControllerQt::switchState(int id)
{
    if (id < 0 || id >= static_cast<int>(m_states.size()) || !m_states[static_cast<std::size_t>(id)] || id == m_current)
        return false;
    // The old state leaves while it is still the current one, so currentStateId() gives its own id
    // in exit() and the new id in enter().
    if (GuiState *previous = state())
        previous->exit(id);
    m_current = id;
    state()->enter();
    return true;
}

// The distance is the sum of both axes: a way of (2, 1) may still be a click, (2, 2) may not.
bool GuiControllerQt::mayBeClick(const QPoint &point) const
{
    return !m_fineMove && isTremble(m_pressPoint, point);
}

void GuiControllerQt::forwardTimerEvent(QTimerEvent *event)
{
    if (event && state())
        state()->onTimer(event->timerId());
}

bool GuiControllerQt::eventFilter(QObject *watched, QEvent *event)
{
    // A handler may open a menu through which the view is closed.
    const QPointer<GuiControllerQt> alive(this);
    // Events can nest, for instance when a handler opens a menu, so the outer event is put back
    // afterwards instead of null.
    QEvent *outer = std::exchange(m_event, event);
    const bool handled = dispatch(watched, event);
    if (alive)
        m_event = outer;
    return handled;
}

bool GuiControllerQt::dispatch(QObject *watched, QEvent *event)
{
    // Calling event() directly goes past the event filters, so this one isn't entered again. A
    // timer that the object handles itself never reaches the state.
    if (event->type() == QEvent::Timer && m_forwardTimers && watched->event(event))
        return true;
    GuiState *current = state();
    if (!current)
        return false;

    switch (event->type()) {
    case QEvent::Timer:
        return current->onTimer(static_cast<QTimerEvent *>(event)->timerId());
    case QEvent::MouseButtonPress:
        return mousePressed(*static_cast<QMouseEvent *>(event));
    case QEvent::MouseButtonRelease:
        return mouseReleased(watched, *static_cast<QMouseEvent *>(event));
    case QEvent::MouseButtonDblClick:
        return callHandler(*static_cast<QMouseEvent *>(event), pointOf(*static_cast<QMouseEvent *>(event)),
                           &GuiState::onLButtonDblClk, &GuiState::onRButtonDblClk, &GuiState::onMButtonDblClk);
    case QEvent::MouseMove:
        return mouseMoved(watched, *static_cast<QMouseEvent *>(event));
    case QEvent::Wheel: {
        const auto *wheel = static_cast<QWheelEvent *>(event);
        const QPoint delta = wheel->angleDelta();
        const QPoint point = wheel->position().toPoint();
        // The larger axis decides, and a tie counts as vertical.
        return std::abs(delta.x()) > std::abs(delta.y()) ? current->onSidewaysWheel(delta.x(), point)
                                                         : current->onMouseWheel(wheel->modifiers(), delta.y(), point);
    }
    case QEvent::KeyPress:
    case QEvent::KeyRelease: {
        const auto *key = static_cast<QKeyEvent *>(event);
        return current->onKey(key->key(), key->count(), key->modifiers());
    }
    case QEvent::FocusIn:
        return watched->isWidgetType() && current->onFocusIn(watched);
    case QEvent::FocusOut:
        return watched->isWidgetType() && current->onFocusOut(watched);
    case QEvent::Leave:
        return current->onMouseLeave(watched);
    default:
        return false;
    }
}

bool GuiControllerQt::callHandler(const QMouseEvent &event, const QPoint &point, MouseHandler left, MouseHandler right,
                                  MouseHandler middle)
{
    switch (event.button()) {
    case Qt::LeftButton:
        return (state()->*left)(event.modifiers(), point);
    case Qt::RightButton:
        return (state()->*right)(event.modifiers(), point);
    case Qt::MiddleButton:
        return (state()->*middle)(event.modifiers(), point);
    default:
        return false;
    }
}

bool GuiControllerQt::mousePressed(const QMouseEvent &event)
{
    // A right press during a left drag has both buttons in buttons(), so the drag keeps its press
    // point and its slow movement.
    const QPoint point = pointOf(event);
    // Another button leaves a drag as it is.
    if (event.buttons() == event.button()) {
        setMousePosition(point);
        m_fineMove = false;
    }
    return callHandler(event, point, &GuiState::onLButtonDown, &GuiState::onRButtonDown, &GuiState::onMButtonDown);
}

bool GuiControllerQt::mouseReleased(QObject *watched, const QMouseEvent &event)
{
    // What was dragged slowly stays where it was.
    const bool wasSlow = event.button() == Qt::LeftButton && m_fineMove && state()->allowsFineMove(watched);
    // The real mouse may be far from the slowed point by now; its position would make the dragged
    // thing jump on release.
    return callHandler(event, wasSlow ? m_lastPoint : pointOf(event), &GuiState::onLButtonUp, &GuiState::onRButtonUp,
                       &GuiState::onMButtonUp);
}

bool GuiControllerQt::mouseMoved(QObject *watched, const QMouseEvent &event)
{
    QPoint point = pointOf(event);
    if (state()->allowsFineMove(watched)) {
        const bool fine = event.modifiers() & Qt::ShiftModifier;
        // Shift may be released a little before the button.
        if (!fine && m_fineMove && isTremble(point, m_slowMouse))
            return true;
        // Slow movement starts from the last point the state was told, so there is no jump. If
        // that was x = 100 and the mouse is now at 150, the state gets 104.
        if (fine && !m_fineMove)
            m_pressPoint = m_lastPoint;
        m_fineMove = fine;
        m_slowMouse = point;
        if (fine)
            point = finePoint(m_pressPoint, point);
    }
    // Slowed points often round to the same pixel; such a move counts as handled without telling
    // the state.
    if (point == m_lastPoint)
        return true;
    m_lastPoint = point;
    return state()->onMouseMove(event.modifiers(), point);
}
