/*
 * Checks arithmetic on frame ranges and on lists of them. A range includes its start and excludes
 * its end, so 0 to 5 and 5 to 10 touch without sharing a frame, and a default range is empty. The
 * first tests move, split and compare single ranges; the later ones merge, search, intersect and
 * cut whole lists. The last one stores a range in an XML element and reads it back.
 */
#include "ranges/FrameRange.h"

#include "xml/XmlElement.h"

#include <QtTest>

using Ranges = std::vector<FrameRange>;
// Lets a list of ranges be a column in the test data, for addColumn() and QFETCH.
Q_DECLARE_METATYPE(Ranges)

class FrameRangeTest : public QObject
{
    Q_OBJECT

private slots:
    void movesKeepTheLength();
    void splitsAnotherRange_data();
    void splitsAnotherRange();
    void findsTheFramesOfOneRangeOnly();
    void compactsLists_data();
    void compactsLists();
    void findsRangesInLists_data();
    void findsRangesInLists();
    void tellsPresentFromMissingFrames();
    void keepsPiecesOfTouchingEntriesApart();
    void cutsOverlapsOutOfLists();
    void attributesSurviveStorage();
};

namespace QTest
{
// Makes a failing QCOMPARE print the ranges. The test library frees the text with delete[], so it
// has to come from qstrdup().
template <>
char *toString(const FrameRange &range)
{
    return qstrdup(range.toString().c_str());
}
template <>
char *toString(const Ranges &ranges)
{
    std::string text;
    for (const FrameRange &range : ranges)
        text += range.toString();
    return qstrdup(text.c_str());
}
} // namespace QTest

void FrameRangeTest::movesKeepTheLength()
{
    FrameRange range(0, 5);
    // With an odd length the longer half lies before the centre: 5 / 2 is 2, so the range ends at
    // 12 and starts at 7.
    range.centerOn(10);
    QCOMPARE(range, FrameRange(7, 12));
    range = FrameRange(10, 15);
    range.centerOn(0);
    QCOMPARE(range, FrameRange(-3, 2));
    range = FrameRange(10, 20);
    // The start stops at 0 here, whereas centerOn() above and moveEndTo() below do go negative.
    range.moveStartTo(-5);
    QCOMPARE(range, FrameRange(0, 10));
    range.moveEndTo(4);
    QCOMPARE(range, FrameRange(-6, 4));
}

// The rows describe what is split by the range 10 to 20: the common frames, then what remains of
// the other range. Without keepSides a single remaining piece is put in left, wherever it lies;
// with it, a piece after the range stays in right.
void FrameRangeTest::splitsAnotherRange_data()
{
    QTest::addColumn<FrameRange>("other");
    QTest::addColumn<bool>("keepSides");
    QTest::addColumn<FrameRange>("overlap");
    QTest::addColumn<FrameRange>("left");
    QTest::addColumn<FrameRange>("right");
    const FrameRange none;
    QTest::newRow("both sides") << FrameRange(5, 30) << false << FrameRange(10, 20) << FrameRange(5, 10)
                                << FrameRange(20, 30);
    QTest::newRow("right part comes as left")
        << FrameRange(15, 30) << false << FrameRange(15, 20) << FrameRange(20, 30) << none;
    QTest::newRow("right part stays right")
        << FrameRange(15, 30) << true << FrameRange(15, 20) << none << FrameRange(20, 30);
    // With no common frame the whole other range is the remaining piece.
    QTest::newRow("after") << FrameRange(20, 30) << false << none << FrameRange(20, 30) << none;
    QTest::newRow("after, sides kept") << FrameRange(20, 30) << true << none << none << FrameRange(20, 30);
    QTest::newRow("inside") << FrameRange(12, 13) << true << FrameRange(12, 13) << none << none;
}

void FrameRangeTest::splitsAnotherRange()
{
    QFETCH(FrameRange, other);
    QFETCH(bool, keepSides);
    FrameRange overlap, left, right;
    FrameRange(10, 20).split(other, overlap, left, right, keepSides);
    QTEST(overlap, "overlap");
    QTEST(left, "left");
    QTEST(right, "right");

    // The other range may be one of the outputs.
    FrameRange(10, 20).split(other, other, left, right, keepSides);
    // Holds only if split() has finished reading the other range before it writes the overlap.
    QTEST(other, "overlap");
    QTEST(left, "left");
}

void FrameRangeTest::findsTheFramesOfOneRangeOnly()
{
    FrameRange first, second;
    FrameRange(10, 20).symmetricDifference(FrameRange(15, 30), first, second);
    QCOMPARE(first, FrameRange(10, 15));
    QCOMPARE(second, FrameRange(20, 30));
    // With a common start there is only one differing piece, 20 to 30. It moves up into first, and
    // second is emptied rather than left with its old value.
    FrameRange(10, 20).symmetricDifference(FrameRange(10, 30), first, second);
    QCOMPARE(first, FrameRange(20, 30));
    QCOMPARE(second, FrameRange());
}

