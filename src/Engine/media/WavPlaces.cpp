#include "media/WavPlaces.h"

#include "blocks/FrameMap.h"
#include "media/SoundFileComment.h"
#include "media/SoundPlaces.h"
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

/// By their numbers, which some programs leave alike.
using CuePoints = std::multimap<quint32, SoundPlace>;

constexpr int kCountSize = 4;
constexpr int kPointSize = 24;
constexpr int kPositionField = 4; // in the order of playing
constexpr int kFrameField = 20;
constexpr int kTypeSize = 4;
constexpr int kLengthField = 4; // of a region

/// The names and lengths of cue points, each behind the number of its point, and whatever else their list holds.
std::vector<std::pair<QByteArray, QByteArray>> labelsOf(const QByteArray &list)
{
    std::vector<std::pair<QByteArray, QByteArray>> labels;
    int position = kTypeSize;
    while (list.startsWith("adtl") && list.size() - position >= kHeaderSize + kCountSize) {
        const auto size = valueAt<quint32>(list, position + 4);
        if (size > static_cast<quint32>(list.size() - position - kHeaderSize))
            break;
        labels.emplace_back(list.mid(position, 4), list.mid(position + kHeaderSize, static_cast<int>(size)));
        position += kHeaderSize + static_cast<int>(size + (size & 1));
    }
    return labels;
}

bool isRegion(const QByteArray &id, const QByteArray &label)
{
    return id == "ltxt" && label.size() >= kLengthField + 4;
}

CuePoints readPoints(QIODevice &device, const std::vector<Chunk> &chunks)
{
    CuePoints points;
    for (const Chunk &chunk : chunks) {
        const QByteArray bytes = chunk.id == "cue " ? content(device, chunk) : QByteArray();
        for (int start = kCountSize; start + kPointSize <= bytes.size(); start += kPointSize) {
            const auto frame = valueAt<quint32>(bytes, start + kFrameField);
            points.insert({valueAt<quint32>(bytes, start), {frame, frame}});
        }
    }
    for (const Chunk &chunk : chunks) {
        for (const auto &[id, label] : labelsOf(chunk.id == "LIST" ? content(device, chunk) : QByteArray())) {
            const auto point = label.size() < kCountSize ? points.end() : points.find(valueAt<quint32>(label, 0));
            if (point == points.end())
                continue;
            SoundPlace &place = point->second;
            if (isRegion(id, label))
                place.end = std::max(place.end, place.start + valueAt<quint32>(label, kLengthField));
            else if (id == "labl")
                place.name = SoundFileComment::toUtf8(label.mid(kCountSize).constData());
        }
    }
    return points;
}

QByteArray moveCuePoints(const QByteArray &chunk, const FrameMap &frames, const CuePoints &points)
{
    QByteArray result(kCountSize, '\0');
    for (int start = kCountSize; start + kPointSize <= chunk.size(); start += kPointSize) {
        QByteArray point = chunk.mid(start, kPointSize);
        const auto frame = valueAt<quint32>(point, kFrameField);
        const auto [first, last] = points.equal_range(valueAt<quint32>(point, 0));
        SoundPlace place =
            std::find_if(first, last, [frame](const auto &entry) { return entry.second.start == frame; })->second;
        if (!place.follow(frames))
            continue;
        if (valueAt<quint32>(point, kPositionField) == frame)
            setValueAt<quint32>(point, kPositionField, place.start);
        setValueAt<quint32>(point, kFrameField, place.start);
        result += point;
    }
    setValueAt<quint32>(result, 0, result.size() / kPointSize);
    return result.size() > kCountSize ? result : QByteArray();
}

QByteArray moveLabels(const QByteArray &list, const FrameMap &frames, const CuePoints &points)
{
    QByteArray result = list.left(kTypeSize);
    for (auto [id, label] : labelsOf(list)) {
        const auto point = label.size() < kCountSize ? points.end() : points.find(valueAt<quint32>(label, 0));
        if (point != points.end()) {
            SoundPlace place = point->second;
            SoundPlace region = place;
            if (!place.follow(frames))
                continue;
            if (isRegion(id, label)) {
                region.end = region.start + valueAt<quint32>(label, kLengthField);
                setValueAt<quint32>(label, kLengthField, region.follow(frames) ? region.end - region.start : 0);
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
        const FrameRange left =
            frames.map(valueAt<quint32>(loop, kStartField), qint64(valueAt<quint32>(loop, kEndField)) + 1);
        if (!left.isEmpty()) {
            setValueAt<quint32>(loop, kStartField, left.start);
            setValueAt<quint32>(loop, kEndField, left.end - 1);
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
    const CuePoints points = readPoints(source, chunks);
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

std::vector<SoundPlace> read(QIODevice &device)
{
    bool complete = false;
    std::vector<SoundPlace> places;
    for (const auto &[number, place] : readPoints(device, find(device, complete)))
        places.push_back(place);
    return places;
}

bool write(QIODevice &device, const std::vector<SoundPlace> &places)
{
    bool complete = false;
    const std::vector<Chunk> chunks = find(device, complete);
    if (places.empty() || chunks.empty())
        return places.empty();
    QByteArray points(kCountSize, '\0');
    // libsndfile reads no names behind the first length.
    QByteArray names;
    QByteArray lengths;
    setValueAt<quint32>(points, 0, static_cast<long long>(places.size()));
    for (std::size_t i = 0; i < places.size(); ++i) {
        const SoundPlace &place = places[i];
        QByteArray number(kCountSize, '\0');
        setValueAt<quint32>(number, 0, static_cast<long long>(i) + 1);
        QByteArray point = number + QByteArray(kPointSize - kCountSize, '\0');
        setValueAt<quint32>(point, kPositionField, place.start);
        point.replace(kPositionField + 4, 4, "data");
        setValueAt<quint32>(point, kFrameField, place.start);
        points += point;
        if (!place.name.isEmpty())
            names += toBytes("labl", number + place.name.toUtf8() + '\0');
        if (place.end > place.start) {
            QByteArray region = number + QByteArray(4, '\0') + "rgn " + QByteArray(8, '\0');
            setValueAt<quint32>(region, kLengthField, place.end - place.start);
            lengths += toBytes("ltxt", region);
        }
    }
    const QByteArray labels = names + lengths;
    const QByteArray bytes =
        toBytes("cue ", points) + (labels.isEmpty() ? QByteArray() : toBytes("LIST", "adtl" + labels));
    const qint64 end = chunks.back().end();
    return writeAt(device, end, bytes) && setFileSize(device, end + bytes.size());
}

} // namespace WavPlaces
