// Measures the rendered sound against what the settings ask for.

#include "synthesis/SoundGenerator.h"
#include "synthesis/FrequencyStepCurve.h"
#include "synthesis/SampleFiles.h"
#include "synthesis/ToneMeasure.h"

#include <QTemporaryDir>
#include <QtTest>

#include <sndfile.h>

#include <functional>
#include <limits>

using Options::ToneGeneratorOptions;

namespace
{
constexpr int kRate = 44100;
constexpr int kUnscaled = 2; // a magnitudeType that leaves the level alone
constexpr double kInfinity = std::numeric_limits<double>::infinity();

using Setup = std::function<void(ToneGeneratorOptions &)>;

// What to measure at a time in the sound. A level of -60 dB or less is only an upper bound, and
// its pitch is not checked; see sounds().
struct Expected {
    double seconds;
    double hz;
    double db;
    // Rows with a moving pitch use a shorter window: at 1000 Hz per second, 0.1 s would smear the
    // tone over 100 Hz.
    double window = 0.1;
};
using Tones = std::vector<Expected>;

// Sets four seconds of a single steady partial at its own level first and calls `setup` last, so a
// row names only what it changes.
ToneGeneratorOptions settingsWith(const Setup &setup)
{
    ToneGeneratorOptions settings;
    settings.duration = 4;
    settings.fundamentalFrom = settings.fundamentalTo = 220;
    settings.numHarmonics = 1;
    settings.magnitudeType = kUnscaled;
    setup(settings);
    return settings;
}

// Joins the blocks until the sound or `mostFrames` is reached. The last block is kept whole, so
// the result can be longer than `mostFrames`.
std::vector<double> render(const ToneGeneratorOptions &settings, int mostFrames = std::numeric_limits<int>::max())
{
    SoundGenerator generator(settings, kRate, 1);
    std::vector<double> samples;
    while (generator.position() < std::min(generator.frameCount(), mostFrames)) {
        const std::vector<double> &block = generator.render([] { return true; });
        samples.insert(samples.end(), block.begin(), block.end());
    }
    // Asked for only after the last block and then applied to all samples, so that one gain holds
    // for the whole sound.
    const double gain = generator.normalizationGain();
    for (double &sample : samples)
        sample *= gain;
    return samples;
}

// Takes seconds, and by default goes to the end of the sound. An empty stretch gives 0.
double peakOf(const std::vector<double> &samples, double from = 0, double to = 1e6)
{
    double peak = 0;
    for (std::size_t i = static_cast<std::size_t>(from * kRate); i < samples.size() && double(i) < to * kRate; ++i)
        peak = std::max(peak, std::abs(samples[i]));
    return peak;
}

// The root of the mean square, measured from zero and not from the mean. The samples must not be
// empty.
double deviationOf(const std::vector<double> &samples)
{
    double sum = 0;
    for (const double sample : samples)
        sum += sample * sample;
    return std::sqrt(sum / static_cast<double>(samples.size()));
}

// The expected gain of a resonance with two poles at a given frequency. The numerator 1 - a1 - a2
// makes it 0 dB at 0 Hz, where z is 1. The bandwidth comes from the program's own
// formantBandwidth(), so a change there moves these expectations too.
double resonanceDb(double hz, double resonanceHz)
{
    const double radius = std::exp(-M_PI * formantBandwidth(resonanceHz) / kRate);
    const double a1 = 2 * radius * std::cos(2 * M_PI * resonanceHz / kRate);
    const double a2 = -radius * radius;
    const std::complex<double> z = std::polar(1.0, -2 * M_PI * hz / kRate);
    return 20 * std::log10(std::abs((1 - a1 - a2) / (1.0 - a1 * z - a2 * z * z)));
}

double semitones(double hz, double count)
{
    return hz * std::exp2(count / 12);
}

// Used as an upper bound: the measured level must be this low or lower.
constexpr double kSilence = -90;
} // namespace

Q_DECLARE_METATYPE(Setup)
Q_DECLARE_METATYPE(Tones)

