/*
 * Looks up a catalogue text by number, logs it and shows it; without an application or a table it
 * does neither.
 */
#include "foundation/Logger.h"
#include "texts/StringTable.h"

void logErrorMessage(int textId)
{
    Logger::AppBase *const app = Logger::appBase();
    const StringTable *const texts = StringTable::instance();
    if (!app || !texts)
        return;
    std::string text;
    texts->getString(static_cast<StringTable::StringID>(textId), text);
    logError(text);
    app->showApplicationMessage(text, 0);
}
