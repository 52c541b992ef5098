#pragma once

#include "devices/PortMixerVolumeControl.h"

#include <memory>

/// The capture volume of the chosen input's sound card, through ALSA's mixer. It is 0 while the card is muted, and any
/// higher one unmutes it. Changes made by other programs reach the listener through the event loop.
class PortMixerInputVolumeControl : public PortMixerVolumeControl
{
public:
    PortMixerInputVolumeControl(DeviceOptionsManager &deviceOptions, VolumeControlListener *listener);
    ~PortMixerInputVolumeControl() override;

    void MixerInit() override;
    void closeMixer() override;
    bool isOpen() const override { return m_mixer != nullptr; }
    int getVolume() const override;
    void setVolume(int percent) override;
    /// By a key of the laptop, or in the desktop's sound settings.
    bool isMuted() const;

private:
    class Mixer;

    std::unique_ptr<Mixer> m_mixer;
};

/// Null when `create` is false. The mixer is not open yet.
std::unique_ptr<PortMixerInputVolumeControl>
createPortMixerInputVolumeControl(DeviceOptionsManager &deviceOptions, bool create, VolumeControlListener *listener);
