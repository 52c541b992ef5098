#include "DefaultSettings.h"

#include "commands/CommandIds.h"
#include "commands/HotkeySchema.h"

#include <stdexcept>

using AdvXMLParser::Element;

namespace
{

struct Hotkey {
    int command;
    /// Up to two, in the portable form.
    const char *keys;
    const char *moreKeys = nullptr;
};

constexpr Hotkey hotkeys[] = {
    // File
    {ID_FILE_NEW, "Ctrl+N"},
    {ID_FILE_OPEN, "Ctrl+O"},
    {ID_FILE_CLOSE, "Ctrl+W", "Ctrl+F4"},
    {ID_FILE_FILEINFO, "Ctrl+I"},
    {ID_FILE_SAVE, "Ctrl+S"},
    {ID_FILE_SAVE_AS, "Ctrl+Shift+S"},
    {ID_FILE_SAVEALL, "Ctrl+Alt+S"},
    {ID_FILE_SAVESLIDERLAYOUT, "Ctrl+Alt+O"},
    {ID_FILE_SAVESCREENSHOT, "Ctrl+E"},
    {ID_TAKE_SCREENSHOT, "F12"},
    {ID_APP_EXIT, "Ctrl+Q"},
    // Edit
    {ID_EDIT_UNDO, "Ctrl+Z"},
    {ID_EDIT_REDO, "Ctrl+Y", "Ctrl+Shift+Z"},
    {ID_EDIT_CUT, "Ctrl+X", "Shift+Del"},
    {ID_EDIT_COPY, "Ctrl+C", "Ctrl+Ins"},
    {ID_EDIT_PASTE, "Ctrl+V", "Shift+Ins"},
    {ID_EDIT_CLEAR, "Del"},
    {ID_EDIT_CROPTOSELECTION, "Ctrl+T"},
    {ID_EDIT_SELECT_ALL, "Ctrl+A"},
    {ID_SELECTVISIBLERANGE, "Ctrl+Shift+A"},
    {ID_EDIT_SETSELECTION, "Ctrl+G"},
    {ID_TOOLS_CLEARSELECTION, "Ctrl+D"},
    {ID_EDIT_LOCKSELECTION, "Ctrl+L"},
    {ID_EDIT_NORMALIZEVOLUME, "Ctrl+Shift+N"},
    {ID_EDIT_FADEIN, "Ctrl+Shift+I"},
    {ID_EDIT_FADEOUT, "Ctrl+Shift+O"},
    {ID_EDIT_REPLACEWITHSILENCE, "Ctrl+Shift+Del"},
    {ID_EDIT_INSERTSILENCE, "Ctrl+Shift+Ins"},
    {ID_EDIT_GENERATESOUND, "Ctrl+Shift+G"},
    // View
    {ID_TOOLS_ZOOMIN, "Ctrl++", "Ctrl+="},
    {ID_TOOLS_ZOOMOUT, "Ctrl+-"},
    {ID_TOOLS_ZOOMTOSELECTION, "Ctrl+9"},
    {ID_VIEW_ZOOMOUTFULLY, "Ctrl+0"},
    {ID_TOOLS_CENTER_ON_RETICULE, "Ctrl+Return"},
    {ID_VIEW_TIMERULER, "Alt+1"},
    {ID_VIEW_WAVEVIEW, "Alt+2"},
    {ID_VIEW_AMBITUSVIEW, "Alt+3"},
    {ID_VIEW_PIANO, "Alt+4"},
    {ID_VIEW_VOWELCHART, "Alt+5"},
    {ID_VIEW_FREQUENCYSCALE, "Alt+6"},
    {ID_VIEW_INTENSITYSCALE, "Alt+7"},
    {ID_VIEW_FREQVIEWSCALE, "Alt+8"},
    {ID_VIEW_STATUSBAR, "Alt+9"},
    {ID_VIEW_RESETWINDOWLAYOUT, "Ctrl+Alt+R"},
    {ID_FREQSCALE_DELETEALLRULERS, "Alt+Shift+Del"},
    {ID_TOGGLE_LANGUAGE, "Alt+Shift+L"},
    {ID_VIEW_FULLSCREEN, "F11"},
    // Filters
    {ID_FILTER_ADD_FILTER, "Ctrl+F"},
    {ID_FILTER_DELETEALL, "Alt+Shift+F"},
    {ID_FILTER_FILTERPLAYBACK, "Ctrl+Shift+F"},
    // Transport
    {ID_TOOLS_REWIND_START_OF_FILE, "Ctrl+Home"},
    {ID_TOOLS_REWIND_TO_START, "Home"},
    {ID_TOOLS_REWIND_PAGE, "PgUp"},
    {ID_TOOLS_REWIND, "Left"},
    {ID_TOOLS_PLAY, "Space"},
    {ID_TOOLS_STOPANALYZER, "Ctrl+Space"},
    {ID_TOOLS_STARTANALYZER, "Ctrl+R"},
    {ID_TOOLS_FORWARD, "Right"},
    {ID_TOOLS_FORWARD_PAGE, "PgDown"},
    {ID_TOOLS_FORWARD_TO_END, "End"},
    {ID_TOOLS_FORWARD_END_OF_FILE, "Ctrl+End"},
    {ID_REPLAYLASTTAKE, "Ctrl+Shift+R"},
    {ID_TOOLS_STARTTONEGENERATOR, "Ctrl+P"},
    {ID_TOOLS_STOPTONEGENERATOR, "Ctrl+Shift+P"},
    {ID_TOOLS_DESELECTALLTONES, "Ctrl+Shift+D"},
    {ID_TOOLS_OPTIONS, "Ctrl+,"},
    // Volume
    {ID_VOLUME_INCREASEINPUT, "Ctrl+Shift+Up"},
    {ID_VOLUME_DECREASEINPUT, "Ctrl+Shift+Down"},
    {ID_VOLUME_INCREASEOUTPUT, "Ctrl+Up"},
    {ID_VOLUME_DECREASEOUTPUT, "Ctrl+Down"},
    // Window
    {ID_WINDOW_TILEHORIZONTALLY, "Ctrl+Alt+H"},
    {ID_WINDOW_TILEVERTICALLY, "Ctrl+Alt+V"},
    {ID_WINDOW_TILING_OFF, "Ctrl+Alt+M"},
    {ID_WINDOW_CLOSE_ALL, "Ctrl+Shift+W"},
    {ID_WINDOW_CLOSEALLBUTACTIVE, "Ctrl+Alt+W"},
    // Overtone sliders
    {ID_SLIDERS_SHOWSLIDERS, "F2"},
    {ID_INSERTNOTESLIDER, "Ins"},
    {ID_USE_TRANSCRIBE_TOOL, "Ctrl+Shift+T"},
    {ID_TOOLBAR_FIXSLIDERSONSCREEN, "Shift+F2"},
    // Display
    {ID_TOOLBAR_ANALYZER_SPECTRUM, "F3"},
    {ID_DISPLAY_SPECTROGRAM, "F4"},
    {ID_DISPLAY_PITCH, "F5"},
    {ID_DISPLAY_AVERAGESPECTRUM, "F6"},
    {ID_NORMALIZESPECTRUM, "F7"},
    {ID_DISPLAY_SHOWONLYSPECTROGRAM, "Ctrl+1"},
    {ID_DISPLAY_SHOWONLYSPECTRUM, "Ctrl+2"},
    {ID_DISPLAY_SHOW_SPECTROGRAM_SPECTRUM, "Ctrl+3"},
    {ID_TOOLBAR_SCALELINEAR, "F8"},
    {ID_TOOLBAR_SCALELOG, "F9"},
    {ID_TOOLBAR_SHOW_NOTENAME, "Shift+F8"},
    {ID_TOOLBAR_SHOW_FREQUENCY, "Shift+F9"},
    {ID_TOOLBAR_SNAPTOTEMPERED, "Ctrl+M"},
    {ID_TOOLBAR_DRAWTEMPERED, "Ctrl+Shift+M"},
    // Option pages
    {ID_OPTIONS_AUDIO, "Ctrl+Alt+1"},
    {ID_OPTIONS_DEVICE, "Ctrl+Alt+2"},
    {ID_OPTIONS_ANALYZER, "Ctrl+Alt+3"},
    {ID_OPTIONS_ANALYZERVIEW, "Ctrl+Alt+4"},
    {ID_OPTIONS_COLORMAP, "Ctrl+Alt+5"},
    {ID_OPTIONS_SCALE, "Ctrl+Alt+6"},
    {ID_OPTIONS_SLIDERS, "Ctrl+Alt+7"},
};

int slotOfCommand(int command)
{
    for (int slot = 0; slot < HotkeyTable::kSlotCount; ++slot) {
        if (HotkeyTable::commandIdForSlot(slot) == command)
            return slot;
    }
    throw std::logic_error(std::string("no hotkey slot for ") + commandName(command));
}

} // namespace

void addHotkeys(Element &root)
{
    HotkeySchema schema;
    for (const Hotkey &hotkey : hotkeys) {
        const int slot = slotOfCommand(hotkey.command);
        schema.table.setKey(slot, 0, QKeySequence::fromString(hotkey.keys, QKeySequence::PortableText));
        if (hotkey.moreKeys)
            schema.table.setKey(slot, 1, QKeySequence::fromString(hotkey.moreKeys, QKeySequence::PortableText));
    }
    SchemaTable(root, "HotkeySchemaTable", "Standard").add("Standard", schema);
}
