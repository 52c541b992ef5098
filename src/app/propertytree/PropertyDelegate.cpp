/*
 * Draws the values of a property tree as text, check boxes or colour swatches, and makes the
 * editors for those that are edited in the row. What an index holds in its roles decides both: a
 * list of choices comes first, then the type of the value. An editor is filled by setEditorData
 * and read by setModelData, which hands a changed value to PropertyTree::change. The tree reports
 * that change when closeEditor arrives, so the data must be committed before the editor is closed.
 */
#include "propertytree/PropertyDelegate.h"

#include "foundation/NumberText.h"
#include "propertytree/KeyEdit.h"
#include "propertytree/PropertyTree.h"
#include "valueeditors/DecimalSpinBox.h"

#include <QComboBox>
#include <QEvent>
#include <QFont>
#include <QPainter>
#include <QTimer>

namespace
{
constexpr int kDecimals = 6;
constexpr int kSwatchWidth = 26;
constexpr int kSwatchMargin = 4;
constexpr int kRowPadding = 8; ///< above and below the text together; an editor fits in
constexpr double kNoLimit = 1e12;

/// Without zeros at the end.
class PlainDoubleSpinBox : public DecimalSpinBox
{
public:
    explicit PlainDoubleSpinBox(QWidget *parent)
        : DecimalSpinBox(parent)
    {
        setDecimals(kDecimals);
    }
    QString textFromValue(double value) const override { return shortNumberText(value, kDecimals); }
};

QVariant valueOf(const QModelIndex &index)
{
    // Invalid for a group, which has no value.
    return index.data(PropertyDelegate::ValueRole);
}

bool isAutomatic(const QModelIndex &index)
{
    return index.data(PropertyDelegate::IsAutomaticRole).toBool();
}

QStringList choicesOf(const QModelIndex &index)
{
    return index.data(PropertyDelegate::ChoicesRole).toStringList();
}
} // namespace

PropertyDelegate::PropertyDelegate(PropertyTree *tree)
    : QStyledItemDelegate(tree)
    , m_tree(tree)
{
}

int PropertyDelegate::colourWidth(const QFontMetrics &metrics)
{
    // The swatch and margins take 26 + 4 * 4 = 42 pixels. In paint the text starts at 26 + 3 * 4 =
    // 38, which leaves one margin to its right.
    return kSwatchWidth + 4 * kSwatchMargin + metrics.horizontalAdvance("255, 255, 255");
}

QString PropertyDelegate::textOf(const QModelIndex &index)
{
    const QVariant value = valueOf(index);
    const QStringList choices = choicesOf(index);
    // Before the type is looked at, since a choice is stored as an int: the index into the list.
    // An index outside the list gives an empty text.
    if (!choices.isEmpty())
        return choices.value(value.toInt());
    // Only the minimum reads as the word; other values of such an item are shown as numbers.
    if (isAutomatic(index) && value == index.data(MinimumRole))
        return tr("Automatic");
    switch (value.userType()) {
    case QMetaType::Bool:
        return value.toBool() ? tr("Yes") : tr("No");
    case QMetaType::Double:
        return shortNumberText(value.toDouble(), kDecimals);
    case QMetaType::QColor: {
        const auto color = value.value<QColor>();
        return QString("%1, %2, %3").arg(color.red()).arg(color.green()).arg(color.blue());
    }
    case QMetaType::QFont: {
        const auto font = value.value<QFont>();
        return font.family() + ", " + shortNumberText(font.pointSizeF(), 1);
    }
    case QMetaType::QKeySequence:
        return value.value<QKeySequence>().toString(QKeySequence::NativeText);
    default:
        return value.toString();
    }
}