class SoundGeneratorTest : public QObject
{
    Q_OBJECT

private slots:
    void sounds_data();
    void sounds();
    void intervalsJoinSmoothly();
    void compressedSoundsFadeOut_data();
    void compressedSoundsFadeOut();
    void levels_data();
    void levels();
    void noises();
    void notePatterns_data();
    void notePatterns();
    void hostileSettings_data();
    void hostileSettings();
    void stopsWhenTold();
    void sampleFiles();
};

void SoundGeneratorTest::sounds_data()
{
    QTest::addColumn<Setup>("setup");
    QTest::addColumn<Tones>("tones");
    const auto row = [](const char *name, const Setup &setup, const Tones &tones) {
        QTest::newRow(name) << setup << tones;
    };

    // The twelfth partial, 2640 Hz, is eleven steps of -3 dB below the first. A thirteenth at 2860
    // Hz must not exist.
    row("dB per overtone",
        [](auto &s) {
            s.numHarmonics = 12;
            s.harmonicAmplitudeDelta = -3;
        },
        {{1, 220, 0}, {1, 440, -3}, {3, 2640, -33}, {1, 2860, kSilence}});
    // When the overtones rise, the loudest one is put at 0 dB, so the first of four lies 3 x 6 dB
    // below it.
    row("rising overtones",
        [](auto &s) {
            s.numHarmonics = 4;
            s.harmonicAmplitudeDelta = 6;
        },
        {{1, 220, -18}, {1, 880, 0}});
    // Of the 40 partials asked for, only four may sound. The fourth is the loudest at 0 dB, the
    // third lies 36 dB below, and at 1100 Hz there must be silence.
    row("144 dB of overtones",
        [](auto &s) {
            s.numHarmonics = 40;
            s.harmonicAmplitudeDelta = 36;
        },
        {{1, 660, -36}, {1, 880, 0}, {1, 1100, kSilence}});
    // Here the level falls per octave and not per partial: the third partial is log2(3) = 1.58
    // octaves up and so at -9.5 dB, the fourth two octaves up at -12 dB.
    row("tilt",
        [](auto &s) {
            s.numHarmonics = 5;
            s.overtoneAmplitudeType = 0;
        },
        {{1, 660, -6 * std::log2(3)}, {1, 880, -12}});
    // The amplitude falls as 1 / n, so the fifth partial lies at -14 dB.
    row("half the intensity per octave",
        [](auto &s) {
            s.numHarmonics = 5;
            s.overtoneAmplitudeType = 2;
        },
        {{1, 1100, -20 * std::log10(5)}});
    // The octave at 880 Hz is still expected although it passes the limit of 700; the next one at
    // 1760 is not. 660 Hz is no octave of 220 and stays silent.
    row("octaves up to a frequency",
        [](auto &s) {
            s.overtoneSpacingType = 1;
            s.overtoneNumberType = 2;
            s.maxHarmonicFrequency = 700;
        },
        {{1, 440, -6}, {1, 660, kSilence}, {1, 880, -12}, {1, 1760, kSilence}});
    // Each partial is 1.5 times the one before: 220, 330, 495.
    row("multiplied",
        [](auto &s) {
            s.numHarmonics = 3;
            s.overtoneSpacingType = 2;
            s.lacunarity = 1.5;
        },
        {{1, 330, -6}, {1, 495, -12}});
    // Each partial is half the fundamental above the one before: 220, 330, 440.
    row("added",
        [](auto &s) {
            s.numHarmonics = 3;
            s.overtoneSpacingType = 3;
            s.addFactor = 0.5;
        },
        {{1, 330, -6}, {1, 440, -12}});
    // 80 Hz in 4 s are 20 Hz per second: 240 Hz after 1 s, 280 Hz after 3 s.
    row("linear sweep",
        [](auto &s) {
            s.fundamentalType = 6;
            s.fundamentalTo = 300;
        },
        {{1, 240, 0}, {3, 280, 0}});
    // Up an octave in two seconds and down in the next two. At 1 s and 3 s the pitch is half an
    // octave up, about 311 Hz, on an even way in semitones.
    row("logarithmic sweep and back",
        [](auto &s) {
            s.fundamentalType = 7;
            s.fundamentalTo = 440;
            s.returnToStart = true;
        },
        {{1, semitones(220, 6), 0, 0.05}, {3, semitones(220, 6), 0, 0.05}});
    // The fundamental rises by 1000 Hz per second. Its second partial is at 19000 Hz after 0.5 s,
    // but would be at 24000 after 3 s, above half the rate of 22050.
    row("a partial above half the sample rate is silent",
        [](auto &s) {
            s.fundamentalFrom = 9000;
            s.fundamentalTo = 13000;
            s.fundamentalType = 6;
            s.numHarmonics = 2;
            s.harmonicAmplitudeDelta = 0;
        },
        // It would come back as 44100 - 2 * 12000.
        {{0.5, 19000, 0, 0.01}, {3, 12000, 0, 0.01}, {3, 20100, -60, 0.01}});
    // One period takes 2 s, so the pitch is highest after 0.5 s, back at the centre after 1 s and
    // lowest after 1.5 s.
    row("vibrato",
        [](auto &s) {
            s.sineWaveParams[Options::Pitch].enabled = true;
            s.sineWaveParams[Options::Pitch].frequency = 0.5;
        },
        {{0.5, semitones(220, 1), 0}, {1, 220, 0}, {1.5, semitones(220, -1), 0}});
    // The depth grows from 0 to 100 % in 4 s: 12.5 % at the first crest after 0.5 s, 62.5 % at the
    // second after 2.5 s.
    row("vibrato that grows",
        [](auto &s) {
            s.sineWaveParams[Options::Pitch].enabled = true;
            s.sineWaveParams[Options::Pitch].frequency = 0.5;
            auto &gradient = s.gradientParams[Options::PitchSineAmplitude];
            gradient.enabled = true;
            gradient.from = 0;
            gradient.to = 100;
        },
        {{0.5, semitones(220, 0.125), 0}, {2.5, semitones(220, 0.625), 0}});
    // The phase must be summed over time. Multiplying the present frequency of 0.25 Hz by 2 s
    // would give half a period, and with it the plain 220 Hz.
    row("vibrato that becomes faster",
        [](auto &s) {
            s.sineWaveParams[Options::Pitch].enabled = true;
            s.sineWaveParams[Options::Pitch].frequency = 0.5;
            auto &gradient = s.gradientParams[Options::PitchSineFrequency];
            gradient.enabled = true;
            gradient.from = 0;
            gradient.to = 100;
        },
        // A quarter of its period after 2 s: the frequency rises from 0 to 0.5 Hz.
        {{2, semitones(220, 1), 0}});
    // An amplitude of 1200 doubles the volume at the crest and halves it in the trough, which is
    // 6.02 dB either way.
    row("tremolo",
        [](auto &s) {
            s.sineWaveParams[Options::Volume].enabled = true;
            s.sineWaveParams[Options::Volume].frequency = 0.5;
            s.sineWaveParams[Options::Volume].amplitude = 1200;
        },
        {{0.5, 220, 6.02}, {1.5, 220, -6.02}});
    row("volume, straight line",
        [](auto &s) {
            auto &gradient = s.gradientParams[Options::Volume];
            gradient.enabled = true;
            gradient.from = 100;
            gradient.to = 0;
        },
        {{1, 220, 20 * std::log10(0.75)}, {3, 220, 20 * std::log10(0.25)}});
    row("volume, in decibels",
        [](auto &s) {
            auto &gradient = s.gradientParams[Options::Volume];
            gradient.enabled = gradient.isLog = true;
            gradient.setRangeDecibels(0, -40);
        },
        {{1, 220, -10}, {3, 220, -30}});
    // Goes from 100 to 50 % at the middle of the sound and back, so after 1 s and after 3 s it is
    // halfway at 75 %.
    row("volume, bell curve",
        [](auto &s) {
            auto &gradient = s.gradientParams[Options::Volume];
            gradient.enabled = gradient.returnToStart = true;
            gradient.type = 1;
            gradient.from = 100;
            gradient.to = 50;
        },
        {{1, 220, 20 * std::log10(0.75)}, {2, 220, -6.02}, {3, 220, 20 * std::log10(0.75)}});
    // The expected levels are those of the 900 Hz resonance alone. The filter at 300 Hz, which
    // this row does not enable, must leave no trace.
    row("resonance",
        [](auto &s) {
            s.numHarmonics = 8;
            s.harmonicAmplitudeDelta = 0;
            s.applyFormantFilter = true;
            s.defaultNode.filters.resize(2);
            s.defaultNode.filters[0].setFrequency(300);
            s.defaultNode.filters[1].setFrequency(900);
            s.defaultNode.filters[1].enabled = true;
        },
        {{1, 220, resonanceDb(220, 900)}, {1, 880, resonanceDb(880, 900)}, {3, 1760, resonanceDb(1760, 900)}});
    // From 1600 to 400 Hz are two octaves in 4 / 1.1 = 3.64 s. After 0.45 s the filter is where
    // the path was at 0.4 s, that is 0.11 of the way or 0.22 octaves down. Halfway it is at 800
    // Hz, and at 3.8 s it has arrived.
    row("moving resonance",
        [](auto &s) {
            s.numHarmonics = 8;
            s.harmonicAmplitudeDelta = 0;
            s.applyFormantFilter = true;
            s.defaultNode.filters.resize(1);
            s.defaultNode.filters[0].enabled = true;
            s.nodes.resize(2);
            s.nodes[0].smoothness = 100;
            s.nodes[1].timeFraction = 1;
            for (FormantPathNode &node : s.nodes)
                node.filters.resize(1);
            s.nodes[0].filters[0].setFrequency(1600);
            s.nodes[1].filters[0].setFrequency(400);
        },
        // An even way in octaves, which takes 1/1.1 of the sound; the filter follows 50 ms behind.
        {{0.45, 880, resonanceDb(880, 1600 * std::exp2(-0.22))},
         {2 / 1.1 + 0.05, 1100, resonanceDb(1100, 800)},
         {3.8, 880, resonanceDb(880, 400)}});
}

