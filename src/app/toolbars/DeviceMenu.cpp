/*
 * Builds a checkable menu entry for each audio device and turns a clicked entry back into a
 * position in the device list. Entries carry the device's key instead of an index, so the answer
 * fits the list as it is after the menu has closed. Switching the output device runs through the
 * engine, whose state is fetched before the switch and restored after it.
 */
#include "toolbars/DeviceMenu.h"

#include "core/AppEngine.h"
#include "core/AppEngineState.h"

#include <algorithm>

DeviceMenu::DeviceMenu(const DeviceOptionsManager::DeviceList &devices, int chosen, QWidget *parent)
    : QMenu(parent)
{
    const bool recording = AppEngine::instance()->getCurrentState()->isRecording();
    int index = 0;
    for (const auto &device : devices) {
        // A single ampersand would be taken for a mnemonic: 'A & B' is passed as 'A && B' and
        // shown as 'A & B'.
        QAction *const action = addAction(QString(device->name).replace('&', "&&"));
        action->setData(device->key());
        action->setCheckable(true);
        action->setChecked(index++ == chosen);
        action->setEnabled(!recording);
    }
}

int DeviceMenu::newDevice(const QAction *action, const DeviceOptionsManager::DeviceList &devices) const
{
    // The mark has changed with the click: the chosen one is unmarked now.
    if (!action || !action->data().isValid() || !action->isChecked())
        return -1;
    const auto found = std::find_if(devices.begin(), devices.end(),
                                    [&](const auto &device) { return device->key() == action->data().toString(); });
    return found == devices.end() ? -1 : static_cast<int>(found - devices.begin());
}

void chooseOutputDevice(int device)
{
    AppEngine &engine = *AppEngine::instance();
    AppEngineState *const state = engine.getCurrentState();
    try {
        engine.getDeviceOptionsManager().setOutputDevice(device);
        engine.reopenMidi();
    } catch (...) {
        // The state comes back after a failure too, and the caller still gets the exception.
        engine.restoreState(state);
        throw;
    }
    engine.restoreState(state);
}
