/*
 * Loads the default and user settings into a profile and its live parts, and writes the user's
 * file back without losing what other running programs saved meanwhile. Loading comes first, since
 * it sets the path without which saving refuses. Saving captures the live parts and merges them
 * with the present file, using two snapshots: m_known, the file's content as this program last
 * read or wrote it, and m_loaded, the live state at rememberLoaded or at the last save. An
 * unreadable file is only flagged when it is found and is renamed just before the next write.
 */
#include "settings/SettingsFiles.h"

#include "foundation/Identifiers.h"
#include "schemas/SchemaMerge.h"
#include "system/Platform.h"
#include "xml/LoadingUserSettings.h"

#include <QCoreApplication>
#include <QFile>
#include <QFileInfo>
#include <QLockFile>

#include <utility>

namespace
{

constexpr char kDefaultSettings[] = "DefaultSettings.qn";
constexpr char kUserSettings[] = "UserSettings.qn";
/// How long saving waits for another program that saves. The desktop ends all of them at once.
constexpr int kLockTimeoutMs = 3000;

/// Flags that safe mode clears for one run.
constexpr std::pair<const char *, const char *> kSafeModeFlags[] = {
    {"Options", "reopenLastSession"},  {"Options", "enableLevelMeter"}, {"Options", "autoCheckUpdates"},
    {"Options", "autoStartRecording"}, {"WindowLayout", "fullScreen"},
};

QString translated(const char *text)
{
    // The text is a variable here, which Qt's extraction tool can't see. Callers therefore mark
    // their literals with QT_TRANSLATE_NOOP in the same context.
    return QCoreApplication::translate("QObject", text);
}

AdvXMLParser::Document documentOf(const AdvXMLParser::Element &root)
{
    AdvXMLParser::Document document(root.name());
    copyXmlElement(root, document.root(), false);
    return document;
}

/// A name for the unreadable file beside it: "….bad", "….bad2" and so on.
QString freeBackupPath(const QString &path)
{
    // Earlier backups stay: if ".bad" and ".bad2" exist, the loop goes on to ".bad3".
    QString backup = path + ".bad";
    for (int number = 2; QFileInfo::exists(backup); ++number)
        backup = path + ".bad" + QString::number(number);
    return backup;
}

} // namespace

SettingsFiles::SettingsFiles(Profile &profile, QString dataFolder, ProblemHandler onProblem,
                             ResourceFinder findResource)
    : m_profile(profile)
    , m_dataFolder(std::move(dataFolder))
    , m_onProblem(std::move(onProblem))
    , m_findResource(std::move(findResource))
{
    if (!m_findResource)
        m_findResource = [](const QString &name) { return findResourceFile(name); };
}

bool SettingsFiles::loadDataFile(const QString &name, LoadableFromXML &target, int places)
{
    // The data folder wins over the program folder. An empty path doesn't exist, so without the
    // DataFolder flag the search goes straight on to the program folder.
    QString found = places & DataFolder ? m_dataFolder + name : QString();
    if (!QFileInfo::exists(found) && (places & ProgramFolder))
        found = m_findResource(name);
    if (!QFileInfo::exists(found))
        return false;
    try {
        return target.loadFromFile(found.toStdString());
    } catch (const std::exception &error) {
        // Only a failed load is reported. A file that is missing everywhere just gives false.
        reportUnreadable(found, QString::fromUtf8(error.what()));
        return false;
    }
}

void SettingsFiles::reportUnreadable(const QString &path, const QString &reason)
{
    m_onProblem(translated(QT_TRANSLATE_NOOP("QObject", "ERROR")), "Error opening " + path + ":\r\n" + reason);
}

void SettingsFiles::loadProfiles()
{
    // The defaults go first, so that the user's values are applied over them. If they are missing,
    // the user's file is loaded all the same.
    if (loadDataFile(kDefaultSettings, m_profile, ProgramFolder))
        m_profile.applyToParts(true);
    loadUserSettings();
}

void SettingsFiles::loadUserSettings()
{
    // Set before the test for existence, so that a first run without a file can still save one.
    m_userSettingsPath = m_dataFolder + kUserSettings;
    if (!QFileInfo::exists(m_userSettingsPath))
        return;
    QString reason;
    try {
        const LoadingUserSettingsScope userSettings;
        if (m_profile.loadFromFile(m_userSettingsPath.toStdString())) {
            m_tag = m_profile.tag;
            m_profile.applyToParts(false);
            m_userSettingsLoaded = true;
            // The base for later merges: what differs from it in the file was written by another
            // program.
            m_known = documentOf(std::as_const(m_profile).root());
            return;
        }
        reason = translated(QT_TRANSLATE_NOOP("QObject", "The file is empty or can't be read."));
    } catch (const std::exception &error) {
        reason = QString::fromUtf8(error.what());
    }
    // Reached by an exception as well as by a load that returned false. The file isn't touched
    // yet; keepUnreadableFile renames it when settings are saved.
    m_userFileUnreadable = true;
    const QString backup = QFileInfo(freeBackupPath(m_userSettingsPath)).fileName();
    reportUnreadable(
        m_userSettingsPath,
        reason + "\r\n\r\n" +
            translated(
                QT_TRANSLATE_NOOP("QObject", "Your settings could not be loaded. The file will be kept as \"%1\"."))
                .arg(backup));
}

