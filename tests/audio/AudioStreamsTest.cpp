// Plays and records through the real libraries on the private servers that with-services starts.

#include "audio/PortAudioPlayer.h"
#include "devices/PortMixerInputVolumeControl.h"
#include "support/AudioDevices.h"
#include "support/KnownSignal.h"
#include "support/NullSink.h"

#include <QMutex>
#include <QRandomGenerator>
#include <QtTest>

#include <functional>
#include <map>

namespace
{
constexpr int kPortAudio = DeviceOptionsManager::kPortAudio;
constexpr int kRtAudio = DeviceOptionsManager::kRtAudio;

/// Leads the player's JACK ports into the recorder's.
void connectJackPorts(const QString &recorderPrefix)
{
    // jack_lsp prints one port per line. The ports are paired in that order, and what has no
    // partner stays unconnected: two outputs and one input give one connection.
    const QStringList ports = QString::fromLocal8Bit(outputOf("jack_lsp", {})).split('\n');
    const QStringList from = ports.filter(QRegularExpression("^PortAudio:out_"));
    const QStringList to = ports.filter(QRegularExpression("^" + recorderPrefix));
    for (int i = 0; i < qMin(from.size(), to.size()); ++i)
        outputOf("jack_connect", {from[i], to[i]});
}

/// The pitch of what the chosen input hears, in Hz, after something has happened during the recording.
int heardBy(DeviceOptionsManager &options, const std::function<void()> &event = {})
{
    // Half a second at 48000 Hz.
    constexpr std::size_t kFrames = 24000;
    // Declared before the recorder, so that it is still there when the recorder is destroyed.
    KnownSignal::Client client(recordingFormat(48000, BitDepth::Float32, ChannelFormat::Mono));
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    recorder->setClient(&client);
    std::vector<float> sound;
    // Drops the silence at the beginning, but keeps every sample after the first that is not zero.
    // One more than kFrames is needed, since the loop below reads up to sound[kFrames].
    const auto hasHeardEnough = [&] {
        for (const float value : client.takeSamples()) {
            if (!sound.empty() || value != 0.0f)
                sound.push_back(value);
        }
        return sound.size() > kFrames;
    };
    // 0 stands for a failed start as well as for silence; none of the microphones hums at that
    // pitch.
    if (!recorder->startRecording() || !QTest::qWaitFor(hasHeardEnough, 10000))
        return 0;
    if (event) {
        event();
        // Throws away what was heard before and during the event, so that the pitch comes from
        // later sound alone.
        sound.clear();
        client.takeSamples();
        if (!QTest::qWaitFor(hasHeardEnough, 10000))
            return 0;
    }
    // Each step from below zero to zero or above counts as one wave. 300 Hz gives about 150 of
    // them in 24000 frames. Rounding to hundreds forgives a wave cut off at the edge: 149 make 298
    // Hz, which still becomes 300.
    int waves = 0;
    for (std::size_t i = 1; i <= kFrames; ++i)
        waves += sound[i - 1] < 0.0f && sound[i] >= 0.0f ? 1 : 0;
    return qRound(waves * 48000.0 / kFrames / 100) * 100;
}
} // namespace

class AudioStreamsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void comesBackFrameForFrame_data();
    void comesBackFrameForFrame();
    void beginsWithRecordedSound_data();
    void beginsWithRecordedSound();
    void recordsFromTheDesktopUnlessTold();
    void recordsFromEachOfEqualDevices();
    void staysWithItsMicrophone();
    void recordsTheMeanOfBothChannels();
    void startsAndStopsInAnyOrder();
    void playsAgainWhileTheEndFadesAway();
    void formatListsFollowTheDevice();
};

// A skip in initTestCase() skips all tests of the class, so without the servers none of them
// fails.
void AudioStreamsTest::initTestCase()
{
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the servers that tests/support/with-services starts");
}

