/*
 * Corrects, scales and reduces a rendered colour map; the value mapping uses the sizes, so setSize
 * has to come before setValueRange.
 */
#include "colours/ColorLookupTable.h"

#include "colours/ColorHelpers.h"

#include <algorithm>
#include <array>
#include <cmath>

void ColorLookupTable::setSize(int entryCount, int leadingCount)
{
    count = entryCount;
    rampCount = leadingCount;
}

void ColorLookupTable::applyGamma(double gamma)
{
    // Only 256 different channel values occur.
    std::array<quint32, 256> corrected;
    for (int value = 0; value < 256; ++value) {
        const double fraction = std::clamp(std::pow(value / 255.0, gamma), 0.0, 1.0);
        // The value sits in red, hence in the low byte, ready to be shifted into place for each
        // channel.
        corrected[value] = packColor(QColor::fromRgbF(fraction, 0, 0));
    }
    for (quint32 &entry : entries)
        entry = corrected[entry & 0xFF] | corrected[entry >> 8 & 0xFF] << 8 | corrected[entry >> 16 & 0xFF] << 16;
}

void ColorLookupTable::setValueRange(double top, double range)
{
    valueMapping.width = range;
    valueMapping.centre = top - range / 2;
    valueMapping.targetCentre = (count + rampCount) / 2.0;
    // With 256 entries, 16 of them leading, and a range of 80, this gives 3 entries per unit.
    valueMapping.scale = (count - rampCount) / range;
    valueMapping.inverseScale = 1 / valueMapping.scale;
}

int ColorLookupTable::countDistinctColors(std::vector<quint32> &out) const
{
    // When out is the table's own list, the entries themselves get sorted and shortened.
    if (&out != &entries)
        out = entries;
    std::sort(out.begin(), out.end());
    out.erase(std::unique(out.begin(), out.end()), out.end());
    return int(out.size());
}
