#pragma once

/// Set only while the user's settings are read over the default ones. Readers then keep what the file leaves out
/// instead of falling back to defaults, and names that the user gave are not translated. GUI thread.
extern bool loadingUserSettings;

/// Sets the flag for a scope, also when that ends by an exception.
class LoadingUserSettingsScope
{
public:
    LoadingUserSettingsScope()
        : m_previous(loadingUserSettings)
    {
        loadingUserSettings = true;
    }
    ~LoadingUserSettingsScope() { loadingUserSettings = m_previous; }
    LoadingUserSettingsScope(const LoadingUserSettingsScope &) = delete;
    LoadingUserSettingsScope &operator=(const LoadingUserSettingsScope &) = delete;

private:
    bool m_previous;
};
