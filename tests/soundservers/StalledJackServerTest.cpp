// A JACK server that does not answer, or that no longer asks for sound, must hinder neither the other devices nor the
// end of the program.

#include "audio/PortAudioPlayer.h"
#include "soundservers/CaptureDeviceWatcher.h"
#include "soundservers/JackServer.h"
#include "support/AudioDevices.h"
#include "support/KnownSignal.h"
#include "support/NullSink.h"

#include <jack/jack.h>

#include <QMutex>
#include <QProcess>
#include <QtTest>

#include <unistd.h>

#include <csignal>

namespace
{
constexpr int kPortAudio = DeviceOptionsManager::kPortAudio;

/// A client that hangs holds the sound of the whole server up, which goes on to answer.
void hangAsClient()
{
    // Without JackNoStartServer the library might start a server of its own. The client is never
    // closed and holds the server up until the process ends.
    jack_client_t *client = jack_client_open("Hanging", JackNoStartServer, nullptr);
    // pause sleeps until a signal comes, so the callback does not return and the server's cycle
    // stays open. It has to be set before the client is activated.
    jack_set_process_callback(
        client, [](jack_nframes_t, void *) { return ::pause(); }, nullptr);
    jack_activate(client);
}

/// The server goes on after it was given up, and ends only then. It still knows the client whose recorder is gone.
int outliveServer(pid_t server)
{
    // Returns 0 for success, 1 when the devices can't be chosen, 2 when no sound arrives and 3
    // when the loss goes unnoticed.
    DeviceOptionsManager options;
    if (!chooseDevices(options, DeviceOptionsManager::kRtAudio, "JACK: system", "system", false))
        return 1;
    KnownSignal::Client client(recordingFormat(48000, BitDepth::Float32, ChannelFormat::Stereo));
    std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    recorder->setClient(&client);
    if (!recorder->startRecording() || !QTest::qWaitFor([&] { return client.byteCount() > 0; }))
        return 2;
    ::kill(server, SIGSTOP);
    // The server is stopped by the signal and cannot answer, so stop and the destruction of the
    // recorder have to manage without it.
    recorder->stop(false);
    recorder.reset();
    ::kill(server, SIGCONT);
    // The server runs again for a second and can still send to the client it knows. Only then is
    // it killed, and the process has to survive both.
    QTest::qWait(1000);
    ::kill(server, SIGKILL);
    QTest::qWait(2000);
    return isJackServerLost() ? 0 : 3;
}

/// A process of its own, since what it learns about the server holds until its end. Returns the failed step.
int useDevices(pid_t server, const QString &moment)
{
    if (moment == "end")
        return outliveServer(server);
    struct Client : SystemMonitor::Client {
        void onDevicesChanged() override { isTold = true; }
        bool isTold = false;
    } client;
    SystemMonitor::setClient(&client);
    DeviceOptionsManager options;
    KnownSignal::Source source(2, 48000, 1 << 30);
    QMutex lock;
    PortAudioPlayer player(options, &lock, 0, 0);
    player.setSource(&source);
    // For "start" the server is stopped before this process has used it, so the very first contact
    // already gets no answer.
    if (moment != "start") {
        if (!chooseDevices(options, kPortAudio, "system", "system", false))
            return 1;
        player.start();
        if (!QTest::qWaitFor([&] { return source.position() > 0; }))
            return 2;
    }
    // A client that hangs leaves the server answering but without sound; the signal leaves it
    // without any answer.
    if (moment == "held up")
        hangAsClient();
    else
        ::kill(server, SIGSTOP);
    player.stop(false);
    if (!chooseDevices(options, kPortAudio, "default", "default", true) || !isJackServerLost())
        return 3;
    if (!QTest::qWaitFor([&] { return client.isTold; }))
        return 6;
    // Taken before the start, so that only newly played frames count as progress.
    const auto position = source.position();
    player.start();
    if (!QTest::qWaitFor([&] { return source.position() > position; }))
        return 4;
    player.stop(true);
    const auto end = source.position();
    ::kill(server, SIGCONT);
    // The stalled server wakes up here. If the source moves on within a second although the player
    // was stopped, the old stream has come back to life, which is step 5.
    return QTest::qWaitFor([&] { return source.position() > end; }, 1000) ? 5 : 0;
}
} // namespace

// Runs each case in a child process, this same program started with --use-devices, against a jackd
// made for that case. The exit code of the child tells which step of useDevices failed.
class StalledJackServerTest : public QObject
{
    Q_OBJECT

private slots:
    void otherDevicesGoOn_data()
    {
        QTest::addColumn<QString>("moment");
        QTest::newRow("before the start") << "start";
        QTest::newRow("in use") << "use";
        QTest::newRow("recording, and ends later") << "end";
        QTest::newRow("held up by another program") << "held up";
    }

    void otherDevicesGoOn()
    {
        QFETCH(QString, moment);
        if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
            QSKIP("needs the settings that tests/support/with-services makes");
        // Provides the "default" device to which the child turns once JACK is stalled.
        OwnPulseServer pulse;
        QVERIFY(pulse.start());
        const QString name = QStringLiteral("stalled%1").arg(QCoreApplication::applicationPid());
        // The child inherits this variable, and with it finds this jackd and not a common one.
        qputenv("JACK_DEFAULT_SERVER", name.toLocal8Bit());
        QProcess server;
        server.setProcessChannelMode(QProcess::ForwardedChannels);
        // In synchronous mode with a long timeout the server waits for its clients, so one that
        // hangs really holds it up.
        server.start("jackd", {"--no-realtime", "--sync", "--timeout", "10000", "-n", name, "-d", "dummy", "-r",
                               "48000", "-p", "1024"});
        QCOMPARE(QProcess::execute("jack_wait", {"-w", "-t", "10"}), 0);

        // Whoever uses what has been freed finds rubbish there.
        qputenv("GLIBC_TUNABLES", "glibc.malloc.perturb=165:glibc.malloc.tcache_count=0");
        QProcess user;
        user.setProcessChannelMode(QProcess::ForwardedChannels);
        user.start(QCoreApplication::applicationFilePath(),
                   {"--use-devices", QString::number(server.processId()), moment});
        const bool ended = user.waitForFinished(50000);
        // Both processes are killed before the first check, since a failing check returns at once
        // and would leave them running. Killing works on a stopped server too.
        user.kill();
        server.kill();
        server.waitForFinished();
        QVERIFY(ended);
        // A crash is told apart from a failed step, whose number the next line shows.
        QCOMPARE(user.exitStatus(), QProcess::NormalExit);
        QCOMPARE(user.exitCode(), 0);
    }
};

int main(int argc, char *argv[])
{
    QCoreApplication application(argc, argv);
    const QStringList arguments = QCoreApplication::arguments();
    // The program name, the switch, the process id of the server and the moment make 4 arguments.
    // The application object exists already, as the waits in useDevices need its event loop.
    if (arguments.size() == 4 && arguments[1] == "--use-devices")
        return useDevices(arguments[2].toInt(), arguments[3]);
    StalledJackServerTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "StalledJackServerTest.moc"
