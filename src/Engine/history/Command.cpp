#include "history/Command.h"

bool Command::execute()
{
    if (!m_failed)
        redo();
    return !m_failed;
}

void Command::remapReferences(const std::map<std::int64_t, std::int64_t> &, const void *) {}
