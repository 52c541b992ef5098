/*
 * Builds the outlines of clefs, accidentals and the note head as painter paths. Each is made on
 * the first call and kept in a static, so callers share one path by reference. The clefs are given
 * as pen points with y upward, which stroke and addDot flip to the downward y of the result; the
 * other signs are written with y downward from the start.
 */
#include "music/MusicGlyphs.h"

#include <QTransform>

#include <cmath>
#include <vector>

namespace
{
/// A place on the way of a broad pen. Here y grows upward, as on a drawing.
struct PenPoint {
    double x, y, width;
};

double between(double before, double from, double to, double after, double t)
{
    // A Catmull-Rom spline: t 0 gives exactly from, t 1 gives to, and the outer two values set the
    // slopes there. Evenly spaced values 0, 1, 2, 3 give 1.5 at t 0.5.
    return 0.5 * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t +
                  (3 * from - before - 3 * to + after) * t * t * t);
}

/// The outline of a smooth stroke through all points.
QPainterPath stroke(const std::vector<PenPoint> &points)
{
    constexpr int kSteps = 12;
    std::vector<PenPoint> way;
    const int last = static_cast<int>(points.size()) - 1;
    // The end points stand in for their missing neighbours. The list must not be empty, and it
    // takes two distinct points to give the stroke a direction.
    const auto point = [&](int i) { return points[static_cast<std::size_t>(std::clamp(i, 0, last))]; };
    for (int i = 0; i < last; ++i) {
        for (int step = 0; step < kSteps; ++step) {
            const double t = static_cast<double>(step) / kSteps;
            const PenPoint a = point(i - 1), b = point(i), c = point(i + 1), d = point(i + 2);
            // The curve can swing below the given widths; the minimum keeps the two sides from
            // changing places.
            way.push_back({between(a.x, b.x, c.x, d.x, t), between(a.y, b.y, c.y, d.y, t),
                           std::max(between(a.width, b.width, c.width, d.width, t), 0.02)});
        }
    }
    // The steps stop short of t 1, so the last point is added here. Ten points give 9 * 12 + 1 =
    // 109 places.
    way.push_back(points.back());

    QPolygonF left, right;
    for (std::size_t i = 0; i < way.size(); ++i) {
        const PenPoint &before = way[i == 0 ? 0 : i - 1];
        const PenPoint &after = way[std::min(i + 1, way.size() - 1)];
        const double dx = after.x - before.x;
        const double dy = after.y - before.y;
        // Half the width, divided by the length of the direction, scales the perpendicular below.
        // If the places before and after coincided, this would divide by zero.
        const double half = way[i].width / 2 / std::hypot(dx, dy);
        left.append({way[i].x - dy * half, -(way[i].y + dx * half)});
        // Prepending makes this side run backward, so that both sides joined form one closed
        // outline around the stroke.
        right.prepend({way[i].x + dy * half, -(way[i].y - dx * half)});
    }
    QPainterPath outline;
    // The treble clef's stroke crosses itself; with the odd-even rule the crossings would be
    // holes.
    outline.setFillRule(Qt::WindingFill);
    outline.addPolygon(left + right);
    outline.closeSubpath();
    return outline;
}

void addDot(QPainterPath &path, double x, double y, double radius)
{
    path.addEllipse(QPointF(x, -y), radius, radius);
}
} // namespace

