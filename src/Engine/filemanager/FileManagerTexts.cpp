// What a FileManager tells the user about files and free space.
#include "filemanager/FileManager.h"

#include "foundation/Files.h"
#include "foundation/NumberText.h"
#include "media/MediaProbe.h"
#include "ranges/FrameNumberFormatter.h"
#include "texts/StringTable.h"

#include <QFileInfo>

namespace
{
constexpr int kLengthDecimals = 3;

std::string textOf(const StringTable &texts, StringTable::StringID id)
{
    std::string text;
    texts.getString(id, text);
    return text;
}

// Divides by 1024 until the value is below that or the units run out: 1536 bytes become 1.5 with
// kB, while 3 TB stay 3072 with GB.
std::string sizeText(qint64 bytes)
{
    const char *unit = " Bytes";
    double value = static_cast<double>(bytes);
    for (const char *larger : {" kB", " MB", " GB"}) {
        if (value < 1024)
            break;
        unit = larger;
        value /= 1024;
    }
    return numberText(value, 1).toStdString() + unit;
}
} // namespace

// Fills the text named by textId with folder, name, rate, sample type, channels, length, frames
// and size, in this order. Without a format entry the text says that the file is empty, and the
// answer is false.
bool FileManager::describeFile(int textId, QString &text, const FrameNumberFormatter &formatter,
                               const StringTable &texts) const
{
    const FileEntry *entry = formatEntry();
    if (!entry) {
        text = texts.getString(StringTable::FileIsEmpty);
        return false;
    }
    const SF_INFO &info = entry->file.info;
    std::string channels;
    if (info.channels > 2)
        texts.formatString(StringTable::ChannelCount, channels, info.channels);
    else
        channels = textOf(texts, info.channels == 2 ? StringTable::Stereo : StringTable::Mono);
    const StringTable::StringID bits = m_fileFormat.bitDepthType == BitDepth::Float32 ? StringTable::Bit32Float
                                       : m_fileFormat.bitDepthType == BitDepth::Int24 ? StringTable::Bit24
                                                                                      : StringTable::Bit16;
    const int frames = getNumFrames();
    // The length goes to the formatter in seconds. The name of its unit is found by offset, so the
    // string IDs from Seconds on must stand in the order of the formatter's units.
    const std::string length =
        formatter.toText(kLengthDecimals, false, double(frames) / info.samplerate).toStdString() + ' ' +
        textOf(texts, StringTable::Seconds + formatter.unit());
    const QFileInfo file(m_filePath);
    // Folder and file name are escaped because the text is HTML; a name with & or < would
    // otherwise be taken for markup.
    const std::string folder =
        m_filePath.isEmpty() ? std::string() : file.absolutePath().toHtmlEscaped().toStdString() + '/';
    // A take that isn't saved yet has no file of its own.
    const qint64 size = m_filePath.isEmpty() ? qint64(frames) * entry->file.bytesPerFrame() : file.size();
    std::string result;
    texts.formatString(static_cast<StringTable::StringID>(textId), result, folder,
                       file.fileName().toHtmlEscaped().toStdString(), info.samplerate, textOf(texts, bits), channels,
                       length, std::to_string(frames), sizeText(size));
    text = QString::fromStdString(result);
    return true;
}

// Also leaves the text empty when the byte rate isn't positive, which keeps the division below
// from failing. With 12.5 GB free and 176400 bytes a second, 76087 seconds remain, that is 1268
// minutes, told as 21 hours and 8 minutes.
void FileManager::describeFreeSpace(const StringTable &texts, const QString &folder, qint64 bytesPerSecond,
                                    QString &text)
{
    text.clear();
    std::uint64_t bytes = 0;
    if (bytesPerSecond <= 0 || !freeDiskSpace(folder.toUtf8().constData(), bytes))
        return;
    const double gigabytes = static_cast<double>(bytes) / (1 << 30);
    const bool inGigabytes = gigabytes > 1;
    const int minutes = static_cast<int>(bytes / static_cast<std::uint64_t>(bytesPerSecond) / 60);
    std::string time;
    // From 61 to 119 minutes the text for a single hour is used, so 90 gives one hour and 30
    // minutes. Exactly 60 is still told in minutes.
    if (minutes >= 120)
        texts.formatString(StringTable::HoursAndMinutes, time, minutes / 60, minutes % 60);
    else if (minutes > 60)
        texts.formatString(StringTable::OneHourAndMinutes, time, minutes - 60);
    else
        texts.formatString(StringTable::MinuteCount, time, minutes);
    std::string result;
    const double size = inGigabytes ? gigabytes : gigabytes * 1024;
    texts.formatString(StringTable::RemainingSpaceAndTime, result, size,
                       textOf(texts, inGigabytes ? StringTable::Gigabytes : StringTable::Megabytes), time);
    // The size is found again by its spelling: the text must show it with one decimal, as
    // QString::number does. Then 12.5 can become 12,5 where numberText writes a comma.
    text = QString::fromStdString(result);
    // The text has a point in every language.
    text.replace(QString::number(size, 'f', 1), numberText(size, 1));
}

// Collects extensions from a fixed list, libsndfile and FFmpeg, then takes out those that aren't
// sound. The set removes duplicates and sorts. When the caller passes a set, it gets the
// extensions there and the returned string is empty.
QString FileManager::getSupportedFileFilter(std::set<QString> *extensions)
{
    std::set<QString> found{"mp3", "wma", "ogg", "oga", "vis", "qn", "qnpr"};
    int count = 0;
    sf_command(nullptr, SFC_GET_FORMAT_MAJOR_COUNT, &count, sizeof(count));
    for (int i = 0; i < count; ++i) {
        SF_FORMAT_INFO format = {};
        // The field carries the index into the query; libsndfile replaces it by the format's code.
        format.format = i;
        if (sf_command(nullptr, SFC_GET_FORMAT_MAJOR, &format, sizeof(format)) == 0 && format.extension)
            found.insert(QString::fromLatin1(format.extension).toLower());
    }
    ffmpegFileExtensions(found);
    // Pictures and texts, which the media libraries know too.
    for (const char *other : {"png", "gif", "jpg", "jpeg", "pcx", "bmp", "ljpg", "pam", "pbm", "pgm", "pgmyuv", "ppm",
                              "sgi", "tif", "tiff", "txt", "jp2", "xml"})
        found.erase(other);
    if (extensions) {
        *extensions = std::move(found);
        return {};
    }
    QStringList patterns;
    for (const QString &extension : found)
        patterns.append("*." + extension);
    return patterns.join(' ');
}
