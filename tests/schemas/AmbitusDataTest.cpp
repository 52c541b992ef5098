/*
 * Checks how pitch ranges are loaded, completed, searched and saved. A fresh AmbitusData holds the
 * built-in ranges; loading XML replaces them and, depending on the display mode, works out borders
 * or light frequencies from the values given. colorForFrequency() then looks up the range for a
 * pitch. Some defaults differ while a LoadingUserSettingsScope exists, so it matters when a test
 * creates one.
 */
#include "schemas/AmbitusData.h"
#include "colours/ColorTable.h"
#include "xml/LoadingUserSettings.h"

#include <QtTest>

using Options::AmbitusData;

class AmbitusDataTest : public QObject
{
    Q_OBJECT

private slots:
    void builtInSchema();
    void emptyElementLeavesNoRanges();
    void rangeWithoutAttributes();
    void centreModeComputesBorders();
    void periodModeSortsByLight();
    void findsNearestRange_data();
    void findsNearestRange();
    void survivesRoundTrip();
};

void AmbitusDataTest::builtInSchema()
{
    const AmbitusData data;
    QCOMPARE(data.ranges.size(), std::size_t(5));
    QVERIFY(data.isDefault && data.readOnly && !data.needsSaving());
    QCOMPARE(data.ranges[4].displayName, QString("Overtones"));
    QCOMPARE(data.ranges[4].color(), 0x0080FFu);
}

void AmbitusDataTest::emptyElementLeavesNoRanges()
{
    AmbitusData data;
    const LoadingUserSettingsScope scope;
    data.loadFromString("<AmbitusData/>");
    QVERIFY(data.ranges.empty());
    QVERIFY(data.isDefault);
}

void AmbitusDataTest::rangeWithoutAttributes()
{
    AmbitusData data;
    data.loadFromString("<AmbitusData displayMode='5'><Range/><Range color='7'/><Range color='3'/></AmbitusData>");
    QCOMPARE(data.displayMode, 0);
    QCOMPARE(data.ranges[0].outerEnd, 1.0);
    QCOMPARE(data.ranges[0].track, -1);
    QCOMPARE(data.ranges[0].colorMode, int(AmbitusData::OvertoneColor));
    QCOMPARE(data.ranges[1].color(), ColorTable::getColor(ColorTable::RangeOvertone));
    QCOMPARE(data.ranges[2].color(), ColorTable::getColor(ColorTable::RangeVoice));
    // The scope lasts until the end of the function, so it is made only after the first load:
    // without it a range lacking a colour becomes OvertoneColor, with it CustomColor.
    const LoadingUserSettingsScope scope;
    data.loadFromString("<AmbitusData><Range/></AmbitusData>");
    QCOMPARE(data.ranges[0].colorMode, int(AmbitusData::CustomColor));
}

void AmbitusDataTest::centreModeComputesBorders()
{
    AmbitusData data;
    data.loadFromString("<AmbitusData displayMode='1' centRadius='20'><Range center='440' outerStart='1'/>"
                        "</AmbitusData>");
    const AmbitusData::Range &range = data.ranges[0];
    // 440 * 2^(-20/1200) = 434.946 and 440 * 2^(20/1200) = 445.113. The radius in cents decides,
    // and the outerStart of 1 in the text is overwritten.
    QCOMPARE(int(range.outerStart * 1000 + 0.5), 434946);
    QCOMPARE(int(range.outerEnd * 1000 + 0.5), 445113);
    QCOMPARE(range.innerStart, 440.0);
}

void AmbitusDataTest::periodModeSortsByLight()
{
    AmbitusData data;
    data.loadFromString("<AmbitusData displayMode='2'><Range period='86400' octave='24' name='day'/>"
                        "<Range customColor='5' name='none'/></AmbitusData>");
    QCOMPARE(data.ranges[0].name, std::string("none"));
    QCOMPARE(data.ranges[0].customColor, 0u);
    QCOMPARE(data.ranges[0].outerEnd, 0.0);
    // A day raised by 24 octaves is 2^24 / 86400 = 194.18 Hz; another 41 octaves bring it to
    // 4.27e14 Hz, in visible light. Ranges are sorted by that value, so the one without a period
    // comes first.
    QCOMPARE(int(data.ranges[1].center * 100 + 0.5), 19418);
    QCOMPARE(int(data.ranges[1].lightFrequency / 1e10 + 0.5), 42701);
}

void AmbitusDataTest::findsNearestRange_data()
{
    QTest::addColumn<double>("frequency");
    QTest::addColumn<bool>("repeat");
    QTest::addColumn<double>("radius");
    QTest::addColumn<int>("index");
    QTest::addColumn<int>("cents");
    QTest::newRow("octave above") << 880.0 << true << 20.0 << 1 << 0;
    // 1200 cents exceed the radius. A miss sets index to -1 and leaves cents at the 99 it had
    // before.
    QTest::newRow("octave above, not repeated") << 880.0 << false << 20.0 << -1 << 99;
    // A fifth is 700 cents, within the radius of 1000, yet cents are given relative to the nearest
    // octave of the centre: 700 - 1200 = -500.
    QTest::newRow("fifth above") << 440 * std::exp2(7 / 12.0) << false << 1000.0 << 1 << -500;
    QTest::newRow("near the lower one") << 221.0 << false << 20.0 << 0 << 7;
}

void AmbitusDataTest::findsNearestRange()
{
    QFETCH(double, frequency);
    QFETCH(bool, repeat);
    QFETCH(double, radius);
    AmbitusData data;
    data.ranges.resize(2);
    data.ranges[0].center = 220.1;
    data.ranges[1].center = 440;
    data.displayMode = AmbitusData::SingleFrequency;
    data.repeatAllOctaves = repeat;
    data.centRadius = radius;
    int index = 7;
    float cents = 99;
    // Different start values make the comparison below fail if neither call writes a colour.
    quint32 color = 1, again = 2;
    data.colorForFrequency(float(frequency), index, cents, color);
    QTEST(index, "index");
    QTEST(qRound(cents), "cents");

    data.displayMode = AmbitusData::InnerAndOuterEnd;
    index = 7;
    data.colorForFrequency(float(frequency), index, cents, again);
    QCOMPARE(again, color);
    QCOMPARE(index, 7);
}

void AmbitusDataTest::survivesRoundTrip()
{
    AmbitusData data;
    data.isDefault = false;
    data.category = "Voices";
    data.description = "Mine";
    data.numTracks = 3;
    data.ranges[1].endColor = 0xABCDEF;
    std::string first, second;
    data.saveToString(first);
    AmbitusData copy;
    copy.loadFromString(first.c_str());
    copy.saveToString(second);
    // A value lost while loading would leave the copy with other data and so change the second
    // text.
    QCOMPARE(second, first);
    QVERIFY(copy.needsSaving());
}

QTEST_GUILESS_MAIN(AmbitusDataTest)
#include "AmbitusDataTest.moc"
