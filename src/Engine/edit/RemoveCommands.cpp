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
    takeOut();
    restoreSlidersAfter();
    m_document.waveformEnvelope().onFramesRemoved(m_range);
    m_document.afterEdit(&FrameRange::emptyRange, false);
}

void AudioFileDeleteCommand::undo()
{
    putBack();
    restoreSlidersBefore();
    m_document.waveformEnvelope().onFramesInserted(m_range);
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

void AudioFileCropToRangeCommand::redo()
{
    {
        const QMutexLocker lock(&m_document.soundFiles().getMutex());
        m_deleteAfter.redo();
        m_deleteBefore.redo();
    }
    restoreSlidersAfter();
    m_document.waveformEnvelope().onFramesCropped(m_keptRange);
    m_document.scrollToStart();
    m_document.afterEdit(&FrameRange::emptyRange, false);
}

void AudioFileCropToRangeCommand::undo()
{
    {
        const QMutexLocker lock(&m_document.soundFiles().getMutex());
        m_deleteBefore.undo();
        m_deleteAfter.undo();
    }
    restoreSlidersBefore();
    m_document.waveformEnvelope().rebuild(nullptr);
    m_document.afterEdit(&m_keptRange, false);
}

} // namespace FileManagerCommands
