/*
 * Draws frequency views with OpenGL and compares the pixels with what the scale and the time axis
 * promise. init() gives each test a new engine with a grey colour map. A test then opens a
 * generated sound, builds a TestFrequencyView on the engine, sets ranges or a selection through
 * its input and session, calls analyse() to compute columns and draw() to get an image. Leaving
 * out analyse() is deliberate where a test shows what drawing alone can do. The colour table
 * belongs to the process, not to the engine, so a test that changes it must restore it.
 */
#include "TestFrequencyView.h"

#include "colours/ColorTable.h"
#include "foundation/Rounding.h"
#include "schemas/SchemaManager.h"
#include "support/OpenGLTest.h"

#include <QtTest>

#include <algorithm>

using Layout = TestFrequencyView::Layout;
// QTest keeps the values of a data column in a QVariant, which needs this for a type of our own.
// It has to stand outside the namespaces.
Q_DECLARE_METATYPE(Layout)

namespace
{

/// Levels become greys, from black to white.
void useGreys(Options::SorvaneGraphOptions &options)
{
    // The default gradient has to go first. With black at 0 and white at 1 each colour channel is
    // a direct measure of the level, so the helpers can read green alone.
    options.spectrumColorMap.clearSliders();
    options.spectrumColorMap.sliders.emplace_back(0.0, 0x000000);
    options.spectrumColorMap.sliders.emplace_back(1.0, 0xFFFFFF);
}

/// The place of the middle of the brightest pixels along a column or a row.
double brightestPlace(const QImage &image, bool vertical, int across)
{
    const int extent = vertical ? image.height() : image.width();
    // Starting below 0 lets even a black pixel count, so the division at the end never meets a
    // count of 0 in a picture that has pixels.
    int best = -1;
    double sum = 0;
    int count = 0;
    for (int i = 0; i < extent; ++i) {
        const int value = qGreen(vertical ? image.pixel(across, i) : image.pixel(i, across));
        if (value > best) {
            best = value;
            // A brighter pixel makes the earlier ones irrelevant. Equal ones are averaged by their
            // centres: pixels 10 and 11 give (10.5 + 11.5) / 2 = 11.
            sum = count = 0;
        }
        if (value == best) {
            sum += i + 0.5;
            ++count;
        }
    }
    return sum / count;
}

int largestDifference(const QImage &a, const QImage &b)
{
    // Pictures of different size get 1000, more than two channels can ever differ, and the loops
    // are skipped, so no pixel outside b is read.
    int largest = a.size() == b.size() ? 0 : 1000;
    for (int y = 0; largest < 1000 && y < a.height(); ++y) {
        for (int x = 0; x < a.width(); ++x)
            largest = std::max({largest, std::abs(qRed(a.pixel(x, y)) - qRed(b.pixel(x, y))),
                                std::abs(qGreen(a.pixel(x, y)) - qGreen(b.pixel(x, y)))});
    }
    return largest;
}

} // namespace

class FrequencyPainterTest : public QObject
{
    Q_OBJECT

private slots:
    void init();
    void cleanup();

    void toneIsWhereTheScaleSays_data();
    void toneIsWhereTheScaleSays();
    void scrollingEqualsDrawingAnew_data();
    void scrollingEqualsDrawingAnew();
    void columnsFollowTheZoomAtOnce_data();
    void columnsFollowTheZoomAtOnce();
    void levelRangeNeedsNoNewColumns();
    void backgroundLinesShowThroughSilence_data();
    void backgroundLinesShowThroughSilence();
    void selectionHasEdgesAndAnotherBackground();
    void faintSoundIsNoHoleInTheSelection();
    void pitchColoursStayWithThePitch_data();
    void pitchColoursStayWithThePitch();
    void spectrumPeaksWhereTheScaleSays_data();
    void spectrumPeaksWhereTheScaleSays();
    void slidersAreDrawnOnlyWhenTheyChange_data();
    void slidersAreDrawnOnlyWhenTheyChange();

private:
    GLCanvas m_canvas{QSize(900, 700)};
    // The views of a test refer to this engine. They are local to the test function and therefore
    // gone when cleanup() destroys it.
    std::unique_ptr<TestEngine> m_engine;
};

