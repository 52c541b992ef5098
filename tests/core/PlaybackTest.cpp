// Plays documents on a null sink and compares what its monitor hears with what should sound.

#include "audio/PlayerBase.h"
#include "core/PlaybackFile.h"
#include "core/TestEngine.h"
#include "devices/SoundFont.h"
#include "filters/FrequencyFilterData.h"
#include "midi/FSMidiOutDevice.h"
#include "options/SorvaneGraphOptions.h"
#include "session/Animation.h"
#include "sliders/SliderData.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrum.h"
#include "support/AudioDevices.h"
#include "support/KnownSignal.h"
#include "support/NullSink.h"
#include "support/TestSignals.h"
#include "timeruler/TimeRulerEventManager.h"

#include <QtTest>

#include <cmath>
#include <functional>

namespace
{
constexpr double kTwoPi = 6.283185307179586;
constexpr float kTolerance = 2.0f / 32768.0f;

using Step = std::function<void(TestEngine &)>;

void choosePulse(DeviceOptionsManager &devices)
{
    chooseDevices(devices, DeviceOptionsManager::kPortAudio, "default", "default", true);
    // A busy machine makes no gaps then.
    devices.outputLatency = 400;
}

/// Hears what the default output plays.
class Monitor
{
public:
    Monitor(int sampleRate, int channels)
        : m_client(recordingFormat(sampleRate, BitDepth::Float32, channels == 2 ? ChannelFormat::Stereo : 0))
    {
        chooseDevices(m_options, DeviceOptionsManager::kPortAudio, "default", "default", false);
        m_recorder = makeRecorder(m_options);
        m_recorder->setClient(&m_client);
        m_recorder->startRecording();
    }
    bool isRunning() const { return m_client.byteCount() > 0; }
    const std::vector<float> &heard()
    {
        const std::vector<float> more = m_client.takeSamples();
        m_heard.insert(m_heard.end(), more.begin(), more.end());
        return m_heard;
    }
    /// How many samples have come since the sound began. On a busy machine it begins late.
    std::size_t soundLength()
    {
        const std::vector<float> &samples = heard();
        const auto begin = std::find_if(samples.begin(), samples.end(), [](float value) { return value != 0.0f; });
        return static_cast<std::size_t>(samples.end() - begin);
    }
    std::vector<float> finish()
    {
        m_recorder->stop(false);
        return heard();
    }

private:
    DeviceOptionsManager m_options;
    KnownSignal::Client m_client;
    std::vector<float> m_heard;
    std::unique_ptr<RecorderBase> m_recorder;
};

std::vector<float> knownSound(int frames, int channels)
{
    std::vector<float> samples;
    for (int frame = 0; frame < frames; ++frame) {
        for (int channel = 0; channel < channels; ++channel)
            samples.push_back(KnownSignal::sample(frame, channel));
    }
    return samples;
}

/// A stretch of a sound with a raised-cosine fade at both ends.
std::vector<float> faded(const std::vector<float> &sound, int channels, const FrameRange &range, int fade)
{
    std::vector<float> result(sound.begin() + range.start * channels, sound.begin() + range.end * channels);
    for (int i = 0; i < fade; ++i) {
        const double fall = 0.5 * (1.0 + std::cos(kTwoPi * i / (2 * fade - 1)));
        const double rise = 0.5 * (1.0 + std::cos(kTwoPi * (i + fade) / (2 * fade - 1)));
        for (int channel = 0; channel < channels; ++channel) {
            result[static_cast<std::size_t>(i * channels + channel)] *= static_cast<float>(rise);
            result[static_cast<std::size_t>((range.length() - fade + i) * channels + channel)] *=
                static_cast<float>(fall);
        }
    }
    return result;
}

/// How many samples of the expected sound the recording holds without a fault.
int matchingSamples(const std::vector<float> &recording, const std::vector<float> &expected, int fadeSamples)
{
    // Found by a stretch at full gain; before it lies the fade-in.
    const auto close = [](float a, float b) { return std::abs(a - b) < kTolerance; };
    const auto probe = expected.begin() + fadeSamples;
    const auto found = std::search(recording.begin(), recording.end(), probe, probe + 64, close);
    if (found == recording.end() || found - recording.begin() < fadeSamples)
        return 0;
    const auto start = found - fadeSamples;
    const auto length = std::min(recording.end() - start, expected.end() - expected.begin());
    return static_cast<int>(std::mismatch(start, start + length, expected.begin(), close).first - start);
}
} // namespace

