#pragma once

class DeviceOptionsManager;
class VolumeControlListener;

/// Reads and sets a hardware volume, 0..100. GUI thread only.
class PortMixerVolumeControl
{
public:
    PortMixerVolumeControl(DeviceOptionsManager &deviceOptions, VolumeControlListener *listener)
        : m_deviceOptions(deviceOptions)
        , m_listener(listener)
    {
    }
    virtual ~PortMixerVolumeControl() = default;
    PortMixerVolumeControl(const PortMixerVolumeControl &) = delete;
    PortMixerVolumeControl &operator=(const PortMixerVolumeControl &) = delete;

    /// Opens the mixer of the chosen device.
    virtual void MixerInit() = 0;
    virtual void closeMixer() = 0;
    /// False also when the device has no volume of its own.
    virtual bool isOpen() const = 0;
    virtual int getVolume() const = 0;
    virtual void setVolume(int percent) = 0;

protected:
    DeviceOptionsManager &m_deviceOptions;
    VolumeControlListener *m_listener;
};
