#include "soundfile/TargetFile.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"

#include <QFile>
#include <QFileInfo>

#include <cerrno>
#include <cstdio>
#include <cstdlib>

#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

namespace
{
/// What a new file of this user gets.
mode_t defaultMode()
{
    const mode_t mask = umask(0);
    umask(mask);
    return 0666 & ~mask;
}
} // namespace

TargetFile::TargetFile(const QString &target)
    : m_target(absolutePath(target))
{
    const QFileInfo info(m_target);
    if (info.exists()) {
        m_target = info.canonicalFilePath();
    }
    if (info.exists() && (!info.isFile() || !info.isWritable())) {
        fail(info.isFile() ? EACCES : EISDIR);
        return;
    }
    createFolderForFile(m_target);
    // In the same folder, so that it can take the place at once; with the same suffix for the encoders.
    const QByteArray suffix = '.' + QFile::encodeName(QFileInfo(m_target).suffix());
    QByteArray name = QFile::encodeName(QFileInfo(m_target).path()) + "/.saving-XXXXXX" + suffix;
    const int descriptor = mkostemps(name.data(), suffix.size(), O_CLOEXEC);
    if (descriptor < 0) {
        fail(errno);
        return;
    }
    ::close(descriptor);
    m_path = QFile::decodeName(name);
}

void TargetFile::fail(int error)
{
    m_errorText = qt_error_string(error);
    logFileError("Could not write file:", m_target.toUtf8(), m_errorText.toUtf8());
}

QString TargetFile::errorText() const
{
    if (!m_errorText.isEmpty() || !isValid()) {
        return m_errorText;
    }
    // Encoders keep the reason to themselves: ask for more room where they had none.
    constexpr off_t kMoreBytes = 1 << 20;
    const int descriptor = ::open(QFile::encodeName(m_path).constData(), O_WRONLY | O_CLOEXEC);
    if (descriptor < 0) {
        return qt_error_string(errno);
    }
    const int error = posix_fallocate(descriptor, lseek(descriptor, 0, SEEK_END), kMoreBytes);
    ::close(descriptor);
    return error == 0 ? QString() : qt_error_string(error);
}

TargetFile::~TargetFile()
{
    if (isValid()) {
        removeFile(m_path);
    }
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
    const bool replaces = stat(target.constData(), &old) == 0;
    // Some network folders and memory sticks know no permissions: no reason to refuse the sound.
    if (fchmod(descriptor, replaces ? old.st_mode & 07777 : defaultMode()) != 0) {
        logMessage("Could not set the permissions of " + m_target);
    }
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
