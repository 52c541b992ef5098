#pragma once

#include <QRect>

#include <vector>

/// One pane of the document area: its windows in tab order, one of which is shown.
class PaneRecord
{
public:
    /// Appends the window when it is not there yet, and shows it.
    void addWindow(int id);
    /// When it was shown, the one after it is shown then, if there is any.
    void removeWindow(int id);
    /// The window before it is shown then.
    void removeCurrent();
    /// 0 when out of range.
    void setCurrent(int index) { current = index >= 0 && index < count() ? index : 0; }
    /// -1 when it is not there.
    int indexOf(int id) const;
    void clear();

    int count() const { return static_cast<int>(windowIds.size()); }
    /// Id of the shown window, -1 in an empty pane.
    int currentWindow() const;

    QRect rectangle;
    int current = 0; ///< -1 when the last window was removed
    std::vector<int> windowIds;
};
