#include "edit/RemoveCommands.h"

#include "blocks/WaveformEnvelope.h"
#include "edit/EditedDocument.h"
#include "filemanager/FileManager.h"
#include "texts/StringTable.h"

namespace FileManagerCommands
{

AudioFileDeleteCommand::AudioFileDeleteCommand(EditedDocument &document, const FrameRange &range, int textId)
    : DataDeleteCommand(*document.soundFiles().getBlockList(), range)
    , AudioFileModifyFileLengthCommand(document, textId)
{
    removeFromSliders(range);
}

AudioFileDeleteCommand::AudioFileDeleteCommand(EditedDocument &document, int startFrame, int endFrame)
    : AudioFileDeleteCommand(document, {startFrame, endFrame}, StringTable::DeleteRange)
{
}

void AudioFileDeleteCommand::redo()
{
    changeSoundAndSliders(Direction::Forward);
    m_document.afterEdit(&FrameRange::emptyRange, false, m_range.start);
}

void AudioFileDeleteCommand::undo()
{
    changeSoundAndSliders(Direction::Back);
    m_document.showWholeLength(m_document.waveformEnvelope().frameCount());
    m_document.afterEdit(&m_range, false);
}

AudioFileCutCommand::AudioFileCutCommand(EditedDocument &document, int startFrame, int endFrame)
    : AudioFileDeleteCommand(document, {startFrame, endFrame}, StringTable::CutRange)
{
}

AudioFileCropToRangeCommand::AudioFileCropToRangeCommand(EditedDocument &document, int startFrame, int endFrame)
    : AudioFileModifyFileLengthCommand(document, StringTable::CropToRange)
    , m_keptRange(startFrame, endFrame)
    , m_deleteBefore(*document.soundFiles().getBlockList(), {0, startFrame})
    , m_deleteAfter(*document.soundFiles().getBlockList(), {endFrame, document.soundFiles().getNumFrames()})
{
    // From the end, so that the first range still names the frames it was made for.
    removeFromSliders(m_deleteAfter.range());
    removeFromSliders(m_deleteBefore.range());
}

AudioFileCommandBase::SoundChange AudioFileCropToRangeCommand::soundChange(Direction direction)
{
    const auto crop = [this] {
        const QMutexLocker lock(&m_document.soundFiles().getMutex());
        m_deleteAfter.redo();
        m_deleteBefore.redo();
    };
    const auto restore = [this] {
        const QMutexLocker lock(&m_document.soundFiles().getMutex());
        m_deleteBefore.undo();
        m_deleteAfter.undo();
    };
    if (direction == Direction::Back)
        return {restore, crop,
                [](WaveformEnvelope &envelope, WaveViewLoadListener *listener) { return envelope.rebuild(listener); }};
    return {crop, restore, [this](WaveformEnvelope &envelope, WaveViewLoadListener *listener) {
                return envelope.onFramesCropped(m_keptRange, listener);
            }};
}

void AudioFileCropToRangeCommand::redo()
{
    changeSoundAndSliders(Direction::Forward);
    m_document.showWholeLength(m_document.waveformEnvelope().frameCount());
    m_document.scrollToStart();
    m_document.afterEdit(&FrameRange::emptyRange, false, 0);
}

void AudioFileCropToRangeCommand::undo()
{
    changeSoundAndSliders(Direction::Back);
    m_document.showWholeLength(m_document.waveformEnvelope().frameCount());
    m_document.afterEdit(&m_keptRange, false);
}

FrameRange AudioFileCropToRangeCommand::follow(const FrameRange &range, Direction direction) const
{
    if (direction == Direction::Forward)
        return m_deleteBefore.follow(m_deleteAfter.follow(range, direction), direction);
    return m_deleteAfter.follow(m_deleteBefore.follow(range, direction), direction);
}

} // namespace FileManagerCommands
