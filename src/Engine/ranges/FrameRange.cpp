/*
 * Does arithmetic on frame ranges whose end is the start of whatever follows, and on lists of
 * them. Results without frames are returned as a default range, so their position is lost. The
 * list functions build on one merge pass that expects its input sorted; normalizeRanges() and
 * compactRangeList() sort first, while mergeRangeList() leaves that to its caller. Searching,
 * combining and making disjoint likewise walk the lists in ascending order and do not sort their
 * input.
 */
#include "ranges/FrameRange.h"

#include "foundation/Rounding.h"
#include "xml/XmlValues.h"

#include <algorithm>
#include <cstdio>

const FrameRange FrameRange::emptyRange;

namespace
{
/// Joins touching and overlapping entries of a sorted array and closes up the rest. The freed entries are zero.
int mergeSorted(FrameRange *ranges, int count)
{
    // The end of the merged entry grows while the inner loop runs, so chains join in one go:
    // [0,5], [4,9], [9,12] become [0,12]. Absorbed entries turn empty and are skipped when the
    // outer loop reaches them.
    for (int i = 0; i < count; ++i) {
        FrameRange &merged = ranges[i];
        if (merged.isEmpty())
            continue;
        for (int j = i + 1; j < count && ranges[j].start <= merged.end; ++j) {
            if (ranges[j].isEmpty())
                continue;
            merged.unite(ranges[j]);
            ranges[j] = FrameRange();
        }
    }
    FrameRange *const end =
        std::remove_if(ranges, ranges + count, [](const FrameRange &range) { return range.start == range.end; });
    // std::remove_if leaves unspecified values behind the new end, so these are overwritten.
    std::fill(end, ranges + count, FrameRange());
    return static_cast<int>(end - ranges);
}
} // namespace

void FrameRange::normalize()
{
    if (end < start)
        std::swap(start, end);
}

FrameRange FrameRange::intersection(const FrameRange &other) const
{
    const FrameRange common(std::max(start, other.start), std::min(end, other.end));
    return common.isEmpty() ? FrameRange() : common;
}

// Also covers a gap between the two: [0,5] and [10,12] give [0,12]. An empty range counts with its
// position, so uniting with a default one would pull the start to 0 or below; mergeSorted() skips
// empty entries for that reason.
void FrameRange::unite(const FrameRange &other)
{
    start = std::min(start, other.start);
    end = std::max(end, other.end);
}

FrameRange &FrameRange::shift(int frames)
{
    start += frames;
    end += frames;
    return *this;
}

void FrameRange::centerOn(int frame)
{
    // Computed in double, as end - start or a sum of both could overflow an int. The length is
    // kept: [10,15] has its centre at 12.5, rounded to 13, so centring on 20 gives [17,22].
    const double centre = (static_cast<double>(end) - start) * 0.5 + start;
    shift(frame - roundHalfUp(centre));
}

bool FrameRange::contains(const FrameRange &other, bool *partial) const
{
    const bool whole = start <= other.start && end >= other.end;
    // Partial excludes the whole case, so at most one of the two answers is true.
    if (partial)
        *partial = !whole && !intersection(other).isEmpty();
    return whole;
}

// Cuts the other range at the borders of this one: [10,20] splits [5,25] into the overlap [10,20],
// left [5,10] and right [20,25]. Without an overlap the other range comes back whole on one side.
void FrameRange::split(const FrameRange &other, FrameRange &overlap, FrameRange &left, FrameRange &right,
                       bool keepSides) const
{
    // Copies, since callers pass the same object in and out.
    const FrameRange self = *this;
    const FrameRange whole = other;
    overlap = self.intersection(whole);
    left = right = FrameRange();
    if (overlap.isEmpty()) {
        (keepSides && self.end <= whole.start ? right : left) = whole;
        return;
    }
    if (whole.start < overlap.start)
        left = FrameRange(whole.start, overlap.start);
    if (overlap.end < whole.end)
        right = FrameRange(overlap.end, whole.end);
    // Without keepSides a single remainder is found in left, whichever side it came from: [0,10]
    // and [5,20] leave [10,20] there.
    if (left.isEmpty() && !keepSides)
        std::swap(left, right);
}

void FrameRange::splitWithOffset(const FrameRange &other, FrameRange &overlap, int &offset, FrameRange &left,
                                 FrameRange &right) const
{
    // Taken before the split, which may overwrite either range when the caller passes the same
    // object in and out.
    const int distance = start - other.start;
    split(other, overlap, left, right);
    offset = overlap.isEmpty() ? 0 : distance;
}

