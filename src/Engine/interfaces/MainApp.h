#pragma once

#include <string>

class OpenGLChildWindow;
class QPoint;
class QWidget;

namespace Options
{
class AuxWindowLayout;
}

/// The application object as the engine and the views see it.
/// Everything runs on the GUI thread except emitPlayerThreadEnded.
class MainApp
{
public:
    virtual ~MainApp() = default;

    /// Lays out every document view again. The arguments name the caller for debugging.
    virtual void invalidateViewLayouts(const char *reason, const char *sourceFile, int line) = 0;
    /// Opens an empty document in a new view and makes it active.
    virtual void newDocument() = 0;
    /// Any thread: AppEngine::handlePlaybackEvent(reason) follows on the GUI thread.
    virtual void emitPlayerThreadEnded(int reason) = 0;
    virtual void recordingLimitReached() = 0;
    virtual void updateProfileMenu() = 0;
    virtual void storeAuxWindowLayout(Options::AuxWindowLayout &layout) = 0;
    virtual void applyAuxWindowLayout(const Options::AuxWindowLayout &layout) = 0;

    /// Pops up a menu of ContextMenus::Type; `withDelete` shows the entries that delete a ruler,
    /// `value` is the value of the scale under the mouse. Answers whether a menu was shown.
    virtual bool showContextMenu(int menuType, const QPoint &position, QWidget *widget, bool withDelete,
                                 double value) = 0;
    virtual bool showContextMenu(int menuType, const QPoint &position, OpenGLChildWindow *view, bool withDelete,
                                 double value) = 0;

    /// UTF-8 path of the folder that holds the program.
    virtual const std::string &executableFolder() const = 0;
    /// While on, the OpenGL window draws without pause and calls AppEngine::tickNow after every frame.
    virtual void setContinuousRedraw(bool on) = 0;
};
