/*
 * Paints the label's text itself, in a music font and in a square of fixed size that both follow
 * the screen's dpi, with the text colour of the enabled or disabled state.
 */
#include "valueeditors/MusicSymbolLabel.h"

#include "system/CDPI.h"

#include <QPainter>

MusicSymbolLabel::MusicSymbolLabel(QWidget *parent)
    : QLabel(parent)
{
    constexpr int kSize = 24; ///< pixels at 96 dpi
    CDPI &scale = CDPI::getInstance();
    setFixedSize(static_cast<int>(scale.scaledXF(kSize)), static_cast<int>(scale.scaledYF(kSize)));
}

void MusicSymbolLabel::paintEvent(QPaintEvent *)
{
    constexpr int kFontSize = 32; ///< pixels at 96 dpi
    QPainter painter(this);
    QFont symbols("Tessaline Music");
    symbols.setPixelSize(CDPI::getInstance().scaledY(kFontSize));
    painter.setFont(symbols);
    painter.setPen(palette().color(isEnabled() ? QPalette::Normal : QPalette::Disabled, QPalette::WindowText));
    const int textWidth = painter.fontMetrics().boundingRect(text()).width();
    // The y given here is the baseline, so signs stand on the middle line.
    painter.drawText((width() - textWidth) / 2, height() / 2, text());
}
