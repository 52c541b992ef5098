/*
 * Takes paths apart, joins and normalizes them, mostly by letting QFileInfo and QDir work on the
 * text. The std::string and C string forms convert from UTF-8 and back around the Qt calls. Few
 * functions look at the disk: canonicalPath() follows links and lastingTempFolderPath() tests a
 * folder. Whether a folder ends in a slash differs between functions, and the separator helpers
 * here settle it.
 */
#include "foundation/Paths.h"

#include <QDir>
#include <QFileInfo>
#include <QStandardPaths>

namespace
{

QString folderText(const QFileInfo &file)
{
    // Without a slash at the end, except for the root.
    return QDir::toNativeSeparators(file.absolutePath());
}

} // namespace

QString absolutePath(const QString &path)
{
    // Resolves "." and ".." in the text alone; links are not followed and the path need not exist.
    const QString absolute = toForwardSlashes(QDir::cleanPath(QFileInfo(path).absoluteFilePath()));
    // Cleaning drops the slash that marks a folder.
    return path.endsWith('/') ? withTrailingSeparator(absolute) : absolute;
}

std::string absolutePath(const std::string &path)
{
    return absolutePath(QString::fromStdString(path)).toStdString();
}

std::string relativePath(const char *baseFile, const char *target)
{
    // The base is a file, so its folder is the start: from /a/b/x.txt to /a/c/t.wav gives
    // ../c/t.wav.
    const QDir folder = QFileInfo(QString::fromUtf8(baseFile)).absoluteDir();
    return QDir::toNativeSeparators(folder.relativeFilePath(QString::fromUtf8(target))).toStdString();
}

std::string canonicalPath(const std::string &path)
{
    // Empty when nothing exists at the path.
    return QDir::toNativeSeparators(QFileInfo(QString::fromStdString(path)).canonicalFilePath()).toStdString();
}

bool isRelativePath(const std::string &path)
{
    return QDir::isRelativePath(QString::fromStdString(path));
}

bool isSamePath(std::string &a, std::string &b)
{
    // Both arguments are overwritten with their absolute forms, whatever the answer. The
    // comparison is by text, so two links to one file count as different.
    a = removeTrailingSeparator(absolutePath(a));
    b = removeTrailingSeparator(absolutePath(b));
    return a == b;
}

QString toForwardSlashes(const QString &path)
{
    // Works on a copy, since replace() changes the string it is called on.
    return QString(path).replace('\\', '/');
}

std::string withTrailingSlash(const std::string &path)
{
    // An empty path becomes "/", the root, whereas withTrailingSeparator() leaves it empty.
    return path.empty() || path.back() != '/' ? path + '/' : path;
}

QString withTrailingSeparator(const QString &path)
{
    return path.isEmpty() || path.endsWith('/') || path.endsWith('\\') ? path : path + '/';
}

std::string removeTrailingSeparator(const std::string &path)
{
    // Takes off one slash at most; the root becomes empty.
    return !path.empty() && path.back() == '/' ? path.substr(0, path.size() - 1) : path;
}

std::string fileSuffix(const char *path)
{
    // What follows the last dot, without the dot: "gz" for a.tar.gz, whose base name in the
    // functions below is then "a.tar".
    return QFileInfo(QString::fromUtf8(path)).suffix().toStdString();
}

std::string fileSuffix(const std::string &path)
{
    return fileSuffix(path.c_str());
}

std::string fileNameOf(const char *path, bool withSuffix)
{
    const QFileInfo file(QString::fromUtf8(path));
    return (withSuffix ? file.fileName() : file.completeBaseName()).toStdString();
}

std::string fileNameOf(const std::string &path, bool withSuffix)
{
    return fileNameOf(path.c_str(), withSuffix);
}

QString fileNameOf(const QString &path)
{
    return QFileInfo(path).fileName();
}

void folderOf(const char *path, std::string &folder, std::string *baseName)
{
    const QFileInfo file(QString::fromUtf8(path));
    folder = folderText(file).toStdString();
    if (baseName)
        *baseName = file.completeBaseName().toStdString();
}

std::string folderOf(const std::string &path)
{
    std::string folder;
    folderOf(path.c_str(), folder);
    return folder;
}

void splitPath(const char *path, std::string &drive, std::string &folder, std::string &name, std::string &suffix)
{
    const QFileInfo file(QString::fromUtf8(path));
    // Paths have no drive here; clearing removes what the caller's string held before.
    drive.clear();
    // The slash lets callers put folder and name together directly.
    folder = withTrailingSlash(folderText(file).toStdString());
    name = file.completeBaseName().toStdString();
    suffix = file.suffix().toStdString();
}

QString replaceSuffix(const QString &path, const QString &newSuffix)
{
    const QFileInfo file(path);
    const QString folder = file.path();
    // QFileInfo gives "." as the folder of a bare name. Dropping it keeps the result bare:
    // take.wav becomes take.flac, not ./take.flac.
    const QString start = folder.isEmpty() || folder == "." ? QString() : withTrailingSeparator(folder);
    // The new suffix comes without its dot, and only the last one is exchanged: a.tar.gz with
    // "zip" gives a.tar.zip.
    return toForwardSlashes(start + file.completeBaseName() + '.' + newSuffix);
}

std::string replaceSuffix(const char *path, const char *newSuffix)
{
    return replaceSuffix(QString::fromUtf8(path), QString::fromUtf8(newSuffix)).toStdString();
}

bool isDotName(const char *fileName)
{
    // True for hidden files and also for the folder entries "." and "..".
    return fileName && fileName[0] == '.';
}

std::string tempFolderPath()
{
    return withTrailingSlash(QDir::toNativeSeparators(QDir::tempPath()).toStdString());
}

std::string lastingTempFolderPath()
{
    // By convention /var/tmp outlives a restart, which the usual temporary folder may not.
    const QString folder = QStringLiteral("/var/tmp/");
    return QFileInfo(folder).isWritable() ? folder.toStdString() : tempFolderPath();
}

QString dataFolderPath()
{
    // Qt builds this from the application's and organization's names, so these must be set before
    // the first call. The folder is not created here.
    return QStandardPaths::writableLocation(QStandardPaths::AppDataLocation) + '/';
}