Q_DECLARE_METATYPE(Step)

class PlaybackTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void soundsEveryFrameWithFades_data();
    void soundsEveryFrameWithFades();
    void tellsOfGapsButNotAtTheEnd(); // The program tells it once: no gap in the tests below may come before.
    void playsBeforeTheDevicesAreListed();
    void loopsTheSelection();
    void loopsFromBehindTheSelection();
    void soundsThroughFilters();
    void seeksToAnotherPlace();
    void headFollowsFromTheNewCursor();
    void headFollowsToTheNewLoop();
    void zoomsWithTheHeadOutOfSight();
    void goesOnWithAnotherDocument_data();
    void goesOnWithAnotherDocument();
    void otherDocumentsStaySilent_data();
    void otherDocumentsStaySilent();
    void otherDocumentsKeepTheirPitch();
    void notesOfTheOtherDocumentSound();
    void soundsTonesWithoutASoundFont();
    void tellsWhenADeviceCannotBeOpened();
    void tellsOfSoundThatCannotBeRead();
};

void PlaybackTest::initTestCase()
{
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the servers that tests/support/with-services starts");
}

void PlaybackTest::soundsEveryFrameWithFades_data()
{
    QTest::addColumn<int>("sampleRate");
    QTest::addColumn<int>("channels");
    QTest::addColumn<FrameRange>("selection");
    QTest::newRow("mono") << 48000 << 1 << FrameRange();
    QTest::newRow("stereo") << 44100 << 2 << FrameRange();
    QTest::newRow("selection") << 48000 << 2 << FrameRange(10001, 30003);
    QTest::newRow("low rate") << 22050 << 2 << FrameRange();
    QTest::newRow("high rate") << 96000 << 1 << FrameRange(5000, 60000);
}

void PlaybackTest::soundsEveryFrameWithFades()
{
    QFETCH(int, sampleRate);
    QFETCH(int, channels);
    QFETCH(FrameRange, selection);
    const NullSink sink(sampleRate);
    TestEngine test(&choosePulse);
    const int frames = 70000;
    const std::vector<float> sound = knownSound(frames, channels);
    QVERIFY(test.open(sound, channels, sampleRate));
    if (!selection.isEmpty()) {
        test.engine.setSelection(selection, 0, 0, true);
        test.engine.setCursorPosition(selection.start, false, true);
    }
    Monitor monitor(sampleRate, channels);
    QTRY_VERIFY(monitor.isRunning());
    test.engine.startPlayback(0);
    QVERIFY(!test.isWaiting());
    QTRY_VERIFY(test.isWaiting());
    QVERIFY(test.messages.texts.empty()); // no gaps

    const int fade = (sampleRate + 10) / 20;
    const FrameRange range = selection.isEmpty() ? FrameRange(0, frames) : selection;
    const std::vector<float> expected = faded(sound, channels, range, fade);
    QCOMPARE(matchingSamples(monitor.finish(), expected, fade * channels), static_cast<int>(expected.size()));
    QCOMPARE(test.session()->getTimeRulerModel()->position, range.start);
}

