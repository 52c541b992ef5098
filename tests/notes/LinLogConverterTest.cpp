/*
 * Checks the scale that maps a range of values, usually frequencies, onto pixels or steps and
 * back, linearly or by logarithm. Most tests start from the default scale of 16 to 4186 Hz over
 * 100 steps, change a setting, and compare the resulting mapping or bounds. The requested bounds
 * stay readable as requiredMin and requiredMax, while the mapping may use a range widened to whole
 * piano keys. Scrolling and zooming replace the requested bounds.
 */
#include "notes/LinLogConverter.h"

#include "texts/StringTableQt.h"

#include <QtTest>

#include <limits>

class LinLogConverterTest : public QObject
{
    Q_OBJECT

private slots:
    void mapsFrequenciesToPixels_data();
    void mapsFrequenciesToPixels();
    void mapsStepsBackToValues();
    void widensRangeToPianoKeys();
    void sanitisesBounds();
    void mapsLinearly();
    void scrolls_data();
    void scrolls();
    void zooms_data();
    void zooms();
    void keepsValueUnderThePointer();
    void keepsOwnSteps();
    void survivesStorage();
    void describesItself();
};

// The tolerance is relative, so an expected value of 0 would demand an exact match. Both arguments
// are evaluated more than once; pass nothing with side effects.
#define COMPARE_CLOSE(actual, expected)                                                                                \
    QVERIFY2(std::abs((actual) - (expected)) <= 1e-5 * std::abs(expected),                                             \
             qPrintable(QString("%1 instead of %2").arg(actual, 0, 'g', 10).arg(expected, 0, 'g', 10)))

void LinLogConverterTest::mapsFrequenciesToPixels_data()
{
    QTest::addColumn<int>("steps");
    QTest::addColumn<bool>("inverted");
    QTest::addColumn<double>("frequency");
    QTest::addColumn<int>("pixel");
    const auto row = [](int steps, bool inverted, double frequency, int pixel) {
        QTest::addRow("%g Hz, %i steps%s", frequency, steps, inverted ? ", inverted" : "")
            << steps << inverted << frequency << pixel;
    };
    row(100, false, 16.0, 0);
    // ln(440 / 16) / ln(4186 / 16) is 0.595, so 440 Hz falls on pixel 60 of 100, on 238 of 400,
    // and on 100 - 60 = 40 when inverted.
    row(100, false, 440.0, 60);
    row(100, false, 1000.0, 74);
    row(100, false, 4186.0, 100);
    // Values above the range are not held at the end but run on past the last pixel.
    row(100, false, 8000.0, 112);
    // Zero has no logarithm and must still give a usable pixel.
    row(100, false, 0.0, 0);
    row(100, true, 16.0, 100);
    row(100, true, 440.0, 40);
    row(100, true, 4186.0, 0);
    row(400, false, 440.0, 238);
    // A step count below 1 acts as 1, so the upper bound lands on pixel 1.
    row(-5, false, 4186.0, 1);
}

void LinLogConverterTest::mapsFrequenciesToPixels()
{
    QFETCH(int, steps);
    QFETCH(bool, inverted);
    QFETCH(double, frequency);
    LinLogConverter scale;
    // Rows with 100 steps skip the setter and so check the default as well.
    if (steps != 100)
        scale.setSteps(steps);
    scale.inverted = inverted;
    QTEST(scale.valueToPixel(frequency), "pixel");
}

void LinLogConverterTest::mapsStepsBackToValues()
{
    LinLogConverter scale;
    scale.setOutputRange(20.0, 520.0);
    for (int mode : {0, 1}) {
        scale.setScaleMode(mode, true);
        COMPARE_CLOSE(scale.stepToValue(scale.valueToStep(440.0)), 440.0);
        COMPARE_CLOSE(scale.stepToValue(20.0), 15.951779);
        // The upper edge is 15.951779 * 2^(228/28), and both edges are the same in either mode:
        // the widening to keys does not depend on how values are spread between them.
        COMPARE_CLOSE(scale.stepToValue(520.0), 4508.7211);
    }
    QVERIFY(scale.adjustPianoKeys);
}

