/*
 * Checks how rulers are stored, found and labelled. One slot feeds table rows to
 * formatFrequencyLabel(); the others each build their own RulerData, so they share no state.
 * Rulers go in through XML or addRuler() and are read back from lines(), which holds them by
 * ascending frequency whatever order they came in.
 */
#include "rulers/RulerData.h"
#include "rulers/FrequencyLabel.h"
#include "xml/XmlDocument.h"

#include <QtTest>

#include <cmath>

class RulerDataTest : public QObject
{
    Q_OBJECT

private slots:
    void labels_data();
    void labels();
    void readsOnlyUsableRulers();
    void findsTheNearestRuler();
    void convertsToDecibelsAndBack();
};

void RulerDataTest::labels_data()
{
    QTest::addColumn<bool>("number");
    QTest::addColumn<bool>("note");
    QTest::addColumn<bool>("hz");
    QTest::addColumn<int>("id");
    QTest::addColumn<double>("frequency");
    QTest::addColumn<QString>("text");
    QTest::newRow("note") << false << true << false << 0 << 440.0 << " A4 ";
    // 0.79 cents above A4: below one cent no offset is written, although rounding would give 1. At
    // 442 Hz it is 7.85 cents, written as 8.
    QTest::newRow("below a cent") << false << true << false << 0 << 440.2 << " A4 ";
    QTest::newRow("cents") << false << true << false << 0 << 442.0 << " A4+8ct ";
    QTest::newRow("flat") << false << true << true << 0 << 438.0 << " A4-8ct (438Hz) ";
    QTest::newRow("frequency") << false << false << true << 0 << 441.6 << " 442Hz ";
    QTest::newRow("nothing") << false << false << false << 0 << 440.0 << "";
    // Ids count from zero, so 2 is written as 3. Negative ids are undertones: -1 becomes 1/2 and
    // -2 becomes 1/3.
    QTest::newRow("number") << true << false << false << 2 << 440.0 << "3";
    QTest::newRow("undertone") << true << false << false << -1 << 440.0 << "1/2";
    QTest::newRow("number and note") << true << true << false << 1 << 880.0 << " 2: A5 ";
    QTest::newRow("all") << true << true << true << -2 << 442.0 << " 1/3: A4+8ct (442Hz) ";
}

void RulerDataTest::labels()
{
    QFETCH(bool, number);
    QFETCH(bool, note);
    QFETCH(bool, hz);
    QFETCH(int, id);
    QFETCH(double, frequency);
    QTEST(formatFrequencyLabel({number, note, hz}, frequency, id), "text");
}

void RulerDataTest::readsOnlyUsableRulers()
{
    RulerData rulers(1);
    rulers.loadFromString("<Rulers><Ruler f=\"880.5\"/><Ruler f=\"nan\"/><Ruler/><Other f=\"3\"/><Ruler f=\"-4\"/>"
                          "<Ruler f=\"0\"/><Ruler f=\"1e999\"/><Ruler f=\"440\"/></Rulers>");
    QCOMPARE(rulers.lines().size(), std::size_t(2));
    QCOMPARE(rulers.lines()[0].frequency, 440.0f);
    // Four octaves and nine semitones above C0, which is A4.
    QCOMPARE(rulers.lines()[0].semitone, 57);
    QCOMPARE(rulers.lines()[1].frequency, 880.5f);

    std::string text;
    rulers.saveToString(text);
    QVERIFY(text.find("f=\"440.0\"") < text.find("f=\"880.5\""));
}

void RulerDataTest::findsTheNearestRuler()
{
    RulerData rulers;
    for (const float value : {300.0f, 100.0f, 200.0f})
        rulers.addRuler(value);
    for (int i = 0; i < 3; ++i)
        rulers.setRulerAt(i, 1, 10 * i, 100.0f * float(i + 1));
    QCOMPARE(rulers.hitTest(12, 1, 3).index, 1);
    QCOMPARE(rulers.hitTest(15, 1, 5).index, 2); // of two as near, the upper one
    // Rulers lie at pixels 0, 10 and 20. Both neighbours of 15 are 5 away, so a reach of 5 still
    // hits and 4 does not.
    QCOMPARE(rulers.hitTest(15, 1, 4).index, -1);
    QCOMPARE(RulerData().hitTest(0, 0, 5).index, -1);

    rulers.setHovered(2);
    QCOMPARE(rulers.hovered()->frequency, 300.0f);
    // Index 2 would point past the two rulers left, so a removal has to drop the hover.
    rulers.removeRuler(0);
    QVERIFY(!rulers.hovered());
}

void RulerDataTest::convertsToDecibelsAndBack()
{
    RulerData rulers;
    for (const float value : {0.0f, 0.1f, 1.0f})
        rulers.addRuler(value);
    rulers.setValuesInDb(true);
    QCOMPARE(rulers.lines()[0].frequency, 0.0f); // has no logarithm
    QCOMPARE(rulers.lines()[1].frequency, -20.0f);
    // Asking again for the present unit must change nothing; otherwise -20 would be converted once
    // more and the way back would miss 0.1.
    rulers.setValuesInDb(true);
    rulers.setValuesInDb(false);
    QVERIFY(std::abs(rulers.lines()[1].frequency - 0.1f) < 1e-6f);
}

QTEST_GUILESS_MAIN(RulerDataTest)
#include "RulerDataTest.moc"
