#pragma once

#include <cstdint>

/// Running least-squares line y = x * slope + intercept. Only meaningful from the third point on.
class LinearFit
{
public:
    void reset() { *this = LinearFit(); }
    void add(double x, double y);
    /// Starts anew with the given points.
    void fit(const double *x, const double *y, int pointCount);
    /// Computes the line again from the sums.
    void refit();

    std::int64_t count = 0;
    double sumX = 0, sumY = 0, sumXX = 0, sumYY = 0, sumXY = 0;
    double intercept = 0;
    double slope = 0;
};
