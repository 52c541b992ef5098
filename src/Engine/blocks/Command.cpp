/*
 * By default, executing runs redo and reports success; remapping does nothing.
 */
#include "blocks/Command.h"

bool Command::execute()
{
    redo();
    return true;
}

void Command::remapReferences(const std::map<std::int64_t, std::int64_t> &, const void *) {}
