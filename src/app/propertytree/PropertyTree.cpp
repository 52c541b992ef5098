/*
 * Keeps a tree of names and values whose items are found by number through m_items, and reports
 * what the user changes. Clicks and keys lead to editValue, which flips a bool, opens a dialog for
 * a colour or font, or starts the delegate's editor. On either way change stores the value and
 * notes the item in m_changed, and reportChange emits edited once, after an editor has closed. A
 * scroll position is kept in m_awaitedScroll until the tree is visible and laid out. Since items
 * are deleted by rebuild, numbers outlast it but pointers don't.
 */
#include "propertytree/PropertyTree.h"

#include "propertytree/PropertyDelegate.h"

#include <QColorDialog>
#include <QFontDialog>
#include <QHeaderView>
#include <QKeyEvent>
#include <QPointer>
#include <QScrollBar>
#include <QTimer>

namespace
{
constexpr int kNameColumn = 0;
constexpr int kValueColumn = 1;
// The names' share of the width, as far as they need it.
constexpr double kMinNameShare = 0.4;
constexpr double kMaxNameShare = 0.75;
constexpr int kNameMargin = 12;
constexpr int kMinCharacters = 72;
constexpr int kValueCharacters = 28; ///< of most values, such as a font
constexpr int kMinRows = 18;

// An item added with an invalid value would therefore count as a group.
bool isGroupItem(const QTreeWidgetItem *item)
{
    return !item->data(kValueColumn, PropertyDelegate::ValueRole).isValid();
}

/// Those that the delegate has an editor for.
bool isEditedInPlace(const QVariant &value)
{
    const int type = value.userType();
    return type != QMetaType::Bool && type != QMetaType::QColor && type != QMetaType::QFont;
}
} // namespace

PropertyTree::PropertyTree(QWidget *parent)
    : QTreeWidget(parent)
{
    auto *const delegate = new PropertyDelegate(this);
    setColumnCount(2);
    setHeaderHidden(true);
    header()->setStretchLastSection(false);
    header()->setSectionResizeMode(QHeaderView::Fixed);
    setUniformRowHeights(true);
    setAlternatingRowColors(true);
    setSelectionBehavior(SelectRows);
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    // Editing starts only through editValue, which must treat some types in its own way.
    setEditTriggers(NoEditTriggers);
    setItemDelegate(delegate);
    // Behind the view's own connection: the editor is closed by then.
    connect(delegate, &QAbstractItemDelegate::closeEditor, this, &PropertyTree::reportChange);
    // One click on a value edits it; on a name it takes two, so that a single click there just
    // selects.
    connect(this, &QTreeWidget::itemClicked, this, [this](QTreeWidgetItem *item, int column) {
        if (column == kValueColumn)
            editValue(item);
    });
    connect(this, &QTreeWidget::itemDoubleClicked, this, [this](QTreeWidgetItem *item, int column) {
        if (column == kNameColumn)
            editValue(item);
    });
    connect(this, &QTreeWidget::currentItemChanged, this, [this] { emit selected(currentId()); });
}

void PropertyTree::rebuild(const std::function<void()> &fill)
{
    // Kept by number, as the items themselves are about to be deleted.
    QHash<int, bool> open;
    for (const int group : groups())
        open[group] = isOpen(group);
    const int current = currentId();
    const int scroll = scrollPosition();
    {
        // Clearing and filling would report passing current items. The one that remains is
        // reported at the end, even if it is the same as before.
        const QSignalBlocker blocker(this);
        setUpdatesEnabled(false);
        // Before clear, which deletes the items that these pointers lead to.
        m_items.clear();
        clear();
        fill();
        // In this order: an item that becomes current opens the groups around it.
        if (contains(current))
            setCurrentItem(m_items[current]);
        // A group that wasn't there before is opened.
        for (const int group : groups())
            setOpen(group, open.value(group, true));
        measureNames();
        setUpdatesEnabled(true);
    }
    setScrollPosition(scroll);
    emit selected(currentId());
}

QTreeWidgetItem *PropertyTree::insertItem(int id, const QString &name, int parent, int after)
{
    auto *const item = new QTreeWidgetItem(QStringList(name));
    item->setData(kNameColumn, PropertyDelegate::IdRole, id);
    item->setToolTip(kNameColumn, name);
    QTreeWidgetItem *const above = contains(parent) ? m_items[parent] : invisibleRootItem();
    // If the item to follow is at place 2, the new one goes to 3. If it is unknown or has another
    // parent, the place is -1 and the new item goes last.
    const int place = contains(after) ? above->indexOfChild(m_items[after]) : -1;
    above->insertChild(place >= 0 ? place + 1 : above->childCount(), item);
    m_items[id] = item;
    return item;
}

void PropertyTree::addGroup(int id, const QString &name, int parent)
{
    QTreeWidgetItem *const item = insertItem(id, name, parent, kNone);
    QFont bold = font();
    bold.setBold(true);
    item->setFont(kNameColumn, bold);
    // Spanning and expanding are kept by the view, so they work only once insertItem has put the
    // item into the tree.
    item->setFirstColumnSpanned(true);
    item->setExpanded(true);
}

