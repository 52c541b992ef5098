/*
 * Loads a sound file into memory as floats and hands it out block by block to a player that pulls
 * it. open() fills samples and format, start() sets the player going, and readFrames() moves the
 * position on until the samples run out. play() adds a wait for the end.
 */
#include "soundfile/SoundFilePlayer.h"

#include "audio/AudioFactories.h"
#include "audio/PlayerBase.h"
#include "soundfile/SoundFile.h"

#include <algorithm>

namespace
{
constexpr int kPlayerNumber = 4;
/// Longest sound in seconds: it is held in memory.
constexpr int kMaxSeconds = 600;
} // namespace

SoundFilePlayer::SoundFilePlayer(DeviceOptionsManager &options, const QString &path)
    : m_player(createPlayer(options, &m_lock, kPlayerNumber, 0))
{
    m_player->setSource(this);
    if (!path.isEmpty())
        open(path);
}

// PlayerBase must be complete here. m_player is declared last and so destroyed first, while the
// samples and the lock given to it still exist.
SoundFilePlayer::~SoundFilePlayer() = default;

bool SoundFilePlayer::open(const QString &path)
{
    m_samples.clear();
    m_position = 0;
    SoundFile file;
    if (!file.open(path, SoundFile::Mode::Read))
        return false;
    const int channels = file.info.channels;
    // At 48000 Hz at most 600 * 48000 = 28,800,000 frames are kept; the rest is left out.
    const int frames = static_cast<int>(std::min<sf_count_t>(file.info.frames, kMaxSeconds * file.info.samplerate));
    m_samples.resize(static_cast<std::size_t>(frames) * static_cast<std::size_t>(channels));
    const int read = file.readf_float(m_samples.data(), frames);
    // Fewer frames may arrive than the header names; the unread rest would play as silence.
    m_samples.resize(static_cast<std::size_t>(read) * static_cast<std::size_t>(channels));
    m_format = WaveFormat(channels, file.info.samplerate, 32);
    return true;
}

void SoundFilePlayer::play()
{
    if (m_samples.empty())
        return;
    start();
    const std::size_t samplesPerSecond = static_cast<std::size_t>(m_format.sampleRate * m_format.channels);
    const int lengthMs = static_cast<int>(m_samples.size() * 1000 / samplesPerSecond);
    m_player->waitUntilStopped(lengthMs + PlayerBase::kStopLimitMs);
}

void SoundFilePlayer::start()
{
    if (!m_samples.empty())
        m_player->start();
}

bool SoundFilePlayer::isPlaying() const
{
    return m_player->isPlaying(true);
}

// With 1000 samples left and 1024 wanted, it copies 1000, adds 24 zeros and answers false.
bool SoundFilePlayer::readFrames(float *buffer, int sampleCount)
{
    const std::size_t wanted = static_cast<std::size_t>(sampleCount);
    const std::size_t count = std::min(wanted, m_samples.size() - m_position);
    const float *start = m_samples.data() + m_position;
    std::fill(std::copy(start, start + count, buffer), buffer + wanted, 0.0f);
    m_position += count;
    return count == wanted;
}
