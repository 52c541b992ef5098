#include "valueeditors/MusicSymbolLabel.h"

#include "system/CDPI.h"

#include <QPainter>

namespace
{
constexpr int kSize = 24;     ///< pixels at 96 dpi
constexpr int kFontSize = 32; ///< likewise
} // namespace

MusicSymbolLabel::MusicSymbolLabel(QWidget *parent)
    : QLabel(parent)
{
    CDPI &scale = CDPI::getInstance();
    setFixedSize(static_cast<int>(scale.scaledXF(kSize)), static_cast<int>(scale.scaledYF(kSize)));
}

void MusicSymbolLabel::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    QFont symbols("Tessaline Music");
    symbols.setPixelSize(CDPI::getInstance().scaledY(kFontSize));
    painter.setFont(symbols);
    painter.setPen(palette().color(isEnabled() ? QPalette::Normal : QPalette::Disabled, QPalette::WindowText));
    const int textWidth = painter.fontMetrics().boundingRect(text()).width();
    painter.drawText((width() - textWidth) / 2, height() / 2, text());
}
