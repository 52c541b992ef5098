#pragma once

#include <cstdint>
#include <string>

/// A new random one: lower-case digits with hyphens, in braces.
std::string createUuidString();
/// The same as 16 bytes, most significant first.
void createUuidBytes(unsigned char *bytes);
std::string uuidBytesToString(const unsigned char *bytes);

/// Milliseconds since 1970 UTC.
std::int64_t currentTimeMs();
