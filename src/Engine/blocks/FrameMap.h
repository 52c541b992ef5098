#pragma once

#include <vector>

class BlockList;

/// Says where frames of a document's sound have gone since it had other blocks: cue points follow it through edits.
class FrameMap
{
public:
    static constexpr long long kGone = -1;

    FrameMap(const BlockList &before, const BlockList &after);

    /// The new place of a frame or of the old end; kGone when it was removed. What was only changed, by a fade for
    /// instance, has kept its length and so its place.
    long long map(long long frame) const;
    /// Where the first frame stood before; kGone when it is a new one.
    long long origin() const;

private:
    struct Piece {
        long long before;
        long long after;
        long long length;
    };

    std::vector<Piece> m_pieces; ///< by `before`; the last one stands for the ends
};
