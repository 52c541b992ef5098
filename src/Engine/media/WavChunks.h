#pragma once

#include <QByteArray>

#include <vector>

class QIODevice;

/// The chunks that a WAV file consists of.
namespace WavChunks
{
constexpr int kHeaderSize = 8; // identifier and length of a chunk

struct Chunk {
    QByteArray id;
    qint64 start = 0; ///< of its header
    qint64 size = 0;  ///< of its content

    qint64 end() const { return start + kHeaderSize + size + (size & 1); }
};

/// WAV, or its kind for more than 4 GB, which some programs write for any length.
bool isWav(QIODevice &device);
/// The chunks as far as they are whole. `complete` tells whether they fill the file.
std::vector<Chunk> find(QIODevice &device, bool &complete);
QByteArray content(QIODevice &device, const Chunk &chunk);
/// A chunk as it stands in the file.
QByteArray toBytes(const QByteArray &id, const QByteArray &content);

/// Writes the length that the whole file has into its header.
bool setFileSize(QIODevice &device, qint64 size);
bool readAt(QIODevice &device, qint64 position, qint64 size, QByteArray &bytes);
bool writeAt(QIODevice &device, qint64 position, const QByteArray &bytes);
} // namespace WavChunks
