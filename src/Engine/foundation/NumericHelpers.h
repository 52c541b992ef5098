#pragma once

#include <complex>
#include <vector>

/// -1, 0 or 1 as the first calendar date lies before, on or after the second.
int compareDates(int year1, int month1, int day1, int year2, int month2, int day2);

/// Coefficients of (x - r0)(x - r1)..., highest power first.
void polynomialFromRoots(const std::vector<std::complex<double>> &roots,
                         std::vector<std::complex<double>> &coefficients);

/// Whether the segments (1)-(2) and (3)-(4) cross. x and y receive the crossing of the two lines, also when it lies
/// outside the segments; they stay untouched for parallel lines.
bool segmentIntersection(double x1, double y1, double x2, double y2, double x3, double y3, double x4, double y4,
                         double &x, double &y);
