#include "blocks/FrameMap.h"

#include "blocks/BlockList.h"

#include <QtTest>

#include <array>

Q_DECLARE_METATYPE(BlockList)
Q_DECLARE_METATYPE(std::vector<int>)

namespace
{
/// Each block: first document frame, file, first frame there.
BlockList list(const std::vector<std::array<int, 3>> &blocks, int end)
{
    BlockList result(end);
    for (const auto &[start, file, frame] : blocks)
        result.blocks.push_back({start, file, frame - start});
    return result;
}
} // namespace

class FrameMapTest : public QObject
{
    Q_OBJECT

private slots:
    void followsEdits_data()
    {
        QTest::addColumn<BlockList>("faded"); ///< blocks that a fade or a filter has put in the place of old ones
        QTest::addColumn<BlockList>("after");
        QTest::addColumn<std::vector<int>>("places"); ///< of 0, 20, 50, 90 and the end
        QTest::addColumn<FrameRange>("stretch");      ///< what is left of [40, 70)
        QTest::addColumn<int>("origin");
        const BlockList none;
        QTest::newRow("unchanged") << none << list({{0, 0, 0}}, 100) << std::vector<int>{0, 20, 50, 90, 100}
                                   << FrameRange(40, 70) << 0;
        QTest::newRow("start cut off") << none << list({{0, 0, 30}}, 70) << std::vector<int>{-1, -1, 20, 60, 70}
                                       << FrameRange(10, 40) << 30;
        QTest::newRow("middle cut out") << none << list({{0, 0, 0}, {40, 0, 60}}, 80)
                                        << std::vector<int>{0, 20, -1, 70, 80} << FrameRange(40, 50) << 0;
        QTest::newRow("end cut off") << none << list({{0, 0, 0}}, 45) << std::vector<int>{0, 20, -1, -1, 45}
                                     << FrameRange(40, 45) << 0;
        QTest::newRow("all of it cut out")
            << none << list({{0, 0, 0}, {40, 0, 70}}, 70) << std::vector<int>{0, 20, -1, 60, 70} << FrameRange() << 0;
        QTest::newRow("pasted before") << none << list({{0, 3, 0}, {10, 0, 0}}, 110)
                                       << std::vector<int>{10, 30, 60, 100, 110} << FrameRange(50, 80) << -1;
        QTest::newRow("pasted into it") << none << list({{0, 0, 0}, {60, 3, 0}, {70, 0, 60}}, 110)
                                        << std::vector<int>{0, 20, 50, 100, 110} << FrameRange(40, 80) << 0;
        QTest::newRow("pasted behind") << none << list({{0, 0, 0}, {70, 3, 0}, {80, 0, 70}}, 110)
                                       << std::vector<int>{0, 20, 50, 100, 110} << FrameRange(40, 70) << 0;
        QTest::newRow("faded in") << list({{0, 3, 0}}, 30) << list({{0, 3, 0}, {30, 0, 30}}, 100)
                                  << std::vector<int>{0, 20, 50, 90, 100} << FrameRange(40, 70) << 0;
        QTest::newRow("all filtered, end cut off") << list({{0, 3, 0}}, 100) << list({{0, 3, 0}}, 80)
                                                   << std::vector<int>{0, 20, 50, -1, 80} << FrameRange(40, 70) << 0;
        QTest::newRow("faded, then a cut in it")
            << list({{30, 3, 0}}, 60) << list({{0, 0, 0}, {30, 3, 15}, {45, 0, 60}}, 85)
            << std::vector<int>{0, 20, 35, 75, 85} << FrameRange(30, 55) << 0;
        QTest::newRow("halves exchanged") << none << list({{0, 0, 50}, {50, 0, 0}}, 100)
                                          << std::vector<int>{50, 70, 0, 40, 100} << FrameRange(0, 20) << 50;
        QTest::newRow("phrase moved to the end") << none << list({{0, 0, 0}, {40, 0, 70}, {70, 0, 40}}, 100)
                                                 << std::vector<int>{0, 20, 80, 60, 100} << FrameRange(70, 100) << 0;
        QTest::newRow("copy at the end, cut in the old phrase")
            << none << list({{0, 0, 0}, {45, 0, 50}, {95, 0, 40}}, 125) << std::vector<int>{0, 20, 45, 85, 125}
            << FrameRange(40, 65) << 0;
    }
    void followsEdits()
    {
        QFETCH(BlockList, faded);
        QFETCH(BlockList, after);
        QFETCH(std::vector<int>, places);
        BlockList before = list({{0, 0, 0}}, 100);
        FrameMap(before, before).replaceIn(before, faded);
        const FrameMap map(before, after);
        std::vector<int> found;
        for (const int frame : {0, 20, 50, 90, 100})
            found.push_back(int(map.map(frame)));
        QCOMPARE(found, places);
        QTEST(map.map(40, 70), "stretch");
        QTEST(int(map.origin()), "origin");
    }
};

QTEST_GUILESS_MAIN(FrameMapTest)
#include "FrameMapTest.moc"
