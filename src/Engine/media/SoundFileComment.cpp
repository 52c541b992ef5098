#include "media/SoundFileComment.h"

#include "media/MediaProbe.h"
#include "media/TagStream.h"
#include "media/WavChunks.h"
#include "soundfile/SoundFile.h"

#include <QBuffer>
#include <QFile>
#include <QFileInfo>
#include <QTextCodec>
#include <QtEndian>

#include <taglib/apetag.h>
#include <taglib/commentsframe.h>
#include <taglib/fileref.h>
#include <taglib/flacfile.h>
#include <taglib/id3v1tag.h>
#include <taglib/id3v2tag.h>
#include <taglib/mpegfile.h>
#include <taglib/textidentificationframe.h>
#include <taglib/tpropertymap.h>
#include <taglib/xiphcomment.h>

#include <limits>
#include <vector>

using namespace WavChunks;

namespace
{
/// Longer lists are no comments; they are left alone.
constexpr quint32 kMaxListSize = 64 << 20;

/// What stands in the INFO lists of a WAV file.
struct InfoEntries {
    QByteArray comment;
    QByteArray settings; ///< beside the comment
    QByteArray others;   ///< as in the file

    const QByteArray &text() const
    {
        return SoundFileComment::isSettings(comment) || settings.isEmpty() ? comment : settings;
    }
};

/// False for any other chunk.
bool readInfoList(QIODevice &device, const Chunk &chunk, InfoEntries &entries)
{
    if (chunk.id != "LIST" || chunk.size < 4 || chunk.size > kMaxListSize)
        return false;
    const QByteArray list = content(device, chunk);
    if (!list.startsWith("INFO"))
        return false;
    int position = 4;
    while (list.size() - position >= kHeaderSize) {
        const quint32 size = qFromLittleEndian<quint32>(list.constData() + position + 4);
        if (size > static_cast<quint32>(list.size() - position - kHeaderSize))
            break;
        const int length = static_cast<int>(size);
        const QByteArray id = list.mid(position, 4);
        const QByteArray bytes = list.mid(position + kHeaderSize, length);
        const QByteArray text = bytes.left(static_cast<int>(qstrnlen(bytes.constData(), static_cast<uint>(length))));
        if (id == "ICMT")
            entries.comment = text;
        else if (id == SoundFileComment::kWavSettingsField)
            entries.settings = text;
        else if (const QByteArray entry = toBytes(id, bytes); !entries.others.contains(entry))
            entries.others += entry;
        position += kHeaderSize + length + (length & 1);
    }
    return true;
}

bool resize(QIODevice &device, qint64 size)
{
    if (auto *file = qobject_cast<QFile *>(&device))
        return file->resize(size);
    if (auto *buffer = qobject_cast<QBuffer *>(&device))
        buffer->buffer().resize(static_cast<int>(size));
    return true;
}

QByteArray toBytes(const TagLib::String &text)
{
    return QByteArray::fromStdString(text.to8Bit(true));
}

TagLib::String toTagText(const QByteArray &text)
{
    return {text.constData(), TagLib::String::UTF8};
}

/// The comments of a file in the order in which they count.
struct Comments {
    /// Takes one that is or holds the settings; any other one belongs to the user.
    bool take(const QByteArray &text)
    {
        const bool isOurs = SoundFileComment::isSettings(text);
        if (isOurs)
            settings = text;
        else if (!text.isEmpty() && user.isEmpty())
            user = text;
        return isOurs;
    }

