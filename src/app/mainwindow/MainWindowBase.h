#pragma once

#include <QLabel>
#include <QMainWindow>
#include <QMenu>
#include <QPointer>

#include <vector>

/// The main window's commands: an action for each, with its texts, icon and menus, all made from the table of commands
/// (commands/CommandTable.h). What they do is in src/app/actions.
class MainWindowBase : public QMainWindow
{
    Q_OBJECT

public:
    /// Null for a command without an action.
    QAction *action(int commandId) const;
    /// Types 1 to 15; null for any other.
    QMenu *contextMenu(int type) const;
    /// Refreshes the state of every action.
    virtual void updateActions() = 0;

protected:
    explicit MainWindowBase(QWidget *parent);

    void createActions();
    void createMenus();
    void createContextMenus();
    /// Texts in the present language.
    virtual void retranslateUi();
    virtual void onMenuAboutToShow() = 0;

    virtual void addRecentFileActions(QMenu *menu) = 0;
    virtual void addWindowListActions(QMenu *menu) = 0;
    /// Puts a bold title at the top of a context menu; the text comes later.
    virtual QLabel *addMenuLabel(QMenu *menu);
    /// Gives every action exactly the keys of its slot in the current hotkey table.
    void applyHotkeys() const;

private:
    void fillMenu(QMenu *menu, const std::vector<int> &entries);

    struct ContextMenu {
        QPointer<QMenu> menu;
        QPointer<QLabel> label;
    };

    std::vector<QAction *> m_actions; ///< by command id; children of the window
    std::vector<QMenu *> m_menus;
    std::vector<ContextMenu> m_contextMenus; ///< type t at t - 1
};
