#include "livetones/FormantPlayer.h"

#include <QMutexLocker>

#include <algorithm>
#include <cmath>

namespace
{
constexpr double kLoudest = 0.98;
} // namespace

FormantPlayer::FormantPlayer(DeviceOptionsManager &deviceOptions)
    : LivePlayer(deviceOptions)
{
}

void FormantPlayer::setSourceSignal(double frequency, double duty, double amplitude)
{
    const QMutexLocker locker(&lock());
    m_signal.setWave(frequency, duty, amplitude);
}

void FormantPlayer::setFormants(const std::vector<ResonanceFilter> &filters)
{
    const QMutexLocker locker(&lock());
    m_resonators.setFormants(filters);
}

void FormantPlayer::startPlayback(int, int fadeMs, const std::vector<ResonanceFilter> &filters, float volume)
{
    m_filters = filters;
    setFormants(filters);
    startOutput(fadeMs, volume);
}

void FormantPlayer::setRelease(bool release)
{
    if (release)
        stopPlayback();
}

void FormantPlayer::beginSound()
{
    m_signal.setSampleRate(sampleRate());
    m_signal.restart();
    m_resonators = ResonatorBank(sampleRate());
    m_resonators.setFormants(m_filters);
    m_resonators.skipGlide();
    m_peak = 0;
    m_played = kPieceLength;
    renderPiece();
}

void FormantPlayer::renderPiece()
{
    m_signal.render(m_nextPiece.data(), kPieceLength);
    m_resonators.filter(m_nextPiece.data(), kPieceLength);
    // Once too loud, the rest of the sound is scaled by the same factor.
    for (const double sample : m_nextPiece)
        m_peak = std::max(m_peak, std::abs(sample));
    m_nextGain = m_peak > kLoudest ? kLoudest / m_peak : 1;
}

void FormantPlayer::renderSound(float *buffer, int count)
{
    for (int i = 0; i < count; ++i) {
        if (m_played == kPieceLength) {
            m_piece = m_nextPiece;
            m_gain = m_nextGain;
            m_played = 0;
            renderPiece();
        }
        const double gain = m_gain + (m_nextGain - m_gain) * m_played / kPieceLength;
        buffer[i] = static_cast<float>(gain * m_piece[static_cast<std::size_t>(m_played++)]);
    }
}
