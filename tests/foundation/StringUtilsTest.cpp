/*
 * Feeds short texts to the string functions and compares whole results, with most cases chosen for
 * their edges: empty input, separators in a row, open quotes, replacements that contain what is
 * searched. Results come back as return values or through arguments, and the tests start some of
 * those with old contents to show whether they are replaced. Quoted splitting and replacing are
 * driven by tables. The last test changes the default locale of the process and has to restore it.
 */
#include "foundation/StringUtils.h"

#include "foundation/DateText.h"

#include <QJsonObject>
#include <QLocale>
#include <QtTest>

class StringUtilsTest : public QObject
{
    Q_OBJECT

private slots:
    void splitsTexts();
    void splitsQuotedTexts_data();
    void splitsQuotedTexts();
    void splitsOffTheFirstToken();
    void trimsAndPads();
    void replaces_data();
    void replaces();
    void countsAndFinds();
    void writesNumbers();
    void looksUpValues();
    void datesNeedNoSystemLocale();
};

void StringUtilsTest::splitsTexts()
{
    TokenList tokens{"old"};
    // Empty tokens are skipped, so commas in a row or at the ends add nothing. The old contents go
    // even when no token is found, as the next call shows.
    QCOMPARE(splitString(",,a,,b,", ",", tokens), 2);
    QCOMPARE(tokens, (TokenList{"a", "b"}));
    QCOMPARE(splitString(",,", ",", tokens), 0);
    QVERIFY(tokens.empty());
}

void StringUtilsTest::splitsQuotedTexts_data()
{
    // The expected tokens are joined with '|', which occurs in none of the texts.
    QTest::addColumn<QString>("text");
    QTest::addColumn<QString>("tokens");
    QTest::newRow("quoted blank") << "a \"b c\" d"
                                  << "a|b c|d";
    // An opening quote ends the token before it even without a blank between them.
    QTest::newRow("quote ends a token") << "ab\"cd\""
                                        << "ab|cd";
    // Without a closing quote the token runs to the end of the text, blanks included.
    QTest::newRow("open quote") << "x \"y z"
                                << "x|y z";
    // Nothing between the quotes gives no token, not an empty one.
    QTest::newRow("empty quotes") << "a \"\" b"
                                  << "a|b";
    QTest::newRow("quote at the end") << "a \""
                                      << "a";
}

void StringUtilsTest::splitsQuotedTexts()
{
    QFETCH(QString, text);
    TokenList tokens{"old"};
    const int count = splitQuoted(text.toStdString(), " ", tokens);
    QStringList list;
    for (const std::string &token : tokens)
        list << QString::fromStdString(token);
    QTEST(list.join('|'), "tokens");
    QCOMPARE(count, list.size());

    QCOMPARE(splitQuoted("", " ", tokens), 0);
    // Unlike splitString(), an empty text returns 0 but leaves the earlier tokens in place. Every
    // row yields at least one token, so the difference is visible.
    QCOMPARE(static_cast<int>(tokens.size()), count);
}

void StringUtilsTest::splitsOffTheFirstToken()
{
    std::string first, rest = "  alpha beta  gamma";
    // rest is input and output at once, so the function must not lose the text while it writes.
    // Blanks around the first token go, those further on stay.
    splitFirstToken(rest, " ", first, rest);
    QCOMPARE(first, std::string("alpha"));
    QCOMPARE(rest, std::string("beta  gamma"));
    splitFirstToken("  ", " ", first, rest);
    QVERIFY(first.empty() && rest.empty());
}

void StringUtilsTest::trimsAndPads()
{
    QCOMPARE(trim(" x y\t"), std::string("x y"));
    QCOMPARE(trim(" \r\n"), std::string());
    std::string lines = "a\n  \nb";
    removeBlankLines(lines);
    // The last line gets a line break although it had none before.
    QCOMPARE(lines, std::string("a\nb\n"));
    QCOMPARE(padLeft("abc", 5), std::string("  abc"));
    QCOMPARE(padRight("abc", 5), std::string("abc  "));
    // A width smaller than the text does not cut it.
    QCOMPARE(padLeft("abc", 2), std::string("abc"));
    // Bytes outside ASCII stay as they are. The literal is split because 'e' is a hexadecimal
    // digit and would otherwise become part of the escape before it.
    QCOMPARE(toUpperCase("stra\xC3\x9F"
                         "e"),
             std::string("STRA\xC3\x9F"
                         "E"));
}

