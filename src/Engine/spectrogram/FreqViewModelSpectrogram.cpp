/*
 * Recomputes the spectrogram columns that an update needs. update takes over the input, decides
 * between a full and a partial recompute, has computeColumns fill the invalid ranges, and then
 * stores range, ring position, selection and pitch curve in the write set. Pitches live in a ring
 * of their own that pitchOf addresses, and writePitchCurve lays them out in column order.
 * setPitchOptions decides whether columns are analysed at all.
 */
#include "spectrogram/FreqViewModelSpectrogram.h"

#include "analysis/Analyzer.h"
#include "audio/WaveViewModelDataSource.h"
#include "spectrogram/FreqViewModelInput.h"

#include <algorithm>

void FreqViewModelSpectrogram::setPitchOptions(const FreqViewLayout &layout, bool showPitch, bool showPitchCurve,
                                               bool analyseCurve)
{
    m_computeColumns = showPitch || showPitchCurve || analyseCurve;
    m_trackPitchCurve = showPitchCurve || analyseCurve;
    m_store.setLayout(layout, m_trackPitchCurve, analyseCurve);
}

void FreqViewModelSpectrogram::update(const FreqViewModelInput &input, bool resetRequest)
{
    // Kept before takeInput overwrites them, since the invalid ranges follow from old and new
    // together.
    const FrameRange oldRange = range;
    const FrameRange oldExtent = extent;
    fullRecompute = input.pendingUpdateLevel < FreqViewModelInput::UpdateColumns;
    // takeInput stands first, so that no other reason for a full recompute can skip it.
    bool full = takeInput(input) || fullRecompute || invalid || input.dataChanged;

    SpectrogramColumnSet &set = m_store.writeSet();
    // Another generation means that the layout differs from the one last filled, so no earlier
    // column can be reused.
    if (set.layoutGeneration != m_storeGeneration) {
        m_storeGeneration = set.layoutGeneration;
        full = true;
    }
    if (full) {
        setRingSize(columnCount);
        m_pitchRing.assign(columnCount, 0.0);
        set.clear();
        set.resetMarked = true;
    }
    // Columns hold plain dB. The painter finds the colours, so that another level range needs no new columns.
    if (m_analyzer)
        m_analyzer->setColorMapRange(1.0, 1.0);

    computeInvalidRanges(oldRange, oldExtent, full);
    set.setRange(range.intersection(limit));
    set.framesPerColumn = framesPerColumn;
    set.followFraction = input.followFraction;
    set.ringSize = ringSize;
    set.ringStart = ringStart;
    for (int i = 0; i < 4; ++i) {
        const FrameRange columns = invalidRange(i);
        if (!columns.isEmpty() && set.map.sampleCount() > 0)
            computeColumns(set, columns);
    }
    // Runs after the columns, whose analysis fills the pitch ring.
    if (m_trackPitchCurve)
        writePitchCurve(set);

    setRequestedRange(true, input.selection, framesPerColumn);
    set.selection = requestedRange();
    set.hasNewData = true;
    if (resetRequest)
        resetInvalidRanges();
}

/// Answers whether columns of the last update have another size or number.
bool FreqViewModelSpectrogram::takeInput(const FreqViewModelInput &input)
{
    const int oldWidth = range.length();
    const bool sizesDiffer = columnCount != input.columnCount || framesPerColumn != input.framesPerColumn;
    columnCount = visibleColumnCount = input.columnCount;
    binCount = input.binCount;
    windowLength = std::min(input.windowLength, 2 * input.binCount);
    framesPerColumn = std::max(input.framesPerColumn, 1);
    displayMode = input.displayMode;

    // Just after the view shrank, the range can still be wider than the view.
    range = input.requestedColumnRange;
    // A range of 100 to 600 in a view of 300 columns is cut to 100 to 400, so the ring has a place
    // for each column.
    range.end = std::min(range.end, range.start + columnCount);
    limit = input.fileColumnRange;
    extent = limit;
    return sizesDiffer || range.length() != oldWidth;
}

/// Each column shows the window centred on its first frame.
void FreqViewModelSpectrogram::computeColumns(SpectrogramColumnSet &set, const FrameRange &columns)
{
    // Taken before the exit below, so these columns get their chunk even when nothing is analysed.
    float *slot = set.takeChunk(columns);
    if (!m_computeColumns || !m_source || !m_analyzer || windowLength <= 0)
        return;

    // Overlapping windows are read together, in pieces of about this size, others one by one.
    constexpr int kFramesPerRead = 65536;
    const int margin = m_analyzer->margin();
    const int framesRead = windowLength + 2 * margin;
    const bool overlapping = framesPerColumn <= framesRead;
    // At a hop of 512 one read covers 128 columns; with a window of 2048 and no margin that is
    // 67072 frames.
    const int columnsPerRead = overlapping ? std::max(kFramesPerRead / framesPerColumn, 1) : 1;
    // Carried from column to column, also across reads, but each invalid range starts from 0.
    float previousPitch = 0.0f;
    for (int first = columns.start; first < columns.end; first += columnsPerRead) {
        const int count = std::min(columnsPerRead, columns.end - first);
        const int frames = (count - 1) * framesPerColumn + framesRead;
        // The buffer only grows, so later reads of the same size or smaller allocate nothing.
        if (m_samples.size() < static_cast<std::size_t>(frames))
            m_samples.resize(frames);
        m_source->readFrames(m_samples.data(), firstFrameOf(first) - margin, frames, true);
        for (int i = 0; i < count; ++i) {
            double &pitch = pitchOf(first + i);
            pitch = 0.0;
            // Starts past the margin, so the analyzer finds valid samples on both sides of each
            // window.
            m_analyzer->analyzeColumn(m_samples.data() + margin + static_cast<std::ptrdiff_t>(i) * framesPerColumn,
                                      slot, set.map, &pitch, previousPitch);
            previousPitch = static_cast<float>(pitch);
            slot += set.map.sampleCount();
        }
    }
}

double &FreqViewModelSpectrogram::pitchOf(int column)
{
    // The column must not lie before range.start. With a ring of 500 starting at 490, the column
    // 20 after range.start is found at index 10.
    return m_pitchRing[(column - range.start + ringStart) % ringSize];
}

void FreqViewModelSpectrogram::writePitchCurve(SpectrogramColumnSet &set)
{
    std::vector<double> &pitch = set.pitchCurve.pitch;
    // Columns of the range that the file does not fill keep a pitch of 0.
    pitch.assign(m_pitchRing.size(), 0.0);
    for (int column = set.columnRange.start; column < set.columnRange.end; ++column)
        pitch[column - range.start] = pitchOf(column);
    set.pitchCurve.update();
}
