// The live tone generator: what reaches the output while settings change, and what is recorded of it.

#include "audio/PlayerBase.h"
#include "core/NullFilePlayer.h"
#include "core/TestEngine.h"
#include "livetones/GeneratorPlayerThread.h"
#include "livetones/LiveToneGenerator.h"
#include "livetones/ToneGeneratorRecorder.h"
#include "recording/RecorderClient.h"
#include "sliders/SliderData.h"
#include "support/AudioDevices.h"
#include "support/NullSink.h"
#include "synthesis/ToneMeasure.h"
#include "tones/FormantPlayerBase.h"
#include "tones/GeneratedSoundSource.h"

#include <QMutex>
#include <QtTest>

#include <functional>

using Options::ToneGeneratorOptions;

namespace
{
constexpr int kRate = 44100;

using Change = std::function<void(ToneGeneratorOptions &)>;

/// Reads the loop as an output does.
struct TestOutput {
    SoundLoop loop;
    QMutex lock;
    GeneratorPlayerThread thread{loop, lock};
    std::vector<float> heard;

    // Reads whole blocks only, so more may be heard than was asked for: 3000 frames become six
    // blocks, that is 3072.
    void play(int frames)
    {
        for (int done = 0; done < frames; done += 512) {
            std::array<float, 512> block;
            bool taken = false;
            {
                const QMutexLocker locker(&lock);
                taken = loop.read(block.data(), static_cast<int>(block.size()));
            }
            // The lock is released before this call, because the thread was given the same lock to
            // reach the loop with.
            if (taken)
                thread.wake();
            heard.insert(heard.end(), block.begin(), block.end());
        }
    }
    // The tests poll this before they play, so that reading does not outrun the thread that fills
    // the loop.
    bool hasWaiting()
    {
        const QMutexLocker locker(&lock);
        return loop.hasWaiting();
    }
};

/// The largest bend between neighbouring samples: a click is far above that of the tone itself.
double sharpestBend(const std::vector<float> &samples, std::size_t first)
{
    double sharpest = 0;
    // The second difference of three neighbours needs two samples before the current one. With
    // `first` the caller leaves out the start of the sound.
    for (std::size_t i = first + 2; i < samples.size(); ++i)
        sharpest = std::max(sharpest, std::abs(double(samples[i]) - 2.0 * samples[i - 1] + samples[i - 2]));
    return sharpest;
}

// A single partial of 220 Hz that lasts one second. The limits in the tests rest on it: one
// partial has a known bend, and one second puts the first repetition at frame 44100.
ToneGeneratorOptions plainTone()
{
    ToneGeneratorOptions settings;
    settings.duration = 1;
    settings.fundamentalFrom = 220;
    settings.numHarmonics = 1;
    return settings;
}

// Gathers the recorded bytes unchanged, whatever their format. It must outlive its registration
// with a recorder, which delivers to it through a pointer.
struct TestClient : RecorderClient {
    void onRecordedData(const void *bytes, unsigned byteCount) override
    {
        const char *const first = static_cast<const char *>(bytes);
        data.insert(data.end(), first, first + byteCount);
    }
    AudioStreamFormat *getRecordingFormat() override { return &format; }

    // The caller names the type that the bytes really hold. Bytes at the end that do not fill a
    // whole sample are dropped.
    template <typename Sample>
    std::vector<Sample> samples() const
    {
        const auto *first = reinterpret_cast<const Sample *>(data.data());
        return std::vector<Sample>(first, first + data.size() / sizeof(Sample));
    }

    AudioStreamFormat format;
    std::vector<char> data;
};

/// Notes how loud it is told to be.
struct SilentPlayer : FormantPlayerBase {
    explicit SilentPlayer(DeviceOptionsManager &devices)
        : output(devices, nullptr)
    {
    }
    PlayerBase *player() override { return &output; }
    void setOutputFormat(int, int) override {}
    void setSourceSignal(double, double, double) override {}
    void setFormants(const std::vector<ResonanceFilter> &) override {}
    void setVolume(float volume) override { lastVolume = volume; }
    void startPlayback(int, int, const std::vector<ResonanceFilter> &, float volume) override { lastVolume = volume; }
    void stopPlayback() override {}

