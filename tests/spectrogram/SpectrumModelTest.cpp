/*
 * Checks the spectrum at a position: its levels, peak and pitch, the moving average over time, a
 * second source for comparison and the snapping to peaks. Fixture wires a source of two tones, an
 * analyzer and a pitch detector into one model, and its compute() goes through the steps of
 * computing, publishing and acquiring a result. Counting the frames read shows whether an average
 * is moved on or built anew. One test lets the update thread do the computing instead, and two
 * others check the pitch tracker and the peak finder on their own.
 */
#include "support/TestSignals.h"

#include "analysis/FrequencyAnalyzer.h"
#include "analysis/SpectrumPeakFinder.h"
#include "pitch/NsdfDetector.h"
#include "pitch/RangePitchTracker.h"
#include "spectrogram/AnalyzerDisplayMode.h"
#include "spectrogram/FreqViewModelSpectrum.h"
#include "spectrogram/FreqViewSpectrumUpdateThread.h"

#include <QTest>

namespace
{

constexpr int kRate = 44100;
constexpr int kWindow = 2048;

/// 440 Hz for a second, then 880 Hz.
std::vector<float> twoTones()
{
    std::vector<float> samples = TestSignals::sine(kRate, kRate, 440.0, 0.5);
    const std::vector<float> second = TestSignals::sine(kRate, kRate, 880.0, 0.25);
    samples.insert(samples.end(), second.begin(), second.end());
    return samples;
}

struct Fixture {
    explicit Fixture(bool normalize = false, double averagingSeconds = 0.3)
    {
        analyzer.init(4096, kWindow, 6, kRate, 0.0);
        // The detector keeps a pointer into the analyzer, and the model works on all three, so
        // they are declared in this order and destroyed in reverse.
        detector.setHarmonicScorer(&analyzer.spectrumLevelView(), kWindow);
        model.setup(&source, &analyzer, &detector, normalize, 60.0, averagingSeconds, 0.2);
        FreqViewLayout layout;
        layout.columnCount = layout.pixelCount = 500;
        layout.binCount = analyzer.binCount;
        layout.sampleRate = kRate;
        layout.scale.setSteps(500);
        model.setColumnLayout(layout);
    }
    // A result can be acquired only after it was published. The reference leads into the model, so
    // a test that compares two results copies the first before it computes again.
    FreqViewModelSpectrum::Result &compute(int endFrame, bool averaged)
    {
        model.compute(endFrame, source.getNumFrames(), averaged);
        model.publishResult();
        return model.acquireResult();
    }
    double peakFrequency(const FreqViewModelSpectrum::Result &result) const
    {
        return result.maximumIndex * analyzer.binWidth;
    }

    TestSignals::Source source{twoTones()};
    FrequencyAnalyzer analyzer;
    pitch::NsdfDetector detector{1024, kRate, 0.85};
    FreqViewModelSpectrum model;
};

struct Listener : FreqViewSpectrumUpdateThread::Owner {
    void onSpectrumUpdated() override { ++updates; }
    std::atomic<int> updates{0};
};

} // namespace

class SpectrumModelTest : public QObject
{
    Q_OBJECT

private slots:
    void computesSingleSpectrum();
    void normalizes();
    void movingAverageEqualsFreshOne();
    void averageCostsOnlyNewBlocks();
    void averagesNoPitchBetweenNotes();
    void keepsTheNoteInVibrato();
    void forgetsAverageAfterEdit();
    void comparesTwoSources();
    void threadServesLatestRequest();
    void tracksAveragePitch();
    void findsPeaks_data();
    void findsPeaks();
    void snapsToSpectralPeak();
};

void SpectrumModelTest::computesSingleSpectrum()
{
    Fixture fixture;
    const auto &result = fixture.compute(20000, false);
    QCOMPARE(result.range, FrameRange(20000 - kWindow, 20000));
    QVERIFY(std::abs(fixture.peakFrequency(result) - 440.0) < fixture.analyzer.binWidth);
    // An amplitude of 0.5 is 20 * log10(0.5), about -6 dB.
    QVERIFY(std::abs(result.maximum + 6.0f) < 0.6f);
    QVERIFY(std::abs(result.pitch - 440.0) < 0.5);
    QVERIFY(std::abs(result.peak - 0.5) < 0.001);
    // Beyond the end: the last window. A sound shorter than that has a pitch too. An empty file: nothing to draw.
    QVERIFY(std::abs(fixture.compute(1000000, false).pitch - 880.0) < 0.5);
    // Leaves 1536 samples of the first tone, less than one window.
    fixture.source.samples.resize(kWindow * 3 / 4);
    QVERIFY(std::abs(fixture.compute(1000, false).pitch - 440.0) < 0.5);
    fixture.source.samples.clear();
    const auto &empty = fixture.compute(20000, false);
    QCOMPARE(empty.maximum, empty.minimum);
    QCOMPARE(empty.pitch, 0.0);
}

