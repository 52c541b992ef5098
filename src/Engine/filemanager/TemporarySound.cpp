#include "filemanager/TemporarySound.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "soundfile/SoundFile.h"

#include <QDir>
#include <QDirIterator>
#include <QFile>
#include <QFileInfo>
#include <QSettings>

namespace
{
/// A file is created a moment before it is locked.
constexpr int kYoungSeconds = 60;

bool isYoung(const QFileInfo &entry)
{
    return entry.lastModified().secsTo(QDateTime::currentDateTime()) < kYoungSeconds;
}

QString markOf(const QString &path)
{
    return path + ".unsaved";
}

/// What a mark contains.
QByteArray settingsInUse()
{
    return QSettings().fileName().toUtf8();
}
} // namespace

namespace TemporarySound
{

bool isInUse(const QString &path)
{
    return SoundFile::isInUse(path);
}

void setPrecious(const QString &path, bool precious)
{
    QFile mark(markOf(path));
    if (!precious)
        removeFile(mark.fileName());
    else if (!mark.open(QIODevice::WriteOnly) || mark.write(settingsInUse()) < 0)
        logWarning("Could not mark the recording " + path);
}

QStringList findPrecious(const QString &baseFolder)
{
    QStringList found;
    QDirIterator marks(baseFolder, {markOf("*")}, QDir::Files | QDir::NoSymLinks, QDirIterator::Subdirectories);
    while (marks.hasNext()) {
        QFile mark(marks.next());
        if (mark.open(QIODevice::ReadOnly) && mark.readAll() == settingsInUse())
            found += marks.fileInfo().path() + '/' + marks.fileInfo().completeBaseName();
    }
    return found;
}

QDateTime recordingTime(const QString &path)
{
    const QFileInfo mark(markOf(path));
    return (mark.exists() ? mark : QFileInfo(path)).lastModified();
}

void removeAbandoned(const QString &baseFolder)
{
    const QDir base(baseFolder);
    for (const QFileInfo &folder : base.entryInfoList(QDir::Dirs | QDir::NoDotAndDotDot | QDir::NoSymLinks)) {
        const QDir run(folder.filePath());
        for (const QFileInfo &file : run.entryInfoList({"*.w64"}, QDir::Files | QDir::NoSymLinks)) {
            const QString path = file.filePath();
            if (isYoung(file) || fileExists(markOf(path)) || isInUse(path))
                continue;
            logMessage("Removing the temporary sound " + path);
            removeFile(path);
        }
        for (const QFileInfo &mark : run.entryInfoList({markOf("*")}, QDir::Files | QDir::NoSymLinks))
            if (!fileExists(run.filePath(mark.completeBaseName())))
                removeFile(mark.filePath());
        // Only an empty one goes.
        if (!isYoung(folder))
            base.rmdir(folder.fileName());
    }
}

} // namespace TemporarySound
