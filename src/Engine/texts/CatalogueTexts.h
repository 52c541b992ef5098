#pragma once

#include "texts/StringTable.h"

#include <array>

/// Source texts of the catalogue, by identifier. One is German; all others are English.
extern const std::array<const char *, StringTable::Count> kCatalogueTexts;
