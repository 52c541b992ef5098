#include "media/FFmpegProcessConverter.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "foundation/Rounding.h"
#include "interfaces/WaveViewLoadListener.h"
#include "ranges/FrameNumberFormatter.h"
#include "texts/StringTable.h"

#include <QCoreApplication>
#include <QElapsedTimer>
#include <QFileInfo>
#include <QProcess>

namespace
{
/// How long a run waits for the program's end before it lets the event loop turn.
constexpr int kPollMs = 20;

/// The percentage that the last of the program's new reports tells; 0 without one.
int readProgress(QProcess &process, double duration)
{
    const QByteArray marker = "out_time_us=";
    double seconds = 0;
    while (process.canReadLine()) {
        const QByteArray line = process.readLine();
        if (const int start = line.lastIndexOf(marker); start >= 0)
            seconds = line.mid(start + marker.size()).trimmed().toDouble() / 1e6; // 0 for "N/A"
    }
    return duration > 0 ? roundHalfUp(qBound(0.0, seconds / duration, 1.0) * 100) : 0;
}

/// Runs the program; `name` is what the run is called in the log.
bool run(const QStringList &inputAndOptions, const QString &destination, WaveViewLoadListener *listener,
         double duration, const char *name)
{
    const QString program = FFmpegProcessConverter::executablePath();
    if (program.isEmpty()) {
        logError("ERROR: could not find ffmpeg exe");
        return false;
    }
    const QString target = absolutePath(destination);
    removeFile(target);
    if (fileExists(target))
        return false;
    const QStringList arguments =
        // Without flushing, a disk that fills up with the last packets goes unnoticed: the program then ends with
        // success.
        QStringList{"-nostdin", "-hide_banner", "-nostats", "-progress", "pipe:2", "-stats_period", "0.1"} +
        inputAndOptions + QStringList{"-flush_packets", "1", target};
    logMessage("commandLine : " + program + ' ' + arguments.join(' '));

    QElapsedTimer timer;
    timer.start();
    int percent = 0;
    QProcess process;
    process.setReadChannel(QProcess::StandardError);
    process.setStandardOutputFile(QProcess::nullDevice());
    process.start(program, arguments);
    const bool started = process.waitForStarted();
    while (process.state() != QProcess::NotRunning) {
        process.waitForFinished(kPollMs);
        // What the user does waits until the listener asks: it may close the document that is being read.
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
        const int reached = readProgress(process, duration);
        const bool hasGrown = reached > percent;
        percent = qMax(percent, reached);
        if (listener && ((hasGrown && !listener->reportProgress(percent)) || listener->isCancelled())) {
            process.kill();
            process.waitForFinished();
            removeFile(target);
            logPrintf(Logger::Error, "%s cancelled by user after %.2f seconds.", name,
                      static_cast<double>(timer.elapsed()) / 1000);
            return false;
        }
    }
    const double seconds = static_cast<double>(timer.elapsed()) / 1000;
    if (started && process.exitStatus() == QProcess::NormalExit && process.exitCode() == 0 && fileExists(target)) {
        const std::string time = FrameNumberFormatter(false, false, duration).toString(2, seconds);
        logPrintf(Logger::Message, "%s completed after %.2f seconds (%s).", name, seconds, time.c_str());
        flushLog();
        return true;
    }
    removeFile(target);
    logPrintf(Logger::Error, "%s returned error %i (%s) after %.2f seconds.", name, process.exitCode(),
              process.errorString().toUtf8().constData(), seconds);
    return false;
}
} // namespace

QString FFmpegProcessConverter::executablePath()
{
    const QString candidates[] = {QCoreApplication::applicationDirPath() + "/../Resources/ffmpeg", "/usr/bin/ffmpeg"};
    for (const QString &path : candidates) {
        const QFileInfo file(path);
        if (file.isFile() && file.isExecutable())
            return file.absoluteFilePath();
    }
    return {};
}

QString FFmpegProcessConverter::versionText()
{
    const QString program = executablePath();
    if (program.isEmpty())
        return "ERROR: could not find ffmpeg exe";
    QProcess process;
    process.start(program, {"-version"});
    process.waitForFinished();
    QString text = '"' + program + "\"\n" + QString::fromUtf8(process.readAllStandardOutput());
    if (process.exitCode() != 0)
        text += QStringLiteral("Process returned %1\n").arg(process.exitCode());
    return text;
}

bool FFmpegProcessConverter::convertAudio(const QString &source, const QString &destination,
                                          WaveViewLoadListener *listener, double duration, bool with24Bits, int stream,
                                          const QByteArray &format, const QString &filters)
{
    if (listener)
        listener->setActionText(QCoreApplication::translate("FFmpegProcessConverter", "Converting audio file"), true);
    // A plain WAV file loses what goes beyond 4 GiB.
    // Each packet is flushed: small ones, as MP3 files hold them, would cost a fifth of the time. A filter that joins
    // them would lose sound where the rate or the channels change.
    const QStringList map = stream < 0 ? QStringList() : QStringList{"-map", "0:" + QString::number(stream)};
    // The program would guess again, and may guess wrong. A format can have several names.
    const QStringList input = format.isEmpty() ? QStringList() : QStringList{"-f", QString(format.split(',').first())};
    const QStringList filtering = filters.isEmpty() ? QStringList() : QStringList{"-af", filters};
    return run(input + QStringList{"-i", absolutePath(source)} + map + filtering +
                   QStringList{"-c:a", with24Bits ? "pcm_s24le" : "pcm_s16le", "-bsf:a", "pcm_rechunk=n=32768:pad=0",
                               "-rf64", "auto"},
               destination, listener, duration, "Audio file conversion");
}

QStringList FFmpegProcessConverter::mp3QualityArguments(int quality)
{
    return quality == 0 ? QStringList{"-b:a", "320k"} : QStringList{"-q:a", QString::number(quality - 1)};
}

bool FFmpegProcessConverter::encodeMp3(const QString &source, int channels, const QString &destination, int quality,
                                       WaveViewLoadListener *listener, double duration)
{
    if (listener)
        listener->setActionTextById(StringTable::EncodingCompressedFile);
    const QStringList arguments{"-i", absolutePath(source), "-ac", QString::number(channels), "-codec:a", "libmp3lame"};
    return run(arguments + mp3QualityArguments(quality), destination, listener, duration, "Mp3 encoding");
}

bool FFmpegProcessConverter::repack(const QString &source, const QString &destination, WaveViewLoadListener *listener,
                                    double duration)
{
    return run({"-i", absolutePath(source), "-c", "copy"}, destination, listener, duration, "Repacking");
}

bool FFmpegProcessConverter::addAudioTrack(const QString &video, const QString &audio, const QString &destination,
                                           WaveViewLoadListener *listener, double duration)
{
    if (listener)
        listener->setActionText(QCoreApplication::translate("FFmpegProcessConverter", "Adding audio track"), true);
    return run({"-i", absolutePath(video), "-i", absolutePath(audio), "-vcodec", "copy", "-acodec", "aac"}, destination,
               listener, duration, "Adding the audio track");
}
