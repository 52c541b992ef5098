/*
 * Plays short WAV files through a SoundFilePlayer, once by pulling blocks with readFrames and once
 * with a blocking play. writeSound makes the input, stereo with the same value in each sample, so
 * that blocks can be checked by counting. Both tests write to the same path in the temporary
 * folder.
 */
#include "soundfile/SoundFilePlayer.h"

#include "devices/DeviceOptionsManager.h"
#include "soundfile/SoundFile.h"

#include <QElapsedTimer>
#include <QTemporaryDir>
#include <QtTest>

class SoundFilePlayerTest : public QObject
{
    Q_OBJECT

private slots:
    void deliversTheSoundAndThenSilence()
    {
        const QString path = writeSound(1000);
        DeviceOptionsManager options;
        SoundFilePlayer player(options, path);
        QCOMPARE(int(player.getFormat()->channels), 2);
        std::vector<float> buffer(512);
        for (int i = 0; i < 3; ++i) {
            // The length counts samples, not frames: 1000 stereo frames are 2000 samples, so three
            // reads of 512 leave 464 for the fourth, which is filled up with 48 zeros and returns
            // false.
            QVERIFY(player.readFrames(buffer.data(), 512));
            QCOMPARE(std::count(buffer.begin(), buffer.end(), 0.25f), 512);
        }
        QVERIFY(!player.readFrames(buffer.data(), 512));
        QCOMPARE(std::count(buffer.begin(), buffer.end(), 0.25f), 464);
        QCOMPARE(std::count(buffer.begin(), buffer.end(), 0.0f), 48);
    }

    void playsToTheEnd()
    {
        DeviceOptionsManager options;
        options.enumerateDevices(false);
        SoundFilePlayer player(options, writeSound(22050));
        QElapsedTimer timer;
        timer.start();
        player.play();
        // 22050 frames at 44100 Hz last 500 ms, so a play that returns at once fails here.
        QVERIFY2(timer.elapsed() > 400 && timer.elapsed() < 2400, qPrintable(QString::number(timer.elapsed())));
    }

private:
    QString writeSound(int frames)
    {
        const QString path = m_folder.filePath("sound.wav");
        SoundFile file;
        file.info.samplerate = 44100;
        file.info.channels = 2;
        file.info.format = SF_FORMAT_WAV | SF_FORMAT_PCM_16;
        file.open(path, SoundFile::Mode::Write);
        // 8192 of 32768 is read back as 0.25.
        file.writef_short(std::vector<short>(std::size_t(2 * frames), 8192).data(), frames);
        return path;
    }

    QTemporaryDir m_folder;
};

QTEST_GUILESS_MAIN(SoundFilePlayerTest)
#include "SoundFilePlayerTest.moc"
