#include "soundservers/SoundCards.h"

#include <QFile>
#include <QFileInfo>

#include <alsa/asoundlib.h>
#include <dlfcn.h>

#include <cerrno>
#include <cstdlib>
#include <cstring>

int soundCardOf(const QString &deviceName)
{
    const int start = deviceName.lastIndexOf(QLatin1String("hw:"));
    if (start < 0)
        return -1;
    const QString card = deviceName.mid(start + 3).section(QLatin1Char(','), 0, 0).remove(QLatin1Char(')'));
    return snd_card_get_index(card.toUtf8().constData());
}

/// Takes the place of the library's function for RtAudio, the only one to call it: devices of equal cards would have
/// one name.
extern "C" int snd_card_get_name(int card, char **name)
{
    *name = strdup(std::to_string(card).c_str());
    return *name ? 0 : -ENOMEM;
}

QString withSoundCardName(const QString &deviceName)
{
    static const auto original = reinterpret_cast<decltype(&snd_card_get_name)>(dlsym(RTLD_NEXT, "snd_card_get_name"));
    char *name = nullptr;
    const int card = soundCardOf(deviceName);
    if (card < 0 || original(card, &name) < 0)
        return deviceName;
    const QString text = "hw:" + QString::fromUtf8(name) + ',' + deviceName.section(',', 1);
    std::free(name);
    return text;
}

std::string soundCardUid(int card, const QString &deviceName, const QString &cardFolder)
{
    const QString port = QFileInfo(QStringLiteral("%1/card%2/device").arg(cardFolder).arg(card)).canonicalFilePath();
    if (card < 0 || port.isEmpty())
        return {};
    // The card is a part of the plugged in device, which has the number.
    QFile serialFile(QFileInfo(port).path() + "/serial");
    const QString serial =
        serialFile.open(QIODevice::ReadOnly) ? QString::fromUtf8(serialFile.readAll()).trimmed() : QString();
    const QString device = deviceName.section(QLatin1Char(','), -1).remove(QLatin1Char(')'));
    return QStringLiteral("%1,%2@%3").arg(serial, device, port).toStdString();
}
