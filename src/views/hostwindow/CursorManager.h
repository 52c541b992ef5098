#pragma once

/// The mouse cursor of the whole program. GUI thread only.
namespace CursorManager
{

enum Type {
    Normal = 0,
    ResizeVertically = 1,
    ResizeHorizontally = 2,
    Move = 3,
    SplitVertically = 4, ///< over a horizontal divider
    SplitHorizontally = 5,
    OpenHand = 6,
    ClosedHand = 8,
    PointingHand = 10,
    Transcribe = 12,
    DragTab = 13,
    Forbidden = 14,
    Wait = 15
};

/// Takes numbers beyond the named types too. Without effect while a wait cursor is shown.
void setCursor(int type);

/// Pairs may be nested. See WaitCursorGuard.
void beginWaitCursor();
void endWaitCursor();

} // namespace CursorManager

/// Shows the wait cursor as long as it lives.
class WaitCursorGuard
{
public:
    WaitCursorGuard() { CursorManager::beginWaitCursor(); }
    ~WaitCursorGuard() { CursorManager::endWaitCursor(); }
    WaitCursorGuard(const WaitCursorGuard &) = delete;
    WaitCursorGuard &operator=(const WaitCursorGuard &) = delete;
};
