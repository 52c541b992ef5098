/*
 * Paints the dark list of option pages and keeps it just large enough for its titles. The delegate
 * draws each row from the item's icon and text, while the list widget supplies the selected and
 * hovered states. Painting and measuring share the same row height and title font, which is what
 * keeps titles from being cut off.
 */
#include "optionsdialog/OptionsSelectorWnd.h"

#include "system/CDPI.h"

#include <QItemDelegate>
#include <QPainter>

namespace
{
// These sizes are unscaled; CDPI scales them wherever they are used.
constexpr int kRowHeight = 37;
constexpr int kIconSize = 22;
constexpr int kIconLeft = 10;
// The icon ends at 10 + 22 = 32, which leaves 10 before the title.
constexpr int kTitleLeft = 42;
// Covers the 42 to the left of the title and leaves 6 to its right.
constexpr int kExtraWidth = 48; ///< beside the longest title

const QColor kBackground(40, 46, 59);
const QColor kHovered(50, 56, 69);
const QColor kSelected(63, 68, 80);
const QColor kUpperLine(50, 55, 67);
const QColor kLowerLine(31, 37, 48);
const QColor kTitle(203, 208, 217);

int rowHeight()
{
    return CDPI::getInstance().scaledY(kRowHeight);
}

// Works on its own copy of the font. Both paint and fitToTitles need it, as a bolder font in paint
// alone would make titles wider than measured.
QFont titleFont(QFont font)
{
    font.setWeight(QFont::DemiBold);
    return font;
}

class OptionsSelectorDelegate : public QItemDelegate
{
public:
    using QItemDelegate::QItemDelegate;

    QSize sizeHint(const QStyleOptionViewItem &option, const QModelIndex &) const override
    {
        // Only the height matters for the look of the list, whose width fitToTitles fixes.
        return {option.decorationSize.width(), rowHeight()};
    }

    void paint(QPainter *painter, const QStyleOptionViewItem &option, const QModelIndex &index) const override
    {
        CDPI &dpi = CDPI::getInstance();
        const QRect &row = option.rect;
        const bool selected = option.state & QStyle::State_Selected;
        painter->save();
        // Selection wins over hovering.
        painter->fillRect(row, selected ? kSelected : option.state & QStyle::State_MouseOver ? kHovered : kBackground);
        // The upper line is lighter than the background and the lower one darker, so neighbouring
        // rows look separated by a groove.
        painter->setPen(kUpperLine);
        painter->drawLine(row.topLeft(), row.topRight());
        painter->setPen(kLowerLine);
        painter->drawLine(row.bottomLeft(), row.bottomRight());

        const QSize iconSize(dpi.scaledX(kIconSize), dpi.scaledY(kIconSize));
        // Centres the icon vertically: unscaled, (37 - 22) / 2 gives 7 in whole numbers.
        const QPoint corner(row.left() + dpi.scaledX(kIconLeft), row.top() + (row.height() - iconSize.height()) / 2);
        // The selected mode brings up the second picture that pageIcon adds.
        index.data(Qt::DecorationRole)
            .value<QIcon>()
            .paint(painter, QRect(corner, iconSize), Qt::AlignCenter, selected ? QIcon::Selected : QIcon::Normal);

        painter->setFont(titleFont(option.font));
        painter->setPen(selected ? QColor(Qt::white) : kTitle);
        painter->drawText(row.adjusted(dpi.scaledX(kTitleLeft), 0, 0, 0),
                          Qt::AlignLeft | Qt::AlignVCenter | Qt::TextSingleLine, index.data().toString());
        painter->restore();
    }
};
} // namespace

OptionsSelectorWnd::OptionsSelectorWnd(QWidget *parent)
    : QListWidget(parent)
{
    setItemDelegate(new OptionsSelectorDelegate(this));
    setFrameShape(QFrame::NoFrame);
    // Reports mouse moves with no button held, as the hover colour needs.
    setMouseTracking(true);
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    QPalette colours = palette();
    // Also colours the area below the last row, which the delegate does not paint.
    colours.setColor(QPalette::Base, kBackground);
    setPalette(colours);
}

void OptionsSelectorWnd::addPage(const QIcon &icon, const QString &title)
{
    // Passing the list as parent appends the item and gives the list ownership.
    new QListWidgetItem(icon, title, this);
    // Every row must fit, as there is no scroll bar: 12 pages take 12 * 37 = 444 before scaling.
    setMinimumHeight(rowHeight() * count());
    fitToTitles();
}

void OptionsSelectorWnd::setTitle(int row, const QString &title)
{
    // The row must exist, since item() gives null outside the list.
    item(row)->setText(title);
    fitToTitles();
}

// Measures all titles again, so the list also gets narrower when the longest one becomes shorter.
void OptionsSelectorWnd::fitToTitles()
{
    const QFontMetrics metrics(titleFont(font()));
    int width = 0;
    for (int row = 0; row < count(); ++row)
        width = std::max(width, metrics.horizontalAdvance(item(row)->text()));
    setFixedWidth(width + CDPI::getInstance().scaledX(kExtraWidth));
}
