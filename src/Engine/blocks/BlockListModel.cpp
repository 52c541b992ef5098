/*
 * Keeps track of which file frames the document and its undo data use, and reclaims the rest.
 * Edits move blocks between the main list and a command's saved list; when a list lets go of a
 * file, releaseFile gathers what all of them still use, closes the gaps and redirects every list
 * to the new positions. Saving and evacuating copy frames first and redirect only after all copies
 * have succeeded, so a failure leaves the lists as they were. The opened and saved lists follow
 * such moves without keeping frames alive.
 */
#include "blocks/BlockListModel.h"

#include "blocks/FileManagerBase.h"
#include "blocks/FrameMap.h"
#include "history/CommandHistory.h"
#include "xml/XmlValues.h"

#include <QMutexLocker>
#include <QRecursiveMutex>

#include <algorithm>
#include <limits>

namespace
{
// Marks frames in the opened and saved lists that are gone from their file, so that FrameMap
// cannot match them with other sound that later lies at the same place.
constexpr int kNoFile = -1;
/// Instead of a command's identifier.
constexpr int kKeptRecording = -1;
} // namespace

BlockListModel::BlockListModel(FileManagerBase &owner)
    : m_owner(owner)
{
}

// The opened and saved lists and the command pointers start out empty in the copy. Identifiers
// continue from the same number, so new commands cannot collide with the copied lists.
BlockListModel::BlockListModel(const BlockListModel &other, FileManagerBase &owner)
    : mainList(other.mainList)
    , resetting(other.resetting)
    , m_owner(owner)
    , m_savedLists(other.m_savedLists)
    , m_nextCommandId(other.m_nextCommandId)
{
}

// Saved lists are emptied but not erased, since savedList throws for an unknown identifier. The
// identifier counter also runs on.
void BlockListModel::reset()
{
    mainList = openedSound = savedSound = openedPlaces = savedPlaces = BlockList();
    // Commands outside the history, such as a pending copy, still hold on to their lists.
    for (auto &entry : m_savedLists)
        entry.second = BlockList();
    resetting = false;
}

void BlockListModel::initWithFile(int file, int frameCount)
{
    reset();
    if (frameCount > 0) {
        mainList.blocks.push_back({0, file, 0});
        mainList.endFrame = frameCount;
    }
}

void BlockListModel::appendFrames(int file, int frameCount)
{
    if (frameCount <= 0)
        return;
    // With 500 frames in the file, 100 of them new, and a document end of 300, the offset is 100:
    // document frame 300 is file frame 400. Appending 50 more gives 550 - 50 - 400 = 100 again, so
    // coalesce joins the two blocks.
    const int offset = m_owner.getFileFrames(file) - frameCount - mainList.endFrame;
    mainList.blocks.push_back({mainList.endFrame, file, offset});
    mainList.endFrame += frameCount;
    mainList.coalesce();
}

int BlockListModel::registerCommand(const Command *command, int rangeEnd)
{
    const int id = m_nextCommandId++;
    m_savedLists.emplace(id, BlockList(rangeEnd));
    m_commands.emplace(id, command);
    return id;
}

void BlockListModel::takeOut(const FrameRange &range, int commandId)
{
    BlockList &saved = savedList(commandId);
    std::vector<int> files;
    // The file numbers are read now because removeRange overwrites the saved list. The files are
    // released only afterwards, when the old references are gone.
    saved.fileNumbers(files);
    mainList.removeRange(range, &saved);
    for (int file : files)
        releaseFile(file);
}

void BlockListModel::exchange(const FrameRange &range, int commandId)
{
    BlockList &saved = savedList(commandId);
    // The maps must be built while the main list still holds the old blocks, since they locate
    // those blocks in the opened and saved lists.
    for (BlockList *places : {&openedPlaces, &savedPlaces})
        FrameMap(*places, mainList).replaceIn(*places, saved);
    // The blocks are moved out first because replaceRange writes the replaced ones into
    // saved.blocks. The saved end stays valid, as both sides have the same length.
    const std::vector<Block> other = std::move(saved.blocks);
    QMutexLocker lock(&m_owner.getMutex());
    mainList.replaceRange(other, range, &saved.blocks);
    m_owner.blocksChanged();
}

void BlockListModel::unregisterCommand(int commandId, int ownedFile)
{
    const auto saved = m_savedLists.find(commandId);
    if (saved == m_savedLists.end())
        return;
    std::vector<int> files;
    if (ownedFile >= 0)
        files.push_back(ownedFile);
    saved->second.fileNumbers(files);
    // The list has to go before the files are released, or its own references would keep the
    // frames alive.
    m_savedLists.erase(saved);
    m_commands.erase(commandId);
    if (resetting)
        return;
    for (int file : files)
        releaseFile(file);
}

