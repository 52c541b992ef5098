#include "soundfile/TargetFile.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"

#include <QDateTime>
#include <QDir>
#include <QFile>
#include <QFileInfo>

#include <cerrno>
#include <cstdio>
#include <vector>

#include <fcntl.h>
#include <linux/limits.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <sys/xattr.h>
#include <unistd.h>

namespace
{
constexpr char kPrefix[] = ".saving-";
/// Locks of other machines are not seen in every shared folder: what is written there at the moment is young.
constexpr int kYoungSeconds = 60;

/// Removes what killed programs left in a folder.
void removeAbandoned(const QString &folder)
{
    const auto pattern = QString(kPrefix) + "??????.*";
    for (const QFileInfo &file : QDir(folder).entryInfoList({pattern}, QDir::Files | QDir::Hidden | QDir::NoSymLinks)) {
        if (file.lastModified().secsTo(QDateTime::currentDateTime()) < kYoungSeconds)
            continue;
        const QByteArray name = QFile::encodeName(file.filePath());
        const int descriptor = ::open(name.constData(), O_RDWR | O_CLOEXEC | O_NONBLOCK);
        if (descriptor < 0)
            continue;
        if (flock(descriptor, LOCK_EX | LOCK_NB) == 0) {
            logMessage("Removing an unfinished file: " + file.filePath());
            ::unlink(name.constData());
        }
        ::close(descriptor);
    }
}

/// Gives a new file what belongs to the one that it is to replace and not to its content: owner, group, permissions,
/// access list, and the tags of file managers. As far as the system lets the user: some network folders and memory
/// sticks know none of it, which is no reason to refuse the sound.
void takeOver(const char *oldPath, const struct stat &old, int newFile)
{
    // Only the superuser gives files away.
    if (fchown(newFile, old.st_uid, old.st_gid) != 0 && fchown(newFile, static_cast<uid_t>(-1), old.st_gid) != 0)
        logMessage("Could not set the group of " + QFile::decodeName(oldPath));
    // The folder may have given it an access list.
    fremovexattr(newFile, "system.posix_acl_access");
    std::vector<char> names(XATTR_LIST_MAX);
    std::vector<char> value(XATTR_SIZE_MAX);
    const char *const end = names.data() + listxattr(oldPath, names.data(), names.size());
    for (const char *name = names.data(); name < end; name += qstrlen(name) + 1) {
        const ssize_t size = getxattr(oldPath, name, value.data(), value.size());
        if (size < 0 || fsetxattr(newFile, name, value.data(), static_cast<std::size_t>(size), 0) != 0)
            logMessage("Could not set " + QFile::decodeName(name) + " of " + QFile::decodeName(oldPath));
    }
    if (fchmod(newFile, old.st_mode & 07777) != 0)
        logMessage("Could not set the permissions of " + QFile::decodeName(oldPath));
}
} // namespace

TargetFile::TargetFile(const QString &target)
    : m_target(absolutePath(target))
{
    const QFileInfo info(m_target);
    if (info.exists())
        m_target = info.canonicalFilePath();
    if (info.exists() && (!info.isFile() || !info.isWritable())) {
        fail(info.isFile() ? EACCES : EISDIR);
        return;
    }
    createFolderForFile(m_target);
    // In the same folder, so that it can take the place at once; with the same suffix for the encoders.
    const QFileInfo place(m_target);
    removeAbandoned(place.path());
    const QByteArray suffix = '.' + QFile::encodeName(place.suffix());
    QByteArray name = QFile::encodeName(place.path()) + '/' + kPrefix + "XXXXXX" + suffix;
    m_lock = mkostemps(name.data(), suffix.size(), O_CLOEXEC);
    if (m_lock >= 0 && !info.exists()) {
        // Made once more, it gets the permissions of any new file in this folder, while temporary ones are private.
        ::close(m_lock);
        ::unlink(name.constData());
        m_lock = ::open(name.constData(), O_RDWR | O_CREAT | O_EXCL | O_CLOEXEC, 0666);
    }
    if (m_lock < 0) {
        fail(errno);
        return;
    }
    flock(m_lock, LOCK_EX | LOCK_NB);
    m_path = QFile::decodeName(name);
}

void TargetFile::fail(int error)
{
    m_errorText = systemErrorText(error);
    logFileError("Could not write file:", m_target.toUtf8(), m_errorText.toUtf8());
}

QString TargetFile::errorText() const
{
    if (!m_errorText.isEmpty() || !isValid())
        return m_errorText;
    // Encoders keep the reason to themselves: ask for more room where they had none.
    constexpr off_t kMoreBytes = 1 << 20;
    const int descriptor = ::open(QFile::encodeName(m_path).constData(), O_WRONLY | O_CLOEXEC);
    if (descriptor < 0)
        return systemErrorText(errno);
    const int error = posix_fallocate(descriptor, lseek(descriptor, 0, SEEK_END), kMoreBytes);
    ::close(descriptor);
    return error == 0 ? QString() : systemErrorText(error);
}

TargetFile::~TargetFile()
{
    if (isValid())
        removeFile(m_path);
    if (m_lock >= 0)
        ::close(m_lock);
}

bool TargetFile::commit()
{
    const QByteArray name = QFile::encodeName(m_path);
    const QByteArray target = QFile::encodeName(m_target);
    const int descriptor = ::open(name.constData(), O_RDWR | O_CLOEXEC);
    if (descriptor < 0) {
        fail(errno);
        return false;
    }
    struct stat old = {};
    if (stat(target.constData(), &old) == 0)
        takeOver(target.constData(), old, descriptor);
    bool ok = fsync(descriptor) == 0;
    ok = ::close(descriptor) == 0 && ok;
    ok = ok && std::rename(name.constData(), target.constData()) == 0;
    if (!ok) {
        fail(errno);
        return false;
    }
    m_path.clear();
    return true;
}
