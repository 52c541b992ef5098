/*
 * Keeps the record of what the frequency views show and turns changes to it into a pending update
 * level. Range setters work on requestedColumnRange and on the time stored in seconds;
 * applyColumnRange later makes the request the visible range and derives columnMapping from it,
 * which the cursor functions use. What depends on the kind of view goes to the shared displayMode,
 * and whether the range follows a position is left to reticuleSyncState. Since invalidate can only
 * lower the level, several changes can be collected before one computation.
 */
#include "spectrogram/FreqViewModelInput.h"

#include "foundation/Rounding.h"
#include "spectrogram/AnalyzerDisplayMode.h"
#include "spectrogram/ColumnFollow.h"

#include <algorithm>
#include <limits>

namespace
{

constexpr int kMinPagedWindows = 12; ///< narrower views scroll: a page of them would pass too fast

// Saturates at the limits of int instead of wrapping, so a far too large frame or column count
// keeps its sign.
int clampToInt(long long value)
{
    return static_cast<int>(
        std::clamp<long long>(value, std::numeric_limits<int>::min(), std::numeric_limits<int>::max()));
}

} // namespace

FreqViewModelBase::FreqViewModelBase()
    : displayMode(&AnalyzerDisplayModes::getDisplayMode(Options::SpectrumPane))
{
}

void FreqViewModelInput::mergeFrom(const FreqViewModelInput &other)
{
    if (&other == this)
        return;
    // Copied first, because the assignment below overwrites the flags and the level that still
    // have to be merged.
    const FreqViewModelInput old = *this;
    *this = other;
    columnMapping = old.columnMapping;
    pitchBufferLength = old.pitchBufferLength;
    settingsChanged = settingsChanged || old.settingsChanged;
    dataChanged = dataChanged || old.dataChanged;
    // The lower level wins: with UpdateColours pending here and UpdatePosition in the other
    // record, UpdateColours remains.
    invalidate(old.pendingUpdateLevel);
}

void FreqViewModelInput::clearPendingUpdates()
{
    pendingUpdateLevel = UpdateNothing;
    dataChanged = settingsChanged = false;
}

// Conversions

FrameRange FreqViewModelInput::framesOf(const FrameRange &columns) const
{
    // Multiplied in 64 bits and then clamped, as a column far to the right can lie beyond the int
    // range in frames.
    return {clampToInt(static_cast<long long>(columns.start) * framesPerColumn),
            clampToInt(static_cast<long long>(columns.end) * framesPerColumn)};
}

/// Up to the centre of the last analysis window in a file of this length. The pitch may need more than the window.
long long FreqViewModelInput::analyzableFrames(int frames) const
{
    const int length = std::max(windowLength, pitchBufferLength);
    const long long half = length / 2;
    if (framesPerColumn >= length)
        return frames + half;
    // With 10000 frames, a hop of 512 and a window of 2048 this gives 9488, hence 18 columns. The
    // last of them, column 17, is centred on frame 8704 and its window ends at 9728, while the
    // next would need frame 10240. Short files would give a negative count, so 0 is the least.
    return std::max(0LL, frames + static_cast<long long>(framesPerColumn) - length + half);
}

/// The columns that a file of this length fills.
FrameRange FreqViewModelInput::columnsOf(int frames) const
{
    if (m_grows)
        return {0, clampToInt(analyzableFrames(frames) / framesPerColumn)};
    // Rounds up, so that a partly filled last column counts: 1000 frames at a hop of 512 fill 2
    // columns.
    return {0, clampToInt((static_cast<long long>(frames) + framesPerColumn - 1) / framesPerColumn)};
}

int FreqViewModelInput::secondsToFrame(double seconds) const
{
    // Until secondsPerFrame is set there is nothing to divide by, and the answer is frame 0.
    return secondsPerFrame > 0.0 ? clampToInt(roundHalfUp64(seconds / secondsPerFrame)) : 0;
}

int FreqViewModelInput::analyzableLength() const
{
    return clampToInt(analyzableFrames(fileLength));
}

void FreqViewModelInput::storeVisibleSeconds(const FrameRange &frames)
{
    FrameRange ordered = frames;
    ordered.normalize();
    // Seconds stay valid when the hop or the column count changes, so a new layout can be fitted
    // to the same time. While secondsPerFrame is 0 the stored range has no duration.
    visibleSeconds = {ordered.start * secondsPerFrame, ordered.end * secondsPerFrame};
    displayMode->keepRequestedTimeRange(*this);
}

// Analysis settings

void FreqViewModelInput::setWindow(int frames, int bins)
{
    // The window never exceeds twice the bin count: 4096 frames with 1024 bins become 2048.
    windowLength = std::min(frames, 2 * bins);
    binCount = bins;
    // Comes after windowLength is set, because the column count of a growing file depends on it.
    fileColumnRange = columnsOf(fileLength);
    settingsChanged = true;
    invalidate(UpdateAll);
}

