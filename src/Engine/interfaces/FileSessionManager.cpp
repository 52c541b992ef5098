#include "interfaces/FileSessionManager.h"

namespace
{
FileSessionManager::MainAppWindow *s_mainAppWindow = nullptr;
} // namespace

namespace FileSessionManager
{
MainAppWindow *mainAppWindow()
{
    return s_mainAppWindow;
}

void setMainAppWindow(MainAppWindow *window)
{
    s_mainAppWindow = window;
}

QWidget *mainWindowWidget()
{
    return s_mainAppWindow ? s_mainAppWindow->asWidget() : nullptr;
}

void notifyVolumeChanged(bool input)
{
    if (!s_mainAppWindow)
        return;
    s_mainAppWindow->volumeListeners.call(input ? &VolumeControlListener::inputVolumeHasChanged
                                                : &VolumeControlListener::outputVolumeHasChanged);
}

MainWindowListener::MainWindowListener()
{
    if (s_mainAppWindow)
        s_mainAppWindow->mainWindowListeners.add(this);
}

MainWindowListener::~MainWindowListener()
{
    if (s_mainAppWindow)
        s_mainAppWindow->mainWindowListeners.remove(this);
}
} // namespace FileSessionManager
