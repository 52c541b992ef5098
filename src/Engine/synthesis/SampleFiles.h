#pragma once

#include <string>

/// Computes the sound files that users practise with: two click tracks, and a gliding tone that crosses a steady one.
/// With `replace` off, files that exist stay. Each one that cannot be written is logged; false then.
bool writeSampleFiles(const std::string &folder, bool replace);
