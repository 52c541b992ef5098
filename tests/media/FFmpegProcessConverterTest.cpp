#include "media/FFmpegProcessConverter.h"

#include "media/MediaProbe.h"
#include "support/FileSizeLimit.h"
#include "support/TestDocument.h"

#include <QProcess>
#include <QtTest>

class FFmpegProcessConverterTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        const QStringList arguments{"-v", "error", "-f", "lavfi", "-i", "sine=duration=120", m_sound};
        QCOMPARE(QProcess::execute("ffmpeg", arguments), 0);
    }

    void encodesMp3()
    {
        const QString path = m_document.path("a.mp3");
        TestListener listener;
        QVERIFY(FFmpegProcessConverter::encodeMp3(m_sound, 1, path, 3, &listener, 120));
        QVERIFY2(listener.percent >= 95, "the progress comes from the program's diagnostics");
        MediaProbe probe;
        QVERIFY(probe.open(path));
        QVERIFY(std::abs(probe.duration() - 120) < 0.1);
        QCOMPARE(FFmpegProcessConverter::mp3QualityArguments(0), QStringList({"-b:a", "320k"}));
        QCOMPARE(FFmpegProcessConverter::mp3QualityArguments(3), QStringList({"-q:a", "2"}));
    }

    void addsSoundToAVideo()
    {
        const QString video = m_document.path("silent.mp4");
        const QStringList arguments{"-v", "error", "-f", "lavfi", "-i", "color=duration=2:rate=5:size=64x64", video};
        QCOMPARE(QProcess::execute("ffmpeg", arguments), 0);
        const QString path = m_document.path("film.mp4");
        QVERIFY(FFmpegProcessConverter::addAudioTrack(video, m_sound, path, nullptr, 2));
        MediaProbe probe;
        QVERIFY(probe.open(path));
        QVERIFY(probe.hasVideo() && probe.hasAudio());
    }

    /// A disk that fills up with the very end, which the program itself hardly notices.
    void noticesAFullDisk()
    {
        const QString path = m_document.path("copy.wav");
        QVERIFY(FFmpegProcessConverter::convertAudio(m_sound, path, nullptr, 120));
        const FileSizeLimit limit(rlim_t(QFileInfo(path).size()) - 1000);
        QVERIFY(!FFmpegProcessConverter::convertAudio(m_sound, path, nullptr, 120));
        QVERIFY(!QFile::exists(path));
    }

    void leavesNothingAfterAFailure()
    {
        const QString path = m_document.path("none.mp3");
        QVERIFY(!FFmpegProcessConverter::encodeMp3(m_document.path("missing.wav"), 1, path, 3, nullptr, 1));
        TestListener listener(0);
        QVERIFY(!FFmpegProcessConverter::encodeMp3(m_sound, 1, path, 0, &listener, 120));
        QVERIFY(!QFile::exists(path));
    }

private:
    TestDocument m_document;
    QString m_sound = m_document.path("sound.wav");
};

QTEST_GUILESS_MAIN(FFmpegProcessConverterTest)
#include "FFmpegProcessConverterTest.moc"
