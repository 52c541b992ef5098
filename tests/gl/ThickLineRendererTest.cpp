/*
 * Draws polylines of several widths with the renderer and checks the picture pixel by pixel
 * against the geometric distance to the line. Pixels well inside the width must be full, those
 * beyond the reach of a right-angled corner must be empty, and the band between is left open for
 * smoothed edges. The helpers build lines in pixel coordinates, and draw() converts them, feeds
 * them to the renderer run by run and draws the result. Further tests check that separate runs
 * stay apart and that too few points give no triangles.
 */
#include "support/GLCanvas.h"

#include "gl/ThickLineRenderer.h"
#include "support/OpenGLTest.h"

#include <QtTest>

#include <algorithm>
#include <cmath>

namespace
{

constexpr int kWidth = 260;
constexpr int kHeight = 140;

// Projects p onto the segment and clamps to its ends. For p (50, 80) and a segment from (30, 70)
// to (130, 70), t is 2000 / 10000 = 0.2, the foot is (50, 70) and the distance 10.
double distanceToSegment(const QPointF &p, const QPointF &a, const QPointF &b)
{
    const QPointF way = b - a;
    // This is the squared length, which is what the division for t needs. It is 0 for doubled
    // points, where the distance to a is taken instead.
    const double length = QPointF::dotProduct(way, way);
    const double t = length > 0 ? std::clamp(QPointF::dotProduct(p - a, way) / length, 0.0, 1.0) : 0.0;
    const QPointF d = p - (a + t * way);
    return std::hypot(d.x(), d.y());
}

double distanceToLine(const QPointF &p, const QPolygonF &line)
{
    // Stays this large for a line of fewer than two points, as there is no segment to measure.
    double distance = 1e9;
    for (int i = 1; i < line.size(); ++i)
        distance = std::min(distance, distanceToSegment(p, line[i - 1], line[i]));
    return distance;
}

// Runs from x 30 to 230 and alternates around y 70. A step of 10 gives 21 points, a step of 1
// gives 201.
QPolygonF zigzag(double step, double height)
{
    QPolygonF line;
    for (int i = 0; 30 + i * step <= 230; ++i)
        line << QPointF(30 + i * step, 70 + (i % 2 == 0 ? height : -height));
    return line;
}

QPolygonF circle()
{
    QPolygonF line;
    // Ends at 6.0 radians, short of a full turn of about 6.28, so the circle stays open and has
    // two ends.
    for (int i = 0; i <= 60; ++i)
        line << QPointF(130 + 45 * std::cos(i * 0.1), 70 + 45 * std::sin(i * 0.1));
    return line;
}

} // namespace

class ThickLineRendererTest : public QObject
{
    Q_OBJECT

private slots:
    void coversTheWholeLine_data();
    void coversTheWholeLine();
    void runsAreNotJoined();
    void hasNoPixelsWithoutALine();

private:
    /// Points in pixels from the top left corner.
    void draw(ThickLineRenderer &lines, const QVector<QPolygonF> &runs, float width, bool turned);

    GLCanvas m_canvas{QSize(kWidth, kHeight)};
};

void ThickLineRendererTest::draw(ThickLineRenderer &lines, const QVector<QPolygonF> &runs, float width, bool turned)
{
    m_canvas.clear();
    lines.setViewportSize(kWidth, kHeight, 1);
    lines.bind(true);
    lines.setWidth(width);
    lines.setColor(0xFFFFFF);
    // Swaps x and y, while the points below are handed over swapped as well, so the picture must
    // be the same. As the view is not square, a width measured before the transformation would
    // come out wrong.
    lines.setTransform(turned ? QMatrix4x4(0, 1, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1) : QMatrix4x4());
    for (const QPolygonF &run : runs) {
        lines.beginRun();
        for (const QPointF &point : run) {
            // Pixels become view coordinates from -1 to 1 with y upward: (130, 70) is the centre
            // (0, 0).
            const auto x = static_cast<float>(point.x() * 2 / kWidth - 1);
            const auto y = static_cast<float>(1 - point.y() * 2 / kHeight);
            lines.addPoint(turned ? y : x, turned ? x : y);
        }
    }
    drawTriangles(lines.upload());
    lines.release();
}

