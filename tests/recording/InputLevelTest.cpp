/*
 * Checks the level display of a recording: the maximum over the latest values, and the meter that
 * derives a mean and a held peak. The meter takes its input as the lowest and highest sample of a
 * block, as a finished level, or as raw samples with their rate. The tests feed it by hand,
 * without a device.
 */
#include "recording/InputLevelMeter.h"

#include <QtTest>

#include <limits>

class InputLevelTest : public QObject
{
    Q_OBJECT

private slots:
    void slidingMaximum_data();
    void slidingMaximum();
    void meterHoldsPeakAndMean();
    void peakIsHeldAsLongAsChosen();
    void oneBadBlockDoesNoHarm();
};

void InputLevelTest::slidingMaximum_data()
{
    QTest::addColumn<int>("size");
    QTest::addColumn<QVector<float>>("values");
    QTest::addColumn<float>("maximum");
    QTest::newRow("new maximum") << 3 << QVector<float>{1, 5, 2} << 5.0f;
    QTest::newRow("maximum leaves") << 3 << QVector<float>{5, 1, 1, 2} << 2.0f;
    // Of the four values, the last three count: 3, 1 and 2.
    QTest::newRow("maximum is overwritten by a smaller value") << 3 << QVector<float>{5, 3, 1, 2} << 3.0f;
    // The first 5 has left but the second is still among the last three, so an equal value must
    // renew the maximum.
    QTest::newRow("an equal value starts a new hold") << 3 << QVector<float>{5, 5, 1, 1} << 5.0f;
    // A size of 0 behaves like 1, and only the latest value counts.
    QTest::newRow("no size") << 0 << QVector<float>{5, 1} << 1.0f;
}

void InputLevelTest::slidingMaximum()
{
    QFETCH(int, size);
    QFETCH(QVector<float>, values);
    QFETCH(float, maximum);
    SlidingMaxBuffer buffer(size);
    QCOMPARE(buffer.max(), 0.0f);
    for (const float value : values)
        buffer.push(value);
    QCOMPARE(buffer.max(), maximum);
}

void InputLevelTest::meterHoldsPeakAndMean()
{
    InputLevelMeter meter;
    QCOMPARE(meter.getMean(), 0.0f);
    meter.addBlock(-0.2f, 0.1f);
    meter.setBlockLevel(0.4f);
    meter.addBlock(-0.1f, 0.6f);
    // The level of a block is its largest magnitude, here 0.2, 0.4 and 0.6, with a mean of 0.4.
    QCOMPARE(meter.getMean(), 0.4f);
    QCOMPARE(meter.getPeak(), 0.6f);
    // Enough blocks to push the first three out of both the mean and the peak.
    for (int i = 0; i < 61; ++i)
        meter.setBlockLevel(0.1f);
    QCOMPARE(meter.getMean(), 0.1f);
    QCOMPARE(meter.getPeak(), 0.1f);
}

/// In seconds, whatever the length of what the device delivers.
void InputLevelTest::peakIsHeldAsLongAsChosen()
{
    constexpr int kRate = 3000;
    // Whole pieces of 70 samples in three seconds: 9000 / 70 gives 128.
    constexpr int kPieces = 3 * kRate / 70;
    // Negative, so the peak has to come from the magnitude.
    const std::vector<float> loud(100, -0.9f);
    const std::vector<float> quiet(70, 0.1f);
    InputLevelMeter meter;
    meter.setPeakHold(3);
    meter.addSamples(loud.data(), int(loud.size()), kRate);
    // 126 quiet pieces are 8820 samples or 2.94 s, just short of the hold. Setting the same hold
    // again and again must not drop the peak.
    for (int i = 0; i < kPieces - 2; ++i) {
        meter.setPeakHold(3);
        meter.addSamples(quiet.data(), int(quiet.size()), kRate);
    }
    QCOMPARE(meter.getPeak(), 0.9f);
    // Now 130 pieces or 9100 samples have passed, a little over three seconds, and the loud block
    // is gone.
    for (int i = 0; i < 4; ++i)
        meter.addSamples(quiet.data(), int(quiet.size()), kRate);
    QCOMPARE(meter.getPeak(), 0.1f);
}

void InputLevelTest::oneBadBlockDoesNoHarm()
{
    InputLevelMeter meter;
    meter.setBlockLevel(0.5f);
    // Once added to a running sum, a NaN would stay in the mean. Both bad blocks must be skipped
    // and not counted as silence, which would bring the mean down to about 0.17.
    meter.setBlockLevel(std::numeric_limits<float>::quiet_NaN());
    meter.addBlock(0.0f, std::numeric_limits<float>::infinity());
    QCOMPARE(meter.getMean(), 0.5f);
    QCOMPARE(meter.getPeak(), 0.5f);
}

QTEST_APPLESS_MAIN(InputLevelTest)
#include "InputLevelTest.moc"
