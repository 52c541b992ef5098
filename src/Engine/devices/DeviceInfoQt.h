#pragma once

#include "devices/DeviceInfo.h"

#include <QAudioDeviceInfo>

/// A device of the toolkit's list; hostApiType is -1.
class DeviceInfoQt : public DeviceInfo
{
public:
    explicit DeviceInfoQt(const QAudioDeviceInfo &deviceInfo)
        : info(deviceInfo)
    {
        name = info.deviceName();
        hostApiType = -1;
    }

    QAudioDeviceInfo info;
};
