#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "document/DocumentCommands.h"
#include "document/OvertoneGraphView.h"
#include "filters/FrequencyFilterData.h"
#include "mainwindow/CommandBindings.h"
#include "session/FileSession.h"
#include "sliders/SliderCommands.h"
#include "sliders/SliderData.h"

using FileManagerCommands::SliderCommand;

namespace
{
void bindInclusive(CommandBindings &commands, int id, bool inclusive)
{
    commands.bindToggle(
        id,
        [inclusive](DocumentCommands &document) {
            document.session().editSliders(SliderCommand::ChangeFilters, [inclusive](SliderData &sliders) {
                sliders.filters.setInclusive(inclusive);
            });
        },
        [inclusive](DocumentCommands &document) { return document.sliders().filters.inclusive == inclusive; });
}
} // namespace

void Actions::bindFilters(CommandBindings &commands)
{
    commands.bind(ID_FILTER_ADD_FILTER, [](DocumentCommands &document) {
        document.session().addFrequencyFilter(static_cast<double>(document.engine().getPointerFrequency()));
    });
    commands.bind(
        ID_FILTER_DELETEALL,
        [](DocumentCommands &document) {
            document.session().editSliders(SliderCommand::ChangeFilters,
                                           [](SliderData &sliders) { sliders.filters.clear(); });
        },
        [](DocumentCommands &document) { return !document.sliders().filters.filters.empty(); });
    commands.bindToggle(
        ID_FILTER_FILTERPLAYBACK,
        [](DocumentCommands &document) {
            document.sliders().filters.active = !document.sliders().filters.active;
            document.session().updateFrequencyFilters();
            document.view().setModified();
            document.view().updateSliders();
        },
        [](DocumentCommands &document) { return document.sliders().filters.active; });
    commands.bind(
        ID_FILTER_APPLYFILTERS,
        [](DocumentCommands &document) {
            document.session().applySpectralFilter();
            document.view().updateSliders();
        },
        [](DocumentCommands &document) {
            return document.canEditSound() && !document.sliders().filters.enabledBands().empty();
        });
    bindInclusive(commands, ID_FILTER_ISINCLUSIVE, true);
    bindInclusive(commands, ID_FILTER_ISEXCLUSIVE, false);
}
