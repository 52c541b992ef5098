/*
 * Times how long a document takes to open an hour of sound: a new WAV file, one whose peaks are
 * already stored, and an MP3. The references read the WAV with libsndfile alone or decode the MP3
 * with FFmpeg alone. Each fixture makes its own files in the document's folder first, so the
 * preparation takes a while.
 */
#include "../tests/support/TestDocument.h"
#include "Harness.h"

#include "blocks/WaveformEnvelope.h"
#include "filemanager/PeakFileCache.h"
#include "media/FFmpegProcessConverter.h"

#include <QProcess>

#include <memory>

namespace
{
constexpr int kRate = 44100;

/// An hour of mono sound, its peak file, and an empty document.
struct Hour {
    // Writes the same minute 60 times, about 317 MB. The file has to be closed before openFirst()
    // reads it, and openFirst() has to build the envelope before it can be stored for openAgain().
    Hour()
    {
        SoundFile file;
        file.info.samplerate = kRate;
        file.info.channels = 1;
        file.info.format = SF_FORMAT_WAV | SF_FORMAT_PCM_16;
        file.open(path, SoundFile::Mode::Write);
        const std::vector<short> minute = testSamples(60 * kRate);
        for (int i = 0; i < 60; ++i)
            file.writef_short(minute.data(), 60 * kRate);
        file.close();
        openFirst();
        envelope.writeFile(peakPath);
    }
    void readBare() const
    {
        // libsndfile wants the format zeroed when it opens a file to read.
        SF_INFO info{};
        SNDFILE *file = sf_open(path.toUtf8(), SFM_READ, &info);
        // Enough for 65536 frames only because the sound is mono.
        std::vector<float> samples(65536);
        while (sf_readf_float(file, samples.data(), 65536) > 0)
            bench::keep(samples.data());
        sf_close(file);
    }
    void openFirst()
    {
        document.files.openFile(path, true, nullptr, nullptr, nullptr);
        envelope.rebuild(nullptr);
    }
    void openAgain()
    {
        document.files.openFile(path, true, nullptr, nullptr, nullptr);
        // Emptied so that the peaks can only come from the peak file. A failed read would be quick
        // and look like a good result, so it aborts.
        envelope.clear();
        if (!envelope.readFile(peakPath))
            std::abort();
    }

    TestDocument document;
    WaveformEnvelope envelope{&document.files};
    QString path = document.path("hour.wav");
    std::string peakPath = document.path("hour.peaks").toStdString();
};

/// An hour of stereo as MP3, which is new to the program each time.
class CompressedHour
{
public:
    CompressedHour()
    {
        // The tone glides from about 223 Hz to 1369 Hz within the hour, and -ac 2 makes it stereo.
        runFFmpeg({"-f", "lavfi", "-i", "aevalsrc=0.3*sin(t*(1400+t)):s=44100:d=3600", "-ac", "2", m_path});
        m_converted.setCacheFolder(m_document.folder.path());
        m_peaks.setCacheFolder(m_document.folder.path());
    }
    void decodeBare() const { runFFmpeg({"-i", m_path, m_document.path("bare.wav")}); }
    void open()
    {
        // What a document uses stays.
        m_document.files.reset();
        // Without these two, later calls would find the sound converted and its peaks computed.
        m_converted.trim(true);
        m_peaks.trim(true);
        if (!m_document.files.openFile(m_path, true, &m_converted, nullptr, nullptr) ||
            !m_peaks.loadOrCompute(m_path, m_envelope, nullptr))
            std::abort();
    }

private:
    static void runFFmpeg(const QStringList &arguments)
    {
        // -y overwrites the file of the call before, and -nostdin keeps FFmpeg from waiting for
        // input. A failed start gives a negative code and aborts too.
        if (QProcess::execute(FFmpegProcessConverter::executablePath(),
                              QStringList{"-v", "error", "-nostdin", "-y"} + arguments) != 0)
            std::abort();
    }

    TestDocument m_document;
    WaveformEnvelope m_envelope{&m_document.files};
    FileConverterCache m_converted;
    PeakFileCache m_peaks;
    QString m_path = m_document.path("hour.mp3");
};

// Both WAV entries share the reference, but each prepares an Hour of its own.
bench::Contest against(void (Hour::*opening)())
{
    const auto hour = std::make_shared<Hour>();
    return {[hour] { hour->readBare(); }, [hour, opening] { (hour.get()->*opening)(); }};
}

const bench::Entry mp3("open-hour-mp3", 1.3, [] {
    const auto hour = std::make_shared<CompressedHour>();
    return bench::Contest{[hour] { hour->decodeBare(); }, [hour] { hour->open(); }};
});
const bench::Entry first("open-hour-first", 1.4, [] { return against(&Hour::openFirst); });
// A tenth is within reach only if the samples aren't all read again.
const bench::Entry again("open-hour-again", 0.1, [] { return against(&Hour::openAgain); });
} // namespace
