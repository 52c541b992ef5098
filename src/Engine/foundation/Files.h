#pragma once

#include <QString>

#include <cstdint>
#include <string>

class QSaveFile;

// Files and folders as a whole. std::string and C strings are UTF-8; a null C string is an empty path.

/// True for folders too.
bool fileExists(const char *path);
bool fileExists(const std::string &path);
bool fileExists(const QString &path);
bool removeFile(const QString &path);
/// With everything in it. True also when there was none.
bool removeFolder(const std::string &path);
/// Creates the folder that holds the file, with its parents; for a path that ends in "/", that folder. True when it
/// exists afterwards.
bool createFolderForFile(const char *path);
bool createFolderForFile(const std::string &path);
bool createFolderForFile(const QString &path);
/// What the user may still write there. The path must exist: false and 0 otherwise.
bool freeDiskSpace(const char *path, std::uint64_t &bytes);

/// Without replace an existing target makes it fail. With replace the target changes only when all has gone well.
bool copyFile(const std::string &source, const std::string &target, bool replace);
/// As copyFile; on failure the source is still there.
bool moveFile(const std::string &source, const std::string &target, bool replace);
/// Copies what is in a folder, without hidden files, into a folder that exists. Stops at the first failure.
/// Without replace, existing files stay and count as copied.
bool copyFolder(const QString &source, const QString &target, bool replace);

/// Puts a written file in the place of the old one; false when it is not whole. The toolkit alone overlooks a disk that
/// has no room for the last bytes.
bool commitFile(QSaveFile &file);

/// The path itself when nothing exists there, else a numbered variant: take.wav, take_1.wav, take_2.wav.
/// Names without a plain suffix are given back as they are. Nothing is created.
QString uniqueFileName(const QString &path);
std::string uniqueFileName(const std::string &path);
/// A name that no file had. The template's last "XXXXXX" is replaced; without a template the name lies in the system's
/// temporary folder. For folders that others cannot write to only: the file does not exist yet.
std::string createTempFileName(const char *nameTemplate = nullptr);

/// Why the system refused something (an errno), in the user's language.
QString systemErrorText(int error);

/// SHA-256 as 64 lower-case hexadecimal digits; empty when the file cannot be read.
QString fileHash(const QString &path);
bool verifyFile(const QString &path, std::int32_t size, const char *expectedHash);

/// Shows the file in the desktop's file manager. Does not wait.
void revealInFileManager(const QString &path);
void revealInFileManager(const char *path);
void revealInFileManager(const std::string &path);
/// The same for a new file whose place a message tells: without a file manager there is nothing to add.
void revealExportedFile(const QString &path);
/// Splits the line into program and arguments; no shell. Waiting answers the exit code (-2: not started, -1: crashed),
/// else 1 when it was started.
int runProgram(const std::string &commandLine, bool wait);
