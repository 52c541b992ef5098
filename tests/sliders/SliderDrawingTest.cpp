/*
 * Draws sliders into a RecordingContext, which keeps the labels, segments and time lines it
 * receives, and checks their geometry; other tests ask hitTest what lies under a given pixel.
 * Tests with a "vertical" column run once with frequency going up the view and once with it going
 * across. Times are fractions of the view from 0 to 1. The ambitus display mode and the hit
 * tolerance are global, so they outlast the test that sets them.
 */
#include "rulers/SliderMetrics.h"
#include "schemas/AmbitusData.h"
#include "sliders/RecordingContext.h"
#include "sliders/SliderData.h"

#include <QtTest>

#include <set>

namespace
{

// The counts come on top of the fundamental: 15 and 3 give 1 + 15 + 3 = 19 lines per slider.
SliderData twoSliders(int overtones, int undertones)
{
    SliderData sliders;
    sliders.setSlidersToFrequencies({200, 330});
    for (SliderRecord &slider : sliders.sliders()) {
        slider.setNumOvertones(overtones);
        slider.setNumUndertones(undertones);
    }
    return sliders;
}

} // namespace

class SliderDrawingTest : public QObject
{
    Q_OBJECT

private slots:
    // QtTest calls this after each test function and each data row, even a failed one, so a row
    // that switches the mode can't change the next.
    void cleanup() { currentAmbitusData.displayMode = Options::AmbitusData::InnerAndOuterEnd; }

    /// Two labels on each other could neither be read nor clicked.
    void labelsStandFree_data()
    {
        QTest::addColumn<bool>("vertical");
        QTest::addColumn<bool>("ranges");
        QTest::newRow("spectrogram") << true << false;
        QTest::newRow("spectrum") << false << false;
        QTest::newRow("with ranges") << true << true;
    }
    void labelsStandFree()
    {
        QFETCH(bool, vertical);
        QFETCH(bool, ranges);
        if (ranges)
            currentAmbitusData.displayMode = Options::AmbitusData::SingleFrequency;
        SliderData sliders = twoSliders(15, 3);
        RecordingContext view(vertical);
        sliders.drawSliders(view);

        QCOMPARE(view.labels.size(), std::size_t(2 * 19));
        std::set<int> columns;
        for (std::size_t i = 0; i < view.labels.size(); ++i) {
            const QRect &box = view.labels[i].box;
            QVERIFY(box.right() > box.left() && box.bottom() > box.top());
            // The coordinate along the time axis. It differs between labels of one slider only if
            // some were set aside.
            columns.insert(vertical ? box.left() : box.top());
            for (std::size_t j = 0; j < i; ++j) {
                const QRect &other = view.labels[j].box;
                // Right and bottom are exclusive.
                const bool overlap = box.left() < other.right() && other.left() < box.right() &&
                                     box.top() < other.bottom() && other.top() < box.bottom();
                QVERIFY2(!overlap, qPrintable(view.labels[i].text + " on " + view.labels[j].text));
            }
        }
        // Two sliders with their labels in one column each would give two values, so a third one
        // proves the shifting.
        QVERIFY2(columns.size() > 2, "close labels must stand beside each other");
        // Labels interrupt their lines, but never the way to the slider's ends.
        for (const RecordingContext::Segment &segment : view.segments)
            QVERIFY(segment.from <= segment.to && segment.from >= 0 && segment.to <= 1);
    }

    /// A label in a neighbour's place, or half outside the view, tells a wrong note.
    void labelsKeepToTheirSlider_data()
    {
        QTest::addColumn<bool>("vertical");
        QTest::addColumn<int>("length"); // of the time axis
        QTest::addColumn<QString>("fundamental");
        for (const bool vertical : {true, false}) {
            const char *axis = vertical ? "spectrogram" : "spectrum";
            // The check below wants 7 pixels per character, and a slider has half the length. At
            // 400 the 11 characters of the full label need 77 of 200. At 150 there are only 75, so
            // the cents go and 5 characters take 35. At 60 there are 30, so the bare name stays
            // with 14; it still fits the 20 of length 40, but not the 10 of length 20.
            QTest::addRow("%s, all parts", axis) << vertical << 400 << " 1: A3+8ct ";
            QTest::addRow("%s, no cents", axis) << vertical << 150 << "1: A3";
            QTest::addRow("%s, notes", axis) << vertical << 60 << "A3";
            QTest::addRow("%s, short notes", axis) << vertical << 40 << "A3";
            QTest::addRow("%s, no room", axis) << vertical << 20 << QString();
        }
    }
    void labelsKeepToTheirSlider()
    {
        QFETCH(bool, vertical);
        QFETCH(int, length);
        QFETCH(QString, fundamental);
        SliderData sliders;
        // 221 Hz lies about 8 cents above A3 at 220 Hz.
        sliders.setSlidersToFrequencies({221, 52});
        for (SliderRecord &slider : sliders.sliders()) {
            slider.setNumOvertones(8);
            slider.setNumUndertones(2);
        }
        RecordingContext view(vertical);
        (vertical ? view.width : view.height) = length;
        sliders.drawSliders(view);

        // One more each way, because the boxes end exclusively while QRect::contains compares
        // inclusive ends: a box whose right is the view's width still lies inside.
        const QRect all(0, 0, view.width + 1, view.height + 1);
        for (const RecordingContext::Label &label : view.labels) {
            QVERIFY2(all.contains(label.box), qPrintable(label.text));
            const bool isAcross = vertical || view.labelsUpright;
            QVERIFY(7 * label.text.size() <= (isAcross ? label.box.width() : label.box.height()));
            const int from = vertical ? label.box.left() : label.box.top();
            const int to = vertical ? label.box.right() : label.box.bottom();
            QVERIFY2(to <= length / 2 || from >= length / 2, qPrintable(label.text));
        }
        const auto &labels = view.labels;
        // The first label recorded belongs to the first slider's fundamental. The list may be
        // empty, and front() is undefined then.
        QCOMPARE(labels.empty() ? QString() : labels.front().text, fundamental);
    }

