#include "colours/ColorTable.h"
#include "markers/FileMarkerDBXMLContent.h"
#include "markers/FileMarkerData.h"
#include "ranges/FrameNumberFormatter.h"

#include <QTest>

class FileMarkerTest : public QObject
{
    Q_OBJECT

private slots:
    void decodesColorWords_data();
    void decodesColorWords();
    void findsLabelAndTake();
    void keepsMarkersInFiles();
    void addsEachRangeOnce();
    void mergesAndDeletesTheSelection();
    void stepsThroughMarkers();
    void hitsMarkersUnderTheMouse();
};

void FileMarkerTest::decodesColorWords_data()
{
    QTest::addColumn<int>("word");
    QTest::addColumn<bool>("point");
    QTest::addColumn<int>("kind");
    QTest::addColumn<int>("color");
    QTest::newRow("range") << 0x123456 << false << int(FileMarker::RangeKind) << 0x123456;
    QTest::newRow("point") << 0x01123456 << true << int(FileMarker::Point) << 0x123456;
    QTest::newRow("take") << 0x01123456 << false << int(FileMarker::Automatic) << 0x123456;
    QTest::newRow("description") << -2 << true << int(FileMarker::Description) << 0xFFFFFE;
    QTest::newRow("thumb up") << -3 << true << int(FileMarker::ThumbUp) << 0x61AB83;
    QTest::newRow("thumb down") << -4 << false << int(FileMarker::ThumbDown) << 0x1818CC;
}

void FileMarkerTest::decodesColorWords()
{
    QFETCH(int, word);
    QFETCH(bool, point);
    const FileMarker::KindAndColor decoded = FileMarker::decodeColor(word, point);
    QTEST(int(decoded.kind), "kind");
    QTEST(int(decoded.color), "color");
}

void FileMarkerTest::findsLabelAndTake()
{
    FileMarker marker(nullptr, 1, {0, 10}, "take 12 b\tmore\r\nlines", 0x123456, FileMarker::Automatic, false);
    QCOMPARE(marker.label(), std::string("take 12 b"));
    QCOMPARE(marker.takeNumber(), std::string("12"));
    marker.setText("take");
    QVERIFY(marker.takeNumber().empty());

    FileMarker first(nullptr, 1, {100, 200}, "a", 7, FileMarker::Automatic, false);
    first.merge(FileMarker(nullptr, 2, {150, 400}, "b", 8, FileMarker::RangeKind, false));
    QCOMPARE(first.getFrameRange(), FrameRange(100, 400));
    QCOMPARE(first.text(), std::string("a\r\nb"));
    QCOMPARE(first.colorWord(), 7);
}

void FileMarkerTest::keepsMarkersInFiles()
{
    FileMarkerData::IdCounter counter;
    FileMarkerData markers(&counter);
    FileMarkerDBXMLContent header(&markers, true);
    markers.appendMarker(nullptr, 0, {}, "About \"this\" <file>", FileMarker::kDescriptionWord);
    markers.appendMarker(nullptr, 1, {10, 20}, "ä & ♪", 0x123456);
    markers.setCompare(1, true);
    std::string text;
    markers.saveToString(text);

    FileMarkerData loaded;
    FileMarkerDBXMLContent loadedHeader(&loaded, false);
    loaded.loadFromString(text.c_str());
    QVERIFY(loaded.equals(markers));
    QVERIFY(loaded.markers()[1].compare);
    QCOMPARE(loadedHeader.tag, header.tag);
    QCOMPARE(loadedHeader.saveTime, header.saveTime);
}

