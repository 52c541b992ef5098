#pragma once

#include "devices/DeviceOptionsManager.h"

#include <QMenu>

/// Offers the audio devices, with a mark at the chosen one. During a take they are disabled: a change would cut it.
class DeviceMenu : public QMenu
{
public:
    DeviceMenu(const DeviceOptionsManager::DeviceList &devices, int chosen, QWidget *parent);

    /// The device of an action, by its position now. -1 when it is the chosen one already, has gone, or the action is
    /// null or another one.
    int newDevice(const QAction *action, const DeviceOptionsManager::DeviceList &devices) const;
};

/// What plays goes on with the new output device.
void chooseOutputDevice(int device);
