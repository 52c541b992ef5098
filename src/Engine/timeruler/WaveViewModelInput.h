#pragma once

#include "ranges/FrameRange.h"
#include "ranges/LinearMapping.h"

#include <algorithm>

/// Which frames a waveform display shows on how many pixels, and how much of it must be computed again.
/// GUI thread only.
class WaveViewModelInput
{
public:
    /// What has to be done, the most urgent first.
    enum UpdateLevel { Everything = 0, RangeChanged = 1, Recompute = 2, DisplaysOnly = 3, Clean = 4 };

    /// False when the range is the present one.
    bool setRange(const FrameRange &frames);
    void setAvailableWidth(int pixels);
    /// With margins the side margins of the frequency views are taken off.
    void setUsedWidth(int pixels, bool withMargins, bool aligned);
    void commit(const FrameRange &frames, int pixels);
    void markClean() { level = Clean; }
    void lowerUpdateLevel(int newLevel) { level = std::min(level, newLevel); }
    void onSourceChanged() { lowerUpdateLevel(RangeChanged); }
    /// Never below 0.
    int pixelToFrame(double x) const;

    /// Side margins of the frequency views, in pixels.
    static int leftMargin();
    static int rightMargin();

    FrameRange range;
    int availableWidth = 0;
    int usedWidth = 0;
    bool margins = false;
    /// Whole numbers of frames fall on a pixel.
    bool alignedToColumns = true;
    bool spectrogramShown = false;
    int level = Everything;
    /// Frames to pixels.
    LinearMapping mapping;
};