namespace MusicGlyphs
{

const QPainterPath &trebleClef()
{
    static const QPainterPath clef = [] {
        QPainterPath path = stroke(
            {{1.16, -0.42, 0.14}, {0.83, -0.18, 0.17}, {0.82, 0.34, 0.20},  {1.16, 0.74, 0.26},  {1.66, 0.82, 0.33},
             {2.16, 0.54, 0.40},  {2.34, -0.02, 0.42}, {2.08, -0.62, 0.32}, {1.40, -0.92, 0.18}, {0.68, -0.70, 0.27},
             {0.24, -0.08, 0.39}, {0.28, 0.68, 0.44},  {0.66, 1.40, 0.47},  {1.20, 2.05, 0.47},  {1.66, 2.74, 0.38},
             {1.84, 3.46, 0.30},  {1.68, 4.16, 0.30},  {1.36, 4.56, 0.20},  {1.02, 4.10, 0.15},  {0.90, 3.40, 0.15},
             {0.98, 2.60, 0.15},  {1.17, 1.70, 0.15},  {1.37, 0.80, 0.15},  {1.57, -0.10, 0.15}, {1.74, -1.00, 0.15},
             {1.75, -1.75, 0.15}, {1.48, -2.26, 0.14}, {1.02, -2.44, 0.13}, {0.55, -2.25, 0.14}, {0.37, -1.84, 0.16}});
        // Covers the end of the stroke, which lies 0.33 from the dot's centre.
        addDot(path, 0.69, -1.76, 0.40);
        return path;
    }();
    return clef;
}

const QPainterPath &bassClef()
{
    static const QPainterPath clef = [] {
        QPainterPath path = stroke({{0.07, 0.10, 0.12},
                                    {0.16, 0.56, 0.13},
                                    {0.50, 0.88, 0.14},
                                    {0.98, 0.95, 0.17},
                                    {1.52, 0.70, 0.36},
                                    {1.80, 0.08, 0.47},
                                    {1.66, -0.62, 0.38},
                                    {1.24, -1.22, 0.24},
                                    {0.66, -1.68, 0.14},
                                    {0.02, -2.00, 0.06}});
        addDot(path, 0.43, 0.06, 0.42);
        // The two dots sit in the spaces above and below the F line. Their right edge, 2.42 + 0.21
        // = 2.63, has to stay within kClefWidth.
        addDot(path, 2.42, 0.5, 0.21);
        addDot(path, 2.42, -0.5, 0.21);
        return path;
    }();
    return clef;
}

const QPainterPath &sharp()
{
    static const QPainterPath sign = [] {
        constexpr double kMiddle = -kAccidentalWidth / 2;
        constexpr double kRise = 0.15; // of the beams, from the middle to their ends
        QPainterPath path;
        path.setFillRule(Qt::WindingFill);
        for (const double side : {-1.0, 1.0}) {
            const double stem = kMiddle + side * 0.24;
            // The stems stand at -0.78 and -0.30. The right one sits 0.14 higher than the left,
            // following the rise of the beams.
            path.addRect(QRectF(stem - 0.06, -1.36 - side * 0.07, 0.12, 2.72));
            const double beam = side * 0.56;
            // The corners run in the same direction as those of addRect, so with the winding rule
            // the crossings of beams and stems stay filled.
            path.addPolygon(QPolygonF({{-kAccidentalWidth, beam + kRise - 0.16},
                                       {0, beam - kRise - 0.16},
                                       {0, beam - kRise + 0.16},
                                       {-kAccidentalWidth, beam + kRise + 0.16}}));
            path.closeSubpath();
        }
        return path;
    }();
    return sign;
}

const QPainterPath &flat()
{
    static const QPainterPath sign = [] {
        QPainterPath path; // the bowl's inside is a hole
        path.moveTo(-0.93, -1.85);
        path.lineTo(-0.79, -1.85);
        path.lineTo(-0.81, -0.34);
        path.cubicTo(-0.66, -0.50, -0.50, -0.58, -0.34, -0.58);
        path.cubicTo(-0.12, -0.58, 0, -0.44, 0, -0.24);
        path.cubicTo(0, 0.12, -0.44, 0.34, -0.86, 0.70);
        path.lineTo(-0.91, 0.70);
        path.closeSubpath();
        // The second contour lies inside the first, and the default odd-even rule cuts it out.
        path.moveTo(-0.81, -0.13);
        path.cubicTo(-0.71, -0.30, -0.58, -0.40, -0.46, -0.40);
        path.cubicTo(-0.34, -0.40, -0.29, -0.32, -0.29, -0.18);
        path.cubicTo(-0.29, 0.06, -0.52, 0.28, -0.80, 0.46);
        path.closeSubpath();
        return path;
    }();
    return sign;
}

const QPainterPath &noteHead()
{
    static const QPainterPath head = [] {
        QPainterPath ellipse;
        ellipse.addEllipse(QPointF(), 0.68, 0.48);
        // The negative angle lifts the right side. The turned ellipse measures about 1.28 by 1.06,
        // which kHeadWidth and kHeadHeight repeat, so a change of radii or angle has to be carried
        // over to them.
        return QTransform().rotate(-28).map(ellipse);
    }();
    return head;
}

} // namespace MusicGlyphs