void FrequencyPainterTest::init()
{
    m_engine = std::make_unique<TestEngine>([](DeviceOptionsManager &) {});
    Options::SorvaneGraphOptions &options = m_engine->engine.getOptions();
    useGreys(options);
    // Note lines, pitch curves and sliders would add bright pixels and mislead the search for the
    // brightest place. Tests that need one of them switch it on again.
    options.drawTempered = false;
    options.analyzerDisplayType.displayPitch = 0;
    options.initialNumSliders = 0;
}

void FrequencyPainterTest::cleanup()
{
    m_engine.reset();
}

void FrequencyPainterTest::toneIsWhereTheScaleSays_data()
{
    QTest::addColumn<Layout>("layout");
    QTest::addColumn<bool>("logarithmic");
    // Three ratios, two scales and two directions make twelve rows.
    for (const double ratio : {1.0, 1.5, 2.0}) {
        for (const bool logarithmic : {true, false}) {
            for (const bool vertical : {true, false}) {
                Layout layout;
                layout.ratio = ratio;
                layout.vertical = vertical;
                // A place away from the corner, with two different offsets, reveals an offset that
                // is forgotten or applied to the wrong axis.
                layout.position = {37, 41};
                QTest::addRow("%g, %s, %s", ratio, logarithmic ? "logarithmic" : "linear",
                              vertical ? "upward" : "turned")
                    << layout << logarithmic;
            }
        }
    }
}

void FrequencyPainterTest::toneIsWhereTheScaleSays()
{
    QFETCH(Layout, layout);
    QFETCH(bool, logarithmic);
    QVERIFY(m_engine->open(testTone(2, [](double) { return 1000; }), 1, kTestRate));
    TestFrequencyView view(*m_engine, layout, logarithmic);
    const QImage picture = view.draw(m_canvas, QStringLiteral("tone %1").arg(QTest::currentDataTag()));
    // The scale counts in logical pixels and the picture in device pixels. Half a pixel leads to
    // the middle before scaling: pixel 200 at ratio 1.5 is expected at 300.75.
    const double expected = (view.scale().valueToPixel(1000) + 0.5) * layout.ratio;
    // The tone is steady, so its place must be the same near both ends and in the middle.
    for (const double part : {0.1, 0.5, 0.9}) {
        const int across = int((layout.vertical ? picture.width() : picture.height()) * part);
        const double place = brightestPlace(picture, layout.vertical, across);
        QVERIFY2(std::abs(place - expected) <= 1, qPrintable(QStringLiteral("%1, not %2").arg(place).arg(expected)));
    }
}

void FrequencyPainterTest::scrollingEqualsDrawingAnew_data()
{
    QTest::addColumn<QVector<int>>("steps");
    QTest::newRow("forward by one column") << QVector<int>{1, 1, 1, 1, 1};
    // The view shows 400 columns, and these steps add up to 483, so the writing place passes the
    // end of the ring.
    QTest::newRow("past the end of the ring") << QVector<int>{150, 150, 150, 33};
    // The first column goes to 90, 70, 25, 145 and 138, so columns are added on either side and
    // the start never falls below 0.
    QTest::newRow("back and forth") << QVector<int>{90, -20, -45, 120, -7};
    // Both steps exceed the 400 visible columns, so nothing of the previous picture can be used
    // again.
    QTest::newRow("far away") << QVector<int>{600, -500};
}

