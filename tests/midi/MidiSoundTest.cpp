// The pitch of notes as it is heard and as it leaves the program.

#include "devices/SoundFont.h"
#include "midi/FSMidiOutDevice.h"
#include "midi/MidiTonePlayer2.h"
#include "midi/PianoMidiPlayer.h"
#include "midi/RtMidiOutDevice.h"
#include "midi/TuningOffset.h"
#include "notes/TonePlayer.h"
#include "soundservers/RtMidiClients.h"
#include "support/AudioDevices.h"
#include "support/KnownSignal.h"

#include <rtmidi/RtMidi.h>

#include <QtTest>

#include <cmath>
#include <complex>

namespace
{
// Samples per second of the recording; listen() counts with it and measuredFrequency() turns
// sample numbers into time with it, so both must mean the same rate.
constexpr int kRate = 48000;
const char *const kSoundFont = "/usr/share/sounds/sf2/FluidR3_GM.sf2";

/// The strongest partial within a semitone of the expected frequency, to a fraction of a cent.
double measuredFrequency(const std::vector<float> &samples, double expected)
{
    // Fourier sum for one single frequency, which need not fall on the grid of a transform. The
    // window fades both ends of the recording to zero, so that the cut edges do not smear
    // neighbouring partials into the result.
    const auto strength = [&samples](double frequency) {
        std::complex<double> sum = 0;
        const auto count = static_cast<double>(samples.size());
        for (std::size_t i = 0; i < samples.size(); ++i) {
            const double window = 0.5 - 0.5 * std::cos(2 * M_PI * static_cast<double>(i) / count);
            sum += std::polar(window * samples[i], -2 * M_PI * frequency * static_cast<double>(i) / kRate);
        }
        return std::abs(sum);
    };
    double best = expected;
    // Each pass searches more finely around the best value of the pass before. The first spans
    // 1.06 either way, about 101 cents, in steps of 1.7 cents. The new range is the square of the
    // old step, about 1.002, and must be computed before the step shrinks to 1.0001, or 0.17
    // cents; two old steps either way are enough to hold the peak.
    for (double range = 1.06, step = 1.001; step > 1.00001; range = step * step, step = 1 + (step - 1) / 10) {
        // The centre is kept apart from best, which moves inside the loop and would shift the
        // limits of the search.
        const double centre = best;
        double peak = 0;
        for (double frequency = centre / range; frequency < centre * range; frequency *= step) {
            const double value = strength(frequency);
            if (value > peak) {
                peak = value;
                best = frequency;
            }
        }
    }
    return best;
}

double centsBetween(double frequency, double reference)
{
    // An octave has 1200 cents, so 442 against 440 gives 7.85 and a lower frequency gives a
    // negative number.
    return 1200 * std::log2(frequency / reference);
}
} // namespace

// Two ways lead to the pitch: the sound font tests record what the synthesizer plays and measure
// it, the JACK test receives the MIDI messages and computes the frequency they stand for. The
// devices chosen in initTestCase() serve playing and recording alike.
class MidiSoundTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void pianoFollowsTheConcertPitch_data();
    void pianoFollowsTheConcertPitch();
    void slidersSoundAtTheirFrequency();
    void jackPortFollowsTheConcertPitch_data();
    void jackPortFollowsTheConcertPitch();
    void missingSoundFontSilencesOnly_data();
    void missingSoundFontSilencesOnly();

private:
    /// Half a second of what the output device plays, from its first sound on.
    std::vector<float> listen();

    DeviceOptionsManager m_options;
};

void MidiSoundTest::initTestCase()
{
    // A skip in initTestCase() skips all tests of the class.
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the servers that tests/support/with-services starts");
    // The recorder reads the monitor of the null output, which delivers what is played there, so
    // the test hears the program without a loudspeaker.
    QVERIFY(
        chooseDevices(m_options, DeviceOptionsManager::kRtAudio, "Pulse: Monitor of Null Output", "default", false));
    // A busy machine makes no gaps then.
    m_options.waveGeneratorLatency = 400;
}

std::vector<float> MidiSoundTest::listen()
{
    KnownSignal::Client client(recordingFormat(kRate, BitDepth::Float32, ChannelFormat::Mono));
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(m_options);
    recorder->setClient(&client);
    std::vector<float> sound;
    // Samples up to the first one louder than 0.001 are dropped. After that the quiet ones are
    // kept too, because a gap would shift the phase and spoil the measurement.
    const auto hasHeardEnough = [&] {
        for (const float value : client.takeSamples()) {
            if (!sound.empty() || std::abs(value) > 0.001f)
                sound.push_back(value);
        }
        return sound.size() > kRate / 2;
    };
    // An empty result means that recording did not start or that too little sound came before
    // qWaitFor() gave up; callers must check for it or fail at the measurement.
    if (!recorder->startRecording() || !QTest::qWaitFor(hasHeardEnough))
        return {};
    recorder->stop(false);
    return sound;
}

void MidiSoundTest::pianoFollowsTheConcertPitch_data()
{
    QTest::addColumn<double>("concertPitch");
    QTest::newRow("440") << 440.0;
    QTest::newRow("442") << 442.0;
    QTest::newRow("415") << 415.0;
}