void SoundGeneratorTest::sounds()
{
    QFETCH(Setup, setup);
    QFETCH(Tones, tones);
    const std::vector<double> samples = render(settingsWith(setup));
    QCOMPARE(samples.size(), std::size_t(4 * kRate));
    for (const Expected &expected : tones) {
        const MeasuredTone tone = measureTone(samples, kRate, expected.seconds, expected.hz, expected.window);
        const QString found = QStringLiteral("%1 Hz at %2 s: %3 Hz, %4 dB instead of %5")
                                  .arg(expected.hz)
                                  .arg(expected.seconds)
                                  .arg(tone.hz)
                                  .arg(tone.db)
                                  .arg(expected.db);
        // For silence only the level counts, because what is found there has no meaningful pitch.
        if (expected.db <= -60) {
            QVERIFY2(tone.db <= expected.db, qPrintable(found));
            continue;
        }
        // Allows 0.3 dB and 0.2 % of the pitch, which is 0.44 Hz at 220.
        QVERIFY2(std::abs(tone.db - expected.db) < 0.3, qPrintable(found));
        QVERIFY2(std::abs(tone.hz / expected.hz - 1) < 0.002, qPrintable(found));
    }
}

void SoundGeneratorTest::intervalsJoinSmoothly()
{
    // The volume climbs from 10 to 100 % and returns while every 0.1 s is normalised, so
    // neighbouring intervals need different gains. Switching between them at once would make a
    // step in the wave.
    const ToneGeneratorOptions settings = settingsWith([](auto &s) {
        s.magnitudeType = 0;
        s.compressDynamicRange = true;
        s.normalizationInterval = 0.1;
        auto &gradient = s.gradientParams[Options::Volume];
        gradient.enabled = true;
        gradient.from = 10;
        gradient.to = 100;
        gradient.returnToStart = true;
    });
    const std::vector<double> samples = render(settings);
    double highest = 0;
    for (std::size_t i = 1; i < samples.size(); ++i)
        highest = std::max(highest, std::abs(samples[i] - samples[i - 1]));
    // A sine wave of 220 Hz rises by 0.031 at most.
    QVERIFY2(highest < 0.033, qPrintable(QString::number(highest)));
}

