#pragma once

/// Sizes in screen-scaled pixels, and the tolerances that all frequency views share. GUI thread only.
namespace SliderMetrics
{
/// Side of the square symbols on handles; odd.
int handleMarkSize();
/// How far the handles lie from the outermost labels, and the grip from the lowest line.
int handleOffset();
int gripOffset();
int gripHalfSize();
/// Free space between the edge of a slider and its labels.
int labelMargin();

// Files bring tolerances along; values without sense are ignored.

/// Pixels within which the mouse catches lines, edges, rulers and filters: 0 to 50.
double hitTolerance();
void setHitTolerance(double pixels);
/// Lines of different sliders that are closer than this match: 0 to 100 Hz.
double matchTolerance();
void setMatchTolerance(double hz);
} // namespace SliderMetrics
