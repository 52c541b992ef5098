#include "livetones/LivePlayer.h"

#include "audio/AudioFactories.h"
#include "audio/PlayerBase.h"
#include "foundation/Rounding.h"

#include <QMutexLocker>

namespace
{
constexpr int kPlayerNumber = 5;
constexpr int kOutputDevice = 0;
constexpr int kFramesPerBuffer = 512;
constexpr int kDefaultRate = 44100;
constexpr int kDefaultLatencyMs = 100;
} // namespace

LivePlayer::LivePlayer(DeviceOptionsManager &deviceOptions)
    : m_output(createPlayer(deviceOptions, &m_lock, kPlayerNumber, kOutputDevice))
{
    m_controller.setSourceFormat(WaveFormat(1, kDefaultRate, 32), kDefaultLatencyMs, kFramesPerBuffer);
    m_controller.setSource(this);
    m_output->setSource(&m_controller);
}

LivePlayer::~LivePlayer() = default;

void LivePlayer::closeOutput()
{
    m_output->setEndReason(PlayerBase::kStoppedByEngine);
    m_output->stop(true);
    m_output->setSource(nullptr);
}

void LivePlayer::setOutputFormat(int newRate, int latencyMs)
{
    if (newRate == sampleRate() && latencyMs == m_controller.getLatencyMs())
        return;
    m_output->stop(true);
    m_controller.setSourceFormat(WaveFormat(1, newRate, 32), latencyMs, kFramesPerBuffer);
}

void LivePlayer::setVolume(float volume)
{
    const QMutexLocker locker(&m_lock);
    m_wantedVolume = volume;
}

bool LivePlayer::isStreamOpen()
{
    return m_output->isPlaying(true);
}

bool LivePlayer::isStarted()
{
    const QMutexLocker locker(&m_lock);
    return m_controller.isEnabled() && (!m_ending || m_goesOn);
}

void LivePlayer::startOutput(int fadeMs, float volume)
{
    const bool open = isStreamOpen();
    {
        const QMutexLocker locker(&m_lock);
        m_wantedVolume = volume;
        if (open && m_controller.isEnabled()) {
            if (m_ending && !m_goesOn) {
                m_goesOn = true;
                m_controller.seekTo(0, -1);
            }
            return;
        }
        m_ending = m_goesOn = false;
        m_volume = volume;
        m_controller.setFadeLength(roundHalfUp(sampleRate() * fadeMs / 1000.0));
        m_controller.setTotalFrames(getNumFrames());
        m_controller.start(true);
        beginSound();
    }
    m_output->start();
}

void LivePlayer::stopPlayback()
{
    const QMutexLocker locker(&m_lock);
    if (!m_controller.isEnabled())
        return;
    m_ending = true;
    m_goesOn = false;
    m_controller.queueStopFade();
}

void LivePlayer::onOutputStopped(int)
{
    if (m_goesOn)
        m_controller.enable();
    m_ending = m_goesOn = false;
}

bool LivePlayer::readPlaybackFrames(float *buffer, int sampleCount, int &)
{
    // The position stays at 0: the sound has no end.
    renderSound(buffer, sampleCount);
    const float step = (m_wantedVolume - m_volume) / static_cast<float>(std::max(sampleCount, 1));
    for (int i = 0; i < sampleCount; ++i)
        buffer[i] *= m_volume + static_cast<float>(i + 1) * step;
    m_volume = m_wantedVolume;
    return true;
}

void LivePlayer::applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp)
{
    ramp.apply(output, frameCount, rampFrame, 1);
}
