#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "commands/CommandTable.h"
#include "core/AppEngine.h"
#include "document/DocumentCommands.h"
#include "document/OvertoneGraphView.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "options/SorvaneGraphOptions.h"
#include "spectrogram/AnalyzerDisplayMode.h"
#include "widgets/IconStrip.h"

namespace
{
using Settings = Options::SorvaneGraphOptions;

/// A toggle of the options after which all views are laid out again.
void bindDisplay(CommandBindings &commands, int id, void (*toggle)(Settings &), bool (*isOn)(const Settings &))
{
    commands.bindToggle(
        id,
        [toggle](MainWindow &window) {
            toggle(window.options());
            window.engine().requestUpdate(AppEngine::LayOutAgain);
        },
        [isOn](MainWindow &window) { return isOn(window.options()); });
}

/// The icon shows which way the frequency axis runs.
void bindAxisIcon(CommandBindings &commands, int id, bool Options::WindowLayout::*isVertical, int verticalTile,
                  int horizontalTile)
{
    commands.bindLook(id, [=, shown = -1](MainWindow &window, QAction &action) mutable {
        const int tile = window.options().windowLayout.*isVertical ? verticalTile : horizontalTile;
        if (std::exchange(shown, tile) != tile)
            action.setIcon(iconFromTile(loadIconStrip(CommandTable::IconStrip::Mainframe), tile));
    });
}

/// One part of the text in the spectrum.
template <typename Flag>
void bindSpectrumText(CommandBindings &commands, int id, Flag flag)
{
    commands.bindToggle(
        id,
        [flag](DocumentCommands &document) {
            bool &shown = document.options().analyzerDisplayType.*flag;
            shown = !shown;
            document.view().commitTransparencyChange();
        },
        [flag](DocumentCommands &document) { return document.options().analyzerDisplayType.*flag; });
}

void toggleNormalizedSpectrum(DocumentCommands &document)
{
    bool &normalized = document.options().analyzerDisplayType.normalizeSpectrum;
    normalized = !normalized;
    document.options().notifyOutputZoomChanged();
    document.engine().requestUpdate(AppEngine::AnalyseAgain);
}
} // namespace

void Actions::bindSpectrumAndPitch(CommandBindings &commands)
{
    using Layout = Options::WindowLayout;
    bindDisplay(
        commands, ID_TOOLBAR_ANALYZER_SPECTRUM, [](Settings &options) { options.toggleSpectrumView(); },
        [](const Settings &options) { return options.analyzerDisplayMode().showsSpectrumPanel(); });
    bindDisplay(
        commands, ID_TOOLBAR_ANALYZER_SPECTROGRAM, [](Settings &options) { options.toggleSpectrogramView(); },
        [](const Settings &options) { return options.analyzerDisplayMode().showsSpectrogram(); });
    bindAxisIcon(commands, ID_TOOLBAR_ANALYZER_SPECTROGRAM, &Layout::spectrogramFrequencyVertical, 0, 14);
    bindAxisIcon(commands, ID_TOOLBAR_ANALYZER_SPECTRUM, &Layout::spectrumFrequencyVertical, 1, 15);
    bindDisplay(
        commands, ID_DISPLAY_SPECTROGRAM, [](Settings &options) { options.toggleDisplaySpectrogram(); },
        [](const Settings &options) { return options.analyzerDisplayType.displaySpectrogram; });
    bindDisplay(
        commands, ID_DISPLAY_PITCH, [](Settings &options) { options.togglePitchDisplay(); },
        [](const Settings &options) { return options.analyzerDisplayType.isPitchDisplayed(); });
    bindDisplay(
        commands, ID_DISPLAY_SPECTRUM, [](Settings &options) { options.toggleDisplaySpectrum(); },
        [](const Settings &options) { return options.analyzerDisplayType.displaySpectrum; });
    bindDisplay(
        commands, ID_DISPLAY_PITCH_ON_SPECTRUM, [](Settings &options) { options.togglePitchInSpectrum(); },
        [](const Settings &options) { return options.analyzerDisplayType.displayPitchInSpectrum(); });
    bindDisplay(
        commands, ID_SPECTRUMCONTEXT_WRITEPITCHINFO,
        [](Settings &options) {
            options.analyzerDisplayType.writePitchInfo = !options.analyzerDisplayType.writePitchInfo;
        },
        [](const Settings &options) { return options.analyzerDisplayType.writePitchInfo; });
    bindDisplay(
        commands, ID_SPECTRUMCONTEXT_WRITECURSORINFO,
        [](Settings &options) {
            options.analyzerDisplayType.writeCursorInfo = !options.analyzerDisplayType.writeCursorInfo;
        },
        [](const Settings &options) { return options.analyzerDisplayType.writeCursorInfo; });

    const std::pair<int, int> kPanes[] = {
        {ID_DISPLAY_ANALYZER_OFF, Options::NoPane},
        {ID_DISPLAY_SHOWONLYSPECTRUM, Options::SpectrumPane},
        {ID_DISPLAY_SHOWONLYSPECTROGRAM, Options::SpectrogramPane},
        {ID_DISPLAY_SHOW_SPECTROGRAM_SPECTRUM, Options::BothPanes},
    };
    for (const auto &[id, panes] : kPanes) {
        commands.bind(id, [panes = panes](DocumentCommands &document) {
            document.options().setAnalyzerDisplayMode(panes);
            document.engine().requestUpdate(AppEngine::LayOutAgain);
        });
    }

    using Display = Options::AnalyzerDisplayType;
    bindSpectrumText(commands, ID_SPECTRUMCONTEXT_SHOWNOTENAME, &Display::trackPitchOn2ndSpectrum);
    bindSpectrumText(commands, ID_SPECTRUMCONTEXT_SHOWCURRENTFREQUENCY, &Display::showFreqOn2ndSpectrum);
    bindSpectrumText(commands, ID_SPECTRUMCONTEXT_SHOWCURRENTINTENSITY, &Display::showIntensityOn2ndSpectrum);
    commands.bind(ID_NORMALIZESPECTRUM, toggleNormalizedSpectrum);
    commands.bindToggle(ID_SPECTRUMCONTEXT_NORMALIZESPECTRUM, toggleNormalizedSpectrum, [](DocumentCommands &document) {
        return document.options().analyzerDisplayType.normalizeSpectrum;
    });
}
