/*
 * Converts a byte count in steps of 1024 and appends the unit's text from the table.
 */
#include "texts/StringTable.h"

#include "foundation/NumberText.h"

std::string formatByteSize(const StringTable &table, std::uint64_t bytes)
{
    const double megabytes = static_cast<double>(bytes) / (1 << 20);
    const double gigabytes = megabytes / 1024.0;
    // 1536 MB make 1.5, hence gigabytes; 1024 MB make exactly 1.0 and stay megabytes.
    const bool isLarge = gigabytes > 1.0;
    std::string unit;
    table.getString(isLarge ? StringTable::Gigabytes : StringTable::Megabytes, unit);
    return numberText(isLarge ? gigabytes : megabytes, 1).toStdString() + " " + unit;
}
