/*
 * Keeps running sums of the points and derives the line from them after each one, without storing
 * points.
 */
#include "signal/LinearFit.h"

#include <cmath>
#include <limits>

void LinearFit::add(double x, double y)
{
    ++count;
    sumX += x;
    sumY += y;
    sumXX += x * x;
    sumYY += y * y;
    sumXY += x * y;
    refit();
}

void LinearFit::fit(const double *x, const double *y, int pointCount)
{
    reset();
    for (int i = 0; i < pointCount; ++i)
        add(x[i], y[i]);
}

void LinearFit::refit()
{
    // Until the third point, slope and intercept keep their former values, 0 after a reset.
    if (count < 3)
        return;
    const double n = double(count);
    const double d = sumXX * n - sumX * sumX;
    // The determinant vanishes when all x are equal. Points (0, 1), (1, 3), (2, 5) give d = 6,
    // slope 12 / 6 = 2 and intercept 1.
    if (std::abs(d) > std::numeric_limits<double>::epsilon()) {
        slope = (sumXY * n - sumX * sumY) / d;
        intercept = (sumY - slope * sumX) / n;
    } else {
        slope = 0;
        intercept = 0;
    }
}
