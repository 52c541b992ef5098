// Playing has to end when the sound server behind the device does, however ALSA's plugin for it then fails.

#include "audio/PortAudioPlayer.h"
#include "support/AudioDevices.h"
#include "support/KnownSignal.h"

#include <QMutex>
#include <QTemporaryDir>
#include <QtTest>

namespace
{
/// Takes its blocks as the synthesizer of a sound font does: a part of what is ready stays behind each time.
struct BlockSource : KnownSignal::Source {
    using Source::Source;
    int getFramesPerBuffer() override { return 256; }
};
} // namespace

class EndedServerTest : public QObject
{
    Q_OBJECT

private slots:
    void playingEnds_data()
    {
        QTest::addColumn<QString>("device");
        QTest::newRow("while it is waited for") << "ends waiting";
        QTest::newRow("before it starts again after a gap") << "ends starting";
    }

    void playingEnds()
    {
        QFETCH(QString, device);
        DeviceOptionsManager options;
        options.enumerateDevices(false);
        options.setOutputDevice(positionOf(options.outputDevices, device));
        QCOMPARE(options.outputDevice, device);
        BlockSource source(2, 48000, 1 << 30);
        QMutex lock;
        PortAudioPlayer player(options, &lock, 0, 0);
        player.setSource(&source);
        player.start();
        QTRY_VERIFY(source.position() > 0);
        QTRY_VERIFY(player.health().isDeviceLost());
        // Its thread would go round for ever, and this wait for it.
        player.stop(true);
        QVERIFY(!player.isPlaying(true));
    }
};

int main(int argc, char *argv[])
{
    const QTemporaryDir folder;
    QFile configuration(folder.filePath("asound.conf"));
    if (!configuration.open(QIODevice::WriteOnly))
        return 1;
    configuration.write("</usr/share/alsa/alsa.conf>\n"
                        "pcm_type.ending { lib \"" ENDING_DEVICE "\" }\n"
                        "pcm.\"ends waiting\" { type ending }\n"
                        "pcm.\"ends starting\" { type ending }\n");
    configuration.close();
    qputenv("ALSA_CONFIG_PATH", configuration.fileName().toLocal8Bit());
    QCoreApplication application(argc, argv);
    EndedServerTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "EndedServerTest.moc"
