#pragma once

#include "settings/SettingsFiles.h"

class AppEngine;
class IPAChartData;
class SettingsSchema;
class UserContentTranslator;
class QLocale;
namespace Options
{
class SorvaneGraphOptions;
}

/// Which live objects a profile is made of.
enum class ProfilePartSet {
    UserSettings = 0, ///< everything that the user's file holds
    ImageExport = 3,  ///< what an exported picture depends on
    AllOfAProfile = 5 ///< "All user settings" of a settings profile
};

/// Copies the current schema of each collection into the tables that the program works with.
void applyCurrentSchemas(Options::SorvaneGraphOptions &options, IPAChartData &vowelChart);

/// The settings of the running program: connects the live objects with the settings files and with the profiles of
/// the profile manager. The application object owns it and shows what it reports. GUI thread.
class ApplicationSettings
{
public:
    /// The engine must have its implementation. The data folder ends in "/".
    ApplicationSettings(AppEngine &engine, UserContentTranslator &translator, const QString &dataFolder,
                        SettingsFiles::ProblemHandler onProblem);

    void registerProfileParts(Profile &profile, ProfilePartSet set) const;

    /// After a change of the interface language: the shipped schemas take its names.
    void retranslate(const QLocale &locale);

    /// Start-up: translations, default settings, user settings, slider layout, then the engine.
    void loadSettingsFiles(const QLocale &locale, bool germanNoteNames);
    void applyCurrentSchemas();
    bool saveUserSettings();

    /// Puts the present settings into the parts that the schema includes.
    void storeSettingsInSchema(SettingsSchema &schema);
    /// The caller rebuilds its toolbars when the schema includes them (SettingsSchema::Toolbars, AllUserSettings).
    void applySettingsSchema(const SettingsSchema &schema);

private:
    void loadTranslationFile(const QLocale &locale);

    AppEngine &m_engine;
    UserContentTranslator &m_translator;
    Profile m_globalProfile;
    SettingsFiles m_files;
};
