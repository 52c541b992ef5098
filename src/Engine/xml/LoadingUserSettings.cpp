/*
 * Starts the flag as false, as no settings are being read.
 */
#include "xml/LoadingUserSettings.h"

bool loadingUserSettings = false;
