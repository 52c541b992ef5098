#pragma once

#include <QLineEdit>
#include <QTimer>

#include <cstdint>

class QCheckBox;
class QModelIndex;
class SearchListBox;

/// Flags are those of SearchHistoryData.
class SearchBoxListener
{
public:
    virtual ~SearchBoxListener() = default;
    /// An earlier search was chosen from the list.
    virtual void onSearchTermChosen(const QString &text, std::uint32_t flags) = 0;
    virtual void onSearchFlagsChanged(std::uint32_t flags) = 0;
    /// Empty for a text of blanks.
    virtual void onSearchTextEntered(const QString &text) = 0;
};

/// Searches the markers of sound files: a second after the last key, or at once when editing ends. A popup under the
/// field lists recent searches; typing goes on while it is open.
class SearchBoxEdit : public QLineEdit
{
    Q_OBJECT

public:
    explicit SearchBoxEdit(QWidget *parent);

    /// Not owned; may be null.
    void setListener(SearchBoxListener *listener) { m_listener = listener; }
    std::uint32_t currentSearchFlags() const;
    SearchListBox *popup() const { return m_popup; }

    bool eventFilter(QObject *watched, QEvent *event) override;

public slots:
    void slotDoSearch();
    void showPopup();

protected:
    void mousePressEvent(QMouseEvent *event) override;
    void focusInEvent(QFocusEvent *event) override;
    void focusOutEvent(QFocusEvent *event) override;

private:
    void search();
    void slotRecentSearchChosen(const QModelIndex &index);
    void onScopeToggled(QCheckBox *toggled, QCheckBox *other);
    bool handlePopupPress(QMouseEvent *event);

    QTimer m_delay;
    SearchBoxListener *m_listener = nullptr;
    SearchListBox *m_popup;
};
