#pragma once

#include <QString>

#include <string>

// Path texts. std::string and C strings are UTF-8; a null C string is an empty path.

/// Against the current folder, without "." and "..", with slashes. A slash at the end stays.
QString absolutePath(const QString &path);
std::string absolutePath(const std::string &path);
/// The target as seen from the folder of the base file.
std::string relativePath(const char *baseFile, const char *target);
/// With links resolved; empty when nothing exists there.
std::string canonicalPath(const std::string &path);
bool isRelativePath(const std::string &path);
/// Changes both arguments into their absolute forms without a trailing slash: pass copies.
bool isSamePath(std::string &a, std::string &b);

QString toForwardSlashes(const QString &path);
/// An empty path becomes "/".
std::string withTrailingSlash(const std::string &path);
/// An empty path stays empty; a backslash at the end counts as a separator.
QString withTrailingSeparator(const QString &path);
/// Removes one "/" at the end.
std::string removeTrailingSeparator(const std::string &path);

/// What follows the last dot of the file name.
std::string fileSuffix(const char *path);
std::string fileSuffix(const std::string &path);
/// Without the suffix: the file name up to its last dot.
std::string fileNameOf(const char *path, bool withSuffix = true);
std::string fileNameOf(const std::string &path, bool withSuffix = true);
QString fileNameOf(const QString &path);
/// The absolute folder without a trailing slash; baseName, when given, is the file name up to its last dot.
void folderOf(const char *path, std::string &folder, std::string *baseName = nullptr);
std::string folderOf(const std::string &path);
/// The drive is always empty; the folder is absolute and ends in "/"; the suffix comes without its dot.
void splitPath(const char *path, std::string &drive, std::string &folder, std::string &name, std::string &suffix);
/// Replaces what follows the last dot of the file name.
QString replaceSuffix(const QString &path, const QString &newSuffix);
std::string replaceSuffix(const char *path, const char *newSuffix);
bool isDotName(const char *fileName);

/// The system's temporary folder, ending in "/".
std::string tempFolderPath();
/// The one whose files outlast a restart of the machine, ending in "/".
std::string lastingTempFolderPath();
/// The program's own folder for settings, log, sound font and sample files, ending in "/". It need not exist yet.
/// Organisation and application name must have been set.
QString dataFolderPath();
