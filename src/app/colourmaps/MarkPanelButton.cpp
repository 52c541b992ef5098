/*
 * Shows a value as a swatch and lets the user replace it from a menu. Value and mode belong
 * together and are changed only through setValue, which repaints but emits nothing. The signal
 * comes from showMenu alone, so a value set by the program isn't mistaken for a choice.
 */
#include "colourmaps/MarkPanelButton.h"

#include "colours/ColorHelpers.h"
#include "gl/PainterHelpers.h"
#include "system/CDPI.h"
#include "widgets/IconStrip.h"

#include <QColorDialog>
#include <QMenu>
#include <QMouseEvent>
#include <QPainter>

namespace
{
constexpr int kSwatchSize = 16;
constexpr int kExtraWidth = 4;

int swatchSize()
{
    return CDPI::getInstance().scaledX(kSwatchSize);
}
} // namespace

MarkPanelButton::MarkPanelButton(QWidget *parent)
    : QLabel(parent)
{
    setCursor(Qt::PointingHandCursor);
    // At a scale of 1 this is 20 by 16 pixels, which leaves 2 on either side of the centred
    // swatch.
    setMinimumSize(swatchSize() + CDPI::getInstance().scaledX(kExtraWidth), swatchSize());
    setSizePolicy(QSizePolicy::Maximum, sizePolicy().verticalPolicy());
}

void MarkPanelButton::setValue(int value, int mode)
{
    m_value = value;
    m_mode = mode;
    update();
}

void MarkPanelButton::setIconStrip(const QPixmap &strip)
{
    m_iconStrip = strip;
    update();
}

void MarkPanelButton::setBackground(quint32 packed)
{
    m_background = packed;
    update();
}

void MarkPanelButton::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    painter.fillRect(rect(), unpackColor(m_background));
    const QRect swatch((width() - swatchSize()) / 2, (height() - swatchSize()) / 2, swatchSize(), swatchSize());
    if (markerKindUsesIcon(m_mode))
        iconFromTile(m_iconStrip, m_mode - NoIcon).paint(&painter, swatch);
    else
        drawGradientMarker(static_cast<quint32>(m_value), m_mode, false, &painter, swatch.left(), swatch.top());
}

void MarkPanelButton::mouseReleaseEvent(QMouseEvent *event)
{
    // Moving off the button before releasing cancels the click. An empty button has no menu.
    if (rect().contains(event->pos()) && m_value != None && m_mode != NoIcon)
        showMenu(event->globalPos());
}

void MarkPanelButton::showMenu(const QPoint &globalPosition)
{
    QMenu menu(this);
    const QAction *const custom = menu.addAction(QIcon(":/res/custom-color.png"), tr("Custom Color"));
    const QAction *const thumbUp = menu.addAction(iconFromTile(m_iconStrip, 1), tr("Thumb Up"));
    menu.addAction(iconFromTile(m_iconStrip, 2), tr("Thumb Down"));
    const QAction *const action = menu.exec(globalPosition);
    // The menu was dismissed: value and mode stay, and no signal follows.
    if (!action)
        return;
    if (action == custom) {
        // Marks have negative values and no colour to start from, so the dialog begins with white.
        const QColor before = m_value < 0 ? QColor(Qt::white) : unpackColor(static_cast<quint32>(m_value));
        const QColor colour = QColorDialog::getColor(before, this);
        if (colour.isValid())
            setValue(static_cast<int>(packColor(colour)), Rectangle);
    } else if (action == thumbUp) {
        setValue(ThumbUp, ThumbUpIcon);
    } else {
        setValue(ThumbDown, ThumbDownIcon);
    }
    // Also reached when the colour dialog was cancelled, with the value as before.
    emit chosen();
}
