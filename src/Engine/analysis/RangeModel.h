#pragma once

#include "ranges/FrameRange.h"

#include <array>

/// Base of models that compute their data lazily over a moving window. From the window before and after a change it
/// finds what stays valid, by how much that moved, and what must be computed. It keeps the start of a ring buffer in
/// step, so that kept data is not copied. All ranges are in the units of the deriving model (columns, pixels).
class RangeModel
{
public:
    virtual ~RangeModel() = default;

    /// Call after storing the new range, limit and extent; the arguments are their former values.
    void computeInvalidRanges(const FrameRange &oldRange, const FrameRange &oldExtent, bool full);
    void invalidate();
    /// Call once the invalid ranges are computed.
    virtual void resetInvalidRanges();

    FrameRange oldValidRange() const { return fullRecompute ? FrameRange() : m_oldValidRange; }
    /// Positive when the window moved towards the beginning.
    int shift() const { return fullRecompute ? 0 : m_shift; }
    int previousStart() const { return fullRecompute ? 0 : m_previousStart; }
    /// 0 to 3. Sorted and disjoint; slots without work are empty.
    FrameRange invalidRange(int index) const;
    const FrameRange &requestedRange() const { return m_requestedRange; }
    /// Frames converted to units relative to the start of `range`; none when disabled.
    void setRequestedRange(bool enabled, const FrameRange &frames, double framesPerUnit);
    void setRingSize(int size);

    FrameRange range;  ///< what the model must cover now
    FrameRange limit;  ///< where there is data
    FrameRange extent; ///< a second data range; what its moving end uncovers becomes invalid
    int ringSize = 0;  ///< 0: no ring
    int ringStart = 0; ///< slot of the first unit of `range`
    bool invalid = true;
    bool fullRecompute = true; ///< set by the deriving model: the getters report nothing kept

private:
    FrameRange m_oldValidRange;
    int m_previousStart = 0;
    int m_shift = 0;
    std::array<FrameRange, 4> m_invalidRanges;
    FrameRange m_requestedRange;
};
