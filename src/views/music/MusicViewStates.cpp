#include "music/MusicViewStates.h"

#include "framework/GuiControllerQt.h"
#include "hostwindow/CursorManager.h"
#include "music/MusicView.h"

namespace MusicViewStates
{

// Wait

bool Wait::onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    if (view()->isResizable(point))
        return controller()->switchState(ResizeId);
    if (modifiers & Qt::ControlModifier) {
        view()->toggleSelectedTone(view()->semitoneAt(point));
        return true;
    }
    return controller()->switchState(PlayId);
}

bool Wait::onMouseMove(Qt::KeyboardModifiers, const QPoint &point)
{
    const int splitter = view()->isUpright() ? CursorManager::SplitHorizontally : CursorManager::SplitVertically;
    CursorManager::setCursor(view()->isResizable(point) ? splitter : CursorManager::Normal);
    view()->hover();
    return true;
}

bool Wait::onMouseWheel(Qt::KeyboardModifiers, int delta, const QPoint &point)
{
    if (delta != 0)
        view()->zoom(point, delta);
    return delta != 0;
}

bool Wait::onMouseLeave(QObject *)
{
    CursorManager::setCursor(CursorManager::Normal);
    view()->endHover();
    return true;
}

// Play

void Play::enter()
{
    view()->playTone(view()->semitoneAt(controller()->pressPoint()));
}

void Play::exit(int)
{
    view()->playTone(-1);
}

bool Play::onMouseMove(Qt::KeyboardModifiers, const QPoint &point)
{
    view()->playTone(view()->localRect().contains(point) ? view()->semitoneAt(point) : -1);
    return true;
}

bool Play::onLButtonUp(Qt::KeyboardModifiers, const QPoint &)
{
    return controller()->switchState(WaitId);
}

// Resize

bool Resize::onMouseMove(Qt::KeyboardModifiers, const QPoint &point)
{
    view()->resizeTo(point);
    return true;
}

bool Resize::onLButtonUp(Qt::KeyboardModifiers, const QPoint &)
{
    view()->finishResizing();
    return controller()->switchState(WaitId);
}

} // namespace MusicViewStates