// Gives the frames that belong to just one of the two: [0,10] and [5,20] yield [0,5] and [10,20].
// Ranges without common frames come back unchanged, even if they touch.
void FrameRange::symmetricDifference(const FrameRange &other, FrameRange &first, FrameRange &second) const
{
    const FrameRange a = *this;
    const FrameRange b = other;
    const FrameRange common = a.intersection(b);
    if (common.isEmpty()) {
        first = a;
        second = b;
    } else {
        first = FrameRange(std::min(a.start, b.start), common.start);
        second = FrameRange(common.end, std::max(a.end, b.end));
    }
    // A single remainder goes first: [0,10] and [0,15] give [10,15] and an empty second range.
    if (first.isEmpty()) {
        first = second;
        second = FrameRange();
    }
}

std::string FrameRange::toString() const
{
    char text[80];
    std::snprintf(text, sizeof text, "[%i,%i]", start, end);
    return text;
}

void FrameRange::loadFromElement(const AdvXMLParser::Element &element)
{
    // The attribute names must match those in saveToElement().
    readAttribute(start, element, "start");
    readAttribute(end, element, "end");
}

void FrameRange::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "start", start);
    setAttributeValue(element, "end", end);
}

void compactRangeList(std::vector<FrameRange> &ranges)
{
    ranges.resize(static_cast<std::size_t>(normalizeRanges(ranges.data(), static_cast<int>(ranges.size()))));
}

int normalizeRanges(FrameRange *ranges, int count)
{
    std::sort(ranges, ranges + count);
    return mergeSorted(ranges, count);
}

int normalizeRangeArray(FrameRange *ranges, int count)
{
    return normalizeRanges(ranges, count);
}

// Unlike compactRangeList() this does not sort, so the entries must already ascend by start, or
// neighbours that overlap can be missed.
void mergeRangeList(std::vector<FrameRange> &ranges)
{
    ranges.resize(static_cast<std::size_t>(mergeSorted(ranges.data(), static_cast<int>(ranges.size()))));
}

// Needs a sorted list of disjoint entries. With [0,10] and [20,30], the range [5,15] is not found
// but sets partial; found is written only on success.
bool findRange(const std::vector<FrameRange> &ranges, const FrameRange &range, bool *partial, FrameRange *found)
{
    if (partial)
        *partial = false;
    // Only the last entry that begins at or before the range can hold it; the one after it can still overlap.
    const auto next = std::upper_bound(ranges.begin(), ranges.end(), range.start,
                                       [](int frame, const FrameRange &entry) { return frame < entry.start; });
    bool overlaps = next != ranges.end() && next->start < range.end;
    if (next != ranges.begin()) {
        const FrameRange &candidate = *(next - 1);
        if (candidate.end >= range.end) {
            if (found)
                *found = candidate;
            return true;
        }
        overlaps = overlaps || candidate.end > range.start;
    }
    if (partial)
        *partial = overlaps;
    return false;
}

// Splits the wanted ranges into parts that are available and parts that are not: [0,10] and
// [20,30] against [5,25] give inside [5,10] and [20,25], outside [10,20]. Both inputs must ascend,
// and results are appended to what the output lists already hold.
void combineRangeLists(const std::vector<FrameRange> &available, const std::vector<FrameRange> &wanted,
                       std::vector<FrameRange> &inside, std::vector<FrameRange> &outside, bool mergeInside)
{
    auto first = available.begin();
    for (const FrameRange &range : wanted) {
        // Entries that end before this range cannot matter to later ones either, so the search
        // never goes back. The inner loop uses its own iterator, because one entry may serve
        // several wanted ranges.
        while (first != available.end() && first->end <= range.start)
            ++first;
        int position = range.start;
        for (auto entry = first; entry != available.end() && entry->start < range.end; ++entry) {
            const FrameRange common = entry->intersection(range);
            if (common.isEmpty())
                continue;
            if (position < common.start)
                outside.emplace_back(position, common.start);
            inside.push_back(common);
            position = common.end;
        }
        if (position < range.end)
            outside.emplace_back(position, range.end);
    }
    if (mergeInside)
        mergeRangeList(inside);
    compactRangeList(outside);
}

// Trims each range to what its predecessors leave uncovered: [0,10], [5,15], [20,25] become
// [0,10], [10,15], [20,25], and the gap before 20 makes the answer true. The source must ascend by
// start and be a different vector from the result, which is cleared first. Touching pieces are not
// joined.
bool makeRangesDisjoint(const std::vector<FrameRange> &source, std::vector<FrameRange> &result)
{
    result.clear();
    bool hasGap = false;
    for (FrameRange range : source) {
        if (!result.empty()) {
            const int covered = result.back().end;
            if (range.end <= covered)
                continue;
            hasGap = hasGap || covered < range.start;
            range.start = std::max(range.start, covered);
        }
        result.push_back(range);
    }
    return hasGap;
}
