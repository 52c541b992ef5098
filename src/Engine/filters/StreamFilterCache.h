#pragma once

#include "audio/FadeRampBuffer.h"
#include "audio/PlaybackDataSource.h"
#include "ranges/FrameRange.h"

#include <QMutex>

#include <atomic>
#include <vector>

class FrequencyFilterData;
class SpectralFilter;

/// A document's sound behind its frequency filters, for playback and analysis. The stretch filtered last is kept, so
/// that small reads in a row and overlapping ones cost little.
///
/// Any thread may read. Lock order: the engine's playback lock, this lock, the sound-file model's lock.
/// Reading allocates nothing.
class StreamFilterCache : public PlaybackDataSource
{
public:
    enum Channels {
        kAsHeard,    ///< one channel when the document shows only one of its two
        kAllChannels ///< for edits, which change every channel
    };

    /// Source and filter are not owned: delete the cache first. The capacity is the number of filtered frames kept.
    StreamFilterCache(PlaybackDataSource *source, SpectralFilter *filter, int capacity, Channels channels = kAsHeard);

    int getNumFrames() const override;
    /// Whole half blocks of the filter, one less than there are.
    int mapRange(int frameCount) const override;
    int getNumChannels() const override { return isStereo() ? 2 : 1; }
    void readFrames(float *output, int startFrame, int frameCount, bool oneValuePerFrame,
                    bool otherChannel = false) override;
    int getSampleRate() const override { return m_source->getSampleRate(); }
    bool readPlaybackFrames(float *buffer, int sampleCount, int &position) override;
    void applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp) override;
    /// Frames outside the range and its fades pass unfiltered; an empty range filters everything.
    bool setRange(const FrameRange &range) override;

    void setFilters(const FrequencyFilterData &data, const FrameRange &range);
    /// After every change of the sound.
    void invalidate();
    /// Frames before and behind the range in which unfiltered and filtered sound fade into each other.
    void setFadeLength(int frames);
    /// While on, the length is that of mapRange. Off while playing, so that the last frames sound too.
    void setAlignedLength(bool on) { m_alignedLength = on; }

private:
    /// A filtered stretch, and what is needed to go on behind its end.
    struct Window {
        Window(int channelCount, int halfBlock, int capacity);

        const int channels;
        FrameRange range;
        std::vector<float> samples;
        /// For each channel the last half block of input, and the overlap of the last block.
        std::vector<float> input[2];
        std::vector<float> overlap[2];
    };

    bool isStereo() const;
    void dropWindows() { m_mono.range = m_stereo.range = {}; }
    void readFiltered(Window &window, float *output, int start, int end);
    /// Mixes the filtered sound into the unfiltered frames of a range, as far as the fade that begins there reaches.
    void crossfade(Window &window, float *output, const FrameRange &range, int fadeStart);
    void beginAt(Window &window, int start);
    void extend(Window &window);
    void filterHalfBlock(Window &window, int nextStart);
    void readHalfBlock(const Window &window, int start, std::vector<float> (&halves)[2]);

    PlaybackDataSource *m_source;
    SpectralFilter *m_filter;
    const Channels m_channels;
    QMutex m_mutex;
    const int m_halfBlock;
    const int m_capacity;
    Window m_mono;
    Window m_stereo;
    std::vector<float> m_frames;
    std::vector<float> m_next[2];
    FrameRange m_filterRange;
    FadeRampBuffer m_fade;
    std::vector<float> m_faded;
    std::atomic<bool> m_alignedLength{true};
};
