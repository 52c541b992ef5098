/*
 * Handles the mouse on a value scale with three states: waiting, dragging a reference line and
 * dragging the range. A press in the waiting state picks the drag, and the drag states read the
 * press point again from the controller when they are entered. The states keep just what a drag
 * needs, while positions, ranges and lines are changed through the view.
 */
#include "scales/ScaleWindowStates.h"

#include "framework/ViewState.h"
#include "hostwindow/CursorManager.h"
#include "rulers/RulerData.h"
#include "scales/ValueScaleWindow.h"
#include "session/FileSession.h"
#include "session/SliderEdit.h"
#include "sliders/SliderData.h"

#include <QApplication>

#include <optional>

namespace ScaleWindowStates
{
namespace
{
enum Id { WaitId, DragRulerId, DragRangeId };

using State = ViewState<ValueScaleWindow>;

class Wait final : public State
{
public:
    using State::State;

    bool onLButtonDown(Qt::KeyboardModifiers, const QPoint &point) override
    {
        // A line under the pointer wins over the range. Where there is no line and the range is
        // fixed, as with a normalised spectrum, the press is reported as not handled.
        if (view()->rulerAt(point) >= 0)
            return controller()->switchState(DragRulerId);
        return view()->canMoveRange() && controller()->switchState(DragRangeId);
    }

    bool onMouseMove(Qt::KeyboardModifiers, const QPoint &point) override
    {
        const int ruler = view()->rulerAt(point);
        const int alongAxis =
            view()->isVertical() ? CursorManager::ResizeVertically : CursorManager::ResizeHorizontally;
        CursorManager::setCursor(ruler >= 0               ? alongAxis
                                 : view()->canMoveRange() ? CursorManager::OpenHand
                                                          : CursorManager::Normal);
        view()->setHoveredRuler(ruler);
        view()->setHighlighted(true);
        view()->hover(point);
        return true;
    }

    bool onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point) override
    {
        if (delta == 0)
            return false;
        view()->zoomRange(delta, view()->axisPixel(point));
        // Zooming changes the value and perhaps the line under a resting pointer, so the work of a
        // move is repeated.
        return onMouseMove(modifiers, point);
    }

    bool onMouseLeave(QObject *) override
    {
        CursorManager::setCursor(CursorManager::Normal);
        // The menu's commands act on the line that it was opened for.
        if (!QApplication::activePopupWidget())
            view()->setHoveredRuler(-1);
        view()->setHighlighted(false);
        view()->endHover();
        return true;
    }
};

/// A reference line follows the mouse.
class DragRuler final : public State
{
public:
    using State::State;

    void enter() override
    {
        m_ruler = view()->rulerAt(controller()->pressPoint());
        m_moved = false;
        // "Delete" acts on it. There is none where another button was pressed before.
        view()->session()->getSliderData()->setFocus(m_ruler >= 0 ? &view()->rulers()->lines()[m_ruler] : nullptr);
        m_edit.emplace(*view()->session(), [this] { controller()->switchState(WaitId); });
    }

    void exit(int) override
    {
        // A mere click changes the focus but commits nothing. Sorting waits until now because
        // m_ruler is an index and has to mean the same line throughout the drag, and it precedes
        // the commit so that the sorted lines are committed.
        if (m_moved) {
            view()->rulers()->sort();
            m_edit->commit(FileManagerCommands::SliderCommand::ChangeRulers);
        }
        m_edit.reset();
    }

    bool onMouseMove(Qt::KeyboardModifiers, const QPoint &point) override
    {
        // The test ends with the first real move. After that the line follows even when the
        // pointer comes back close to the press point.
        if (!m_moved && controller()->mayBeClick(point))
            return true;
        m_moved = true;
        view()->moveRuler(m_ruler, point);
        view()->hover(point);
        return true;
    }

    bool allowsFineMove(QObject *) override { return true; }

private:
    int m_ruler = -1;
    bool m_moved = false;
    std::optional<SliderEdit> m_edit;
};

/// The whole range follows the mouse.
class DragRange final : public State
{
public:
    using State::State;

    void enter() override
    {
        // Starting from the press point, the first move includes the way that the mouse has gone
        // since then.
        m_lastPixel = view()->axisPixel(controller()->pressPoint());
        CursorManager::setCursor(CursorManager::ClosedHand);
    }

    void exit(int) override { CursorManager::setCursor(CursorManager::OpenHand); }

    bool onMouseMove(Qt::KeyboardModifiers, const QPoint &point) override
    {
        const int pixel = view()->axisPixel(point);
        // moveRange takes differences: going from pixel 120 to 125 passes 5. A move across the
        // axis passes nothing but still updates the hover below.
        if (pixel != m_lastPixel)
            view()->moveRange(pixel - m_lastPixel);
        m_lastPixel = pixel;
        view()->hover(point);
        return true;
    }

    bool allowsFineMove(QObject *) override { return true; }

private:
    int m_lastPixel = 0;
};

} // namespace

void install(GuiControllerQt &controller, ValueScaleWindow *view)
{
    controller.addState<Wait>(WaitId, view);
    controller.addState<DragRuler>(DragRulerId, view);
    controller.addState<DragRange>(DragRangeId, view);
    // Comes last, as a state has to be registered before it can be entered.
    controller.switchState(WaitId);
}

} // namespace ScaleWindowStates
