/*
 * Checks a single SliderRecord without a view: how it makes lines from a fundamental and two
 * counts, and how dragging, inverting and restoring change them. Id 0 is the fundamental, id n
 * lies at n + 1 times its frequency, and id -n at the fundamental divided by n + 1. Lines and
 * labels are looked at after generateLines, while fundamental, counts and selection are read right
 * after a change.
 */
#include "sliders/SliderRecord.h"

#include "ranges/LinearMapping.h"
#include "sliders/SliderDataSnapshot.h"

#include <QtTest>

namespace
{

SliderRecord record(float hz, int overtones, int undertones)
{
    SliderRecord slider;
    slider.setFundamental(false, hz);
    slider.setNumOvertones(overtones);
    slider.setNumUndertones(undertones);
    return slider;
}

/// Ids of the lines, those with a full label in brackets.
QString lineList(const SliderRecord &slider)
{
    QStringList ids;
    // Each list first appends its patterns, then the second loop fills in the ids. The index
    // starts at the list's own block: after 2 undertones and 3 lines the size is 5, and 5 - 3 = 2
    // is the first of the lines.
    for (const std::vector<Line> *list : {&slider.undertoneLines, &slider.lines}) {
        for (const Line &line : *list)
            ids << (line.labelShown ? "[%1]" : "%1");
        for (const Line &line : *list)
            ids[ids.size() - int(list->size()) + int(&line - list->data())] =
                ids[ids.size() - int(list->size()) + int(&line - list->data())].arg(line.id);
    }
    return ids.join(' ');
}

} // namespace

class SliderRecordTest : public QObject
{
    Q_OBJECT

private slots:
    void makesLines_data()
    {
        QTest::addColumn<int>("overtones");
        QTest::addColumn<int>("undertones");
        QTest::addColumn<bool>("hideMiddle");
        QTest::addColumn<bool>("octavesOnly");
        QTest::addColumn<QString>("lines");
        QTest::newRow("one") << 0 << 0 << false << false << "[0]";
        QTest::newRow("all") << 2 << 2 << false << false << "[-1] [-2] [0] [1] [2]";
        QTest::newRow("outer labels") << 5 << 3 << true << false << "-1 -2 [-3] [0] 1 2 3 4 [5]";
        // Lines -1, -3 and -7 are a half, a quarter and an eighth, thus octaves. The label belongs
        // to the outermost undertone: with 7 that is an octave, with 6 it is a seventh, which is
        // left out along with its label.
        QTest::newRow("octaves, last one labelled") << 0 << 7 << true << true << "-1 -3 [-7] [0]";
        QTest::newRow("octaves, none labelled") << 0 << 6 << true << true << "-1 -3 [0]";
        QTest::newRow("up to half the sample rate") << 1000 << 0 << true << false << "[0] 1 2 3 4 5 6 7 8 9";
    }
    void makesLines()
    {
        QFETCH(int, overtones);
        QFETCH(int, undertones);
        QFETCH(QString, lines);
        SliderLabelFormat format;
        // qData points at the value of the current row, so it can go straight into the field; the
        // type named must be that of the column.
        format.hideMiddleLabels = *static_cast<bool *>(QTest::qData("hideMiddle", QMetaType::Bool));
        format.undertoneOctavesOnly = *static_cast<bool *>(QTest::qData("octavesOnly", QMetaType::Bool));
        SliderRecord slider = record(100, overtones, undertones);
        slider.generateLines(format, 1000);
        QCOMPARE(lineList(slider), lines);

        // A locked format holds whatever the options say later.
        slider.lockLabelFormat(format);
        slider.generateLines(SliderLabelFormat(), 1000);
        QCOMPARE(lineList(slider), lines);
    }

    void labelsTellThePartial()
    {
        SliderRecord slider = record(220, 2, 1);
        slider.generateLines(SliderLabelFormat(), 20000);
        QCOMPARE(slider.findLine(-1)->label, QString(" 1/2: A2 "));
        // 3 * 220 = 660 Hz is about 2 cents above E5 at 659.26 Hz.
        QCOMPARE(slider.findLine(2)->label, QString(" 3: E5+2ct "));
    }

