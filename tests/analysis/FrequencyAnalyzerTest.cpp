#include "support/TestSignals.h"

#include "analysis/FrequencyAnalyzer.h"
#include "signal/BinColumnMap.h"

#include <QTest>

#include <cfloat>

namespace
{
constexpr int kRate = 44100;
constexpr int kWindows = 7;
} // namespace

class FrequencyAnalyzerTest : public QObject
{
    Q_OBJECT

private slots:
    void fullScaleToneReadsZeroDb_data();
    void fullScaleToneReadsZeroDb();
    void padsShortBuffers();
    void roundsSizeDown();
    void silenceStaysFinite();
    void colourValuesSpanTheRange();
    void findsNearestBin();
    void logarithmicMapMixesSparseAndDense_data();
    void logarithmicMapMixesSparseAndDense();
    void linearMapTakesMaximumPerPixel();
    void extrapolatesToTheEdges();
};

void FrequencyAnalyzerTest::fullScaleToneReadsZeroDb_data()
{
    QTest::addColumn<int>("points");
    QTest::addColumn<int>("window");
    for (int points = 16; points <= 8192; points *= 2) {
        for (int window = 0; window < kWindows; ++window)
            QTest::addRow("%d points, window %d", points, window) << points << window;
    }
}

/// A tone in the middle of a bin reads 0 dB; calibration tones lie off the middle by less than half a bin.
void FrequencyAnalyzerTest::fullScaleToneReadsZeroDb()
{
    QFETCH(int, points);
    QFETCH(int, window);
    FrequencyAnalyzer analyzer;
    analyzer.init(points, points, window, kRate, 0.0);
    const int bin = points / 8;
    const std::vector<float> samples = TestSignals::sine(points, kRate, bin * analyzer.binWidth);
    std::vector<float> levels(static_cast<std::size_t>(analyzer.binCount));
    analyzer.computeDbSpectrum(samples.data(), levels.data());
    const auto peak = std::max_element(levels.begin(), levels.end());
    if (points >= 64)
        QCOMPARE(static_cast<int>(peak - levels.begin()), bin);
    // Of the few bins of a small transform, none need lie near a test tone; a rectangle loses most between bins.
    const double tolerance = points >= 256 ? 0.6 : 2.5;
    QVERIFY2(std::abs(*peak) < tolerance, qPrintable(QString("%1 dB").arg(*peak)));
}

void FrequencyAnalyzerTest::padsShortBuffers()
{
    FrequencyAnalyzer analyzer;
    analyzer.init(8192, 3680, 6, kRate, 0.0);
    QCOMPARE(analyzer.windowLength(), 3680);
    // The samples behind the window must not count.
    std::vector<float> samples = TestSignals::sine(8192, kRate, 1000.0);
    std::fill(samples.begin() + 3680, samples.end(), 1.0f);
    std::vector<float> levels(4096);
    analyzer.computeDbSpectrum(samples.data(), levels.data());
    const auto peak = std::max_element(levels.begin(), levels.end());
    QCOMPARE(static_cast<int>(peak - levels.begin()), 186); // 1000 Hz / 5.383 Hz
    QVERIFY(std::abs(*peak) < 0.1);
    QVERIFY(levels[0] < -90.0f);
}

void FrequencyAnalyzerTest::roundsSizeDown()
{
    FrequencyAnalyzer analyzer;
    analyzer.init(1000, 2000, 2, kRate, 0.0);
    QCOMPARE(analyzer.points(), 512);
    QCOMPARE(analyzer.windowLength(), 512);
    analyzer.init(3, 2000, 2, kRate, 0.0);
    QCOMPARE(analyzer.points(), 16);
    analyzer.init(16, 16, 2, 192000, 0.0); // no bin where the test tones lie
    QVERIFY(std::isfinite(analyzer.calibrationDb()));
}

void FrequencyAnalyzerTest::silenceStaysFinite()
{
    FrequencyAnalyzer analyzer;
    analyzer.init(1024, 1024, 6, kRate, 0.0);
    const std::vector<float> silence(1024, 0.0f);
    std::vector<float> values(512);
    analyzer.computeDbSpectrum(silence.data(), values.data());
    QVERIFY(std::abs(values[100] - (-379.3 + analyzer.calibrationDb())) < 0.1);
    analyzer.computePowerSpectrum(silence.data(), values.data());
    QCOMPARE(values[100], FLT_MIN);
}