/// A command right after the start waits for the search that runs in the background.
void PlaybackTest::playsBeforeTheDevicesAreListed()
{
    TestEngine test([](DeviceOptionsManager &devices) {
        devices.outputDevice = "default";
        AppEngine::instance()->searchDevicesInBackground(false);
    });
    const DeviceOptionsManager &devices = test.engine.getDeviceOptionsManager();
    QVERIFY(devices.outputDevices.empty());
    QVERIFY(test.open(knownSound(20000, 1), 1, 44100));
    test.engine.startPlayback(0);
    QVERIFY(!test.isWaiting());
    QCOMPARE(devices.getOutputDeviceName(), QString("default"));
    QVERIFY(!devices.inputDevices.empty());
    QTRY_VERIFY(test.isWaiting());

    // One that nobody waits for.
    TestEngine idle([](DeviceOptionsManager &) { AppEngine::instance()->searchDevicesInBackground(false); });
    QTRY_VERIFY_WITH_TIMEOUT(!idle.engine.getDeviceOptionsManager().outputDevices.empty(), 20000);
}

void PlaybackTest::loopsTheSelection()
{
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    const std::vector<float> sound = knownSound(90000, 1);
    QVERIFY(test.open(sound, 1, 48000));
    test.engine.setLoopPlayback(true, true);
    const FrameRange selection(20000, 36000);
    test.engine.setSelection(selection, 0, 0, true);
    test.engine.setCursorPosition(selection.start, false, true);
    Monitor monitor(48000, 1);
    QTRY_VERIFY(monitor.isRunning());
    const int fade = 2400;
    const std::vector<float> once = faded(sound, 1, selection, fade);
    std::vector<float> expected = once;
    expected.insert(expected.end(), once.begin(), once.end());
    test.engine.startPlayback(0);
    QTRY_VERIFY(monitor.soundLength() > expected.size());
    test.engine.stop(true, true);
    QVERIFY(test.isWaiting());
    QCOMPARE(matchingSamples(monitor.finish(), expected, fade), static_cast<int>(expected.size()));
}

/// After the end of the sound comes its beginning, which lies far from the selection.
void PlaybackTest::loopsFromBehindTheSelection()
{
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    const std::vector<float> sound = knownSound(960000, 1);
    QVERIFY(test.open(sound, 1, 48000));
    test.engine.setLoopPlayback(true, true);
    test.engine.setSelection({400000, 500000}, 0, 0, true);
    test.engine.setCursorPosition(940000, false, true);
    Monitor monitor(48000, 1);
    QTRY_VERIFY(monitor.isRunning());
    std::vector<float> expected = faded(sound, 1, {940000, 960000}, 2400);
    const std::vector<float> beginning = faded(sound, 1, {0, 60000}, 2400);
    expected.insert(expected.end(), beginning.begin(), beginning.begin() + 30000);
    test.engine.startPlayback(0);
    QTRY_VERIFY(monitor.soundLength() > expected.size());
    test.engine.stop(true, true);
    QCOMPARE(matchingSamples(monitor.finish(), expected, 2400), static_cast<int>(expected.size()));
}

void PlaybackTest::soundsThroughFilters()
{
    const NullSink sink(44100);
    TestEngine test(&choosePulse);
    const int frames = 50000;
    QVERIFY(test.open(knownSound(frames, 1), 1, 44100));
    FrequencyFilterData &filters = test.session()->getSliderData()->filters;
    filters.filters.emplace_back(500.0f, 4000.0f, 0.5f);
    filters.active = true;
    test.session()->updateFrequencyFilters();
    PlaybackDataSource *const filtered = test.session()->getPlaybackSource();
    QVERIFY(filtered != test.session()->getFileManager());
    Monitor monitor(44100, 1);
    QTRY_VERIFY(monitor.isRunning());
    test.engine.startPlayback(0);
    QTRY_VERIFY(test.isWaiting());

    test.session()->beginFilteredPlayback();
    std::vector<float> sound(static_cast<std::size_t>(frames));
    filtered->readFrames(sound.data(), 0, frames, false, false);
    const std::vector<float> expected = faded(sound, 1, {0, frames}, 2205);
    QCOMPARE(matchingSamples(monitor.finish(), expected, 2205), frames);
}

