/*
 * Small independent calculations: comparing calendar dates, expanding a polynomial from its roots
 * and crossing two line segments.
 */
#include "foundation/NumericHelpers.h"

#include <ctime>

namespace
{
/// Seconds from 1970 to the start of the day. Days and months beyond their ends carry over.
std::time_t startOfDay(int year, int month, int day)
{
    std::tm date{};
    date.tm_year = year - 1900;
    date.tm_mon = month - 1;
    date.tm_mday = day;
    // Reads the date as UTC, so that time zone and daylight saving cannot shift a day.
    return timegm(&date);
}

bool isWithinSegment(double fraction)
{
    return fraction >= 0.0 && fraction <= 1.0;
}
} // namespace

int compareDates(int year1, int month1, int day1, int year2, int month2, int day2)
{
    const std::time_t first = startOfDay(year1, month1, day1);
    const std::time_t second = startOfDay(year2, month2, day2);
    return (first > second) - (first < second);
}

void polynomialFromRoots(const std::vector<std::complex<double>> &roots,
                         std::vector<std::complex<double>> &coefficients)
{
    // The result must not be the same vector as the roots, which are still read below.
    coefficients.assign(roots.size() + 1, 0.0);
    coefficients[0] = 1.0;
    for (std::size_t k = 0; k < roots.size(); ++k) {
        // Multiplies by (x - root) in place. Going downwards keeps coefficients[j - 1] at its old
        // value until it has been used. Roots 2 and 3: 1, 0, 0 becomes 1, -2, 0 and then 1, -5, 6.
        for (std::size_t j = k + 1; j > 0; --j)
            coefficients[j] -= roots[k] * coefficients[j - 1];
    }
}

bool segmentIntersection(double x1, double y1, double x2, double y2, double x3, double y3, double x4, double y4,
                         double &x, double &y)
{
    // Zero for parallel lines, and also when a segment has no length.
    const double d = (x1 - x2) * (y3 - y4) - (y1 - y2) * (x3 - x4);
    if (d == 0.0)
        return false;
    // Position along a segment, 0 at its first point and 1 at its second. For (0,0)-(2,2) and
    // (0,2)-(2,0), d is -8 and both fractions are 0.5, so they cross at (1,1).
    const double alongFirst = ((x1 - x3) * (y3 - y4) - (y1 - y3) * (x3 - x4)) / d;
    const double alongSecond = ((x1 - x3) * (y1 - y2) - (y1 - y3) * (x1 - x2)) / d;
    x = x1 + alongFirst * (x2 - x1);
    y = y1 + alongFirst * (y2 - y1);
    return isWithinSegment(alongFirst) && isWithinSegment(alongSecond);
}