bool SettingsFiles::keepUnreadableFile()
{
    // False means that the old file is still in place, and the caller must not write over it.
    // After success the flag is cleared, or the next save would move the good file away.
    if (m_userFileUnreadable && QFileInfo::exists(m_userSettingsPath) &&
        !QFile::rename(m_userSettingsPath, freeBackupPath(m_userSettingsPath)))
        return false;
    m_userFileUnreadable = false;
    return true;
}

Profile SettingsFiles::captureParts(bool safeMode) const
{
    // Captures into a second profile, because restoreSafeModeFlags still needs the loaded values
    // in m_profile.
    Profile captured(m_profile, false);
    captured.captureParts(true, true);
    if (safeMode)
        restoreSafeModeFlags(captured.root());
    return captured;
}

void SettingsFiles::rememberLoaded(bool safeMode)
{
    // Belongs after the settings are applied and before the user can change them. It needs the
    // same safeMode as saving, so that both snapshots treat the cleared flags alike.
    m_loaded = documentOf(captureParts(safeMode).root());
}

bool SettingsFiles::saveUserSettings(bool safeMode)
{
    if (m_userSettingsPath.isEmpty())
        return false;
    try {
        // Made once and then kept, so that takeChangesOfOthers can tell whether the file still
        // carries this program's tag.
        if (m_tag.empty())
            m_tag = createUuidString();
        Profile written = captureParts(safeMode);
        written.tag = m_tag;
        // Held until the end of the try block, so reading, merging, renaming and writing happen
        // under one lock.
        QLockFile lock(m_userSettingsPath + ".lock");
        lock.tryLock(kLockTimeoutMs); // without a lock the settings are still worth saving
        // Taken before the merge, which alters "written". The live objects don't receive what
        // others changed, so the snapshots must not contain it either: if this program has 5 and
        // the merge takes over a 7, m_known stays at 5 and the next save sees the 7 as a foreign
        // change again.
        AdvXMLParser::Document own = documentOf(written.root());
        takeChangesOfOthers(written.root());
        // Must follow the merge, which may be the first to find the file unreadable.
        if (!keepUnreadableFile())
            throw IOException(
                translated(
                    QT_TRANSLATE_NOOP("QObject",
                                      "The settings were not saved, because the old file could not be renamed:\n%1"))
                    .arg(m_userSettingsPath)
                    .toStdString());
        written.saveToFile(m_userSettingsPath.toStdString());
        // Only after a successful write; a failed one leaves the old base for the next attempt.
        m_known = own;
        m_loaded = std::move(own);
        return true;
    } catch (const std::exception &error) {
        m_onProblem(translated(QT_TRANSLATE_NOOP("QObject", "Unhandled Exception")), QString::fromUtf8(error.what()));
        return false;
    }
}

void SettingsFiles::takeChangesOfOthers(AdvXMLParser::Element &root)
{
    if (m_userFileUnreadable || !QFileInfo(m_userSettingsPath).isFile())
        return;
    try {
        Profile present;
        if (!present.loadFromFile(m_userSettingsPath.toStdString())) {
            // The merge is skipped, and the caller moves the file aside before writing.
            m_userFileUnreadable = true;
            return;
        }
        const AdvXMLParser::Element &known = std::as_const(m_known).root();
        const AdvXMLParser::Element &now = std::as_const(present).root();
        mergeOptions(known, std::as_const(m_loaded).root(), now, root);
        // Another program that couldn't read the file has begun a new one, which lacks all of them.
        if (present.tag == m_tag)
            dropDeletedSchemas(known, now, root);
        mergeSchemas(known, now, root);
    } catch (const NMException &) {
        m_userFileUnreadable = true; // a newer release wrote it, for example
    }
}

void SettingsFiles::restoreSafeModeFlags(AdvXMLParser::Element &root) const
{
    for (const auto &[part, setting] : kSafeModeFlags) {
        AdvXMLParser::Element &element = root.child(part);
        // Set again by the user during this run.
        if (element.attribute(setting).value() == "true")
            continue;
        // Puts back the value from before safe mode: if the file had fullScreen "true" and the run
        // cleared it, "true" is written again. If no user settings were loaded, m_profile can't
        // tell the user's choice, so the attribute is left out instead of storing the cleared
        // value.
        const AdvXMLParser::Attribute &stored = std::as_const(m_profile).root().child(part).attribute(setting);
        if (m_userSettingsLoaded && !stored.isNull())
            element.makeAttribute(setting).setValue(stored.value());
        else
            element.removeAttribute(setting);
    }
}
