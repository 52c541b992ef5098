#include "document/UnsavedRecordings.h"

#include "filemanager/TemporarySound.h"

#include <QFileInfo>
#include <QLockFile>
#include <QSettings>

#include <algorithm>

namespace
{
constexpr char kUnsaved[] = "mainwindow/unsavedRecordings";
constexpr char kInRecovery[] = "mainwindow/recordingsInRecovery";

/// Not when the folder of all documents is missing, too: a disk may be plugged in again.
bool isGone(const QString &path)
{
    const QString documentFolder = QFileInfo(path).path();
    return !QFileInfo::exists(path) && QFileInfo::exists(QFileInfo(documentFolder).path());
}

QStringList read(const char *key)
{
    QSettings settings;
    settings.sync(); // other copies of the program write, too
    QStringList paths = settings.value(key).toStringList();
    paths.erase(std::remove_if(paths.begin(), paths.end(), isGone), paths.end());
    return paths;
}

void setListed(const char *key, const QString &path, bool listed)
{
    // Another copy of the program may begin a take at the same moment.
    constexpr int kLockTimeoutMs = 1000;
    QLockFile lock(QSettings().fileName() + ".recordings.lock");
    lock.tryLock(kLockTimeoutMs);
    QStringList paths = read(key);
    if (!listed)
        paths.removeAll(path);
    else if (!path.isEmpty() && !paths.contains(path))
        paths.append(path);
    QSettings settings;
    if (settings.value(key).toStringList() == paths)
        return;
    settings.setValue(key, paths);
    settings.sync();
}
} // namespace

namespace UnsavedRecordings
{

QStringList list()
{
    return read(kUnsaved);
}

void remember(const QString &path)
{
    setListed(kUnsaved, path, true);
    if (!path.isEmpty())
        TemporarySound::setPrecious(path, true);
}

void forget(const QString &path)
{
    setListed(kUnsaved, path, false);
    TemporarySound::setPrecious(path, false);
}

void beginRecovery(const QString &path)
{
    setListed(kInRecovery, path, true);
}

void endRecovery(const QString &path)
{
    setListed(kInRecovery, path, false);
}

bool wasRecoveryInterrupted(const QString &path)
{
    return read(kInRecovery).contains(path);
}

} // namespace UnsavedRecordings
