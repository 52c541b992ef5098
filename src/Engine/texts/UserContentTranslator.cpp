/*
 * Fills a map from a file of translation pairs and looks names up in it by exact match; the global
 * loadingUserSettings switches the lookup off.
 */
#include "texts/UserContentTranslator.h"

#include "foundation/StringUtils.h"
#include "xml/LoadingUserSettings.h"
#include "xml/TextFiles.h"

std::string UserContentTranslator::translate(const std::string &text) const
{
    if (loadingUserSettings)
        return text;
    const auto found = m_translations.find(text);
    return found != m_translations.end() ? found->second : text;
}

bool UserContentTranslator::loadFromFile(const char *path, const char *)
{
    m_translations.clear();
    std::string text;
    if (!readTextFile(path, text))
        return false;
    TokenList lines;
    splitString(text, "\r\n", lines);
    for (const std::string &line : lines) {
        TokenList fields;
        // Lines without exactly two fields are skipped; for a repeated source the last line
        // counts.
        if (splitQuoted(line, ",", fields) == 2)
            m_translations[fields[0]] = fields[1];
    }
    return true;
}
