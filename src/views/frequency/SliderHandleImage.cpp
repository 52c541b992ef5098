/*
 * Paints all slider handles into one image, so that a painter only has to pick a cell. A dashed
 * boundary one unit wide runs down the left edge; beside it lie five columns of fill colours and
 * three rows of icons. The icons are built in a unit square and scaled into their cells. A fourth
 * row holds nothing but the boundary's last dash.
 */
#include "frequency/SliderHandleImage.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorTable.h"
#include "rulers/SliderMetrics.h"
#include "sliders/SliderRecord.h"

#include <QPainter>
#include <QPainterPath>

#include <array>
#include <cmath>

namespace
{
constexpr int kHoverLighter = 125; // per cent

/// A wide arrow head in a unit square, for limits that move up and down.
QPainterPath limitIcon(bool up)
{
    QPainterPath path(QPointF(0.5, 0.15));
    path.lineTo(0.95, 0.8);
    path.lineTo(0.05, 0.8);
    path.closeSubpath();
    // The matrix maps y to 1 - y, so the tip moves from 0.15 to 0.85.
    return up ? path : QTransform(1, 0, 0, -1, 0, 1).map(path);
}

/// Arrows to all sides.
QPainterPath gripIcon()
{
    const QPolygonF arm({{0.5, 0.02}, {0.7, 0.24}, {0.58, 0.24}, {0.58, 0.42}});
    QPolygonF outline;
    // Each quarter ends where the next begins: (0.58, 0.42) is also (0.42, 0.42) turned by 90
    // degrees. So the four arrows form one closed outline without inner edges.
    for (int quarter = 0; quarter < 4; ++quarter) {
        // QTransform applies the last call first: the centre moves to the origin, the turn
        // follows, then the way back.
        QTransform turn;
        turn.translate(0.5, 0.5);
        turn.rotate(90 * quarter);
        turn.translate(-0.5, -0.5);
        outline << turn.map(QPolygonF({{0.42, 0.42}, {0.42, 0.24}, {0.3, 0.24}})) << turn.map(arm);
    }
    QPainterPath path;
    path.addPolygon(outline);
    path.closeSubpath();
    return path;
}

/// By the columns of the image.
std::array<QColor, 5> fillColours()
{
    const QColor normal = unpackColor(ColorTable::getColor(ColorTable::SizerHandleFill));
    const QColor selected = unpackColor(ColorTable::getColor(ColorTable::Selected));
    return {normal, normal.lighter(kHoverLighter), unpackColor(ColorTable::getColor(ColorTable::ActiveHandleFill)),
            selected, selected.lighter(kHoverLighter)};
}
} // namespace

QImage makeSliderHandleImage(double devicePixelRatio, bool highlightBoundaries)
{
    const int size = SliderMetrics::handleMarkSize();
    // With a size of 12 and a ratio of 1.5 this makes 92 by 72 pixels, from 61 by 48 units.
    QImage image(static_cast<int>(std::lround((5 * size + 1) * devicePixelRatio)),
                 static_cast<int>(std::lround(4 * size * devicePixelRatio)), QImage::Format_ARGB32_Premultiplied);
    image.setDevicePixelRatio(devicePixelRatio);
    image.fill(Qt::transparent);

    QPainter painter(&image);
    // The column is repeated along the edge of a slider, so whole dashes must fit in.
    const QColor boundary = unpackColor(
        ColorTable::getColor(highlightBoundaries ? ColorTable::HighlightedNoteBoundary : ColorTable::NoteBoundary));
    // Half a cell of dash and half a cell of gap, four times. Done before antialiasing is on, so
    // the edges aren't blended.
    for (int i = 0; i < 4; ++i)
        painter.fillRect(QRectF(0, i * size, 1, size / 2.0), boundary);

    painter.setRenderHint(QPainter::Antialiasing);
    painter.setPen(QPen(unpackColor(ColorTable::getColor(ColorTable::SizerHandleFrame)), 1));
    std::array<QPainterPath, 3> icons;
    // The handle's enum value is its row in the image.
    icons[SliderRecord::OvertoneHandle] = limitIcon(true);
    icons[SliderRecord::UndertoneHandle] = limitIcon(false);
    icons[SliderRecord::Grip] = gripIcon();
    const std::array<QColor, 5> colours = fillColours();
    // Room for the frame line.
    const double scale = size - 1;
    for (std::size_t row = 0; row < icons.size(); ++row) {
        for (std::size_t column = 0; column < colours.size(); ++column) {
            // For a size of 12, column 2 starts at 25.5 and ends at 36.5. The frame adds half a
            // unit on either side, which fills the cell from 25 to 37 exactly.
            const QTransform place(scale, 0, 0, scale, 1 + static_cast<double>(column) * size + 0.5,
                                   static_cast<double>(row) * size + 0.5);
            painter.setBrush(colours[column]);
            // The path is mapped, not the painter, so the frame line keeps its width of 1.
            painter.drawPath(place.map(icons[row]));
        }
    }
    return image;
}
