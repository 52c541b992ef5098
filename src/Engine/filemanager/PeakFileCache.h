#pragma once

#include "media/FileConverterCache.h"

class WaveformEnvelope;

/// Waveform envelopes of opened files, kept between sessions so that a file need not be read through again.
class PeakFileCache : public FileConverterCache
{
public:
    explicit PeakFileCache(const Options::SorvaneGraphOptions *options = nullptr, const QString &indexPath = {});

    /// Fills the envelope of an open document from the cache, or from the sound. False when cancelled.
    bool loadOrCompute(const QString &soundPath, WaveformEnvelope &envelope, WaveViewLoadListener *listener);
};
