#include "media/WavPlaces.h"

#include "blocks/FrameMap.h"
#include "media/WavChunks.h"

#include <QIODevice>
#include <QtEndian>

#include <algorithm>
#include <limits>
#include <map>

using namespace WavChunks;

namespace
{
template <typename T>
T valueAt(const QByteArray &bytes, int position)
{
    return qFromLittleEndian<T>(bytes.constData() + position);
}

template <typename T>
void setValueAt(QByteArray &bytes, int position, long long value)
{
    qToLittleEndian(static_cast<T>(value), bytes.data() + position);
}

/// Old frames of the cue points by their numbers.
using CuePoints = std::map<quint32, quint32>;

constexpr int kCountSize = 4;

QByteArray moveCuePoints(const QByteArray &chunk, const FrameMap &frames, CuePoints &points)
{
    constexpr int kPointSize = 24;
    constexpr int kPositionField = 4; // in the order of playing
    constexpr int kFrameField = 20;
    QByteArray result(kCountSize, '\0');
    for (int start = kCountSize; start + kPointSize <= chunk.size(); start += kPointSize) {
        QByteArray point = chunk.mid(start, kPointSize);
        const auto frame = valueAt<quint32>(point, kFrameField);
        const long long moved = frames.map(frame);
        points[valueAt<quint32>(point, 0)] = frame;
        if (moved < 0)
            continue;
        if (valueAt<quint32>(point, kPositionField) == frame)
            setValueAt<quint32>(point, kPositionField, moved);
        setValueAt<quint32>(point, kFrameField, moved);
        result += point;
    }
    setValueAt<quint32>(result, 0, result.size() / kPointSize);
    return result.size() > kCountSize ? result : QByteArray();
}

/// Names and lengths of cue points.
QByteArray moveLabels(const QByteArray &list, const FrameMap &frames, const CuePoints &points)
{
    constexpr int kTypeSize = 4;
    constexpr int kLengthField = 4;
    QByteArray result = list.left(kTypeSize);
    int position = kTypeSize;
    while (list.size() - position >= kHeaderSize + kCountSize) {
        const QByteArray id = list.mid(position, 4);
        const auto size = valueAt<quint32>(list, position + 4);
        if (size > static_cast<quint32>(list.size() - position - kHeaderSize))
            break;
        QByteArray label = list.mid(position + kHeaderSize, static_cast<int>(size));
        position += kHeaderSize + static_cast<int>(size + (size & 1));
        const auto point = label.size() < kCountSize ? points.end() : points.find(valueAt<quint32>(label, 0));
        if (point != points.end()) {
            const long long start = frames.map(point->second);
            if (start < 0)
                continue;
            if (id == "ltxt" && label.size() >= kLengthField + 4) {
                const long long end = frames.map(qint64(point->second) + valueAt<quint32>(label, kLengthField));
                setValueAt<quint32>(label, kLengthField, std::max(end - start, 0LL));
            }
        }
        result += toBytes(id, label);
    }
    return result.size() > kTypeSize ? result : QByteArray();
}

QByteArray moveLoops(const QByteArray &chunk, const FrameMap &frames)
{
    constexpr int kSamplerSize = 36;
    constexpr int kLoopCountField = 28;
    constexpr int kLoopSize = 24;
    constexpr int kStartField = 8;
    constexpr int kEndField = 12; // the last frame
    if (chunk.size() < kSamplerSize)
        return chunk;
    const int count = static_cast<int>(
        std::min<quint32>(valueAt<quint32>(chunk, kLoopCountField), quint32(chunk.size() - kSamplerSize) / kLoopSize));
    QByteArray result = chunk.left(kSamplerSize);
    int kept = 0;
    for (int i = 0; i < count; ++i) {
        QByteArray loop = chunk.mid(kSamplerSize + i * kLoopSize, kLoopSize);
        const long long start = frames.map(valueAt<quint32>(loop, kStartField));
        const long long end = frames.map(valueAt<quint32>(loop, kEndField));
        if (start >= 0 && end >= start) {
            setValueAt<quint32>(loop, kStartField, start);
            setValueAt<quint32>(loop, kEndField, end);
            result += loop;
            ++kept;
        }
    }
    setValueAt<quint32>(result, kLoopCountField, kept);
    return result + chunk.mid(kSamplerSize + count * kLoopSize);
}

/// The first frame's time is counted in frames since midnight.
QByteArray moveBroadcastTime(QByteArray chunk, const FrameMap &frames)
{
    constexpr int kTimeField = 338;
    if (chunk.size() >= kTimeField + 8) {
        const long long origin = frames.origin();
        const auto time = valueAt<qint64>(chunk, kTimeField);
        setValueAt<qint64>(chunk, kTimeField, origin < 0 ? 0 : time + origin);
    }
    return chunk;
}

/// These belong to the old samples and their format, or are empty room.
bool describesSamples(const QByteArray &id)
{
    static const QByteArray ids[] = {"fmt ", "data", "fact", "ds64", "PEAK", "levl",
                                     "MD5 ", "JUNK", "junk", "PAD ", "FLLR"};
    return std::find(std::begin(ids), std::end(ids), id) != std::end(ids);
}
} // namespace

namespace WavPlaces
{

QByteArray broadcastChunk(QIODevice &source, const FrameMap &frames)
{
    bool complete = false;
    for (const Chunk &chunk : find(source, complete))
        if (chunk.id == "bext")
            return moveBroadcastTime(content(source, chunk), frames);
    return {};
}

bool transferChunks(QIODevice &source, QIODevice &target, const FrameMap &frames)
{
    bool complete = false;
    const std::vector<Chunk> chunks = find(source, complete);
    CuePoints points;
    for (const Chunk &chunk : chunks)
        if (chunk.id == "cue ")
            moveCuePoints(content(source, chunk), frames, points);
    const std::vector<Chunk> written = find(target, complete);
    if (written.empty())
        return false;
    const bool hasBroadcast =
        std::any_of(written.begin(), written.end(), [](const Chunk &chunk) { return chunk.id == "bext"; });
    qint64 end = written.back().end();
    for (const Chunk &chunk : chunks) {
        if (describesSamples(chunk.id) || (hasBroadcast && chunk.id == "bext"))
            continue;
        QByteArray bytes = content(source, chunk);
        if (chunk.id == "cue ")
            bytes = moveCuePoints(bytes, frames, points);
        else if (chunk.id == "LIST" && bytes.startsWith("adtl"))
            bytes = moveLabels(bytes, frames, points);
        else if (chunk.id == "smpl")
            bytes = moveLoops(bytes, frames);
        else if (chunk.id == "bext")
            bytes = moveBroadcastTime(bytes, frames);
        if (bytes.isEmpty() && chunk.size > 0)
            continue;
        const QByteArray whole = toBytes(chunk.id, bytes);
        if (!writeAt(target, end, whole))
            return false;
        end += whole.size();
    }
    return end <= std::numeric_limits<quint32>::max() && setFileSize(target, end);
}

} // namespace WavPlaces
