#include "online/SoundFontDownload.h"

#include "core/AppEngine.h"
#include "devices/SoundFont.h"
#include "dialogs/Messages.h"
#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Version.h"
#include "midi/FSMidiOutDevice.h"
#include "online/DownloadProgressDialog.h"
#include "online/OnlineSettings.h"

#include <QCoreApplication>
#include <QDateTime>
#include <QFileInfo>
#include <QSettings>

namespace
{
constexpr int kPublishedSize = 148345256;
constexpr char kVerified[] = "SoundFont/verified";

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(SoundFontDownload)
};

/// Changes with the file, so that its digest need not be computed at every start.
QString stampOf(const SoundFont &font)
{
    return font.digest + QFileInfo(font.path).lastModified().toString(Qt::ISODateWithMs);
}

bool userRetries(const QString &problem)
{
    QString text = Texts::tr("The soundfont could not be downloaded, and therefore, piano playback will be disabled.\n"
                             "Please ensure that your computer is connected to the internet and try again.");
    if (!problem.isEmpty())
        text += "\n\n" + problem;
    return showMessage(QMessageBox::Warning, kProductTitle, text, QMessageBox::Retry | QMessageBox::Cancel,
                       QMessageBox::Retry) == QMessageBox::Retry;
}
} // namespace

bool isSoundFontWanted(const SoundFont &font)
{
    const QFileInfo file(font.path);
    if (!file.exists())
        return true;
    if (file.size() != font.size || QSettings().value(kVerified).toString() == stampOf(font))
        return false;
    if (!verifyFile(font.path, font.size, font.digest.toLatin1().constData()))
        return true;
    QSettings().setValue(kVerified, stampOf(font));
    return false;
}

bool downloadSoundFont(QWidget *parent, const SoundFont &font)
{
    const QString part = font.path + ".part";
    QString problem;
    do {
        DownloadProgressDialog dialog(parent, {{font.address, part, font.size}},
                                      Texts::tr("Downloading soundfont for piano playback..."));
        const bool complete = dialog.exec() == QDialog::Accepted;
        problem = dialog.problem();
        if (complete) {
            if (!verifyFile(part, font.size, font.digest.toLatin1().constData()))
                problem = Texts::tr("The file on the server is damaged.");
            else if (moveFile(part.toStdString(), font.path.toStdString(), true))
                return true;
            else
                problem = Texts::tr("The file %1 could not be written.").arg(font.path);
            logError("Sound font: " + problem);
            removeFile(part);
        }
    } while (userRetries(problem));
    return false;
}

void checkSoundFont(QWidget *parent)
{
    const OnlineSettings &settings = OnlineSettings::current();
    if (settings.soundFontServer.isEmpty() || settings.soundFontDigest.isEmpty()) {
        logMessage("No server for the sound font is configured.");
        return;
    }
    SoundFont font{settings.soundFontServer, kPublishedSize, settings.soundFontDigest, soundFontPath};
    font.address.setPath(font.address.path() + '/' + FSMidiOutDevice::getSoundFontFileName());
    if (isSoundFontWanted(font) && downloadSoundFont(parent, font))
        AppEngine::instance()->openMidi(true);
}