/// New columns only are uploaded; they must come to the right places of the ring.
void FrequencyPainterTest::scrollingEqualsDrawingAnew()
{
    QFETCH(QVector<int>, steps);
    // The pitch changes all the time, so a column in the wrong place shows up as a difference.
    QVERIFY(m_engine->open(testTone(8, [](double t) { return 300 + 400 * t; }), 1, kTestRate));
    TestFrequencyView view(*m_engine, {}, true);
    view.input().setFramesPerColumn(256);
    view.input().setColumnRange({0, 400});
    view.analyse();
    view.draw(m_canvas);
    int first = 0;
    for (const int step : steps) {
        first += step;
        view.input().setColumnRange({first, first + 400});
        view.analyse();
        // The drawing after each step is part of the test: with a single one at the end the
        // columns would not arrive in portions.
        view.draw(m_canvas);
    }
    const QImage scrolled = view.draw(m_canvas, "scrolled");

    // Declaring everything outdated makes analyse() compute the same range once more, now without
    // leftovers from scrolling.
    view.input().invalidate(FreqViewModelInput::UpdateAll);
    view.analyse();
    const QImage anew = view.draw(m_canvas, "anew");
    // A difference of one level is allowed for rounding.
    QVERIFY(largestDifference(scrolled, anew) <= 1);
    // The sweep rises from column to column: it must not be a picture of nothing.
    QVERIFY(brightestPlace(anew, true, 20) > brightestPlace(anew, true, 380) + 10);
}

void FrequencyPainterTest::columnsFollowTheZoomAtOnce_data()
{
    QTest::addColumn<int>("framesPerColumn");
    QTest::addColumn<int>("first");
    // Columns 300 to 700 of 128 frames are the frames 38400 to 89600. They lie within the 400 *
    // 256 = 102400 frames already computed.
    QTest::newRow("in") << 128 << 300;
    // 400 columns of 512 frames reach twice as far as the computed ones, so only the left half of
    // the picture can be filled from them.
    QTest::newRow("out") << 512 << 0;
    QTest::newRow("out and to the side") << 400 << 20;
}

/// Before new columns are computed, the old ones have to be where the time axis says.
void FrequencyPainterTest::columnsFollowTheZoomAtOnce()
{
    QFETCH(int, framesPerColumn);
    QFETCH(int, first);
    constexpr double kLeap = 1.5; // seconds
    QVERIFY(m_engine->open(testTone(4, [](double t) { return t < kLeap ? 300 : 2400; }), 1, kTestRate));
    TestFrequencyView view(*m_engine, {}, true);
    FreqViewModelInput &input = view.input();
    input.setFramesPerColumn(256);
    input.setColumnRange({0, 400});
    view.analyse();
    view.draw(m_canvas);

    input.setFramesPerColumn(framesPerColumn);
    input.setColumnRange({first, first + 400});
    // This takes over the new range without analyse(), so the picture has to be made from the
    // columns of the old zoom.
    input.applyColumnRange();
    const QImage picture = view.draw(m_canvas, QStringLiteral("zoomed %1").arg(QTest::currentDataTag()));
    // The place where the leap must appear now: its frame divided by the new column width, counted
    // from the first visible column.
    const int leap = roundHalfUp(kLeap * kTestRate / framesPerColumn) - first;
    const double before = brightestPlace(picture, true, leap - 20);
    QVERIFY(std::abs(before - view.scale().valueToPixel(300)) <= 2);
    // Still the low tone six columns before the leap and the high one six columns after it: the
    // old columns are stretched correctly to within that distance. Higher tones have a smaller y.
    QVERIFY(std::abs(brightestPlace(picture, true, leap - 6) - before) <= 2);
    QVERIFY(brightestPlace(picture, true, leap + 6) < before - 50);
}