void SpectrumModelTest::normalizes()
{
    Fixture fixture(true);
    QVERIFY(std::abs(fixture.compute(20000, false).maximum) < 1e-4f);
    QVERIFY(std::abs(fixture.compute(20000, true).maximum) < 1e-4f);
}

/// Blocks that leave the average must take out exactly what they brought in.
void SpectrumModelTest::movingAverageEqualsFreshOne()
{
    Fixture moving;
    // Runs on to 61500, where the average of 0.3 seconds, 13230 frames, lies behind the change of
    // tone at 44100. The louder 440 Hz blocks have come and gone by then, and any remainder of
    // them would show. Both positions below go back from there.
    for (int frame = 30000; frame < 62000; frame += 1500)
        moving.compute(frame, true);
    const std::vector<float> forward = moving.compute(60000, true).spectrum;
    const std::vector<float> backward = moving.compute(58000, true).spectrum;
    Fixture fresh;
    for (const auto &[end, spectrum] : {std::make_pair(60000, forward), std::make_pair(58000, backward)}) {
        // Without this the second comparison would move the first average instead of building one
        // from nothing.
        fresh.model.reset();
        const auto &expected = fresh.compute(end, true);
        for (std::size_t bin = 0; bin < spectrum.size(); ++bin)
            QVERIFY(std::abs(spectrum[bin] - expected.spectrum[bin]) < 0.1f);
    }
}

void SpectrumModelTest::averageCostsOnlyNewBlocks()
{
    Fixture fixture;
    fixture.compute(735 * 40, true);
    fixture.source.framesRead = 0;
    // Blocks are 44100 / 60 = 735 frames apart, so this moves the average on by one block. The
    // leaving block is read again to be taken out, which makes two windows. The division below
    // drops smaller reads.
    fixture.compute(735 * 41, true);
    QCOMPARE(fixture.source.framesRead / kWindow, 2); // one block leaves, one enters
    fixture.source.framesRead = 0;
    fixture.compute(735 * 41, true);
    QCOMPARE(fixture.source.framesRead.load(), 0);
}

void SpectrumModelTest::averagesNoPitchBetweenNotes()
{
    Fixture fixture;
    for (int frame = 20000; frame < fixture.source.getNumFrames(); frame += 735) {
        const double pitch = fixture.compute(frame, true).pitch;
        // Around the change the average holds blocks of both notes. Their mean, such as 660 Hz,
        // was never sung and must not appear.
        QVERIFY2(std::abs(pitch - 440.0) < 15.0 || std::abs(pitch - 880.0) < 15.0, qPrintable(QString::number(pitch)));
    }
}

/// An opera singer's, a semitone to either side: what is shown must not change its note with every turn.
void SpectrumModelTest::keepsTheNoteInVibrato()
{
    Fixture fixture(false, 0.2);
    // Swings by a twelfth of an octave to either side, five times a second. One turn lasts 0.2
    // seconds, just the averaging time given above, so the swings cancel out to 440 Hz.
    const auto curve = [](double seconds) {
        return 440.0 * std::exp2(std::sin(TestSignals::kTwoPi * 5.0 * seconds) / 12);
    };
    fixture.source.samples =
        TestSignals::harmonics(2 * kRate, kRate, curve, [](int n, double) { return n < 10 ? 0.2 / n : 0.0; });
    for (int frame = kRate / 2; frame < 2 * kRate; frame += 735) {
        const double cents = 1200 * std::log2(fixture.compute(frame, true).pitch / 440.0);
        QVERIFY2(std::abs(cents) < 15.0, qPrintable(QString::number(cents)));
    }
}