void StringUtilsTest::replaces_data()
{
    QTest::addColumn<QString>("searched");
    QTest::addColumn<QString>("replacement");
    QTest::addColumn<bool>("all");
    QTest::addColumn<QString>("result");
    // The text is "aabbab".
    QTest::newRow("first") << "ab"
                           << "-" << false << "a-bab";
    QTest::newRow("all") << "ab"
                         << "-" << true << "a-b-";
    // Removing "ab" from "aabbab" leaves "ab", which is found again and removed too.
    QTest::newRow("again in the result") << "ab"
                                         << "" << true << "";
    // Here each "b" is replaced once. Searching the inserted "bb" again would never end.
    QTest::newRow("replacement holds the text") << "b"
                                                << "bb" << true << "aabbbbabb";
    // An empty search text changes nothing.
    QTest::newRow("nothing searched") << ""
                                      << "x" << true << "aabbab";
}

void StringUtilsTest::replaces()
{
    QFETCH(QString, searched);
    QFETCH(QString, replacement);
    QFETCH(bool, all);
    std::string text = "aabbab";
    replaceAll(text, searched.toStdString(), replacement.toStdString(), all);
    QTEST(QString::fromStdString(text), "result");
}

void StringUtilsTest::countsAndFinds()
{
    // Matches do not overlap: the second one starts after the end of the first.
    QCOMPARE(countOccurrences("aaaa", "aa"), 2u);
    QCOMPARE(countOccurrences("aaaa", ""), 0u);
    // An empty text is contained in any text, though it is counted 0 times.
    QVERIFY(containsText("abc", ""));
    // The search ends at the null character. The length is given because the string would
    // otherwise stop there by itself.
    QVERIFY(!containsText(std::string("a\0b", 3), "b"));
}

void StringUtilsTest::writesNumbers()
{
    // Zeros at the end go, but one digit stays after the point.
    QCOMPARE(doubleToTrimmedString(1.0), std::string("1.0"));
    QCOMPARE(doubleToTrimmedString(2.25), std::string("2.25"));
    QCOMPARE(floatToTrimmedString(0.1f), std::string("0.1"));
    QCOMPARE(doubleToString(2.0, 2), std::string("2.00"));
    QCOMPARE(toHexString(255), std::string("000000ff"));
    // The minus sign counts as well.
    QCOMPARE(decimalLength(-120), 4);
}

void StringUtilsTest::looksUpValues()
{
    const QJsonObject object{{"name", "x"}, {"size", 3}};
    QCOMPARE(jsonString(object, "name", "default"), QString("x"));
    // The default stands in for a missing key, not for a value of the wrong type: a number gives
    // an empty string. The variant map below converts the number instead.
    QCOMPARE(jsonString(object, "size", "default"), QString());
    QCOMPARE(jsonString(object, "other", "default"), QString("default"));
    QCOMPARE(variantMapString({{"size", 3}}, "size", "default"), QString("3"));
    QCOMPARE(removeWhitespaceOutsideQuotes("a b \"c d\" e"), QString("ab\"c d\"e"));
}

void StringUtilsTest::datesNeedNoSystemLocale()
{
    // Sorbian is hardly ever installed.
    QLocale::setDefault(QLocale("dsb_DE"));
    const QString text = dateToString(2021, 3, 9);
    // Set back before the check, because a failing check leaves the function at once.
    QLocale::setDefault(QLocale::system());
    QVERIFY2(text.contains("9") && text.contains("2021"), qPrintable(text));
}

QTEST_APPLESS_MAIN(StringUtilsTest)
#include "StringUtilsTest.moc"