// The input is named in the manner of the recording API, with a prefix for RtAudio. The output is
// always played by PortAudioPlayer and so never has one.
void AudioStreamsTest::comesBackFrameForFrame_data()
{
    QTest::addColumn<int>("api");
    QTest::addColumn<QString>("input");
    QTest::addColumn<QString>("output");
    QTest::addColumn<int>("sampleRate");
    QTest::addColumn<int>("bitDepthType");
    QTest::addColumn<int>("channelFormat");
    const QString standard = QStringLiteral("default");
    const int stereo = ChannelFormat::Stereo;
    const int mono = ChannelFormat::Mono;
    const int float32 = BitDepth::Float32;
    const int int16 = BitDepth::Int16;
    QTest::newRow("PortAudio ALSA 16 bit") << kPortAudio << standard << standard << 48000 << int16 << stereo;
    QTest::newRow("PortAudio ALSA 22050 Hz") << kPortAudio << standard << standard << 22050 << float32 << stereo;
    QTest::newRow("PortAudio ALSA 44100 Hz mono") << kPortAudio << standard << standard << 44100 << int16 << mono;
    QTest::newRow("PortAudio ALSA 96000 Hz") << kPortAudio << standard << standard << 96000 << float32 << stereo;
    QTest::newRow("PortAudio JACK") << kPortAudio << "system"
                                    << "system" << 48000 << float32 << stereo;
    QTest::newRow("RtAudio ALSA 16 bit") << kRtAudio << "ALSA: default" << standard << 48000 << int16 << stereo;
    QTest::newRow("RtAudio Pulse 24 bit")
        << kRtAudio << "Pulse: Monitor of Null Output" << standard << 48000 << int(BitDepth::Int24) << stereo;
    QTest::newRow("RtAudio JACK mono") << kRtAudio << "JACK: system"
                                       << "system" << 48000 << float32 << mono;
}

void AudioStreamsTest::comesBackFrameForFrame()
{
    QFETCH(int, api);
    QFETCH(QString, input);
    QFETCH(QString, output);
    QFETCH(int, sampleRate);
    QFETCH(int, bitDepthType);
    QFETCH(int, channelFormat);
    constexpr int kFrames = 60000;
    const int channels = channelCountForChannelFormat(channelFormat);
    // Any rate but 48000 gets a sink that runs at just this rate, so that the sound can come back
    // unconverted. It has to stay until the end of the test.
    const std::unique_ptr<NullSink> sink = sampleRate != 48000 ? std::make_unique<NullSink>(sampleRate) : nullptr;

    DeviceOptionsManager options;
    QVERIFY2(chooseDevices(options, api, input, output, false), "a device is not listed");
    KnownSignal::Client client(recordingFormat(sampleRate, bitDepthType, channelFormat));
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    recorder->setClient(&client);
    QVERIFY(recorder->startRecording());
    // The recorder has to deliver before the player starts, or the first frames could be missed.
    QTRY_VERIFY(client.byteCount() > 0);

    KnownSignal::Source source(channels, sampleRate, kFrames);
    // Holds the signal back until the JACK ports are connected and the device is filled. Otherwise
    // its beginning could be played while nobody hears it.
    source.waiting = true;
    source.latencyMs = 500;
    QMutex lock;
    PortAudioPlayer player(options, &lock, 0, 0);
    player.setSource(&source);
    player.start();
    QVERIFY(player.isPlaying(true));
    // Only the JACK rows use this name. Their ports exist only once both streams run, so they
    // cannot be connected any earlier.
    if (output == "system")
        connectJackPorts(api == kRtAudio ? "Tessaline Video:inport" : "PortAudio:in_");
    QTRY_VERIFY(source.hasFilledTheDevice());
    source.waiting = false;
    // Compares the whole list, so a second report of the end would fail as well as a wrong reason.
    QTRY_COMPARE(source.finishedReasons, std::vector<int>{PlayerBase::kEndedByItself});
    QVERIFY(!player.isPlaying(true));
    QVERIFY(!player.health().isDeviceLost());
    recorder->stop(false);

    int firstFrame = -1;
    const std::vector<float> samples = client.takeSamples();
    // Sets firstFrame, which starts at -1 so that a signal never found cannot pass for one found
    // at 0. All 60000 frames have to match, so neither the beginning nor the end may be lost.
    const int matching = KnownSignal::matchingFrames(samples, channels, kFrames, firstFrame);
    QCOMPARE(firstFrame, 0);
    QCOMPARE(matching, kFrames);
}

