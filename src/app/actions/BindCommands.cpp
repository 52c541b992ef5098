#include "actions/Actions.h"
#include "mainwindow/CommandBindings.h"

void bindCommands(CommandBindings &commands)
{
    Actions::bindFiles(commands);
    Actions::bindEdit(commands);
    Actions::bindTransport(commands);
    Actions::bindView(commands);
    Actions::bindSpectrumAndPitch(commands);
    Actions::bindWaveform(commands);
    Actions::bindScales(commands);
    Actions::bindKeyboardAndStaff(commands);
    Actions::bindVowelChart(commands);
    Actions::bindFilters(commands);
    Actions::bindSliders(commands);
    Actions::bindWindows(commands);
    Actions::bindHelp(commands);
    Actions::bindOptions(commands);
    Actions::bindGenerator(commands);
}
