#pragma once

#include <QString>

#include <string>

// The sound cards of the system, by ALSA's numbers, which change with the order in which they were plugged in.

/// "… (hw:1,0)" names card 1; -1 for "default" and the names of JACK, which belong to no card.
int soundCardOf(const QString &deviceName);
/// For the names that RtAudio has for devices here, "hw:1,0": puts the card's name in the place of its number.
QString withSoundCardName(const QString &deviceName);
/// What tells a device of a card from one of an equal card, as DeviceInfo::deviceUid. Empty when the card is unknown.
std::string soundCardUid(int card, const QString &deviceName,
                         const QString &cardFolder = QStringLiteral("/sys/class/sound"));
