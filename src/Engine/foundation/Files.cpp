/*
 * Wraps the file functions of Qt and POSIX: copying, moving, finding free names, hashing, and
 * starting programs. A copy that replaces a file is written beside the target and then renamed
 * over it, so a failed copy leaves the old target in place. copyFolder builds on copyFile, and
 * moveFile turns to such a copy when a rename can't cross volumes.
 */
#include "foundation/Files.h"

#include "foundation/Paths.h"

#include <QCoreApplication>
#include <QCryptographicHash>
#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QProcess>
#include <QRegularExpression>
#include <QSaveFile>
#include <QTemporaryFile>

#include <cerrno>
#include <cstdio>
#include <filesystem>

#include <unistd.h>

namespace
{

QString fromUtf8(const std::string &text)
{
    return QString::fromStdString(text);
}

// Links are resolved, so a link and its target are the same file. A missing file has an empty
// canonical path, and two missing ones must not count as equal.
bool isSameFile(const QString &a, const QString &b)
{
    const QString canonical = QFileInfo(a).canonicalFilePath();
    return !canonical.isEmpty() && canonical == QFileInfo(b).canonicalFilePath();
}

/// Copies to a path where nothing is. The toolkit's copy misses a disk that fills up with the last few bytes.
bool copyToNew(const QString &source, const QString &target)
{
    if (!QFile::copy(source, target))
        return false;
    if (QFileInfo(target).size() == QFileInfo(source).size())
        return true;
    QFile::remove(target);
    return false;
}

/// Renames, replacing what is there in one step. Only within a volume; tells by errno.
bool renameOver(const QString &source, const QString &target)
{
    return std::rename(QFile::encodeName(source).constData(), QFile::encodeName(target).constData()) == 0;
}

/// The new content lies beside the target until it is complete.
bool copyOver(const QString &source, const QString &target)
{
    // The part file shares the target's folder so that the rename stays within one volume.
    const QString folder = QFileInfo(target).absolutePath();
    const QString part = QString::fromStdString(createTempFileName((folder + "/.copy-XXXXXX").toUtf8().constData()));
    if (part.isEmpty())
        return false;
    if (copyToNew(source, part) && renameOver(part, target))
        return true;
    QFile::remove(part);
    return false;
}

// Deleting a file takes write and search permission for its folder, not for the file.
bool canRemoveFrom(const QString &folder)
{
    return ::access(QFile::encodeName(folder).constData(), W_OK | X_OK) == 0;
}

} // namespace

bool fileExists(const char *path)
{
    return fileExists(QString::fromUtf8(path));
}

bool fileExists(const std::string &path)
{
    return fileExists(fromUtf8(path));
}

bool fileExists(const QString &path)
{
    return QFile::exists(path);
}

bool removeFile(const QString &path)
{
    return QFile::remove(path);
}

bool removeFolder(const std::string &path)
{
    // An empty path would mean the current folder.
    return !path.empty() && QDir(fromUtf8(path)).removeRecursively();
}

bool createFolderForFile(const char *path)
{
    return createFolderForFile(QString::fromUtf8(path));
}

bool createFolderForFile(const std::string &path)
{
    return createFolderForFile(fromUtf8(path));
}

bool createFolderForFile(const QString &path)
{
    const QString absolute = absolutePath(path);
    // For /a/b/c.txt this is /a/b/. mkpath also succeeds when the folder is there already.
    return QDir().mkpath(absolute.left(absolute.lastIndexOf('/') + 1));
}

bool freeDiskSpace(const char *path, std::uint64_t &bytes)
{
    // With an error code passed in, a failure is reported instead of thrown.
    std::error_code error;
    const std::filesystem::space_info space = std::filesystem::space(path, error);
    bytes = error ? 0 : space.available;
    return !error;
}

bool copyFile(const std::string &source, const std::string &target, bool replace)
{
    const QString from = fromUtf8(source);
    const QString to = fromUtf8(target);
    if (!QFileInfo::exists(to))
        return copyToNew(from, to);
    return replace && (isSameFile(from, to) || copyOver(from, to));
}

bool moveFile(const std::string &source, const std::string &target, bool replace)
{
    const QString from = fromUtf8(source);
    const QString to = fromUtf8(target);
    if (isSameFile(from, to))
        return true;
    if (!replace)
        return QFile::rename(from, to);
    // No call may come between this and the test of errno below, or the reason for the failure is
    // lost.
    if (renameOver(from, to))
        return true;
    // Another volume. The copy replaces the target only when the source can go afterwards.
    return errno == EXDEV && canRemoveFrom(QFileInfo(from).absolutePath()) && copyOver(from, to) && QFile::remove(from);
}

