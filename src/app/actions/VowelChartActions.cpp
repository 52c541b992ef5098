/*
 * Connects the vowel chart's menu and toolbar commands to the main window. A toggle is bound as a
 * pair of functions, one that changes a state and one that reads it back for the check mark. The
 * chart options live in the window's options object, and a change there is announced through
 * CustomUIListener, whereas dock visibility, edit mode and the node tool are asked of the widgets
 * themselves. The delete-node command also has a look function that swaps its icon.
 */
#include "actions/Actions.h"
#include "colours/CustomUIListener.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "mainwindow/VowelChartDock.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "vowelchart/IPAChartView.h"
#include "vowelchart/IPAChartViewFrame.h"
#include "widgets/IconStrip.h"

#include <QAction>

using Options::SorvaneGraphOptions;

namespace
{
constexpr int kDeleteNodeTile = 4; ///< without nodes; with nodes it is the next one

// Dereferences the frame's chart pointer without a check, so commands that use it need the dock's
// frame and its chart to exist.
IPAChartView &chart(MainWindow &window)
{
    return *window.vowelChart().frame()->chart();
}

// The pointer to member is captured by value, so one pair of functions serves any bool of the
// options, and adding such an option takes one more call.
void bindChartOption(CommandBindings &commands, int id, bool SorvaneGraphOptions::*option)
{
    commands.bindToggle(
        id,
        [option](MainWindow &window) {
            window.options().*option = !(window.options().*option);
            CustomUIListener::notifyAll();
        },
        [option](MainWindow &window) { return window.options().*option; });
}

/// The lines of the matrix belong to an overtone slider: the first one is made for them.
void toggleResonanceMatrix(MainWindow &window)
{
    bool &isShown = window.options().vowelChartShowResonanceMatrix;
    isShown = !isShown;
    // Slider 0 is missing when there are no sliders yet. Hiding the matrix again leaves the slider
    // made here in place.
    if (isShown && !window.engine().getCurrentSliderData().getSlider(0)) {
        window.engine().setSliderCount(1);
        window.updateActions();
    }
    CustomUIListener::notifyAll();
}
} // namespace

void Actions::bindVowelChart(CommandBindings &commands)
{
    commands.bindToggle(
        ID_VIEW_VOWELCHART,
        [](MainWindow &window) { window.vowelChart().setVisible(!window.vowelChart().isVisible()); },
        [](MainWindow &window) { return window.vowelChart().isVisible(); });
    commands.bind(ID_VIEW_HIDE_VOWEL_CHART, [](MainWindow &window) { window.vowelChart().setVisible(false); });

    commands.bindToggle(ID_VOWELCHARTCONTEXT_SHOWRESONANCEMATRIX, toggleResonanceMatrix,
                        [](MainWindow &window) { return window.options().vowelChartShowResonanceMatrix; });
    bindChartOption(commands, ID_VOWELCHARTCONTEXT_SHOWHARMONICVOWELS, &SorvaneGraphOptions::vowelChartHarmonicVowels);
    bindChartOption(commands, ID_VOWELCHARTCONTEXT_LOGARITHMIC, &SorvaneGraphOptions::vowelChartIsLog);
    bindChartOption(commands, ID_VOWELCHARTCONTEXT_PLAYVOWELS, &SorvaneGraphOptions::vowelChartPlayVowels);
    bindChartOption(commands, ID_VOWELCHARTCONTEXT_CONTROLRULERS, &SorvaneGraphOptions::vowelChartControlRulers);
    commands.bindToggle(
        ID_VOWELCHARTCONTEXT_EDITVOWELPOSITIONS,
        [](MainWindow &window) { window.vowelChart().frame()->toggleEditVowelPositionsMode(); },
        [](MainWindow &window) { return window.vowelChart().frame()->isEditingVowels(); });

    commands.bindToggle(
        ID_VOWELCHART_ADDNODES, [](MainWindow &window) { chart(window).onActivateTool(); },
        [](MainWindow &window) { return chart(window).isToolActive(); });
    commands.bind(ID_VOWELCHART_DELETENODE, [](MainWindow &window) { chart(window).deleteNode(); });
    // The flag lives inside the mutable function and remembers the state last drawn, so the icon
    // is replaced only on a change. It begins as false: a chart without nodes returns at once, and
    // the action must already have its first icon from elsewhere.
    commands.bindLook(ID_VOWELCHART_DELETENODE, [hadNodes = false](MainWindow &window, QAction &action) mutable {
        if (chart(window).hasNodes() == hadNodes)
            return;
        hadNodes = !hadNodes;
        // Loaded once, at the first change, and kept for later ones.
        static const QPixmap strip = loadIconStrip(":/res/hiresTransportVowelChart@2x.png");
        // The flag is already flipped here: with nodes the tile is 4 + 1 = 5, without them 4.
        action.setIcon(iconFromTile(strip, kDeleteNodeTile + (hadNodes ? 1 : 0)));
    });
}
