#include "application/ProxyStyle.h"

#include <QAbstractSpinBox>
#include <QIcon>
#include <QPainter>
#include <QStyleOption>

namespace
{
/// Sharp on screens of both densities: a picture of 32 pixels for 16 logical ones.
QIcon denseIcon(const QString &path)
{
    QPixmap pixmap(path);
    QIcon icon;
    icon.addPixmap(pixmap);
    pixmap.setDevicePixelRatio(2);
    icon.addPixmap(pixmap);
    return icon;
}

void drawCross(QPainter &painter, const QStyleOption &option)
{
    constexpr double kHalfSize = 3.5;
    constexpr double kLineWidth = 1.5;
    constexpr double kOpacityAtRest = 0.55;
    painter.save();
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setOpacity(option.state & (QStyle::State_Raised | QStyle::State_Sunken) ? 1 : kOpacityAtRest);
    painter.setPen(QPen(option.palette.color(QPalette::WindowText), kLineWidth, Qt::SolidLine, Qt::RoundCap));
    painter.translate(QRectF(option.rect).center());
    painter.drawLine(QPointF(-kHalfSize, -kHalfSize), QPointF(kHalfSize, kHalfSize));
    painter.drawLine(QPointF(-kHalfSize, kHalfSize), QPointF(kHalfSize, -kHalfSize));
    painter.restore();
}

bool isDark(const QPalette &colours)
{
    return colours.base().color().lightness() < colours.text().color().lightness();
}

/// The style makes the frame out of the window's colour, darkened: in a dark list it would not be seen.
void drawListCheckBox(const QStyle &style, QPainter &painter, const QStyleOption &option, const QWidget *widget)
{
    QStyleOptionButton box;
    box.QStyleOption::operator=(option);
    box.palette.setColor(QPalette::Window, option.palette.color(QPalette::Disabled, QPalette::Text));
    style.drawPrimitive(QStyle::PE_IndicatorCheckBox, &box, &painter, widget);
}
} // namespace

QIcon ProxyStyle::standardIcon(StandardPixmap icon, const QStyleOption *option, const QWidget *widget) const
{
    if (icon == SP_TitleBarNormalButton)
        return denseIcon(":/res/dockdock-32.png");
    if (icon == SP_TitleBarCloseButton)
        return denseIcon(":/qt-project.org/styles/commonstyle/images/cleartext-32.png");
    return QProxyStyle::standardIcon(icon, option, widget);
}

void ProxyStyle::drawPrimitive(PrimitiveElement element, const QStyleOption *option, QPainter *painter,
                               const QWidget *widget) const
{
    if (element == PE_IndicatorTabClose)
        drawCross(*painter, *option);
    else if (element == PE_IndicatorItemViewItemCheck && isDark(option->palette))
        drawListCheckBox(*this, *painter, *option, widget);
    else
        QProxyStyle::drawPrimitive(element, option, painter, widget);
}

QRect ProxyStyle::subControlRect(ComplexControl control, const QStyleOptionComplex *option, SubControl subControl,
                                 const QWidget *widget) const
{
    // The style outlines the buttons of a spin box even when it has none: a dot in the corner.
    const auto *spinBox = qstyleoption_cast<const QStyleOptionSpinBox *>(option);
    if (spinBox && spinBox->buttonSymbols == QAbstractSpinBox::NoButtons &&
        (subControl == SC_SpinBoxUp || subControl == SC_SpinBoxDown))
        return {-2, -2, 0, 0};
    QRect rect = QProxyStyle::subControlRect(control, option, subControl, widget);
    // The style measures titles a little too short in some sizes.
    if (control == CC_GroupBox && subControl == SC_GroupBoxLabel)
        rect.setRight(option->rect.right());
    return rect;
}