    NullFilePlayer output;
    // Static, because the players are made through the factory and handed to the engine, so a test
    // holds no pointer to them. It is -1 until a player is told a volume.
    static inline float lastVolume = -1;
};

// A factory whose players make no sound. It offers neither a recorder nor a generated sound, so it
// suits only tests that start and adjust playback.
struct SilentGenerator final : ToneGeneratorFactory {
    std::unique_ptr<FormantPlayerBase> createPlayer(DeviceOptionsManager &devices, const ToneGeneratorOptions &,
                                                    bool) override
    {
        return std::make_unique<SilentPlayer>(devices);
    }
    std::unique_ptr<RecorderBase> createRecorder(DeviceOptionsManager &) override { return nullptr; }
    std::unique_ptr<GeneratedSoundSource> createSound(const ToneGeneratorOptions &, int) override { return nullptr; }
};

/// Whether both tones sound at present. A search for devices would end a stream of this program.
bool isHeard(double firstHz, double secondHz)
{
    // Records what the default output plays. 60000 bytes are 15000 float samples, about 0.34 s, so
    // the measurement at 0.25 s lies within them; `head` ends the recording.
    const QByteArray bytes =
        outputOf("sh", {"-c", "parec --format=float32le --channels=1 --rate=44100 --latency-msec=20 "
                              "--device=@DEFAULT_MONITOR@ | head -c 60000"});
    const auto *const first = reinterpret_cast<const float *>(bytes.constData());
    const std::vector<float> samples(first, first + bytes.size() / int(sizeof(float)));
    const auto sounds = [&](double hz) { return measureTone(samples, kRate, 0.25, hz).db > -50; };
    // Pass the same frequency twice to ask about one tone alone.
    return sounds(firstHz) && sounds(secondHz);
}

/// Listening takes seconds on a busy machine, which may leave gaps.
bool waitUntilHeard(double firstHz, double secondHz, bool heard = true)
{
    // With `heard` false this waits until at least one of the two tones is missing. To prove that
    // a certain tone has ended, pass it as both frequencies.
    return QTest::qWaitFor([=] { return isHeard(firstHz, secondHz) == heard; }, 20000);
}
} // namespace

// Lets a function be a column of test data. The macro specialises a template of Qt and so has to
// stand outside the unnamed namespace.
Q_DECLARE_METATYPE(Change)

class LiveTonesTest : public QObject
{
    Q_OBJECT

private slots:
    // Runs before each test function and each of its data rows, so every one of them starts with
    // the real generator.
    void init() { LiveToneGenerator::install(); }
    // Takes back whatever generator a test has installed. Without it the pointer to the local one
    // in masterVolumeNeverJumps() would outlast that function.
    void cleanup() { ToneGeneratorFactory::install(nullptr); }

    void changesWithoutAClick_data();
    void changesWithoutAClick();
    void repetitionsAreEquallyLoud_data();
    void repetitionsAreEquallyLoud();
    void recordsInTheClientsFormat();
    void isNeverRecordedUnasked();
    void masterVolumeNeverJumps();
    void insertsIntoADocument();
    void recordsWhatIsHeard_data();
    void recordsWhatIsHeard();
    void goOnUntilStopped();
};

// Each row holds a change made while the tone sounds and the pitch expected afterwards. The row
// that changes nothing shows that the limits hold for the repeating tone itself.
void LiveTonesTest::changesWithoutAClick_data()
{
    QTest::addColumn<Change>("change");
    QTest::addColumn<double>("hz");
    QTest::newRow("nothing") << Change([](auto &) {}) << 220.0;
    QTest::newRow("pitch") << Change([](auto &s) { s.fundamentalFrom = 330; }) << 330.0;
    QTest::newRow("level") << Change([](auto &s) { s.fromMagnitude = -20; }) << 220.0;
    QTest::newRow("shorter") << Change([](auto &s) { s.duration = 0.3; }) << 220.0;
    QTest::newRow("resonance") << Change([](auto &s) {
        s.applyFormantFilter = true;
        s.defaultNode.assignPadded(s.defaultNode, 500, 1500);
    }) << 220.0;
}

