#pragma once

#include <QByteArray>
#include <QString>

#include <memory>
#include <set>
#include <vector>

class WaveViewLoadListener;
struct SoundPlace;
struct AVFormatContext;

/// Sends the messages of the media libraries to the log. Done on first use.
void initFFmpeg();
/// One line for each library, then the configuration.
QString ffmpegLibraryVersions();
/// Adds the extensions of all formats that the media libraries read or write.
void ffmpegFileExtensions(std::set<QString> &extensions);

/// Looks into a media file: duration, sound and pictures.
class MediaProbe
{
public:
    MediaProbe() { initFFmpeg(); }

    bool open(const QString &path);
    void close();

    double duration() const; ///< seconds, 0 when unknown
    bool hasAudio() const { return m_audioStream >= 0; }
    /// The stream that is heard, one with two channels at most if there is any; -1 without sound.
    int audioStream() const { return m_audioStream; }
    /// Cover art does not count.
    bool hasVideo() const { return m_videoStream >= 0; }
    /// Filters of ffmpeg that put silence where sound is missing, so that all of it keeps its time.
    QString silenceFilters() const;
    /// Lossless sound that 16 bits can't hold.
    bool needs24Bits() const;
    /// Short name of the container: "wav", "flac", "ogg", "mp3" …
    QByteArray formatName() const;
    /// How its sound is stored: "vorbis", "opus", "flac" …
    QByteArray soundCodec() const;
    /// Of sound that was stored with losses, in kbit/s; else 0.
    int lossyBitRate() const;
    /// A tag as stored, such as "comment".
    QByteArray text(const char *name) const;
    /// The places are counted in frames of that rate.
    std::vector<SoundPlace> chapters(int sampleRate) const;

private:
    struct FormatCloser {
        void operator()(AVFormatContext *context) const;
    };

    std::unique_ptr<AVFormatContext, FormatCloser> m_format;
    int m_audioStream = -1;
    int m_videoStream = -1;
};

/// Probes a media file and converts its sound into a WAV file. With probeOnly nothing is converted, and the answer
/// tells whether the file is a video without sound. hasVideo and duration are set when the file could be probed.
bool convertMediaFile(const QString &source, const QString &destination, WaveViewLoadListener *listener, bool *hasVideo,
                      double *duration, bool probeOnly);