void AudioStreamsTest::beginsWithRecordedSound_data()
{
    QTest::addColumn<int>("api");
    QTest::addColumn<QString>("input");
    QTest::newRow("PortAudio") << kPortAudio << "default";
    QTest::newRow("RtAudio ALSA") << kRtAudio << "ALSA: default";
    QTest::newRow("RtAudio Pulse") << kRtAudio << "Pulse: Monitor of Null Output";
}

/// Silence before a voice that already sings would click.
void AudioStreamsTest::beginsWithRecordedSound()
{
    QFETCH(int, api);
    QFETCH(QString, input);
    DeviceOptionsManager options;
    QVERIFY(chooseDevices(options, api, input, "default", false));
    // 16777216 frames last more than five minutes at 48000 Hz, so the sound cannot end during the
    // two takes.
    KnownSignal::Source source(1, 48000, 1 << 24);
    QMutex lock;
    PortAudioPlayer player(options, &lock, 0, 0);
    player.setSource(&source);
    player.start();
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    std::vector<float> samples;
    // The index of the first sample that is not zero. It equals the size when there is none, or no
    // sample at all, which is why the wait below asks for less than the size.
    const auto firstSound = [&samples] {
        return std::find_if(samples.begin(), samples.end(), [](float value) { return value != 0.0f; }) -
               samples.begin();
    };
    // The first take waits for the player.
    for (int take = 0; take < 2; ++take) {
        // Lives for one take only. The recorder is therefore stopped at the end of each turn and
        // gets the new client before it starts again.
        KnownSignal::Client client(recordingFormat(48000, BitDepth::Int16, ChannelFormat::Mono));
        recorder->setClient(&client);
        samples.clear();
        QVERIFY(recorder->startRecording());
        // The lambda runs again at each try and appends what has arrived since, so no sample is
        // lost between tries.
        QTRY_VERIFY([&] {
            const std::vector<float> more = client.takeSamples();
            samples.insert(samples.end(), more.begin(), more.end());
            return firstSound() < static_cast<std::ptrdiff_t>(samples.size());
        }());
        recorder->stop(false);
    }
    player.stop(true);
    // The samples are cleared before each take, so this judges the second one, which starts while
    // the player is already sounding.
    QCOMPARE(firstSound(), std::ptrdiff_t(0));
}

/// Nothing may be connected to JACK: a first recording would be silent.
void AudioStreamsTest::recordsFromTheDesktopUnlessTold()
{
    for (const int api : {kPortAudio, kRtAudio}) {
        DeviceOptionsManager options;
        options.audioAPI = api;
        // Nothing is chosen afterwards, so the name below is the one picked by default.
        options.enumerateDevices(false);
        QCOMPARE(options.getInputDeviceName(),
                 QString(api == kPortAudio ? "default" : "Pulse: Monitor of Null Output"));
    }
}