// Plays past one repetition, applies the change to the running thread, listens for two more
// seconds and then looks for clicks in all that was heard.
void LiveTonesTest::changesWithoutAClick()
{
    QFETCH(Change, change);
    QFETCH(double, hz);
    TestOutput output;
    ToneGeneratorOptions settings = plainTone();
    output.thread.applySettings(settings, kRate);
    QTRY_VERIFY(output.hasWaiting());
    output.play(3000);
    QTRY_VERIFY(output.hasWaiting());
    // Over the end of the first repetition.
    output.play(kRate);
    // Close to the end of the one-second tone the level must still be 0 dB. A fade between
    // repetitions would show here.
    QVERIFY(std::abs(measureTone(output.heard, kRate, 0.98, 220).db) < 0.1);
    change(settings);
    output.thread.applySettings(settings, kRate);
    // Six times a third of a second, each rounded up to 29 blocks, makes about 2.02 s after the
    // change. The thread gets time to refill the loop before each part.
    for (int i = 0; i < 6; ++i) {
        QTRY_VERIFY(output.hasWaiting());
        output.play(kRate / 3);
    }
    // Measures 0.1 s before the end, long after the change, when the new pitch must have settled.
    const double end = double(output.heard.size()) / kRate - 0.1;
    QVERIFY2(std::abs(measureTone(output.heard, kRate, end, hz).hz - hz) < 0.5,
             qPrintable(QString::number(measureTone(output.heard, kRate, end, hz).hz)));
    // A sine of full level bends by at most the square of its phase step: (2 pi 220 / 44100)
    // squared is about 0.00098, and 0.0022 at 330 Hz. Only 0.0002 more is allowed, which a jump in
    // level or phase would soon exceed.
    const double own = std::pow(2 * M_PI * hz / kRate, 2);
    QVERIFY2(sharpestBend(output.heard, 1000) < own + 0.0002,
             qPrintable(QString::number(sharpestBend(output.heard, 1000) - own)));
}

void LiveTonesTest::repetitionsAreEquallyLoud_data()
{
    QTest::addColumn<Change>("change");
    QTest::newRow("a vowel") << Change([](auto &) {});
    // The two nodes differ in their second resonance, 2300 and 700 Hz, and the later one stands at
    // the end of the sound. The filter thus has a way to go in each repetition.
    QTest::newRow("a row of vowels") << Change([](auto &s) {
        s.nodes.resize(2);
        s.nodes[0].assignPadded(s.defaultNode, 300, 2300);
        s.nodes[1].assignPadded(s.defaultNode, 300, 700);
        s.nodes[1].setTimeFraction(1);
    });
}

// Compares the peak within the first second with that within the next. A filter state or a gain
// that differs from one repetition to the next would show as a difference in loudness.
void LiveTonesTest::repetitionsAreEquallyLoud()
{
    QFETCH(Change, change);
    TestOutput output;
    ToneGeneratorOptions settings = plainTone();
    settings.fundamentalFrom = 110;
    settings.numHarmonics = 12;
    settings.applyFormantFilter = true;
    settings.defaultNode.assignPadded(settings.defaultNode, 800, 1200);
    change(settings);
    // Takes times in seconds and does not check them against the length, so enough must have been
    // played before it is called.
    const auto loudest = [&output](double from, double to) {
        float peak = 0;
        for (auto i = static_cast<std::size_t>(from * kRate); i < static_cast<std::size_t>(to * kRate); ++i)
            peak = std::max(peak, std::abs(output.heard[i]));
        return peak;
    };
    output.thread.applySettings(settings, kRate);
    // This yields 89088 frames or 2.02 s, which covers the last stretch compared, up to 1.8 s.
    for (int i = 0; i < 6; ++i) {
        QTRY_VERIFY(output.hasWaiting());
        output.play(kRate / 3);
    }
    // Both stretches keep at least 0.2 s away from the borders of the repetitions at 0, 1 and 2 s.
    const float first = loudest(0.3, 0.9);
    const float second = loudest(1.2, 1.8);
    QVERIFY2(std::abs(first / second - 1) < 0.02, qPrintable(QStringLiteral("%1 %2").arg(first).arg(second)));
}

