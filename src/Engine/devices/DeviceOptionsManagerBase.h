#pragma once

class DeviceInfo;

/// What players and recorders ask about the chosen devices. GUI thread only.
class DeviceOptionsManagerBase
{
public:
    virtual ~DeviceOptionsManagerBase() = default;

    /// Whether the tone generator is recorded instead of a device.
    virtual bool isToneGeneratorInput() const = 0;
    virtual int getInputChannelFormat() const = 0;
    virtual int getInputBitDepthType() const = 0;
    virtual int getInputSampleRate() const = 0;
    virtual int getInputChannelCount() const = 0;
    /// Null when there is none. Valid until the next enumeration.
    virtual const DeviceInfo *getInputDevice() const = 0;
    virtual const DeviceInfo *getOutputDevice() const = 0;
    virtual int getOutputDeviceCount() const = 0;
    /// PortAudio's index of the signal output (choice 1) or the output device; -1 when there is none.
    /// The host interface is stored only with a valid index.
    virtual int getOutputPortAudioIndex(int *hostApiType, int choice) const = 0;
};