void FrequencyPainterTest::levelRangeNeedsNoNewColumns()
{
    QVERIFY(m_engine->open(testTone(2, [](double) { return 1000; }), 1, kTestRate)); // -6 dB
    TestFrequencyView view(*m_engine, {}, true);
    const int row = view.scale().valueToPixel(1000);
    // No analyse() between the calls: the levels are kept, and only their colours change while
    // drawing.
    const auto brightness = [&](double top, double range) {
        view.input().setColorMapRange(top, range);
        return qGreen(view.draw(m_canvas).pixel(200, row)) / 255.0;
    };
    // The upper quarter of these ranges has the last colour. The tone lies between two bins.
    QVERIFY(std::abs(brightness(20, 60) - 34 / 45.0) < 0.04);
    // From -12 dB up to the tone at -6 dB are 6 dB, and white is reached after three quarters of
    // 12, which is 9. One decibel makes a ninth of the brightness here against 1/45 above, hence
    // the wider tolerance.
    QVERIFY(std::abs(brightness(0, 12) - 6 / 9.0) < 0.16);
    // White begins at -50 + 22.5 = -27.5 dB, well below the tone.
    QVERIFY(brightness(-20, 30) > 0.99);
}

void FrequencyPainterTest::backgroundLinesShowThroughSilence_data()
{
    QTest::addColumn<bool>("logarithmic");
    QTest::addColumn<double>("hz");
    // The logarithmic scale has its lines at notes, the linear one at multiples of 1000 Hz, so
    // each row asks for a frequency that has a line.
    QTest::newRow("a note") << true << 440.0;
    QTest::newRow("a multiple of 1000 Hz") << false << 3000.0;
}

void FrequencyPainterTest::backgroundLinesShowThroughSilence()
{
    QFETCH(bool, logarithmic);
    QFETCH(double, hz);
    // Silence, then the loudest sound at this frequency.
    std::vector<float> sound(kTestRate);
    const std::vector<float> tone = testTone(
        1, [hz](double) { return hz; }, 0.99);
    sound.insert(sound.end(), tone.begin(), tone.end());
    QVERIFY(m_engine->open(sound, 1, kTestRate));
    Options::SorvaneGraphOptions &options = m_engine->engine.getOptions();
    options.drawTempered = true;
    // In this table red is the lowest byte, so the line gets a red of 192 and no green. A grey
    // sound pixel has equal channels and cannot pass for it.
    ColorTable::current().setColor(ColorTable::TemperedLine, 0x0000C0);
    TestFrequencyView view(*m_engine, {}, logarithmic);
    const QImage picture = view.draw(m_canvas, QStringLiteral("lines %1").arg(QTest::currentDataTag()));
    // Restored right after drawing and before the checks, which leave the function when they fail.
    ColorTable::current().resetEntries(true);

    const auto isRed = [&](int x) {
        const int middle = view.scale().valueToPixel(hz);
        bool red = false;
        // The neighbouring rows count as well, since the line may be rounded to the next pixel.
        for (int y = middle - 1; y <= middle + 1; ++y)
            red = red || (qRed(picture.pixel(x, y)) > 150 && qGreen(picture.pixel(x, y)) < 60);
        return red;
    };
    QVERIFY(isRed(50));
    // At this column the tone is sounding, and its level has to cover the line.
    QVERIFY(!isRed(350));
}

void FrequencyPainterTest::selectionHasEdgesAndAnotherBackground()
{
    QVERIFY(m_engine->open(std::vector<float>(4 * kTestRate), 1, kTestRate));
    TestFrequencyView view(*m_engine, {}, true);
    const int framesPerColumn = view.input().framesPerColumn;
    // The selection is given in frames. Multiples of the column width put its edges exactly on the
    // columns 100 and 200.
    view.session->getTimeRulerModel()->setSelection({100 * framesPerColumn, 200 * framesPerColumn}, 0, 0);
    view.analyse();
    const QImage picture = view.draw(m_canvas, "selection");
    const QRgb edge = ColorTable::getQColor(ColorTable::SelectionLine).rgb();
    QCOMPARE(picture.pixel(100, 50), edge);
    QCOMPARE(picture.pixel(200, 50), edge);
    // The pixels beside the edges show that each line is one pixel wide and that the other
    // background lies only between them.
    QCOMPARE(picture.pixel(99, 50), ColorTable::getQColor(ColorTable::Background).rgb());
    QCOMPARE(picture.pixel(101, 50), ColorTable::getQColor(ColorTable::SelectedBackground).rgb());
    QCOMPARE(picture.pixel(201, 50), ColorTable::getQColor(ColorTable::Background).rgb());
}