    void focusLabelComesLast()
    {
        SliderData sliders = twoSliders(3, 1);
        sliders.deleteSlider(sliders.getSlider(1));
        SliderHit hit;
        hit.slider = 0;
        hit.lineId = 1;
        sliders.setFocusLine(hit);
        RecordingContext view;
        sliders.drawSliders(view);
        QVERIFY(view.labels.back().frame && view.labels.back().text.startsWith(" 2:"));
        QCOMPARE(std::count_if(view.labels.begin(), view.labels.end(), [](const auto &label) { return label.frame; }),
                 std::ptrdiff_t(1));
    }

    void findsWhatWasDrawn_data()
    {
        QTest::addColumn<bool>("vertical");
        QTest::newRow("spectrogram") << true;
        QTest::newRow("spectrum") << false;
    }
    void findsWhatWasDrawn()
    {
        QFETCH(bool, vertical);
        SliderMetrics::setHitTolerance(3);
        SliderData sliders = twoSliders(4, 1);
        RecordingContext view(vertical);
        // Gives slider, kind and line id in one string. A positive offset goes towards higher
        // frequencies; pixel rows grow downwards, hence the minus when frequency goes up.
        const auto hitAt = [&](float time, float hz, int offset = 0) {
            QPoint pixel = view.valueToPixel(time, hz);
            (vertical ? pixel.ry() : pixel.rx()) += vertical ? -offset : offset;
            const SliderHit hit = sliders.hitTest(view, pixel);
            return QString("%1 %2 %3").arg(hit.slider).arg(hit.kind).arg(hit.lineId);
        };
        QCOMPARE(hitAt(0.2f, 400), QString("0 3 1"));
        QCOMPARE(hitAt(0.8f, 165, 2), QString("1 3 -1"));
        QCOMPARE(hitAt(0.2f, 400, 10), QString("-1 0 0"));
        // No partial of either slider lies at 700 Hz, so just the outer edges can answer.
        QCOMPARE(hitAt(0.001f, 700), QString("0 4 0"));
        QCOMPARE(hitAt(0.998f, 700), QString("1 5 0"));
        const int handle = 7 + SliderMetrics::handleOffset();
        QCOMPARE(hitAt(0.75f, 5 * 330, handle), QString("1 7 4"));
        QCOMPARE(hitAt(0.75f, 165, -handle), QString("1 8 -1"));
        QCOMPARE(hitAt(0.25f, 100, -SliderMetrics::gripOffset()), QString("0 6 -1"));
        sliders.drawSliders(view);
        // Drawing fills labelRect, so drawSliders has to come first. The lines above were found
        // without it.
        const QRect label = sliders.getSlider(0)->lines[2].labelRect[0];
        QCOMPARE(sliders.hitTest(view, label.center()).kind, SliderHit::Label);

        // Another window with the same view may have drawn since.
        RecordingContext smaller(vertical);
        smaller.scale.setRange(1000, 2000, false);
        smaller.width = smaller.height = 300;
        sliders.drawSliders(smaller);
        QCOMPARE(hitAt(0.2f, 400), QString("0 3 1"));
    }

    void touchingSlidersShareABoundary()
    {
        SliderData sliders = twoSliders(0, 0);
        RecordingContext view;
        sliders.drawHandlesAndBoundaries(view);
        QCOMPARE(view.timeLines, std::vector<float>{0.5f});
        // "Delete" removes the one that was clicked.
        SliderMetrics::setHitTolerance(3);
        for (const int beside : {-2, 2})
            QCOMPARE(sliders.hitTest(view, view.valueToPixel(0.5f, 700) + QPoint(beside, 0)).slider,
                     beside < 0 ? 0 : 1);
        // Fixed sliders count places, here two across the view, so 1.5 lands at 1.5 / 2 = 0.75.
        // The field is written directly, and refreshLayout carries it over to the view.
        sliders.getSlider(1)->rangeBegin = 1.5f;
        sliders.refreshLayout();
        view.timeLines.clear();
        sliders.drawHandlesAndBoundaries(view);
        QCOMPARE(view.timeLines, (std::vector<float>{0.5f, 0.75f}));
        // With a gap before it, the edge has no neighbour to share with and answers on both sides.
        for (const int beside : {-2, 0, 2})
            QCOMPARE(sliders.hitTest(view, view.valueToPixel(0.75f, 700) + QPoint(beside, 0)).kind,
                     SliderHit::LeftEdge);
        sliders.options.showSliders = false;
        view.timeLines.clear();
        sliders.drawHandlesAndBoundaries(view);
        sliders.drawSliders(view);
        QVERIFY(view.timeLines.empty() && view.segments.empty());
    }
};

QTEST_GUILESS_MAIN(SliderDrawingTest)
#include "SliderDrawingTest.moc"
