// Takes the sound servers away while the program plays and records.

#include "audio/PortAudioPlayer.h"
#include "core/TestEngine.h"
#include "recording/InputLevelListener.h"
#include "soundservers/CaptureDeviceWatcher.h"
#include "soundservers/JackServer.h"
#include "support/AudioDevices.h"
#include "support/KnownSignal.h"
#include "support/NullSink.h"

#include <QElapsedTimer>
#include <QMutex>
#include <QProcess>
#include <QtTest>

namespace
{
constexpr int kPortAudio = DeviceOptionsManager::kPortAudio;
constexpr int kRtAudio = DeviceOptionsManager::kRtAudio;
/// The user has to be told within 2 s.
constexpr int kNoticeLimitMs = 1900;
/// A server that only hangs is given time.
constexpr int kHangLimitMs = 20000;
// At 48000 frames a second this lasts over six hours, so a source never runs out during a test and
// a stop has to come from the device.
constexpr int kEndless = 1 << 30;

/// Stands for the main window, which lets the engine list the devices again.
struct DeviceClient : SystemMonitor::Client {
    // The watcher is a member and so exists before the body registers the client; the destructor
    // clears the client before the watcher goes. No change can thus reach an object that is half
    // gone.
    explicit DeviceClient(AppEngine &changed)
        : engine(changed)
    {
        SystemMonitor::setClient(this);
    }
    ~DeviceClient() { SystemMonitor::setClient(nullptr); }
    void onDevicesChanged() override { engine.processDeviceChange(); }

    AppEngine &engine;
    CaptureDeviceWatcher watcher;
};

// Suspends the sink or wakes it up again. Its monitor, from which the tests record, then delivers
// nothing but stays listed. A failed QCOMPARE returns from this helper alone; the calling test
// runs on, though it is marked as failed.
void setSilent(bool silent)
{
    QCOMPARE(QProcess::execute("pactl", {"suspend-sink", "output", silent ? "1" : "0"}), 0);
}
} // namespace

// The tests share the two servers and run in the order of their declaration. Those that end or
// silence the PulseAudio server bring it back before they finish, so the next one finds it
// running. jackServerGoes ends jackd for good and therefore comes last.
class DeviceLossTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void cleanupTestCase();
    void serverComesAndGoes_data();
    void serverComesAndGoes();
    void microphoneFallsSilent_data() { serverComesAndGoes_data(); }
    void microphoneFallsSilent();
    void levelMeterWaitsForSound();
    void lastDeviceGoes();
    void engineGoesOn_data();
    void engineGoesOn();
    void jackServerGoes();

private:
    OwnPulseServer m_pulse;
    QProcess m_jack;
};

void DeviceLossTest::initTestCase()
{
    // A skip in initTestCase skips the whole class.
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the settings that tests/support/with-services makes");
    // Servers of our own: other tests go on using the common ones.
    qputenv("JACK_DEFAULT_SERVER", "loss" + QByteArray::number(QCoreApplication::applicationPid()));
    QVERIFY(m_pulse.start());
    // The dummy driver needs no sound card, and without realtime scheduling jackd needs no special
    // rights.
    m_jack.start("jackd", {"--no-realtime", "-n", qEnvironmentVariable("JACK_DEFAULT_SERVER"), "-d", "dummy", "-r",
                           "48000", "-p", "512"});
    // Waits up to 10 s until the server answers; the variable set above tells jack_wait which one
    // is meant.
    QVERIFY(QProcess::execute("jack_wait", {"-w", "-t", "10"}) == 0);
}

// jackServerGoes has normally ended jackd already. This is for runs that did not get that far.
void DeviceLossTest::cleanupTestCase()
{
    m_jack.terminate();
    m_jack.waitForFinished();
}

