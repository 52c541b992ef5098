/*
 * Checks the settings of the analyzer without a user interface: the limits kept by the setters,
 * the values calculated from them, and reading and writing them as XML. Tables of rows feed most
 * of the calculations and the unusual attributes. What a missing attribute means depends on the
 * global loadingUserSettings: normally it gives the default, while user settings are being read it
 * leaves the present value alone. A test that sets this flag has to clear it again.
 */
#include "options/AnalyzerData.h"
#include "xml/LoadingUserSettings.h"

#include <QtTest>

using Options::AnalyzerData;

class AnalyzerDataTest : public QObject
{
    Q_OBJECT

private slots:
    void settersClamp();
    void loudVoicesGetTheLastColour_data();
    void loudVoicesGetTheLastColour();
    void framesPerBuffer_data();
    void framesPerBuffer();
    void readsMissingAttributes();
    void readsWindow_data();
    void readsWindow();
    void unusableUpdateRatesAreRepaired_data();
    void unusableUpdateRatesAreRepaired();
    void survivesRoundTrip();
};

void AnalyzerDataTest::settersClamp()
{
    AnalyzerData data;
    // Begins below the 4096 that follows, so that one can see the normal transform raising the HD
    // transform, which must not be the smaller of the two there.
    data.setNumPointsPerHDTransform(2048);
    data.setNumPointsPerTransform(3);
    QCOMPARE(data.numPointsPerTransform, 16);
    data.setNumPointsPerTransform(4096);
    QCOMPARE(data.numPointsPerHDTransform, 4096);
    // The transform is kept between 16 and 8192 points: 3 became 16 above, and 10000 becomes 8192.
    data.setNumPointsPerTransform(10000);
    QCOMPARE(data.numPointsPerTransform, 8192);
    data.setUpdatesPerSecond(0);
    QCOMPARE(data.updatesPerSecond, 0.01);
    data.setColorMapTop(5);
    QCOMPARE(data.colorMapTop, 0.0);
    data.setColorMapRange(500);
    QCOMPARE(data.colorMapRange, 200.0);
}

void AnalyzerDataTest::loudVoicesGetTheLastColour_data()
{
    QTest::addColumn<double>("top");
    QTest::addColumn<double>("range");
    QTest::addColumn<double>("brightest");
    QTest::newRow("room for the loudest partials") << 0.0 << 80.0 << -20.0;
    QTest::newRow("no room") << -20.0 << 60.0 << -20.0;
    QTest::newRow("quiet sounds") << -40.0 << 20.0 << -40.0;
    // With a range of 8 the scale reaches from -8 to 0, so -20 would lie outside it. The expected
    // -2 is still within. A top of -20 or -40 is returned as it is.
    QTest::newRow("narrow range") << 0.0 << 8.0 << -2.0;
}

void AnalyzerDataTest::loudVoicesGetTheLastColour()
{
    QFETCH(double, top);
    QFETCH(double, range);
    QTEST(AnalyzerData::brightestLevel(top, range), "brightest");
}

void AnalyzerDataTest::framesPerBuffer_data()
{
    QTest::addColumn<int>("rate");
    QTest::addColumn<double>("updates");
    QTest::addColumn<int>("points");
    QTest::addColumn<int>("frames");
    // 44100 / 12 = 3675 is rounded up to the next multiple of 16, 3680, while 48000 / 12 = 4000 is
    // one already. 22050 / 12 = 1837.5 gives 1840.
    QTest::newRow("rounded up to 16") << 44100 << 12.0 << 8192 << 3680;
    QTest::newRow("multiple of 16") << 48000 << 12.0 << 8192 << 4000;
    QTest::newRow("half") << 22050 << 12.0 << 8192 << 1840;
    QTest::newRow("transform is the limit") << 44100 << 1.0 << 8192 << 8192;
    QTest::newRow("at least 16") << 8000 << 1000.0 << 8192 << 16;
    QTest::newRow("smaller transform") << 44100 << 12.0 << 1024 << 1024;
    // 384000 / 0.01 = 38.4 million frames, cut down to the transform.
    QTest::newRow("one update in 100 s") << 384000 << 0.01 << 8192 << 8192;
}

void AnalyzerDataTest::framesPerBuffer()
{
    QFETCH(int, rate);
    QFETCH(double, updates);
    QFETCH(int, points);
    AnalyzerData data;
    // Written directly to the field, so the setter's limits play no part. The points go in as
    // those of the HD transform, which is the upper limit of the buffer.
    data.updatesPerSecond = updates;
    data.setNumPointsPerHDTransform(points);
    QTEST(data.framesPerBuffer(rate), "frames");
}

