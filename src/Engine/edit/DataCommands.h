#pragma once

#include "history/Command.h"
#include "ranges/FrameRange.h"

class BlockListModel;
class BlockList;

/// The undoable edits of a document's sound.
///
/// The data commands say what an edit does to the block lists; the audio commands, derived from them, add the lock,
/// new sound files, the sliders, the waveform envelope and the windows. Sound is never overwritten: a command keeps the
/// blocks that undo or redo needs in a list of its own, and the files they name stay as long as the command lives.
namespace FileManagerCommands
{

/// Works on one range of the document and owns a saved block list, which the block list model keeps for it.
class DataCommand : public Command
{
public:
    /// The owned file is the one made for this command, or -1.
    DataCommand(BlockListModel &model, const FrameRange &range, int ownedFile = -1);
    /// Gives back what only this command still refers to.
    ~DataCommand() override;

    QString getLogText() const override;

    int id() const { return m_id; }
    const FrameRange &range() const { return m_range; }
    int ownedFile() const { return m_ownedFile; }
    const BlockList &savedList() const { return *m_savedList; }

    /// Moves the range out of the document into the saved list, or back in. Nothing happens for an empty range.
    void takeOut();
    void putBack();

protected:
    /// The saved list becomes the first frames of a file, placed at the range. The command owns the file from now on
    /// and releases the one before.
    void takeFile(int file);

    BlockListModel &m_model;
    FrameRange m_range;
    BlockList *m_savedList;

private:
    int m_id;
    int m_ownedFile;
};

class DataDeleteCommand : public DataCommand
{
public:
    using DataCommand::DataCommand;

    void redo() override { takeOut(); }
    void undo() override { putBack(); }
    FrameRange follow(const FrameRange &range, Direction direction) const override;
};

class DataCopyCommand : public DataCommand
{
public:
    using DataCommand::DataCommand;

    void redo() override;
    void undo() override {}

    /// For sound that comes from elsewhere: the copy is the beginning of a file made for it.
    void setSourceFile(int file) { takeFile(file); }
};

class DataPasteIntoCommand : public DataCommand
{
public:
    using DataCommand::DataCommand;
    /// Pastes what the copy holds at a frame of the document. The copy may be deleted afterwards.
    DataPasteIntoCommand(BlockListModel &model, int position, const DataCopyCommand &copy);

    void redo() override { putBack(); }
    void undo() override { takeOut(); }
    FrameRange follow(const FrameRange &range, Direction direction) const override;
};

class DataInsertCommand : public DataPasteIntoCommand
{
public:
    /// Inserts frames [firstFrame, endFrame) of a file, which belongs to the command from now on.
    DataInsertCommand(BlockListModel &model, int file, int firstFrame, int endFrame, int position);
    /// Inserts a number of frames whose file is made later.
    DataInsertCommand(BlockListModel &model, int frameCount, int position);
};

class DataPasteOverCommand : public DataPasteIntoCommand
{
public:
    DataPasteOverCommand(BlockListModel &model, const FrameRange &overwritten, const DataCopyCommand &copy);

    void redo() override;
    void undo() override;
    FrameRange follow(const FrameRange &range, Direction direction) const override;

protected:
    const FrameRange &overwrittenRange() const { return m_overwritten.range(); }

private:
    DataDeleteCommand m_overwritten;
};

/// Replaces a range by other sound of the same length. The saved list holds the sound that is not in the document:
/// the new one before the first run and after an undo, else the old one.
class DataTransformCommand : public DataCommand
{
public:
    using DataCommand::DataCommand;
    ~DataTransformCommand() override;

    void redo() override { exchange(); }
    void undo() override { exchange(); }

private:
    void exchange();
};

} // namespace FileManagerCommands
