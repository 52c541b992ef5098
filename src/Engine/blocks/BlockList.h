#pragma once

#include "ranges/FrameRange.h"

#include <vector>

namespace AdvXMLParser
{
class Element;
}

/// A run of document frames that lie in a numbered sound file, up to the next block or the end of its list.
struct Block {
    int start = 0; ///< first document frame
    int filen = 0; ///< number of the sound file
    int offst = 0; ///< file frame minus document frame
};

/// A stretch of a document's sound as an ordered list of blocks.
///
/// Starts strictly increase and every block covers at least one frame. The callers pass ranges that are not empty
/// and lie inside the list, and insert lists that describe exactly the inserted range. Not locked: the lists of a
/// document belong to the GUI thread and change under the file manager's mutex.
class BlockList
{
public:
    BlockList() = default;
    explicit BlockList(int end)
        : endFrame(end)
    {
    }

    bool isEmpty() const { return blocks.empty(); }
    /// End of a block in document frames.
    int blockEnd(std::size_t index) const { return index + 1 < blocks.size() ? blocks[index + 1].start : endFrame; }
    /// The file frames that a block covers.
    FrameRange fileRange(std::size_t index) const;

    /// Copies the blocks that cover the range; the result keeps the document positions.
    void extractRange(const FrameRange &range, BlockList &saved) const;
    /// Takes the range out and closes the gap.
    void removeRange(const FrameRange &range, BlockList *saved = nullptr, bool merge = true);
    /// Opens a gap for the range and puts the other list into it. An empty document becomes a copy of the other list.
    void insertList(const BlockList &other, const FrameRange &range, bool merge = true);
    /// Puts other blocks in the place of a range; the length stays.
    void replaceRange(const std::vector<Block> &newBlocks, const FrameRange &range,
                      std::vector<Block> *replaced = nullptr);
    /// Moves the whole list to a new first frame and answers the distance.
    int moveTo(int startFrame);
    /// Merges blocks that continue their predecessor in the same file.
    void coalesce();

    /// Adds the files of this list to a sorted list without duplicates.
    void fileNumbers(std::vector<int> &numbers) const;
    /// The block that holds a frame, with its end; false at or after the end of the list.
    bool findBlock(int frame, Block &found, int &end) const;

    void readFromElement(const AdvXMLParser::Element &element);
    void writeToElement(AdvXMLParser::Element &element) const;

    std::vector<Block> blocks;
    int endFrame = 0;

private:
    std::size_t firstBlockFrom(int frame) const;
    /// Makes a block begin at the frame, unless the list ends there, and answers its index.
    std::size_t splitAt(int frame);
};