void PropertyTree::addItem(int id, const QString &name, const QVariant &value, int parent, int after)
{
    QTreeWidgetItem *const item = insertItem(id, name, parent, after);
    // editItem opens an editor only for items with this flag.
    if (isEditedInPlace(value))
        item->setFlags(item->flags() | Qt::ItemIsEditable);
    setValue(id, value);
}

void PropertyTree::addChoice(int id, const QString &name, const QStringList &choices, int value, int parent)
{
    addItem(id, name, value, parent);
    m_items[id]->setData(kValueColumn, PropertyDelegate::ChoicesRole, choices);
    // Set again for the tool tip: in addItem the choices weren't known yet, so it showed the bare
    // number.
    setValue(id, value);
}

void PropertyTree::setRange(int id, double minimum, double maximum)
{
    // The item must have been added before. Both limits are stored as double; the delegate turns
    // them into int for whole numbers.
    m_items[id]->setData(kValueColumn, PropertyDelegate::MinimumRole, minimum);
    m_items[id]->setData(kValueColumn, PropertyDelegate::MaximumRole, maximum);
}

void PropertyTree::setAutomatic(int id, int value)
{
    // The word appears only at the minimum, so this sets the minimum too. A later setRange would
    // replace it.
    m_items[id]->setData(kValueColumn, PropertyDelegate::MinimumRole, value);
    m_items[id]->setData(kValueColumn, PropertyDelegate::IsAutomaticRole, true);
}

QVariant PropertyTree::value(int id) const
{
    const QTreeWidgetItem *const item = m_items.value(id);
    return item ? item->data(kValueColumn, PropertyDelegate::ValueRole) : QVariant();
}

void PropertyTree::setValue(int id, const QVariant &value)
{
    if (QTreeWidgetItem *const item = m_items.value(id)) {
        // Does not emit edited, so the program can set values without hearing of it as a change by
        // the user.
        item->setData(kValueColumn, PropertyDelegate::ValueRole, value);
        item->setToolTip(kValueColumn, PropertyDelegate::textOf(indexFromItem(item, kValueColumn)));
    }
}

void PropertyTree::setName(int id, const QString &name)
{
    if (QTreeWidgetItem *const item = m_items.value(id)) {
        item->setText(kNameColumn, name);
        item->setToolTip(kNameColumn, name);
    }
}

QString PropertyTree::name(int id) const
{
    const QTreeWidgetItem *const item = m_items.value(id);
    return item ? item->text(kNameColumn) : QString();
}

int PropertyTree::parentOf(int id) const
{
    // An item at the top has no parent item and gives kNone, as does an unknown number.
    const QTreeWidgetItem *const item = contains(id) ? m_items[id]->parent() : nullptr;
    return item ? item->data(kNameColumn, PropertyDelegate::IdRole).toInt() : kNone;
}

int PropertyTree::currentId() const
{
    const QTreeWidgetItem *const item = currentItem();
    return item ? item->data(kNameColumn, PropertyDelegate::IdRole).toInt() : kNone;
}

void PropertyTree::select(int id)
{
    if (QTreeWidgetItem *const item = m_items.value(id)) {
        // In a visible tree this settles an awaited scroll now; coming later, it would move the
        // view away from the item.
        scrollNow();
        setCurrentItem(item);
        scrollToItem(item);
    }
}

void PropertyTree::show(int id)
{
    QTreeWidgetItem *const item = m_items.value(id);
    if (!item)
        return;
    // The awaited position is dropped, since the item decides where the view goes.
    m_awaitedScroll = kNone;
    setCurrentItem(item);
    scrollToItem(item, PositionAtTop);
    setFocus(Qt::OtherFocusReason);
}

std::vector<int> PropertyTree::groups() const
{
    // In the order of the hash, which is not that of the rows.
    std::vector<int> result;
    for (auto it = m_items.begin(); it != m_items.end(); ++it) {
        if (isGroupItem(it.value()))
            result.push_back(it.key());
    }
    return result;
}

void PropertyTree::setOpen(int group, bool open)
{
    if (contains(group))
        m_items[group]->setExpanded(open);
}

int PropertyTree::scrollPosition() const
{
    // An awaited position counts as the present one. Two calls of rebuild in a row thus keep it,
    // though the bar itself may not have reached it yet.
    return m_awaitedScroll != kNone ? m_awaitedScroll : verticalScrollBar()->value();
}

void PropertyTree::setScrollPosition(int position)
{
    m_awaitedScroll = position;
    // The scroll bar knows its range once the items are laid out.
    QTimer::singleShot(0, this, &PropertyTree::scrollNow);
}

void PropertyTree::scrollNow()
{
    // While the tree is hidden the position is kept; showEvent tries again.
    if (m_awaitedScroll == kNone || !isVisible())
        return;
    // Brings the bar's range up to date first, as setValue cuts off what lies beyond it.
    executeDelayedItemsLayout();
    verticalScrollBar()->setValue(std::exchange(m_awaitedScroll, kNone));
}

void PropertyTree::showEvent(QShowEvent *event)
{
    QTreeWidget::showEvent(event);
    QTimer::singleShot(0, this, &PropertyTree::scrollNow);
}

