#pragma once

#include "analysis/RangeModel.h"
#include "ranges/LinearMapping.h"

#include <optional>
#include <vector>

class WaveformEnvelope;
class WaveViewModelInput;

/// What one waveform display paints: statistics of the frames under each pixel column, kept in a ring that scrolls
/// with the view, or the samples themselves when few frames fall on a pixel. GUI thread only.
class WaveViewModelOutput : public RangeModel
{
public:
    struct Pixel {
        float maximum = 0;
        float minimum = 0;
        float rms = 0;
        float peakDb = 0; ///< -150 to 0
        int firstFrame = -1;
        int endFrame = -1;
    };

    /// The envelope is not owned.
    explicit WaveViewModelOutput(const WaveformEnvelope *envelope);

    /// Lays the display out and works out what has to be computed. While recording, the frames recorded so far.
    void update(const WaveViewModelInput &input, std::optional<int> recordedFrames = std::nullopt);
    /// Computes it; the views call this before they paint.
    void updatePendingRanges();
    void invalidateAll();

    /// The record of a pixel column of `range`.
    const Pixel &pixel(int column) const { return pixels[slot(column)]; }
    const WaveformEnvelope *envelope() const { return m_envelope; }

    int pixelCount = 1;
    bool spectrogramShown = false;
    bool margins = false;
    /// More than 12 frames fall on a pixel: `pixels` holds the picture, else `samples`.
    bool blockMode = true;
    std::vector<Pixel> pixels;
    std::vector<float> samples;
    double framesPerPixel = 1.0;
    /// Pixel columns that have sound.
    FrameRange visibleData;
    /// Frames to pixels.
    LinearMapping mapping;

private:
    std::size_t slot(int column) const;
    void fillFromSamples(const FrameRange &columns, int frames);
    void fillFromEnvelope(const FrameRange &columns, int frames);

    const WaveformEnvelope *m_envelope;
    std::vector<float> m_buffer;
};
