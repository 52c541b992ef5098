#pragma once

#include <QVariant>

#include <functional>
#include <vector>

class QAction;
class QMenu;

/// A stretch of a menu that lists up to ten things, such as recent files, each with its number as the key.
class NumberedActions
{
public:
    static constexpr int kLength = 10;

    struct Entry {
        QString name;
        QVariant value;
        QString file; ///< its folder stands in the status bar: names alone may be alike
    };

    /// Appends the stretch to the menu, still empty.
    void addTo(QMenu *menu, const std::function<void(const QVariant &value)> &chosen);
    /// Shows the first ten.
    void setEntries(const std::vector<Entry> &entries);

private:
    std::vector<QAction *> m_actions; ///< owned by the menu
};
