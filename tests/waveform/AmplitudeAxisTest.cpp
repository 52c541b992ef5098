/*
 * Checks AmplitudeAxis in both directions: from an amplitude to a height between 0 and 1, and from
 * that height back to a value in the unit of the axis. The way back need not return the amplitude,
 * because the sign and anything beyond the range can be lost.
 */
#include "waveform/AmplitudeAxis.h"

#include <QtTest>

class AmplitudeAxisTest : public QObject
{
    Q_OBJECT

private slots:
    void placesAmplitudes_data();
    void placesAmplitudes();
};

void AmplitudeAxisTest::placesAmplitudes_data()
{
    QTest::addColumn<bool>("decibels");
    QTest::addColumn<bool>("symmetric");
    QTest::addColumn<double>("amplitude");
    QTest::addColumn<double>("height");
    QTest::addColumn<double>("value");
    QTest::newRow("linear") << false << false << -0.25 << 0.5 << 0.25;
    // The top is 0.5, so 0.75 is held at height 1, which reads back as 0.5.
    QTest::newRow("beyond the top") << false << false << 0.75 << 1.0 << 0.5;
    QTest::newRow("linear, positive") << false << true << 0.25 << 0.75 << 0.25;
    QTest::newRow("linear, negative") << false << true << -0.25 << 0.25 << -0.25;
    // 0.1 is -20 dB, and (-20 + 50) / 50 = 0.6. The symmetric axis below halves that around the
    // middle: 0.5 + 0.3 = 0.8, or 0.2 for a negative amplitude.
    QTest::newRow("decibels") << true << false << 0.1 << 0.6 << -20.0;
    QTest::newRow("silence") << true << false << 0.0 << 0.0 << -50.0;
    QTest::newRow("decibels, positive") << true << true << 0.1 << 0.8 << -20.0;
    QTest::newRow("decibels, negative") << true << true << -0.1 << 0.2 << -20.0;
}

void AmplitudeAxisTest::placesAmplitudes()
{
    QFETCH(bool, decibels);
    QFETCH(bool, symmetric);
    QFETCH(double, amplitude);
    QFETCH(double, height);
    QFETCH(double, value);
    AmplitudeAxis axis;
    axis.decibels = decibels;
    axis.symmetric = symmetric;
    axis.top = decibels ? 0 : 0.5;
    axis.bottom = decibels ? -50 : 0;
    QVERIFY(std::abs(axis.heightOf(amplitude) - height) < 1e-9);
    QVERIFY(std::abs(axis.valueAt(height) - value) < 1e-9);
}

QTEST_APPLESS_MAIN(AmplitudeAxisTest)
#include "AmplitudeAxisTest.moc"
