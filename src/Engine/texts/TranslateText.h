#pragma once

#include <string>

/// User content, such as the names of shipped schemas, in the language of the interface. The text itself when there is
/// no translation or no text catalogue yet.
std::string translateText(const std::string &text);
