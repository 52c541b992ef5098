/*
 * Checks the colour map model without a window: how its sliders or its generator function become a
 * lookup table, how it is read from and written to XML, and how sliders are dragged, added,
 * removed and found under the mouse. Sliders have a position from 0 to 1, and rendering spreads
 * that range over the table's entries. A colour has red in its lowest byte and, in a table,
 * opacity in its highest.
 */
#include "colours/ColorGradientModel.h"
#include "colours/ColorHelpers.h"
#include "colours/ColorLookupTable.h"

#include <QPoint>
#include <QtTest>

class ColorGradientModelTest : public QObject
{
    Q_OBJECT

private slots:
    void rendersBuiltInDefault();
    void rendersBackgroundRamp();
    void fadesInOnlyTheFirstEntries();
    void rendersGenerator();
    void interpolates_data();
    void interpolates();
    void readsSlidersInAnyOrder();
    void readsInterpolation_data();
    void readsInterpolation();
    void survivesRoundTrip();
    void draggingPastTheEndMergesUntilRelease();
    void removesInnerSlidersOnly();
    void generatorBecomesSliders();
    void findsNearestHandle();
};

static quint32 alphaOf(quint32 entry)
{
    return entry >> 24;
}

// In 4096 entries, entry 512 is position 1/8 and entry 2048 is 1/2. With red in the low byte,
// 0x0080FF is orange. With a fade of 0, every entry is opaque.
void ColorGradientModelTest::rendersBuiltInDefault()
{
    ColorGradientModel model(true);
    QVERIFY(!model.needsSaving());
    ColorLookupTable table(4096);
    model.renderColorTable(table, 0, 0);
    QCOMPARE(table.entries.size(), std::size_t(4096));
    QCOMPARE(table.entries[0], 0xFF000000u);
    QCOMPARE(table.entries[512], 0xFF00FF00u);
    QCOMPARE(table.entries[2048], 0xFF0080FFu);
    QVERIFY(std::all_of(table.entries.begin(), table.entries.end(), [](quint32 c) { return alphaOf(c) == 255; }));
}

// The second argument of the table sets aside the first 96 entries for the background. While the
// map interpolates they are plain background; without interpolation they blend from transparent
// background to the map's first colour.
void ColorGradientModelTest::rendersBackgroundRamp()
{
    ColorGradientModel model(true);
    ColorLookupTable table(4096, 96);
    model.renderColorTable(table, 0xFF302010, 0);
    QCOMPARE(table.entries[0], 0xFF302010u);
    QCOMPARE(table.entries[95], 0xFF302010u);
    model.setInterpolation(ColorGradientModel::None);
    model.renderColorTable(table, 0xFF302010, 0);
    QCOMPARE(table.entries[0], 0x00302010u);
    // Entry 48 is half of 96: the opacity is 0x80 and each part of the background is halved on the
    // way to black, 0x30 to 0x18, 0x20 to 0x10 and 0x10 to 0x08.
    QCOMPARE(table.entries[48], 0x80181008u);
}

// The fade covers 4096 * 0.42 = 1720 entries, counted from the start of the table. Entry 860 is
// halfway, 127.5 rounded to 128; entry 1719 gives 254.85, which rounds to 255, so the fade joins
// the opaque part without a step.
void ColorGradientModelTest::fadesInOnlyTheFirstEntries()
{
    ColorGradientModel model(true);
    ColorLookupTable table(4096, 96);
    model.renderColorTable(table, 0, 0.42f);
    QCOMPARE(alphaOf(table.entries[0]), 0u);
    QCOMPARE(alphaOf(table.entries[860]), 128u);
    QCOMPARE(alphaOf(table.entries[1719]), 255u);
    QCOMPARE(alphaOf(table.entries[1720]), 255u);
}

void ColorGradientModelTest::rendersGenerator()
{
    ColorGradientModel model;
    model.useGenerator = true;
    // With 101 entries the last one is exactly position 1 and each step is 0.01. Entry 8 is
    // therefore at 0.92 + 0.08, a full turn, which equals phase 0.
    ColorLookupTable table(101);
    model.renderColorTable(table, 0, 0);
    // The ramp begins at phase 0.92 and comes back to it after one turn.
    QCOMPARE(table.entries[0], packColor(QColor(240, 18, 125)));
    QCOMPARE(table.entries[100], table.entries[0]);
    QCOMPARE(table.entries[8], packColor(sinebowColor(0)));
    QPoint anywhere;
    // While the generator is on there are no sliders to hit, and a click must not add one.
    QVERIFY(!model.sliderAtOrAdd(anywhere, 0.5));
}

