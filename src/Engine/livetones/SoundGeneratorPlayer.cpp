/*
 * Plays the sound of the settings through a loop that is shared with a generator thread under the
 * player's lock. Settings go to that thread, and the audio side reads from m_loop and wakes the
 * thread whenever the loop has moved on to a new sound.
 */
#include "livetones/SoundGeneratorPlayer.h"

#include "system/UserNotice.h"

#include <QCoreApplication>
#include <QMutexLocker>

namespace
{
void tellTooLong()
{
    notifyUser(QCoreApplication::translate("AppEngine", "Only sounds of up to %1 minutes can be played live.")
                   .arg(SoundGeneratorPlayer::kLongestSeconds / 60));
}
} // namespace

SoundGeneratorPlayer::SoundGeneratorPlayer(DeviceOptionsManager &deviceOptions,
                                           const Options::ToneGeneratorOptions &settings)
    : LivePlayer(deviceOptions)
    , m_settings(settings)
    , m_thread(m_loop, lock())
{
}

void SoundGeneratorPlayer::applySettings()
{
    // Nothing is lost without a sound: m_settings is a reference, and startPlayback() reads it
    // then.
    if (!isSounding())
        return;
    // The duration may have grown since the start, so the limit is tested again here.
    if (isTooLong()) {
        stopPlayback();
        tellTooLong();
        return;
    }
    m_thread.applySettings(m_settings, sampleRate());
}

void SoundGeneratorPlayer::startPlayback(int, int fadeMs, const std::vector<ResonanceFilter> &, float volume)
{
    // A duration that is not a number is refused too, because isTooLong() negates the comparison.
    if (isTooLong()) {
        tellTooLong();
        return;
    }
    startOutput(fadeMs, volume);
    m_thread.applySettings(m_settings, sampleRate());
}

void SoundGeneratorPlayer::stopPlayback()
{
    m_thread.pause();
    LivePlayer::stopPlayback();
}

void SoundGeneratorPlayer::renderSound(float *buffer, int count)
{
    // True means that the waiting place in the loop is free again, so the thread can get on with
    // the next sound.
    if (m_loop.read(buffer, count))
        m_thread.wake();
}

void SoundGeneratorPlayer::endSound()
{
    m_thread.pause();
    {
        const QMutexLocker locker(&lock());
        m_loop.clear();
    }
    // Frees what the loop has left.
    m_thread.wake();
}
