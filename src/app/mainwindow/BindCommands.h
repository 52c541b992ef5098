#pragma once

class CommandBindings;

/// Fills in the rows of all topics. The window does not know them: src/app/actions, which builds on it, defines this.
void bindCommands(CommandBindings &commands);
