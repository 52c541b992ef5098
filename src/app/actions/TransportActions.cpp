#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "document/DocumentCommands.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"

void Actions::bindTransport(CommandBindings &commands)
{
    commands.bind(ID_TOOLS_STARTANALYZER, [](MainWindow &window) { window.record(); });
    commands.bind(ID_TOOLS_PLAY, [](DocumentCommands &document) { document.engine().play(true); });
    commands.bind(ID_TOOLS_STOPANALYZER, [](DocumentCommands &document) { document.engine().stop(true, true); });
    commands.bindToggle(
        ID_TOOLS_LOOPSELECTION,
        [](DocumentCommands &document) {
            const bool loop = !document.options().loopSelection;
            document.engine().setLoopPlayback(loop, loop);
        },
        [](DocumentCommands &document) { return document.options().loopSelection; });
    commands.bind(ID_REPLAYLASTTAKE, [](DocumentCommands &document) { document.session().playLastRecording(); });

    commands.bind(ID_TOOLS_REWIND_TO_START, [](DocumentCommands &document) { document.engine().rewindToStart(false); });
    commands.bind(ID_TOOLS_FORWARD_TO_END, [](DocumentCommands &document) { document.engine().forwardToEnd(false); });
    commands.bind(ID_TOOLS_REWIND_START_OF_FILE, [](MainWindow &window) { window.engine().rewindToStart(true); });
    commands.bind(ID_TOOLS_FORWARD_END_OF_FILE, [](MainWindow &window) { window.engine().forwardToEnd(true); });
    commands.bind(ID_TOOLS_REWIND_PAGE, [](DocumentCommands &document) { document.engine().rewindPage(); });
    commands.bind(ID_TOOLS_REWIND, [](DocumentCommands &document) { document.engine().rewind(); });
    commands.bind(ID_TOOLS_FORWARD, [](DocumentCommands &document) { document.engine().forward(); });
    commands.bind(ID_TOOLS_FORWARD_PAGE, [](DocumentCommands &document) { document.engine().forwardPage(); });
}
