#pragma once

#include <cmath>

/// Nearest integer, with exact halves going upwards. The small offset lifts a half off the tie that the
/// default rounding mode would give to the even neighbour, also when it was computed slightly too low.
inline int roundHalfUp(double value)
{
    return static_cast<int>(std::lrint(value + 1e-11));
}

/// The same for products of frame counts, which need more than 32 bits.
inline long long roundHalfUp64(double value)
{
    return std::llrint(value + 1e-11);
}
