#pragma once

#include "schemas/Profile.h"

#include <QString>

#include <functional>

/// Reads the settings files of the program over each other, and writes the user's own.
///
/// What the user made is never lost: a user file that can't be read, because it is damaged, empty or from a newer
/// release, is renamed before the first save. GUI thread.
class SettingsFiles
{
public:
    enum Place { ProgramFolder = 1, DataFolder = 2 };

    /// Shows the user what went wrong; may run an event loop.
    using ProblemHandler = std::function<void(const QString &title, const QString &text)>;

    /// The path of a file that comes with the program.
    using ResourceFinder = std::function<QString(const QString &name)>;

    /// The profile's registered parts are what the files are read into. The data folder ends in "/".
    SettingsFiles(Profile &profile, QString dataFolder, ProblemHandler onProblem, ResourceFinder findResource = {});

    /// Reads the file of that name, from the data folder first. False when there is none or it is damaged, which is
    /// reported.
    bool loadDataFile(const QString &name, LoadableFromXML &target, int places);
    /// The default settings, then the user's over them. Reads into the profile's parts.
    void loadProfiles();
    /// Once the parts are as the user finds them: what differs from this later on was changed by this program, and all
    /// else is left to others that run at the same time.
    void rememberLoaded(bool safeMode);
    bool userSettingsLoaded() const { return m_userSettingsLoaded; }

    /// Writes all parts of the profile to the user's file, with what other programs have changed there. In safe mode,
    /// what that mode switches off keeps its stored value. Problems are reported; then answers false, and the old file
    /// is as it was.
    bool saveUserSettings(bool safeMode);
    QString userSettingsPath() const { return m_userSettingsPath; }

private:
    void loadUserSettings();
    void reportUnreadable(const QString &path, const QString &reason);
    bool keepUnreadableFile();
    /// Another program may have written the file since it was read or written here.
    void takeChangesOfOthers(AdvXMLParser::Element &root);
    void restoreSafeModeFlags(AdvXMLParser::Element &root) const;
    Profile captureParts(bool safeMode) const;

    Profile &m_profile;
    QString m_dataFolder;
    ProblemHandler m_onProblem;
    ResourceFinder m_findResource;
    QString m_userSettingsPath;      ///< empty until the files were loaded
    std::string m_tag;               ///< of the user's file
    AdvXMLParser::Document m_known;  ///< the user's settings as they were read or written last
    AdvXMLParser::Document m_loaded; ///< the parts at that time
    bool m_userSettingsLoaded = false;
    bool m_userFileUnreadable = false;
};
