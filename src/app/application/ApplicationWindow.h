#pragma once

#include <QString>

class QPoint;

/// The main window as the application object sees it.
class ApplicationWindow
{
public:
    virtual ~ApplicationWindow() = default;

    virtual void newDocument() = 0;
    /// True when the file is open and shown, also when it was open already.
    virtual bool openDocument(const QString &path) = 0;
    virtual void showOpenDialog(const QString &folder) = 0;
    /// Every document view lays itself out again.
    virtual void invalidateViewLayouts() = 0;
    /// Gives every action exactly the keys of its hotkey slot.
    virtual void updateProfileMenu() = 0;
    /// After the option of their titles has changed.
    virtual void rebuildContextMenus() = 0;
    /// Types 1 to 15; false for any other. Only some clicks can delete a ruler.
    virtual bool popUpContextMenu(int type, const QPoint &globalPosition, bool withDelete) = 0;
    /// Draws without pause while sound runs.
    virtual void setContinuousRedraw(bool on) = 0;
};
