#pragma once

#include <QString>

#include <memory>
#include <string>
#include <vector>

/// One audio device as the user chooses it. Entries die with every new enumeration: never keep a pointer.
class DeviceInfo
{
public:
    /// hostApiType of the entry that records the tone generator.
    static constexpr int kToneGeneratorType = 0;

    virtual ~DeviceInfo() = default;

    /// Number of the platform's sound card; -1 when the device belongs to none.
    int deviceId = -1;
    /// Tells it from others of the same name, also after it was plugged in again: what it is, "@", and where it is
    /// plugged in. Empty when nothing is known but the name.
    std::string deviceUid;
    /// ALSA's name of the mixer with its input volume.
    std::string mixerName = "default";
    /// Shown to the user; no other device of the list has the same.
    QString name;
    /// What the name ends with when others have the same, such as " (2)".
    QString number;
    /// As the system names it, and as it is stored in the settings.
    QString plainName() const { return name.chopped(number.size()); }
    /// Finds it in a list that was read anew.
    QString key() const { return deviceUid.empty() ? name : QString::fromStdString(deviceUid); }
    /// Number of the host interface within its library.
    int hostApiType = 0;
    /// 0 on this platform.
    int hostApiKind = 0;
};

using DeviceList = std::vector<std::unique_ptr<DeviceInfo>>;

/// A device of PortAudio, or the tone generator as an input.
class DeviceInfoPortAudio : public DeviceInfo
{
public:
    int portAudioIndex = 0;
};

/// An input of RtAudio.
class DeviceInfoRtAudio : public DeviceInfo
{
public:
    /// Number and name within its interface.
    int deviceIndex = 0;
    QString deviceName;
    int inputChannels = 0;
    int outputChannels = 0;
    std::vector<unsigned> sampleRates;
};
