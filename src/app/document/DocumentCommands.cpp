#include "document/DocumentCommands.h"

#include "core/AppEngine.h"
#include "document/OvertoneGraphView.h"
#include "interfaces/MainApp.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "timeruler/TimeRulerModel.h"

DocumentCommands::DocumentCommands(OvertoneGraphView &view)
    : m_view(view)
{
}

FileSession &DocumentCommands::session() const
{
    return *m_view.session();
}

AppEngine &DocumentCommands::engine() const
{
    return *session().getAppEngine();
}

Options::SorvaneGraphOptions &DocumentCommands::options() const
{
    return *session().getOptions();
}

SliderData &DocumentCommands::sliders() const
{
    return *session().getSliderData();
}

bool DocumentCommands::hasSelection() const
{
    return !session().getTimeRulerModel()->selection.isEmpty();
}

bool DocumentCommands::canEditSound() const
{
    return !m_view.isBeingRecorded();
}

void DocumentCommands::layOutViews() const
{
    engine().getMainApp()->invalidateViewLayouts("command", __FILE__, __LINE__);
}

void DocumentCommands::OnTransportRecord()
{
    engine().record();
}