void ThickLineRendererTest::coversTheWholeLine_data()
{
    QTest::addColumn<QPolygonF>("line");
    QTest::addColumn<bool>("turned");
    const QPolygonF rectangle{{{40, 30}, {220, 30}, {220, 110}, {40, 110}, {40, 60}}};
    // Doubled points make segments without a direction, from which no corner can be worked out.
    const QPolygonF doubled{{{40, 30}, {40, 30}, {120, 90}, {120, 90}, {120, 90}, {200, 30}}};
    for (const bool turned : {false, true}) {
        const char *suffix = turned ? ", turned" : "";
        QTest::addRow("straight%s", suffix) << QPolygonF{{{30, 70}, {130, 70}, {230, 70}}} << turned;
        QTest::addRow("right angles%s", suffix) << rectangle << turned;
        QTest::addRow("circle%s", suffix) << circle() << turned;
        QTest::addRow("sharp peaks%s", suffix) << zigzag(10, 40) << turned;
        // Peaks one pixel apart are much closer than the larger widths, so neighbouring segments
        // overlap almost entirely.
        QTest::addRow("noise%s", suffix) << zigzag(1, 15) << turned;
        QTest::addRow("same points%s", suffix) << doubled << turned;
        // A turn by 180 degrees has no corner point where the outer edges meet.
        QTest::addRow("there and back%s", suffix) << QPolygonF{{{60, 70}, {200, 70}, {60, 70}}} << turned;
    }
}

/// No notches at corners, and no peaks higher than they are.
void ThickLineRendererTest::coversTheWholeLine()
{
    QFETCH(QPolygonF, line);
    QFETCH(bool, turned);
    ThickLineRenderer lines;
    for (const float width : {1.0f, 2.0f, 3.5f, 9.0f, 20.0f}) {
        draw(lines, {line}, width, turned);
        const QImage picture = m_canvas.picture(QStringLiteral("%1 %2").arg(QTest::currentDataTag()).arg(width));
        // Pointed corners reach out by this factor.
        const double reach = width / 2 * std::sqrt(2.0) + 1;
        for (int y = 0; y < kHeight; ++y) {
            for (int x = 0; x < kWidth; ++x) {
                const QPointF middle(x + 0.5, y + 0.5);
                const double distance = distanceToLine(middle, line);
                const int value = qRed(picture.pixel(x, y));
                // Around the first and last point, full coverage is not demanded, because the
                // distance to the segment describes a round end and the line may stop flat. The
                // check for spikes still applies there.
                const bool isBeyondAnEnd = std::min(QLineF(middle, line.first()).length(),
                                                    QLineF(middle, line.last()).length()) <= width / 2 + 1;
                // For width 1 this limit is negative, so that width is only checked for spikes.
                if (distance < width / 2 - 0.75 && !isBeyondAnEnd)
                    QVERIFY2(value == 255,
                             qPrintable(QStringLiteral("notch at %1, %2, width %3").arg(x).arg(y).arg(width)));
                if (distance > reach)
                    QVERIFY2(value == 0,
                             qPrintable(QStringLiteral("spike at %1, %2, width %3").arg(x).arg(y).arg(width)));
            }
        }
    }
}

void ThickLineRendererTest::runsAreNotJoined()
{
    ThickLineRenderer lines;
    draw(lines, {QVector<QPointF>{{20, 40}, {100, 40}}, QVector<QPointF>{{160, 40}, {240, 40}}}, 6, false);
    const QImage picture = m_canvas.picture("runs");
    QCOMPARE(qRed(picture.pixel(60, 40)), 255);
    // Lies in the gap between x 100 and 160, which would be filled if the second run continued the
    // first.
    QCOMPARE(qRed(picture.pixel(130, 40)), 0);
    QCOMPARE(qRed(picture.pixel(200, 40)), 255);
}

void ThickLineRendererTest::hasNoPixelsWithoutALine()
{
    ThickLineRenderer lines;
    draw(lines, {}, 5, false);
    QCOMPARE(lines.indexCount(), 0);
    // A single point makes no segment and has to count like no run at all.
    draw(lines, {QVector<QPointF>{{20, 40}}}, 5, false);
    QCOMPARE(lines.indexCount(), 0);
}

int main(int argc, char **argv)
{
    return runOpenGLTest<ThickLineRendererTest>(argc, argv);
}

#include "ThickLineRendererTest.moc"