void PropertyDelegate::initStyleOption(QStyleOptionViewItem *option, const QModelIndex &index) const
{
    QStyledItemDelegate::initStyleOption(option, index);
    // Names and groups keep what the base class has set.
    if (index.column() == 0 || !valueOf(index).isValid())
        return;
    option->features |= QStyleOptionViewItem::HasDisplay;
    option->text = textOf(index);
    option->textElideMode = Qt::ElideRight;
    // The check box is only drawn here. A click on it is handled by PropertyTree::editValue, which
    // flips the value.
    if (valueOf(index).userType() == QMetaType::Bool) {
        option->features |= QStyleOptionViewItem::HasCheckIndicator;
        option->checkState = valueOf(index).toBool() ? Qt::Checked : Qt::Unchecked;
    }
}

void PropertyDelegate::paint(QPainter *painter, const QStyleOptionViewItem &option, const QModelIndex &index) const
{
    const QVariant value = index.column() == 0 ? QVariant() : valueOf(index);
    if (value.userType() != QMetaType::QColor) {
        QStyledItemDelegate::paint(painter, option, index);
        return;
    }
    const QWidget *const widget = option.widget;
    QStyleOptionViewItem row = option;
    initStyleOption(&row, index);
    // The style draws just the background and the selection. The text would lie under the swatch,
    // so it is drawn below, further to the right.
    row.text.clear();
    widget->style()->drawControl(QStyle::CE_ItemViewItem, &row, painter, widget);

    QRect swatch = option.rect.adjusted(kSwatchMargin, kSwatchMargin, 0, -kSwatchMargin);
    swatch.setWidth(kSwatchWidth);
    const bool enabled = option.state & QStyle::State_Enabled;
    const auto group = enabled ? QPalette::Normal : QPalette::Disabled;
    painter->save();
    painter->fillRect(swatch, option.palette.color(group, QPalette::Mid));
    // One pixel less on each side leaves the first rectangle visible as a frame, so that a colour
    // like the background can still be seen.
    painter->fillRect(swatch.adjusted(1, 1, -1, -1), value.value<QColor>());
    const bool selected = option.state & QStyle::State_Selected;
    painter->setPen(option.palette.color(group, selected ? QPalette::HighlightedText : QPalette::Text));
    painter->drawText(option.rect.adjusted(kSwatchWidth + 3 * kSwatchMargin, 0, 0, 0), Qt::AlignLeft | Qt::AlignVCenter,
                      textOf(index));
    painter->restore();
}

QSize PropertyDelegate::sizeHint(const QStyleOptionViewItem &option, const QModelIndex &index) const
{
    // The height comes from the font alone, so it is the same for all rows, as the tree's uniform
    // row heights require.
    return {QStyledItemDelegate::sizeHint(option, index).width(), option.fontMetrics.height() + kRowPadding};
}

// Returns null for bool, colour and font: PropertyTree::editValue changes those itself, with a
// flip or a dialog.
QWidget *PropertyDelegate::createEditor(QWidget *parent, const QStyleOptionViewItem &, const QModelIndex &index) const
{
    // This method is const by Qt's interface, but finish emits signals and isn't.
    auto *const self = const_cast<PropertyDelegate *>(this);
    const QVariant minimum = index.data(MinimumRole);
    const QVariant maximum = index.data(MaximumRole);
    if (!choicesOf(index).isEmpty()) {
        auto *combo = new QComboBox(parent);
        combo->addItems(choicesOf(index));
        combo->setMaxVisibleItems(combo->count());
        // Unlike currentIndexChanged, activated comes only from the user, so setEditorData can set
        // the index without closing the editor. It also comes when the present entry is chosen
        // again, which then closes the list without a change.
        connect(combo, qOverload<int>(&QComboBox::activated), self, [self, combo] { self->finish(combo); });
        // Once the value is set and the editor has its place.
        QTimer::singleShot(0, combo, &QComboBox::showPopup);
        return combo;
    }
    QWidget *editor = nullptr;
    switch (valueOf(index).userType()) {
    case QMetaType::Int: {
        auto *box = new WholeSpinBox(parent);
        box->setRange(minimum.isValid() ? minimum.toInt() : -std::numeric_limits<int>::max(),
                      maximum.isValid() ? maximum.toInt() : std::numeric_limits<int>::max());
        // A spin box shows this text at its minimum, the same rule as in textOf.
        if (isAutomatic(index))
            box->setSpecialValueText(tr("Automatic"));
        editor = box;
        break;
    }
    case QMetaType::Double: {
        auto *box = new PlainDoubleSpinBox(parent);
        box->setRange(minimum.isValid() ? minimum.toDouble() : -kNoLimit,
                      maximum.isValid() ? maximum.toDouble() : kNoLimit);
        editor = box;
        break;
    }
    case QMetaType::QString:
        editor = new QLineEdit(parent);
        break;
    case QMetaType::QKeySequence: {
        auto *keys = new KeyEdit(parent);
        connect(keys, &KeyEdit::finished, self, [self, keys] { self->finish(keys); });
        editor = keys;
        break;
    }
    default:
        return nullptr;
    }
    // A number counts once it is complete.
    if (auto *box = qobject_cast<QAbstractSpinBox *>(editor))
        box->setKeyboardTracking(false);
    // Otherwise the value painted in the row would show through the editor.
    editor->setAutoFillBackground(true);
    return editor;
}