void SpectrumModelTest::forgetsAverageAfterEdit()
{
    Fixture fixture;
    fixture.compute(30000, true);
    std::fill(fixture.source.samples.begin(), fixture.source.samples.end(), 0.0f);
    // The samples were changed in place, which the model cannot notice. The next position is only
    // 100 frames on, less than a block, so without a reset the old blocks would remain in the
    // average.
    fixture.model.reset();
    const auto &result = fixture.compute(30100, true);
    QVERIFY(result.maximum < -300.0f);
    QCOMPARE(result.peak, 0.0);
}

void SpectrumModelTest::comparesTwoSources()
{
    Fixture fixture;
    TestSignals::Source other(TestSignals::sine(kRate, kRate, 3000.0));
    fixture.model.setSources(&fixture.source, &other);
    QVERIFY(!fixture.model.hasSecondResult());
    // Not const, because toColumns() and secondToColumns() write their columns into the result.
    auto &result = fixture.compute(20000, false);
    QVERIFY(fixture.model.hasSecondResult());
    const auto peak = std::max_element(result.secondSpectrum.begin(), result.secondSpectrum.end());
    QVERIFY(std::abs((peak - result.secondSpectrum.begin()) * fixture.analyzer.binWidth - 3000.0) < 10.0);
    result.toColumns(fixture.model.map());
    QVERIFY(result.secondToColumns(fixture.model.map()));
    QCOMPARE(result.columns.size(), result.secondColumns.size());
    // A new scale must reach columns that were made before.
    const std::vector<float> before = result.columns;
    LinLogConverter scale = fixture.model.layout().scale;
    scale.setRange(200.0, 1000.0, false);
    fixture.model.setFrequencyScale(scale);
    result.toColumns(fixture.model.map());
    QVERIFY(result.columns != before);
    fixture.model.setSources(&fixture.source, nullptr);
    QVERIFY(!fixture.compute(20000, false).secondToColumns(fixture.model.map()));
}

void SpectrumModelTest::threadServesLatestRequest()
{
    Fixture fixture;
    Listener listener;
    FreqViewSpectrumUpdateThread thread(&listener, &fixture.model);
    // Requests come faster than they can be served, so some may be passed over, but the last one,
    // 60000, must be computed.
    for (int frame = 5000; frame <= 60000; frame += 100)
        thread.requestUpdate(frame, fixture.source.getNumFrames(), false);
    QTRY_VERIFY(fixture.model.acquireResult().range.end == 60000);
    thread.stop();
    QVERIFY(!thread.isRunning());
    // Read after the stop, so that no earlier request can raise the count; only the new one, which
    // has to start the thread again, can.
    const int updates = listener.updates;
    thread.requestUpdate(10000, fixture.source.getNumFrames(), true);
    QTRY_VERIFY(listener.updates > updates);

    // A request that comes while the view has no size is no end of the thread.
    FreqViewLayout layout = fixture.model.layout();
    const FreqViewLayout shown = layout;
    layout.pixelCount = 0;
    fixture.model.setColumnLayout(layout);
    thread.requestUpdate(20000, fixture.source.getNumFrames(), false);
    thread.stop();
    fixture.model.setColumnLayout(shown);
    thread.requestUpdate(30000, fixture.source.getNumFrames(), false);
    QTRY_VERIFY(fixture.model.acquireResult().range.end == 30000);
}

void SpectrumModelTest::tracksAveragePitch()
{
    TestSignals::Source source(twoTones());
    pitch::NsdfDetector detector(1024, kRate, 0.85);
    RangePitchTracker tracker;
    // Blocks are 735 frames apart and the average spans 8820 frames, twelve of them. Frame 500 is
    // too early for a pitch, which gives 0. At 70000 the span begins at 61180, within the second
    // tone, so nothing of 440 Hz may be left.
    tracker.setup(&source, &detector, 735, 8820);
    tracker.update(500, 88200, true);
    QCOMPARE(tracker.result(), 0.0);
    tracker.update(735 * 40, 88200, true);
    QVERIFY(std::abs(tracker.result() - 440.0) < 0.5);
    source.framesRead = 0;
    tracker.update(735 * 41, 88200, true);
    QCOMPARE(source.framesRead / 1024, 2);
    tracker.update(70000, 88200, true);
    QVERIFY(std::abs(tracker.result() - 880.0) < 0.5);
}

