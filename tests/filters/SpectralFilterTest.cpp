/*
 * Checks the gains that a SpectralFilter derives from a list of bands, both by sending tones
 * through it and by reading single bins. The list is tested by itself as well: where new bands are
 * placed, how they are saved and loaded, and what happens to the selection. A filter gets its
 * bands through setFilters before it processes sound, and the tests call it again after they
 * change the list.
 */
#include "filters/SpectralFilter.h"
#include "filters/FrequencyFilterData.h"
#include "notes/LinLogConverter.h"

#include <QTest>

#include <cmath>

namespace
{

constexpr int kRate = 44100;
constexpr int kBlock = 4096;

// The amplitude is 0.5, so a band that passes the tone gives a peak of 0.5 and one that stops it
// gives 0, the two values in the table.
std::vector<float> tone(double hz, int frames)
{
    std::vector<float> samples;
    for (int i = 0; i < frames; ++i)
        samples.push_back(static_cast<float>(0.5 * std::sin(2 * M_PI * hz * i / kRate)));
    return samples;
}

/// Largest value in the part that is finished and lies in two windows.
float level(SpectralFilter &filter, const std::vector<float> &in)
{
    std::vector<float> out(in.size());
    filter.process(in.data(), out.data(), static_cast<int>(in.size()));
    float peak = 0;
    // Leaves out a block at each end, so 10 blocks give 8 to measure. Adding to i rather than
    // subtracting from the size keeps the unsigned value from wrapping when the input is short.
    for (std::size_t i = kBlock; i + kBlock < out.size(); ++i)
        peak = std::max(peak, std::abs(out[i]));
    return peak;
}

} // namespace

class SpectralFilterTest : public QObject
{
    Q_OBJECT

private slots:
    void keepsOrMutesBands_data();
    void keepsOrMutesBands();
    void passesUnchangedWithoutBands();
    void placesNewBands();
    void keepsBandsInFiles();
    void selectionFollowsTheList();
};

void SpectralFilterTest::keepsOrMutesBands_data()
{
    QTest::addColumn<bool>("inclusive");
    QTest::addColumn<double>("hz");
    QTest::addColumn<float>("expected");
    QTest::newRow("kept") << true << 1500.0 << 0.5f;
    QTest::newRow("not kept") << true << 3000.0 << 0.0f;
    QTest::newRow("muted") << false << 1500.0 << 0.0f;
    QTest::newRow("not muted") << false << 3000.0 << 0.5f;
}

void SpectralFilterTest::keepsOrMutesBands()
{
    QFETCH(bool, inclusive);
    QFETCH(double, hz);
    QFETCH(float, expected);
    FrequencyFilterData data;
    // The first band has its limits in reverse order and must work all the same. The second is
    // switched off below and must not count.
    data.filters = {{2000, 1000, 1}, {5000, 6000, 1}};
    data.filters[1].enabled = false;
    data.setInclusive(inclusive);
    SpectralFilter filter(kRate, kBlock);
    filter.setFilters(data);
    QVERIFY(std::abs(level(filter, tone(hz, 10 * kBlock)) - expected) < 0.005f);

    // A bin is 44100 / 4096 = 10.77 Hz wide: 1000 Hz is at 92.9 and 2000 Hz at 185.8, which round
    // to 93 and 186.
    QCOMPARE(filter.nearestBin(1000), 93);
    QCOMPARE(filter.nearestBin(2000), 186);
    QCOMPARE(filter.gain(92), inclusive ? 0.0f : 1.0f);
    QCOMPARE(filter.gain(93), inclusive ? 1.0f : 0.0f);
    // The bin of the upper edge passes in both modes: it is kept with the band but not muted with
    // it.
    QCOMPARE(filter.gain(186), 1.0f);
}

