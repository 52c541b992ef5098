/*
 * Keeps a view's layout as a tree of cuts in one vector and answers what lies at a point. After
 * reset, addRegion appends each cut below a region that is already there and hands the resulting
 * rectangles to the items. The hit test starts at index 1, the first cut added, and follows child
 * indices down. The methods that merge rectangles read the regions or items as they are at the
 * time of the call, so they belong after the cuts.
 */
#include "framework/HitRegionTable.h"

#include "foundation/Rounding.h"
#include "system/CDPI.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace
{
constexpr double kTolerance = 2.0; ///< pixels at 96 dpi

/// Parts share the coordinate of their cut, so that one pixel is no room.
bool hasRoom(const QRect &rect)
{
    return rect.left() < rect.right() && rect.top() < rect.bottom();
}

QRect unite(const QRect &a, const QRect &b)
{
    // Parts without room are left out, since their coordinates would stretch the result; null
    // comes back when neither has any.
    if (!hasRoom(b))
        return hasRoom(a) ? a : QRect();
    return hasRoom(a) ? a.united(b) : b;
}
} // namespace

HitRegionTable::HitRegionTable(int itemCount)
    : m_tolerance(static_cast<int>(std::ceil(CDPI::getInstance().scaledXF(kTolerance))))
{
    reset(QRect(), itemCount);
}

void HitRegionTable::reset(const QRect &bounds, int itemCount)
{
    m_bounds = bounds;
    // Index 0 is a placeholder that m_indices doesn't know, so a real parent has an index above 0
    // and -1 means the bounds.
    m_regions.assign(1, HitRegion());
    m_indices.clear();
    // Rectangles, flags, values and owners of all items are lost here.
    m_items.assign(static_cast<std::size_t>(itemCount), HitRegionItem());
}

int HitRegionTable::find(int key) const
{
    const auto found = m_indices.find(key);
    return found == m_indices.end() ? -1 : found->second;
}

QRect HitRegionTable::parentRect(int parentIndex, bool partB) const
{
    if (parentIndex < 0)
        return m_bounds;
    const HitRegion &parent = m_regions[static_cast<std::size_t>(parentIndex)];
    return partB ? parent.rectB : parent.rectA;
}

void HitRegionTable::addRegion(int key, bool splitAlongX, int size, int hitId, int parentKey, bool parentPartB,
                               int itemA, int itemB, int hitKind)
{
    HitRegion region;
    region.key = key;
    region.itemA = itemA;
    region.itemB = itemB;
    region.alongY = !splitAlongX;
    region.hitId = hitId;
    region.hitKind = hitKind;
    // The parent has to be added earlier; an unknown key silently cuts the bounds.
    region.parent = find(parentKey);

    const QRect room = parentRect(region.parent, parentPartB);
    region.rectA = region.rectB = room;
    const int first = splitAlongX ? room.left() : room.top();
    const int last = splitAlongX ? room.right() : room.bottom();
    // In a room from 0 to 99, size 30 cuts at 30 and size -30 at 69. Size 200 is held at 99.
    region.position = size < 0 ? std::max(last + size, first) : std::min(first + size, last);
    if (splitAlongX) {
        region.rectA.setRight(region.position);
        region.rectB.setLeft(region.position);
    } else {
        region.rectA.setBottom(region.position);
        region.rectB.setTop(region.position);
    }
    // When one part vanishes, the other keeps the whole room, and the divider between them can no
    // longer be hit.
    if (size == 0) {
        region.rectA = QRect();
        region.hitId = -1;
    } else if (region.position == last) {
        region.rectB = QRect();
        region.hitId = -1;
    }

    const int index = static_cast<int>(m_regions.size());
    // The link is set before push_back, which may move the regions and invalidate the reference. A
    // second cut of the same part replaces the first as child.
    if (region.parent >= 0) {
        HitRegion &parent = m_regions[static_cast<std::size_t>(region.parent)];
        (parentPartB ? parent.childB : parent.childA) = index;
    }
    // The item keeps this rectangle even when the part is cut further.
    if (itemA >= 0)
        item(itemA).rectangle = region.rectA;
    if (itemB >= 0)
        item(itemB).rectangle = region.rectB;
    m_regions.push_back(region);
    m_indices[key] = index;
}

void HitRegionTable::addRegionScaled(int key, bool splitAlongX, int hitId, int parentKey, bool parentPartB,
                                     double fraction, int itemA, int itemB, int hitKind)
{
    const QRect room = parentRect(find(parentKey), parentPartB);
    // Edges are inclusive, so a room from 0 to 99 has extent 99; a fraction of 0.25 gives 24.75
    // and a size of 25. A share that rounds to 0 removes part A.
    const int extent = splitAlongX ? room.right() - room.left() : room.bottom() - room.top();
    addRegion(key, splitAlongX, roundHalfUp(extent * fraction), hitId, parentKey, parentPartB, itemA, itemB, hitKind);
}

