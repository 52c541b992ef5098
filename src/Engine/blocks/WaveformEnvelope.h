#pragma once

#include "ranges/FrameRange.h"

#include <array>
#include <string>
#include <vector>

class WaveViewLoadListener;
class WaveViewModelDataSource;

/// What a waveform display needs of a document's sound at any zoom: largest and smallest value and root mean square
/// of blocks of 256 to 65536 frames, one value for each frame. Frames after the last whole block are not in it.
///
/// Kept current by the edit commands, after the source has changed, and by recording. GUI thread only.
class WaveformEnvelope
{
public:
    static constexpr int kLevels = 5;
    static constexpr std::array<int, kLevels> kBlockSizes{256, 1024, 4096, 16384, 65536};

    struct Level {
        std::vector<float> maxima;
        std::vector<float> minima;
        std::vector<float> rms;

        int count() const { return static_cast<int>(maxima.size()); }
        void resize(int blocks)
        {
            for (std::vector<float> *values : {&maxima, &minima, &rms})
                values->resize(static_cast<std::size_t>(blocks));
        }
    };

    /// The source is not owned.
    explicit WaveformEnvelope(WaveViewModelDataSource *source);

    void clear();
    /// Reads the whole sound. False when the listener (may be null) reported a cancel; the envelope is then empty.
    bool rebuild(WaveViewLoadListener *progress);

    /// The peak file: the whole envelope in the machine's byte order. Reading answers false, and leaves the envelope
    /// alone, unless the file is whole and belongs to a sound of the source's length.
    bool readFile(const std::string &path);
    /// The file is replaced only when everything could be written.
    bool writeFile(const std::string &path) const;

    // These answer false when the listener (may be null) reported a cancel; the envelope is then of no use.

    /// Frames before the removal.
    bool onFramesRemoved(const FrameRange &removed, WaveViewLoadListener *progress = nullptr);
    bool onFramesInserted(const FrameRange &inserted, WaveViewLoadListener *progress = nullptr);
    bool onFramesReplaced(const FrameRange &replaced, int newFrames, WaveViewLoadListener *progress = nullptr);
    bool onFramesModified(const FrameRange &modified, WaveViewLoadListener *progress = nullptr);
    /// Only these frames, counted as before the crop, are left.
    bool onFramesCropped(const FrameRange &kept, WaveViewLoadListener *progress = nullptr);

    /// Adds recorded sound at the end, one value for each frame.
    void appendSamples(const float *samples, int count);

    /// Exact largest absolute value of a range, over all channels. Reads sound. Negative when the listener (may be
    /// null) reported a cancel.
    float getPeakAmplitude(const FrameRange &range, WaveViewLoadListener *progress = nullptr) const;
    /// The same from whole blocks, for the level meter; false when the range holds none.
    bool getBlockPeak(const FrameRange &range, float &peak) const;
    /// One value for each frame.
    void readSamples(const FrameRange &range, std::vector<float> &samples) const;

    int frameCount() const { return m_frameCount; }
    /// Largest absolute value of all blocks; 1 while there is none.
    float peakAmplitude() const { return m_peakAmplitude; }
    /// The same in dB, -150 for silence.
    float peakDb() const;
    const Level &level(int index) const { return m_levels[static_cast<std::size_t>(index)]; }

private:
    /// A block that grows while recording.
    struct Accumulator {
        float maximum = 0;
        float minimum = 0;
        double squares = 0;
        int count = 0;

        void add(const float *samples, int frames);
        void add(const Accumulator &other);
    };

    /// Blocks of the first level from the source; false when cancelled.
    bool computeBlocks(int first, int end, WaveViewLoadListener *progress = nullptr);
    /// Brings all coarser levels and the peak up to date behind a block of the first level.
    void buildLevels(int firstBlock);
    /// The blocks in progress, from the end of the sound as it is in the envelope.
    void startAccumulators();

    WaveViewModelDataSource *m_source;
    int m_frameCount = 0;
    float m_peakAmplitude = 1.0f;
    std::array<Level, kLevels> m_levels;
    std::array<Accumulator, kLevels> m_accumulators;
    bool m_accumulating = false;
};