void FreqViewModelInput::setFramesPerColumn(int frames)
{
    // framesPerColumn is a divisor throughout, so it must never become 0.
    frames = std::max(frames, 1);
    if (frames == framesPerColumn)
        return;
    framesPerColumn = frames;
    fileColumnRange = columnsOf(fileLength);
    settingsChanged = true;
    invalidate(UpdateAll);
    updateScrollRule();
    displayMode->updateAveraging(*this);
}

void FreqViewModelInput::setColorMapRange(double topDb, double rangeDb)
{
    if (topDb == colorMapTop && rangeDb == colorMapRange)
        return;
    colorMapTop = topDb;
    colorMapRange = rangeDb;
    // The columns stay as they are.
    invalidate(UpdateSelection);
}

void FreqViewModelInput::setColumnCount(int count)
{
    count = std::max(count, 0);
    if (count == columnCount)
        return;
    columnCount = count;
    settingsChanged = true;
    invalidate(UpdateColours);
    displayMode->onColumnCountChanged(*this);
}

void FreqViewModelInput::setAverageDuration(float seconds)
{
    averagingSeconds = seconds;
    displayMode->updateAveraging(*this);
}

void FreqViewModelInput::setScrollMode(int scrollType)
{
    prefersScrolling = scrollType == 0;
    updateScrollRule();
}

void FreqViewModelInput::updateScrollRule()
{
    const long long visible = static_cast<long long>(framesPerColumn) * columnCount;
    // At a hop of 512, 20 columns hold 10240 frames, or 5 windows of 2048, so the view scrolls
    // even when paging is preferred.
    scrolls = prefersScrolling || visible / std::max(windowLength, 1) < kMinPagedWindows;
}

bool FreqViewModelInput::setDisplayMode(int type, int frame)
{
    const AnalyzerDisplayMode &mode = AnalyzerDisplayModes::getDisplayMode(type);
    // Modes are shared objects, so comparing addresses tells whether the type stays. The layout is
    // fitted again even then, the time range only if there are columns and a stored time to fit.
    if (&mode == displayMode) {
        mode.fitColumnLayout(*this);
        if (columnCount != 0 && visibleSeconds.duration() > 0.0)
            mode.fitTimeRange(*this);
        return false;
    }
    const AnalyzerDisplayMode &previous = *displayMode;
    displayMode = &mode;
    dataChanged = true;
    invalidate(UpdateColours);
    // canShowPosition may judge by the visible range, so that range is replaced only after this
    // call. Afterwards no column range is pending.
    mode.applyTimeRange(*this, previous, canShowPosition(frame), frame);
    visibleColumnRange = requestedColumnRange;
    return true;
}

void FreqViewModelInput::setReticuleSyncMode(int mode)
{
    // The states hold no data of their own and live as long as the program, so copies of the
    // record can share the pointer.
    static const ReticuleSyncStates::SynchronizeReticule synchronized;
    static const ReticuleSyncStates::FreqViewRangeFrozen frozen;
    // Any mode other than 0 and 1 leaves this null, which the functions that follow a position
    // check for.
    reticuleSyncState = nullptr;
    if (mode == 0)
        reticuleSyncState = &synchronized;
    else if (mode == 1)
        reticuleSyncState = &frozen;
}

// File length

void FreqViewModelInput::setLength(int frames, bool grows)
{
    if (frames == fileLength && grows == m_grows)
        return;
    // The last columns showed silence where the take goes on.
    if (grows && !m_grows)
        invalidate(UpdateAll);
    fileLength = frames;
    m_grows = grows;
    fileColumnRange = columnsOf(frames);
    invalidate(UpdateColumns);
}

void FreqViewModelInput::resetLength()
{
    fileLength = 0;
    fileColumnRange = {};
    dataChanged = true;
    invalidate(UpdateAll);
}

void FreqViewModelInput::setTimeRulerSource(int frames)
{
    timeRulerColumnRange = columnsOf(frames);
    if (frames != fileLength)
        invalidate(UpdateColumns);

    // The position runs just ahead of what the recording holds.
    const int oldLength = fileLength;
    // The recorded length stands in for the file's only while the position is followed; both
    // values are put back below, since the file itself has not grown yet.
    const FrameRange oldColumns = fileColumnRange;
    fileLength = frames;
    fileColumnRange = timeRulerColumnRange;
    // Needs the temporary fileLength, so it has to come after it. The last followed frame is set
    // equal to the new one, so the two show no advance between them.
    lastFollowedFrame = analyzableLength() + 1;
    followPosition(lastFollowedFrame);
    fileLength = oldLength;
    fileColumnRange = oldColumns;
    invalidate(UpdateSelection);
}

