#include "valueeditors/ToolTipLabel.h"

#include <QGuiApplication>
#include <QScreen>
#include <QStyleOptionFrame>
#include <QStylePainter>
#include <QTextDocument>
#include <QToolTip>

ToolTipLabel::ToolTipLabel(QWidget *parent)
    : QLabel(parent, Qt::ToolTip | Qt::BypassGraphicsProxyWidget)
{
    setForegroundRole(QPalette::ToolTipText);
    setBackgroundRole(QPalette::ToolTipBase);
    setPalette(QToolTip::palette());
    setFont(QToolTip::font());
    ensurePolished();
    setMargin(1 + style()->pixelMetric(QStyle::PM_ToolTipLabelFrameWidth, nullptr, this));
    setFrameStyle(QFrame::NoFrame);
    setAlignment(Qt::AlignLeft);
    setIndent(1);
    setWindowOpacity(style()->styleHint(QStyle::SH_ToolTipLabel_Opacity, nullptr, this) / 255.0);
}

void ToolTipLabel::setTipText(const QString &text)
{
    setWordWrap(Qt::mightBeRichText(text));
    setText(text);
    // As tool tips do it: some fonts would lose their last row.
    const QFontMetrics metrics(font());
    const bool needsRow = metrics.descent() == 2 && metrics.ascent() >= 11;
    resize(sizeHint() + QSize(1, needsRow ? 1 : 0));
}

QPoint ToolTipLabel::tipCorner(QPoint point, const QSize &size, const QRect &screen)
{
    constexpr QPoint kDistance(4, 24); // to the other side of the pointer
    const int right = screen.left() + screen.width();
    const int bottom = screen.top() + screen.height();
    if (point.x() + size.width() > right)
        point.rx() -= kDistance.x() + size.width();
    if (point.y() + size.height() > bottom)
        point.ry() -= kDistance.y() + size.height();
    point.setY(std::max(point.y(), screen.top()));
    point.setX(std::max(std::min(point.x(), right - size.width()), screen.left()));
    point.setY(std::min(point.y(), bottom - size.height()));
    return point;
}

void ToolTipLabel::placeTip(const QPoint &point)
{
    const QScreen *screen = QGuiApplication::screenAt(point);
    if (!screen)
        screen = QWidget::screen();
    move(screen ? tipCorner(point, size(), screen->geometry()) : point);
}

void ToolTipLabel::paintEvent(QPaintEvent *event)
{
    {
        QStylePainter painter(this);
        QStyleOptionFrame option;
        option.init(this);
        painter.drawPrimitive(QStyle::PE_PanelTipLabel, option);
    }
    QLabel::paintEvent(event);
}

void ToolTipLabel::resizeEvent(QResizeEvent *)
{
    QStyleHintReturnMask mask;
    QStyleOption option;
    option.init(this);
    if (style()->styleHint(QStyle::SH_ToolTip_Mask, &option, this, &mask))
        setMask(mask.region);
}