void SoundGeneratorTest::compressedSoundsFadeOut_data()
{
    QTest::addColumn<double>("duration");
    QTest::addColumn<double>("interval");
    // Twelve intervals of 0.25 s fill 3 s and leave 1 ms. Normalised on its own, that remainder
    // would be raised to full level at the very end of the fade.
    QTest::newRow("short remainder") << 3.001 << 0.25;
    QTest::newRow("intervals within the fade") << 3.0 << 0.02;
}

// The last 10 ms must be nearly silent, while the stretch from 0.2 to 0.1 s before the end must
// still be at full level, so that the fade neither fails nor starts too early.
void SoundGeneratorTest::compressedSoundsFadeOut()
{
    QFETCH(double, duration);
    QFETCH(double, interval);
    const std::vector<double> samples = render(settingsWith([=](auto &s) {
        s.duration = duration;
        s.normalizationInterval = interval;
        s.magnitudeType = 0;
        s.compressDynamicRange = true;
    }));
    const double end = static_cast<double>(samples.size()) / kRate;
    QVERIFY(peakOf(samples, end - 0.01) < 0.05);
    QVERIFY(peakOf(samples, end - 0.2, end - 0.1) > 0.95);
}

void SoundGeneratorTest::levels_data()
{
    QTest::addColumn<Setup>("setup");
    QTest::addColumn<double>("firstPeak");
    QTest::addColumn<double>("lastPeak");
    // Every row starts from a level of -6 dB and a volume that falls to zero; its own setup comes
    // last and can override this. It is captured by value, since it runs long after this lambda
    // has returned.
    const auto row = [](const char *name, double firstPeak, double lastPeak, const Setup &setup) {
        QTest::newRow(name) << Setup([setup](ToneGeneratorOptions &s) {
            s.fromMagnitude = -6;
            s.magnitudeType = 0;
            auto &gradient = s.gradientParams[Options::Volume];
            gradient.enabled = true;
            gradient.from = 100;
            gradient.to = 0;
            setup(s);
        }) << firstPeak << lastPeak;
    };
    const double level = std::pow(10, -0.3);
    // The loudest point comes about 0.1 s in, after the fade-in, when the volume has fallen to 3.9
    // / 4. This point is raised to 0.501, and so the 25 % left at 3 s become 0.501 / 3.9 = 0.128.
    // In 90 s the fade-in hardly matters, so there the plain quarter is expected.
    row("whole sound", level, level / 4 * 4 / 3.9, [](auto &) {});
    // One gain for all blocks, however long the sound.
    row("90 seconds", level, level / 4, [](auto &s) { s.duration = 90; });
    // Each interval is raised to the same level, so nothing is left of the falling volume.
    row("each interval", level, level, [](auto &s) { s.compressDynamicRange = true; });
    // An interval of 0 must count as the whole sound, with the same result as in the first row.
    row("no interval", level, level / 4 * 4 / 3.9, [](auto &s) {
        s.compressDynamicRange = true;
        s.normalizationInterval = 0;
    });
    // With this type the level is set ahead of the filter, so the resonance at 500 Hz adds its
    // gain at 220 Hz on top. A last peak of -1 means that it is not checked.
    row("before the filter", level * std::pow(10, resonanceDb(220, 500) / 20), -1, [](auto &s) {
        s.magnitudeType = 1;
        s.applyFormantFilter = true;
        s.defaultNode.filters.resize(1);
        s.defaultNode.filters[0].setFrequency(500);
        s.defaultNode.filters[0].enabled = true;
    });
}