// Visible range

void FreqViewModelInput::setVisibleFrames(const FrameRange &frames)
{
    storeVisibleSeconds(frames);
    FrameRange columns{frames.start / framesPerColumn, frames.end / framesPerColumn};
    columns.normalize();
    // Both ranges must match. If only the visible one did, a different request could still be
    // waiting and has to be replaced.
    if (columns == visibleColumnRange && columns == requestedColumnRange)
        return;
    setColumnRange(columns);
}

void FreqViewModelInput::setVisibleFramesAligned(const FrameRange &frames)
{
    storeVisibleSeconds(frames);
    // A start beyond the end of the file is kept here, unlike in setColumnRange, and the update is
    // asked for even when the range stays the same.
    requestedColumnRange = ColumnFollow::notBeforeStart({frames.start / framesPerColumn, frames.end / framesPerColumn});
    invalidate(UpdateColumns);
}

bool FreqViewModelInput::setColumnRange(const FrameRange &columns)
{
    // Limited before the comparison, so a request that the limits turn back into the visible range
    // causes no update.
    requestedColumnRange = ColumnFollow::withinFile(columns, framesPerColumn, fileLength);
    if (!hasPendingColumnRange())
        return false;
    invalidate(UpdateColumns);
    return true;
}

FrameRange FreqViewModelInput::applyColumnRange()
{
    // Has to come first, because visibleFrames and with it the mapping are computed from the
    // applied range.
    visibleColumnRange = requestedColumnRange;
    appliedFramesPerColumn = framesPerColumn;

    const FrameRange frames = visibleFrames();
    const double span = static_cast<double>(frames.end) - frames.start;
    // An empty range or a view without columns would divide by zero, so the previous mapping
    // stays. For frames 0 to 51200 in 100 columns the mapping has 512 frames per column, and frame
    // 25600 falls on column 50.
    if (span > 0.0 && columnCount > 0) {
        const double centre = (static_cast<double>(frames.start) + frames.end) / 2;
        columnMapping = {span, centre, columnCount / span, span / columnCount, columnCount / 2.0};
    }
    return frames;
}

std::pair<FrameRange, FrameRange> FreqViewModelInput::pageContaining(int frame) const
{
    const FrameRange page = ColumnFollow::pageContaining(visibleFrames(), frame);
    return {page, {page.end, page.end + page.length()}};
}

void FreqViewModelInput::setTimeRange(const FrameRange &frames)
{
    if (columnCount == 0 || frames.isEmpty())
        return;
    storeVisibleSeconds(frames);
    displayMode->fitTimeRange(*this);
}

void FreqViewModelInput::setRequestedFrames(const FrameRange &frames)
{
    storeVisibleSeconds(frames);
    requestedSeconds = visibleSeconds;
}

void FreqViewModelInput::resetVisibleRange()
{
    displayMode->fitColumnLayout(*this);
    requestedColumnRange = {0, visibleColumnCount};
    if (hasPendingColumnRange())
        invalidate(UpdateColumns);
}

FrameRange FreqViewModelInput::zoomToFrameRange(const FrameRange &frames)
{
    storeVisibleSeconds(frames);
    int span = 0;
    int newFramesPerColumn = framesPerColumn;
    fitFrames(frames.length(), span, newFramesPerColumn);
    // The new hop must be in place before snapToColumn, which rounds to multiples of it: at 512,
    // frame 1300 becomes 1536.
    setFramesPerColumn(newFramesPerColumn);
    const int start = snapToColumn(frames.start);
    setVisibleFrames({start, start + span});
    return requestedFrames();
}

void FreqViewModelInput::zoomAround(int frame, double factor)
{
    int span = 0;
    int newFramesPerColumn = framesPerColumn;
    // Fitted once here to learn the span that will really be shown, so that the range is centred
    // with that width and not with the one asked for.
    fitFrames(roundHalfUp(visibleFrames().length() * factor), span, newFramesPerColumn);
    FrameRange frames{0, span};
    frames.centerOn(frame);
    zoomToFrameRange(frames);
}

void FreqViewModelInput::zoomOutAt(int frame)
{
    // A view already wider than the file is not widened further.
    if (visibleFrames().length() <= fileLength)
        zoomAround(frame, 2.0);
}

void FreqViewModelInput::showSpanAround(int frame, int halfSpan)
{
    int span = 0;
    int newFramesPerColumn = framesPerColumn;
    fitFrames(2 * halfSpan, span, newFramesPerColumn);
    setFramesPerColumn(newFramesPerColumn);
    const int start = snapToColumn(frame - span / 2);
    setVisibleFrames({start, start + span});
}

