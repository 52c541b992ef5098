/*
 * Checks which values an axis labels and where the texts go, mostly by asking AxisPainter for its
 * placed texts instead of drawing them. mappingOf() and logarithmicScale() supply the two kinds of
 * scale a painter is built from; labels() reduces a result to its strings, findFault() to its
 * first layout error. Fixed rows pin down the chosen values, while a sweep over lengths, ranges
 * and styles looks only at the geometry.
 */
#include "scales/AxisPainter.h"

#include "notes/LinLogConverter.h"
#include "ranges/LinearMapping.h"

#include <QPainter>
#include <QtTest>

namespace
{
// Ties from to position 0 and gives the scale in pixels per unit: 0 to 10 on 500 pixels makes 50.
// Equal ends divide by zero in floating point, which gives an infinite scale and an inverse of 0;
// survivesImpossibleRanges() needs just that.
LinearMapping mappingOf(double from, double to, int length)
{
    LinearMapping mapping;
    mapping.centre = from;
    mapping.targetCentre = 0;
    mapping.scale = length / (to - from);
    mapping.inverseScale = 1 / mapping.scale;
    return mapping;
}

LinLogConverter logarithmicScale(double from, double to, int length)
{
    LinLogConverter scale;
    // One step for each pixel, so steps 0 and length are the two ends of the axis;
    // keepsTextsApart() reads the range back from them.
    scale.setSteps(length);
    scale.setRange(from, to, false);
    return scale;
}

using Texts = std::vector<AxisPainter::PlacedText>;

/// The first fault, or nothing.
QString findFault(const Texts &texts, const QRectF &strip)
{
    for (std::size_t i = 0; i < texts.size(); ++i) {
        // QRectF::contains counts the edges as inside, so a text may end exactly on the border.
        if (!strip.contains(texts[i].place))
            return texts[i].text + " leaves the strip";
        // Looking only at earlier texts compares each pair once.
        for (std::size_t j = 0; j < i; ++j) {
            if (texts[i].place.intersects(texts[j].place))
                return texts[i].text + " overlaps " + texts[j].text;
        }
    }
    return {};
}

/// Labels, without the title, by their value.
QStringList labels(const Texts &texts)
{
    QStringList result;
    for (const AxisPainter::PlacedText &text : texts) {
        if (!text.isTitle)
            result.append(text.text);
    }
    return result;
}
} // namespace

class AxisPainterTest : public QObject
{
    Q_OBJECT

private slots:
    void choosesRoundValues_data();
    void choosesRoundValues();
    void keepsTextsApart_data();
    void keepsTextsApart();
    void standsBesideItsValue();
    void leavesRoomForRulers();
    void survivesImpossibleRanges();
};

void AxisPainterTest::choosesRoundValues_data()
{
    using Type = AxisPainter::Type;
    QTest::addColumn<int>("type");
    QTest::addColumn<bool>("logarithmic");
    QTest::addColumn<double>("from");
    QTest::addColumn<double>("to");
    QTest::addColumn<int>("length");
    QTest::addColumn<QString>("expected");
    const auto row = [](const char *name, Type type, bool logarithmic, double from, double to, int length,
                        const char *expected) {
        QTest::newRow(name) << int(type) << logarithmic << from << to << length << expected;
    };
    row("seconds", Type::TimeSeconds, false, 0, 10, 300, "0 1 2 3 4 5 6 7 8 9 10");
    // A step of 0.05 s takes 38 pixels here. Only its multiples inside the range are labelled:
    // 1.20 is the first above 1.18, 1.50 the last below 1.52.
    row("parts of a second", Type::TimeSeconds, false, 1.18, 1.52, 260, "1.20 1.25 1.30 1.35 1.40 1.45 1.50");
    row("minutes", Type::TimeMinutes, false, 0, 150, 150, "0:00 0:30 1:00 1:30 2:00 2:30");
    row("minutes with decimals", Type::TimeMinutes, false, 59.4, 60.6, 80, "0:59.5 1:00.0 1:00.5");
    row("hours", Type::TimeHours, false, 0, 7200, 120, "0:00:00 0:30:00 1:00:00 1:30:00 2:00:00");
    // An octave has about 75 pixels, so 60 would stand only 20 pixels from 50; the labels jump
    // from 50 to 100 instead.
    row("octaves", Type::Frequency, true, 16, 4186, 600, "20 30 40 50 100 200 300 400 500 1000 2000 3000 4000");
    // Within so narrow a range the labels go in equal steps of 20 Hz, although the scale is
    // logarithmic.
    row("an octave and a half", Type::Frequency, true, 100, 280, 300, "100 120 140 160 180 200 220 240 260 280");
    row("five octaves", Type::Frequency, true, 190, 6500, 470, "200 300 400 500 1000 2000 3000 4000 5000 6000");
    row("a few hertz", Type::Frequency, true, 438, 442, 100, "438 439 440 441 442");
    row("linear", Type::Frequency, false, 0, 6000, 400, "0 500 1000 1500 2000 2500 3000 3500 4000 4500 5000 5500 6000");
    row("levels", Type::Intensity, false, -80, -20, 150, "-80 -70 -60 -50 -40 -30 -20");
    row("amplitudes", Type::Amplitude, false, -1, 1, 120, "-1.0 -0.5 0.0 0.5 1.0");
}

