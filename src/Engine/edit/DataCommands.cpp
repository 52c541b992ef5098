/*
 * Carries out edits on block lists: frames leave the main list for the command's saved list or
 * come back from it, which makes undo the reverse of redo. Pastes and insertions therefore need a
 * filled saved list before their first redo, while a deletion fills its own by running. The
 * follow() methods carry a range from elsewhere across an edit or its undo.
 */
#include "edit/DataCommands.h"

#include "blocks/BlockListModel.h"
#include "blocks/FileManagerBase.h"

#include <QMutexLocker>
#include <QRecursiveMutex>

#include <algorithm>

namespace FileManagerCommands
{

namespace
{
// Frames behind the removed part move down by its length, and frames inside it fall to its start.
// With 10 to 20 removed, frame 5 stays, 15 becomes 10 and 30 becomes 20, so a range wholly inside
// becomes empty.
FrameRange afterRemoval(const FrameRange &range, const FrameRange &removed)
{
    const auto moved = [&removed](int frame) { return frame - std::clamp(frame - removed.start, 0, removed.length()); };
    return {moved(range.start), moved(range.end)};
}

// Sound inserted exactly at the start pushes the range along, and at the end it stays outside. For
// the range 10 to 20 and 5 new frames, inserting at 10 gives 15 to 25, at 15 gives 10 to 25, and
// at 20 changes nothing.
FrameRange afterInsertion(const FrameRange &range, const FrameRange &inserted)
{
    const int length = inserted.length();
    return {range.start + (range.start >= inserted.start ? length : 0),
            range.end + (range.end > inserted.start ? length : 0)};
}
} // namespace

DataCommand::DataCommand(BlockListModel &model, const FrameRange &range, int ownedFile)
    : m_model(model)
    , m_range(range)
    , m_id(model.registerCommand(this, range.end))
    , m_ownedFile(ownedFile)
{
    // m_savedList is declared before m_id and would be initialised before it, so the lookup waits
    // for the body, where the id is valid.
    m_savedList = &model.savedList(m_id);
}

DataCommand::~DataCommand()
{
    m_model.unregisterCommand(m_id, m_ownedFile);
}

QString DataCommand::getLogText() const
{
    return getName() + QLatin1Char(' ') + QString::fromStdString(m_range.toString());
}

void DataCommand::takeOut()
{
    if (m_range.isEmpty())
        return;
    const QMutexLocker lock(&m_model.owner().getMutex());
    m_model.takeOut(m_range, m_id);
    m_model.owner().blocksChanged();
}

void DataCommand::putBack()
{
    if (m_range.isEmpty())
        return;
    const QMutexLocker lock(&m_model.owner().getMutex());
    m_model.mainList.insertList(*m_savedList, m_range);
    m_model.owner().blocksChanged();
}

void DataCommand::takeFile(int file)
{
    std::vector<int> released;
    // The old file numbers must be collected before the blocks that name them are cleared.
    m_savedList->fileNumbers(released);
    m_savedList->blocks.clear();
    // The last value is added to a document frame to get the file frame. For a range at 1000 it is
    // -1000, so document frame 1000 reads file frame 0.
    if (!m_range.isEmpty())
        m_savedList->blocks.push_back({m_range.start, file, -m_range.start});
    m_savedList->endFrame = m_range.end;
    if (m_ownedFile != -1)
        released.push_back(m_ownedFile);
    m_ownedFile = file;
    // Files are released last, when neither the saved list nor m_ownedFile names them. A file that
    // is taken again is kept.
    for (const int old : released) {
        if (old != file)
            m_model.releaseFile(old);
    }
}

FrameRange DataDeleteCommand::follow(const FrameRange &range, Direction direction) const
{
    return direction == Direction::Forward ? afterRemoval(range, m_range) : afterInsertion(range, m_range);
}

void DataCopyCommand::redo()
{
    if (!m_range.isEmpty())
        m_model.mainList.extractRange(m_range, *m_savedList);
}

DataPasteIntoCommand::DataPasteIntoCommand(BlockListModel &model, int position, const DataCopyCommand &copy)
    : DataCommand(model, {position, position + copy.range().length()})
{
    *m_savedList = copy.savedList();
    // The copied blocks still stand at the frames they were copied from.
    m_savedList->moveTo(position);
}

FrameRange DataPasteIntoCommand::follow(const FrameRange &range, Direction direction) const
{
    return direction == Direction::Forward ? afterInsertion(range, m_range) : afterRemoval(range, m_range);
}

DataInsertCommand::DataInsertCommand(BlockListModel &model, int file, int firstFrame, int endFrame, int position)
    : DataPasteIntoCommand(model, {position, position + endFrame - firstFrame}, file)
{
    // With position 500 and firstFrame 200 the offset is -300, so document frame 500 reads file
    // frame 200.
    if (!m_range.isEmpty())
        m_savedList->blocks.push_back({position, file, firstFrame - position});
}

// No block is added here and ownedFile() is -1, so takeFile() must supply the sound before the
// first redo.
DataInsertCommand::DataInsertCommand(BlockListModel &model, int frameCount, int position)
    : DataPasteIntoCommand(model, {position, position + frameCount})
{
}

DataPasteOverCommand::DataPasteOverCommand(BlockListModel &model, const FrameRange &overwritten,
                                           const DataCopyCommand &copy)
    : DataPasteIntoCommand(model, overwritten.start, copy)
    , m_overwritten(model, overwritten)
{
}

void DataPasteOverCommand::redo()
{
    // One lock spans both steps, so that no other holder of the mutex meets the document with the
    // old sound gone and the new one not yet in. The steps lock it again themselves, which takes a
    // recursive mutex.
    const QMutexLocker lock(&m_model.owner().getMutex());
    m_overwritten.redo();
    DataPasteIntoCommand::redo();
}

void DataPasteOverCommand::undo()
{
    const QMutexLocker lock(&m_model.owner().getMutex());
    // The pasted sound must leave first, because the overwritten range counts in frames of the
    // document without it.
    DataPasteIntoCommand::undo();
    m_overwritten.undo();
}

FrameRange DataPasteOverCommand::follow(const FrameRange &range, Direction direction) const
{
    // When 50 frames replace 100 to 300, a range of 400 to 500 first moves to 200 to 300 and then
    // to 250 to 350. Going back takes the same steps in reverse.
    if (direction == Direction::Forward)
        return DataPasteIntoCommand::follow(m_overwritten.follow(range, direction), direction);
    return m_overwritten.follow(DataPasteIntoCommand::follow(range, direction), direction);
}

DataTransformCommand::~DataTransformCommand()
{
    // This has to happen here, before the base destructor unregisters the command to which the
    // saved list belongs.
    m_model.keepRecordedFrames(*m_savedList);
}

void DataTransformCommand::exchange()
{
    if (!m_range.isEmpty())
        m_model.exchange(m_range, id());
}

} // namespace FileManagerCommands
