#include "widgets/RoundHelpButton.h"

#include "system/CDPI.h"
#include "widgets/IconStrip.h"

#include <QEvent>

RoundHelpButton::RoundHelpButton(QWidget *parent)
    : CircularButton(parent)
{
    constexpr int kSize = 21; ///< pixels at 96 dpi
    constexpr int kHelpTile = 1;
    CDPI &scale = CDPI::getInstance();
    const QSize size(scale.scaledX(kSize), scale.scaledY(kSize));
    setFixedSize(size);
    setIconSize(size);
    setIcon(iconFromTile(loadIconStrip(":/res/hiresMenuImages@2x.png"), kHelpTile));
    setAccessibleName(tr("Help"));
}

void RoundHelpButton::changeEvent(QEvent *event)
{
    if (event->type() == QEvent::LanguageChange)
        setAccessibleName(tr("Help"));
    CircularButton::changeEvent(event);
}