void SoundGeneratorTest::levels()
{
    QFETCH(Setup, setup);
    QFETCH(double, firstPeak);
    QFETCH(double, lastPeak);
    const ToneGeneratorOptions settings = settingsWith(setup);
    const std::vector<double> samples = render(settings);
    const double tolerance = 0.04;
    QVERIFY2(std::abs(peakOf(samples, 0, settings.duration / 2) / firstPeak - 1) < tolerance,
             qPrintable(QString::number(peakOf(samples))));
    // Starts where a quarter of the volume is left and ends 0.2 s before the sound does, to keep
    // the fade-out away.
    const double peak = peakOf(samples, 0.75 * settings.duration, settings.duration - 0.2);
    if (lastPeak > 0)
        QVERIFY2(std::abs(peak / lastPeak - 1) < tolerance, qPrintable(QString::number(peak)));
    // Silence at both ends.
    QVERIFY(std::abs(samples.front()) < 0.001 && std::abs(samples.back()) < 0.001);
}

void SoundGeneratorTest::noises()
{
    const auto close = [](double value, double expected) { return std::abs(value / expected - 1) < 0.05; };
    // Without a fade the ends do not pull the deviation down. The breath below is measured in the
    // same way.
    const auto white = settingsWith([](auto &s) {
        s.waveformType = 1;
        s.fadeTime = 0;
    });
    QVERIFY(close(deviationOf(render(white)), 0.1));
    const auto breath = settingsWith([](auto &s) {
        s.breathiness = 100;
        s.fadeTime = 0;
    });
    QVERIFY(close(deviationOf(render(breath)), 1));
    // At full breathiness noise takes the place of the tone, so little may be left at 220 Hz.
    QVERIFY(measureTone(render(breath), kRate, 1, 220).db < -15);

    // The irregular pitch stays within its bounds, comes back to its centre and can be repeated.
    Options::NoiseParam param;
    param.frequency = 5;
    param.amplitude = 100;
    param.numOvertones = 3;
    const NoiseOscillator noise(param, 7, kRate);
    // The same settings and seed, so that it must give equal values at every frame asked for.
    const NoiseOscillator same(param, 7, kRate);
    double peak = 0;
    // One minute at every tenth frame, which is still 4410 values per second for a movement of a
    // few hertz.
    for (int frame = 0; frame < 60 * kRate; frame += 10) {
        peak = std::max(peak, std::abs(noise.valueAt(frame)));
        QCOMPARE(noise.valueAt(frame), same.valueAt(frame));
    }
    // The lower bound shows that the pitch moves at all, the upper one that the overtones add at
    // most a tenth to the amplitude of 100.
    QVERIFY2(peak > 30 && peak <= 110, qPrintable(QString::number(peak)));
    QVERIFY(std::abs(noise.valueAt(kRate)) < 1e-6);
    param.frequency = 1000;
    param.numOvertones = 10;
    // Ten overtones are asked for, but only 1000, 2000, 4000, 8000 and 16000 Hz lie below half the
    // sample rate.
    QCOMPARE(NoiseOscillator(param, 1, kRate).octaves(), 5);
}

