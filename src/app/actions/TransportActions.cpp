#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "core/AppEngineState.h"
#include "devices/DeviceOptionsManager.h"
#include "devices/PortMixerInputVolumeControl.h"
#include "document/DocumentCommands.h"
#include "edit/InsertCommands.h"
#include "history/CommandHistory.h"
#include "interfaces/FileSessionManager.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"

#include <algorithm>

namespace
{
constexpr int kVolumeStep = 5; ///< percent

void changeInputVolume(MainWindow &window, int step)
{
    PortMixerInputVolumeControl &mixer = *window.engine().getInputVolumeControl();
    mixer.setVolume(std::clamp(mixer.getVolume() + step, 0, 100));
    FileSessionManager::notifyVolumeChanged(true);
}

/// One that runs in the document is ended and played.
bool hasTake(DocumentCommands &document)
{
    if (document.engine().getCurrentState()->isRecording())
        return !document.engine().isRecordingBeside(&document.session());
    FileManagerCommands::FindLastRecordCommand search;
    document.session().getCommandHistory()->accept(search);
    return search.found;
}

bool hasInputMixer(MainWindow &window)
{
    const PortMixerInputVolumeControl *const mixer = window.engine().getInputVolumeControl();
    return mixer && mixer->isOpen();
}

void changeOutputVolume(MainWindow &window, int step)
{
    const float volume = window.engine().getDeviceOptionsManager().playbackVolume;
    window.engine().setPlaybackVolume(std::clamp(volume + static_cast<float>(step) / 100, 0.0f, 1.0f));
}
} // namespace

void Actions::bindTransport(CommandBindings &commands)
{
    commands.bind(ID_TOOLS_STARTANALYZER, [](MainWindow &window) { window.record(); });
    commands.bind(ID_TOOLS_PLAY, [](DocumentCommands &document) { document.engine().play(true); });
    // Live tones outlast the documents.
    commands.bind(ID_TOOLS_STOPANALYZER, [](MainWindow &window) {
        if (window.engine().showTakeBeside())
            return;
        window.engine().stopTones();
        window.engine().stop(true, true);
    });
    commands.bindToggle(
        ID_TOOLS_LOOPSELECTION,
        [](DocumentCommands &document) {
            const bool loop = !document.options().loopSelection;
            document.engine().setLoopPlayback(loop, loop);
        },
        [](DocumentCommands &document) { return document.options().loopSelection; });
    commands.bind(
        ID_REPLAYLASTTAKE, [](DocumentCommands &document) { document.session().playLastRecording(); }, hasTake);

    commands.bind(
        ID_VOLUME_INCREASEINPUT, [](MainWindow &window) { changeInputVolume(window, kVolumeStep); }, hasInputMixer);
    commands.bind(
        ID_VOLUME_DECREASEINPUT, [](MainWindow &window) { changeInputVolume(window, -kVolumeStep); }, hasInputMixer);
    commands.bind(ID_VOLUME_INCREASEOUTPUT, [](MainWindow &window) { changeOutputVolume(window, kVolumeStep); });
    commands.bind(ID_VOLUME_DECREASEOUTPUT, [](MainWindow &window) { changeOutputVolume(window, -kVolumeStep); });

    commands.bind(ID_TOOLS_REWIND_TO_START, [](DocumentCommands &document) { document.engine().rewindToStart(false); });
    commands.bind(ID_TOOLS_FORWARD_TO_END, [](DocumentCommands &document) { document.engine().forwardToEnd(false); });
    commands.bind(ID_TOOLS_REWIND_START_OF_FILE,
                  [](DocumentCommands &document) { document.engine().rewindToStart(true); });
    commands.bind(ID_TOOLS_FORWARD_END_OF_FILE,
                  [](DocumentCommands &document) { document.engine().forwardToEnd(true); });
    commands.bind(ID_TOOLS_REWIND_PAGE, [](DocumentCommands &document) { document.engine().rewindPage(); });
    commands.bind(ID_TOOLS_REWIND, [](DocumentCommands &document) { document.engine().rewind(); });
    commands.bind(ID_TOOLS_FORWARD, [](DocumentCommands &document) { document.engine().forward(); });
    commands.bind(ID_TOOLS_FORWARD_PAGE, [](DocumentCommands &document) { document.engine().forwardPage(); });
}
