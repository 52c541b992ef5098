#pragma once

#include <string_view>

inline constexpr char kProductTitle[] = "Tessaline Video";
inline constexpr char kProgramVersion[] = "5.4.2.5435";
inline constexpr char kOrganisationName[] = "Quorvel Software";

/// The last part of the version, by which updates are compared.
inline constexpr int kBuildNumber = [] {
    int part = 0;
    for (const char character : std::string_view(kProgramVersion))
        part = character == '.' ? 0 : part * 10 + (character - '0');
    return part;
}();