void LinLogConverterTest::widensRangeToPianoKeys()
{
    LinLogConverter scale;
    scale.setRange(16.0, 4186.0, true);
    QCOMPARE(scale.requiredMin, 16.0);
    QCOMPARE(scale.requiredMax, 4186.0);
    // Counted in octaves of 28 units: eight octaves and the four units of the top key. The wider
    // range moves 440 Hz from pixel 60 to 59, though the requested bounds stay as they were.
    COMPARE_CLOSE(scale.scaledMax, 228.0 / 28.0);
    QCOMPARE(scale.valueToPixel(440.0), 59);
    QCOMPARE(scale.valueToPixel(4186.0), 99);

    // An empty range grows to the width of one key, two units of 1/28 octave to either side: 440 *
    // 2^(-2/28) is 418.74587.
    scale.setRange(440.0, 440.0, true);
    COMPARE_CLOSE(scale.stepToValue(0), 418.74587);
    COMPARE_CLOSE(scale.stepToValue(100), 462.33292);
}

void LinLogConverterTest::sanitisesBounds()
{
    LinLogConverter scale;
    scale.setRange(std::numeric_limits<double>::quiet_NaN(), 100.0, false);
    QCOMPARE(scale.requiredMin, 1.0);
    QCOMPARE(scale.requiredMax, 100.0);
    scale.setRange(1000.0, 100.0, false);
    QCOMPARE(scale.requiredMin, 100.0);
    scale.setRange(5.0, 5.0, true);
    // Equal bounds leave no span to divide by; without the widening this would not be finite.
    QVERIFY(std::isfinite(scale.valueToStep(5.0)));

    // With ordering off a falling range is kept: 300 Hz lies at ln(0.3) / ln(0.1) = 0.52 of the
    // way from 1000 down to 100. Setting the steps again must not turn it round.
    scale.orderBounds = false;
    scale.setRange(1000.0, 100.0, false);
    QCOMPARE(scale.valueToPixel(1000.0), 0);
    QCOMPARE(scale.valueToPixel(300.0), 52);
    scale.setSteps(100);
    QCOMPARE(scale.valueToPixel(300.0), 52);
}

void LinLogConverterTest::mapsLinearly()
{
    LinLogConverter scale;
    scale.setScaleMode(LinLogConverter::Linear, false);
    scale.setRange(0.0, 1000.0, false);
    // A linear scale may begin at 0: 5 of 1000 is half a pixel and rounds up to 1.
    QCOMPARE(scale.valueToPixel(5.0), 1);
    QCOMPARE(scale.valueToPixel(15.0), 2);
    QCOMPARE(scale.valueToPixel(250.0), 25);
    // Even a scroll by nothing applies the lower limit of 1, and the range moves as a whole to
    // keep its span of 1000.
    scale.scrollBy(0.0);
    COMPARE_CLOSE(scale.requiredMin, 1.0);
    COMPARE_CLOSE(scale.requiredMax, 1001.0);
}

void LinLogConverterTest::scrolls_data()
{
    QTest::addColumn<double>("delta");
    QTest::addColumn<double>("low");
    QTest::addColumn<double>("high");
    // A positive delta lowers both bounds. Ten of 100 steps are a factor of 261.625^0.1 = 1.745,
    // and 16 / 1.745 is 9.17.
    QTest::newRow("up") << 10.0 << 9.16964 << 2399.006;
    QTest::newRow("down") << -10.0 << 27.9182 << 7304.107;
    // 60 steps would take the lower bound to about 0.57. It stops at 1, and the upper bound keeps
    // the ratio of 261.625.
    QTest::newRow("to the lower limit") << 60.0 << 1.0 << 261.625;
}

