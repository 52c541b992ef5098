/*
 * Declares the delegate that paints the rows of a PropertyTree and edits their values, and the
 * roles under which the tree stores what the delegate reads.
 */
#pragma once

#include <QStyledItemDelegate>

class PropertyTree;

/// Shows and edits the values of a property tree.
class PropertyDelegate : public QStyledItemDelegate
{
    Q_OBJECT

public:
    // IdRole is stored in the name column, the others in the value column. An item without
    // ValueRole counts as a group.
    enum Role { IdRole = Qt::UserRole, ValueRole, ChoicesRole, MinimumRole, MaximumRole, IsAutomaticRole };

    // The tree becomes the parent and so deletes the delegate.
    explicit PropertyDelegate(PropertyTree *tree);

    static QString textOf(const QModelIndex &index);
    /// What a colour and its numbers take.
    static int colourWidth(const QFontMetrics &metrics);

    void paint(QPainter *painter, const QStyleOptionViewItem &option, const QModelIndex &index) const override;
    QSize sizeHint(const QStyleOptionViewItem &option, const QModelIndex &index) const override;
    QWidget *createEditor(QWidget *parent, const QStyleOptionViewItem &option, const QModelIndex &index) const override;
    void setEditorData(QWidget *editor, const QModelIndex &index) const override;
    void setModelData(QWidget *editor, QAbstractItemModel *model, const QModelIndex &index) const override;
    bool eventFilter(QObject *watched, QEvent *event) override;

protected:
    void initStyleOption(QStyleOptionViewItem *option, const QModelIndex &index) const override;

private:
    // For editors that know themselves when the input is complete: the list of choices and
    // KeyEdit.
    void finish(QWidget *editor);

    PropertyTree *m_tree;
};
