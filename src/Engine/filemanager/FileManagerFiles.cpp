// The numbered files that a document's sound lies in.

#include "blocks/BlockList.h"
#include "filemanager/FileManager.h"
#include "filemanager/FileSaver.h"
#include "foundation/Logger.h"
#include "soundfile/TransferProgress.h"

#include <QMutexLocker>

#include <algorithm>

namespace
{
// Frames per piece of a copy: the mutex is held for one piece at a time, and progress is reported
// in between. It also bounds the buffer of zeros.
constexpr int kCopyFrames = 80000;

/// Appends to the target. Other threads read through the source between the pieces. 0, or what copyFramesFrom answers
/// after a failure.
int copyInPieces(SoundFile &source, QRecursiveMutex &sourceMutex, FrameRange range, SoundFile &target,
                 TransferProgress &progress)
{
    while (!range.isEmpty()) {
        const int count = std::min(range.length(), kCopyFrames);
        QMutexLocker lock(&sourceMutex);
        // The seek is repeated for each piece because another thread may have moved the shared
        // read position while the mutex was free. A failed seek counts as 0 frames copied and so
        // becomes kUnreadable, while a negative answer becomes -1.
        const int copied = source.seekRead(range.start) ? source.copyTo(target, count) : 0;
        lock.unlock();
        if (copied != count)
            return copied < 0 ? -1 : RecordingDestination::kUnreadable;
        range.start += count;
        if (!progress.add(count))
            return -1;
    }
    return 0;
}
} // namespace

int FileManager::temporaryFormat(int format)
{
    // Others end at 4 GiB.
    return SF_FORMAT_W64 | SoundFile::linearSubtype(format);
}

// Rate, channel count and sample type are taken from the document's format entry, so a document
// without one gets -1. A number is used up only when the file could be created.
int FileManager::createTempFile()
{
    const FileEntry *model = formatEntry();
    if (!model || m_tempFolder.isEmpty())
        return -1;
    auto entry = std::make_unique<FileEntry>();
    const SF_INFO &info = model->file.info;
    if (!entry->create(newTempPath("sound"), info.samplerate, info.channels, temporaryFormat(info.format)))
        return -1;
    QMutexLocker lock(&m_mutex);
    m_files[m_nextFile] = std::move(entry);
    return m_nextFile++;
}

// The recording keeps its entry and is cut to zero frames, unless it is protected. The current
// main file is left alone, and other numbers lose their entry.
void FileManager::discardFile(int file)
{
    QMutexLocker lock(&m_mutex);
    if (file == kRecordingFile)
        fileCommand(file, 0);
    else if (file != m_currentFile)
        m_files.erase(file);
}

// Goes on with silence where the source ends. Copying 200000 frames from the start of a file that
// holds 100000 takes pieces of 80000 and 20000 frames of sound, then 80000 and 20000 of silence.
// After a failure or a stop by the progress, the pieces already written stay in the target.
bool FileManager::copyFileFrames(int sourceFile, int sourceFrame, int targetFile, int targetFrame, int frameCount,
                                 TransferProgress *progress)
{
    FileEntry *source = findEntry(sourceFile);
    FileEntry *target = findEntry(targetFile);
    if (!source || !target)
        return false;
    while (frameCount > 0) {
        // Analysis threads read through the same handle between the pieces.
        QMutexLocker lock(&m_mutex);
        int count = std::min(frameCount, kCopyFrames);
        const sf_count_t available = source->file.info.frames - sourceFrame;
        if (available <= 0) {
            // A video without sound consists of frames that no file holds.
            if (!writeFileSilence(targetFile, targetFrame, count))
                return false;
        } else {
            count = static_cast<int>(std::min<sf_count_t>(count, available));
            const bool canMove = source->file.seekRead(sourceFrame) && target->file.seekWrite(targetFrame);
            const int copied = canMove ? source->file.copyTo(target->file, count) : -1;
            // A short count that isn't negative is put down to the source, so the save error then
            // speaks of unreadable sound.
            if (copied != count) {
                logFileError("Could not copy sound into:", target->path.toUtf8(), target->file.errorText());
                if (copied >= 0)
                    m_saveError = FileSaver::unreadableSoundText();
                return false;
            }
        }
        lock.unlock();
        sourceFrame += count;
        targetFrame += count;
        frameCount -= count;
        if (progress && !progress->add(count))
            return false;
    }
    return true;
}

int FileManager::compactFile(int file, const std::vector<FrameRange> &gaps)
{
    FileEntry *entry = findEntry(file);
    return entry && !entry->isProtected ? entry->file.removeRanges(gaps) : 0;
}

// Cuts the file to the given number of frames. False also for an unknown or protected file.
bool FileManager::fileCommand(int file, int frameCount)
{
    FileEntry *entry = findEntry(file);
    return entry && !entry->isProtected && entry->file.truncate(frameCount);
}