// The target folder must exist; only folders below it are created. The first failure ends the
// copy, and what was copied until then stays.
bool copyFolder(const QString &source, const QString &target, bool replace)
{
    const QDir folder(source);
    const QString from = withTrailingSeparator(source);
    const QString to = withTrailingSeparator(target);

    const QStringList files = folder.entryList(QDir::Files, QDir::Unsorted);
    for (const QString &name : files) {
        // copyFile would report an existing target as a failure, which would end the whole copy.
        if (!replace && QFile::exists(to + name))
            continue;
        if (!copyFile((from + name).toStdString(), (to + name).toStdString(), replace))
            return false;
    }
    const QStringList folders = folder.entryList(QDir::Dirs | QDir::NoDotAndDotDot, QDir::Unsorted);
    for (const QString &name : folders) {
        if (!QDir().mkpath(to + name) || !copyFolder(from + name, to + name, replace))
            return false;
    }
    return true;
}

bool commitFile(QSaveFile &file)
{
    // QSaveFile keeps the data in a temporary file until commit, so a failed flush leaves the old
    // file as it was.
    return file.flush() && file.commit();
}

QString uniqueFileName(const QString &path)
{
    if (!QFile::exists(path))
        return path;
    // Stem, counter, suffix. A date, an inner suffix such as ".mp3" and the number of a recording belong to the stem:
    // the second picture of tsl2020-05-17_03 is none of recording 4.
    static const QRegularExpression parts(
        R"(^(.*?(tsl\d{4}-\d{2}-\d{2}_\d{2}|\d{4}-\d{2}-\d{2}|\.[A-Za-z]+\d+)?)(_?(\d+))?(\.\w+)$)");
    const QRegularExpressionMatch match = parts.match(path);
    if (!match.hasMatch())
        return path;
    // An existing take_3.wav leads to take_4.wav, take.wav to take_1.wav, and tsl2020-05-17_03.jpg
    // to tsl2020-05-17_03_1.jpg.
    const QString stem = match.captured(1) + '_';
    const QString suffix = match.captured(5);
    // A counter of 2147483647 still fits toInt; counting on from it needs the wider type.
    qint64 number = match.captured(4).toInt(); // 0 when it is too long to be a counter.
    QString candidate;
    do {
        candidate = stem + QString::number(++number) + suffix;
    } while (QFile::exists(candidate));
    return candidate;
}

std::string uniqueFileName(const std::string &path)
{
    return uniqueFileName(fromUtf8(path)).toStdString();
}

std::string createTempFileName(const char *nameTemplate)
{
    // Opening creates the file and the destructor deletes it again. Only the name is returned, and
    // nothing lies there any more, as copyToNew needs it.
    QTemporaryFile file(nameTemplate ? QString::fromUtf8(nameTemplate) : fromUtf8(tempFolderPath()));
    return file.open() ? QDir::toNativeSeparators(file.fileName()).toStdString() : std::string();
}

QString systemErrorText(int error)
{
    // The toolkit has translations of the most common ones, but does not use them.
    return QCoreApplication::translate("QIODevice", qt_error_string(error).toUtf8().constData());
}

// Gives lower-case hex digits, or an empty string when the file can't be opened or read.
QString fileHash(const QString &path)
{
    QFile file(path);
    QCryptographicHash hash(QCryptographicHash::Sha256);
    if (!file.open(QIODevice::ReadOnly) || !hash.addData(&file))
        return {};
    return QString::fromLatin1(hash.result().toHex());
}

bool verifyFile(const QString &path, std::int32_t size, const char *expectedHash)
{
    const QFileInfo file(path);
    // The size is compared first, as a wrong one spares reading the whole file. expectedHash must
    // be in lower case, like the digits from toHex.
    return file.exists() && file.size() == size && fileHash(path) == QLatin1String(expectedHash);
}

// The meaning of the result depends on wait: with it, the program's exit code, or a negative
// number if it crashed or did not start; without it, 1 for started and 0 for not started.
int runProgram(const std::string &commandLine, bool wait)
{
    QStringList arguments = QProcess::splitCommand(fromUtf8(commandLine));
    const QString program = arguments.isEmpty() ? QString() : arguments.takeFirst();
    if (wait)
        return QProcess::execute(program, arguments);
    return QProcess::startDetached(program, arguments) ? 1 : 0;
}
