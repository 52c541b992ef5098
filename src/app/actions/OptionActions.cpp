// The options dialog, opened on its pages, and the settings profiles.

#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "optionsdialog/OptionsSheet.h"
#include "profiles/ProfileManagerDlg.h"
#include "profiles/SaveProfileDialog.h"

void Actions::bindOptions(CommandBindings &commands)
{
    constexpr struct {
        int command;
        int page;
    } kPages[] = {
        {ID_TOOLS_OPTIONS, 0},
        {ID_OPTIONS_AUDIO, 1},
        {ID_OPTIONS_DEVICE, 2},
        {ID_OPTIONS_ANALYZER, 3},
        {ID_OPTIONS_ANALYZERVIEW, 4},
        {ID_OPTIONS_COLORMAP, 5},
        {ID_OPTIONS_SCALE, 6},
        {ID_OPTIONS_SLIDERS, 7},
        {ID_EDITFUNDAMENTALRANGESCHEME, 10},
        {ID_VOWELCHARTCONTEXT_EDITFREQUENCYRANGES, 12},
    };
    for (const auto &row : kPages)
        commands.bind(row.command, [page = row.page](MainWindow &window) { showOptionsPage(&window, page); });
    commands.bind(ID_TOOLS_SAVEPROFILES, [](MainWindow &window) {
        SaveProfileDialog dialog(&window);
        dialog.exec();
        if (dialog.advancedRequested())
            ProfileManagerDlg(&window).exec();
    });
    commands.bind(ID_TOOLS_MANAGEPROFILES, [](MainWindow &window) { ProfileManagerDlg(&window).exec(); });
}
