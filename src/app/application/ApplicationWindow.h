#pragma once

#include <QString>

class QPoint;

namespace Options
{
class AuxWindowLayout;
}

/// The main window as the application object sees it.
class ApplicationWindow
{
public:
    virtual ~ApplicationWindow() = default;

    virtual void newDocument() = 0;
    /// True when the file is open and shown, also when it was open already.
    virtual bool openDocument(const QString &path) = 0;
    virtual void showOpenDialog(const QString &folder) = 0;
    /// Remembers its place and the open files for the next start, also when it can't be closed.
    virtual void storeSession() = 0;
    /// Closes all documents without a question; the next start opens their files again.
    virtual void endSession() = 0;
    /// False while the program starts, and once it is about to end: it may be asking about unsaved documents.
    virtual bool isSessionOpen() const = 0;
    /// All questions about unsaved documents are answered, and the window is gone.
    virtual bool isClosed() const = 0;
    /// Every document view lays itself out again.
    virtual void invalidateViewLayouts() = 0;
    /// Gives every action exactly the keys of its hotkey slot.
    virtual void updateProfileMenu() = 0;
    /// Builds the toolbars anew from their current layout.
    virtual void createToolBars() = 0;
    /// After a change of whether context menus have titles.
    virtual void rebuildContextMenus() = 0;
    /// Fills the screen, without menus, tabs and toolbars, or leaves it, as the options say.
    virtual void applyFullScreen() = 0;
    /// Types 1 to 15; false for any other. Only some clicks can delete a ruler.
    virtual bool popUpContextMenu(int type, const QPoint &globalPosition, bool withDelete) = 0;
    /// Draws without pause while sound runs.
    virtual void setContinuousRedraw(bool on) = 0;
    /// Where the dock windows are, for profiles.
    virtual void storeAuxWindowLayout(Options::AuxWindowLayout &layout) = 0;
    virtual void applyAuxWindowLayout(const Options::AuxWindowLayout &layout) = 0;
};