// From the given bin the search climbs to a peak. A flat top counts as its first bin, here 2 for a
// start at 3. In a valley the stronger side wins, 60 over 30. Small bumps are passed over: in the
// ripple row bin 1 rises by only 3, so the search goes on to the 30 in bin 5.
void SpectrumModelTest::findsPeaks_data()
{
    QTest::addColumn<std::vector<float>>("levels");
    QTest::addColumn<int>("bin");
    QTest::addColumn<int>("peak");
    QTest::newRow("on a peak") << std::vector<float>{0, 10, 50, 10, 0, 0, 0, 0} << 2 << 2;
    QTest::newRow("flat top") << std::vector<float>{0, 10, 50, 50, 50, 10, 0, 0} << 3 << 2;
    QTest::newRow("valley, stronger side") << std::vector<float>{0, 30, 10, 0, 10, 60, 10, 0} << 3 << 5;
    QTest::newRow("plateau beside a higher bin") << std::vector<float>{0, 10, 20, 20, 40, 10, 0, 0} << 2 << 4;
    QTest::newRow("first bin") << std::vector<float>{0, 10, 30, 10, 0, 0, 0, 0} << 0 << 2;
    QTest::newRow("ripple of noise") << std::vector<float>{0, 3, 0, 3, 0, 30, 0, 3} << 1 << 5;
    QTest::newRow("too weak to be seen") << std::vector<float>{-99, -70, -99, -99, -99, 0, -99, -99} << 1 << 5;
    QTest::newRow("not finite") << std::vector<float>{0, 1, NAN, 1, 0, 0, 0, 0} << 2 << -1;
}

void SpectrumModelTest::findsPeaks()
{
    QFETCH(std::vector<float>, levels);
    QFETCH(int, bin);
    QFETCH(int, peak);
    FFTPointsBase bins;
    bins.setup(16, 1600.0);
    const SpectrumPeakFinder finder(bins, levels.data(), nullptr, -60.0);
    // Must still be -1 after a search without success, as the row with a NAN expects.
    int found = -1;
    double frequency = 0.0;
    QCOMPARE(finder.nearestPeak(bin, found, frequency), peak >= 0);
    QCOMPARE(found, peak);
}

/// A low voice, whose notes lie closer together than the bins.
void SpectrumModelTest::snapsToSpectralPeak()
{
    Fixture fixture;
    fixture.analyzer.init(8192, 3680, 6, kRate, 0.0);
    fixture.model.setup(&fixture.source, &fixture.analyzer, nullptr, false, 60.0, 0.2, 0.2);
    FreqViewLayout layout = fixture.model.layout();
    // The new init() changes the number of bins, and the layout has to follow before anything is
    // computed.
    layout.binCount = fixture.analyzer.binCount;
    fixture.model.setColumnLayout(layout);
    fixture.source.samples = TestSignals::harmonics(
        kRate, kRate, [](double) { return 110.0; }, [](int n, double) { return 0.2 / n; });
    const AnalyzerDisplayMode &mode = AnalyzerDisplayModes::getDisplayMode(1);
    constexpr double kLowest = -80.0;
    QCOMPARE(mode.findPeak(&fixture.model, 0, 125.0, kLowest), 125.0); // nothing computed yet
    fixture.compute(20000, false);
    for (double hz = 70.0; hz < 1500.0; hz += 3.0) {
        const double snapped = mode.findPeak(&fixture.model, 0, hz, kLowest);
        const double harmonic = std::round(snapped / 110.0) * 110.0;
        // One cent at 110 Hz is about 0.06 Hz, far finer than a bin, so the peak has to be placed
        // between the bins.
        QVERIFY2(std::abs(1200 * std::log2(snapped / harmonic)) < 1.0, qPrintable(QString::number(snapped)));
        QVERIFY(std::abs(snapped - hz) < 70.0);
    }
    const double snapped = mode.findPeak(&fixture.model, 0, 450.0, kLowest);

    // The readout must find the same peak as findPeak(). For 450 Hz that is the fourth harmonic,
    // 440, since the next one is at 550.
    PeakReadoutRequest request;
    request.frequency = 450.0;
    request.spectrum = &fixture.model;
    request.scale = &fixture.model.layout().scale;
    mode.updatePeakReadout(request);
    QVERIFY(request.readoutShown && request.hasFoundPoint);
    QCOMPARE(request.foundFrequency, snapped);
    QVERIFY(mode.refinePeakReadout(request));
}

// QTRY_VERIFY processes events while it waits for the thread, which takes an application object,
// though no windows.
QTEST_GUILESS_MAIN(SpectrumModelTest)
#include "SpectrumModelTest.moc"
