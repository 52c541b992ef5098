#include "widgets/IconStrip.h"

#include <QDebug>
#include <QPainter>

QPixmap loadIconStrip(const QString &path)
{
    QPixmap strip;
    if (!strip.load(path))
        qWarning().noquote() << "Unable to load icon tile:" << path;
    strip.setDevicePixelRatio(1);
    return strip;
}

QIcon iconFromTile(const QPixmap &strip, int tile)
{
    return tile >= 0 && tile < stripTileCount(strip) ? iconFromStripRange(strip, tile * strip.height(), strip.height())
                                                     : QIcon();
}

QIcon iconFromStripRange(const QPixmap &strip, int x, int width)
{
    const QPixmap tile = strip.copy(x, 0, width, strip.height());
    // The styles' own way gives grey icons on a dark window the look of enabled ones.
    constexpr double kDisabledOpacity = 0.35;
    QPixmap faded(tile.size());
    faded.setDevicePixelRatio(tile.devicePixelRatio());
    faded.fill(Qt::transparent);
    QPainter painter(&faded);
    painter.setOpacity(kDisabledOpacity);
    painter.drawPixmap(0, 0, tile);
    painter.end();
    QIcon icon(tile);
    icon.addPixmap(faded, QIcon::Disabled);
    return icon;
}

int stripTileCount(const QPixmap &strip)
{
    return strip.height() > 0 ? strip.width() / strip.height() : 0;
}
