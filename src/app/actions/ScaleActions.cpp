// Scales of the frequency views and which way they run, and the rulers on scales.

#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "document/DocumentCommands.h"
#include "document/OvertoneGraphView.h"
#include "framework/ViewId.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "scales/AmplitudeScaleWindow.h"
#include "session/FileSession.h"
#include "sliders/SliderCommands.h"
#include "sliders/SliderData.h"

namespace
{
void bindScaleMode(CommandBindings &commands, int id, bool logarithmic)
{
    commands.bindToggle(
        id,
        [logarithmic](MainWindow &window) {
            window.engine().getFrequencyScale().setScaleMode(logarithmic ? 1 : 0, true);
            window.engine().commitScaleChange();
        },
        [logarithmic](MainWindow &window) {
            return (window.engine().getFrequencyScale().scaleMode == 1) == logarithmic;
        });
}

void bindOrientation(CommandBindings &commands, int id, bool Options::WindowLayout::*isVertical,
                     void (Options::WindowLayout::*setVertical)(bool), bool vertical)
{
    commands.bindToggle(
        id,
        [=](MainWindow &window) {
            (window.options().windowLayout.*setVertical)(vertical);
            window.invalidateViewLayouts();
        },
        [=](MainWindow &window) { return window.options().windowLayout.*isVertical == vertical; });
}

void changeRulers(DocumentCommands &document, const std::function<void(SliderData &)> &change)
{
    document.session().editSliders(FileManagerCommands::SliderCommand::ChangeRulers, change);
}

void removeHoveredRuler(RulerData &rulers)
{
    if (rulers.hovered())
        rulers.removeRuler(static_cast<int>(rulers.hovered() - rulers.lines().data()));
}

void insertFrequencyRuler(DocumentCommands &document)
{
    const float hz = document.engine().getPointerFrequency();
    if (hz <= 0)
        return;
    changeRulers(document, [hz](SliderData &sliders) { sliders.setFocus(sliders.rulers.addRuler(hz)); });
}

void insertAmplitudeRuler(DocumentCommands &document)
{
    const MultiOpenGLWindow *page = document.view().getMultiOpenGLWindow();
    const auto *scale =
        page ? dynamic_cast<AmplitudeScaleWindow *>(page->findChildWindow(ViewId::AmplitudeScale)) : nullptr;
    if (!scale)
        return;
    changeRulers(document, [&](SliderData &sliders) {
        sliders.amplitudeRulers.setValuesInDb(document.options().windowLayout.waveformUseDB);
        sliders.setFocus(sliders.amplitudeRulers.addRuler(static_cast<float>(scale->menuValue())));
    });
}
} // namespace

void Actions::bindScales(CommandBindings &commands)
{
    bindScaleMode(commands, ID_TOOLBAR_SCALELINEAR, false);
    bindScaleMode(commands, ID_TOOLBAR_SCALELOG, true);
    using Layout = Options::WindowLayout;
    for (const bool vertical : {false, true}) {
        bindOrientation(commands, vertical ? ID_SCALEVERTICAL_SPECTRUM : ID_SCALEHORIZONTAL_SPECTRUM,
                        &Layout::spectrumFrequencyVertical, &Layout::setSpectrumFrequencyVertical, vertical);
        bindOrientation(commands, vertical ? ID_SCALEVERTICAL_SPECTROGRAM : ID_SCALEHORIZONTAL_SPECTROGRAM,
                        &Layout::spectrogramFrequencyVertical, &Layout::setSpectrogramFrequencyVertical, vertical);
    }
    commands.bindToggle(
        ID_VERTICALSCALETEXT,
        [](DocumentCommands &document) {
            bool &vertical = document.options().windowLayout.useVerticalScaleText;
            vertical = !vertical;
            document.layOutViews();
        },
        [](DocumentCommands &document) { return document.options().windowLayout.useVerticalScaleText; });

    commands.bind(ID_FREQSCALE_NEWRULER, insertFrequencyRuler);
    commands.bind(ID_FREQSCALE_DELETERULER, [](DocumentCommands &document) {
        changeRulers(document, [](SliderData &sliders) { removeHoveredRuler(sliders.rulers); });
    });
    commands.bind(
        ID_FREQSCALE_DELETEALLRULERS,
        [](DocumentCommands &document) { changeRulers(document, [](SliderData &sliders) { sliders.rulers.clear(); }); },
        [](DocumentCommands &document) { return !document.sliders().rulers.lines().empty(); });
    commands.bind(ID_AMPLITUDESCALE_NEWRULER, insertAmplitudeRuler);
    commands.bind(ID_AMPLITUDESCALE_DELETERULER, [](DocumentCommands &document) {
        changeRulers(document, [](SliderData &sliders) { removeHoveredRuler(sliders.amplitudeRulers); });
    });
}