// Used for microphoneFallsSilent too. The rows reach the same PulseAudio server in different ways,
// so each of them has to notice when it goes or falls silent. The output is "default" throughout.
void DeviceLossTest::serverComesAndGoes_data()
{
    QTest::addColumn<int>("api");
    QTest::addColumn<QString>("input");
    QTest::newRow("PortAudio") << kPortAudio << "default";
    QTest::newRow("RtAudio Pulse") << kRtAudio << "Pulse: Monitor of Null Output";
    QTest::newRow("RtAudio ALSA") << kRtAudio << "ALSA: default";
}

// Ends the server under a running recorder and player, then starts it again and records anew. The
// inner block destroys both objects before the server returns, so the second half shows that
// nothing they leave behind hinders a new recorder.
void DeviceLossTest::serverComesAndGoes()
{
    QFETCH(int, api);
    QFETCH(QString, input);
    DeviceOptionsManager options;
    QVERIFY(chooseDevices(options, api, input, "default", true));
    KnownSignal::Client client(recordingFormat(48000, BitDepth::Int16, ChannelFormat::Stereo));
    KnownSignal::Source source(2, 48000, kEndless);
    // The player keeps pointers to the lock and the source, so both are declared before it and
    // outlive it.
    QMutex lock;
    {
        const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
        recorder->setClient(&client);
        PortAudioPlayer player(options, &lock, 0, 0);
        player.setSource(&source);
        QVERIFY(recorder->startRecording());
        player.start();
        // Sound has to flow both ways first; otherwise the test would show a failed start and not
        // a loss in use.
        QTRY_VERIFY(client.byteCount() > 0 && source.position() > 0);
        QVERIFY(!recorder->health().isDeviceLost() && !player.health().isDeviceLost());

        QVERIFY(m_pulse.end());
        QTRY_VERIFY_WITH_TIMEOUT(recorder->health().isDeviceLost() && player.health().isDeviceLost(), kNoticeLimitMs);
        QVERIFY(!player.isPlaying(true));
        // The source is far from its end, so it is the loss alone that leaves nothing more to
        // play.
        QVERIFY(!player.hasMoreData());

        // Nothing hangs, neither at the end nor at a vain start.
        QElapsedTimer timer;
        timer.start();
        player.stop(false);
        recorder->stop(false);
        player.start();
        QVERIFY(!player.isPlaying(true));
        QVERIFY(!recorder->startRecording());
        // One second covers the two stops and the two vain starts together, so none of them may
        // wait for an answer from the ended server.
        QVERIFY(timer.elapsed() < 1000);
    }
    QVERIFY(m_pulse.start());
    // The devices are chosen afresh, since the choice made before belongs to the server that
    // ended.
    QVERIFY(chooseDevices(options, api, input, "default", true));
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    recorder->setClient(&client);
    // Has to come before the new start: bytes left from the first recording would satisfy the
    // check below at once.
    client.takeSamples();
    QVERIFY(recorder->startRecording());
    QTRY_VERIFY(client.byteCount() > 0);
}

/// It stays listed, as a radio headset does that is out of reach.
void DeviceLossTest::microphoneFallsSilent()
{
    QFETCH(int, api);
    QFETCH(QString, input);
    DeviceOptionsManager options;
    QVERIFY(chooseDevices(options, api, input, "default", true));
    KnownSignal::Client client(recordingFormat(48000, BitDepth::Int16, ChannelFormat::Stereo));
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    recorder->setClient(&client);
    QVERIFY(recorder->startRecording());
    QTRY_VERIFY(client.byteCount() > 0);

    // Nothing hangs: neither a stop just then, nor a vain start, nor a stop after a while.
    setSilent(true);
    // The loss has not been waited for, so this stop meets a stream that has just run dry.
    recorder->stop(false);
    // The result is ignored here and below, because a silent device may still let itself be
    // opened. What counts is that the call returns and that the loss is noticed in the end.
    recorder->startRecording();
    recorder->stop(false);
    recorder->startRecording();
    QTRY_VERIFY(recorder->health().isDeviceLost());
    recorder->stop(false);

    setSilent(false);
    client.takeSamples();
    // Unlike in serverComesAndGoes, the same recorder has to work again after its loss.
    QVERIFY(recorder->startRecording());
    QTRY_VERIFY(client.byteCount() > 0);
}

