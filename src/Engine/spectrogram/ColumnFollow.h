#pragma once

#include "ranges/FrameRange.h"

/// How the visible columns follow a moving position: functions on ranges, without state.
namespace ColumnFollow
{

struct State {
    FrameRange requested;       ///< columns asked for
    FrameRange applied;         ///< columns now shown
    FrameRange fileColumns;     ///< columns that the file fills
    FrameRange selectionFrames; ///< [0, 0] when none
    int framesPerColumn = 1;
    int lastFrame = 0;   ///< position of the previous step
    int followState = 0; ///< 1: the position sits at the centre
    bool scrolls = true; ///< false: by pages
};

struct Step {
    FrameRange requested;
    int followState = 0;
    float fraction = 0.0f; ///< of a column, for scrolling in between columns
};

/// One step toward the frame: by pages, or by scrolling until the position sits at the centre.
Step smoothScroll(const State &state, int frame);

/// The frames of the page that holds the frame, for pages as wide as `visibleFrames` counted from frame 0.
FrameRange pageContaining(const FrameRange &visibleFrames, int frame);

/// Moves a range that starts before 0 to 0.
FrameRange notBeforeStart(const FrameRange &columns);
/// The same, and a range that starts beyond the file is moved to its last column.
FrameRange withinFile(const FrameRange &columns, int framesPerColumn, int fileLength);

} // namespace ColumnFollow