void BlockListModel::keepRecordedFrames(const BlockList &list)
{
    const int file = m_owner.getRecordingFileNumber();
    std::vector<FrameRange> recorded;
    collectRanges(list, file, recorded);
    if (recorded.empty() || resetting)
        return;
    BlockList &kept = m_savedLists[kKeptRecording];
    for (const FrameRange &range : recorded) {
        // The kept ranges are packed one after another into a list of their own. File ranges 200
        // to 250 and 400 to 430 become {0, file, 200} and {50, file, 350} with the end at 80.
        kept.blocks.push_back({kept.endFrame, file, range.start - kept.endFrame});
        kept.endFrame += range.length();
    }
}

void BlockListModel::releaseRecordedFrames()
{
    if (m_savedLists.erase(kKeptRecording) > 0)
        releaseFile(m_owner.getRecordingFileNumber());
}

void BlockListModel::collectRanges(const BlockList &list, int file, std::vector<FrameRange> &ranges)
{
    for (std::size_t i = 0; i < list.blocks.size(); ++i)
        if (list.blocks[i].filen == file)
            ranges.push_back(list.fileRange(i));
}

// Cuts blocks at the borders of the moves, while document positions stay. A block {0, 1, 0} of 100
// frames, with frames 20 to 50 moved to file 2 by -20, becomes {0, 1, 0}, {20, 2, -20} and {50, 1,
// 0}.
void BlockListModel::redirect(BlockList &list, int file, const std::vector<Move> &moves)
{
    std::vector<Block> result;
    result.reserve(list.blocks.size());
    for (std::size_t i = 0; i < list.blocks.size(); ++i) {
        const Block &block = list.blocks[i];
        if (block.filen != file) {
            result.push_back(block);
            continue;
        }
        const FrameRange range = list.fileRange(i);
        int frame = range.start;
        // Finds the first move that ends behind the frame; it either holds the frame or lies ahead
        // of it.
        auto move = std::upper_bound(moves.begin(), moves.end(), frame,
                                     [](int value, const Move &candidate) { return value < candidate.range.end; });
        while (frame < range.end) {
            const bool moved = move != moves.end() && move->range.start <= frame;
            int end = range.end;
            if (move != moves.end())
                end = std::min(end, moved ? move->range.end : move->range.start);
            Block piece{frame - block.offst, file, block.offst};
            if (moved) {
                piece.filen = move->file;
                piece.offst += move->distance;
                ++move;
            }
            result.push_back(piece);
            frame = end;
        }
    }
    list.blocks = std::move(result);
    list.coalesce();
}

void BlockListModel::redirectOthers(int file, const std::vector<Move> &moves)
{
    for (auto &entry : m_savedLists)
        redirect(entry.second, file, moves);
    for (BlockList *list : {&openedSound, &savedSound, &openedPlaces, &savedPlaces})
        redirect(*list, file, moves);
}

void BlockListModel::forgetFramesOutside(int file, const std::vector<FrameRange> &used)
{
    // Everything between and behind the used ranges is treated as moved to no file. With no used
    // range this is the whole file.
    std::vector<Move> lost;
    int start = 0;
    for (const FrameRange &range : used) {
        if (range.start > start)
            lost.push_back({{start, range.start}, kNoFile, 0});
        start = range.end;
    }
    lost.push_back({{start, std::numeric_limits<int>::max()}, kNoFile, 0});
    for (BlockList *list : {&openedSound, &savedSound, &openedPlaces, &savedPlaces})
        redirect(*list, file, lost);
}

void BlockListModel::releaseFile(int file)
{
    if (m_owner.isFileMarked(file))
        return;
    // The mutex is recursive, which matters here because consolidateInto already holds it when it
    // calls this method.
    QMutexLocker lock(&m_owner.getMutex());
    std::vector<FrameRange> used;
    collectRanges(mainList, file, used);
    for (const auto &entry : m_savedLists)
        collectRanges(entry.second, file, used);
    compactRangeList(used);
    forgetFramesOutside(file, used);
    if (used.empty()) {
        m_owner.discardFile(file);
        return;
    }

    std::vector<FrameRange> gaps;
    std::vector<Move> moves;
    int removed = 0;
    int previousEnd = 0;
    for (const FrameRange &range : used) {
        // With a smallest gap of 50 and used frames 100 to 200 and 210 to 300, only 0 to 100 is
        // closed. Both ranges move by -100 and the 10 frames between them stay.
        if (range.start - previousEnd >= m_owner.smallestGap(file)) {
            gaps.emplace_back(previousEnd, range.start);
            removed += range.start - previousEnd;
        }
        moves.push_back({range, file, -removed});
        previousEnd = range.end;
    }
    // The unused tail is cut off before anything moves, so a failure here needs no redirecting.
    if (previousEnd < m_owner.getFileFrames(file) && !m_owner.fileCommand(file, previousEnd))
        return;
    if (gaps.empty())
        return;
    const int movedEnd = m_owner.compactFile(file, gaps);
    // Frames from movedEnd on are still in their old place. If it is 250, a range from 210 to 300
    // is redirected only up to 250.
    for (Move &move : moves)
        move.range = move.range.intersection({0, movedEnd});
    moves.erase(std::remove_if(moves.begin(), moves.end(), [](const Move &move) { return move.range.isEmpty(); }),
                moves.end());
    redirect(mainList, file, moves);
    redirectOthers(file, moves);
}