void PropertyTree::resizeEvent(QResizeEvent *event)
{
    QTreeWidget::resizeEvent(event);
    fitColumns();
}

QSize PropertyTree::minimumSizeHint() const
{
    return {kMinCharacters * fontMetrics().averageCharWidth(), kMinRows * fontMetrics().height()};
}

QSize PropertyTree::sizeHint() const
{
    const int values = kValueCharacters * fontMetrics().averageCharWidth();
    const int frame = 2 * frameWidth() + verticalScrollBar()->sizeHint().width();
    // The height 0 leaves that of the minimum as it is.
    return minimumSizeHint().expandedTo({m_nameWidth + values + frame, 0});
}

void PropertyTree::fitColumns()
{
    const int width = viewport()->width();
    const int colour = PropertyDelegate::colourWidth(fontMetrics());
    // At a width of 600 the names get between 240 and 450: a need of 300 is met, one of 500 is cut
    // to 450. Room for a colour's swatch and numbers comes before both limits.
    const int names =
        std::min(std::clamp(m_nameWidth, int(width * kMinNameShare), int(width * kMaxNameShare)), width - colour);
    header()->resizeSection(kNameColumn, names);
    header()->resizeSection(kValueColumn, width - names);
}

void PropertyTree::measureNames()
{
    m_nameWidth = 0;
    for (const QTreeWidgetItem *item : qAsConst(m_items)) {
        int depth = 1;
        // Each level indents the name once, the top level too: with an indentation of 20, an item
        // inside a top group needs 2 * 20 + 12 pixels and its text.
        for (const QTreeWidgetItem *above = item->parent(); above; above = above->parent())
            ++depth;
        // Names of groups span both columns and need no room in the first.
        if (!isGroupItem(item))
            m_nameWidth = std::max(m_nameWidth, depth * indentation() + kNameMargin +
                                                    fontMetrics().horizontalAdvance(item->text(kNameColumn)));
    }
    // The size hint depends on m_nameWidth, so layouts must ask for it again.
    updateGeometry();
    fitColumns();
}

void PropertyTree::keyPressEvent(QKeyEvent *event)
{
    const int key = event->key();
    // Whoever types "Save As" to find it would give "Save" the key A.
    const bool isTypedName = key == Qt::Key_Space && value(currentId()).userType() == QMetaType::QKeySequence;
    // Space on a shortcut goes to the base class instead, where it belongs to the search by typed
    // name.
    const bool edits = key == Qt::Key_Return || key == Qt::Key_Enter || key == Qt::Key_F2 || key == Qt::Key_Space;
    if (!edits || isTypedName || !currentItem()) {
        QTreeWidget::keyPressEvent(event);
        return;
    }
    // Return would close the dialog or press one of its buttons.
    event->accept();
    // A number's editor passes on the key that ends it.
    if (state() == EditingState)
        return;
    if (isGroupItem(currentItem()))
        currentItem()->setExpanded(!currentItem()->isExpanded());
    else
        editValue(currentItem());
}

void PropertyTree::editValue(QTreeWidgetItem *item)
{
    if (item->isDisabled() || isGroupItem(item))
        return;
    // The number is kept because the item may be deleted while a dialog is open.
    const int id = item->data(kNameColumn, PropertyDelegate::IdRole).toInt();
    const QVariant old = value(id);
    QVariant changed;
    // The tree may have been built anew, or be gone, when a dialog has ended.
    const QPointer<PropertyTree> guard(this);
    switch (old.userType()) {
    case QMetaType::Bool:
        changed = !old.toBool();
        break;
    case QMetaType::QColor: {
        const QColor color = QColorDialog::getColor(old.value<QColor>(), window(), name(id));
        if (!color.isValid())
            return;
        changed = color;
        break;
    }
    case QMetaType::QFont: {
        bool accepted = false;
        const QFont font = QFontDialog::getFont(&accepted, old.value<QFont>(), window(), name(id));
        if (!accepted)
            return;
        changed = font;
        break;
    }
    default:
        // Returns with the editor open. The delegate calls change later, and closeEditor leads to
        // reportChange.
        editItem(item, kValueColumn);
        return;
    }
    // The guard comes first, since contains needs a living tree. Then the item may be missing, or
    // the dialog may have returned the same value.
    if (!guard || !contains(id) || changed == old)
        return;
    // Looked up anew: a rebuild during the dialog would have made another item for this number.
    change(m_items[id], changed);
    // No editor closes on this way, so nothing else would report the change.
    reportChange();
}

void PropertyTree::change(QTreeWidgetItem *item, const QVariant &value)
{
    // Only notes the item; the delegate calls this while its editor is still open.
    m_changed = item->data(kNameColumn, PropertyDelegate::IdRole).toInt();
    setValue(m_changed, value);
}

void PropertyTree::reportChange()
{
    // Reset before the signal, so that one change is reported once. An editor closed without a
    // change finds kNone here and nothing is emitted.
    const int id = std::exchange(m_changed, kNone);
    if (contains(id))
        emit edited(id);
}
