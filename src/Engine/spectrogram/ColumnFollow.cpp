/*
 * Computes which columns to show next while a position moves, and keeps nothing between calls.
 * smoothScroll first chooses between turning pages and scrolling, then moves the requested range
 * toward centring the position, and last lets the ends of the selection and the file overrule that
 * move. The caller feeds the resulting followState and the frame back in with the next State,
 * since the next step depends on both.
 */
#include "spectrogram/ColumnFollow.h"

#include "foundation/Rounding.h"

#include <algorithm>
#include <cmath>

namespace ColumnFollow
{

namespace
{

FrameRange movedTo(const FrameRange &range, int start)
{
    return {start, start + range.length()};
}

bool containsFrame(const FrameRange &range, int frame)
{
    return frame >= range.start && frame < range.end;
}

/// Columns to move on while the position is right of the centre: more the farther it has run ahead, and always
/// enough that a position that advances steadily is caught.
int catchUpStep(int column, int centre, int halfWidth, int lastColumn)
{
    const int advance = std::max(column - lastColumn, 0);
    // With half width 100, centre 100, column 150 and last column 148, the advance of 2 is
    // multiplied by 2.6, which gives 5 columns.
    const int step = roundHalfUp(advance * ((column - centre) * 3.0 / halfWidth + 1.1));
    // A step no larger than the advance would never close the gap, so it becomes one larger. A
    // position that stands still therefore moves the range by 1.
    return advance >= step ? step + 1 : step;
}

/// Stops at the ends of the selection that the position plays in, and at those of the file.
/// Answers whether the range was moved.
bool stopAtEnds(const State &state, int frame, FrameRange &columns)
{
    bool moved = false;
    const FrameRange selection{state.selectionFrames.start / state.framesPerColumn,
                               state.selectionFrames.end / state.framesPerColumn};
    if (containsFrame(state.selectionFrames, frame) && selection.length() > columns.length()) {
        // The selection's start holds only a range that is moving back from the applied one.
        if (columns.start < selection.start && columns.start < state.applied.start) {
            columns = movedTo(columns, selection.start);
            moved = true;
        } else if (selection.end < columns.end) {
            columns = movedTo(columns, selection.end - columns.length());
            moved = true;
        }
    }
    // A range of 100 columns starting at 450 in a file of 500 goes back to 400. A file shorter
    // than the view sets no limit.
    if (state.fileColumns.length() >= columns.length()) {
        const int start = std::max(std::min(columns.start, state.fileColumns.end - columns.length()), 0);
        moved = moved || start != columns.start;
        columns = movedTo(columns, start);
    }
    return moved;
}

} // namespace

Step smoothScroll(const State &state, int frame)
{
    const FrameRange &requested = state.requested;
    const int framesPerColumn = state.framesPerColumn;
    const FrameRange requestedFrames{requested.start * framesPerColumn, requested.end * framesPerColumn};
    Step step{requested, state.followState, 0.0f};

    const bool selectionShown = !state.selectionFrames.isEmpty() && requestedFrames.contains(state.selectionFrames);
    // With the whole selection in view there is no need to scroll, so the range changes only by a
    // page once the frame leaves it.
    if (!state.scrolls || selectionShown) {
        step.followState = 0;
        if (!containsFrame(requestedFrames, frame)) {
            const FrameRange page =
                pageContaining({state.applied.start * framesPerColumn, state.applied.end * framesPerColumn}, frame);
            step.requested = notBeforeStart({page.start / framesPerColumn, page.end / framesPerColumn});
        }
        return step;
    }
    if (state.applied.end >= state.fileColumns.end && frame >= requestedFrames.start) {
        step.followState = 0;
        return step;
    }

    const int halfWidth = std::max(1, requested.length() / 2);
    const int centre = requested.start + halfWidth;
    const int column = frame / framesPerColumn;
    const int lastColumn = state.lastFrame / framesPerColumn;
    const int target = column - halfWidth;
    // A fast position can jump over the centre between two steps, so having passed it since the
    // last frame counts too.
    const bool reachesCentre = column == centre || (column > centre && lastColumn <= centre);
    if (!reachesCentre && state.followState == 0 && containsFrame(requested, column)) {
        if (column > centre) {
            step.requested.shift(catchUpStep(column, centre, halfWidth, lastColumn));
            // The step would carry the position left of the centre, so the range stops exactly at
            // the target.
            if (step.requested.start >= target) {
                step.requested = movedTo(requested, target);
                step.followState = 1;
            }
        }
    } else {
        step.requested = movedTo(requested, std::max(target, 0));
        step.fraction = static_cast<float>(frame) / framesPerColumn - column;
        if (target >= 0)
            step.followState = 1;
    }
    if (stopAtEnds(state, frame, step.requested)) {
        step.followState = 0;
        step.fraction = 0.0f;
    }
    return step;
}

FrameRange pageContaining(const FrameRange &visibleFrames, int frame)
{
    const int width = visibleFrames.length();
    if (width <= 0)
        return visibleFrames;
    // Rounds down for negative frames too: with width 100, frame -1 gives [-100, 0), where integer
    // division would give page 0.
    const int page = static_cast<int>(std::floor(static_cast<double>(frame) / width));
    return {page * width, (page + 1) * width};
}

FrameRange notBeforeStart(const FrameRange &columns)
{
    return columns.start < 0 ? movedTo(columns, 0) : columns;
}

FrameRange withinFile(const FrameRange &columns, int framesPerColumn, int fileLength)
{
    // The product is taken in 64 bits because it can exceed an int.
    if (columns.start > 0 && static_cast<long long>(columns.start) * framesPerColumn > fileLength)
        return movedTo(columns, fileLength / framesPerColumn);
    return notBeforeStart(columns);
}

} // namespace ColumnFollow