// From now on compactFile, fileCommand, writeFileFrames and writeFileSilence refuse to change the
// file. Reading from it goes on as before.
void FileManager::markFile(int file)
{
    if (FileEntry *entry = findEntry(file))
        entry->isProtected = true;
}

bool FileManager::isFileMarked(int file) const
{
    const FileEntry *entry = findEntry(file);
    return entry && entry->isProtected;
}

int FileManager::getFileFrames(int file) const
{
    const FileEntry *entry = findEntry(file);
    return entry ? static_cast<int>(entry->file.info.frames) : 0;
}

void FileManager::getFileSizes(std::map<int, int> &sizes, int &nextFile) const
{
    sizes.clear();
    for (const auto &entry : m_files)
        sizes[entry.first] = static_cast<int>(entry.second->file.info.frames);
    nextFile = m_nextFile;
}

bool FileManager::writeFileFrames(int file, int frame, const float *input, int frameCount)
{
    // Seek and write need one lock together, as the position belongs to the shared handle. The
    // mutex is recursive, so a caller may hold it already.
    QMutexLocker lock(&m_mutex);
    FileEntry *entry = findEntry(file);
    return entry && !entry->isProtected && entry->file.seekWrite(frame) &&
           entry->file.writef_float(input, frameCount) == frameCount;
}

bool FileManager::writeFileSilence(int file, int frame, int frameCount)
{
    QMutexLocker lock(&m_mutex);
    FileEntry *entry = findEntry(file);
    if (!entry || entry->isProtected || !entry->file.seekWrite(frame))
        return false;
    // One buffer serves all pieces, which is why it needs no more than kCopyFrames frames. The
    // count must not be negative, as it becomes an unsigned size here. Zeros may be written as
    // shorts whatever the file's sample type, since libsndfile converts them.
    const std::vector<short> zeros(std::size_t(std::min(frameCount, kCopyFrames)) *
                                   std::size_t(entry->file.info.channels));
    // Starts at 1 to enter the loop; a write that brings nothing ends it with frames left over,
    // which answers false.
    int written = 1;
    while (frameCount > 0 && written > 0) {
        written = entry->file.writef_short(zeros.data(), std::min(frameCount, kCopyFrames));
        frameCount -= written;
    }
    return frameCount <= 0;
}

int FileManager::importFrames(SoundFile &source, WaveViewLoadListener *listener)
{
    const int file = createTempFile();
    if (file < 0)
        return -1;
    const int frames = static_cast<int>(source.info.frames);
    TransferProgress progress(listener, frames);
    // The frame count has been narrowed to int, so the caller must not pass a longer source. On
    // failure the half-filled file is discarded and the reason handed on.
    const int failure = copyInPieces(source, m_mutex, {0, frames}, m_files.at(file)->file, progress);
    if (failure == 0)
        return file;
    logFileError("Could not copy sound into:", m_files.at(file)->path.toUtf8(), source.errorText());
    discardFile(file);
    return failure;
}

// The blocks are appended one after the other, so the new file holds the copied range without
// gaps. Another kind of RecordingDestination gives -1, as the numbered files of the source are
// needed. The source's mutex is taken for reading and this document's for silence, never both at
// once by this method.
int FileManager::copyFramesFrom(RecordingDestination &source, const BlockList &copied, WaveViewLoadListener *listener)
{
    auto *other = dynamic_cast<FileManager *>(&source);
    const int file = other ? createTempFile() : -1;
    if (file < 0)
        return -1;
    other->reopenReturnedFile();
    SoundFile &target = m_files.at(file)->file;
    TransferProgress progress(listener, copied.isEmpty() ? 0 : copied.endFrame - copied.blocks.front().start);
    for (std::size_t i = 0; i < copied.blocks.size(); ++i) {
        int failure = kUnreadable;
        if (FileEntry *entry = other->findEntry(copied.blocks[i].filen)) {
            // A video without sound consists of frames that no file holds.
            const FrameRange range = copied.fileRange(i);
            // The clamp splits a block into frames the file holds and frames it lacks. For frames
            // 100 to 500 of a file with 300, held is 300: 200 frames are copied and 200 become
            // silence. For an empty file held is 100, and all 400 are silence.
            const int held = static_cast<int>(std::clamp<sf_count_t>(entry->file.info.frames, range.start, range.end));
            failure = copyInPieces(entry->file, other->m_mutex, {range.start, held}, target, progress);
            if (failure == 0 && !writeFileSilence(file, getFileFrames(file), range.end - held))
                failure = -1;
        }
        if (failure != 0) {
            discardFile(file);
            return failure;
        }
    }
    return file;
}
