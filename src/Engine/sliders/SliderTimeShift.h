#pragma once

#include <cstddef>
#include <vector>

class SliderRecord;
struct FrameRange;

// Sliders that are bound to time follow every change of the sound's length. The caller sorts and refreshes the set.

/// Sliders inside the range go, overlapping ones are cut, later ones move earlier.
void removeFramesFromSliders(const FrameRange &removed, std::vector<SliderRecord> &sliders, double secondsPerFrame);
/// From an index on, later sliders move later and one that holds the start is split in two.
void insertFramesIntoSliders(const FrameRange &inserted, std::vector<SliderRecord> &sliders, std::size_t firstIndex,
                             double secondsPerFrame);
