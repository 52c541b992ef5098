#pragma once

#include "edit/AudioCommandBases.h"
#include "edit/DataCommands.h"

namespace FileManagerCommands
{

class AudioFileDeleteCommand : public DataDeleteCommand, public AudioFileModifyFileLengthCommand
{
public:
    AudioFileDeleteCommand(EditedDocument &document, int startFrame, int endFrame);

    bool prepare(Direction direction) override { return prepareSound(direction); }
    void redo() override;
    void undo() override;
    QString getName() const override { return describe(m_range); }

protected:
    AudioFileDeleteCommand(EditedDocument &document, const FrameRange &range, int textId);

private:
    SoundChange soundChange(Direction direction) override
    {
        return lengthChange(*this, direction == Direction::Back ? Direction::Forward : Direction::Back);
    }
};

/// A delete under another name; the sound was copied to the clipboard before.
class AudioFileCutCommand : public AudioFileDeleteCommand
{
public:
    AudioFileCutCommand(EditedDocument &document, int startFrame, int endFrame);
};

/// Removes everything except one range.
class AudioFileCropToRangeCommand : public Command, public AudioFileModifyFileLengthCommand
{
public:
    AudioFileCropToRangeCommand(EditedDocument &document, int startFrame, int endFrame);

    bool prepare(Direction direction) override { return prepareSound(direction); }
    void redo() override;
    void undo() override;
    FrameRange follow(const FrameRange &range, Direction direction) const override;
    QString getName() const override { return describe(m_keptRange); }

private:
    SoundChange soundChange(Direction direction) override;

    FrameRange m_keptRange;
    DataDeleteCommand m_deleteBefore;
    DataDeleteCommand m_deleteAfter;
};

} // namespace FileManagerCommands
