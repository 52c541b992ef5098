/*
 * Holds a single program-wide flag, false from the start.
 */
#include "foundation/LoadingUserSettings.h"

bool loadingUserSettings = false;
