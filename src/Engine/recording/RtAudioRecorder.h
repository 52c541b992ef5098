#pragma once

#include "devices/DeviceChangeListener.h"
#include "recording/AudioRecorderBase.h"

#include <memory>

class DeviceInfoRtAudio;

/// Records through an RtAudio input stream. Keeps one RtAudio object until the device list or the chosen
/// device's interface changes.
class RtAudioRecorder : public AudioRecorderBase, public DeviceChangeListener
{
public:
    explicit RtAudioRecorder(DeviceOptionsManager &deviceOptions);
    ~RtAudioRecorder() override;

    bool isFormatSupported(const ProbeFormat &format) override;
    bool startRecording() override;
    void stop(bool restart) override;
    bool isDeviceListed() override;

    void deviceChanged() override;

private:
    /// The library's object and what its callbacks need.
    class Input;

    const DeviceInfoRtAudio *chosenDevice() const;

    std::unique_ptr<Input> m_input;
};
