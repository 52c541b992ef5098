#pragma once

#include "ranges/FrameRange.h"

#include <vector>

class BlockList;

/// Says where frames of a document's sound have gone since it had other blocks: cue points follow it through edits.
class FrameMap
{
public:
    static constexpr long long kGone = -1;

    FrameMap(const BlockList &before, const BlockList &after);

    /// The new place of a frame or of the old end; kGone when it was removed.
    long long map(long long frame) const;
    /// What is left of a stretch, with the sound that was inserted into it; empty when nothing is.
    FrameRange map(long long start, long long end) const;
    /// Where the first frame stood before; kGone when it is a new one.
    long long origin() const;
    /// Of the present sound.
    int endFrame() const { return m_newEnd; }

    /// A fade or a filter is about to put changed frames in the place of others: the list before names them from then
    /// on.
    void replaceIn(BlockList &before, const BlockList &changed) const;

private:
    struct Piece {
        long long before;
        long long after;
        long long length;
    };

    /// No old frame is in two of them. Those in the old order come first, the others have moved.
    std::vector<Piece> m_pieces;
    std::size_t m_inOrder = 0;
    int m_oldEnd;
    int m_newEnd;
};