void SoundGeneratorTest::notePatterns_data()
{
    // The points are cents from the starting note. `slotCount` sets the length of the sound in
    // slots of 1000 frames, which the curve has to find again as its step length.
    QTest::addColumn<int>("type");
    QTest::addColumn<bool>("returns");
    QTest::addColumn<double>("from");
    QTest::addColumn<double>("to");
    QTest::addColumn<std::vector<double>>("points");
    QTest::addColumn<int>("slotCount");
    using Points = std::vector<double>;
    const Points major{0, 200, 400, 500, 700, 900, 1100, 1200};
    QTest::newRow("major scale") << 2 << false << 110.0 << 220.0 << major << 10;
    // The way down uses the notes of the scale on the lower pitch, beginning at its top: 1200,
    // 1100, 900 and so on, each less 1200.
    QTest::newRow("down") << 2 << false << 220.0 << 110.0 << Points{0, -100, -300, -500, -700, -800, -1000, -1200}
                          << 10;
    QTest::newRow("major scale and back")
        << 2 << true << 110.0 << 220.0
        << Points{0, 200, 400, 500, 700, 900, 1100, 1200, 1200, 1100, 900, 700, 500, 400, 200, 0} << 18;
    // 164.8 is about 0.14 cents short of twice the starting pitch. The octave must still be
    // reached, and at exactly 1200.
    QTest::newRow("top note despite rounding") << 2 << false << 82.4068892282175 << 164.8 << major << 10;
    QTest::newRow("single step and back") << 1 << true << 100.0 << 200.0 << Points{0, 1200, 0} << 3;
    QTest::newRow("triad") << 4 << false << 110.0 << 220.0 << Points{0, 400, 700, 1200} << 5;
}

