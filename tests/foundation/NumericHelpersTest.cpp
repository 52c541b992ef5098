/*
 * Checks small numeric functions and classes against values that can be worked out by hand:
 * curves, mappings, dates, polynomials, segments, colours and screen scaling. Segments and colours
 * are driven by tables, whose _data function fills the rows before the function of the same name
 * runs once for each. The tests share no state, so their order does not matter.
 */
#include "foundation/NumericHelpers.h"

#include "colours/PitchColors.h"
#include "ranges/LinearMapping.h"
#include "signal/CubicBezierCurve.h"
#include "system/CDPI.h"

#include <QtTest>

#include <cmath>

class NumericHelpersTest : public QObject
{
    Q_OBJECT

private slots:
    void easesBetweenEnds();
    void mapsLinearly();
    void comparesDates();
    void multipliesRootsOut();
    void intersectsSegments_data();
    void intersectsSegments();
    void colorsOfPitches_data();
    void colorsOfPitches();
    void octavesShareTheirColor();
    void scalesWithTheScreen();
};

void NumericHelpersTest::easesBetweenEnds()
{
    const CubicBezierCurve curve(0.25, 0.1, 0.25, 1.0);
    QCOMPARE(curve.valueAt(0.0), 0.0);
    // The argument is the curve parameter, not x: 3/8 * 0.1 + 3/8 * 1.0 + 1/8 = 0.5375. The x
    // belonging to it is 3/8 * 0.25 + 3/8 * 0.25 + 1/8 = 0.3125.
    QCOMPARE(curve.valueAt(0.5), 0.5375);
    QCOMPARE(curve.valueAt(1.0), 1.0);
    double point[2];
    curve.pointAt(0.5, point);
    QCOMPARE(point[0], 0.3125);
    QCOMPARE(point[1], 0.5375);
}

void NumericHelpersTest::mapsLinearly()
{
    LinearMapping mapping;
    QCOMPARE(mapping.toTarget(0.25), 0.25);
    mapping.centre = 100.0;
    mapping.width = 50.0;
    double low = 0.0, high = 0.0;
    mapping.sourceRange(low, high);
    // The source range reaches half the width to both sides of the centre: 100 - 25 and 100 + 25.
    QCOMPARE(low, 75.0);
    QCOMPARE(high, 125.0);
}

void NumericHelpersTest::comparesDates()
{
    QCOMPARE(compareDates(2020, 5, 17, 2020, 5, 17), 0);
    QCOMPARE(compareDates(2020, 5, 17, 2020, 5, 18), -1);
    // The year decides before month and day are looked at.
    QCOMPARE(compareDates(2021, 1, 1, 2020, 12, 31), 1);
}

void NumericHelpersTest::multipliesRootsOut()
{
    std::vector<std::complex<double>> coefficients;
    polynomialFromRoots({1.0, 2.0}, coefficients);
    // (x - 1)(x - 2) = x² - 3x + 2, with the highest power first. No roots give the constant 1,
    // and the earlier contents of the vector are replaced.
    QVERIFY((coefficients == std::vector<std::complex<double>>{1.0, -3.0, 2.0}));
    polynomialFromRoots({}, coefficients);
    QVERIFY((coefficients == std::vector<std::complex<double>>{1.0}));
}

void NumericHelpersTest::intersectsSegments_data()
{
    // Four points as x and y in turn: two for the first segment, two for the second.
    QTest::addColumn<QVector<double>>("ends");
    QTest::addColumn<bool>("crossing");
    QTest::addColumn<QPointF>("point");
    QTest::newRow("crossing") << QVector<double>{0, 0, 2, 2, 0, 2, 2, 0} << true << QPointF(1, 1);
    // The point is written although the result is false: the lines meet at (1, 1), but the second
    // segment starts at x = 2.
    QTest::newRow("lines cross outside") << QVector<double>{0, 0, 1, 1, 2, 0, 3, -1} << false << QPointF(1, 1);
    QTest::newRow("above a vertical one") << QVector<double>{1, 0, 1, 2, 0, 5, 2, 5} << false << QPointF(1, 5);
    // Parallel lines have no such point, so the -9 set by the test must still be there.
    QTest::newRow("parallel") << QVector<double>{0, 0, 1, 1, 0, 1, 1, 2} << false << QPointF(-9, -9);
}

