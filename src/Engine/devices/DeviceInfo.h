#pragma once

#include <QByteArray>
#include <QString>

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
    QByteArray deviceUid;
    /// Shown to the user and stored in the settings.
    QString name;
    /// Number of the host interface within its library.
    int hostApiType = 0;
    /// 0 on this platform.
    int hostApiKind = 0;
};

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
