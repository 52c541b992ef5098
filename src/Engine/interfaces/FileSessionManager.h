#pragma once

#include "foundation/ListenerList.h"

#include <QStringList>

class FileSession;
class QMenu;
class QObject;
class QWidget;
class WaveViewLoadListener;

/// Told when the input or output volume changed elsewhere. GUI thread only.
class VolumeControlListener
{
public:
    virtual ~VolumeControlListener() = default;
    virtual void inputVolumeHasChanged() = 0;
    virtual void outputVolumeHasChanged() = 0;
};

/// The open session windows, as the pane manager and the window list see them.
class FileSessionManagerBase
{
public:
    virtual ~FileSessionManagerBase() = default;
    virtual bool activateFileSession(int id) = 0;
    virtual int getFileSessionCount() const = 0;
    /// Null when no session has the id.
    virtual FileSession *findFileSession(int id) const = 0;
    /// By order of creation; the index must be valid.
    virtual FileSession *getFileSessionByWindowIndex(int index) const = 0;
    /// Whether there are sessions and one of them is active.
    virtual bool hasFileSessionsAndCount() const = 0;
    virtual FileSession *getActiveFileSession() const = 0;
};

/// How the engine reaches the main window without knowing its class.
namespace FileSessionManager
{
class MainWindowListener;

class MainAppWindow : public VolumeControlListener
{
public:
    /// Starts and stops the delay after which the level meter begins.
    virtual void startUpdateTimer() = 0;
    virtual void stopUpdateTimer() = 0;
    /// The OpenGL host window as a QObject-derived window, or null.
    virtual QObject *glWindow() { return nullptr; }
    /// Menus and toolbars follow at the next turn of the event loop.
    virtual void requestActionUpdate(bool selectionEmpty) = 0;
    virtual void ltasThreadHasFinished() {}
    /// A new menu, owned by the caller.
    virtual QMenu *tabContextMenu() = 0;
    virtual bool openDocument(const QString & /*path*/) { return false; }
    /// One after the other. Only a "Cancel" leaves out the rest.
    virtual void openDocuments(const QStringList &paths)
    {
        for (const QString &path : paths)
            openDocument(path);
    }
    /// Opens a progress dialog for an edit that takes long; null when there is no active session.
    /// Deleting the listener closes the dialog.
    virtual WaveViewLoadListener *editFile(const QString & /*title*/) { return nullptr; }
    /// The window as parent of dialogs.
    virtual QWidget *asWidget() = 0;

    ListenerList<VolumeControlListener> volumeListeners;
    ListenerList<MainWindowListener> mainWindowListeners;
};

/// The registered main window, or null.
MainAppWindow *mainAppWindow();
void setMainAppWindow(MainAppWindow *window);
/// Parent for dialogs; null when no window is registered.
QWidget *mainWindowWidget();
/// Tells every volume listener: of the input volume with the flag set, else of the output volume.
void notifyVolumeChanged(bool input);

/// Follows the main window from construction to destruction; not registered when there is no main window yet.
class MainWindowListener
{
public:
    MainWindowListener();
    virtual ~MainWindowListener();
    MainWindowListener(const MainWindowListener &) = delete;
    MainWindowListener &operator=(const MainWindowListener &) = delete;

    virtual void mainWindowMoved() = 0;
    virtual void applicationDeactivated() = 0;
    virtual void menuAboutToShow() = 0;
};
} // namespace FileSessionManager
