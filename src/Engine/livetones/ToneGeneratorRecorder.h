#pragma once

#include "audio/PlayerListener.h"
#include "recording/RecorderBase.h"

#include <mutex>

class DeviceOptionsManager;

/// Records what a player plays, as if it came from an input device.
class ToneGeneratorRecorder final : public RecorderBase, public PlayerListener
{
public:
    explicit ToneGeneratorRecorder(DeviceOptionsManager &deviceOptions);

    bool isFormatSupported(const ProbeFormat &format) override;
    /// In the client's format; false when that has another sample rate than the generator.
    bool startRecording() override;
    void stop(bool restart) override;

    void setSourcePlayer(PlayerBase *player) override;
    void onBufferPlayed(PlayerBase *player, const float *buffer, int sampleCount, int frameCount) override;

private:
    template <typename Sample>
    void deliver(const float *buffer, int playedChannels, int frameCount);

    DeviceOptionsManager &m_deviceOptions;
    /// Held for as long as one block is handed on: no block arrives after stop().
    std::mutex m_lock;
    PlayerBase *m_source = nullptr; ///< only compared
    bool m_isRecording = false;
    int m_channels = 1;
    bool m_writesShorts = false;
};
