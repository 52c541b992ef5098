#pragma once

#include <QRect>

#include <map>
#include <vector>

/// One straight cut through a rectangle. The two parts share the coordinate of the cut; a part without room is null.
struct HitRegion {
    enum HitKind { CutLine = 0, PartA = 1, PartB = 2 };

    int key = 0;
    int itemA = -1; ///< items that fill the parts; -1 none
    int itemB = -1;
    bool alongY = true; ///< the cut is a horizontal line
    int position = 0;
    int offset = 0; ///< of the sensitive line from a horizontal cut
    int hitId = -1; ///< what the hit test answers; -1 never
    int hitKind = CutLine;
    int parent = -1; ///< indices of regions
    int childA = -1;
    int childB = -1;
    QRect rectA; ///< left or upper part
    QRect rectB;
};

/// A named area of a view.
struct HitRegionItem {
    enum Flag { Shown = 1, Highlighted = 2, First = 4, Second = 8 };

    QRect rectangle;
    int values[3] = {}; ///< for the view
    int flags = 0;
    int owner = 0; ///< above 0: the hit test answers this item instead
};

/// The layout of a view as a tree of straight cuts, in which the mouse finds the dividers and the areas between them.
/// Lengths are pixels, rectangles include their right and bottom edge.
class HitRegionTable
{
public:
    explicit HitRegionTable(int itemCount);

    void reset(const QRect &bounds, int itemCount);

    /// Cuts the part of an earlier region, or the bounds when there is none with that key. With splitAlongX the parts
    /// lie side by side. `size` is the extent of part A, or below 0 that of part B.
    void addRegion(int key, bool splitAlongX, int size, int hitId, int parentKey, bool parentPartB, int itemA,
                   int itemB, int hitKind);
    /// Part A takes a share of the room.
    void addRegionScaled(int key, bool splitAlongX, int hitId, int parentKey, bool parentPartB, double fraction,
                         int itemA, int itemB, int hitKind);

    /// The hit id at a point, or -1 and in `item` the area there, or -1 as well.
    int hitTest(int x, int y, int *item) const;

    HitRegionItem &item(int index) { return m_items[static_cast<std::size_t>(index)]; }
    const HitRegionItem &item(int index) const { return m_items[static_cast<std::size_t>(index)]; }
    /// False when no region has the key.
    bool regionRects(int key, QRect &a, QRect &b) const;

    static void setItemHighlighted(HitRegionItem &item, bool on);
    /// Sets the flags First and Second, and never clears them.
    static void setItemFlags(HitRegionItem &item, bool first, bool second);
    /// The item covers all parts that answer the hit id, widened by the padding.
    void itemFromRegions(int hitId, int itemIndex, int padX, int padY);
    /// Hits of both items count for the target, which covers both.
    void combineItems(int first, int second, int target);
    /// What the regions of a hit id cover together, along the cut only as far as the one with the key. False: none.
    bool boundsOfRegion(int hitId, int key, QRect &out, bool &alongY) const;

private:
    /// Index, or -1.
    int find(int key) const;
    QRect parentRect(int parentIndex, bool partB) const;
    bool isHit(const HitRegion &region, int x, int y) const;

    int m_tolerance;
    QRect m_bounds;
    std::vector<HitRegion> m_regions; ///< the first one stands for the bounds
    std::map<int, int> m_indices;     ///< by key
    std::vector<HitRegionItem> m_items;
};