    void countsPartialsByFrequency()
    {
        SliderRecord slider = record(123.4f, 0, 0);
        for (int count : {0, 1, 2, 6, 300}) {
            // Dragging a handle to a line's exact frequency must include the line.
            slider.setTopFrequency(slider.lineFrequency(count));
            QCOMPARE(slider.numOvertones, count);
            // 60 Hz is less than the 123.4 Hz to the next line, so the count must not rise.
            slider.setTopFrequency(slider.lineFrequency(count) + 60);
            QCOMPARE(slider.numOvertones, count);
        }
        slider.setBottomFrequency(slider.lineFrequency(-2));
        QCOMPARE(slider.numUndertones, 2);
        slider.setBottomFrequency(200);
        QCOMPARE(slider.numUndertones, 0);
        slider.setBottomFrequency(-5);
        // The limit is 1 Hz: 123.4 / 123 is just above it and 123.4 / 124 below, so line -122 is
        // the last.
        QCOMPARE(slider.numUndertones, 122);
    }

    void movingAPartialMovesTheFundamental()
    {
        SliderRecord slider = record(220, 4, 4);
        slider.setLineFrequency(-2, false, 100);
        QCOMPARE(slider.fundamental, 300.0f);
        slider.setLineFrequency(-2, false, 0.5f);
        // 0.5 is raised to 1 Hz first, which gives 3 * 1 instead of 1.5.
        QCOMPARE(slider.fundamental, 3.0f);
        slider.setLineFrequency(3, false, 1000);
        QCOMPARE(slider.fundamental, 250.0f);
        slider.setLineFrequency(0, true, 435);
        // With true the frequency snaps to a note: 435 Hz is about 20 cents below A4.
        QCOMPARE(slider.fundamental, 440.0f);
        slider.setLineFrequency(3, false, std::nanf(""));
        QVERIFY(slider.fundamental >= 1);
    }

    void inverts()
    {
        SliderRecord slider = record(100, 0, 3);
        slider.invert();
        QCOMPARE(slider.fundamental, 25.0f);
        QCOMPARE(slider.numOvertones, 3);
        slider.invert();
        QCOMPARE(slider.fundamental, 100.0f);
        QCOMPARE(slider.numUndertones, 3);
        QCOMPARE(slider.numOvertones, 0);
        slider = record(100, 1, 0);
        slider.invert();
        QCOMPARE(slider.fundamental, 100.0f);
    }

    /// Undo must not mix up lines beyond 127.
    void capturesHighPartials()
    {
        SliderRecord slider = record(55, 217, 200);
        for (const int id : {200, -150, 0})
            slider.setLineSelected(id, true);
        SliderRecordState state;
        slider.capture(state);
        SliderRecord restored;
        restored.restore(state);
        QCOMPARE(restored.selectedLineIds, (std::vector<int>{-150, 0, 200}));
        restored.generateLines(SliderLabelFormat(), 20000);
        QVERIFY(restored.findLine(200)->selected && restored.findLine(-150)->selected &&
                !restored.findLine(199)->selected);
        restored.setNumOvertones(100);
        QCOMPARE(restored.selectedLineIds, (std::vector<int>{-150, 0}));
    }

    void edgesPassEachOther()
    {
        SliderRecord slider;
        slider.viewLeft = 0.2f;
        slider.viewRight = 0.4f;
        slider.dragState = SliderRecord::DragRightEdge;
        slider.dragEdge(0.1f, LinearMapping());
        // Pulled past 0.2, the dragged edge becomes the left one. The drag state has to change
        // sides with it, so that the next call moves this edge back without being told.
        QCOMPARE(slider.viewLeft, 0.1f);
        QCOMPARE(slider.viewRight, 0.2f);
        slider.dragEdge(0.3f, LinearMapping());
        QCOMPARE(slider.viewLeft, 0.2f);
        QCOMPARE(slider.rangeEnd, 0.3f);
    }
};

QTEST_GUILESS_MAIN(SliderRecordTest)
#include "SliderRecordTest.moc"
