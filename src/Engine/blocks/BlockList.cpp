/*
 * Edits an ordered list in which a block stores its first document frame, its file and the
 * difference between the two positions, while its length follows from the next start or from
 * endFrame. Edits split blocks at the borders of a range, then erase, insert or shift whole
 * blocks, and may merge neighbours at the end. Whenever a start shifts, offst shifts by the
 * opposite amount, so the block keeps naming the same file frames.
 */
#include "blocks/BlockList.h"

#include "xml/XmlValues.h"

#include <algorithm>

FrameRange BlockList::fileRange(std::size_t index) const
{
    return {blocks[index].start + blocks[index].offst, blockEnd(index) + blocks[index].offst};
}

std::size_t BlockList::firstBlockFrom(int frame) const
{
    const auto found = std::lower_bound(blocks.begin(), blocks.end(), frame,
                                        [](const Block &block, int value) { return block.start < value; });
    return static_cast<std::size_t>(found - blocks.begin());
}

std::size_t BlockList::splitAt(int frame)
{
    // The index is that of the first block starting at or after the frame, so the block to split
    // is the one before it. The second half keeps offst, because the difference holds for the
    // whole block.
    const std::size_t index = firstBlockFrom(frame);
    const bool isBoundary = index == 0 || frame >= endFrame || (index < blocks.size() && blocks[index].start == frame);
    if (!isBoundary) {
        Block second = blocks[index - 1];
        second.start = frame;
        blocks.insert(blocks.begin() + static_cast<std::ptrdiff_t>(index), second);
    }
    return index;
}

void BlockList::extractRange(const FrameRange &range, BlockList &saved) const
{
    std::size_t first = firstBlockFrom(range.start);
    // A range that begins inside a block needs that block too. With starts 0 and 100, the range 40
    // to 120 first finds index 1 and steps back to 0; the saved copy then starts at 40.
    if (first > 0 && (first == blocks.size() ? range.start < endFrame : blocks[first].start > range.start))
        --first;
    const std::size_t end = std::max(first, firstBlockFrom(range.end));
    saved.blocks.assign(blocks.begin() + static_cast<std::ptrdiff_t>(first),
                        blocks.begin() + static_cast<std::ptrdiff_t>(end));
    if (!saved.blocks.empty())
        saved.blocks.front().start = range.start;
    saved.endFrame = range.end;
}

void BlockList::removeRange(const FrameRange &range, BlockList *saved, bool merge)
{
    // The copy is taken before the splits, while the blocks are still unchanged.
    if (saved)
        extractRange(range, *saved);
    // The start is split first: a split at the end inserts behind this index and leaves it valid,
    // whereas the reverse order could shift the end index.
    const auto first = static_cast<std::ptrdiff_t>(splitAt(range.start));
    const auto end = static_cast<std::ptrdiff_t>(splitAt(range.end));
    blocks.erase(blocks.begin() + first, blocks.begin() + end);
    for (auto block = blocks.begin() + first; block != blocks.end(); ++block) {
        // Removing 20 frames in front of a block {100, 1, 0} gives {80, 1, 20}, which is still
        // file frame 100.
        block->start -= range.length();
        block->offst += range.length();
    }
    endFrame -= range.length();
    if (merge)
        coalesce();
}

void BlockList::insertList(const BlockList &other, const FrameRange &range, bool merge)
{
    if (endFrame == 0) {
        *this = other;
        return;
    }
    const auto index = static_cast<std::ptrdiff_t>(splitAt(range.start));
    for (auto block = blocks.begin() + index; block != blocks.end(); ++block) {
        block->start += range.length();
        block->offst -= range.length();
    }
    // The other list is not shifted here: its starts must already be the document positions from
    // range.start on.
    blocks.insert(blocks.begin() + index, other.blocks.begin(), other.blocks.end());
    endFrame += range.length();
    if (merge)
        coalesce();
}

void BlockList::replaceRange(const std::vector<Block> &newBlocks, const FrameRange &range, std::vector<Block> *replaced)
{
    // The old blocks are stored before newBlocks is read, so both arguments must not be the same
    // vector.
    if (replaced) {
        BlockList saved;
        extractRange(range, saved);
        *replaced = std::move(saved.blocks);
    }
    const auto first = static_cast<std::ptrdiff_t>(splitAt(range.start));
    const auto end = static_cast<std::ptrdiff_t>(splitAt(range.end));
    blocks.erase(blocks.begin() + first, blocks.begin() + end);
    blocks.insert(blocks.begin() + first, newBlocks.begin(), newBlocks.end());
    coalesce();
}

int BlockList::moveTo(int startFrame)
{
    if (blocks.empty())
        return 0;
    const int distance = startFrame - blocks.front().start;
    for (Block &block : blocks) {
        block.start += distance;
        block.offst -= distance;
    }
    endFrame += distance;
    return distance;
}

void BlockList::coalesce()
{
    // Neighbours touch in the document, so the same file and the same offst mean that the file
    // frames continue as well.
    const auto continues = [](const Block &a, const Block &b) { return a.filen == b.filen && a.offst == b.offst; };
    blocks.erase(std::unique(blocks.begin(), blocks.end(), continues), blocks.end());
}

void BlockList::fileNumbers(std::vector<int> &numbers) const
{
    for (const Block &block : blocks)
        numbers.push_back(block.filen);
    std::sort(numbers.begin(), numbers.end());
    numbers.erase(std::unique(numbers.begin(), numbers.end()), numbers.end());
}

bool BlockList::findBlock(int frame, Block &found, int &end) const
{
    if (frame >= endFrame || blocks.empty() || frame < blocks.front().start)
        return false;
    std::size_t index = firstBlockFrom(frame);
    // Stepping back cannot pass the first block, as frames before its start were turned away
    // above.
    if (index == blocks.size() || blocks[index].start > frame)
        --index;
    found = blocks[index];
    end = blockEnd(index);
    return true;
}

void BlockList::readFromElement(const AdvXMLParser::Element &element)
{
    blocks.clear();
    endFrame = 0;
    // The order of the elements becomes the order of the list, and the binary search relies on
    // ascending starts.
    for (const AdvXMLParser::Element *child : element.children("Block")) {
        Block block;
        readAttribute(block.start, *child, "start");
        readAttribute(block.filen, *child, "filen");
        readAttribute(block.offst, *child, "offst");
        blocks.push_back(block);
    }
    readAttribute(endFrame, element, "endFrame");
}

void BlockList::writeToElement(AdvXMLParser::Element &element) const
{
    for (const Block &block : blocks) {
        AdvXMLParser::Element &child = element.appendChild("Block");
        setAttributeValue(child, "start", block.start);
        setAttributeValue(child, "filen", block.filen);
        setAttributeValue(child, "offst", block.offst);
    }
    // The end of the last block is stored nowhere else.
    setAttributeValue(element, "endFrame", endFrame);
}
