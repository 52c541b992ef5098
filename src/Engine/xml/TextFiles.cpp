/*
 * Reads and writes whole files, and reads a line from standard input. The text readers take UTF-8
 * unless a byte order mark says otherwise; writeTextFile produces UTF-16 with such a mark, so what
 * it writes can be read back. The writers all end in replaceFileContent, which swaps in a new file
 * through QSaveFile and falls back to overwriteInPlace where that cannot be done. Failed writes
 * throw IOException, whereas readTextFile reports a missing file by false.
 */
#include "xml/TextFiles.h"

#include "foundation/Files.h"
#include "xml/Exceptions.h"
#include "xml/NumberLocaleGuard.h"

#include <QFile>
#include <QFileInfo>
#include <QSaveFile>
#include <QTextStream>

#include <algorithm>
#include <cerrno>
#include <cstdio>
#include <cstring>
#include <utility>

#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

namespace
{

constexpr int kConsoleLineLength = 80;

/// Closes a POSIX file.
class Descriptor
{
public:
    explicit Descriptor(int fd)
        : m_fd(fd)
    {
    }
    ~Descriptor()
    {
        if (m_fd >= 0)
            ::close(m_fd);
    }
    Descriptor(const Descriptor &) = delete;
    Descriptor &operator=(const Descriptor &) = delete;

    operator int() const { return m_fd; }
    // Clears m_fd first, so the destructor does not close it again. The result matters, as a write
    // error may show up only here.
    bool close() { return ::close(std::exchange(m_fd, -1)) == 0; }

private:
    int m_fd;
};

[[noreturn]] void throwOpenError(const QString &path)
{
    throw IOException("ERROR: Could not open file: " + path.toStdString() + " for writing.");
}

[[noreturn]] void throwWriteError(const QString &path, const QString &reason)
{
    throw IOException("ERROR: Could not write file: " + path.toStdString() + " (" + reason.toStdString() + ").");
}

[[noreturn]] void throwWriteError(const QString &path, int error)
{
    throwWriteError(path, QString::fromLocal8Bit(std::strerror(error)));
}

bool writeAll(int fd, const QByteArray &bytes)
{
    // write may take only a part: after 60 of 100 bytes the next call starts at 60. An interrupted
    // call gives -1, which counts as 0 and is tried again.
    for (qint64 done = 0; done < bytes.size();) {
        const ssize_t count = ::write(fd, bytes.constData() + done, std::size_t(bytes.size() - done));
        if (count < 0 && errno != EINTR)
            return false;
        done += std::max<ssize_t>(count, 0);
    }
    return true;
}

/// For devices, and for files in a folder that takes no new ones. Room is reserved before the old content is touched,
/// so that a full disk leaves it as it was.
void overwriteInPlace(const QString &path, const QByteArray &bytes)
{
    Descriptor fd(::open(QFile::encodeName(path).constData(), O_WRONLY | O_CLOEXEC));
    struct stat status {
    };
    if (fd < 0 || ::fstat(fd, &status) != 0)
        throwOpenError(path);
    const bool isFile = S_ISREG(status.st_mode);
    // Only growth needs room: 150 bytes over an old 100 reserve 50 from offset 100.
    if (isFile && bytes.size() > status.st_size) {
        const int error = ::posix_fallocate(fd, status.st_size, bytes.size() - status.st_size);
        if (error != 0) {
            // A failed reservation may already have lengthened the file, so the old size is put
            // back.
            if (::ftruncate(fd, status.st_size) != 0)
                throwWriteError(path, errno);
            throwWriteError(path, error);
        }
    }
    // The order counts: the new bytes, then cutting off what is left of a longer old content, then
    // the sync, then the close. Evaluation stops at the first failure, so errno belongs to it.
    // Devices skip the cut and the sync.
    if (!writeAll(fd, bytes) || (isFile && (::ftruncate(fd, bytes.size()) != 0 || ::fsync(fd) != 0)) || !fd.close())
        throwWriteError(path, errno);
}

QByteArray upToNul(const std::string &text)
{
    return QByteArray(text.c_str());
}

} // namespace

