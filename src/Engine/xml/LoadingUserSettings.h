#pragma once

#include <QScopedValueRollback>

/// Set only while the user's settings are read over the default ones. Readers then keep what the file leaves out
/// instead of falling back to defaults, and names that the user gave are not translated. GUI thread.
inline bool loadingUserSettings = false;

/// Sets the flag for a scope, also when that ends by an exception.
struct LoadingUserSettingsScope : QScopedValueRollback<bool> {
    LoadingUserSettingsScope()
        : QScopedValueRollback(loadingUserSettings, true)
    {
    }
};
