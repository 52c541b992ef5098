#include "interfaces/FileSessionManager.h"

#include <algorithm>

namespace
{
FileSessionManager::MainAppWindow *s_mainAppWindow = nullptr;

template <class T>
void addOnce(std::vector<T *> &list, T *item)
{
    if (std::find(list.begin(), list.end(), item) == list.end())
        list.push_back(item);
}

template <class T>
void removeFirst(std::vector<T *> &list, T *item)
{
    const auto found = std::find(list.begin(), list.end(), item);
    if (found != list.end())
        list.erase(found);
}
} // namespace

namespace FileSessionManager
{
void MainAppWindow::addVolumeListener(VolumeControlListener *listener)
{
    addOnce(volumeListeners, listener);
}

void MainAppWindow::removeVolumeListener(VolumeControlListener *listener)
{
    removeFirst(volumeListeners, listener);
}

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
    const auto listeners = s_mainAppWindow->volumeListeners;
    for (VolumeControlListener *listener : listeners) {
        if (input)
            listener->inputVolumeHasChanged();
        else
            listener->outputVolumeHasChanged();
    }
}

MainWindowListener::MainWindowListener()
{
    if (s_mainAppWindow)
        addOnce(s_mainAppWindow->mainWindowListeners, this);
}

MainWindowListener::~MainWindowListener()
{
    if (s_mainAppWindow)
        removeFirst(s_mainAppWindow->mainWindowListeners, this);
}
} // namespace FileSessionManager
