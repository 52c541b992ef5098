#pragma once

#include <QString>
#include <QStringList>

class WaveViewLoadListener;

/// Runs of the ffmpeg program. The event loop turns meanwhile, so that the user can cancel. GUI thread.
///
/// Arguments are handed over one by one: no file name can become an option or another file.
/// Durations are those of the source, in seconds, and scale the progress. Unless a run answers true, no
/// destination is left behind.
class FFmpegProcessConverter
{
public:
    /// Beside the application, else the system's. Empty: there is none.
    static QString executablePath();
    /// The program's banner, for the log.
    static QString versionText();

    /// Into a WAV file with 16 or 24 bits. Without a stream or a format, the program chooses one. The filters are in
    /// its notation.
    static bool convertAudio(const QString &source, const QString &destination, WaveViewLoadListener *listener,
                             double duration, bool with24Bits = false, int stream = -1, const QByteArray &format = {},
                             const QString &filters = {});
    /// Quality 0 is 320 kbit/s, above that the encoder's scale from 1 (best).
    static bool encodeMp3(const QString &source, int channels, const QString &destination, int quality,
                          WaveViewLoadListener *listener, double duration);
    /// The encoded sound as it is, in the container that the destination's suffix names.
    static bool repack(const QString &source, const QString &destination, WaveViewLoadListener *listener,
                       double duration);
    static bool addAudioTrack(const QString &video, const QString &audio, const QString &destination,
                              WaveViewLoadListener *listener, double duration);

    static QStringList mp3QualityArguments(int quality);
};
