#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "document/DocumentCommands.h"
#include "filters/FrequencyFilterData.h"
#include "mainwindow/CommandBindings.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"

namespace
{
void bindInclusive(CommandBindings &commands, int id, bool inclusive)
{
    commands.bindToggle(
        id,
        [inclusive](DocumentCommands &document) {
            document.sliders().filters.setInclusive(inclusive);
            document.filtersChanged();
        },
        [inclusive](DocumentCommands &document) { return document.sliders().filters.inclusive == inclusive; });
}
} // namespace

void Actions::bindFilters(CommandBindings &commands)
{
    commands.bind(ID_FILTER_ADD_FILTER, [](DocumentCommands &document) {
        document.session().addFrequencyFilter(static_cast<double>(document.engine().getPointerFrequency()));
        document.filtersChanged();
    });
    commands.bind(
        ID_FILTER_DELETEALL,
        [](DocumentCommands &document) {
            document.sliders().filters.clear();
            document.filtersChanged();
        },
        [](DocumentCommands &document) { return !document.sliders().filters.filters.empty(); });
    commands.bindToggle(
        ID_FILTER_FILTERPLAYBACK,
        [](DocumentCommands &document) {
            document.sliders().filters.active = !document.sliders().filters.active;
            document.filtersChanged();
        },
        [](DocumentCommands &document) { return document.sliders().filters.active; });
    commands.bind(
        ID_FILTER_APPLYFILTERS,
        [](DocumentCommands &document) {
            document.session().applySpectralFilter();
            document.filtersChanged();
        },
        [](DocumentCommands &document) { return !document.sliders().filters.enabledBands().empty(); });
    bindInclusive(commands, ID_FILTER_ISINCLUSIVE, true);
    bindInclusive(commands, ID_FILTER_ISEXCLUSIVE, false);
}
