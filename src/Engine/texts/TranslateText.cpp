/*
 * Passes the text to the live table, or returns it unchanged.
 */
#include "texts/TranslateText.h"

#include "texts/StringTable.h"

std::string translateText(const std::string &text)
{
    const StringTable *texts = StringTable::instance();
    return texts ? texts->translate(text) : text;
}
