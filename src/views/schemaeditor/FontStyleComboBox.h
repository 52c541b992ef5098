#pragma once

#include <QComboBox>

class QStyleOptionViewItem;

/// A chooser whose list has headings, fonts and colours of its own and a second column of descriptions.
class FontStyleComboBox : public QComboBox
{
    Q_OBJECT

public:
    enum Role {
        HeadingRole = Qt::UserRole + 100,  ///< bool: a caption, never highlighted
        CategoryRole = Qt::UserRole + 103, ///< bool: the heading of a category of schemas
        DescriptionRole,                   ///< text of the second column
        NameRole = Qt::UserRole + 106      ///< the stored name of a schema
    };

    explicit FontStyleComboBox(QWidget *parent = nullptr);

    void showPopup() override;

protected:
    void paintEvent(QPaintEvent *event) override;

    /// Between an item's background and its text.
    virtual void drawItemDecoration(QPainter *painter, const QStyleOptionViewItem &option, const QModelIndex &index);
    /// Whenever an item is drawn highlighted.
    virtual void onItemHighlighted(int row);

private:
    friend class FontStyleComboBoxDelegate;

    void fitPopupToItems();

    int m_descriptionColumn = 0; ///< pixels from the left edge
};
