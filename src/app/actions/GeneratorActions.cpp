// The tone generator.

#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "generator/ToneGeneratorDialog.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"

void Actions::bindGenerator(CommandBindings &commands)
{
    commands.bind(ID_EDIT_GENERATESOUND, [](MainWindow &window) { ToneGeneratorDialog::open(window); });
    commands.bind(ID_SOUNDGENERATOR_STARTPLAYBACK, [](MainWindow &window) { window.engine().startSoundGenerator(); });
    commands.bind(ID_SOUNDGENERATOR_STOP, [](MainWindow &window) {
        window.engine().stopTones();
        window.engine().stopSoundGenerator();
    });
    commands.bindToggle(
        ID_SOUNDGENERATOR_RECORD, [](MainWindow &window) { window.engine().toggleToneGeneratorRecording(); },
        [](MainWindow &window) { return window.engine().isRecordingToneGenerator(); });
}