void PlaybackTest::seeksToAnotherPlace()
{
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    const std::vector<float> sound = knownSound(480000, 1);
    QVERIFY(test.open(sound, 1, 48000));
    Monitor monitor(48000, 1);
    QTRY_VERIFY(monitor.isRunning());
    test.engine.startPlayback(0);
    QTest::qWait(300);
    test.engine.setCursorPosition(440000, false, true);
    QTRY_VERIFY(test.isWaiting());
    const std::vector<float> expected = faded(sound, 1, {440000, 480000}, 2400);
    QCOMPARE(matchingSamples(monitor.finish(), expected, 2400), 40000);
}

/// The cursor was put back just before the start, and the views still show it at its old place.
void PlaybackTest::headFollowsFromTheNewCursor()
{
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    QVERIFY(test.open(std::vector<float>(480000, 0.1f), 1, 48000));
    test.engine.setCursorPosition(400000, false, true);
    test.engine.updateViews();
    test.engine.setCursorPosition(0, false, true);
    test.engine.startPlayback(0);
    const int &head = test.session()->getTimeRulerModel()->position;
    QTRY_VERIFY(head > 0);
    QVERIFY2(head < 300000, qPrintable(QString::number(head)));
}

void PlaybackTest::headFollowsToTheNewLoop()
{
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    QVERIFY(test.open(std::vector<float>(480000, 0.1f), 1, 48000));
    test.session()->setViewGeometry(true, 200, 150, true, 100, 0, 150);
    test.engine.setLoopPlayback(true, true);
    test.engine.setSelection({300000, 400000}, 0, 0, true);
    test.engine.setCursorPosition(300000, false, true);
    test.engine.startPlayback(0);
    const int &head = test.session()->getTimeRulerModel()->position;
    QTRY_VERIFY(head > 300000);
    test.engine.setSelection({100000, 250000}, 0, 0, true);
    QTRY_VERIFY_WITH_TIMEOUT(100000 < head && head < 250000, 2000);

    // Where the views can't go further back, nothing leads out of it.
    test.session()->getFreqViewModelInput()->zoomToFrameRange({0, 300000});
    test.engine.rewind();
    QVERIFY(!test.session()->getAnimation()->isRunning());
}

void PlaybackTest::zoomsWithTheHeadOutOfSight()
{
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    QVERIFY(test.open(std::vector<float>(480000, 0.1f), 1, 48000));
    test.engine.getOptions().setAnalyzerDisplayMode(2);
    test.session()->setViewGeometry(true, 200, 150, true, 100, 0, 150);
    test.engine.startPlayback(0);
    test.engine.setSelection({300000, 400000}, 0, 0, true);
    test.engine.zoomToSelection();
    const FreqViewModelInput &input = *test.session()->getFreqViewModelInput();
    QTRY_COMPARE(input.appliedFramesPerColumn, input.framesPerColumn);
    test.engine.zoomIn(350000);
    QTRY_COMPARE(input.appliedFramesPerColumn, input.framesPerColumn);
    QVERIFY(!test.isWaiting());
}

void PlaybackTest::goesOnWithAnotherDocument_data()
{
    QTest::addColumn<int>("channels");
    QTest::newRow("same format") << 1;
    QTest::newRow("other channel count") << 2;
}

void PlaybackTest::goesOnWithAnotherDocument()
{
    QFETCH(int, channels);
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    const std::vector<float> second = knownSound(100000, channels);
    QVERIFY(test.open(second, channels, 48000));
    FileSession *const other = test.session();
    QVERIFY(test.open(std::vector<float>(480000, 0.1f), 1, 48000));
    Monitor monitor(48000, channels);
    QTRY_VERIFY(monitor.isRunning());
    test.engine.startPlayback(0);
    QTest::qWait(200);
    test.engine.setActiveFileSession(other);
    test.engine.setCursorPosition(60000, false, true);
    QTRY_VERIFY(test.isWaiting());
    const std::vector<float> expected = faded(second, channels, {60000, 100000}, 2400);
    QCOMPARE(matchingSamples(monitor.finish(), expected, 2400 * channels), static_cast<int>(expected.size()));
}