void LiveTonesTest::recordsInTheClientsFormat()
{
    DeviceOptionsManager devices;
    devices.waveGeneratorSamplingRate2 = kRate;
    ToneGeneratorRecorder recorder(devices);
    auto *const player = reinterpret_cast<PlayerBase *>(&devices); // only compared
    recorder.setSourcePlayer(player);
    // Two stereo frames. The second lies above full scale to show which formats clip.
    const float stereo[] = {0.5f, 0.25f, 2.0f, 2.0f};
    // Sends the same buffer three times: from another player, from the chosen one, and again after
    // the stop. Only the middle one may reach the client, so each result holds just two frames.
    const auto record = [&](int bitDepth, int channels) {
        TestClient client;
        client.format = recordingFormat(kRate, bitDepth, channels == 1 ? ChannelFormat::Mono : ChannelFormat::Stereo);
        recorder.setClient(&client);
        // QVERIFY returns without a value, which a lambda that returns a client cannot do. Hence
        // the inner one; a failure there is noted, but the rest still runs.
        [&] { QVERIFY(recorder.startRecording()); }();
        recorder.onBufferPlayed(nullptr, stereo, 4, 2);
        recorder.onBufferPlayed(player, stereo, 4, 2);
        recorder.stop(false);
        recorder.onBufferPlayed(player, stereo, 4, 2);
        // The client is a local variable, so the recorder must let go of it before the lambda
        // returns.
        recorder.setClient(nullptr);
        return client;
    };
    // 0.5 and 0.25 times 32768 give 16384 and 8192; 2.0 is clipped to 32767 instead of wrapping
    // round.
    QCOMPARE(record(BitDepth::Int16, 2).samples<short>(), (std::vector<short>{16384, 8192, 32767, 32767}));
    // One channel gets the mean of both: (0.5 + 0.25) / 2 = 0.375. Floats are not clipped, so 2.0
    // stays.
    QCOMPARE(record(BitDepth::Float32, 1).samples<float>(), (std::vector<float>{0.375f, 2.0f}));
    // For 24 bits the recorder is expected to deliver 32-bit floats, which is why the bytes are
    // read as such.
    QCOMPARE(record(BitDepth::Int24, 2).samples<float>(), (std::vector<float>{0.5f, 0.25f, 2.0f, 2.0f}));

    // The generator is set to 44100 Hz. A client that wants 48000 must be refused, as the samples
    // are not to be passed on at a wrong rate.
    TestClient other;
    other.format = recordingFormat(48000, BitDepth::Int16, ChannelFormat::Mono);
    recorder.setClient(&other);
    recorder.setQuiet(true);
    QVERIFY(!recorder.startRecording());
}

void LiveTonesTest::isNeverRecordedUnasked()
{
    DeviceOptionsManager devices;
    devices.inputDevices.push_back(std::make_unique<DeviceInfoPortAudio>());
    devices.inputDevices[0]->name = "Tone Generator";
    devices.inputDevices[0]->hostApiType = DeviceInfo::kToneGeneratorType;
    // With no device selected, the tone generator must not step in as the default, even though it
    // is the only input in the list. Only selecting its index does that.
    devices.selectInputDevice(-1);
    QVERIFY(!devices.isToneGeneratorInput());
    QCOMPARE(devices.getInputDeviceIndex(), -1);
    devices.selectInputDevice(0);
    QVERIFY(devices.isToneGeneratorInput());
}

void LiveTonesTest::masterVolumeNeverJumps()
{
    SilentGenerator generator;
    // Replaces the generator that init() installed. It is declared before the engine and so
    // outlives it, along with the players that the engine got from it.
    ToneGeneratorFactory::install(&generator);
    TestEngine test;
    test.engine.setPlaybackVolume(0.5f);
    test.engine.startSoundGenerator();
    const float atStart = SilentPlayer::lastVolume;
    QVERIFY(atStart > 0);
    // The volume given at the start and the one set later must follow the same rule. If they
    // differed, this tiny step from 0.5 to 0.501 would show as a jump.
    test.engine.setPlaybackVolume(0.501f);
    QVERIFY(std::abs(SilentPlayer::lastVolume - atStart) < 0.01f);
}

