/*
 * Holds what players share whatever their output library, and builds a blocking wait on the
 * virtual isPlaying() and stop().
 */
#include "audio/PlayerBase.h"

#include <QElapsedTimer>
#include <QMutex>
#include <QThread>

PlayerBase::PlayerBase(DeviceOptionsManagerBase &deviceOptions, QMutex *lock, int playerNumber, int outputChoice)
    : m_deviceOptions(deviceOptions)
    , m_lock(lock)
    , m_playerNumber(playerNumber)
    , m_outputChoice(outputChoice)
{
}

void PlayerBase::setPlayerListener(PlayerListener *listener)
{
    const QMutexLocker locker(m_lock);
    m_listener = listener;
}

bool PlayerBase::waitUntilStopped(int timeLimitMs)
{
    constexpr unsigned long kPollMs = 10;
    QElapsedTimer timer;
    timer.start();
    while (isPlaying(true)) {
        // A limit of 0 aborts on the first pass if the stream still plays.
        if (timeLimitMs >= 0 && timer.elapsed() >= timeLimitMs) {
            stop(true);
            return false;
        }
        QThread::msleep(kPollMs);
    }
    // isPlaying() is also false for a lost device, so the loop's end alone does not prove that the
    // sound was played out.
    if (m_health.isDeviceLost()) {
        stop(true);
        return false;
    }
    return true;
}
