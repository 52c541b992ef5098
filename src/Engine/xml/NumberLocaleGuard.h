#pragma once

/// While one exists, the C library reads and writes numbers with a decimal point on the calling thread.
/// Guards nest; the outermost one gives the thread its own locale back. Other threads are not touched.
class NumberLocaleGuard
{
public:
    NumberLocaleGuard();
    ~NumberLocaleGuard();
    NumberLocaleGuard(const NumberLocaleGuard &) = delete;
    NumberLocaleGuard &operator=(const NumberLocaleGuard &) = delete;
};