/// Such as microphones of one make. The settings tell at the next start which one was chosen.
void AudioStreamsTest::recordsFromEachOfEqualDevices()
{
    const QString name = QStringLiteral("Pulse: Microphone");
    // Sorted by the pitch that was really heard, so the test need not know which entry of the list
    // belongs to which microphone.
    std::map<int, std::string> settings;
    // A fresh manager that knows nothing but the stored text, as after a restart.
    const auto choosesTheSame = [&settings](int frequency) {
        DeviceOptionsManager next;
        next.loadFromString(settings[frequency].c_str());
        return heardBy(next);
    };
    {
        // The last two have no serial number, so the server names them in the order in which they were plugged in.
        const HummingMicrophone first("one", 300);
        const HummingMicrophone second("same", 600, "usb-1");
        const HummingMicrophone third("same", 900, "usb-2");
        DeviceOptionsManager options;
        for (const char *number : {"", " (2)", " (3)"}) {
            QVERIFY(chooseDevices(options, kRtAudio, name + number, "default", false));
            // The recording is finished before the settings are saved. Two entries that led to the
            // same microphone would share a key, and the count of three below would fail.
            options.saveToString(settings[heardBy(options)]);
        }
        // The last one is chosen.
        PortMixerInputVolumeControl volume(options, nullptr);
        volume.MixerInit();
        // Must reach only the microphone in use: "one" stays at 100% while "same.2" goes to 40%.
        // The change may take a moment, hence the repeated query.
        volume.setVolume(40);
        QVERIFY(outputOf("pactl", {"get-source-volume", "one"}).contains("100%"));
        QTRY_VERIFY(outputOf("pactl", {"get-source-volume", "same.2"}).contains("40%"));
        QCOMPARE(settings.size(), std::size_t(3));
        QVERIFY(settings.count(300) && settings.count(600) && settings.count(900));
        // Three microphones make three entries, so there must be no fourth.
        QCOMPARE(positionOf(options.inputDevices, name + " (4)"), -1);
    }
    {
        // Plugged in the other way round, the two equal ones swap their names at the server: usb-2
        // now comes first. A choice stored by name or position alone would lead to the wrong one.
        const HummingMicrophone third("same", 900, "usb-2");
        const HummingMicrophone second("same", 600, "usb-1");
        const HummingMicrophone first("one", 300);
        for (const int frequency : {300, 600, 900})
            QCOMPARE(choosesTheSame(frequency), frequency);
    }
    const HummingMicrophone third("same", 900, "usb-2");
    QCOMPARE(choosesTheSame(900), 900);
    QCOMPARE(choosesTheSame(300), 900); // one of the same make, rather than any other
    // As an older release has stored it.
    DeviceOptionsManager old;
    // Holds only the API and the plain name, with nothing to tell equal devices apart. A single
    // microphone is left, and that one has to be found.
    old.loadFromString(("<DeviceOptions audioAPI='1' inputDevice='" + name.toStdString() + "'/>").c_str());
    QCOMPARE(heardBy(old), 900);
}

/// A headset that is plugged in during a take becomes the desktop's microphone.
void AudioStreamsTest::staysWithItsMicrophone()
{
    const HummingMicrophone microphone("one", 300);
    outputOf("pactl", {"set-default-source", "one"});
    DeviceOptionsManager options;
    QVERIFY(chooseDevices(options, kRtAudio, "Pulse: Microphone", "default", false));
    // The default source changes in the middle of the take, and heardBy() measures only what
    // follows. A stream that went along with the default would no longer hear the 300 Hz.
    const int heard = heardBy(options, [] { outputOf("pactl", {"set-default-source", "output.monitor"}); });
    QCOMPARE(heard, 300);
    PortMixerInputVolumeControl volume(options, nullptr);
    volume.MixerInit();
    // The default is still the other source here, so the volume has to follow the chosen device
    // instead.
    volume.setVolume(40);
    QTRY_VERIFY(outputOf("pactl", {"get-source-volume", "one"}).contains("40%"));
}

/// PipeWire clips a loud voice in a stereo microphone unless this is asked for.
void AudioStreamsTest::recordsTheMeanOfBothChannels()
{
    DeviceOptionsManager options;
    QVERIFY(chooseDevices(options, kRtAudio, "Pulse: Monitor of Null Output", "default", false));
    KnownSignal::Client client(recordingFormat(48000, BitDepth::Int16, ChannelFormat::Mono));
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    recorder->setClient(&client);
    QVERIFY(recorder->startRecording());
    // Asked while the recording still runs, since the server lists a stream only as long as it
    // exists.
    QVERIFY(outputOf("pactl", {"list", "source-outputs"}).contains("channelmix.normalize = \"true\""));
}