void NumericHelpersTest::intersectsSegments()
{
    QFETCH(QVector<double>, ends);
    double x = -9.0, y = -9.0;
    QTEST(segmentIntersection(ends[0], ends[1], ends[2], ends[3], ends[4], ends[5], ends[6], ends[7], x, y),
          "crossing");
    QTEST(QPointF(x, y), "point");
}

void NumericHelpersTest::colorsOfPitches_data()
{
    QTest::addColumn<QColor>("color");
    QTest::addColumn<double>("red");
    QTest::addColumn<double>("green");
    QTest::addColumn<double>("blue");
    QTest::newRow("sinebow 0") << sinebowColor(0.0) << 1.0 << 0.25 << 0.25;
    // The numbers fit the squared sines of 90, 150 and 210 degrees, each less 180 times the
    // argument: here 45, 105 and 165 degrees.
    QTest::newRow("sinebow 0.25") << sinebowColor(0.25) << 0.5 << 0.933 << 0.067;
    QTest::newRow("sinebow 0.5") << sinebowColor(0.5) << 0.0 << 0.75 << 0.75;
    // The whole part is ignored, so this is the colour of 0.75.
    QTest::newRow("sinebow 1.75") << sinebowColor(1.75) << 0.5 << 0.067 << 0.933;
    QTest::newRow("440 Hz") << frequencyColor(440.0) << 0.470 << 0.947 << 0.083;
    QTest::newRow("0 Hz") << frequencyColor(0.0) << 0.0 << 0.0 << 0.0;
    QTest::newRow("not finite") << frequencyColor(std::nan("")) << 0.0 << 0.0 << 0.0;
    // 440 Hz * 2^40 is light of 619.7 nm: (1, 0.3897, 0), each to the power of 0.8.
    QTest::newRow("light of 440 Hz") << frequencyToLightColor(440.0) << 1.0 << 0.4705 << 0.0;
    QTest::newRow("light of -1 Hz") << frequencyToLightColor(-1.0) << 0.0 << 0.0 << 0.0;
}

void NumericHelpersTest::colorsOfPitches()
{
    QFETCH(QColor, color);
    QFETCH(double, red);
    QFETCH(double, green);
    QFETCH(double, blue);
    // The expected values are rounded to three or four digits, hence the tolerance.
    QVERIFY2(std::abs(color.redF() - red) < 1e-3 && std::abs(color.greenF() - green) < 1e-3 &&
                 std::abs(color.blueF() - blue) < 1e-3,
             qPrintable(QString("%1 %2 %3").arg(color.redF()).arg(color.greenF()).arg(color.blueF())));
}

void NumericHelpersTest::octavesShareTheirColor()
{
    // 110 Hz lies two octaves below 440 Hz.
    QCOMPARE(frequencyColor(110.0), frequencyColor(440.0));
    QCOMPARE(frequencyToLightColor(110.0), frequencyToLightColor(440.0));
}

void NumericHelpersTest::scalesWithTheScreen()
{
    CDPI sharp(144, 144);
    // 15 * 144 / 96 = 22.5, rounded up here and kept as a fraction by scaledYF(). Points are 1/72
    // inch, so 9 of them take 18 pixels.
    QCOMPARE(sharp.scaledX(15), 23);
    QCOMPARE(sharp.scaledYF(15), 22.5);
    QCOMPARE(sharp.pointsToPixels(9), 18);
    QCOMPARE(sharp.pixelsToPoints(18.0), 9);
    // A screen below 96 dpi does not shrink anything; 15 * 72 / 96 would be 11.25.
    QCOMPARE(CDPI(72, 72).scaledX(15), 15);
}

QTEST_APPLESS_MAIN(NumericHelpersTest)
#include "NumericHelpersTest.moc"