bool readTextFile(const QString &path, QString &text)
{
    QFile file(path);
    if (!file.exists() || !file.open(QIODevice::ReadOnly))
        return false;
    QTextStream stream(&file);
    stream.setCodec("UTF-8");
    stream.setAutoDetectUnicode(true);
    text = stream.readAll();
    return true;
}

bool readTextFile(const char *path, std::string &text)
{
    QString content;
    const bool read = readTextFile(QString::fromUtf8(path), content);
    text = content.toStdString();
    return read;
}

bool readFileBytes(const char *path, std::string &bytes)
{
    QFile file(QString::fromUtf8(path));
    if (!file.open(QIODevice::ReadOnly))
        throw IOException("ERROR: Could not open file: " + std::string(path ? path : "") + " for reading.");
    // readAll returns what it got before a failure, so only error() tells that the content is
    // incomplete.
    const QByteArray content = file.readAll();
    if (file.error() != QFileDevice::NoError)
        throw IOException("ERROR: Could not read file: " + std::string(path) + " (" + file.errorString().toStdString() +
                          ").");
    bytes.assign(content.constData(), std::size_t(content.size()));
    return true;
}

int readNumbersFile(const char *path, std::vector<double> &numbers)
{
    numbers.clear();
    std::string text;
    readTextFile(path, text);
    const NumberLocaleGuard guard;
    // Blank lines are skipped: "1.5\r\n\r\n2" gives 1.5 and 2. A line that does not begin with a
    // number makes std::stod throw.
    for (std::size_t at = 0; (at = text.find_first_not_of("\r\n", at)) != std::string::npos;) {
        const std::size_t end = std::min(text.find_first_of("\r\n", at), text.size());
        numbers.push_back(std::stod(text.substr(at, end - at)));
        at = end;
    }
    return int(numbers.size());
}

// The buffer needs 81 bytes, for 80 characters and the NUL. The rest of a longer line stays in the
// input for the next call.
int readConsoleLine(char *buffer)
{
    int count = 0;
    while (count < kConsoleLineLength) {
        const int c = std::getchar();
        if (c == EOF || c == '\n')
            break;
        buffer[count++] = char(c);
    }
    buffer[count] = '\0';
    if (std::strcmp(buffer, "\r") == 0)
        buffer[0] = '\0';
    return count;
}

void replaceFileContent(const QString &path, const QByteArray &bytes)
{
    const QFileInfo target(path);
    QSaveFile file(path);
    // QSaveFile has to create a temporary file beside the target. Where it cannot, or for a
    // device, an existing target is overwritten instead; a missing one leaves nothing to fall back
    // on.
    if ((target.exists() && !target.isFile()) || !file.open(QIODevice::WriteOnly)) {
        if (!target.exists())
            throwOpenError(path);
        overwriteInPlace(path, bytes);
        return;
    }
    if (file.write(bytes) != bytes.size() || !commitFile(file))
        throwWriteError(path, file.errorString());
}

void writeTextFile(const QString &path, const QString &text)
{
    QByteArray bytes;
    QTextStream stream(&bytes, QIODevice::WriteOnly);
    stream.setCodec("UTF-16");
    stream.setGenerateByteOrderMark(true);
    stream << text;
    // The stream buffers its output; without this, bytes could still lack some of the text.
    stream.flush();
    replaceFileContent(path, bytes);
}

void writeTextFile(const char *path, const std::string &text)
{
    writeTextFile(QString::fromUtf8(path), QString::fromStdString(text));
}

void writeTextFile(const std::string &path, const std::string &text)
{
    writeTextFile(path.c_str(), text);
}

void writeUtf8File(const char *path, const std::string &text)
{
    replaceFileContent(QString::fromUtf8(path), "\xEF\xBB\xBF" + upToNul(text));
}

void writeFileBytes(const char *path, const std::string &text)
{
    replaceFileContent(QString::fromUtf8(path), upToNul(text));
}
