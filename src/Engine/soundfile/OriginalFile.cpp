#include "soundfile/OriginalFile.h"

#include <QFile>
#include <QFileInfo>

#include <sys/stat.h>

namespace
{
qint64 changeTime(const struct stat &status)
{
    return qint64(status.st_mtim.tv_sec) * 1000000000 + status.st_mtim.tv_nsec;
}
} // namespace

OriginalFile::OriginalFile(const QString &path)
{
    auto file = std::make_shared<QFile>(path);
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

bool OriginalFile::isAt(const QString &path) const
{
    struct stat opened = {};
    struct stat named = {};
    return m_file && fstat(m_file->handle(), &opened) == 0 && stat(QFile::encodeName(path).constData(), &named) == 0 &&
           opened.st_dev == named.st_dev && opened.st_ino == named.st_ino;
}

QString OriginalFile::readingPath() const
{
    return m_file ? QStringLiteral("/proc/self/fd/%1").arg(m_file->handle()) : QString();
}
