#pragma once

#include <QByteArray>
#include <QStringList>
#include <QUrl>

/// Which servers the program may reach. What is empty is not configured: then the service is not offered, and nothing
/// is opened, sent or deleted for it. Addresses that are not HTTPS count as empty.
struct OnlineSettings {
    QUrl updateServer;
    QByteArray updatePublicKey; ///< DER
    QUrl downloadPage;
    QUrl soundFontServer;
    QString soundFontDigest; ///< SHA-256, 64 lower-case hexadecimal digits
    QUrl supportServer;
    QString supportPassword; ///< never logged
    QString supportEmail;
    QUrl supportWebsite;

    /// Every release is offered, also an older one.
    bool forceUpdate = false;
    QUrl forcedUpdateAddress; ///< replaces that of the offered release

    /// The values of the file that ships with the program, overridden by those of the one in the data folder. Read on
    /// first use. GUI thread only.
    static OnlineSettings &current();
    /// What the command line asks for; an address asks for the release that lies there.
    void force(bool update, const QString &address);
    /// Later files override single values of earlier ones.
    static OnlineSettings read(const QStringList &files);
    /// Empty unless the text is a complete HTTPS address.
    static QUrl secureAddress(const QString &text);
};
