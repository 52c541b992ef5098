#pragma once

class CommandBindings;

/// What every command does. Each topic has a file of its own here, with one row for each command:
///
///     commands.bind(ID_EDIT_COPY, [](DocumentCommands &document) { document.engine().copy(); }, hasSelection);
///
/// To add a command, write its function, or a small class, where the feature lives, and a row in the file of its topic.
/// That is all: its menu entries, keys and buttons become enabled by it. Id, text, icon and menu are in
/// commands/Commands.def and commands/CommandTable.cpp. A new topic is a new file, declared here and called by
/// bindCommands. See CommandBindings for the kinds of rows.
namespace Actions
{

void bindFiles(CommandBindings &commands);
void bindEdit(CommandBindings &commands);
void bindTransport(CommandBindings &commands);
void bindView(CommandBindings &commands);
void bindSpectrumAndPitch(CommandBindings &commands);
void bindWaveform(CommandBindings &commands);
void bindScales(CommandBindings &commands);
void bindKeyboardAndStaff(CommandBindings &commands);
void bindVowelChart(CommandBindings &commands);
void bindFilters(CommandBindings &commands);
void bindSliders(CommandBindings &commands);
void bindWindows(CommandBindings &commands);
void bindHelp(CommandBindings &commands);
void bindOptions(CommandBindings &commands);
void bindGenerator(CommandBindings &commands);

} // namespace Actions
