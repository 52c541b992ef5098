/*
 * Turns the command table into Qt objects: actions stored by command id, then the menu bar and
 * context menus that share them. The actions have to exist before the menus are built, because
 * filling a menu looks each entry up by id and passes over what it can't find. Menus and actions
 * start without texts; retranslateUi supplies them by walking the tables in the order in which the
 * menus were made, so both sequences must stay in step. Keys come separately, from the current
 * hotkey table.
 */
#include "mainwindow/MainWindowBase.h"

#include "commands/CommandIds.h"
#include "commands/CommandTable.h"
#include "commands/HotkeyTable.h"
#include "widgets/IconStrip.h"

#include <QCoreApplication>
#include <QMenuBar>
#include <QWidgetAction>

#include <algorithm>
#include <iterator>

namespace
{
// Counted from 0, so this is the fifth menu of CommandTable::menuBar(); it has to follow when a
// menu is added or moved before it.
constexpr std::size_t kMarkersMenu = 4; ///< in the menu bar

/// Commands of the table's menus that a user reaches by keys or toolbars only.
constexpr int kNotInMenus[] = {
    ID_FILE_OPEN_VIDEOLINK,
    ID_FILE_EXPORTDATA,
    ID_MARKERS_SHOWMARKERSONSPECTROGRAM,
    ID_MARKERS_SHOWMARKERSONTIMELINE,
    ID_VIEW_ANALYSIS,
    ID_VIEW_SHORTTERMAUDIO,
    ID_VIEW_EGG_HISTORY,
    ID_VIEW_VIBRATO,
    ID_VIEW_VIDEO,
    ID_VIEW_MARKERLIST,
    ID_RULER_ADD,
    ID_FILTER_CREATE_LTAS_FILTERS,
    ID_FILTER_SHAPE_RECTANGLES,
    ID_FILTER_SHAPE_FORMANTS,
    ID_FILTER_SHOWRESPONSECURVE,
    ID_HELP_EDIT_TRANSLATION,
    ID_HELP_RELOAD_TRANSLATION,
    ID_MARKER_ADD,
    ID_DISPLAY_AVERAGESPECTRUM,
    ID_AMPLITUDESCALE_NEWRULER,
    ID_AMPLITUDESCALE_DELETERULER,
};

template <std::size_t size>
bool contains(const int (&commands)[size], int id)
{
    return std::find(std::begin(commands), std::end(commands), id) != std::end(commands);
}

// The table's texts arrive here as variables and are looked up at run time, so the translation
// files must hold them under this same context.
QString translated(const char *text)
{
    return QCoreApplication::translate("MainWindowBase", text);
}

/// What is worth doing again and again, with a held key or quick clicks. All else would be undone by it, or done too
/// often.
constexpr int kSteps[] = {
    ID_EDIT_UNDO,
    ID_EDIT_REDO,
    ID_TOOLS_ZOOMIN,
    ID_TOOLS_ZOOMOUT,
    ID_ZOOMIN_CURRENT,
    ID_ZOOMOUT_CURRENT,
    ID_TOOLS_REWIND_PAGE,
    ID_TOOLS_REWIND,
    ID_TOOLS_FORWARD,
    ID_TOOLS_FORWARD_PAGE,
    ID_VOLUME_INCREASEINPUT,
    ID_VOLUME_DECREASEINPUT,
    ID_VOLUME_INCREASEOUTPUT,
    ID_VOLUME_DECREASEOUTPUT,
    ID_VOWELCHART_DELETENODE,
};
} // namespace

MainWindowBase::MainWindowBase(QWidget *parent)
    : QMainWindow(parent)
{
}

// Ids are used directly as indexes. An id out of range gives null, and so does a gap in the table.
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
        // Grows the vector to the highest id so far: with 100 entries and id 120 it becomes 121
        // long, and the ids skipped on the way stay null.
        if (m_actions.size() <= index)
            m_actions.resize(index + 1);
        auto *newAction = new QAction(this);
        newAction->setCheckable(command.checkable);
        newAction->setAutoRepeat(contains(kSteps, command.id));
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
    // Takes the menu out of the bar but leaves it alive in m_menus, so the later indexes still
    // match the table in retranslateUi.
    menuBar()->removeAction(m_menus[kMarkersMenu]->menuAction());
    createContextMenus();
}

// Can run again to replace the menus. Deleting them leaves the commands alone, since their actions
// belong to the window. The new menus have no texts until the next retranslateUi.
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
    // The special entries are tested first because they are markers, not command ids. A command
    // without an action, or one listed in kNotInMenus, is left out silently.
    for (const int entry : entries) {
        if (entry == CommandTable::Separator)
            menu->addSeparator();
        else if (entry == CommandTable::RecentFiles)
            addRecentFileActions(menu);
        else if (entry == CommandTable::WindowList)
            addWindowListActions(menu);
        else if (QAction *command = action(entry); command && !contains(kNotInMenus, entry))
            menu->addAction(command);
    }
}

QLabel *MainWindowBase::addMenuLabel(QMenu *menu)
{
    constexpr int kMargin = 4;
    auto *label = new QLabel;
    label->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    label->setAlignment(Qt::AlignCenter);
    label->setMargin(kMargin);
    QFont font = label->font();
    font.setBold(true);
    label->setFont(font);
    // The widget action belongs to the menu and takes over the label, so deleting the menu removes
    // both, and the QPointer kept by createContextMenus turns null.
    auto *labelAction = new QWidgetAction(menu);
    labelAction->setDefaultWidget(label);
    menu->addAction(labelAction);
    menu->addSeparator();
    return label;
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
            // The first character is read, so statusTip must point to a string even when there is
            // no tip. An empty one clears the tip without a lookup.
            commandAction->setStatusTip(*command.statusTip ? translated(command.statusTip) : QString());
        }
    }
}

void MainWindowBase::applyHotkeys() const
{
    const HotkeyTable::HotkeyTableInstance &hotkeys = HotkeyTable::current();
    // It has no slot, so its key is the usual one, unless the user needs that for something else.
    QList<QKeySequence> helpKeys = QKeySequence::keyBindings(QKeySequence::HelpContents);
    for (int slot = 0; slot < HotkeyTable::kSlotCount; ++slot) {
        QAction *slotAction = action(HotkeyTable::commandIdForSlot(slot));
        if (!slotAction)
            continue;
        const bool forProfile = slot >= HotkeyTable::kFirstProfileSlot;
        QList<QKeySequence> keys;
        if (!forProfile || hotkeys.profileForSlot(slot)) {
            for (int position = 0; position < HotkeyTable::kKeysPerSlot; ++position) {
                if (!hotkeys.key(slot, position).isEmpty())
                    keys.append(hotkeys.key(slot, position));
            }
        }
        // Set even when the list is empty, which takes away keys from an earlier table, or those
        // of a profile slot that has no profile now.
        slotAction->setShortcuts(keys);
        // A key given to a slot is taken from Help, since Qt triggers neither of two actions that
        // share a key in the same window.
        for (const QKeySequence &key : keys)
            helpKeys.removeAll(key);
    }
    if (QAction *help = action(ID_HELP_FINDER))
        help->setShortcuts(helpKeys);
}