void FrequencyPainterTest::faintSoundIsNoHoleInTheSelection()
{
    // Its flanks pass through all levels.
    QVERIFY(m_engine->open(testTone(4, [](double) { return 1000; }), 1, kTestRate));
    TestFrequencyView view(*m_engine, {}, true);
    view.session->getTimeRulerModel()->setSelection({0, 4 * kTestRate}, 0, 0);
    view.analyse();
    const QImage picture = view.draw(m_canvas, "selected-tone");
    int darkest = 255;
    for (int y = 0; y < picture.height(); ++y)
        darkest = std::min(darkest, qGray(picture.pixel(100, y)));
    // Weak levels around the tone would be black in the grey map. Over a selection they must not
    // darken its background to less than half.
    QVERIFY(darkest > qGray(ColorTable::getQColor(ColorTable::SelectedBackground).rgb()) / 2);
}

void FrequencyPainterTest::pitchColoursStayWithThePitch_data()
{
    QTest::addColumn<Layout>("layout");
    for (const bool vertical : {true, false}) {
        Layout layout;
        layout.vertical = vertical;
        layout.ratio = 1.5;
        QTest::newRow(vertical ? "upward" : "turned") << layout;
    }
}

/// A pitch has one colour in all octaves, wherever the view stands.
void FrequencyPainterTest::pitchColoursStayWithThePitch()
{
    QFETCH(Layout, layout);
    Options::SorvaneGraphOptions &options = m_engine->engine.getOptions();
    options.analyzerDisplayType.displayPitch = 3;
    // Without the spectrogram the colours read below come from the pitch curve alone.
    options.analyzerDisplayType.displaySpectrogram = false;
    options.analyzerDisplayType.colorPitchByFrequency = true;
    ColorGradientModel rainbow;
    rainbow.useGenerator = true;
    std::string name = "Sinebow";
    colorGradientSchemas().addSchema(name, rainbow, true);
    // The engine has to take over the options before the sound is opened.
    m_engine->engine.applyOptions();
    // The second tone is exactly one octave above the first and must share its colour. The third,
    // 370 Hz, is about half an octave away, as far from both as a pitch can be.
    QVERIFY(m_engine->open(testTone(
                               3, [](double t) { return t < 1   ? 262
                                                        : t < 2 ? 524
                                                                : 370; }, 0.8, 6),
                           1, kTestRate));

    QVector<QRgb> colours;
    for (const QPoint &position : {QPoint(0, 0), QPoint(210, 170)}) {
        layout.position = position;
        TestFrequencyView view(*m_engine, layout, true);
        const QImage picture =
            view.draw(m_canvas, QStringLiteral("pitch %1 %2").arg(QTest::currentDataTag()).arg(position.x()));
        const int columns = layout.vertical ? layout.width : layout.height;
        const double seconds = double(view.input().framesPerColumn) * columns / kTestRate;
        for (const auto &[time, hz] : {std::pair(0.5, 262.0), {1.5, 524.0}, {2.5, 370.0}}) {
            // The time is turned into a column and then into device pixels. Half a second is the
            // middle of the first tone, away from the changes of pitch.
            const int across = int(time / seconds * columns * layout.ratio);
            const int along = int((view.scale().valueToPixel(hz) + 0.5) * layout.ratio);
            colours.append(layout.vertical ? picture.pixel(across, along) : picture.pixel(along, across));
        }
    }
    // Blending at the edges of the curve shifts the channels a little, so fewer than 12 levels
    // count as the same colour.
    const auto isAlike = [](QRgb a, QRgb b) {
        return std::abs(qRed(a) - qRed(b)) < 12 && std::abs(qGreen(a) - qGreen(b)) < 12 &&
               std::abs(qBlue(a) - qBlue(b)) < 12;
    };
    // If nothing were drawn, the points would all be black and thus alike.
    QVERIFY(colours[0] != 0xFF000000);
    QVERIFY(isAlike(colours[0], colours[1]));
    QVERIFY(!isAlike(colours[0], colours[2]));
    // Entries 0 to 2 belong to the first position and 3 to 5 to the second, in the same order of
    // tones.
    for (int i = 0; i < 3; ++i)
        QVERIFY(isAlike(colours[i], colours[i + 3]));
}