std::int64_t FreqViewModelInput::scrollByTenths(double tenths)
{
    const int step = std::max(roundHalfUp(visibleColumnRange.length() * 0.1), 1);
    // Truncates toward zero: 25 columns give a step of 3, and half a tenth then moves by 1 column.
    // With 200 columns the step is 20, and 2.5 tenths move by 50.
    const int way = static_cast<int>(step * tenths);
    FrameRange columns = visibleColumnRange;
    columns.shift(way);
    setColumnRange(columns);
    // A new layout shows the stored time again.
    storeVisibleSeconds(requestedFrames());
    invalidate(UpdateColumns);
    // Applied at once, so that a following call counts from the range just reached.
    applyColumnRange();
    return std::int64_t{way} * framesPerColumn;
}

int FreqViewModelInput::snapToColumn(int frame) const
{
    return framesPerColumn * roundHalfUp(static_cast<double>(frame) / framesPerColumn);
}

int FreqViewModelInput::frameSpan() const
{
    return displayMode->framesForColumns(*this);
}

void FreqViewModelInput::fitFrames(int frames, int &shownFrames, int &newFramesPerColumn) const
{
    displayMode->fitFramesToColumns(*this, frames, shownFrames, newFramesPerColumn);
}

// Cursor

void FreqViewModelInput::setCursorFrame(int frame)
{
    cursorFrame = frame;
    cursorColumn = -1;
    // A frame outside the view ends up at -1 on the left or at columnCount on the right, while
    // cursorFrame keeps its true value. The mapping is that of the applied range, not of a pending
    // request.
    if (frame >= 0)
        cursorColumn = std::clamp(roundHalfUp(columnMapping.toTarget(frame)), -1, columnCount);
    invalidate(UpdateCursor);
}

void FreqViewModelInput::setCursorColumn(int column)
{
    cursorColumn = column;
    cursorFrame = column < 0 ? -1 : frameAtColumn(column);
    invalidate(UpdateCursor);
}

int FreqViewModelInput::frameAtColumn(int column) const
{
    // The answer can equal fileLength, one past the last frame.
    return std::clamp(clampToInt(roundHalfUp64(columnMapping.toSource(column))), 0, fileLength);
}

std::pair<int, int> FreqViewModelInput::columnOfFrame(int frame)
{
    const int centre = columnCount / 2;
    // An odd count has a true middle column, so the frame's own column counts; an even count has
    // its centre on an edge, so the nearest edge does. At a hop of 512, frame 1000 gives 1 with 5
    // columns and 2 with 4.
    const int absolute =
        columnCount % 2 != 0 ? frame / framesPerColumn : roundHalfUp(static_cast<double>(frame) / framesPerColumn);
    const int column = absolute - requestedColumnRange.start;
    // Off the centre, following starts afresh from this frame.
    if (column != centre) {
        followState = 0;
        lastFollowedFrame = frame;
    }
    return {column, centre};
}

// Following the position

bool FreqViewModelInput::canShowPosition(int frame) const
{
    return reticuleSyncState && reticuleSyncState->canShowPosition(*this, frame);
}

void FreqViewModelInput::followPosition(int frame)
{
    if (reticuleSyncState)
        reticuleSyncState->onPositionMoved(*this, frame);
}

void FreqViewModelInput::scrollToPosition(int frame)
{
    if (reticuleSyncState)
        reticuleSyncState->scrollToPosition(*this, frame);
}

void FreqViewModelInput::smoothScrollTo(int frame)
{
    ColumnFollow::State state;
    state.requested = requestedColumnRange;
    state.applied = visibleColumnRange;
    state.fileColumns = fileColumnRange;
    state.selectionFrames = selection;
    state.framesPerColumn = framesPerColumn;
    state.lastFrame = lastFollowedFrame;
    state.followState = followState;
    state.scrolls = scrolls;
    const ColumnFollow::Step step = ColumnFollow::smoothScroll(state, frame);

    requestedColumnRange = step.requested;
    followState = step.followState;
    followFraction = step.fraction;
    // Set only after the step, which compares the frame with the previous one.
    lastFollowedFrame = frame;
    if (hasPendingColumnRange()) {
        storeVisibleSeconds(requestedFrames());
        invalidate(UpdateColumns);
    }
}

// Reticule states

bool FreqViewModelInput::ReticuleSyncState::canShowPosition(const FreqViewModelInput &input, int frame) const
{
    // Judged by the applied range, so a request still pending does not count.
    const FrameRange frames = input.visibleFrames();
    return frame >= frames.start && frame < frames.end;
}

namespace ReticuleSyncStates
{

void SynchronizeReticule::onPositionMoved(FreqViewModelInput &input, int frame) const
{
    input.displayMode->showFrame(input, frame);
}

void SynchronizeReticule::scrollToPosition(FreqViewModelInput &input, int frame) const
{
    input.displayMode->followFrame(input, frame);
}

} // namespace ReticuleSyncStates
