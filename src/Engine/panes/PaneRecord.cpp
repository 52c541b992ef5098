/*
 * Keeps a pane's window ids in tab order and an index to the shown one, corrected as windows come
 * and go.
 */
#include "panes/PaneRecord.h"

#include <algorithm>

void PaneRecord::addWindow(int id)
{
    current = indexOf(id);
    if (current >= 0)
        return;
    windowIds.push_back(id);
    current = count() - 1;
}

void PaneRecord::removeWindow(int id)
{
    const int shown = currentWindow();
    windowIds.erase(std::remove(windowIds.begin(), windowIds.end(), id), windowIds.end());
    const int index = indexOf(shown);
    // The shown window is found again by id, since its position may have shifted. If it was
    // removed itself, 5, 7, 9 without 7 shows 9.
    current = index >= 0 ? index : std::min(current, count() - 1);
}

void PaneRecord::removeCurrent()
{
    if (current < 0 || current >= count())
        return;
    windowIds.erase(windowIds.begin() + current);
    // Index 0 stays, even in a pane that is now empty.
    if (current > 0)
        current = std::min(current - 1, count() - 1);
}

int PaneRecord::indexOf(int id) const
{
    const auto found = std::find(windowIds.begin(), windowIds.end(), id);
    return found == windowIds.end() ? -1 : static_cast<int>(found - windowIds.begin());
}

void PaneRecord::clear()
{
    windowIds.clear();
    current = 0;
}

int PaneRecord::currentWindow() const
{
    return current >= 0 && current < count() ? windowIds[static_cast<std::size_t>(current)] : -1;
}
