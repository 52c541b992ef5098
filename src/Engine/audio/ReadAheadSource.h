#pragma once

#include "audio/PlaybackDataSource.h"

#include <array>
#include <atomic>
#include <condition_variable>
#include <mutex>
#include <thread>
#include <vector>

/// Stands between a document and the output callback: a thread of its own reads the sound ahead into memory, so
/// that no disk, edit or analysis can make the playback stop. Positions, fades and loops stay exact, because the
/// fade controller plays this source in place of the document.
///
/// The reader keeps about five seconds from the playing position on, and the beginnings of the places where
/// playback may jump to: the start of a loop, the start of the sound and the target of a seek. What is not there in
/// time sounds as silence and is counted.
///
/// For a change of document during playback, fill a second object and let the controller switch to it.
class ReadAheadSource : public PlaybackDataSource
{
public:
    ~ReadAheadSource() override;

    /// GUI thread. Reads this source from now on (null: none) and forgets all sound; channels is the count of the
    /// playback format. The previous source is not touched any more on return: detach before edits and before
    /// the document goes. Not while the callback plays this object.
    void setSource(PlaybackDataSource *source, int channels);
    /// GUI thread. Loads the sound at a frame before playback starts or jumps there. False when the time limit
    /// passed before that.
    bool prepare(int frame, int timeLimitMs = 500);
    /// Where playback goes on after the end of the range; -1: nowhere. After the end of the sound it is frame 0.
    void setLoopStart(int frame);
    /// The sound changed, as by a filter: the old one plays until the new one has been read.
    void refresh();
    /// Frames that were not there in time since the last call.
    int takeMissedFrames() { return m_missedFrames.exchange(0, std::memory_order_relaxed); }

    /// Audio thread, or any other one that holds the player's lock. Neither locks nor allocates.
    bool readPlaybackFrames(float *buffer, int sampleCount, int &position) override;
    void applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp) override;

    int getNumFrames() const override { return m_length; }
    int getNumChannels() const override { return m_channels; }
    /// The document's own frames, for callers that are not in a hurry.
    void readFrames(float *output, int startFrame, int frameCount, bool oneValuePerFrame, bool otherChannel) override;

private:
    static constexpr int kBlockFrames = 4096;
    static constexpr int kBlocksAhead = 64;
    static constexpr int kBlocksAtTarget = 16;
    /// Room for all wanted blocks, the one that plays and a fresh copy of it.
    static constexpr int kBlockCount = kBlocksAhead + 3 * kBlocksAtTarget + 4;

    enum BlockState { kEmpty, kFilling, kReady, kReading };

    struct Block {
        std::atomic<int> state{kEmpty};
        /// Number of the block in the document; belongs to whoever moved the state away from ready.
        std::atomic<int> index{-1};
        std::atomic<int> generation{0};
        std::vector<float> samples;
    };

    class CallerLock;

    void run();
    int nextWantedBlock() const;
    bool isLoaded(int index) const;
    bool isWanted(int index) const;
    Block *takeSpareBlock();
    void load(int index);
    bool copyFrames(float *buffer, int index, int offset, int frameCount);

    std::array<Block, kBlockCount> m_blocks;
    std::atomic<int> m_playFrame{-1};
    std::atomic<int> m_targetFrame{-1};
    std::atomic<int> m_loopFrame{-1};
    std::atomic<int> m_generation{0};
    std::atomic<int> m_length{0};
    std::atomic<int> m_channels{1};
    std::atomic<int> m_missedFrames{0};

    /// Guards the source; the reading thread holds it while it reads a block.
    std::mutex m_mutex;
    std::condition_variable m_wake;
    std::condition_variable m_loaded;
    /// Threads that want the mutex: the reading thread lets them in after every block.
    std::atomic<int> m_waitingCallers{0};
    PlaybackDataSource *m_source = nullptr;
    bool m_quit = false;
    std::thread m_thread;
};
