#pragma once

#include "pitch/PitchCurve.h"
#include "ranges/FrameRange.h"
#include "signal/BinColumnMap.h"

#include <cstddef>
#include <vector>

struct FreqViewLayout;

/// Neighbouring columns in one piece of memory.
struct ColumnChunk {
    const float *columnData(int column) const { return data.data() + slotOf(column); }
    float *columnData(int column) { return data.data() + slotOf(column); }

    int first = 0; ///< columns [first, end)
    int end = 0;
    int offset = 0; ///< storage slot of column `first`
    int samplesPerColumn = 0;
    std::vector<float> data;

private:
    std::size_t slotOf(int column) const
    {
        return static_cast<std::size_t>(column - first + offset) * static_cast<std::size_t>(samplesPerColumn);
    }
};

/// New spectrogram columns on their way to the painter, and what the painter must know to place them.
/// Memory is reused from update to update.
class SpectrogramColumnSet
{
public:
    void layOut(const FreqViewLayout &layout, int generation);
    void clear();
    /// Cuts all chunks to the range.
    void setRange(const FrameRange &columns);
    /// Makes room for neighbouring columns and answers the slot of the first. Where a column comes twice, the later
    /// chunk holds the valid one.
    float *takeChunk(const FrameRange &columns);
    bool hasData() const { return chunkCount > 0 || hasNewData; }

    FrameRange columnRange; ///< the columns described
    int framesPerColumn = 1;
    float followFraction = 0.0f;
    int chunkCount = 0; ///< chunks in use, first in `chunks`
    std::vector<ColumnChunk> chunks;
    int ringSize = 0; ///< the painter's texture ring: the first column sits at slot ringStart
    int ringStart = 0;
    FrameRange selection; ///< columns relative to the first one
    bool hasNewData = false;
    bool resetMarked = false; ///< the painter must rebuild its texture
    int layoutGeneration = -1;
    int pitchRingSize = 0; ///< columns of the view
    BinColumnMap map;
    PitchCurve pitchCurve; ///< of all visible columns, new or not
};
