#pragma once

#include "soundfile/SoundFile.h"

#include <QString>

/// One numbered sound file of a document. The frame count is that of the main handle's record.
struct FileEntry {
    FileEntry() = default;
    ~FileEntry() { close(); }
    FileEntry(const FileEntry &) = delete;
    FileEntry &operator=(const FileEntry &) = delete;

    /// Opens an existing file of the user, or a cached copy of it, for reading.
    bool openForReading(const QString &filePath);
    /// Creates a file with that rate, channel count and format; an older file of that name is replaced.
    bool create(const QString &filePath, int sampleRate, int channels, int format);
    /// Takes over a temporary file that a program left when it died. False also when that program still runs.
    bool adopt(const QString &filePath);
    /// Removes a temporary file from the disk.
    void close();
    /// Makes written frames visible to other readers and reopens the playback reader, or only closes it.
    void sync(bool reopenReader);

    QString path;
    SoundFile file;
    /// Read by playback only, so that other readers never move its position.
    SoundFile playbackReader;
    /// The user's own file, or a cached copy: never written to.
    bool isProtected = false;
    bool deleteOnClose = false;
    /// A WAV copy that stands for other media.
    bool isConverted = false;
};
