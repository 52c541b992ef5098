#pragma once

#include "ranges/LinearMapping.h"

#include <QtGlobal>

#include <vector>

/// A colour map rendered into entries, whose bytes lie in memory as R, G, B, A.
class ColorLookupTable
{
public:
    /// rampCount leading entries fade in from the background; fewer than count.
    explicit ColorLookupTable(int entryCount, int leadingCount = 0)
        : count(entryCount)
        , rampCount(leadingCount)
    {
    }

    /// The entries follow at the next render.
    void setSize(int entryCount, int leadingCount);
    /// Raises every channel to the power of gamma; alpha becomes 0.
    void applyGamma(double gamma);
    /// Maps the values top - range .. top onto the entries behind the ramp.
    void setValueRange(double top, double range);
    /// Delivers the different entries in ascending order and answers their number.
    int countDistinctColors(std::vector<quint32> &out) const;

    int count;
    int rampCount;
    std::vector<quint32> entries; ///< 0xAABBGGRR
    LinearMapping valueMapping;
};
