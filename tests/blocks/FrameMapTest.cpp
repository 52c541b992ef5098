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
        QTest::addColumn<BlockList>("after");
        QTest::addColumn<std::vector<int>>("places"); ///< of 0, 20, 50, 90 and the end
        QTest::addColumn<int>("origin");
        QTest::newRow("unchanged") << list({{0, 0, 0}}, 100) << std::vector<int>{0, 20, 50, 90, 100} << 0;
        QTest::newRow("start cut off") << list({{0, 0, 30}}, 70) << std::vector<int>{-1, -1, 20, 60, 70} << 30;
        QTest::newRow("middle cut out") << list({{0, 0, 0}, {40, 0, 60}}, 80) << std::vector<int>{0, 20, -1, 70, 80}
                                        << 0;
        QTest::newRow("pasted before") << list({{0, 3, 0}, {10, 0, 0}}, 110) << std::vector<int>{10, 30, 60, 100, 110}
                                       << -1;
        QTest::newRow("faded in") << list({{0, 3, 0}, {30, 0, 30}}, 100) << std::vector<int>{0, 20, 50, 90, 100} << 0;
        QTest::newRow("all filtered, end cut off")
            << list({{0, 3, 0}}, 80) << std::vector<int>{-1, -1, -1, -1, 80} << -1;
        QTest::newRow("faded, then a cut behind")
            << list({{0, 3, 0}, {30, 0, 30}, {60, 0, 80}}, 80) << std::vector<int>{0, 20, 50, 70, 80} << 0;
        QTest::newRow("halves exchanged")
            << list({{0, 0, 50}, {50, 0, 0}}, 100) << std::vector<int>{50, 70, 0, 40, 100} << 50;
    }
    void followsEdits()
    {
        QFETCH(BlockList, after);
        QFETCH(std::vector<int>, places);
        QFETCH(int, origin);
        const FrameMap map(list({{0, 0, 0}}, 100), after);
        std::vector<int> found;
        for (const int frame : {0, 20, 50, 90, 100})
            found.push_back(int(map.map(frame)));
        QCOMPARE(found, places);
        QCOMPARE(int(map.origin()), origin);
    }
};

QTEST_GUILESS_MAIN(FrameMapTest)
#include "FrameMapTest.moc"
