/*
 * Checks how a time in seconds becomes text. The unit is 0 for seconds, 1 for minutes and 2 for
 * hours; it follows from the longest time to be shown, or is set by hand. One group of rows covers
 * that choice, another the layout from format(), and the last test covers the texts from toText()
 * and the number helpers, which depend on the default locale.
 */
#include "ranges/FrameNumberFormatter.h"

#include "foundation/NumberText.h"

#include <QtTest>

class FrameNumberFormatterTest : public QObject
{
    Q_OBJECT

private slots:
    void picksTheUnit_data();
    void picksTheUnit();
    void writesTimes_data();
    void writesTimes();
    void textsFollowTheLanguage();
};

// The limits belong to the larger unit: 59.9 is still shown in seconds, 60 in minutes and 3600 in
// hours. Without seconds, even 30 s is shown in minutes.
void FrameNumberFormatterTest::picksTheUnit_data()
{
    QTest::addColumn<bool>("allowSeconds");
    QTest::addColumn<double>("maxSeconds");
    QTest::addColumn<int>("unit");
    QTest::newRow("below a minute") << true << 59.9 << 0;
    QTest::newRow("a minute") << true << 60.0 << 1;
    QTest::newRow("below an hour") << true << 3599.99 << 1;
    QTest::newRow("an hour") << true << 3600.0 << 2;
    QTest::newRow("no seconds wanted") << false << 30.0 << 1;
}

void FrameNumberFormatterTest::picksTheUnit()
{
    QFETCH(bool, allowSeconds);
    QFETCH(double, maxSeconds);
    QTEST(FrameNumberFormatter(allowSeconds, true, maxSeconds).unit(), "unit");
}

void FrameNumberFormatterTest::writesTimes_data()
{
    QTest::addColumn<int>("unit");
    QTest::addColumn<int>("precision");
    QTest::addColumn<bool>("withUnit");
    QTest::addColumn<bool>("colon");
    QTest::addColumn<double>("seconds");
    QTest::addColumn<QString>("text");
    // Builds the row name from text, time and unit, so rows with the same text still have
    // different names.
    const auto row = [](int unit, int precision, bool withUnit, bool colon, double seconds, const char *text) {
        QTest::addRow("%s (%g, unit %i)", text, seconds, unit)
            << unit << precision << withUnit << colon << seconds << QString(text);
    };
    // Seconds below ten get a leading space, which makes them as wide as the next row.
    row(0, 3, true, false, 5.25, " 5.250s");
    row(0, 3, true, false, 12.5, "12.500s");
    // Without decimals the seconds carry neither padding nor unit, and a half goes up. The "%.0f"
    // of printf would usually give 2 here, as it rounds halves to even.
    row(0, 0, true, false, 2.5, "3");
    row(1, 3, true, true, 125.25, "2:05.250m");
    row(1, 3, true, false, 125.25, "2m05.250s");
    row(1, 3, false, true, 125.25, "2:05.250");
    row(1, 3, false, false, 125.25, "2m05.250");
    // Rounding has to carry into the minutes: 59.9996 s becomes 60.000, which must not appear as
    // "1:60.000".
    row(1, 3, false, true, 119.9996, "2:00.000");
    row(1, 3, false, true, 119.9992, "2:00.000");
    row(1, 0, false, true, 125.0, "2:05");
    row(1, 0, true, true, 125.0, "2:05m");
    row(2, 1, false, true, 3725.3, "1:02:05.3");
    // The same carry with one decimal: 59.97 s becomes 60.0 and the minute goes from 0 to 1.
    row(2, 1, false, true, 3659.97, "1:01:00.0");
    // Here the carry runs through both places, from 1:59:59.9999 to two full hours.
    row(2, 3, true, true, 7199.9999, "2:00:00.000h");
    // Hours lose their unit when there are no decimals, while minutes two groups above keep it.
    row(2, 0, true, true, 3725.0, "1:02:05");
    row(2, 0, false, true, 86399.0, "23:59:59");
}

void FrameNumberFormatterTest::writesTimes()
{
    QFETCH(int, unit);
    QFETCH(int, precision);
    QFETCH(bool, withUnit);
    QFETCH(bool, colon);
    QFETCH(double, seconds);
    FrameNumberFormatter formatter(true, colon, 0.0);
    // Replaces the unit that the constructor chose from its longest time.
    formatter.setUnit(unit);
    char buffer[128];
    formatter.format(buffer, sizeof buffer, precision, withUnit, seconds);
    QTEST(QString(buffer), "text");
}

void FrameNumberFormatterTest::textsFollowTheLanguage()
{
    // Keeps the current default locale, which is shared by the whole process.
    const QLocale before;
    QLocale::setDefault(QLocale(QLocale::German));
    // Unlike format(), toText() writes the decimal comma, a space before the unit and "min" for
    // minutes, and does not pad.
    const QString seconds = FrameNumberFormatter(true, true, 10).toText(3, true, 5.25);
    const QString minutes = FrameNumberFormatter(true, true, 100).toText(3, true, 65.25);
    // No thousands separator, no minus sign on a number that rounds to zero, and no trailing zeros
    // in the short form.
    const QStringList numbers = {numberText(1234.56, 1), numberText(-0.04, 1), shortNumberText(2.5, 3),
                                 shortNumberText(100, 3)};
    // Restored before the comparisons, since a failing QCOMPARE leaves the function at once and
    // would keep German for later tests.
    QLocale::setDefault(before);
    QCOMPARE(seconds, QString("5,250 s"));
    QCOMPARE(minutes, QString("1:05,250 min"));
    QCOMPARE(numbers, QStringList({"1234,6", "0,0", "2,5", "100"}));
}

QTEST_APPLESS_MAIN(FrameNumberFormatterTest)
#include "FrameNumberFormatterTest.moc"
