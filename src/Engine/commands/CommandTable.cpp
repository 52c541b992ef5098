/*
 * Holds the user commands and the menus as constant tables. Commands.def is expanded here into one
 * row per command, just as CommandIds.h expands it into the enum, so that ids, names and rows come
 * from a single list. An index from id to row lies on top of that table, and the menus refer to
 * commands by id alone, which find turns into a row. Each table is a static inside its function:
 * it is built on the first call, even if several threads arrive together, and isn't changed
 * afterwards, so the references and pointers handed out stay valid.
 */
#include "commands/CommandTable.h"

#include <array>

namespace CommandTable
{

// The macros differ in two columns that they fill in themselves: the route and whether the action
// shows a state. Window, View and Own rows pass their remaining arguments on to ROW in the order
// checkable, strip, tile, text, tip. A bare command gets Route::None, no icon and empty texts, so
// hasAction() is false for it, yet it still has a row and can be found by id and by name.
const std::vector<Command> &commands()
{
    // These two words are for the checkable column of the rows, where a plain true or false would
    // be hard to tell from the update column.
    constexpr bool Checkable = true;
    constexpr bool Plain = false;
    // #name turns the enumerator into the text that commandName returns and toolbar layouts store,
    // so renaming an enumerator also changes what those layouts must contain. The name passes
    // through an outer macro before ROW makes a string of it; if an id were itself a macro, its
    // expansion would end up in the text instead of its name.
    static const std::vector<Command> table = {
#define ROW(id, name, route, update, checkable, strip, tile, text, tip)                                                \
    {id, #name, Route::route, update, checkable, IconStrip::strip, tile, text, tip},
#define WINDOW_COMMAND(id, name, ...) ROW(id, name, Window, false, __VA_ARGS__)
#define WINDOW_STATE_COMMAND(id, name, ...) ROW(id, name, Window, true, __VA_ARGS__)
#define VIEW_COMMAND(id, name, ...) ROW(id, name, View, false, __VA_ARGS__)
#define VIEW_STATE_COMMAND(id, name, ...) ROW(id, name, View, true, __VA_ARGS__)
#define OWN_COMMAND(id, name, ...) ROW(id, name, Own, false, __VA_ARGS__)
#define BARE_COMMAND(id, name) ROW(id, name, None, false, Plain, NoIcon, 0, "", "")
#include "commands/Commands.def"
#undef ROW
    };
    return table;
}

// Constant time, and made for any int: kNoCommand, ids in a gap of the numbering and the negative
// menu entries such as Separator all give null.
const Command *find(int id)
{
    // The index is filled once, by a lambda that is called on the spot. It keeps pointers into the
    // vector behind commands(), which is sound because that vector is static and const and so
    // doesn't move its rows.
    static const auto byId = [] {
        // The braces set all pointers to null, which is what marks an unused id. The size is
        // kNoCommand, one more than the last id in Commands.def, so the highest id has to stand
        // last there: a larger one further up would be written past the end of the array.
        std::array<const Command *, kNoCommand> result{};
        for (const Command &command : commands())
            result[command.id] = &command;
        return result;
    }();
    // Both bounds are tested before the array is touched, as menu entries and ids from outside may
    // be negative or equal to kNoCommand.
    return id >= 0 && id < kNoCommand ? byId[id] : nullptr;
}

// Entries are command ids mixed with the negative MenuEntry values, which can't clash with ids
// because those index an array from 0. RecentFiles and WindowList occur once each, in File and in
// Window, and mark a place rather than a command. A command may stand in more than one menu: both
// commands for showing markers are in View and in Markers.
const std::vector<Menu> &menuBar()
{
    // The mnemonics of the nine titles differ from each other. Filters uses its i because F
    // belongs to File; a new title needs a letter that is still free.
    static const std::vector<Menu> menus = {
        {"&File",
         {ID_FILE_NEW, ID_FILE_OPEN, ID_FILE_OPEN_VIDEOLINK, ID_FILE_SAVE, ID_FILE_SAVE_AS, ID_FILE_SAVEALL,
          ID_FILE_CLOSE, Separator, ID_FILE_FILEINFO, Separator, ID_FILE_SAVESCREENSHOT, ID_FILE_EXPORTDATA, Separator,
          RecentFiles, Separator, ID_APP_EXIT}},
        {"&Edit",
         {ID_EDIT_UNDO,
          ID_EDIT_REDO,
          Separator,
          ID_EDIT_CUT,
          ID_EDIT_COPY,
          ID_EDIT_PASTE,
          ID_EDIT_CLEAR,
          ID_EDIT_CROPTOSELECTION,
          Separator,
          ID_EDIT_SELECT_ALL,
          ID_SELECTVISIBLERANGE,
          ID_EDIT_SETSELECTION,
          ID_TOOLS_CLEARSELECTION,
          ID_EDIT_LOCKSELECTION,
          Separator,
          ID_EDIT_FADEIN,
          ID_EDIT_FADEOUT,
          ID_EDIT_NORMALIZEVOLUME,
          ID_EDIT_REPLACEWITHSILENCE,
          ID_EDIT_INSERTSILENCE,
          Separator,
          ID_EDIT_GENERATESOUND}},
        {"&View",
         {ID_TOOLS_ZOOMIN,
          ID_TOOLS_ZOOMOUT,
          ID_TOOLS_ZOOMTOSELECTION,
          ID_VIEW_ZOOMOUTFULLY,
          Separator,
          ID_VIEW_TIMERULER,
          ID_VIEW_WAVEVIEW,
          ID_VIEW_VIDEO,
          ID_VIEW_PIANO,
          ID_VIEW_AMBITUSVIEW,
          ID_VIEW_STATUSBAR,
          Separator,
          ID_VIEW_SHORTTERMAUDIO,
          ID_VIEW_EGG_HISTORY,
          Separator,
          ID_VIEW_VIBRATO,
          Separator,
          ID_VIEW_MARKERLIST,
          ID_VIEW_VOWELCHART,
          ID_VIEW_ANALYSIS,
          Separator,
          ID_VIEW_FREQUENCYSCALE,
          ID_VIEW_INTENSITYSCALE,
          ID_VIEW_FREQVIEWSCALE,
          ID_VIEW_TIMELINETIMESCALE,
          ID_VIEW_SECONDARYTIMESCALES,
          Separator,
          ID_MARKERS_SHOWMARKERSONSPECTROGRAM,
          ID_MARKERS_SHOWMARKERSONTIMELINE,
          Separator,
          ID_DISPLAYSTAFFLINESANDCLEF,
          Separator,
          ID_RULER_ADD,
          ID_FREQSCALE_DELETEALLRULERS,
          Separator,
          ID_VIEW_FULLSCREEN,
          Separator,
          ID_VIEW_RESETWINDOWLAYOUT}},
        {"F&ilters",
         {ID_FILTER_ADD_FILTER, ID_FILTER_DELETEALL, Separator, ID_FILTER_FILTERPLAYBACK, ID_FILTER_APPLYFILTERS,
          Separator, ID_FILTER_ISINCLUSIVE, ID_FILTER_ISEXCLUSIVE, Separator, ID_FILTER_CREATE_LTAS_FILTERS, Separator,
          ID_FILTER_SHAPE_RECTANGLES, ID_FILTER_SHAPE_FORMANTS, Separator, ID_FILTER_SHOWRESPONSECURVE}},
        {"&Markers",
         {ID_MARKER_ADD,
          ID_MARKER_THUMB_UP,
          ID_MARKER_THUMB_DOWN,
          Separator,
          ID_MARKER_PREVIOUS,
          ID_MARKER_NEXT,
          ID_MARKERS_ZOOMTOCURRENTMARKER,
          Separator,
          ID_MARKERTYPE_AUTO,
          ID_MARKERTYPE_POINT,
          ID_MARKERTYPE_RANGE,
          ID_MARKERS_SHOWALLMARKERS,
          Separator,
          ID_MARKERS_SHOWMARKERSONSPECTROGRAM,
          ID_MARKERS_SHOWMARKERSONTIMELINE,
          Separator,
          ID_MARKERS_MERGE,
          ID_MARKER_DELETE,
          Separator,
          ID_MARKERS_REMOVE_ALL_OVERLAYS,
          Separator,
          ID_MARKERS_IMPORTFOLDERSTRUCTURE,
          ID_MARKERS_EXPORTMARKERS,
          Separator,
          ID_VIEW_MARKERLIST_TWO}},
        {"&Sliders",
         {ID_TOOLS_STARTTONEGENERATOR, ID_TOOLS_STOPTONEGENERATOR, ID_TOOLS_DESELECTALLTONES, Separator,
          ID_SLIDERS_SHOWSLIDERS, ID_TOOLBAR_FIXSLIDERSONSCREEN, Separator, ID_USE_TRANSCRIBE_TOOL, ID_INSERTNOTESLIDER,
          ID_TOOLS_DELETENOTESLIDER, ID_TOOLS_SPACESLIDERSEVENLYACROSSSELECTION, ID_SLIDERS_SORTASCENDING,
          ID_SLIDERS_USELOWESTUNDERTONEASFUNDAMENTAL, Separator, ID_FILE_LOADSLIDERLAYOUT, ID_FILE_SAVESLIDERLAYOUT,
          ID_FILE_EXPORTNOTESLIDERSASMIDI}},
        {"&Tools",
         {ID_TOOLS_REWIND_TO_START, ID_TOOLS_PLAY, ID_TOOLS_STOPANALYZER, ID_TOOLS_STARTANALYZER,
          ID_TOOLS_FORWARD_TO_END, Separator, ID_TOOLS_LOOPSELECTION, ID_REPLAYLASTTAKE, Separator,
          ID_TOOLS_SAVEPROFILES, ID_TOOLS_MANAGEPROFILES, Separator, ID_TOOLS_OPTIONS}},
        {"&Window",
         {ID_WINDOW_TILEHORIZONTALLY, ID_WINDOW_TILEVERTICALLY, ID_WINDOW_TILING_OFF, ID_WINDOW_MOVETABTOOTHERPANE,
          Separator, ID_WINDOW_NEWWINDOWOFCURRENTFILE, Separator, ID_WINDOW_CLOSE_ALL, ID_WINDOW_CLOSEALLBUTACTIVE,
          Separator, WindowList}},
        {"&Help",
         {ID_HELP_FINDER, ID_HELP_SHOW_QUICKSTART, ID_HELP_SHOW_WELCOME_DIALOG, Separator, ID_HELP_EDIT_TRANSLATION,
          ID_HELP_RELOAD_TRANSLATION, Separator, ID_HELP_OPENSAMPLEFILES, Separator, ID_HELP_SENDSUPPORTREQUEST,
          ID_HELP_SUPPORT_WEBSITE, Separator, ID_HELP_CHECKFORNEWVERSION, ID_APP_ABOUT}},
    };
    return menus;
}

// The position in the list is the key, since the menus carry no type of their own.
// ContextMenus::Spectrum is 1 and finds its menu at index 0, HarmonicEditor is 15 and finds it at
// index 14. Inserting, removing or moving a menu shifts all that follow, so the enum has to change
// in step; a new menu is easiest to add at the end of both.
const std::vector<Menu> &contextMenus()
{
    // The third value is the header; where it is left out, as for the marker menu, the member's
    // default makes it null. The four waveform shapes are listed in the amplitude scale, waveform
    // and timeline menus alike, so a further shape has to be entered three times.
    static const std::vector<Menu> menus = {
        {"Spectrum Context",
         {ID_DISPLAY_SPECTRUM, ID_DISPLAY_AVERAGESPECTRUM, ID_DISPLAY_PITCH_ON_SPECTRUM, Separator,
          ID_SPECTRUMCONTEXT_NORMALIZESPECTRUM, Separator, ID_SPECTRUMCONTEXT_WRITEPITCHINFO,
          ID_SPECTRUMCONTEXT_WRITECURSORINFO, Separator, ID_SPECTRUMCONTEXT_SHOWNOTENAME,
          ID_SPECTRUMCONTEXT_SHOWCURRENTFREQUENCY, ID_SPECTRUMCONTEXT_SHOWCURRENTINTENSITY, Separator,
          ID_VIEW_SPECTRUM_PIANO, ID_VIEW_SPECTRUM_AMBITUSVIEW, Separator, ID_SCALEVERTICAL_SPECTRUM,
          ID_SCALEHORIZONTAL_SPECTRUM},
         "Short-term view"},
        {"Frequency View Context",
         {ID_DISPLAY_SPECTROGRAM, ID_DISPLAY_PITCH, Separator, ID_EDIT_CUT, ID_EDIT_COPY, ID_EDIT_PASTE, ID_EDIT_CLEAR,
          Separator, ID_MARKER_ADD, ID_INSERTNOTESLIDER, Separator, ID_VIEW_PIANO, ID_VIEW_AMBITUSVIEW, Separator,
          ID_SCALEVERTICAL_SPECTROGRAM, ID_SCALEHORIZONTAL_SPECTROGRAM},
         "Long-term view"},
        {"Staff View Context",
         {ID_USESHARPACCIDENTAL, ID_REPEATALLOCTAVES, ID_DISPLAYSTAFFLINESANDCLEF, ID_EDITFUNDAMENTALRANGESCHEME,
          Separator, ID_VIEW_HIDE_STAFF_VIEW},
         "Staff view"},
        {"Vertical Scale Context", {ID_VERTICALSCALETEXT}},
        {"Note Slider Context",
         {ID_SLIDERS_USELOWESTUNDERTONEASFUNDAMENTAL, ID_NOTESLIDERCONTEXT_SELECTTIMERANGEOFTHISSLIDER,
          ID_NOTESLIDERCONTEXT_DELETETHISNOTESLIDER, ID_NOTESLIDERCONTEXT_LOCKLABELFORMAT}},
        {"Frequency Scale Ruler Context",
         {ID_FREQSCALE_NEWRULER, ID_FREQSCALE_DELETERULER, ID_FREQSCALE_DELETEALLRULERS, Separator,
          ID_VERTICALSCALETEXT, Separator, ID_TOOLBAR_SCALELINEAR, ID_TOOLBAR_SCALELOG}},
        {"Vowel Chart Context",
         {ID_VOWELCHARTCONTEXT_SHOWRESONANCEMATRIX, ID_VOWELCHARTCONTEXT_SHOWHARMONICVOWELS,
          ID_VOWELCHARTCONTEXT_LOGARITHMIC, Separator, ID_VOWELCHARTCONTEXT_PLAYVOWELS, Separator,
          ID_VOWELCHARTCONTEXT_CONTROLRULERS, Separator, ID_VOWELCHARTCONTEXT_EDITVOWELPOSITIONS,
          ID_VOWELCHARTCONTEXT_EDITFREQUENCYRANGES, Separator, ID_VIEW_HIDE_VOWEL_CHART},
         "Vowel Chart"},
        {"Marker Context",
         {ID_MARKERCONTEXT_EXPLORE_FOLDER, Separator, ID_MARKERTYPE_AUTO, ID_MARKERTYPE_POINT, ID_MARKERTYPE_RANGE,
          ID_MARKERS_SHOWALLMARKERS, Separator, ID_MARKERS_MERGE, ID_MARKER_DELETE, Separator,
          ID_MARKERS_REMOVE_ALL_OVERLAYS, Separator, ID_VIEW_HIDE_MARKERLIST}},
        {"Amplitude Scale Ruler Context",
         {ID_AMPLITUDESCALE_NEWRULER, ID_AMPLITUDESCALE_DELETERULER, Separator, ID_VERTICALSCALETEXT, Separator,
          ID_WAVEFORM_SYMMETRIC_LINEAR, ID_WAVEFORM_SYMMETRIC_DECIBEL, ID_WAVEFORM_SKYLINE_LINEAR,
          ID_WAVEFORM_SKYLINE_DECIBEL}},
        {"Waveform Context",
         {ID_WAVEFORM_SYMMETRIC_LINEAR, ID_WAVEFORM_SYMMETRIC_DECIBEL, ID_WAVEFORM_SKYLINE_LINEAR,
          ID_WAVEFORM_SKYLINE_DECIBEL, Separator, ID_VIEW_HIDE_WAVEFORM},
         "Waveform"},
        {"Timeline Context",
         {ID_WAVEFORM_SYMMETRIC_LINEAR, ID_WAVEFORM_SYMMETRIC_DECIBEL, ID_WAVEFORM_SKYLINE_LINEAR,
          ID_WAVEFORM_SKYLINE_DECIBEL, Separator, ID_VIEW_HIDE_TIMELINE},
         "Timeline"},
        {"EGG Context",
         {ID_EGG_DISPLAY_AUDIO, ID_EGG_DISPLAY_D_AUDIO, Separator, ID_EGG_DISPLAY_EGG, ID_EGG_DISPLAY_D_EGG, Separator,
          ID_EGG_CL_CRITERION_LEVEL, ID_EGG_CL_DEGG_MAX_MIN, ID_EGG_CL_CL_DEGG, Separator, ID_VIEW_HIDE_SHORTTERM_EGG},
         "Short-term Audio/EGG"},
        {"EGG History Context",
         {ID_EGG_HISTORY_CQ, ID_EGG_HISTORY_DEGG_MAX_MIN, ID_EGG_HISTORY_EGG_WAVEGRAM, ID_EGG_HISTORY_DEGG_WAVEGRAM,
          Separator, ID_VIEW_HIDE_EGG_HISTORY},
         "EGG History"},
        {"Vibrato Context",
         {ID_VIBRATO_RATE, ID_VIBRATO_EXTENT, ID_VIBRATO_CYCLES, Separator, ID_VIEW_HIDE_VIBRATO_VIEW},
         "Vibrato view"},
        {"HARMONIC EDITOR Context", {ID_HARMONICEDITOR_SYNCSLIDERS}},
    };
    return menus;
}

} // namespace CommandTable