void AnalyzerDataTest::readsMissingAttributes()
{
    AnalyzerData data;
    // Values other than the defaults, so that one can see loading replace them.
    data.pitchThreshold = 0.1;
    data.eggOptions.criterionLevel = 0.9;
    data.loadFromString("<AnalyzerData useMaximumFreqResolution='true' useHighPassFilterBeforePitch='false'/>");
    QCOMPARE(data.numPointsPerTransform, 1024);
    QCOMPARE(data.numPointsPerHDTransform, 8192);
    QCOMPARE(data.pitchThreshold, 0.85);
    QCOMPARE(data.eggOptions.criterionLevel, 0.35);
    // Both flags come out opposite to what the text says: these two attributes have no influence
    // on the result.
    QVERIFY(data.useHighPassFilterBeforePitch);
    QVERIFY(!data.useMaximumFreqResolution());

    data.pitchThreshold = 0.1;
    // Needs a name to live until the end of the test. While it exists, the missing attribute
    // leaves the 0.1 in place.
    const LoadingUserSettingsScope scope;
    data.loadFromString("<AnalyzerData/>");
    QCOMPARE(data.pitchThreshold, 0.1);
}

void AnalyzerDataTest::readsWindow_data()
{
    QTest::addColumn<QByteArray>("attribute");
    QTest::addColumn<bool>("userSettings");
    QTest::addColumn<int>("window");
    QTest::newRow("3") << QByteArray("windowFunction2='3'") << false << 3;
    QTest::newRow("too large") << QByteArray("windowFunction2='9'") << false << 6;
    QTest::newRow("negative") << QByteArray("windowFunction2='-1'") << false << 6;
    // An empty value is read as 0, which is a valid window. Numbers out of range and a missing
    // attribute give 6.
    QTest::newRow("empty") << QByteArray("windowFunction2=''") << false << 0;
    QTest::newRow("missing") << QByteArray() << false << 6;
    QTest::newRow("missing in user settings") << QByteArray() << true << 2;
}

void AnalyzerDataTest::readsWindow()
{
    QFETCH(QByteArray, attribute);
    QFETCH(bool, userSettings);
    AnalyzerData data;
    // The value to be kept when user settings lack the attribute: the last row expects it as 2.
    data.windowFunction = AnalyzerData::Hann;
    loadingUserSettings = userSettings;
    data.loadFromString("<AnalyzerData " + attribute + "/>");
    // Cleared before the comparison, because QTEST leaves the function on failure and the flag
    // would stay set for the tests that follow.
    loadingUserSettings = false;
    QTEST(data.windowFunction, "window");
}

void AnalyzerDataTest::unusableUpdateRatesAreRepaired_data()
{
    QTest::addColumn<QByteArray>("value");
    QTest::addColumn<double>("rate");
    QTest::newRow("zero") << QByteArray("0") << 0.01;
    QTest::newRow("empty") << QByteArray("") << 0.01;
    // Not a number can't be compared with a limit, so it is replaced by 12 and not raised to 0.01
    // like zero and the empty value.
    QTest::newRow("no number") << QByteArray("nan") << 12.0;
}

void AnalyzerDataTest::unusableUpdateRatesAreRepaired()
{
    QFETCH(QByteArray, value);
    AnalyzerData data;
    data.loadFromString("<AnalyzerData updatesPerSecond='" + value + "'/>");
    QTEST(data.updatesPerSecond, "rate");
}

void AnalyzerDataTest::survivesRoundTrip()
{
    AnalyzerData data;
    // 2048 isn't the 1024 that a missing attribute gives, so the second text would differ if this
    // value were lost.
    data.setNumPointsPerTransform(2048);
    data.storedFreqDisplayDigits = 3;
    data.eggOptions.cqMethod = 2;
    std::string first, second;
    data.saveToString(first);
    AnalyzerData copy;
    copy.loadFromString(first.c_str());
    copy.useHighPassFilterBeforePitch = false;
    copy.saveToString(second);
    // The filter flag changed in the copy doesn't alter the text. The 3 digits set above are
    // stored, yet freqDisplayDigits() answers 0.
    QCOMPARE(second, first);
    QCOMPARE(copy.freqDisplayDigits(), 0);
}

QTEST_GUILESS_MAIN(AnalyzerDataTest)
#include "AnalyzerDataTest.moc"
