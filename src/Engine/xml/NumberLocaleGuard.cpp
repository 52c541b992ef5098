/*
 * Gives the calling thread a copy of its locale with the number format of "C", and counts nested
 * guards so that the last one destroyed restores the old locale.
 */
#include "xml/NumberLocaleGuard.h"

#include <locale.h>

namespace
{

/// The calling thread's state.
struct ThreadLocale {
    int depth = 0;
    locale_t previous = nullptr;
    locale_t own = nullptr;
};

thread_local ThreadLocale t_locale;

} // namespace

NumberLocaleGuard::NumberLocaleGuard()
{
    if (t_locale.depth++ > 0)
        return;
    t_locale.previous = uselocale(nullptr);
    const locale_t copy = duplocale(t_locale.previous);
    // On success newlocale takes over the copy; on failure it is still ours to free.
    t_locale.own = copy ? newlocale(LC_NUMERIC_MASK, "C", copy) : nullptr;
    if (t_locale.own)
        uselocale(t_locale.own);
    else if (copy)
        freelocale(copy);
}

NumberLocaleGuard::~NumberLocaleGuard()
{
    if (--t_locale.depth > 0 || !t_locale.own)
        return;
    uselocale(t_locale.previous);
    freelocale(t_locale.own);
    t_locale.own = nullptr;
}
