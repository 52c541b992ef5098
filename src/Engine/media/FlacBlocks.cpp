#include "media/FlacBlocks.h"

#include "blocks/FrameMap.h"
#include "media/TagStream.h"

#include <QIODevice>
#include <QtEndian>

namespace
{
constexpr int kHeaderSize = 4; // kind, and length of the content
constexpr char kLast = '\x80'; ///< set in the kind of the last block
constexpr int kApplication = 2;
constexpr int kCueSheet = 5;

QByteArray moveCueSheet(const QByteArray &sheet, const FrameMap &frames)
{
    constexpr int kFlags = 136;
    constexpr int kTrackCount = 395;
    constexpr int kTrackSize = 36;
    constexpr int kIndexCount = 35; // in a track
    constexpr int kIndexSize = 12;
    if (sheet.size() <= kTrackCount)
        return {};
    QByteArray result = sheet.left(kTrackCount + 1);
    int count = 0;
    for (int start = kTrackCount + 1; start + kTrackSize <= sheet.size();) {
        const int size = kTrackSize + kIndexSize * static_cast<quint8>(sheet[start + kIndexCount]);
        QByteArray track = sheet.mid(start, size);
        start += size;
        const bool isLast = start + kTrackSize > sheet.size();
        const auto first = qFromBigEndian<qint64>(track.constData());
        const auto next = isLast ? first : qFromBigEndian<qint64>(sheet.constData() + start);
        const FrameRange left = isLast ? FrameRange(frames.endFrame(), frames.endFrame() + 1) : frames.map(first, next);
        if (left.isEmpty())
            continue;
        qToBigEndian<qint64>(left.start, track.data());
        // These are counted from the start of the track.
        for (int index = kTrackSize; index + kIndexSize <= track.size(); index += kIndexSize) {
            const FrameRange rest = frames.map(first + qFromBigEndian<qint64>(track.constData() + index), next);
            qToBigEndian<qint64>(rest.isEmpty() ? 0 : rest.start - left.start, track.data() + index);
        }
        result += track;
        ++count;
    }
    // The last "track" is the end of the sound.
    if (count < 2)
        return {};
    result[kTrackCount] = static_cast<char>(count);
    // A compact disc allows only whole sectors.
    result[kFlags] = '\0';
    return result;
}
} // namespace

namespace FlacBlocks
{

void transfer(QIODevice &source, TagStream &target, const FrameMap &frames)
{
    constexpr int kMarkSize = 4;
    constexpr int kFormatSize = 34; // of the first block, which must stay the first
    source.seek(0);
    if (source.read(kMarkSize) != "fLaC")
        return;
    QByteArray blocks;
    for (QByteArray header = source.read(kHeaderSize); header.size() == kHeaderSize;
         header = source.read(kHeaderSize)) {
        const int kind = header[0] & ~kLast;
        const auto size = static_cast<int>(qFromBigEndian<quint32>(header.constData()) & 0xFFFFFF);
        QByteArray content = source.read(size);
        if (content.size() != size)
            break;
        if (kind == kCueSheet)
            content = moveCueSheet(content, frames);
        if ((kind == kApplication || kind == kCueSheet) && !content.isEmpty()) {
            QByteArray written(kHeaderSize, '\0');
            qToBigEndian(static_cast<quint32>(content.size()) | quint32(kind) << 24, written.data());
            blocks += written + content;
        }
        if (header[0] & kLast)
            break;
    }
    if (!blocks.isEmpty()) {
        target.insert({blocks.constData(), static_cast<unsigned>(blocks.size())}, kMarkSize + kHeaderSize + kFormatSize,
                      0);
    }
}

} // namespace FlacBlocks
