/*
 * Stores new columns in chunks that grow at their end and are cut by moving indices, not samples.
 * Chunks beyond chunkCount keep their memory for later use.
 */
#include "spectrogram/SpectrogramColumnSet.h"

#include "spectrogram/FreqViewLayout.h"

void SpectrogramColumnSet::layOut(const FreqViewLayout &layout, int generation)
{
    // Old chunks go first: their samples fit the previous map.
    clear();
    map.build(layout.pixelCount, layout.binCount, static_cast<int>(layout.sampleRate), false, layout.scale);
    pitchRingSize = layout.columnCount;
    layoutGeneration = generation;
}

void SpectrogramColumnSet::clear()
{
    chunkCount = 0;
    ringStart = 0;
    resetMarked = false;
    hasNewData = false;
}

void SpectrogramColumnSet::setRange(const FrameRange &columns)
{
    columnRange = columns;
    for (int i = 0; i < chunkCount; ++i) {
        ColumnChunk &chunk = chunks[i];
        const FrameRange kept = columns.intersection({chunk.first, chunk.end});
        // Cutting [10, 20) with offset 0 to start at 14 gives offset 4, so column 14 is still
        // found in its old slot.
        chunk.offset += kept.isEmpty() ? 0 : kept.start - chunk.first;
        chunk.first = kept.start;
        chunk.end = kept.end;
    }
    // Emptied chunks go behind those in use, which keep their order.
    const auto inUse = chunks.begin() + chunkCount;
    chunkCount = static_cast<int>(
        std::stable_partition(chunks.begin(), inUse, [](const ColumnChunk &chunk) { return chunk.first < chunk.end; }) -
        chunks.begin());
}

float *SpectrogramColumnSet::takeChunk(const FrameRange &columns)
{
    // Columns that continue the last chunk extend it. Adding [14, 17) to [10, 14) with offset 2
    // makes 9 slots and returns slot 6. Growing can move the data, so earlier pointers into that
    // chunk must not be used afterwards.
    if (chunkCount == 0 || chunks[chunkCount - 1].end != columns.start) {
        if (chunkCount == static_cast<int>(chunks.size()))
            chunks.emplace_back();
        ColumnChunk &chunk = chunks[chunkCount++];
        chunk.first = columns.start;
        chunk.offset = 0;
        chunk.samplesPerColumn = map.sampleCount();
    }
    ColumnChunk &chunk = chunks[chunkCount - 1];
    chunk.end = columns.end;
    chunk.data.resize(static_cast<std::size_t>(chunk.end - chunk.first + chunk.offset) * map.sampleCount());
    return chunk.columnData(columns.start);
}