    QByteArray settings;
    QByteArray user;
};

/// Takes the settings out of the comments of FLAC and Ogg files.
Comments takeSettings(TagLib::Ogg::XiphComment &tag)
{
    Comments comments;
    for (const char *const field : {"DESCRIPTION", "COMMENT"}) {
        const TagLib::StringList texts = tag.fieldListMap()[field];
        tag.removeFields(field);
        for (const TagLib::String &text : texts)
            if (!comments.take(toBytes(text)))
                tag.addField(field, text, false);
    }
    const TagLib::StringList beside = tag.fieldListMap()[SoundFileComment::kSettingsField];
    if (!beside.isEmpty() && comments.settings.isEmpty())
        comments.settings = toBytes(beside.front());
    tag.removeFields(SoundFileComment::kSettingsField);
    return comments;
}

/// The same for MP3 files. Their comments without a description are those that programs show.
Comments takeSettings(TagLib::ID3v2::Tag &tag)
{
    Comments comments;
    const TagLib::ID3v2::FrameList commentFrames = tag.frameListMap()["COMM"];
    for (TagLib::ID3v2::Frame *frame : commentFrames) {
        const auto *comment = dynamic_cast<TagLib::ID3v2::CommentsFrame *>(frame);
        if (comment && comment->description().isEmpty() && comments.take(toBytes(comment->text())))
            tag.removeFrame(frame);
    }
    if (auto *beside =
            TagLib::ID3v2::UserTextIdentificationFrame::find(&tag, TagLib::String(SoundFileComment::kSettingsField))) {
        if (comments.settings.isEmpty())
            comments.settings = toBytes(beside->fieldList().back());
        tag.removeFrame(beside);
    }
    return comments;
}

void putSettings(TagLib::ID3v2::Tag &tag, const QByteArray &settings, bool besideComment)
{
    if (besideComment) {
        auto *frame = new TagLib::ID3v2::UserTextIdentificationFrame(TagLib::String::UTF8);
        frame->setDescription(SoundFileComment::kSettingsField);
        frame->setText(toTagText(settings));
        tag.addFrame(frame);
    } else {
        auto *frame = new TagLib::ID3v2::CommentsFrame(TagLib::String::UTF8);
        frame->setLanguage("eng");
        frame->setText(toTagText(settings));
        tag.addFrame(frame);
    }
}

TagLib::Ogg::XiphComment *xiphComment(TagLib::File *file)
{
    auto *flac = dynamic_cast<TagLib::FLAC::File *>(file);
    return flac ? flac->xiphComment(true) : dynamic_cast<TagLib::Ogg::XiphComment *>(file ? file->tag() : nullptr);
}

/// A comment in the tags at the end of an MP3 file, which old programs wrote. It has room for 30 characters of the
/// settings.
bool hasOldComment(const TagLib::Tag *tag)
{
    const QByteArray text = tag ? toBytes(tag->comment()) : QByteArray();
    return !text.isEmpty() && !text.startsWith("<?xml");
}
} // namespace

namespace SoundFileComment
{

bool isSettings(const QByteArray &text)
{
    constexpr int kStart = 500;
    const QByteArray start = text.left(kStart).trimmed();
    return start.startsWith('<') && (start.contains("<Quintarion") || start.contains("<Profile"));
}

QByteArray readWav(QIODevice &device)
{
    InfoEntries entries;
    bool complete = false;
    for (const Chunk &chunk : find(device, complete))
        readInfoList(device, chunk, entries);
    return toUtf8(entries.text());
}

QByteArray read(const QString &path)
{
    QFile file(path);
    if (!QFileInfo(path).isFile() || !file.open(QIODevice::ReadOnly))
        return {};
    if (isWav(file))
        return readWav(file);
    TagStream stream(path, TagStream::Mode::Read);
    const TagLib::FileRef tags(&stream, false);
    Comments comments;
    if (TagLib::Ogg::XiphComment *xiph = xiphComment(tags.file()))
        comments = takeSettings(*xiph);
    else if (auto *mpeg = dynamic_cast<TagLib::MPEG::File *>(tags.file()))
        comments = takeSettings(*mpeg->ID3v2Tag(true));
    if (!comments.settings.isEmpty())
        return comments.settings;
    SoundFile sound;
    if (sound.open(path, SoundFile::Mode::Read)) {
        const char *text = sf_get_string(sound.handle(), SF_STR_COMMENT);
        if (text && *text)
            return toUtf8(text);
    }
    MediaProbe probe;
    return probe.open(path) ? toUtf8(probe.text("comment")) : QByteArray();
}

bool write(const QString &path, const QByteArray &settings)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadWrite | QIODevice::ExistingOnly | QIODevice::Unbuffered))
        return false;
    if (file.peek(4) == "RIFF")
        return writeWav(file, settings);
    TagStream stream(path, TagStream::Mode::Write);
    const TagLib::FileRef tags(&stream, false);
    if (TagLib::Ogg::XiphComment *xiph = xiphComment(tags.file())) {
        const bool hasComment = !takeSettings(*xiph).user.isEmpty();
        if (!settings.isEmpty())
            xiph->addField(hasComment ? kSettingsField : "COMMENT", toTagText(settings));
        return tags.file()->save() && stream.isComplete();
    }
    auto *mpeg = dynamic_cast<TagLib::MPEG::File *>(tags.file());
    if (!mpeg)
        return false;
    const bool hasOld = hasOldComment(mpeg->ID3v1Tag()) || hasOldComment(mpeg->APETag());
    TagLib::PropertyMap texts;
    if (!mpeg->hasID3v2Tag()) {
        // Many programs read no other tag beside the new one.
        texts = mpeg->properties();
        if (!hasOld)
            texts.erase("COMMENT");
    }
    TagLib::ID3v2::Tag &tag = *mpeg->ID3v2Tag(true);
    if (!texts.isEmpty())
        tag.setProperties(texts);
    const bool hasComment = !takeSettings(tag).user.isEmpty() || hasOld;
    if (!settings.isEmpty())
        putSettings(tag, settings, hasComment);
    const auto version = tag.header()->majorVersion() == 3 ? TagLib::ID3v2::v3 : TagLib::ID3v2::v4;
    return mpeg->save(TagLib::MPEG::File::ID3v2, TagLib::File::StripNone, version, TagLib::File::DoNotDuplicate) &&
           stream.isComplete();
}

