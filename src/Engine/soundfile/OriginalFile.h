#pragma once

#include <QString>

#include <memory>

class QFile;

/// The file that a document was opened from or saved to last.
///
/// It is kept open: its content can be read as long as the document lives, whatever takes its name.
class OriginalFile
{
public:
    OriginalFile() = default;
    explicit OriginalFile(const QString &path);

    bool isOpen() const { return m_file != nullptr; }
    /// Whether nobody has written to it since.
    bool isUntouched() const;
    /// After a failed attempt to write to it, which left the content as it was.
    void restoreTime() const;
    /// Whether that path still leads to it.
    bool isAt(const QString &path) const;
    /// Whether size and time of the last change are the same, as when its disk was away and has come back.
    bool isLike(const OriginalFile &other) const;
    /// Under which other readers can open it, also when its own name is gone.
    QString readingPath() const;

private:
    std::shared_ptr<QFile> m_file;
    qint64 m_size = 0;
    qint64 m_time = 0; ///< of the last change, in nanoseconds
};
