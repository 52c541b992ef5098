#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "document/DocumentCommands.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "mainwindow/ZoomShortcuts.h"
#include "options/SorvaneGraphOptions.h"

using Options::WindowVisibility;

namespace
{
void hide(MainWindow &window, quint32 view)
{
    window.options().windowLayout.windowVisibility.set(view, false);
    window.invalidateViewLayouts();
}

void resetLayout(MainWindow &window)
{
    Options::SorvaneGraphOptions &options = window.options();
    options.windowLayout.resetLayout();
    options.setAnalyzerDisplayMode(Options::BothPanes);
    // An open view without content would be as good as hidden.
    options.analyzerDisplayType.displaySpectrogram = options.analyzerDisplayType.displaySpectrum = true;
    window.applyFullScreen();
    window.engine().requestUpdate(AppEngine::LayOutAgain);
}
} // namespace

void Actions::bindView(CommandBindings &commands)
{
    // Views and scales of each document
    const std::pair<int, quint32> kViews[] = {
        {ID_VIEW_TIMERULER, WindowVisibility::TimeRuler},
        {ID_VIEW_WAVEVIEW, WindowVisibility::WaveView},
        {ID_VIEW_FREQUENCYSCALE, WindowVisibility::FrequencyScale},
        {ID_VIEW_INTENSITYSCALE, WindowVisibility::IntensityScale},
        {ID_VIEW_FREQVIEWSCALE, WindowVisibility::FrequencyViewScale},
        {ID_VIEW_TIMELINETIMESCALE, WindowVisibility::TimelineTimeScale},
        {ID_VIEW_SECONDARYTIMESCALES, WindowVisibility::SecondaryTimeScales},
    };
    for (const auto &[id, view] : kViews) {
        commands.bindToggle(
            id,
            [view = view](DocumentCommands &document) {
                document.options().windowLayout.windowVisibility.toggle(view);
                document.layOutViews();
            },
            [view = view](DocumentCommands &document) {
                return document.options().windowLayout.windowVisibility.has(view);
            });
    }
    commands.bind(ID_VIEW_HIDE_TIMELINE, [](MainWindow &window) { hide(window, WindowVisibility::TimeRuler); });
    commands.bind(ID_VIEW_HIDE_WAVEFORM, [](MainWindow &window) { hide(window, WindowVisibility::WaveView); });

    // The window
    commands.bindToggle(
        ID_VIEW_STATUSBAR,
        [](MainWindow &window) {
            window.options().windowLayout.windowVisibility.toggle(WindowVisibility::StatusBar);
            window.updateStatusBar();
        },
        [](MainWindow &window) {
            return window.options().windowLayout.windowVisibility.has(WindowVisibility::StatusBar);
        });
    commands.bind(ID_VIEW_FULLSCREEN, [](MainWindow &window) {
        window.options().windowLayout.fullScreen = !window.options().windowLayout.fullScreen;
        window.applyFullScreen();
    });
    commands.bind(ID_VIEW_RESETWINDOWLAYOUT, resetLayout);

    // Zoom
    commands.bind(ID_TOOLS_ZOOMIN, [](DocumentCommands &document) { document.engine().zoomIn(-1); });
    commands.bind(ID_TOOLS_ZOOMOUT, [](DocumentCommands &document) { document.engine().zoomOut(-1); });
    commands.bind(ID_ZOOMIN_CURRENT, [](MainWindow &window) { zoomAtPointer(window, 1); });
    commands.bind(ID_ZOOMOUT_CURRENT, [](MainWindow &window) { zoomAtPointer(window, -1); });
    commands.bind(
        ID_TOOLS_ZOOMTOSELECTION, [](DocumentCommands &document) { document.engine().zoomToSelection(); },
        [](DocumentCommands &document) { return document.hasSelection(); });
    commands.bind(ID_VIEW_ZOOMOUTFULLY, [](DocumentCommands &document) { document.engine().zoomOutFully(); });
    commands.bind(ID_TOOLS_CENTER_ON_RETICULE,
                  [](DocumentCommands &document) { document.engine().centerOnReticule(); });
}
