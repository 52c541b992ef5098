/*
 * Checks where DeviceContextQt puts labels, line segments and slider handles, and what its labels
 * look like. The context draws through pointers that the test lends it: a scale, whose inverted
 * flag selects the upright or the turned view, a painter for labels and a LineSink for segments.
 * Labels flow from the top left until resetLabelFlow() starts again, and the fonts come from a
 * table shared by the process, which setFontsFromTable() has to fetch.
 */
#include "painters/DeviceContextQt.h"

#include "colours/ColorTable.h"
#include "colours/FontTable.h"
#include "gl/LineSink.h"
#include "notes/LinLogConverter.h"

#include <QImage>
#include <QPainter>
#include <QtTest>

namespace
{
/// One label at the left edge.
QImage drawLabel(DeviceContextQt &context, const QString &text, int width)
{
    QImage image(100, 20, QImage::Format_ARGB32_Premultiplied);
    // A new QImage has undefined pixels, and these pictures are compared as a whole.
    image.fill(Qt::transparent);
    QPainter painter(&image);
    context.painter = &painter;
    // The context outlives this call, so without a reset the next label would be placed beside the
    // previous one and the pictures would differ.
    context.resetLabelFlow();
    QPoint place;
    context.placeLabel(QRect(0, 0, width, 20), &place, text, 0x808080, false, true, false);
    // The painter ends with this function while the context lives on, so its pointer must not stay
    // behind.
    context.painter = nullptr;
    return image;
}
} // namespace

class DeviceContextQtTest : public QObject
{
    Q_OBJECT

private slots:
    void labelsNeverOverlap_data();
    void labelsNeverOverlap();
    void longTextsStayInTheirLabel_data();
    void longTextsStayInTheirLabel();
    void narrowLabelsCutNoNumber();
    void labelsFollowColourAndFont();
    void segmentsGoFromPixelToPixel_data();
    void segmentsGoFromPixelToPixel();
    void handlesLieTowardHigherFrequencies();
};

void DeviceContextQtTest::labelsNeverOverlap_data()
{
    QTest::addColumn<QVector<QSize>>("labels");
    // The widths add up to 100, exactly the width of the view.
    QTest::newRow("one row") << QVector<QSize>{{30, 10}, {30, 12}, {40, 10}};
    // Two labels of 60 do not fit side by side, so each starts a row, and the row after the high
    // label has to clear its 30 pixels.
    QTest::newRow("a high label that wraps") << QVector<QSize>{{60, 10}, {60, 30}, {60, 10}, {60, 10}};
    QTest::newRow("a low label after a high one") << QVector<QSize>{{40, 30}, {40, 10}, {40, 12}, {100, 5}, {20, 9}};
    // A label of 130 can fit in no row, but it must still not cover its neighbours.
    QTest::newRow("wider than the view") << QVector<QSize>{{30, 10}, {130, 10}, {30, 10}};
}

void DeviceContextQtTest::labelsNeverOverlap()
{
    QFETCH(QVector<QSize>, labels);
    LinLogConverter scale;
    scale.inverted = true;
    DeviceContextQt context(&scale);
    context.width = 100;
    context.height = 100;
    // The second pass shows that a reset leaves nothing of the first, neither in the places nor in
    // labelUnion.
    for (int pass = 0; pass < 2; ++pass) {
        context.resetLabelFlow();
        QVector<QRect> placed;
        QRect all;
        for (const QSize &size : labels) {
            QPoint place;
            // The box is given by its corners, and its size is taken as right minus left. QRect
            // counts both corners in, so box.width() would be one too large. The corner at 7, 9
            // must not affect the place.
            const QRect box(QPoint(7, 9), QPoint(7 + size.width(), 9 + size.height()));
            const int coordinate = context.placeLabel(box, &place, "x", 0, false, true, false);
            QCOMPARE(coordinate, place.x());
            const QRect rect(place, size);
            for (const QRect &other : placed)
                QVERIFY(!rect.intersects(other));
            placed.append(rect);
            all |= rect;
        }
        QCOMPARE(context.labelUnion, all);
        QCOMPARE(placed.first().topLeft().y(), 0);
    }
}

