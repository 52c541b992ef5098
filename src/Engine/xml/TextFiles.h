#pragma once

#include <QByteArray>
#include <QString>

#include <string>
#include <vector>

// Whole files as text or bytes. std::string and C strings are UTF-8; a null C string is an empty path.
//
// Every writer replaces the old file only when the new one is complete, and throws IOException when the file cannot be
// opened or written; the old file then is as it was. The folder must exist.

/// UTF-8, or what a byte-order mark says. False, with the text as it was, when the file is missing or unreadable.
bool readTextFile(const QString &path, QString &text);
/// The same, but the text is emptied then.
bool readTextFile(const char *path, std::string &text);
/// Throws IOException when the file cannot be read.
bool readFileBytes(const char *path, std::string &bytes);
/// One number a line; returns how many. Throws std::invalid_argument or std::out_of_range for a line that is none.
int readNumbersFile(const char *path, std::vector<double> &numbers);
/// Reads at most 80 characters of standard input up to the end of the line; returns how many. The buffer holds 81.
int readConsoleLine(char *buffer);

/// UTF-16 with byte-order mark, line ends as they are.
void writeTextFile(const QString &path, const QString &text);
void writeTextFile(const char *path, const std::string &text);
void writeTextFile(const std::string &path, const std::string &text);
/// UTF-8 with byte-order mark, up to the first NUL.
void writeUtf8File(const char *path, const std::string &text);
/// The text's bytes up to the first NUL.
void writeFileBytes(const char *path, const std::string &text);
/// All bytes. What the writers above are made of.
void replaceFileContent(const QString &path, const QByteArray &bytes);
