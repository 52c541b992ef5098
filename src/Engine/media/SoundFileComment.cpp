#include "media/SoundFileComment.h"

#include "media/MediaProbe.h"
#include "soundfile/SoundFile.h"

#include <QBuffer>
#include <QFile>
#include <QFileInfo>
#include <QTextCodec>
#include <QtEndian>

#include <limits>
#include <vector>

namespace
{
constexpr int kHeaderSize = 8; // identifier and length of a chunk
constexpr int kRiffHeaderSize = 12;
/// Longer lists are no comments; they are left alone.
constexpr quint32 kMaxListSize = 64 << 20;
constexpr std::size_t kMaxChunks = 10000;

struct Chunk {
    QByteArray id;
    qint64 start = 0; ///< of its header
    quint32 size = 0; ///< of its content

    qint64 end() const { return start + kHeaderSize + size + (size & 1); }
};

QByteArray littleEndian(quint32 value)
{
    QByteArray bytes(4, '\0');
    qToLittleEndian(value, bytes.data());
    return bytes;
}

QByteArray chunkBytes(const QByteArray &id, const QByteArray &content)
{
    QByteArray bytes = id + littleEndian(static_cast<quint32>(content.size())) + content;
    if (content.size() & 1) {
        bytes += '\0';
    }
    return bytes;
}

bool readAt(QIODevice &device, qint64 position, int size, QByteArray &bytes)
{
    if (!device.seek(position)) {
        return false;
    }
    bytes = device.read(size);
    return bytes.size() == size;
}

bool writeAt(QIODevice &device, qint64 position, const QByteArray &bytes)
{
    return device.seek(position) && device.write(bytes) == bytes.size();
}

/// The chunks of a WAV file as far as they are whole. `complete` tells whether they fill the file.
std::vector<Chunk> findChunks(QIODevice &device, bool &complete)
{
    complete = false;
    std::vector<Chunk> chunks;
    QByteArray header;
    if (!readAt(device, 0, kRiffHeaderSize, header) || !header.startsWith("RIFF") || !header.endsWith("WAVE")) {
        return chunks;
    }
    qint64 position = kRiffHeaderSize;
    while (chunks.size() < kMaxChunks && readAt(device, position, kHeaderSize, header)) {
        const Chunk chunk{header.left(4), position, qFromLittleEndian<quint32>(header.constData() + 4)};
        if (chunk.id[0] == '\0' || position + kHeaderSize + chunk.size > device.size()) {
            return chunks;
        }
        chunks.push_back(chunk);
        position = chunk.end();
    }
    complete = position >= device.size();
    return chunks;
}

/// The entries of an INFO list, and the comment apart from them. False for any other chunk.
bool readInfoList(QIODevice &device, const Chunk &chunk, QByteArray &otherEntries, QByteArray &comment)
{
    QByteArray content;
    if (chunk.id != "LIST" || chunk.size < 4 || chunk.size > kMaxListSize ||
        !readAt(device, chunk.start + kHeaderSize, static_cast<int>(chunk.size), content) ||
        !content.startsWith("INFO")) {
        return false;
    }
    int position = 4;
    while (content.size() - position >= kHeaderSize) {
        const quint32 size = qFromLittleEndian<quint32>(content.constData() + position + 4);
        if (size > static_cast<quint32>(content.size() - position - kHeaderSize)) {
            break;
        }
        const int length = static_cast<int>(size);
        const QByteArray text = content.mid(position + kHeaderSize, length);
        if (content.mid(position, 4) == "ICMT") {
            comment = text.left(static_cast<int>(qstrnlen(text.constData(), static_cast<uint>(length))));
        } else {
            otherEntries += chunkBytes(content.mid(position, 4), text);
        }
        position += kHeaderSize + length + (length & 1);
    }
    return true;
}

bool resize(QIODevice &device, qint64 size)
{
    if (auto *file = qobject_cast<QFile *>(&device)) {
        return file->resize(size);
    }
    if (auto *buffer = qobject_cast<QBuffer *>(&device)) {
        buffer->buffer().resize(static_cast<int>(size));
    }
    return true;
}

QByteArray syncSafe(quint32 value)
{
    QByteArray bytes;
    for (int shift = 21; shift >= 0; shift -= 7) {
        bytes += static_cast<char>((value >> shift) & 0x7F);
    }
    return bytes;
}
} // namespace