// Expected colours between black at 0 and white at 1. Without interpolation the nearer slider
// wins, and the middle goes to the upper one. Linear gives 0.25 * 255 = 63.75, so 0x40. Smooth
// follows half a cosine wave: (1 - cos(45°)) / 2 = 0.146, times 255 is 37, so 0x25.
void ColorGradientModelTest::interpolates_data()
{
    QTest::addColumn<int>("mode");
    QTest::addColumn<quint32>("quarter");
    QTest::addColumn<quint32>("half");
    QTest::newRow("none") << 0 << 0x000000u << 0xFFFFFFu;
    QTest::newRow("linear") << 1 << 0x404040u << 0x808080u;
    QTest::newRow("smooth") << 2 << 0x252525u << 0x808080u;
}

void ColorGradientModelTest::interpolates()
{
    QFETCH(int, mode);
    ColorGradientModel model;
    // A map without sliders still gets its two ends.
    model.loadFromString("<ColorGradient/>");
    QCOMPARE(model.sliders.size(), std::size_t(2));
    model.setInterpolation(mode);
    // An unknown mode is ignored and the one set before stays.
    model.setInterpolation(7);
    ColorLookupTable table(256);
    model.renderColorTable(table, 0, 0);
    QTEST(model.colorAt(0.25), "quarter");
    QTEST(model.colorAt(0.5), "half");
}

// Sliders are sorted by position, and two at the same position keep the order of the file.
// Elements with other names are skipped. The file has no slider at 0, so a black one is added, but
// its own slider at 1 is kept.
void ColorGradientModelTest::readsSlidersInAnyOrder()
{
    ColorGradientModel model;
    model.loadFromString("<ColorGradient><Sliders><Slider pos='1.0' color='3'/><Other/><Slider pos='0.5' color='1'/>"
                         "<Slider pos='0.5' color='2'/></Sliders></ColorGradient>");
    std::vector<quint32> colors;
    for (const auto &slider : model.sliders)
        colors.push_back(slider.color);
    QCOMPARE(colors, (std::vector<quint32>{0, 1, 2, 3}));
}

// The attribute holds either a truth value or the number of a mode. A number outside the known
// modes counts as plain true, so 7 gives linear.
void ColorGradientModelTest::readsInterpolation_data()
{
    QTest::addColumn<QString>("value");
    QTest::addColumn<int>("mode");
    QTest::newRow("true") << "true" << 1;
    QTest::newRow("false") << "false" << 0;
    QTest::newRow("2") << "2" << 2;
    QTest::newRow("7") << "7" << 1;
    QTest::newRow("empty") << "" << 0;
}

void ColorGradientModelTest::readsInterpolation()
{
    QFETCH(QString, value);
    ColorGradientModel model;
    // Set to something else first, so that a value the loader failed to read would show as 2.
    model.setInterpolation(2);
    model.loadFromString(QString("<ColorGradient interpolateColors='%1'/>").arg(value).toUtf8());
    QTEST(model.interpolation(), "mode");
}

void ColorGradientModelTest::survivesRoundTrip()
{
    ColorGradientModel model(true);
    model.isDefault = false;
    model.setInterpolation(2);
    model.gamma = 1.5;
    model.offset = 0.25;
    model.range = 2;
    model.useGenerator = true;
    model.linkedColors.setColor(ColorTable::OctaveLine, 0x123456);
    std::string first, second;
    model.saveToString(first);
    ColorGradientModel copy;
    copy.loadFromString(first.c_str());
    copy.saveToString(second);
    QCOMPARE(second, first);
    // Colours are written with red first: 0x123456 has 0x56 as its red part and becomes 563412.
    QVERIFY(first.find("name=\"OctaveLine\" value=\"563412\"") != std::string::npos);

    // Settings without effect are left out. Offset and range still hold 0.25 and 2 here, but they
    // go with the generator. The string still has the earlier text, so saving must replace it and
    // not append.
    model.gamma = 1;
    model.useGenerator = false;
    model.saveToString(first);
    for (const char *name : {"gamma", "enerator", "offset", "range"})
        QVERIFY(first.find(name) == std::string::npos);
}

