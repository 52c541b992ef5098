#include "audio/WavePlayerAdapter.h"

#include "audio/PlayerBase.h"
#include "signal/VectorMath.h"

#include <QMutex>

namespace
{
constexpr int kDefaultLatencyMs = 250;
} // namespace

std::atomic<bool> WavePlayerAdapter::glideRetuning{false};

WavePlayerAdapter::WavePlayerAdapter(PlayerBase *player, QMutex *lock, int sampleRate)
    : m_format(1, sampleRate, 32)
    , m_latencyMs(kDefaultLatencyMs)
    , m_synthesizer(sampleRate, false)
    , m_player(player)
    , m_lock(lock)
{
    glideRetuning = false;
    m_player->setSource(this);
}

WavePlayerAdapter::~WavePlayerAdapter()
{
    m_player->stop(true);
    if (m_player->source() == this)
        m_player->setSource(nullptr);
}

void WavePlayerAdapter::configure(int sampleRate, int latencyMs, int channels)
{
    bool changed = false;
    {
        const QMutexLocker locker(m_lock);
        changed = m_synthesizer.configure(sampleRate, channels > 1);
        changed |= latencyMs != m_latencyMs;
        m_format = WaveFormat(channels > 1 ? 2 : 1, sampleRate, 32);
        m_latencyMs = latencyMs;
    }
    if (changed)
        m_player->stop(true);
}

void WavePlayerAdapter::setVolume(float volume)
{
    const QMutexLocker locker(m_lock);
    m_volume = volume;
}

bool WavePlayerAdapter::readFrames(float *buffer, int sampleCount)
{
    m_synthesizer.render(buffer, sampleCount / m_format.channels);
    if (m_volume < 1.0f)
        vectormath::multiply(buffer, buffer, sampleCount, m_volume);
    return true;
}

void WavePlayerAdapter::startPlayer()
{
    bool sounds = false;
    {
        const QMutexLocker locker(m_lock);
        sounds = m_synthesizer.hasVoices();
    }
    if (sounds) {
        m_player->setMoreData(true);
        m_player->start();
    }
}

void WavePlayerAdapter::setTones(const ToneGroup &group)
{
    {
        const QMutexLocker locker(m_lock);
        m_synthesizer.setTones(group, glideRetuning);
    }
    startPlayer();
}

void WavePlayerAdapter::stopAllTones(bool now)
{
    {
        const QMutexLocker locker(m_lock);
        if (now)
            m_synthesizer.dropAll();
        else
            m_synthesizer.releaseAll();
    }
    if (now)
        m_player->stop(true);
}

void WavePlayerAdapter::retriggerTone(const Tone &tone)
{
    const QMutexLocker locker(m_lock);
    m_synthesizer.retriggerTone(tone);
}
