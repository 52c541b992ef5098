#pragma once

#include "blocks/BlockList.h"

#include <functional>
#include <map>
#include <vector>

namespace AdvXMLParser
{
class Element;
}
class Command;
class FileManagerBase;
class TransferProgress;

/// Where the frames of a document are: the main list, and what every living edit command keeps for undo and redo.
///
/// Frames that no list refers to any more are squeezed out of their files when a command is deleted. GUI thread;
/// the owner's mutex is taken by whoever changes the main list, and here by all operations that move frames.
class BlockListModel
{
public:
    explicit BlockListModel(FileManagerBase &owner);
    /// A copy for a dry run: it works on the other owner's files.
    BlockListModel(const BlockListModel &other, FileManagerBase &owner);
    BlockListModel(const BlockListModel &) = delete;
    BlockListModel &operator=(const BlockListModel &) = delete;

    FileManagerBase &owner() const { return m_owner; }

    void reset();
    /// The document becomes the whole file.
    void initWithFile(int file, int frameCount);
    /// The last `frameCount` frames of a file, just written, join the end of the document.
    void appendFrames(int file, int frameCount);

    /// Gives a data command its identifier and its saved list, which stays at its address.
    int registerCommand(const Command *command, int rangeEnd);
    BlockList &savedList(int commandId) { return m_savedLists.at(commandId); }
    /// Moves a range of the document into the command's saved list. What only the list before referred to is given
    /// back: after a save, undo data may lie in other files than the same frames of the document.
    void takeOut(const FrameRange &range, int commandId);
    /// The command's saved list and a range take each other's place. They are the same sound, one of them with a fade
    /// for instance.
    void exchange(const FrameRange &range, int commandId);
    /// Forgets the saved list and gives back the file space that only it referred to.
    /// ownedFile: the file that the command made, or -1.
    void unregisterCommand(int commandId, int ownedFile);

    /// Recorded frames of a list stay in their file until the document is saved, although no undo leads back to them:
    /// after a crash they are all that is left of the take.
    void keepRecordedFrames(const BlockList &list);
    void releaseRecordedFrames();

    /// Squeezes everything out of a file that no list refers to. Files of the user are left alone.
    void releaseFile(int file);

    /// Writes the document into a new file in document order and lets every list refer to it from then on.
    /// `publish` runs when all frames are written. When it, a copy or the user (through the progress) says no, all
    /// lists are as they were.
    bool consolidateInto(int targetFile, TransferProgress *progress, const std::function<bool()> &publish = {});
    /// Copies what only undo data still needs of a file into a temporary file.
    /// False when that failed; the lists then refer to the file as before.
    bool evacuateFile(int file, TransferProgress *progress);

    /// Diagnostic dump.
    void dumpToElement(AdvXMLParser::Element &element) const;

    BlockList mainList;
    /// The document when it was opened and when it was saved last. They follow the frames but keep none alive.
    BlockList openedSound;
    BlockList savedSound;
    /// The same for finding places in the sound: after an exchange they name what stands in the document.
    BlockList openedPlaces;
    BlockList savedPlaces;
    /// Set while the whole document is discarded: deleted commands then leave the files alone.
    bool resetting = false;

private:
    /// File frames that have moved, and where to.
    struct Move {
        FrameRange range;
        int file;
        int distance; ///< added to a frame number
    };

    /// All lists but the main one follow.
    void redirectOthers(int file, const std::vector<Move> &moves);
    /// Frames outside of the ranges, which are ascending and disjoint, are about to go.
    void forgetFramesOutside(int file, const std::vector<FrameRange> &used);
    /// Lets a list follow the moves of one file, which are ascending and disjoint.
    static void redirect(BlockList &list, int file, const std::vector<Move> &moves);
    /// The frames of a file that a list refers to, appended.
    static void collectRanges(const BlockList &list, int file, std::vector<FrameRange> &ranges);

    FileManagerBase &m_owner;
    /// By command identifier. An entry keeps its address.
    std::map<int, BlockList> m_savedLists;
    std::map<int, const Command *> m_commands;
    int m_nextCommandId = 0;
};
