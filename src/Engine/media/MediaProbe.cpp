#include "media/MediaProbe.h"

#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "media/FFmpegProcessConverter.h"
#include "media/SoundPlaces.h"

#include <QFile>

#include <algorithm>
#include <mutex>
#include <string>

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavfilter/avfilter.h>
#include <libavformat/avformat.h>
#include <libavutil/log.h>
#include <libswscale/swscale.h>
}

namespace
{
/// Collects the pieces of a line and writes it once; a line that repeats the one before is dropped. Any thread.
void logFFmpegMessage(void *context, int level, const char *format, va_list arguments)
{
    if (level > av_log_get_level())
        return;
    static std::mutex mutex;
    static std::string line;
    static std::string previous;
    static int printPrefix = 1;
    const std::lock_guard<std::mutex> lock(mutex);
    char piece[1024];
    av_log_format_line2(context, level, format, arguments, piece, sizeof(piece), &printPrefix);
    line += piece;
    if (line.empty() || (line.back() != '\n' && line.size() < sizeof(piece)))
        return;
    while (!line.empty() && line.back() == '\n')
        line.pop_back();
    if (line != previous) {
        logPrintf(Logger::Message, "%s", line.c_str());
        previous = line;
    }
    line.clear();
}

/// Only a jump of the times is a gap: clocks that drift and times that go back neither add nor remove sound. ffmpeg
/// holds a gap's silence in memory, and damaged files tell of years: ten minutes are the limit.
constexpr char kFillGaps[] = "asetpts='st(0, ld(0) + (PTS - ld(1)) * between(PTS - ld(1), 0.05 * SR, 600 * SR));"
                             "st(1, max(ld(1), PTS + NB_SAMPLES)); N + ld(0)',aresample=async=1";

/// How well a stream of sound suits. Films have some for two loudspeakers beside some for six, or in other languages.
int rank(const AVStream &stream)
{
    const int channels = stream.codecpar->ch_layout.nb_channels;
    return (channels == 1 || channels == 2 ? 2 : 0) + (stream.disposition & AV_DISPOSITION_DEFAULT ? 1 : 0);
}

bool startsLikeMp3(const QString &path)
{
    QFile file(path);
    const QByteArray start = file.open(QIODevice::ReadOnly) ? file.read(3) : QByteArray();
    return start == "ID3" || (start.size() == 3 && start[0] == '\xff' && (start[1] & 0xe6) == 0xe2);
}

/// FFmpeg takes a picture for a film of one frame, and a text for one of a typing terminal.
bool isPictureOrText(const AVInputFormat &format, const AVStream &video)
{
    const std::string name = format.name;
    return name == "image2" || name == "tty" || video.nb_frames == 1;
}

void addExtensions(const char *list, std::set<QString> &extensions)
{
    for (const QString &piece : QString::fromLatin1(list).split(',', Qt::SkipEmptyParts)) {
        const QString extension = piece.trimmed();
        if (!extension.isEmpty())
            extensions.insert(extension);
    }
}
} // namespace

void initFFmpeg()
{
    static const bool done = [] {
        av_log_set_callback(logFFmpegMessage);
        av_log_set_level(AV_LOG_INFO);
        av_log_set_flags(AV_LOG_SKIP_REPEATED);
        return true;
    }();
    Q_UNUSED(done)
}

QString ffmpegLibraryVersions()
{
    const std::pair<const char *, unsigned> libraries[] = {{"avutil  ", avutil_version()},
                                                           {"avcodec ", avcodec_version()},
                                                           {"avformat", avformat_version()},
                                                           {"avfilter", avfilter_version()},
                                                           {"swscale ", swscale_version()}};
    QString text;
    for (const auto &[name, version] : libraries) {
        text += QStringLiteral("%1 version:  %2.%3.%4\n")
                    .arg(QLatin1String(name))
                    .arg(version >> 16 & 0xFF)
                    .arg(version >> 8 & 0xFF)
                    .arg(version & 0xFF);
    }
    return text + "avformat config:  " + avformat_configuration() + '\n';
}

void ffmpegFileExtensions(std::set<QString> &extensions)
{
    // What can be both read and written counts with the extensions of its writer only.
    std::set<std::string> written;
    void *state = nullptr;
    while (const AVOutputFormat *format = av_muxer_iterate(&state)) {
        written.insert(format->name);
        addExtensions(format->extensions, extensions);
    }
    state = nullptr;
    while (const AVInputFormat *format = av_demuxer_iterate(&state))
        if (written.count(format->name) == 0)
            addExtensions(format->extensions, extensions);
}

void MediaProbe::FormatCloser::operator()(AVFormatContext *context) const
{
    avformat_close_input(&context);
}

void MediaProbe::close()
{
    m_format.reset();
    m_audioStream = -1;
    m_videoStream = -1;
}

