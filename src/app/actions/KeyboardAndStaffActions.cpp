#include "actions/Actions.h"
#include "colours/CustomUIListener.h"
#include "commands/CommandIds.h"
#include "document/DocumentCommands.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "notes/FrequencyConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/AmbitusData.h"
#include "schemas/SchemaManager.h"
#include "sliders/SliderData.h"
#include "spectrogram/AnalyzerDisplayMode.h"

using Options::WindowVisibility;

namespace
{
/// Keyboard or staff view beside one of the frequency views.
void bindMusicView(CommandBindings &commands, int id,
                   void (AnalyzerDisplayMode::*toggle)(Options::WindowLayout &) const,
                   bool (AnalyzerDisplayMode::*isVisible)(const Options::WindowLayout &) const)
{
    commands.bindToggle(
        id,
        [toggle](MainWindow &window) {
            (window.options().analyzerDisplayMode().*toggle)(window.options().windowLayout);
            window.invalidateViewLayouts();
        },
        [isVisible](MainWindow &window) {
            return (window.options().analyzerDisplayMode().*isVisible)(window.options().windowLayout);
        });
}

void bindStaffOption(CommandBindings &commands, int id, bool Options::AmbitusData::*option)
{
    commands.bindToggle(
        id,
        [option](MainWindow &) {
            currentAmbitusData.*option = !(currentAmbitusData.*option);
            // Profiles and the next start take it from there.
            ambitusDataSchemas().storeSwitchedCurrent(currentAmbitusData);
            CustomUIListener::notifyAll();
        },
        [option](MainWindow &) { return currentAmbitusData.*option; });
}

void toggleSharps(DocumentCommands &document)
{
    FrequencyConverter &notes = FrequencyConverter::instance();
    notes.useSharpAccidental = !notes.useSharpAccidental;
    notes.rebuildTables();
    document.sliders().markAllChanged();
    CustomUIListener::notifyAll();
}
} // namespace

void Actions::bindKeyboardAndStaff(CommandBindings &commands)
{
    bindMusicView(commands, ID_VIEW_PIANO, &AnalyzerDisplayMode::toggleKeyboard,
                  &AnalyzerDisplayMode::isKeyboardVisible);
    bindMusicView(commands, ID_VIEW_AMBITUSVIEW, &AnalyzerDisplayMode::toggleAmbitus,
                  &AnalyzerDisplayMode::isAmbitusVisible);
    bindMusicView(commands, ID_VIEW_SPECTRUM_PIANO, &AnalyzerDisplayMode::toggleSecondKeyboard,
                  &AnalyzerDisplayMode::isSecondKeyboardVisible);
    bindMusicView(commands, ID_VIEW_SPECTRUM_AMBITUSVIEW, &AnalyzerDisplayMode::toggleSecondAmbitus,
                  &AnalyzerDisplayMode::isSecondAmbitusVisible);
    commands.bind(ID_VIEW_HIDE_STAFF_VIEW, [](MainWindow &window) {
        window.options().windowLayout.windowVisibility.set(
            WindowVisibility::AmbitusView | WindowVisibility::SecondAmbitusView, false);
        window.invalidateViewLayouts();
    });
    bindStaffOption(commands, ID_DISPLAYSTAFFLINESANDCLEF, &Options::AmbitusData::displayNoteLines);
    bindStaffOption(commands, ID_REPEATALLOCTAVES, &Options::AmbitusData::repeatAllOctaves);
    commands.bindToggle(ID_USESHARPACCIDENTAL, toggleSharps,
                        [](DocumentCommands &) { return FrequencyConverter::instance().useSharpAccidental; });
}