void SoundGeneratorTest::notePatterns()
{
    QFETCH(int, type);
    QFETCH(bool, returns);
    QFETCH(double, from);
    QFETCH(double, to);
    QFETCH(std::vector<double>, points);
    QFETCH(int, slotCount);
    const int length = 1000 * slotCount;
    const FrequencyStepCurve curve = buildFrequencyCurve(length, returns, type, from, to, 50);
    QCOMPARE(curve.points.size(), points.size());
    for (std::size_t i = 0; i < points.size(); ++i)
        QVERIFY(std::abs(curve.points[i] - points[i]) < 1e-6);
    QCOMPARE(curve.stepLength, 1000);
    QCOMPARE(curve.transitionLength, 750);
    // The first and the last frame must lie on the outer notes, with no transition cut off at
    // either end.
    QCOMPARE(curve.valueAt(0), points.front());
    QCOMPARE(curve.valueAt(length - 1), points.back());
    // Transitions lie over the borders of the slots.
    const int border = curve.firstHoldLength + 375;
    // 375 is half of the transition of 750 frames, so `border` is the middle of the first
    // transition and must fall on a multiple of the slot length. There the pitch is halfway
    // between the two notes, within 10 cents.
    QCOMPARE(border % 1000, 0);
    QVERIFY(std::abs(curve.valueAt(border) - (points[0] + points[1]) / 2) < 10);
}

// Settings far outside any useful range. The test asks only that rendering ends and its samples
// stay bounded, not how they sound.
void SoundGeneratorTest::hostileSettings_data()
{
    QTest::addColumn<Setup>("setup");
    const auto row = [](const char *name, const Setup &setup) { QTest::newRow(name) << setup; };
    row("endless", [](auto &s) { s.duration = 1e300; });
    row("no numbers", [](auto &s) {
        s.duration = s.fundamentalFrom = s.transitionFraction = s.harmonicAmplitudeDelta = std::nan("");
        s.fundamentalTo = s.breathiness = s.fromMagnitude = s.fadeTime = -kInfinity;
    });
    row("no pitch", [](auto &s) { s.fundamentalFrom = s.fundamentalTo = 0; });
    row("countless partials", [](auto &s) {
        s.numHarmonics = std::numeric_limits<int>::max();
        s.fundamentalFrom = 20;
        s.overtoneSpacingType = 2;
        s.lacunarity = 0;
        s.overtoneAmplitudeType = 0;
        s.harmonicAmplitudeDelta = -1e9;
    });
    row("louder with every octave", [](auto &s) {
        s.overtoneNumberType = 1;
        s.overtoneSpacingType = 1;
        s.overtoneAmplitudeType = 0;
        s.harmonicAmplitudeDelta = 32;
    });
    row("step without an interval", [](auto &s) { s.fundamentalType = 1; });
    row("no interval to normalise", [](auto &s) {
        s.compressDynamicRange = true;
        s.magnitudeType = 0;
        s.normalizationInterval = 1e-9;
    });
    row("noise without end", [](auto &s) {
        auto &noise = s.noiseParams[Options::Pitch];
        noise.enabled = true;
        noise.amplitude = 1e300;
        noise.lacunarity = 0.5;
        noise.dbDelta = 1e9;
        noise.numOvertones = std::numeric_limits<int>::max();
    });
    row("wild modulation", [](auto &s) {
        for (const auto target : {Options::Pitch, Options::Volume, Options::PitchSineFrequency}) {
            s.sineWaveParams[target].enabled = true;
            s.sineWaveParams[target].frequency = 1e9;
            s.sineWaveParams[target].amplitude = 1e300;
        }
    });
    row("resonances that would grow", [](auto &s) {
        s.applyFormantFilter = true;
        s.defaultNode.filters = {{true, 1e300, -1e9}, {true, 0, 0}, {true, 500, std::nan("")}};
        s.nodes.resize(3);
        s.nodes[1].smoothness = 1e300;
        s.nodes[2].timeFraction = -7;
    });
    row("no length", [](auto &s) { s.duration = 0; });
}

void SoundGeneratorTest::hostileSettings()
{
    QFETCH(Setup, setup);
    // Rendering stops after about half a second, or the endless row would not finish. The limit
    // below is a full second, because the last block may run past the half.
    const std::vector<double> samples = render(settingsWith(setup), kRate / 2);
    QVERIFY(samples.size() <= std::size_t(kRate));
    // Any comparison with a NaN is false, so this also fails for NaN and infinity. A sound without
    // samples passes.
    QVERIFY(std::all_of(samples.begin(), samples.end(), [](double sample) { return std::abs(sample) < 1e10; }));
}

