#pragma once

#include <QKeySequence>
#include <QTreeWidget>

#include <functional>
#include <vector>

/// A tree of named values that are edited in place. The type of a value decides how it is shown and edited: bool, int,
/// double, QString, QColor, QFont or QKeySequence, or an int that chooses among texts.
///
/// Items are known by numbers that their maker gives them; those of groups should stay the same for good, since they
/// key what is stored about open groups. Only changes by the user are reported.
class PropertyTree : public QTreeWidget
{
    Q_OBJECT

public:
    static constexpr int kNone = -1;

    explicit PropertyTree(QWidget *parent);

    /// Replaces all items by those that fill adds. Groups stay open or closed, and the same item stays current.
    void rebuild(const std::function<void()> &fill);

    // A parent of kNone puts an item at the top. New groups are open.
    void addGroup(int id, const QString &name, int parent = kNone);
    /// after: the item that it follows; kNone puts it last.
    void addItem(int id, const QString &name, const QVariant &value, int parent, int after = kNone);
    void addChoice(int id, const QString &name, const QStringList &choices, int value, int parent);
    void setRange(int id, double minimum, double maximum);
    /// The least value of a whole number, shown as a word: the program chooses.
    void setAutomatic(int id, int value);
    /// A disabled item is shown and can't be edited.
    void setItemEnabled(int id, bool enabled) { m_items[id]->setDisabled(!enabled); }
    void removeItem(int id) { delete m_items.take(id); }

    bool contains(int id) const { return m_items.contains(id); }
    QVariant value(int id) const;
    void setValue(int id, const QVariant &value);
    void setName(int id, const QString &name);
    QString name(int id) const;
    int parentOf(int id) const;

    /// kNone when there is none.
    int currentId() const;
    void select(int id);
    /// The same with the item at the top of the view, and the keyboard goes there.
    void show(int id);
    using QWidget::show;

    std::vector<int> groups() const;
    bool isOpen(int group) const { return contains(group) && m_items[group]->isExpanded(); }
    void setOpen(int group, bool open);
    int scrollPosition() const;
    /// Also before the tree is shown for the first time.
    void setScrollPosition(int position);

    QSize minimumSizeHint() const override;
    /// Wide enough for all names.
    QSize sizeHint() const override;

signals:
    /// The user has changed this item's value, and its editor is closed. It may run inside a mouse or key event of the
    /// tree: rebuild later, through a queued call.
    void edited(int id);
    /// Another item is current; kNone: none.
    void selected(int id);

protected:
    void keyPressEvent(QKeyEvent *event) override;
    void resizeEvent(QResizeEvent *event) override;
    void showEvent(QShowEvent *event) override;

private:
    friend class PropertyDelegate;

    QTreeWidgetItem *insertItem(int id, const QString &name, int parent, int after);
    void editValue(QTreeWidgetItem *item);
    void change(QTreeWidgetItem *item, const QVariant &value);
    void reportChange();
    void scrollNow();
    void measureNames();
    void fitColumns();

    QHash<int, QTreeWidgetItem *> m_items;
    int m_changed = kNone; ///< reported when its editor is closed
    int m_awaitedScroll = kNone;
    int m_nameWidth = 0;
};