// Silences the source under a running level meter. The user gets one message, and the meter moves
// again by itself once there is sound.
void DeviceLossTest::levelMeterWaitsForSound()
{
    struct Meter : InputLevelListener {
        void inputLevelChanged(float, float) override { ++changes; }
        int changes = 0;
    } meter;
    TestEngine test([](DeviceOptionsManager &devices) {
        QVERIFY(chooseDevices(devices, kRtAudio, "Pulse: Monitor of Null Output", "default", true));
    });
    test.engine.addInputLevelListener(&meter);
    test.engine.startLevelMeter();
    QTRY_VERIFY(meter.changes > 0);
    setSilent(true);
    QTRY_VERIFY_WITH_TIMEOUT(!test.messages.texts.empty(), kHangLimitMs);

    // As the main window does then. The user is not told again and again.
    test.engine.startLevelMeter();
    const AppEngineImplementation &engine = test.implementation();
    // The restarted meter has to find the device lost again before the wait begins, so that a
    // second message would have had its occasion.
    QTRY_VERIFY_WITH_TIMEOUT(engine.recorder()->health().isDeviceLost(), kHangLimitMs);
    // Leaves time for repeated attempts, each of which could bring a message; the count at the end
    // still has to be 1.
    QTest::qWait(7000);
    setSilent(false);
    // Set back after the sound returns, so that a further change proves new levels.
    // startLevelMeter is not called again: the engine has to resume without help.
    meter.changes = 0;
    QTRY_VERIFY(meter.changes > 0);
    QCOMPARE(test.messages.texts.size(), std::size_t(1));
    test.engine.removeInputLevelListener(&meter);
}

/// The server then names no default devices, which RtAudio does not survive by itself.
void DeviceLossTest::lastDeviceGoes()
{
    // Unloading the module removes the sink together with its monitor, while the server itself
    // keeps running.
    QCOMPARE(QProcess::execute("pactl", {"unload-module", "module-null-sink"}), 0);
    DeviceOptionsManager options;
    options.audioAPI = kRtAudio;
    // Getting through this call is the main check; the lookup then confirms that the monitor is
    // really gone, -1 meaning not found.
    options.enumerateDevices(true);
    QCOMPARE(positionOf(options.inputDevices, "Pulse: Monitor of Null Output"), -1);
    // A fresh server has the sink again, which engineGoesOn needs.
    QVERIFY(m_pulse.end());
    QVERIFY(m_pulse.start());
}

void DeviceLossTest::engineGoesOn_data()
{
    QTest::addColumn<int>("state");
    QTest::addColumn<bool>("hangs");
    QTest::newRow("waiting") << int(AppEngineState::kWaiting) << false;
    QTest::newRow("recording") << int(AppEngineState::kRecording) << false;
    QTest::newRow("playing") << int(AppEngineState::kPlaybackFile) << false;
    QTest::newRow("recording from a hanging server") << int(AppEngineState::kRecording) << true;
    QTest::newRow("playing to a hanging server") << int(AppEngineState::kPlaybackFile) << true;
}