bool writeWav(QIODevice &device, const QByteArray &settings, WavEnd end)
{
    bool complete = false;
    const std::vector<Chunk> chunks = find(device, complete);
    if (chunks.empty() || !complete)
        return false;
    InfoEntries old;
    std::vector<Chunk> oldLists;
    for (const Chunk &chunk : chunks)
        if (readInfoList(device, chunk, old))
            oldLists.push_back(chunk);
    if (old.text() == settings)
        return true;
    QByteArray entries = old.others;
    const bool hasComment = !old.comment.isEmpty() && !isSettings(old.comment);
    if (hasComment)
        entries += toBytes("ICMT", old.comment + '\0');
    if (!settings.isEmpty())
        entries += toBytes(hasComment ? kWavSettingsField : "ICMT", settings + '\0');
    const QByteArray list = entries.isEmpty() ? QByteArray() : toBytes("LIST", "INFO" + entries);

    // The new list takes the place of an old one at the end, else it comes after everything.
    const qint64 oldSize = device.size();
    qint64 start = chunks.back().end();
    if (end == WavEnd::Replace && !oldLists.empty() && oldLists.back().start == chunks.back().start) {
        start = oldLists.back().start;
        oldLists.pop_back();
    }
    const qint64 newSize = start + list.size();
    if (newSize > std::numeric_limits<quint32>::max())
        return false;
    // What makes the file longer can fail, so it is written first: until then the old content is whole.
    const int inside = static_cast<int>(qBound<qint64>(0, oldSize - start, list.size()));
    const QByteArray padding(static_cast<int>(qMax<qint64>(0, start - oldSize)), '\0');
    if (!writeAt(device, qMin(oldSize, start + inside), padding + list.mid(inside))) {
        resize(device, oldSize);
        return false;
    }
    if (!writeAt(device, start, list.left(inside)) || !setFileSize(device, newSize))
        return false;
    for (const Chunk &chunk : oldLists)
        if (!writeAt(device, chunk.start, "JUNK"))
            return false;
    return resize(device, newSize);
}

QByteArray toUtf8(const QByteArray &text)
{
    QTextCodec::ConverterState state;
    const QString decoded = QTextCodec::codecForName("UTF-8")->toUnicode(text.constData(), text.size(), &state);
    return state.invalidChars == 0 && state.remainingChars == 0 ? text : QString::fromLatin1(text).toUtf8();
}

} // namespace SoundFileComment
