#pragma once

#include <QMetaType>

#include <algorithm>
#include <cstdint>
#include <string>
#include <vector>

namespace AdvXMLParser
{
class Element;
}

/// Half-open interval of sample frames: start <= f < end. [0, 0] stands for "no range".
struct FrameRange {
    std::int32_t start = 0;
    std::int32_t end = 0;

    static const FrameRange emptyRange;

    constexpr FrameRange() = default;
    constexpr FrameRange(std::int32_t startFrame, std::int32_t endFrame)
        : start(startFrame)
        , end(endFrame)
    {
    }

    std::int32_t length() const { return end - start; }
    /// Also true for a reversed range.
    bool isEmpty() const { return start >= end; }

    /// Puts the ends into ascending order.
    void normalize();

    void intersect(const FrameRange &other, FrameRange &result) const { result = intersection(other); }
    /// The common frames, or [0, 0].
    FrameRange intersection(const FrameRange &other) const;
    /// Grows to cover the other range and any gap between the two.
    void unite(const FrameRange &other);

    FrameRange &shift(int frames);
    /// The move operations keep the length. Only moveStartTo stops at frame 0.
    void moveStartTo(int frame) { shift(std::max(frame, 0) - start); }
    void moveEndTo(int frame) { shift(frame - end); }
    void centerOn(int frame);

    /// Whether the other range lies wholly inside. On false, partial tells whether the two overlap.
    bool contains(const FrameRange &other, bool *partial = nullptr) const;

    /// Cuts the other range into its part inside this one and the parts left and right of it; missing parts are
    /// [0, 0]. Without keepSides a single outer part is always delivered as left.
    void split(const FrameRange &other, FrameRange &overlap, FrameRange &left, FrameRange &right,
               bool keepSides = false) const;
    /// Like split; offset is the distance from the other range's start to this one's (0 without an overlap).
    void splitWithOffset(const FrameRange &other, FrameRange &overlap, int &offset, FrameRange &left,
                         FrameRange &right) const;
    /// The frames that belong to exactly one of the two ranges.
    void symmetricDifference(const FrameRange &other, FrameRange &first, FrameRange &second) const;

    /// "[start,end]"
    std::string toString() const;

    /// Attributes "start" and "end" of the owner's element. An absent attribute leaves the value as it was.
    void loadFromElement(const AdvXMLParser::Element &element);
    void saveToElement(AdvXMLParser::Element &element) const;

    friend constexpr bool operator==(const FrameRange &a, const FrameRange &b)
    {
        return a.start == b.start && a.end == b.end;
    }
    friend constexpr bool operator!=(const FrameRange &a, const FrameRange &b) { return !(a == b); }
    friend constexpr bool operator<(const FrameRange &a, const FrameRange &b)
    {
        return a.start != b.start ? a.start < b.start : a.end < b.end;
    }
};

Q_DECLARE_METATYPE(FrameRange)

// Lists of ranges. Normal form: no empty entries, ascending, no two entries overlapping or touching.

/// Brings any list into normal form.
void compactRangeList(std::vector<FrameRange> &ranges);
/// The same on an array; returns the new count. Entries past it carry no meaning.
int normalizeRanges(FrameRange *ranges, int count);
/// The same, with the freed entries set to [0, 0].
int normalizeRangeArray(FrameRange *ranges, int count);
/// Normal form for a list that is sorted already.
void mergeRangeList(std::vector<FrameRange> &ranges);

/// Whether one entry of a list in normal form holds the whole range; found receives that entry.
/// On false, partial tells whether the list covers a part of it.
bool findRange(const std::vector<FrameRange> &ranges, const FrameRange &range, bool *partial = nullptr,
               FrameRange *found = nullptr);

/// Appends the parts of wanted that available covers to inside, and all others to outside (left compacted).
/// Both inputs are sorted and free of overlaps. Without mergeInside, pieces from touching entries stay apart.
void combineRangeLists(const std::vector<FrameRange> &available, const std::vector<FrameRange> &wanted,
                       std::vector<FrameRange> &inside, std::vector<FrameRange> &outside, bool mergeInside);

/// Copies a sorted list, cutting each entry where an earlier one ends. True when the result has a gap.
bool makeRangesDisjoint(const std::vector<FrameRange> &source, std::vector<FrameRange> &result);