bool MediaProbe::open(const QString &path)
{
    close();
    // The prefix keeps a name from being taken for the address of a stream.
    const QByteArray url = "file:" + QFile::encodeName(absolutePath(path));
    AVFormatContext *context = nullptr;
    int error = avformat_open_input(&context, url.constData(), nullptr, nullptr);
    // An MP3 file of a few frames may pass for a video.
    if ((error != 0 || context->probe_score <= AVPROBE_SCORE_RETRY) && startsLikeMp3(path)) {
        avformat_close_input(&context);
        error = avformat_open_input(&context, url.constData(), av_find_input_format("mp3"), nullptr);
    }
    if (error != 0)
        return false;
    m_format.reset(context);
    if (avformat_find_stream_info(context, nullptr) < 0)
        return false;
    for (int i = 0; i < static_cast<int>(context->nb_streams); ++i) {
        const AVStream *stream = context->streams[i];
        if (stream->codecpar->codec_type == AVMEDIA_TYPE_AUDIO &&
            (m_audioStream < 0 || rank(*stream) > rank(*context->streams[m_audioStream])))
            m_audioStream = i;
        if (stream->codecpar->codec_type == AVMEDIA_TYPE_VIDEO && m_videoStream < 0 &&
            !(stream->disposition & AV_DISPOSITION_ATTACHED_PIC))
            m_videoStream = i;
    }
    if (!hasAudio() && hasVideo() && isPictureOrText(*context->iformat, *context->streams[m_videoStream]))
        return false;
    const int chosen = m_audioStream >= 0 ? m_audioStream : m_videoStream;
    return chosen >= 0 && avcodec_find_decoder(context->streams[chosen]->codecpar->codec_id) != nullptr;
}

double MediaProbe::duration() const
{
    return m_format && m_format->duration != AV_NOPTS_VALUE ? static_cast<double>(m_format->duration) / AV_TIME_BASE
                                                            : 0.0;
}

QString MediaProbe::silenceFilters() const
{
    if (!m_format || !hasAudio())
        return {};
    QStringList filters;
    // Formats without times have no gaps, but joined files of theirs seem to.
    if (!(m_format->iformat->flags & AVFMT_GENERIC_INDEX))
        filters << kFillGaps;
    const AVStream &sound = *m_format->streams[m_audioStream];
    if (hasVideo() && sound.start_time != AV_NOPTS_VALUE) {
        const double delay = static_cast<double>(sound.start_time) * av_q2d(sound.time_base) -
                             static_cast<double>(m_format->start_time) / AV_TIME_BASE;
        if (delay > 0)
            filters << QStringLiteral("adelay=%1:all=1").arg(delay * 1000);
    }
    return filters.join(',');
}

bool MediaProbe::needs24Bits() const
{
    if (!m_format || !hasAudio())
        return false;
    const AVCodecParameters &codec = *m_format->streams[m_audioStream]->codecpar;
    return std::max(codec.bits_per_raw_sample, av_get_bits_per_sample(codec.codec_id)) > 16;
}

QByteArray MediaProbe::formatName() const
{
    return m_format ? m_format->iformat->name : "";
}

QByteArray MediaProbe::soundCodec() const
{
    return m_format && hasAudio() ? avcodec_get_name(m_format->streams[m_audioStream]->codecpar->codec_id) : "";
}

int MediaProbe::lossyBitRate() const
{
    if (!m_format || !hasAudio())
        return 0;
    const AVCodecParameters &codec = *m_format->streams[m_audioStream]->codecpar;
    const AVCodecDescriptor *descriptor = avcodec_descriptor_get(codec.codec_id);
    if (!descriptor || (descriptor->props & AV_CODEC_PROP_LOSSLESS))
        return 0;
    const qint64 bitRate = codec.bit_rate > 0 || hasVideo() ? codec.bit_rate : m_format->bit_rate;
    return static_cast<int>((bitRate + 500) / 1000);
}

QByteArray MediaProbe::text(const char *name) const
{
    if (!m_format)
        return {};
    const AVDictionaryEntry *entry = av_dict_get(m_format->metadata, name, nullptr, 0);
    if (!entry && m_audioStream >= 0)
        entry = av_dict_get(m_format->streams[m_audioStream]->metadata, name, nullptr, 0);
    return entry ? QByteArray(entry->value) : QByteArray();
}

std::vector<SoundPlace> MediaProbe::chapters(int sampleRate) const
{
    std::vector<SoundPlace> places;
    for (unsigned i = 0; m_format && i < m_format->nb_chapters; ++i) {
        const AVChapter &chapter = *m_format->chapters[i];
        const AVDictionaryEntry *title = av_dict_get(chapter.metadata, "title", nullptr, 0);
        places.push_back({av_rescale_q(chapter.start, chapter.time_base, {1, sampleRate}),
                          av_rescale_q(chapter.end, chapter.time_base, {1, sampleRate}),
                          title ? QString::fromUtf8(title->value) : QString()});
    }
    return places;
}

bool convertMediaFile(const QString &source, const QString &destination, WaveViewLoadListener *listener, bool *hasVideo,
                      double *duration, bool probeOnly)
{
    MediaProbe probe;
    double seconds = 1.0;
    if (probe.open(source)) {
        seconds = probe.duration();
        if (duration)
            *duration = seconds;
        if (hasVideo)
            *hasVideo = probe.hasVideo();
    } else {
        probe.close();
    }
    if (probeOnly)
        return probe.hasVideo() && !probe.hasAudio();
    logPrintf(Logger::Message, "converting file %s into %s. Duration: %f seconds", source.toUtf8().constData(),
              destination.toUtf8().constData(), seconds);
    return FFmpegProcessConverter::convertAudio(source, destination, listener, seconds, probe.needs24Bits(),
                                                probe.audioStream(), probe.formatName(), probe.silenceFilters());
}