// Takes the server away from the whole engine in a given state, by ending it or by halting it. The
// engine has to tell the user, return to waiting and, when the server is back, find the device and
// record again.
void DeviceLossTest::engineGoesOn()
{
    QFETCH(int, state);
    QFETCH(bool, hangs);
    const QString input = QStringLiteral("Pulse: Monitor of Null Output");
    TestEngine test(
        [&input](DeviceOptionsManager &devices) { QVERIFY(chooseDevices(devices, kRtAudio, input, "default", true)); });
    // 60 s of sound outlast the half second below and the limit of 20 s, so playback cannot reach
    // its end and return to waiting for that reason.
    QVERIFY(test.open(std::vector<float>(48000 * 60, 0.1f), 1, 48000));
    // Declared after the engine it refers to, and so destroyed before it.
    const DeviceClient client(test.engine);
    if (state == AppEngineState::kRecording)
        test.engine.record();
    else if (state == AppEngineState::kPlaybackFile)
        test.engine.startPlayback(0);
    QCOMPARE(test.isWaiting(), state == AppEngineState::kWaiting);
    QTest::qWait(500);

    if (hangs)
        m_pulse.halt();
    else
        QVERIFY(m_pulse.end());
    const int limitMs = hangs ? kHangLimitMs : kNoticeLimitMs;
    // An engine that waited from the start meets the second condition at once, so there the
    // message alone decides.
    QTRY_VERIFY_WITH_TIMEOUT(!test.messages.texts.empty() && test.isWaiting(), limitMs);
    // Playing must blame the output. In the other two states the input is the device in use, since
    // the engine listens to it even while waiting.
    const std::string name = state == AppEngineState::kPlaybackFile ? "\"default\"" : input.toStdString();
    QVERIFY2(test.messages.texts[0].find(name) != std::string::npos, test.messages.texts[0].c_str());
    // Nothing but the devices is blamed.
    for (const std::string &text : test.messages.texts)
        QVERIFY2(text.find("device") != std::string::npos && text.find("gaps") == std::string::npos, text.c_str());
    // What was recorded before the loss is kept.
    if (state == AppEngineState::kRecording)
        QVERIFY(test.sound().getNumFrames() > 10000);

    // The server comes back and is found without a restart.
    if (hangs)
        m_pulse.goOn();
    else
        QVERIFY(m_pulse.start());
    DeviceOptionsManager &devices = test.engine.getDeviceOptionsManager();
    // Nothing here asks for a new list. The watcher has to notice the server and DeviceClient has
    // to pass that on to the engine.
    QTRY_COMPARE_WITH_TIMEOUT(devices.getInputDeviceName(), input, 10000);
    test.engine.record();
    QVERIFY(!test.isWaiting());
}

// Ends jackd while PortAudio plays and records through it. JACK must then vanish from the list
// without delaying the rest, and the same player must work with another device.
void DeviceLossTest::jackServerGoes()
{
    DeviceOptionsManager options;
    QVERIFY(chooseDevices(options, kPortAudio, "system", "system", true));
    KnownSignal::Client client(recordingFormat(48000, BitDepth::Float32, ChannelFormat::Stereo));
    KnownSignal::Source source(2, 48000, kEndless);
    QMutex lock;
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    recorder->setClient(&client);
    PortAudioPlayer player(options, &lock, 0, 0);
    player.setSource(&source);
    QVERIFY(recorder->startRecording());
    player.start();
    QTRY_VERIFY(client.byteCount() > 0 && source.position() > 0);

    m_jack.terminate();
    QVERIFY(m_jack.waitForFinished());
    QTRY_VERIFY_WITH_TIMEOUT(recorder->health().isDeviceLost() && player.health().isDeviceLost(), kNoticeLimitMs);
    QElapsedTimer timer;
    timer.start();
    player.stop(false);
    recorder->stop(false);
    // Listing the devices is within the time limit too, as it must not wait for the server that is
    // gone.
    options.enumerateDevices(true);
    QVERIFY(timer.elapsed() < 1000);
    QCOMPARE(positionOf(options.outputDevices, "system"), -1);
    QVERIFY(isJackServerLost());

    // The other devices go on.
    options.setOutputDevice(positionOf(options.outputDevices, "default"));
    // The player was built on these options, so the new output holds from this start on.
    player.start();
    QVERIFY(player.isPlaying(true));
}

QTEST_MAIN(DeviceLossTest)
#include "DeviceLossTest.moc"
