#pragma once

#include "commands/CommandIds.h"

#include <vector>

/// The user commands as data: menus, context menus, toolbars and hotkeys are built from it.
/// Texts are English source texts in the translation context "MainWindowBase"; & marks the mnemonic.
/// What they do is in src/app/actions. Read-only, any thread.
namespace CommandTable
{

enum class IconStrip {
    NoIcon,
    Edit,
    Mainframe,
    MarkerTypeFilter,
    MarkersWide,
    MenuImages,
    Scale,
    Sliders,
    TransportVideo,
    TransportVowelChart
};
/// Image resource of a strip; null for NoIcon.
const char *iconStripPath(IconStrip strip);

enum class Route {
    None,   ///< no action
    Own,    ///< neither of the next two
    Window, ///< concerns the main window or all documents
    View    ///< concerns the active document
};

struct Command {
    int id;
    const char *name; ///< such as "ID_FILE_NEW"
    Route route;
    bool hasUpdate; ///< its action shows a state
    bool checkable;
    IconStrip strip;
    int tile; ///< within the strip
    const char *text;
    const char *statusTip; ///< shown up to its first line break

    bool hasAction() const { return route != Route::None; }
};

/// All commands in the order of their ids.
const std::vector<Command> &commands();
/// Null when there is none of that id.
const Command *find(int id);

/// An entry of a menu is a command id or one of these.
enum MenuEntry { Separator = -1, RecentFiles = -2, WindowList = -3 };

struct Menu {
    const char *title;
    const char *header; ///< bold line at the top of a context menu, or null
    std::vector<int> entries;
};

/// File to Help, in the order of the menu bar.
const std::vector<Menu> &menuBar();
/// That of a ContextMenus::Type t is at t - 1.
const std::vector<Menu> &contextMenus();

} // namespace CommandTable
