/*
 * Draws a combo box whose list is painted by its own delegate. Before the list opens, its items
 * are measured, which sets both the popup's width and the column where descriptions start. The
 * delegate reads that column while painting, so the measuring has to come first. While it paints,
 * it also calls the combo box's two virtual methods, through which a subclass can add decoration
 * and follow the highlighted row.
 */
#include "schemaeditor/FontStyleComboBox.h"

#include <QAbstractItemView>
#include <QApplication>
#include <QItemDelegate>
#include <QScreen>
#include <QStylePainter>

#include <algorithm>

namespace
{
constexpr int kVisibleItems = 25;

QFont boldFont(QFont font)
{
    font.setBold(true);
    return font;
}

/// Room on both sides.
QString listText(const QModelIndex &index)
{
    // Painting and measuring both use this text, so the blanks are part of the measured width.
    return ' ' + index.data().toString() + ' ';
}

bool isHeading(const QModelIndex &index)
{
    return index.data(FontStyleComboBox::HeadingRole).toBool();
}
} // namespace

class FontStyleComboBoxDelegate : public QItemDelegate
{
public:
    explicit FontStyleComboBoxDelegate(FontStyleComboBox *combo)
        : QItemDelegate(combo)
        , m_combo(combo)
    {
    }

    void paint(QPainter *painter, const QStyleOptionViewItem &option, const QModelIndex &index) const override
    {
        // A copy, because the option is const and a heading has to lose its highlight.
        QStyleOptionViewItem shown = option;
        if (isHeading(index))
            shown.state &= ~QStyle::State_Selected;
        drawBackground(painter, shown, index);
        // Gets the original option, in which a heading may still be marked as selected.
        m_combo->drawItemDecoration(painter, option, index);

        painter->save();
        const QPalette::ColorGroup group = option.state & QStyle::State_Enabled ? QPalette::Normal : QPalette::Disabled;
        const bool selected = (shown.state & QStyle::State_Selected) != 0;
        const QVariant font = index.data(Qt::FontRole);
        const QVariant colour = index.data(Qt::ForegroundRole);
        painter->setFont(font.isValid() ? qvariant_cast<QFont>(font) : option.font);
        painter->setPen(option.palette.color(group, selected ? QPalette::HighlightedText : QPalette::Text));
        // An item's own colour gives way to the highlight, on which it might be unreadable.
        if (colour.isValid() && !selected)
            painter->setPen(qvariant_cast<QColor>(colour));
        // Called from painting, so it can come repeatedly for the same row.
        if (selected)
            m_combo->onItemHighlighted(index.row());
        constexpr int kAlignment = Qt::AlignLeft | Qt::AlignVCenter | Qt::TextSingleLine;
        painter->drawText(option.rect, kAlignment, listText(index));
        const QString description = index.data(FontStyleComboBox::DescriptionRole).toString();
        if (!description.isEmpty()) {
            // Descriptions are measured in the plain font, so a bold item must not pass its weight
            // on to them.
            QFont plain = painter->font();
            plain.setWeight(QFont::Normal);
            painter->setFont(plain);
            painter->drawText(option.rect.adjusted(m_combo->m_descriptionColumn, 0, 0, 0), kAlignment,
                              " - " + description);
        }
        painter->restore();
    }

    QSize sizeHint(const QStyleOptionViewItem &option, const QModelIndex &index) const override
    {
        // The height is that of bold text in the list's font, so rows with and without bold items
        // are equally high.
        return {QItemDelegate::sizeHint(option, index).width(), QFontMetrics(boldFont(option.font)).lineSpacing()};
    }

private:
    FontStyleComboBox *m_combo;
};

FontStyleComboBox::FontStyleComboBox(QWidget *parent)
    : QComboBox(parent)
{
    setItemDelegate(new FontStyleComboBoxDelegate(this));
    setMaxVisibleItems(kVisibleItems);
}

void FontStyleComboBox::showPopup()
{
    // An animated list would be drawn before it has its width.
    const bool animated = QApplication::isEffectEnabled(Qt::UI_AnimateCombo);
    // This setting belongs to the whole application, so it is put back once the list is open.
    QApplication::setEffectEnabled(Qt::UI_AnimateCombo, false);
    fitPopupToItems();
    QComboBox::showPopup();
    QApplication::setEffectEnabled(Qt::UI_AnimateCombo, animated);
}

void FontStyleComboBox::fitPopupToItems()
{
    const QFontMetrics plain(font());
    const QFontMetrics bold(boldFont(font()));
    int textWidth = 0;
    int descriptionWidth = 0;
    for (int row = 0; row < count(); ++row) {
        const QModelIndex index = model()->index(row, modelColumn(), rootModelIndex());
        // An item without a font of its own yields a default QFont here and is normally measured
        // as plain.
        const bool isBold = qvariant_cast<QFont>(index.data(Qt::FontRole)).weight() > QFont::Medium;
        // Headings have no say in where the second column starts.
        if (!isHeading(index))
            textWidth = std::max(textWidth, (isBold ? bold : plain).horizontalAdvance(listText(index)));
        const QString description = index.data(DescriptionRole).toString();
        if (!description.isEmpty())
            descriptionWidth = std::max(descriptionWidth, plain.horizontalAdvance(" - " + description));
    }
    m_descriptionColumn = textWidth;
    const int scrollBar = count() > maxVisibleItems() ? style()->pixelMetric(QStyle::PM_ScrollBarExtent) : 0;
    // With names up to 120 pixels, descriptions up to 200, a digit 8 wide and a scroll bar of 16,
    // this is 120 + 200 + 16 + 16 = 352. The two digits are spare room.
    const int wanted = textWidth + descriptionWidth + 2 * plain.horizontalAdvance('0') + scrollBar;
    // A list wider than the screen is limited to the screen's width.
    view()->setMinimumWidth(std::min(wanted, screen()->availableGeometry().width()));
}

void FontStyleComboBox::paintEvent(QPaintEvent *)
{
    QStylePainter painter(this);
    painter.setPen(palette().color(QPalette::Text));
    QStyleOptionComboBox option;
    initStyleOption(&option);
    // In the list, blanks set schemas off from their category.
    option.currentText = (currentIndex() < 0 ? placeholderText() : option.currentText).trimmed();
    // The option carries the trimmed text, so the closed box is painted here rather than by
    // QComboBox.
    painter.drawComplexControl(QStyle::CC_ComboBox, option);
    painter.drawControl(QStyle::CE_ComboBoxLabel, option);
}

void FontStyleComboBox::drawItemDecoration(QPainter *, const QStyleOptionViewItem &, const QModelIndex &) {}

void FontStyleComboBox::onItemHighlighted(int) {}
