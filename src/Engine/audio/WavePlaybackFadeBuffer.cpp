#include "audio/WavePlaybackFadeBuffer.h"

#include "audio/PlaybackControllerListener.h"

#include <algorithm>

WavePlaybackFadeBuffer::WavePlaybackFadeBuffer(PlaybackControllerListener *listener)
    : m_listener(listener)
{
}

float *WavePlaybackFadeBuffer::prepare(int sampleCount)
{
    m_delivered = 0;
    m_samples.assign(static_cast<std::size_t>(std::max(0, sampleCount)), 0.0f);
    return m_samples.data();
}

bool WavePlaybackFadeBuffer::render(float *buffer, int sampleCount, int)
{
    const int left = static_cast<int>(m_samples.size()) - m_delivered;
    const int count = std::min(sampleCount, left);
    float *rest = std::copy_n(m_samples.data() + m_delivered, count, buffer);
    std::fill(rest, buffer + sampleCount, 0.0f);
    m_delivered += count;
    return count < left;
}

void WavePlaybackFadeBuffer::onStreamFinished(int reason)
{
    m_listener->onOutputStopped(reason);
}