void LinLogConverterTest::scrolls()
{
    QFETCH(double, delta);
    QFETCH(double, low);
    QFETCH(double, high);
    LinLogConverter scale;
    QVERIFY(scale.scrollBy(delta));
    COMPARE_CLOSE(scale.requiredMin, low);
    COMPARE_CLOSE(scale.requiredMax, high);
}

void LinLogConverterTest::zooms_data()
{
    QTest::addColumn<int>("pixel");
    QTest::addColumn<double>("factor");
    QTest::addColumn<double>("low");
    QTest::addColumn<double>("high");
    QTest::newRow("in, centre") << 50 << 1.1 << 20.6070 << 3250.160;
    QTest::newRow("in, lower end") << 0 << 1.1 << 16.0 << 2523.540;
    QTest::newRow("out") << 50 << 1 / 1.1 << 12.1126 << 5529.466;
    // The default range spans about 9638 cents. A factor of 20 leaves 482, which is allowed; 40
    // would leave 241, so the zoom is refused.
    QTest::newRow("far in") << 50 << 20.0 << 225.174 << 297.442;
    // The zeros are no bounds: they tell the test to expect a refusal and an untouched range.
    QTest::newRow("refused below 300 cents") << 50 << 40.0 << 0.0 << 0.0;
}

void LinLogConverterTest::zooms()
{
    QFETCH(int, pixel);
    QFETCH(double, factor);
    QFETCH(double, low);
    QFETCH(double, high);
    LinLogConverter scale;
    const bool done = scale.zoomAt(pixel, factor, 0.0, true);
    QCOMPARE(done, low > 0.0);
    COMPARE_CLOSE(scale.requiredMin, done ? low : 16.0);
    COMPARE_CLOSE(scale.requiredMax, done ? high : 4186.0);
}

void LinLogConverterTest::keepsValueUnderThePointer()
{
    LinLogConverter scale;
    QVERIFY(scale.zoomAt(30, 2.0, 100.0, true));
    COMPARE_CLOSE(scale.requiredMin, 36.8784);
    COMPARE_CLOSE(scale.requiredMax, 596.501);
    // In the new range 100 Hz would fall on pixel 36. Moving the centre from 50 to 44 shifts it by
    // 6, back to the pointer at 30.
    QCOMPARE(scale.outputCentre, 44.0);
    QCOMPARE(scale.valueToPixel(100.0), 30);
    // The shift must not add up with each later step.
    for (int i = 0; i < 5; ++i)
        scale.scrollBy(0.0);
    QCOMPARE(scale.valueToPixel(100.0), 30);
}

void LinLogConverterTest::keepsOwnSteps()
{
    LinLogConverter source;
    source.setSteps(1000);
    source.setRange(100.0, 200.0, false);
    LinLogConverter scale;
    scale.inverted = true;
    // Takes over the range but neither the 1000 steps nor the direction: 100 Hz would otherwise
    // not land on pixel 100.
    scale.assignKeepingSteps(source);
    QCOMPARE(scale.valueToPixel(100.0), 100);
    QCOMPARE(scale.valueToPixel(200.0), 0);
}

void LinLogConverterTest::survivesStorage()
{
    LinLogConverter saved;
    saved.setScaleMode(LinLogConverter::Linear, false);
    saved.setRange(20.5, 900.0, true);
    std::string text;
    saved.saveToString(text);
    LinLogConverter loaded;
    QVERIFY(loaded.loadFromString(text.c_str()));
    QCOMPARE(loaded.scaleMode, 0);
    QCOMPARE(loaded.requiredMin, 20.5);
    QVERIFY(loaded.adjustPianoKeys);
    // Equal pixels show that the mapping was worked out anew after loading, beyond the bare
    // settings being restored.
    QCOMPARE(loaded.valueToPixel(440.0), saved.valueToPixel(440.0));
}

void LinLogConverterTest::describesItself()
{
    const StringTableQt texts;
    QCOMPARE(LinLogConverter().description(), std::string("C0-C8 / 16-4186 Hz; log"));
}

QTEST_APPLESS_MAIN(LinLogConverterTest)
#include "LinLogConverterTest.moc"
