#include "media/SoundFileTags.h"

#include "blocks/FrameMap.h"
#include "media/FlacBlocks.h"
#include "media/SoundFileComment.h"
#include "media/TagStream.h"
#include "media/WavChunks.h"
#include "media/WavPlaces.h"

#include <QRegularExpression>

#include <taglib/aifffile.h>
#include <taglib/apetag.h>
#include <taglib/asffile.h>
#include <taglib/asfpicture.h>
#include <taglib/asftag.h>
#include <taglib/attachedpictureframe.h>
#include <taglib/chapterframe.h>
#include <taglib/commentsframe.h>
#include <taglib/fileref.h>
#include <taglib/flacfile.h>
#include <taglib/id3v2tag.h>
#include <taglib/mp4file.h>
#include <taglib/mp4tag.h>
#include <taglib/mpegfile.h>
#include <taglib/tableofcontentsframe.h>
#include <taglib/tpropertymap.h>
#include <taglib/wavfile.h>
#include <taglib/xiphcomment.h>

#include <cmath>
#include <vector>

namespace
{
/// They describe the old sound, also by its length: players would cut the new one.
constexpr const char *kOldSoundTexts[] = {"ENCODER", "LENGTH", "COMMENT:ITUNSMPB", "ITUNSMPB"};

struct Picture {
    TagLib::ByteVector data;
    TagLib::String mimeType;
    TagLib::String description;
    int type = 0; ///< the same numbers in all formats
};

/// Places given as times.
class TimeMap
{
public:
    TimeMap(const FrameMap &frames, int sampleRate)
        : m_frames(frames)
        , m_framesPerMs(sampleRate / 1000.0)
    {
    }

