#pragma once

#include <string>

/// Into a zlib stream of the highest level.
bool compressString(const std::string &input, std::string &output);
/// False when the stream is damaged or ends early; the output then holds what could be read.
bool uncompressString(const std::string &input, std::string &output);
