#pragma once

#include "synthesis/SoundGenerator.h"

#include <cstdint>
#include <memory>
#include <vector>

/// One repetition of a tone that goes on for ever.
struct LoopedSound {
    int loopLength() const { return static_cast<int>(samples.size()) - fadeLength; }

    std::vector<float> samples;
    int fadeLength = 0; ///< the end of the samples fades into the next repetition
    int sampleRate = 0;
    SoundStart start;
    ResonatorBank endResonators; ///< at the end of the loop
    PitchTrack pitch;

    // Where the sound takes over from the one before; a repetition does so at the loop's end.
    bool isRepetition = false;
    std::int64_t entryTime = 0; ///< on the loop's clock
    int entryFrame = 0;
};

/// Plays repetitions of a sound without a gap. A changed sound takes over in the middle, with a short crossfade.
/// All calls need the lock of the player. The renderer keeps a reference to every sound for as long as it is used here:
/// nothing is freed on the audio thread.
class SoundLoop
{
public:
    using Sound = std::shared_ptr<const LoopedSound>;

    /// The sound to play next, in place of one that still waits.
    void offer(Sound sound) { m_waiting = std::move(sound); }
    void clear() { *this = SoundLoop(); }

    const Sound &current() const { return m_current; }
    bool hasWaiting() const { return m_waiting != nullptr; }
    int position() const { return m_position; }
    /// Frames played.
    std::int64_t clock() const { return m_clock; }

    /// Audio thread. True when a waiting sound was taken.
    bool read(float *buffer, int count);

private:
    void change(Sound sound, int frame);
    bool isFading() const { return m_fadedFrames < m_fadeLength; }
    void mixFading(float *buffer, int count);
    /// Frames until a waiting sound wants to enter.
    int framesUntilEntry() const;

    Sound m_current;
    Sound m_waiting;
    Sound m_fading;
    int m_position = 0;
    int m_fadingPosition = 0;
    int m_fadedFrames = 0;
    int m_fadeLength = 0;
    std::int64_t m_clock = 0;
};
