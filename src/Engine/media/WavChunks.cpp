#include "media/WavChunks.h"

#include <QIODevice>
#include <QtEndian>

#include <limits>

namespace
{
constexpr int kRiffHeaderSize = 12;
constexpr int kLongSizes = 16; // of the file and of its samples
constexpr std::size_t kMaxChunks = 10000;

QByteArray littleEndian(quint32 value)
{
    QByteArray bytes(4, '\0');
    qToLittleEndian(value, bytes.data());
    return bytes;
}
} // namespace

namespace WavChunks
{

bool isWav(QIODevice &device)
{
    QByteArray mark;
    return readAt(device, 0, 4, mark) && (mark == "RIFF" || mark == "RF64");
}

std::vector<Chunk> find(QIODevice &device, bool &complete)
{
    complete = false;
    std::vector<Chunk> chunks;
    QByteArray header;
    if (!isWav(device) || !readAt(device, 0, kRiffHeaderSize, header) || !header.endsWith("WAVE"))
        return chunks;
    qint64 longDataSize = std::numeric_limits<quint32>::max();
    qint64 position = kRiffHeaderSize;
    while (chunks.size() < kMaxChunks && readAt(device, position, kHeaderSize, header)) {
        Chunk chunk{header.left(4), position, qFromLittleEndian<quint32>(header.constData() + 4)};
        if (chunk.id == "ds64" && readAt(device, position + kHeaderSize, kLongSizes, header))
            longDataSize = qFromLittleEndian<qint64>(header.constData() + kLongSizes / 2);
        else if (chunk.id == "data" && chunk.size == std::numeric_limits<quint32>::max())
            chunk.size = longDataSize;
        if (chunk.id[0] == '\0' || chunk.size < 0 || chunk.size > device.size() - position - kHeaderSize)
            return chunks;
        chunks.push_back(chunk);
        position = chunk.end();
    }
    complete = position >= device.size();
    return chunks;
}

QByteArray content(QIODevice &device, const Chunk &chunk)
{
    QByteArray bytes;
    return readAt(device, chunk.start + kHeaderSize, chunk.size, bytes) ? bytes : QByteArray();
}

QByteArray toBytes(const QByteArray &id, const QByteArray &content)
{
    QByteArray bytes = id + littleEndian(static_cast<quint32>(content.size())) + content;
    if (content.size() & 1)
        bytes += '\0';
    return bytes;
}

bool setFileSize(QIODevice &device, qint64 size)
{
    return size <= std::numeric_limits<quint32>::max() &&
           writeAt(device, 4, littleEndian(static_cast<quint32>(size - kHeaderSize)));
}

bool readAt(QIODevice &device, qint64 position, qint64 size, QByteArray &bytes)
{
    if (!device.seek(position))
        return false;
    bytes = device.read(size);
    return bytes.size() == size;
}

bool writeAt(QIODevice &device, qint64 position, const QByteArray &bytes)
{
    return device.seek(position) && device.write(bytes) == bytes.size();
}

} // namespace WavChunks