void FrequencyPainterTest::spectrumPeaksWhereTheScaleSays_data()
{
    QTest::addColumn<bool>("vertical");
    QTest::addColumn<int>("style");
    for (const bool vertical : {true, false}) {
        for (int style = 0; style <= 4; ++style)
            QTest::addRow("%s, style %i", vertical ? "upward" : "turned", style) << vertical << style;
    }
}

void FrequencyPainterTest::spectrumPeaksWhereTheScaleSays()
{
    QFETCH(bool, vertical);
    QFETCH(int, style);
    Options::SorvaneGraphOptions &options = m_engine->engine.getOptions();
    options.analyzerDisplayType.spectrumType2 = style;
    options.drawTempered = false;
    // Both panes are opened, because the layout below asks for the spectrum.
    options.displayPanes = 3;
    QVERIFY(m_engine->open(testTone(2, [](double) { return 1000; }), 1, kTestRate));
    Layout layout;
    layout.vertical = vertical;
    layout.spectrum = true;
    layout.position = {30, 20};
    TestFrequencyView view(*m_engine, layout, true);
    view.input().setColorMapRange(0, 60);
    // One second into a sound of two, so the spectrum is taken from the middle of the steady tone.
    view.session->getTimeRulerModel()->setPosition(kTestRate);
    view.analyse();
    const QImage picture = view.draw(m_canvas, QStringLiteral("spectrum %1").arg(QTest::currentDataTag()));

    // Levels run to the right or upward, and the tone has -6 dB.
    const int extent = vertical ? layout.width : layout.height;
    QRect drawn;
    int peakSum = 0;
    int peakCount = 0;
    int peak = -1;
    for (int y = 0; y < picture.height(); ++y) {
        for (int x = 0; x < picture.width(); ++x) {
            const QRgb colour = picture.pixel(x, y);
            // Dark pixels are background, not part of the spectrum.
            if (std::max({qRed(colour), qGreen(colour), qBlue(colour)}) < 60)
                continue;
            // In the turned view levels grow upward while y grows downward, so the rows are
            // counted from the bottom.
            const int level = vertical ? x : extent - 1 - y;
            if (level > peak) {
                peak = level;
                // As in brightestPlace(), a higher level starts the average anew and equal ones
                // are collected, so a flat top yields its middle.
                peakSum = peakCount = 0;
            }
            if (level == peak) {
                peakSum += vertical ? y : x;
                ++peakCount;
            }
        }
    }
    QVERIFY(peakCount > 0);
    // The range goes from -60 to 0 dB, so -6 dB lies at 54 / 60 = 0.9 of the extent.
    QVERIFY2(std::abs(peak - extent * 0.9) <= extent * 0.02, qPrintable(QString::number(peak)));
    QVERIFY(std::abs(double(peakSum) / peakCount - view.scale().valueToPixel(1000)) <= 1.5);

    // Below the peak there is colour only with a fill.
    const int row = view.scale().valueToPixel(1000);
    // Both points lie at three quarters of the level axis, below the peak at 0.9. In the turned
    // view that is a quarter from the top.
    const QRgb inside = vertical ? picture.pixel(extent * 3 / 4, row) : picture.pixel(row, extent / 4);
    if (style != 0)
        QVERIFY(std::max({qRed(inside), qGreen(inside), qBlue(inside)}) > 100);
}