void FileMarkerTest::addsEachRangeOnce()
{
    FileMarkerData::IdCounter counter;
    FileMarkerData markers(&counter);
    markers.appendMarker(nullptr, 99, {}, "file", FileMarker::kDescriptionWord);
    const auto second = markers.addMarker(2, 3, 0.001, "b", FileMarkerData::kAutomaticColor, nullptr);
    const auto first = markers.addMarker(1, 2, 0.001, "a", 0x112233, nullptr);
    QCOMPARE(second, std::int64_t(-1));
    QCOMPARE(markers.addMarker(2, 3, 0.001, "again", 0, nullptr), second);
    QCOMPARE(markers.markers().size(), std::size_t(3));
    QCOMPARE(markers.markers()[0].id, std::int64_t(99));
    QCOMPARE(markers.markers()[1].id, first);
    QCOMPARE(int(markers.markers()[2].kindAndColor().kind), int(FileMarker::Automatic));
    QCOMPARE(markers.currentId(), first);
}

void FileMarkerTest::mergesAndDeletesTheSelection()
{
    FileMarkerData markers;
    for (int i = 0; i < 5; ++i)
        markers.appendMarker(nullptr, i, {10 * i, 10 * i + 5}, std::string(1, char('a' + i)), 0);
    QVERIFY(!markers.mergeSelectedMarkers().first);
    markers.selectIds({1, 3, 4});
    QVERIFY(markers.hasSelection(true));
    QCOMPARE(markers.mergeSelectedMarkers(), std::make_pair(true, std::int64_t(1)));
    QCOMPARE(markers.markers().size(), std::size_t(3));
    QCOMPARE(markers.markers()[1].text(), std::string("b\r\nd\r\ne"));
    QCOMPARE(markers.markers()[1].getFrameRange(), FrameRange(10, 45));
    QVERIFY(!markers.hasSelection(true) && markers.hasSelection(false));
    QVERIFY(markers.deleteSelectedMarkers());
    QVERIFY(!markers.deleteSelectedMarkers() && !markers.hasSelection(false));
}

void FileMarkerTest::stepsThroughMarkers()
{
    FileMarkerData markers;
    QCOMPARE(markers.selectNext(-1), nullptr);
    for (int i = 1; i <= 3; ++i)
        markers.appendMarker(nullptr, i, {10 * i, 10 * i + 5}, {}, 0);
    QCOMPARE(markers.selectPrevious(-1), nullptr);
    QCOMPARE(markers.selectNext(-1)->id, std::int64_t(1));
    QCOMPARE(markers.selectNext(15)->id, std::int64_t(2));
    QCOMPARE(markers.selectNext(30), nullptr);
    QVERIFY(!markers.hasSelection(false));
    QCOMPARE(markers.selectPrevious(100)->id, std::int64_t(3));
    QCOMPARE(markers.selectPrevious(-1)->id, std::int64_t(2));
    QCOMPARE(markers.selectPrevious(5)->id, std::int64_t(2)); // none before: stays
}

void FileMarkerTest::hitsMarkersUnderTheMouse()
{
    FileMarkerData markers;
    markers.appendMarker(nullptr, 0, {}, "file", FileMarker::kDescriptionWord);
    markers.appendMarker(nullptr, 1, {100, 300}, "range", 0);
    markers.appendMarker(nullptr, 2, {200, 200}, "point", 0);
    LinearMapping mapping; // one pixel for each frame
    mapping.centre = mapping.targetCentre = 0;
    FileMarker *marker = nullptr;
    const auto hit = [&](int x) { return markers.hitTest({0, 1000}, mapping, x, marker); };
    QCOMPARE(hit(201), FileMarkerData::PointHit);
    QCOMPARE(marker->id, std::int64_t(2));
    QCOMPARE(hit(101), FileMarkerData::StartEdge);
    QCOMPARE(hit(299), FileMarkerData::EndEdge);
    QCOMPARE(hit(150), FileMarkerData::Inside);
    QCOMPARE(hit(400), FileMarkerData::NoHit);
    QCOMPARE(FileMarkerData::rangeText(*markers.findMarker(2), false, 0.01, FrameNumberFormatter(true, true, 10)),
             std::string("2"));
}

QTEST_MAIN(FileMarkerTest)
#include "FileMarkerTest.moc"
