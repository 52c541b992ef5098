#pragma once

#include "notes/LinLogConverter.h"

/// Size and frequency scale of one frequency view, as its models need them.
struct FreqViewLayout {
    bool orientation = true; ///< the frequency axis is drawn vertically
    int columnCount = 0;     ///< along the time axis
    int pixelCount = 0;      ///< along the frequency axis
    int binCount = 0;
    double sampleRate = 0.0;
    LinLogConverter scale; ///< with pixelCount steps
};