void PropertyDelegate::finish(QWidget *editor)
{
    // The commit leads to setModelData, which marks the item as changed. Closing makes the tree
    // report that mark, so in the other order the change would be missing from the report.
    emit commitData(editor);
    emit closeEditor(editor);
}

// The order of the casts matters: a KeyEdit is also a QLineEdit and must be tried first, here and
// in setModelData.
void PropertyDelegate::setEditorData(QWidget *editor, const QModelIndex &index) const
{
    const QVariant value = valueOf(index);
    if (auto *combo = qobject_cast<QComboBox *>(editor))
        combo->setCurrentIndex(value.toInt());
    else if (auto *box = qobject_cast<QSpinBox *>(editor))
        box->setValue(value.toInt());
    else if (auto *doubleBox = qobject_cast<QDoubleSpinBox *>(editor))
        doubleBox->setValue(value.toDouble());
    else if (auto *keys = qobject_cast<KeyEdit *>(editor))
        keys->setKeys(value.value<QKeySequence>());
    else if (auto *line = qobject_cast<QLineEdit *>(editor))
        line->setText(value.toString());
}

void PropertyDelegate::setModelData(QWidget *editor, QAbstractItemModel *, const QModelIndex &index) const
{
    const QVariant old = valueOf(index);
    QVariant value;
    if (auto *combo = qobject_cast<QComboBox *>(editor)) {
        value = combo->currentIndex();
    } else if (auto *box = qobject_cast<QSpinBox *>(editor)) {
        // With keyboard tracking off, typed text may not have become the value yet.
        box->interpretText();
        value = box->value();
    } else if (auto *doubleBox = qobject_cast<QDoubleSpinBox *>(editor)) {
        doubleBox->interpretText();
        value = doubleBox->value();
        // The editor shows fewer decimals: an untouched value keeps all it has.
        if (doubleBox->textFromValue(old.toDouble()) == doubleBox->textFromValue(value.toDouble()))
            return;
    } else if (auto *keys = qobject_cast<KeyEdit *>(editor)) {
        value = QVariant::fromValue(keys->keys());
    } else if (auto *line = qobject_cast<QLineEdit *>(editor)) {
        value = line->text();
    }
    // An equal value is not passed on, so the tree has nothing to report when the editor closes.
    if (value.isValid() && value != old)
        m_tree->change(m_tree->itemFromIndex(index), value);
}

bool PropertyDelegate::eventFilter(QObject *watched, QEvent *event)
{
    // Every key can be a shortcut, also those that end the input elsewhere.
    const bool isKey = event->type() == QEvent::KeyPress || event->type() == QEvent::ShortcutOverride;
    // False lets the event go on to KeyEdit. The base class would take Tab, Return and Escape to
    // end the editing.
    if (isKey && qobject_cast<KeyEdit *>(watched))
        return false;
    return QStyledItemDelegate::eventFilter(watched, event);
}
