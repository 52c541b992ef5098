/*
 * Compares two block lists by the file frames they share and derives where each stretch of old
 * sound stands now. The constructor picks the pieces that kept their order, then adds moved ones
 * that overlap none already taken. Lookups prefer the ordered pieces, and replaceIn uses the same
 * pieces backwards to carry changed blocks into the old list.
 */
#include "blocks/FrameMap.h"

#include "blocks/BlockList.h"

#include <algorithm>

FrameMap::FrameMap(const BlockList &before, const BlockList &after)
    : m_oldEnd(before.endFrame)
    , m_newEnd(after.endFrame)
{
    std::vector<Piece> pieces;
    for (std::size_t i = 0; i < after.blocks.size(); ++i) {
        for (std::size_t j = 0; j < before.blocks.size(); ++j) {
            // The overlap is in file frames; subtracting each list's own offst gives its old and
            // its new document position.
            const FrameRange common = after.fileRange(i).intersection(before.fileRange(j));
            if (after.blocks[i].filen == before.blocks[j].filen && !common.isEmpty()) {
                pieces.push_back(
                    {common.start - before.blocks[j].offst, common.start - after.blocks[i].offst, common.length()});
            }
        }
    }
    std::sort(pieces.begin(), pieces.end(), [](const Piece &a, const Piece &b) { return a.after < b.after; });

    // Copies of a phrase stand beside it. The most sound that has kept its order tells which one is the old one.
    std::vector<long long> lengths;
    std::vector<std::size_t> previous;
    std::size_t last = 0;
    // Finds the chain with the most frames in which both positions ascend. Take pieces (before,
    // after, length) of (0, 0, 100), (0, 100, 100) and (100, 200, 50): the third reaches 150
    // through the first, and the second, a copy, stays out.
    for (std::size_t i = 0; i < pieces.size(); ++i) {
        const Piece &piece = pieces[i];
        lengths.push_back(piece.length);
        previous.push_back(i);
        for (std::size_t j = 0; j < i; ++j) {
            const bool isInOrder = pieces[j].before + pieces[j].length <= piece.before &&
                                   pieces[j].after + pieces[j].length <= piece.after;
            if (isInOrder && lengths[j] + piece.length > lengths[i]) {
                lengths[i] = lengths[j] + piece.length;
                previous[i] = j;
            }
        }
        if (lengths[i] > lengths[last])
            last = i;
    }
    // A piece that is its own predecessor begins the chain. The walk runs backwards, hence the
    // insertion at the front.
    for (std::size_t i = last; i < pieces.size(); i = previous[i] == i ? pieces.size() : previous[i])
        m_pieces.insert(m_pieces.begin(), pieces[i]);
    m_inOrder = m_pieces.size();
    for (const Piece &piece : pieces) {
        // Pieces added by this loop count as well, so of several moved copies only the first is
        // kept.
        const bool isCopy = std::any_of(m_pieces.begin(), m_pieces.end(), [&](const Piece &other) {
            return piece.before < other.before + other.length && other.before < piece.before + piece.length;
        });
        if (!isCopy)
            m_pieces.push_back(piece);
    }
}

long long FrameMap::map(long long frame) const
{
    const FrameRange found = map(frame, frame + 1);
    return !found.isEmpty() ? found.start : frame == m_oldEnd ? m_newEnd : kGone;
}

FrameRange FrameMap::map(long long start, long long end) const
{
    FrameRange left;
    // Ordered pieces extend the result across inserted sound: with (0, 0, 50) and (50, 80, 50),
    // the stretch 40 to 60 becomes 40 to 90. A moved piece counts only if nothing was found before
    // it.
    for (std::size_t i = 0; i < m_pieces.size() && (i < m_inOrder || left.isEmpty()); ++i) {
        const Piece &piece = m_pieces[i];
        const long long first = std::max(start, piece.before);
        const long long behind = std::min(end, piece.before + piece.length);
        if (first >= behind)
            continue;
        if (left.isEmpty())
            left.start = static_cast<int>(first - piece.before + piece.after);
        left.end = static_cast<int>(behind - piece.before + piece.after);
    }
    return left;
}

long long FrameMap::origin() const
{
    const auto first =
        std::find_if(m_pieces.begin(), m_pieces.end(), [](const Piece &piece) { return piece.after == 0; });
    return first == m_pieces.end() ? kGone : first->before;
}

void FrameMap::replaceIn(BlockList &before, const BlockList &changed) const
{
    if (changed.isEmpty())
        return;
    const FrameRange range(changed.blocks.front().start, changed.endFrame);
    for (const Piece &piece : m_pieces) {
        const FrameRange common =
            range.intersection({static_cast<int>(piece.after), static_cast<int>(piece.after + piece.length)});
        if (common.isEmpty())
            continue;
        BlockList part;
        changed.extractRange(common, part);
        // A piece that stood at 200 and is now at 50 takes changed frames 80 to 100 back to 230 to
        // 250. Lengths stay equal, so the old positions of the other pieces remain valid.
        part.moveTo(static_cast<int>(common.start - piece.after + piece.before));
        before.replaceRange(part.blocks, {part.blocks.front().start, part.endFrame});
    }
}
