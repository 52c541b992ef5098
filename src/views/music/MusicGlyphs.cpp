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
    return 0.5 * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t +
                  (3 * from - before - 3 * to + after) * t * t * t);
}

/// The outline of a smooth stroke through all points.
QPainterPath stroke(const std::vector<PenPoint> &points)
{
    constexpr int kSteps = 12;
    std::vector<PenPoint> way;
    const int last = static_cast<int>(points.size()) - 1;
    const auto point = [&](int i) { return points[static_cast<std::size_t>(std::clamp(i, 0, last))]; };
    for (int i = 0; i < last; ++i) {
        for (int step = 0; step < kSteps; ++step) {
            const double t = static_cast<double>(step) / kSteps;
            const PenPoint a = point(i - 1), b = point(i), c = point(i + 1), d = point(i + 2);
            way.push_back({between(a.x, b.x, c.x, d.x, t), between(a.y, b.y, c.y, d.y, t),
                           std::max(between(a.width, b.width, c.width, d.width, t), 0.02)});
        }
    }
    way.push_back(points.back());

    QPolygonF left, right;
    for (std::size_t i = 0; i < way.size(); ++i) {
        const PenPoint &before = way[i == 0 ? 0 : i - 1];
        const PenPoint &after = way[std::min(i + 1, way.size() - 1)];
        const double dx = after.x - before.x;
        const double dy = after.y - before.y;
        const double half = way[i].width / 2 / std::hypot(dx, dy);
        left.append({way[i].x - dy * half, -(way[i].y + dx * half)});
        right.prepend({way[i].x + dy * half, -(way[i].y - dx * half)});
    }
    QPainterPath outline;
    outline.setFillRule(Qt::WindingFill);
    outline.addPolygon(left + right);
    outline.closeSubpath();
    return outline;
}

void addDot(QPainterPath &path, double x, double y, double radius)
{
    path.addEllipse(QPointF(x, -y), radius, radius);
}

QPainterPath tilted(double width, double height, double degrees)
{
    QPainterPath ellipse;
    ellipse.addEllipse(QPointF(), width / 2, height / 2);
    return QTransform().rotate(-degrees).map(ellipse);
}
} // namespace

namespace MusicGlyphs
{

const QPainterPath &trebleClef()
{
    static const QPainterPath clef = [] {
        QPainterPath path = stroke({{1.46, -0.50, 0.10}, {1.06, -0.30, 0.17}, {0.93, 0.20, 0.20},  {1.52, 0.63, 0.36},
                                    {2.28, 0.28, 0.40},  {2.32, -0.55, 0.30}, {1.50, -1.00, 0.15}, {0.55, -0.72, 0.26},
                                    {0.17, 0.12, 0.36},  {0.55, 1.18, 0.42},  {1.28, 1.98, 0.36},  {1.88, 2.88, 0.30},
                                    {1.98, 3.72, 0.20},  {1.70, 4.28, 0.12},  {1.28, 3.84, 0.24},  {1.13, 3.05, 0.20},
                                    {1.22, 2.20, 0.14},  {1.50, 0.40, 0.13},  {1.72, -1.05, 0.13}, {1.74, -1.90, 0.14},
                                    {1.36, -2.50, 0.13}, {0.86, -2.32, 0.20}});
        addDot(path, 0.86, -2.05, 0.34);
        return path;
    }();
    return clef;
}

const QPainterPath &bassClef()
{
    static const QPainterPath clef = [] {
        QPainterPath path = stroke({{0.14, 0.02, 0.10},
                                    {0.20, 0.55, 0.13},
                                    {0.86, 0.97, 0.12},
                                    {1.62, 0.60, 0.32},
                                    {1.80, -0.25, 0.42},
                                    {1.42, -1.30, 0.26},
                                    {0.78, -2.00, 0.14},
                                    {0.06, -2.48, 0.05}});
        addDot(path, 0.48, 0.02, 0.40);
        addDot(path, 2.42, 0.5, 0.20);
        addDot(path, 2.42, -0.5, 0.20);
        return path;
    }();
    return clef;
}

const QPainterPath &sharp()
{
    static const QPainterPath sign = [] {
        constexpr double kMiddle = -kAccidentalWidth / 2;
        constexpr double kRise = 0.13; // of the beams, from the middle to their ends
        QPainterPath path;
        path.setFillRule(Qt::WindingFill);
        for (const double side : {-1.0, 1.0}) {
            const double stem = kMiddle + side * 0.19;
            path.addRect(QRectF(stem - 0.05, -1.38 - side * 0.06, 0.10, 2.76));
            const double beam = side * 0.52;
            path.addPolygon(QPolygonF({{-kAccidentalWidth, beam + kRise - 0.14},
                                       {0, beam - kRise - 0.14},
                                       {0, beam - kRise + 0.14},
                                       {-kAccidentalWidth, beam + kRise + 0.14}}));
            path.closeSubpath();
        }
        return path;
    }();
    return sign;
}

const QPainterPath &flat()
{
    static const QPainterPath sign = [] {
        QPainterPath path = stroke({{-0.80, 0.24, 0.06},
                                    {-0.48, 0.48, 0.20},
                                    {-0.15, 0.24, 0.32},
                                    {-0.34, -0.22, 0.20},
                                    {-0.84, -0.66, 0.06}});
        path.addRect(QRectF(-0.90, -1.75, 0.11, 2.43));
        return path;
    }();
    return sign;
}

const QPainterPath &noteHead()
{
    static const QPainterPath head = tilted(1.28, 0.88, 20);
    return head;
}

} // namespace MusicGlyphs
