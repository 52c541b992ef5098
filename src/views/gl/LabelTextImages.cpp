/*
 * Keeps drawn texts as images, so that a label that stays from frame to frame is rendered once.
 * beginFrame has to open each frame: it makes the current images the last ones, and paint moves
 * back those it meets again. What a whole frame did not paint is dropped at the next beginFrame.
 */
#include "gl/LabelTextImages.h"

#include "foundation/Rounding.h"
#include "options/ColorHelpers.h"
#include "options/ColorTable.h"

#include <QFontMetrics>
#include <QPainter>

#include <cmath>
#include <utility>

void LabelTextImages::beginFrame()
{
    const quint32 colour = ColorTable::getColor(ColorTable::LabelText);
    // The colour is drawn into the images but is not part of their key, so a new one makes them
    // all useless.
    if (std::exchange(m_colour, colour) != colour)
        clear();
    m_lastImages = std::exchange(m_images, {});
}

void LabelTextImages::clear()
{
    m_images.clear();
    m_lastImages.clear();
}

void LabelTextImages::paint(QPainter &painter, const QRect &place, const QString &text, const QFont &font,
                            bool downward)
{
    const double ratio = painter.device()->devicePixelRatioF();
    // Of the font only boldness counts, so fonts must not differ otherwise between calls that
    // share images.
    const QString key =
        text + QChar(font.bold() ? 1 : 2) + QChar(downward ? 1 : 2) + QChar(static_cast<ushort>(ratio * 100));
    auto found = m_images.constFind(key);
    if (found == m_images.constEnd()) {
        const QImage last = m_lastImages.take(key);
        found = m_images.insert(key, last.isNull() ? makeImage(text, font, downward, ratio) : last);
    }

    // In device pixels, or the picture would be scaled.
    const QPoint topLeft(roundHalfUp(place.x() * ratio), roundHalfUp(place.y() * ratio));
    // Both edges are rounded, not the width, so that adjoining places meet: at ratio 1.25, x 1 and
    // width 2 run from 1 to 4, where a place at x 3 begins.
    const QSize room(roundHalfUp((place.x() + place.width()) * ratio) - topLeft.x(),
                     roundHalfUp((place.y() + place.height()) * ratio) - topLeft.y());
    const QSize size = found->size().boundedTo(room);
    // Turned text begins each line at the top and has its upper side at the right, so the right
    // side is kept: an image 20 wide loses 4 columns at the left in a room of 16, and is moved by
    // 10 in one of 30.
    const int cut = downward ? found->width() - size.width() : 0;
    const int indent = downward ? room.width() - size.width() : 0;
    const QTransform before = painter.transform();
    if (ratio != 1)
        painter.scale(1 / ratio, 1 / ratio);
    painter.drawImage(topLeft + QPoint(indent, 0), *found, QRect(QPoint(cut, 0), size));
    painter.setTransform(before);
}

QImage LabelTextImages::makeImage(const QString &text, const QFont &font, bool downward, double ratio) const
{
    const QSize size = QFontMetrics(font).size(Qt::TextSingleLine, text);
    QImage image(static_cast<int>(std::ceil(size.width() * ratio)), static_cast<int>(std::ceil(size.height() * ratio)),
                 QImage::Format_ARGB32_Premultiplied);
    image.setDevicePixelRatio(ratio);
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setFont(font);
    painter.setPen(unpackColor(m_colour));
    painter.drawText(QRect(QPoint(), size), Qt::TextSingleLine, text);
    painter.end();
    // From here on sizes count in device pixels, as paint expects.
    image.setDevicePixelRatio(1);
    return downward ? image.transformed(QTransform().rotate(90)) : image;
}
