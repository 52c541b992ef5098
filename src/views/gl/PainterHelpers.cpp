/*
 * Independent helpers for painting with QPainter: pens, markers and fonts. Markers and screen
 * fonts take their size from the scale that CDPI gives.
 */
#include "gl/PainterHelpers.h"

#include "colours/ColorHelpers.h"
#include "colours/FontTable.h"
#include "foundation/Rounding.h"
#include "system/CDPI.h"

#include <QFont>
#include <QPainter>

#include <algorithm>

void makeQPen(QPen &pen, quint32 colour, int width, int style)
{
    // Any other style leaves the caller's pen as it was.
    if (style == kSolidPen || style == kDottedPen)
        pen = QPen(unpackColor(colour), width, style == kSolidPen ? Qt::SolidLine : Qt::DotLine, Qt::SquareCap,
                   Qt::BevelJoin);
}

void drawGradientMarker(quint32 colour, int kind, bool emphasised, QPainter *painter, int x, int y)
{
    constexpr double kTriangleHalf = 6.92820323; // of a side of 16 / sqrt 3 x 1.5
    constexpr double kCircleInset = 0.92820323;
    constexpr double kAlignment = 0.07179677; // puts the shapes' middle onto a pixel
    CDPI &dpi = CDPI::getInstance();
    const double scaleX = dpi.scaledXF(1);
    const double scaleY = dpi.scaledYF(1);
    // Divided because the painter is scaled below: the marker grows but its place does not. At
    // scale 2, x 10 gives about 5.29, which is painted at 10.57.
    const double left = (x + 0.5 + kAlignment) / scaleX;
    const double top = (y + 0.5 - 2) / scaleY;

    painter->save();
    painter->setRenderHint(QPainter::Antialiasing);
    painter->setPen(QPen(shadeColor(unpackColor(colour), emphasised, 2.5, 1), emphasised ? 1.5 : 1.0));
    painter->setBrush(unpackColor(colour));
    painter->scale(scaleX, scaleY);
    if (kind == 0) {
        painter->drawRect(QRectF(left, top + 6, 14, 8));
    } else if (kind == 1) {
        // Inset and radius 6 add up to 6.928, so circle and triangle share their middle.
        painter->drawEllipse(QRectF(left + kCircleInset, top + 4, 12, 12));
    } else if (kind == 5) {
        // Points downward; with a height of 12 its sides are equal.
        const QPointF corners[] = {
            {left, top + 4}, {left + 2 * kTriangleHalf, top + 4}, {left + kTriangleHalf, top + 16}};
        painter->drawPolygon(corners, 3);
    }
    painter->restore();
}

bool markerKindUsesIcon(int kind)
{
    // Must name the same kinds as drawGradientMarker, which draws nothing for others: kind 2 needs
    // an icon.
    return kind != 0 && kind != 1 && kind != 5;
}

QColor withAlpha(QColor colour, int alpha)
{
    colour.setAlpha(alpha);
    return colour;
}

QFont screenFont(int id)
{
    const FontTable::FontEntry &entry = FontTable::getFont(id);
    QFont font = entry.toQFont();
    // Qt refuses a pixel size below 1, which a small entry could round to.
    font.setPixelSize(std::max(1, roundHalfUp(CDPI::getInstance().scaledYF(entry.size))));
    return font;
}

void setArialFont(QFont &font, int size)
{
    font.setFamily(QStringLiteral("Arial"));
    font.setPointSizeF(pointsToPixels(size));
    // Takes away boldness that the font had before; settings not named here, such as italics,
    // stay.
    font.setWeight(QFont::Normal);
}
