/*
 * Inserts recorded takes and silence, and finds the latest take that is still in the document. A
 * take arrives with its file, while silence gets one in the first prepare(). The search goes
 * through the history from the newest command to the oldest and remembers those it has passed,
 * because they may have moved or removed an older take.
 */
#include "edit/InsertCommands.h"

#include "edit/EditedDocument.h"
#include "filemanager/FileManager.h"
#include "texts/StringTable.h"

#include <numeric>

namespace FileManagerCommands
{

AudioFileRecordCommand::AudioFileRecordCommand(EditedDocument &document, int file, int firstFrame, int endFrame,
                                               int position, int takeNumber, bool alreadyRecorded, int)
    : DataInsertCommand(*document.soundFiles().getBlockList(), file, firstFrame, endFrame, position)
    , AudioFileCommandBase(document, StringTable::RecordRange)
    , m_takeNumber(takeNumber)
    , m_alreadyRecorded(alreadyRecorded)
{
}

void AudioFileRecordCommand::redo()
{
    // The take's blocks are already in the document on this first run, and inserting them again
    // would double the sound. Clearing the flag makes a redo after an undo insert them.
    if (m_alreadyRecorded) {
        m_alreadyRecorded = false;
        m_document.afterEdit(nullptr, true);
        return;
    }
    changeSound(Direction::Forward);
    m_document.afterEdit(&m_range, true);
}

void AudioFileRecordCommand::undo()
{
    changeSound(Direction::Back);
    m_document.afterEdit(&FrameRange::emptyRange, true);
}

AudioFileInsertSilenceCommand::AudioFileInsertSilenceCommand(EditedDocument &document, int frameCount, int position,
                                                             bool selectAfter, const FrameRange &selectionBefore)
    : DataInsertCommand(*document.soundFiles().getBlockList(), frameCount, position)
    , AudioFileModifyFileLengthCommand(document, StringTable::InsertSilenceAt)
    , m_selectAfter(selectAfter)
    , m_selectionBefore(selectionBefore)
{
    insertIntoSliders(m_range);
}

bool AudioFileInsertSilenceCommand::prepare(Direction direction)
{
    // The file stays with the command through undo, so a redo doesn't write it again.
    if (ownedFile() == -1) {
        const int file = m_document.soundFiles().createTempFile();
        if (file == -1 || !writeSilence(file, m_range.length())) {
            m_failed = giveUpFile(file);
            return m_failed;
        }
        takeFile(file);
    }
    return prepareSound(direction);
}

bool FindLastRecordCommand::visit(Command *command)
{
    found = dynamic_cast<AudioFileRecordCommand *>(command);
    if (found) {
        // The list runs from newest to oldest, so it is read backwards to replay the edits in the
        // order they happened. A take at 100 to 200 goes to 150 to 250 when 50 frames are pasted
        // at 0, then to 30 to 130 when 0 to 120 is deleted; the opposite order would give 50 to
        // 130.
        range = std::accumulate(m_newer.rbegin(), m_newer.rend(), found->range(),
                                [](const FrameRange &take, const Command *newer) {
                                    return newer->follow(take, Command::Direction::Forward);
                                });
        // Nothing of this take is left, so the search goes on to an older one, for which this
        // command counts as a newer edit too.
        if (range.isEmpty())
            found = nullptr;
    }
    m_newer.push_back(command);
    return !found;
}

} // namespace FileManagerCommands
