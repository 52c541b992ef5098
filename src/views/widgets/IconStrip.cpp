#include "widgets/IconStrip.h"

#include <QDebug>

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
    return QIcon(strip.copy(x, 0, width, strip.height()));
}

int stripTileCount(const QPixmap &strip)
{
    return strip.height() > 0 ? strip.width() / strip.height() : 0;
}