void LiveTonesTest::insertsIntoADocument()
{
    TestEngine test;
    test.engine.createFileSession(true, nullptr);
    FileSession &session = *test.session();
    ToneGeneratorOptions &settings = test.engine.getToneGeneratorOptions();
    // `settings` is a reference, so this assignment changes the engine's own options, from which
    // the sound is generated.
    settings = plainTone();
    settings.fromMagnitude = -6;
    QVERIFY(session.insertGeneratedSound());
    const int rate = test.sound().getSampleRate();
    const int channels = test.sound().getNumChannels();
    // One second of sound must give exactly `rate` frames. The samples are interleaved, so every
    // `channels`-th value belongs to the first channel. A failure here leaves only the lambda.
    const auto check = [&] {
        QCOMPARE(test.sound().getNumFrames(), rate);
        std::vector<float> left;
        const std::vector<float> samples = test.samples();
        for (std::size_t i = 0; i < samples.size(); i += static_cast<std::size_t>(channels))
            left.push_back(samples[i]);
        const MeasuredTone tone = measureTone(left, rate, 0.5, 220);
        QVERIFY(std::abs(tone.hz - 220) < 0.1 && std::abs(tone.db + 6) < 0.1);
    };
    check();
    const std::vector<float> sound = test.samples();
    session.undo();
    QCOMPARE(test.sound().getNumFrames(), 0);
    // Changed between undo and redo on purpose: redo must bring back the very samples of before
    // and not generate them anew at -20 dB.
    settings.fromMagnitude = -20; // for the next sound
    session.redo();
    QVERIFY(test.samples() == sound);
    const QString path = test.folder.filePath("tone.wav");
    QVERIFY(session.saveFile(path, nullptr));
    // Undoing and redoing after the save leads back to the saved state, which must count as clean
    // again.
    session.undo();
    session.redo();
    QVERIFY(session.isClean());
    QVERIFY(test.samples() == sound);
    // Reads the file into a new session, so that check() measures what was written and not what is
    // still in memory.
    test.engine.createFileSession(true, nullptr);
    QVERIFY(test.session()->openFile(path, nullptr));
    check();

    // Lengths that must be refused: none, 86399 s, which at 44100 Hz would be 3.8 thousand million
    // frames and more than an int holds, an absurd one, and no number at all. The document must
    // keep its length afterwards.
    for (const double seconds : {0.0, 23 * 3600.0 + 3599, 1e300, std::nan("")}) {
        settings.duration = seconds;
        QVERIFY(!test.session()->insertGeneratedSound());
    }
    QCOMPARE(test.sound().getNumFrames(), rate);
}

void LiveTonesTest::recordsWhatIsHeard_data()
{
    QTest::addColumn<int>("generatorType");
    QTest::addColumn<int>("bitDepth");
    QTest::newRow("settings, 16 bit") << 1 << int(BitDepth::Int16);
    QTest::newRow("settings, float") << 1 << int(BitDepth::Float32);
    QTest::newRow("test signal, 16 bit") << 0 << int(BitDepth::Int16);
    // -1 is no generator type. It makes the test play keyboard tones instead of starting the
    // generator.
    QTest::newRow("selected tones, 16 bit") << -1 << int(BitDepth::Int16);
}

void LiveTonesTest::recordsWhatIsHeard()
{
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the servers that tests/support/with-services starts");
    QFETCH(int, generatorType);
    QFETCH(int, bitDepth);
    TestEngine test([bitDepth](DeviceOptionsManager &devices) {
        chooseDevices(devices, 0, "default", "default", true);
        devices.inputBitDepthType = bitDepth;
    });
    // This and the next line, like the tone set below, ask for 220 Hz, so that one measurement
    // serves every row.
    test.engine.getToneGeneratorOptions() = plainTone();
    test.engine.getOptions().vowelChartPlayFundamental = 220;
    // The tone goes on when the recording starts.
    if (generatorType >= 0) {
        test.engine.setSoundGeneratorType(generatorType);
        test.engine.startSoundGenerator();
    } else {
        test.engine.createFileSession(true, nullptr);
        TonePlayer::Tone tone;
        tone.setFrequency(1, 220);
        test.engine.getToneDispatcher().setTone(nullptr, ToneDispatcher::KeyboardTones, tone, true, true);
        test.engine.playSelectedTones();
    }
    test.engine.toggleToneGeneratorRecording();
    QVERIFY(test.engine.isRecordingToneGenerator());
    const int rate = test.sound().getSampleRate();
    // Waits for more than two seconds of recording, because the tone is measured at 1.5 s.
    QTRY_VERIFY_WITH_TIMEOUT(test.sound().getNumFrames() > 2 * rate, 30000);
    test.engine.toggleToneGeneratorRecording();
    QVERIFY(test.isWaiting());
    // Recording the generator must leave the chosen input device as it was.
    QCOMPARE(test.engine.getDeviceOptionsManager().getInputDeviceName(), QStringLiteral("default"));

    std::vector<float> left;
    const std::vector<float> samples = test.samples();
    for (std::size_t i = 0; i < samples.size(); i += static_cast<std::size_t>(test.sound().getNumChannels()))
        left.push_back(samples[i]);
    const MeasuredTone tone = measureTone(left, rate, 1.5, 220);
    // The pitch is checked closely, the level only for being there, as the sources need not be
    // equally loud.
    QVERIFY2(std::abs(tone.hz - 220) < 0.1 && tone.db > -40,
             qPrintable(QStringLiteral("%1 Hz %2 dB").arg(tone.hz).arg(tone.db)));
}

