/*
 * Holds two handles on one sound file, the main one and a separate reader for playback. Each way
 * of opening first closes what was open, and sets the path only after success. Since close deletes
 * a file marked deleteOnClose, that mark is also set last.
 */
#include "soundfile/FileEntry.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"

bool FileEntry::openForReading(const QString &filePath)
{
    close();
    if (!file.open(filePath, SoundFile::Mode::Read)) {
        logMessage("Cannot read " + filePath + " in place: " + QString::fromUtf8(file.errorText()));
        return false;
    }
    path = filePath;
    isProtected = true;
    return true;
}

bool FileEntry::create(const QString &filePath, int sampleRate, int channels, int format)
{
    close();
    // ReadWrite does not empty an existing file, so its old content would remain.
    removeFile(filePath);
    createFolderForFile(filePath);
    file.info.samplerate = sampleRate;
    file.info.channels = channels;
    file.info.format = format;
    if (!file.open(filePath, SoundFile::Mode::ReadWrite)) {
        logFileError("Could not create sound file:", filePath.toUtf8(), file.errorText());
        return false;
    }
    file.lock();
    path = filePath;
    isProtected = false;
    deleteOnClose = true;
    return true;
}

bool FileEntry::adopt(const QString &filePath)
{
    close();
    // Opening for ReadWrite would create a missing file, hence the check before it.
    if (!fileExists(filePath) || !file.open(filePath, SoundFile::Mode::ReadWrite) || !file.lock()) {
        file.closeAndClear();
        return false;
    }
    path = filePath;
    isProtected = false;
    deleteOnClose = true;
    return true;
}

void FileEntry::close()
{
    playbackReader.closeAndClear();
    // Asked before closing, which would make it false.
    const bool wasOpen = file.isOpen();
    file.closeAndClear();
    if (deleteOnClose && wasOpen && !path.isEmpty())
        removeFile(path);
    path.clear();
    deleteOnClose = false;
    isConverted = false;
}

void FileEntry::sync(bool reopenReader)
{
    playbackReader.closeAndClear();
    if (!reopenReader || !file.isOpen())
        return;
    // The new reader takes the length from the header, so that has to be current first.
    if (!isProtected)
        file.updateHeader();
    if (!playbackReader.openSame(file))
        logFileError("Could not sync playbackfile:", path.toUtf8(), playbackReader.errorText());
}
