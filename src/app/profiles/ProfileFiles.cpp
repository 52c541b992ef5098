/*
 * Reads, writes and applies settings profiles kept as files. importProfile and exportProfile work
 * on the collection they are given, which may be a dialog's copy, while openProfile acts on the
 * program's own collection and applies the settings at once. A profile is recognized by its tag,
 * so a file whose tag is already known selects the stored profile instead of adding a second one.
 * commitProfiles carries a dialog's copy back: it replaces the program's collection, announces the
 * options and then saves the user settings.
 */
#include "profiles/ProfileFiles.h"

#include "application/CSorvaneGraphApp.h"
#include "core/AppEngine.h"
#include "dialogs/Messages.h"
#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "interfaces/FileSessionManager.h"
#include "options/SorvaneGraphOptions.h"
#include "profiles/ImportProfileDialog.h"
#include "profiles/ProfileManagerDlg.h"
#include "schemaeditor/FileErrors.h"
#include "schemaeditor/SaveFileDialog.h"
#include "schemaeditor/SaveSchemaDialog.h"
#include "schemas/SettingsSchema.h"

#include <QDir>
#include <QFileDialog>
#include <QFileInfo>
#include <QStandardPaths>

namespace
{
constexpr char kSuffix[] = "qnpr";

// Makes the first profile with this tag current. An empty tag matches nothing, or two unrelated
// profiles without tags would count as the same one.
bool selectByTag(SettingsSchemaManager &collection, const std::string &tag)
{
    if (tag.empty())
        return false;
    for (const auto &[name, schema] : collection.schemas()) {
        if (schema.tag == tag) {
            // The loop's name belongs to the collection that setCurrent is about to change, so a
            // copy is passed.
            const std::string found = name;
            collection.setCurrent(found);
            return true;
        }
    }
    return false;
}

// What comes from a file starts out read-only, so the dialogs don't change it until the user lifts
// the protection.
void add(SettingsSchemaManager &collection, const Profile &profile)
{
    SettingsSchema schema(profile);
    schema.readOnly = true;
    std::string name = profile.name.empty() ? ProfileManagerDlg::tr("New profile").toStdString() : profile.name;
    collection.addSchema(name, schema, false);
}
} // namespace

bool isProfileFile(const QString &path)
{
    // Only the part after the last dot counts, in any case: "a.b.QNPR" is accepted. A file
    // exported with the suffix "qn" is not.
    return QFileInfo(path).suffix().toLower() == kSuffix;
}

QString profileFolder()
{
    const QString documents = QStandardPaths::writableLocation(QStandardPaths::DocumentsLocation);
    // A file dialog takes a missing folder for the name of a file.
    return QFileInfo::exists(documents) ? documents : QDir::homePath();
}

bool importProfile(const QString &path, SettingsSchemaManager &collection, QWidget *parent)
{
    Profile profile;
    if (!loadOrReport(path, parent, [&] { return profile.loadFromFile(path.toStdString()); }))
        return false;
    // With a known tag the dialog is skipped and the stored profile stays as it is; what was read
    // from the file is dropped.
    if (!selectByTag(collection, profile.tag)) {
        ImportProfileDialog dialog(path, profile, parent);
        if (dialog.exec() != QDialog::Accepted)
            return false;
        profile.name = dialog.profileName().toStdString();
        profile.description = dialog.description().toStdString();
        add(collection, profile);
    }
    showMessage(QMessageBox::Information, ProfileManagerDlg::tr("Success"),
                ProfileManagerDlg::tr("Successfully imported the profile\n\"%1\".")
                    .arg(QString::fromStdString(collection.displayName(collection.currentName()))));
    return true;
}

void exportProfile(const SettingsSchemaManager &collection, QWidget *parent)
{
    if (!collection.current())
        return;
    const QString name = QString::fromStdString(collection.displayName(collection.currentName()));
    QFileDialog dialog(parent, ProfileManagerDlg::tr("Export File"), profileFolder(),
                       SaveSchemaDialog::settingsFileFilter());
    // A slash would be read as a folder: "A/B" is suggested as "A-B". The report below still shows
    // the real name.
    dialog.selectFile(QString(name).replace('/', '-'));
    const QString path = askSavePath(dialog, {kSuffix, "qn"});
    if (path.isEmpty())
        return;
    // The changes made for the file go into this copy, not into the collection.
    SettingsSchema schema = *collection.current();
    // Else there would be nothing to carry the profile's name.
    if (!schema.profile.hasDocument())
        schema.profile.captureParts(true, true);
    schema.prepareProfileForExport(collection.currentName());
    if (!saveOrReport(path, parent, [&] { schema.profile.saveToFile(path.toUtf8().constData()); }))
        return;
    if (AppEngine::instance()->getOptions().showExportedFilesInExplorer)
        revealExportedFile(path);
    const QString report = ProfileManagerDlg::tr("The profile \"%1\" was written to the file\n\"%2\".").arg(name, path);
    logMessage(report);
    showMessage(QMessageBox::Information, ProfileManagerDlg::tr("Success"), report);
}

void openProfile(const QString &path)
{
    Profile profile;
    const auto load = [&] { return profile.loadFromFile(path.toStdString()); };
    if (!loadOrReport(path, FileSessionManager::mainWindowWidget(), load))
        return;
    SettingsSchemaManager &collection = settingsSchemas();
    // Either way a profile has to be current afterwards, as it is dereferenced below without a
    // check.
    if (!selectByTag(collection, profile.tag))
        add(collection, profile);
    // Fetched before the settings are applied, since another profile may be current after that.
    const QString name = QString::fromStdString(collection.displayName(collection.currentName()));
    // The settings may bring other profiles.
    const SettingsSchema schema = *collection.current();
    CSorvaneGraphApp::instance()->applySettingsSchema(schema);
    CSorvaneGraphApp::instance()->saveUserSettings();
    showMessage(QMessageBox::Information, ProfileManagerDlg::tr("Success"),
                ProfileManagerDlg::tr("The settings from the profile \"%1\" were applied.").arg(name));
}

void commitProfiles(const SettingsSchemaManager &profiles)
{
    settingsSchemas() = profiles;
    AppEngine::instance()->getOptions().notifyOptionsChanged();
    // Saved last, so that the new collection is what gets written.
    CSorvaneGraphApp::instance()->saveUserSettings();
}
