/*
 * Identifies a file by an open descriptor and by the size and time of change read when it was
 * opened. The later checks compare fresh status data with these. Copies share the descriptor, and
 * without an open file the checks return false.
 */
#include "soundfile/OriginalFile.h"

#include <QFile>
#include <QFileInfo>

#include <sys/stat.h>

namespace
{
constexpr qint64 kNsPerSecond = 1000000000;

qint64 changeTime(const struct stat &status)
{
    // 2 s and 5 ns give 2000000005.
    return qint64(status.st_mtim.tv_sec) * kNsPerSecond + status.st_mtim.tv_nsec;
}
} // namespace

OriginalFile::OriginalFile(const QString &path)
{
    auto file = std::make_shared<QFile>(path);
    // Read through the descriptor, not the path, so that it describes the very file that was
    // opened.
    struct stat status = {};
    // A pipe would block.
    if (QFileInfo(path).isFile() && file->open(QIODevice::ReadOnly) && fstat(file->handle(), &status) == 0) {
        m_file = std::move(file);
        m_size = status.st_size;
        m_time = changeTime(status);
    }
}

bool OriginalFile::isUntouched() const
{
    struct stat status = {};
    return m_file && fstat(m_file->handle(), &status) == 0 && status.st_size == m_size && changeTime(status) == m_time;
}

void OriginalFile::restoreTime() const
{
    // Leaves the access time alone and splits the nanoseconds again, undoing changeTime.
    const timespec times[] = {{0, UTIME_OMIT}, {m_time / kNsPerSecond, m_time % kNsPerSecond}};
    if (m_file)
        futimens(m_file->handle(), times);
}

bool OriginalFile::isAt(const QString &path) const
{
    // Device and inode together identify a file, so a symbolic link to it counts, while a new file
    // under the old name does not.
    struct stat opened = {};
    struct stat named = {};
    return m_file && fstat(m_file->handle(), &opened) == 0 && stat(QFile::encodeName(path).constData(), &named) == 0 &&
           opened.st_dev == named.st_dev && opened.st_ino == named.st_ino;
}

bool OriginalFile::isLike(const OriginalFile &other) const
{
    return m_file && other.m_file && m_size == other.m_size && m_time == other.m_time;
}

QString OriginalFile::readingPath() const
{
    // Valid only within this process and while an object still holds the descriptor.
    return m_file ? QStringLiteral("/proc/self/fd/%1").arg(m_file->handle()) : QString();
}
