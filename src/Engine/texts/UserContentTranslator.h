#pragma once

#include "xml/LoadableFromXML.h"

#include <map>
#include <string>

/// Translates names that come from the shipped settings files, such as those of schemas and their categories.
/// Its own file is a list of "source,translation" lines, one file per language. GUI thread only.
class UserContentTranslator : public LoadableFromXML
{
public:
    using LoadableFromXML::loadFromFile;

    /// The text itself when the table lacks it, and always while the user's own settings are read.
    std::string translate(const std::string &text) const;

    /// Replaces the table; elementName plays no part. False, with an empty table, when the file cannot be read.
    bool loadFromFile(const char *path, const char *elementName = nullptr) override;

private:
    std::map<std::string, std::string> m_translations;
};
