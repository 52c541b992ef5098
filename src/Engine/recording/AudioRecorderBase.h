#pragma once

#include "recording/RecorderBase.h"

class DeviceOptionsManager;

/// What the recorders of audio devices share.
class AudioRecorderBase : public RecorderBase
{
public:
    explicit AudioRecorderBase(DeviceOptionsManager &deviceOptions)
        : m_deviceOptions(deviceOptions)
    {
    }

protected:
    DeviceOptionsManager &m_deviceOptions;
};