// Dragging a slider over the end swallows the end slider, and dragging back brings it out again,
// as long as the button is held. Releasing makes the merge final.
void ColorGradientModelTest::draggingPastTheEndMergesUntilRelease()
{
    ColorGradientModel model;
    model.loadFromString("<ColorGradient><Sliders><Slider pos='0.5' color='255'/></Sliders></ColorGradient>");
    model.selected = &*std::next(model.sliders.begin());

    model.dragSelectedSlider(1.2);
    QCOMPARE(model.sliders.size(), std::size_t(2));
    QCOMPARE(model.sliders.back().color, 255u);
    model.dragSelectedSlider(0.8);
    QCOMPARE(model.sliders.size(), std::size_t(3));
    QCOMPARE(model.selected->pos, 0.8);
    // The white end slider that came back stands before the dragged one, although 1 is greater
    // than 0.8. During a drag the list is not in order of position, which is why sortSliders() is
    // called below.
    QCOMPARE(std::next(model.sliders.begin())->color, 0xFFFFFFu);

    model.dragSelectedSlider(1.2);
    model.endDrag();
    model.dragSelectedSlider(0.8);
    model.sortSliders();
    // Had white returned after the release, it would be last after sorting.
    QCOMPARE(model.sliders.back().color, 255u);
}

void ColorGradientModelTest::removesInnerSlidersOnly()
{
    ColorGradientModel model(true);
    model.selected = &model.sliders.front();
    model.removeSelectedSlider();
    QCOMPARE(model.sliders.size(), std::size_t(7));
    // Added at the back, behind the slider at 1. It can still be removed, so what makes an end is
    // the position and not the place in the list.
    model.sliders.emplace_back(0.7, 0);
    model.selected = &model.sliders.back();
    model.removeSelectedSlider();
    QCOMPARE(model.sliders.size(), std::size_t(7));
    // The selection points at a list element, so it must be cleared along with the element.
    QVERIFY(!model.selected);
    model.spaceEvenly();
    // Seven sliders leave six gaps, so index 3 lands on 3/6.
    QCOMPARE(std::next(model.sliders.begin(), 3)->pos, 0.5);
    model.reverseColors();
    QCOMPARE(model.sliders.front().color, 0x0000FFu);
}

// Each of the 16 sliders takes the first entry of its share of 1600 / 16 = 100 entries. The last
// one reads entry 15 * 100 = 1500, yet it sits at position 1, so the map reaches its end.
void ColorGradientModelTest::generatorBecomesSliders()
{
    ColorGradientModel model;
    model.useGenerator = true;
    ColorLookupTable table(1600);
    model.renderColorTable(table, 0, 0);
    model.useGenerator = false;
    model.slidersFromTable(table, 16);
    QCOMPARE(model.sliders.size(), std::size_t(16));
    QCOMPARE(model.sliders.back().pos, 1.0);
    QCOMPARE(model.sliders.back().color, table.entries[1500]);
}

// Both handles end at x = 10 and reach down to y = 100, so where they overlap the nearer centre
// decides. At y = 40 both are 20 away and the first wins. At x = 11 the point is past the right
// edge and hits nothing.
void ColorGradientModelTest::findsNearestHandle()
{
    ColorGradientModel model(true);
    auto &first = model.sliders.front();
    auto &last = model.sliders.back();
    first.right = last.right = 10;
    first.bottom = last.bottom = 100;
    first.center = 20;
    last.center = 60;
    QCOMPARE(model.sliderAt(QPoint(10, 100)), &last);
    QCOMPARE(model.sliderAt(QPoint(5, 40)), &first);
    QVERIFY(!model.sliderAt(QPoint(11, 20)));
}

// Needs no window system: the colours and points used here work without a GUI application.
QTEST_GUILESS_MAIN(ColorGradientModelTest)
#include "ColorGradientModelTest.moc"