void PlaybackTest::otherDocumentsStaySilent_data()
{
    QTest::addColumn<Step>("change");
    QTest::newRow("filter") << Step([](TestEngine &test) {
        FrequencyFilterData &filters = test.session()->getSliderData()->filters;
        filters.filters.emplace_back(500.0f, 4000.0f, 0.5f);
        filters.active = true;
        test.session()->updateFrequencyFilters();
    });
    QTest::newRow("display channel") << Step(
        [](TestEngine &test) { test.engine.setChannelType(ChannelFormat::StereoLeft); });
    QTest::newRow("input device") << Step([](TestEngine &test) {
        const DeviceOptionsManager &devices = test.engine.getDeviceOptionsManager();
        test.engine.setInputDevice(devices.findToneGeneratorInput());
    });
    QTest::newRow("output device") << Step([](TestEngine &test) {
        AppEngineState *const state = test.engine.getCurrentState();
        test.engine.reopenMidi();
        test.engine.restoreState(state);
    });
}

/// One document plays while something changes in another one, which is in front. What was selected meanwhile does not
/// call the playback.
void PlaybackTest::otherDocumentsStaySilent()
{
    QFETCH(Step, change);
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    QVERIFY(test.open(std::vector<float>(960000, 0.1f), 1, 48000));
    FileSession *const played = test.session();
    played->setViewGeometry(true, 200, 150, true, 100, 0, 150);
    QVERIFY(test.open(std::vector<float>(960000, 0.1f), 2, 48000));
    FileSession *const other = test.session();
    test.engine.setActiveFileSession(played);
    test.engine.setCursorPosition(100000, false, true);
    test.engine.startPlayback(0);
    const int &head = played->getTimeRulerModel()->position;
    QTRY_VERIFY(head > 110000);
    test.engine.setSelection({800000, 900000}, 0, 0, true);
    test.engine.setActiveFileSession(other);
    change(test);
    QCOMPARE(test.implementation().playbackState().session(), played);
    const int before = head;
    QVERIFY(before > 110000);
    QTRY_VERIFY(head > before);
    QVERIFY(head < 800000);
    QCOMPARE(other->getTimeRulerModel()->position, 0);
}

/// A cursor that rests behind the beginning of a note names this note while another document plays, too.
void PlaybackTest::otherDocumentsKeepTheirPitch()
{
    const NullSink sink(48000);
    TestEngine test(&choosePulse);
    QVERIFY(test.open(std::vector<float>(960000, 0.1f), 1, 48000));
    FileSession *const played = test.session();
    std::vector<float> notes = TestSignals::sine(48000, 48000, 440, 0.5);
    const std::vector<float> second = TestSignals::sine(48000, 48000, 660, 0.5);
    notes.insert(notes.end(), second.begin(), second.end());
    QVERIFY(test.open(notes, 1, 48000));
    FileSession *const other = test.session();
    other->getTimeRulerEventManager()->spectrumViewAttached = true;
    other->setViewGeometry(true, 200, 150, true, 100, 0, 150);
    test.engine.setCursorPosition(50500, false, true);

    test.engine.setActiveFileSession(played);
    test.engine.startPlayback(0);
    QTRY_VERIFY(played->getTimeRulerModel()->position > 10000);
    test.engine.setActiveFileSession(other);
    FreqViewModelSpectrum &spectrum = *other->getFreqViewModelSpectrum();
    other->stopUpdateThreads();
    spectrum.acquireResult().pitch = 0;
    other->getFreqViewModelInput()->invalidate(FreqViewModelInput::UpdatePosition);
    test.engine.updateViews();
    QTRY_VERIFY(spectrum.acquireResult().pitch > 0);
    QVERIFY(std::abs(spectrum.acquireResult().pitch - 660) < 1);
}