void FrameRangeTest::compactsLists_data()
{
    QTest::addColumn<Ranges>("ranges");
    QTest::addColumn<Ranges>("expected");
    // 0 to 5 and 5 to 10 become one, 25 to 27 disappears in 20 to 30, and the empty range is
    // dropped.
    QTest::newRow("unsorted, touching, nested, empty")
        << Ranges{{5, 10}, {0, 0}, {0, 5}, {20, 30}, {25, 27}} << Ranges{{0, 10}, {20, 30}};
    // Five entries collapse into one, as each begins no later than the previous ones end. Frame 12
    // is in no entry, which keeps 13 to 14 apart.
    QTest::newRow("long chain") << Ranges{{0, 3}, {2, 5}, {5, 6}, {6, 9}, {8, 12}, {13, 14}}
                                << Ranges{{0, 12}, {13, 14}};
    QTest::newRow("nothing") << Ranges{} << Ranges{};
}

void FrameRangeTest::compactsLists()
{
    QFETCH(Ranges, ranges);
    // Copied first, because compactRangeList() changes its argument.
    Ranges array = ranges;
    compactRangeList(ranges);
    QTEST(ranges, "expected");

    const int count = normalizeRangeArray(array.data(), static_cast<int>(array.size()));
    QCOMPARE(Ranges(array.begin(), array.begin() + count), ranges);
    // The entries behind the returned count must have been reset to empty ranges, not left with
    // old values.
    QCOMPARE(Ranges(array.begin() + count, array.end()), Ranges(array.size() - ranges.size()));
}

// The rows are looked up in 0 to 10 and 20 to 30. Found means that one entry holds the whole
// range; partial means that only some of its frames are present.
void FrameRangeTest::findsRangesInLists_data()
{
    QTest::addColumn<FrameRange>("range");
    QTest::addColumn<bool>("found");
    QTest::addColumn<bool>("partial");
    QTest::newRow("inside") << FrameRange(22, 25) << true << false;
    QTest::newRow("whole entry") << FrameRange(0, 10) << true << false;
    QTest::newRow("across the gap") << FrameRange(5, 25) << false << true;
    QTest::newRow("in the gap") << FrameRange(12, 18) << false << false;
    QTest::newRow("around an entry") << FrameRange(15, 35) << false << true;
    QTest::newRow("past the end") << FrameRange(25, 35) << false << true;
    // Ends where the first entry starts, so no frame is shared and it is not even partial.
    QTest::newRow("before the start") << FrameRange(-5, 0) << false << false;
}

void FrameRangeTest::findsRangesInLists()
{
    QFETCH(FrameRange, range);
    // Starts as true so that a result of false must have been written by findRange().
    bool partial = true;
    FrameRange holder;
    const bool found = findRange({{0, 10}, {20, 30}}, range, &partial, &holder);
    QTEST(found, "found");
    QTEST(partial, "partial");
    // When nothing was found, the holder must not contain the range either.
    QCOMPARE(holder.contains(range), found);
}

void FrameRangeTest::tellsPresentFromMissingFrames()
{
    Ranges inside, outside;
    // Sorts the frames of the second list by whether the first list has them. For 30 to 37, the
    // first list has 30 and then 32 to 34, which leaves 31 and 34 to 37 outside.
    combineRangeLists({{7, 11}, {21, 31}, {32, 34}, {40, 41}, {48, 57}},
                      {{1, 7}, {11, 13}, {24, 25}, {30, 37}, {40, 45}}, inside, outside, true);
    QCOMPARE(inside, (Ranges{{24, 25}, {30, 31}, {32, 34}, {40, 41}}));
    QCOMPARE(outside, (Ranges{{1, 7}, {11, 13}, {31, 32}, {34, 37}, {41, 45}}));
}

void FrameRangeTest::keepsPiecesOfTouchingEntriesApart()
{
    Ranges apart, merged, outside;
    // The last argument decides whether pieces that touch are joined. Without it, 5 to 15 stays
    // divided at 10, where the two entries of the first list meet.
    combineRangeLists({{0, 10}, {10, 20}}, {{5, 15}}, apart, outside, false);
    QCOMPARE(apart, (Ranges{{5, 10}, {10, 15}}));
    combineRangeLists({{0, 10}, {10, 20}}, {{5, 15}}, merged, outside, true);
    QCOMPARE(merged, (Ranges{{5, 15}}));
    QCOMPARE(outside, Ranges{});
}

void FrameRangeTest::cutsOverlapsOutOfLists()
{
    Ranges result;
    // Earlier entries win: 5 to 8 lies within the first and vanishes, 8 to 15 loses its first two
    // frames. The answer tells whether anything had to be cut, and touching is not overlapping.
    QVERIFY(makeRangesDisjoint({{0, 10}, {5, 8}, {8, 15}, {20, 25}}, result));
    QCOMPARE(result, (Ranges{{0, 10}, {10, 15}, {20, 25}}));
    QVERIFY(!makeRangesDisjoint({{0, 10}, {10, 15}}, result));
}

void FrameRangeTest::attributesSurviveStorage()
{
    AdvXMLParser::Element element("Range");
    FrameRange(-3, 2000000000).saveToElement(element);
    FrameRange range;
    range.loadFromElement(element);
    QCOMPARE(range, FrameRange(-3, 2000000000));
    element.removeAttribute("end");
    // A different end shows that a missing attribute leaves the field as it was, instead of
    // setting it to 0 or to the stored value.
    range.end = 7;
    range.loadFromElement(element);
    QCOMPARE(range, FrameRange(-3, 7));
}

QTEST_APPLESS_MAIN(FrameRangeTest)
#include "FrameRangeTest.moc"
