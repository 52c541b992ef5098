#include "DefaultSettings.h"

#include "commands/CommandIds.h"
#include "commands/ToolbarSchema.h"

using AdvXMLParser::Element;

namespace
{

/// A line between two groups of tools.
constexpr int kLine = -1;
/// A little room between fields.
constexpr int kGap = -2;
constexpr double kGapWidth = 0.5; ///< icon sizes

const std::initializer_list<int> kRows[] = {
    {ID_FILE_NEW,
     ID_FILE_OPEN,
     ID_FILE_SAVE,
     kLine,
     ID_EDIT_UNDO,
     ID_EDIT_REDO,
     kLine,
     ID_TOOLS_REWIND_TO_START,
     ID_TOOLS_PLAY,
     ID_TOOLS_STOPANALYZER,
     ID_TOOLS_STARTANALYZER,
     ID_TOOLS_FORWARD_TO_END,
     ID_TOOLS_LOOPSELECTION,
     kLine,
     ID_TOOLS_ZOOMIN,
     ID_TOOLS_ZOOMOUT,
     ID_TOOLS_ZOOMTOSELECTION,
     ID_VIEW_ZOOMOUTFULLY,
     kLine,
     IDC_INPUTVOLUME,
     IDC_MASTERVOLUME,
     ID_TOOLS_OPTIONS,
     kLine,
     ID_TOOLS_SELECTPROFILE},
    {ID_TOOLBAR_ANALYZER_SPECTROGRAM,
     ID_TOOLBAR_ANALYZER_SPECTRUM,
     kLine,
     ID_TOOLBAR_SCALELINEAR,
     ID_TOOLBAR_SCALELOG,
     kGap,
     IDC_NOTE_MIN,
     IDC_SCALE_MIN,
     kGap,
     IDC_SCALE_MAX,
     IDC_NOTE_MAX,
     kLine,
     IDC_NUMSLIDERS,
     ID_TOOLBAR_FIXSLIDERSONSCREEN,
     ID_TOOLBAR_SNAPTOTEMPERED,
     ID_TOOLBAR_SHOW_NOTENAME,
     ID_TOOLBAR_SHOW_FREQUENCY,
     kLine,
     IDC_DYNRANGETOP,
     IDC_OUTPUTZOOM},
};

} // namespace

void addToolbars(Element &root)
{
    // The program itself never writes toolbars.
    Element &toolbars = SchemaTable(root, "ToolbarSchemaTable", "Standard").add("Standard", ToolbarSchema());
    Element &toolbar = toolbars.makeChild("Toolbars").appendChild("Toolbar");
    for (const auto &tools : kRows) {
        Element &row = toolbar.appendChild("Row");
        for (const int tool : tools) {
            if (tool == kLine) {
                setAttributeValue(row.appendChild("Separator"), "width", 0);
            } else if (tool == kGap) {
                setAttributeValue(row.appendChild("Separator"), "width", kGapWidth);
            } else {
                Element &entry = row.appendChild("Tool");
                setAttributeValue(entry, "id", commandName(tool));
                setAttributeValue(entry, "showIcon", true);
            }
        }
    }
}
