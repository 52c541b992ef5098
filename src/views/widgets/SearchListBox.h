#pragma once

#include <QFrame>

#include <cstdint>

class QCheckBox;
class QListView;
class QStandardItemModel;

/// The popup of a search box: recent searches, newest first, and where to search.
class SearchListBox : public QFrame
{
    Q_OBJECT

public:
    explicit SearchListBox(QWidget *parent);

    QListView *listView() const { return m_list; }
    QCheckBox *markerTexts() const { return m_markerTexts; }
    QCheckBox *fileNames() const { return m_fileNames; }
    /// Flags of SearchHistoryData; never none.
    std::uint32_t flags() const;
    void setFlags(std::uint32_t flags);
    bool containsTerm(const QString &text) const;

    /// Each row keeps the flags of its search in this role.
    static constexpr int kFlagsRole = Qt::UserRole;

protected:
    /// Loads the searches made since the last time.
    void showEvent(QShowEvent *event) override;

private:
    QListView *m_list;
    QStandardItemModel *m_terms;
    QCheckBox *m_markerTexts;
    QCheckBox *m_fileNames;
};
