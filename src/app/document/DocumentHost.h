#pragma once

#include <QString>

class OvertoneGraphView;

/// What a document view asks of the window that shows it. It outlives the view.
class DocumentHost
{
public:
    virtual ~DocumentHost() = default;

    /// The window's tab becomes current in its pane; the engine's active session stays.
    virtual void activateView(int windowId) = 0;
    /// Asks about unsaved changes; false when the view stays.
    virtual bool closeDocumentView(OvertoneGraphView *view) = 0;
    /// Names and unsaved marks in tabs and title bar, and the commands that depend on them.
    virtual void updateWindowTitle() = 0;
    virtual void addRecentFile(const QString &path) = 0;
};