void SoundGeneratorTest::stopsWhenTold()
{
    // Ten minutes with thousands of partials: each question comes after a few milliseconds of work.
    const auto settings = settingsWith([](auto &s) {
        s.duration = 600;
        s.fundamentalFrom = s.fundamentalTo = 5;
        s.overtoneNumberType = 1;
        s.harmonicAmplitudeDelta = 0;
    });
    SoundGenerator generator(settings, kRate, 1);
    int questions = 0;
    // The fifth answer is no. The generator must then return an empty block and ask no further
    // question, which the count of exactly five proves.
    QVERIFY(generator.render([&questions] { return ++questions < 5; }).empty());
    QCOMPARE(questions, 5);
}

void SoundGeneratorTest::sampleFiles()
{
    const QTemporaryDir folder;
    // Neither "new" nor "samples" exists yet, so writing has to create both folders.
    const std::string path = folder.filePath("new/samples").toStdString();
    QVERIFY(writeSampleFiles(path, true));
    // The samples come back interleaved. A file with another number of channels gives an empty
    // vector, at which the checks of the size fail.
    const auto read = [&path](const char *name, int channels) {
        SF_INFO info{};
        SNDFILE *file = sf_open((path + name).c_str(), SFM_READ, &info);
        std::vector<double> samples(static_cast<std::size_t>(info.frames * info.channels));
        sf_readf_double(file, samples.data(), info.frames);
        sf_close(file);
        return info.channels == channels ? samples : std::vector<double>();
    };
    const std::vector<double> clicks = read("/04a_clickTrack10.flac", 1);
    QCOMPARE(clicks.size(), std::size_t(30 * kRate));
    // Clicks of two pitches come every 0.25 s, the first at 1244.5 Hz and the second at 830.6. A
    // window of 8 ms shows the pitch only roughly, hence the 15 Hz of tolerance.
    QVERIFY(std::abs(measureTone(clicks, kRate, 0.005, 1244.5, 0.008).hz - 1244.5) < 15);
    QVERIFY(std::abs(measureTone(clicks, kRate, 0.255, 830.6, 0.008).hz - 830.6) < 15);
    // Between two clicks there must be exact silence, and the last click at 29.75 s must still be
    // there.
    QVERIFY(peakOf(clicks, 0.012, 0.25) == 0 && peakOf(clicks, 29.75, 29.76) > 0.8);
    const std::vector<double> crossing = read("/05c_crossingFrequenciesMerged.flac", 2);
    QCOMPARE(crossing.size(), std::size_t(2 * 60 * kRate));
    std::vector<double> gliding;
    // Odd places hold the second channel. Its gliding tone passes 440 Hz at 29.13 s.
    for (std::size_t i = 1; i < crossing.size(); i += 2)
        gliding.push_back(crossing[i]);
    QVERIFY(std::abs(measureTone(gliding, kRate, 29.13, 440).hz - 440) < 0.1);

    // The user's protected copies stay; the installation replaces them.
    const QString clickFile = QString::fromStdString(path) + "/04a_clickTrack10.flac";
    // Puts a read-only file of one byte in place of the sample, so that its size tells whether it
    // was overwritten.
    QFile::remove(clickFile);
    QFile marked(clickFile);
    QVERIFY(marked.open(QIODevice::WriteOnly) && marked.write("x") == 1);
    marked.close();
    marked.setPermissions(QFile::ReadOwner);
    // With false the marked file stays at one byte. With true it is replaced in spite of its
    // read-only permission, and is again a sound of more than 1000 bytes.
    QVERIFY(writeSampleFiles(path, false));
    QCOMPARE(marked.size(), qint64(1));
    QVERIFY(writeSampleFiles(path, true));
    QVERIFY(QFileInfo(clickFile).size() > 1000);
    // No folder can be created under /proc, so this must be reported as a failure.
    QVERIFY(!writeSampleFiles("/proc/no such folder", true));
}

QTEST_GUILESS_MAIN(SoundGeneratorTest)
#include "SoundGeneratorTest.moc"
