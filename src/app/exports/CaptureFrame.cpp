#include "exports/CaptureFrame.h"

#include <QPainter>

namespace
{
constexpr int kThickness = 4;
constexpr QColor kColor(80, 80, 255);
} // namespace

CaptureFrame::CaptureFrame(QWidget *parent)
    : QWidget(parent, Qt::Tool | Qt::FramelessWindowHint | Qt::NoDropShadowWindowHint | Qt::WindowTransparentForInput |
                          Qt::WindowDoesNotAcceptFocus | Qt::BypassWindowManagerHint)
{
    setAttribute(Qt::WA_ShowWithoutActivating);
    setAttribute(Qt::WA_TransparentForMouseEvents);
}

void CaptureFrame::showAround(const QRect &area)
{
    setGeometry(area);
    updateOutline();
    show();
}

void CaptureFrame::paintEvent(QPaintEvent *)
{
    QPainter(this).fillRect(rect(), kColor);
}

void CaptureFrame::updateOutline()
{
    // Only the border: a desktop without transparency would hide what is to be seen.
    const QRegion border = QRegion(rect()) - rect().adjusted(kThickness, kThickness, -kThickness, -kThickness);
    // The window manager, which could put the dialog above, doesn't know this window.
    setMask(border - parentWidget()->frameGeometry().translated(-pos()));
}