void DeviceContextQtTest::longTextsStayInTheirLabel_data()
{
    QTest::addColumn<bool>("vertical");
    QTest::newRow("upright") << true;
    QTest::newRow("turned") << false;
}

void DeviceContextQtTest::longTextsStayInTheirLabel()
{
    QFETCH(bool, vertical);
    LinLogConverter scale;
    scale.inverted = vertical;
    DeviceContextQt context(&scale);
    context.width = 100;
    context.height = 100;
    context.setFontsFromTable();
    QImage image(100, 100, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    QPainter painter(&image);
    context.painter = &painter;
    // The same label in both views, with its sides exchanged: 40 along the text and 15 across. The
    // text is far longer than 40 pixels.
    const QRect box = vertical ? QRect(QPoint(0, 0), QPoint(40, 15)) : QRect(QPoint(0, 0), QPoint(15, 40));
    QPoint place;
    context.placeLabel(box, &place, "WW WW WW WW WW WW WW", 0xFFFFFF, false, true, true);
    painter.end();

    // The right and bottom corners are not part of the label, so it covers the pixels 0 to 39 and
    // 0 to 14.
    const QRect label(0, 0, box.right(), box.bottom());
    int textPixels = 0;
    for (int y = 0; y < 100; ++y) {
        for (int x = 0; x < 100; ++x) {
            const QRgb pixel = image.pixel(x, y);
            if (label.contains(x, y))
                textPixels += qGray(pixel) < 128;
            else
                QCOMPARE(qAlpha(pixel), 0);
        }
    }
    // Without this a label with no text in it would pass.
    QVERIFY(textPixels > 30);
}

void DeviceContextQtTest::narrowLabelsCutNoNumber()
{
    LinLogConverter scale;
    scale.inverted = true;
    DeviceContextQt context(&scale);
    context.width = context.height = 100;
    context.setFontsFromTable();
    // At exactly the width of the text there is not enough room, and the part after the note name
    // is dropped as a whole, since a shortened +3 would read as another number. Two more pixels
    // are enough for G3+35.
    const int width = context.textSize("G3+35", false).width();
    QCOMPARE(drawLabel(context, "G3+35ct", width), drawLabel(context, "G3", width));
    QVERIFY(drawLabel(context, "G3+35", width + 2) != drawLabel(context, "G3", width + 2));
}

/// Pictures of texts are kept from frame to frame.
void DeviceContextQtTest::labelsFollowColourAndFont()
{
    LinLogConverter scale;
    scale.inverted = true;
    DeviceContextQt context(&scale);
    context.width = context.height = 100;
    context.setFontsFromTable();
    const auto draw = [&context] { return drawLabel(context, "A4+3ct", 60); };
    const QImage first = draw();
    QCOMPARE(draw(), first);
    const quint32 colour = ColorTable::getColor(ColorTable::LabelText);
    ColorTable::current().setColor(ColorTable::LabelText, 0x0000FF);
    const QImage red = draw();
    // The colour table is shared by the process. It is restored before the checks, because a
    // failing check leaves the function at once.
    ColorTable::current().setColor(ColorTable::LabelText, colour);
    QVERIFY(red != first);
    // With the old colour the old picture has to return, so a kept picture must be tied to its
    // colour.
    QCOMPARE(draw(), first);
    FontTable::current().setEntry(FontTable::SliderLabel, "DejaVu Sans", 8, false);
    // The context keeps using its fonts until it fetches them again from the changed table.
    context.setFontsFromTable();
    QVERIFY(draw() != first);
    FontTable::current().resetToDefaults();
}

void DeviceContextQtTest::segmentsGoFromPixelToPixel_data()
{
    QTest::addColumn<bool>("vertical");
    QTest::addColumn<bool>("flipTime");
    QTest::addColumn<QPointF>("from"); // of the vertices, in pixels
    QTest::addColumn<QPointF>("to");
    // Time 0.25 to 0.5 covers 25 to 50 of 100 pixels. 500 Hz is step 50 of 100, which counted from
    // below is the pixel between 49 and 50. In the turned view frequency runs to the right, from
    // 50 to 51, and flipped time starts at 100 - 25 = 75.
    QTest::newRow("upward") << true << false << QPointF(25, 49) << QPointF(50, 50);
    QTest::newRow("turned") << false << false << QPointF(50, 25) << QPointF(51, 50);
    QTest::newRow("turned, time from below") << false << true << QPointF(50, 75) << QPointF(51, 50);
}

void DeviceContextQtTest::segmentsGoFromPixelToPixel()
{
    QFETCH(bool, vertical);
    QFETCH(bool, flipTime);
    QFETCH(QPointF, from);
    QFETCH(QPointF, to);
    LinLogConverter scale;
    scale.inverted = vertical;
    scale.setSteps(100);
    scale.setScaleMode(LinLogConverter::Linear, false);
    scale.setRange(0, 1000, false);
    DeviceContextQt context(&scale);
    context.width = context.height = 100;
    context.flipTime = flipTime;
    LineSink sink;
    sink.setViewportSize(100, 100);
    context.lineSink = &sink;
    QCOMPARE(context.addTimeSegment(0, 0x123456, 0.25f, 0.25f, 500), 50);
    QCOMPARE(sink.vertices.size(), std::size_t(4));
    // The segment colour comes without alpha and is stored as opaque.
    QCOMPARE(sink.vertices[0].colour, 0xFF123456);
    QRectF covered;
    for (const LineSink::Vertex &vertex : sink.vertices) {
        // Vertices run from -1 to 1 with y upward, so x = -0.5 becomes pixel 25 and y = 0.02
        // becomes 49.
        const QPointF pixel((vertex.x + 1) * 50, (1 - vertex.y) * 50);
        // The first vertex starts the rectangle; an empty one at the origin would stretch the
        // bounds to 0, 0.
        covered = &vertex == sink.vertices.data()
                      ? QRectF(pixel, pixel)
                      : QRectF(QPointF(std::min(covered.left(), pixel.x()), std::min(covered.top(), pixel.y())),
                               QPointF(std::max(covered.right(), pixel.x()), std::max(covered.bottom(), pixel.y())));
    }
    // With flipped time the start lies below the end, and the rectangle must be put in order
    // before its edges are compared.
    const QRectF expected = QRectF(from, to).normalized();
    QVERIFY(qAbs(covered.left() - expected.left()) < 0.01 && qAbs(covered.right() - expected.right()) < 0.01);
    QVERIFY(qAbs(covered.top() - expected.top()) < 0.01 && qAbs(covered.bottom() - expected.bottom()) < 0.01);
    context.clearSegments();
    QVERIFY(sink.vertices.empty());
}

void DeviceContextQtTest::handlesLieTowardHigherFrequencies()
{
    LinLogConverter scale;
    scale.setSteps(100);
    // 400 Hz is four times the lower and a quarter of the upper limit, the middle of a logarithmic
    // scale, with room for the handle on either side.
    scale.setRange(100, 1600, false);
    for (const bool vertical : {true, false}) {
        scale.inverted = vertical;
        DeviceContextQt context(&scale);
        context.width = context.height = 100;
        const QPoint middle = context.valueToPixel(0.5f, 400);
        const QPoint handle = context.handleRect(20, 0, 0, 0, 0.5f, 400).center();
        QCOMPARE(handle - middle, vertical ? QPoint(0, -20) : QPoint(20, 0));
        // Converting the handle's place back to a frequency confirms the direction independently
        // of the pixel signs above.
        const float higher = context.pixelToValue(handle).frequency;
        QVERIFY(higher > 400);
    }
}

// Fonts and text drawing need a GUI application, so the guiless macro would not do here.
QTEST_MAIN(DeviceContextQtTest)
#include "DeviceContextQtTest.moc"
