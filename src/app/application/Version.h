#pragma once

inline constexpr char kProductTitle[] = "Tessaline Video";
inline constexpr char kProgramVersion[] = "5.4.2.5435";
inline constexpr char kOrganisationName[] = "Quorvel Software";
constexpr int kBuildNumber = 5435;
