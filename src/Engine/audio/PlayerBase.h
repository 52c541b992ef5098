#pragma once

#include "devices/StreamHealth.h"

#include <atomic>

class DeviceOptionsManagerBase;
class PlayerListener;
class PlayerSource;
class QMutex;

/// Plays what its source delivers on an output device. Created by createPlayer.
///
/// All operations belong to the GUI thread. The audio thread holds the player's lock while it renders and
/// tells the listener; whoever changes the source's state takes the same lock, for microseconds only.
/// Never call start, stop or waitUntilStopped while holding it.
class PlayerBase
{
public:
    enum EndReason {
        kEndedByItself = 0,
        kRestart = 1,         ///< The source wants a new stream, in another format.
        kStoppedByEngine = 2, ///< The source is not told.
    };

    /// The lock may be null. Neither options nor lock are owned.
    /// The output choice is 0 for the output device and 1 for the signal output.
    PlayerBase(DeviceOptionsManagerBase &deviceOptions, QMutex *lock, int playerNumber, int outputChoice);
    virtual ~PlayerBase() = default;
    PlayerBase(const PlayerBase &) = delete;
    PlayerBase &operator=(const PlayerBase &) = delete;

    /// Opens a stream in the source's present format and starts it; nothing when it runs already.
    virtual void start() = 0;
    /// With abort, buffered sound is dropped. Returns within about 2 s even when the device is gone.
    virtual void stop(bool abort) = 0;
    /// Whether the stream runs; false when its device is lost. With `lock` under the player's lock.
    virtual bool isPlaying(bool lock) = 0;

    /// Not owned. Null plays silence.
    void setSource(PlayerSource *source) { m_source = source; }
    PlayerSource *source() const { return m_source; }
    /// Takes the player's lock.
    void setPlayerListener(PlayerListener *listener);
    /// Waits until the output has ended. When the time limit (-1: none) passes or the device is lost, the stream
    /// is aborted; false then.
    bool waitUntilStopped(int timeLimitMs = -1);

    /// Whether the sound goes on: false when the source's last sample has been heard, and after a start that
    /// failed. Set it before a start.
    void setMoreData(bool more) { m_moreData = more; }
    bool hasMoreData() const { return m_moreData; }
    /// Any thread.
    void setEndReason(int reason) { m_endReason = reason; }
    int endReason() const { return m_endReason; }

    int playerNumber() const { return m_playerNumber; }
    /// Late blocks and loss of the device, for the GUI tick.
    StreamHealth &health() { return m_health; }

    /// How long a stop may take before it becomes an abort.
    static constexpr int kStopLimitMs = 2000;

protected:
    DeviceOptionsManagerBase &m_deviceOptions;
    QMutex *m_lock;
    int m_playerNumber;
    int m_outputChoice;
    std::atomic<PlayerSource *> m_source{nullptr};
    PlayerListener *m_listener = nullptr;
    std::atomic<bool> m_moreData{true};
    std::atomic<int> m_endReason{kEndedByItself};
    StreamHealth m_health;
};
