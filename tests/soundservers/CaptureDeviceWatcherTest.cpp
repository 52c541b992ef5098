/*
 * Checks that CaptureDeviceWatcher reports changes of capture devices and of the default
 * microphone to the client of SystemMonitor. Counter registers itself as that client and counts
 * the calls. One test imitates the device folder with empty files in a temporary folder, the other
 * changes the default source of a running PulseAudio server. The counter is made before the
 * watcher and outlives it.
 */
#include "soundservers/CaptureDeviceWatcher.h"
#include "support/NullSink.h"

#include <QTemporaryDir>
#include <QtTest>

namespace
{
struct Counter : SystemMonitor::Client {
    Counter() { SystemMonitor::setClient(this); }
    ~Counter() { SystemMonitor::setClient(nullptr); }
    void onDevicesChanged() override { ++changes; }
    int changes = 0;
};
} // namespace

class CaptureDeviceWatcherTest : public QObject
{
    Q_OBJECT

private slots:
    void reportsCaptureDevicesOnly()
    {
        const QTemporaryDir folder;
        // Opening for writing creates the file, and the temporary QFile closes it at once.
        const auto plugIn = [&](const char *name) { QFile(folder.filePath(name)).open(QIODevice::WriteOnly); };
        Counter client;
        CaptureDeviceWatcher watcher(folder.path());
        plugIn("tty7");
        // The first sound card brings its folder with it.
        QDir(folder.path()).mkdir("snd");
        plugIn("snd/pcmC0D0p");
        plugIn("snd/pcmC0D0c");
        // The count is exact: neither tty7 nor the new folder nor the playback device pcmC0D0p may
        // add to it, just the capture device pcmC0D0c.
        QTRY_COMPARE(client.changes, 1);
        plugIn("video0");
        QTRY_COMPARE(client.changes, 2);
        QFile::remove(folder.filePath("snd/pcmC0D0c"));
        QTRY_COMPARE(client.changes, 3);
        plugIn("snd/midiC1D0");
        QTRY_COMPARE(client.changes, 4);
    }

    /// Who has chosen no microphone in the program records from the desktop's.
    void reportsAnotherDefaultMicrophone()
    {
        if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
            QSKIP("needs the settings that tests/support/with-services makes");
        OwnPulseServer server;
        QVERIFY(server.start());
        const HummingMicrophone microphone("one", 300);
        const QTemporaryDir folder;
        Counter client;
        CaptureDeviceWatcher watcher(folder.path());
        // Again and again, since the watcher takes a moment to find the server.
        const auto choosesAnother = [&client, name = QString("one")]() mutable {
            outputOf("pactl", {"set-default-source", name});
            // The names alternate, because choosing the source that is already the default changes
            // nothing and would not be reported.
            name = name == "one" ? "output.monitor" : "one";
            return client.changes > 0;
        };
        QVERIFY(QTest::qWaitFor(choosesAnother));
    }
};

QTEST_GUILESS_MAIN(CaptureDeviceWatcherTest)
#include "CaptureDeviceWatcherTest.moc"