bool BlockListModel::consolidateInto(int targetFile, TransferProgress *progress, const std::function<bool()> &publish)
{
    // For every source file the frames that are now in the target too.
    std::map<int, std::vector<Move>> copied;
    for (std::size_t i = 0; i < mainList.blocks.size(); ++i) {
        const Block &block = mainList.blocks[i];
        const FrameRange range = mainList.fileRange(i);
        if (!m_owner.copyFileFrames(block.filen, range.start, targetFile, block.start, range.length(), progress))
            return false;
        // Each frame's place in the target equals its document position. A block {50, 3, 20}
        // copies file frames from 70 on to 50, a distance of -20.
        copied[block.filen].push_back({range, targetFile, -block.offst});
    }
    if (publish && !publish())
        return false;

    QMutexLocker lock(&m_owner.getMutex());
    for (auto &[file, moves] : copied) {
        // Frames that stand in the document more than once: any one of their places will do.
        std::stable_sort(moves.begin(), moves.end(),
                         [](const Move &a, const Move &b) { return a.range.start < b.range.start; });
        int end = 0;
        for (Move &move : moves) {
            // Ranges are clipped to make them disjoint, as redirect requires: after 0 to 100, a
            // range from 60 to 150 begins at 100. The distance is the same for all frames of a
            // move and needs no change.
            move.range.start = std::max(move.range.start, end);
            end = std::max(end, move.range.end);
        }
        moves.erase(std::remove_if(moves.begin(), moves.end(), [](const Move &move) { return move.range.isEmpty(); }),
                    moves.end());
        redirectOthers(file, moves);
    }
    // The target holds the document in order, so a single block describes it, and endFrame stays.
    if (!mainList.isEmpty())
        mainList.blocks.assign(1, {0, targetFile, 0});
    // Marking keeps releaseFile from ever changing the target. The source files are released last,
    // when only undo data outside the document can still need them.
    m_owner.markFile(targetFile);
    for (const auto &entry : copied)
        releaseFile(entry.first);
    return true;
}

bool BlockListModel::evacuateFile(int file, TransferProgress *progress)
{
    std::vector<FrameRange> inDocument;
    std::vector<FrameRange> saved;
    collectRanges(mainList, file, inDocument);
    for (const auto &entry : m_savedLists)
        collectRanges(entry.second, file, saved);
    compactRangeList(inDocument);
    compactRangeList(saved);
    std::vector<FrameRange> shared;
    std::vector<FrameRange> undoOnly;
    combineRangeLists(inDocument, saved, shared, undoOnly, true);
    if (undoOnly.empty())
        return true;

    const int refuge = m_owner.createTempFile();
    if (refuge < 0)
        return false;
    std::vector<Move> moves;
    int position = 0;
    for (const FrameRange &range : undoOnly) {
        if (!m_owner.copyFileFrames(file, range.start, refuge, position, range.length(), progress)) {
            m_owner.discardFile(refuge);
            return false;
        }
        // The copies are packed: ranges 100 to 150 and 300 to 320 go to 0 and 50, with distances
        // -100 and -250.
        moves.push_back({range, refuge, position - range.start});
        position += range.length();
    }
    // The main list uses none of these frames and needs no redirecting.
    redirectOthers(file, moves);
    return true;
}

void BlockListModel::dumpToElement(AdvXMLParser::Element &element) const
{
    mainList.writeToElement(element.makeChild("Main"));
    AdvXMLParser::Element &commands = element.makeChild("Commands");
    for (const auto &[id, list] : m_savedLists) {
        AdvXMLParser::Element &child = commands.appendChild("Command");
        const auto command = m_commands.find(id);
        // The kept recording belongs to no command and is written without a type name.
        if (command != m_commands.end())
            setAttributeValue(child, "ptr", CommandHistory::commandTypeName(*command->second));
        list.writeToElement(child);
    }
    std::map<int, int> sizes;
    int nextFile = 0;
    m_owner.getFileSizes(sizes, nextFile);
    std::string text;
    for (const auto &[file, frames] : sizes)
        text += "File: " + std::to_string(file) + "  size: " + std::to_string(frames) + "\n";
    element.makeChild("Files").setText(text);
}
