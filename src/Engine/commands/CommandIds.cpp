/*
 * Translates between command ids and their names by means of the command table, in both
 * directions.
 */
#include "commands/CommandIds.h"

#include "commands/CommandTable.h"

#include <algorithm>

std::string commandName(int id)
{
    const CommandTable::Command *command = CommandTable::find(id);
    return command ? command->name : std::string();
}

int commandIdFromName(const std::string &name)
{
    const auto &commands = CommandTable::commands();
    // Compares the text exactly, case included, and walks the rows in order, whereas the way from
    // id to name uses an index.
    const auto found = std::find_if(commands.begin(), commands.end(),
                                    [&name](const CommandTable::Command &command) { return name == command.name; });
    return found == commands.end() ? int(kNoCommand) : found->id;
}
