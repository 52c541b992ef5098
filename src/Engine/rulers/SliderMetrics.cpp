/*
 * Scales fixed sizes to the screen through CDPI and holds the two shared tolerances, which their
 * setters replace only with values in range.
 */
#include "rulers/SliderMetrics.h"

#include "system/CDPI.h"

namespace
{

constexpr double kMostHitTolerance = 50;    // px
constexpr double kMostMatchTolerance = 100; // Hz

// As a static inside a function it is set at first use, so CDPI is not needed during static
// initialisation.
double &currentHitTolerance()
{
    static double tolerance = CDPI::getInstance().scaledYF(3.5);
    return tolerance;
}
double currentMatchTolerance = 0.001;

/// False for NaN, too.
bool isWithin(double value, double most)
{
    return value >= 0 && value <= most;
}

} // namespace

namespace SliderMetrics
{

int handleMarkSize()
{
    // Setting the lowest bit makes an even size odd, 26 becoming 27, so that the mark has a middle
    // pixel.
    return CDPI::getInstance().scaledX(13) | 1;
}

int handleOffset()
{
    return CDPI::getInstance().scaledY(15);
}

int gripOffset()
{
    return CDPI::getInstance().scaledY(38);
}

int gripHalfSize()
{
    return CDPI::getInstance().scaledX(8);
}

int labelMargin()
{
    return CDPI::getInstance().scaledX(8);
}

double hitTolerance()
{
    return currentHitTolerance();
}

void setHitTolerance(double pixels)
{
    if (isWithin(pixels, kMostHitTolerance))
        currentHitTolerance() = pixels;
}

double matchTolerance()
{
    return currentMatchTolerance;
}

void setMatchTolerance(double hz)
{
    if (isWithin(hz, kMostMatchTolerance))
        currentMatchTolerance = hz;
}

} // namespace SliderMetrics
