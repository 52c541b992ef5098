#include "filemanager/TemporarySound.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "soundfile/SoundFile.h"

#include <QDir>
#include <QFile>
#include <QFileInfo>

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
} // namespace

namespace TemporarySound
{

bool isInUse(const QString &path)
{
    return SoundFile::isInUse(path);
}

void setPrecious(const QString &path, bool precious)
{
    if (!precious)
        removeFile(markOf(path));
    else if (!QFile(markOf(path)).open(QIODevice::WriteOnly))
        logWarning("Could not mark the recording " + path);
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
