#pragma once

#include <string>

/// Letters and digits, drawn at random. Empty for a length of 0 or less.
std::string randomName(int length);

/// Creates a new folder with a random name, readable by this user only, and answers its path ending in "/".
/// Missing parents are created too. Empty when that fails.
std::string createUniqueFolder(const char *folder);
