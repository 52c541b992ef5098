#pragma once

/// Told after the audio or MIDI devices, or the choice among them, changed. GUI thread.
/// Registered with the engine from construction to destruction; not when there is no engine yet.
class DeviceChangeListener
{
public:
    DeviceChangeListener();
    virtual ~DeviceChangeListener();
    DeviceChangeListener(const DeviceChangeListener &) = delete;
    DeviceChangeListener &operator=(const DeviceChangeListener &) = delete;

    virtual void deviceChanged() = 0;
};
