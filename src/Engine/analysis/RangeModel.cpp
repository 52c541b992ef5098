/*
 * Compares the former window with the new one and derives what can be kept, how far it moved and
 * up to four ranges to compute. A deriving model stores its new ranges, calls
 * computeInvalidRanges, reads the getters while it computes, and ends with resetInvalidRanges.
 */
#include "analysis/RangeModel.h"

#include "foundation/Rounding.h"

void RangeModel::computeInvalidRanges(const FrameRange &oldRange, const FrameRange &oldExtent, bool full)
{
    m_invalidRanges = {};
    m_oldValidRange = {};
    m_shift = 0;
    if (full) {
        m_invalidRanges[0] = range.intersection(limit);
        ringStart = 0;
        return;
    }

    m_previousStart = oldRange.start;
    int count = 0;
    if (oldRange != range) {
        oldRange.splitWithOffset(range, m_oldValidRange, m_shift, m_invalidRanges[0], m_invalidRanges[1]);
        count = 2;
    }
    // The range change used slots 0 and 1 if there was one, so the extent writes behind them. Only
    // when the range stood still does the extent decide what is kept.
    if (oldExtent != extent) {
        if (extent.end < oldExtent.end) { // what is left may have moved
            m_invalidRanges[count] = extent;
            m_invalidRanges[count + 1] = {oldExtent.end, limit.end};
        } else {
            FrameRange overlap;
            int offset = 0;
            oldExtent.splitWithOffset(extent, overlap, offset, m_invalidRanges[count], m_invalidRanges[count + 1]);
            if (count == 0) {
                m_oldValidRange = overlap;
                m_shift = offset;
            }
        }
    }
    if (!m_oldValidRange.isEmpty() && m_shift != 0) {
        // If the range goes from [100, 200) to [90, 190), the shift is 10. A ring of 100 that
        // started at slot 0 then starts at 90, and unit 100 is still in slot 0. A ring size of 0
        // fails this test, which also avoids a modulo by zero.
        const bool keepsSlots = m_shift < ringSize && -m_shift < ringSize;
        ringStart = keepsSlots ? (ringStart - m_shift + ringSize) % ringSize : 0;
    }

    const FrameRange computable = range.intersection(limit);
    for (FrameRange &slot : m_invalidRanges)
        slot = slot.intersection(computable);
    normalizeRangeArray(m_invalidRanges.data(), static_cast<int>(m_invalidRanges.size()));
}

void RangeModel::invalidate()
{
    invalid = true;
    m_oldValidRange = {};
    m_shift = 0;
    m_invalidRanges[0] = range;
    m_invalidRanges[1] = {};
}

void RangeModel::resetInvalidRanges()
{
    invalid = false;
    fullRecompute = false;
    m_oldValidRange = {};
    m_shift = 0;
    m_invalidRanges = {};
}

FrameRange RangeModel::invalidRange(int index) const
{
    // Worked out on reading, so the flag also takes effect when it is set after
    // computeInvalidRanges.
    return index == 0 && fullRecompute ? range.intersection(limit) : m_invalidRanges[index];
}

void RangeModel::setRequestedRange(bool enabled, const FrameRange &frames, double framesPerUnit)
{
    m_requestedRange = {};
    if (!enabled || framesPerUnit <= 0.0)
        return;
    m_requestedRange = frames;
    if (!frames.isEmpty())
        m_requestedRange = {roundHalfUp(frames.start / framesPerUnit) - range.start,
                            roundHalfUp(frames.end / framesPerUnit) - range.start};
}

void RangeModel::setRingSize(int size)
{
    ringSize = size;
    ringStart = 0;
}
