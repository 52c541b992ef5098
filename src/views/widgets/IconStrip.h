#pragma once

#include <QIcon>
#include <QPixmap>
#include <QString>

// An icon strip is one row of square tiles, as wide as the image is high.

/// A null pixmap, with a warning in the log, when there is no such image.
QPixmap loadIconStrip(const QString &path);
/// A null icon for a tile that the strip lacks.
QIcon iconFromTile(const QPixmap &strip, int tile);
/// Pixel columns over the full height.
QIcon iconFromStripRange(const QPixmap &strip, int x, int width);
int stripTileCount(const QPixmap &strip);
