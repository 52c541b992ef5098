#pragma once

#include <QString>
#include <QUrl>

class QWidget;

/// What the update server offers.
struct UpdateOffer {
    int buildNumber = 0;
    QString fileName;
    QUrl address;
};

/// Downloads the release and its signature and, when they fit the program's key, hands that same file to the installer.
/// True when it was installed; otherwise the user was told why, unless it was the user who cancelled.
bool downloadAndInstall(QWidget *parent, const UpdateOffer &offer);

/// Closes all documents, installs the release and closes the window. Stops when the user keeps a document open.
void installUpdate(QWidget &mainWindow, const UpdateOffer &offer);