void FrequencyAnalyzerTest::colourValuesSpanTheRange()
{
    FrequencyAnalyzer analyzer;
    analyzer.init(4096, 4096, 6, kRate, 0.0);
    analyzer.setColorMapRange(-20.0, 60.0);
    LinLogConverter scale;
    scale.setSteps(400);
    BinColumnMap map;
    map.build(400, analyzer.binCount, kRate, false, scale);
    std::vector<float> colours(static_cast<std::size_t>(map.sampleCount()));
    std::vector<float> levels(colours.size());
    const std::vector<float> tone = TestSignals::sine(4096, kRate, 93 * analyzer.binWidth, 0.1); // -20 dB
    analyzer.computeColumn(tone.data(), colours.data(), map);
    analyzer.computeDbColumn(tone.data(), levels.data(), map);
    QVERIFY(std::abs(*std::max_element(colours.begin(), colours.end()) - 1.0f) < 0.01f);
    for (std::size_t i = 0; i < colours.size(); ++i)
        QVERIFY(std::abs(colours[i] - (levels[i] + 20.0f + 60.0f) / 60.0f) < 1e-3f);
}

void FrequencyAnalyzerTest::findsNearestBin()
{
    FFTPointsBase bins;
    bins.setup(1000, 1000.0);
    QCOMPARE(bins.nearestBin(10.4), 10);
    QCOMPARE(bins.nearestBin(10.5), 11);
    QCOMPARE(bins.nearestBin(-5.0), 0);
    QCOMPARE(bins.nearestBin(1e9), 499);
}

void FrequencyAnalyzerTest::logarithmicMapMixesSparseAndDense_data()
{
    QTest::addColumn<int>("bins");
    QTest::addColumn<double>("lowest");
    QTest::addColumn<double>("highest");
    for (int bins = 8; bins <= 4096; bins *= 4) {
        QTest::addRow("%d bins, piano", bins) << bins << 27.5 << 4186.0;
        QTest::addRow("%d bins, beyond the spectrum", bins) << bins << 16.0 << 30000.0;
        QTest::addRow("%d bins, one octave", bins) << bins << 220.0 << 440.0;
    }
}

/// Whatever the size: samples ascend along the axis, reach both ends as far as there are bins, and show each bin of
/// the axis where it belongs.
void FrequencyAnalyzerTest::logarithmicMapMixesSparseAndDense()
{
    QFETCH(int, bins);
    QFETCH(double, lowest);
    QFETCH(double, highest);
    constexpr int kPixels = 600;
    LinLogConverter scale;
    scale.setSteps(kPixels);
    scale.setRange(lowest, highest, false);
    BinColumnMap map;
    map.build(kPixels, bins, kRate, false, scale);

    QVERIFY(map.sampleCount() > 0);
    QVERIFY(std::is_sorted(map.samplePositions.begin(), map.samplePositions.end()));
    QVERIFY(map.samplePositions.front() <= 0.5f);
    const double spectrumEnd = scale.valueToStep((bins - 1.0) * kRate / (2 * bins));
    QVERIFY(map.samplePositions.back() >= std::min<double>(kPixels - 1, spectrumEnd) - 1.5);

    std::vector<float> spectrum(static_cast<std::size_t>(bins));
    std::vector<float> samples(static_cast<std::size_t>(map.sampleCount()));
    for (int bin = map.firstBin; bin < map.lastBin; bin += std::max(1, bins / 50)) {
        std::fill(spectrum.begin(), spectrum.end(), 0.0f);
        spectrum[bin] = 1.0f;
        QCOMPARE(map.resample(spectrum.data(), samples.data()), map.sampleCount());
        const auto found = std::max_element(samples.begin(), samples.end());
        QCOMPARE(*found, 1.0f);
        QVERIFY(std::abs(map.samplePositions[found - samples.begin()] - map.binPosition[bin]) <= 0.51f);
    }
}

void FrequencyAnalyzerTest::linearMapTakesMaximumPerPixel()
{
    LinLogConverter scale;
    scale.setScaleMode(LinLogConverter::Linear, false);
    scale.setSteps(100);
    scale.setRange(0.0, 1000.0, false);
    BinColumnMap map;
    map.build(100, 4000, 8000, true, scale); // 1 Hz per bin, 10 bins per pixel
    QCOMPARE(map.binPixel[500], 50);         // 100 - 50
    std::vector<float> spectrum(4000, 0.0f);
    spectrum[501] = 3.0f;
    spectrum[503] = 5.0f;
    std::vector<float> samples(static_cast<std::size_t>(map.sampleCount()));
    map.resample(spectrum.data(), samples.data());
    QVERIFY(map.denseStartIndex >= 0);
    const auto found = std::max_element(samples.begin(), samples.end());
    QCOMPARE(*found, 5.0f);
    QCOMPARE(map.samplePositions[found - samples.begin()], 50.0f);
}

void FrequencyAnalyzerTest::extrapolatesToTheEdges()
{
    BinColumnMap map;
    map.pixelCount = 10;
    map.samplePositions = {-2.0f, 2.0f, 8.0f, 12.0f};
    float values[] = {0.0f, 4.0f, 4.0f, 8.0f};
    map.extrapolateEdges(values);
    QCOMPARE(values[0], 2.0f);
    QCOMPARE(values[3], 6.0f);
}

QTEST_APPLESS_MAIN(FrequencyAnalyzerTest)
#include "FrequencyAnalyzerTest.moc"