namespace SoundFileComment
{

QByteArray readWav(QIODevice &device)
{
    QByteArray others;
    QByteArray comment;
    bool complete = false;
    for (const Chunk &chunk : findChunks(device, complete)) {
        readInfoList(device, chunk, others, comment);
    }
    return toUtf8(comment);
}

QByteArray read(const QString &path)
{
    QFile file(path);
    if (!QFileInfo(path).isFile() || !file.open(QIODevice::ReadOnly)) {
        return {};
    }
    if (file.peek(4) == "RIFF") {
        return readWav(file);
    }
    SoundFile sound;
    if (sound.open(path, SoundFile::Mode::Read)) {
        const char *text = sf_get_string(sound.handle(), SF_STR_COMMENT);
        if (text && *text) {
            return toUtf8(text);
        }
    }
    MediaProbe probe;
    return probe.open(path) ? toUtf8(probe.comment()) : QByteArray();
}

bool writeWav(QIODevice &device, const QByteArray &comment)
{
    bool complete = false;
    const std::vector<Chunk> chunks = findChunks(device, complete);
    if (chunks.empty() || !complete) {
        return false;
    }
    QByteArray entries;
    QByteArray oldComment;
    std::vector<Chunk> oldLists;
    for (const Chunk &chunk : chunks) {
        if (readInfoList(device, chunk, entries, oldComment)) {
            oldLists.push_back(chunk);
        }
    }
    if (oldComment == comment) {
        return true;
    }
    if (!comment.isEmpty()) {
        entries += chunkBytes("ICMT", comment + '\0');
    }
    const QByteArray list = entries.isEmpty() ? QByteArray() : chunkBytes("LIST", "INFO" + entries);

    // The new list takes the place of an old one at the end, else it comes after everything.
    const qint64 oldSize = device.size();
    qint64 start = chunks.back().end();
    if (!oldLists.empty() && oldLists.back().start == chunks.back().start) {
        start = oldLists.back().start;
        oldLists.pop_back();
    }
    const qint64 newSize = start + list.size();
    if (newSize > std::numeric_limits<quint32>::max()) {
        return false;
    }
    // What makes the file longer can fail, so it is written first: until then the old content is whole.
    const int inside = static_cast<int>(qBound<qint64>(0, oldSize - start, list.size()));
    const QByteArray padding(static_cast<int>(qMax<qint64>(0, start - oldSize)), '\0');
    if (!writeAt(device, qMin(oldSize, start + inside), padding + list.mid(inside))) {
        resize(device, oldSize);
        return false;
    }
    bool written = writeAt(device, start, list.left(inside));
    for (const Chunk &old : oldLists) {
        written = writeAt(device, old.start, "JUNK") && written;
    }
    written = writeAt(device, 4, littleEndian(static_cast<quint32>(newSize - kHeaderSize))) && written;
    return resize(device, newSize) && written;
}

bool writeWav(const QString &path, const QByteArray &comment)
{
    QFile file(path);
    return file.open(QIODevice::ReadWrite | QIODevice::ExistingOnly | QIODevice::Unbuffered) && writeWav(file, comment);
}

QByteArray mp3Tag(const QByteArray &comment)
{
    if (comment.isEmpty()) {
        return {};
    }
    // Text encoding UTF-8, language, empty description.
    const QByteArray content = QByteArray("\x03"
                                          "eng\0",
                                          5) +
                               comment;
    const QByteArray frame = "COMM" + syncSafe(static_cast<quint32>(content.size())) + QByteArray(2, '\0') + content;
    return QByteArray("ID3\x04\0\0", 6) + syncSafe(static_cast<quint32>(frame.size())) + frame;
}

QByteArray toUtf8(const QByteArray &text)
{
    QTextCodec::ConverterState state;
    const QString decoded = QTextCodec::codecForName("UTF-8")->toUnicode(text.constData(), text.size(), &state);
    return state.invalidChars == 0 && state.remainingChars == 0 ? text : QString::fromLatin1(text).toUtf8();
}

} // namespace SoundFileComment