void PlaybackTest::notesOfTheOtherDocumentSound()
{
    TestEngine test(&choosePulse);
    const std::vector<float> silence(480000, 0.0f);
    QVERIFY(test.open(silence, 1, 48000));
    FileSession *const other = test.session();
    SliderData &notes = *other->getSliderData();
    notes.setTemporal(true);
    notes.insertSlider(0, 0, 10, 440);
    notes.options.playbackPlay = notes.options.playBottomLabels = true;
    QVERIFY(test.open(silence, 1, 48000));
    test.engine.startPlayback(0);
    test.engine.setActiveFileSession(other);
    test.engine.setCursorPosition(60000, false, true);
    const ToneDispatcher &tones = test.implementation().toneDispatcher;
    QTRY_VERIFY(!tones.tonesOf(nullptr, ToneDispatcher::SliderTones).empty());
}

void PlaybackTest::soundsTonesWithoutASoundFont()
{
    soundFontPath = "/nonexistent.sf2";
    TestEngine test([](DeviceOptionsManager &devices) {
        choosePulse(devices);
        devices.midiOutInstrument = devices.tonePlayerInstrument = 0;
    });
    Monitor monitor(48000, 1);
    QTRY_VERIFY(monitor.isRunning());
    TonePlayer::Tone a1;
    a1.init(57, 57, 0, 440.0f, 0);
    // In the newest half second.
    const auto loudSamples = [&monitor] {
        const std::vector<float> &heard = monitor.heard();
        return std::count_if(heard.end() - std::min<std::ptrdiff_t>(24000, heard.end() - heard.begin()), heard.end(),
                             [](float value) { return std::abs(value) > 0.01f; });
    };
    for (const int group : {0, 1}) {
        test.implementation().toneDispatcher.addTone(nullptr, group, a1, true);
        QTRY_VERIFY(loudSamples() > 12000);
        test.implementation().toneDispatcher.clearGroup(group, true);
        QTRY_COMPARE(loudSamples(), std::ptrdiff_t(0));
    }
}

/// JACK knows one sample rate only. Without a word, "Play" and "Record" would look broken.
void PlaybackTest::tellsWhenADeviceCannotBeOpened()
{
    TestEngine test([](DeviceOptionsManager &devices) {
        QVERIFY(chooseDevices(devices, DeviceOptionsManager::kPortAudio, "system", "system", false));
    });
    QVERIFY(test.open(knownSound(1000, 1), 1, 44100));
    test.engine.startPlayback(0);
    QVERIFY(test.isWaiting());
    QTRY_COMPARE(test.messages.texts.size(), std::size_t(1));
    test.engine.getDeviceOptionsManager().inputSamplingRate2 = 44100;
    test.engine.startRecording();
    QVERIFY(test.isWaiting());
    QTRY_COMPARE(test.messages.texts.size(), std::size_t(2));
}

/// The message would outlast the window.
void PlaybackTest::tellsOfGapsButNotAtTheEnd()
{
    for (const bool atEnd : {true, false}) {
        const TestStatusbar statusbar;
        TestEngine test(choosePulse);
        QVERIFY(test.open(knownSound(44100, 1), 1, 44100));
        test.engine.startPlayback(0);
        test.implementation().filePlayer().health().countLateBlock();
        if (atEnd)
            test.engine.stopAll();
        else
            test.engine.stop(true, true);
        QTRY_VERIFY(test.isWaiting());
        QCOMPARE(statusbar.notice.isEmpty(), atEnd);
    }
}

/// Such as that of a memory stick which was pulled out: otherwise one hears silence and wonders.
void PlaybackTest::tellsOfSoundThatCannotBeRead()
{
    TestEngine test(choosePulse);
    QVERIFY(test.open(knownSound(44100, 1), 1, 44100));
    QVERIFY(QFile::resize(test.sound().getFilePath(), 44100));
    test.engine.startPlayback(0);
    QTRY_VERIFY(test.isWaiting());
    QCoreApplication::processEvents();
    QVERIFY(!test.messages.texts.empty());
    QCOMPARE(test.messages.texts[0], std::string("Not all of the document's sound can be read."));
}

QTEST_MAIN(PlaybackTest)
#include "PlaybackTest.moc"