    long long map(long long milliseconds) const
    {
        const auto frame = static_cast<long long>(std::floor(static_cast<double>(milliseconds) * m_framesPerMs));
        const long long moved = m_frames.map(frame);
        return moved < 0 ? FrameMap::kGone
                         : milliseconds + std::llround(static_cast<double>(moved - frame) / m_framesPerMs);
    }

private:
    const FrameMap &m_frames;
    double m_framesPerMs;
};

TagLib::ID3v2::Tag *id3Tag(TagLib::File *file)
{
    if (auto *mpeg = dynamic_cast<TagLib::MPEG::File *>(file))
        return mpeg->ID3v2Tag(true);
    if (auto *wav = dynamic_cast<TagLib::RIFF::WAV::File *>(file))
        return wav->ID3v2Tag();
    auto *aiff = dynamic_cast<TagLib::RIFF::AIFF::File *>(file);
    return aiff ? aiff->tag() : nullptr;
}

void addPictures(const TagLib::List<TagLib::FLAC::Picture *> &found, std::vector<Picture> &pictures)
{
    for (const TagLib::FLAC::Picture *picture : found)
        pictures.push_back({picture->data(), picture->mimeType(), picture->description(), picture->type()});
}

std::vector<Picture> readPictures(TagLib::File *file)
{
    std::vector<Picture> pictures;
    if (const TagLib::ID3v2::Tag *tag = id3Tag(file)) {
        for (const TagLib::ID3v2::Frame *frame : tag->frameListMap()["APIC"])
            if (const auto *picture = dynamic_cast<const TagLib::ID3v2::AttachedPictureFrame *>(frame))
                pictures.push_back({picture->picture(), picture->mimeType(), picture->description(), picture->type()});
    } else if (auto *flac = dynamic_cast<TagLib::FLAC::File *>(file)) {
        addPictures(flac->pictureList(), pictures);
    } else if (auto *xiph = dynamic_cast<TagLib::Ogg::XiphComment *>(file->tag())) {
        addPictures(xiph->pictureList(), pictures);
    } else if (auto *mp4 = dynamic_cast<TagLib::MP4::File *>(file)) {
        for (const TagLib::MP4::CoverArt &cover : mp4->tag()->item("covr").toCoverArtList()) {
            const bool isPng = cover.format() == TagLib::MP4::CoverArt::PNG;
            pictures.push_back(
                {cover.data(), isPng ? "image/png" : "image/jpeg", {}, TagLib::FLAC::Picture::FrontCover});
        }
    } else if (auto *asf = dynamic_cast<TagLib::ASF::File *>(file)) {
        for (const TagLib::ASF::Attribute &attribute : asf->tag()->attribute("WM/Picture")) {
            const TagLib::ASF::Picture picture = attribute.toPicture();
            pictures.push_back({picture.picture(), picture.mimeType(), picture.description(), picture.type()});
        }
    }
    return pictures;
}

void writePictures(TagLib::File *file, const std::vector<Picture> &pictures)
{
    auto *flac = dynamic_cast<TagLib::FLAC::File *>(file);
    auto *xiph = dynamic_cast<TagLib::Ogg::XiphComment *>(file->tag());
    TagLib::ID3v2::Tag *id3 = id3Tag(file);
    for (const Picture &picture : pictures) {
        if (id3) {
            auto *frame = new TagLib::ID3v2::AttachedPictureFrame;
            frame->setTextEncoding(TagLib::String::UTF8);
            frame->setPicture(picture.data);
            frame->setMimeType(picture.mimeType);
            frame->setDescription(picture.description);
            frame->setType(static_cast<TagLib::ID3v2::AttachedPictureFrame::Type>(picture.type));
            id3->addFrame(frame);
        } else if (flac || xiph) {
            auto *block = new TagLib::FLAC::Picture;
            block->setData(picture.data);
            block->setMimeType(picture.mimeType);
            block->setDescription(picture.description);
            block->setType(static_cast<TagLib::FLAC::Picture::Type>(picture.type));
            flac ? flac->addPicture(block) : xiph->addPicture(block);
        }
    }
}

/// The texts of a file without this program's settings.
TagLib::PropertyMap readTexts(TagLib::File *file)
{
    TagLib::PropertyMap texts = file->properties();
    if (auto *wav = dynamic_cast<TagLib::RIFF::WAV::File *>(file)) {
        // The library gives those of one tag only.
        for (const auto &[key, values] : wav->InfoTag()->properties())
            if (!texts.contains(key))
                texts.insert(key, values);
    }
    texts.erase(SoundFileComment::kSettingsField);
    for (const char *const key : kOldSoundTexts)
        texts.erase(key);
    for (const char *const key : {"COMMENT", "DESCRIPTION"}) {
        TagLib::StringList kept;
        for (const TagLib::String &text : texts[key])
            if (!SoundFileComment::isSettings(text.toCString(true)))
                kept.append(text);
        if (kept.isEmpty())
            texts.erase(key);
        else
            texts[key] = kept;
    }
    return texts;
}

/// Chapters of FLAC and Ogg files: "CHAPTER001=00:01:02.345" and texts like "CHAPTER001NAME".
void moveChapters(TagLib::PropertyMap &texts, const TimeMap &times)
{
    static const QRegularExpression chapter("^CHAPTER\\d+$", QRegularExpression::CaseInsensitiveOption);
    static const QRegularExpression time(R"(^(\d+):(\d+):(\d+)(?:\.(\d{1,3}))?)");
    const TagLib::PropertyMap old = texts;
    for (const auto &[key, values] : old) {
        const QString name = QString::fromUtf8(key.toCString(true));
        const auto parts = time.match(QString::fromUtf8(values.toString().toCString(true)));
        if (!chapter.match(name).hasMatch() || !parts.hasMatch())
            continue;
        const long long start =
            ((parts.captured(1).toLongLong() * 60 + parts.captured(2).toInt()) * 60 + parts.captured(3).toInt()) *
                1000 +
            parts.captured(4).leftJustified(3, '0').toInt();
        const long long moved = times.map(start);
        if (moved >= 0) {
            const auto text = QString::asprintf("%02lld:%02lld:%02lld.%03lld", moved / 3600000, moved / 60000 % 60,
                                                moved / 1000 % 60, moved % 1000);
            texts[key] = TagLib::String(text.toStdString());
            continue;
        }
        for (const auto &[other, otherValues] : old)
            if (QString::fromUtf8(other.toCString(true)).startsWith(name, Qt::CaseInsensitive))
                texts.erase(other);
    }
}

/// Chapters of MP3 files.
void moveChapters(TagLib::ID3v2::Tag &tag, const TimeMap &times)
{
    const TagLib::ID3v2::FrameList chapters = tag.frameListMap()["CHAP"];
    for (TagLib::ID3v2::Frame *frame : chapters) {
        auto *chapter = dynamic_cast<TagLib::ID3v2::ChapterFrame *>(frame);
        if (!chapter)
            continue;
        const long long start = times.map(chapter->startTime());
        const long long end = times.map(chapter->endTime());
        if (start >= 0 && end > start) {
            chapter->setStartTime(static_cast<unsigned>(start));
            chapter->setEndTime(static_cast<unsigned>(end));
            // Places in the old file's bytes.
            chapter->setStartOffset(0xFFFFFFFF);
            chapter->setEndOffset(0xFFFFFFFF);
            continue;
        }
        for (TagLib::ID3v2::Frame *contents : tag.frameListMap()["CTOC"])
            if (auto *table = dynamic_cast<TagLib::ID3v2::TableOfContentsFrame *>(contents))
                table->removeChildElement(chapter->elementID());
        tag.removeFrame(frame);
    }
}

/// Between MP3 files all frames stay, also those that only their program understands.
bool transferMp3(TagLib::MPEG::File &source, TagLib::MPEG::File &target, const TimeMap &times)
{
    TagLib::ID3v2::Tag &tag = *source.ID3v2Tag();
    moveChapters(tag, times);
    tag.removeFrames("TLEN");
    if (TagLib::ID3v2::Frame *gaps = TagLib::ID3v2::CommentsFrame::findByDescription(&tag, "iTunSMPB"))
        tag.removeFrame(gaps);
    const auto version = tag.header()->majorVersion() == 3 ? TagLib::ID3v2::v3 : TagLib::ID3v2::v4;
    if (source.hasAPETag()) {
        for (const auto &[key, item] : source.APETag()->itemListMap())
            target.APETag(true)->setItem(key, item);
        if (!target.save(TagLib::MPEG::File::APE, TagLib::File::StripNone, version, TagLib::File::DoNotDuplicate))
            return false;
    }
    target.insert(tag.render(version), 0, 0);
    return true;
}
} // namespace

