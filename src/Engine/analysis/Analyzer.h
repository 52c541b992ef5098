#pragma once

#include <mutex>

class BinColumnMap;

/// Turns one buffer of mono samples into one column of a frequency view.
/// Whoever calls an analyzer, or sets it up again, holds its mutex meanwhile: the windows of a document share it.
class Analyzer
{
public:
    Analyzer() = default;
    Analyzer(const Analyzer &) = delete;
    Analyzer &operator=(const Analyzer &) = delete;
    virtual ~Analyzer() = default;

    /// Samples that analyzeColumn reads before the buffer, and as many after it.
    virtual int margin() const { return 0; }
    /// Writes one value per sample position of the map. pitch may be null; it receives Hz, 0 when there is none.
    virtual void analyzeColumn(const float *samples, float *column, const BinColumnMap &map, double *pitch,
                               float previousPitch);
    /// The level shown by column value 1, and the span down to value 0, both in dB.
    virtual void setColorMapRange(double topDb, double rangeDb);

    std::mutex mutex;
};
