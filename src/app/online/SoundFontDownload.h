#pragma once

#include <QString>
#include <QUrl>

class QWidget;

/// A published sound font and where it belongs.
struct SoundFont {
    QUrl address;
    int size = 0;
    QString digest; ///< SHA-256
    QString path;
};

/// Whether the file is missing or is a damaged copy of the published one. Any other file is the user's own.
bool isSoundFontWanted(const SoundFont &font);
/// Downloads the font until it is complete or the user gives up, and only then puts it into its place. True when it
/// did.
bool downloadSoundFont(QWidget *parent, const SoundFont &font);

/// At the start: gets the sounds of the piano when they are wanted. Does nothing without a configured server.
void checkSoundFont(QWidget *parent);
