#pragma once

#include "commands/CommandIds.h"

#include <vector>

/// The user commands as data: menus, context menus, toolbars and hotkeys are built from it.
/// Texts are English source texts in the translation context "MainWindowBase"; & marks the mnemonic.
/// What they do is in src/app/actions. Read-only, any thread.
namespace CommandTable
{

/// Image resources that hold several icons each.
namespace IconStrip
{
constexpr const char *NoIcon = nullptr;
constexpr const char *Edit = ":/res/hiresEdit@2x.png";
constexpr const char *Mainframe = ":/res/hiresMainframe@2x.png";
constexpr const char *MarkerTypeFilter = ":/res/hiresMarkerTypeFilter@2x.png";
constexpr const char *MarkersWide = ":/res/hiresMarkersWide@2x.png";
constexpr const char *MenuImages = ":/res/hiresMenuImages@2x.png";
constexpr const char *Scale = ":/res/hiresScale@2x.png";
constexpr const char *Sliders = ":/res/hiresSliders@2x.png";
constexpr const char *TransportVideo = ":/res/hiresTransportVideo@2x.png";
constexpr const char *TransportVowelChart = ":/res/hiresTransportVowelChart@2x.png";
} // namespace IconStrip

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
    const char *strip; ///< of its icon, or null
    int tile;          ///< within the strip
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
    std::vector<int> entries;
    const char *header = nullptr; ///< bold line at the top of a context menu, or null
};

/// File to Help, in the order of the menu bar.
const std::vector<Menu> &menuBar();
/// That of a ContextMenus::Type t is at t - 1.
const std::vector<Menu> &contextMenus();

} // namespace CommandTable