/// One sings to them. Only "Stop" ends them, or the end of the document whose slider sounds.
void LiveTonesTest::goOnUntilStopped()
{
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the servers that tests/support/with-services starts");
    // Declared before the engine, so that it is destroyed after it.
    const NullSink sink(48000);
    TestEngine test([](DeviceOptionsManager &devices) {
        chooseDevices(devices, 0, "default", "default", true);
        // A busy machine makes no gaps then.
        devices.outputLatency = devices.waveGeneratorLatency = 400;
    });
    // Ten seconds of silence. Playing the document adds nothing to what is heard, so only the
    // generator at 220 Hz and the slider at 550 Hz count.
    QVERIFY(test.open(std::vector<float>(480000, 0.0f), 1, 48000));
    test.engine.getToneGeneratorOptions() = plainTone();
    test.engine.setSoundGeneratorType(1);
    test.engine.startSoundGenerator();
    // Kept because later steps open other sessions and test.session() then returns one of those.
    // Closing this one at the end is what must silence the slider.
    FileSession *const withSlider = test.session();
    SliderData &sliders = *withSlider->getSliderData();
    sliders.setTemporal(true);
    sliders.insertSlider(0, 0, 10, 550);
    SliderHit line;
    line.slider = 0;
    line.kind = SliderHit::Line;
    sliders.toggleLineSelection(line);
    test.engine.playSelectedTones();
    QVERIFY(waitUntilHeard(220, 550));

    // The steps build on one another, so their order matters: "close" ends the session of "new
    // tab", and "end of the take" ends the recording of "record". The names appear in the failure
    // message.
    const std::vector<std::pair<const char *, std::function<void(TestEngine &)>>> steps = {
        {"play", [](TestEngine &lesson) { lesson.engine.play(true); }},
        {"end of the sound",
         [](TestEngine &lesson) {
             // Leaves 10000 of 480000 frames, about 0.2 s, so playback soon runs into the end by
             // itself.
             lesson.engine.setCursorPosition(470000, false, true);
             QTRY_VERIFY(lesson.isWaiting());
         }},
        {"edit",
         [](TestEngine &lesson) {
             lesson.engine.setSelection({0, 1000}, 0, 0, true);
             lesson.session()->deleteSelection();
         }},
        {"save",
         [](TestEngine &lesson) { QVERIFY(lesson.session()->saveFile(lesson.folder.filePath("saved.wav"), nullptr)); }},
        {"open", [](TestEngine &lesson) { QVERIFY(lesson.open({0.0f}, 1, 48000)); }},
        {"new tab", [](TestEngine &lesson) { lesson.engine.createFileSession(true, nullptr); }},
        {"close", [](TestEngine &lesson) { lesson.engine.closeFileSession(lesson.session()); }},
        {"record", [](TestEngine &lesson) { lesson.engine.startRecording(); }},
        {"end of the take", [](TestEngine &lesson) { lesson.engine.record(); }},
        {"device plugged in", [](TestEngine &lesson) { lesson.engine.processDeviceChange(); }},
        {"output device", [](TestEngine &lesson) { lesson.engine.reopenMidi(); }},
        {"instrument", [](TestEngine &lesson) { lesson.engine.refreshMidi(); }},
    };
    for (const auto &[name, step] : steps) {
        step(test);
        // What was ended may still fade out.
        QTest::qWait(600);
        QVERIFY2(waitUntilHeard(220, 550), name);
    }

    // Closing the document ends its slider tone but not the generator, which goes on until
    // stopTones(). Each wait names one frequency twice, so that one tone cannot stand in for the
    // other.
    test.engine.closeFileSession(withSlider);
    QVERIFY(waitUntilHeard(550, 550, false));
    QVERIFY(waitUntilHeard(220, 220));
    test.engine.stopTones();
    QVERIFY(waitUntilHeard(220, 220, false));
}

QTEST_MAIN(LiveTonesTest)
#include "LiveTonesTest.moc"
