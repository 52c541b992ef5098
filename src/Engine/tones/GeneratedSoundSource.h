#pragma once

#include <vector>

class WaveViewLoadListener;

/// Renders the sound of the tone generator block by block, one value for each frame. GUI thread.
class GeneratedSoundSource
{
public:
    virtual ~GeneratedSoundSource() = default;

    /// Replaces the samples by the next block, which is empty at the end of the sound or after a cancel. The listener
    /// may be null.
    virtual void renderBlock(std::vector<float> &samples, WaveViewLoadListener *progress) = 0;
    /// Factor that brings the whole sound to its level, known after the last block. 1 when the blocks have it already.
    virtual float normalizationGain() const = 0;
};
