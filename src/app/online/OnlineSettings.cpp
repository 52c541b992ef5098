#include "online/OnlineSettings.h"

#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "system/Platform.h"

#include <QFileInfo>
#include <QMap>
#include <QSettings>

namespace
{
constexpr char kFileName[] = "OnlineServices.ini";

QMap<QString, QString> readValues(const QStringList &files)
{
    QMap<QString, QString> values;
    for (const QString &path : files) {
        if (!QFileInfo::exists(path))
            continue;
        QSettings file(path, QSettings::IniFormat);
        file.setIniCodec("UTF-8");
        for (const QString &key : file.allKeys()) {
            // A comma makes a list of a text.
            values[key] = file.value(key).toStringList().join(',').trimmed();
        }
        if (file.status() != QSettings::NoError)
            logError("Damaged settings of the online services: " + path);
    }
    return values;
}
} // namespace

OnlineSettings &OnlineSettings::current()
{
    static OnlineSettings settings = read({findResourceFile(kFileName), dataFolderPath() + kFileName});
    return settings;
}

OnlineSettings OnlineSettings::read(const QStringList &files)
{
    const QMap<QString, QString> values = readValues(files);
    const auto address = [&](const char *key) {
        const QString text = values.value(key);
        const QUrl url = secureAddress(text);
        if (url.isEmpty() && !text.isEmpty())
            logError(QString("%1: %2 is not an HTTPS address").arg(kFileName, key));
        return url;
    };

    OnlineSettings settings;
    settings.updateServer = address("Update/address");
    settings.updatePublicKey = QByteArray::fromBase64(values.value("Update/publicKey").toLatin1());
    settings.downloadPage = address("Update/downloadPage");
    settings.soundFontServer = address("SoundFont/server");
    settings.soundFontDigest = values.value("SoundFont/sha256").toLower();
    settings.supportServer = address("Support/server");
    settings.supportPassword = values.value("Support/password");
    settings.supportEmail = values.value("Support/email");
    settings.supportWebsite = address("Support/website");
    return settings;
}

void OnlineSettings::force(bool update, const QString &address)
{
    forceUpdate = update;
    forcedUpdateAddress = QUrl(address);
}

QUrl OnlineSettings::secureAddress(const QString &text)
{
    const QUrl url(text, QUrl::StrictMode);
    return url.isValid() && url.scheme() == "https" && !url.host().isEmpty() ? url : QUrl();
}