void FrequencyPainterTest::slidersAreDrawnOnlyWhenTheyChange_data()
{
    QTest::addColumn<double>("ratio");
    QTest::addColumn<bool>("vertical");
    for (const double ratio : {1.0, 1.5, 2.0}) {
        QTest::addRow("%g, upward", ratio) << ratio << true;
        QTest::addRow("%g, turned", ratio) << ratio << false;
    }
}

void FrequencyPainterTest::slidersAreDrawnOnlyWhenTheyChange()
{
    QFETCH(double, ratio);
    QFETCH(bool, vertical);
    QVERIFY(m_engine->open(std::vector<float>(2 * kTestRate), 1, kTestRate));
    Layout layout;
    layout.ratio = ratio;
    layout.vertical = vertical;
    TestFrequencyView view(*m_engine, layout, true);
    SliderData &sliders = *view.session->getSliderData();
    sliders.setSlidersToFrequencies({200, 330});
    for (SliderRecord &slider : sliders.sliders())
        slider.setNumOvertones(6);
    // The overtones were set on the records themselves; marking them as changed makes sure the
    // next drawing includes them.
    sliders.markAllChanged();
    const QImage picture = view.draw(m_canvas, QStringLiteral("sliders %1").arg(QTest::currentDataTag()));
    QCOMPARE(view.sliderDrawings, 1);
    QCOMPARE(view.draw(m_canvas), picture);
    // The second picture is the same although the sliders were not drawn again, so their stored
    // picture was used.
    QCOMPARE(view.sliderDrawings, 1);

    // The picture of each label is at the place where the mouse finds it.
    int labels = 0;
    for (const SliderRecord &slider : sliders.sliders()) {
        for (const Line &line : slider.lines) {
            const QRect &rect = line.labelRect[0];
            if (rect.isNull())
                continue;
            ++labels;
            // Right minus left, since the corners of a label rectangle describe its edges.
            const QSize size(rect.right() - rect.left(), rect.bottom() - rect.top());
            const QRect source(line.labelPlace[0] * ratio, size * ratio);
            const QPoint target = rect.topLeft() * ratio;
            int differences = 0;
            // Two pixels along the border are left out, where the surroundings may mix in.
            for (int y = 2; y < source.height() - 2; ++y) {
                for (int x = 2; x < source.width() - 2; ++x) {
                    const QPoint place = target + QPoint(x, y);
                    if (picture.rect().contains(place) &&
                        (view.labels.pixel(source.topLeft() + QPoint(x, y)) ^ picture.pixel(place)) & 0xFFFFFF)
                        ++differences;
                }
            }
            // At ratio 1.5 a label can begin in the middle of a device pixel, so an exact match is
            // required only for whole ratios.
            if (ratio != 1.5)
                QCOMPARE(differences, 0);
        }
    }
    // Guards the loops above, which would find no difference if there were no labels.
    QVERIFY(labels >= 8);

    // Transparency and handles are applied when the stored picture is put on the view. The result
    // changes visibly, but the count of slider drawings stays at 1.
    view.options().drawTransparentSliders = true;
    view.options().sliderTransparencyValue = 40;
    view.handlesShown = true;
    const QImage transparent =
        view.draw(m_canvas, QStringLiteral("sliders transparent %1").arg(QTest::currentDataTag()));
    QCOMPARE(view.sliderDrawings, 1);
    QVERIFY(largestDifference(picture, transparent) > 50);

    // New frequencies make the stored picture outdated, which costs exactly one more drawing.
    sliders.setSlidersToFrequencies({300});
    view.draw(m_canvas);
    QCOMPARE(view.sliderDrawings, 2);
}

int main(int argc, char **argv)
{
    // The class is passed as a type, not as an object, so its canvas member is created only inside
    // the helper.
    return runOpenGLTest<FrequencyPainterTest>(argc, argv);
}

#include "FrequencyPainterTest.moc"
