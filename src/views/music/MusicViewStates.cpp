#include "music/MusicViewStates.h"

#include "framework/ViewState.h"
#include "hostwindow/CursorManager.h"
#include "music/MusicView.h"

namespace MusicViewStates
{
namespace
{
enum Id { WaitId, PlayId, ResizeId };

using State = ViewState<MusicView>;

class Wait final : public State
{
public:
    using State::State;

    /// With Ctrl the note is selected instead of played.
    bool onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point) override
    {
        if (view()->isResizable(point))
            return controller()->switchState(ResizeId);
        if (modifiers & Qt::ControlModifier) {
            view()->toggleSelectedTone(view()->semitoneAt(point));
            return true;
        }
        return controller()->switchState(PlayId);
    }

    bool onMouseMove(Qt::KeyboardModifiers, const QPoint &point) override
    {
        const int splitter = view()->isUpright() ? CursorManager::SplitHorizontally : CursorManager::SplitVertically;
        CursorManager::setCursor(view()->isResizable(point) ? splitter : CursorManager::Normal);
        view()->hover();
        return true;
    }

    bool onMouseWheel(Qt::KeyboardModifiers, int delta, const QPoint &point) override
    {
        if (delta != 0)
            view()->zoom(point, delta);
        return delta != 0;
    }

    bool onMouseLeave(QObject *) override
    {
        CursorManager::setCursor(CursorManager::Normal);
        view()->endHover();
        return true;
    }
};

/// The note under the mouse sounds until the button is released.
class Play final : public State
{
public:
    using State::State;

    void enter() override { view()->playTone(view()->semitoneAt(controller()->pressPoint())); }
    void exit(int) override { view()->playTone(-1); }

    bool onMouseMove(Qt::KeyboardModifiers, const QPoint &point) override
    {
        view()->playTone(view()->localRect().contains(point) ? view()->semitoneAt(point) : -1);
        return true;
    }
};

/// The edge of the view follows the mouse.
class Resize final : public State
{
public:
    using State::State;

    bool onMouseMove(Qt::KeyboardModifiers, const QPoint &point) override
    {
        view()->resizeTo(point);
        return true;
    }

    bool onLButtonUp(Qt::KeyboardModifiers, const QPoint &) override
    {
        view()->finishResizing();
        return controller()->switchState(WaitId);
    }
};

} // namespace

void install(GuiControllerQt &controller, MusicView *view)
{
    controller.addState<Wait>(WaitId, view);
    controller.addState<Play>(PlayId, view);
    controller.addState<Resize>(ResizeId, view);
    controller.switchState(WaitId);
}

} // namespace MusicViewStates