bool HitRegionTable::isHit(const HitRegion &region, int x, int y) const
{
    if (region.hitId < 0)
        return false;
    switch (region.hitKind) {
    case HitRegion::CutLine:
        // Only the coordinate across the cut is compared, because the walk in hitTest has already
        // narrowed the point down to this room. With a tolerance of 2, a cut at 50 answers from 48
        // to 52.
        return std::abs(region.alongY ? y - region.position - region.offset : x - region.position) <= m_tolerance;
    case HitRegion::PartA:
        return region.rectA.contains(x, y);
    case HitRegion::PartB:
        return region.rectB.contains(x, y);
    default:
        return false;
    }
}

int HitRegionTable::hitTest(int x, int y, int *item) const
{
    *item = -1;
    // At least one real cut is needed, or `region` would still be null after the loop.
    if (!m_bounds.contains(x, y) || m_regions.size() < 2)
        return -1;

    const HitRegion *region = nullptr;
    for (int index = 1; index >= 1 && index < static_cast<int>(m_regions.size());) {
        region = &m_regions[static_cast<std::size_t>(index)];
        // Outer cuts are asked before inner ones, so they win where both are within reach.
        if (isHit(*region, x, y))
            return region->hitId;
        index = region->position > (region->alongY ? y : x) ? region->childA : region->childB;
    }

    // The walk ended at the last cut on its way. Its shared coordinate lies in both parts and
    // counts for part A here.
    if (region->rectA.contains(x, y))
        *item = region->itemA;
    else if (region->rectB.contains(x, y))
        *item = region->itemB;
    // Only one step is followed: the owner of an owner isn't looked up.
    if (*item > 0 && this->item(*item).owner > 0)
        *item = this->item(*item).owner;
    return -1;
}

bool HitRegionTable::regionRects(int key, QRect &a, QRect &b) const
{
    const int index = find(key);
    if (index < 0)
        return false;
    a = m_regions[static_cast<std::size_t>(index)].rectA;
    b = m_regions[static_cast<std::size_t>(index)].rectB;
    return true;
}

void HitRegionTable::setItemHighlighted(HitRegionItem &item, bool on)
{
    // Switching the highlight off leaves the item marked as shown.
    item.flags |= HitRegionItem::Shown;
    if (on)
        item.flags |= HitRegionItem::Highlighted;
    else
        item.flags &= ~HitRegionItem::Highlighted;
}

void HitRegionTable::setItemFlags(HitRegionItem &item, bool first, bool second)
{
    item.flags |= (first ? HitRegionItem::First : 0) | (second ? HitRegionItem::Second : 0);
}

void HitRegionTable::itemFromRegions(int hitId, int itemIndex, int padX, int padY)
{
    QRect covered;
    // Regions that answer with their cut line add nothing. The result is one rectangle around all
    // matching parts, including gaps between them.
    for (const HitRegion &region : m_regions) {
        if (region.hitId != hitId)
            continue;
        if (region.hitKind == HitRegion::PartA)
            covered = unite(covered, region.rectA);
        else if (region.hitKind == HitRegion::PartB)
            covered = unite(covered, region.rectB);
    }
    padX = std::max(padX, 0);
    padY = std::max(padY, 0);
    // Without any part the item stays null, as padding would give it an area.
    item(itemIndex).rectangle = covered.isNull() ? QRect() : covered.adjusted(-padX, -padY, padX, padY) & m_bounds;
}

void HitRegionTable::combineItems(int first, int second, int target)
{
    item(first).owner = target;
    item(second).owner = target;
    const QRect covered = unite(item(first).rectangle, item(second).rectangle);
    // If neither item has room, the target keeps the rectangle it had.
    if (!covered.isNull())
        item(target).rectangle = covered;
}

bool HitRegionTable::boundsOfRegion(int hitId, int key, QRect &out, bool &alongY) const
{
    out = QRect();
    alongY = false;
    int count = 0;
    for (const HitRegion &region : m_regions) {
        // -1 marks cuts that can't be hit, so it must not match them as a group.
        if (region.hitId != hitId || hitId < 0)
            continue;
        out = unite(out, unite(region.rectA, region.rectB));
        if (region.hitKind != HitRegion::CutLine && region.parent > 0) {
            const HitRegion &parent = m_regions[static_cast<std::size_t>(region.parent)];
            out = unite(out, unite(parent.rectA, parent.rectB));
        }
        if (count++ == 0)
            alongY = region.alongY;
    }

    const int index = find(key);
    // For horizontal cuts, top and bottom now come from the keyed region alone while left and
    // right still span the group: cuts over 0 to 99 and 100 to 199 shrink to 0 to 99 for the first
    // one's key.
    if (count > 1 && index >= 0 && m_regions[static_cast<std::size_t>(index)].alongY == alongY) {
        const HitRegion &region = m_regions[static_cast<std::size_t>(index)];
        if (alongY) {
            out.setTop(region.rectA.top());
            out.setBottom(region.rectB.bottom());
        } else {
            out.setLeft(region.rectA.left());
            out.setRight(region.rectB.right());
        }
    }
    return count > 0;
}
