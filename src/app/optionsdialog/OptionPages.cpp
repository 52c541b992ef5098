/*
 * Holds the fixed table of pages for the options dialog, each row joining an id, an icon name and
 * a help topic with the function that makes the page. OptionsSheet fills its list and its stack in
 * this order, so a row's position is also the page's index there. Ids are looked up by search and
 * need not be sorted.
 */
#include "optionsdialog/OptionPages.h"

#include "colourmaps/ColorSchemeDialog.h"
#include "customization/CustomizeAmbitusViewDialog.h"
#include "customization/CustomizeFontsAndColorsDialog.h"
#include "customization/CustomizeHotkeysDialog.h"
#include "customization/CustomizeOtherDialog.h"
#include "optionpages/AnalyzerInputOptionsDialog.h"
#include "optionpages/AnalyzerViewSettingsParent.h"
#include "optionpages/NavigationOptionsDialog.h"
#include "optionpages/PlaybackSettingsDialog.h"
#include "optionpages/RecordingSettingsParent.h"
#include "optionpages/ScaleOptionsDialog.h"
#include "optionpages/SliderOptionsDialog.h"

namespace
{
// Turns each page's constructor into a plain function of one type, which OptionsPageRow can store;
// the address of a constructor cannot be taken.
template <class Page>
OptionsPage *create(QWidget *parent)
{
    return new Page(parent);
}
} // namespace

const std::vector<OptionsPageRow> &optionsPageRows()
{
    // Built on the first call and kept until the program ends, so references to rows stay valid. A
    // new id must be unique and not 0, 12 or 14: 0 asks for the last page shown, and OptionsSheet
    // maps the other two to pages 11 and 4.
    static const std::vector<OptionsPageRow> rows = {
        {1, "record_opt", "main_recording_settings.html", create<RecordingSettingsParent>},
        {2, "playback_opt", "main_playback_settings.html", create<PlaybackSettingsDialog>},
        {3, "analyzer_opt", "main_analyzer_settings.html", create<AnalyzerInputOptionsDialog>},
        {4, "analyzer_view", "main_analyzer_output.html", create<AnalyzerViewSettingsParent>},
        {5, "colorscheme", "main_colormap_editor.html", create<ColorSchemeDialog>},
        {6, "scale", "main_scale_settings.html", create<ScaleOptionsDialog>},
        {7, "notes", "main_note_sliders.html#settings", create<SliderOptionsDialog>},
        {10, "ambitus", "main_ambitus.html#voice-ranges", create<CustomizeAmbitusViewDialog>},
        {13, "navigation", "main_navigation.html#settings", create<NavigationOptionsDialog>},
        {8, "keyboard", "main_keyboard_shortcuts.html#other-keys", create<CustomizeHotkeysDialog>},
        {9, "fonts", "main_fonts_and_colors.html", create<CustomizeFontsAndColorsDialog>},
        {11, "advanced_settings", "main_advanced_settings.html", create<CustomizeOtherDialog>},
    };
    return rows;
}
