#include "widgets/CircularButton.h"

#include <QStyleOptionToolButton>
#include <QStylePainter>

#include <algorithm>

namespace
{
QPixmap darkened(const QPixmap &pixmap)
{
    constexpr int kHighestSaturation = 100;
    QImage image = pixmap.toImage().convertToFormat(QImage::Format_ARGB32);
    for (int y = 0; y < image.height(); ++y) {
        auto *line = reinterpret_cast<QRgb *>(image.scanLine(y));
        for (int x = 0; x < image.width(); ++x) {
            const QColor colour = QColor::fromRgb(line[x]);
            line[x] = QColor::fromHsv(colour.hsvHue(), std::min(2 * colour.hsvSaturation(), kHighestSaturation),
                                      colour.value() / 2, qAlpha(line[x]))
                          .rgba();
        }
    }
    return QPixmap::fromImage(image);
}
} // namespace

void CircularButton::paintEvent(QPaintEvent *)
{
    QStylePainter painter(this);
    QPixmap pixmap = icon().pixmap(iconSize(), isEnabled() ? QIcon::Normal : QIcon::Disabled);
    if (pixmap.isNull())
        return;
    const QSize size = pixmap.size() / pixmap.devicePixelRatio();
    QPoint corner(width() / 2 - size.width() / 2, height() / 2 - size.height() / 2);
    if (isDown()) {
        QStyleOptionToolButton option;
        initStyleOption(&option);
        pixmap = darkened(pixmap);
        corner += QPoint(style()->pixelMetric(QStyle::PM_ButtonShiftHorizontal, &option, this),
                         style()->pixelMetric(QStyle::PM_ButtonShiftVertical, &option, this));
    }
    painter.drawPixmap(corner, pixmap);
}