void SpectralFilterTest::passesUnchangedWithoutBands()
{
    const std::vector<float> in = tone(440, 5 * kBlock);
    std::vector<float> out(in.size());
    SpectralFilter filter(kRate, kBlock);
    filter.setFilters({});
    filter.process(in.data(), out.data(), static_cast<int>(in.size()));
    // Input and output are compared at the same index, so the filter may not delay the sound.
    for (std::size_t i = kBlock / 2; i < in.size() - kBlock; ++i)
        QVERIFY2(std::abs(out[i] - in[i]) < 1e-3f, qPrintable(QString::number(i)));

    FrequencyFilterData overlapping;
    // Both bands cover 1500 Hz. The gain there is 2, so strengths are not multiplied, which would
    // give 1.
    overlapping.filters = {{100, 2000, 0.5f}, {1000, 3000, 2}};
    filter.setFilters(overlapping);
    QCOMPARE(filter.gain(filter.nearestBin(500)), 0.5f);
    QCOMPARE(filter.gain(filter.nearestBin(1500)), 2.0f);
    // As a curve the gain is near zero at 100 Hz, the lowest edge, and reaches 2 at 2000 Hz, the
    // middle of the second band.
    overlapping.useCurve = true;
    filter.setFilters(overlapping);
    QVERIFY(filter.gain(filter.nearestBin(100)) < 1e-6f);
    QVERIFY(std::abs(filter.gain(filter.nearestBin(2000)) - 2.0f) < 0.01f);
}

void SpectralFilterTest::placesNewBands()
{
    LinLogConverter scale;
    scale.setRange(50, 5000, false);
    scale.setSteps(300);
    FrequencyFilterData data;
    data.addFilterAt(scale, 500);
    // 500 Hz is half way between 50 and 5000 on a logarithmic axis, at step 150 of 300. The new
    // band reaches 20 steps to each side.
    QVERIFY(std::abs(scale.valueToStep(data.filters[0].lowerFrequency) - 130) < 0.01);
    QVERIFY(std::abs(scale.valueToStep(data.filters[0].upperFrequency) - 170) < 0.01);
    data.addFilterAt(scale, 9000); // outside: above the last band
    // Step 190 is 20 above the upper edge of the first band at 170.
    QVERIFY(std::abs(scale.valueToStep(data.filters[1].lowerFrequency) - 190) < 0.01);
    data.filters[0].set(990, 1010, 1);
    // Centring also widens this band from 20 Hz to 100 Hz.
    data.filters[0].centreAt(1000);
    QCOMPARE(data.filters[0].orderedRange(), std::make_pair(950.0f, 1050.0f));
}

void SpectralFilterTest::keepsBandsInFiles()
{
    FrequencyFilterData data;
    // Two bands start at 100 Hz, and the one that was first must still be first after loading.
    data.filters = {{100, 900, 0.5f}, {100, 300, 1}, {2000, 3000, 2}};
    data.filters[1].enabled = false;
    data.inclusive = false;
    data.useCurve = true;
    std::string text;
    data.saveToString(text);
    FrequencyFilterData loaded;
    loaded.loadFromString(text.c_str());
    QCOMPARE(loaded.filters.size(), std::size_t(3));
    QCOMPARE(loaded.filters[0].strength, 0.5f);
    QVERIFY(!loaded.filters[1].enabled && loaded.useCurve && !loaded.inclusive && loaded.active);
    std::string again;
    loaded.saveToString(again);
    // Saving again compares every stored value at once, also those not checked above.
    QCOMPARE(again, text);

    loaded.loadFromString("<FrequencyFilter><Filter lowerFrequency='3000' upperFrequency='1000'/>"
                          "<Filter lowerFrequency='nan' upperFrequency='inf'/></FrequencyFilter>");
    // Limits that are not finite are read as 0, which sorts this band to the front. The other one
    // has its limits put in order and follows.
    QCOMPARE(loaded.filters[0].upperFrequency, 0.0f);
    QCOMPARE(loaded.filters[1].lowerFrequency, 1000.0f);
}

void SpectralFilterTest::selectionFollowsTheList()
{
    FrequencyFilterData data;
    data.filters = {{100, 200, 1}, {300, 400, 1}, {500, 600, 1}};
    data.setSelection(2, 6, true);
    // The selected band moves from index 2 to 1, and the selection must move with it.
    data.erase(0);
    QCOMPARE(data.selectedFilter()->lowerFrequency, 500.0f);
    const FrequencyFilterData copy = data;
    // A copy takes the bands but not the selection.
    QCOMPARE(copy.selectedIndex(), -1);
    data.removeSelected();
    QCOMPARE(data.selectedFilter(), nullptr);
    QCOMPARE(data.filters.size(), std::size_t(1));
}

QTEST_GUILESS_MAIN(SpectralFilterTest)
#include "SpectralFilterTest.moc"
