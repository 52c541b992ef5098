#include "mainwindow/MainWindowBase.h"

#include "commands/CommandIds.h"
#include "commands/CommandTable.h"
#include "mainwindow/MenuEntries.h"
#include "widgets/IconStrip.h"

#include <QCoreApplication>
#include <QMenuBar>

#include <algorithm>
#include <iterator>

namespace
{
QString translated(const char *text)
{
    return QCoreApplication::translate("MainWindowBase", text);
}

/// Those that start or switch something would end it again while their key is held.
bool goesOnWithHeldKey(const CommandTable::Command &command)
{
    constexpr int kSwitches[] = {ID_FILE_NEW,   ID_FILE_CLOSE,          ID_VIEW_FULLSCREEN,
                                 ID_TOOLS_PLAY, ID_TOOLS_STARTANALYZER, ID_SOUNDGENERATOR_STARTPLAYBACK};
    return !command.checkable &&
           std::find(std::begin(kSwitches), std::end(kSwitches), command.id) == std::end(kSwitches);
}
} // namespace

MainWindowBase::MainWindowBase(QWidget *parent)
    : QMainWindow(parent)
{
}

QAction *MainWindowBase::action(int commandId) const
{
    return commandId >= 0 && commandId < int(m_actions.size()) ? m_actions[static_cast<std::size_t>(commandId)]
                                                               : nullptr;
}

QMenu *MainWindowBase::contextMenu(int type) const
{
    return type >= 1 && type <= int(m_contextMenus.size()) ? m_contextMenus[static_cast<std::size_t>(type - 1)].menu
                                                           : nullptr;
}

void MainWindowBase::createActions()
{
    std::map<const char *, QPixmap> strips;
    for (const CommandTable::Command &command : CommandTable::commands()) {
        if (!command.hasAction())
            continue;
        const auto index = static_cast<std::size_t>(command.id);
        if (m_actions.size() <= index)
            m_actions.resize(index + 1);
        auto *newAction = new QAction(this);
        newAction->setCheckable(command.checkable);
        newAction->setAutoRepeat(goesOnWithHeldKey(command));
        if (command.strip) {
            QPixmap &strip = strips[command.strip];
            if (strip.isNull())
                strip = loadIconStrip(command.strip);
            newAction->setIcon(iconFromTile(strip, command.tile));
        }
        // Shortcuts work although the action stands in no visible menu.
        addAction(newAction);
        m_actions[index] = newAction;
    }
}

void MainWindowBase::createMenus()
{
    for (const CommandTable::Menu &description : CommandTable::menuBar()) {
        QMenu *menu = menuBar()->addMenu(QString());
        m_menus.push_back(menu);
        fillMenu(menu, description.entries);
        connect(menu, &QMenu::aboutToShow, this, &MainWindowBase::onMenuAboutToShow);
    }
    menuBar()->removeAction(m_menus[MarkersMenu]->menuAction());
    createContextMenus();
}

void MainWindowBase::createContextMenus()
{
    for (const ContextMenu &old : m_contextMenus)
        delete old.menu;
    m_contextMenus.clear();
    for (const CommandTable::Menu &description : CommandTable::contextMenus()) {
        auto *menu = new QMenu(this);
        QLabel *label = description.header ? addMenuLabel(menu) : nullptr;
        fillMenu(menu, description.entries);
        connect(menu, &QMenu::aboutToShow, this, &MainWindowBase::onMenuAboutToShow);
        m_contextMenus.push_back({menu, label});
    }
}

void MainWindowBase::fillMenu(QMenu *menu, const std::vector<int> &entries)
{
    for (const int entry : entries) {
        if (entry == CommandTable::Separator)
            menu->addSeparator();
        else if (entry == CommandTable::RecentFiles)
            addRecentFileActions(menu);
        else if (entry == CommandTable::WindowList)
            addWindowListActions(menu);
        else if (QAction *command = action(entry); command && isShownInMenus(entry))
            menu->addAction(command);
    }
}

void MainWindowBase::retranslateUi()
{
    const std::vector<CommandTable::Menu> &menus = CommandTable::menuBar();
    for (std::size_t i = 0; i < m_menus.size(); ++i)
        m_menus[i]->setTitle(translated(menus[i].title));
    const std::vector<CommandTable::Menu> &contextMenus = CommandTable::contextMenus();
    for (std::size_t i = 0; i < m_contextMenus.size(); ++i) {
        if (m_contextMenus[i].menu)
            m_contextMenus[i].menu->setTitle(translated(contextMenus[i].title));
        if (m_contextMenus[i].label)
            m_contextMenus[i].label->setText(translated(contextMenus[i].header));
    }
    for (const CommandTable::Command &command : CommandTable::commands()) {
        if (QAction *commandAction = action(command.id)) {
            commandAction->setText(translated(command.text));
            commandAction->setStatusTip(*command.statusTip ? translated(command.statusTip) : QString());
        }
    }
}