void MidiSoundTest::pianoFollowsTheConcertPitch()
{
    QFETCH(double, concertPitch);
    soundFontPath = kSoundFont;
    FSMidiOutDevice device(m_options);
    device.open(0);
    QVERIFY2(device.isOpen, "package fluid-soundfont-gm");
    PianoMidiPlayer piano(&device);
    // The offset is split: whole semitones go to the player, which picks another note, and the
    // rest bends the channel. For 415 Hz these are -1 semitone and -1.27 cents.
    const TuningOffset offset(concertPitch, 440.0);
    piano.setTuningOffset(offset.semitones);
    device.setDetune(0, offset.cents);
    TonePlayer::Tone a1;
    // Semitone 57 is A4 here; the MIDI note is 12 higher, 69.
    a1.init(57, 57, 0, static_cast<float>(concertPitch), 0);
    piano.setTones({a1});
    const std::vector<float> sound = listen();
    QVERIFY(!sound.empty());
    // The samples of the font themselves are off by a cent or two.
    QVERIFY(std::abs(centsBetween(measuredFrequency(sound, concertPitch), concertPitch)) < 3.0);
}

void MidiSoundTest::slidersSoundAtTheirFrequency()
{
    soundFontPath = kSoundFont;
    FSMidiOutDevice device(m_options);
    device.open(0);
    QVERIFY(device.isOpen);
    MidiTonePlayer2 player(&device);
    TonePlayer::Tone tone;
    // 453 Hz lies about 50 cents above A4, nearly halfway to the next key. The nearest note alone
    // would miss the limit of 3 cents, so the bend has to be right as well.
    tone.setFrequency(1, 453.0f);
    player.setTones({tone});
    QVERIFY(std::abs(centsBetween(measuredFrequency(listen(), 453.0), 453.0)) < 3.0);
}

void MidiSoundTest::jackPortFollowsTheConcertPitch_data()
{
    pianoFollowsTheConcertPitch_data();
}

void MidiSoundTest::jackPortFollowsTheConcertPitch()
{
    QFETCH(double, concertPitch);
    RtMidiIn instrument(RtMidi::UNIX_JACK, "instrument");
    instrument.openVirtualPort("keys");
    const std::vector<std::string> ports = midiOutputPortNames();
    // JACK puts the client name before the port name, so the name given to the input above is
    // enough to find it.
    const auto port = std::find_if(ports.begin(), ports.end(), [](const std::string &name) {
        return name.find("instrument") != std::string::npos;
    });
    QVERIFY(port != ports.end());
    RtMidiOutDevice device;
    QVERIFY(device.isAvailable());
    device.open(static_cast<unsigned>(port - ports.begin()));
    QVERIFY(device.isOpen);

    PianoMidiPlayer piano(&device);
    const TuningOffset offset(concertPitch, 440.0);
    piano.setTuningOffset(offset.semitones);
    device.setDetune(0, offset.cents);
    TonePlayer::Tone a1;
    a1.init(57, 57, 0, static_cast<float>(concertPitch), 0);
    piano.setTones({a1});

    int note = -1;
    double bend = 0;
    // Sends and receives in one round, and qWaitFor() repeats it until the note has arrived. Note
    // and bend are kept between rounds, as they may come in different ones.
    const auto listenToPort = [&] {
        // A busy server may miss a cycle, and with it what was sent.
        device.setDetune(0, offset.cents);
        piano.retriggerTone(a1);
        device.noteOn(0, 128, 64); // no such note: must not arrive as another one
        QTest::qWait(100);
        std::vector<unsigned char> message;
        // RtMidi hands out an empty message when its queue is empty, which ends the loop.
        for (instrument.getMessage(&message); !message.empty(); instrument.getMessage(&message)) {
            // A bend has 14 bits, the lower seven first, with 8192 as the middle. Bytes 65 and 66
            // give 65 + 128 * 66 - 8192 = 321, or 0.039 of the full bend.
            if (message[0] == 0xE0)
                bend = (message[1] + 128 * message[2] - 8192) / 8192.0;
            else if (message[0] == 0x90 && message[2] == 127)
                note = message[1];
            else if (message[0] != 0x80)
                return false;
        }
        return note >= 0;
    };
    QVERIFY(QTest::qWaitFor(listenToPort));
    // MIDI note 69 is 440 Hz, and a full bend is two semitones. One step of the bend is then about
    // 0.02 cents, well within the limit of 0.1.
    const double frequency = 440 * std::exp2((note - 69 + 2 * bend) / 12);
    QVERIFY(std::abs(centsBetween(frequency, concertPitch)) < 0.1);
}

void MidiSoundTest::missingSoundFontSilencesOnly_data()
{
    QTest::addColumn<QString>("path");
    QTest::newRow("no file") << "/nonexistent.sf2";
    // This source file exists and can be read but is no sound font, so loading fails later than
    // with a missing file.
    QTest::newRow("another file") << QString(__FILE__);
}

void MidiSoundTest::missingSoundFontSilencesOnly()
{
    QFETCH(QString, path);
    soundFontPath = path;
    FSMidiOutDevice device(m_options);
    // The second attempt shows that close() after a failed open() leaves the device fit for
    // another try. Calls on the closed device must do no harm.
    for (int attempt = 0; attempt < 2; ++attempt) {
        device.open(0);
        QVERIFY(!device.isOpen);
        device.noteOn(0, 60, -1);
        device.setDetune(0, 20);
        device.close();
    }
    soundFontPath = kSoundFont;
    // The same object must recover once the path is good, without being built anew.
    device.open(0);
    QVERIFY(device.isOpen);
    QCOMPARE(device.driver().getFramesPerBuffer(), 256);
}

QTEST_GUILESS_MAIN(MidiSoundTest)
#include "MidiSoundTest.moc"
