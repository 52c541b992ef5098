/*
 * Asks the desktop's file manager over D-Bus to show a file, and opens the file's folder when that
 * fails. The public functions share reveal and differ in the opener that they pass for this
 * fallback.
 */
#include "foundation/Files.h"
#include "foundation/Paths.h"

#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>
#include <QDesktopServices>
#include <QFileInfo>
#include <QProcess>
#include <QUrl>

namespace
{
using FolderOpener = void (*)(const QUrl &folder);

void reveal(const QString &path, FolderOpener opener)
{
    const QString absolute = absolutePath(path);
    if (!QFileInfo::exists(absolute))
        return;
    // Captures by value, because the reply arrives after reveal has returned.
    const auto openFolder = [absolute, opener] { opener(QUrl::fromLocalFile(QFileInfo(absolute).absolutePath())); };
    const QDBusConnection bus = QDBusConnection::sessionBus();
    if (!bus.isConnected()) {
        openFolder();
        return;
    }
    QDBusMessage call = QDBusMessage::createMethodCall("org.freedesktop.FileManager1", "/org/freedesktop/FileManager1",
                                                       "org.freedesktop.FileManager1", "ShowItems");
    const QString startupId;
    call << QStringList{QString::fromLatin1(QUrl::fromLocalFile(absolute).toEncoded())} << startupId;
    // The call does not block. The watcher has no parent and must delete itself once the reply or
    // an error is in.
    auto *const watcher = new QDBusPendingCallWatcher(bus.asyncCall(call));
    QObject::connect(watcher, &QDBusPendingCallWatcher::finished, watcher, [watcher, openFolder] {
        if (watcher->isError()) // No file manager offers the service.
            openFolder();
        watcher->deleteLater();
    });
}
} // namespace

void revealInFileManager(const QString &path)
{
    reveal(path, [](const QUrl &folder) { QDesktopServices::openUrl(folder); });
}

void revealExportedFile(const QString &path)
{
    reveal(path, [](const QUrl &folder) {
        // startDetached lets xdg-open outlive this local QProcess.
        QProcess process;
        process.setProgram("xdg-open");
        process.setArguments({QString::fromLatin1(folder.toEncoded())});
        process.setStandardOutputFile(QProcess::nullDevice());
        process.setStandardErrorFile(QProcess::nullDevice());
        process.startDetached();
    });
}

void revealInFileManager(const char *path)
{
    revealInFileManager(QString::fromUtf8(path));
}

void revealInFileManager(const std::string &path)
{
    revealInFileManager(path.c_str());
}
