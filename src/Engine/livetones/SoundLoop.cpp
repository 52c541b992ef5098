/*
 * Mixes looped sounds into the output block by block. A sound offered by the renderer waits in
 * m_waiting until read() reaches its entry or the end of the loop; change() then makes it current
 * and moves the old one to m_fading, where it stays until the crossfade is over. m_clock counts
 * the frames played and is the time scale for entries.
 */
#include "livetones/SoundLoop.h"

#include <algorithm>
#include <limits>
#include <utility>

int SoundLoop::framesUntilEntry() const
{
    // A repetition has no entry time of its own; it waits for the end of the loop.
    if (!m_waiting || m_waiting->isRepetition)
        return std::numeric_limits<int>::max();
    return static_cast<int>(std::clamp<std::int64_t>(m_waiting->entryTime - m_clock, 0, 1 << 30));
}

void SoundLoop::change(Sound sound, int frame)
{
    m_fadeLength = sound->fadeLength;
    // The fade must not outlast the old sound's samples: one of 1000 samples at frame 900 has 100
    // left, so a fade of 200 is cut to 100.
    if (m_current)
        m_fadeLength = std::clamp(static_cast<int>(m_current->samples.size()) - m_position, 1, m_fadeLength);
    m_fading = std::exchange(m_current, std::move(sound));
    m_fadingPosition = std::exchange(m_position, frame);
    m_fadedFrames = 0;
}

bool SoundLoop::read(float *buffer, int count)
{
    bool taken = false;
    while (count > 0) {
        const bool atEnd = m_current && m_position >= m_current->loopLength();
        // In the middle of a loop a change waits for the running crossfade, since only one old
        // sound can fade. Out of silence a waiting sound starts at once.
        const bool canChange = !isFading() && (!m_current || framesUntilEntry() == 0);
        if (m_waiting && (atEnd || canChange)) {
            // A sound that comes late enters where it would be by now.
            const std::int64_t late =
                m_waiting->isRepetition ? 0 : std::max<std::int64_t>(0, m_clock - m_waiting->entryTime);
            // With entry time 1000, entry frame 50 and the clock at 1300, the sound enters at
            // frame 350.
            const std::int64_t frame = m_waiting->entryFrame + late;
            // The whole fade has to fit in before the new sound's own loop end; otherwise it
            // starts from frame 0.
            const bool fits = frame + m_waiting->fadeLength <= m_waiting->loopLength();
            change(std::exchange(m_waiting, nullptr), fits ? static_cast<int>(frame) : 0);
            taken = true;
        } else if (atEnd) {
            // Nothing new has come, so the sound fades from its tail into its own beginning.
            change(m_current, 0);
        }
        // The clock stands still during this silence.
        if (!m_current) {
            std::fill_n(buffer, count, 0.0f);
            return taken;
        }

        // A piece ends at the loop's end, at the next entry or at the end of the fade, whichever
        // comes first, so that the choices above are made on the exact frame.
        int frames = std::min(count, m_current->loopLength() - m_position);
        if (!isFading())
            frames = std::min(frames, std::max(1, framesUntilEntry()));
        else
            frames = std::min(frames, m_fadeLength - m_fadedFrames);
        std::copy_n(m_current->samples.data() + m_position, frames, buffer);
        if (isFading())
            mixFading(buffer, frames);
        m_position += frames;
        m_clock += frames;
        buffer += frames;
        count -= frames;
    }
    return taken;
}

void SoundLoop::mixFading(float *buffer, int count)
{
    // The first sound of all comes out of silence.
    const float *const old = m_fading ? m_fading->samples.data() + m_fadingPosition : nullptr;
    for (int i = 0; i < count; ++i) {
        // Taken at the middle of each frame: a fade of 4 frames has the progress 0.125, 0.375,
        // 0.625 and 0.875. The two gains add up to 1.
        const float progress = (static_cast<float>(m_fadedFrames + i) + 0.5f) / static_cast<float>(m_fadeLength);
        const float gain = progress * progress * (3 - 2 * progress);
        buffer[i] = gain * buffer[i] + (old ? (1 - gain) * old[i] : 0.0f);
    }
    m_fadingPosition += count;
    m_fadedFrames += count;
    if (!isFading())
        m_fading.reset();
}
