#pragma once

#include "audio/PlayerBase.h"

/// Plays nothing: the engine's file player before the devices are known and after the shutdown.
class NullFilePlayer final : public PlayerBase
{
public:
    NullFilePlayer(DeviceOptionsManagerBase &deviceOptions, QMutex *lock)
        : PlayerBase(deviceOptions, lock, 0, 0)
    {
    }

    void start() override { setMoreData(false); }
    void stop(bool) override {}
    bool isPlaying(bool) override { return false; }
};
