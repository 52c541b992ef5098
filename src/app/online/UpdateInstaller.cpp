#include "online/UpdateInstaller.h"

#include "application/ApplicationWindow.h"
#include "application/CSorvaneGraphApp.h"
#include "dialogs/Messages.h"
#include "document/OvertoneGraphView.h"
#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Version.h"
#include "online/AdministratorRights.h"
#include "online/DownloadProgressDialog.h"
#include "online/OnlineSettings.h"
#include "online/UpdateSignature.h"
#include "system/Platform.h"

#include <QCoreApplication>
#include <QFileInfo>
#include <QTemporaryDir>

namespace
{
constexpr qint64 kLargestSignature = 1 << 16;
constexpr qint64 kLargestRelease = 1 << 30;
/// As update.sh says it.
constexpr char kMissesLibraries[] =
    QT_TRANSLATE_NOOP("UpdateInstaller", "This release would not start here: it needs libraries that this system does "
                                         "not have. Install the program's package for your system instead.");

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(UpdateInstaller)
};

/// Only the last part: the server must not choose the folder. Empty when that is no name of a file.
QString safeFileName(const QString &name)
{
    const QString last = name.section('/', -1);
    return last == "." || last == ".." ? QString() : last;
}

QUrl signatureAddress(QUrl address)
{
    address.setPath(address.path() + ".sig");
    return address;
}

/// Empty when the release is installed or the user cancelled.
QString tryToInstall(QWidget *parent, const UpdateOffer &offer, bool &installed)
{
    const QString name = safeFileName(offer.fileName);
    if (name.isEmpty())
        return Texts::tr("The server's answer names no file.");
    const QTemporaryDir folder;
    if (!folder.isValid())
        return folder.errorString();
    const QString release = folder.filePath(name);
    const QString signature = folder.filePath(name + ".sig");

    // The signature first: without it the release is not worth its time.
    DownloadProgressDialog dialog(
        parent,
        {{signatureAddress(offer.address), signature, kLargestSignature}, {offer.address, release, kLargestRelease}},
        Texts::tr("Downloading update..."));
    if (dialog.exec() != QDialog::Accepted)
        return dialog.problem();
    const QFileInfo file(release);
    if (!file.isFile() || file.size() == 0)
        return Texts::tr("The downloaded file is empty.");
    if (!isSignedFile(release, signature, OnlineSettings::current().updatePublicKey)) {
        return Texts::tr("The downloaded file does not carry the signature of %1. It may have been damaged or "
                         "tampered with, and was deleted.")
            .arg(kOrganisationName);
    }
    logMessage("installing update");
    QString problem;
    // The digest ties the installer to this very content: others might replace the file until it has the rights.
    installed = runAsAdministrator(findResourceFile("update.sh"), {release, kProductTitle, fileHash(release)}, problem);
    return problem == kMissesLibraries ? Texts::tr(kMissesLibraries) : problem;
}
} // namespace

bool downloadAndInstall(QWidget *parent, const UpdateOffer &offer)
{
    bool installed = false;
    const QString problem = tryToInstall(parent, offer, installed);
    if (!problem.isEmpty()) {
        logError("Update: " + problem);
        showMessage(QMessageBox::Warning, kProductTitle, Texts::tr("The update was not installed.") + "\n\n" + problem);
    }
    return installed;
}

void installUpdate(QWidget &mainWindow, const UpdateOffer &offer)
{
    if (!OvertoneGraphView::prepareClosing(true))
        return;
    CSorvaneGraphApp::instance()->mainWindow()->endSession();
    if (downloadAndInstall(&mainWindow, offer))
        mainWindow.close();
}