namespace SoundFileTags
{

bool transfer(const QString &source, const QString &target, const FrameMap &frames, int sampleRate)
{
    QFile sourceFile(source);
    QFile targetFile(target);
    if (sourceFile.open(QIODevice::ReadOnly) && WavChunks::isWav(sourceFile) &&
        targetFile.open(QIODevice::ReadWrite | QIODevice::ExistingOnly | QIODevice::Unbuffered) &&
        WavChunks::isWav(targetFile))
        return WavPlaces::transferChunks(sourceFile, targetFile, frames);
    TagStream sourceStream(source, TagStream::Mode::Read);
    const TagLib::FileRef from(&sourceStream, false);
    if (!from.file())
        return true;
    TagStream targetStream(target, TagStream::Mode::Write);
    if (dynamic_cast<TagLib::FLAC::File *>(from.file()) && target.endsWith("flac", Qt::CaseInsensitive))
        FlacBlocks::transfer(sourceFile, targetStream, frames);
    const TagLib::FileRef to(&targetStream, false);
    if (!to.file())
        return false;
    const TimeMap times(frames, sampleRate);
    auto *sourceMp3 = dynamic_cast<TagLib::MPEG::File *>(from.file());
    auto *targetMp3 = dynamic_cast<TagLib::MPEG::File *>(to.file());
    if (sourceMp3 && sourceMp3->hasID3v2Tag() && targetMp3)
        return transferMp3(*sourceMp3, *targetMp3, times) && targetStream.isComplete();
    TagLib::PropertyMap texts = readTexts(from.file());
    const std::vector<Picture> pictures = readPictures(from.file());
    if (texts.isEmpty() && pictures.empty())
        return targetStream.isComplete();
    moveChapters(texts, times);
    // FLAC and Ogg files have two names for the comment.
    if (!texts.contains("COMMENT") && texts.contains("DESCRIPTION") && (id3Tag(to.file()) != nullptr)) {
        texts["COMMENT"] = texts["DESCRIPTION"];
        texts.erase("DESCRIPTION");
    }
    to.file()->setProperties(texts);
    writePictures(to.file(), pictures);
    return to.file()->save() && targetStream.isComplete();
}

} // namespace SoundFileTags
