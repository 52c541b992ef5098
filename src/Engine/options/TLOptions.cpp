/*
 * Ties the electroglottograph options to their stored names, with three choices for cqMethod.
 */
#include "options/TLOptions.h"

void Options::TLOptions::visitAttributes(const StoredAttributes &stored)
{
    stored.value("criterionLevel", criterionLevel);
    stored.choice("cqMethod", cqMethod, 3, 0);
    stored.value("eggPitchThreshold", eggPitchThreshold);
}
