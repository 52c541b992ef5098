/*
 * Runs a save or load that the caller passes in and turns its failure into a message box and the
 * answer false. The exception's own text goes to the log, while the user reads a reason found
 * separately from the path.
 */
#include "schemaeditor/FileErrors.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "soundfile/TargetFile.h"
#include "xml/Exceptions.h"

#include <QCoreApplication>
#include <QFileInfo>
#include <QMessageBox>

#include <cerrno>

namespace
{
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(FileErrors)
};

void report(QWidget *parent, const QString &text, const QString &reason)
{
    QMessageBox box(QMessageBox::Warning, QCoreApplication::translate("ProfileManagerDlg", "Error"), text,
                    QMessageBox::Ok, parent);
    box.setTextFormat(Qt::PlainText);
    box.setInformativeText(reason);
    box.exec();
}
} // namespace

bool saveOrReport(const QString &path, QWidget *parent, const std::function<void()> &save)
{
    try {
        save();
        return true;
    } catch (const std::exception &error) {
        logError(error.what());
    }
    // The reason comes from the path, after the attempt, and not from the exception.
    report(parent, QCoreApplication::translate("OvertoneGraphView", "Could not save the file: %1").arg(path),
           TargetFile(path).errorText());
    return false;
}

bool loadOrReport(const QString &path, QWidget *parent, const std::function<bool()> &load)
{
    // Stands when load() answers false or throws anything but the exception for newer files.
    QString reason = Texts::tr("It is damaged, or it is no file of this kind.");
    try {
        if (load())
            return true;
    } catch (const NewerReleaseException &) {
        reason = Texts::tr("It was saved by a newer version of this program. Update the program to load it.");
    } catch (const std::exception &error) {
        logError(error.what());
    }
    const QFileInfo file(path);
    // A file that cannot be read explains the failure better than its contents, so this replaces a
    // reason found above.
    if (!file.isReadable())
        reason = systemErrorText(file.exists() ? EACCES : ENOENT);
    report(parent, QCoreApplication::translate("ProfileManagerDlg", "The file %1 could not be loaded.").arg(path),
           reason);
    return false;
}