void AxisPainterTest::choosesRoundValues()
{
    QFETCH(int, type);
    QFETCH(bool, logarithmic);
    QFETCH(double, from);
    QFETCH(double, to);
    QFETCH(int, length);
    QFETCH(QString, expected);
    // Both scales are built outside the conditional, so the chosen one outlives the painter made
    // from it.
    const LinearMapping linear = mappingOf(from, to, length);
    const LinLogConverter octaves = logarithmicScale(from, to, length);
    AxisPainter axis = logarithmic ? AxisPainter(octaves) : AxisPainter(linear);
    axis.setAxisType(type);
    QCOMPARE(labels(axis.verticalTexts(0, 200, 0, length, from, to, true, false)).join(' '), expected);
}

void AxisPainterTest::keepsTextsApart_data()
{
    QTest::addColumn<int>("type");
    for (int type = 0; type < AxisPainter::TypeCount; ++type)
        QTest::addRow("%s", qPrintable(AxisPainter::titleText(type, AxisPainter::Title::Full))) << type;
}

/// Over all sizes, ranges and ways to write, no text may touch another or be cut off.
void AxisPainterTest::keepsTextsApart()
{
    QFETCH(int, type);
    constexpr std::pair<double, double> kRanges[] = {{0, 1},       {-150, 0},  {-1, 1},    {0.0001, 0.0002}, {16, 4186},
                                                     {3599, 3601}, {440, 441}, {0, 36000}, {1e6, 1e9}};
    // At the smallest lengths no label need fit: an empty list passes, as only texts that are
    // there can be at fault.
    for (const int length : {1, 7, 12, 30, 55, 100, 233, 600, 3000}) {
        for (const auto &[from, to] : kRanges) {
            const LinearMapping linear = mappingOf(from, to, length);
            // A logarithmic scale needs positive ends, so -150 to 0 and -1 to 1 both become 1 to 2
            // here.
            const LinLogConverter octaves = logarithmicScale(std::max(from, 1.0), std::max(to, 2.0), length);
            for (const bool logarithmic : {false, true}) {
                for (const bool turned : {false, true}) {
                    for (const AxisPainter::Title title : {AxisPainter::Title::Full, AxisPainter::Title::Unit}) {
                        AxisPainter axis = logarithmic ? AxisPainter(octaves) : AxisPainter(linear);
                        axis.setAxisType(type);
                        axis.setTurnedLabels(turned);
                        axis.setTitle(title);
                        const double low = logarithmic ? octaves.stepToValue(0) : from;
                        const double high = logarithmic ? octaves.stepToValue(length) : to;
                        // The strip is just as wide as the painter asks for, so a titledExtent()
                        // that is too small shows up as a text leaving the strip. lyingExtent() is
                        // tested the same way below.
                        const int width = axis.titledExtent(type);
                        const QString where =
                            QString(": %1 to %2 on %3, %4").arg(low).arg(high).arg(length).arg(turned ? "turned" : "");
                        for (const bool ticksAtRight : {false, true}) {
                            const QString fault =
                                findFault(axis.verticalTexts(0, width, 0, length, low, high, ticksAtRight, true),
                                          QRectF(0, 0, width, length));
                            QVERIFY2(fault.isEmpty(), qPrintable(fault + where));
                        }
                        const int height = axis.lyingExtent();
                        const QString fault = findFault(axis.horizontalTexts(0, length, 0, false, low, high, true),
                                                        QRectF(0, 0, length, height));
                        QVERIFY2(fault.isEmpty(), qPrintable(fault + where));
                    }
                }
            }
        }
    }
}

void AxisPainterTest::standsBesideItsValue()
{
    const LinearMapping mapping = mappingOf(0, 10, 500);
    const AxisPainter axis(mapping);
    for (const AxisPainter::PlacedText &text : axis.horizontalTexts(20, 520, 0, false, 0, 10, false)) {
        // 50 pixels per unit and a strip that starts at 20 put 5 at 20 + 250 = 270; one pixel is
        // left for rounding.
        if (text.text == "5")
            QVERIFY(std::abs(text.place.center().x() - 270) <= 1);
    }
    for (const AxisPainter::PlacedText &text : axis.verticalTexts(0, 60, 10, 510, 0, 10, true, false)) {
        if (text.text == "2")
            QVERIFY(std::abs(text.place.center().y() - 410) <= 1);
    }
}

void AxisPainterTest::leavesRoomForRulers()
{
    const LinearMapping mapping = mappingOf(0, 10, 500);
    AxisPainter axis(mapping);
    const auto shown = [&axis] { return labels(axis.verticalTexts(0, 60, 0, 500, 0, 10, true, false)); };
    const QStringList all = shown();
    QVERIFY(all.contains("5.0"));
    QImage image(60, 500, QImage::Format_RGB32);
    QPainter painter(&image);
    // 4.9 belongs at 500 - 245 = 255, five pixels from the label 5.0 at 250. The painter remembers
    // where it drew a ruler label, so the same axis object must be asked again, and only 5.0 may
    // vanish.
    axis.drawRulerLabel(painter, image.size(), true, 255, "4.9");
    QStringList others = all;
    others.removeAll("5.0");
    QCOMPARE(shown(), others);
}

/// A view without a size or sound has such scales.
void AxisPainterTest::survivesImpossibleRanges()
{
    const double infinity = std::numeric_limits<double>::infinity();
    for (const auto &[from, to] : {std::pair(0.0, 0.0), {5.0, 5.0}, {0.0, infinity}, {std::nan(""), 1.0}}) {
        const LinearMapping mapping = mappingOf(from, to, 100);
        const AxisPainter axis(mapping);
        QVERIFY(labels(axis.horizontalTexts(0, 100, 0, false, from, to, true)).isEmpty());
    }
}

// Measuring text needs fonts and so a QGuiApplication, which the guiless main does not create.
QTEST_MAIN(AxisPainterTest)
#include "AxisPainterTest.moc"