void AudioStreamsTest::startsAndStopsInAnyOrder()
{
    // Catches streams that stay open, callbacks that outlive their stream and formats of an earlier start.
    QRandomGenerator random(7);
    DeviceOptionsManager options;
    for (const int api : {kPortAudio, kRtAudio}) {
        QVERIFY(chooseDevices(options, api, api == kPortAudio ? "default" : "Pulse: Monitor of Null Output", "default",
                              false));
        // The client comes before the recorder, and the source and the lock before the player.
        // Destruction runs backwards, so both users go before what they use.
        std::unique_ptr<KnownSignal::Client> client;
        const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
        std::unique_ptr<KnownSignal::Source> source;
        QMutex lock;
        PortAudioPlayer player(options, &lock, 0, 0);
        for (int step = 0; step < 100; ++step) {
            switch (random.bounded(6)) {
            case 0:
                // The player has to let go first, because the assignment below destroys the old
                // source.
                player.stop(random.bounded(2) == 0);
                QVERIFY(!player.isPlaying(true));
                // At most 8999 frames, about 0.2 seconds, so many sources end by themselves
                // between the steps. Even one of 0 frames has to count as playing right after the
                // start.
                source = std::make_unique<KnownSignal::Source>(1 + random.bounded(2), 44100, random.bounded(9000));
                player.setSource(source.get());
                player.start();
                QVERIFY(player.isPlaying(true));
                break;
            case 1:
                // May come before there is any source, during playback or after the end; none of
                // these may do harm.
                player.start();
                break;
            case 2:
                player.stop(false);
                QVERIFY(!player.isPlaying(true));
                break;
            case 3:
                // Stopped first, because the old client is destroyed by the assignment that
                // follows.
                recorder->stop(false);
                client =
                    std::make_unique<KnownSignal::Client>(recordingFormat(44100, random.bounded(3), random.bounded(2)));
                recorder->setClient(client.get());
                QVERIFY(recorder->startRecording());
                // A second start during a recording has to report success too.
                QVERIFY(recorder->startRecording());
                break;
            case 4:
                recorder->stop(false);
                break;
            default:
                QTest::qWait(random.bounded(30));
            }
        }
        recorder->stop(false);
        player.stop(true);
    }
}

void AudioStreamsTest::playsAgainWhileTheEndFadesAway()
{
    // A start right after the last sample must not be swallowed by the stream that is still playing its end.
    DeviceOptionsManager options;
    QVERIFY(chooseDevices(options, kPortAudio, "default", "default", false));
    // The two differ in channels and rate, so the second cannot simply go on in the format of the
    // first.
    KnownSignal::Source first(1, 44100, 4000);
    KnownSignal::Source second(2, 48000, 4000);
    QMutex lock;
    PortAudioPlayer player(options, &lock, 0, 0);
    player.setSource(&first);
    player.start();
    // At 4000 the source has handed out everything, though the device may still be playing it.
    // msleep() handles no events, so nothing queued for this thread is dealt with before the
    // second start.
    while (first.position() < 4000)
        QThread::msleep(1);
    player.setSource(&second);
    player.start();
    QVERIFY(player.waitUntilStopped(3000));
    // waitUntilStopped() alone would also succeed if the second start had been swallowed. Only the
    // position shows that its sound was fetched to the end.
    QVERIFY(second.position() >= 4000);
}

void AudioStreamsTest::formatListsFollowTheDevice()
{
    DeviceOptionsManager options;
    QVERIFY(chooseDevices(options, kRtAudio, "JACK: system", "default", false));
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    options.buildInputFormatLists(*recorder);
    // A JACK server runs at a single rate, so the list has just this one.
    QCOMPARE(options.inputSampleRates, std::vector<int>{48000});
    QCOMPARE(options.inputChannelFormats, (std::vector<int>{0, 1, 2, 3}));
    // Deliberately a rate that is not in the list; the negotiation has to replace it with 48000.
    options.inputSamplingRate2 = 44100;
    options.negotiateInputFormat(*recorder);
    QCOMPARE(options.inputSamplingRate2, 48000);
}

QTEST_GUILESS_MAIN(AudioStreamsTest)
#include "AudioStreamsTest.moc"
