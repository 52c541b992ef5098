/*
 * Checks that the controls of a frequency band are hit where they are drawn, with the frequency
 * axis in either direction. A View joins a linear axis, the slider geometry and a Recorder that
 * collects rectangles in place of painting them. The main test draws two bands, asks the band list
 * what lies at a point, and compares the answer with the recorded rectangles. Other tests use the
 * geometry alone, for the strength at a pixel and for views too narrow for a slider.
 */
#include "filters/FrequencyFilterView.h"
#include "filters/FilterStrengthSliderGeometry.h"
#include "filters/FrequencyFilterData.h"
#include "interfaces/FilterDrawContext.h"

#include <QRect>
#include <QTest>

using ControlStart = double FilterStrengthSliderGeometry::*;
// Test tables keep their cells as meta types, so this pointer to member has to be declared before
// a column can hold it.
Q_DECLARE_METATYPE(ControlStart)

namespace
{

class Recorder : public FilterDrawContext
{
public:
    void rectangle(int x0, int y0, int x1, int y1) override
    {
        // A QRect made from two points includes both of them. Normalizing sorts corners that were
        // drawn from right to left or from bottom to top.
        rectangles.push_back(QRect(QPoint(x0, y0), QPoint(x1, y1)).normalized());
    }
    void line(int, int, int, int) override { ++lines; }
    void setLineColour(int, int, int, int) override {}
    void setFillColour(int, int, int, int) override {}
    void setLineWidth(float) override {}

    bool coversHit(const QPoint &point) const
    {
        return std::any_of(rectangles.begin(), rectangles.end(),
                           [&](const QRect &rectangle) { return rectangle.contains(point); });
    }
    std::vector<QRect> rectangles;
    int lines = 0;
};

/// A frequency axis of 800 pixels from 0 to 8000 Hz, and 600 pixels across.
struct View : FrequencyFilterView {
    // The base gets pointers to members of this object, so a copied View would still draw and
    // measure with the first one. The axis has 10 Hz to a pixel.
    explicit View(bool vertical)
    {
        axis.setScaleMode(LinLogConverter::Linear, false);
        axis.setSteps(800);
        axis.setRange(0.0, 8000.0, false);
        controls.update(600, vertical);
        scale = &axis;
        width = vertical ? 600 : 800;
        height = vertical ? 800 : 600;
        frequencyAxisVertical = vertical;
        geometry = &controls;
        context = &recorder;
    }
    QPoint at(double frequency, double across) const
    {
        // Swaps the coordinates for a vertical axis, so the tests can name a frequency and a place
        // across it without caring for the direction.
        const int along = pixelOf(frequency);
        const int position = static_cast<int>(across);
        return frequencyAxisVertical ? QPoint(position, along) : QPoint(along, position);
    }

    LinLogConverter axis;
    FilterStrengthSliderGeometry controls;
    Recorder recorder;
};

} // namespace

class FrequencyFilterViewTest : public QObject
{
    Q_OBJECT

private slots:
    void mapsStrength_data();
    void mapsStrength();
    void leavesOutSliderInNarrowViews();
    void hitsWhatIsDrawn_data();
    void hitsWhatIsDrawn();
    void laterBandWinsTies();
};

void FrequencyFilterViewTest::mapsStrength_data()
{
    QTest::addColumn<bool>("vertical");
    QTest::newRow("vertical axis") << true;
    QTest::newRow("horizontal axis") << false;
}

void FrequencyFilterViewTest::mapsStrength()
{
    QFETCH(bool, vertical);
    FilterStrengthSliderGeometry geometry;
    geometry.update(600, vertical);
    QVERIFY(geometry.hasSlider());
    // Across a vertical axis strength grows to the right. Across a horizontal one it grows
    // upwards, and pixel rows count downwards, so the strongest value is at the start.
    const int weakest = vertical ? geometry.sliderStart : geometry.sliderEnd;
    const int strongest = vertical ? geometry.sliderEnd : geometry.sliderStart;
    QVERIFY(std::abs(geometry.strengthAt(weakest)) < 1e-9);
    QVERIFY(std::abs(geometry.strengthAt(strongest) - 18.349) < 0.001);
    // Cutting the position to a whole pixel shifts the strength a little, hence the wide
    // tolerance. The way back from 1.0 has no such loss.
    QVERIFY(std::abs(geometry.strengthAt(static_cast<int>(geometry.unityPosition)) - 1.0) < 0.05);
    QCOMPARE(geometry.strengthPosition(1.0f), geometry.unityPosition);
}

