#include "blocks/FrameMap.h"

#include "blocks/BlockList.h"

#include <algorithm>

FrameMap::FrameMap(const BlockList &before, const BlockList &after)
{
    for (std::size_t i = 0; i < after.blocks.size(); ++i) {
        for (std::size_t j = 0; j < before.blocks.size(); ++j) {
            const FrameRange common = after.fileRange(i).intersection(before.fileRange(j));
            if (after.blocks[i].filen == before.blocks[j].filen && !common.isEmpty()) {
                m_pieces.push_back(
                    {common.start - before.blocks[j].offst, common.start - after.blocks[i].offst, common.length()});
            }
        }
    }
    // Copies of a frame come after the first one.
    std::stable_sort(m_pieces.begin(), m_pieces.end(),
                     [](const Piece &a, const Piece &b) { return a.before < b.before; });
    m_pieces.push_back({before.endFrame, after.endFrame, 1});
}

long long FrameMap::map(long long frame) const
{
    Piece previous{0, 0, 0};
    for (const Piece &piece : m_pieces) {
        if (frame < piece.before) {
            const long long distance = previous.after - previous.before;
            return piece.after - piece.before == distance ? frame + distance : kGone;
        }
        if (frame < piece.before + piece.length)
            return frame - piece.before + piece.after;
        previous = piece;
    }
    return kGone;
}

long long FrameMap::origin() const
{
    for (const Piece &piece : m_pieces)
        if (piece.after == 0)
            return piece.before;
    return map(0) == 0 ? 0 : kGone;
}
