#pragma once

#include <string>

/// Numbers of all user commands. Toolbar layouts store the names.
enum CommandId : int {
#define ACTION_COMMAND(id, name, ...) name = id,
#define BARE_COMMAND(id, name) name = id,
#include "commands/Commands.def"
    kNoCommand ///< one past the last id; stands for "no command" everywhere
};

/// Empty when the id has no name.
std::string commandName(int id);
/// kNoCommand for an unknown name.
int commandIdFromName(const std::string &name);