void FrequencyFilterViewTest::leavesOutSliderInNarrowViews()
{
    FilterStrengthSliderGeometry geometry;
    for (int length = 1; length < 800; ++length) {
        for (const bool vertical : {true, false}) {
            geometry.update(length, vertical);
            // A slider may be missing, but one that is there must have a length, or there would be
            // no room to map strengths to.
            QVERIFY(!geometry.hasSlider() || geometry.sliderEnd > geometry.sliderStart);
        }
    }
    geometry.update(60, true);
    QVERIFY(!geometry.hasSlider());
}

void FrequencyFilterViewTest::hitsWhatIsDrawn_data()
{
    QTest::addColumn<bool>("vertical");
    QTest::addColumn<ControlStart>("start");
    QTest::addColumn<bool>("upper");
    QTest::addColumn<int>("hit");
    using Geometry = FilterStrengthSliderGeometry;
    for (const bool vertical : {true, false}) {
        const char *name = vertical ? "vertical" : "horizontal";
        // Keep and mute sit at the upper edge of the band on a vertical axis and at the lower edge
        // on a horizontal one. The other three are at the upper edge in both.
        QTest::addRow("keep, %s", name) << vertical << &Geometry::keepStart << vertical << int(FilterHitKeep);
        QTest::addRow("mute, %s", name) << vertical << &Geometry::muteStart << vertical << int(FilterHitMute);
        QTest::addRow("enable, %s", name) << vertical << &Geometry::enableStart << true << int(FilterHitEnable);
        QTest::addRow("delete, %s", name) << vertical << &Geometry::deleteStart << true << int(FilterHitDelete);
        QTest::addRow("link, %s", name) << vertical << &Geometry::linkStart << true << int(FilterHitLink);
    }
}

void FrequencyFilterViewTest::hitsWhatIsDrawn()
{
    QFETCH(bool, vertical);
    QFETCH(ControlStart, start);
    QFETCH(bool, upper);
    QFETCH(int, hit);
    View view(vertical);
    FrequencyFilterData data;
    data.filters = {FrequencyFilter(1000, 2000, 1), FrequencyFilter(5000, 6000, 1)};
    data.drawFilters(view, true);

    // The point is 4 pixels inside the control, at the band edge of 2000 or 1000 Hz.
    const QPoint point = view.at(upper ? 2000 : 1000, view.controls.*start + 4);
    int index = -1;
    QCOMPARE(data.hitTest(point, view, index), hit);
    QCOMPARE(index, 0);
    QVERIFY(view.recorder.coversHit(point));

    QCOMPARE(data.hitTest(view.at(1000, 300), view, index), int(FilterHitLowerHandle));
    QCOMPARE(data.hitTest(view.at(vertical ? 2000 : 1000, view.controls.sliderStart + 3), view, index),
             int(FilterHitStrength));
    // 3500 Hz is 150 pixels away from both bands. A miss must also reset the index, which still
    // holds 0 from the last hit.
    QCOMPARE(data.hitTest(view.at(3500, 300), view, index), int(FilterHitNone));
    QCOMPARE(index, -1);
    // With one band left there is no neighbour to link to, so the same place must no longer give a
    // link.
    data.filters.pop_back();
    QVERIFY(data.hitTest(view.at(2000, view.controls.linkStart + 4), view, index) != FilterHitLink);
}

void FrequencyFilterViewTest::laterBandWinsTies()
{
    View view(true);
    FrequencyFilterData data;
    // 2010 Hz is one pixel from the upper edge of the first band and one from the lower edge of
    // the second.
    data.filters = {FrequencyFilter(1000, 2000, 1), FrequencyFilter(2020, 3000, 1)};
    int index = -1;
    QCOMPARE(data.hitTest(view.at(2010, 300), view, index), int(FilterHitLowerHandle));
    QCOMPARE(index, 1);
}

QTEST_MAIN(FrequencyFilterViewTest)
#include "FrequencyFilterViewTest.moc"
